/*
 * Lets the customer choose reasons and passes them to the checklist as names that don't depend on
 * the language. The list reports the displayed text of a row, so the state holds texts, and the
 * names are worked out from them on each render.
 */
import {
  AccountClosureMultipleSelectList,
  AccountClosureScreenWrapper,
} from '@frontend/onboarding-mobile/accountClosure';
import { useState } from 'react';
import { useStackNavigation } from '../../../base/navigation';
import { useTranslation } from './texts';

const REASONS = [
  'not_investing',
  'fees',
  'missing_features',
  'hard_to_use',
  'security',
  'another_account',
  'other',
] as const;

export function AccountClosureReason() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'AccountClosure'>();
  const [selected, setSelected] = useState<string[]>([]);
  // No two reasons may share a text, or a press on one would select both.
  const textOf = (reason: (typeof REASONS)[number]) =>
    t(`ONBOARDING.ACCOUNT_CLOSURE_REASON.${reason}`);
  // The backend gets the same names in every language.
  const reasons = REASONS.filter((reason) => selected.includes(textOf(reason)));
  // Pressing "Something else" twice goes from [] to ['Something else'] and back to [].
  const toggle = (text: string) =>
    setSelected((texts) =>
      texts.includes(text) ? texts.filter((other) => other !== text) : [...texts, text],
    );
  return (
    <AccountClosureScreenWrapper
      isPrimaryDisabled={reasons.length === 0}
      onPrimaryPress={() => navigation.navigate('AccountClosureChecklistView', { reasons })}
      route="AccountClosureReason"
    >
      <AccountClosureMultipleSelectList
        data={REASONS.map(textOf)}
        onSelect={toggle}
        selectedData={selected}
      />
    </AccountClosureScreenWrapper>
  );
}
