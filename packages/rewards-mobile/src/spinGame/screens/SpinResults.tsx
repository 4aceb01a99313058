/*
 * Lists the spins of a game in one card, a row per day with a picture, the day and what was paid.
 * The spins come in through props, are turned into pairs of day and spin, and are drawn in
 * reverse. An empty record draws nothing at all, not even the section title.
 */
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import type { SpinGameData } from '@frontend/rewards-core';
import { Section } from '../../components';
import { PrizePicture } from '../PrizePicture';
import { getSpinToWinPrizeType, LOSE } from '../prize';
import { useTranslation } from '../texts';

/** Each spin with what it brought, the latest first. Nothing before the first one. */
export function SpinResults({ baseAsset, spins, today }: SpinGameData) {
  const { t } = useTranslation();
  const format = useAssetFormatter(baseAsset, { decimals: 'exact', isOwn: true });
  // Whole-number keys are enumerated in ascending order, so reversing puts the latest day on top:
  // 1, 2 and 4 come out as 4, 2, 1. The keys are strings here, hence the Number(day) when a row is
  // compared with today.
  const days = Object.entries(spins).toReversed();
  if (days.length === 0) return null;
  return (
    <Layout spacingTop={8}>
      <Section title={t('spinGame.calendar.results.title')}>
        <Card>
          <Layout gap={5}>
            {days.map(([day, spin]) => {
              // Undefined for a spin without a prize; the row then shows the lost text in a
              // neutral tone.
              const amount = spin.prize?.denominated_reward.amount;
              return (
                <Layout align="center" gap={4} horizontal key={day}>
                  <PrizePicture prize={getSpinToWinPrizeType(spin) ?? LOSE} size={36} />
                  <Layout flex>
                    <Text type="label2">
                      {Number(day) === today
                        ? t('spinGame.calendar.results.today')
                        : t('spinGame.calendar.results.day', { day })}
                    </Text>
                    {spin.prize && (
                      <Text tone="neutral" type="body3">
                        {t('spinGame.calendar.results.paidIn', {
                          asset: spin.prize.payed_reward.asset,
                        })}
                      </Text>
                    )}
                  </Layout>
                  <Text tone={amount ? 'positive' : 'neutral'} type="label2">
                    {amount ? format(amount) : t('spinGame.calendar.results.lost')}
                  </Text>
                </Layout>
              );
            })}
          </Layout>
        </Card>
      </Section>
    </Layout>
  );
}
