/*
 * Draws a single card with the number of pending allocations, which opens the list of them on a
 * press. It gets them from a hook, counts those with an amount, and draws nothing when none is
 * left.
 */
import { CalendarClock } from '@frontend/design-system-icons';
import { Card, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from './texts';
import { usePendingAllocations } from './usePendingAllocations';

/** Leads to what is on its way into a strategy or out of one. */
export function PendingAllocationsEntry() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The amount is turned into a number before it is compared. A zero amount isn't counted, nor is
  // one that can't be read as a number, since NaN is not above 0.
  const count = usePendingAllocations().pendingAllocations.filter(
    ({ amount }) => Number(amount.native) > 0,
  ).length;
  if (count === 0) return null;
  return (
    <Card paddingSize="none" spacingBottom={7} spacingHorizontal={5}>
      <ListItem
        icon={<ListItem.CircleIcon icon={CalendarClock} tone="neutral" />}
        onPress={() => navigation.navigate('PendingEarnAllocations')}
        showNavigationHint
        spacingHorizontal={5}
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel wrap>
            {t('EARN.HOME.PENDING', { count })}
          </ListItem.LeftPrimaryLabel>
          <ListItem.SecondaryLabel>{t('EARN.HOME.PENDING_BODY')}</ListItem.SecondaryLabel>
        </ListItem.Left>
      </ListItem>
    </Card>
  );
}
