/*
 * Draws a reward as a tile of fixed size: picture and optional badge on top, then the heading,
 * then the status. The size doesn't follow the content, so the heading is cut after two lines to
 * leave room for the status. Picture and status both get the remaining props as `rest`.
 */
import { Foundation, isPro } from '@frontend/design-system-core';
import { Badge, Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import { CardPicture, type CardPictureProps } from './CardPicture';
import { CardStatus, type CardStatusProps } from './CardStatus';

export interface RewardsHubCarouselCardProps extends CardPictureProps, CardStatusProps {
  heading: string;
  badgeText?: string;
  onPress?: () => void;
}

/** A tile in the row of completed rewards. */
export const RewardsHubCarouselCard = ({
  heading,
  badgeText,
  onPress,
  ...rest
}: RewardsHubCarouselCardProps) => (
  <View style={styles.tile}>
    <Card fullHeight onPress={onPress} paddingSize="none">
      <Layout flex gap={2} spacing={4}>
        <Layout align="start" horizontal justify="between">
          <CardPicture {...rest} size={28} />
          {badgeText && <Badge emphasis="low" size="sm" text={badgeText} tone="neutral" />}
        </Layout>
        <Text ellipsizeMode="tail" numberOfLines={2} type={isPro ? 'body1' : 'label1'}>
          {heading}
        </Text>
        <CardStatus {...rest} size="md" />
      </Layout>
    </Card>
  </View>
);

/**
 * The gap belongs to the tile and not to the row, so the last tile has it as well. `marginEnd`
 * follows the reading direction.
 */
const styles = StyleSheet.create({
  tile: { width: 156, height: 140, marginEnd: Foundation.spacing[3] },
});
