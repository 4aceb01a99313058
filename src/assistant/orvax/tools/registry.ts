/*
 * Declares the tools the agent may call and builds the registry that looks them up. Each `define`
 * call takes its argument and result schemas by name from the tables in `schemas` and passes them
 * to `defineOrvaxTool`; the descriptors are indexed once, when the module loads. Tools that need
 * the customer's answer carry `renderAndWait`, whose map key and optional domain id say where that
 * answer is handed in. The tools of class `action` declare no such wait.
 */
import { defineOrvaxTool } from './defineOrvaxTool';
import { MULTI_TRADE_APPROVAL_MAP_KEY, QUESTION_MAP_KEY, TRADE_APPROVAL_MAP_KEY } from './mapKeys';
import { toolArgs, toolResults } from './schemas';
import type { FrontendToolDescriptor, ToolDeclaration, ToolRegistry } from './types';

/**
 * If two descriptors share a name, the later one wins but keeps the earlier one's place in the
 * list, as a `Map` does. The list is built once, so each `list()` call returns the same array.
 */
export function createToolRegistry(descriptors: readonly FrontendToolDescriptor[]): ToolRegistry {
  const byName = new Map(descriptors.map((descriptor) => [descriptor.name, descriptor]));
  const list = [...byName.values()];
  return { get: (name) => byName.get(name), list: () => list };
}

type Waiting = Pick<ToolDeclaration, 'renderAndWait'>;

/**
 * Gives no `getDomainId`, so two calls of one tool are told apart by the tool call's id.
 */
const waitUnder = (mapKey: string): Waiting => ({ renderAndWait: { mapKey } });

/**
 * `options` is spread last and so can override the defaults, as the action tools do with
 * `toolClass`. A name without an entry in `toolArgs` doesn't compile.
 */
const define = (
  name: keyof typeof toolArgs,
  result: keyof typeof toolResults,
  description: string,
  options: Partial<ToolDeclaration> = {},
) =>
  defineOrvaxTool({
    name,
    description,
    toolClass: 'render',
    argsSchema: toolArgs[name],
    resultSchema: toolResults[result],
    ...options,
  });

/** All that the agent may ask of the app. A key never changes its meaning: raise the `version`. */
export const orvaxToolRegistry = createToolRegistry([
  define('render_trade_preview', 'acknowledged', 'Shows what a trade would cost. Orders nothing.'),
  define('render_risk_summary', 'acknowledged', 'Shows how risky a trade or a portfolio is.'),
  define('render_execution_receipt', 'acknowledged', 'Shows a receipt with free detail lines.'),
  define('render_trade_receipt', 'acknowledged', 'Shows the receipt of one completed trade.'),
  define(
    'render_multi_trade_receipt',
    'acknowledged',
    'Shows the receipt of a trade of several assets.',
  ),
  define(
    'render_portfolio_display',
    'acknowledged',
    'Shows the balance of the portfolio, its course and its largest holdings.',
  ),
  define('render_portfolio_holdings', 'acknowledged', 'Shows a titled list of holdings.'),
  define(
    'render_auto_earn_status',
    'autoEarn',
    'Shows whether idle balances earn by themselves, and lets the customer act on it.',
    waitUnder('auto_earn_status'),
  ),
  define(
    'render_earn_opportunity',
    'earnOpportunity',
    'Recommends an earn strategy for idle balances. The customer accepts or declines.',
    waitUnder('earn_opportunity'),
  ),
  define(
    'render_portfolio_builder',
    'portfolioBuilder',
    'Proposes how to split an amount over assets. The customer changes and approves the split.',
    waitUnder('portfolio_builder'),
  ),
  define(
    'link_plaid_ach',
    'bankLinking',
    'Asks the customer to link a bank account in the United States.',
    waitUnder('link_plaid_ach'),
  ),
  define(
    'request_trade_review',
    'tradeReview',
    'Shows a trade of one or several assets for the customer to confirm.',
    {
      renderAndWait: {
        // Arguments are untyped here, hence the array check. Two legs go under the multi-trade
        // key; one leg, none or something other than a list go under the single-trade key.
        mapKey: ({ legs }) =>
          Array.isArray(legs) && legs.length > 1
            ? MULTI_TRADE_APPROVAL_MAP_KEY
            : TRADE_APPROVAL_MAP_KEY,
        // A `reviewId` of "r1" gives "request_trade_review:r1"; whoever answers must build the
        // same text.
        getDomainId: ({ reviewId }) => `request_trade_review:${reviewId}`,
      },
    },
  ),
  define('ask_question', 'question', 'Asks the customer to choose one of a few options.', {
    renderAndWait: {
      mapKey: QUESTION_MAP_KEY,
      // The schema leaves `questionId` optional; without it the tool call's id is used.
      getDomainId: ({ questionId }) => (typeof questionId === 'string' ? questionId : undefined),
    },
  }),
  define(
    'open_confirm_trade_sheet',
    'action',
    'Opens the trade screen with the given order filled in. The customer reviews and places it.',
    { toolClass: 'action' },
  ),
  define(
    'request_trade_info',
    'action',
    'Tells how the customer would pay for a trade, and how much at most, as JSON in "detail".',
    { toolClass: 'action', replaySafe: true },
  ),
]);

/**
 * Can be taken off the registry because both functions close over their data and don't use `this`.
 */
export const getFrontendToolDescriptor = orvaxToolRegistry.get;
export const listFrontendToolDescriptors = orvaxToolRegistry.list;

/** The backend runs this one itself; the app only answers its questions. */
export const isBackendFollowUpToolName = (name: string): boolean => name === 'ask_user_questions';
