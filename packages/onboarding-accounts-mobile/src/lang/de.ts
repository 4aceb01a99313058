export default {
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.LATER': 'Erst umsehen',
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.NEXT': 'Meine Identität verifizieren',
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.TEXT':
    'Bevor du Geld einzahlst oder handelst, müssen wir wissen, wer du bist. Es dauert ein paar Minuten.',
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.TITLE': 'Dein Konto ist angelegt',
  'ONBOARDING.ACCOUNT_RESTRICTED.CLOSE': 'Schließen',
  'ONBOARDING.ACCOUNT_RESTRICTED.TEXT':
    'An deinem Wohnort können wir unsere Dienste nicht anbieten, deshalb sind mit diesem Konto weder Einzahlungen noch Handel möglich.',
  'ONBOARDING.ACCOUNT_RESTRICTED.TITLE': 'Dein Konto ist eingeschränkt',
  'ONBOARDING.ACTIVATION_SIGNIN.NEXT': 'Konto aktivieren',
  'ONBOARDING.ACTIVATION_SIGNIN.PASSWORD_MISSING':
    'Gib das Passwort ein, mit dem du dein Konto erstellt hast.',
  'ONBOARDING.ACTIVATION_SIGNIN.START_OVER': 'Konto neu erstellen',
  'ONBOARDING.ACTIVATION_SIGNIN.TEXT':
    'Gib deine Zugangsdaten und den Code aus unserer E-Mail ein.',
  'ONBOARDING.ACTIVATION_SIGNIN.TITLE': 'Konto fertig einrichten',
  'ONBOARDING.ACTIVATION_SIGNIN.WRONG_CREDENTIALS':
    'Zu dieser E-Mail und diesem Passwort finden wir kein begonnenes Konto. Prüfe beides oder erstelle das Konto neu.',
  'ONBOARDING.AUTO_EARN_CONSENT':
    'Die Bedingungen gelten auch für Auto Earn, das du jederzeit ein- und ausschalten kannst.',
  'ONBOARDING.CONFIRM_ACCOUNT.NEXT': 'Konto erstellen',
  'ONBOARDING.CONFIRM_ACCOUNT.PRIMING':
    'Danach fragen wir, wo du wohnst, und verifizieren deine Identität. Halte deinen Ausweis bereit.',
  'ONBOARDING.CONFIRM_ACCOUNT.TEXT':
    'Du hast noch kein {{APP_TITLE}}-Konto. Wir können jetzt eins für dich eröffnen.',
  'ONBOARDING.CONFIRM_ACCOUNT.TITLE': 'Bestätige dein neues Konto',
  'ONBOARDING.COUNTRY.CHECK_STALLED':
    'Dein Standort kann gerade nicht geprüft werden. Wir versuchen es weiter.',
  'ONBOARDING.COUNTRY.COUNTRY_SELECTOR': 'Länderauswahl',
  'ONBOARDING.COUNTRY.LABEL': 'Land',
  'ONBOARDING.COUNTRY.NEXT': 'Weiter',
  'ONBOARDING.COUNTRY.PROVINCE': 'Provinz',
  'ONBOARDING.COUNTRY.REGIONS_STALLED':
    'Die Liste kann gerade nicht geladen werden. Wir versuchen es weiter.',
  'ONBOARDING.COUNTRY.REGION_SELECTOR': 'Regionsauswahl',
  'ONBOARDING.COUNTRY.SIGN_OUT': 'Abmelden',
  'ONBOARDING.COUNTRY.STATE': 'Bundesstaat',
  'ONBOARDING.COUNTRY.STATE_V2': 'Bundesland oder Provinz',
  'ONBOARDING.COUNTRY.TEXT':
    'Davon hängt ab, was wir dir anbieten können, und es muss zu deinen Dokumenten passen.',
  'ONBOARDING.COUNTRY.TITLE': 'Wähle dein Land',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.ACCOUNT_ACTIVE':
    'Dein Konto ist schon aktiv. Schließe diese Seite und melde dich dann an.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.ACCOUNT_CLOSED':
    'Dieses Konto wurde geschlossen. Kontaktiere den Support, wenn du seine Unterlagen brauchst.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.CODE_EXPIRED':
    'Dieser Code funktioniert nicht mehr. Fordere eine neue E-Mail an.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.CODE_INCOMPLETE': 'Gib die 6 Ziffern aus unserer E-Mail ein.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.CODE_WRONG':
    'Dieser Code stimmt nicht. Sieh in unsere neueste E-Mail.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.EMAIL_INVALID':
    'Gib eine E-Mail-Adresse wie name@example.com ein.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.EMAIL_TAKEN':
    'Zu dieser Adresse gibt es schon ein Konto. Melde dich an oder nimm eine andere.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.GENERIC': 'Etwas ist schiefgelaufen. Versuche es noch einmal.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.GENERIC_TITLE': 'Dein Konto konnte nicht erstellt werden',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.PASSWORD_WEAK':
    'Wähle ein Passwort, das alle Regeln unten erfüllt.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.REFERRAL_NOT_ELIGIBLE':
    'Dein Einladungscode gilt an deinem Wohnort nicht. Entferne ihn, um weiterzumachen.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.REFERRAL_OWN':
    'Das ist dein eigener Einladungscode. Nimm den, den dir jemand gegeben hat.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.REFERRAL_UNKNOWN': 'Diesen Einladungscode kennen wir nicht.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.TOO_MANY':
    'Zu viele Versuche. Warte ein paar Minuten und versuche es dann noch einmal.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.UNAVAILABLE':
    '{{APP_TITLE}} ist gerade nicht erreichbar. Prüfe deine Verbindung und versuche es noch einmal.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.UNKNOWN':
    'Wir haben keine Antwort bekommen, und deine Angaben sind vielleicht schon gespeichert. Prüfe deine Verbindung und versuche es noch einmal.',
  'ONBOARDING.EMAIL.LABEL': 'E-Mail',
  'ONBOARDING.EMAIL.NEXT': 'Weiter',
  'ONBOARDING.EMAIL.PASSWORD_LABEL': 'Passwort',
  'ONBOARDING.EMAIL.SIGN_IN': 'Ich habe schon ein Konto',
  'ONBOARDING.EMAIL.TEXT': 'Wir senden dir einen Code, um deine Adresse zu bestätigen.',
  'ONBOARDING.EMAIL.TITLE': 'Konto erstellen',
  'ONBOARDING.EMI_DISCLAIMER':
    'Geld auf deinem Konto ist E-Geld. Es wird gesichert verwahrt, ist aber nicht durch das Financial Services Compensation Scheme gedeckt.',
  'ONBOARDING.FINRA_DISCLAIMER':
    'Aktien werden von einem Mitglied der <0>FINRA</0> und der <1>SIPC</1> angeboten. Kryptowerte schützt die SIPC nicht. <2>Hinweise lesen</2>.',
  'ONBOARDING.MICA_DISCLAIMER':
    'Kryptowerte können ihren Wert verlieren und sind durch keine Einlagensicherung oder Anlegerentschädigung gedeckt.',
  'ONBOARDING.REFERRAL_CODE_PANEL.APPLY': 'Code übernehmen',
  'ONBOARDING.REFERRAL_CODE_PANEL.DONE': 'Fertig',
  'ONBOARDING.REFERRAL_CODE_PANEL.EXPIRED':
    'Ein Code kann nur innerhalb von zwei Stunden nach dem Erstellen des Kontos hinzugefügt werden.',
  'ONBOARDING.REFERRAL_CODE_PANEL.LABEL': 'Einladungscode',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.AFFILIATE.BODY.LOTTERY':
    'Mit diesem Angebot nimmst du an einer Verlosung teil, sobald du die Bedingungen erfüllst.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.AFFILIATE.BODY.MILESTONES':
    'Dieses Angebot belohnt jeden Meilenstein, den du erreichst.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.AFFILIATE.BODY.SIMPLE':
    'Dieses Angebot belohnt dich, sobald du die Bedingungen erfüllst.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.BODY.LOTTERY':
    'Ihr nehmt beide an einer Verlosung teil, sobald du die Bedingungen erfüllst.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.BODY.MILESTONES':
    'Ihr bekommt beide Prämien, wenn du die Meilensteine erreichst.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.BODY.SIMPLE':
    'Für diese Einladung bekommst du {{rewardAmount}}, sobald du die Bedingungen erfüllst.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.BODY.SIMPLE.NO_AMOUNT':
    'Für diese Einladung bekommst du eine Prämie, sobald du die Bedingungen erfüllst.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.TITLE': 'Code übernommen',
  'ONBOARDING.REFERRAL_CODE_PANEL.REMOVE': 'Code entfernen',
  'ONBOARDING.REFERRAL_CODE_PANEL.TEXT':
    'Gib den Code ein, den du von jemandem oder aus einer Aktion hast.',
  'ONBOARDING.REFERRAL_CODE_PANEL.TITLE': 'Einladungscode hinzufügen',
  'ONBOARDING.REFERRAL_CODE_PROMPT.ADD': 'Hast du einen Einladungscode?',
  'ONBOARDING.REFERRAL_CODE_PROMPT.APPLIED': 'Einladungscode übernommen',
  'ONBOARDING.REFERRAL_CODE_PROMPT.CHANGE': 'Einladungscode ändern',
  'ONBOARDING.REFERRAL_TOASTS.LOCATION_UNAVAILABLE.BODY':
    'Du kannst trotzdem ein Konto erstellen, ohne die Prämie. Tippe, um die Bedingungen des Angebots zu lesen.',
  'ONBOARDING.REFERRAL_TOASTS.LOCATION_UNAVAILABLE.TITLE': 'Dein Code gilt an deinem Wohnort nicht',
  'ONBOARDING.REFERRAL_TOASTS.REFERRAL_PLAN_INVALID.BODY':
    'Gib ihn noch einmal ein oder mach ohne die Prämie weiter.',
  'ONBOARDING.REFERRAL_TOASTS.REFERRAL_PLAN_INVALID.TITLE':
    'Dein Code konnte nicht bestätigt werden',
  'ONBOARDING.RESTRICTED_REGION.ERROR': 'An deinem Wohnort sind unsere Dienste eingeschränkt.',
  'ONBOARDING.RESTRICTED_REGION.LEARN_MORE': 'Mehr erfahren',
  'ONBOARDING.RESTRICTED_REGION.NOTICE':
    'Du kannst ein Konto eröffnen, aber vielleicht nicht alles davon nutzen.',
  'ONBOARDING.RESTRICTED_REGION.RESTRICTED':
    'An deinem Wohnort können wir unsere Dienste nicht anbieten.',
  'ONBOARDING.RESTRICTED_REGION.RESTRICTED_VERIFY':
    'An deinem Wohnort können wir Kunden vielleicht nicht verifizieren.',
  'ONBOARDING.TERMS.ACCEPT': 'Bedingungen akzeptieren',
  'ONBOARDING.TERMS.TEXT':
    'Ich akzeptiere die <terms>Nutzungsbedingungen</terms> und habe die <privacy>Datenschutzhinweise</privacy> gelesen.',
  'ONBOARDING.VERIFY_EMAIL.CHANGE_ADDRESS': 'Andere E-Mail-Adresse verwenden',
  'ONBOARDING.VERIFY_EMAIL.CODE_LABEL': 'Aktivierungscode',
  'ONBOARDING.VERIFY_EMAIL.NEXT': 'Konto aktivieren',
  'ONBOARDING.VERIFY_EMAIL.SPAM_HINT':
    'Nichts da? Es kann eine Minute dauern oder in deinem Spam-Ordner liegen.',
  'ONBOARDING.VERIFY_EMAIL.TEXT':
    'Gib den Code ein, den wir an {{email}} gesendet haben, oder öffne den Link in dieser E-Mail.',
  'ONBOARDING.VERIFY_EMAIL.TITLE': 'Sieh in dein Postfach',
};
