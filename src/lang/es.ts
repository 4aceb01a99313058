export default {
  'LANGUAGE_DISCLAIMER.BODY.EN-XPIRATE':
    'Solo una parte de la app habla en pirata. Los textos legales siguen en inglés y son los únicos que cuentan.',
  'LANGUAGE_DISCLAIMER.CTA': 'Entendido',
  'LANGUAGE_DISCLAIMER.TITLE': 'Sobre este idioma',
  'PREFERENCES.ITEMS.LANGUAGE': 'Idioma',
  'PREFERENCES.ITEMS.NUMBER_FORMAT': 'Formato de números',
};
