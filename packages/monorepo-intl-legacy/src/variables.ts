/** Texts write the product's names as these placeholders. */
export const i18NDefaultVariables = {
  APP_TITLE: 'Vorlan',
  APP_PRO_TITLE: 'Vorlan Pro',
  APP_FUTURES_TITLE: 'Vorlan Futures',
  APP_REWARDS_TITLE: 'Vorlan Rewards',
  APP_OTC_TITLE: 'Vorlan OTC',
  DOMAIN_NAME: process.env.EXPO_PUBLIC_VORLAN_DOMAIN || 'vorlan.example',
};

export type TranslationVariables = typeof i18NDefaultVariables;

/** For customers of the regional entity, where futures go by another name. */
export const i18NDefaultTarselVariables: TranslationVariables = {
  ...i18NDefaultVariables,
  APP_FUTURES_TITLE: 'Vorlan Derivatives',
};
