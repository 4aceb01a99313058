export default {
  'LOAN_CENTRE.MARGIN_CALL.ADD_MONEY': 'Ajouter de l’argent',
  'LOAN_CENTRE.MARGIN_CALL.BODY':
    'Votre garantie ne couvre plus suffisamment votre prêt. Remboursez un prêt ou ajoutez de l’argent, sinon nous pourrions devoir vendre certains de vos actifs.',
  'LOAN_CENTRE.MARGIN_CALL.REPAY_LOAN': 'Rembourser le prêt',
  'LOAN_CENTRE.MARGIN_CALL.TITLE': 'Votre prêt est en appel de marge',
};
