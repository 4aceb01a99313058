import type {
  ApprovalMoneyValue,
  ApprovalReviewQuote,
  OrvaxStepTimeline,
  OrvaxToolStatus,
  TradeSide,
} from '../runtime/types';
import type { ToolArgs, toolArgs } from '../tools/schemas';
import type { JsonObject } from '../tools/types';

/** What the agent said or asked for, as the transcript shows it. The cards draw from these alone. */
export type OrvaxChatItem =
  | TextMessageItem
  | ToolCallItem
  | TradeApprovalItem
  | MultiTradeApprovalItem
  | GenericApprovalItem
  | QuestionnaireItem
  | QuestionCardItem
  | LinkPlaidAchItem
  | ArtifactItem
  | UnsupportedItem
  | ErrorItem
  | ProgressTimelineItem;

export interface ItemMeta {
  /** The agent's message or request from which the item comes. */
  turnId: string;
  /** The conversation's thread. */
  traceId: string;
}

interface ItemBase {
  /** The same for as long as the item stands in the transcript. */
  id: string;
  /** Its place in the conversation, and not a time. */
  createdAt: number;
}

interface ProjectedBase extends ItemBase {
  meta: ItemMeta;
}

export type ItemStatus = 'running' | 'done' | 'failed';

// Text, and what the agent does meanwhile

export interface TextMessageItem extends ItemBase {
  kind: 'text_message';
  role: 'user' | 'assistant';
  /** The agent writes markdown. */
  text: string;
}

/** A tool that has no card: what the app or the backend does by itself. */
export interface ToolCallItem extends ItemBase {
  kind: 'tool_call';
  toolName: string;
  status: OrvaxToolStatus;
  args: JsonObject | undefined;
}

export interface ErrorItem extends ItemBase {
  kind: 'error';
  message: string;
  retryable: boolean;
  /** Handed back to `retry` as it is: the text to send again, or nothing. */
  retryToken: string;
}

export interface UnsupportedItem extends ProjectedBase {
  kind: 'unsupported';
  /** The backend's name for what it wanted to show. */
  serverBlockType: string;
  reason: 'incomplete_payload' | 'invalid_payload' | 'unsupported_tool';
  args: JsonObject | undefined;
}

export interface ProgressTimelineItem extends ItemBase {
  kind: 'progress_timeline';
  title: string;
  steps: OrvaxStepTimeline['steps'];
}

// What the customer approves

export type ApprovalDecision = 'approved' | 'rejected';
export type DisplaySide = TradeSide | 'convert';

interface ApprovalBase extends ProjectedBase {
  status: ItemStatus;
  /** While it awaits the customer. */
  isPendingResolution: boolean;
  /** Absent until it is made. */
  decision: ApprovalDecision | undefined;
  /** The decision is made but still on its way: only without this has the backend taken it. */
  isDecisionOnItsWay?: boolean;
}

export interface GenericApprovalItem extends ApprovalBase {
  kind: 'approval';
  approvalId: string;
  title: string;
  description: string;
  submissionMode: 'tool_approval_marker';
}

/** Amounts are decimal texts, and assets are upper-case codes. */
export type TradeQuote = Pick<ApprovalReviewQuote, 'spend' | 'receive'> &
  Partial<Pick<ApprovalReviewQuote, 'unitPrice' | 'fee' | 'total'>>;

/** The card gives it its words, and formats the value. */
export interface TradeDetail {
  label: 'PRICE' | 'FEE' | 'TOTAL';
  value: ApprovalMoneyValue;
}

interface SwipePresentation {
  /** What the swipe answers; "approved" without it. */
  swipeOutcome?: 'approved' | 'confirm';
  swipeUsesLoading?: boolean;
  swipeVariant?: 'success' | 'failure' | 'neutral';
  swipeCompleteText?: string;
}

export interface TradeApprovalItem extends ApprovalBase, SwipePresentation {
  kind: 'trade_approval';
  side: TradeSide;
  /** Absent without a quote to tell it by. */
  displaySide: DisplaySide | undefined;
  paymentMethodLabel: string;
  quote: TradeQuote;
  trackingRef?: string;
  /** What the crypto side is worth in the currency of the price, where that is another one. */
  spendEquivalent: ApprovalMoneyValue | undefined;
  receiveEquivalent: ApprovalMoneyValue | undefined;
  details: TradeDetail[] | undefined;
}

export interface MultiTradeApprovalItem extends ApprovalBase, SwipePresentation {
  kind: 'multi_trade_approval';
  quoteType: TradeSide;
  paymentMethodLabel: string;
  spendCurrency: string | undefined;
  quoteId?: string;
  trackingRef?: string;
  portfolioPlanRefId?: string;
  /** In the agent's order. */
  legs: { asset: string; quote: TradeQuote }[];
  totalSpend: ApprovalMoneyValue | undefined;
  totalFee?: ApprovalMoneyValue;
  total?: ApprovalMoneyValue;
}

