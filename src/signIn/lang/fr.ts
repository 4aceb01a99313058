/**
 * Holds the French texts of the sign-in and second-factor screens, addressing the customer with
 * the formal "vous". The texts use the typographic apostrophe (’), which also keeps them clear of
 * the single quotes that delimit the strings; a straight one would have to be escaped.
 * SIGN_IN.ERRORS.WRONG_CODE is shown as the error of the code field, while the other refusal
 * reasons appear as a notice on the second-factor screen. The passkey texts send the customer to
 * another method, so they should keep matching the button named by TFA.OTHER_METHOD.
 */
export default {
  'SIGN_IN.ERRORS.PASSWORD_MISSING': 'Saisissez votre mot de passe.',
  'SIGN_IN.ERRORS.TOO_MANY_REQUESTS':
    'Trop de tentatives. Patientez quelques minutes, puis réessayez.',
  'SIGN_IN.ERRORS.UNAVAILABLE':
    'Vorlan ne répond pas. Vérifiez votre connexion, puis réessayez dans un instant.',
  'SIGN_IN.ERRORS.UNCONFIRMED_ACCOUNT':
    'Votre compte n’est pas encore actif. Ouvrez le lien de l’e-mail reçu lors de votre inscription.',
  'SIGN_IN.ERRORS.UNKNOWN': 'La connexion a échoué. Veuillez réessayer.',
  'SIGN_IN.ERRORS.USERNAME_MISSING': 'Saisissez votre e-mail ou votre nom d’utilisateur.',
  'SIGN_IN.ERRORS.WRONG_CODE': 'Ce code est incorrect. Saisissez celui qui s’affiche maintenant.',
  'SIGN_IN.ERRORS.WRONG_CREDENTIALS':
    'Ces informations ne correspondent à aucun compte. Vérifiez votre e-mail et votre mot de passe.',
  'SIGN_IN.FORGOT_PASSWORD': 'Mot de passe oublié ?',
  'SIGN_IN.PASSWORD_LABEL': 'Mot de passe',
  'SIGN_IN.SUBMIT': 'Se connecter',
  'SIGN_IN.TEXT': 'Connectez-vous pour voir votre portefeuille.',
  'SIGN_IN.TITLE': 'Bon retour',
  'SIGN_IN.USERNAME_LABEL': 'E-mail ou nom d’utilisateur',
  'TFA.CODE_LABEL': 'Code',
  'TFA.OTHER_METHOD': 'Utiliser une autre méthode',
  'TFA.SUBMIT': 'Continuer',
  'TFA.TEXTS.google_auth_hotp':
    'Saisissez le code à 6 chiffres de votre application d’authentification.',
  'TFA.TEXTS.google_auth_totp':
    'Saisissez le code à 6 chiffres de votre application d’authentification.',
  'TFA.TEXTS.masterKey': 'Saisissez votre clé maîtresse.',
  'TFA.TEXTS.password': 'Saisissez votre second mot de passe.',
  'TFA.TEXTS.webauthn':
    'Ce compte est protégé par une clé d’accès que cette application ne sait pas encore lire. Utilisez une autre méthode.',
  'TFA.TEXTS.webauthn_passwordless':
    'Ce compte est protégé par une clé d’accès que cette application ne sait pas encore lire. Utilisez une autre méthode.',
  'TFA.TEXTS.yubikey':
    'Touchez votre clé de sécurité ou saisissez son mot de passe à usage unique.',
  'TFA.TITLE': 'Confirmez que c’est vous',
};
