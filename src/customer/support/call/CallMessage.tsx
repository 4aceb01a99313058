/*
 * Draws what the support call screen says and offers while no call is running. MESSAGES maps each
 * view to its picture, texts and actions; CallMessage shows the first part and MessageActions
 * turns the action names into buttons. Both take the same view, so the message and its buttons
 * stay in step. Starting a call goes through useStartCall, whose state also decides on the spinner
 * and the microphone notice.
 */
import { Clock, ShieldTick } from '@frontend/design-system-icons';
import {
  type IllustrationSource,
  Pending,
  Success,
  Support,
  Warning,
} from '@frontend/design-system-mobile-illustrations';
import {
  Actions,
  Card,
  ListItem,
  MainAction,
  Notification,
  OtherAction,
  StateMessage,
} from '@frontend/design-system-ui-kit-mobile';
import { useContactSupport } from '@frontend/support-center-mobile';
import { Linking } from 'react-native';
import { useRootNavigation } from '../../../base/navigation';
import type { MessageView } from './callView';
import { useTranslation } from './texts';
import { useStartCall } from './useStartCall';

/**
 * Derived from the first parameter of t, so a key that t doesn't accept fails to compile in the
 * table below.
 */
type CallText = Parameters<ReturnType<typeof useTranslation>['t']>[0];
type Action = 'call' | 'callAgain' | 'leave' | 'write';

interface Message {
  illustration: IllustrationSource;
  title: CallText;
  body: CallText;
  /** The most useful first. */
  actions: readonly Action[];
}

/**
 * Two views share this very object, and CallMessage compares by identity to decide whether the
 * advice appears. Giving loading or ready a copy with the same contents would make the advice
 * vanish there.
 */
const invitation: Message = {
  illustration: Support,
  title: 'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.TITLE',
  body: 'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.BODY',
  actions: ['call'],
};

/**
 * The Record type makes the compiler ask for an entry for each MessageView. The order of the
 * actions is visible: after an ended call "leave" is the main button, after a dropped one it is
 * "callAgain".
 */
const MESSAGES: Record<MessageView, Message> = {
  // Mostly there is somebody to take a call, so only the button waits to hear it.
  loading: invitation,
  ready: invitation,
  closed: {
    illustration: Pending,
    title: 'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CLOSED_TITLE',
    body: 'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CLOSED_BODY',
    actions: ['write'],
  },
  ended: {
    illustration: Success,
    title: 'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DISCONNECTED',
    body: 'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.ENDED_BODY',
    actions: ['leave', 'callAgain'],
  },
  dropped: {
    illustration: Warning,
    title: 'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DROPPED_TITLE',
    body: 'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DROPPED_BODY',
    actions: ['callAgain', 'write'],
  },
  failed: {
    illustration: Warning,
    title: 'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.FAILED_TITLE',
    body: 'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.FAILED_BODY',
    actions: ['callAgain', 'write'],
  },
};

export function CallMessage({ view }: { view: MessageView }) {
  const { t } = useTranslation();
  const { title, body, illustration } = MESSAGES[view];
  return (
    <>
      <StateMessage body={t(body)} illustration={illustration} size="screen" title={t(title)} />
      {MESSAGES[view] === invitation && <Advice />}
    </>
  );
}

function Advice() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Card paddingSize="none" spacingHorizontal={5}>
      <ListItem
        icon={<ListItem.CircleIcon icon={Clock} tone="brand" />}
        onPress={() => navigation.navigate('CallTipsSheet')}
        showNavigationHint
        spacingHorizontal={5}
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>
            {t('INAPP_SUPPORT_CENTER.CALL_TIPS.TITLE')}
          </ListItem.LeftPrimaryLabel>
        </ListItem.Left>
      </ListItem>
      <ListItem
        icon={<ListItem.CircleIcon icon={ShieldTick} tone="brand" />}
        onPress={() => navigation.navigate('CallSafetySheet')}
        showNavigationHint
        spacingHorizontal={5}
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>
            {t('INAPP_SUPPORT_CENTER.CALL_SAFETY.TITLE')}
          </ListItem.LeftPrimaryLabel>
        </ListItem.Left>
      </ListItem>
    </Card>
  );
}

function MicrophoneNotice() {
  const { t } = useTranslation();
  // A page can't open the browser's settings.
  const settings = 'openSettings' in Linking && {
    text: t('INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MICROPHONE_SETTINGS'),
    // The returned promise isn't awaited, so nothing here reacts to its outcome.
    onPress: () => void Linking.openSettings(),
  };
  return (
    <Notification
      buttonPropsList={settings ? [settings] : []}
      direction="stacked"
      size="sm"
      text={t('INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MICROPHONE_BODY')}
      title={t('INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MICROPHONE_TITLE')}
      tone="warning"
    />
  );
}

/**
 * Unlike CallMessage, this also takes 'unavailable', which has no entry in MESSAGES. Its early
 * return must therefore stay ahead of the lookup, which would otherwise read actions of undefined.
 */
export function MessageActions({ view }: { view: MessageView | 'unavailable' }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { openMessaging } = useContactSupport({ screenName: 'InAppSupportVoipCallScreen' });
  const { start, isStarting, isMicrophoneMissing } = useStartCall();
  // Shared by both call buttons. In the loading view the button already shows as busy although no
  // call was started, and in the ready view it does so only once isStarting is true.
  const call = { loading: isStarting || view === 'loading', onPress: () => void start() };
  const buttons = {
    call: { ...call, text: t('INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CALL') },
    callAgain: { ...call, text: t('INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CALL_AGAIN') },
    leave: {
      onPress: () => navigation.goBack(),
      text: t('INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DONE'),
    },
    write: {
      // The arrow function keeps any press event from reaching openMessaging as an argument.
      onPress: () => openMessaging(),
      text: t('INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.WRITE'),
    },
  };
  // The failure's own message has the button to try again.
  if (view === 'unavailable') {
    return (
      <Actions>
        <OtherAction {...buttons.write} />
      </Actions>
    );
  }
  return (
    <Actions>
      {isMicrophoneMissing && <MicrophoneNotice />}
      {MESSAGES[view].actions.map((action, place) => {
        // The first action gets the main look and the rest the secondary one. For a failed call
        // that makes "callAgain" the main button and "write" the other, while the invitation has a
        // main button only.
        const Button = place === 0 ? MainAction : OtherAction;
        return <Button key={action} {...buttons[action]} />;
      })}
    </Actions>
  );
}
