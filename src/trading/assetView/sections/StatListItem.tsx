/*
 * Draws one labelled figure as a table row, with an optional second line and an optional
 * explanation behind the label. A tap on the label either opens the common sheet with
 * `popoverProps` or runs the caller's own handler. `ExplainedLabel` makes that choice visible and
 * also serves rows that aren't built from this item.
 */
import type { Tone } from '@frontend/design-system-core';
import { Layout, TableRow, TextTooltip } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { PriceTrendArrow } from '../../../markets/markets';

import type { StatSheetParams } from '../params';

interface StatListItemProps {
  isLoading?: boolean;
  leftPrimaryLabel: string;
  /**
   * Missing or empty text is shown as '-'.
   */
  rightPrimaryLabel?: string;
  rightPrimaryLabelTone?: Tone;
  rightPrimaryLabelOnPress?: () => void;
  /**
   * Only undefined leaves the second line out; an empty string still takes up its place.
   */
  rightSecondaryLabel?: string;
  rightSecondaryLabelTone?: Tone;
  popoverProps?: StatSheetParams;
  /** In place of `popoverProps`, for a figure that has a sheet of its own. */
  onExplain?: () => void;
  /**
   * Has an effect only together with a secondary label, since the arrow stands in that line and
   * takes its tone.
   */
  showTrendArrow?: boolean;
}

/**
 * Without a handler the label is plain text, so nothing looks tappable that isn't.
 */
export const ExplainedLabel = ({ label, onPress }: { label: string; onPress?: () => void }) =>
  onPress ? (
    <TextTooltip tone="neutral" type="body2" onPress={onPress}>
      {label}
    </TextTooltip>
  ) : (
    <TableRow.LeftLabel>{label}</TableRow.LeftLabel>
  );

/**
 * `memo` compares props by identity, so a caller that passes a new object or callback on each
 * render gets a new render each time.
 */
export const StatListItem = memo(function StatListItem(props: StatListItemProps) {
  const { isLoading, popoverProps, rightSecondaryLabelTone: secondaryTone = 'neutral' } = props;
  const navigation = useRootNavigation();
  // Stays undefined without `popoverProps`, which lets `onExplain` take over below. If both are
  // given, `popoverProps` win.
  const explain =
    popoverProps && (() => navigation.navigate('StatListItemBottomSheet', popoverProps));
  return (
    <TableRow>
      <TableRow.LeftCell>
        <ExplainedLabel label={props.leftPrimaryLabel} onPress={explain ?? props.onExplain} />
      </TableRow.LeftCell>
      <TableRow.RightCell onPress={props.rightPrimaryLabelOnPress}>
        <TableRow.PrimaryText
          skeleton={isLoading}
          skeletonWidth={68}
          tone={props.rightPrimaryLabelTone}
        >
          {props.rightPrimaryLabel || '-'}
        </TableRow.PrimaryText>
        {props.rightSecondaryLabel !== undefined && (
          <Layout align="center" gap={1} horizontal>
            {props.showTrendArrow && <PriceTrendArrow size="xs" tone={secondaryTone} />}
            <TableRow.SecondaryText
              flexShrink={1}
              skeleton={isLoading}
              skeletonWidth={132}
              textAlign="right"
              tone={secondaryTone}
            >
              {props.rightSecondaryLabel}
            </TableRow.SecondaryText>
          </Layout>
        )}
      </TableRow.RightCell>
    </TableRow>
  );
});
