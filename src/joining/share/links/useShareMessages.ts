/*
 * Composes the text that accompanies each kind of share card. A hook obtains the link that suits
 * the subject, then picks the translation with or without it. Returns prefer the customer's own
 * referral link, and so does the portfolio, each with a more general link to fall back on. IPOs
 * and bundles have only the link to their own page.
 */
import { useReferrerData } from '@frontend/rewards-mobile';
import type { AssetReference } from '@frontend/trading-utils';
import { useAssetName } from '../../../markets/markets';
import type { AssetShareType } from '../feature';
import { useTranslation } from '../texts';
import {
  useAssetPriceInviteLink,
  useBundleInviteLink,
  useDefaultInviteLink,
  useIpoInviteLink,
  useReferralInviteLink,
} from './useInviteLinks';

/** What goes with a card. Without a link, the message does without. */
export interface ShareMessage {
  shareMessage: string;
  /**
   * While this is true, `shareMessage` may already hold the text without a link, so a card that
   * ignored it could be shared too early.
   */
  isLoading: boolean;
}

/** The customer's own invite link, under the plan that rewards them for it. */
function useOwnInviteLink(enabled = true) {
  // Switched off, it blocks the referrer query and also withholds the plan, so data already in the
  // cache can't produce a link.
  const { data, isLoading } = useReferrerData({ blockQuery: !enabled });
  const invitation = useReferralInviteLink(enabled ? data?.defaultPlan : undefined);
  return { link: invitation.referralLink, isLoading: isLoading || invitation.isLoading };
}

export function useIpoShareMessage({
  asset,
  companyName = asset?.asset ?? '',
}: {
  asset: AssetReference | undefined;
  /**
   * Left out, it becomes the asset's identifier, or an empty text if there is no asset either.
   */
  companyName?: string;
}): ShareMessage {
  const { t } = useTranslation();
  const { ipoInviteLink, isLoading } = useIpoInviteLink(asset ?? {});
  return {
    shareMessage: ipoInviteLink
      ? t('SHARE_ASSET.IPO.MESSAGE', { companyName, ipoInviteLink })
      : t('SHARE_ASSET.IPO.DEFAULT_MESSAGE', { companyName }),
    isLoading,
  };
}

/** A return is shared with the customer's own invitation, and a price with the asset's page. */
export function useAssetShareMessage({
  asset,
  shareType,
}: {
  asset: AssetReference;
  shareType: AssetShareType;
}): ShareMessage {
  const { t } = useTranslation();
  const name = useAssetName(asset) ?? asset.asset;
  const isPnl = shareType === 'asset-pnl';
  // Off for anything but a return, so `own.link` is undefined there and the page's link is used.
  const own = useOwnInviteLink(isPnl);
  // Requested for a return as well, where it is the fallback if there is no invitation. Loading
  // therefore lasts until both are settled, even if one would do.
  const page = useAssetPriceInviteLink({ asset: asset.asset });
  const link = own.link ?? page.assetPriceLink;
  const kind = isPnl ? 'PNL' : 'PRICE';
  return {
    shareMessage: link
      ? t(`SHARE_ASSET.${kind}.MESSAGE`, { asset: name, link })
      : t(`SHARE_ASSET.${kind}.DEFAULT_MESSAGE`, { asset: name }),
    isLoading: own.isLoading || page.isLoading,
  };
}

export function useBundleShareMessage({ bundleSymbol }: { bundleSymbol: string }): ShareMessage {
  const { t } = useTranslation();
  const { bundleInviteLink, isLoading } = useBundleInviteLink(bundleSymbol);
  // Only the wording is in capitals; the link is made from the symbol as given.
  const symbol = bundleSymbol.toUpperCase();
  return {
    shareMessage: bundleInviteLink
      ? t('BUNDLES_V2.SHARE.MESSAGE', { bundleSymbol: symbol, bundleInviteLink })
      : t('BUNDLES_V2.SHARE.DEFAULT_MESSAGE', { bundleSymbol: symbol }),
    isLoading,
  };
}

export function usePortfolioShareMessage(): ShareMessage {
  const { t } = useTranslation();
  const own = useOwnInviteLink();
  // The general link is requested only once the own one has settled without a result, so customers
  // with an invitation never cause it to be made.
  const { defaultInviteLink, isLoading } = useDefaultInviteLink({
    enabled: !own.isLoading && !own.link,
  });
  const link = own.link ?? defaultInviteLink;
  return {
    shareMessage: link
      ? t('SHARE_PORTFOLIO.MESSAGE', { link })
      : t('SHARE_PORTFOLIO.DEFAULT_MESSAGE'),
    isLoading: own.isLoading || isLoading,
  };
}
