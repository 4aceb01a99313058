/*
 * Shows the step-up prompt, the choice of another method for it, and the prompt for a funding or
 * trading code. A step-up token leaves in one of two ways: through `onToken` to a caller that
 * waits, or into the token store with a return to the route that asked. Picking another method
 * leads back to the same prompt with the pick in its parameters.
 */
import { BottomSheet, Layout } from '@frontend/design-system-ui-kit-mobile';
import {
  FundingTfaMethod,
  getCodeErrorKey,
  StepUpTfa,
  StepUpTfaChangeMethod,
  setStepUpToken,
  TradingTfaMethod,
  useTfaMethodLabels,
} from '@frontend/security-mobile';
import { StackActions } from '@react-navigation/native';
import {
  callbackOf,
  useCloseThen,
  useRootNavigation,
  useRouteParams,
} from '../../../base/navigation';
import { useProveIdentity } from '../useProveIdentity';
import { useTranslation } from './texts';

export function StepUpTfaView() {
  const navigation = useRootNavigation();
  const { stepUpScope, onSuccessRedirection, onToken, tfaMethod, id } =
    useRouteParams<'StepUpTfaView'>();

  // The order matters on both ways. A waiting caller gets the token before `goBack`, since
  // `waitForRoute` settles with what it holds once the route has gone. For a redirection the token
  // is stored first, so that it is there when the calling route sees its action.
  function handOver(token: string) {
    if (!onSuccessRedirection) {
      callbackOf(onToken)(token);
      navigation.goBack();
      return;
    }
    const { name, params, stepUpTokenSuccessAction } = onSuccessRedirection;
    setStepUpToken(token);
    // Without `merge`, `popTo` replaces the parameters, so the route's own are spread in: `{ id:
    // 'a' }` comes back as `{ id: 'a', stepUpTokenSuccessAction }`. Undefined `params` add
    // nothing.
    navigation.dispatch(StackActions.popTo(name, { ...params, stepUpTokenSuccessAction }));
  }

  return (
    <StepUpTfa
      method={tfaMethod && id ? { type: tfaMethod, id } : undefined}
      onPressClose={navigation.goBack}
      onPressOther2FAMethod={(current) =>
        navigation.navigate('StepUpOtherTfaMethodsPanel', {
          currentMethod: current.type,
          tfaMethodId: current.id,
          onSuccessRedirection,
          stepUpScope,
        })
      }
      onSuccess={handOver}
      proveIdentity={useProveIdentity()}
      stepUpScope={stepUpScope}
    />
  );
}

export function StepUpOtherTfaMethodsPanel() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { currentMethod, tfaMethodId, ...request } = useRouteParams<'StepUpOtherTfaMethodsPanel'>();
  const labels = useTfaMethodLabels();
  // The panel isn't given `onToken`. `merge: true` keeps it among the parameters of the prompt
  // below; without it, picking another method would lose the waiting caller's callback.
  return (
    <BottomSheet isScreensPanel title={t('TFA.OTHER_2FA_OPTIONS.TITLE')}>
      <Layout spacingHorizontal={5}>
        <StepUpTfaChangeMethod
          onPressMethod={(tfaMethod, id) =>
            navigation.popTo('StepUpTfaView', { ...request, tfaMethod, id }, { merge: true })
          }
          stepUpScope={request.stepUpScope}
          tfaMethod={currentMethod}
          tfaMethodId={tfaMethodId}
          translations={labels}
        />
      </Layout>
    </BottomSheet>
  );
}

/** Only takes the code: the call that it guards is the one to judge it. */
export function SlotTfaView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const close = useCloseThen();
  const { slot, method, problem, onCode } = useRouteParams<'SlotTfaView'>();
  const Entry = slot === 'funds' ? FundingTfaMethod : TradingTfaMethod;

  // Serves both completion and the submit button, so one code can arrive twice. Once the first
  // call has gone back, the screen is out of focus and the second is dropped, instead of popping
  // another screen.
  function handOver(code: string) {
    if (!navigation.isFocused()) return;
    callbackOf(onCode)(code);
    navigation.goBack();
  }

  return (
    <Entry
      isError={problem !== undefined}
      isSafeArea
      method={method}
      onClose={() => close()}
      onComplete={handOver}
      onPressSubmit={handOver}
      translations={{
        text: t(`TFA.SLOT_TEXTS.${slot}`),
        errorText: problem && t(getCodeErrorKey(problem, method)),
      }}
    />
  );
}
