/**
 * Names the airdrop routes, as literals that navigation calls can be typed by.
 */
export const AirdropNavigationRoutes = {
  AirdropDetails: 'AirdropDetails',
  AirdropFailedBottomSheet: 'AirdropFailedBottomSheet',
  HowDropsWork: 'HowDropsWork',
} as const;
