/**
 * The French wording of the age gate, under the same keys as the English texts; {{APP_TITLE}} is a
 * placeholder and must stay as it is.
 */
export default {
  'AGE_GATE.BODY':
    'Votre boutique d’applications indique que cet appareil est supervisé, ou que votre âge n’est pas vérifié. Vérifiez votre âge dans la boutique, puis vérifiez à nouveau ici.',
  'AGE_GATE.CHECK': 'Vérifier à nouveau',
  'AGE_GATE.HELP': 'Obtenir de l’aide',
  'AGE_GATE.NO_ANSWER': 'Votre boutique n’a pas répondu. Réessayez dans un instant.',
  'AGE_GATE.SAME': 'Votre boutique n’a pas encore confirmé votre âge.',
  'AGE_GATE.TITLE': '{{APP_TITLE}} est réservé aux adultes',
};
