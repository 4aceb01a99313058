/*
 * Makes a handler for scanned codes that parses each one for the wanted asset and passes on the
 * first match. It then ignores further codes until `visible` turns true again.
 */
import { getCommonAssetName } from '@frontend/formatting-core';
import { FundingFlowKey, parseCryptoUri, type ScannedAddress } from '@frontend/funding-sdk';
import { useEffect, useRef } from 'react';

interface Scanning {
  assetId: string | undefined;
  onSuccess: (scanned: ScannedAddress) => void;
  method?: { flowKey: FundingFlowKey };
  visible?: boolean;
}

/** A camera reports the same code many times a second; only the first that fits is passed on. */
export function useScanCryptoAddress({ assetId, onSuccess, method, visible = false }: Scanning) {
  // A ref, since it changes at once: with state, a second code could slip in before the next
  // render.
  const isAccepted = useRef(false);
  useEffect(() => {
    if (visible) isAccepted.current = false;
  }, [visible]);

  return ({ data }: { data?: string }) => {
    if (!data || isAccepted.current) return;
    const isLightning = method?.flowKey === FundingFlowKey.BitcoinLightningWithdrawal;
    // With no asset the parser looks for a Lightning invoice where a link offers both.
    const asset = isLightning || !assetId ? undefined : getCommonAssetName(assetId);
    const { isSchemeMismatch, ...scanned } = parseCryptoUri(data, asset);
    // Returning before the mark is set keeps the scan going after a code that doesn't fit.
    if (isSchemeMismatch) return;
    isAccepted.current = true;
    onSuccess(scanned);
  };
}
