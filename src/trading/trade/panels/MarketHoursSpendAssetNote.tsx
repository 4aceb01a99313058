import { useRootNavigation } from '../../../base/navigation';
import { InfoNote } from './InfoNote';
import { useTranslation } from './texts';

/** For a queued order that pays with something whose own price moves in the meantime. */
export function MarketHoursSpendAssetNote(assets: { spendAsset: string; receiveAsset: string }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <InfoNote
      onPress={() => navigation.navigate('MarketHoursSpendAssetDisclaimerPanel', assets)}
      tone="neutral"
    >
      {t('EQUITIES.MARKET_HOURS_SPEND_ASSET_DISCLAIMER_PANEL.NOTE', assets)}
    </InfoNote>
  );
}
