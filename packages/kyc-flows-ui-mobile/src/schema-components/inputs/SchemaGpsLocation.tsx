/*
 * Asks for the device's position on a press and turns it into the field's answer. `share` runs the
 * whole path: it tracks the press, reads the position, and then either keeps a problem to show or
 * hands on the coordinates. Where the screen hides its continue button, the coordinates are set
 * and submitted together; elsewhere they go to `onChange`, and a notice then replaces the button.
 */
import { CheckCircle } from '@frontend/design-system-icons';
import {
  ErrorNotice,
  Layout,
  MainAction,
  Notification,
  OtherAction,
} from '@frontend/design-system-ui-kit-mobile';
import { isRecord } from '@frontend/guards';
import { useAsyncMutex } from '@frontend/hooks';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useState } from 'react';
import { Linking } from 'react-native';
import { useKycFlowsMachine } from '../../machine/machineContext';
import { useTranslation } from '../../texts';
import { useActiveScreen, useKycFlowCollectionContext } from '../collectionContext';
import type { FieldProps } from './FieldFrame';
import { getErrorText } from './fieldTexts';

/**
 * The flow's fields are spread last, so they win over event properties of the same name.
 */
export const createGPSLocationTracking = (
  flow: Record<'flowName' | 'flowTitle' | 'flowStatus', string>,
) => ({
  gpsLocationCTAClicked: (properties: { buttonType: string }) =>
    trackingPlan.gpsLocationCTAClicked({ ...properties, ...flow }),
  gpsLocationDenied: (properties?: object) =>
    trackingPlan.gpsLocationDenied({ ...properties, ...flow }),
});

type Problem = 'denied' | 'failed';

/**
 * Does not reject: a refused permission comes back as `denied` and any thrown error as `failed`.
 * The caller tells a problem from a position by its being a string.
 */
async function readPosition(): Promise<{ latitude: number; longitude: number } | Problem> {
  try {
    // Loaded on demand and inside the `try`, so a module that cannot be loaded also ends as
    // `failed`.
    const location = await import('expo-location');
    if (!(await location.requestForegroundPermissionsAsync()).granted) return 'denied';
    // Picks two fields, so accuracy and the other readings stay out of the answer.
    const { latitude, longitude } = (await location.getCurrentPositionAsync()).coords;
    return { latitude, longitude };
  } catch {
    return 'failed';
  }
}

/** Answers with `{latitude, longitude}`, and submits a screen that has no button of its own. */
export function SchemaGpsLocation(props: FieldProps) {
  const { t } = useTranslation();
  const {
    name: flowName = '',
    title: flowTitle = '',
    status: flowStatus = '',
  } = useKycFlowsMachine().state.context.flow ?? {};
  const { onSetAndSubmit, isSubmitting } = useKycFlowCollectionContext();
  const isOnlyWayOn = useActiveScreen()?.screen.props?.hideContinue;
  const Share = isOnlyWayOn ? MainAction : OtherAction;
  const { withMutex, isExecuting } = useAsyncMutex();
  const [problem, setProblem] = useState<Problem>();
  const tracking = createGPSLocationTracking({ flowName, flowTitle, flowStatus });

  async function share() {
    // `problem` still holds the outcome of the previous attempt here, so a press after a failure
    // is tracked as `retry`.
    void tracking.gpsLocationCTAClicked({ buttonType: problem ? 'retry' : 'share' });
    const position = await readPosition();
    // Set on success too, so that an earlier message and the settings button disappear.
    setProblem(typeof position === 'string' ? position : undefined);
    if (position === 'denied') void tracking.gpsLocationDenied();
    if (typeof position === 'string') return;
    if (isOnlyWayOn) onSetAndSubmit({ [props.name]: position });
    else props.onChange(position);
  }

  function openSettings() {
    void tracking.gpsLocationCTAClicked({ buttonType: 'settings' });
    void Linking.openSettings();
  }

  const isShared = isRecord(props.value) && 'latitude' in props.value;
  // Where sharing is the only way on, the button stays even with an answer present, since a
  // customer who comes back to the screen could not continue without it.
  if (!isOnlyWayOn && isShared && !props.error) {
    const text = t('kycFlows.Location.shared');
    return <Notification icon={CheckCircle} spacingBottom={4} text={text} tone="positive" />;
  }
  // A problem from the last attempt is shown ahead of the form's own error. The settings button
  // needs both a refusal and a platform whose `Linking` has `openSettings`.
  return (
    <Layout gap={3} spacingBottom={4}>
      <ErrorNotice text={problem ? t(`kycFlows.Location.${problem}`) : getErrorText(props)} />
      <Share
        loading={isExecuting || isSubmitting}
        onPress={() => withMutex(share)}
        text={t('kycFlows.Location.share')}
      />
      {problem === 'denied' && 'openSettings' in Linking && (
        <OtherAction onPress={openSettings} text={t('kycFlows.Location.settings')} />
      )}
    </Layout>
  );
}
