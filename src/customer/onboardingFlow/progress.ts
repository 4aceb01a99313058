import { defineStoredValue } from '@frontend/storage';
import { useEffect } from 'react';
import { useRootNavigation } from '../../base/navigation';
import type { EngageFlowModule } from './modules';

/** The module that the customer stands at or that waits for them; empty outside the flow. */
export const dueModule = defineStoredValue<EngageFlowModule | ''>('onboardingEngageFlowModule', {
  default: '',
  owner: 'customer',
});

/** Which of the sales questions the customer stands at. */
export const questionPlace = defineStoredValue('onboardingSalesQuestionPlace', {
  default: 0,
  owner: 'customer',
});

/**
 * A module is done with however its screen is left. Closing the app leaves no screen, so the
 * module stays due and the next start opens it again.
 */
export function useDoneOnLeaving(module: EngageFlowModule) {
  const navigation = useRootNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        if (dueModule.get() === module)
          dueModule.set(module === 'recurringBuy' ? '' : 'recurringBuy');
      }),
    [navigation, module],
  );
}
