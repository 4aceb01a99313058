/*
 * Wraps a scheduled order's row in a frame that can be pressed and swiped. The error type worked
 * out from the action picks one mark, and that mark decides both the tint behind the row and the
 * icon at its end. Without a mark the row stays plain.
 */
import type { SanitizedScheduledAction } from '@frontend/cts-core';
import { Foundation, useTextColor, withOpacity } from '@frontend/design-system-core';
import { Warning, WarningCircle } from '@frontend/design-system-icons';
import { Layout, ListItem, type ListItemProps } from '@frontend/design-system-ui-kit-mobile';
import { SwipeToDelete } from '../../../../components/SwipeToDelete';
import { useTranslation } from '../texts';
import { useScheduledOrderError } from '../useScheduledOrderError';

/**
 * Keyed by the `errorType` of `useScheduledOrderError`. With `balanceMissing`, for instance, an
 * active order gets 'warning' and a paused one 'error'.
 */
const MARKS = {
  warning: { Icon: Warning, tone: 'warning' },
  error: { Icon: WarningCircle, tone: 'negative' },
} as const;

const TINT = 0.08;

interface ErrorActionItemProps
  extends Pick<ListItemProps, 'children' | 'icon' | 'verticalPaddingSize'> {
  action: SanitizedScheduledAction;
  disabledSwipe?: boolean;
  onSwipe: () => void;
  onPress: () => void;
}

/** The frame of a scheduled order's row, which stands out while the order is in trouble. */
export function ErrorActionItem({
  action,
  children,
  disabledSwipe = false,
  onSwipe,
  onPress,
  icon,
  verticalPaddingSize = 'lg',
}: ErrorActionItemProps) {
  const { t } = useTranslation();
  const { errorType } = useScheduledOrderError(action);
  const mark = errorType && MARKS[errorType];
  // A hook can't be skipped, so an order without a mark asks for the neutral colour, which the
  // background below then leaves unused.
  const color = useTextColor({ tone: mark?.tone ?? 'neutral' });
  return (
    <SwipeToDelete enabled={!disabledSwipe} onDelete={onSwipe} onPress={onPress}>
      <Layout
        backgroundColor={mark && withOpacity(color, TINT)}
        style={{ borderRadius: Foundation.borderRadius[5] }}
      >
        <ListItem icon={icon} spacingHorizontal={4} verticalPaddingSize={verticalPaddingSize}>
          {children}
          {mark && (
            <Layout accessible aria-label={t('ORDERS.NEEDS_ATTENTION')} role="img">
              <mark.Icon size="md" tone={mark.tone} />
            </Layout>
          )}
        </ListItem>
      </Layout>
    </SwipeToDelete>
  );
}
