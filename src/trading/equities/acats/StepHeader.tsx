import { Layout, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { useStackNavigation } from '../../../base/navigation';
import { StepsProgressBar } from './StepsProgressBar';

/** The bar over each step. The first step closes the whole stack. */
export function StepHeader({ step }: { step: number }) {
  const navigation = useStackNavigation<'EquitiesAcatsStack'>();
  const [isFirst] = useState(() => navigation.getState().index === 0);
  return (
    <Screen.NavBar
      {...(isFirst ? { onClose: navigation.goBack } : { onBack: navigation.goBack })}
      headerCenter={
        <Layout spacingHorizontal={5}>
          <StepsProgressBar currentStep={step} />
        </Layout>
      }
    />
  );
}
