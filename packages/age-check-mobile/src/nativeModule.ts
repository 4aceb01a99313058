import { Platform } from 'react-native';
import {
  type PlayAgeRangeDeclarationModule,
  PlayAgeRangeDeclarationUserStatus,
  type PlayAgeRangeUserStatus,
} from './types';

const ADULT_AGE = 18;

const { VERIFIED, SUPERVISED } = PlayAgeRangeDeclarationUserStatus;
const KNOWN: readonly string[] = Object.values(PlayAgeRangeDeclarationUserStatus);

/** Newer stores also tell of an age that was declared, which counts like one that a parent has set. */
function toUserStatus(code: number | undefined, ageLower = 0): PlayAgeRangeUserStatus | undefined {
  if (code === undefined || code === null) return undefined;
  const text = String(code);
  if (KNOWN.includes(text)) return text as PlayAgeRangeUserStatus;
  return ageLower >= ADULT_AGE ? VERIFIED : SUPERVISED;
}

/** Where its native side is missing it throws as it loads, and that ends the app on a phone. */
async function loadLibrary() {
  const { NitroModules } = await import('react-native-nitro-modules');
  if (!NitroModules.hasHybridObject('PlayAgeRangeDeclaration'))
    throw new Error('The module that asks for the age is missing');
  return import('react-native-play-age-range-declaration');
}

export const playAgeRangeDeclaration: PlayAgeRangeDeclarationModule = {
  async getPlayAgeRangeDeclaration() {
    if (Platform.OS !== 'android') return { isEligible: false };
    const { getGooglePlayAgeRangeStatus } = await loadLibrary();
    const { raw } = await getGooglePlayAgeRangeStatus();
    const userStatus = toUserStatus(raw.userStatus, raw.ageLower);
    return {
      isEligible: userStatus !== undefined,
      userStatus,
      ageLower: raw.ageLower,
      error: raw.error,
    };
  },
  async requestDeclaredAgeRange(...thresholds) {
    const library = await loadLibrary();
    library.setAgeRangeThresholds([...thresholds]);
    return library.getAppleDeclaredAgeRangeStatus();
  },
};
