/*
 * The cards that lead to the maker's other apps. Each one fills a `MoreCard` with its texts, icon
 * and way of opening, and is marked as external. `MoreSection` draws them by name and without
 * props, so whatever they need they get from hooks.
 */
import { openApp, openPro, PRO_SCHEME } from '@frontend/linking';
import { CardIcon } from '../../../components/CardIcon';
import { PAY_SCHEME, useIsPayAppMigrationEnabled, useOpenBixo } from '../../../money/pay';

import { useTranslation } from '../texts';
import { MoreCard, type MoreCardProps } from './MoreCard';

/**
 * `variant` is all that a caller may set, and it is optional.
 */
export type CardVariantProps = Pick<MoreCardProps, 'variant'>;

/**
 * Shared with the product cards and those of editors, so that all icons have one size.
 */
export const ICON_SIZE = 28;

export function MoreTovikCard({ variant }: CardVariantProps) {
  const { t } = useTranslation();
  return (
    <MoreCard
      actionType="external"
      description={t('MORE.CARDS.TOVIK.DESCRIPTION')}
      icon={<CardIcon iconName="TovikApp" size={ICON_SIZE} />}
      onPress={() => openApp('tovik')}
      title={t('MORE.CARDS.TOVIK.TITLE')}
      trackingId="MoreTovikCard"
      variant={variant}
    />
  );
}

export function MoreProCard({ variant }: CardVariantProps) {
  const { t } = useTranslation();
  return (
    <MoreCard
      actionType="external"
      description={t('MORE.CARDS.PRO.DESCRIPTION')}
      icon={<CardIcon iconName="ProApp" size={ICON_SIZE} />}
      onPress={() => openPro(PRO_SCHEME)}
      title={t('MORE.CARDS.PRO.TITLE')}
      trackingId="MoreProCard"
      variant={variant}
    />
  );
}

/**
 * Kept as a hook of its own, so that others can ask whether the card shows without drawing it.
 */
export const useMoreBixoCardVisible = () => ({ visible: useIsPayAppMigrationEnabled() });

export function MoreBixoCard({ variant }: CardVariantProps) {
  const { t } = useTranslation();
  const openBixo = useOpenBixo();
  // The other hooks have run by now, so returning early doesn't change their order between
  // renders.
  if (!useMoreBixoCardVisible().visible) return null;
  return (
    <MoreCard
      actionType="external"
      description={t('MORE.CARDS.BIXO.DESCRIPTION')}
      icon={<CardIcon iconName="BixoApp" size={ICON_SIZE} />}
      onPress={() => openBixo(PAY_SCHEME)}
      title={t('MORE.CARDS.BIXO.TITLE')}
      trackingId="MoreBixoCard"
      variant={variant}
    />
  );
}
