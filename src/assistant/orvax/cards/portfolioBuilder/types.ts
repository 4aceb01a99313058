import type { ApprovalDecision, PortfolioBuilderArtifact } from '../../projection/types';

/** One asset's share of the amount, in per cent. */
export type PortfolioBuilderAllocation = PortfolioBuilderArtifact['allocations'][number];

/** What the customer can change in the card. */
export interface PortfolioBuilderValue {
  allocations: readonly PortfolioBuilderAllocation[];
  selectedAllocationId?: string;
  assetsExpanded: boolean;
}

export interface PortfolioBuilderCardProps extends PortfolioBuilderValue {
  title: string;
  subtitle?: string;
  /** In dollars. */
  totalAmount: number;
  isSubmitting: boolean;
  decision?: ApprovalDecision;
  /** The decision could not be sent. */
  isUnsent?: boolean;
  /** The card can only be looked at. */
  isClosed?: boolean;
  swipeText: string;
  swipeProcessingText: string;
  swipeCompleteText: string;
  onChange: (value: PortfolioBuilderValue) => void;
  onSubmit: () => unknown;
  /** Opens the choice of assets, where there is one. */
  onChangeAssets?: () => void;
}

/**
 * An arc of the ring, in the place of its allocation. Angles are degrees, clockwise from the right,
 * and may lie outside of a full turn.
 */
export interface DonutSegment {
  startAngle: number;
  endAngle: number;
  strokeWidth: number;
}
