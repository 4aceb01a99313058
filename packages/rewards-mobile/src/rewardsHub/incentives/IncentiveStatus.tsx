/*
 * Shows a status as an icon and a one-line label, apart or side by side. Both parts look up the
 * same default look for the status and let the caller's icon, text or tone replace it, so a status
 * without a default look can still be shown by passing these in.
 */
import { type IconComponent, toneColorKey } from '@frontend/design-system-core';
import {
  Layout,
  type LayoutProps,
  Text,
  type TextProps,
} from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { getStatusLook } from './incentiveStatus';
import { incentiveStatusTexts } from './texts';

interface StatusProps {
  /** Of a plan, a competition or a deposit match. */
  status: string;
  /**
   * Only 'sm' makes a difference; leaving it out gives the same as 'md'.
   */
  size?: 'sm' | 'md';
  /** Colours icon and label alike. */
  tone?: TextProps['tone'];
}

interface StatusIconProps extends StatusProps {
  /**
   * 'none' hides the icon even where the status has a default one, while undefined falls back to
   * that default.
   */
  icon?: IconComponent | 'none';
}

interface StatusTextProps extends StatusProps {
  text?: string;
}

export const IncentiveStatusIcon = memo(function IncentiveStatusIcon({
  icon,
  size,
  status,
  tone,
}: StatusIconProps) {
  const look = getStatusLook(status);
  const Icon = icon ?? look?.icon;
  if (!Icon || Icon === 'none') return null;
  // A caller's icon for a status without a look may come with no tone at all, hence the last
  // fallback to 'primary'.
  const color = toneColorKey(tone ?? look?.tone ?? 'primary');
  return <Icon size={size === 'sm' ? 'xxs' : 'xs'} tone={color} />;
});

export const IncentiveStatusText = memo(function IncentiveStatusText({
  size,
  status,
  text,
  tone,
}: StatusTextProps) {
  const { t } = incentiveStatusTexts.useTranslation();
  const look = getStatusLook(status);
  return (
    <Text
      ellipsizeMode="tail"
      flexShrink={1}
      numberOfLines={1}
      tone={tone ?? look?.tone}
      type={size === 'sm' ? 'body4' : 'body3'}
    >
      {text ?? (look && t(look.label))}
    </Text>
  );
});

/**
 * `children` is left out because the content is fixed to the icon and the text.
 */
export interface IncentiveStatusProps
  extends Omit<LayoutProps, 'children'>,
    StatusIconProps,
    StatusTextProps {}

/** Where the customer stands in a plan. */
export const IncentiveStatus = ({
  icon,
  size,
  status,
  text,
  tone,
  ...layout
}: IncentiveStatusProps) => (
  <Layout align="center" gap={2} horizontal {...layout}>
    <IncentiveStatusIcon {...{ icon, size, status, tone }} />
    <IncentiveStatusText {...{ size, status, text, tone }} />
  </Layout>
);
