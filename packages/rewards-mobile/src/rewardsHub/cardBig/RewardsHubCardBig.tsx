import { isConsumer, isPro } from '@frontend/design-system-core';
import { Layout, Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import { drawSpans } from '@frontend/monorepo-intl-legacy';
import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { EnforceTheme } from '../../components';
import { RewardsHubContainer } from '../RewardsHubContainer';
import {
  type BigCardButtonProps,
  RewardsHubCardBigBackground,
  RewardsHubCardBigButtons,
  RewardsHubCardBigContainer,
  RewardsHubCardBigIllustrationWrapper,
  RewardsHubCardBigPill,
  RewardsHubCardBigTexts,
} from './pieces';

interface RewardsHubCardBigProps {
  /** Null leaves the theme as it is. */
  enforceChildrenTheme?: ComponentProps<typeof EnforceTheme>['theme'];
  withGlassBorder?: boolean;
  /** In layout points; the content's own without it. */
  height?: number;
  children?: ReactNode;
}

// The surface follows the same theme as what stands on it.
const Frame = ({
  enforceChildrenTheme = isConsumer ? 'dark' : null,
  withGlassBorder = isPro,
  height,
  children,
}: RewardsHubCardBigProps) => (
  <EnforceTheme theme={enforceChildrenTheme}>
    <RewardsHubContainer
      height={height}
      size="lg"
      withGlassBorder={withGlassBorder}
      withInnerShadow={false}
    >
      {children}
    </RewardsHubContainer>
  </EnforceTheme>
);

type Spans = Readonly<Record<string, ReactElement<TextProps>>>;

const NO_SPANS: Spans = {};

interface RewardsHubCardBigComponentProps extends Pick<RewardsHubCardBigProps, 'height'> {
  /** Covers the card; null for none. */
  background?: ReactNode;
  illustration?: ReactNode;
  /** Floats at the upper corner. */
  pill?: ReactNode;
  /** A text whose marked spans are drawn by the components of the same name. */
  title: string;
  titleComponents?: Spans;
  body?: string;
  bodyComponents?: Spans;
  buttonsProps?: readonly BigCardButtonProps[];
  /** What stands between the texts and the buttons, such as a progress. */
  children?: ReactNode;
}

/** A whole big card, for cards that only fill in a picture, texts and buttons. */
function RewardsHubCardBigComponent({
  height,
  background,
  illustration,
  pill,
  title,
  titleComponents = NO_SPANS,
  body,
  bodyComponents = NO_SPANS,
  buttonsProps = [],
  children,
}: RewardsHubCardBigComponentProps) {
  return (
    <Frame height={height}>
      {background && <RewardsHubCardBigBackground>{background}</RewardsHubCardBigBackground>}
      {pill}
      <RewardsHubCardBigContainer grow>
        {illustration && (
          <RewardsHubCardBigIllustrationWrapper align="center" grow justify="center">
            {illustration}
          </RewardsHubCardBigIllustrationWrapper>
        )}
        <RewardsHubCardBigTexts
          description={body && <Text type="body2">{drawSpans(body, bodyComponents)}</Text>}
          title={drawSpans(title, titleComponents)}
        />
        {children}
        {buttonsProps.length > 0 && <RewardsHubCardBigButtons buttonsProps={buttonsProps} />}
      </RewardsHubCardBigContainer>
    </Frame>
  );
}

/** The hero card of the hub, and the pieces that one is composed of. */
export const RewardsHubCardBig = Object.assign(Frame, {
  Background: RewardsHubCardBigBackground,
  Buttons: RewardsHubCardBigButtons,
  Container: RewardsHubCardBigContainer,
  Footer: Layout,
  IllustrationWrapper: RewardsHubCardBigIllustrationWrapper,
  Pill: RewardsHubCardBigPill,
  RewardsHubCardBigComponent,
  Texts: RewardsHubCardBigTexts,
});
