/*
 * Renders the screen for a step that the customer takes outside a form, such as turning on
 * two-factor authentication or writing to support. Action turns the machine's state into a path
 * and looks it up in a table of ready elements, with an error screen for a path that isn't there.
 * The screens in the table share a hook that finds the flow's text key and decides whether they
 * can be closed, which a blocking remediation forbids. The support and log-out screens prefer
 * texts of the flow itself over general ones.
 */
import { isPro } from '@frontend/design-system-core';
import {
  ProWarningExclMark,
  Security,
  Warning,
} from '@frontend/design-system-mobile-illustrations';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useBackPress } from '@frontend/hooks';
import { firstExistingKey } from '@frontend/kyc-flows';
import {
  getIllustrationByName,
  getTranslationKey,
  type KycFlowsMachineSnapshot,
  OnboardingInfo,
  useKycFlowsMachine,
  useKycNavigation,
} from '@frontend/kyc-flows-ui-mobile';
import { openSupportService } from '@frontend/linking';
import { getLogger } from '@frontend/logger';
import { loadedTexts } from '@frontend/monorepo-intl-legacy';
import { useContactSupport } from '@frontend/support-center-mobile';
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { config } from '../config';
import { ScreenWrapperWithHeader } from '../ScreenWrapperWithHeader';
import './texts';

const SETTINGS_LOCK_ARTICLE = '201396877';

/**
 * Callers list the keys from the most specific to the most general; the fallback serves when none
 * of them is loaded.
 */
const pickKey = (keys: string[], fallback: string) =>
  firstExistingKey(keys, loadedTexts.exists) ?? fallback;

function useActionFlow() {
  const { state, exit } = useKycFlowsMachine();
  const { flow } = state.context;
  const isBlockingRemediation = flow?.type === 'remediation' && flow.modality === 'blocking';
  // The way back is no way out where the screen offers none.
  useBackPress(() => isBlockingRemediation);
  return {
    flowKey: flow ? getTranslationKey(loadedTexts, flow) : '',
    onClosePress: isBlockingRemediation ? undefined : exit,
  };
}

export function EnableTfa() {
  const navigation = useKycNavigation();
  const { refetchKycFlows } = useKycFlowsMachine();
  // Counts presses to serve as the router's key. The router opens the set-up as it mounts, so each
  // press needs a fresh one: the first mounts key 1, the second replaces it with key 2. A plain
  // boolean would work only once.
  const [presses, setPresses] = useState(0);
  const Router = config.tfaPromotionRouter;
  // Coming back to this screen refetches the flows, since the set-up may have been finished in the
  // meantime. The function that addListener returns removes the listener on clean-up.
  useEffect(
    () => navigation.addListener('focus', () => refetchKycFlows?.()),
    [navigation, refetchKycFlows],
  );
  return (
    <>
      <OnboardingInfo
        buttoni18nKey="enable_tfa.buttonText"
        illustration={Security}
        onButtonPress={() => setPresses(presses + 1)}
        onClosePress={useActionFlow().onClosePress}
        subtitlei18nKey="enable_tfa.subtitle"
        titlei18nKey="enable_tfa.title"
      />
      {presses > 0 && <Router key={presses} />}
    </>
  );
}

export function DisableGlobalSettingsLock() {
  // The button and the link share this handler and open the same article.
  const openArticle = () => openSupportService.openArticle(SETTINGS_LOCK_ARTICLE);
  return (
    <OnboardingInfo
      {...(isPro ? { illustration: ProWarningExclMark } : { image: Warning })}
      buttoni18nKey="global_settings_lock.buttonText"
      onButtonPress={openArticle}
      onClosePress={useActionFlow().onClosePress}
      onLinkPress={openArticle}
      subtitlei18nKey="global_settings_lock.subtitle"
      titlei18nKey="global_settings_lock.title"
    />
  );
}

export function ContactSupport() {
  const { flowKey, onClosePress } = useActionFlow();
  const { openMessaging } = useContactSupport({ screenName: 'OnboardingMobileKYCFlows' });
  return (
    <OnboardingInfo
      buttoni18nKey="contact_support.buttonText"
      illustration={getIllustrationByName('kyc-support')}
      onButtonPress={openMessaging}
      onClosePress={onClosePress}
      subtitlei18nKey={pickKey(
        [`${flowKey}.Action.ContactSupport.Paragraph`],
        'contact_support.subtitle',
      )}
      titlei18nKey={pickKey([`${flowKey}.Header`], 'contact_support.title')}
    />
  );
}

export function LogOut() {
  const dispatch = useDispatch();
  const { flowKey, onClosePress } = useActionFlow();
  const base = `kycFlows.${flowKey}`;
  return (
    <OnboardingInfo
      buttoni18nKey="general.Logout"
      illustration={getIllustrationByName('kyc-pending')}
      onButtonPress={() => dispatch(config.appLogoutAction())}
      onClosePress={onClosePress}
      subtitlei18nKey={pickKey([`${base}.Action.LogOut.Paragraph`], 'kycFlows.LogOut.Paragraph')}
      titlei18nKey={pickKey(
        [`${base}.Action.LogOut.Header`, `${base}.Header`],
        'kycFlows.LogOut.Header',
      )}
    />
  );
}

/**
 * A nested state such as { Actions: 'LogOut' } becomes 'Actions.LogOut', the form of the table's
 * keys. This expects one level of nesting.
 */
const getStatePath = ({ value }: KycFlowsMachineSnapshot) =>
  typeof value === 'string' ? value : Object.entries(value).flat().join('.');

export function UnknownState() {
  const { state, exit } = useKycFlowsMachine();
  const path = getStatePath(state);
  // Depends on the path alone, so rendering again in the same state doesn't log the error again.
  useEffect(() => {
    getLogger('onboarding-document-uploader').error('Kyc Flow form unknown state', {
      tags: { state: path },
    });
  }, [path]);
  return (
    <ScreenWrapperWithHeader onClose={exit}>
      <Layout flex grow spacing={6}>
        <Text type="body1">Oops: Unkown state</Text>
      </Layout>
    </ScreenWrapperWithHeader>
  );
}

const ACTION_SCREENS = new Map([
  ['Actions.Enable2FA', <EnableTfa key="tfa" />],
  ['Actions.DisableSettingsLock', <DisableGlobalSettingsLock key="lock" />],
  ['Actions.ContactSupport', <ContactSupport key="support" />],
  ['Actions.Retake', null],
  ['Actions.LogOut', <LogOut key="logOut" />],
]);

/** What the flow needs of the customer when no form can collect it. */
export function Action() {
  const { state } = useKycFlowsMachine();
  // Outside the Actions states nothing is drawn, so those aren't reported as unknown.
  if (!state.context.flow || !state.matches('Actions')) return null;
  const path = getStatePath(state);
  // Asks has before get because the null stored for Retake is a valid answer: a ?? fallback would
  // take it for an unknown state and log an error.
  return ACTION_SCREENS.has(path) ? ACTION_SCREENS.get(path) : <UnknownState />;
}
