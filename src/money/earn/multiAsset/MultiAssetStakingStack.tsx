import { useRequiredContext } from '@frontend/hooks';
import { createContext, useState } from 'react';
import { FeatureStack } from '../../../base/router';
import { DarkTheme } from '../../../base/theme';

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
  const [typed, setTyped] = useState<StakeAmounts>({});
  return (
    <DarkTheme lightStatusBar>
      <DraftContext value={{ typed, setTyped }}>
        <FeatureStack initialRouteName="MultiAssetStakingAmounts" name="MultiAssetStaking" />
      </DraftContext>
    </DarkTheme>
  );
}
