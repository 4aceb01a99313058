import { defineTexts } from '@frontend/monorepo-intl-legacy';

/** `ASSETS.`: for assets of which the content service has only a makeshift text. */
export const { useTranslation, hasText } = defineTexts({
  'ASSET_DETAIL.ABOUT.TITLE': 'About {{name}}',
  'ASSETS.DOGE.BODY':
    'Dogecoin began as a joke in 2013 and kept its friendly crowd. New coins are made for ever, so it is spent more than it is saved.',
  'ASSETS.USDG.BODY':
    'Global Dollar is always worth one US dollar. It is backed by dollars and short government bonds, and changes into dollars at any time.',
  'ASSETS.USDG.GB_BODY':
    'Global Dollar aims to be worth one US dollar. It is backed by dollars and short government bonds. No compensation scheme covers it.',
});
