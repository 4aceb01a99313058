/*
 * Defines the English wording of the call screen and the hook that components read it with. The
 * status keys are also spelled out in the StatusText type, so renaming one means changing both
 * places.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const callTexts = defineTexts({
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CONNECTED': 'Connected',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CONNECTING': 'Connecting…',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DISCONNECTED': 'Call ended',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.FAILED': 'Call failed',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.RECONNECTING': 'Reconnecting…',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.SUPPORT_CODE_DESCRIPTION':
    'Our agent finds your request by it.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.SUPPORT_CODE_TITLE': 'Your support code',
});
export const { useTranslation } = callTexts;
