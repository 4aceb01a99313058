/*
 * Lets the customer pick how often an order repeats and, if the route gave a default start, on
 * which day it begins. Both picks stay in local state until the main action passes them to the
 * `onSubmit` of the route params and goes back, so leaving the sheet in another way changes
 * nothing for the caller. The params supply the first values, and the interval decides whether the
 * date can be changed.
 */
import type { RecurringInterval } from '@frontend/cts-core';
import {
  BottomSheet,
  DropdownButtonNew,
  Layout,
  ListItem,
  MainAction,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { addDays, addMonths, isSameDay, setDate } from 'date-fns';
import { useState } from 'react';
import { useRouteParams, useStackNavigation } from '../../../../base/navigation';
import { useTranslation } from '../texts';
import { intervalTextKey } from './params';

const INTERVALS: RecurringInterval[] = ['day', 'week', 'two_weeks', 'month'];

/** Each day of the coming week, the first of next month, and whatever was chosen before. */
function startDatesFrom(start: string, chosen: string | undefined): Date[] {
  // The dates derived from this one keep its time of day. For a start on 30 January, the week runs
  // to 5 February, and a month later, set to day 1, is 1 February. That day is already in the
  // week, so seven dates remain.
  const today = new Date(start);
  const week = Array.from({ length: 7 }, (_, days) => addDays(today, days));
  // The earlier choice goes first because the filter keeps the first of two dates on the same day.
  // Its exact time then survives as an item's id, which the dropdown's `value` has to match.
  return [...(chosen ? [new Date(chosen)] : []), ...week, setDate(addMonths(today, 1), 1)]
    .filter((date, index, dates) => dates.findIndex((other) => isSameDay(other, date)) === index)
    .sort((one, other) => one.getTime() - other.getTime());
}

export function RecurringIntervalPanel() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const params = useRouteParams<'RecurringIntervalPanel', 'Trade'>();
  const { defaultStartDate, editDetails, editingScheduledOrderSession, variant } = params;
  const formatDate = useDateTimeFormatter('medium', 'date');
  const today = useNow('day');
  // A missing interval opens on a week, though in this state `undefined` stands for the one-time
  // choice.
  const [interval, setInterval] = useState<RecurringInterval | undefined>(
    params.recurringInterval ?? 'week',
  );
  // Stays undefined until a date is picked or was chosen before, and is submitted as such, so the
  // caller can tell the default from a choice.
  const [startDate, setStartDate] = useState(editDetails?.startDate);
  // An edited order can't become a one-time order here, so that choice is left out.
  const choices = editingScheduledOrderSession ? INTERVALS : [undefined, ...INTERVALS];

  function submit() {
    params.onSubmit(interval, startDate === undefined ? undefined : new Date(startDate));
    navigation.goBack();
  }

  return (
    <BottomSheet isScreensPanel scrollable title={t('PTL.RECURRING.PANEL.TITLE')}>
      <Layout gap={4} spacingBottom={5} spacingHorizontal={7}>
        <Layout role="radiogroup">
          {choices.map((choice) => (
            <ListItem
              key={choice ?? 'once'}
              onPress={() => setInterval(choice)}
              selected={choice === interval}
            >
              <ListItem.Left>
                <ListItem.LeftPrimaryLabel>{t(intervalTextKey(choice))}</ListItem.LeftPrimaryLabel>
              </ListItem.Left>
            </ListItem>
          ))}
        </Layout>
        {defaultStartDate && (
          <DropdownButtonNew
            disabled={!interval}
            items={startDatesFrom(defaultStartDate, editDetails?.startDate).map((date) => ({
              id: date.toISOString(),
              label: isSameDay(date, today) ? t('PTL.RECURRING.PANEL.TODAY') : formatDate(date),
            }))}
            label={t(
              editingScheduledOrderSession
                ? 'PTL.RECURRING.PANEL.NEXT'
                : 'PTL.RECURRING.PANEL.START',
            )}
            onChange={setStartDate}
            value={startDate ?? defaultStartDate}
          />
        )}
        <Text tone="neutral" type="body3">
          {t(
            variant === 'equities' ? 'PTL.RECURRING.PANEL.NOTE_STOCKS' : 'PTL.RECURRING.PANEL.NOTE',
          )}
        </Text>
        <MainAction onPress={submit} text={t('PTL.RECURRING.PANEL.DONE')} />
      </Layout>
    </BottomSheet>
  );
}
