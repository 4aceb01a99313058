import {
  canadaClientCertificationStatusSelector,
  createLoadingSelector,
  loadMarginEligibilityDeclaration,
} from '@frontend/monorepo-user-account-legacy';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useStackNavigation } from '../../../../base/navigation';

/**
 * Gives the function that asks a Canadian customer who has not answered yet. Its promise says
 * whether a new answer was accepted, and stays pending when the customer walks away.
 */
export function useGetCanadaClientCertification() {
  const navigation = useStackNavigation<'Trade'>();
  const aggregate = useSelector(canadaClientCertificationStatusSelector)?.aggregate;
  const [startingAggregate] = useState(aggregate);
  const pending = useRef<(isAccepted: boolean) => void>(undefined);

  useEffect(() => {
    if (aggregate !== startingAggregate) pending.current?.(aggregate !== 'rejected');
  }, [aggregate, startingAggregate]);

  return function requestCertification() {
    return new Promise<boolean>((resolve) => {
      if (aggregate !== 'some_unset') return resolve(false);
      pending.current = resolve;
      navigation.navigate('CanadaClientCertification');
    });
  };
}

const isReadingAnswerSelector = createLoadingSelector(loadMarginEligibilityDeclaration.type);

/**
 * Asks once as the review opens, or a moment later while a former answer is still being read. The
 * answer only decides which limits the backend applies.
 */
export function useAskForCertification(isNeeded: boolean): void {
  const requestCertification = useGetCanadaClientCertification();
  const isReadingAnswer = useSelector(isReadingAnswerSelector);
  const hasAsked = useRef(false);
  const ask = useEffectEvent(() => {
    if (hasAsked.current) return;
    hasAsked.current = true;
    void requestCertification();
  });
  useEffect(() => {
    if (isNeeded && !isReadingAnswer) ask();
  }, [isNeeded, isReadingAnswer]);
}
