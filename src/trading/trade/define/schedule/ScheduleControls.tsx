/*
 * Lets the customer choose whether an order runs at once, repeatedly or at a target price. The
 * header menu and the control above the amount both read the form's `schedule` and write to it
 * through `repeat` and `waitForPrice`, so they stay in step without state of their own. A
 * recurring order takes a detour through the interval panel, which calls `repeat` when it is
 * submitted.
 */
import { ChevronDownSmall, Repeat } from '@frontend/design-system-icons';
import { Button, ContextMenuButtonNew, IconButton } from '@frontend/design-system-ui-kit-mobile';
import { useExperiment257 } from '../experiments';
import { involves } from '../form/trade';
import type { DefineForm } from '../form/useDefineForm';
import { useOpenOnMountPanel } from '../form/useOpenOnMountPanel';
import { useTranslation } from '../texts';
import {
  type IntervalChoice,
  RecurringIntervalSelector,
  useOpenIntervalPanel,
} from './RecurringIntervalSelector';

const LABELS = {
  instant: 'PTL.INPUT.ORDER_TYPE.INSTANT',
  recurring: 'PTL.INPUT.ORDER_TYPE.RECURRING',
  custom: 'PTL.INPUT.ORDER_TYPE.CUSTOM',
} as const;

/**
 * Dates become ISO strings, as the panel's params expect. A default start is always given, so the
 * panel always offers its date dropdown. `repeat` also clears the typed price, so submitting the
 * panel drops a target.
 */
const toIntervalChoice = ({ trade, schedule, params }: DefineForm): IntervalChoice => ({
  variant: involves(trade, 'equity') ? 'equities' : 'crypto',
  recurringInterval: schedule.recurringInterval,
  editingScheduledOrderSession: params.editingScheduledOrderSession,
  editDetails: { startDate: schedule.startDate?.toISOString() },
  defaultStartDate: schedule.defaultStartDate.toISOString(),
  onIntervalChanged: schedule.repeat,
});

/** An edited order keeps its kind, and a queued one has no other. */
function orderTypesOf({ trade, schedule, params }: DefineForm): (keyof typeof LABELS)[] {
  // An empty list makes the menu disappear.
  if (params.editingScheduledOrderSession || trade.scheduledOrderType === 'queued') return [];
  return [
    'instant',
    ...(trade.tradeType === 'buy' ? (['recurring'] as const) : []),
    ...(schedule.allowsTarget ? (['custom'] as const) : []),
  ];
}

function OrderTypeMenu({ form, isNamed }: { form: DefineForm; isNamed: boolean }) {
  const { t } = useTranslation();
  const openIntervalPanel = useOpenIntervalPanel();
  const { schedule } = form;
  const types = orderTypesOf(form);
  const chosen = schedule.type ?? 'instant';
  // A single type is no choice: a sale that allows no target has only `instant`, and nothing is
  // shown.
  if (types.length < 2) return null;

  // Picking `recurring` changes nothing yet; the order keeps its type until the panel is
  // submitted. Picking `custom` again is ignored, because `waitForPrice` would erase the price
  // already typed.
  function choose(type: string) {
    if (type === 'recurring') openIntervalPanel(toIntervalChoice(form));
    else if (type === 'instant') schedule.repeat(undefined);
    else if (chosen !== 'custom') schedule.waitForPrice();
  }

  return (
    <ContextMenuButtonNew
      items={types.map((id) => ({ id, label: t(LABELS[id]) }))}
      onChange={choose}
      value={chosen}
    >
      {({ onPressDropdown }) =>
        isNamed ? (
          <Button
            emphasis="medium"
            iconEnd={ChevronDownSmall}
            onPress={onPressDropdown}
            size="xs"
            text={t(LABELS[chosen])}
            tone="neutral"
          />
        ) : (
          <IconButton
            accessibilityLabel={t('PTL.INPUT.ORDER_TYPE.TITLE')}
            icon={Repeat}
            onPress={onPressDropdown}
            tone={schedule.type ? 'brand' : 'primary'}
          />
        )
      }
    </ContextMenuButtonNew>
  );
}

/** In the header: now, again and again, or at a price. */
export function ScheduleMenu({ form }: { form: DefineForm }) {
  // The request to open the panel on arrival is handled here and not in the menu, which can render
  // nothing and is also used by `ScheduleChoice`.
  const openIntervalPanel = useOpenIntervalPanel();
  useOpenOnMountPanel(form.params, 'intervalPanel', () =>
    openIntervalPanel(toIntervalChoice(form)),
  );
  return <OrderTypeMenu form={form} isNamed={false} />;
}

/** Above the amount. The experiment's variants repeat the header's menu there, with its name. */
export function ScheduleChoice({ form }: { form: DefineForm }) {
  // Tests `scheduledOrderType` and not `type`: an order that waits for the market counts as queued
  // even if its timing is recurring, and then gets no interval button.
  const { isVariantA, isVariantB } = useExperiment257();
  if (form.trade.scheduledOrderType === 'recurring') {
    return <RecurringIntervalSelector {...toIntervalChoice(form)} size="xs" />;
  }
  return isVariantA || isVariantB ? <OrderTypeMenu form={form} isNamed /> : null;
}
