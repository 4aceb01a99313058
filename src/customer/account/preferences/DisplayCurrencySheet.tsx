/*
 * Lets the customer pick the display currency from the fiat assets in the store. The asset code is
 * what is compared and saved through useAccountSetting; the name is only for show.
 */
import { useSelector } from 'react-redux';
import { allFiatAssetsSelector, useAssetNames } from '../../../markets/markets';
import { useTranslation } from '../texts';
import { ChoiceSheet } from './ChoiceSheet';
import { useAccountSetting } from './useAccountSetting';

/** In what everything the customer owns is counted. */
export function DisplayCurrencySheet() {
  const { t } = useTranslation();
  const { value, choose } = useAccountSetting('global.display_currency');
  const currencies = useSelector(allFiatAssetsSelector);
  // Looked up by the currency object itself, and a currency without a name is listed under its
  // asset code.
  const names = useAssetNames(currencies);
  return (
    <ChoiceSheet
      choices={currencies.map((currency) => ({
        value: currency.asset,
        label: names.get(currency) ?? currency.asset,
      }))}
      selected={value}
      title={t('PREFERENCES.ITEMS.DISPLAY_CURRENCY')}
      onChoose={choose}
    />
  );
}
