/*
 * Holds the small headings of the feed: its title on the home screen, the line with the
 * disclaimer, and the captions that part cards by age. They take their words from the shared texts
 * and pass other props on to the layout or text they render. The two captions share one style,
 * whose defaults a caller can override.
 */
import { useTextColor } from '@frontend/design-system-core';
import { SparklesFilled } from '@frontend/design-system-icons';
import {
  Layout,
  type LayoutProps,
  Text,
  type TextProps,
} from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { useTranslation } from '../texts';

const SPARKLE_SIZE = 16;

export const GlintSparkle = () => (
  <SparklesFilled.foundation color={useTextColor({ tone: 'brand' })} size={SPARKLE_SIZE} />
);

export const GlintHomeHeader = memo(function GlintHomeHeader(props: LayoutProps) {
  const { t } = useTranslation();
  return (
    <Layout {...props}>
      <Text accessibilityRole="header" type="heading5">
        {t('GLINT.FOR_YOU')}
      </Text>
    </Layout>
  );
});

/**
 * The props come last so that they win over the defaults. `GlintSubheader` relies on this: an
 * explicit `numberOfLines={undefined}` lifts the limit of one line, so that its text can wrap.
 */
const Caption = (props: TextProps) => (
  <Text numberOfLines={1} textTransform="uppercase" tone="neutral" type="caption2" {...props} />
);

export const GlintSubheader = memo(function GlintSubheader(props: LayoutProps) {
  const { t } = useTranslation();
  return (
    <Layout align="center" gap={3} horizontal justify="between" wrap {...props}>
      <Layout shrink>
        <Caption numberOfLines={undefined}>{t('GLINT.THIS_MORNING')}</Caption>
      </Layout>
      <Layout align="center" gap={2} horizontal>
        <Text tone="neutral" type="body4">
          {t('GLINT.DISCLAIMER')}
        </Text>
        <GlintSparkle />
      </Layout>
    </Layout>
  );
});

/**
 * `kind` takes the values of `getTimeKind`, though its type is any string.
 */
export const TimeHeader = memo(function TimeHeader({
  kind,
  ...props
}: TextProps & { kind: string }) {
  const { t } = useTranslation();
  // Whatever is neither 'today' nor 'justNow' ends up as OLDER, so a new kind would be shown as
  // "Earlier" until it gets a case here.
  const older = kind === 'today' ? 'TODAY' : 'OLDER';
  return (
    <Caption {...props}>
      {t(`GLINT.TIME_HEADER.${kind === 'justNow' ? 'JUST_NOW' : older}`)}
    </Caption>
  );
});
