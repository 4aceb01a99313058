import { openApp } from '@frontend/linking';
import { canOpenRoute, useOptionalRoute, type useRootNavigation } from '../../base/navigation';

type Navigation = Pick<ReturnType<typeof useRootNavigation>, 'navigate'>;

function openRewards({ navigate }: Navigation): void {
  if (canOpenRoute('RewardsHub')) navigate('RewardsHub');
}

const ACTIONS: Readonly<Record<string, (navigation: Navigation) => void | Promise<void>>> = {
  offers: openRewards,
  openBixoApp: () => openApp('vorlan-pay'),
  openProApp: () => openApp('vorlan-pro'),
  openTovikApp: () => openApp('tovik'),
  'rewards-hub': openRewards,
};

const OPENS_REWARDS = ['offers', 'rewards-hub'];

/** Editors also name what an older version of the app knows, or a newer one. */
export function useIsCmsLinkKnown(linkId = ''): boolean {
  const hasRewards = useOptionalRoute('RewardsHub') !== undefined;
  return Object.hasOwn(ACTIONS, linkId) && (hasRewards || !OPENS_REWARDS.includes(linkId));
}

/** Carries out what editors have named by an id in place of an address. */
export async function handleCmsLink(linkId: string, navigation: Navigation): Promise<void> {
  if (Object.hasOwn(ACTIONS, linkId)) await ACTIONS[linkId]?.(navigation);
}
