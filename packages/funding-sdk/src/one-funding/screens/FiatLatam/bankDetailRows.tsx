/*
 * Turns the details of a Latin American deposit into rows that can be copied, and a note on the
 * source account into a row of its own. The caller supplies the keys to show, their order and
 * their labels, so that one hook serves several countries.
 */
import type { LatamDepositDetails } from '@frontend/zweb-internal-handlers';
import { type ReactNode, useMemo } from 'react';
import type { FundingSDKGroupedInfoItems } from '../../../core/types';
import {
  BANK_DETAILS_PREFIX,
  buildCopyableGroup,
  type CopyableRow,
} from '../../../core/utils/infoItems/bankDetails';
import { useFundingSDKTranslation, useOneFundingDepComponents } from '../../context';

export function getSortFnForPreOrderedKeys(keys: readonly string[]) {
  const setOfKeys = new Set(keys);
  // Unknown keys all get the place after the last known one. With the keys alias and bank_name,
  // alias is 0, bank_name 1 and anything else 2, so alias against another key gives -2 and comes
  // first.
  const placeOf = (key: string) => (setOfKeys.has(key) ? keys.indexOf(key) : keys.length);
  return { setOfKeys, sortFn: (one: string, other: string) => placeOf(one) - placeOf(other) };
}

/**
 * Both members are dependencies of the memo below, so they should keep their identity between
 * renders.
 */
export interface BankDetailSettings {
  PRE_ORDERED_KEYS: readonly string[];
  getTranslatedLabel: (key: string) => string;
}

export function useSDKGroupedInfoItemsForDepositBankDetails(
  details: Partial<LatamDepositDetails> | undefined,
  { PRE_ORDERED_KEYS, getTranslatedLabel }: BankDetailSettings,
): FundingSDKGroupedInfoItems {
  const { t } = useFundingSDKTranslation();
  return useMemo(() => {
    const { setOfKeys, sortFn } = getSortFnForPreOrderedKeys(PRE_ORDERED_KEYS);
    const label = t(`${BANK_DETAILS_PREFIX}.VorlanBankDetailsTitle`);
    // Only listed keys with a non-empty value become rows. Fields outside the list are dropped
    // silently, so a new field has to be added to the keys before it shows.
    const rows = Object.entries(details ?? {})
      .filter(([key, value]) => value && setOfKeys.has(key))
      .sort(([one], [other]) => sortFn(one, other))
      .map(([key, value]): CopyableRow => {
        const text = String(value);
        return [getTranslatedLabel(key), { value: text, copyValue: text, required: false }];
      });
    // The result has exactly one group, even before the details arrive; an empty one stands in
    // when there is nothing to build.
    return [
      buildCopyableGroup(rows, label) ?? { groupTitle: '', items: [], copy: { label, value: '' } },
    ];
  }, [details, PRE_ORDERED_KEYS, getTranslatedLabel, t]);
}

export interface SourceNote {
  noteToDepositFromSpecificSource?: { label: string; value?: string };
}

/** The one account from which the money may come. */
export function useNoteToDepositFromSpecificSource({
  noteToDepositFromSpecificSource: note,
}: SourceNote): ReactNode {
  const { SDKGroupedInfoItems } = useOneFundingDepComponents();
  // A label alone, as when the customer's account is not known, gives no note.
  if (!note?.label || !note.value) return undefined;
  const item = { label: note.label, value: '', secondaryLabel: note.value, separatorAfter: true };
  return (
    <SDKGroupedInfoItems
      horizontal={false}
      sdkGroupedInfoItems={[{ groupTitle: '', items: [item] }]}
    />
  );
}
