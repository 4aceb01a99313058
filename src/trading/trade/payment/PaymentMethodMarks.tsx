/*
 * Holds the marks of card brands, wallets and banks. Card marks are drawn here as vectors and
 * found through one map, which serves both the check for a mark and the component that draws it.
 * The wallet mark is settled once, when the module loads, while bank marks are left to shared icon
 * components.
 */
import { useIsDarkTheme } from '@frontend/design-system-core';
import { Transfer } from '@frontend/design-system-icons';
import { CircleIcon, type CircleIconProps } from '@frontend/design-system-ui-kit-mobile';
import { SDKIcon } from '@frontend/funding-mobile/ui-kit';
import type { FundingSDKIconSize } from '@frontend/funding-sdk';
import { type ComponentType, memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { WALLET_TYPE } from './wallet/deviceWallet';

/**
 * The discs have radius 10 and centres at x 10 and 22, so they meet at x 16, 6 from each centre.
 * That puts the crossings 8 above and below the middle, at y 2 and 18, where the overlap path
 * starts and turns. It is drawn last to cover both discs.
 */
const TwoDiscs = ({ left, right, overlap }: Record<'left' | 'right' | 'overlap', string>) => (
  <Svg height={20} viewBox="0 0 32 20" width={32}>
    <Circle cx={10} cy={10} fill={left} r={10} />
    <Circle cx={22} cy={10} fill={right} r={10} />
    <Path d="M16 2a10 10 0 0 1 0 16a10 10 0 0 1 0-16z" fill={overlap} />
  </Svg>
);

export const MastercardIcon = memo(() => (
  <TwoDiscs left="#EB001B" overlap="#FF5F00" right="#F79E1B" />
));

export const MaestroIcon = memo(() => (
  <TwoDiscs left="#EB001B" overlap="#7375CF" right="#00A2E5" />
));

/**
 * Takes no props, so `memo` stops redraws from the parent; the theme hook still redraws it when
 * the theme changes.
 */
export const VisaIcon = memo(function Visa() {
  return (
    <Svg height={20} viewBox="0 0 32 20" width={32}>
      <Path
        d="M0 5h4.3l1.9 6.8L9.1 5h2.7L7.6 15H4.9L2.7 6.6zM12.9 5h2.5l-1.6 10h-2.5zM22.6 5.3l-.4 2c-1.4-.7-3.4-.5-3.4.5c0 1.1 3.2 1.2 3.2 3.8c0 3.4-4.4 4.2-7 3l.4-2.1c1.5.9 4 1 4-.3c0-1.2-3.1-1.3-3.1-3.9c0-3.1 3.8-4.1 6.3-3zM27.2 5h2.7L32 15h-2.4l-.3-1.5H26l-.6 1.5h-2.7zm-.5 6.5h2.2l-.8-3.8z"
        fill={useIsDarkTheme() ? '#FFFFFF' : '#1434CB'}
        fillRule="evenodd"
      />
    </Svg>
  );
});

/**
 * The corner radius of 13.5 is half the height, which makes both ends round. The white disc of
 * radius 12 leaves a rim of 1.5.
 */
export const DinersIcon = memo(() => (
  <Svg height={27} viewBox="0 0 32 27" width={32}>
    <Rect fill="#0079BE" height={27} rx={13.5} width={32} />
    <Circle cx={13.5} cy={13.5} fill="#FFFFFF" r={12} />
    <Path d="M11 6.5a7.43 7.43 0 0 0 0 14zM16 6.5a7.43 7.43 0 0 1 0 14z" fill="#0079BE" />
  </Svg>
));

/**
 * The blue square is inset by 1 on each side, which leaves a white border. The 26 wide tile starts
 * at x 3, so it is centred in the width of 32.
 */
export const AmexIcon = memo(() => (
  <Svg height={26} viewBox="0 0 32 26" width={32}>
    <Rect fill="#FFFFFF" height={26} width={26} x={3} />
    <Rect fill="#006FCF" height={24} width={24} x={4} y={1} />
    <Path
      d="M8 12l3-7l3 7M9.2 10h3.6M17 12V5l3.5 6L24 5v7M14 15H9v6h5M9 18h4.5M17 14.5l7 7M24 14.5l-7 7"
      fill="none"
      stroke="#FFFFFF"
      strokeWidth={1.6}
    />
  </Svg>
));

/**
 * Keys must match the card type exactly, including case. `undefined` is allowed as a key type so
 * that a card without a type can be looked up and simply finds nothing.
 */
const CARD_MARKS = new Map<string | undefined, ComponentType>([
  ['Mastercard', MastercardIcon],
  ['Visa', VisaIcon],
  ['Maestro', MaestroIcon],
  ['Diners', DinersIcon],
  ['Amex', AmexIcon],
]);

export const hasCardMark = (type: string | undefined) => CARD_MARKS.has(type);

export const CreditCardIcon = memo(
  ({ type, style }: { type?: string; style?: StyleProp<ViewStyle> }) => {
    const Mark = CARD_MARKS.get(type);
    return <View style={style}>{Mark && <Mark />}</View>;
  },
);

export const ApplePayMark = memo(function ApplePay() {
  return (
    <Svg height={24} viewBox="0 0 24 24" width={24}>
      <Path
        d="M17 12.6c0-2.4 2-3.6 2.1-3.7c-1.2-1.7-3-1.9-3.6-1.9c-1.5-.2-3 .9-3.7.9c-.8 0-2-.9-3.2-.9C6.9 7 5.4 8 4.5 9.5c-1.7 3-.4 7.5 1.3 10c.8 1.2 1.8 2.5 3.1 2.5c1.2-.1 1.7-.8 3.2-.8s1.9.8 3.2.8c1.4 0 2.2-1.2 3-2.4c1-1.4 1.4-2.7 1.4-2.8c-.1 0-2.7-1-2.7-4.2zM14.6 5.4c.7-.8 1.1-2 1-3.1c-1 0-2.2.7-2.9 1.5c-.6.7-1.2 1.9-1 3c1.1.1 2.2-.6 2.9-1.4z"
        fill={useIsDarkTheme() ? '#FFFFFF' : '#000000'}
      />
    </Svg>
  );
});

/**
 * Each arc starts where the one before it ends: from y 8.4, a step of 7.2 leads to 15.6, and
 * another of 2.3 to 17.9. The colours double as React keys, so they must stay distinct.
 */
const GOOGLE_STROKES = [
  ['#EA4335', 'M17.7 6.3A8 8 0 0 0 4.9 8.4'],
  ['#FBBC04', 'M4.9 8.4a8 8 0 0 0 0 7.2'],
  ['#34A853', 'M4.9 15.6a8 8 0 0 0 12.5 2.3'],
  ['#4285F4', 'M17.4 17.9A8 8 0 0 0 20 12h-8'],
];

export const GooglePayMark = memo(() => (
  <Svg height={24} viewBox="0 0 24 24" width={24}>
    {GOOGLE_STROKES.map(([color, path]) => (
      <Path key={color} d={path} fill="none" stroke={color} strokeWidth={3.8} />
    ))}
  </Svg>
));

/**
 * Any wallet type other than `apple` gets the Google mark. This line must stay below both marks,
 * since constants can't be read before they are set.
 */
export const WalletPayMark = WALLET_TYPE === 'apple' ? ApplePayMark : GooglePayMark;

type IconSize = CircleIconProps['size'];

export const PlaidInstitutionIcon = ({
  institutionId,
  size,
}: {
  institutionId: string;
  size: FundingSDKIconSize;
}) => <SDKIcon icon={{ type: 'PlaidInstitutionIconFromCDN', institutionId }} size={size} />;

export const IvyIcon = ({ size = 'md' }: { size?: IconSize }) => (
  <CircleIcon alignSelf="center" emphasis="low" icon={Transfer} size={size} tone="primary" />
);
