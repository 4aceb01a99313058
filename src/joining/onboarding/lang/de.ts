/**
 * Holds the German wording as one flat map from text key to sentence, with no logic of its own.
 * Keys must match the ones the code asks for exactly, including case, and names in double braces
 * such as {{limit}} must stay untranslated because callers fill them in. Endings _one and _other
 * follow the i18next plural convention: a count of 1 takes 'Du hast {{count}} Asset', while 0 or 2
 * takes 'Du hast {{count}} Assets'. Both forms are needed even where the German is identical, as
 * with the on-chain tokens. The strong tags in one text are markup and have to stay paired.
 */
export default {
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.TITLE': 'Konto schließen',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.BODY': 'Das solltest du vorher wissen.',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.NEXT': 'Weiter',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.BALANCES':
    'Lass dir zuerst dein Geld auszahlen und storniere deine Orders.',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.DOCUMENTS':
    'Lade die Auszüge herunter, die du für deine Steuern brauchst, solange du dich anmelden kannst.',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.RECORDS':
    'Wir bewahren die Unterlagen auf, die wir nach dem Gesetz aufbewahren müssen.',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.TITLE': 'Warum möchtest du dein Konto schließen?',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.BODY': 'Wähle alles, was zutrifft.',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.NEXT': 'Weiter',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.another_account': 'Ich habe ein anderes Konto',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.fees': 'Die Gebühren sind zu hoch',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.hard_to_use': 'Die App ist schwer zu bedienen',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.missing_features': 'Mir fehlen Assets oder Funktionen',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.not_investing': 'Ich investiere nicht mehr',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.other': 'Etwas anderes',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.security': 'Ich sorge mich um Sicherheit oder Datenschutz',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.TITLE': 'Bevor du es schließt',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.NEXT': 'Weiter',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.FIRST_VISIT':
    'Das ist vorher noch zu erledigen. Nimm dir Zeit und komm zurück, wenn du fertig bist.',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.LATER_VISIT': 'Das ist noch zu erledigen.',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.ALL_CLEAR': 'Alles erledigt',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.ALL_CLEAR_BODY':
    'Es ist kein Guthaben mehr auszuzahlen, und es läuft nichts mehr.',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.UNKNOWN': 'Etwas braucht unsere Hilfe',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.UNKNOWN.HINT':
    'Kontaktiere den Support, um es zu klären',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance_one': 'Du hast {{count}} Asset',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance_other': 'Du hast {{count}} Assets',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance.HINT':
    'Lass dir alles auszahlen, oder verkaufe es und lass dir das Geld auszahlen',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance.SELL': 'Verkaufen',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance.WITHDRAW': 'Auszahlen',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.earn_one': '{{count}} Asset bringt Erträge',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.earn_other': '{{count}} Assets bringen Erträge',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.earn.HINT': 'Beende das Staking vor der Auszahlung',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.loan_one': '{{count}} Kredit ist offen',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.loan_other': '{{count}} Kredite sind offen',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.loan.HINT': 'Zahle den offenen Betrag zurück',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.membership': 'Deine Mitgliedschaft läuft weiter',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.membership.HINT':
    'Der Store berechnet sie, bis du sie kündigst, auch nach der Schließung deines Kontos',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.orders_one': '{{count}} Order ist geplant',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.orders_other': '{{count}} Orders sind geplant',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.orders.HINT': 'Storniere alle deine Orders',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pending_one': '{{count}} Transaktion läuft',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pending_other': '{{count}} Transaktionen laufen',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pending.HINT': 'Warte, bis alles abgerechnet ist',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.futures_one': '{{count}} Futures-Position ist offen',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.futures_other':
    '{{count}} Futures-Positionen sind offen',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.futures.HINT': 'Schließe alle deine Positionen',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.onchain_one': 'Du hast {{count}} On-Chain-Token',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.onchain_other': 'Du hast {{count}} On-Chain-Token',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.onchain.HINT':
    'Verkaufe sie vorher: Ihre Wallet schließt mit deinem Konto',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pay_one':
    'Du hast {{count}} Asset auf deinem Bixo-Konto',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pay_other':
    'Du hast {{count}} Assets auf deinem Bixo-Konto',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pay.HINT': 'Übertrage vorher alles auf dieses Konto',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.props_one':
    '{{count}} finanziertes Konto kann dir noch Geld bringen',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.props_other':
    '{{count}} finanzierte Konten können dir noch Geld bringen',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.props.HINT':
    'Schließe die Positionen und lass dir deinen Gewinn auszahlen',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.rewards': 'Erträge von {{amount}} stehen noch aus',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.rewards.HINT':
    'Du verlierst sie, wenn du dein Konto schließt, bevor sie ausgeschüttet sind',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.TITLE': 'Endgültig schließen?',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.BODY': 'Das lässt sich nicht rückgängig machen.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.NEXT': 'Mein Konto schließen',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.SKIP': 'Mein Konto behalten',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.CONFIRM_CHECK':
    'Ich verstehe, dass mein Konto endgültig geschlossen wird.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.SIGN_IN':
    'Du wirst überall abgemeldet und kannst dich nicht mehr anmelden.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.DEPOSITS': 'Spätere Einzahlungen können verloren gehen.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.DUST': 'Ein Rest unter 1 US-Dollar verfällt.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.REFUSED':
    'Dein Konto konnte nicht geschlossen werden. Geh zurück, um zu sehen, was noch offen ist.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.UNKNOWN':
    'Keine Antwort. Versuche es noch einmal: Wird ein Konto geschlossen, bestätigen wir das per E-Mail.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.SIGNED_OUT': 'Du bist abgemeldet',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.SIGNED_OUT_BODY':
    'Falls dein Konto geschlossen wurde, haben wir dir eine E-Mail gesendet.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.CLOSED': 'Dein Konto ist geschlossen',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.CLOSED_BODY':
    'Wir haben dir eine Bestätigung per E-Mail gesendet.',
  'CAMERA.MISSING_PERMISSION.BROWSER':
    'Erlaube die Kamera in den Einstellungen dieser Website, neben der Adressleiste.',
  'CAMERA.MISSING_PERMISSION.DENY': 'Nicht jetzt',
  'CAMERA.MISSING_PERMISSION.SETTINGS': 'Einstellungen öffnen',
  'CAMERA.MISSING_PERMISSION.TEXT':
    'Erlaube sie in deinen Einstellungen, um dein Dokument zu fotografieren, oder geh zurück und lade eine Datei hoch.',
  'CAMERA.MISSING_PERMISSION.TITLE': 'Wir können deine Kamera nicht nutzen',
  'CAMERA.SHUTTER': 'Foto aufnehmen',
  'EXIT_PANEL.VERIFICATION_TIER_3.BODY':
    'Die Schritte, die du erledigt hast, sind gespeichert. Fotos, die du nicht gesendet hast, werden gelöscht.',
  'EXIT_PANEL.VERIFICATION_TIER_3.LEAVE': 'Später abschließen',
  'EXIT_PANEL.VERIFICATION_TIER_3.STAY': 'Weitermachen',
  'EXIT_PANEL.VERIFICATION_TIER_3.TITLE': 'Verifizierung abbrechen?',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.BODY':
    'Es muss deinen Namen und deine Adresse zeigen und <strong>weniger als drei Monate alt</strong> sein. Wir akzeptieren:',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_BANK': 'Kontoauszüge',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_CREDIT':
    'Kreditkartenabrechnungen',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_INSURANCE':
    'Versicherungsnachweise',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_PAYROLL': 'Gehaltsabrechnungen',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_RESIDENCE':
    'Meldebescheinigungen',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_TAX': 'Steuerunterlagen',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_UTILITY':
    'Strom-, Gas- oder Wasserrechnungen',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.TITLE': 'Adressnachweis',
  'ONBOARDING.ENGAGE.CONTINUE': 'Weiter',
  'ONBOARDING.ENGAGE.LINK_BANK.BUTTON': 'Bankkonto verknüpfen',
  'ONBOARDING.ENGAGE.LINK_BANK.FAILED':
    'Die Verknüpfung mit deiner Bank konnte nicht gestartet werden. Versuche es noch einmal.',
  'ONBOARDING.ENGAGE.QUESTIONS.PLACE': 'Frage {{place}} von {{total}}',
  'ONBOARDING.ENGAGE.QUESTIONS.experience': 'Hast du schon einmal investiert?',
  'ONBOARDING.ENGAGE.QUESTIONS.goal': 'Was führt dich zu {{APP_TITLE}}?',
  'ONBOARDING.ENGAGE.ANSWERS.earn': 'Erträge mit meinen Beständen',
  'ONBOARDING.ENGAGE.ANSWERS.explore': 'Ich sehe mich nur um',
  'ONBOARDING.ENGAGE.ANSWERS.invest': 'Langfristig investieren',
  'ONBOARDING.ENGAGE.ANSWERS.none': 'Nein, noch nie',
  'ONBOARDING.ENGAGE.ANSWERS.regular': 'Ich investiere regelmäßig',
  'ONBOARDING.ENGAGE.ANSWERS.some': 'Ein paar Mal',
  'ONBOARDING.ENGAGE.ANSWERS.trade': 'Aktiv handeln',
  'ONBOARDING.ENGAGE.SKIP': 'Überspringen',
  'ONBOARDING.ENGAGE.WATCH_LIST.BODY':
    'Sie warten auf deiner Watchlist. Du kannst sie jederzeit ändern.',
  'ONBOARDING.ENGAGE.WATCH_LIST.FIRST_TITLE': 'Willkommen! Welchen Assets willst du folgen?',
  'ONBOARDING.ENGAGE.WATCH_LIST.TITLE': 'Welchen Assets willst du folgen?',
  'ONBOARDING.FIRST_BUY.BODY': 'Fang mit einem beliebten an. Den Betrag wählst du danach.',
  'ONBOARDING.FIRST_BUY.BUYERS': '{{buyers}} Käufer',
  'ONBOARDING.FIRST_BUY.SEE_ALL': 'Alle Kryptowerte',
  'ONBOARDING.FIRST_BUY.TITLE': 'Wähle ein Asset',
  'ONBOARDING.RECURRING_BUY.BODY':
    'Wer jede Woche für {{amount}} kauft, gleicht das Auf und Ab aus. Du kannst es jederzeit ändern oder stoppen.',
  'ONBOARDING.RECURRING_BUY.DISCLAIMER':
    'Das Ergebnis, wenn du im letzten Jahr jede Woche gekauft hättest, vor Gebühren. Frühere Kurse sagen künftige nicht voraus.',
  'ONBOARDING.RECURRING_BUY.ONCE': 'Einmal kaufen',
  'ONBOARDING.RECURRING_BUY.TITLE': 'Jede Woche {{asset}} kaufen?',
  'ONBOARDING.RECURRING_BUY.WEEKLY': 'Wöchentlich kaufen',
  'ONBOARDING.TRADE_SUCCESS.BODY': 'Du findest es in deinem Portfolio.',
  'ONBOARDING.TRADE_SUCCESS.SCHEDULED_BODY':
    'Du kannst den Sparplan jederzeit ändern oder beenden, bei den Orders in deinem Konto.',
  'NEXT_BEST_ACTIONS.WELCOME.BUTTON': 'Konto erstellen',
  'NEXT_BEST_ACTIONS.WELCOME.REQUIREMENTS': 'Was ein neues Konto braucht',
  'NEXT_BEST_ACTIONS.WELCOME.SECONDARY_BUTTON': 'Anmelden',
  'ONBOARDING.EXPRESS_VERIFYING.BODY': 'Das dauert meist weniger als eine Minute.',
  'ONBOARDING.EXPRESS_VERIFYING.TEXT': 'Deine Identität wird geprüft',
  'ONBOARDING.IDENTITY_VERIFIED.BODY':
    'Dein Konto ist bereit. Du kannst Geld einzahlen, kaufen und verkaufen.',
  'ONBOARDING.IDENTITY_VERIFIED.BUY': 'Asset kaufen',
  'ONBOARDING.IDENTITY_VERIFIED.DEPOSIT': 'Geld einzahlen',
  'ONBOARDING.IDENTITY_VERIFIED.DUE.locked':
    'Die britischen Regeln verlangen einen Eignungstest, bevor du handelst. Er ist vorerst gesperrt: Lies dich in die Risiken ein und versuche es wieder, sobald er offen ist.',
  'ONBOARDING.IDENTITY_VERIFIED.DUE.missingFlow':
    'Die britischen Regeln verlangen einen kurzen Eignungstest, bevor du handelst. Danach haben neue Kunden 24 Stunden Bedenkzeit.',
  'ONBOARDING.IDENTITY_VERIFIED.DUE.unverified': 'Bevor du handeln kannst, ist noch etwas zu tun.',
  'ONBOARDING.IDENTITY_VERIFIED.LATER': 'Nicht jetzt',
  'ONBOARDING.IDENTITY_VERIFIED.LIMITED_BODY':
    'Dein Konto ist bereit, mit einem Limit von {{limit}}, bis du ein Foto deines Ausweises hinzufügst.',
  'ONBOARDING.IDENTITY_VERIFIED.TITLE': 'Du bist verifiziert',
  'ONBOARDING.KYC_FLOW.CONTINUE': 'Weiter',
  'ONBOARDING.KYC_FLOW.PENDING.PARAGRAPH':
    'Wir haben vorerst alles, was wir brauchen. Komm später wieder, um das Ergebnis zu sehen.',
  'ONBOARDING.KYC_FLOW.PENDING.TITLE': 'Wir prüfen deine Antworten',
  'ONBOARDING.VERIFYING.BUTTON': 'Verstanden',
  'ONBOARDING.VERIFYING.TEXT':
    'Die meisten Prüfungen dauern ein paar Minuten. Du kannst diese Seite schließen und später wiederkommen.',
  'ONBOARDING.VERIFYING.TITLE': 'Wir prüfen deine Dokumente',
  'UNVERIFIED_CORPORATE_ACCOUNT.BODY':
    'Geschäftskonten werden auf unserer Website verifiziert. Schließe es dort ab und melde dich dann hier wieder an.',
  'UNVERIFIED_CORPORATE_ACCOUNT.CTA': 'Abmelden',
  'UNVERIFIED_CORPORATE_ACCOUNT.TITLE': 'Dein Unternehmen ist noch nicht verifiziert',
  'ONBOARDING.DOCUMENTS.IDENTITY': 'Lichtbildausweis',
  'ONBOARDING.DOCUMENTS.IDVERIFICATION': 'Foto deines Gesichts',
  'ONBOARDING.DOCUMENTS.RESIDENCE': 'Adressnachweis',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.COUNTRY': 'Wohnsitzland',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.DURATION': 'Es dauert etwa zwei Minuten.',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.EMAIL': 'E-Mail-Adresse',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.PASSWORD': 'Passwort',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.USERNAME': 'Ein Benutzername, den wir für dich erstellen',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.VERIFICATION': 'Identitätsprüfung',
  'ONBOARDING.REQUIREMENTS.DONE': '{{text}}: erledigt',
  'ONBOARDING.REQUIREMENTS.REFRESH':
    'Die Liste konnte nicht geladen werden. Tippe, um es noch einmal zu versuchen.',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.ADDRESS': 'Wohnadresse',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.DOB': 'Geburtsdatum',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.DOCUMENTS': 'Weitere Dokumente',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.DURATION': 'Es dauert etwa fünf Minuten.',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.HEADING': 'Wir fragen vielleicht nach',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.MOBILE': 'Telefonnummer',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.NAME': 'Vollständiger Name',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.OCCUPATION': 'Beruf',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.SSN': 'Letzte vier Ziffern deiner SSN',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.START': 'Verifizierung starten',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.TITLE': 'Was du brauchst',
  'ONBOARDING.SSN.FULL_SSN': 'Sozialversicherungsnummer (SSN)',
  'ONBOARDING.SPIN_TO_WIN.ACTIVATED.BUTTON': 'Identität verifizieren',
  'ONBOARDING.SPIN_TO_WIN.ACTIVATED.HEADING': 'Deine Drehungen warten',
  'ONBOARDING.SPIN_TO_WIN.ACTIVATED.SUBHEADING':
    'Richte alles fertig ein und nutze deine Chance, bis zu {{amount}} zu gewinnen.',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.DEPOSIT_AND_TRADE': 'Einzahlen und handeln',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.IDENTITY_VERIFICATION.COMPLETED': 'Identität verifiziert',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.IDENTITY_VERIFICATION.INCOMPLETE':
    'Bestätige, dass du es bist',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.SIGNED_UP': 'Konto erstellt',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.SPINS': 'Drehe und gewinne bis zu {{amount}}',
  'ONBOARDING.SPIN_TO_WIN.VERIFIED.BUTTON': 'Weiter',
  'ONBOARDING.SPIN_TO_WIN.VERIFIED.HEADING': 'Du bist verifiziert',
  'ONBOARDING.SPIN_TO_WIN.VERIFIED.SUBHEADING':
    'Noch ein Schritt bis zu deiner Chance auf bis zu {{amount}}.',
  'FTUE_BANNER.CONTINUE': 'Weiter',
  'FTUE_BANNER.FUND.BODY': 'Zahle Geld für deinen ersten Kauf ein.',
  'FTUE_BANNER.FUND.TITLE': 'Dein Konto ist bereit',
  'FTUE_BANNER.LOSS_PROTECTION.BODY': 'Nutze deinen Verlustschutz beim ersten Kauf.',
  'FTUE_BANNER.LOSS_PROTECTION.TITLE': 'Dein Angebot wartet',
  'FTUE_BANNER.PENDING.BODY': 'Du musst im Moment nichts weiter tun.',
  'FTUE_BANNER.PENDING.TITLE': 'Wir prüfen deine Angaben',
  'FTUE_BANNER.STEP.ACCOUNT': 'Konto erstellen',
  'FTUE_BANNER.STEP.BUY': 'Zum ersten Mal kaufen',
  'FTUE_BANNER.STEP.FUND': 'Geld einzahlen',
  'FTUE_BANNER.STEP.VERIFY': 'Identität verifizieren',
  'FTUE_BANNER.STEP_DONE': '{{step}}: erledigt',
  'FTUE_BANNER.VERIFY.BODY': 'Das ist nötig, um Geld einzuzahlen und zu kaufen.',
  'FTUE_BANNER.VERIFY.TITLE': 'Bestätige, dass du es bist',
  'ONBOARDING.COOL_OFF.BODY':
    'Britische Regeln geben neuen Kunden 24 Stunden Bedenkzeit. Du kannst inzwischen Geld einzahlen.',
  'ONBOARDING.COOL_OFF.DEPOSIT': 'Geld einzahlen',
  'ONBOARDING.COOL_OFF.ENDING_TITLE': 'Nach deiner Bedenkzeit kannst du handeln',
  'ONBOARDING.COOL_OFF.LATER': 'Nicht jetzt',
  'ONBOARDING.COOL_OFF.OVER_BODY': 'Deine 24 Stunden Bedenkzeit sind vorbei.',
  'ONBOARDING.COOL_OFF.OVER_TITLE': 'Du kannst jetzt handeln',
  'ONBOARDING.COOL_OFF.TITLE': 'Du kannst in {{remainingTime}} handeln',
  'ONBOARDING.COOL_OFF.VERIFIED_BODY':
    'Du bist verifiziert. Britische Regeln geben neuen Kunden 24 Stunden Bedenkzeit vor dem ersten Trade.',
  'OnboardingGuide.RevampedVerificationPending.body': 'Du musst im Moment nichts weiter tun.',
  'OnboardingGuide.RevampedVerificationPending.button': 'Status ansehen',
  'OnboardingGuide.RevampedVerificationPending.title': 'Verifizierung läuft',
  'OnboardingGuide.StartVerification.body':
    'Es dauert ein paar Minuten und ist nötig, um Geld einzuzahlen und zu kaufen.',
  'OnboardingGuide.StartVerification.body.optional':
    'Es dauert nur ein paar Minuten. Bis dahin kannst du alles wie gewohnt nutzen.',
  'OnboardingGuide.StartVerification.button': 'Verifizieren',
  'OnboardingGuide.StartVerification.title': 'Identität verifizieren',
};
