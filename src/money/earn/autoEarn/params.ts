import type { RewardTypes } from '@frontend/earn-sdk';

export interface ActivationParams {
  accessedFrom: string;
  /** Offers to go on without any programme. */
  allowContinueWithoutSelections: boolean;
  /** It also leads on: the screen stays where it is. */
  onSuccessEnrollment: (outcome: 'enroll' | 'skip') => void;
}

export type RewardsChoice = Partial<Record<RewardTypes, boolean>>;

export interface ProgramDetailsParams {
  setUserRewardsChoice: (choice: RewardsChoice) => void;
  rewardChoiceDefaults: RewardsChoice;
}
