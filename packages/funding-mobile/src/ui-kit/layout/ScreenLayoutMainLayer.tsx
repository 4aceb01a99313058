/*
 * Lays out one funding screen: a navigation bar with an optional subtitle, a body, and a footer of
 * actions with, for some users, a banner below them. Whether the body scrolls is decided once in
 * the outer component and given to both the frame and the body, so that the two can't disagree.
 */
import { useIsScreenShort } from '@frontend/design-system-core';
import { KeyboardAwareScreen, Layout, Screen } from '@frontend/design-system-ui-kit-mobile';
import type { OneFundingScreenProps } from '@frontend/funding-sdk';
import { useIsTarsel } from '@frontend/monorepo-user-account-legacy';
import { FundingNavBar } from '../pieces/FundingNavBar';
import { TarselPermanentFooterBanner } from '../pieces/TarselPermanentFooterBanner';
import { ScreenTheme } from './DizezTheme';
import { getMiddleContentWrapper, SIDE_MARGIN } from './middleContentWrappers';

const ScrollableContent = getMiddleContentWrapper('scrollable-content');

function Body({
  variant = 'scrollable-content',
  bodyTopContent,
  bodyMiddleContent,
  scrolls,
}: OneFundingScreenProps & { scrolls: boolean }) {
  const top = bodyTopContent ? (
    <Layout gap={3} spacingBottom={5} spacingTop={3}>
      {bodyTopContent}
    </Layout>
  ) : null;

  if (!scrolls) {
    // The default variant would bring a scroll view, which has no place here, so it is turned into
    // undefined and gets a plain Fragment.
    const Wrapper = getMiddleContentWrapper(variant === 'scrollable-content' ? undefined : variant);
    return (
      <Layout flex spacingHorizontal={SIDE_MARGIN}>
        {top}
        <Layout flex>
          <Wrapper>{bodyMiddleContent}</Wrapper>
        </Layout>
      </Layout>
    );
  }
  // Centred content scrolls too, once a small screen or large letters leave it no room.
  const isCentred = variant === 'centered-info';
  // The inner layout grows to fill the view, so that centring has room to work. The gap of 3 above
  // it is left out where the top content brings its own spacing or the content is centred.
  return (
    <ScrollableContent>
      {top}
      <Layout grow justify={isCentred ? 'center' : 'start'} spacingTop={top || isCentred ? 0 : 3}>
        {bodyMiddleContent}
      </Layout>
    </ScrollableContent>
  );
}

/** A step of a flow as a full screen. Its bottom content stays within reach of the thumb. */
export function ScreenLayoutMainLayer(props: OneFundingScreenProps) {
  const { title, subtitle, onBack, onClose, onHelp, hasVirtualKeyboard, bodyBottomContent } = props;
  const isScreenShort = useIsScreenShort();
  // A change of hasInputs swaps the component type, which mounts the screen's content anew.
  const Frame = props.hasInputs ? KeyboardAwareScreen : Screen;
  // Full-size content and the variant with a keyboard get a fixed area instead of a scrolling one.
  const scrolls = !props.middleContentFullSize && props.variant !== 'centered-info-with-keyboard';
  // The in-app keyboard leaves no room for it.
  const hasBanner = useIsTarsel() && !hasVirtualKeyboard;
  const actions = bodyBottomContent ? (
    <Layout
      gap={3}
      spacingBottom={hasVirtualKeyboard && isScreenShort ? 2 : 4}
      spacingHorizontal={SIDE_MARGIN}
      spacingTop={3}
    >
      {bodyBottomContent}
    </Layout>
  ) : undefined;
  // With neither a banner nor actions the footer is undefined, and not an empty box with spacing.
  const footer = hasBanner ? (
    <>
      {actions}
      <TarselPermanentFooterBanner />
    </>
  ) : (
    actions
  );
  return (
    <ScreenTheme isDizezTheme={props.isDizezTheme}>
      <Frame
        bottomPadding={!hasVirtualKeyboard && !props.middleContentFullSize}
        footer={footer}
        header={
          <>
            <FundingNavBar {...{ title, onBack, onClose }} onSupport={onHelp} />
            {subtitle ? <Layout align="center">{subtitle}</Layout> : null}
          </>
        }
        scrollable={scrolls}
        testID="FundingScreen"
      >
        <Body {...props} scrolls={scrolls} />
      </Frame>
    </ScreenTheme>
  );
}
