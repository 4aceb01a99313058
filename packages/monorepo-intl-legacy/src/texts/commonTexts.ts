import { defineTexts } from './defineTexts';

/** For code that shows nothing but the common texts, which every other table includes. */
export const { t, useTranslation } = defineTexts({});
