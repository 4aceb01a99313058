/**
 * Holds the Spanish texts for the deposit match by key. The names in double braces stand for
 * values and must not be translated with the sentence.
 */
export default {
  'DEPOSIT_MATCH.CLAWBACK.BODY':
    'Tus depósitos netos se mantuvieron por debajo de lo que exige «{{promotion}}» durante el periodo de retención.',
  'DEPOSIT_MATCH.CLAWBACK.TITLE': 'Hemos retirado tu premio',
  'DEPOSIT_MATCH.GRACE_PERIOD.ADD_MONEY': 'Añadir dinero',
  'DEPOSIT_MATCH.GRACE_PERIOD.BODY':
    'Tus depósitos netos están por debajo de lo que exige «{{promotion}}». Repón el dinero antes del {{time}} para conservar tu premio.',
  'DEPOSIT_MATCH.GRACE_PERIOD.TITLE': 'Tu premio está en riesgo',
  'DEPOSIT_MATCH.NAME': 'Bono por depósito',
};
