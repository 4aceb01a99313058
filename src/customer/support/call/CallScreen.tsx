/*
 * Opens the voice line and shows the support call in whichever state it is. useVoiceLine opens the
 * line on mount and hands the same function to the failure message as its retry. useCallView joins
 * the shared voice state with what this screen has witnessed, and getCallView makes of them the
 * one view that picks body and footer.
 */
import { FailureMessage, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useVisibleEffect } from '@frontend/hooks';
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import {
  isCallUnderWay,
  openVoiceLine,
  useVoiceState,
  zendeskVoipState$,
} from '@frontend/support-center-mobile';
import { useCallback, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { callWidgetState$ } from '../callWidget/callWidgetState';
import { CallMessage, MessageActions } from './CallMessage';
import { CallControls, CallUnderWay } from './CallUnderWay';
import { getCallView } from './callView';

/**
 * Opened for the customer, and read anew each time. The desk knows nobody without an e-mail address:
 * they are told that it can't be called.
 */
function useVoiceLine(): () => void {
  const { email = '', account_id: iban } = useSelector(accountSettingsSelector) ?? {};
  // Without an account_id neither the mount nor a retry opens anything. A changed email or iban
  // makes a new function, so the effect opens the line again.
  const open = useCallback(() => {
    if (iban) void openVoiceLine({ email, iban });
  }, [email, iban]);
  useEffect(open, [open]);
  return open;
}

function useCallView() {
  const call = useVoiceState();
  const [hasSeenCall, setHasSeenCall] = useState(false);
  // Setting state while rendering makes React render again at once, and the guard keeps that from
  // looping. Once true it stays so until unmounting: 'reconnecting' and then 'disconnected' gives
  // 'ended'.
  if (!hasSeenCall && isCallUnderWay(call.callStatus)) setHasSeenCall(true);
  return getCallView({ ...call, hasSeenCall });
}

/** Leaving it does not end the call: the widget leads back. */
export function CallScreen() {
  const navigation = useRootNavigation();
  const openLine = useVoiceLine();
  const view = useCallView();

  useVisibleEffect(() => {
    callWidgetState$.visible.set(false);
    // The status is read on leaving, since the effect runs with no dependencies and would
    // otherwise hold an old one.
    return () => {
      callWidgetState$.visible.set(isCallUnderWay(zendeskVoipState$.callStatus.peek()));
    };
  }, []);

  const hasCall = view === 'call';
  const hasFailed = view === 'unavailable';
  return (
    <Screen
      footer={hasCall ? <CallControls /> : <MessageActions view={view} />}
      header={<Screen.NavBar onClose={navigation.goBack} />}
      scrollable
      testID="CallScreen"
    >
      <Screen.ScrollView>
        {hasCall && <CallUnderWay />}
        {hasFailed && <FailureMessage onRetry={openLine} size="screen" />}
        {!hasCall && !hasFailed && <CallMessage view={view} />}
      </Screen.ScrollView>
    </Screen>
  );
}
