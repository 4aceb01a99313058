/**
 * Holds the French texts for the deposit match by key. The names in double braces stand for
 * values, so they keep their English spelling within the sentence.
 */
export default {
  'DEPOSIT_MATCH.CLAWBACK.BODY':
    'Vos dépôts nets sont restés inférieurs à ce qu’exige « {{promotion}} » pendant la période de conservation.',
  'DEPOSIT_MATCH.CLAWBACK.TITLE': 'Votre récompense a été reprise',
  'DEPOSIT_MATCH.GRACE_PERIOD.ADD_MONEY': 'Ajouter de l’argent',
  'DEPOSIT_MATCH.GRACE_PERIOD.BODY':
    'Vos dépôts nets sont inférieurs à ce qu’exige « {{promotion}} ». Redéposez l’argent avant le {{time}} pour garder votre récompense.',
  'DEPOSIT_MATCH.GRACE_PERIOD.TITLE': 'Votre récompense est menacée',
  'DEPOSIT_MATCH.NAME': 'Bonus de dépôt',
};
