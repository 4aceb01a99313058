import { defineStoredValue, useStoredValue } from '@frontend/storage';
import { useCallback } from 'react';
import type { MarTechPlatform } from './attribution';
import { useSendQualifiedNTUEvent } from './useSendQualifiedNTUEvent';

const isQualifiedNTUSent = defineStoredValue('isQualifiedNTUSent', {
  default: false,
  owner: 'customer',
});

/** Sends each conversion once for a customer. */
export function useMarTechEvents({
  isCustomerKnown,
  platform,
}: {
  isCustomerKnown: boolean;
  platform: MarTechPlatform;
}) {
  const [isSent, setIsSent] = useStoredValue(isQualifiedNTUSent);
  const onDone = useCallback(() => setIsSent(true), [setIsSent]);
  return useSendQualifiedNTUEvent({ enabled: isCustomerKnown && !isSent, platform, onDone });
}
