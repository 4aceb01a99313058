/*
 * Draws the parts that an app supplies through config, looked up while rendering. An unfilled slot
 * is reported and then handled by its component: inputs and selects vanish, the button falls back
 * to the design system's, and the screen wrapper shows its bare children. For a filled wrapper,
 * the banners and text keys are derived from the route.
 */
import { isPro } from '@frontend/design-system-core';
import { Button, type TextInputProps } from '@frontend/design-system-ui-kit-mobile';
import { captureMissingOnboardingComponent, intlPrefixForRoute } from '@frontend/onboarding-mobile';
import {
  config,
  type OnboardingButtonProps,
  type OnboardingSelectProps,
  type SignUpScreenProps,
} from '../config';

// Each of the maker's apps draws these in its own way.

function readSlot<Name extends keyof typeof config>(name: Name) {
  // The default Nothing counts as filled, so it is not reported.
  if (!config[name]) captureMissingOnboardingComponent(name);
  return config[name];
}

export function OnboardingTextInput(props: TextInputProps) {
  const Input = readSlot('textInput');
  return Input ? <Input {...props} /> : null;
}

export function OnboardingSelect(props: OnboardingSelectProps) {
  const Select = readSlot('select');
  return Select ? <Select {...props} /> : null;
}

export function OnboardingButton({
  loading,
  ...props
}: OnboardingButtonProps & { loading?: boolean }) {
  const AppButton = readSlot('onboardingButton');
  // The app's button does not get loading; the fallback below does.
  if (AppButton) return <AppButton {...props} />;
  return <Button {...props} loading={loading} size={isPro ? 'xl' : 'md'} />;
}

export function SignUpScreenWrapper(props: SignUpScreenProps) {
  const Frame = readSlot('screenWrapper');
  if (!Frame) return props.children;
  const Banners = config.regulatoryBanners;
  const intlPrefix = intlPrefixForRoute(props.route);
  // With the prefix X the key is X.NEXT. A text given by the screen wins over it, even with
  // hidePrimaryButton.
  const ownText = props.hidePrimaryButton ? undefined : `${intlPrefix}.NEXT`;
  return (
    <Frame
      {...props}
      banners={<Banners route={props.route} />}
      intlPrefix={intlPrefix}
      primaryButtonText={props.primaryButtonText ?? ownText}
      section="CREATE_ACCOUNT"
    />
  );
}
