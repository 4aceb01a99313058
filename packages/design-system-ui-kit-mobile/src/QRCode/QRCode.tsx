import {
  Foundation,
  type SpacingProps,
  useIsDarkTheme,
  useSpacingStyle,
} from '@frontend/design-system-core';
import { View } from 'react-native';
import { getBoxShadowStyle, useContainerShadow } from '../Container';
import { Skeleton } from '../Skeleton';
import { QRCodePicture, type QRCodePictureProps } from './QRCodePicture';

const { borderRadius: radii, color, spacing } = Foundation;

const SIZES = {
  lg: { qrCodeSize: 196, padding: spacing[4], borderRadius: radii[5] },
  md: { qrCodeSize: 124, padding: spacing[3], borderRadius: radii[4] },
  sm: { qrCodeSize: 84, padding: 6, borderRadius: radii[3] },
  xs: { qrCodeSize: 56, padding: spacing[2], borderRadius: radii[2] },
};
export type QRCodeSize = keyof typeof SIZES;

/** Black on white in every theme: many scanners cannot read an inverted code. */
export const useQRCodeStyle = (size: QRCodeSize) => ({
  ...SIZES[size],
  pixelColor: color.black.pure,
  backgroundColor: color.white.pure,
});

export interface QRCodeProps extends SpacingProps {
  value?: string;
  size: QRCodeSize;
  /** Holds the code's place while there is no value. */
  skeleton?: boolean;
  testID?: string;
}

/** A text for another device to scan, on a white card. */
export function QRCode(props: QRCodeProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { value, size, skeleton, testID } = restProps;
  const { qrCodeSize, padding, borderRadius, pixelColor, backgroundColor } = useQRCodeStyle(size);
  const shadow = useContainerShadow({ elevation: '4' });
  const side = qrCodeSize + 2 * padding;
  const card = [{ width: side, height: side, padding, borderRadius }, spacingStyle];
  if (!value) return skeleton ? <Skeleton style={card} testID={testID} /> : null;
  return (
    <View style={[card, { backgroundColor }, getBoxShadowStyle(shadow)]} testID={testID}>
      <QRCodePicture {...{ backgroundColor, value }} color={pixelColor} size={qrCodeSize} />
    </View>
  );
}

const FRAME_WIDTH = 4;

/** The code without a card, of any size. On a dark screen a white frame within that size sets it off. */
export function PixelQRCode({
  value,
  size,
  ...props
}: Omit<QRCodePictureProps, 'value'> & { value?: string }) {
  const borderWidth = useIsDarkTheme() ? FRAME_WIDTH : 0;
  if (!value) return null;
  return (
    <View style={{ width: size, height: size, borderWidth, borderColor: color.white.pure }}>
      <QRCodePicture {...props} size={size - 2 * borderWidth} value={value} />
    </View>
  );
}
