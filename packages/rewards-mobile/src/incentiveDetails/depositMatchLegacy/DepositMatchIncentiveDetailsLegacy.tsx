import { IncentiveDetailsGate } from '../IncentiveDetailsGate';
import { UserActivationDetailsLoading } from '../userActivation/UserActivationDetailsLoading';
import {
  DepositMatchIncentiveDetailsComponentLegacy,
  type LegacyAppProps,
} from './DepositMatchIncentiveDetailsComponentLegacy';

/** The first two matches keep the rules that they began with. */
export const DepositMatchIncentiveDetailsLegacy = ({
  incentiveId,
  ...app
}: LegacyAppProps & { incentiveId: string }) => (
  <IncentiveDetailsGate
    checkVersion={false}
    incentiveId={incentiveId}
    loading={<UserActivationDetailsLoading />}
  >
    {(incentiveDetails, refetch) => (
      <DepositMatchIncentiveDetailsComponentLegacy
        {...app}
        incentiveDetails={incentiveDetails}
        incentiveId={incentiveId}
        refetch={refetch}
      />
    )}
  </IncentiveDetailsGate>
);
