/*
 * Joins a customer's loyalty status with the texts that editors write, and gives objects ready to
 * show. Levels and benefits are looked up in the content by id, and one that isn't found there is
 * left out, so the content decides what can appear. Each level maps its own benefits along the way
 * and drops the undescribed ones without being dropped itself.
 */
import type {
  LoyaltyStatusActivity,
  LoyaltyStatusBenefit,
  LoyaltyStatusLevel,
} from '@frontend/zweb-internal-handlers';
import type { LoyaltyContent } from './content';

export interface LoyaltyBenefit {
  id: string;
  /** May hold placeholders, which `meta` fills. */
  label: string;
  enabled: boolean;
  /** The multiplier is empty unless the benefit boosts points. */
  meta: { multiplier: number | string };
}

export interface LoyaltyLevel {
  id: string;
  /** Its place on the ladder, from 0. */
  index: number;
  name: string;
  requirements: { points: number };
  benefits: readonly LoyaltyBenefit[];
}

export interface LoyaltyActivityEntry {
  startsOn: Date;
  endsOn: Date;
  totalPoints: number;
  weeklyPoints: number;
}

/** Nothing for a benefit that editors haven't described. */
export function mapBenefit({
  benefit: { benefit, available = false },
  cmsData,
}: {
  benefit: LoyaltyStatusBenefit;
  cmsData: LoyaltyContent | undefined;
}): LoyaltyBenefit | undefined {
  // The key goes before the type, so two benefits of the same type can have texts of their own.
  const content = cmsData?.benefits.find(({ id }) => id === (benefit.key ?? benefit.type));
  if (!content) return undefined;
  const multiplier = benefit.type === 'pointBoost' ? (benefit.multiplier ?? '') : '';
  return {
    id: content.id,
    label: content.description,
    enabled: available,
    meta: { multiplier },
  };
}

/** Nothing for a level that editors haven't named. */
export function mapLoyaltyLevel({
  level,
  cmsData,
  index,
}: {
  level: LoyaltyStatusLevel | undefined;
  cmsData: LoyaltyContent | undefined;
  index: number;
}): LoyaltyLevel | undefined {
  // The status's `name` is matched with the content's `id`, and stays the `id` of the result; the
  // `name` to show is the editors'.
  const content = cmsData?.levels.find(({ id }) => id === level?.name);
  if (!level || !content) return undefined;
  return {
    id: level.name,
    index,
    name: content.name,
    requirements: { points: Number(level.requiredPoints) },
    benefits: (level.benefits ?? []).flatMap((benefit) => mapBenefit({ benefit, cmsData }) ?? []),
  };
}

export const mapLoyaltyActivityHistory = (entry: LoyaltyStatusActivity): LoyaltyActivityEntry => ({
  startsOn: new Date(entry.startsOn),
  endsOn: new Date(entry.endsOn),
  totalPoints: Number(entry.totalPoints),
  weeklyPoints: Number(entry.weeklyPoints),
});
