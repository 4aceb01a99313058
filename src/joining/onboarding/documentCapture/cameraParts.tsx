/*
 * Supplies the camera screen's visible parts: the switch icon, the corners of the scan area, the
 * shutter and the bar above. `screens.tsx` hands them to the packages that run the capture, so
 * they only draw and report presses. Closing has a fallback of its own, which opens the exit
 * panel.
 */
import { Foundation } from '@frontend/design-system-core';
import {
  type ScanAreaCornerProps,
  Screen,
  triggerHaptic,
} from '@frontend/design-system-ui-kit-mobile';
import { type DocumentUploadNavigationProps, translateText } from '@frontend/kyc-flows-ui-mobile';
import { Pressable, StyleSheet, View } from 'react-native';
import { G, Path, Rect, Svg } from 'react-native-svg';
import { openRoute } from '../../../base/navigation';
import { DarkTheme } from '../../../base/theme';

import { useTranslation } from './texts';

const { black, white } = Foundation.color;
const CORNER = 45;

export const SwitchCameraIcon = () => (
  <Svg
    aria-hidden
    fill="none"
    height={34}
    stroke={white.pure}
    strokeLinecap="round"
    strokeLinejoin="round"
    strokeWidth={2}
    viewBox="0 0 40 34"
    width={40}
  >
    <Path d="M8 8h4l3-5h10l3 5h4a5 5 0 0 1 5 5v13a5 5 0 0 1-5 5H8a5 5 0 0 1-5-5V13a5 5 0 0 1 5-5Z" />
    <Path d="M25.6 21.2a6 6 0 1 1-.6-5.5M26 12v4.5h-4.5" />
  </Svg>
);

/**
 * One drawing of the top left corner serves all four. Scaling by -1 mirrors it out of view across
 * the axis, and the shift of 45 brings it back: flipped horizontally, x = 0 lands on 45 and x = 45
 * on 0. The path repeats 45 as plain numbers, so it must change together with `CORNER`. The
 * rectangle starts at 2 because half of its stroke of 4 lies outside its edge; at 100 wide, its
 * far sides fall beyond the 45 drawn.
 */
export function ScanAreaCorner({ borderColor, flipHorizontal, flipVertical }: ScanAreaCornerProps) {
  const shift = `${flipHorizontal ? CORNER : 0} ${flipVertical ? CORNER : 0}`;
  const scale = `${flipHorizontal ? -1 : 1} ${flipVertical ? -1 : 1}`;
  return (
    <Svg aria-hidden fill="none" height={CORNER} width={CORNER}>
      <G transform={`translate(${shift}) scale(${scale})`}>
        <Path d="M0 0H45A45 45 0 0 0 0 45Z" fill={black['opacity-56']} />
        <Rect
          height={100}
          rx={Foundation.borderRadius[8]}
          stroke={borderColor}
          strokeWidth={4}
          width={100}
          x={2}
          y={2}
        />
      </G>
    </Svg>
  );
}

export function CameraButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Pressable
      accessibilityLabel={t('CAMERA.SHUTTER')}
      accessibilityRole="button"
      onPress={() => {
        triggerHaptic(['impactLight', 'confirm']);
        onPress();
      }}
      style={styles.ring}
    >
      <View style={styles.disc} />
    </Pressable>
  );
}

/**
 * The section becomes part of the text keys in `ExitPanel`, so it must match a group in
 * `texts.ts`.
 */
const askToLeave = () => openRoute('ExitPanel', { section: 'VERIFICATION_TIER_3' });

export const OnboardingDocumentUploadNavigation = (props: DocumentUploadNavigationProps) => (
  <DarkTheme>
    <Screen.NavBar
      hasSafeArea={false}
      onBack={props.canGoBack ? props.onBack : undefined}
      onClose={props.onClose ?? askToLeave}
      subtitle={props.subtitleKey && translateText(props.subtitleKey)}
      title={translateText(props.titleKey)}
    />
  </DarkTheme>
);

/**
 * The ring's border takes 4 on each side of 68, leaving 60 inside; the disc of 56 then has a gap
 * of 2 all round. Each radius is half its width, which makes circles.
 */
const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 68,
    height: 68,
    borderWidth: 4,
    borderColor: white.pure,
    borderRadius: 34,
  },
  disc: { width: 56, height: 56, borderRadius: 28, backgroundColor: white.pure },
});
