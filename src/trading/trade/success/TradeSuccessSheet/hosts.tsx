/*
 * Shows the result of a trade in one of two frames: an animated sheet in the dark theme, or a
 * scrolling screen with a navigation bar and a footer. Both hosts get the content, the buttons and
 * the dismiss handler from one hook and render the same body, which reads the trade itself for its
 * title and picture. Each host decides by the content type whether the shared button row is shown.
 */
import { useAppDimensions } from '@frontend/design-system-core';
import { Layout, Screen, Text } from '@frontend/design-system-ui-kit-mobile';
import { DarkTheme } from '../../../../base/theme';
import { AnimatedSheet } from '../../../../components/AnimatedSheet';

import { InfoContentVideo } from '../../../../components/InfoContentVideo';
import { useInvalidateQueriesOnUnmount } from '../../successSheet/useInvalidateQueriesOnUnmount';
import { getTitleTextKey } from '../describeTrade';
import { useTranslation } from '../texts';
import { useTradeSuccessParams } from '../useTradeSuccessParams';
import { useTradeWords } from '../useTradeWords';
import { TradeSuccessContentType } from './contentType';
import { getIllustrationSource } from './getIllustrationSource';
import { useTradeSuccessContent } from './useTradeSuccessContent';

/** Below this height, the large picture would push the buttons out of sight. */
const SHORT_SCREEN = 700;

type Content = ReturnType<typeof useTradeSuccessContent>;

/**
 * The sheet's accessibility label and the visible heading both come from here, so a screen reader
 * announces the same words that are on view.
 */
function useTradeSuccessTitle() {
  const trade = useTradeSuccessParams();
  return useTranslation().t(getTitleTextKey(trade), useTradeWords(trade));
}

const TradeSuccessBodyTitle = () => (
  <Text accessibilityRole="header" textAlign="center" type="editorial4">
    {useTradeSuccessTitle()}
  </Text>
);

function TradeSuccessBody({
  successContentType,
  successContent,
}: Pick<Content, 'successContent' | 'successContentType'>) {
  const source = getIllustrationSource(useTradeSuccessParams());
  // The comparison is strict: a height of 699 gets the 150 picture, while 700 still gets 250.
  const isShort = useAppDimensions().height < SHORT_SCREEN;
  // The AutoEarn card needs the room for itself, so the picture shrinks and its spacing goes,
  // whatever the height. AutoEarnFullScreen keeps the normal layout.
  const isCompact = successContentType === TradeSuccessContentType.AutoEarn;
  return (
    <Layout spacingBottom={4} spacingHorizontal={5}>
      <Layout align="center" spacingBottom={isCompact ? 0 : 6} spacingTop={isCompact ? 0 : 2}>
        <InfoContentVideo size={isCompact || isShort ? 150 : 250} source={source} />
        <TradeSuccessBodyTitle />
      </Layout>
      {successContent}
    </Layout>
  );
}

export function TradeSuccessSheet() {
  const { t } = useTranslation();
  // Called by the host and not by the body, so a change of content while the sheet is open does
  // not count as an unmount.
  useInvalidateQueriesOnUnmount();
  // What is left in body is successContentType and successContent, the two props that
  // TradeSuccessBody takes. A field added to the hook's result would be passed on as well.
  const { successButtons, handleDismiss, ...body } = useTradeSuccessContent();
  // The full offer lands here when it was not known yet as the host was chosen.
  const hasOwnButtons =
    body.successContentType === TradeSuccessContentType.AutoEarn ||
    body.successContentType === TradeSuccessContentType.AutoEarnFullScreen;
  return (
    <DarkTheme>
      <AnimatedSheet
        accessibilityLabel={useTradeSuccessTitle()}
        closeButtonAccessibilityLabel={t('PTL.SUCCESS.CLOSE_ACTION')}
        isVisible
        onDismiss={handleDismiss}
        showOverlay
      >
        <TradeSuccessBody {...body} />
        {!hasOwnButtons && successButtons}
      </AnimatedSheet>
    </DarkTheme>
  );
}

export function TradeSuccessScreen() {
  useInvalidateQueriesOnUnmount();
  const { successButtons, handleDismiss, ...body } = useTradeSuccessContent();
  // A false footer renders nothing, which leaves the full offer with the buttons from its own
  // card.
  const hasOwnButtons = body.successContentType === TradeSuccessContentType.AutoEarnFullScreen;
  return (
    <Screen
      footer={!hasOwnButtons && successButtons}
      header={<Screen.NavBar onClose={handleDismiss} />}
      scrollable
    >
      <Screen.ScrollView>
        <TradeSuccessBody {...body} />
      </Screen.ScrollView>
    </Screen>
  );
}
