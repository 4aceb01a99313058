import { useMemo } from 'react';
import { getTaxId, useGateValue } from '../../../core/utils';
import { useAccountProfile } from '../../data';

/** Both empty where there is none, or where it is not to be offered. */
export function useTaxId(methodName: string | undefined): { value: string; country: string } {
  const { data: profile } = useAccountProfile();
  const { value: isOffered } = useGateValue('funding_use_tax_id_for_fx_methods');
  return useMemo(
    () => getTaxId(isOffered && profile ? profile : { tax_id: [] }, methodName),
    [profile, isOffered, methodName],
  );
}
