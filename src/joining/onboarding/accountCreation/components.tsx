/*
 * Draws the app's own parts of the sign-up: answer buttons, terms, action buttons, the British
 * regulatory banner and the frame around a step. They hold no state of their own. What they show
 * comes from props, from the store for the banner and from `signUpTexts` for wording, and presses
 * go back through the callbacks that they are given. `config.ts` hands them to the onboarding
 * package, whose prop types they follow.
 */
import { useIsScreenShort } from '@frontend/design-system-core';
import {
  Button,
  Checkbox,
  ErrorNotice,
  FormFrame,
  Layout,
  MainAction,
} from '@frontend/design-system-ui-kit-mobile';
import {
  countrySelector,
  DefaultOnboardingTerms,
  FooterLayout,
  type OnboardingButtonProps,
  type OnboardingSelectProps,
  type OnboardingTermsProps,
  type SignUpFrameProps,
  signUpTexts,
} from '@frontend/onboarding-accounts-mobile';
import { useSelector } from 'react-redux';
import { GBRegulatoryBanner, isGBAccountOrDeviceSelector } from '../../../components/NavBar';

/**
 * Options past the limit are dropped, not folded away, so their order matters: of 12 options a
 * short screen shows the first 4, another the first 10. The hook sits in the argument of `slice`,
 * outside the `map` callback, so it runs once per render however many options there are.
 */
export const OnboardingSelect = ({ options, onSelect }: OnboardingSelectProps) => (
  <Layout horizontal spacingTop={5} style={{ flexWrap: 'wrap' }}>
    {options.slice(0, useIsScreenShort() ? 4 : 10).map(({ label, value }) => (
      <Button
        key={value}
        emphasis="medium"
        onPress={() => onSelect(value)}
        size="xs"
        spacingBottom={3}
        spacingEnd={3}
        text={label}
      />
    ))}
  </Layout>
);

/**
 * The checkbox is controlled: it shows `isCheckboxSelected` and reports a change, so the caller
 * must keep the value. Without it, the terms take the whole row.
 */
export function OnboardingTerms(props: OnboardingTermsProps) {
  const { country, isCheckboxVisible, isCheckboxSelected, onCheckBoxPress } = props;
  const { t } = signUpTexts.useTranslation();
  return (
    <Layout horizontal>
      {isCheckboxVisible && (
        <Layout spacingEnd={4}>
          <Checkbox
            accessibilityLabel={t('ONBOARDING.TERMS.ACCEPT')}
            onChange={onCheckBoxPress}
            selected={isCheckboxSelected}
            size="lg"
          />
        </Layout>
      )}
      <Layout flex>
        <DefaultOnboardingTerms country={country} />
      </Layout>
    </Layout>
  );
}

export const OnboardingButton = ({ text, onPress, disabled, type }: OnboardingButtonProps) => (
  <Button
    disabled={disabled}
    emphasis={type === 'primary' ? 'high' : 'medium'}
    onPress={onPress}
    size="xl"
    text={text}
  />
);

/**
 * Route names as declared in `feature.ts`. Renaming one there without changing it here would hide
 * the banner from those who chose Britain.
 */
const ACTIVATION_ROUTES = ['OnboardingVerifyEmail', 'OnboardingActivationSignin'];

/**
 * A British account or device gets the banner on every route, a chosen country only on the
 * activation routes. With GB chosen on a device from elsewhere, `OnboardingEmail` gives null and
 * `OnboardingVerifyEmail` the banner. Both selectors are read before the test, since a hook behind
 * `||` could be skipped in some renders.
 */
export function OnboardingRegulatoryBanner({ route }: { route: string }) {
  const isBritish = useSelector(isGBAccountOrDeviceSelector);
  const hasChosenBritain = useSelector(countrySelector) === 'GB';
  const isShown = isBritish || (hasChosenBritain && ACTIVATION_ROUTES.includes(route));
  return isShown ? <GBRegulatoryBanner screen="Onboarding" /> : null;
}

export function SignUpFrame(props: SignUpFrameProps) {
  const { route, intlPrefix, text, navBar, banners, error, footer, children } = props;
  const { primaryButtonText, onPrimaryPress, isLoading } = props;
  const { t } = signUpTexts.useTranslation();
  // A key without a text comes back unchanged, so a caller may pass a finished label as
  // `primaryButtonText`.
  const textOf = (key: string) => (signUpTexts.hasText(key) ? t(key) : key);
  return (
    <FormFrame
      footer={
        <FooterLayout gap={3}>
          <ErrorNotice text={error} />
          {primaryButtonText && (
            <MainAction
              loading={isLoading}
              onPress={onPrimaryPress}
              text={textOf(primaryButtonText)}
            />
          )}
          {footer}
        </FooterLayout>
      }
      header={
        <>
          {navBar}
          {banners}
        </>
      }
      testID={route}
      text={text}
      title={textOf(`${intlPrefix}.TITLE`)}
    >
      {children}
    </FormFrame>
  );
}
