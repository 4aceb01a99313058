/**
 * Holds the German texts of the sign-in and second-factor screens, addressing the customer with
 * the informal "du". Each key is one flat string with dots in it, not a nested object. The keys
 * must stay the same as in the other languages, since the screens ask for them by name. Some are
 * built at run time: the method google_auth_totp leads to TFA.TEXTS.google_auth_totp, so a search
 * for the full key does not find its use on the screen. Renaming a key here therefore means
 * changing the other languages and the code that builds it.
 */
export default {
  'SIGN_IN.ERRORS.PASSWORD_MISSING': 'Gib dein Passwort ein.',
  'SIGN_IN.ERRORS.TOO_MANY_REQUESTS':
    'Zu viele Versuche. Warte ein paar Minuten und versuche es dann noch einmal.',
  'SIGN_IN.ERRORS.UNAVAILABLE':
    'Vorlan antwortet nicht. Prüfe deine Verbindung und versuche es gleich noch einmal.',
  'SIGN_IN.ERRORS.UNCONFIRMED_ACCOUNT':
    'Dein Konto ist noch nicht aktiv. Öffne den Link in der E-Mail, die du bei der Anmeldung bekommen hast.',
  'SIGN_IN.ERRORS.UNKNOWN': 'Die Anmeldung hat nicht geklappt. Bitte versuche es noch einmal.',
  'SIGN_IN.ERRORS.USERNAME_MISSING': 'Gib deine E-Mail oder deinen Benutzernamen ein.',
  'SIGN_IN.ERRORS.WRONG_CODE': 'Dieser Code stimmt nicht. Gib den ein, der gerade angezeigt wird.',
  'SIGN_IN.ERRORS.WRONG_CREDENTIALS':
    'Diese Angaben passen zu keinem Konto. Prüfe E-Mail und Passwort.',
  'SIGN_IN.FORGOT_PASSWORD': 'Passwort vergessen?',
  'SIGN_IN.PASSWORD_LABEL': 'Passwort',
  'SIGN_IN.SUBMIT': 'Anmelden',
  'SIGN_IN.TEXT': 'Melde dich an, um dein Portfolio zu sehen.',
  'SIGN_IN.TITLE': 'Willkommen zurück',
  'SIGN_IN.USERNAME_LABEL': 'E-Mail oder Benutzername',
  'TFA.CODE_LABEL': 'Code',
  'TFA.OTHER_METHOD': 'Andere Methode verwenden',
  'TFA.SUBMIT': 'Weiter',
  'TFA.TEXTS.google_auth_hotp': 'Gib den 6-stelligen Code aus deiner Authenticator-App ein.',
  'TFA.TEXTS.google_auth_totp': 'Gib den 6-stelligen Code aus deiner Authenticator-App ein.',
  'TFA.TEXTS.masterKey': 'Gib deinen Master Key ein.',
  'TFA.TEXTS.password': 'Gib dein zweites Passwort ein.',
  'TFA.TEXTS.webauthn':
    'Dieses Konto ist mit einem Passkey geschützt, den diese App noch nicht lesen kann. Verwende eine andere Methode.',
  'TFA.TEXTS.webauthn_passwordless':
    'Dieses Konto ist mit einem Passkey geschützt, den diese App noch nicht lesen kann. Verwende eine andere Methode.',
  'TFA.TEXTS.yubikey': 'Berühre deinen Sicherheitsschlüssel oder tippe sein Einmalpasswort ein.',
  'TFA.TITLE': 'Bestätige, dass du es bist',
};
