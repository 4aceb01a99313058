import { useRequiredContext } from '@frontend/hooks';
import { createContext, useState } from 'react';
import { FeatureStack } from '../../../base/router';
import { DarkTheme } from '../../../base/theme';

/** By asset, in the display currency. */
export type StakeAmounts = Readonly<Record<string, number>>;

interface Draft {
  amounts: StakeAmounts | undefined;
  setAmounts: (amounts: StakeAmounts) => void;
}

const DraftContext = createContext<Draft | undefined>(undefined);

export const useStakeDraft = () =>
  useRequiredContext(DraftContext, 'Staking several assets needs its stack above it');

/** Stakes several assets in one go. */
export function MultiAssetStakingStack() {
  const [amounts, setAmounts] = useState<StakeAmounts>();
  return (
    <DarkTheme lightStatusBar>
      <DraftContext value={{ amounts, setAmounts }}>
        <FeatureStack initialRouteName="MultiAssetStakingAmounts" name="MultiAssetStaking" />
      </DraftContext>
    </DarkTheme>
  );
}
