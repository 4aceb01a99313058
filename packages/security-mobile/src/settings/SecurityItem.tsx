/*
 * Supplies the rows and sections from which the security screens are built. `SecurityItem` is a
 * row that navigates, `SecurityManageTfaItem` a row that carries an action of its own, and
 * `SecuritySection` puts a title over a group of rows. The skeleton loader uses the same row
 * container as a real section, so the paddings match when the data arrives.
 */
import { Passkey } from '@frontend/design-system-icons';
import {
  Badge,
  type BadgeTone,
  type CircleIconProps,
  Container,
  Layout,
  ListItem,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';

type Icon = CircleIconProps['icon'];

interface SecurityItemProps {
  onPress?: () => void;
  icon?: Icon;
  /**
   * Used only when `icon` is absent, and drawn as given: it gets no skeleton while loading.
   */
  iconRaw?: ReactNode;
  text: string;
  badge?: { text?: string; tone: BadgeTone };
  isLoading?: boolean;
}

/**
 * While loading, the badge is held back even if its text is known, so no provisional status shows.
 * A badge with an empty or missing text isn't drawn either.
 */
export const SecurityItem = ({
  onPress,
  icon,
  iconRaw,
  text,
  badge,
  isLoading,
}: SecurityItemProps) => (
  <ListItem
    icon={icon ? <ListItem.CircleIcon icon={icon} skeleton={isLoading} tone="neutral" /> : iconRaw}
    onPress={onPress}
    showNavigationHint
  >
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel skeleton={isLoading} wrap>
        {text}
      </ListItem.LeftPrimaryLabel>
    </ListItem.Left>
    {!isLoading && badge?.text ? (
      <ListItem.Right>
        <Badge size="sm" text={badge.text} tone={badge.tone} />
      </ListItem.Right>
    ) : null}
  </ListItem>
);

interface SecurityManageTfaItemProps {
  icon: Icon;
  title: string;
  text?: string;
  actionIconButton?: ReactNode;
}

/** One configured method. */
export const SecurityManageTfaItem = ({
  icon,
  title,
  text,
  actionIconButton,
}: SecurityManageTfaItemProps) => (
  <ListItem icon={<ListItem.CircleIcon icon={icon} tone="neutral" />}>
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel>{title}</ListItem.LeftPrimaryLabel>
      {text ? <ListItem.SecondaryLabel>{text}</ListItem.SecondaryLabel> : null}
    </ListItem.Left>
    {actionIconButton && <ListItem.Right>{actionIconButton}</ListItem.Right>}
  </ListItem>
);

const Rows = ({ children }: { children: ReactNode }) => (
  <Container horizontalPaddingSize="md" verticalPaddingSize="none">
    {children}
  </Container>
);

export const SecuritySection = ({ title, children }: { title?: string; children: ReactNode }) => (
  <Layout gap={3}>
    {title && (
      <Text accessibilityRole="header" tone="neutral" type="body3">
        {title}
      </Text>
    )}
    <Rows>{children}</Rows>
  </Layout>
);

/**
 * Spreading `keys()` gives real indexes, 3 becoming [0, 1, 2], whereas mapping over `Array(3)`
 * directly would skip its holes and draw nothing.
 */
export const SecuritySectionSkeletonLoader = ({ numberOfItems = 1 }) => (
  <Layout gap={3} testID="securitySectionSkeletonLoader">
    <Text skeleton skeletonWidth={120} type="body3" />
    <Rows>
      {[...Array(numberOfItems).keys()].map((place) => (
        <ListItem key={place} icon={<ListItem.CircleIcon icon={Passkey} skeleton />}>
          <ListItem.Left>
            <ListItem.LeftPrimaryLabel skeleton />
          </ListItem.Left>
          <ListItem.Right>
            <Badge size="sm" skeleton skeletonWidth={64} text="" />
          </ListItem.Right>
        </ListItem>
      ))}
    </Rows>
  </Layout>
);
