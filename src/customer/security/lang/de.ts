/**
 * Maps text keys to their German wording for the security screens, from saved accounts and device
 * verification to passkeys, passwords and sign-out. The keys must stay as the code asks for them,
 * since some are put together at run time, like those of the two removal sheets. Names in double
 * braces are filled in on use and have to survive a rewording, as does the Link tag. Endings
 * choose a variant: with a count of 1, PASSCODE.ENTER.WRONG takes the text ending in _one, and
 * with 3 the _other text, which reads 'Du hast noch 3 Versuche.'
 */
export default {
  'SIGN_IN_MANAGE_ACCOUNTS.NOTICE':
    'Diese Konten haben sich auf diesem Gerät angemeldet. Wenn du eines entfernst, wird es nicht geschlossen.',
  'SIGN_IN_MANAGE_ACCOUNTS.REMOVE_ALL_ACCOUNTS': 'Alle Konten entfernen',
  'SIGN_IN_MANAGE_ACCOUNTS.TITLE': 'Gespeicherte Konten',
  'SIGN_IN_MANAGE_ACCOUNTS_REMOVE_ALL_ACCOUNTS_BOTTOM_SHEET.BODY':
    'Dieses Gerät vergisst sie. Die Konten bleiben bestehen.',
  'SIGN_IN_MANAGE_ACCOUNTS_REMOVE_ALL_ACCOUNTS_BOTTOM_SHEET.CANCEL_BTN': 'Abbrechen',
  'SIGN_IN_MANAGE_ACCOUNTS_REMOVE_ALL_ACCOUNTS_BOTTOM_SHEET.REMOVAL_FAILURE_TOAST_BODY':
    'Es wurde nichts geändert. Versuche es noch einmal.',
  'SIGN_IN_MANAGE_ACCOUNTS_REMOVE_ALL_ACCOUNTS_BOTTOM_SHEET.REMOVAL_FAILURE_TOAST_TITLE':
    'Die Konten konnten nicht entfernt werden',
  'SIGN_IN_MANAGE_ACCOUNTS_REMOVE_ALL_ACCOUNTS_BOTTOM_SHEET.REMOVAL_SUCCESS_TOAST':
    'Alle Konten entfernt',
  'SIGN_IN_MANAGE_ACCOUNTS_REMOVE_ALL_ACCOUNTS_BOTTOM_SHEET.REMOVE_BTN': 'Entfernen',
  'SIGN_IN_MANAGE_ACCOUNTS_REMOVE_ALL_ACCOUNTS_BOTTOM_SHEET.TITLE': 'Alle Konten entfernen?',
  'SIGN_IN_MANAGE_ACCOUNTS_REMOVE_SINGLE_ACCOUNT_BOTTOM_SHEET.BODY':
    'Dieses Gerät vergisst es. Das Konto bleibt bestehen.',
  'SIGN_IN_MANAGE_ACCOUNTS_REMOVE_SINGLE_ACCOUNT_BOTTOM_SHEET.CANCEL_BTN': 'Abbrechen',
  'SIGN_IN_MANAGE_ACCOUNTS_REMOVE_SINGLE_ACCOUNT_BOTTOM_SHEET.REMOVAL_FAILURE_TOAST_BODY':
    'Es wurde nichts geändert. Versuche es noch einmal.',
  'SIGN_IN_MANAGE_ACCOUNTS_REMOVE_SINGLE_ACCOUNT_BOTTOM_SHEET.REMOVAL_FAILURE_TOAST_TITLE':
    'Das Konto konnte nicht entfernt werden',
  'SIGN_IN_MANAGE_ACCOUNTS_REMOVE_SINGLE_ACCOUNT_BOTTOM_SHEET.REMOVAL_SUCCESS_TOAST':
    'Konto entfernt',
  'SIGN_IN_MANAGE_ACCOUNTS_REMOVE_SINGLE_ACCOUNT_BOTTOM_SHEET.REMOVE_BTN': 'Entfernen',
  'SIGN_IN_MANAGE_ACCOUNTS_REMOVE_SINGLE_ACCOUNT_BOTTOM_SHEET.TITLE': 'Dieses Konto entfernen?',
  'VERIFY_DEVICE.A11Y_LABELS.CLOSE_BUTTON': 'Schließen',
  'VERIFY_DEVICE.INVALID_PASSKEY_ERROR_NOTIFICATION.TEXT':
    'Versuche es noch einmal oder wähle einen anderen Weg, dieses Gerät zu verifizieren.',
  'VERIFY_DEVICE.INVALID_PASSKEY_ERROR_NOTIFICATION.TITLE': 'Dein Passkey wurde nicht bestätigt',
  'VERIFY_DEVICE.PERSONA_SOMETHING_WENT_WRONG_NOTIFICATION.TEXT':
    'Prüfe deine Verbindung und versuche es noch einmal.',
  'VERIFY_DEVICE.PERSONA_SOMETHING_WENT_WRONG_NOTIFICATION.TITLE':
    'Die Identitätsprüfung hat nicht funktioniert',
  'VERIFY_DEVICE.START.BODY':
    'Dafür brauchen wir ein Gerät, von dem wir wissen, dass es deins ist. Du musst es nur einmal verifizieren.',
  'VERIFY_DEVICE.START.IDENTITY_BUTTON_TEXT': 'Mit Ausweis verifizieren',
  'VERIFY_DEVICE.START.TITLE': 'Dieses Gerät verifizieren',
  'VERIFY_DEVICE.START.WHICH_PASSKEYS': 'Welche Passkeys kann ich nutzen?',
  'VERIFY_DEVICE.USE_VERIFY_DEVICE.DEVICE_VERIFIED_SUCCESSFULLY_TOAST.TEXT':
    'Dieses Gerät ist verifiziert',
  'VERIFY_DEVICE.USE_VERIFY_DEVICE.MANUAL_VERIFICATION_STARTED_TOAST.TEXT':
    'Deine Prüfung ist angefordert',
  'VERIFY_DEVICE.VERIFICATION_FAILURE.BODY':
    'Sorge für gutes Licht und nimm einen gültigen Ausweis auf deinen Namen.',
  'VERIFY_DEVICE.VERIFICATION_FAILURE.MANUAL_VERIFICATION_BUTTON_TEXT':
    'Manuelle Prüfung anfordern',
  'VERIFY_DEVICE.VERIFICATION_FAILURE.OR_TEXT': 'oder',
  'VERIFY_DEVICE.VERIFICATION_FAILURE.PASSKEY_BUTTON_TEXT': 'Passkey verwenden',
  'VERIFY_DEVICE.VERIFICATION_FAILURE.TITLE': 'Wir konnten nicht bestätigen, dass du es bist',
  'VERIFY_DEVICE.VERIFICATION_FAILURE.TRY_AGAIN_BUTTON_TEXT': 'Erneut versuchen',
  'VERIFY_DEVICE.VERIFIED_PASSKEYS_BOTTOM_SHEET.BODY':
    'Ein Passkey kann für dieses Gerät bürgen, wenn du ihn auf einem schon verifizierten Gerät hinzugefügt hast.',
  'VERIFY_DEVICE.VERIFIED_PASSKEYS_BOTTOM_SHEET.TITLE': 'Verifizierte Passkeys',
  'VERIFY_DEVICE.VERIFY_DEVICE_VALIDATION.BODY':
    'Das dauert meist ein paar Sekunden. Wenn du die Seite schließt, senden wir dir das Ergebnis per E-Mail.',
  'VERIFY_DEVICE.VERIFY_DEVICE_VALIDATION.TITLE': 'Deine Identität wird geprüft',
  'OAUTH_AUTHORIZE.connectBottomSheet.doneButton': 'Fertig',
  'OAUTH_AUTHORIZE.failure.closeButton': 'Schließen',
  'OAUTH_AUTHORIZE.failure.subtitle':
    'Die Anfrage ist ungültig, oder wir konnten sie nicht abschließen. Prüfe deine Verbindung und beginne dann in der anderen App noch einmal.',
  'OAUTH_AUTHORIZE.failure.title': 'Diese App konnte nicht verbunden werden',
  'OAUTH_AUTHORIZE.redirect.note':
    'Wenn sich {{app}} nicht automatisch öffnet, tippe unten auf den Button.',
  'OAUTH_AUTHORIZE.redirect.openRedirectButton': 'Zurück zu {{app}}',
  'OAUTH_AUTHORIZE.redirect.subtitle': 'Wir bringen dich dorthin zurück, um es abzuschließen.',
  'OAUTH_AUTHORIZE.redirect.title': '{{app}} ist verbunden',
  'PASSCODE.CREATE.MISMATCH': 'Die beiden PINs sind verschieden. Wähle noch einmal eine.',
  'PASSCODE.CREATE.REPEAT_TITLE': 'App-PIN wiederholen',
  'PASSCODE.CREATE.TEXT':
    'Dieses Handy hat keine Displaysperre, deshalb fragen wir beim Start der App nach einer PIN.',
  'PASSCODE.CREATE.TITLE': 'App-PIN erstellen',
  'PASSCODE.ENTER.TEXT': 'Vergessen? Melde dich ab und wieder an, um eine neue zu wählen.',
  'PASSCODE.ENTER.TITLE': 'Gib deine App-PIN ein',
  'PASSCODE.ENTER.WRONG_one':
    'Das ist nicht deine App-PIN. Noch ein Versuch, dann melden wir dich ab.',
  'PASSCODE.ENTER.WRONG_other': 'Das ist nicht deine App-PIN. Du hast noch {{count}} Versuche.',
  'PASSCODE.SIGN_OUT': 'Abmelden',
  'OWNER_LOCK.TEXT': 'Bestätige, dass du es bist, um dein Konto auf diesem Handy zu öffnen.',
  'OWNER_LOCK.TITLE': 'Vorlan ist gesperrt',
  'OWNER_LOCK.UNLOCK': 'Entsperren',
  'PASSKEY_PROMOTION.ADD_PASSKEY.SUCCESS_BUTTON_TEXT': 'Passkey hinzugefügt',
  'PASSKEY_PROMOTION.ADD_PASSKEY_BUTTON': 'Passkey hinzufügen',
  'PASSKEY_PROMOTION.AUTHENTICATOR_APP_HEADING': 'Anmelden, ohne Codes zu tippen',
  'PASSKEY_PROMOTION.DESCRIPTION':
    'Dein Gesicht, dein Fingerabdruck oder die Displaysperre beweist, dass du es bist. Es wird nichts getippt, also kann nichts abgefischt werden.',
  'PASSKEY_PROMOTION.FASTER_SIGN_IN': 'Und es geht schneller als mit einem Passwort.',
  'PASSKEY_PROMOTION.JUST_A_FEW_SECONDS': 'Es dauert nur ein paar Sekunden.',
  'PASSKEY_PROMOTION.LEARN_MORE': 'Mehr über Passkeys',
  'PASSKEY_PROMOTION.LEGACY_METHOD_HEADING': 'Wechsle zu einem Passkey',
  'PASSKEY_PROMOTION.NO_2FA_HEADING': 'Schütze dein Konto mit einem Passkey',
  'PASSKEY_PROMOTION.SKIP_BUTTON': 'Nicht jetzt',
  'PASSKEY_PROMOTION.SKIP_DEVICE_APPROVAL':
    'Mit einem Passkey braucht ein neues Gerät keine Freigabe per E-Mail.',
  'PASSKEY_PROMOTION.SKIP_DEVICE_APPROVAL_TITLE': 'Nächstes Mal ohne E-Mail',
  'PASSKEY_PROMOTION.TITLE': 'Passkeys',
  'TFA_PROMOTION.AUTHENTICATOR_APP.DESCRIPTION':
    'Ein sechsstelliger Code, der sich alle 30 Sekunden ändert.',
  'TFA_PROMOTION.AUTHENTICATOR_APP.TITLE': 'Authenticator-App',
  'TFA_PROMOTION.CONTINUE': 'Weiter',
  'TFA_PROMOTION.LEGACY_TEXT':
    'Er ersetzt dein zweites Passwort, das wie jedes andere gestohlen werden kann.',
  'TFA_PROMOTION.PASSKEY.BADGE': 'Empfohlen',
  'TFA_PROMOTION.PASSKEY.DESCRIPTION': 'Dein Gesicht, dein Fingerabdruck oder die Displaysperre.',
  'TFA_PROMOTION.PASSKEY.TITLE': 'Passkey',
  'TFA_PROMOTION.SKIP': 'Nicht jetzt',
  'TFA_PROMOTION.TEXT':
    'Damit reicht ein gestohlenes Passwort nicht aus, um in dein Konto zu kommen.',
  'TFA_PROMOTION.TITLE': 'Zweiten Faktor hinzufügen',
  'TFA_PROMOTION_SUCCESS.CLOSE_BUTTON_TEXT': 'Fertig',
  'TFA_PROMOTION_SUCCESS.DESCRIPTION':
    'Wir fragen nach deinem zweiten Faktor, wenn du dich anmeldest und bevor du etwas an deiner Sicherheit änderst.',
  'TFA_PROMOTION_SUCCESS.TITLE': 'Dein Konto ist jetzt sicherer',
  'ADD_AUTHENTICATOR_APP_ENTER_CODE.CODE_LABEL': 'Code',
  'ADD_AUTHENTICATOR_APP_ENTER_CODE.ENTER_BUTTON_TEXT': 'Authenticator hinzufügen',
  'ADD_AUTHENTICATOR_APP_ENTER_CODE.HEADING': 'Gib den Code ein',
  'ADD_AUTHENTICATOR_APP_ENTER_CODE.INVALID_CODE_ERROR':
    'Dieser Code stimmt nicht. Prüfe, ob er vom gerade hinzugefügten Eintrag kommt.',
  'ADD_AUTHENTICATOR_APP_ENTER_CODE.PASTE_BUTTON_TEXT': 'Einfügen',
  'ADD_AUTHENTICATOR_APP_ENTER_CODE.SUCCESS_TOAST_TEXT': 'Ab jetzt fragen wir nach ihren Codes.',
  'ADD_AUTHENTICATOR_APP_ENTER_CODE.SUCCESS_TOAST_TITLE': 'Authenticator-App hinzugefügt',
  'ADD_AUTHENTICATOR_APP_ENTER_CODE.TEXT':
    'Gib die 6 Ziffern ein, die deine Authenticator-App jetzt für Vorlan anzeigt.',
  'ADD_AUTHENTICATOR_APP_QR_CODE.CONTINUE_BUTTON_TEXT': 'Weiter',
  'ADD_AUTHENTICATOR_APP_QR_CODE.COPY_CODE_BUTTON_SUCCESS_TEXT': 'Kopiert',
  'ADD_AUTHENTICATOR_APP_QR_CODE.COPY_CODE_BUTTON_TEXT': 'Schlüssel kopieren',
  'ADD_AUTHENTICATOR_APP_QR_CODE.ERROR_TOAST_TEXT':
    'Prüfe deine Verbindung und versuche es noch einmal.',
  'ADD_AUTHENTICATOR_APP_QR_CODE.ERROR_TOAST_TITLE': 'Es konnte kein Schlüssel erstellt werden',
  'ADD_AUTHENTICATOR_APP_QR_CODE.OPEN_AUTHENTICATOR_APP_BUTTON_TEXT': 'Authenticator-App öffnen',
  'ADD_AUTHENTICATOR_APP_QR_CODE.STEPS.COPY_CODE.TEXT':
    'Zeig ihn niemandem: Er erzeugt alle deine Codes.',
  'ADD_AUTHENTICATOR_APP_QR_CODE.STEPS.COPY_CODE.TITLE':
    'Scanne den Code oder kopiere den Schlüssel',
  'ADD_AUTHENTICATOR_APP_QR_CODE.STEPS.ENTER_CODE.LINK_TEXT': 'Hilfe',
  'ADD_AUTHENTICATOR_APP_QR_CODE.STEPS.ENTER_CODE.TEXT': 'Bis dahin ändert sich nichts.',
  'ADD_AUTHENTICATOR_APP_QR_CODE.STEPS.ENTER_CODE.TITLE': 'Gib den ersten Code der App ein',
  'ADD_AUTHENTICATOR_APP_QR_CODE.STEPS.GET_APP.TEXT':
    'Jede App für zeitbasierte Codes ist geeignet.',
  'ADD_AUTHENTICATOR_APP_QR_CODE.STEPS.GET_APP.TITLE': 'Hol dir eine Authenticator-App',
  'AUTHENTICATOR_APP.ADD_AUTHENTICATOR_APP_BUTTON_TEXT': 'Authenticator-App hinzufügen',
  'AUTHENTICATOR_APP.AUTHENTICATOR_APP_ITEM_TITLE': 'Authenticator-App',
  'AUTHENTICATOR_APP.LEARN_MORE_LINK': 'Mehr über Authenticator-Apps',
  'AUTHENTICATOR_APP.MENU_BUTTONS.EDIT': 'Beschreibung ändern',
  'AUTHENTICATOR_APP.MENU_BUTTONS.REMOVE': 'Entfernen',
  'AUTHENTICATOR_APP.REPLACE_AUTHENTICATOR_APP_BUTTON_TEXT': 'Authenticator-App ersetzen',
  'AUTHENTICATOR_APP.SECTION_TITLE': 'Dein Authenticator',
  'AUTHENTICATOR_APP.TEXT':
    'Eine App auf deinem Handy zeigt alle 30 Sekunden einen neuen sechsstelligen Code. Wir fragen danach, wenn du dich anmeldest und bevor du etwas an deiner Sicherheit änderst.',
  'AUTHENTICATOR_APP.TEXT_funds':
    'Ein Code aus einer Authenticator-App, nach dem wir bei Auszahlungen und bei Einzahlungen von einem verknüpften Konto fragen. Er stoppt jemanden, der in deine Sitzung eingedrungen ist.',
  'AUTHENTICATOR_APP.TEXT_trade':
    'Ein Code aus einer Authenticator-App, nach dem wir fragen, wenn du sofort kaufst, verkaufst oder tauschst. Sparpläne, Zielkurs-Orders und IPO-Zeichnungen fragen nicht danach, und auch nicht Futures, On-Chain-Token und Prop-Konten.',
  'AUTHENTICATOR_APP.TITLE': 'Authenticator-App',
  'AUTHENTICATOR_APP.TITLE_funds': 'Code für Ein- und Auszahlungen',
  'AUTHENTICATOR_APP.TITLE_trade': 'Code fürs Handeln',
  'PASSKEYS.ADD_PASSKEY.ERROR_TOAST_TEXT': 'Prüfe deine Verbindung und versuche es noch einmal.',
  'PASSKEYS.ADD_PASSKEY.ERROR_TOAST_TITLE': 'Es wurde kein Passkey hinzugefügt',
  'PASSKEYS.ADD_PASSKEY.SUCCESS_TOAST_TITLE': 'Passkey hinzugefügt',
  'PASSKEYS.ADD_PASSKEY_BUTTON_TEXT': 'Passkey hinzufügen',
  'PASSKEYS.LEARN_MORE_LINK': 'Mehr über Passkeys',
  'PASSKEYS.MENU_BUTTONS.EDIT': 'Beschreibung ändern',
  'PASSKEYS.MENU_BUTTONS.REMOVE': 'Entfernen',
  'PASSKEYS.PASSKEY_ITEM_TITLE': 'Passkey',
  'PASSKEYS.SECTION_TITLE': 'Deine Passkeys',
  'PASSKEYS.TEXT':
    'Melde dich mit Gesicht, Fingerabdruck oder Displaysperre an und bestätige damit Änderungen. Es gibt nichts zu tippen, also kann nichts abgefischt werden.',
  'PASSKEYS.TITLE': 'Passkeys',
  'STATIC_PASSWORD.LEARN_MORE_LINK': 'Mehr über zweite Passwörter',
  'STATIC_PASSWORD.SECTION_TITLE': 'Dein zweites Passwort',
  'STATIC_PASSWORD.STATIC_PASSWORD_ITEM_TITLE': 'Zweites Passwort',
  'STATIC_PASSWORD.TEXT': 'Ein festes Passwort, nach dem wir nach deinem ersten fragen.',
  'STATIC_PASSWORD.TITLE': 'Zweites Passwort',
  'STATIC_PASSWORD.WARNING_NOTIFICATION_TEXT':
    'Es ändert sich nie und kann deshalb wie jedes Passwort gestohlen werden. Füge einen Passkey oder eine Authenticator-App hinzu und entferne es dann.',
  'YUBIKEY.LEARN_MORE_LINK': 'Mehr über Sicherheitsschlüssel',
  'YUBIKEY.MENU_BUTTONS.EDIT': 'Beschreibung ändern',
  'YUBIKEY.MENU_BUTTONS.REMOVE': 'Entfernen',
  'YUBIKEY.SECTION_TITLE': 'Deine Sicherheitsschlüssel',
  'YUBIKEY.TEXT':
    'Ein Schlüssel, den du antippst oder einsteckst und der ein Einmalpasswort eintippt.',
  'YUBIKEY.TITLE': 'Sicherheitsschlüssel',
  'YUBIKEY.WARNING_NOTIFICATION_TEXT':
    'Dein Schlüssel funktioniert weiter, kann aber nicht wieder hinzugefügt werden, wenn du ihn entfernst. Einen neuen Schlüssel kannst du als Passkey hinzufügen.',
  'YUBIKEY.YUBIKEY_ITEM_TITLE': 'Sicherheitsschlüssel',
  'CANNOT_REMOVE_LAST_2FA_METHOD.GOT_IT_BUTTON_TEXT': 'Verstanden',
  'CANNOT_REMOVE_LAST_2FA_METHOD.TEXT':
    'Dein Konto hätte dann nur noch sein Passwort. Füge zuerst eine andere Anmeldemethode hinzu und entferne dann diese.',
  'CANNOT_REMOVE_LAST_2FA_METHOD.TITLE': 'Das ist deine letzte Methode',
  'EDIT_AUTHENTICATOR_APP.DESCRIPTION_LABEL': 'Beschreibung',
  'EDIT_AUTHENTICATOR_APP.DESCRIPTION_LENGTH_ERROR':
    'Das sind {{length}} Zeichen. Höchstens {{maxLength}} sind möglich.',
  'EDIT_AUTHENTICATOR_APP.ERROR_TOAST_TEXT': 'Prüfe deine Verbindung und versuche es noch einmal.',
  'EDIT_AUTHENTICATOR_APP.ERROR_TOAST_TITLE': 'Die Beschreibung konnte nicht gespeichert werden',
  'EDIT_AUTHENTICATOR_APP.SAVE_BUTTON_TEXT': 'Speichern',
  'EDIT_AUTHENTICATOR_APP.SUCCESS_TOAST_TITLE': 'Beschreibung gespeichert',
  'EDIT_AUTHENTICATOR_APP.TEXT': 'Ein paar Worte, an denen du den Eintrag erkennst.',
  'EDIT_AUTHENTICATOR_APP.TITLE': 'Beschreibe diese Authenticator-App',
  'EDIT_PASSKEY.DESCRIPTION_LABEL': 'Beschreibung',
  'EDIT_PASSKEY.DESCRIPTION_LENGTH_ERROR':
    'Das sind {{length}} Zeichen. Höchstens {{maxLength}} sind möglich.',
  'EDIT_PASSKEY.ERROR_TOAST_TEXT': 'Prüfe deine Verbindung und versuche es noch einmal.',
  'EDIT_PASSKEY.ERROR_TOAST_TITLE': 'Die Beschreibung konnte nicht gespeichert werden',
  'EDIT_PASSKEY.SAVE_BUTTON_TEXT': 'Speichern',
  'EDIT_PASSKEY.SUCCESS_TOAST_TITLE': 'Beschreibung gespeichert',
  'EDIT_PASSKEY.TEXT': 'Ein paar Worte, an denen du den Eintrag erkennst.',
  'EDIT_PASSKEY.TITLE': 'Beschreibe diesen Passkey',
  'EDIT_YUBIKEY.DESCRIPTION_LABEL': 'Beschreibung',
  'EDIT_YUBIKEY.DESCRIPTION_LENGTH_ERROR':
    'Das sind {{length}} Zeichen. Höchstens {{maxLength}} sind möglich.',
  'EDIT_YUBIKEY.ERROR_TOAST_TEXT': 'Prüfe deine Verbindung und versuche es noch einmal.',
  'EDIT_YUBIKEY.ERROR_TOAST_TITLE': 'Die Beschreibung konnte nicht gespeichert werden',
  'EDIT_YUBIKEY.SAVE_BUTTON_TEXT': 'Speichern',
  'EDIT_YUBIKEY.SUCCESS_TOAST_TITLE': 'Beschreibung gespeichert',
  'EDIT_YUBIKEY.TEXT': 'Ein paar Worte, an denen du den Eintrag erkennst.',
  'EDIT_YUBIKEY.TITLE': 'Beschreibe diesen Sicherheitsschlüssel',
  'REMOVE_AUTHENTICATOR_APP.DESCRIPTION_LABEL': 'Beschreibung',
  'REMOVE_AUTHENTICATOR_APP.ERROR_TOAST_TEXT':
    'Prüfe deine Verbindung und versuche es noch einmal.',
  'REMOVE_AUTHENTICATOR_APP.ERROR_TOAST_TITLE':
    'Deine Authenticator-App konnte nicht entfernt werden',
  'REMOVE_AUTHENTICATOR_APP.REMOVE_BUTTON_TEXT': 'Entfernen',
  'REMOVE_AUTHENTICATOR_APP.SUCCESS_TOAST_TITLE': 'Authenticator-App entfernt',
  'REMOVE_AUTHENTICATOR_APP.TEXT':
    'Ihre Codes funktionieren dann nicht mehr, und wir fragen nicht mehr danach.',
  'REMOVE_AUTHENTICATOR_APP.TITLE': 'Authenticator-App entfernen?',
  'REMOVE_MASTER_KEY.ERROR_TOAST_TEXT': 'Prüfe deine Verbindung und versuche es noch einmal.',
  'REMOVE_MASTER_KEY.ERROR_TOAST_TITLE': 'Dein Hauptschlüssel konnte nicht entfernt werden',
  'REMOVE_MASTER_KEY.REMOVE_BUTTON_TEXT': 'Entfernen',
  'REMOVE_MASTER_KEY.SUCCESS_TOAST_TITLE': 'Hauptschlüssel entfernt',
  'REMOVE_MASTER_KEY.TEXT':
    'Wer deine E-Mails lesen kann, könnte dann dein Passwort zurücksetzen lassen.',
  'REMOVE_MASTER_KEY.TITLE': 'Hauptschlüssel entfernen?',
  'REMOVE_PASSKEY.DESCRIPTION_LABEL': 'Beschreibung',
  'REMOVE_PASSKEY.ERROR_TOAST_TEXT': 'Prüfe deine Verbindung und versuche es noch einmal.',
  'REMOVE_PASSKEY.ERROR_TOAST_TITLE': 'Dein Passkey konnte nicht entfernt werden',
  'REMOVE_PASSKEY.NAME_LABEL': 'Name',
  'REMOVE_PASSKEY.REMOVE_BUTTON_TEXT': 'Entfernen',
  'REMOVE_PASSKEY.SUCCESS_TOAST_TITLE': 'Passkey entfernt',
  'REMOVE_PASSKEY.TEXT':
    'Du kannst dich damit dann nicht mehr anmelden. Danach kannst du ihn auch von deinem Gerät löschen.',
  'REMOVE_PASSKEY.TITLE': 'Passkey entfernen?',
  'REMOVE_STATIC_PASSWORD.ERROR_TOAST_TEXT': 'Prüfe deine Verbindung und versuche es noch einmal.',
  'REMOVE_STATIC_PASSWORD.ERROR_TOAST_TITLE': 'Dein zweites Passwort konnte nicht entfernt werden',
  'REMOVE_STATIC_PASSWORD.REMOVE_BUTTON_TEXT': 'Entfernen',
  'REMOVE_STATIC_PASSWORD.SUCCESS_TOAST_TITLE': 'Zweites Passwort entfernt',
  'REMOVE_STATIC_PASSWORD.TEXT':
    'Wir fragen dann nicht mehr danach, und es kann nicht wieder hinzugefügt werden.',
  'REMOVE_STATIC_PASSWORD.TITLE': 'Zweites Passwort entfernen?',
  'REMOVE_YUBIKEY.DESCRIPTION_LABEL': 'Beschreibung',
  'REMOVE_YUBIKEY.ERROR_TOAST_TEXT': 'Prüfe deine Verbindung und versuche es noch einmal.',
  'REMOVE_YUBIKEY.ERROR_TOAST_TITLE': 'Dein Sicherheitsschlüssel konnte nicht entfernt werden',
  'REMOVE_YUBIKEY.NAME_LABEL': 'Name',
  'REMOVE_YUBIKEY.REMOVE_BUTTON_TEXT': 'Entfernen',
  'REMOVE_YUBIKEY.SUCCESS_TOAST_TITLE': 'Sicherheitsschlüssel entfernt',
  'REMOVE_YUBIKEY.TEXT':
    'Er funktioniert dann nicht mehr und lässt sich nur als Passkey wieder hinzufügen.',
  'REMOVE_YUBIKEY.TITLE': 'Sicherheitsschlüssel entfernen?',
  'CHANGE_PASSWORD.CURRENT_PASSWORD_LABEL': 'Aktuelles Passwort',
  'CHANGE_PASSWORD.CURRENT_PASSWORD_MISSING': 'Gib dein aktuelles Passwort ein.',
  'CHANGE_PASSWORD.ERRORS.FAILED':
    'Versuche es in ein paar Minuten noch einmal. Wird dein aktuelles Passwort dann abgelehnt, wurde das neue gespeichert.',
  'CHANGE_PASSWORD.ERRORS.FAILED_DESCRIPTION': 'Wir konnten die Änderung nicht bestätigen',
  'CHANGE_PASSWORD.ERRORS.INVALID_CURRENT_PASSWORD': 'Das ist nicht dein aktuelles Passwort.',
  'CHANGE_PASSWORD.ERRORS.SAME_AS_CURRENT': 'Das ist dein bisheriges Passwort. Wähle ein anderes.',
  'CHANGE_PASSWORD.ERRORS.WEAK_PASSWORD':
    'Dieses Passwort ist zu leicht zu erraten. Wähle ein stärkeres.',
  'CHANGE_PASSWORD.LEARN_MORE': 'Mehr erfahren',
  'CHANGE_PASSWORD.SUBMIT': 'Passwort speichern',
  'CHANGE_PASSWORD.SUCCESS': 'Passwort geändert',
  'CHANGE_PASSWORD.TEXT': 'Mit dem Speichern wirst du auf deinen anderen Geräten abgemeldet.',
  'CHANGE_PASSWORD.TITLE': 'Passwort ändern',
  'SECURITY_ABOVE_EVERYTHING.LABS_BUTTON_TEXT': 'Labs besuchen',
  'SECURITY_ABOVE_EVERYTHING.LABS_TEXT':
    'Unsere Forscher finden Schwachstellen, bevor andere es tun.',
  'SECURITY_ABOVE_EVERYTHING.LABS_TITLE': 'Vorlan Security Labs',
  'SECURITY_ABOVE_EVERYTHING.SUPPORT_BUTTON_TEXT': 'Artikel lesen',
  'SECURITY_ABOVE_EVERYTHING.SUPPORT_TEXT':
    'Schritt für Schritt durch jede Einstellung, die dein Konto schützt.',
  'SECURITY_ABOVE_EVERYTHING.SUPPORT_TITLE': 'Hilfeartikel',
  'SECURITY_ABOVE_EVERYTHING.TITLE': 'So schützen wir dich',
  'SECURITY_ABOVE_EVERYTHING.VIDEO_BUTTON_TEXT': 'Videos ansehen',
  'SECURITY_ABOVE_EVERYTHING.VIDEO_TEXT':
    'Kurze Filme über Passwörter, zweite Faktoren und die Tricks von Betrügern.',
  'SECURITY_ABOVE_EVERYTHING.VIDEO_TITLE': 'Videoanleitungen',
  'SECURITY_ABOVE_EVERYTHING.VORLAN_BUTTON_TEXT': 'Mehr dazu',
  'SECURITY_ABOVE_EVERYTHING.VORLAN_TEXT': 'Wie wir auf dein Geld und deine Daten aufpassen.',
  'SECURITY_ABOVE_EVERYTHING.VORLAN_TITLE': 'Sicherheit bei Vorlan',
  'SECURITY_SETTINGS.BADGE.ENABLED': 'An',
  'SECURITY_SETTINGS.BADGE.RECOMMENDED': 'Empfohlen',
  'SECURITY_SETTINGS.DEVICES': 'Freigegebene Geräte',
  'SECURITY_SETTINGS.EMAIL': 'E-Mail-Adresse',
  'SECURITY_SETTINGS.EXTRA_SECTION': 'Zusätzlicher Schutz',
  'SECURITY_SETTINGS.LOCK.BUTTON_TEXT': 'Warum?',
  'SECURITY_SETTINGS.LOCK.TEXT': 'Du kannst alles ansehen, aber hier nichts ändern.',
  'SECURITY_SETTINGS.LOCK.TITLE': 'Deine Einstellungen sind gesperrt',
  'SECURITY_SETTINGS.PROMOTION.BUTTON_TEXT': 'Einrichten',
  'SECURITY_SETTINGS.PROMOTION.TEXT':
    'Ein Passwort allein kann gestohlen werden. Füge einen zweiten Faktor hinzu, der beweist, dass du es bist.',
  'SECURITY_SETTINGS.PROMOTION.TITLE': 'Schütze dein Konto',
  'SECURITY_SETTINGS.SIGN_IN_SECTION': 'Anmeldedaten',
  'SECURITY_SETTINGS.TFA_SECTION': 'Zwei-Faktor-Authentifizierung',
  'SECURITY_SETTINGS.TITLE': 'Sicherheit',
  'INFO_PANEL.GLOBAL_SECURITY_LOCK.BUTTON_TEXT': 'Verstanden',
  'INFO_PANEL.GLOBAL_SECURITY_LOCK.TEXT':
    'Die globale Einstellungssperre ist an. Sie verhindert, dass jemand, auch du, die Daten und die Sicherheit deines Kontos ändert. <Link>So schaltest du sie aus</Link>.',
  'INFO_PANEL.GLOBAL_SECURITY_LOCK.TITLE': 'Deine Einstellungen sind gesperrt',
  'APPROVED_DEVICES.CURRENT': 'Du nutzt es gerade',
  'APPROVED_DEVICES.LAST_LOGIN': 'Letzte Anmeldung: {{date}}',
  'APPROVED_DEVICES.REMOVE': '{{name}} entfernen',
  'APPROVED_DEVICES.TEXT':
    'Diese Geräte hast du für dein Konto freigegeben. Entferne jedes, das du nicht kennst oder nicht mehr nutzt.',
  'APPROVED_DEVICES.TITLE': 'Freigegebene Geräte',
  'APPROVED_DEVICES.UNNAMED': 'Gerät ohne Namen',
  'REMOVE_DEVICE.ERROR_TOAST_TEXT': 'Prüfe deine Verbindung und versuche es noch einmal.',
  'REMOVE_DEVICE.ERROR_TOAST_TITLE': 'Das Gerät konnte nicht entfernt werden',
  'REMOVE_DEVICE.REMOVE_BUTTON_TEXT': 'Entfernen',
  'REMOVE_DEVICE.SUCCESS_TOAST_TITLE': 'Gerät entfernt',
  'REMOVE_DEVICE.TEXT':
    '„{{name}}“ wird abgemeldet und muss vor der nächsten Anmeldung neu freigegeben werden.',
  'REMOVE_DEVICE.TEXT_CURRENT':
    'Du nutzt „{{name}}“ gerade. Wenn du es entfernst, wirst du abgemeldet und musst es vor der nächsten Anmeldung neu freigeben.',
  'REMOVE_DEVICE.TITLE': 'Gerät entfernen?',
  'SIGN_OUT_EVERYWHERE.CONFIRM': 'Überall abmelden',
  'SIGN_OUT_EVERYWHERE.FAILED_TEXT':
    'Wir haben keine Bestätigung erhalten. Prüfe deine Verbindung und versuche es noch einmal.',
  'SIGN_OUT_EVERYWHERE.FAILED_TITLE': 'Du bist vielleicht noch anderswo angemeldet',
  'SIGN_OUT_EVERYWHERE.TEXT':
    'Das beendet deine Sitzung auf allen Geräten und in allen Browsern, auch auf diesem. Deine Geräte bleiben freigegeben.',
  'SIGN_OUT_EVERYWHERE.TITLE': 'Überall abmelden?',
};
