/*
 * Draws a local PNG with a translated accessibility label, so that a screen reader can say what
 * the picture means; the caller's `style` sets its size.
 */
import { Image, type ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';
import { useTranslation } from '../texts';

const picture = require('./VerifiedIcon.png');

/** Says that we have checked who somebody is. */
export function VerifiedIcon({ style }: { style?: StyleProp<ImageStyle> }) {
  const { t } = useTranslation();
  return <Image accessibilityLabel={t('BUNDLES.AUTHOR.VERIFIED')} source={picture} style={style} />;
}
