import markets from '../markets/lang/es';
import portfolio from '../portfolio/lang/es';
import signIn from '../signIn/lang/es';

export default {
  ...markets,
  ...portfolio,
  ...signIn,
  'LANGUAGE_DISCLAIMER.BODY.EN-XPIRATE':
    'Solo una parte de la app habla en pirata. Los textos legales siguen en inglés y son los únicos que cuentan.',
  'LANGUAGE_DISCLAIMER.CTA': 'Entendido',
  'LANGUAGE_DISCLAIMER.TITLE': 'Sobre este idioma',
  'PREFERENCES.ITEMS.LANGUAGE': 'Idioma',
  'PREFERENCES.ITEMS.NUMBER_FORMAT': 'Formato de números',
  'START.OFFLINE.BODY': 'Seguimos intentándolo y continuaremos en cuanto responda.',
  'START.OFFLINE.TITLE': 'No se puede conectar con Vorlan',
  'START.SIGNED_IN': 'Has iniciado sesión.',
  'START.SIGNED_OUT': 'Inicia sesión para ver tu cartera.',
  'START.TITLE': 'Te damos la bienvenida a Vorlan',
};
