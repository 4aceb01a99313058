/**
 * The Spanish wording of the age gate, under the same keys as the English texts; {{APP_TITLE}} is
 * a placeholder and must stay untranslated.
 */
export default {
  'AGE_GATE.BODY':
    'Tu tienda de apps indica que este dispositivo está supervisado o que tu edad no está verificada. Verifica tu edad en la tienda y vuelve a comprobarlo.',
  'AGE_GATE.CHECK': 'Volver a comprobar',
  'AGE_GATE.HELP': 'Obtener ayuda',
  'AGE_GATE.NO_ANSWER': 'Tu tienda no ha respondido. Inténtalo de nuevo en un momento.',
  'AGE_GATE.SAME': 'Tu tienda aún no ha confirmado tu edad.',
  'AGE_GATE.TITLE': '{{APP_TITLE}} es para mayores de edad',
};
