/** Inlined at build time; every address of the maker below is built from it. */
export const PUBLIC_WEB_DOMAIN = process.env.EXPO_PUBLIC_VORLAN_DOMAIN || 'vorlan.example';
export const PUBLIC_WEB_HOST = `https://${PUBLIC_WEB_DOMAIN}`;

export const EU_WEB_HOST = `https://eu.${PUBLIC_WEB_DOMAIN}`;
export const SUPPORT_HOST = `https://support.${PUBLIC_WEB_DOMAIN}`;

const BIXO_LINK_DOMAIN = process.env.EXPO_PUBLIC_BIXO_LINK_DOMAIN || 'bixo.example';
/** Opens the pay app, or leads to its installation. */
export const BIXO_SHORT_LINK = `https://${BIXO_LINK_DOMAIN}/app`;

/** The only domains to which an address from outside the app (deep link, content) may lead. */
export const ALLOWED_DOMAINS: readonly string[] = [
  PUBLIC_WEB_DOMAIN,
  `blog.${PUBLIC_WEB_DOMAIN}`,
  `eu.${PUBLIC_WEB_DOMAIN}`,
  `support.${PUBLIC_WEB_DOMAIN}`,
  `docs.${PUBLIC_WEB_DOMAIN}`,
  `pro.${PUBLIC_WEB_DOMAIN}`,
  BIXO_LINK_DOMAIN,
];

/** Pages that screens open by name. */
export const NAMED_LINKS = {
  affiliatePlans: `${PUBLIC_WEB_HOST}/affiliate`,
  blockchainId: `${SUPPORT_HOST}/articles/what-is-a-blockchain-transaction-id`,
  btcOfferTerms: `${PUBLIC_WEB_HOST}/legal/btc-offer`,
  canadaOnboardingToS: `${PUBLIC_WEB_HOST}/legal/ca-terms`,
  cardTerms: `${PUBLIC_WEB_HOST}/legal/card`,
  cryptoTradingStrategies: `${PUBLIC_WEB_HOST}/learn/crypto-trading-strategies`,
  eeaTerms: `${PUBLIC_WEB_HOST}/legal/eea/terms`,
  equities: `${PUBLIC_WEB_HOST}/legal/equities`,
  finra: 'https://www.finra.org',
  gbDisclaimerPastPerformance: `${PUBLIC_WEB_HOST}/legal/uk/past-performance`,
  home: PUBLIC_WEB_HOST,
  privacy: `${PUBLIC_WEB_HOST}/legal/privacy`,
  privacyTarsel: `${PUBLIC_WEB_HOST}/legal/tarsel/privacy`,
  privacyTarselDE: `${PUBLIC_WEB_HOST}/de/legal/tarsel/privacy`,
  referrals: `${PUBLIC_WEB_HOST}/invite`,
  rewards: `${PUBLIC_WEB_HOST}/rewards`,
  security: `${PUBLIC_WEB_HOST}/security`,
  securityLabs: `${PUBLIC_WEB_HOST}/security/labs`,
  securityVideos: `${PUBLIC_WEB_HOST}/learn/security-videos`,
  sipc: 'https://www.sipc.org',
  status: `https://status.${PUBLIC_WEB_DOMAIN}`,
  tarselAboutDerivatives: `${SUPPORT_HOST}/articles/about-derivatives-with-tarsel`,
  terms: `${PUBLIC_WEB_HOST}/legal`,
  termsTarsel: `${PUBLIC_WEB_HOST}/legal/tarsel/terms`,
  termsTarselDE: `${PUBLIC_WEB_HOST}/de/legal/tarsel/terms`,
  ukInvestorEducation: `${PUBLIC_WEB_HOST}/learn/uk/investing-basics`,
  verify: `${PUBLIC_WEB_HOST}/verify`,
  vintorOffBoardingLearnMore: `${SUPPORT_HOST}/articles/moving-from-vintor`,
  vorlanVipRegister: `${PUBLIC_WEB_HOST}/vip`,
} as const;
export type LinkKey = keyof typeof NAMED_LINKS;

export const VORLAN_SUPPORT_EMAIL = `support@${PUBLIC_WEB_DOMAIN}`;
export const VORLAN_SUPPORT_PHONE = process.env.EXPO_PUBLIC_SUPPORT_PHONE || '1-800-555-0142';
export const OTC_SUPPORT_EMAIL = `otc@${PUBLIC_WEB_DOMAIN}`;

/** The maker's phone apps in the two stores; the Google id is the Android application id too. */
export const appStoreIds = {
  'vorlan-consumer': { appleId: '1000000001', googleId: 'com.vorlan.app' },
  'vorlan-pay': { appleId: '1000000002', googleId: 'com.vorlan.pay' },
  'vorlan-pro': { appleId: '1000000003', googleId: 'com.vorlan.pro' },
  tovik: { appleId: '1000000004', googleId: 'com.vorlan.tovik' },
} as const;
export type AppKey = keyof typeof appStoreIds;

/** Every link into one of the apps begins with its scheme. */
export const AppSchemes: Readonly<Record<AppKey, { urlScheme: string }>> = {
  'vorlan-consumer': { urlScheme: 'vorlan://' },
  'vorlan-pay': { urlScheme: 'bixo://' },
  'vorlan-pro': { urlScheme: 'vorlanpro://' },
  tovik: { urlScheme: 'tovik://' },
};

export const VApp = {
  PRO_WEB: 'pro-web',
  PRO_MOBILE: 'pro-mobile',
  NFT_WEB: 'nft-web',
  CLASSIC_WEB: 'classic-web',
} as const;
export type VApp = (typeof VApp)[keyof typeof VApp];
