/*
 * Lets the customer pick how numbers are written, through the shared ChoiceSheet and the account
 * setting. A press is tracked at once, but the setting changes in a later task, so the mark moves
 * slightly after the press.
 */
import {
  AVAILABLE_NUMBER_FORMAT_SETTINGS,
  AVAILABLE_NUMBER_FORMAT_SETTINGS_LABELS,
  type NumberFormatSetting,
} from '@frontend/monorepo-intl-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { hasText, useTranslation } from '../texts';
import { ChoiceSheet } from './ChoiceSheet';
import { useAccountSetting } from './useAccountSetting';

export function NumberFormatSheet() {
  const { t } = useTranslation();
  const { value, choose } = useAccountSetting('global.numbers_format');

  function chooseLater(setting: NumberFormatSetting) {
    void trackingPlan.numberFormatChanged();
    // Every amount on every screen is drawn anew: the press has to end first.
    setTimeout(() => choose(setting), 0);
  }

  return (
    <ChoiceSheet
      choices={AVAILABLE_NUMBER_FORMAT_SETTINGS.map((setting) => {
        // A label may be a translation key or ready text; only one that hasText knows is
        // translated.
        const label = AVAILABLE_NUMBER_FORMAT_SETTINGS_LABELS[setting];
        return { value: setting, label: hasText(label) ? t(label) : label };
      })}
      selected={value}
      title={t('PREFERENCES.ITEMS.NUMBER_FORMAT')}
      onChoose={chooseLater}
    />
  );
}
