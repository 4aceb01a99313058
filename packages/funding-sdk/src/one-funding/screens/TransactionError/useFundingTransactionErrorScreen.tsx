/*
 * Builds the screen for a step, or a whole flow, that failed, together with the ways on from it.
 * getErrorContent turns the error from the route into icon, texts and flags, and the flags select
 * the buttons. A retry goes back to the failed step if there is one; otherwise it asks for the
 * data again, waits for the store and restarts the flow. If the flow failed at its start for lack
 * of data, an effect runs that same retry once the data has loaded.
 */
import { loadedTexts } from '@frontend/monorepo-intl-legacy';
import { readSecurityProblem } from '@frontend/security-mobile';
import { useEffect, useEffectEvent, useState } from 'react';
import { FundingMode } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import type { FundingSDKPrivateStore } from '../../../core/types';
import {
  useFundingSDKPrivateStore,
  useFundingSDKState,
  useFundingSDKStateSetter,
  useOneFundingDepComponents,
  useOneFundingInternal,
  useOneFundingRouteParams,
  useTryRefetchSDKQueries,
} from '../../context';
import { useOneFundingEntrypointDescriptor } from '../../context/useOneFundingEntrypointDescriptor';
import { useInvalidateFundingSDK } from '../../data/fundingData/useInvalidateFundingSDK';
import {
  Body,
  type BottomButtonProps,
  INFO_TITLE_TYPE,
  InfoContentLayout,
  isStartLackingAnswer,
  judgeStart,
  useOneFundingLogger,
  useOneFundingScreenCommonCallbacks,
} from '../shared';
import { getErrorContent } from './errorContent';
import { useTranslation } from './texts';

/**
 * An error left over from the last attempt doesn't count while its query is being fetched again.
 * The 'ANY' entry is passed over, as the named queries are judged one by one.
 */
const hasNoStandingFailure = ({ sdkQueries: { isError, isFetching } }: FundingSDKPrivateStore) =>
  Object.keys(isError).every((name) => name === 'ANY' || !isError[name] || isFetching[name]);

/** Back to the step that failed; where the flow never got going, or has to choose anew, to its beginning. */
function useRetry(onBack: (() => void) | undefined): () => void {
  const { resolveDepsAndStartOneFunding } = useOneFundingInternal();
  const { entrypointDescriptor } = useOneFundingEntrypointDescriptor();
  const { logErrorWithExtras } = useOneFundingLogger();
  const refetch = useTryRefetchSDKQueries();
  const setState = useFundingSDKStateSetter();
  const invalidate = useInvalidateFundingSDK();
  return async () => {
    refetch?.();
    // With a step to go back to, the retry ends here. With neither a step nor a known entry point,
    // nothing happens beyond the refetch.
    if (onBack || !entrypointDescriptor) return onBack?.();
    void invalidate('ALL_FUNDING');
    // A start before the store has heard of the new requests would end at the old failure.
    await setState({}, { resolveWhen: hasNoStandingFailure });
    // A start that fails again is logged, so its rejection doesn't escape from the button press.
    await resolveDepsAndStartOneFunding(entrypointDescriptor, {
      shouldClosePreviouslyOpened: true,
    }).catch(logErrorWithExtras);
  };
}

/** Whether a start waits for what it needs. Once that is there, it goes on without being asked. */
function useIsStartWaiting(onBack: (() => void) | undefined, start: () => void): boolean {
  const verdict = useFundingSDKPrivateStore(({ sdkQueries }) => judgeStart(sdkQueries));
  const isLackingAnswer = useFundingSDKPrivateStore(({ sdkQueries }) =>
    isStartLackingAnswer(sdkQueries),
  );
  // Keeps the value of the first render. isLackingAnswer can turn false when the data arrives,
  // which is the very moment when the effect below still has to know that it was missing.
  const [hadFailed] = useState(isLackingAnswer);
  const isWaiting = hadFailed && !onBack;
  // useRetry returns a new function on each render. Wrapped as an effect event, the latest one is
  // called without being a dependency that would run the effect again.
  const goOn = useEffectEvent(start);
  useEffect(() => {
    if (isWaiting && verdict === 'loaded') goOn();
  }, [isWaiting, verdict]);
  return isWaiting;
}

export function useFundingTransactionErrorScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { SDKIcon, Text } = useOneFundingDepComponents();
  const { error } = useOneFundingRouteParams();
  const { logErrorWithExtras } = useOneFundingLogger();
  const { onBack, onClose, onHelp } = useOneFundingScreenCommonCallbacks();
  const [mode = FundingMode.Deposit] = useFundingSDKState('mode');
  const retry = useRetry(onBack);
  // Given no step to go back to, this one restarts the flow even where retry would return to the
  // failed step. It serves the case that the chosen card, account or address is gone.
  const chooseAnew = useRetry(undefined);
  const isStart = useIsStartWaiting(onBack, retry);
  useEffect(() => logErrorWithExtras(error), [error, logErrorWithExtras]);

  const { icon, bodyTitle, bodyMessage, hideBackButton, isGone } = getErrorContent(
    error,
    { mode, isStart },
    loadedTexts,
  );
  const support = { text: t('OneFunding.FundingTransactionError.ContactSupport'), onPress: onHelp };
  // hideBackButton is set for a locked user, whom a retry can't help, so support is the only
  // button. Elsewhere support comes second, without emphasis.
  const buttons: BottomButtonProps[] = hideBackButton
    ? [support]
    : [
        isGone
          ? {
              text: t(`OneFunding.FundingTransactionError.ChooseAnother.${mode}`),
              onPress: chooseAnew,
            }
          : { text: t('OneFunding.FundingTransactionError.TryAgain'), onPress: retry },
        { ...support, emphasis: 'none' },
      ];
  // The back arrow disappears under the same condition as the retry button, or it would lead to
  // the step that was just ruled out.
  return {
    settingsLock: readSecurityProblem(error) === 'locked' ? 'refused' : undefined,
    title: t(`OneFunding.FundingTransactionError.Title.${mode}`),
    variant: 'centered-info',
    hasInputs: false,
    onBack: hideBackButton ? undefined : onBack,
    onClose,
    onHelp,
    bodyMiddleContent: (
      <InfoContentLayout>
        {icon && <SDKIcon icon={icon} size="xxl" />}
        <Text textAlign="center" type={INFO_TITLE_TYPE}>
          {bodyTitle}
        </Text>
        {bodyMessage ? (
          <Text selectable textAlign="center" tone="neutral" type="body3">
            {bodyMessage}
          </Text>
        ) : null}
      </InfoContentLayout>
    ),
    bodyBottomContent: <Body.BottomButtonsGroup buttons={buttons} />,
    middleContentFullSize: true,
  };
}
