export default {
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.TITLE': 'Dein Konto ist bereit',
  'ONBOARDING.CONFIRM_ACCOUNT.NEXT': 'Konto erstellen',
  'ONBOARDING.COUNTRY.LABEL': 'Land',
  'ONBOARDING.COUNTRY.NEXT': 'Weiter',
  'ONBOARDING.COUNTRY.SIGN_OUT': 'Abmelden',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.TOO_MANY':
    'Zu viele Versuche. Warte ein paar Minuten und versuche es dann noch einmal.',
  'ONBOARDING.EMAIL.LABEL': 'E-Mail',
  'ONBOARDING.EMAIL.NEXT': 'Weiter',
  'ONBOARDING.EMAIL.PASSWORD_LABEL': 'Passwort',
  'ONBOARDING.EMAIL.TITLE': 'Konto erstellen',
  'ONBOARDING.REFERRAL_CODE_PANEL.DONE': 'Fertig',
  'ONBOARDING.RESTRICTED_REGION.LEARN_MORE': 'Mehr erfahren',
  'ONBOARDING.VERIFY_EMAIL.TITLE': 'Sieh in dein Postfach',
};