export interface LinkPlaidAchItem extends ProjectedBase {
  kind: 'link_plaid_ach';
  status: ItemStatus;
  reason: string | undefined;
  returnContext: string | undefined;
  isPendingResolution: boolean;
  outcome: 'linked' | 'dismissed' | 'failed' | undefined;
}

// What the customer chooses

export interface QuestionOption {
  id: string;
  label: string;
  value?: string;
  /** A short text beside the label. */
  tag?: string;
}

export interface QuestionnaireItem extends ProjectedBase {
  kind: 'questionnaire';
  status: ItemStatus;
  questionId: string;
  question: string;
  options: (QuestionOption & { actionPayload: string })[];
  /** Once the backend has confirmed it. */
  answeredOptionId: string | undefined;
  /** While the answer is on its way. */
  submittedOptionId: string | undefined;
  /** It has ended without an answer, and takes none any more. */
  isClosed: boolean;
}

/** From a question's id to the chosen option's id or value, or to the customer's own words. */
export type QuestionAnswers = Record<string, string>;

export interface QuestionCardItem extends ProjectedBase {
  kind: 'question_card';
  status: ItemStatus;
  questionCardId: string;
  isPendingResolution: boolean;
  questions: { id: string; question: string; options: QuestionOption[]; allowCustom: boolean }[];
  answers: QuestionAnswers | undefined;
  submittedAnswers: QuestionAnswers | undefined;
}

/** The question whose options the composer offers. */
export interface ActiveQuestion {
  sourceKind: 'questionnaire' | 'question_card';
  /** Under `mapKey`, where the answer is handed in. */
  id: string;
  mapKey: string;
  questionId: string;
  questionText: string;
  options: { id: string; label: string; value: string }[];
  allowCustom?: boolean;
}

// What the agent shows

export interface ArtifactItem<Shown extends OrvaxArtifact = OrvaxArtifact> extends ProjectedBase {
  kind: 'artifact';
  artifact: Shown;
  /** The thread doesn't hold the customer's answer yet. */
  isDecisionOnItsWay: boolean;
  /** The agent waits for the customer's answer. */
  isPendingResolution: boolean;
  /** What the customer has answered. */
  outcome: string | undefined;
}

type FromArgs<Type extends string, Tool extends keyof typeof toolArgs> = {
  type: Type;
} & ToolArgs<Tool>;

export type TradePreviewArtifact = FromArgs<'trade_preview', 'render_trade_preview'>;
export type RiskSummaryArtifact = FromArgs<'risk_summary', 'render_risk_summary'>;
export type ExecutionReceiptArtifact = FromArgs<'execution_receipt', 'render_execution_receipt'>;
export type PortfolioDisplayArtifact = FromArgs<'portfolio_display', 'render_portfolio_display'>;
export type PortfolioHoldingsArtifact = FromArgs<'portfolio_holdings', 'render_portfolio_holdings'>;
export type AutoEarnStatusArtifact = FromArgs<'auto_earn_status', 'render_auto_earn_status'>;

export type EarnOpportunityArtifact = FromArgs<'earn_opportunity', 'render_earn_opportunity'> & {
  variant?: 'single_asset_staking' | 'multi_asset_staking';
  heroTitle?: string;
  heroSubtitle?: string;
  heroDollarAmount?: string;
};

export type PortfolioBuilderArtifact = FromArgs<'portfolio_builder', 'render_portfolio_builder'> & {
  isPendingResolution: boolean;
  decision: ApprovalDecision | undefined;
};

interface ReceiptFields {
  status: string;
  dateTime: string;
  /** Absent where the account's own balance paid. */
  accountOwner: string | undefined;
  paymentMethod: string;
  feeLabel: string;
  feeValue: string;
  /** The fee is free. */
  feeHighlight: boolean;
  total: string;
}

export interface TradeReceiptArtifact extends ReceiptFields {
  type: 'trade_receipt';
  tradeId: string | undefined;
  asset: string;
  assetDisplayName: string | undefined;
  assetClass: string;
  headlineAmount: string;
  amountAsset: string;
  price: string;
}

export interface MultiTradeReceiptArtifact extends ReceiptFields {
  type: 'multi_trade_receipt';
  assets: string[];
  legs: { asset: string; amountAsset: string; price: string }[];
}

export type OrvaxArtifact =
  | TradePreviewArtifact
  | RiskSummaryArtifact
  | ExecutionReceiptArtifact
  | TradeReceiptArtifact
  | MultiTradeReceiptArtifact
  | PortfolioDisplayArtifact
  | PortfolioHoldingsArtifact
  | AutoEarnStatusArtifact
  | EarnOpportunityArtifact
  | PortfolioBuilderArtifact;
