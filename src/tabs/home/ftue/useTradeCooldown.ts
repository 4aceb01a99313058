import { useTap } from '@frontend/app-core';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { coolOffPeriodEnded } from '@frontend/onboarding-mobile';
import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { currentTime } from '../../../base/observables';
import { useFTUEInfo } from '../../portfolio';
import { coolOffRemainingSeconds$ } from './coolOffRemainingSeconds';
import { useTranslation } from './texts';

const twoDigits = (count: number) => String(Math.floor(count) % 60).padStart(2, '0');

/** "1:02:05"; the hours go on past a day. */
export const formatTimeLeft = (seconds: number) =>
  `${Math.floor(seconds / 3600)}:${twoDigits(seconds / 60)}:${twoDigits(seconds)}`;

/** Or the countdown would be gone while the stored profile still bars trading. */
function useReportEnd(isRunning: boolean) {
  const dispatch = useDispatch();
  const wasRunning = useRef(isRunning);
  useEffect(() => {
    if (wasRunning.current && !isRunning) dispatch(coolOffPeriodEnded());
    wasRunning.current = isRunning;
  }, [isRunning, dispatch]);
}

/** The wait before a new customer in the UK may trade. It renders its caller every second. */
export function useTradeCooldown(tradeButtonText?: string) {
  const { t } = useTranslation();
  const seconds = useTap(coolOffRemainingSeconds$);
  const now = useTap(currentTime);
  const { isAuthenticated, isLoading } = useFTUEInfo();
  const formatTime = useDateTimeFormatter('short', 'time');
  const isCoolOffActive = seconds > 0;
  useReportEnd(isCoolOffActive);
  const time =
    isCoolOffActive && isAuthenticated && !isLoading ? formatTimeLeft(seconds) : undefined;
  return {
    timeLeft: time,
    tradeButtonText: time
      ? t('HOME.FTUE.FUND_BANNER.TRADE_BUTTON_TEXT.UK', { time })
      : tradeButtonText,
    isCoolOffActive,
    coolOffEndTime: isCoolOffActive ? formatTime(new Date(now + seconds * 1000)) : undefined,
  };
}
