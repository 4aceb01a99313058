/*
 * Maps each kind of chat item, and each type of artifact, to the component that draws it.
 * TranscriptItem looks a component up here and shows GenericUnsupportedBlock where it finds none.
 * Some components are imported directly, while the others go through one helper that puts off
 * their import. All are made once, when the module loads, so a row keeps the same component type
 * from one draw to the next.
 */
import { deferComponent } from '@frontend/app-core';
import type { ComponentType } from 'react';
import type { ArtifactItem, OrvaxArtifact, OrvaxChatItem } from '../projection/types';
import { CardWait } from './CardWait';
import { ErrorCard } from './ErrorCard';
import { GenericUnsupportedBlock } from './GenericUnsupportedBlock';
import { ProgressTimelineCard } from './ProgressTimelineCard';
import { ToolCallRow } from './ToolCallRow';

/**
 * Text messages and artifacts are left out because TranscriptItem deals with them before it looks
 * here. The keys are optional, so a kind without a renderer still compiles and ends in the
 * fallback.
 */
type ItemRenderers = {
  [Kind in Exclude<OrvaxChatItem['kind'], 'text_message' | 'artifact'>]?: ComponentType<{
    item: Extract<OrvaxChatItem, { kind: Kind }>;
  }>;
};

/**
 * The artifact is what the card draws, while the picked fields come from the chat item around it
 * and tell how far the customer's answer has got.
 */
export type ArtifactCardProps<Shown extends OrvaxArtifact> = {
  artifact: Shown;
  /** Under which the card hands in its answer. */
  artifactItemId: ArtifactItem['id'];
} & Pick<ArtifactItem, 'isDecisionOnItsWay' | 'isPendingResolution' | 'outcome'>;

/**
 * Ties each key to its own artifact shape, so a card written for another type is refused when
 * compiling. TranscriptItem has to cast on lookup, since there the type is known only at run time.
 */
type ArtifactRenderers = {
  [Type in OrvaxArtifact['type']]?: ComponentType<
    ArtifactCardProps<Extract<OrvaxArtifact, { type: Type }>>
  >;
};

/** A card that is fetched when one is first shown. The transcript gives it its row and its failure. */
const card = <Module, Props extends object>(
  importModule: () => Promise<Module>,
  select: (module: Module) => ComponentType<Props>,
) => deferComponent(importModule, select, CardWait);

/**
 * One deferred component for two kinds, a single trade and several.
 */
const tradeApproval = card(
  () => import('../cards/tradeApproval/TradeApprovalCard'),
  (module) => module.TradeApprovalCard,
);

/**
 * The two question kinds import the same module and pick different exports from it. A module is
 * loaded once, so the second kind to appear has nothing more to fetch.
 */
export const itemRenderers: ItemRenderers = {
  approval: card(
    () => import('./GenericApprovalCard'),
    (module) => module.GenericApprovalCard,
  ),
  error: ErrorCard,
  link_plaid_ach: card(
    () => import('./LinkBankCard'),
    (module) => module.LinkBankCard,
  ),
  multi_trade_approval: tradeApproval,
  progress_timeline: ProgressTimelineCard,
  question_card: card(
    () => import('../cards/questions/QuestionRenderers'),
    (module) => module.QuestionCardItemRenderer,
  ),
  questionnaire: card(
    () => import('../cards/questions/QuestionRenderers'),
    (module) => module.QuestionnaireItemRenderer,
  ),
  tool_call: ToolCallRow,
  trade_approval: tradeApproval,
  unsupported: GenericUnsupportedBlock,
};

/**
 * Looked up by the artifact's type and not by the item's kind, which is the same for all of these.
 */
export const artifactRenderers: ArtifactRenderers = {
  execution_receipt: card(
    () => import('../cards/trade/infoCards'),
    (module) => module.ExecutionReceiptCard,
  ),
  multi_trade_receipt: card(
    () => import('../cards/trade/MultiTradeReceiptCard'),
    (module) => module.MultiTradeReceiptCard,
  ),
  auto_earn_status: card(
    () => import('../cards/earn/AutoEarnStatusCard'),
    (module) => module.AutoEarnStatusArtifactCard,
  ),
  earn_opportunity: card(
    () => import('../cards/earn/EarnOpportunityCard'),
    (module) => module.EarnOpportunityArtifactCard,
  ),
  portfolio_builder: card(
    () => import('../cards/portfolioBuilder/PortfolioBuilderArtifactCard'),
    (module) => module.PortfolioBuilderArtifactCard,
  ),
  portfolio_display: card(
    () => import('../cards/portfolio/PortfolioDisplayCard'),
    (module) => module.PortfolioDisplayCard,
  ),
  portfolio_holdings: card(
    () => import('../cards/portfolio/PortfolioHoldingsSummaryCard'),
    (module) => module.PortfolioHoldingsSummaryCard,
  ),
  risk_summary: card(
    () => import('../cards/trade/infoCards'),
    (module) => module.RiskSummaryCard,
  ),
  trade_preview: card(
    () => import('../cards/trade/infoCards'),
    (module) => module.TradePreviewCard,
  ),
  trade_receipt: card(
    () => import('../cards/trade/TradeReceiptCard'),
    (module) => module.TradeReceiptCard,
  ),
};
