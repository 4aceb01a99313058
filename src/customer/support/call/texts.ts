/*
 * Defines the texts of the call's screen, its sheets and the floating widget, and gives two ways
 * to read them. Components take t from useTranslation, while code outside rendering, such as the
 * toast in useStartCall and the sheets in screens, uses the plain t. The support center's
 * callTexts are passed in beside the texts written here, and CallUnderWay and CallPill hand the
 * resulting t on to deriveDisplayStatus.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { callTexts } from '@frontend/support-center-mobile';

/**
 * Some keys are put together at run time: the call controls append MUTE or UNMUTE, and SPEAKER or
 * SPEAKER_OFF, to the common prefix. A search for the whole key does not find those uses, so
 * rename them with care. Names in double braces are placeholders and must keep their spelling:
 * CallPill passes status, so a status of '02:05' reads 'Support, 02:05. Return to your call'.
 * FAILED_TITLE also serves alone as a toast, and has to make sense without its body.
 */
export const { t, useTranslation } = defineTexts(
  {
    'INAPP_SUPPORT_CENTER.CALL_SAFETY.BODY':
      'Our agents never ask for your password, for a code, or for remote access to your phone. They never ask you to move money. If anybody does, hang up.',
    'INAPP_SUPPORT_CENTER.CALL_SAFETY.TITLE': 'Stay safe on the phone',
    'INAPP_SUPPORT_CENTER.CALL_TIPS.CODE': 'Read your support code to the agent when they ask.',
    'INAPP_SUPPORT_CENTER.CALL_TIPS.DETAILS':
      'Have the details at hand: the date, the amount, or the address.',
    'INAPP_SUPPORT_CENTER.CALL_TIPS.PLACE': 'Find a quiet place with a good connection.',
    'INAPP_SUPPORT_CENTER.CALL_TIPS.TITLE': 'Before you call',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.AGENT': '{{APP_TITLE}} support',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.BODY':
      'Call our team over the internet. It’s free, and we already know who you are.',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CALL': 'Call now',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CALL_AGAIN': 'Call again',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CLOSED_BODY':
      'Nobody can take your call right now. Write to us, and we’ll answer as soon as we can.',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CLOSED_TITLE': 'Our phones are closed',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DONE': 'Done',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DROPPED_BODY':
      'The connection was lost. Check yours, and call us again.',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DROPPED_TITLE': 'Your call was cut off',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.ENDED_BODY': 'We hope that we could help.',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.FAILED_BODY':
      'You were not put through. Try again in a moment, or write to us.',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.FAILED_TITLE': 'We couldn’t connect your call',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.HANG_UP': 'Hang up',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MICROPHONE_BODY':
      'Allow the microphone in the settings, so that our agent can hear you.',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MICROPHONE_SETTINGS': 'Open settings',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MICROPHONE_TITLE': 'We can’t use your microphone',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MUTE': 'Mute',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.SPEAKER': 'Speaker',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.SPEAKER_OFF': 'Speaker off',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.TITLE': 'Talk to a person',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.UNMUTE': 'Unmute',
    'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.WRITE': 'Write to us',
    'INAPP_SUPPORT_CENTER.VOIP_WIDGET.DISMISS': 'Dismiss',
    'INAPP_SUPPORT_CENTER.VOIP_WIDGET.OPEN': 'Support, {{status}}. Return to your call',
    'INAPP_SUPPORT_CENTER.VOIP_WIDGET.TITLE': 'Support',
  },
  callTexts,
);
