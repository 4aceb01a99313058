import { useAppDimensions } from '@frontend/design-system-core';
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { toBreakable } from '@frontend/formatting-core';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

interface QuickAccessCardProps {
  icon: ReactNode;
  label?: string;
  value: string;
  subtitle?: string;
  /** Without it the card only tells. */
  onPress: (() => void) | undefined;
  isLoading?: boolean;
}

/** Below this width, a label beside the icon would be cut short. */
const ROOMY_WIDTH = 375;

/** Two to a row; one that is left over takes the whole of it. */
export function QuickAccessCard({
  icon,
  label,
  value,
  subtitle,
  onPress,
  isLoading,
}: QuickAccessCardProps) {
  const isRoomy = useAppDimensions().width >= ROOMY_WIDTH;
  const line = { numberOfLines: 1, skeleton: isLoading, skeletonWidth: 64 };
  const caption = (text: string | undefined) =>
    text && (
      <Text {...line} tone="neutral" type="body3">
        {text}
      </Text>
    );
  return (
    <Layout style={styles.cell}>
      <Card onPress={isLoading ? undefined : onPress} paddingSize="none">
        <Layout
          align={isRoomy ? 'center' : 'start'}
          gap={3}
          horizontal={isRoomy}
          spacingHorizontal={4}
          spacingVertical={4}
        >
          {icon}
          <Layout flex={isRoomy}>
            {caption(label)}
            <Text {...line} numberOfLines={2} type="label2">
              {toBreakable(value)}
            </Text>
            {caption(subtitle)}
          </Layout>
        </Layout>
      </Card>
    </Layout>
  );
}

const styles = StyleSheet.create({ cell: { flexBasis: '40%', flexGrow: 1, minWidth: 0 } });
