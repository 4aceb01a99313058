/*
 * Lists the levels from first to last, joined by a vertical line that is coloured as far as the
 * customer has come. `LevelsList` works out the status of every level from the customer's
 * standing, and `LevelRow` turns that status into icon, tone and line colours. If a VIP level is
 * among them, a banner for it closes the list.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import { CheckSmall, Lock, Zuvazudivir as LoyaltyPoints } from '@frontend/design-system-icons';
import { CircleIcon, Container, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedInteger } from '@frontend/formatting-core';
import type { LoyaltyLevel, LoyaltyReleasePlan } from '@frontend/rewards-core';
import { View } from 'react-native';
import { LoyaltyGradientText } from '../components/LoyaltyGradientText';
import { useTranslation } from '../texts';
import { findVipLevel, getLevelStatus, type LevelStatus } from './levelStatus';
import { UnlockVipBanner } from './UnlockVipBanner';

/**
 * Keyed by `LevelStatus`, which also names the status texts; a new status needs an entry here and,
 * if it counts as reached, a translation.
 */
const LOOKS = {
  completed: { icon: CheckSmall, tone: 'positive' },
  active: { icon: LoyaltyPoints, tone: 'brand' },
  inactive: { icon: Lock, tone: 'neutral' },
} as const;

/** A piece of the line that joins the levels. */
const Line = ({ isHidden, isDone }: { isHidden: boolean; isDone: boolean }) => {
  const theme = useTheme();
  const color = isDone
    ? readColor('TYPE&ICONS', theme, 'positive')
    : readColor('container', theme, 'border');
  // A hidden piece is transparent rather than absent, because it still takes its share of the
  // height and keeps the icon in the middle.
  return <View style={{ flex: 1, width: 2, backgroundColor: isHidden ? 'transparent' : color }} />;
};

interface LevelRowProps {
  level: LoyaltyLevel;
  isFirst: boolean;
  isLast: boolean;
  status: LevelStatus;
}

export function LevelRow({ level, isFirst, isLast, status }: LevelRowProps) {
  const { t } = useTranslation();
  const points = useFormattedInteger(level.requirements.points);
  // Covers both `completed` and `active`. The piece above the icon follows this, the one below
  // only `completed`, so for an active level the colour stops at its icon and the next row starts
  // in the border colour.
  const isReached = status !== 'inactive';
  return (
    <Layout gap={4} horizontal>
      <Layout align="center">
        <Line isDone={isReached} isHidden={isFirst} />
        <CircleIcon {...LOOKS[status]} emphasis="low" size="sm" />
        <Line isDone={status === 'completed'} isHidden={isLast} />
      </Layout>
      <Layout align="start" flex spacingVertical={4}>
        {isReached ? (
          <LoyaltyGradientText level={level.id} type="label1">
            {level.name}
          </LoyaltyGradientText>
        ) : (
          <Text tone="neutral" type="label1">
            {level.name}
          </Text>
        )}
        <Text tone="neutral" type="body3">
          {t('loyalty.levels.points', { points })}
        </Text>
      </Layout>
      {isReached && (
        <Text alignSelf="center" tone={LOOKS[status].tone} type="label3">
          {t(`loyalty.levels.status.${status}`)}
        </Text>
      )}
    </Layout>
  );
}

interface LevelsListProps {
  availableLevels: readonly LoyaltyLevel[];
  currentLevel?: LoyaltyLevel;
  releasePlan?: LoyaltyReleasePlan;
  isVip: boolean;
}

/**
 * The levels have to come in rising order with index 0 first, since the ends of the line are found
 * by index and rows are drawn in the order given.
 */
export function LevelsList({ availableLevels, ...standing }: LevelsListProps) {
  const { currentLevel, releasePlan, isVip } = standing;
  const vipLevel = findVipLevel(availableLevels);
  // Undefined only for an empty list, where no row is drawn to compare with it.
  const lastIndex = availableLevels.at(-1)?.index;
  return (
    <Container paddingSize="md">
      {availableLevels.map((level) => (
        <LevelRow
          isFirst={level.index === 0}
          isLast={level.index === lastIndex}
          key={level.id}
          level={level}
          status={getLevelStatus(level, { currentLevel, releasePlan, isVip })}
        />
      ))}
      {vipLevel && (
        <UnlockVipBanner isVipActive={isVip && currentLevel?.id === vipLevel.id} level={vipLevel} />
      )}
    </Container>
  );
}
