/**
 * French texts, keyed like the English ones in `texts.ts`.
 */
export default {
  'ADD_CARD.BILLING_ADDRESS.COUNTRY_SEARCH': 'Rechercher un pays',
  'ADD_CARD.BILLING_ADDRESS.COUNTRY_FIXED':
    'Les comptes aux États-Unis n’acceptent que les cartes américaines.',
  'DROPDOWN.NONE_FOUND': 'Aucun résultat',
};
