import { isEmulator } from '@frontend/device-info';
import { playAgeRangeDeclaration } from './nativeModule';
import {
  type AgeCheckResult,
  type AgeThresholds,
  type DeclaredAgeRangeStatus,
  PlayAgeRangeDeclarationUserStatus,
  type PlayAgeRangeStatus,
} from './types';

/** What the library says while a store has no such facility. */
const NOT_IMPLEMENTED = 'Not yet implemented.';

/** iOS wants them in rising order, at least two years apart. */
let ageRangeThresholds: AgeThresholds = [13, 16, 18];

export function setAgeRangeThresholds(thresholds: AgeThresholds): void {
  ageRangeThresholds = thresholds;
}

export const getAndroidPlayAgeRangeStatus = () =>
  playAgeRangeDeclaration.getPlayAgeRangeDeclaration();

export const getAppleDeclaredAgeRangeStatus = () =>
  playAgeRangeDeclaration.requestDeclaredAgeRange(...ageRangeThresholds);

export async function checkAndroidAgeRestricted(): Promise<AgeCheckResult> {
  const answer = await getAndroidPlayAgeRangeStatus();
  if (!answer) return { isUserAgeRestricted: false, status: 'error' };
  const { isEligible, userStatus, error } = answer;
  if (!isEligible || !userStatus || error === NOT_IMPLEMENTED) {
    return { isUserAgeRestricted: false, status: 'not_eligible' };
  }
  return {
    isUserAgeRestricted: userStatus !== PlayAgeRangeDeclarationUserStatus.VERIFIED,
    status: 'success',
  };
}

/** Where the store gives no answer, nobody is restricted. */
export const checkUserAgeRestricted = async (): Promise<AgeCheckResult> =>
  isEmulator ? { isUserAgeRestricted: false, status: 'not_eligible' } : checkAndroidAgeRestricted();

const isAtLeast = (lowerBound: number | undefined, age: number) =>
  Boolean(lowerBound) && Number(lowerBound) >= age;

export async function getIsConsideredOlderThanAndroid(
  { isEligible, userStatus, ageLower }: PlayAgeRangeStatus,
  age: number,
): Promise<boolean> {
  if (!isEligible) return true;
  switch (userStatus) {
    case PlayAgeRangeDeclarationUserStatus.VERIFIED:
      return true;
    case PlayAgeRangeDeclarationUserStatus.SUPERVISED:
    case PlayAgeRangeDeclarationUserStatus.SUPERVISED_APPROVAL_PENDING:
    case PlayAgeRangeDeclarationUserStatus.SUPERVISED_APPROVAL_DENIED:
      return isAtLeast(ageLower, age);
    default:
      return false;
  }
}

export const getIsConsideredOlderThaniOS = async (
  { isEligible, lowerBound }: DeclaredAgeRangeStatus,
  age: number,
): Promise<boolean> => !isEligible || isAtLeast(lowerBound, age);

/** A store that gives no answer at all tells no more than one that gives no sign of the age. */
export const getIsConsideredOlderThan = async (age: number): Promise<boolean> =>
  getIsConsideredOlderThanAndroid(
    (await getAndroidPlayAgeRangeStatus()) ?? { isEligible: false },
    age,
  );
