import Svg, { Path } from 'react-native-svg';

const FRAME = { width: 256, height: 285 };
export const BADGE_ASPECT_RATIO = FRAME.width / FRAME.height;

const HEXAGON =
  'M112 5 Q128 -4 144 5 L239 60 Q256 70 256 89 V196 Q256 215 239 225 L144 280 Q128 289 112 280 L17 225 Q0 215 0 196 V89 Q0 70 17 60 Z';
const PLUS = 'M110 76 H146 V124 H194 V160 H146 V208 H110 V160 H62 V124 H110 Z';

interface BadgeImageProps {
  width: number;
  height: number;
  /** One colour for all of it: the outline that keeps it apart from what it overlaps. */
  tintColor?: string;
}

/** The membership's golden badge. */
export const GoldenVorlanPlusBadgeRevamped = ({ tintColor, ...size }: BadgeImageProps) => (
  <Svg {...size} aria-hidden viewBox={`0 0 ${FRAME.width} ${FRAME.height}`}>
    <Path d={HEXAGON} fill={tintColor ?? '#D3A955'} />
    <Path d={PLUS} fill={tintColor ?? 'white'} />
  </Svg>
);
