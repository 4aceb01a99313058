/*
 * Draws a three-dot button that opens a menu, and runs the action of the item chosen there.
 */
import { DotsHorizontal } from '@frontend/design-system-icons';
import {
  ContextMenuButtonNew,
  IconButton,
  type IconButtonProps,
} from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';

/**
 * The icon and the press are set by the menu, so callers can't pass them.
 */
interface OverflowMenuProps extends Omit<IconButtonProps, 'icon' | 'onPress'> {
  items: readonly { id: string; label: string; action: () => void }[];
}

export function OverflowMenu({
  items,
  testID,
  tone = 'neutral',
  emphasis = 'medium',
  ...button
}: OverflowMenuProps) {
  const { t } = useTranslation();
  // The menu reports an id, which is looked up in the items; an unknown one does nothing, and of
  // two equal ones the first runs.
  return (
    <ContextMenuButtonNew
      items={items}
      onChange={(chosen: string) => items.find(({ id }) => id === chosen)?.action()}
      testID={testID}
    >
      {({ onPressDropdown }) => (
        <IconButton
          {...button}
          accessibilityLabel={t('FUNDING.MORE_OPTIONS')}
          emphasis={emphasis}
          icon={DotsHorizontal}
          onPress={onPressDropdown}
          tone={tone}
        />
      )}
    </ContextMenuButtonNew>
  );
}
