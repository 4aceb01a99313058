/*
 * Wraps the making of each kind of invite link in a cached query, so that cards showing the same
 * subject share one link. Each hook waits until its inputs are present and returns undefined as
 * the link until one has been made. A failed attempt is not repeated, which lets a card go on
 * without a link.
 */
import type { ReferrerPlan } from '@frontend/rewards-core';
import { useGenerateReferralLinkHandler } from '@frontend/rewards-mobile';
import { useQuery } from '@tanstack/react-query';
import {
  getAppInviteLink,
  getAssetInviteLink,
  getBundleInviteLink,
  getIpoInviteLink,
} from './inviteLinks';

/** A link is made once, and serves for as long as the cache has it. */
const useLink = (key: readonly string[], create: () => Promise<string>, enabled: boolean) =>
  useQuery({
    queryKey: key,
    queryFn: create,
    enabled,
    retry: false,
    staleTime: Number.POSITIVE_INFINITY,
  });

/**
 * Without a plan nothing is requested. Code and name both belong to the key: links never go stale,
 * so a key lacking either would hand one plan's link to another.
 */
export function useReferralInviteLink(plan: Pick<ReferrerPlan, 'code' | 'name'> | undefined) {
  const { code = '', name = '' } = plan ?? {};
  const channel = 'user_invite_shareable';
  const generate = useGenerateReferralLinkHandler({ code, planName: name, channel });
  const { data, isLoading } = useLink(
    ['referral-invite-link', code, name],
    () => generate('share'),
    plan !== undefined,
  );
  return { referralLink: data, isLoading };
}

/**
 * An undefined or empty name keeps the query off, even when `enabled` is true.
 */
export function useAssetPriceInviteLink({
  asset = '',
  enabled = true,
}: {
  /** Its short name. */
  asset: string | undefined;
  enabled?: boolean;
}) {
  const { data, isLoading } = useLink(
    ['asset-price-invite-link', asset],
    () => getAssetInviteLink(asset),
    enabled && asset !== '',
  );
  return { assetPriceLink: data, isLoading };
}

/**
 * Depends on no input, so one cache entry serves every card. The caller decides whether the link
 * is needed at all.
 */
export function useDefaultInviteLink({ enabled }: { enabled: boolean }) {
  const { data, isLoading } = useLink(['default-invite-link'], getAppInviteLink, enabled);
  return { defaultInviteLink: data, isLoading };
}

export function useBundleInviteLink(bundleSymbol = '') {
  const { data, isLoading } = useLink(
    ['bundle-invite-link', bundleSymbol],
    () => getBundleInviteLink(bundleSymbol),
    bundleSymbol !== '',
  );
  return { bundleInviteLink: data, isLoading };
}

/**
 * Both parts are segments of the link's path, so it is not made until both are known.
 */
export function useIpoInviteLink({ asset = '', asset_class = '' }: Partial<IpoReference>) {
  const { data, isLoading } = useLink(
    ['ipo-invite-link', asset, asset_class],
    () => getIpoInviteLink(asset, asset_class),
    asset !== '' && asset_class !== '',
  );
  return { ipoInviteLink: data, isLoading };
}

interface IpoReference {
  asset: string;
  asset_class: string;
}
