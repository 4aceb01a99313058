import type { MMKV } from 'react-native-mmkv';

/** A phone's storage grows with what it holds. */
export const withRoom = (store: MMKV, _spare: MMKV): MMKV => store;
