/**
 * Supplies the German wording for the futures screens as one flat object that maps a dotted key to
 * a finished text. The dots are part of the key and not levels of nesting, so a text is found only
 * by its whole key. Values hold two kinds of markup that must survive an edit: names in double
 * braces, which stand for values put in later, and paired tags around the words that get special
 * treatment. The Spanish object has the same keys with the same placeholder and tag names, so a
 * key that is added, renamed or removed here needs the same change there.
 */
export default {
  'PERPS.LIST_ITEM.LEVERAGE': 'Bis zu {{leverage}}× Hebel',
  'FUTURES.POSITION.CARD.TITLE': 'Deine Futures-Position',
  'FUTURES.POSITION.CARD.CLOSE': 'Schließen',
  'FUTURES.POSITION.CARD.HINT': 'Öffnet die Position',
  'FUTURES.POSITION.CARD.TARGET': 'Ziel {{target}}',
  'FUTURES.PRICE_RISE': 'Kurs steigt',
  'FUTURES.PRICE_FALL': 'Kurs fällt',
  'FUTURES.CONTRACTS.TITLE': 'Futures',
  'FUTURES.CONTRACTS.SEARCH': 'Kontrakte suchen',
  'FUTURES.CONTRACTS.HISTORY': 'Futures-Verlauf',
  'FUTURES.CONTRACTS.HOW_IT_WORKS': 'So funktionieren Futures',
  'FUTURES.INTRO.TITLE': 'Futures',
  'FUTURES.INTRO.PAGE': 'Seite {{page}} von {{pages}}',
  'FUTURES.INTRO.NEXT': 'Weiter',
  'FUTURES.INTRO.CHOOSE': 'Wähle einen Kontrakt',
  'FUTURES.INTRO.DIRECTION.TITLE': 'Steigende oder fallende Kurse',
  'FUTURES.INTRO.DIRECTION.BODY':
    'Eine Long-Position gewinnt, wenn der Kurs steigt, eine Short-Position, wenn er fällt. Das Asset selbst gehört dir nie.',
  'FUTURES.INTRO.LEVERAGE.TITLE': 'Mehr, als du einsetzt',
  'FUTURES.INTRO.LEVERAGE.BODY':
    'Ein Hebel macht eine Position größer als dein Geld. Bei 10× ändert eine Bewegung von 1 % deinen Einsatz um 10 %, im Guten wie im Schlechten.',
  'FUTURES.INTRO.LIMITS.TITLE': 'Von Anfang an begrenzt',
  'FUTURES.INTRO.LIMITS.BODY':
    'Jede Position hat einen Stop-Loss, der sie schließt, bevor der ganze Einsatz weg ist. Wenn Kurse springen, kannst du trotzdem mehr verlieren, als das Limit sagt.',
  'FUTURES.INTRO.COSTS.TITLE': 'Was es kostet',
  'FUTURES.INTRO.COSTS.BODY':
    'Du zahlst eine Gebühr beim Eröffnen und beim Schließen. Solange die Position offen ist, zahlst oder bekommst du jede Stunde Funding.',
  'FUTURES.TERMS.TITLE': 'Bevor du anfängst',
  'FUTURES.TERMS.BODY':
    'Futures sind komplex und sehr riskant. Die meisten, die mit Hebel handeln, verlieren Geld. Nutze nur Geld, dessen Verlust du dir leisten kannst.',
  'FUTURES.TERMS.POINT.LOSS': 'Du kannst deinen ganzen Einsatz in wenigen Minuten verlieren.',
  'FUTURES.TERMS.POINT.ACCOUNT':
    'Wir eröffnen für dich ein Futures-Konto, auf dem die Einsätze deiner offenen Positionen liegen.',
  'FUTURES.TERMS.POINT.BALANCE':
    'Was nach dem Schließen einer Position übrig ist, wird dir wieder gutgeschrieben.',
  'FUTURES.TERMS.AGREEMENT':
    'Wenn du fortfährst, akzeptierst du die <terms>Bedingungen für den Futures-Handel</terms>.',
  'FUTURES.TERMS.ACCEPT': 'Akzeptieren und weiter',
  'FUTURES.TERMS.RESTRICTED.TITLE': 'Futures sind für dich nicht verfügbar',
  'FUTURES.TERMS.RESTRICTED.BODY':
    'Dein Konto kann im Moment keine Futures handeln. Sonst hat sich nichts geändert.',
  'FUTURES.TERMS.FAILED':
    'Dein Futures-Konto konnte nicht eröffnet werden. Es wurde nichts berechnet.',
  'FUTURES.HISTORY.TITLE': 'Futures-Verlauf',
  'FUTURES.HISTORY.opened_position.long': '{{asset}} Long eröffnet',
  'FUTURES.HISTORY.opened_position.short': '{{asset}} Short eröffnet',
  'FUTURES.HISTORY.closed_position.long': '{{asset}} Long geschlossen',
  'FUTURES.HISTORY.closed_position.short': '{{asset}} Short geschlossen',
  'FUTURES.HISTORY.liquidated_position.long': '{{asset}} Long liquidiert',
  'FUTURES.HISTORY.liquidated_position.short': '{{asset}} Short liquidiert',
  'FUTURES.HISTORY.FUNDING': 'Funding für {{asset}}',
  'FUTURES.HISTORY.FROM_BALANCE': 'Von deinem Guthaben',
  'FUTURES.HISTORY.TO_BALANCE': 'Auf dein Guthaben',
  'FUTURES.HISTORY.OTHER': 'Futures-Konto',
  'FUTURES.HISTORY.ONLY_FEE': 'Gebühr',
  'FUTURES.HISTORY.FEE': 'Gebühr {{fee}}',
  'FUTURES.HISTORY.FAILED': 'Dein Futures-Verlauf konnte nicht geladen werden.',
  'FUTURES.AMOUNT_INPUT.POSITION_SIZE': 'Positionsgröße',
  'FUTURES.AMOUNT_INPUT.POSITION_SIZE_EXPLAINER':
    'Dein Einsatz mal den Hebel. Bei {{leverage}}× ergibt ein Einsatz von 100 $ eine {{leverage}}-mal so große Position, und Gewinne und Verluste sind {{leverage}}-mal so groß.',
  'FUTURES.RISE_EXPLANATION_TITLE': 'Long: Der Kurs steigt',
  'FUTURES.RISE_EXPLANATION_BODY':
    'Du gewinnst, wenn der Kurs steigt, und verlierst, wenn er fällt. Bei {{leverage}}× ändert eine Bewegung von 1 % deinen Einsatz um {{leverage}} %.',
  'FUTURES.FALL_EXPLANATION_TITLE': 'Short: Der Kurs fällt',
  'FUTURES.FALL_EXPLANATION_BODY':
    'Du gewinnst, wenn der Kurs fällt, und verlierst, wenn er steigt. Bei {{leverage}}× ändert eine Bewegung von 1 % deinen Einsatz um {{leverage}} %.',
  'FUTURES.AMOUNT_INPUT.FEE': 'Gebühr',
  'FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.OPEN':
    'Die Gebühr für das Eröffnen richtet sich nach der Größe der Position, nicht nach deinem Einsatz. Das Schließen kostet ebenfalls eine Gebühr.',
  'FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.CLOSE':
    'Die Gebühr für das Schließen richtet sich nach der Größe der Position in diesem Moment. Sie wird von dem abgezogen, was du zurückbekommst.',
  'FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.PREDICT.OPEN':
    'Die Gebühr für die Prognose richtet sich nach der Größe der Position dahinter. Das Beenden kostet ebenfalls eine Gebühr.',
  'FUTURES.AMOUNT_INPUT.FEE_EXPLAINER.PREDICT.CLOSE':
    'Die Gebühr für das Beenden der Prognose richtet sich nach der Größe der Position dahinter. Sie wird von dem abgezogen, was du zurückbekommst.',
  'FUTURES.AMOUNT_INPUT.MAX_LOSS_EXPLANATION_SHEET.TITLE': 'Stop-Loss',
  'FUTURES.AMOUNT_INPUT.MAX_LOSS_EXPLANATION_SHEET.BODY':
    'Die Position wird automatisch geschlossen, wenn sich der Kurs so weit gegen dich bewegt hat. Bei Kurssprüngen kann das zu einem schlechteren Kurs geschehen, und du verlierst mehr.',
  'FUTURES.AMOUNT_INPUT.MAX_PROFIT_EXPLANATION_SHEET.TITLE': 'Take-Profit',
  'FUTURES.AMOUNT_INPUT.MAX_PROFIT_EXPLANATION_SHEET.BODY':
    'Die Position wird automatisch geschlossen, wenn sich der Kurs so weit zu deinen Gunsten bewegt hat. Ohne Take-Profit bleibt sie offen, bis du sie schließt oder der Stop-Loss greift.',
  'FUTURES.AMOUNT_INPUT.AUTO_CLOSE_EXPLANATION_SHEET.TITLE': 'Automatisch schließen',
  'FUTURES.AMOUNT_INPUT.AUTO_CLOSE_EXPLANATION_SHEET.BODY1':
    'Jede Position hat einen Stop-Loss, der deinen möglichen Verlust begrenzt. Ein Take-Profit sichert einen Gewinn und ist freiwillig.',
  'FUTURES.AMOUNT_INPUT.AUTO_CLOSE_EXPLANATION_SHEET.BODY2':
    'Beide folgen dem Mark-Preis, einem Durchschnitt mehrerer Märkte, damit ein einzelner Ausreißer nichts schließt.',
  'FUTURES.REVIEW.FUNDING_RATE_TITLE': 'Funding-Rate',
  'FUTURES.FUNDING.FUNDING_RATE_DESCRIPTION':
    'Sie hält den Kontrakt nah am Kurs des Assets. Liegt sie über null, zahlen Long-Positionen jede Stunde an Short-Positionen; unter null ist es umgekehrt.',
  'FUTURES.REVIEW.FUNDING_RATE_FEE': 'Gezahltes Funding',
  'FUTURES.FUNDING.FUNDING_RATE_FEE_DESCRIPTION':
    'Deine Position zahlt das Stunde für Stunde an die Gegenseite, solange sie offen ist. Abgerechnet wird, wenn die Position geschlossen wird.',
  'FUTURES.REVIEW.FUNDING_RATE_CREDIT': 'Erhaltenes Funding',
  'FUTURES.FUNDING.FUNDING_RATE_CREDIT_DESCRIPTION':
    'Deine Position erhält das Stunde für Stunde von der Gegenseite, solange sie offen ist. Abgerechnet wird, wenn die Position geschlossen wird.',
  'FUTURES.OPEN_INTEREST_INFO_SHEET.TITLE': 'Open Interest',
  'FUTURES.OPEN_INTEREST_INFO_SHEET.DESCRIPTION':
    'Der Wert aller offenen Positionen in diesem Kontrakt. Je höher er ist, desto leichter lässt sich eine eröffnen und schließen.',
  'FUTURES.COLLATERAL_INFO_SHEET.TITLE': 'Womit du bezahlst',
  'FUTURES.COLLATERAL_INFO_SHEET.BODY':
    'Dein Einsatz wird mit {{asset}} bezahlt. Sind das keine Dollar, tauschen wir zuerst in Dollar.',
  'FUTURES.COLLATERAL_INFO_SHEET.AVAILABLE_BALANCE': 'Verfügbares Guthaben',
  'FUTURES.REVIEW.EEA_DISCLAIMER':
    'Futures sind komplexe Produkte. Lies zuerst die <Link1>Basisinformationsblätter</Link1>.',
  'FUTURES.LIMITS.TITLE': 'Automatisch schließen',
  'FUTURES.LIMITS.HOW_IT_WORKS': 'So funktioniert es',
  'FUTURES.LIMITS.LEVERAGE': '{{leverage}}× Hebel',
  'FUTURES.LIMITS.TAKE_PROFIT': 'Take-Profit',
  'FUTURES.LIMITS.STOP_LOSS': 'Stop-Loss',
  'FUTURES.LIMITS.NONE': 'Nicht gesetzt',
  'FUTURES.LIMITS.NO_TAKE_PROFIT': 'Kein Take-Profit',
  'FUTURES.LIMITS.AT_PRICE': '{{move}} bei {{price}}',
  'FUTURES.LIMITS.NEAREST': 'Am engsten',
  'FUTURES.LIMITS.WIDEST': 'Am weitesten',
  'FUTURES.LIMITS.SAVE': 'Speichern',
  'FUTURES.LIMITS.SAVED': 'Deine Limits wurden geändert',
  'FUTURES.LIMITS.FAILED':
    'Deine Limits konnten nicht geändert werden. Die bisherigen gelten weiter.',
  'FUTURES.LIMITS.UNKNOWN':
    'Wir wissen noch nicht, ob sich deine Limits geändert haben. Sieh bei deiner Position nach und versuche es dann noch einmal.',
  'FUTURES.LIMITS.PARTLY':
    'Dein Stop-Loss ist geändert, aber der Take-Profit konnte nicht geändert werden. Versuche es noch einmal.',
  'FUTURES.LIMITS.PASSED':
    'Der Kurs hat inzwischen eines dieser Limits überschritten. Bitte wähle neu.',
  'FUTURES.LIMITS.GONE': 'Diese Position ist schon beendet.',
  'FUTURES.LIMITS.NO_PRICE':
    'Es gibt gerade keinen aktuellen Kurs, deshalb lassen sich Limits nicht ändern.',
  'FUTURES.AMOUNT_INPUT.TITLE': '{{asset}}-Futures',
  'FUTURES.AMOUNT_INPUT.SIDE': 'Richtung',
  'FUTURES.AMOUNT_INPUT.LONG': 'Long',
  'FUTURES.AMOUNT_INPUT.SHORT': 'Short',
  'FUTURES.AMOUNT_INPUT.MAX': 'Max.',
  'FUTURES.AMOUNT_INPUT.MAX_AMOUNT':
    'Du kannst bis zu {{amount}} einsetzen. <max>Max. nutzen</max>',
  'FUTURES.AMOUNT_INPUT.SUBMIT': 'Weiter',
  'FUTURES.AMOUNT_INPUT.ERROR.CHANGE_PAYMENT_METHOD_HINT':
    'Dieses Guthaben liegt unter dem Mindestbetrag von {{amount}}',
  'FUTURES.AMOUNT_INPUT.ERROR.CHANGE_PAYMENT_METHOD': 'Anders bezahlen',
  'FUTURES.AMOUNT_INPUT.ERROR.BELOW_MINIMUM': 'Der Mindestbetrag ist {{amount}}',
  'FUTURES.AMOUNT_INPUT.ERROR.ADD_FUNDS': 'Geld einzahlen',
  'FUTURES.AMOUNT_INPUT.ERROR.YOU_ARE_MISSING': 'Dir fehlen {{amount}}',
  'FUTURES.AMOUNT_INPUT.ERROR.MAX_TRADE_SIZE': 'Der Markt nimmt gerade bis zu {{amount}} auf',
  'FUTURES.AMOUNT_INPUT.ERROR.MARKET_CLOSED':
    'Damit kannst du nicht zahlen, solange der Aktienmarkt geschlossen ist',
  'FUTURES.AMOUNT_INPUT.ERROR.NO_PRICE': 'Dafür ist gerade kein Preis verfügbar',
  'FUTURES.AMOUNT_INPUT.PREDICT.PAYOUT_IF_CORRECT': 'wenn du richtigliegst',
  'FUTURES.LEVERAGE.TITLE': 'Hebel',
  'FUTURES.LEVERAGE.BODY':
    'Er vervielfacht Gewinne und Verluste gleichermaßen. Je höher er ist, desto früher wird deine Position bei Verlusten geschlossen.',
  'FUTURES.LEVERAGE.WIDEST_LOSS': 'Stop-Loss höchstens {{move}} entfernt',
  'FUTURES.LEVERAGE.CHANGE': 'Hebel {{leverage}}× auf {{asset}}',
  'FUTURES.LEVERAGE.POSITION': 'Position {{size}}',
  'FUTURES.INSTANT_PAYMENT_METHOD': 'Zahlt sofort',
  'FUTURES.PAYMENT.NOT_LOADED': 'Deine Zahlungsarten konnten nicht geladen werden.',
  'FUTURES.PAYMENT.TITLE': 'Zahlen mit',
  'FUTURES.PAYMENT.WALLET.apple': 'Apple Pay',
  'FUTURES.PAYMENT.WALLET.google': 'Google Pay',
  'FUTURES.PAYMENT.GROUP.instant': 'Karten und Wallets',
  'FUTURES.PAYMENT.GROUP.fiat': 'Geld',
  'FUTURES.PAYMENT.GROUP.stable_coin': 'Stablecoins',
  'FUTURES.PAYMENT.GROUP.crypto': 'Krypto',
  'FUTURES.PAYMENT.GROUP.equity': 'Aktien',
  'FUTURES.PAYMENT.GROUP.tokenized_asset': 'Tokenisierte Aktien',
  'FUTURES.ADD_FUNDS.TITLE': 'Es fehlt noch etwas Geld',
  'FUTURES.ADD_FUNDS.BODY': 'Zahle Geld auf dieses Guthaben ein oder bezahle mit etwas anderem.',
  'FUTURES.ADD_FUNDS.DEPOSIT': '{{asset}} einzahlen',
  'FUTURES.REVIEW.TITLE.LONG': '{{asset}} Long mit {{leverage}}×',
  'FUTURES.REVIEW.TITLE.SHORT': '{{asset}} Short mit {{leverage}}×',
  'FUTURES.REVIEW.CONFIRM.LONG': 'Long-Position eröffnen',
  'FUTURES.REVIEW.CONFIRM.SHORT': 'Short-Position eröffnen',
  'FUTURES.REVIEW.AMOUNT': 'Du zahlst',
  'FUTURES.REVIEW.CONVERSION_FEE': 'Tauschgebühr',
  'FUTURES.REVIEW.CARD_FEE': 'Kartengebühr',
  'FUTURES.REVIEW.STAKE': 'Dein Einsatz',
  'FUTURES.REVIEW.PREDICTION_PAYOUT': 'Du bekommst, wenn du richtigliegst',
  'FUTURES.REVIEW.PAYMENT_METHOD': 'Bezahlt mit',
  'FUTURES.REVIEW.PAYMENT_METHOD_BALANCE': '{{asset}}-Guthaben',
  'FUTURES.REVIEW.STOP_LOSS': 'Stop-Loss',
  'FUTURES.REVIEW.TAKE_PROFIT': 'Take-Profit',
  'FUTURES.REVIEW.NO_LIMIT': 'Nicht gesetzt',
  'FUTURES.REVIEW.EDIT_LIMITS': 'Ändert, wo die Position automatisch geschlossen wird',
  'FUTURES.REVIEW.NO_PRICE': 'Gerade ist kein Preis verfügbar',
  'FUTURES.REVIEW.ADDITION':
    'Das kommt zu deiner {{asset}}-Position dazu. Die Limits unten gelten dann für alles.',
  'FUTURES.REVIEW.LIQUIDATION': 'Liquidationskurs',
  'FUTURES.REVIEW.FEW_OFFERS':
    'Am Markt gibt es gerade wenige Angebote. Zu deren Preisen verlierst du sofort etwa {{amount}} von deinem Einsatz. Bei einem kleineren Betrag ist es weniger.',
  'FUTURES.REVIEW.STOP_TOO_FAR':
    'Deine Position würde bei {{price}} liquidiert, bevor sie deinen Stop-Loss erreicht. Setze den Stop-Loss näher.',
  'FUTURES.REVIEW.RISK':
    'Die Gebühr wird von deinem Einsatz abgezogen. Du kannst den größten Teil deines Einsatzes in wenigen Minuten verlieren, und alles, wenn Kurse springen.',
  'FUTURES.REVIEW.STEP.PAYING': 'Deine Karte wird belastet …',
  'FUTURES.REVIEW.STEP.CONVERTING': 'Wird in Dollar getauscht …',
  'FUTURES.REVIEW.STEP.OPENING': 'Deine Position wird eröffnet …',
  'FUTURES.REVIEW.MOVED.TITLE': 'Deine Position ist noch nicht offen',
  'FUTURES.REVIEW.MOVED.BODY':
    'Dein Geld ist jetzt {{asset}}-Guthaben. Versuche es noch einmal, um von dort weiterzumachen: Du zahlst nicht doppelt.',
  'FUTURES.REVIEW.ONLY_TRADED':
    'Deine letzte Order war ein Trade und hat keine Futures-Position eröffnet. Wähle für diese einen Betrag.',
  'FUTURES.REVIEW.ERROR.TITLE': 'Deine Position wurde nicht eröffnet',
  'FUTURES.REVIEW.ERROR.BODY': 'Den Grund findest du über der Schaltfläche.',
  'PTL.ALERTS.ISSUER_INSUFFICIENT_FUNDS.TITLE_BALANCE': 'Nicht genug Geld',
  'PTL.ALERTS.ISSUER_INSUFFICIENT_FUNDS.BODY_BALANCE':
    'Versuche es mit einem kleineren Betrag oder einer anderen Zahlungsart.',
  'FUTURES.REVIEW.REASON.THIN_BOOK':
    'Für diese Größe gibt es nicht genug Angebote am Markt. Versuche es mit einem kleineren Betrag.',
  'FUTURES.REVIEW.REASON.MAINTENANCE':
    'Der Futures-Handel ist wegen Wartung pausiert. Versuche es später noch einmal.',
  'FUTURES.REVIEW.REASON.PRICE_MOVED':
    'Der Kurs hat eines deiner Limits schon überschritten. Prüfe sie und versuche es noch einmal.',
  'FUTURES.REVIEW.REASON.TOO_LARGE':
    'Die Position wäre größer, als dieser Hebel erlaubt. Verringere den Betrag oder den Hebel.',
  'FUTURES.REVIEW.REASON.OPPOSITE':
    'Du hast eine Position in der anderen Richtung. Schließe sie, bevor du diese eröffnest.',
  'FUTURES.REVIEW.REASON.TOO_SMALL': 'Der Betrag liegt unter dem Mindestbetrag.',
  'FUTURES.REVIEW.REASON.LEVERAGE': 'Diesen Hebel gibt es für diesen Kontrakt nicht.',
  'FUTURES.REVIEW.REASON.RESTRICTED':
    'Du kannst Futures-Positionen schließen, aber keine neuen eröffnen.',
  'FUTURES.REVIEW.REASON.FUNDS': 'Dafür ist nicht genug Geld da.',
  'FUTURES.REVIEW.REASON.LOANS': 'Dieses Geld sichert deine Kredite.',
  'FUTURES.REVIEW.REASON.TOO_OFTEN': 'Das waren zu viele Versuche. Warte einen Moment.',
  'FUTURES.REVIEW.REASON.CARD':
    'Deine Kartenzahlung ist fehlgeschlagen. Versuche es noch einmal oder zahle anders.',
  'FUTURES.REVIEW.REASON.PRICE_EXPIRED': 'Der Preis ist abgelaufen. Es wurde nichts getauscht.',
  'FUTURES.REVIEW.REASON.UNCLEAR_PAYMENT':
    'Falls deine Zahlung durchging, ist das Geld in deinem Guthaben: Sieh dort nach, bevor du noch einmal zahlst.',
  'FUTURES.REVIEW.REASON.MARKET_CLOSED':
    'Der Aktienmarkt hat geschlossen. Deine Aktien werden verkauft, sobald er öffnet, und dann bekommst du die Dollar.',
  'FUTURES.REVIEW.REASON.LATE':
    'Dein Geld ist noch nicht gutgeschrieben. Versuche es gleich noch einmal.',
  'FUTURES.REVIEW.REASON.SESSION':
    'Deine Futures-Sitzung ist beendet, und wir konnten keine neue starten. Versuche es gleich noch einmal.',
  'FUTURES.REVIEW.REASON.OTHER': 'Etwas ist schiefgelaufen, und es wurde nichts weiter berechnet.',
  'FUTURES.EARLIER_ORDER.CHECKING': 'Wir prüfen deine letzte Order …',
  'FUTURES.EARLIER_ORDER.CONTINUE': 'Weiter',
  'FUTURES.EARLIER_ORDER.DONE.TITLE': 'Deine letzte Order wurde ausgeführt',
  'FUTURES.EARLIER_ORDER.DONE.BODY':
    'Das Ergebnis lag uns noch nicht vor. Jetzt siehst du es in deinen Positionen.',
  'FUTURES.EARLIER_ORDER.REFUSED.TITLE': 'Deine letzte Order wurde nicht ausgeführt',
  'FUTURES.EARLIER_ORDER.REFUSED.BODY':
    'Dafür wurde nichts berechnet. Du kannst eine neue aufgeben.',
  'FUTURES.EARLIER_ORDER.UNKNOWN.TITLE': 'Wir finden deine letzte Order nicht',
  'FUTURES.EARLIER_ORDER.UNKNOWN.BODY':
    'Sie hat den Markt wahrscheinlich nie erreicht. Sieh dir deine Positionen an, bevor du sie noch einmal aufgibst.',
  'FUTURES.UNKNOWN_CONTRACT.TITLE': 'Dieser Kontrakt ist nicht verfügbar',
  'FUTURES.UNKNOWN_CONTRACT.BODY':
    'Vielleicht wird er in deiner Region nicht oder nicht mehr angeboten.',
  'FUTURES.PRO_POSITIONS.TITLE': 'Du hast Positionen bei Vorlan Pro',
  'FUTURES.PRO_POSITIONS.BODY':
    'Sie teilen ihre Margin mit deinem ganzen Futures-Konto. Schließe sie dort, bevor du hier {{asset}} handelst.',
  'FUTURES.PRO_POSITIONS.OPEN': 'Vorlan Pro öffnen',
  'FUTURES.RESTRICTED.TITLE': 'Du kannst keine neuen Positionen eröffnen',
  'FUTURES.RESTRICTED.BODY':
    'Dein Konto kann im Moment keine Futures-Positionen eröffnen. Offene Positionen behalten ihre Limits.',
  'FUTURES.CLOSE.TITLE': '{{asset}}-Position schließen',
  'FUTURES.CLOSE.RESULT': 'Gewinn oder Verlust',
  'FUTURES.CLOSE.FUNDING': 'Funding',
  'FUTURES.CLOSE.YOU_GET': 'Du bekommst zurück',
  'FUTURES.CLOSE.BODY': 'Sie wird zum Marktkurs geschlossen, der sich noch etwas bewegen kann.',
  'FUTURES.CLOSE.FEW_OFFERS':
    'Am Markt gibt es gerade wenige Angebote. Deshalb bekommst du weniger, als deine Position zeigt.',
  'FUTURES.CLOSE.THIN_BOOK':
    'Am Markt gibt es gerade nicht genug Angebote, um sie zu schließen. Ihre Limits bleiben bestehen. Versuche es gleich noch einmal.',
  'FUTURES.CLOSE.CONFIRM': 'Position schließen',
  'FUTURES.CLOSE.DONE.TITLE': 'Deine {{asset}}-Position ist geschlossen',
  'FUTURES.CLOSE.DONE.BACK': '{{amount}} wurden deinem USD-Guthaben gutgeschrieben.',
  'FUTURES.CLOSE.DONE.COMING':
    '{{amount}} werden in wenigen Minuten deinem USD-Guthaben gutgeschrieben.',
  'FUTURES.CLOSE.DONE.NOTHING': 'Von deinem Einsatz war nichts mehr übrig.',
  'FUTURES.CLOSE.DONE.UNKNOWN':
    'Was von deinem Einsatz übrig ist, wird in wenigen Minuten deinem USD-Guthaben gutgeschrieben.',
  'FUTURES.CLOSE.GONE.TITLE': 'Es gibt nichts zu schließen',
  'FUTURES.CLOSE.GONE.BODY': 'Diese Position ist schon beendet.',
  'FUTURES.HOLDINGS.LONG': 'Long',
  'FUTURES.HOLDINGS.SHORT': 'Short',
  'FUTURES.PNL': 'Gewinn und Verlust',
  'FUTURES.POSITION_SIZE': 'Positionsgröße',
  'FUTURES.FUNDING_RATE': 'Funding-Rate',
  'FUTURES.OPEN_POSITION.YOUR_POSITION': 'Deine Position',
  'FUTURES.OPEN_POSITION.LONG': 'Long',
  'FUTURES.OPEN_POSITION.SHORT': 'Short',
  'FUTURES.OPEN_POSITION.SHARE_HINT': 'Teilt dein Ergebnis als Bild',
  'FUTURES.OPEN_POSITION.DETAILS': 'Details',
  'FUTURES.OPEN_POSITION.DIRECTION': 'Richtung',
  'FUTURES.OPEN_POSITION.FUNDING': 'Funding bisher',
  'FUTURES.OPEN_POSITION.ENTRY': 'Einstiegskurs',
  'FUTURES.OPEN_POSITION.LIQUIDATION': 'Liquidationskurs',
  'FUTURES.OPEN_POSITION.MARGIN': 'Einsatz',
  'FUTURES.OPEN_POSITION.LIMITS': 'Limits',
  'FUTURES.OPEN_POSITION.STOP_LOSS': 'Stop-Loss',
  'FUTURES.OPEN_POSITION.TAKE_PROFIT': 'Take-Profit',
  'FUTURES.OPEN_POSITION.NO_LIMIT': 'Nicht gesetzt',
  'FUTURES.OPEN_POSITION.EDIT_LIMITS': 'Limits ändern',
  'FUTURES.OPEN_POSITION.CLOSE': 'Position schließen',
  'FUTURES.OPEN_POSITION.ADD': 'Hinzufügen',
  'FUTURES.OPEN_NEW_POSITION.OPEN_INTEREST': 'Open Interest',
  'FUTURES.OPEN_NEW_POSITION.LONG': 'Long',
  'FUTURES.OPEN_NEW_POSITION.SHORT': 'Short',
  'FUTURES.DETAIL.TITLE': '{{asset}}-Futures',
  'FUTURES.DETAIL.DAY': 'letzte 24 Stunden',
  'FUTURES.DETAIL.HISTORY': 'Futures-Verlauf',
  'FUTURES.DETAIL.ENDED':
    'Deine Position ist beendet. Was davon übrig war, wird deinem USD-Guthaben gutgeschrieben.',
  'FUTURES.DETAIL.LEFT':
    'Diesen Kontrakt bieten wir dir nicht mehr an. Du kannst eine Position darin schließen, aber keine eröffnen.',
  'FUTURES.DETAIL.SEE_HISTORY': 'Verlauf ansehen',
  'FUTURES.DETAIL.UNKNOWN.TITLE': 'Dieser Kontrakt ist nicht verfügbar',
  'FUTURES.DETAIL.UNKNOWN.BODY':
    'Vielleicht ist er beendet oder wird an deinem Wohnort nicht angeboten.',
  'FUTURES.DETAIL.UNKNOWN.ACTION': 'Alle Kontrakte ansehen',
  'FUTURES.STATUS.DISABLED':
    'Der Handel ist im Moment pausiert. Deine Positionen und ihre Limits bleiben bestehen.',
  'FUTURES.STATUS.OFFLINE':
    'Der Futures-Dienst ist offline. Positionen können gerade weder eröffnet noch geschlossen werden.',
  'FUTURES.STATUS.CONNECT': 'Neu verbinden',
  'FUTURES.STATUS.RESTRICTED':
    'Du kannst im Moment keine Futures-Positionen eröffnen. Offene Positionen behalten ihre Limits.',
  'FUTURES.STATUS.SESSION_ENDED':
    'Die Verbindung zu deinem Futures-Konto ist abgebrochen. Deine Positionen und ihre Limits bleiben bestehen.',
  'FUTURES.STATUS.DEGRADED':
    'Der Futures-Dienst ist im Moment langsam. Orders können länger dauern.',
  'FUTURES.CHART.SHOW_LINE': 'Linie anzeigen',
  'FUTURES.CHART.SHOW_CANDLES': 'Kerzen anzeigen',
  'FUTURES.CHART.LABEL': 'Kurs von {{asset}} im Zeitverlauf',
  'FUTURES.CHART.FAILED': 'Das Diagramm konnte nicht geladen werden.',
  'FUTURES.CHART.ENTRY': 'Einstieg',
  'FUTURES.CHART.STOP_LOSS': 'Stop',
  'FUTURES.CHART.TAKE_PROFIT': 'Ziel',
  'EXPLORE.PREDICT.HINT': 'Öffnet die Order',
  'EXPLORE.PREDICT.RISK':
    'Mit {{leverage}}× Hebel. Entwickelt sich der Kurs in die andere Richtung, kann der ganze Einsatz verloren gehen.',
  'EXPLORE.PREDICT.TITLE': 'Wie entwickelt sich {{asset}}?',
};
