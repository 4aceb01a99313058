/**
 * Spanish texts, keyed like the English ones in `texts.ts`.
 */
export default {
  'ADD_CARD.BILLING_ADDRESS.COUNTRY_SEARCH': 'Buscar países',
  'ADD_CARD.BILLING_ADDRESS.COUNTRY_FIXED':
    'Las cuentas de Estados Unidos solo aceptan tarjetas de ese país.',
  'DROPDOWN.NONE_FOUND': 'Sin resultados',
};
