/*
 * Turns a condition of a plan into the right kind of line. The list looks the type up in LINES,
 * and the component found there picks title, body, icon and volume to suit that type. What is
 * worked out alike for all types, such as completion, reward and target platform, comes from
 * useShared, which also binds the press handler to a key. Every component here ends in
 * RefereeRequirementsLine, which does the drawing.
 */
import { isPay } from '@frontend/design-system-core';
import { ArrowDown, Coins, InfoCircle, Trade, User } from '@frontend/design-system-icons';
import {
  type IncentiveCondition,
  type ReferralPlanType,
  useRewardAmountFormatted,
} from '@frontend/rewards-core';
import type { ComponentType } from 'react';
import { getTargetPlatform } from './getTargetPlatform';
import { type LinePlace, RefereeRequirementsLine } from './RefereeRequirementsLine';
import { useTranslation } from './texts';

/**
 * Tells the owner of onPress which action was asked for. Keys are coarser than condition types:
 * trade, instantTrade and equityTrade all report trade.
 */
export type RequirementKey = 'bixoTransfer' | 'fund' | 'futuresTrade' | 'trade' | 'verify';

/**
 * Either several rewarded conditions or the type incentive makes unfinished lines show their icon
 * instead of a number.
 */
export interface RequirementPlan {
  type: ReferralPlanType | 'incentive';
  hasMultipleConditionsWithReward?: boolean;
  /** Nothing can be done for it any more. */
  isOver?: boolean;
}

/**
 * The place is passed through untouched, while onPress takes a key here and is wrapped into a
 * handler without arguments for the card.
 */
export interface RequirementLineProps extends LinePlace {
  condition: IncentiveCondition;
  plan: RequirementPlan;
  onPress?: (key: RequirementKey) => void;
}

/** What every line hands on as it is. */
const useShared = (
  { condition, plan, onPress, ...place }: RequirementLineProps,
  key?: RequirementKey,
) => ({
  ...place,
  completed: condition.isCompleted,
  reward: condition.reward,
  enforceIcons: plan.hasMultipleConditionsWithReward || plan.type === 'incentive',
  targetPlatform: getTargetPlatform(condition),
  onPress: onPress && key && (() => onPress(key)),
});

export function RefereeRequirementsLineBixoTransfer(props: RequirementLineProps) {
  const { t } = useTranslation();
  // A missing count stands for one transfer. The number is made a string before it goes into the
  // text.
  const times = `${props.condition.bixoTransfer?.count ?? 1}`;
  return (
    <RefereeRequirementsLine
      {...useShared(props, 'bixoTransfer')}
      body={
        isPay ? t('refereeScreen.requirements.bullets.bixoTransfer.body', { times }) : undefined
      }
      icon={Coins}
      title={t('refereeScreen.requirements.bullets.bixoTransfer.title')}
    />
  );
}

export function RefereeRequirementsLineTrade(props: RequirementLineProps) {
  const { t } = useTranslation();
  const { condition, plan } = props;
  // The same component serves trade and instantTrade, whose volumes lie in different fields;
  // reading the wrong one would lose both the amount and the progress.
  const volume = condition.type === 'trade' ? condition.trade : condition.instantTrade;
  const tradeValue = useRewardAmountFormatted(volume?.asset, volume?.amount ?? 0);
  // A tokenized plan gets a title with the value in it and no body. For others the title is fixed,
  // and an amount that is missing or 0 selects the body without a value.
  const texts =
    plan.type === 'tokenized'
      ? {
          title: t('refereeScreen.requirements.bullets.tradeEquity.experiment.revamp', {
            tradeValue,
          }),
        }
      : {
          title: t('refereeScreen.conditions.buyCrypto.title'),
          body: volume?.amount
            ? t('refereeScreen.conditions.buyCrypto.body', { tradeValue })
            : t('refereeScreen.conditions.buyCrypto.body.empty'),
        };
  return (
    <RefereeRequirementsLine
      {...useShared(props, 'trade')}
      {...texts}
      icon={Coins}
      volume={volume}
    />
  );
}

function RefereeRequirementsLineEquityTrade(props: RequirementLineProps) {
  const { t } = useTranslation();
  const volume = props.condition.equityTrade;
  const tradeValue = useRewardAmountFormatted(volume?.asset, volume?.amount ?? 0);
  return (
    <RefereeRequirementsLine
      {...useShared(props, 'trade')}
      icon={Coins}
      title={t('refereeScreen.requirements.bullets.tradeEquity.experiment.revamp', { tradeValue })}
      volume={volume}
    />
  );
}

export function RefereeRequirementsLineFuturesTrade(props: RequirementLineProps) {
  const { t } = useTranslation();
  // Without a volume the formatting hook still runs, with an amount of 0, and the body switches to
  // the variant that names no value.
  const volume = props.condition.futuresTrade;
  const tradeValue = useRewardAmountFormatted(volume?.asset, volume?.amount ?? 0);
  return (
    <RefereeRequirementsLine
      {...useShared(props, 'futuresTrade')}
      body={
        volume?.amount
          ? t('refereeScreen.conditions.tradeFutures.body', { tradeValue })
          : t('refereeScreen.conditions.tradeFutures.body.empty')
      }
      icon={Trade}
      title={t('refereeScreen.conditions.tradeFutures.title')}
      volume={volume}
    />
  );
}

function RefereeRequirementsLineDeposit(props: RequirementLineProps) {
  const { t } = useTranslation();
  const volume = props.condition.deposit;
  const depositValue = useRewardAmountFormatted(volume?.asset, volume?.amount ?? 0);
  return (
    <RefereeRequirementsLine
      {...useShared(props, 'fund')}
      body={t('refereeScreen.conditions.deposit.body', { depositValue })}
      icon={ArrowDown}
      title={t('refereeScreen.conditions.deposit.title')}
      volume={volume}
    />
  );
}

export function RefereeRequirementsLineVerified(props: RequirementLineProps) {
  const { t } = useTranslation();
  // Serves as a key by itself and as the prefix of the two Pay variants, so renaming it means
  // renaming three texts.
  const TEXTS = 'refereeScreen.requirements.bullets.createAccount';
  return (
    <RefereeRequirementsLine
      {...useShared(props, 'verify')}
      body={isPay ? t(`${TEXTS}.body.pay`) : undefined}
      icon={User}
      title={isPay ? t(`${TEXTS}.title.pay`) : t(TEXTS)}
    />
  );
}

/** For a kind of step that is newer than this version of the app. */
export function RefereeRequirementsLineUnknown(props: RequirementLineProps) {
  // No key is passed to useShared, so this line has no press handler and no navigation hint even
  // when the list was given one.
  const { t } = useTranslation();
  return (
    <RefereeRequirementsLine
      {...useShared(props)}
      icon={InfoCircle}
      title={t('refereeScreen.conditions.unknown.title')}
    />
  );
}

/** By the kind of a condition, or of one of its levels. */
export const LINES: Readonly<Record<string, ComponentType<RequirementLineProps>>> = {
  verifyAccount: RefereeRequirementsLineVerified,
  deposit: RefereeRequirementsLineDeposit,
  bixoTransfer: RefereeRequirementsLineBixoTransfer,
  trade: RefereeRequirementsLineTrade,
  instantTrade: RefereeRequirementsLineTrade,
  marginTrade: RefereeRequirementsLineUnknown,
  futuresTrade: RefereeRequirementsLineFuturesTrade,
  equityTrade: RefereeRequirementsLineEquityTrade,
};
