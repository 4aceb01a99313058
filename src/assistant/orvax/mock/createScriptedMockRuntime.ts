import { OrvaxAgentTransport } from '../transport';
import { ManualScriptedClock, ScriptedScheduler, TimerScriptedClock } from './clocks';
import { resolveMockIds, ScriptedCommandClient } from './ScriptedCommandClient';
import { ScriptedOrvaxAgent } from './ScriptedOrvaxAgent';
import {
  createActionToolScenarioPlan,
  createApprovalFlowScenarioPlan,
  createQuestionnaireScenarioPlan,
  createRenderToolScenarioPlan,
  createTextOnlyScenarioPlan,
  createToolResultContinuationPlan,
} from './scenarioPlans';
import type { ScriptedMockOptions, ScriptedPlan, ScriptedScenario } from './types';

/** The first word that a message holds chooses its plan. */
const PLANS: [word: string, createPlan: (threadId: string, index: number) => ScriptedPlan][] = [
  ['trade', createRenderToolScenarioPlan],
  ['approve', createApprovalFlowScenarioPlan],
  ['question', createQuestionnaireScenarioPlan],
  ['open', createActionToolScenarioPlan],
];

/** What the chat's runtime takes in place of a backend, for working on the chat without one. */
export function createScriptedMockRuntime(
  scenario: ScriptedScenario = {},
  { manualTime = false, initialTimeMs = 0 }: ScriptedMockOptions = {},
) {
  const clock = manualTime ? new ManualScriptedClock(initialTimeMs) : new TimerScriptedClock();
  const scheduler = new ScriptedScheduler(clock);
  const agent = new ScriptedOrvaxAgent(scenario);
  const commandClient = new ScriptedCommandClient(agent, scheduler, {
    onSendMessage(request, index) {
      const { threadId } = resolveMockIds(scenario, request);
      const text = request.text.toLowerCase();
      const createPlan = PLANS.find(([word]) => text.includes(word))?.[1];
      return (
        createPlan?.(threadId, index) ?? createTextOnlyScenarioPlan(threadId, request.text, index)
      );
    },
    onToolResult: ({ threadId, toolCallId, result }) =>
      createToolResultContinuationPlan(threadId, toolCallId, result, {
        messagesSnapshot: agent.messages,
      }),
    ...scenario,
  });
  const { clear, advanceTimeBy, flush, now } = scheduler;
  return {
    transport: new OrvaxAgentTransport(agent),
    commandClient,
    clear,
    advanceTimeBy,
    flush,
    now,
  };
}
