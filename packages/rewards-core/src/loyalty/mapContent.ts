import type {
  LoyaltyBoostAction,
  LoyaltyBoostContent,
  LoyaltyContent,
  LoyaltyFtueContent,
  LoyaltyInfoCardContent,
  VipVariant,
} from './content';

export interface LoyaltyFtueTexts {
  postLaunch: { title: string; description: string; bullets: readonly string[] };
  preLaunch: {
    title: string;
    titleWithCountdown: string;
    description: string;
    descriptionWithCountdown: string;
  };
}

/** Here an empty text for VIP customers means the usual one. */
const textFor = (isVip: boolean, text: VipVariant<string>): string =>
  (isVip && text.vip) || text.default;

export function mapFtueData({
  ftue: { postLaunch, preLaunch },
  isVip = false,
}: {
  ftue: LoyaltyFtueContent;
  isVip?: boolean;
}): LoyaltyFtueTexts {
  return {
    postLaunch: {
      title: textFor(isVip, postLaunch.title),
      description: textFor(isVip, postLaunch.description),
      bullets: (isVip && postLaunch.bulletsVip) || postLaunch.bullets,
    },
    preLaunch: {
      title: textFor(isVip, preLaunch.title.default),
      titleWithCountdown: textFor(isVip, preLaunch.title.withCountdown),
      description: textFor(isVip, preLaunch.description.default),
      descriptionWithCountdown: textFor(isVip, preLaunch.description.withCountdown),
    },
  };
}

export type LoyaltyTarget = 'web' | 'mobile';

export interface LoyaltyBoost
  extends Pick<LoyaltyBoostContent, 'id' | 'type' | 'title' | 'subtitle' | 'description'> {
  action?: LoyaltyBoostAction;
}

const isIn = (userCountry: string | undefined, entry: string): boolean =>
  userCountry === entry || (!entry.includes(':') && Boolean(userCountry?.startsWith(`${entry}:`)));

/** Nothing where the boost isn't offered. */
export function mapLoyaltyBoost({
  target,
  boost,
  userCountry,
}: {
  target: LoyaltyTarget | undefined;
  boost: LoyaltyBoostContent;
  userCountry: string | undefined;
}): LoyaltyBoost | undefined {
  const { id, type, title, subtitle, description, action, country } = boost;
  const isListed = country?.countries.some((entry) => isIn(userCountry, entry)) ?? false;
  if (country?.filterType === 'include' && !isListed) return undefined;
  if (country?.filterType === 'exclude' && isListed) return undefined;
  const ownAction = target === 'web' ? action?.web : action?.mobile;
  return { id, type, title, subtitle, description, action: ownAction };
}

export interface LoyaltyInfoCardData {
  /** The texts may hold placeholders. */
  title: string;
  description: string;
  dismissible: boolean;
}

const INFO_CARDS = ['boostsInfo', 'levelsInfo', 'leaderboardInfo'] as const;

export type LoyaltyInfoCards = Partial<Record<(typeof INFO_CARDS)[number], LoyaltyInfoCardData>>;

/** Here an empty text for VIP customers is meant. */
const valueFor = <Value>(isVip: boolean, value: VipVariant<Value>): Value =>
  isVip ? (value.vip ?? value.default) : value.default;

function mapInfoCard(isVip: boolean, card: LoyaltyInfoCardContent | undefined) {
  if (!card || !valueFor(isVip, card.visible)) return undefined;
  return {
    title: valueFor(isVip, card.title),
    description: valueFor(isVip, card.description),
    dismissible: valueFor(isVip, card.dismissible),
  };
}

export const mapInfoCards = ({
  cmsData,
  isVip = false,
}: {
  cmsData: LoyaltyContent;
  isVip?: boolean;
}): LoyaltyInfoCards =>
  Object.fromEntries(INFO_CARDS.map((name) => [name, mapInfoCard(isVip, cmsData[name])]));
