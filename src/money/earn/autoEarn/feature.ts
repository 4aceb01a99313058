/*
 * Declares the routes of Auto Earn with the parameters that each one takes, and hands them to the
 * registry together with a loader for the screens. The dynamic import leaves the components
 * unloaded until the loader is called. The keys under root are those of the map in ./screens.
 */
import type { RewardTypes } from '@frontend/earn-sdk';
import { defineFeature, screen, sheet } from '../../../base/registry';
import type { ActivationParams, ProgramDetailsParams } from './params';

export const routes = {
  root: {
    AutoEarnSettings: screen({ address: '/earn/auto' }),
    AutoEarnPausePanel: sheet<{ source: RewardTypes }>(),
    AutoEarnProgramsActivation: screen<ActivationParams>(),
    AutoEarnProgramDetailsPanel: sheet<ProgramDetailsParams>(),
    EarnOptIn: screen<{ isAutoEnrollmentTakeover?: boolean } | undefined>(),
    EarnOptInOnboardingPromotion: screen<{ withinOnboardingEngageFlow: { assetCode: string } }>(),
    OptInSuccessSheet: sheet(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
