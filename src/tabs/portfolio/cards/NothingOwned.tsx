/*
 * Chooses what an empty portfolio shows, by whether the customer has ever owned an asset. While
 * that is loading a list loader stands in; an empty history leads to the welcome, anything else to
 * the zero balance. The welcome is a plain message with a deposit button, until the banner for a
 * first purchase takes its place.
 */
import { FundAccount } from '@frontend/design-system-mobile-illustrations';
import { StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { useAllAssetsEverOwned } from '@frontend/portfolio-sdk';
import { useActionButtons } from '../../actionPanel';
import { BalancesListLoader } from '../balances/BalancesListLoader';
import { FTUEBanner } from '../banners/FTUEBanner';
import { useFTUEBanner, useStartFTUEBannerTimer } from '../banners/useFTUEBanner';
import { useTranslation } from '../texts';
import { NoBalancesHadAssetsBefore } from './NoBalancesHadAssetsBefore';

function NeverOwnedAnything() {
  const { t } = useTranslation();
  const { deposit } = useActionButtons('portfolio-empty-');
  const { isFTUEBannerVisible, dismiss } = useFTUEBanner();
  // Sets the timer on which isFTUEBannerVisible depends, unless one is set already. It has to come
  // before the return below, as hooks must run in the same order in each render.
  useStartFTUEBannerTimer();
  if (isFTUEBannerVisible) return <FTUEBanner onDismiss={dismiss} />;
  return (
    <StateMessage
      action={deposit && { text: t('PORTFOLIO.EMPTY.ADD_MONEY'), onPress: deposit }}
      body={t('PORTFOLIO.EMPTY.BODY')}
      illustration={FundAccount}
      size="screen"
      title={t('PORTFOLIO.EMPTY.TITLE')}
    />
  );
}

/** Stands in place of the balances when there are none. */
export function NothingOwned() {
  const { assets, isLoading } = useAllAssetsEverOwned({ enabled: true });
  if (isLoading) return <BalancesListLoader />;
  // Where that can't be learnt, nobody is called a newcomer.
  return assets?.length === 0 ? <NeverOwnedAnything /> : <NoBalancesHadAssetsBefore />;
}
