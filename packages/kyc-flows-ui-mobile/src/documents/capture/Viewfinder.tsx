/*
 * Shows the live camera behind a dimmed frame and hands one file to the caller, taken with the
 * shutter or chosen from the gallery. Both ways run through the same helper, which shares one
 * mutex and one failure message. Permission decides whether the camera is mounted, and the
 * camera's own callbacks then move the status that governs the shutter, the spinner and the hint.
 * The configuration may replace the navigation bar, the shutter and the corners of the scan area.
 */
import { Foundation } from '@frontend/design-system-core';
import {
  CameraButton,
  Layout,
  LoadingSpinner,
  ScanArea,
  Screen,
  Text,
  Touchable,
} from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex, useListenAppActiveState } from '@frontend/hooks';
import { CameraView, useCameraPermissions } from 'expo-camera';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { config } from '../../config';
import { useKycNavigation } from '../../navigation';
import { showCaptureFailure, useSelectImageFromGallery } from '../files/pickers';
import { takePicture } from '../files/pictures';
import type { CapturedFile } from '../files/restrictions';
import { getTextFor, useTranslation } from '../texts';
import { CameraRollIcon } from './CameraRollIcon';
import { NoCameraPermissionsView, SwitchCameraIcon } from './configuredViews';
import type { CameraCaptureParams } from './params';

/** That of a bank card, and so of most identity documents. */
const CARD_ASPECT_RATIO = 1.586;

type ViewfinderProps = CameraCaptureParams & { onCapture: (file: CapturedFile) => void };

export function Viewfinder({ documentType, fileRestrictions, ...props }: ViewfinderProps) {
  const { t } = useTranslation();
  const navigation = useKycNavigation();
  const { top, bottom } = useSafeAreaInsets();
  // Asks on mount; the third member reads the permission again without asking.
  const [permission, , readPermission] = useCameraPermissions({ request: true });
  // The customer may come back from the settings, where it can be given.
  useListenAppActiveState(() => void readPermission());
  const camera = useRef<CameraView>(null);
  // Moves from 'starting' to 'ready' or 'unavailable'. A ready signal counts only while starting,
  // so one that arrives after a mount error cannot bring the shutter back.
  const [status, setStatus] = useState<'starting' | 'ready' | 'unavailable'>('starting');
  // The document type picks the camera to begin with; after that only the switch button changes
  // it.
  const [isSelfie, setIsSelfie] = useState(documentType === 'IDVerification');
  const { selectImage } = useSelectImageFromGallery(fileRestrictions);
  const { withMutex, isExecuting } = useAsyncMutex();
  // Stands below the hooks, since React needs the same hooks in the same order on each render.
  // Only a refusal ends here: while the answer is still open the screen shows without a camera,
  // and the status stays at 'starting' with its spinner.
  if (permission?.status === 'denied') return <NoCameraPermissionsView />;

  const { documentUploadNavigation: Navigation, cameraButton: Shutter = CameraButton } = config;
  const goBack = () => navigation.goBack();
  // A getter that resolves to undefined leaves the viewfinder as it is. The failure handler is the
  // second argument of the same then, so it covers getting the file but not an error thrown by
  // onCapture itself.
  const capture = (getFile: () => Promise<CapturedFile | undefined>) =>
    withMutex(getFile).then((file) => file && props.onCapture(file), showCaptureFailure);
  // The spinner takes the shutter's place while this holds. With the camera unavailable and
  // nothing running neither shows, yet the gallery button still works.
  const isWaiting = status === 'starting' || isExecuting;
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      {Navigation ? (
        <Navigation
          canGoBack
          onBack={goBack}
          onClose={props.isBlocking ? goBack : undefined}
          titleKey={props.documentName}
        />
      ) : (
        <Screen.NavBar hasSafeArea={false} onBack={goBack} title={props.documentName} />
      )}
      <View style={styles.filling}>
        {permission?.granted && (
          <CameraView
            facing={isSelfie ? 'front' : 'back'}
            onCameraReady={() => setStatus((now) => (now === 'starting' ? 'ready' : now))}
            onMountError={() => setStatus('unavailable')}
            ref={camera}
            style={StyleSheet.absoluteFill}
          />
        )}
        <View style={[styles.filling, styles.dimmed]} />
        <Layout horizontal>
          <View style={[styles.margin, styles.dimmed]} />
          <View
            style={[
              styles.filling,
              { aspectRatio: documentType === 'Identity' ? CARD_ASPECT_RATIO : 0.9 },
            ]}
          >
            <ScanArea
              isComplete={status === 'ready'}
              scanAreaCornerComponent={config.scanAreaCorner}
            />
          </View>
          <View style={[styles.margin, styles.dimmed]} />
        </Layout>
        <View style={[styles.filling, styles.dimmed]}>
          <Text spacingHorizontal={9} spacingTop={5} textAlign="center" type="body2">
            {getTextFor(
              documentType,
              `ONBOARDING.Docs.Capture.${status === 'unavailable' ? 'CameraUnavailable' : 'Hint'}`,
            )}
          </Text>
        </View>
      </View>
      <Layout
        align="center"
        horizontal
        justify="between"
        spacingHorizontal={9}
        style={styles.controls}
      >
        <Touchable
          accessibilityLabel={t('ONBOARDING.Docs.Capture.Gallery')}
          accessibilityRole="button"
          hitSlop={12}
          onPress={() => capture(selectImage)}
        >
          <CameraRollIcon />
        </Touchable>
        {isWaiting && <LoadingSpinner size="xl" />}
        {status === 'ready' && !isWaiting && (
          <Shutter onPress={() => capture(() => takePicture(camera.current, fileRestrictions))} />
        )}
        <Touchable
          accessibilityLabel={t('ONBOARDING.Docs.Capture.SwitchCamera')}
          accessibilityRole="button"
          hitSlop={12}
          onPress={() => setIsSelfie(!isSelfie)}
        >
          <SwitchCameraIcon />
        </Touchable>
      </Layout>
    </View>
  );
}

const { black } = Foundation.color;

/**
 * The dimmed views lie above, below and on both sides of the scan area, which alone stays clear
 * over the camera. Its width is what the margins leave and its height follows from the ratio: 360
 * wide gives about 227 high for 'Identity' and 400 otherwise. The fixed height of the controls
 * keeps the row steady when the shutter comes and goes.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  filling: { flex: 1 },
  margin: { width: Foundation.spacing[5] },
  dimmed: { backgroundColor: black['opacity-56'] },
  controls: { height: 124 },
});
