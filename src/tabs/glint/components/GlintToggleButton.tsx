/*
 * Renders the button that unfolds and folds a list, and keeps the reader's place inside a
 * FlashList. Unfolding stores the scroll offset and calls `onToggle` at once. Folding first
 * scrolls back to that offset and calls `onToggle` when a short timer ends.
 */
import { Text, type TextProps, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useFlashListContext } from '@shopify/flash-list';
import { memo, useEffect, useRef } from 'react';
import { useTranslation } from '../texts';

const SCROLL_BACK_MS = 150;

interface GlintToggleButtonProps extends TextProps {
  collapsed: boolean;
  hiddenCount: number;
  onToggle: () => void;
}

/** Before the list shrinks, it takes the reader back to where they expanded it. */
export const GlintToggleButton = memo(function GlintToggleButton({
  collapsed,
  hiddenCount,
  onToggle,
  ...textProps
}: GlintToggleButtonProps) {
  const { t } = useTranslation();
  const listContext = useFlashListContext();
  // A ref, since a change of it needs no render. It is undefined until this instance has unfolded
  // a list.
  const expandedAt = useRef<number>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, a button that unmounts during the wait would still call `onToggle`.
  useEffect(() => () => clearTimeout(timer.current), []);

  function toggle() {
    const list = listContext?.getRef();
    if (collapsed) expandedAt.current = list?.getAbsoluteLastScrollOffset();
    // Compared with undefined because 0 is a valid offset, that of a list unfolded at its very
    // top. With no list or no stored offset there is nowhere to scroll, so it folds immediately.
    if (collapsed || !list || expandedAt.current === undefined) return onToggle();
    list.scrollToOffset({ offset: expandedAt.current, animated: true });
    // A second press during the wait restarts it, so the list is toggled once and not folded and
    // unfolded again.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      expandedAt.current = undefined;
      onToggle();
    }, SCROLL_BACK_MS);
  }

  return (
    <Touchable
      accessibilityRole="button"
      aria-expanded={!collapsed}
      onPress={toggle}
      spacingVertical={4}
    >
      <Text textAlign="center" tone="neutral" type="body3" {...textProps}>
        {collapsed ? t('GLINT.SHOW_MORE', { count: hiddenCount }) : t('GLINT.COLLAPSE')}
      </Text>
    </Touchable>
  );
});
