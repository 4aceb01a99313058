/*
 * Holds the full-screen views shown when there is no form to fill in: loading, waiting, a step
 * that can't be drawn, and an error. Apart from the loading view, which takes its close handler as
 * a prop, they get their ways out from the machine's context and the link actions, so they must be
 * rendered beneath that provider. Two of them are `OnboardingInfo` with fixed texts.
 */
import { isPro } from '@frontend/design-system-core';
import { Documents, Pending } from '@frontend/design-system-mobile-illustrations';
import { Layout, MainAction, Screen, Text } from '@frontend/design-system-ui-kit-mobile';
import { useKycFlowsMachine } from '../machine/machineContext';
import { useLinkActions, useStartVerificationOnWeb } from '../schema-components/actions/links';
import { MasterKeyAnimation } from '../schema-components/display/MasterKeyAnimation';
import { Trans, useTranslation } from '../texts';
import { OnboardingInfo } from './OnboardingInfo';

export const FlowLoading = ({ onClose }: { onClose?: () => void }) => (
  <Screen header={<Screen.NavBar onClose={onClose} />} tone="neutral">
    <Layout align="center" flex justify="center" testID="kyc-flow-loading">
      <MasterKeyAnimation />
    </Layout>
  </Screen>
);

export function FlowPending() {
  const { state, exit } = useKycFlowsMachine();
  const status = state.context.flow?.status;
  // Picks one of three sets of texts. `processing` gives `kycFlows.Pending.processing.title`,
  // while any other status, or no flow at all, falls back to the `pending` texts.
  const wait = status === 'processing' || status === 'blocked' ? status : 'pending';
  return (
    <OnboardingInfo
      buttoni18nKey="kycFlows.Form.done"
      illustration={Pending}
      onButtonPress={exit}
      onClosePress={exit}
      subtitlei18nKey={`kycFlows.Pending.${wait}.subtitle`}
      titlei18nKey={`kycFlows.Pending.${wait}.title`}
    />
  );
}

/** For a step that this version of the app can't draw. */
export const FlowUnsupported = () => (
  <OnboardingInfo
    buttoni18nKey="kycFlows.Unsupported.button"
    illustration={Documents}
    onButtonPress={useStartVerificationOnWeb()}
    onClosePress={useKycFlowsMachine().exit}
    subtitlei18nKey="kycFlows.Unsupported.subtitle"
    titlei18nKey="kycFlows.Unsupported.title"
  />
);

/**
 * Offers two ways on besides closing: a retry in the footer and a support link inside the
 * paragraph. Both are called through arrow functions, so the press event never reaches them as an
 * argument.
 */
export function FlowError() {
  const { t } = useTranslation();
  const { retry, exit } = useKycFlowsMachine();
  const { openSupport } = useLinkActions();
  // The name of this constant matters: `Trans` matches it to the `support` tag in the translated
  // paragraph and puts the tagged words inside it.
  const support = <Text accessibilityRole="link" onPress={() => openSupport()} tone="brand" />;
  return (
    <Screen
      footer={
        <Layout spacingBottom={4} spacingHorizontal={6}>
          <MainAction
            emphasis="high"
            onPress={() => retry()}
            text={t('kycFlows.Error.submit.label')}
          />
        </Layout>
      }
      hasSafeArea
      header={<Screen.NavBar onClose={exit} />}
      tone="neutral"
    >
      <Layout spacingHorizontal={6} spacingTop={4} testID="kyc-flow-error">
        <Text accessibilityRole="header" spacingBottom={5} type={isPro ? 'editorial2' : 'heading2'}>
          {t('kycFlows.Error.Header')}
        </Text>
        <Text type="body1">
          <Trans components={{ support }} i18nKey="kycFlows.Error.Paragraph1" />
        </Text>
      </Layout>
    </Screen>
  );
}
