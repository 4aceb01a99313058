import type {
  OrvaxCommandClient,
  ResumeStreamRequest,
  SendMessageRequest,
  SendToolResultRequest,
} from '../transport/commandClient';
import type { ScriptedScheduler } from './clocks';
import type { ScriptedOrvaxAgent } from './ScriptedOrvaxAgent';
import { createTextOnlyScenarioPlan } from './scenarioPlans';
import type { ScriptedPlan, ScriptedScenario, ScriptedStep } from './types';

/** Where a message belongs that names no conversation of the scenario. */
export function resolveMockIds(
  { threadId, chatId }: ScriptedScenario,
  request: Pick<SendMessageRequest, 'chatId'>,
) {
  const chat = request.chatId || chatId || threadId || 'mock-chat';
  return { chatId: chat, threadId: threadId ?? chat };
}

/** Answers each command at once, and plays the plan that the scenario has for it. */
export class ScriptedCommandClient implements OrvaxCommandClient {
  readonly supportsRemoteCancel = true;
  readonly #agent: ScriptedOrvaxAgent;
  readonly #scheduler: ScriptedScheduler;
  readonly #scenario: ScriptedScenario;
  readonly #calls = { messages: 0, toolResults: 0, resumes: 0 };

  constructor(agent: ScriptedOrvaxAgent, scheduler: ScriptedScheduler, scenario: ScriptedScenario) {
    this.#agent = agent;
    this.#scheduler = scheduler;
    this.#scenario = scenario;
  }

  #count(command: 'messages' | 'toolResults' | 'resumes'): number {
    const index = this.#calls[command];
    this.#calls[command] += 1;
    return index;
  }

  #execute = (step: ScriptedStep): void => {
    if (step.type === 'emit') for (const event of step.events) this.#agent.emit(event);
    else if (step.type === 'disconnect' && step.error) this.#agent.fail(step.error);
    else if (step.type === 'disconnect') this.#agent.complete();
  };

  #play(plan: ScriptedPlan | undefined): void {
    if (plan) this.#scheduler.schedule(plan.steps, this.#execute);
  }

  async createSession() {
    const { threadId = 'mock-thread', chatId = threadId } = this.#scenario;
    return { chatId, threadId };
  }

  async sendMessage(request: SendMessageRequest) {
    const index = this.#count('messages');
    const { chatId, threadId } = resolveMockIds(this.#scenario, request);
    const plan =
      this.#scenario.onSendMessage?.(request, index) ??
      createTextOnlyScenarioPlan(threadId, request.text, index);
    this.#play(plan);
    return { runId: plan.runId ?? '', chatId, threadId };
  }

  async sendToolResult(request: SendToolResultRequest) {
    this.#play(this.#scenario.onToolResult?.(request, this.#count('toolResults')));
  }

  async cancel() {
    const { chatId = 'mock-thread', threadId = chatId } = this.#scenario;
    this.#agent.emit({ type: 'RUN_FINISHED', threadId, runId: 'cancelled' });
  }

  async resumeStream(request: ResumeStreamRequest) {
    this.#play(this.#scenario.onResumeStream?.(request, this.#count('resumes')));
    return { runId: request.runId };
  }
}
