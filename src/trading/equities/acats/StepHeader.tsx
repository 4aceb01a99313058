/*
 * Draws the navigation bar with the progress of the transfer, and picks between closing and going
 * back.
 */
import { Layout, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { useStackNavigation } from '../../../base/navigation';
import { StepsProgressBar } from './StepsProgressBar';

/** The bar over each step. The first step closes the whole stack. */
export function StepHeader({ step, isBusy }: { step: number; isBusy?: boolean }) {
  const navigation = useStackNavigation<'EquitiesAcatsStack'>();
  // Fixed at mount, because the stack's index grows when later steps open on top. It goes by
  // position and not by step, so a review opened directly gets the close button too.
  const [isFirst] = useState(() => navigation.getState().index === 0);
  // While a request runs there is no handler, so the bar can't be used to leave.
  const leave = isBusy ? undefined : navigation.goBack;
  return (
    <Screen.NavBar
      {...(isFirst ? { onClose: leave } : { onBack: leave })}
      headerCenter={
        <Layout spacingHorizontal={5}>
          <StepsProgressBar currentStep={step} />
        </Layout>
      }
    />
  );
}
