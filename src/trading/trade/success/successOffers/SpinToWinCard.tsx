/*
 * Draws the spin offer in the success body and opens the game when it is tapped. The outer
 * component reads the loading state and the way to the game, while the inner one only draws. The
 * condition for an offer comes from useShowSpinToWin, the same hook that helped to choose this
 * content.
 */
import { Gift } from '@frontend/design-system-icons';
import { Card, Layout, ListItem, Text } from '@frontend/design-system-ui-kit-mobile';
import { useSpinJackpotText } from '@frontend/rewards-core';
import { useCloseThen } from '../../../../base/navigation';
import type { TradeSuccessParams } from '../TradeSuccessParams';
import { useTranslation } from '../texts';
import { useNavigateToSpinGame, useShowSpinToWin } from './spinToWin';

interface SpinToWinCardProps {
  isLossProtectionTrade?: boolean;
  isLoading: boolean;
  onPress: () => void;
}

/**
 * While the answer is awaited, the card is a disabled skeleton, so it holds its place but can't
 * open a game that may not be on offer.
 */
function SpinToWinCard({ isLossProtectionTrade, isLoading, onPress }: SpinToWinCardProps) {
  const { t } = useTranslation();
  const amount = useSpinJackpotText();
  return (
    <Layout gap={5}>
      {isLossProtectionTrade && (
        <Text textAlign="center" tone="neutral">
          {t('PTL.SUCCESS.LOSS_PROTECTION_BODY')}
        </Text>
      )}
      <Card disabled={isLoading} onPress={onPress} skeleton={isLoading}>
        <ListItem
          icon={<ListItem.CircleIcon icon={Gift} tone="brand" />}
          showNavigationHint
          verticalPaddingSize="none"
        >
          <ListItem.Left>
            <ListItem.LeftPrimaryLabel wrap>
              {t('PTL.SUCCESS.SPIN_TO_WIN.TITLE')}
            </ListItem.LeftPrimaryLabel>
            <ListItem.SecondaryLabel wrap>
              {t('PTL.SUCCESS.SPIN_TO_WIN.DESCRIPTION', { amount })}
            </ListItem.SecondaryLabel>
          </ListItem.Left>
        </ListItem>
      </Card>
    </Layout>
  );
}

export function SpinToWinSuccessBody({
  isLossProtectionTrade,
  wasEdited,
}: Pick<TradeSuccessParams, 'isLossProtectionTrade' | 'wasEdited'>) {
  const closeThen = useCloseThen();
  const openSpinGame = useNavigateToSpinGame();
  // wasEdited has to be passed along: without it, an edited trade would count as offered and could
  // show a skeleton.
  const { spinToWinLoading } = useShowSpinToWin({ wasEdited });
  // The success view closes first and the game opens after it. If the game route is missing,
  // openSpinGame is undefined and a tap just closes the view.
  return (
    <SpinToWinCard
      isLoading={spinToWinLoading}
      isLossProtectionTrade={isLossProtectionTrade}
      onPress={() => closeThen(() => openSpinGame?.())}
    />
  );
}
