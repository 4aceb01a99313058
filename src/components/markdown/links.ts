import { openUrlIfPossible } from '@frontend/linking';

/** What others have written may link to web pages only: other addresses can run code, or an app. */
export const isWebAddress = (address: string): boolean => /^https?:\/\/[^\s/]/i.test(address);

export const openWebAddress = (address: string): void => {
  if (isWebAddress(address)) void openUrlIfPossible(address);
};
