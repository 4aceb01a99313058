/*
 * Offers three ways to supply a document and announces the chosen one on a shared channel, leaving
 * the capture itself to the listener.
 */
import { Camera } from '@frontend/design-system-icons';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import type { PanelProps } from '../../navigation';
import { captureMethodChannel } from '../channels';
import { useTranslation } from '../texts';

/**
 * Each name is both the value sent and the end of a translation key.
 */
const METHODS = ['Camera', 'Gallery', 'File'] as const;

export function KycFlowDocumentCapturePanel({ route }: PanelProps<'KycFlowDocumentCapturePanel'>) {
  const { t } = useTranslation();
  return (
    <InfoSheet
      actions={METHODS.map((method) => ({
        text: t(`ONBOARDING.Docs.Capture.${method}`),
        onPress: () => captureMethodChannel.emit(method),
      }))}
      closeText={null}
      icon={Camera}
      title={route.params.documentName}
    />
  );
}
