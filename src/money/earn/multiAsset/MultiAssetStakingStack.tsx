import { useDisplayCurrency } from '@frontend/earn-sdk';
import { useRequiredContext } from '@frontend/hooks';
import { createContext, useState } from 'react';
import { FeatureStack } from '../../../base/router';
import { DarkTheme } from '../../../base/theme';
import { useLateCustomerCheck } from '../../../trading/trade';

/** By asset, in the display currency. */
export type StakeAmounts = Readonly<Record<string, number>>;

interface Draft {
  /** What the customer has chosen themselves. */
  typed: StakeAmounts;
  setTyped: (typed: StakeAmounts) => void;
}

const DraftContext = createContext<Draft | undefined>(undefined);

export const useStakeDraft = () =>
  useRequiredContext(DraftContext, 'Staking several assets needs its stack above it');

/** Stakes several assets in one go. */
export function MultiAssetStakingStack() {
  useLateCustomerCheck('MultiAssetStaking');
  const currency = useDisplayCurrency();
  const [draft, setDraft] = useState({ currency, amounts: {} as StakeAmounts });
  const isForeign = draft.currency !== currency;
  // 5,000 yen are not 5,000 dollars. What was typed over stays so, and takes no suggestion back.
  const typed = isForeign
    ? Object.fromEntries(Object.keys(draft.amounts).map((asset) => [asset, 0]))
    : draft.amounts;
  const setTyped = (amounts: StakeAmounts) => setDraft({ currency, amounts });
  return (
    <DarkTheme lightStatusBar>
      <DraftContext value={{ typed, setTyped }}>
        <FeatureStack initialRouteName="MultiAssetStakingAmounts" name="MultiAssetStaking" />
      </DraftContext>
    </DarkTheme>
  );
}
