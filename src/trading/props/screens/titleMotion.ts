/*
 * Title motion: 320 ms rising in, 160 ms leaving upwards.
 */
import { FadeInDown, FadeOutUp } from 'react-native-reanimated';

export const TITLE_ENTERING = FadeInDown.duration(320);
export const TITLE_EXITING = FadeOutUp.duration(160);
