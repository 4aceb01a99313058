import type { CustomerCall } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { choosePlan } from './plans';
import { isIn } from './situations';
import { Interrupted, Turn } from './Turn';
import { endRun, leaveRun, type Run, type Thread } from './threads';

/** Plays the plan that fits the customer's message, to its end or until they write on. */
export async function respond(
  thread: Thread,
  run: Run,
  call: CustomerCall,
  text: string,
): Promise<void> {
  const turn = new Turn(thread, run, call);
  try {
    // The command is answered first.
    await turn.pause(1);
    if (isIn(call, 'agentFails')) throw new Error('Orvax is not available right now.');
    await choosePlan(text)(turn, text);
    leaveRun(thread, turn.run);
  } catch (failure) {
    if (failure instanceof Interrupted) return;
    const message = failure instanceof Error ? failure.message : String(failure);
    if (!(failure instanceof Refusal) && !isIn(call, 'agentFails')) {
      process.stderr.write(`${failure instanceof Error ? failure.stack : message}\n`);
    }
    endRun(thread, turn.run, message);
  }
}
