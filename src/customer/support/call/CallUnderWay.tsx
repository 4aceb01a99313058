/*
 * Draws the body and the footer of the call's screen while a call is under way. Both halves read
 * the same shared voice state through useVoiceState and keep none of their own. A press goes
 * straight to the support center's functions, and the changed state comes back through the hook to
 * redraw icon, emphasis and name.
 */
import { MicrophoneOff, MicrophoneOn, SoundOn, Support } from '@frontend/design-system-icons';
import {
  CircleIcon,
  IconButton,
  type IconButtonProps,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import {
  CallerIdCard,
  deriveDisplayStatus,
  endCall,
  toggleMute,
  toggleSpeaker,
  useVoiceState,
} from '@frontend/support-center-mobile';
import { StyleSheet } from 'react-native';
import { HangUpIcon } from './HangUpIcon';
import { useTranslation } from './texts';

/** Who is called, how the call stands, and the code for the agent. */
export function CallUnderWay() {
  const { t } = useTranslation();
  const { callStatus, formattedCallDuration } = useVoiceState();
  // While the call runs, the status can be the duration itself. The live region below is switched
  // off for that case, or a screen reader would read out each tick; other statuses are announced
  // politely.
  const { displayStatus, tone } = deriveDisplayStatus(callStatus, formattedCallDuration, t);
  return (
    <Layout align="center" gap={8} spacingHorizontal={5} spacingVertical={8}>
      <Layout align="center" gap={4}>
        <CircleIcon emphasis="low" icon={Support} size="xxl" tone="brand" />
        <Text accessibilityRole="header" textAlign="center" type="editorial4">
          {t('INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.AGENT')}
        </Text>
        <Text
          accessibilityLiveRegion={displayStatus === formattedCallDuration ? 'none' : 'polite'}
          tone={tone}
          type="heading5"
        >
          {displayStatus}
        </Text>
      </Layout>
      <CallerIdCard />
    </Layout>
  );
}

type ControlProps = Pick<IconButtonProps, 'emphasis' | 'icon' | 'onPress' | 'tone'> & {
  /** What a press does; below the button stands only a word. */
  name: string;
  label?: string;
};

/**
 * The word below the button is hidden from screen readers, because the button already carries the
 * name and it would be read twice.
 */
const Control = ({ name, label = name, ...button }: ControlProps) => (
  <Layout align="center" gap={3} style={styles.control}>
    <IconButton {...button} accessibilityLabel={name} size="xl" />
    <Text accessible={false} aria-hidden numberOfLines={1} tone="neutral" type="label3">
      {label}
    </Text>
  </Layout>
);

/**
 * Names tell what a press will do, not how things stand: a muted call offers 'Unmute', with high
 * emphasis. The speaker's visible word stays 'Speaker' in both states, and only its accessible
 * name changes to 'Speaker off'.
 */
export function CallControls() {
  const { t } = useTranslation();
  const { isMuted, isSpeakerEnabled } = useVoiceState();
  return (
    <Layout horizontal justify="center" spacingBottom={7} spacingHorizontal={5}>
      <Control
        emphasis={isMuted ? 'high' : 'low'}
        icon={isMuted ? MicrophoneOff : MicrophoneOn}
        name={t(`INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.${isMuted ? 'UNMUTE' : 'MUTE'}`)}
        onPress={toggleMute}
        tone="neutral"
      />
      <Control
        emphasis="high"
        icon={HangUpIcon}
        name={t('INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.HANG_UP')}
        onPress={endCall}
        tone="negative"
      />
      <Control
        emphasis={isSpeakerEnabled ? 'high' : 'low'}
        icon={SoundOn}
        label={t('INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.SPEAKER')}
        name={t(
          `INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.${isSpeakerEnabled ? 'SPEAKER_OFF' : 'SPEAKER'}`,
        )}
        onPress={toggleSpeaker}
        tone="neutral"
      />
    </Layout>
  );
}

/**
 * Equal fixed widths keep the middle button in place when 'Mute' becomes the longer 'Unmute'.
 * Three controls take 312.
 */
const styles = StyleSheet.create({ control: { width: 104 } });
