/*
 * Turns an order's raw status into a look and a text. The look goes by the group of the status, so
 * statuses of one group share tone and icon, while the text has a key for each status.
 */
import { Check, ClearFilled, Clock } from '@frontend/design-system-icons';
import { getOrderStatusGroup } from '@frontend/dex-trading';
import { type dexTexts, hasText } from '../texts';

const LOOKS = {
  inProgress: { tone: 'info', icon: Clock },
  done: { tone: 'positive', icon: Check },
  ended: { tone: 'negative', icon: ClearFilled },
} as const;
/**
 * Taken when a status belongs to no group, as 'NEW' does in rules.test.ts.
 */
const UNKNOWN = { tone: 'neutral', icon: Clock } as const;

export function getOrderStatusLook(status: string | undefined) {
  const group = getOrderStatusGroup(status);
  return group ? LOOKS[group] : UNKNOWN;
}

export const getOrderStatusTone = (status: string | undefined) => getOrderStatusLook(status).tone;

type DexTranslate = (typeof dexTexts)['t'];

/** One that is newer than the app is told as what it most likely is. */
export function formatOrderStatus(status: string, t: DexTranslate): string {
  const key = `DEX.ORDER.STATUS.${status}`;
  return hasText(key) ? t(key) : t('DEX.ORDER.STATUS.UNKNOWN');
}
