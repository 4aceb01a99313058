import { Layout, LoadingSpinner } from '@frontend/design-system-ui-kit-mobile';
import { useRereadWhileShown } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { useEffect } from 'react';
import { RewardsScreen } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { useRefereeData } from '../data';
import { RefereeErrorState } from './RefereeErrorState';
import { RefereeViewComp, type RefereeViewCompProps } from './RefereeViewComp';
import { useTranslation } from './texts';

const logger = getLogger('RefereeView');

interface RefereeViewProps extends Omit<RefereeViewCompProps, 'refereePlan'> {
  onContactSupportPress: (label: string) => void;
}

/** The plan that a customer joined with a friend’s code. */
export function RefereeView({ onContactSupportPress, ...props }: RefereeViewProps) {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  const { data: plan, error, isLoading, isRefetching, refetch } = useRefereeData();
  // Without a plan there is only a spinner to show, which would come and go with each attempt.
  useRereadWhileShown(refetch, { repeats: plan !== undefined });

  const isWaiting = !plan && (isLoading || isRefetching);
  const isMissing = !plan && !error && !isWaiting;
  useEffect(() => {
    if (isMissing) logger.warn('Enrolled referral plan not found for referee');
  }, [isMissing]);

  if (isWaiting) {
    return (
      <RewardsScreen
        header={<RewardsScreen.NavBar onBack={goBack} title={t('refereeScreen.title')} />}
      >
        <Layout align="center" flex justify="center">
          <LoadingSpinner size="xxl" />
        </Layout>
      </RewardsScreen>
    );
  }
  // What is being read stays, also while it can’t be read anew.
  if (plan) return <RefereeViewComp {...props} refereePlan={plan} />;
  return (
    <RefereeErrorState
      onContactSupportPress={onContactSupportPress}
      refetch={() => void refetch()}
      refetching={isRefetching}
    />
  );
}
