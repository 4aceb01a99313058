/*
 * Draws the level tab of the loyalty programme. One loyalty query feeds both the tab frame, which
 * gets it for refreshing, and QueryState, which is given a skeleton and hands the loaded data to
 * the three parts of the tab. The VIP flag is read separately and passed to the list only.
 */
import { Card, Layout, QueryState } from '@frontend/design-system-ui-kit-mobile';
import { useIsVip } from '@frontend/rewards-core';
import { View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { LoyaltyTabScreen } from '../components/LoyaltyTabScreen';
import { useLoyaltyData } from '../useLoyaltyData';
import { LevelProgressCard } from './LevelProgressCard';
import { LevelsInfoCard } from './LevelsInfoCard';
import { LevelsList } from './LevelsList';

/**
 * The heights double as React keys, so they have to differ from each other. The placeholder fades
 * out over 300 ms when it is unmounted.
 */
export const LoyaltyLevelScreenSkeleton = () => (
  <Animated.View exiting={FadeOut.duration(300)}>
    <Layout gap={3}>
      {[72, 320].map((height) => (
        <Card key={height} skeleton>
          <View style={{ height }} />
        </Card>
      ))}
    </Layout>
  </Animated.View>
);

export function LoyaltyLevelScreen() {
  const loyalty = useLoyaltyData();
  const isVip = useIsVip();
  return (
    <LoyaltyTabScreen refresh={loyalty}>
      <QueryState name="Loyalty levels" query={loyalty} skeleton={<LoyaltyLevelScreenSkeleton />}>
        {(data) => (
          <Layout gap={3}>
            <LevelsInfoCard levelsInfo={data.infoCards.levelsInfo} releasePlan={data.releasePlan} />
            <LevelProgressCard data={data} />
            <LevelsList
              availableLevels={data.levels}
              currentLevel={data.currentLevel}
              isVip={isVip}
              releasePlan={data.releasePlan}
            />
          </Layout>
        )}
      </QueryState>
    </LoyaltyTabScreen>
  );
}
