import { type CodeProblem, getTwoFactorConfigurations } from '@frontend/security-mobile';
import {
  type CallbackParam,
  navigationRef,
  openRoute,
  toCallbackParam,
} from '../../../base/navigation';
import type { SlotCodeParams } from './params';

/** Settles with what the route hands over, or with nothing once it has gone in any other way. */
export function waitForRoute<Value>(
  route: string,
  open: (handOver: CallbackParam<[value: Value]>) => void,
) {
  return new Promise<Value | undefined>((resolve) => {
    let given: Value | undefined;
    const isOpen = () =>
      navigationRef.current?.getRootState()?.routes.some(({ name }) => name === route);
    open(
      toCallbackParam((value) => {
        given = value;
      }),
    );
    if (!isOpen()) return resolve(undefined);
    const stopListening = navigationRef.current?.addListener('state', () => {
      if (isOpen()) return;
      stopListening?.();
      resolve(given);
    });
  });
}

/** Gives a token for one call of `stepUpScope`; nothing when the customer closes the prompt. */
export const askForStepUp = (stepUpScope: string) =>
  waitForRoute<string>('StepUpTfaView', (onToken) =>
    openRoute('StepUpTfaView', { stepUpScope, onToken }),
  );

export type SlotCodeAnswer =
  { status: 'notRequired' | 'dismissed' } | { status: 'submitted'; otp: string; otp_id: string };

/**
 * Asks for the funding or the trading code, if the account has one. It rejects when that can't be
 * read. After a refused code, ask again with the `problem` that `readSecurityProblem` finds.
 */
export async function askForSlotCode(
  slot: SlotCodeParams['slot'],
  problem?: CodeProblem,
): Promise<SlotCodeAnswer> {
  const { data } = await getTwoFactorConfigurations({ path: { id: slot } });
  const [method] = data.result.options;
  if (!method || method.type === 'none') return { status: 'notRequired' };
  const otp = await waitForRoute<string>('SlotTfaView', (onCode) =>
    openRoute('SlotTfaView', { slot, method: method.type, problem, onCode }),
  );
  return otp ? { status: 'submitted', otp, otp_id: method.id } : { status: 'dismissed' };
}
