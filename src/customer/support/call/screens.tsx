/*
 * Supplies the components behind the call's routes, and the effect that leaves the voice line on
 * sign-out. The keys of screens have to match the route names in the feature's routes.
 */
import type { Effect } from '@frontend/app-core';
import { Clock, ShieldTick } from '@frontend/design-system-icons';
import { BulletGroup, infoSheets } from '@frontend/design-system-ui-kit-mobile';
import { filterSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { leaveVoiceLine } from '@frontend/support-center-mobile';
import { ignoreElements, tap } from 'rxjs';
import { CallScreen } from './CallScreen';
import { t } from './texts';

export const screens = {
  InAppSupportVoipCallScreen: CallScreen,
  ...infoSheets({
    // The sheets are given as functions, so their texts, and the flag that adds the tip about the
    // support code, are read when the function is called and not on import.
    CallSafetySheet: () => ({
      icon: ShieldTick,
      title: t('INAPP_SUPPORT_CENTER.CALL_SAFETY.TITLE'),
      body: t('INAPP_SUPPORT_CENTER.CALL_SAFETY.BODY'),
    }),
    CallTipsSheet: () => ({
      icon: Clock,
      title: t('INAPP_SUPPORT_CENTER.CALL_TIPS.TITLE'),
      children: (
        <BulletGroup>
          {t('INAPP_SUPPORT_CENTER.CALL_TIPS.PLACE')}
          {t('INAPP_SUPPORT_CENTER.CALL_TIPS.DETAILS')}
          {getBooleanFlag('enableVoiceCallerId') && t('INAPP_SUPPORT_CENTER.CALL_TIPS.CODE')}
        </BulletGroup>
      ),
    }),
  }),
};

/** There is no call before these screens have been opened. */
const hangUpOnSignOut$: Effect = (action$) =>
  filterSignOutAction(action$).pipe(tap(leaveVoiceLine), ignoreElements());

/**
 * ignoreElements drops the sign-out action after leaveVoiceLine has run, so the effect emits
 * nothing itself.
 */
export const effects = [hangUpOnSignOut$];
