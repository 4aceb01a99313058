/*
 * Lists a campaign's facts, from its description to the day of the drop, above a button to the
 * page on how drops work. The deadline and the drop date are ISO strings that are parsed here
 * before they are formatted; the start comes from a hook that derives it from the campaign.
 */
import { ChevronForwardSmall } from '@frontend/design-system-icons';
import { Button, Container, Layout, TableRow, Text } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { parseISO } from 'date-fns/parseISO';
import { useRootNavigation } from '../../base/navigation';
import { useAssetName } from '../../markets/markets';
import { useAirdropTradeStartDate } from '../content';

import type { CampaignProps } from './AirdropDetailsViewContent';
import { useTranslation } from './texts';

export function AirdropDetails({ airdrop, isLoading }: CampaignProps) {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  // For the drop date, which shows as a day alone; the start and the deadline use `formatTime`.
  const formatDate = useDateTimeFormatter('medium', 'date');
  const formatTime = useDateTimeFormatter('medium', 'datetime');
  const asset = airdrop.airdrop_asset;
  // Can be without a value, and then the reward row falls back to the asset itself.
  const name = useAssetName({ asset, asset_class: 'currency' });
  const start = useAirdropTradeStartDate(airdrop);
  // Stands after the hooks, because React needs the same hooks in the same order on each render.
  // The heading and the instructions draw bars while loading; this part is left out.
  if (isLoading) return null;
  return (
    <Layout gap={4}>
      <Text accessibilityRole="header" type="heading6">
        {t('AIRDROP.DETAILS.TITLE')}
      </Text>
      <Container>
        <Text tone="neutral" type="body2">
          {airdrop.description}
        </Text>
        <TableRow.Fact label={t('AIRDROP.DETAILS.REWARD')} value={name ?? asset} />
        <TableRow.Fact label={t('AIRDROP.DETAILS.START')} value={start && formatTime(start)} />
        <TableRow.Fact
          label={t('AIRDROP.DETAILS.DEADLINE')}
          value={formatTime(parseISO(airdrop.deadline))}
        />
        <TableRow.Fact
          label={t('AIRDROP.DETAILS.DROP_DATE')}
          value={formatDate(parseISO(airdrop.drop_date))}
        />
      </Container>
      <Button
        emphasis="none"
        iconEnd={ChevronForwardSmall}
        onPress={() => navigate('HowDropsWork')}
        text={t('AIRDROP.HOW_DROPS_WORK.TITLE')}
      />
    </Layout>
  );
}
