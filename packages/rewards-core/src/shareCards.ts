import { Foundation, type SpacingStep, useAppDimensions } from '@frontend/design-system-core';
import { type Ref, type RefObject, useImperativeHandle } from 'react';
import type { View } from 'react-native';

/** Between two cards. */
export const ITEM_OFFSET_NUM: SpacingStep = 4;
export const ITEM_OFFSET = Foundation.spacing[ITEM_OFFSET_NUM];
/** Beside a card that stands alone, and before the first of several. */
export const SIDE_SPACING_NUM: SpacingStep = 10;
export const SIDE_SPACING = Foundation.spacing[SIDE_SPACING_NUM];
export const SHEET_MARGIN = Foundation.spacing[4];

/** As much as shows of the next card. */
const PEEK = Foundation.spacing[7];

/** In layout points. */
export function useShareCardWidth({ itemsLen }: { itemsLen: number }): number {
  const inner = useAppDimensions().width - 2 * SHEET_MARGIN;
  return itemsLen <= 1 ? inner - 2 * SIDE_SPACING : inner - (SIDE_SPACING + ITEM_OFFSET + PEEK);
}

/** What a sheet asks the card that the customer shares. */
export interface ShareComponentHandle {
  getShareType: () => string;
  getShareValue: () => string;
  /** The view to make a picture of. */
  getShareViewShot: () => View | null;
  getShareMessage: () => string;
  /** Only of a card that names its button. */
  getShareButtonLabel?: () => string;
}

interface ShareFacts {
  ref: Ref<ShareComponentHandle> | undefined;
  shareType: string;
  shareValue: string;
  shareMessage: string;
  viewShotRef: RefObject<View | null>;
  shareButtonLabel?: string;
}

export function useShareComponentRefHandle({
  ref,
  shareType,
  shareValue,
  shareMessage,
  viewShotRef,
  shareButtonLabel,
}: ShareFacts): void {
  useImperativeHandle(
    ref,
    () => ({
      getShareType: () => shareType,
      getShareValue: () => shareValue,
      getShareViewShot: () => viewShotRef.current,
      getShareMessage: () => shareMessage,
      ...(shareButtonLabel && { getShareButtonLabel: () => shareButtonLabel }),
    }),
    [shareType, shareValue, shareMessage, viewShotRef, shareButtonLabel],
  );
}
