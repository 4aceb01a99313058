export const PlayAgeRangeDeclarationUserStatus = {
  VERIFIED: '0',
  SUPERVISED: '1',
  SUPERVISED_APPROVAL_PENDING: '2',
  SUPERVISED_APPROVAL_DENIED: '3',
  UNKNOWN: '4',
} as const;

type StatusName = keyof typeof PlayAgeRangeDeclarationUserStatus;
export type PlayAgeRangeUserStatus = (typeof PlayAgeRangeDeclarationUserStatus)[StatusName];

/** The name of each code. */
export const PlayAgeRangeDeclarationUserStatusString = Object.fromEntries(
  Object.entries(PlayAgeRangeDeclarationUserStatus).map(([name, code]) => [code, name]),
) as Record<PlayAgeRangeUserStatus, StatusName>;

export interface PlayAgeRangeStatus {
  /** Whether the store gives signs of the age of this user. */
  isEligible: boolean;
  userStatus?: PlayAgeRangeUserStatus;
  /** Of a supervised user's age range. */
  ageLower?: number;
  error?: string;
}

export interface DeclaredAgeRangeStatus {
  isEligible: boolean;
  lowerBound?: number;
}

export type AgeThresholds = readonly [number, number, number];

export interface PlayAgeRangeDeclarationModule {
  getPlayAgeRangeDeclaration(): Promise<PlayAgeRangeStatus | undefined>;
  /** iOS asks the user whether the app may know on which side of these ages they are. */
  requestDeclaredAgeRange(...thresholds: AgeThresholds): Promise<DeclaredAgeRangeStatus>;
}

export interface AgeCheckResult {
  isUserAgeRestricted: boolean;
  status: 'success' | 'not_eligible' | 'error';
}
