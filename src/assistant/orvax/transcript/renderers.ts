import { type ComponentType, lazy } from 'react';
import type {
  ArtifactItem,
  MultiTradeApprovalItem,
  OrvaxArtifact,
  OrvaxChatItem,
  TradeApprovalItem,
} from '../projection/types';
import { ErrorCard } from './ErrorCard';
import { GenericUnsupportedBlock } from './GenericUnsupportedBlock';
import { ProgressTimelineCard } from './ProgressTimelineCard';
import { ToolCallRow } from './ToolCallRow';

type ItemRenderers = {
  [Kind in Exclude<OrvaxChatItem['kind'], 'text_message' | 'artifact'>]?: ComponentType<{
    item: Extract<OrvaxChatItem, { kind: Kind }>;
  }>;
};

export type ArtifactCardProps<Shown extends OrvaxArtifact> = {
  artifact: Shown;
  /** Under which the card hands in its answer. */
  artifactItemId: ArtifactItem['id'];
} & Pick<ArtifactItem, 'isDecisionOnItsWay' | 'isPendingResolution' | 'outcome'>;

type ArtifactRenderers = {
  [Type in OrvaxArtifact['type']]?: ComponentType<
    ArtifactCardProps<Extract<OrvaxArtifact, { type: Type }>>
  >;
};

/**
 * A card that is fetched when one is first shown. The transcript gives it its row, its wait and its
 * failure: `trade_approval: card(async () => (await import('…')).TradeApprovalCard)`.
 */
export const card = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await load() }));

const tradeApproval = card<{ item: TradeApprovalItem | MultiTradeApprovalItem }>(
  async () => (await import('../cards/tradeApproval/TradeApprovalCard')).TradeApprovalCard,
);

export const itemRenderers: ItemRenderers = {
  approval: card(async () => (await import('./GenericApprovalCard')).GenericApprovalCard),
  error: ErrorCard,
  link_plaid_ach: card(async () => (await import('./LinkBankCard')).LinkBankCard),
  multi_trade_approval: tradeApproval,
  progress_timeline: ProgressTimelineCard,
  question_card: card(
    async () => (await import('../cards/questions/QuestionRenderers')).QuestionCardItemRenderer,
  ),
  questionnaire: card(
    async () => (await import('../cards/questions/QuestionRenderers')).QuestionnaireItemRenderer,
  ),
  tool_call: ToolCallRow,
  trade_approval: tradeApproval,
  unsupported: GenericUnsupportedBlock,
};

export const artifactRenderers: ArtifactRenderers = {
  execution_receipt: card(
    async () => (await import('../cards/trade/infoCards')).ExecutionReceiptCard,
  ),
  multi_trade_receipt: card(
    async () => (await import('../cards/trade/MultiTradeReceiptCard')).MultiTradeReceiptCard,
  ),
  auto_earn_status: card(
    async () => (await import('../cards/earn/AutoEarnStatusCard')).AutoEarnStatusArtifactCard,
  ),
  earn_opportunity: card(
    async () => (await import('../cards/earn/EarnOpportunityCard')).EarnOpportunityArtifactCard,
  ),
  portfolio_builder: card(
    async () =>
      (await import('../cards/portfolioBuilder/PortfolioBuilderArtifactCard'))
        .PortfolioBuilderArtifactCard,
  ),
  portfolio_display: card(
    async () => (await import('../cards/portfolio/PortfolioDisplayCard')).PortfolioDisplayCard,
  ),
  portfolio_holdings: card(
    async () =>
      (await import('../cards/portfolio/PortfolioHoldingsSummaryCard'))
        .PortfolioHoldingsSummaryCard,
  ),
  risk_summary: card(async () => (await import('../cards/trade/infoCards')).RiskSummaryCard),
  trade_preview: card(async () => (await import('../cards/trade/infoCards')).TradePreviewCard),
  trade_receipt: card(
    async () => (await import('../cards/trade/TradeReceiptCard')).TradeReceiptCard,
  ),
};
