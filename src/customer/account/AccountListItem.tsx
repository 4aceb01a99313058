/*
 * Draws a row with an icon in a circle and a label, to which a second line, an unread dot and an
 * element on the right can be added. Props that the component doesn't take out itself, such as
 * onPress and showNavigationHint, go to ListItem as they are. It holds no state, so what a row
 * shows is up to the menu that builds it.
 */
import { type IconComponent, type Tone, useTextColor } from '@frontend/design-system-core';
import { Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface AccountListItemProps {
  label: string;
  secondaryLabel?: string;
  /**
   * Draws the second line as a skeleton even without a secondaryLabel, so the row can keep the
   * place while the text is being fetched.
   */
  secondaryLabelSkeleton?: boolean;
  icon: IconComponent;
  iconTone?: Tone;
  showNavigationHint?: boolean;
  /** Say in words, too, what is new. */
  showUnreadDot?: boolean;
  onPress?: () => void;
  rightElement?: ReactNode;
}

function UnreadDot() {
  const backgroundColor = useTextColor({ tone: 'negative' });
  return <View style={[styles.dot, { backgroundColor }]} testID="UnreadDot" />;
}

/** A row of the account's menus. */
export function AccountListItem({
  label,
  secondaryLabel,
  secondaryLabelSkeleton = false,
  icon,
  iconTone = 'neutral',
  showUnreadDot = false,
  rightElement,
  ...row
}: AccountListItemProps) {
  // Used in two places below: beside the dot in a horizontal layout, or alone.
  const name = <ListItem.LeftPrimaryLabel wrap>{label}</ListItem.LeftPrimaryLabel>;
  return (
    <ListItem {...row} icon={<ListItem.CircleIcon icon={icon} tone={iconTone} />}>
      <ListItem.Left>
        {showUnreadDot ? (
          <Layout align="center" gap={3} horizontal>
            {name}
            <UnreadDot />
          </Layout>
        ) : (
          name
        )}
        {(secondaryLabel || secondaryLabelSkeleton) && (
          <ListItem.SecondaryLabel skeleton={secondaryLabelSkeleton} skeletonWidth={100} wrap>
            {secondaryLabel}
          </ListItem.SecondaryLabel>
        )}
      </ListItem.Left>
      {rightElement && <ListItem.Right>{rightElement}</ListItem.Right>}
    </ListItem>
  );
}

/**
 * A radius of half the side, 4 of 8, turns the square into a circle.
 */
const styles = StyleSheet.create({ dot: { width: 8, height: 8, borderRadius: 4 } });
