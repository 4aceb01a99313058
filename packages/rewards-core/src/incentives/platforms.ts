import { type AppSlug, getAppSlug } from '../cms/filters';
import type { IncentiveCondition, IncentiveConditionType } from './conditions';

const EVERY_APP: readonly AppSlug[] = ['consumer', 'pro', 'pay'];
const TRADING_APPS: readonly AppSlug[] = ['consumer', 'pro'];

/** The apps in which a condition can be met. */
const APPS: Readonly<Record<IncentiveConditionType, readonly AppSlug[]>> = {
  verifyAccount: EVERY_APP,
  deposit: EVERY_APP,
  trade: TRADING_APPS,
  tradeLevels: TRADING_APPS,
  futuresTrade: TRADING_APPS,
  futuresTradeLevels: TRADING_APPS,
  instantTrade: ['consumer'],
  instantTradeLevels: ['consumer'],
  equityTrade: ['consumer'],
  marginTrade: ['pro'],
  bixoTransfer: ['pay'],
};

const appsOf = (type: IncentiveConditionType): readonly AppSlug[] => APPS[type] ?? [];
const isOnlyIn = (type: IncentiveConditionType, app: AppSlug) =>
  appsOf(type).length === 1 && appsOf(type)[0] === app;

export const isProOnlyCondition = (type: IncentiveConditionType) => isOnlyIn(type, 'pro');
export const isConsumerOnlyCondition = (type: IncentiveConditionType) => isOnlyIn(type, 'consumer');
export const isBixoOnlyCondition = (type: IncentiveConditionType) => isOnlyIn(type, 'pay');

/** A kind that this version doesn't know is met in none. */
export function isConditionSupportedOnCurrentPlatform(type: IncentiveConditionType): boolean {
  const app = getAppSlug();
  return app !== undefined && appsOf(type).includes(app);
}

type Conditions = readonly Pick<IncentiveCondition, 'type'>[];

// All conditions of a plan have to be met, so one that only an app can meet ties the plan to it.
export const isProOnlyPlan = (conditions: Conditions) =>
  conditions.some(({ type }) => isProOnlyCondition(type));
export const isConsumerOnlyPlan = (conditions: Conditions) =>
  conditions.some(({ type }) => isConsumerOnlyCondition(type));
export const isBixoOnlyPlan = (conditions: Conditions) =>
  conditions.some(({ type }) => isBixoOnlyCondition(type));
export const isPlanSupportedOnCurrentPlatform = (conditions: Conditions) =>
  conditions.every(({ type }) => isConditionSupportedOnCurrentPlatform(type));

export const mapConditionToPlatforms = <Condition extends Pick<IncentiveCondition, 'type'>>(
  condition: Condition,
) => ({
  ...condition,
  isProOnly: isProOnlyCondition(condition.type),
  isConsumerOnly: isConsumerOnlyCondition(condition.type),
  isBixoOnly: isBixoOnlyCondition(condition.type),
  isSupportedOnCurrentPlatform: isConditionSupportedOnCurrentPlatform(condition.type),
});

export const mapPlanToPlatforms = <Plan extends { conditions: Conditions }>(plan: Plan) => ({
  ...plan,
  isProOnly: isProOnlyPlan(plan.conditions),
  isConsumerOnly: isConsumerOnlyPlan(plan.conditions),
  isBixoOnly: isBixoOnlyPlan(plan.conditions),
  isSupportedOnCurrentPlatform: isPlanSupportedOnCurrentPlatform(plan.conditions),
});
