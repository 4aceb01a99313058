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
  'designSystem.failure.screen': 'Impossible de charger cette page.',
  'designSystem.failure.section': 'Impossible de charger ce contenu.',
  'designSystem.failure.title': 'Une erreur s’est produite',
  'designSystem.copyFailed': 'Impossible de copier.',
  'designSystem.gotIt': 'Compris',
  'designSystem.notNow': 'Pas maintenant',
  'designSystem.outcome.acceptedBody':
    'Nous avons votre demande, mais elle prend plus de temps que d’habitude. Inutile de la renvoyer : votre historique montrera comment elle se termine.',
  'designSystem.outcome.acceptedTitle': 'Toujours en cours',
  'designSystem.outcome.checkAgain': 'Vérifier à nouveau',
  'designSystem.outcome.history': 'Voir l’historique',
  'designSystem.outcome.unknownBody':
    'Impossible de confirmer que cela a abouti. Veuillez consulter votre historique avant de réessayer, pour éviter que cela se fasse deux fois.',
  'designSystem.outcome.unknownTitle': 'Nous ne connaissons pas encore l’issue',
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
  'designSystem.swipeArea': 'Faites glisser pour confirmer',
  'designSystem.takePhoto': 'Prendre une photo',
};
