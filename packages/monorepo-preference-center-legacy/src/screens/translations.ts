import { getLogger } from '@frontend/logger';
import type { TextKey, Translate } from '@frontend/monorepo-intl-legacy';
import { getPreferenceKind } from '@frontend/preference-center-core';
import { hasText, type preferenceCenterTexts } from '../texts';

type Key = TextKey<typeof preferenceCenterTexts>;

const logger = getLogger('preference-center:bundle-item-translations');

const BUNDLES: Partial<Record<string, 'custom' | 'everything' | 'importantOnly' | 'minimum'>> = {
  custom: 'custom',
  everything: 'everything',
  important_only: 'importantOnly',
  minimum: 'minimum',
};

export function getBundleItemTranslations(
  translate: Translate<Key>,
  { bundleId }: { bundleId: string },
) {
  const name = BUNDLES[bundleId];
  if (!name) {
    logger.warn(`no translations for preference bundle: ${bundleId}`);
    return undefined;
  }
  return {
    title: translate(`bundles.${name}.title`),
    description: translate(`bundles.${name}.description`),
  };
}

const CATEGORIES: Partial<Record<string, Key>> = {
  account_activity: 'advancedSettings.preferenceGroups.accountActivity',
  offers_and_promotions: 'advancedSettings.preferenceGroups.offersAndPromotions',
  others: 'advancedSettings.preferenceGroups.others',
  price_alerts: 'advancedSettings.preferenceGroups.priceAlerts',
  product_updates: 'advancedSettings.preferenceGroups.productUpdates',
};

export function getPreferenceCategoryTitleTranslations(
  translate: Translate<Key>,
  { category }: { category: string },
): string | undefined {
  const key = CATEGORIES[category];
  return key && translate(key);
}

/** A kind that is newer than this app is named by its own key, in plain words. */
export function getPreferenceTitle(
  translate: (key: Key) => string,
  { key }: { key: string },
): string {
  const kind = getPreferenceKind(key);
  const textKey = `preferences.${kind}`;
  if (hasText(textKey)) return translate(textKey);
  const words = kind.replaceAll('_', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
}
