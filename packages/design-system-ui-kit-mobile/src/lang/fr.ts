/**
 * The French texts of the kit, looked up by keys that are identifiers and not text to translate.
 * Names in double braces are filled in by the caller, so they must keep their spelling while their
 * place in the sentence is free: "Page {{page}} sur {{count}}" with 2 and 5 reads "Page 2 sur 5".
 * The two outcomes must stay distinct in wording: an accepted request was received and needn't be
 * sent again, while an unknown one may or may not have gone through, so the history comes before
 * another try. Apostrophes are the curly kind, which needs no escaping inside single quotes.
 */
export default {
  'designSystem.back': 'Retour',
  'designSystem.chart':
    'Graphique de {{first}} à {{last}}, {{change}}. Minimum : {{lowest}}. Maximum : {{highest}}.',
  'designSystem.chartEmpty': 'Graphique sans données',
  'designSystem.chartOfPurchases':
    'Graphique des achats réguliers. Versé : {{paid}}. Valeur : {{worth}}.',
  'designSystem.clear': 'Effacer',
  'designSystem.close': 'Fermer',
  'designSystem.code': 'Code',
  'designSystem.delete': 'Supprimer',
  'designSystem.depthChart':
    'Carnet d’ordres autour de {{midPrice}}. Ordres d’achat : {{bids}}. Ordres de vente : {{asks}}.',
  'designSystem.failure.incomplete': 'Impossible de charger une partie de ce contenu.',
  'designSystem.failure.offline':
    'Vous êtes hors ligne. Le chargement reprendra une fois la connexion rétablie.',
  'designSystem.failure.retry': 'Réessayer',
  'designSystem.failure.screen': 'Impossible de charger cette page. Veuillez réessayer.',
  'designSystem.failure.section': 'Impossible de charger ce contenu.',
  'designSystem.failure.title': 'Une erreur s’est produite',
  'designSystem.copyFailed': 'Impossible de copier.',
  'designSystem.gotIt': 'Compris',
  'designSystem.notNow': 'Pas maintenant',
  'designSystem.outcome.acceptedBody':
    'Nous avons bien reçu votre demande, mais son traitement prend plus de temps que d’habitude. Inutile de la renvoyer : vous en verrez le résultat dans votre historique.',
  'designSystem.outcome.acceptedTitle': 'Toujours en cours',
  'designSystem.outcome.checkAgain': 'Vérifier à nouveau',
  'designSystem.outcome.history': 'Voir l’historique',
  'designSystem.outcome.unknownBody':
    'Nous ne savons pas encore si l’opération a abouti. Consultez votre historique avant de réessayer, pour éviter qu’elle soit faite deux fois.',
  'designSystem.outcome.unknownTitle': 'Résultat pas encore connu',
  'designSystem.hidePassword': 'Masquer le mot de passe',
  'designSystem.loading': 'Chargement',
  'designSystem.options': 'Options',
  'designSystem.page': 'Page {{page}} sur {{count}}',
  'designSystem.qrCode': 'Code QR',
  'designSystem.ruleMet': '{{rule}} : respecté',
  'designSystem.ruleNotMet': '{{rule}} : non respecté',
  'designSystem.search': 'Rechercher',
  'designSystem.showPassword': 'Afficher le mot de passe',
  'designSystem.spread': 'Écart {{spread}}',
  'designSystem.swipeArea': 'Zone à faire glisser pour confirmer',
  'designSystem.takePhoto': 'Prendre une photo',
};
