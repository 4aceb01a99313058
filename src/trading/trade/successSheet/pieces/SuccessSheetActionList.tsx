/*
 * Draws the next steps of a success sheet as rows of one card. The list turns each step's icon, or
 * the name of one, into a finished element and hands the row that element without the name. A row
 * used on its own can look its name up itself. Titles and descriptions given as plain strings get
 * the sheet's text styles, while other nodes are drawn as they are and bring their own.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import { iconByName } from '@frontend/design-system-icons';
import { Card, Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SuccessSheetActionDescription, SuccessSheetActionTitle } from './textPieces';

/** A next step. */
export interface SuccessSheetAction {
  id?: string;
  /** A name from the icon set. */
  iconKey?: string;
  /** Takes the place of `iconKey`. */
  icon?: ReactNode;
  title: ReactNode;
  description?: ReactNode;
  onPress?: () => void;
  /**
   * Left undefined, it follows `onPress`: a row that can be pressed shows the hint, another
   * doesn't.
   */
  showNavigationHint?: boolean;
}

const SHRINKING = { flex: 1, minWidth: 0 };
const ICON_SIZE = 20;
/** In line with the first line of the title. */
const LOWERED = { transform: [{ translateY: 3 }] };

interface SuccessSheetActionItemProps extends SuccessSheetAction {
  /** For a row outside a list: it draws the icon of its `iconKey` itself. */
  actionKey?: string;
}

export function SuccessSheetActionItem({
  actionKey,
  iconKey,
  icon,
  title,
  description,
  onPress,
  showNavigationHint = Boolean(onPress),
}: SuccessSheetActionItemProps) {
  // Both keys are needed. The list passes no `actionKey`, so its rows keep the `icon` they are
  // handed. Where a name is found here, it wins over `icon`.
  const OwnIcon = actionKey && iconKey ? iconByName(iconKey) : undefined;
  return (
    <ListItem
      align="start"
      icon={OwnIcon ? <OwnIcon /> : icon}
      onPress={onPress && (() => onPress())}
      showNavigationHint={showNavigationHint}
      spacingHorizontal={5}
    >
      <Layout gap={1} style={SHRINKING}>
        {typeof title === 'string' ? (
          <SuccessSheetActionTitle>{title}</SuccessSheetActionTitle>
        ) : (
          title
        )}
        {typeof description === 'string' ? (
          <SuccessSheetActionDescription>{description}</SuccessSheetActionDescription>
        ) : (
          description
        )}
      </Layout>
    </ListItem>
  );
}

/**
 * `icon` goes first, and only null or undefined falls back to the name. With neither, no lowered
 * wrapper is drawn around nothing.
 */
function toIcon({ icon, iconKey }: SuccessSheetAction, color: string) {
  const Named = iconKey ? iconByName(iconKey) : undefined;
  const drawn = icon ?? (Named && <Named.foundation color={color} size={ICON_SIZE} />);
  return drawn && <View style={LOWERED}>{drawn}</View>;
}

export function SuccessSheetActionList({ actions }: { actions: readonly SuccessSheetAction[] }) {
  // Read before the check for an empty list, since a hook has to run on every render.
  const color = readColor('icon-circle', useTheme(), 'content-low-neutral');
  if (actions.length === 0) return null;
  return (
    <Card paddingSize="none">
      {actions.map(({ iconKey, ...action }, position) => (
        <SuccessSheetActionItem
          {...action}
          icon={toIcon({ ...action, iconKey }, color)}
          // biome-ignore lint/suspicious/noArrayIndexKey: a step keeps its place while its texts change
          key={position}
        />
      ))}
    </Card>
  );
}
