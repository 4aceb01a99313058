/**
 * French texts for the first-steps banner, under the keys by which they are looked up. `{{step}}`
 * has to stay exactly as written, since the value is put in by that name: with "Ajouter de
 * l’argent" STEP_DONE reads "Ajouter de l’argent : terminé".
 */
export default {
  'FTUE_BANNER.CONTINUE': 'Continuer',
  'FTUE_BANNER.FUND.BODY': 'Ajoutez de l’argent pour faire votre premier achat.',
  'FTUE_BANNER.FUND.TITLE': 'Votre compte est prêt',
  'FTUE_BANNER.LOSS_PROTECTION.BODY':
    'Utilisez votre protection contre les pertes pour votre premier achat.',
  'FTUE_BANNER.LOSS_PROTECTION.TITLE': 'Votre offre vous attend',
  'FTUE_BANNER.PENDING.BODY': 'Nous vous préviendrons dès que ce sera fait.',
  'FTUE_BANNER.PENDING.TITLE': 'Nous vérifions vos informations',
  'FTUE_BANNER.STEP.ACCOUNT': 'Créer votre compte',
  'FTUE_BANNER.STEP.BUY': 'Faire votre premier achat',
  'FTUE_BANNER.STEP.FUND': 'Ajouter de l’argent',
  'FTUE_BANNER.STEP.VERIFY': 'Vérifier votre identité',
  'FTUE_BANNER.STEP_DONE': '{{step}} : terminé',
  'FTUE_BANNER.VERIFY.BODY': 'Vous pourrez ensuite ajouter de l’argent et acheter.',
  'FTUE_BANNER.VERIFY.TITLE': 'Confirmons votre identité',
};
