/*
 * Draws the days of the spin game as a grid of circles. Each day’s details, together with today’s
 * number and the game’s status, decide on an icon; a day without an icon shows its number instead.
 * The same decision feeds the label for screen readers, so picture and words cannot drift apart.
 * Icons and numbers share one cell size, which depends on the width of the window.
 */
import { getFoundationalComponent, useAppDimensions } from '@frontend/design-system-core';
import { CloseSmall, Gift, Lock } from '@frontend/design-system-icons';
import {
  CircleIcon,
  type CircleIconProps,
  Layout,
  Text,
  useCircleIconStyles,
} from '@frontend/design-system-ui-kit-mobile';
import type { SpinCalendarDay } from '@frontend/rewards-core';
import type { SpinGameStatus } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useTranslation } from './texts';

const FoundationText = getFoundationalComponent(Text);

/**
 * Five rows of six make 30 cells; days beyond the thirtieth would be cut off.
 */
const ROWS = 5;
const DAYS_A_ROW = 6;

interface CalendarState {
  /** Of the game. */
  today: number;
  status: SpinGameStatus;
}

type Look = Pick<CircleIconProps, 'emphasis' | 'icon' | 'tone'>;

const WAITING: Look = { icon: Gift, emphasis: 'high', tone: 'positive' };
const LOCKED: Look = { icon: Lock, emphasis: 'high', tone: 'neutral' };
const PLAYED: Look = { icon: Gift, emphasis: 'low', tone: 'positive' };
const MISSED: Look = { icon: CloseSmall, emphasis: 'low', tone: 'neutral' };

/** Nothing for a day to come, which shows its number. */
export function getCalendarIcon(
  { day, details }: SpinCalendarDay,
  { today, status }: CalendarState,
): Look | undefined {
  // The order matters. With today 4 and already played, day 4 has details and gets `PLAYED`, day 5
  // is `LOCKED`, day 6 falls through to its number, and day 3 without details is `MISSED`. If the
  // test for later days came before the one for tomorrow, the lock would never show.
  if (day === today && !details) return WAITING;
  if (status === 'already_played' && day === today + 1) return LOCKED;
  if (day > today) return undefined;
  return details ? PLAYED : MISSED;
}

/**
 * Looked up by object identity, so `getCalendarIcon` has to return these very constants; an equal
 * copy would find nothing. `LOCKED` has no entry, which leaves a locked day with its number alone
 * as the label.
 */
const STATES = new Map<Look, 'missed' | 'played' | 'ready'>([
  [WAITING, 'ready'],
  [PLAYED, 'played'],
  [MISSED, 'missed'],
]);

/** On a narrow phone, six large circles would not fit in a row. */
const useCellSize = () => (useAppDimensions().width < 375 ? 'sm' : 'lg');

export function RewardsHubCalendarIconText({ text }: { text: string }) {
  const size = useCellSize();
  // Borrows the measures and colours of a real `CircleIcon`, so that a number fills the same
  // circle as the icons beside it.
  const look = useCircleIconStyles({ variant: 'filled', size, tone: 'neutral', emphasis: 'low' });
  const { backgroundColor, borderRadius, contentColor, height } = look;
  return (
    <View
      style={{
        width: height,
        height,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius,
        backgroundColor,
      }}
    >
      <FoundationText color={contentColor} maxFontSizeMultiplier={1.25} type="label1">
        {text}
      </FoundationText>
    </View>
  );
}

export function RewardsHubCalendarItem({
  item,
  ...state
}: CalendarState & { item: SpinCalendarDay }) {
  const { t } = useTranslation();
  const size = useCellSize();
  const look = getCalendarIcon(item, state);
  const standing = look && STATES.get(look);
  const day = t('rewardsHub.spinGame.calendar.day', { day: item.day });
  // `accessible` makes the cell one element for screen readers, which then read the label and not
  // the icon or number inside.
  return (
    <View
      accessible
      aria-label={standing ? `${day}, ${t(`rewardsHub.spinGame.calendar.day.${standing}`)}` : day}
      role="img"
    >
      {look ? (
        <CircleIcon {...look} size={size} />
      ) : (
        <RewardsHubCalendarIconText text={`${item.day}`} />
      )}
    </View>
  );
}

/** Thirty days; a shorter list leaves the rest of the grid empty. */
export function RewardsHubCalendar({
  calendarData,
  ...state
}: CalendarState & { calendarData: readonly SpinCalendarDay[] }) {
  // Row 1, the second one, takes indexes 6 to 11. Slicing past the end gives a shorter or empty
  // row and does not fail.
  const rows = useMemo(
    () =>
      Array.from({ length: ROWS }, (_, row) =>
        calendarData.slice(row * DAYS_A_ROW, (row + 1) * DAYS_A_ROW),
      ),
    [calendarData],
  );
  return (
    <Layout gap={3}>
      {rows.map((days, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
        <Layout horizontal justify="between" key={`line-${row}`}>
          {days.map((item) => (
            <RewardsHubCalendarItem {...state} item={item} key={item.day} />
          ))}
        </Layout>
      ))}
    </Layout>
  );
}
