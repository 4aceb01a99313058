import { localeSelector } from '@frontend/app-core';
import {
  accountCreationDateSelector,
  accountFinPromCompletedAtSelector,
} from '@frontend/monorepo-user-account-legacy';
import { useGate } from '@frontend/statsig';
import { backendNow } from '@frontend/zweb-request';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { coolOffPeriodEnded } from '../../store/actions';

declare global {
  interface DeclaredExperiments {
    finprom_completion_date: 'gate';
  }
}

const DAY_SECONDS = 86_400;

/** When the day of waiting began, in seconds since the epoch. */
export const getCoolOffStart = (countsFromAssessment: boolean) =>
  countsFromAssessment ? accountFinPromCompletedAtSelector : accountCreationDateSelector;

/** In seconds, as is `start`; negative once the time is over. */
export const getRemainingTimeToDate = (
  start: number | string,
  days = 1,
  now: number = backendNow(),
): number => Number(start) + days * DAY_SECONDS - Math.floor(now / 1000);

/** "01:01:01", without whole days. */
export function getFormattedTimeFromSeconds(seconds: number, locale: string | undefined): string {
  if (seconds < 0) return '0';
  return [(seconds % DAY_SECONDS) / 3600, (seconds % 3600) / 60, seconds % 60]
    .map((part) => Math.floor(part).toLocaleString(locale, { minimumIntegerDigits: 2 }))
    .join(':');
}

/** The seconds that are left. When they run out, the profile is read until it lets the customer trade. */
export function useKycCoolOff(): number {
  const dispatch = useDispatch();
  const { value: countsFromAssessment } = useGate('finprom_completion_date');
  const start = useSelector(getCoolOffStart(countsFromAssessment));
  const [secondsLeft, setSecondsLeft] = useState(0);

  useEffect(() => {
    if (!start) return;
    setSecondsLeft(getRemainingTimeToDate(start));
    const timer = setInterval(() => {
      // From the clock, since timers stand still while the app is suspended.
      const left = getRemainingTimeToDate(start);
      setSecondsLeft(left);
      if (left > 0) return;
      clearInterval(timer);
      dispatch(coolOffPeriodEnded());
    }, 1000);
    return () => clearInterval(timer);
  }, [start, dispatch]);

  return secondsLeft;
}

/**
 * Nothing where the backend bars trading past the day's end, or doesn't tell when the day began: there
 * is no time to promise then.
 */
export function useRemainingCoolOffTime(): string | undefined {
  const locale = useSelector(localeSelector);
  const seconds = useKycCoolOff();
  return seconds > 0 ? getFormattedTimeFromSeconds(seconds, locale) : undefined;
}
