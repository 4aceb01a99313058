/*
 * Stacks the notices of an asset's page, from an ended session and a failed load to delisting,
 * shares that aren't offered, and verification. They decide on their own whether to show, so more
 * than one can stand there at once, in the order AssetNotices lists them. The load state comes
 * down from the page, while the others read hooks and the store. A single error boundary with an
 * empty fallback wraps them, so one that throws takes its neighbours with it but leaves the page
 * standing.
 */
import { Warning } from '@frontend/design-system-icons';
import { ErrorBoundary, Notification } from '@frontend/design-system-ui-kit-mobile';
import { useGetTokenizedAssetFromEquity } from '@frontend/equities-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { GlobalNotifications } from '../../../components/GlobalNotifications';
import { SessionEndedNotice } from '../../../customer/signIn';
import {
  type AssetDelistingParams,
  toAssetDelistingParams,
  useAssetDelistingDetails,
  useAssetUses,
  useIsOffered,
  useTokenizedAssetsConfig,
} from '../../../markets/markets';
import type { PageAsset } from '../params';
import { assetViewTexts } from '../texts';
import type { PageStatus } from '../usePageAsset';
import { useDelistingText } from './AssetDelistingPanel';
import { openSupportArticle } from './openSupportArticle';
import { noticesTexts } from './texts';
import { VerificationNotices } from './VerificationNotices';

const { useTranslation } = noticesTexts;
const { useTranslation: usePageTranslation } = assetViewTexts;

const WARNING = { direction: 'inline', icon: Warning, size: 'sm', tone: 'warning' } as const;
const MARGINS = { spacingBottom: 5, spacingHorizontal: 5 } as const;

interface LoadState {
  status: PageStatus;
  onReloadPress: () => void;
}

function AssetErrorNotification({ status, onReloadPress }: LoadState) {
  const { t } = usePageTranslation();
  const reload = { text: t('ASSET_DETAIL.ERROR_NOTIFICATION_RELOAD'), onPress: onReloadPress };
  // For a status other than 'error' this is false, and the list passed below is [false].
  // GlobalNotifications is drawn either way, so what it shows of its own doesn't depend on this
  // page's load.
  const failure = status === 'error' && {
    ...WARNING,
    text: t('ASSET_DETAIL.ERROR_NOTIFICATION'),
    buttonPropsList: [{ ...reload, emphasis: 'medium' } as const],
  };
  return <GlobalNotifications {...MARGINS} additionalNotifications={[failure]} />;
}

function AssetDelistingWarningBanner(delisting: AssetDelistingParams) {
  const { t } = useTranslation();
  const readMore = () => void openSupportArticle(delisting.supportArticleUrl);
  return (
    <Notification
      {...WARNING}
      {...MARGINS}
      buttonPropsList={[{ emphasis: 'medium', text: t('DELISTINGS.CTA'), onPress: readMore }]}
      text={useDelistingText(delisting)}
    />
  );
}

/**
 * Delisting details win, as they carry a date and an article to read. Without them, an asset that
 * can be bought gets no notice, and one that can't gets the plain sell-only sentence.
 */
function Delisting({ asset }: { asset: PageAsset }) {
  const { t } = useTranslation();
  const { asset: code, asset_class: assetClass } = asset;
  const details = useAssetDelistingDetails({ code, assetClass });
  const { canBuy } = useAssetUses(asset);
  if (details) return <AssetDelistingWarningBanner {...toAssetDelistingParams(code, details)} />;
  if (canBuy) return null;
  return (
    <Notification
      {...WARNING}
      {...MARGINS}
      text={t('DELISTINGS.SELL_ONLY_SHARE', { asset: code })}
    />
  );
}

/** A link may lead to a share all the same. Its token can have a page to buy it on. */
function StocksUnavailable({ asset }: { asset: PageAsset }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const isSignedIn = useSelector(isAuthenticatedSelector);
  const isOffered = useIsOffered()(asset);
  const getTwin = useGetTokenizedAssetFromEquity({ allowMissing: true });
  // With tokenized assets switched off no twin is looked up, and the notice below stands without
  // its button.
  const twin = useTokenizedAssetsConfig().enabled ? getTwin(asset.asset) : undefined;
  // This stays below the hooks, which React needs to run in the same order at each render.
  // Visitors who aren't signed in get no notice, whatever is offered.
  if (!isSignedIn || isOffered) return null;
  // Changes the params of the route in place instead of pushing another one, so the page turns
  // into the twin's without a second asset page to go back through.
  const openTwin = () =>
    navigation.setParams({ assetName: twin, assetClass: 'tokenized_asset' } as never);
  return (
    <Notification
      {...WARNING}
      {...MARGINS}
      buttonPropsList={
        twin ? [{ emphasis: 'medium', text: t('STOCKS_UNAVAILABLE.TWIN'), onPress: openTwin }] : []
      }
      text={t('STOCKS_UNAVAILABLE.TEXT', { asset: asset.asset })}
    />
  );
}

export const AssetNotices = ({ asset, ...state }: LoadState & { asset: PageAsset }) => (
  <ErrorBoundary name="Asset notices" fallback={null}>
    <SessionEndedNotice {...MARGINS} />
    <AssetErrorNotification {...state} />
    <Delisting asset={asset} />
    <StocksUnavailable asset={asset} />
    <VerificationNotices asset={asset} {...MARGINS} />
  </ErrorBoundary>
);
