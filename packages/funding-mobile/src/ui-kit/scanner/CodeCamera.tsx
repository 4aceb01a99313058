/*
 * Shows the camera's picture in a square window and reports the QR codes it sees. It asks for the
 * permission itself and, if that is denied, shows a message with a way to give it. It doesn't sort
 * the codes: the same one may be reported again and again, and `onCode` has to cope with that.
 */
import { Foundation } from '@frontend/design-system-core';
import { Layout, ScanArea, StateMessage, Text } from '@frontend/design-system-ui-kit-mobile';
import { useListenAppActiveState } from '@frontend/hooks';
import { CameraView, useCameraPermissions } from 'expo-camera';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '../texts';
import { openCameraSettings } from './cameraAbilities';

interface CodeCameraProps {
  onCode: (code: { data: string }) => void;
  /**
   * Called when the camera fails to start, not when the permission is denied.
   */
  onUnavailable: () => void;
}

export function CodeCamera({ onCode, onUnavailable }: CodeCameraProps) {
  const { t } = useTranslation();
  // `request: true` asks as soon as the component mounts. `readPermission` only looks up the
  // present state, without a prompt.
  const [permission, requestPermission, readPermission] = useCameraPermissions({ request: true });
  // The customer may come back from the settings, where it can be given.
  useListenAppActiveState(() => void readPermission());

  // Before the customer has answered, the status isn't `denied`, so the window below shows without
  // a picture.
  if (permission?.status === 'denied') {
    // Once the system won't ask again, only the settings help. Where they can't be opened, as on
    // the web, the action is `undefined`.
    const action = permission.canAskAgain
      ? { text: t('FUNDING.SCANNER.ALLOW'), onPress: () => void requestPermission() }
      : openCameraSettings && {
          text: t('FUNDING.SCANNER.OPEN_SETTINGS'),
          onPress: openCameraSettings,
        };
    return (
      <StateMessage
        action={action}
        body={t('FUNDING.SCANNER.NO_PERMISSION.BODY')}
        title={t('FUNDING.SCANNER.NO_PERMISSION.TITLE')}
      />
    );
  }
  return (
    <Layout gap={5}>
      <View style={styles.window}>
        {permission?.granted && (
          <CameraView
            barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
            onBarcodeScanned={onCode}
            onMountError={onUnavailable}
            style={StyleSheet.absoluteFill}
          />
        )}
        <ScanArea />
      </View>
      <Text textAlign="center" tone="neutral" type="body2">
        {t('FUNDING.SCANNER.HINT')}
      </Text>
    </Layout>
  );
}

/**
 * `overflow` clips the picture to the round corners. The padding insets the scan area but not the
 * camera, which is positioned absolutely.
 */
const styles = StyleSheet.create({
  window: {
    aspectRatio: 1,
    padding: Foundation.spacing[10],
    borderRadius: Foundation.borderRadius[6],
    backgroundColor: 'black',
    overflow: 'hidden',
  },
});
