/**
 * Spanish texts for the account area, under the same keys as in texts.ts. The name inside
 * {{version}} must stay as it is, because the value is matched by it.
 */
export default {
  'ACCOUNT.APPEARANCE': 'Apariencia',
  'ACCOUNT.APPEARANCE.dark': 'Oscuro',
  'ACCOUNT.APPEARANCE.light': 'Claro',
  'ACCOUNT.APPEARANCE.system': 'Sistema',
  'ACCOUNT.SIGN_OUT': 'Cerrar sesión',
  'ACCOUNT.TITLE': 'Cuenta',
  'ACCOUNT.VERSION': 'Versión {{version}}',
  'LANGUAGE_DISCLAIMER.BODY.EN-XPIRATE':
    'Solo una parte de la app habla en pirata. Los textos legales siguen en inglés y son los únicos que cuentan.',
  'LANGUAGE_DISCLAIMER.CTA': 'Entendido',
  'LANGUAGE_DISCLAIMER.TITLE': 'Sobre este idioma',
  'PREFERENCES.ITEMS.LANGUAGE': 'Idioma',
  'PREFERENCES.ITEMS.NUMBER_FORMAT': 'Formato de números',
};
