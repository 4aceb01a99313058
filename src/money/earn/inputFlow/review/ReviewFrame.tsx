/*
 * Gives the reviews one layout: title, rows, notices and risk text above, with error, busy message
 * and button in the footer. Callers own the move and pass its state in; the frame reads the flow
 * only to choose which notices apply. A press goes through the local `confirm`, which may put a
 * disclaimer before the caller's `onConfirm`.
 */
import {
  Actions,
  Container,
  ErrorNotice,
  Layout,
  MainAction,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import {
  EarnMode,
  isBondedStrategy,
  isHybridStrategy,
  isOnChainStrategy,
  isRestakingStrategy,
} from '@frontend/earn-sdk';
import type { ReactNode } from 'react';
import { useStackNavigation } from '../../../../base/navigation';
import { OrdersLeftShort } from '../../../../trading/trade';
import { EarnBanners } from '../../banners/EarnBanners';
import { useOpenCADisclaimer } from '../../gates/useOpenCADisclaimer';
import { useEarnFlow } from '../EarnFlowContext';
import { useTranslation } from '../texts';
import { type EarnInfoItem, EarnInfoTable } from './EarnInfoTable';

interface ReviewFrameProps {
  title: string;
  items: readonly EarnInfoItem[];
  /**
   * Does more than show text: while it is set, a press skips the disclaimer.
   */
  error?: string;
  /** Between the facts and the button. */
  children?: ReactNode;
  /** In place of the button. */
  action?: ReactNode;
  confirmText: string;
  onConfirm: () => void;
  /**
   * Withholds the back handler as well as showing the button as loading, so the header offers no
   * way out while a move is under way.
   */
  isBusy: boolean;
  /**
   * Reaches only the standard button; an `action` has to manage its own state.
   */
  isDisabled?: boolean;
}

/** What is about to happen, and the one button that makes it happen. */
export function ReviewFrame({
  title,
  items,
  error,
  children,
  action,
  confirmText,
  onConfirm,
  isBusy,
  isDisabled,
}: ReviewFrameProps) {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'EarnAmountInputFlow'>();
  const { mode, asset, strategy, draft } = useEarnFlow();
  const openCADisclaimer = useOpenCADisclaimer();
  // Only putting money into a bonded strategy brings up the disclaimer; taking it out never does.
  const isStaking = mode === EarnMode.allocate && isBondedStrategy(strategy);
  // What is bought first, taken out or staked already leaves no balance.
  const takesFromBalance =
    mode === EarnMode.allocate && !isRestakingStrategy(strategy) && draft.spend === undefined;

  // `openCADisclaimer` receives `onConfirm` to carry on with, and a true result means the press is
  // in its hands. Calling `onConfirm` here as well would then confirm twice.
  function confirm() {
    // Whoever tries again after an error has been told.
    if (error || !isStaking || !openCADisclaimer(onConfirm)) onConfirm();
  }
  // `action` falls back to the button only on null or undefined, so a caller passing false would
  // leave the footer without one. `OrdersLeftShort` gets amounts by asset: the conversion sources
  // if the draft has them, otherwise a single entry such as ETH with '0.5'.
  return (
    <Screen
      footer={
        <Actions>
          <ErrorNotice text={error} />
          {isBusy && (
            <Text accessibilityRole="alert" textAlign="center" tone="neutral" type="body3">
              {t('EARN_INPUT_FLOW.REVIEW.BUSY')}
            </Text>
          )}
          {action ?? (
            <MainAction
              disabled={isDisabled}
              loading={isBusy}
              onPress={confirm}
              text={confirmText}
              tone="brand"
            />
          )}
        </Actions>
      }
      header={<Screen.NavBar onBack={isBusy ? undefined : navigation.goBack} />}
      scrollable
      spacingHorizontal={5}
      testID="EarnReview"
    >
      <Screen.ScrollView>
        <Layout gap={6} spacingBottom={5} spacingTop={4}>
          <Text accessibilityRole="header" type="editorial4">
            {title}
          </Text>
          <Container horizontalPaddingSize="md" verticalPaddingSize="sm">
            <EarnInfoTable
              assetTicker={asset}
              isHybrid={isHybridStrategy(strategy)}
              isOnChain={isOnChainStrategy(strategy)}
              items={items}
              mode={mode}
            />
          </Container>
          {takesFromBalance && (
            <OrdersLeftShort leaving={draft.assetsToConvert ?? { [asset]: draft.nativeAmount }} />
          )}
          <EarnBanners />
          {children}
          <Text tone="neutral" type="body3">
            {t('EARN_INPUT_FLOW.REVIEW.RISK')}
          </Text>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
