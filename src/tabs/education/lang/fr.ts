/**
 * Holds the French texts of the lessons and the margin sheet. The apostrophes inside the texts are
 * typographic ones, which don't end the single-quoted strings; a straight one would have to be
 * escaped. CRYPTO.BODY uses a BulletPointWithTitle that wraps one title and three texts, whereas
 * each BulletPoint in AMOUNT.BODY and SPREAD.BODY pairs one title with one text, and the two
 * shapes are not interchangeable. The amount follows “avec”, so no verb has to agree with it. The
 * reader is addressed as vous, also in titles such as “Commencez petit”.
 */
export default {
  'LEARN_THE_BASICS.DONE': 'Terminé',
  'LEARN_THE_BASICS.LEARN_MORE': 'Découvrir les stratégies',
  'LEARN_THE_BASICS.NEXT': 'Suivant',
  'LEARN_THE_BASICS.PAGES.AMOUNT.TITLE': 'Commencez petit',
  'LEARN_THE_BASICS.PAGES.AMOUNT.BODY':
    '<Text>Inutile d’acheter une crypto entière. Vous pouvez commencer avec {{minAmount}}.</Text><BulletPoint><BulletPointTitle>Seulement ce dont vous pouvez vous passer</BulletPointTitle><BulletPointText>Les cours peuvent baisser beaucoup, et vite. N’y mettez pas l’argent de vos factures et des imprévus.</BulletPointText></BulletPoint><BulletPoint><BulletPointTitle>Achetez plus au fil de vos découvertes</BulletPointTitle><BulletPointText>Vous pouvez en racheter à tout moment, et vendre quand vous voulez.</BulletPointText></BulletPoint>',
  'LEARN_THE_BASICS.PAGES.CRYPTO.TITLE': 'Ce que vous achetez',
  'LEARN_THE_BASICS.PAGES.CRYPTO.BODY':
    '<Text>Une crypto est de l’argent numérique, ou une part d’un réseau sur lequel on construit. Aucune banque ne l’émet, et son cours est ce que les autres sont prêts à payer.</Text><BulletPointWithTitle><BulletPointTitle>Bon à savoir</BulletPointTitle><BulletPointText>Les cryptos se négocient jour et nuit.</BulletPointText><BulletPointText>Aucune garantie des dépôts ne les couvre.</BulletPointText><BulletPointText>Les grandes cryptos bougent en général moins que les petites.</BulletPointText></BulletPointWithTitle>',
  'LEARN_THE_BASICS.PAGES.REGULARLY.TITLE': 'Achat récurrent',
  'LEARN_THE_BASICS.PAGES.REGULARLY.BODY':
    '<Text>Personne ne connaît le meilleur jour pour acheter. Le même montant chaque semaine ou chaque mois vous en donne plus quand les cours sont bas, et moins quand ils sont hauts.</Text><Notification>Un achat récurrent le fait pour vous. Vous pouvez l’arrêter à tout moment.</Notification>',
  'LEARN_THE_BASICS.PAGES.SPREAD.TITLE': 'Répartissez le risque',
  'LEARN_THE_BASICS.PAGES.SPREAD.BODY':
    '<BulletPoint><BulletPointTitle>Plusieurs cryptos</BulletPointTitle><BulletPointText>Ce que l’une perd, une autre peut le gagner. Un panier en réunit beaucoup.</BulletPointText></BulletPoint><BulletPoint><BulletPointTitle>Un plan dans les deux sens</BulletPointTitle><BulletPointText>Avant d’acheter, décidez quand vous vendriez, à la hausse comme à la baisse.</BulletPointText></BulletPoint><LearnMoreButton/>',
  'LEARN_THE_BASICS.TITLE': 'Apprendre les bases',
  'MARGIN_SHEET.BODY':
    'Sur marge, vous engagez plus que ce que vous possédez. Les gains et les pertes augmentent d’autant, et vous pouvez perdre tout ce que vous y mettez. Vous trouverez le trading sur marge dans {{APP_TITLE}} Pro, avec ce même compte.',
  'MARGIN_SHEET.ELIGIBILITY': 'Qui peut négocier sur marge',
  'MARGIN_SHEET.GET_PRO': 'Obtenir {{APP_TITLE}} Pro',
  'MARGIN_SHEET.LEARN_MORE': 'En savoir plus',
  'MARGIN_SHEET.OPEN_PRO': 'Ouvrir {{APP_TITLE}} Pro',
  'MARGIN_SHEET.TITLE': 'Trading sur marge',
};
