/*
 * Joins the card answers with the pages they depend on, the issuer's check and the card vault.
 */
import { defineFeature } from '../../core/feature';
import { creditCardAnswers } from './answers';
import { addIssuerPage } from './issuerPage';
import { addCardVault } from './vault/formPage';

export const creditCards = defineFeature({
  answers: creditCardAnswers,
  routes(server, world) {
    addIssuerPage(server, world);
    addCardVault(server, world);
  },
});
