/**
 * Holds the German texts of the sign-in feature as a flat table from key to text, with the same
 * keys as the Spanish one. Keys must stay exactly as they are: SignInScreen builds some at run
 * time, such as `SIGN_IN.ERRORS.` plus `WRONG_CREDENTIALS`, so a search for the full key does not
 * show every use. The two `START.` entries belong to the separate table of CreateAccountButton.
 * The numbered tags in the disclaimer are matched to links by number and have to survive
 * rewording. Customers are addressed with the informal "du" throughout.
 */
export default {
  'SESSION_BLOCKED.CONTACT_SUPPORT_BUTTON_TEXT': 'Support kontaktieren',
  'SESSION_BLOCKED.HEADING': 'Wir haben dein Konto gesperrt',
  'SESSION_BLOCKED.TEXT':
    'Zu seinem Schutz kann sich gerade niemand anmelden. Unser Support hilft dir, wieder Zugang zu bekommen.',
  'SESSION_BLOCKED.TITLE': 'Anmeldung gesperrt',
  'SESSION_ENDED.BODY': 'Melde dich erneut an, um dein Konto zu sehen.',
  'SESSION_ENDED.TITLE': 'Deine Sitzung ist beendet',
  'SIGN_IN.CHECK_EMAIL.BUTTON_TEXT': 'E-Mail-App öffnen',
  'SIGN_IN.CHECK_EMAIL.NOTIFICATION':
    'Nach ein paar Minuten noch nichts da? Sieh im Spam-Ordner nach.',
  'SIGN_IN.CHECK_EMAIL.SUBTITLE':
    'Wenn es zu dieser Adresse ein Konto gibt, haben wir einen Link für ein neues Passwort dorthin gesendet.',
  'SIGN_IN.CHECK_EMAIL.TITLE': 'Sieh in dein Postfach',
  'SIGN_IN.CREATE_NEW_PASSWORD_INVALID_LINK.BUTTON_TEXT': 'Neuen Link anfordern',
  'SIGN_IN.CREATE_NEW_PASSWORD_INVALID_LINK.SUBTITLE':
    'Er ist abgelaufen oder wurde schon benutzt, oder wir konnten ihn gerade nicht prüfen. Wenn du damit eben ein neues Passwort gewählt hast, melde dich mit diesem an.',
  'SIGN_IN.CREATE_NEW_PASSWORD_INVALID_LINK.TITLE': 'Dieser Link hat nicht funktioniert',
  'SIGN_IN.CREATE_NEW_PASSWORD_SUCCESS.BUTTON_TEXT': 'Anmelden',
  'SIGN_IN.CREATE_NEW_PASSWORD_SUCCESS.SUBTITLE':
    'Verwende ab jetzt das neue, auf all deinen Geräten.',
  'SIGN_IN.CREATE_NEW_PASSWORD_SUCCESS.TITLE': 'Dein Passwort ist geändert',
  'SIGN_IN.ENTER_ACTIVATION_CODE': 'Gib den Code ein',
  'SIGN_IN.ERRORS.PASSWORD_MISSING': 'Gib dein Passwort ein.',
  'SIGN_IN.ERRORS.TOO_MANY_REQUESTS':
    'Zu viele Versuche. Warte ein paar Minuten und versuche es dann noch einmal.',
  'SIGN_IN.ERRORS.UNAVAILABLE':
    'Vorlan antwortet nicht. Prüfe deine Verbindung und versuche es gleich noch einmal.',
  'SIGN_IN.ERRORS.CLOSED_ACCOUNT':
    'Dieses Konto wurde geschlossen. Kontaktiere den Support, wenn du seine Unterlagen brauchst.',
  'SIGN_IN.ERRORS.UNCONFIRMED_ACCOUNT':
    'Dein Konto ist noch nicht aktiv. Öffne den Link in der E-Mail, die du beim Erstellen des Kontos bekommen hast.',
  'SIGN_IN.ERRORS.UNKNOWN': 'Die Anmeldung ist fehlgeschlagen. Versuche es noch einmal.',
  'SIGN_IN.ERRORS.USERNAME_MISSING': 'Gib deine E-Mail oder deinen Benutzernamen ein.',
  'SIGN_IN.ERRORS.WRONG_CREDENTIALS':
    'Diese Angaben passen zu keinem Konto. Prüfe E-Mail und Passwort.',
  'SIGN_IN.FINRA_DISCLAIMER':
    'Aktien werden von einem Mitglied der <0>FINRA</0> und der <1>SIPC</1> angeboten. Kryptowerte schützt die SIPC nicht. <2>Hinweise lesen</2>.',
  'SIGN_IN.FORGOT_PASSWORD': 'Passwort vergessen?',
  'SIGN_IN.FORGOT_USERNAME': 'Benutzernamen vergessen?',
  'SIGN_IN.PASSWORD_LABEL': 'Passwort',
  'SIGN_IN.RESET_PASSWORD_FLOW.API_ERROR_TEXT':
    'Wir konnten die E-Mail nicht senden. Prüfe deine Verbindung und versuche es noch einmal.',
  'SIGN_IN.RESET_PASSWORD_FLOW.BUTTON_TEXT': 'Link senden',
  'SIGN_IN.RESET_PASSWORD_FLOW.CONTACT_SUPPORT': 'Support kontaktieren',
  'SIGN_IN.RESET_PASSWORD_FLOW.EMAIL_LABEL': 'E-Mail',
  'SIGN_IN.RESET_PASSWORD_FLOW.FORGOT_EMAIL': 'E-Mail-Adresse vergessen?',
  'SIGN_IN.RESET_PASSWORD_FLOW.INVALID_EMAIL_TEXT': 'Gib eine Adresse wie name@example.com ein.',
  'SIGN_IN.RESET_PASSWORD_FLOW.TEXT':
    'Gib die E-Mail-Adresse deines Kontos ein, und wir senden dir einen Link.',
  'SIGN_IN.RESET_PASSWORD_FLOW.TITLE': 'Passwort zurücksetzen',
  'SIGN_IN.RESET_PASSWORD_FLOW.TOO_MANY_REQUESTS_TEXT':
    'Zu viele Anfragen. Warte ein paar Minuten und versuche es dann noch einmal.',
  'SIGN_IN.SAVED_ACCOUNTS': 'Gespeicherte Konten',
  'SIGN_IN.SUBMIT': 'Anmelden',
  'SIGN_IN.TEXT': 'Melde dich an, um dein Portfolio zu sehen.',
  'SIGN_IN.TITLE': 'Willkommen zurück',
  'SIGN_IN.USERNAME_LABEL': 'E-Mail oder Benutzername',
  'SIGN_IN_FORGOT_USERNAME.API_ERROR_TEXT':
    'Wir konnten die E-Mail nicht senden. Prüfe deine Verbindung und versuche es noch einmal.',
  'SIGN_IN_FORGOT_USERNAME.EMAIL_LABEL': 'E-Mail',
  'SIGN_IN_FORGOT_USERNAME.FORGOT_EMAIL_TEXT': 'E-Mail-Adresse vergessen? Support kontaktieren',
  'SIGN_IN_FORGOT_USERNAME.INVALID_EMAIL_TEXT': 'Gib eine Adresse wie name@example.com ein.',
  'SIGN_IN_FORGOT_USERNAME.SEND_EMAIL_BUTTON_TEXT': 'E-Mail senden',
  'SIGN_IN_FORGOT_USERNAME.TEXT':
    'Gib die E-Mail-Adresse deines Kontos ein, und wir senden deinen Benutzernamen dorthin.',
  'SIGN_IN_FORGOT_USERNAME.TITLE': 'Benutzernamen finden',
  'SIGN_IN_FORGOT_USERNAME.TOO_MANY_REQUESTS_TEXT':
    'Zu viele Anfragen. Warte ein paar Minuten und versuche es dann noch einmal.',
  'SIGN_IN_FORGOT_USERNAME_SUCCESS.OPEN_EMAIL_APP_BUTTON_TEXT': 'E-Mail-App öffnen',
  'SIGN_IN_FORGOT_USERNAME_SUCCESS.TEXT':
    'Wenn es zu dieser Adresse ein Konto gibt, haben wir deinen Benutzernamen dorthin gesendet.',
  'SIGN_IN_FORGOT_USERNAME_SUCCESS.TITLE': 'Sieh in dein Postfach',
  'SIGN_IN_SHARED_SESSION_AVAILABLE.CONTINUE_BUTTON_TEXT': 'Weiter',
  'SIGN_IN_SHARED_SESSION_AVAILABLE.TEXT':
    'Wenn du dich hier anmeldest, können die anderen Vorlan-Apps auf diesem Handy dieselbe Anmeldung nutzen.',
  'SIGN_IN_SHARED_SESSION_AVAILABLE.TITLE': 'Eine Anmeldung für alle Vorlan-Apps',
  'SIGN_OUT_BOTTOM_SHEET_SESSION_SHARING.BODY':
    'Die Vorlan-Apps auf diesem Handy teilen sich eine Anmeldung, du wirst also überall abgemeldet.',
  'SIGN_OUT_BOTTOM_SHEET_SESSION_SHARING.SIGN_OUT_BTN': 'Abmelden',
  'SIGN_OUT_BOTTOM_SHEET_SESSION_SHARING.TITLE': 'Von allen Vorlan-Apps abmelden?',
  'SIGN_OUT_SHEET.BODY': 'Um dein Konto zu sehen, musst du dich dann neu anmelden.',
  'SIGN_OUT_SHEET.CONFIRM': 'Abmelden',
  'SIGN_OUT_SHEET.TITLE': 'Abmelden?',
  'SIGN_OUT_UNHEARD.TEXT':
    'Du bist auf diesem Gerät abgemeldet, aber Vorlan hat nicht geantwortet. Deine Sitzung endet bald automatisch.',
  'SIGN_OUT_UNHEARD.TITLE': 'Du bist vielleicht noch anderswo angemeldet',
  'VERIFY_DEVICE_LINK_EXPIRED.BACK_TO_SIGN_IN_BUTTON_TEXT': 'Zurück zur Anmeldung',
  'VERIFY_DEVICE_LINK_EXPIRED.TEXT':
    'Dieses Gerät wurde nicht rechtzeitig freigegeben. Melde dich noch einmal an, dann senden wir dir einen neuen Link.',
  'VERIFY_DEVICE_LINK_EXPIRED.TITLE': 'Der Link ist abgelaufen',
  'START.CREATE_ACCOUNT': 'Konto erstellen',
  'START.GET_STARTED': 'Los geht’s',
};
