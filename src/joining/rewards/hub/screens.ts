/*
 * Connects the hub's route names to their components; the keys must stay equal to those in
 * `feature.ts`.
 */
import { RewardsHubCompleted, RewardsHubHome } from './RewardsHubScreens';

export const screens = { RewardsHub: RewardsHubHome, RewardsHubCompleted };
