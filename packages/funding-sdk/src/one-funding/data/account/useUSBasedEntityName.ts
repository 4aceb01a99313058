/*
 * Chooses the entity name from the country and province of the customer's profile.
 */
import type { AccountProfile } from '@frontend/zweb-internal-handlers';
import { ENTITY_NAMES } from '../../../core/constants';
import { useReadProfile } from '../../../operations';

/**
 * Without a profile the second name is given; a US profile without a province gets the first.
 */
export const getEntityName = (profile: Pick<AccountProfile, 'country' | 'province'> | undefined) =>
  profile?.country === 'US' && profile.province?.name !== 'Maine'
    ? ENTITY_NAMES.CORVANE_INTERACTIVE
    : ENTITY_NAMES.CORVANE_VENTURES;

/** The company that serves the customer. */
export const useUSBasedEntityName = () => getEntityName(useReadProfile().data);
