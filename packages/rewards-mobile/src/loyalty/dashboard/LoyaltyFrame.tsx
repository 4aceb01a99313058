import type { ReactNode } from 'react';
import { View } from 'react-native';
import { RewardsScreen } from '../../components';

interface LoyaltyFrameProps {
  header: ReactNode;
  footer?: ReactNode;
  bottomPadding?: boolean;
  children: ReactNode;
  testID?: string;
}

/**
 * The header's picture is larger than the header. A screen lays its header over the content, which
 * the picture would cover, so here it is the first part of the content.
 */
export const LoyaltyFrame = ({ header, children, ...screen }: LoyaltyFrameProps) => (
  <RewardsScreen {...screen} hasSafeArea={false}>
    <View>{header}</View>
    <View style={{ flex: 1 }}>{children}</View>
  </RewardsScreen>
);
