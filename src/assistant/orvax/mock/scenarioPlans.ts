import { OrvaxHttpError } from '../transport/errors';
import type { AgentEvent, AgentMessage } from '../transport/types';
import type { ScriptedPlan, ScriptedPlanChoosers, ScriptedStep } from './types';

export const createEmitStep = (events: readonly AgentEvent[], delayMs = 0): ScriptedStep => ({
  type: 'emit',
  events,
  delayMs,
});

export const createPauseStep = (delayMs: number): ScriptedStep => ({ type: 'pause', delayMs });

export const createDisconnectStep = (
  options: { delayMs?: number; error?: Error } = {},
): ScriptedStep => ({ type: 'disconnect', ...options });

const startRun = (threadId: string, runId: string): AgentEvent => ({
  type: 'RUN_STARTED',
  threadId,
  runId,
});
const finishRun = (threadId: string, runId: string): AgentEvent => ({
  type: 'RUN_FINISHED',
  threadId,
  runId,
});
const startText = (messageId: string): AgentEvent => ({
  type: 'TEXT_MESSAGE_START',
  messageId,
  role: 'assistant',
});
const write = (messageId: string, delta: string): AgentEvent => ({
  type: 'TEXT_MESSAGE_CONTENT',
  messageId,
  delta,
});
const endText = (messageId: string): AgentEvent => ({ type: 'TEXT_MESSAGE_END', messageId });
const startCall = (toolCallId: string, name: string, parentMessageId: string): AgentEvent => ({
  type: 'TOOL_CALL_START',
  toolCallId,
  toolCallName: name,
  parentMessageId,
});
/** Text, so that a plan can also send what is no JSON. */
const giveArguments = (toolCallId: string, delta: string): AgentEvent[] => [
  { type: 'TOOL_CALL_ARGS', toolCallId, delta },
  { type: 'TOOL_CALL_END', toolCallId },
];

interface ToolPlan {
  run: string;
  message: string;
  call: string;
  text: string;
  tool: string;
  args: object;
}

/** The run stays open, and goes on when the tool is answered. */
const createToolPlan =
  ({ run, message, call, text, tool, args }: ToolPlan) =>
  (threadId: string, index = 0): ScriptedPlan => {
    const number = index + 1;
    const runId = `mock-run-${run}-${number}`;
    const messageId = `mock-assistant-${message}-${number}`;
    const toolCallId = `mock-tool-${call}-${number}`;
    return {
      runId,
      steps: [
        createEmitStep([startRun(threadId, runId), startText(messageId)]),
        createEmitStep([write(messageId, text)], 20),
        createEmitStep([endText(messageId), startCall(toolCallId, tool, messageId)], 20),
        createEmitStep(giveArguments(toolCallId, JSON.stringify(args)), 20),
      ],
    };
  };

export const TRADE_PREVIEW_ARGS = {
  pair: 'BTC/USD',
  side: 'buy',
  amount: '$100',
  estimatedPrice: '$65,000',
};

export const TRADE_REVIEW_ARGS = {
  reviewId: 'tr-1',
  title: 'Review trade',
  subtitle: 'Review the trade details before continuing.',
  basket: { amounts: [{ asset: 'USD', amount: '100' }], quotes: [{ asset: 'BTC' }] },
  legs: [
    {
      asset: 'BTC',
      spend: { amount: '100', asset: 'USD' },
      receive: { amount: '0.001', asset: 'BTC' },
    },
  ],
};

export const createRenderToolScenarioPlan = createToolPlan({
  run: 'render-tool',
  message: 'render',
  call: 'render-trade-preview',
  text: 'Prepared a trade preview for you.',
  tool: 'render_trade_preview',
  args: TRADE_PREVIEW_ARGS,
});

export const createActionToolScenarioPlan = createToolPlan({
  run: 'action-tool',
  message: 'action',
  call: 'navigate-trade',
  text: 'Opening trade flow.',
  tool: 'open_confirm_trade_sheet',
  args: { pair: 'BTC/USD', side: 'buy', amount: '0.01' },
});

export const createApprovalFlowScenarioPlan = createToolPlan({
  run: 'approval',
  message: 'approval',
  call: 'approval',
  text: 'Please confirm the trade.',
  tool: 'request_trade_review',
  args: TRADE_REVIEW_ARGS,
});

export const createQuestionnaireScenarioPlan = createToolPlan({
  run: 'questionnaire',
  message: 'question',
  call: 'question',
  text: 'I need one more detail.',
  tool: 'ask_question',
  args: {
    questionId: 'risk-profile',
    question: 'What is your risk tolerance?',
    options: [
      { id: 'low', label: 'Low', actionPayload: 'low' },
      { id: 'medium', label: 'Medium', actionPayload: 'medium' },
    ],
  },
});

