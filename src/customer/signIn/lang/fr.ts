/**
 * Gives the French wording of the sign-in, password and username recovery, device approval and
 * sign-out screens, looked up by key through `t`. The views pass these keys as strings, and the
 * two recovery forms build part of theirs from a prefix, so a search for a full key such as
 * `SIGN_IN_FORGOT_USERNAME.EMAIL_LABEL` can miss its use. The numbered tags in the FINRA text mark
 * its three wrapped parts, so a new wording must keep each number around the matching words.
 * Apostrophes are typographic because a straight one would end the string. Both check-email texts
 * start with “Si un compte existe”, which avoids confirming that an address has an account.
 */
export default {
  'SESSION_BLOCKED.CONTACT_SUPPORT_BUTTON_TEXT': 'Contacter l’assistance',
  'SESSION_BLOCKED.HEADING': 'Nous avons verrouillé votre compte',
  'SESSION_BLOCKED.TEXT':
    'Pour le protéger, personne ne peut s’y connecter pour le moment. Notre assistance vous aidera à retrouver l’accès.',
  'SESSION_BLOCKED.TITLE': 'Connexion bloquée',
  'SESSION_ENDED.BODY': 'Reconnectez-vous pour voir votre compte.',
  'SESSION_ENDED.TITLE': 'Votre session a pris fin',
  'SIGN_IN.CHECK_EMAIL.BUTTON_TEXT': 'Ouvrir la messagerie',
  'SIGN_IN.CHECK_EMAIL.NOTIFICATION':
    'Rien après quelques minutes ? Regardez dans vos courriers indésirables.',
  'SIGN_IN.CHECK_EMAIL.SUBTITLE':
    'Si un compte existe pour cette adresse, nous y avons envoyé un lien pour choisir un nouveau mot de passe.',
  'SIGN_IN.CHECK_EMAIL.TITLE': 'Consultez vos e-mails',
  'SIGN_IN.CREATE_NEW_PASSWORD_INVALID_LINK.BUTTON_TEXT': 'Recevoir un nouveau lien',
  'SIGN_IN.CREATE_NEW_PASSWORD_INVALID_LINK.SUBTITLE':
    'Il a expiré, a déjà servi ou n’a pas pu être vérifié. Si vous venez de choisir un nouveau mot de passe avec ce lien, connectez-vous avec celui-ci.',
  'SIGN_IN.CREATE_NEW_PASSWORD_INVALID_LINK.TITLE': 'Ce lien n’a pas fonctionné',
  'SIGN_IN.CREATE_NEW_PASSWORD_SUCCESS.BUTTON_TEXT': 'Se connecter',
  'SIGN_IN.CREATE_NEW_PASSWORD_SUCCESS.SUBTITLE':
    'Utilisez désormais le nouveau, sur tous vos appareils.',
  'SIGN_IN.CREATE_NEW_PASSWORD_SUCCESS.TITLE': 'Votre mot de passe est modifié',
  'SIGN_IN.ENTER_ACTIVATION_CODE': 'Saisissez le code',
  'SIGN_IN.ERRORS.PASSWORD_MISSING': 'Saisissez votre mot de passe.',
  'SIGN_IN.ERRORS.TOO_MANY_REQUESTS':
    'Trop de tentatives. Patientez quelques minutes, puis réessayez.',
  'SIGN_IN.ERRORS.UNAVAILABLE':
    'Vorlan ne répond pas. Vérifiez votre connexion, puis réessayez dans un instant.',
  'SIGN_IN.ERRORS.CLOSED_ACCOUNT':
    'Ce compte a été clôturé. Contactez l’assistance si vous avez besoin de ses données.',
  'SIGN_IN.ERRORS.UNCONFIRMED_ACCOUNT':
    'Votre compte n’est pas encore actif. Ouvrez le lien de l’e-mail reçu lors de votre inscription.',
  'SIGN_IN.ERRORS.UNKNOWN': 'La connexion a échoué. Veuillez réessayer.',
  'SIGN_IN.ERRORS.USERNAME_MISSING': 'Saisissez votre e-mail ou votre nom d’utilisateur.',
  'SIGN_IN.ERRORS.WRONG_CREDENTIALS':
    'Ces informations ne correspondent à aucun compte. Vérifiez votre e-mail et votre mot de passe.',
  'SIGN_IN.FINRA_DISCLAIMER':
    'Les actions sont proposées par un membre de la <0>FINRA</0> et de la <1>SIPC</1>. Les cryptoactifs ne sont pas protégés par la SIPC. <2>Lire les mentions</2>.',
  'SIGN_IN.FORGOT_PASSWORD': 'Mot de passe oublié ?',
  'SIGN_IN.FORGOT_USERNAME': 'Nom d’utilisateur oublié ?',
  'SIGN_IN.PASSWORD_LABEL': 'Mot de passe',
  'SIGN_IN.RESET_PASSWORD_FLOW.API_ERROR_TEXT':
    'Nous n’avons pas pu envoyer l’e-mail. Vérifiez votre connexion, puis réessayez.',
  'SIGN_IN.RESET_PASSWORD_FLOW.BUTTON_TEXT': 'Envoyer le lien',
  'SIGN_IN.RESET_PASSWORD_FLOW.CONTACT_SUPPORT': 'Contacter l’assistance',
  'SIGN_IN.RESET_PASSWORD_FLOW.EMAIL_LABEL': 'E-mail',
  'SIGN_IN.RESET_PASSWORD_FLOW.FORGOT_EMAIL': 'Adresse e-mail oubliée ?',
  'SIGN_IN.RESET_PASSWORD_FLOW.INVALID_EMAIL_TEXT': 'Saisissez une adresse comme nom@example.com.',
  'SIGN_IN.RESET_PASSWORD_FLOW.TEXT':
    'Saisissez l’adresse e-mail de votre compte, et nous vous enverrons un lien.',
  'SIGN_IN.RESET_PASSWORD_FLOW.TITLE': 'Réinitialiser le mot de passe',
  'SIGN_IN.RESET_PASSWORD_FLOW.TOO_MANY_REQUESTS_TEXT':
    'Trop de demandes. Patientez quelques minutes, puis réessayez.',
  'SIGN_IN.SAVED_ACCOUNTS': 'Comptes enregistrés',
  'SIGN_IN.SUBMIT': 'Se connecter',
  'SIGN_IN.TEXT': 'Connectez-vous pour voir votre portefeuille.',
  'SIGN_IN.TITLE': 'Bon retour parmi nous',
  'SIGN_IN.USERNAME_LABEL': 'E-mail ou nom d’utilisateur',
  'SIGN_IN_FORGOT_USERNAME.API_ERROR_TEXT':
    'Nous n’avons pas pu envoyer l’e-mail. Vérifiez votre connexion, puis réessayez.',
  'SIGN_IN_FORGOT_USERNAME.EMAIL_LABEL': 'E-mail',
  'SIGN_IN_FORGOT_USERNAME.FORGOT_EMAIL_TEXT': 'Adresse e-mail oubliée ? Contactez l’assistance',
  'SIGN_IN_FORGOT_USERNAME.INVALID_EMAIL_TEXT': 'Saisissez une adresse comme nom@example.com.',
  'SIGN_IN_FORGOT_USERNAME.SEND_EMAIL_BUTTON_TEXT': 'Envoyer l’e-mail',
  'SIGN_IN_FORGOT_USERNAME.TEXT':
    'Saisissez l’adresse e-mail de votre compte, et nous y enverrons votre nom d’utilisateur.',
  'SIGN_IN_FORGOT_USERNAME.TITLE': 'Retrouver votre nom d’utilisateur',
  'SIGN_IN_FORGOT_USERNAME.TOO_MANY_REQUESTS_TEXT':
    'Trop de demandes. Patientez quelques minutes, puis réessayez.',
  'SIGN_IN_FORGOT_USERNAME_SUCCESS.OPEN_EMAIL_APP_BUTTON_TEXT': 'Ouvrir la messagerie',
  'SIGN_IN_FORGOT_USERNAME_SUCCESS.TEXT':
    'Si un compte existe pour cette adresse, nous y avons envoyé votre nom d’utilisateur.',
  'SIGN_IN_FORGOT_USERNAME_SUCCESS.TITLE': 'Consultez vos e-mails',
  'SIGN_IN_SHARED_SESSION_AVAILABLE.CONTINUE_BUTTON_TEXT': 'Continuer',
  'SIGN_IN_SHARED_SESSION_AVAILABLE.TEXT':
    'Quand vous vous connectez ici, les autres apps Vorlan de ce téléphone peuvent utiliser la même connexion.',
  'SIGN_IN_SHARED_SESSION_AVAILABLE.TITLE': 'Une connexion pour toutes les apps Vorlan',
  'SIGN_OUT_BOTTOM_SHEET_SESSION_SHARING.BODY':
    'Les apps Vorlan de ce téléphone partagent la même connexion : elle prendra fin dans chacune.',
  'SIGN_OUT_BOTTOM_SHEET_SESSION_SHARING.SIGN_OUT_BTN': 'Se déconnecter',
  'SIGN_OUT_BOTTOM_SHEET_SESSION_SHARING.TITLE': 'Se déconnecter de toutes les apps Vorlan ?',
  'SIGN_OUT_SHEET.BODY': 'Pour voir votre compte, il faudra vous reconnecter.',
  'SIGN_OUT_SHEET.CONFIRM': 'Se déconnecter',
  'SIGN_OUT_SHEET.TITLE': 'Se déconnecter ?',
  'SIGN_OUT_UNHEARD.TEXT':
    'Vous avez quitté cet appareil, mais Vorlan n’a pas répondu. Votre session se terminera bientôt automatiquement.',
  'SIGN_OUT_UNHEARD.TITLE': 'Votre session est peut-être encore ouverte ailleurs',
  'VERIFY_DEVICE_LINK_EXPIRED.BACK_TO_SIGN_IN_BUTTON_TEXT': 'Retour à la connexion',
  'VERIFY_DEVICE_LINK_EXPIRED.TEXT':
    'Cet appareil n’a pas été approuvé à temps. Reconnectez-vous, et nous vous enverrons un nouveau lien.',
  'VERIFY_DEVICE_LINK_EXPIRED.TITLE': 'Le lien a expiré',
  'START.CREATE_ACCOUNT': 'Créer un compte',
  'START.GET_STARTED': 'Commencer',
};
