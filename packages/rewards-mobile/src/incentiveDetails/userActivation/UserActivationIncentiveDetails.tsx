/*
 * Ties the loading view and the details view to one incentive id. IncentiveDetailsGate takes both,
 * and calls the function inside it with the plan and a refetch, so the details component is given
 * its plan and never looks it up itself.
 */
import { IncentiveDetailsGate } from '../IncentiveDetailsGate';
import { UserActivationDetailsComponent } from './UserActivationDetailsComponent';
import { UserActivationDetailsLoading } from './UserActivationDetailsLoading';

interface UserActivationIncentiveDetailsProps {
  incentiveId: string;
  onTradePress: () => void;
}

/** An offer that a customer joins, then meets the conditions of, then is paid for. */
export const UserActivationIncentiveDetails = ({
  incentiveId,
  onTradePress,
}: UserActivationIncentiveDetailsProps) => (
  <IncentiveDetailsGate incentiveId={incentiveId} loading={<UserActivationDetailsLoading />}>
    {(incentiveDetails, refetch) => (
      <UserActivationDetailsComponent
        incentiveDetails={incentiveDetails}
        onTradePress={onTradePress}
        refetch={refetch}
      />
    )}
  </IncentiveDetailsGate>
);
