import { getCommonAssetName, getInverseCommonAssetName } from './core';

export interface PairNameRequest {
  /** Base and quote joined by "/". */
  pairName: string;
  action: string;
}

const TRANSLATORS: Record<string, (name: string) => string> = {
  fetch: getInverseCommonAssetName,
  create: getCommonAssetName,
  edit: getCommonAssetName,
};

/** The pair as the backend names it when fetching, and as customers do when writing. */
export function formattedPairName({ pairName, action }: PairNameRequest): string {
  const translate = Object.hasOwn(TRANSLATORS, action) ? TRANSLATORS[action] : undefined;
  return translate ? pairName.split('/').map(translate).join('/') : pairName;
}
