import { Warning } from '@frontend/design-system-icons';
import { ErrorBoundary, Notification } from '@frontend/design-system-ui-kit-mobile';
import { GlobalNotifications } from '../../../components/GlobalNotifications';
import {
  type AssetDelistingParams,
  toAssetDelistingParams,
  useAssetDelistingDetails,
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

function Delisting({ asset: { asset: code, asset_class: assetClass } }: { asset: PageAsset }) {
  const details = useAssetDelistingDetails({ code, assetClass });
  return details && <AssetDelistingWarningBanner {...toAssetDelistingParams(code, details)} />;
}

export const AssetNotices = ({ asset, ...state }: LoadState & { asset: PageAsset }) => (
  <ErrorBoundary name="Asset notices" fallback={null}>
    <AssetErrorNotification {...state} />
    <Delisting asset={asset} />
    <VerificationNotices asset={asset} {...MARGINS} />
  </ErrorBoundary>
);
