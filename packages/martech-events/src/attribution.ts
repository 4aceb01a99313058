export type MarTechEvent = 'qualifiedNTU';
export type MarTechPlatform = 'android' | 'ios' | 'web';

/** The names under which the attribution service counts our events. */
export const appsFlyerMappings: Record<MarTechEvent, string> = { qualifiedNTU: 'qualified_ntu' };

/** In US dollars. The least that a customer has brought in by the time of the event. */
const purchaseValues: Record<MarTechEvent, Record<MarTechPlatform, number>> = {
  qualifiedNTU: { android: 1, ios: 1, web: 1 },
};

export const getPurchaseValue = (event: MarTechEvent, platform: MarTechPlatform): number =>
  purchaseValues[event][platform];
