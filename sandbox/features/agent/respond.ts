/*
 * Runs one turn of the agent: it picks a plan from the message and whatever request was left
 * unfinished, and lets the plan write into the run. A refusal becomes part of the answer, an
 * interruption ends quietly, and other failures close the run with an error.
 */
import type { CustomerCall } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { choosePlan } from './plans';
import { explain } from './plans/explain';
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
  // Read before expectMore is called, so the plan is chosen with what the thread held when the
  // message came.
  const { unfinishedRequest } = thread;
  turn.expectMore(undefined);
  try {
    // The command is answered first.
    await turn.pause(1);
    if (isIn(call, 'agentFails')) {
      endRun(thread, run, 'Orvax is not available right now.');
      return;
    }
    if (isIn(call, 'agentMisbehaves')) await turn.misbehave();
    const { plan, request } = choosePlan(text, unfinishedRequest);
    await plan(turn, request).catch((failure) => {
      if (failure instanceof Refusal) return turn.say(explain(failure));
      throw failure;
    });
    // An answer taken by takeAnswer can carry its own run, so the turn's current run is the one to
    // leave.
    leaveRun(thread, turn.run);
  } catch (failure) {
    if (failure instanceof Interrupted) return;
    process.stderr.write(`${failure instanceof Error ? failure.stack : failure}\n`);
    endRun(thread, turn.run, 'Orvax could not finish its answer.');
  }
}
