/*
 * Offers a way into the sweep: one card that counts the small balances and opens the DustSweep
 * route when pressed. It reads the same hook as the steps behind that route, so both work from one
 * query.
 */
import { Broom } from '@frontend/design-system-icons';
import { Card, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from './texts';
import { useDustBalances } from './useDustBalances';

/** Below the portfolio's balances, while some of them are too small to trade. */
export function DustSweepEntry() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { dustBalances, hasDustBalances } = useDustBalances();
  // The hook gives an empty list while its query has no data, so the card is also absent during
  // loading, not just when nothing is left.
  if (!hasDustBalances) return null;
  return (
    <Card paddingSize="none" spacingHorizontal={5} spacingTop={4}>
      <ListItem
        icon={<ListItem.CircleIcon icon={Broom} tone="brand" />}
        onPress={() => navigation.navigate('DustSweep')}
        showNavigationHint
        spacingHorizontal={5}
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>{t('DUST.TITLE')}</ListItem.LeftPrimaryLabel>
          <ListItem.SecondaryLabel wrap>
            {t('DUST.ENTRY', { count: dustBalances.length })}
          </ListItem.SecondaryLabel>
        </ListItem.Left>
      </ListItem>
    </Card>
  );
}
