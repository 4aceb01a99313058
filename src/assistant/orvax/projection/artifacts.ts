/*
 * Turns the parsed arguments of a tool call into what its card shows. The bank link builds an item
 * of its own; the other projectors wrap their artifact with createArtifactItem. Where the
 * arguments leave gaps, some projectors fill them from other fields before the card sees them.
 */
import type { OrvaxToolCallPart } from '../runtime/types';
import { readToolArgs, type ToolArgs } from '../tools/schemas';
import { createArtifactItem } from './artifactItem';
import { createMeta, getDecision, toApprovalStatus } from './meta';
import type {
  AutoEarnStatusArtifact,
  EarnOpportunityArtifact,
  LinkPlaidAchItem,
  PortfolioBuilderArtifact,
  PortfolioDisplayArtifact,
  TradePreviewArtifact,
} from './types';

type Part = OrvaxToolCallPart;

/**
 * An outcome outside this list is passed on as undefined.
 */
const LINK_OUTCOMES = ['linked', 'dismissed', 'failed'] as const;

export const projectLinkPlaidAch = (
  part: Part,
  { reason, returnContext }: ToolArgs<'link_plaid_ach'>,
  traceId: string,
): LinkPlaidAchItem => ({
  id: part.toolCallId,
  kind: 'link_plaid_ach',
  createdAt: part.createdAt,
  status: part.status === 'declined' ? 'running' : toApprovalStatus(part.status),
  meta: createMeta(part.parentMessageId, traceId),
  reason,
  returnContext,
  isPendingResolution: part.status === 'awaiting_response',
  outcome: LINK_OUTCOMES.find((outcome) => outcome === part.resultJson?.outcome),
});

export const projectPortfolioDisplay = (
  part: Part,
  args: ToolArgs<'render_portfolio_display'>,
  traceId: string,
) =>
  createArtifactItem<PortfolioDisplayArtifact>(part, traceId, {
    type: 'portfolio_display',
    ...args,
  });

export function projectAutoEarnStatus(
  part: Part,
  args: ToolArgs<'render_auto_earn_status'>,
  traceId: string,
) {
  const { asset, idleBalanceLabel, aprLabel } = args;
  // A single asset named at the top level becomes a list of one. A given eligibleAssets goes
  // first, even an empty one, as `??` passes over null and undefined alone.
  const own = asset ? [{ asset, idleBalanceLabel, aprLabel }] : undefined;
  return createArtifactItem<AutoEarnStatusArtifact>(part, traceId, {
    type: 'auto_earn_status',
    ...args,
    eligibleAssets: args.eligibleAssets ?? own,
  });
}

/**
 * One asset gives the single variant, two or more the multi one. Without assets the object is
 * empty, so spreading it sets no variant.
 */
function getStakingVariant({ assets }: ToolArgs<'render_earn_opportunity'>) {
  if (!assets?.length) return {};
  const variant = assets.length > 1 ? 'multi_asset_staking' : 'single_asset_staking';
  return { variant } as const;
}

/**
 * The arguments are spread last, so a field they carry wins over the variant and hero texts
 * derived here.
 */
export const projectEarnOpportunity = (
  part: Part,
  args: ToolArgs<'render_earn_opportunity'>,
  traceId: string,
) =>
  createArtifactItem<EarnOpportunityArtifact>(part, traceId, {
    type: 'earn_opportunity',
    ...getStakingVariant(args),
    heroTitle: args.asset,
    heroSubtitle: args.aprLabel,
    heroDollarAmount: args.yieldProjectionLabel,
    ...args,
  });

export const projectTradePreview = (
  part: Part,
  args: ToolArgs<'render_trade_preview'>,
  traceId: string,
) => createArtifactItem<TradePreviewArtifact>(part, traceId, { type: 'trade_preview', ...args });

/** What was approved is what the customer made of the proposal. */
export function projectPortfolioBuilder(
  part: Part,
  args: ToolArgs<'render_portfolio_builder'>,
  traceId: string,
) {
  const decision = getDecision(part.resultJson);
  // The answer is laid over the arguments and read again as a whole, so its fields replace those
  // of the same name. If that gives nothing, the proposed allocations stay.
  const chosen =
    decision === 'approved'
      ? readToolArgs('render_portfolio_builder', { ...args, ...part.resultJson })
      : undefined;
  // Of the approved version just the allocations are used; the rest stays as proposed. An empty
  // name falls back to the asset, so BTC without a name is shown as BTC.
  return createArtifactItem<PortfolioBuilderArtifact>(part, traceId, {
    type: 'portfolio_builder',
    ...args,
    allocations: (chosen ?? args).allocations.map((allocation) => ({
      ...allocation,
      name: allocation.name || allocation.asset,
    })),
    isPendingResolution: part.status === 'awaiting_response',
    decision,
  });
}
