import { defineStoredValue } from '@frontend/storage';

const isForcedRightToLeft = defineStoredValue('force-right-to-left', {
  default: false,
  owner: 'device',
});

export const forceRightToLeft = (isForced: boolean): void => isForcedRightToLeft.set(isForced);

/** As on a phone, what is chosen now holds from the next start. */
export function turnPage(): boolean {
  const isForced = isForcedRightToLeft.get();
  if (isForced) document.documentElement.dir = 'rtl';
  return isForced;
}
