import { Linking } from 'react-native';
import { OTC_SUPPORT_EMAIL, VORLAN_SUPPORT_EMAIL } from './addresses';

export const contactVorlanSupport = () => Linking.openURL(`mailto:${VORLAN_SUPPORT_EMAIL}`);
export const contactOtcSupport = () => Linking.openURL(`mailto:${OTC_SUPPORT_EMAIL}`);
