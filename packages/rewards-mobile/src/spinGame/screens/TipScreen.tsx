/*
 * Shows the outcome of a finished spin with one tip card below it. The spin record sets the
 * picture, the texts and the celebration, while the coin that was won joins the customer's facts
 * to pick the tip. The pick is made on mount from the cards already in the store, and then
 * recorded there, so that the next visit can pass over it. The footer leads to the calendar, and
 * closing goes back.
 */
import { useIsScreenShort } from '@frontend/design-system-core';
import { Button, Layout, notificationAsync, Text } from '@frontend/design-system-ui-kit-mobile';
import {
  type ReferrerPlan,
  SPIN_GAME_DAYS,
  useRewardAmountFormatted,
} from '@frontend/rewards-core';
import type { SpinRecord } from '@frontend/zweb-internal-handlers';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Rise } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { seenTipCardsSelector, setSeenTipCard } from '../../store/rewardSlice';
import { PrizePicture } from '../PrizePicture';
import { getSpinToWinPrizeType, JACKPOT, LOSE, type SpinToWinPrize } from '../prize';
import { SkyScreen } from '../SkyScreen';
import {
  chooseTipCard,
  getTipCardName,
  type SpinGameCustomer,
  TipCard,
  type TipCardId,
  type TipFacts,
} from '../TipCard';
import { useTranslation } from '../texts';
import type { SponsorshipCoinAirdrop } from '../useSponsorshipCoinsAirdropData';
import { Confetti } from './Confetti';

/** Chosen once, and then seen. */
function useTipCard(facts: TipFacts) {
  const dispatch = useDispatch();
  const seen = useSelector(seenTipCardsSelector);
  // The initializer runs on the first render only. Recording the tip changes the list of seen
  // cards and renders this again, so a choice made on each render would move on to another card at
  // once. Facts that arrive after mounting don't change the choice either.
  const [tip] = useState(() =>
    chooseTipCard(
      facts,
      seen.map(({ tipCardId, ...rest }) => getTipCardName({ ...rest, id: tipCardId as TipCardId })),
    ),
  );
  const { id, articleId, sponsorshipCoinAsset } = tip;
  // The dependencies are fields of a tip that stays the same while mounted, so the render that
  // follows the dispatch doesn't record the card a second time.
  useEffect(() => {
    dispatch(setSeenTipCard(id, articleId, sponsorshipCoinAsset));
  }, [dispatch, id, articleId, sponsorshipCoinAsset]);
  return tip;
}

/**
 * Names only the prizes with texts of their own. A coin such as ETH isn't in the map and falls
 * back to 'won' in Result.
 */
const OUTCOMES = new Map<SpinToWinPrize, 'jackpot' | 'lost'>([
  [LOSE, 'lost'],
  [JACKPOT, 'jackpot'],
]);

interface ResultProps {
  spin: SpinRecord;
  /** Of the game, from 1 on. */
  spinDay: number;
  baseAsset: string;
}

function Result({ spin, spinDay, baseAsset }: ResultProps) {
  const { t } = useTranslation();
  // Hooks can't be skipped, so a spin without a prize formats '0'; the amount is passed to the
  // title in each case.
  const worth = spin.prize?.denominated_reward.amount ?? '0';
  const amount = useRewardAmountFormatted(baseAsset, Number(worth));
  const asset = spin.prize?.payed_reward.asset;
  const prize = getSpinToWinPrizeType(spin) ?? LOSE;
  const isScreenShort = useIsScreenShort();
  const outcome = OUTCOMES.get(prize) ?? 'won';
  // A loss on the last day of the game, or later, has its own text. Before that, a loss gives
  // 'lost.body' and a coin gives 'won.body'.
  const body =
    outcome === 'lost' && spinDay >= SPIN_GAME_DAYS
      ? 'lost.body.last'
      : (`${outcome}.body` as const);
  useEffect(() => {
    if (outcome !== 'lost') void notificationAsync('success');
  }, [outcome]);
  return (
    <Layout align="center" gap={5}>
      <Layout>
        {outcome !== 'lost' && <Confetti />}
        <PrizePicture prize={prize} size={isScreenShort ? 80 : 128} />
      </Layout>
      <Layout aria-live="polite" gap={2}>
        <Text
          accessibilityRole="header"
          textAlign="center"
          type={isScreenShort ? 'editorial3' : 'editorial2'}
        >
          {t(`spinGame.tipScreen.${outcome}.title`, { amount })}
        </Text>
        <Text textAlign="center" tone="neutral">
          {t(`spinGame.tipScreen.${body}`, { asset })}
        </Text>
      </Layout>
    </Layout>
  );
}

interface TipScreenProps extends SpinGameCustomer, ResultProps {
  referrerPlan: ReferrerPlan | undefined;
  airdrop: SponsorshipCoinAirdrop | undefined;
}

/** What the spin has brought, and one thing to do next. */
export function TipScreen({ spin, baseAsset, spinDay, airdrop, ...customer }: TipScreenProps) {
  const { t } = useTranslation();
  const { goBack, spinToWin } = useRewardsNavigation();
  const assetWon = spin.prize?.payed_reward.asset;
  // What is left in customer, the referrer plan included, serves both the choice here and the card
  // below.
  const tip = useTipCard({ ...customer, airdrop, assetWon });
  return (
    <SkyScreen
      footer={
        <Button
          emphasis="none"
          onPress={spinToWin.navigateToSpinGameCalendarScreen}
          size="lg"
          text={t('spinGame.tipScreen.calendar')}
          tone="neutral"
        />
      }
      onClose={goBack}
      testID="SpinGameTip"
    >
      <ScrollView contentContainerStyle={[styles.content, { gap: useIsScreenShort() ? 20 : 32 }]}>
        <Rise order={0}>
          <Result baseAsset={baseAsset} spin={spin} spinDay={spinDay} />
        </Rise>
        <Rise order={4}>
          <TipCard
            {...customer}
            articleId={tip.articleId}
            assetWon={assetWon}
            spinDay={spinDay}
            tipCardId={tip.id}
            winnerSponsorShipCoinAirDropItem={airdrop}
          />
        </Rise>
      </ScrollView>
    </SkyScreen>
  );
}

/**
 * Growing to the full height gives space-evenly room to share out on a tall screen, and taller
 * content can still scroll.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'space-evenly',
    paddingHorizontal: 20,
    paddingVertical: 16,
  },
});
