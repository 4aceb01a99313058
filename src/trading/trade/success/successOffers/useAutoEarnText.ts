import { useEarnApyPercent } from '../../../../markets/earnRates';
import { useTranslation } from '../texts';

/** What auto-earn pays on an asset, or that it pays where nobody tells the rate. */
export function useAutoEarnText(asset: string): string {
  const { t } = useTranslation();
  const apr = useEarnApyPercent(asset);
  return apr ? t('PTL.SUCCESS.AUTO_EARN.RATE', { apr, asset }) : t('PTL.SUCCESS.AUTO_EARN.BODY');
}
