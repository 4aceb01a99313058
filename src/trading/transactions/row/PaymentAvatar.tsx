import { AVATAR_SIZE_MAP, Avatar, type AvatarSize } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import { BixoIcon } from '../wallets/appIcons';
import { DirectionIcon, type PaymentSide } from './DirectionIcon';

/** Stands for the customer's own account in the sister app. */
export function BixoAvatar({ size = 'md' }: { size?: AvatarSize }) {
  const diameter = AVATAR_SIZE_MAP[size];
  return <BixoIcon style={{ width: diameter, height: diameter, borderRadius: diameter / 2 }} />;
}

interface PaymentAvatarProps {
  name: string;
  side: PaymentSide;
  size: AvatarSize;
}

/** Whom a payment went to or came from. */
export const PaymentAvatar = ({ name, side, size }: PaymentAvatarProps) => (
  <View style={styles.frame}>
    {name === 'Bixo' ? <BixoAvatar size={size} /> : <Avatar size={size} text={name} />}
    <DirectionIcon side={side} size={size} />
  </View>
);

const styles = StyleSheet.create({ frame: { alignSelf: 'center' } });
