/*
 * Shows the futures leaderboard in the hub, as a medium or a big card with a button that leads
 * there. Both forms take their texts and their navigation from one hook, which each component
 * calls itself instead of receiving the data as props. The medium card also holds an inner card
 * with the customer's own rank, nickname and result.
 */
import { isPro } from '@frontend/design-system-core';
import { ProOptionsTrade } from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  Card,
  type CardProps,
  Illustration,
  Layout,
  Text,
  type TextProps,
} from '@frontend/design-system-ui-kit-mobile';
import { useOwnText } from '@frontend/formatting-core';
import { HERO_HEIGHT, RewardsHubCardBig } from '../cardBig';
import type { RewardsHubCardSize } from '../cardSizes';
import { RewardsHubCardMedium } from '../cards';
import { useTranslation } from './texts';
import { useRewardsHubFuturesLeaderboardCardData } from './useRewardsHubFuturesLeaderboardCardData';

/**
 * `tone` colours the value and not the label. Rank and nickname leave it out.
 */
interface FactProps extends Pick<TextProps, 'tone'> {
  label: string;
  value: string;
}

/**
 * The value may shrink and is cut at its end, so a long nickname stays on one line beside its
 * label.
 */
const Fact = ({ label, value, tone }: FactProps) => (
  <Layout align="center" gap={4} horizontal justify="between">
    <Text tone="neutral" type="body3">
      {label}
    </Text>
    <Text ellipsizeMode="tail" flexShrink={1} numberOfLines={1} tone={tone} type="body2">
      {value}
    </Text>
  </Layout>
);

/** The customer's own place; nothing where the app knows none. */
export function MyselfLeaderboardPerformance(props: CardProps) {
  const { t } = useTranslation();
  const { myselfPerformanceData: own, pnlTextTone } = useRewardsHubFuturesLeaderboardCardData();
  // Applied to the profit or loss alone; rank and nickname are shown as the hook gives them.
  const showOwn = useOwnText();
  // Stands after the hooks, because React needs them to run in the same order on each render, with
  // or without a place to show.
  if (!own) return null;
  // The caller's props come last and so can replace the gap and the variant.
  return (
    <Card gap={3} variant="on-container" {...props}>
      <Fact
        label={t('rewardsHub.futuresLeaderboard.card.performance.yourRank.label')}
        value={own.rank}
      />
      <Fact
        label={t('rewardsHub.futuresLeaderboard.card.performance.yourNickname.label')}
        value={own.nickname}
      />
      <Fact
        label={t('rewardsHub.futuresLeaderboard.card.performance.yourProfitLoss.label')}
        tone={pnlTextTone}
        value={showOwn(own.profitLoss)}
      />
    </Card>
  );
}

/**
 * The customer's own place is a child that reads its own data. If it draws nothing, the texts and
 * the button are still there.
 */
export function FuturesLeaderboardCardMedium() {
  const card = useRewardsHubFuturesLeaderboardCardData();
  return (
    <RewardsHubCardMedium
      body={card.bodyText}
      buttons={[
        <Button
          emphasis="medium"
          key="cta"
          onPress={card.navigateToFuturesLeaderboard}
          size="xs"
          text={card.buttonText}
        />,
      ]}
      heading={card.headingText}
      illustration={ProOptionsTrade}
    >
      <MyselfLeaderboardPerformance />
    </RewardsHubCardMedium>
  );
}

/**
 * Both span maps are made once, outside the component, so that a render doesn't create new ones.
 */
const TITLE_SPANS = { Color: <Text type={isPro ? 'editorial3' : 'heading3'} /> };
const BODY_SPANS = { Color: <Text type="body2" /> };

/**
 * Leaves out the customer's own place even where it is known.
 */
export function FuturesLeaderboardCardBig() {
  const card = useRewardsHubFuturesLeaderboardCardData();
  return (
    <RewardsHubCardBig.RewardsHubCardBigComponent
      background={null}
      body={card.bodyText}
      bodyComponents={BODY_SPANS}
      buttonsProps={[
        {
          emphasis: 'high',
          onPress: card.navigateToFuturesLeaderboard,
          size: 'lg',
          text: card.buttonText,
          tone: isPro ? 'primary' : 'neutral',
        },
      ]}
      height={HERO_HEIGHT}
      illustration={<Illustration source={ProOptionsTrade} width={200} />}
      title={card.headingText}
      titleComponents={TITLE_SPANS}
    />
  );
}

/**
 * `sm` is an allowed size but has no card here, so it draws nothing.
 */
export function RewardsHubFuturesLeaderboardCard({ size }: { size: RewardsHubCardSize }) {
  if (size === 'md') return <FuturesLeaderboardCardMedium />;
  return size === 'lg' ? <FuturesLeaderboardCardBig /> : null;
}