export function createTextOnlyScenarioPlan(
  threadId: string,
  text: string,
  index: number,
): ScriptedPlan {
  const runId = `mock-run-${index + 1}`;
  const messageId = `mock-assistant-${index + 1}`;
  return {
    runId,
    steps: [
      createEmitStep([startRun(threadId, runId), startText(messageId)]),
      createEmitStep([write(messageId, `Orvax mock response: ${text}`)], 40),
      createEmitStep([endText(messageId), finishRun(threadId, runId)], 40),
    ],
  };
}

export function createTradeInfoScenarioPlan(
  threadId: string,
  text: string,
  index: number,
): ScriptedPlan {
  const runId = `mock-run-trade-info-${index + 1}`;
  const messageId = `mock-assistant-trade-${index + 1}`;
  const toolCallId = `mock-tool-trade-info-${index + 1}`;
  const args = {
    side: 'buy',
    asset: 'BTC',
    amount: '5.00',
    amountAsset: 'spend',
    requestedFields: ['paymentMethod', 'paymentLimits'],
  };
  return {
    runId,
    steps: [
      createEmitStep([startRun(threadId, runId), startText(messageId)]),
      createEmitStep([write(messageId, `I can help with that. ${text}`)], 40),
      createEmitStep(
        [endText(messageId), startCall(toolCallId, 'request_trade_info', messageId)],
        20,
      ),
      createEmitStep(
        [...giveArguments(toolCallId, JSON.stringify(args)), finishRun(threadId, runId)],
        20,
      ),
    ],
  };
}

export function createMalformedPayloadScenarioPlan(threadId: string, index = 0): ScriptedPlan {
  const runId = `mock-run-malformed-${index + 1}`;
  const messageId = `mock-assistant-malformed-${index + 1}`;
  const toolCallId = `mock-tool-malformed-${index + 1}`;
  return {
    runId,
    steps: [
      createEmitStep([startRun(threadId, runId), startText(messageId)]),
      createEmitStep(
        [endText(messageId), startCall(toolCallId, 'request_trade_review', messageId)],
        20,
      ),
      createEmitStep(giveArguments(toolCallId, '{"title":"Broken"'), 20),
    ],
  };
}

export function createAuthFailureScenarioPlan(threadId: string, index = 0): ScriptedPlan {
  const runId = `mock-run-auth-failure-${index + 1}`;
  const error = new OrvaxHttpError('HTTP 401: unauthorized', 401, 'unauthorized');
  return {
    runId,
    steps: [
      createEmitStep([startRun(threadId, runId)]),
      createDisconnectStep({ delayMs: 20, error }),
    ],
  };
}

interface ScenarioScript {
  sendMessagePlans?: readonly ScriptedPlan[];
  toolResultPlans?: readonly ScriptedPlan[];
  resumePlans?: readonly ScriptedPlan[];
}

/** Loses the connection in the middle of the answer. The rest comes once it is back. */
export function createReconnectMidStreamScenarioScript(
  threadId: string,
  text: string,
): ScenarioScript {
  const runId = 'mock-run-reconnect';
  const messageId = 'mock-assistant-reconnect';
  const cut = Math.max(1, Math.floor(text.length / 2));
  return {
    sendMessagePlans: [
      {
        runId,
        steps: [
          createEmitStep([startRun(threadId, runId), startText(messageId)]),
          createEmitStep([write(messageId, `Orvax mock response: ${text.slice(0, cut)}`)], 20),
          createDisconnectStep({ delayMs: 20 }),
        ],
      },
    ],
    resumePlans: [
      {
        runId,
        steps: [
          createEmitStep([write(messageId, text.slice(cut))]),
          createEmitStep([endText(messageId), finishRun(threadId, runId)], 20),
        ],
      },
    ],
  };
}

export function createToolResultContinuationPlan(
  threadId: string,
  toolCallId: string,
  result: object,
  { messagesSnapshot = [] }: { messagesSnapshot?: readonly AgentMessage[] } = {},
): ScriptedPlan {
  const messageId = `mock-follow-up-${toolCallId}`;
  const toolMessage: AgentMessage = {
    id: `tool-result-${toolCallId}`,
    role: 'tool',
    content: JSON.stringify(result),
    toolCallId,
  };
  return {
    steps: [
      createEmitStep([{ type: 'MESSAGES_SNAPSHOT', messages: [...messagesSnapshot, toolMessage] }]),
      createEmitStep([startText(messageId)], 20),
      createEmitStep(
        [
          write(messageId, 'Tool result received.'),
          endText(messageId),
          finishRun(threadId, `post-${toolCallId}`),
        ],
        20,
      ),
    ],
  };
}

/** The first call of a command plays its first plan, and so on; after the last, nothing. */
export const createIndexedScenarioScript = ({
  sendMessagePlans = [],
  toolResultPlans = [],
  resumePlans = [],
}: ScenarioScript): Required<ScriptedPlanChoosers> => ({
  onSendMessage: (_request, index) => sendMessagePlans[index],
  onToolResult: (_request, index) => toolResultPlans[index],
  onResumeStream: (_request, index) => resumePlans[index],
});
