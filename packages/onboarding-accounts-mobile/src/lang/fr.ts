export default {
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.TITLE': 'Votre compte est prêt',
  'ONBOARDING.CONFIRM_ACCOUNT.NEXT': 'Créer un compte',
  'ONBOARDING.COUNTRY.LABEL': 'Pays',
  'ONBOARDING.COUNTRY.NEXT': 'Continuer',
  'ONBOARDING.COUNTRY.SIGN_OUT': 'Se déconnecter',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.TOO_MANY':
    'Trop de tentatives. Patientez quelques minutes, puis réessayez.',
  'ONBOARDING.EMAIL.LABEL': 'E-mail',
  'ONBOARDING.EMAIL.NEXT': 'Continuer',
  'ONBOARDING.EMAIL.PASSWORD_LABEL': 'Mot de passe',
  'ONBOARDING.EMAIL.TITLE': 'Créer votre compte',
  'ONBOARDING.REFERRAL_CODE_PANEL.DONE': 'Terminé',
  'ONBOARDING.RESTRICTED_REGION.LEARN_MORE': 'En savoir plus',
  'ONBOARDING.VERIFY_EMAIL.TITLE': 'Consultez vos e-mails',
};
