import { Foundation } from '@frontend/design-system-core';
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { encode } from 'uqr';
import { useTranslation } from '../texts';

export interface QRCodePictureProps {
  value: string;
  /** In layout points. */
  size: number;
  color?: string;
  backgroundColor?: string;
  testID?: string;
}

const { black, white } = Foundation.color;

/** All dark modules as one shape: drawn one by one, they would show hairlines between them. */
const outline = (rows: boolean[][]) =>
  rows.flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : ''))).join('');

/** The bare code. The light margin that a scanner needs around it is the caller's. */
export function QRCodePicture({
  value,
  size,
  color = black.pure,
  backgroundColor = white.pure,
  testID,
}: QRCodePictureProps) {
  const { t } = useTranslation();
  const code = encode(value, { border: 0, ecc: 'M' });
  return (
    <View
      accessible
      aria-label={t('designSystem.qrCode')}
      role="img"
      style={{ width: size, height: size, backgroundColor }}
      testID={testID}
    >
      <Svg height={size} viewBox={`0 0 ${code.size} ${code.size}`} width={size}>
        <Path d={outline(code.data)} fill={color} />
      </Svg>
    </View>
  );
}
