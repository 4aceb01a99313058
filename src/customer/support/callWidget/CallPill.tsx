/*
 * Draws the floating pill: the call's status, which leads back to the call's screen when pressed,
 * and the buttons beside it. A call under way gets mute and hang-up, any other status a close
 * button. Status and mute come from the shared voice state, while dismissing writes to
 * callWidgetState$, which Widget watches to take the pill away. Each press passes through
 * unlessDragged.
 */
import { Foundation } from '@frontend/design-system-core';
import { Close, MicrophoneOff, MicrophoneOn, Phone2 } from '@frontend/design-system-icons';
import {
  CircleIcon,
  getBoxShadowStyle,
  IconButton,
  Text,
  Touchable,
  useContainerBackgroundColor,
  useContainerShadow,
} from '@frontend/design-system-ui-kit-mobile';
import {
  deriveDisplayStatus,
  endCall,
  isCallUnderWay,
  toggleMute,
  useVoiceState,
} from '@frontend/support-center-mobile';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { HangUpIcon } from '../call/HangUpIcon';
import { useTranslation } from '../call/texts';
import { callWidgetState$ } from './callWidgetState';

/** Long enough to read that the call has ended. */
const FAREWELL_MS = 3000;

/**
 * Hides the pill without touching the call's status. CallScreen makes it visible again when it is
 * left during a call.
 */
function dismiss() {
  callWidgetState$.visible.set(false);
}

interface CallPillProps {
  /**
   * Wraps a handler and returns the one to give to the button. A new button in the pill needs it
   * too, or the end of a drag could count as a press.
   */
  onPressMaximize: () => void;
  /** Around each press: what holds the pill can be dragged. */
  unlessDragged: (press: () => void) => () => void;
}

function CallControls({
  isMuted,
  unlessDragged,
}: Pick<CallPillProps, 'unlessDragged'> & { isMuted: boolean }) {
  const { t } = useTranslation();
  const mute = isMuted ? 'UNMUTE' : 'MUTE';
  return (
    <>
      <IconButton
        accessibilityLabel={t(`INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.${mute}`)}
        emphasis={isMuted ? 'high' : 'low'}
        icon={isMuted ? MicrophoneOff : MicrophoneOn}
        onPress={unlessDragged(toggleMute)}
        tone="neutral"
      />
      <IconButton
        accessibilityLabel={t('INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.HANG_UP')}
        emphasis="high"
        icon={HangUpIcon}
        onPress={unlessDragged(endCall)}
        tone="negative"
      />
    </>
  );
}

/** The call in one line. It stays after a call that went wrong, until the customer has seen it. */
export function CallPill({ onPressMaximize, unlessDragged }: CallPillProps) {
  const { t } = useTranslation();
  const { callStatus, formattedCallDuration, isMuted } = useVoiceState();
  const { displayStatus, tone } = deriveDisplayStatus(callStatus, formattedCallDuration, t);
  const backgroundColor = useContainerBackgroundColor();
  const shadow = getBoxShadowStyle(useContainerShadow({ elevation: '7' }));

  useEffect(() => {
    // Only 'disconnected' makes the pill go by itself; after 'failed' or
    // 'disconnectedConnectionError' it waits for the close button.
    if (callStatus !== 'disconnected') return;
    const timer = setTimeout(dismiss, FAREWELL_MS);
    // A new status cancels the timer. If another call starts 2 seconds after the last one ended,
    // the timeout due at 3 seconds must not hide the new call's pill.
    return () => clearTimeout(timer);
  }, [callStatus]);

  return (
    <View style={[styles.pill, { backgroundColor }, shadow]}>
      <Touchable
        accessibilityLabel={t('INAPP_SUPPORT_CENTER.VOIP_WIDGET.OPEN', { status: displayStatus })}
        onPress={unlessDragged(onPressMaximize)}
        style={styles.call}
      >
        <CircleIcon emphasis="low" icon={Phone2} size="md" tone={tone} />
        <View style={styles.texts}>
          <Text numberOfLines={1} type="label2">
            {t('INAPP_SUPPORT_CENTER.VOIP_WIDGET.TITLE')}
          </Text>
          <Text numberOfLines={1} tone={tone} type="body3">
            {displayStatus}
          </Text>
        </View>
      </Touchable>
      {isCallUnderWay(callStatus) ? (
        <CallControls isMuted={isMuted} unlessDragged={unlessDragged} />
      ) : (
        <IconButton
          accessibilityLabel={t('INAPP_SUPPORT_CENTER.VOIP_WIDGET.DISMISS')}
          icon={Close}
          onPress={unlessDragged(dismiss)}
          tone="neutral"
        />
      )}
    </View>
  );
}

/**
 * The radius of 30 is half the widget's height of 60, which makes the ends round. The call area
 * stretches to the full height and takes the width that the buttons leave, so all of it can be
 * pressed; its texts may shrink, and are cut to one line.
 */
const styles = StyleSheet.create({
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Foundation.spacing[2],
    paddingHorizontal: Foundation.spacing[3],
    borderRadius: 30,
  },
  call: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Foundation.spacing[3],
    alignSelf: 'stretch',
  },
  texts: { flexShrink: 1 },
});
