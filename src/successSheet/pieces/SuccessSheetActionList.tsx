import { iconByName } from '@frontend/design-system-icons';
import { Card, Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { SuccessSheetActionDescription, SuccessSheetActionTitle } from './textPieces';

/** A next step. */
export interface SuccessSheetAction {
  id?: string;
  /** A name from the icon set. */
  iconKey?: string;
  /** Takes the place of `iconKey`. */
  icon?: ReactNode;
  title: string;
  description?: ReactNode;
  onPress?: () => void;
  showNavigationHint?: boolean;
}

const SHRINKING = { flex: 1, minWidth: 0 };

export function SuccessSheetActionItem({
  iconKey,
  icon,
  title,
  description,
  onPress,
  showNavigationHint = Boolean(onPress),
}: SuccessSheetAction) {
  const named = iconKey && iconByName(iconKey);
  return (
    <ListItem
      icon={icon ?? (named && <ListItem.CircleIcon icon={named} tone="brand" />)}
      onPress={onPress && (() => onPress())}
      showNavigationHint={showNavigationHint}
      spacingHorizontal={5}
    >
      <Layout gap={1} style={SHRINKING}>
        <SuccessSheetActionTitle>{title}</SuccessSheetActionTitle>
        {typeof description === 'string' ? (
          <SuccessSheetActionDescription>{description}</SuccessSheetActionDescription>
        ) : (
          description
        )}
      </Layout>
    </ListItem>
  );
}

export const SuccessSheetActionList = ({ actions }: { actions: readonly SuccessSheetAction[] }) =>
  actions.length > 0 && (
    <Card paddingSize="none">
      {actions.map((action) => (
        <SuccessSheetActionItem key={action.title} {...action} />
      ))}
    </Card>
  );
