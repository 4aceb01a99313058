/**
 * Holds the German texts of the trading screens as one flat object from key to text. Names in
 * double braces, such as {{amount}}, and tags, such as <Link> or <0>, are filled in by the calling
 * code, so a translation may move them but must keep their spelling. Endings like _one, _other and
 * _none mark variants of the key before them; DUST.ENTRY_one writes out the 1 where
 * DUST.ENTRY_other uses {{count}}. The IPO_ORDER keys mirror the English ones in ipos/texts.ts.
 * The texts address the customer as "du", which new ones should keep.
 */
export default {
  'BUNDLES_V2.QUOTE_DETAILS.ASSETS.BUY': 'Du bekommst',
  'BUNDLES_V2.QUOTE_DETAILS.ASSETS.SELL': 'Du verkaufst',
  'BUNDLES.DEFINE.ASSETS_COUNT_one': '{{count}} Asset',
  'BUNDLES.DEFINE.ASSETS_COUNT_other': '{{count}} Assets',
  'BUNDLES_V2.QUOTE_DETAILS.SUMMARY.BUY': '{{name}} für {{amount}}',
  'BUNDLES_V2.QUOTE_DETAILS.SUMMARY.SELL': '{{amount}} aus {{name}}',
  'BUNDLES_V2.QUOTE_DETAILS.ORDER_DETAILS': 'Deine {{symbol}}-Order',
  'BUNDLES_V2.QUOTE_DETAILS.RECURRING_BUY_DISCLAIMER':
    'Eine Schätzung: Jeder Kauf wird zu den Kursen seines Tages ausgeführt.',
  'BUNDLES_V2.QUOTE_DETAILS.INSTANT_BUY_DISCLAIMER':
    'Es wird alles auf einmal gehandelt oder gar nichts. Die Beträge verstehen sich ohne Gebühr.',
  'ACTIVITY.QUEUED_EQUITY_DETAILS.FEE_BUY': 'Gebühr: {{amount}}',
  'ACTIVITY.QUEUED_EQUITY_DETAILS.FEE_SELL': 'Geschätzte Aufsichtsgebühren: {{amount}}',
  'PTL.TRADE_ASSISTANT.NOTE':
    'Deine Order wird zum Marktkurs ausgeführt, sobald das Ziel erreicht ist. Du kannst also etwas mehr oder weniger bekommen.',
  'PTL.TRADE_ASSISTANT.PAID': 'Du hast {{price}} je {{asset}} bezahlt, Gebühren inbegriffen.',
  'PTL.TRADE_ASSISTANT.TITLE': 'Auto-Verkauf',
  'PTL.TRADE_ASSISTANT.sl.OFFER': 'Begrenze deine Verluste',
  'PTL.TRADE_ASSISTANT.sl.OFFER_BODY': 'Automatisch verkaufen, wenn {{asset}} fällt',
  'PTL.TRADE_ASSISTANT.sl.QUESTION': 'Verkaufen, wenn der Kurs fällt auf',
  'PTL.TRADE_ASSISTANT.sl.TITLE': 'Stop-Loss',
  'PTL.TRADE_ASSISTANT.tp.OFFER': 'Sichere deinen Gewinn',
  'PTL.TRADE_ASSISTANT.tp.OFFER_BODY': 'Automatisch verkaufen, wenn {{asset}} steigt',
  'PTL.TRADE_ASSISTANT.tp.QUESTION': 'Verkaufen, wenn der Kurs steigt auf',
  'PTL.TRADE_ASSISTANT.tp.TITLE': 'Take-Profit',
  'EQUITIES.HOLDEX_INFO.BODY':
    'Ein Holdex ist ein Token, der dem Kurs einer Aktie folgt. Er wird auch nachts an Wochentagen gehandelt, ist aber nicht die Aktie selbst und gibt kein Stimmrecht.',
  'EQUITIES.HOLDEX_INFO.TITLE': 'Über Holdex',
  'EQUITIES.HOLDEX_INFO.TRIGGER': 'Tokenisierte Aktie',
  'EQUITIES.HOLDEX_INFO.TRIGGER_ACCESSIBILITY': 'Mehr über tokenisierte Aktien',
  'EQUITIES.TRADITIONAL_STOCKS.BODY':
    'Dir gehört die Aktie selbst, für dich in einem Aktiendepot verwahrt. Sie wird gehandelt, solange der US-Aktienmarkt geöffnet ist; eine Order zu einer anderen Zeit wartet auf die Öffnung.',
  'EQUITIES.TRADITIONAL_STOCKS.TITLE': 'Über klassische Aktien',
  'EQUITIES.TRADITIONAL_STOCKS.TRIGGER': 'Klassische Aktie',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_HINT': 'Ändert, wie du bezahlst',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.QUICK_AMOUNT_HINT': 'Gibt diesen Betrag ein',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.RECURRING_INTERVAL_SELECTOR_HINT': 'Ändert, wie oft du kaufst',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.RECURRING_INTERVAL_SELECTOR_LABEL':
    'Wie oft: {{recurringIntervalText}}',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.TOGGLE_HINT': 'Wechselt zur Eingabe in {{asset}}',
  'EQUITIES.MARKET_NOTICE.CLOSED': 'Der Markt ist geschlossen',
  'EQUITIES.MARKET_NOTICE.HALTED': 'Der Handel ist ausgesetzt',
  'EQUITIES.MARKET_NOTICE.HOLIDAY': 'Wegen eines Feiertags geschlossen',
  'EQUITIES.MARKET_NOTICE.NOT_OFFERED': 'Du kannst diese Aktie nicht handeln',
  'EQUITIES.MARKET_NOTICE.QUEUED': 'Deine Order wartet, bis es weitergeht.',
  'EQUITIES.MARKET_NOTICE.QUEUED_UNTIL': 'Deine Order wartet bis zum {{date}}.',
  'EQUITIES.MARKET_NOTICE.SELL_ONLY': 'Diese Aktie kann nur verkauft werden',
  'EQUITIES.MARKET_NOTICE.TRY_LATER': 'Du kannst wieder Orders aufgeben, sobald es weitergeht.',
  'EQUITIES.PDT_WARNING.BODY_BUY':
    'Du hast alle Daytrades verbraucht, die in fünf Handelstagen erlaubt sind. Du kannst kaufen, aber keine Aktien verkaufen, bis einer davon verfallen ist.',
  'EQUITIES.PDT_WARNING.BODY_SELL':
    'Aktien zu verkaufen, die du heute gekauft hast, gilt als Daytrade, und du hast die Grenze für fünf Handelstage erreicht.',
  'EQUITIES.PDT_WARNING.CONTINUE': 'Ich habe verstanden',
  'EQUITIES.PDT_WARNING.TITLE': 'Achte auf das Daytrading-Limit',
  'PTL.CUSTOM.INPUTS.OPEN_CHART': 'Kurs im Diagramm wählen',
  'PTL.CUSTOM.INPUTS.TITLE.BUY': 'Kaufen, wenn 1 {{asset}} kostet',
  'PTL.CUSTOM.INPUTS.TITLE.CONVERT': 'Tauschen bei 1 {{asset}} =',
  'PTL.CUSTOM.INPUTS.TITLE.SELL': 'Verkaufen, wenn 1 {{asset}} wert ist',
  'PTL.INPUT.AVAILABLE': '{{amount}} verfügbar',
  'PTL.INPUT.CHOOSE_PAYMENT': 'Zahlungsart wählen',
  'PTL.INPUT.CONVERT.CHOOSE': 'ein anderes Asset',
  'PTL.INPUT.CONVERT.FROM': 'Von {{name}}',
  'PTL.INPUT.CONVERT.REVERSE': 'Die beiden Assets vertauschen',
  'PTL.INPUT.CONVERT.TO': 'In {{name}}',
  'PTL.INPUT.ERRORS.ABOVE_BALANCE': 'Du hast nur {{amount}}',
  'PTL.INPUT.ERRORS.ABOVE_BALANCE_none': 'Dieses Guthaben ist leer',
  'PTL.INPUT.ERRORS.ABOVE_BALANCE_result': 'Dieses Guthaben reicht nur für {{amount}}',
  'PTL.INPUT.ERRORS.ABOVE_BUYING_LIMIT': 'Von deinem Limit sind noch {{amount}} übrig',
  'PTL.INPUT.ERRORS.ABOVE_BUYING_LIMIT_none': 'Du hast dein Limit aufgebraucht',
  'PTL.INPUT.ERRORS.ABOVE_MAXIMUM': 'Höchstens {{amount}} sind möglich',
  'PTL.INPUT.ERRORS.ASSET_UNAVAILABLE': 'Dieses Asset kann gerade nicht gehandelt werden',
  'PTL.INPUT.ERRORS.BELOW_MINIMUM': 'Der Mindestbetrag ist {{amount}}',
  'PTL.INPUT.ERRORS.LIMITS_FAILED': 'Deine Limits konnten nicht geladen werden',
  'PTL.INPUT.ERRORS.ON_HOLD': 'Alles außer {{amount}} wird einige Tage zurückgehalten',
  'PTL.INPUT.ERRORS.ON_HOLD_none': 'Dieses Guthaben wird einige Tage zurückgehalten',
  'PTL.INPUT.ERRORS.ONLY_DUST': 'Dieses Guthaben ist allein zu klein für einen Trade',
  'PTL.INPUT.ERRORS.PAIR_UNAVAILABLE': 'Diese beiden lassen sich nicht gegeneinander tauschen',
  'PTL.INPUT.ERRORS.QUOTE_FAILED': 'Gerade ist kein Preis verfügbar',
  'PTL.INPUT.ERRORS.SECURES_LOANS': 'Alles außer {{amount}} sichert deine Kredite',
  'PTL.INPUT.ERRORS.SECURES_LOANS_none': 'Dieses Guthaben sichert deine Kredite',
  'PTL.INPUT.ERRORS.TOO_LARGE': 'Der Markt kann nicht so viel auf einmal ausführen',
  'PTL.INPUT.ERRORS.TOO_OFTEN': 'Zu viele Anfragen. Warte einen Moment.',
  'PTL.INPUT.ERRORS.TOO_PRECISE': 'Höchstens {{decimals}} Nachkommastellen',
  'PTL.INPUT.ERRORS.TOO_SMALL': 'Dieser Betrag ist zu klein zum Handeln',
  'PTL.INPUT.INFO.DEPOSIT': '{{asset}} einzahlen',
  'PTL.INPUT.INFO.BALANCE_UNKNOWN':
    'Dein Guthaben konnte nicht geladen werden. Du kannst trotzdem eine Order aufgeben.',
  'PTL.INPUT.INFO.BANK_TRANSFER': 'Für höhere Beträge zahle per Überweisung ein.',
  'PTL.INPUT.INFO.GET_HIGHER_LIMT': 'Limits erhöhen',
  'PTL.INPUT.INFO.NO_RECURRING': 'Kein Sparplan möglich: Die Order wird einmal ausgeführt',
  'PTL.INPUT.INFO.NO_TARGET_PRICE': 'Kein Zielkurs: Ausführung zum Marktkurs',
  'PTL.INPUT.INFO.NOT_FUNDED_YET': 'Fülle dein Guthaben auf, bevor diese Order ausgeführt wird',
  'PTL.INPUT.INFO.PAID_OUT': 'Auszahlung in {{currency}}',
  'PTL.INPUT.INFO.SECURES_LOANS_NOW':
    'Alles außer {{amount}} sichert deine Kredite. Die Order kann noch nicht ausgeführt werden.',
  'PTL.INPUT.INFO.SECURES_LOANS_NOW_none':
    'Dieses Guthaben sichert deine Kredite. Die Order kann noch nicht ausgeführt werden.',
  'PTL.INPUT.INFO.SWEEP_DUST': 'Kleine Guthaben tauschen',
  'PTL.INPUT.INFO.WHOLE_SHARES': 'Nur ganze Aktien',
  'PTL.INPUT.LIMIT_LEFT': 'Bis zu {{amount}}',
  'PTL.INPUT.ORDER_TYPE.CUSTOM': 'Zu einem Zielkurs',
  'PTL.INPUT.ORDER_TYPE.INSTANT': 'Einmal, sofort',
  'PTL.INPUT.ORDER_TYPE.RECURRING': 'Regelmäßig',
  'PTL.INPUT.ORDER_TYPE.TITLE': 'Art der Order',
  'PTL.INPUT.RELINK_BANK': 'Muss neu verknüpft werden',
  'PTL.INPUT.REVIEW_ORDER': 'Order prüfen',
  'PTL.INPUT.TITLE.BUY': '{{name}} kaufen',
  'PTL.INPUT.TITLE.CONVERT': 'Tauschen',
  'PTL.INPUT.TITLE.SELL': '{{name}} verkaufen',
  'PTL.RECURRING.FREQUENCY.DAY': 'Jeden Tag',
  'PTL.RECURRING.FREQUENCY.MONTH': 'Jeden Monat',
  'PTL.RECURRING.FREQUENCY.ONE_TIME': 'Einmalig',
  'PTL.RECURRING.FREQUENCY.OTHER': 'Regelmäßig',
  'PTL.RECURRING.FREQUENCY.TWO_WEEKS': 'Alle zwei Wochen',
  'PTL.RECURRING.FREQUENCY.WEEK': 'Jede Woche',
  'PTL.RECURRING.PANEL.DONE': 'Fertig',
  'PTL.RECURRING.PANEL.NEXT': 'Nächster Kauf',
  'PTL.RECURRING.PANEL.NOTE': 'Du kannst den Sparplan jederzeit ändern oder stoppen.',
  'PTL.RECURRING.PANEL.NOTE_STOCKS':
    'Ein Kauf außerhalb der Handelszeiten wartet auf die Öffnung. Du kannst den Sparplan jederzeit stoppen.',
  'PTL.RECURRING.PANEL.START': 'Erster Kauf',
  'PTL.RECURRING.PANEL.TITLE': 'Wie oft?',
  'PTL.RECURRING.PANEL.TODAY': 'Heute',
  'PTL.SCHEDULED.MAX_REACHED_ALERT.BODY':
    'Mehr geplante Orders sind nicht möglich. Storniere eine, um Platz für diese zu schaffen.',
  'PTL.SCHEDULED.MAX_REACHED_ALERT.BUTTON': 'Nicht jetzt',
  'PTL.SCHEDULED.MAX_REACHED_ALERT.BUTTON_MANAGE': 'Orders verwalten',
  'PTL.SCHEDULED.MAX_REACHED_ALERT.TITLE': 'Orderlimit erreicht',
  'DUST.TITLE': 'Kleine Guthaben tauschen',
  'DUST.ENTRY_one': '1 Guthaben ist zu klein zum Handeln',
  'DUST.ENTRY_other': '{{count}} Guthaben sind zu klein zum Handeln',
  'DUST.PICK.BODY':
    'Diese sind zu klein zum Handeln. Einmal am Tag kannst du sie in {{asset}} tauschen.',
  'DUST.PICK.TOTAL': 'Vor der Gebühr',
  'DUST.PICK.REVIEW': 'Prüfen',
  'DUST.PICK.COOLDOWN': 'Du kannst einmal am Tag tauschen. Komm nach dem {{date}} wieder.',
  'DUST.EMPTY.TITLE': 'Keine kleinen Guthaben',
  'DUST.EMPTY.BODY': 'Guthaben, die zu klein zum Handeln sind, erscheinen hier.',
  'DUST.REVIEW.TITLE': 'Tausch prüfen',
  'DUST.REVIEW.SUBTITLE_one': 'für 1 kleines Guthaben',
  'DUST.REVIEW.SUBTITLE_other': 'für {{count}} kleine Guthaben',
  'DUST.REVIEW.FEE': 'Gebühr',
  'DUST.REVIEW.RECEIVE': 'Du bekommst',
  'DUST.REVIEW.CONFIRM': 'Tausch bestätigen',
  'DUST.REVIEW.NEW_QUOTE': 'Preis aktualisieren',
  'DUST.REVIEW.CHANGE': 'Neu wählen',
  'DUST.ERROR.EXPIRED': 'Dieser Preis ist abgelaufen. Es wurde nichts getauscht.',
  'DUST.ERROR.COOLDOWN':
    'Du kannst kleine Guthaben einmal am Tag tauschen. Versuche es morgen noch einmal.',
  'DUST.ERROR.NOTHING': 'Diese Guthaben haben sich geändert oder sind weniger wert als die Gebühr.',
  'DUST.ERROR.NO_QUOTE':
    'Gerade ist kein Preis verfügbar. Prüfe deine Verbindung und versuche es noch einmal.',
  'DUST.ERROR.FAILED': 'Das ist fehlgeschlagen. Es wurde nichts getauscht.',
  'DUST.CHECKING': 'Wir prüfen deinen letzten Tausch …',
  'DUST.DONE.TITLE': 'Deine kleinen Guthaben sind getauscht',
  'DUST.DONE.BODY': '{{amount}} wurden deinem Guthaben gutgeschrieben.',
  'DUST.DONE.RECEIPT_PENDING': 'Dein Beleg wird erstellt …',
  'DUST.DONE.RECEIPT_LATE': 'Dein Beleg ist noch nicht fertig',
  'DUST.DONE.RECEIPT_LATE_BODY': 'Du findest ihn gleich in deinem Verlauf',
  'IPO_ORDER.AMOUNT': 'Betrag',
  'IPO_ORDER.CLOSED.BODY': 'Du kannst die Aktien kaufen, sobald das Unternehmen notiert ist.',
  'IPO_ORDER.CLOSED.TITLE': 'Keine Zeichnung mehr möglich',
  'IPO_ORDER.CONFIRM':
    'Vielleicht bekomme ich weniger Aktien als gezeichnet oder gar keine. Ich zahle nur für die Aktien, die ich bekomme.',
  'IPO_ORDER.CONFIRM_ERROR': 'Bitte bestätige das zuerst',
  'IPO_ORDER.ERRORS.ABOVE_BALANCE': 'Du hast nur {{amount}}',
  'IPO_ORDER.ERRORS.BELOW_MINIMUM': 'Der Mindestbetrag ist {{amount}}',
  'IPO_ORDER.ERRORS.NO_DOLLARS': 'Aktien zeichnest du mit US-Dollar, und du hast keine',
  'IPO_ORDER.FAILED': 'Deine Zeichnung ist fehlgeschlagen. Es wurde kein Geld reserviert.',
  'IPO_ORDER.FAILED_closed':
    'Die Zeichnungsfrist ist gerade abgelaufen. Es wurde kein Geld reserviert.',
  'IPO_ORDER.FAILED_exists': 'Du hast diese Aktien schon gezeichnet.',
  'IPO_ORDER.FAILED_funds': 'Dein Guthaben reicht nicht mehr. Es wurde kein Geld reserviert.',
  'IPO_ORDER.HELD':
    'Dieses Geld ist bis zum Börsenstart reserviert. Du kannst stornieren, bis der Preis feststeht.',
  'IPO_ORDER.LISTING': 'Erwarteter Börsenstart',
  'IPO_ORDER.PAY_WITH': 'Zahlen mit',
  'IPO_ORDER.PRICE_RANGE': 'Preisspanne',
  'IPO_ORDER.REVIEW': 'Zeichnung prüfen',
  'IPO_ORDER.SHARES': 'Aktien',
  'IPO_ORDER.SHARES_ABOUT_one': 'Etwa {{shares}} Aktie',
  'IPO_ORDER.SHARES_ABOUT_other': 'Etwa {{shares}} Aktien',
  'IPO_ORDER.SHARES_PART': 'Ein Teil einer Aktie',
  'IPO_ORDER.SUBMIT': 'Verbindlich zeichnen',
  'IPO_ORDER.TITLE': '{{name}} zeichnen',
  'PTL.LOSS_PROTECTION.ADD_FUNDS': 'Geld einzahlen',
  'PTL.LOSS_PROTECTION.BULLET.COVERS_FIRST_TRADE': 'Das Angebot gilt nur für deinen ersten Trade.',
  'PTL.LOSS_PROTECTION.BULLET.COVERS_FIRST_TRADE_WITH_COUNTDOWN':
    'Gilt für deinen ersten Trade, noch {{timeLeft}}. <Color>Es gelten Bedingungen</Color>',
  'PTL.LOSS_PROTECTION.BULLET.DAY31':
    'Ist er an Tag 31 weniger wert, zahlen wir dir die Differenz. Ein Gewinn gehört dir.',
  'PTL.LOSS_PROTECTION.BULLET.FIRST_BUY': 'Dein erster Kauf ist 30 Tage geschützt.',
  'PTL.LOSS_PROTECTION.BUY': '{{asset}} für {{amount}} kaufen',
  'PTL.LOSS_PROTECTION.COVERED': 'Bis zu {{amount}} geschützt',
  'PTL.LOSS_PROTECTION.GONE.ACTION': 'Ohne Schutz kaufen',
  'PTL.LOSS_PROTECTION.GONE.BODY':
    'Es ist abgelaufen, oder du hast schon zum ersten Mal gehandelt.',
  'PTL.LOSS_PROTECTION.GONE.TITLE': 'Dieses Angebot ist beendet',
  'PTL.LOSS_PROTECTION.TITLE': 'Verlustschutz',
  'PTL.LOSS_PROTECTION.TOO_LITTLE':
    'Dein Guthaben liegt unter {{amount}}. Wähle eine andere Zahlungsart.',
  'EQUITIES.IPO.PRE_ORDER_CANCEL_ALERT_BODY':
    'Du bekommst keine Aktien aus diesem Angebot, außer du zeichnest noch einmal, bevor es endet.',
  'EQUITIES.IPO.PRE_ORDER_CANCEL_ALERT_BODY_final':
    'Du bekommst keine Aktien aus diesem Angebot und kannst nicht noch einmal zeichnen.',
  'EQUITIES.IPO.PRE_ORDER_CANCEL_ALERT_TITLE': 'Diese Zeichnung stornieren?',
  'EQUITIES.IPO.PRE_ORDER_CANCEL_SUCCESS_TOAST': 'Zeichnung storniert',
  'ORDERS.CANCEL.QUEUED_EQUITY_BODY':
    'Deine {{symbol}}-Order wird nicht aufgegeben, und der reservierte Betrag ist wieder verfügbar.',
  'ORDERS.CANCEL.RECURRING_BODY':
    'Er läuft nicht mehr. Was er schon gekauft hat, bleibt, wie es ist.',
  'ORDERS.CANCEL.RECURRING_CONFIRM': 'Ja, beenden',
  'ORDERS.CANCEL.RECURRING_KEEP': 'Sparplan behalten',
  'ORDERS.CANCEL.RECURRING_SUCCESS_TOAST': 'Sparplan beendet',
  'ORDERS.CANCEL.RECURRING_TITLE': 'Diesen Sparplan beenden?',
  'ORDERS.CANCEL.UNKNOWN':
    'Wir wissen noch nicht, ob deine Order storniert wurde. Sieh gleich in deinen Orders nach.',
  'PTL.CUSTOM.ACTION_DETAILS.CANCEL_ALERT.BODY':
    'Sie wird nicht ausgeführt, und es wird nichts berechnet.',
  'PTL.CUSTOM.ACTION_DETAILS.CANCEL_ALERT.CANCEL_CONFIRM': 'Ja, stornieren',
  'PTL.CUSTOM.ACTION_DETAILS.CANCEL_ALERT.NO': 'Order behalten',
  'PTL.CUSTOM.ACTION_DETAILS.CANCEL_ALERT.TITLE': 'Diese Order stornieren?',
  'PTL.CUSTOM.ACTION_DETAILS.CANCEL_SUCCESS_TOAST': 'Order storniert',
  'PTL.QUEUED.ACTION_DETAILS.CANCEL_ALERT.TITLE': 'Diese vorgemerkte Order stornieren?',
  'PTL.QUEUED.ACTION_DETAILS.CANCEL_SUCCESS_TOAST': 'Vorgemerkte Order storniert',
  'ACTIVITY.QUEUED_EQUITY_DETAILS.MARKET_OPEN_IN': 'Noch <TimeLeft/> bis zur Marktöffnung',
  'ORDER_DETAILS.AVERAGE_PRICE': 'Durchschnittskurs',
  'ORDER_DETAILS.CANCEL': 'Order stornieren',
  'ORDER_DETAILS.CANCEL_RECURRING': 'Sparplan beenden',
  'ORDER_DETAILS.CREATED': 'Aufgegeben am',
  'ORDER_DETAILS.CURRENT_PRICE': 'Aktueller Kurs',
  'ORDER_DETAILS.EDIT': 'Order ändern',
  'ORDER_DETAILS.ESTIMATE': 'Du bekommst etwa',
  'ORDER_DETAILS.FOLLOWING': 'Danach',
  'ORDER_DETAILS.HISTORY.EMPTY': 'Diese Order wurde noch nicht ausgeführt.',
  'ORDER_DETAILS.HISTORY.FAILED': 'Nicht ausgeführt',
  'ORDER_DETAILS.HISTORY.FAILED_balanceMissing': 'Nicht genug Geld',
  'ORDER_DETAILS.HISTORY.FAILED_missingPaymentMethod': 'Keine Zahlungsart',
  'ORDER_DETAILS.HISTORY.FAILED_refusedByProcessor': 'Zahlung abgelehnt',
  'ORDER_DETAILS.HISTORY.FAILED_securesLoans': 'Guthaben sichert Kredite',
  'ORDER_DETAILS.HISTORY.TITLE': 'Verlauf',
  'ORDER_DETAILS.HISTORY.buy': 'Gekauft',
  'ORDER_DETAILS.HISTORY.convert': 'Getauscht',
  'ORDER_DETAILS.HISTORY.sell': 'Verkauft',
  'ORDER_DETAILS.KIND.market_open': 'Vorgemerkte Order',
  'ORDER_DETAILS.KIND.price': 'Zielkurs-Order',
  'ORDER_DETAILS.KIND.time': 'Sparplan',
  'ORDER_DETAILS.LEFT_QUEUE': 'Wartet nicht mehr',
  'ORDER_DETAILS.LEFT_QUEUE_NOTE':
    'In deinem Verlauf siehst du, was aus dieser Order geworden ist.',
  'ORDER_DETAILS.MARKET_CLOSED':
    'Der Markt ist dann geschlossen, deshalb wird sie bei der nächsten Öffnung ausgeführt.',
  'ORDER_DETAILS.NEXT': 'Nächste Order',
  'ORDER_DETAILS.PAYMENT': 'Bezahlt mit',
  'ORDER_DETAILS.PROTECTS': 'Kaufpreis vor Gebühren',
  'ORDER_DETAILS.QUEUED_NOTE':
    'Sie wird zum Eröffnungskurs ausgeführt, der vom letzten abweichen kann. Bis dahin ist der Betrag reserviert.',
  'ORDER_DETAILS.RECEIVE_IN': 'Du bekommst',
  'ORDER_DETAILS.RESUME': 'Ändern und fortsetzen',
  'ORDER_DETAILS.TITLE.buy': '{{name}} kaufen',
  'ORDER_DETAILS.TITLE.convert': '{{name}} tauschen',
  'ORDER_DETAILS.TITLE.sell': '{{name}} verkaufen',
  'ORDER_DETAILS.TOTAL_BOUGHT': 'Insgesamt gekauft',
  'ORDER_DETAILS.TOTAL_RECEIVED': 'Insgesamt erhalten',
  'ORDER_DETAILS.TOTAL_SOLD': 'Insgesamt verkauft',
  'ORDER_DETAILS.TOTAL_SPENT': 'Insgesamt ausgegeben',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.ADD_FUNDS': 'Geld einzahlen',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.BALANCE_MISSING.TEXT_zero':
    'Wir versuchen es bald noch einmal. Sorge dafür, dass {{amount}} verfügbar sind.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.BALANCE_MISSING.TEXT_one':
    'Wir versuchen es morgen noch einmal. Sorge dafür, dass bis dahin {{amount}} verfügbar sind.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.BALANCE_MISSING.TEXT_other':
    'Wir versuchen es in {{count}} Tagen noch einmal. Sorge dafür, dass bis dahin {{amount}} verfügbar sind.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.BALANCE_MISSING.TITLE': 'Deine letzte Order wurde ausgelassen',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.BANK_GONE.BUTTON': 'Bank wählen',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.BANK_GONE.TEXT':
    'Wir können davon nicht mehr abbuchen. Wähle ein anderes, um weiter {{assetName}} zu kaufen.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.BANK_GONE.TITLE': 'Dein Bankkonto ist nicht verfügbar',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.COVER_NEXT':
    'Sorge dafür, dass dein {{asset}}-Guthaben für die nächste Order reicht.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.DECLINED.TEXT':
    'Wähle eine andere Zahlungsart, um weiter {{assetName}} zu kaufen.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.DECLINED.TITLE': 'Deine Zahlung ist fehlgeschlagen',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.MISSED.TEXT':
    'Dein Guthaben war mehrmals hintereinander zu niedrig. Setze die Order fort, sobald {{amount}} verfügbar sind.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.MISSED.TITLE': 'Wir haben diese Order pausiert',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.SECURES_LOANS.TEXT':
    'Diese Order konnte es nicht verwenden. Zahle einen Kredit zurück oder zahle Geld ein, und setze die Order fort.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION.SECURES_LOANS.TITLE': 'Dein Guthaben sichert deine Kredite',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ACCOUNT_ISSUE.BUTTON': 'Support kontaktieren',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ACCOUNT_ISSUE.TEXT':
    'Etwas an deinem Konto hat diese Order verhindert. Unser Team kann helfen.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ACCOUNT_ISSUE.TITLE':
    'Diese Order wurde nicht ausgeführt',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ASSET_NOT_TRADABLE.TEXT':
    'Wir haben diese Order pausiert. Storniere sie, oder setze sie fort, falls {{assetName}} wieder gehandelt wird.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ASSET_NOT_TRADABLE.TITLE':
    '{{assetName}} wird nicht gehandelt',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ACCOUNT_RESTRICTED.TEXT':
    'Deshalb haben wir diese Order pausiert. Du kannst sie fortsetzen, sobald du wieder handeln darfst.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.ACCOUNT_RESTRICTED.TITLE':
    'Dein Konto durfte nicht handeln',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.MISSING_PAYMENT_METHOD.BUTTON': 'Zahlungsart ändern',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.MISSING_PAYMENT_METHOD.TEXT':
    'Die gewählte können wir nicht belasten. Wähle eine andere, damit diese Order ausgeführt werden kann.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.MISSING_PAYMENT_METHOD.TITLE':
    'Diese Order braucht eine Zahlungsart',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.REAUTHORIZATION_REQUIRED.BUTTON': 'Bank neu verbinden',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.REAUTHORIZATION_REQUIRED.TEXT':
    'Deine Bank möchte, dass du dich noch einmal anmeldest, bevor wir abbuchen können.',
  'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM.REAUTHORIZATION_REQUIRED.TITLE':
    'Deine Bankverbindung ist abgelaufen',
  'ORDERS.EMPTY.BODY': 'Kaufe per Sparplan oder zu dem Kurs, den du wählst.',
  'ORDERS.EMPTY.TITLE': 'Keine offenen Orders',
  'ORDERS.ERROR.TITLE': 'Deine Orders konnten nicht geladen werden',
  'ORDERS.INTERVAL.day': 'Jeden Tag',
  'ORDERS.INTERVAL.month': 'Jeden Monat',
  'ORDERS.INTERVAL.other': 'Regelmäßig',
  'ORDERS.INTERVAL.two_weeks': 'Alle zwei Wochen',
  'ORDERS.INTERVAL.week': 'Jede Woche',
  'ORDERS.IPO_PRE_ORDER': 'IPO-Zeichnung',
  'ORDERS.LEFT_SHORT':
    'Für diese Order bliebe zu wenig zum Verkaufen übrig. Sie würde anhalten, sobald sie an der Reihe ist.',
  'ORDERS.LEFT_SHORT_TITLE': 'Deine wartende Order: {{when}} · {{amount}}',
  'ORDERS.MARKET_OPEN': 'Sobald der Markt öffnet',
  'ORDERS.NEEDS_ATTENTION': 'Aktion erforderlich',
  'ORDERS.NEW': 'Neue Order',
  'ORDERS.NEW_RECURRING_BUY': 'Sparplan einrichten',
  'ORDERS.NEXT': 'Nächste am {{date}}',
  'ORDERS.NO_PAYMENT_METHOD': 'Keine Zahlungsart',
  'ORDERS.PAIR': '{{spend}} in {{receive}}',
  'ORDERS.SHOW_ALL': 'Alle Orders anzeigen',
  'ORDERS.STATUS.active': 'Aktiv',
  'ORDERS.STATUS.cancelled': 'Storniert',
  'ORDERS.STATUS.completed': 'Abgeschlossen',
  'ORDERS.STATUS.paused': 'Pausiert',
  'ORDERS.STATUS.queued': 'Vorgemerkt',
  'ORDERS.TARGET.gte': 'Bei {{price}} oder darüber',
  'ORDERS.TARGET.lte': 'Bei {{price}} oder darunter',
  'ORDERS.TARGET.gte_protecting': 'Take-Profit bei {{price}}',
  'ORDERS.TARGET.lte_protecting': 'Stop-Loss bei {{price}}',
  'ORDERS.TITLE': 'Orders',
  'PTL.PAYMENT_METHOD.ACH': 'Bankkonto',
  'PTL.PAYMENT_METHOD.SEPA_DIRECT_DEBIT': 'SEPA-Lastschrift',
  'PTL.SCHEDULED.MANAGE.LIMIT.GOT_IT': 'Verstanden',
  'PTL.SCHEDULED.MANAGE.LIMIT.TEXT':
    'Mehr aktive Orders erlaubt dein Konto nicht. Storniere eine, um Platz für eine neue zu schaffen.',
  'PTL.SCHEDULED.MANAGE.LIMIT.TITLE': 'Du hast dein Orderlimit erreicht',
  'PTL.SCHEDULED.PAYMENT_METHOD.APPLE': 'Apple Pay',
  'PTL.SCHEDULED.PAYMENT_METHOD.BALANCE': '{{asset}}-Guthaben',
  'PTL.SCHEDULED.PAYMENT_METHOD.CREDIT_CARD': 'Karte',
  'PTL.SCHEDULED.PAYMENT_METHOD.GOOGLE': 'Google Pay',
  'TRANSACTIONS.TYPES.BUY': 'Kaufen',
  'TRANSACTIONS.TYPES.CONVERT': 'Tauschen',
  'TRANSACTIONS.TYPES.SELL': 'Verkaufen',
  'PTL.ALERTS.FAILED.TITLE': 'Deine Order ist fehlgeschlagen',
  'PTL.ALERTS.FAILED.BODY':
    'Es wurde nichts gehandelt und nichts bezahlt. Versuche es noch einmal, oder schreib uns, wenn es wieder passiert.',
  'PTL.ALERTS.FAILED_TRANSACTION_FETCH.TITLE':
    'Wir wissen noch nicht, ob deine Order ausgeführt wurde',
  'PTL.ALERTS.FAILED_TRANSACTION_FETCH.BODY':
    'Vielleicht wurde sie ausgeführt. Sieh also in deinem Verlauf nach, bevor du eine neue Order aufgibst. Vor deiner nächsten Order prüfen wir es noch einmal.',
  'PTL.ALERTS.FAILED_TRANSACTION_FETCH.BUTTON': 'Zurück',
  'API_ERROR.PTL.PLAID.GENERIC':
    'Deine Bank hat die Zahlung nicht angenommen, und es wurde nichts bezahlt. Versuche es mit einer anderen Zahlungsart.',
  'API_ERROR.PTL.PLAID.INSUFFICIENT_FUNDS':
    'Auf deinem Bankkonto ist nicht genug für diese Order. Versuche es mit einem kleineren Betrag oder einer anderen Zahlungsart.',
  'API_ERROR.PTL.PLAID.ITEM_LOGIN_REQUIRED':
    'Die Verknüpfung mit deiner Bank ist abgelaufen. Verknüpfe sie neu oder wähle eine andere Zahlungsart.',
  'PTL.ALERTS.DEPOSIT.QUOTE_EXPIRED.TITLE': 'Deine Zahlung kam für diesen Preis zu spät',
  'PTL.ALERTS.DEPOSIT.QUOTE_EXPIRED.BODY':
    'Es wurde nichts gekauft. Das Geld wurde dir gutgeschrieben, und du kannst damit zum aktuellen Kurs kaufen.',
  'PTL.ALERTS.UNCLEAR_PAYMENT.TITLE': 'Deine Order ist fehlgeschlagen',
  'PTL.ALERTS.UNCLEAR_PAYMENT.BODY':
    'Es wurde nichts gekauft. Falls deine Zahlung durchging, ist das Geld in deinem Guthaben: Sieh dort nach, bevor du noch einmal zahlst.',
  'PTL.ALERTS.QUOTE_EXPIRED.TITLE': 'Dieser Preis ist abgelaufen',
  'PTL.ALERTS.QUOTE_EXPIRED.BODY':
    'Er lief ab, bevor deine Order bei uns ankam. Es wurde nichts gehandelt und nichts bezahlt.',
  'PTL.ALERTS.QUOTE_EXPIRED.BUTTON': 'Neue Order beginnen',
  'CANADA_REGULATORY.CAL_LIMIT_EXCEEDED.TITLE': 'Das liegt über deinem Jahreslimit',
  'CANADA_REGULATORY.CAL_LIMIT_EXCEEDED.BODY':
    'Kanadische Regeln begrenzen, wie viel du von manchen Kryptowerten in zwölf Monaten kaufen kannst. Versuche es mit einem kleineren Betrag.',
  'PTL.ALERTS.INSUFFICIENT_MARGIN.TITLE': 'Dieses Geld sichert deine Kredite',
  'PTL.ALERTS.INSUFFICIENT_MARGIN.BODY':
    'Wähle einen kleineren Betrag, oder zahle zuerst einen Kredit zurück.',
  'PTL.ALERTS.INSUFFICIENT_FUNDS.TITLE': 'Dein Guthaben ist zu niedrig',
  'PTL.ALERTS.INSUFFICIENT_FUNDS.BODY':
    'Es deckt diese Order nicht mehr, deshalb wurde nichts gehandelt. Versuche es mit einem kleineren Betrag.',
  'PTL.ALERTS.USER_LOCKED.TITLE': 'Der Handel ist für dein Konto gesperrt',
  'PTL.ALERTS.USER_LOCKED.BODY':
    'Es wurde nichts gehandelt. Unser Support kann dir helfen, ihn zu entsperren.',
  'PTL.ALERTS.USER_LOCKED.BUTTON': 'Support kontaktieren',
  'PTL.ALERTS.PATTERN_DAY_TRADING_DETECTED.TITLE': 'Du hast keine Daytrades mehr übrig',
  'PTL.ALERTS.PATTERN_DAY_TRADING_DETECTED.BODY':
    'Mit dieser Order würde dein Konto als Pattern Day Trader gelten, deshalb haben wir sie nicht aufgegeben. Du kannst sie aufgeben, sobald einer deiner Daytrades verfallen ist, was bis zu fünf Handelstage dauert.',
  'PTL.ALERTS.POTENTIAL_WASH_TRADE.TITLE': 'Du hast eine gegenläufige Order offen',
  'PTL.ALERTS.POTENTIAL_WASH_TRADE.BODY':
    'Du kannst dieselbe Aktie nicht gleichzeitig kaufen und verkaufen. Storniere die andere Order oder warte, bis sie ausgeführt ist.',
  'PTL.ALERTS.WALLET_PAY.GOOGLE.TITLE': 'Zahlung mit Google Pay fehlgeschlagen',
  'PTL.ALERTS.WALLET_PAY.GOOGLE.BODY':
    'Es wurde nichts bezahlt. Prüfe die Karte in deiner Wallet oder wähle eine andere Zahlungsart.',
  'PTL.ALERTS.WALLET_PAY.APPLE.TITLE': 'Zahlung mit Apple Pay fehlgeschlagen',
  'PTL.ALERTS.WALLET_PAY.APPLE.BODY':
    'Es wurde nichts bezahlt. Prüfe die Karte in deiner Wallet oder wähle eine andere Zahlungsart.',
  'PTL.ALERTS.WALLET_PAY.OPEN_SETTINGS': 'Wallet öffnen',
  'PTL.ALERTS.DECLINES_EXCEEDED.TITLE': 'Zu viele abgelehnte Zahlungen',
  'PTL.ALERTS.DECLINES_EXCEEDED.BODY':
    'Zu deiner Sicherheit ist diese Zahlungsart einen Tag lang pausiert. Es wurde nichts bezahlt.',
  'PTL.ALERTS.DECLINES_EXCEEDED.BUTTON': 'Andere Zahlungsart wählen',
  'PTL.ALERTS.DEPOSITS_EXCEEDED.TITLE': 'Du hast dein Kauflimit erreicht',
  'PTL.ALERTS.DEPOSITS_EXCEEDED.BODY':
    'Diese Order ist höher als der Rest des Sieben-Tage-Limits dieser Zahlungsart. Es wurde nichts bezahlt.',
  'PTL.ALERTS.DEPOSITS_EXCEEDED.BUTTON': 'Andere Zahlungsart wählen',
  'PTL.ALERTS.METHOD_GONE.TITLE': 'So kannst du nicht bezahlen',
  'PTL.ALERTS.METHOD_GONE.BODY':
    'Diese Zahlungsart wurde entfernt oder ist für diese Order nicht verfügbar. Es wurde nichts bezahlt.',
  'PTL.ALERTS.GENERIC_ERROR.TITLE': 'Dieser Trade ist gerade nicht möglich',
  'PTL.ALERTS.GENERIC_ERROR.BODY':
    'Versuche es in ein paar Minuten noch einmal oder gib deine Order auf <0>unserer Website</0> auf.',
  'PTL.ALERTS.GENERIC_ERROR.FOOTER.TITLE': 'Passiert das immer wieder?',
  'PTL.AVAILABLE_BALANCE.HEADING': 'Verfügbares Guthaben',
  'PTL.AVAILABLE_BALANCE.TOTAL': 'Gesamt',
  'PTL.AVAILABLE_BALANCE.ON_HOLD': 'Zurückgehalten',
  'PTL.AVAILABLE_BALANCE.AVAILABLE': 'Verfügbar',
  'PTL.BUYING_LIMIT.HEADING': 'Kauflimit',
  'PTL.BUYING_LIMIT.SUBHEADING_CARD': 'Was du mit Karten innerhalb von sieben Tagen kaufen kannst.',
  'PTL.BUYING_LIMIT.SUBHEADING_GOOGLE':
    'Was du mit deiner Wallet innerhalb von sieben Tagen kaufen kannst.',
  'PTL.BUYING_LIMIT.SUBHEADING_ACH_PLAID':
    'Was du über dein Bankkonto innerhalb von sieben Tagen kaufen kannst.',
  'PTL.BUYING_LIMIT.FOOTER': 'Möchtest du mehr kaufen?',
  'PTL.BUYING_LIMIT.FOOTER_CTA': 'Geld einzahlen',
  'PTL.BUYING_LIMIT.LIMIT': 'Limit',
  'PTL.BUYING_LIMIT.USED': 'Genutzt',
  'PTL.BUYING_LIMIT.AVAILABLE': 'Verfügbar',
  'PTL.MAXIMUM_LIMIT.BUY.HEADING': 'So viel kannst du höchstens auf einmal kaufen',
  'PTL.MAXIMUM_LIMIT.BUY.BODY':
    'Eine größere Order könnte den Kurs zu deinem Nachteil nach oben treiben. Um mehr zu kaufen, gib mehrere kleinere Orders auf.',
  'PTL.MAXIMUM_LIMIT.SELL.HEADING': 'So viel kannst du höchstens auf einmal verkaufen',
  'PTL.MAXIMUM_LIMIT.SELL.BODY':
    'Eine größere Order könnte den Kurs zu deinem Nachteil nach unten drücken. Um mehr zu verkaufen, gib mehrere kleinere Orders auf.',
  'PTL.MAXIMUM_LIMIT.FOOTER.ACTION': 'Über den Preisschutz',
  'AVAILABLE_TO_TRADE.PANEL.HEADING': 'Zum Handeln verfügbar',
  'AVAILABLE_TO_TRADE.PANEL.BODY':
    'Dein Guthaben ohne das, was angelegt oder in einem Bundle ist, und ohne das, was für offene Orders, Auszahlungen und noch nicht abgerechnete Einzahlungen reserviert ist.',
  'AVAILABLE_TO_TRADE.PANEL.LOAN_BODY':
    'Dein Guthaben, abzüglich der Sicherheiten für deine Kredite und der Beträge, die für offene Orders und Auszahlungen reserviert sind.',
  'INFO_PANEL.ASSET_NOT_AVAILABLE.TITLE': 'Nicht verfügbar',
  'INFO_PANEL.ASSET_NOT_AVAILABLE.TEXT':
    'Dieses Asset kann von deinem Konto nicht gehandelt werden.',
  'INFO_PANEL.COMING_SOON.TITLE': '{{asset}} wird noch nicht gehandelt',
  'INFO_PANEL.COMING_SOON.TEXT':
    'Es ist gelistet, und du kannst es hier kaufen, sobald der Handel beginnt.',
  'INFO_PANEL.TEMPORARILY_UNAVAILABLE.TITLE': 'Der Handel ist pausiert',
  'INFO_PANEL.TEMPORARILY_UNAVAILABLE.TEXT':
    'Dieses Asset kann im Moment nicht gehandelt werden. Was du davon hast, ist sicher. Versuche es später noch einmal.',
  'INFO_PANEL.NO_BALANCE.TITLE': 'Dein Guthaben ist leer',
  'INFO_PANEL.NO_BALANCE.TEXT': 'Kaufe zuerst etwas oder zahle etwas ein.',
  'INFO_PANEL.SELL_LOCKED.TITLE': 'Gerade ist nichts davon frei',
  'INFO_PANEL.SELL_LOCKED.TEXT':
    'Alles, was du davon hast, ist angelegt, in einem Bundle oder für eine Order reserviert. Du kannst es verkaufen, sobald es wieder frei ist.',
  'INFO_PANEL.SELL_NO_BALANCE.TITLE': 'Nichts zu verkaufen',
  'INFO_PANEL.SELL_NO_BALANCE.TEXT':
    'Du kannst nur verkaufen, was in deinem Portfolio verfügbar ist.',
  'INFO_PANEL.CONVERT_NO_BALANCE.TITLE': 'Nichts zum Tauschen',
  'INFO_PANEL.CONVERT_NO_BALANCE.TEXT':
    'Beim Tauschen wird aus einem Asset, das dir gehört, ein anderes. Kaufe zuerst etwas oder zahle etwas ein.',
  'INFO_PANEL.SCHEDULED_CANCEL_FAILED.TITLE': 'Deine Order konnte nicht storniert werden',
  'INFO_PANEL.SCHEDULED_CANCEL_FAILED.TEXT':
    'Vielleicht ist sie noch aktiv, oder sie wurde gerade ausgeführt. Sieh in deinen Orders nach und versuche es noch einmal.',
  'INFO_PANEL.ORDER_FILLED.TITLE': 'Diese Order wurde schon ausgeführt',
  'INFO_PANEL.ORDER_FILLED.TEXT':
    'Sie wurde vor deiner Änderung ausgeführt und bleibt deshalb, wie sie war. Du findest sie in deinem Verlauf.',
  'INFO_PANEL.ORDER_CANCELLED.TITLE': 'Diese Order wurde schon storniert',
  'INFO_PANEL.ORDER_CANCELLED.TEXT':
    'Sie wird nicht ausgeführt, und an ihr hat sich nichts geändert.',
  'INFO_PANEL.RECURRING_RESUME_FAILED.TITLE': 'Deine Order konnte nicht fortgesetzt werden',
  'INFO_PANEL.RECURRING_RESUME_FAILED.TEXT': 'Prüfe ihre Zahlungsart und versuche es noch einmal.',
  'INFO_PANEL.NOT_KNOWN_YET.TITLE': 'Wir laden noch',
  'INFO_PANEL.NOT_KNOWN_YET.TEXT.verification':
    'Wir wissen noch nicht, was du in deinem Konto noch verifizieren musst. Sobald wir es wissen, geht es automatisch weiter.',
  'INFO_PANEL.NOT_KNOWN_YET.TEXT.tradableAssets':
    'Wir wissen noch nicht, was du handeln kannst. Sobald wir es wissen, geht es automatisch weiter.',
  'INFO_PANEL.NOT_KNOWN_YET.RETRY': 'Erneut versuchen',
  'INFO_PANEL.NOT_SET_UP.TITLE': 'Dein Konto ist dafür nicht eingerichtet',
  'INFO_PANEL.NOT_SET_UP.TEXT':
    'Assets dieser Art müssen freigeschaltet werden, bevor du sie handeln kannst.',
  'INFO_PANEL.LOCKED.TITLE': 'Dein Konto kann das zurzeit nicht',
  'INFO_PANEL.LOCKED.TEXT':
    'Es wurde nichts bewegt. Unser Support kann dir sagen, warum, und hilft dir weiter.',
  'INFO_PANEL.BUY': 'Asset kaufen',
  'INFO_PANEL.HELP.TITLE': 'Brauchst du Hilfe?',
  'INFO_PANEL.HELP.BUTTON': 'Support kontaktieren',
  'INFO_PANEL.PRICE_INFO_PANEL.TITLE.PRICE': 'Über diesen Preis',
  'INFO_PANEL.PRICE_INFO_PANEL.TITLE.RATE': 'Über diesen Kurs',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.LATER':
    'Das ist eine Schätzung. Es gilt der Marktpreis in dem Moment, in dem deine Order ausgeführt wird.',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.LATER_WITH_SPREAD':
    'Das ist eine Schätzung. Es gilt der Preis in dem Moment, in dem deine Order ausgeführt wird. Er enthält einen Spread von {{formattedSpreadPercent}} auf den Marktpreis.',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.PRICE':
    'Der Preis folgt dem Markt. Wir garantieren ihn für kurze Zeit, damit du bekommst, was du bestätigst.',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.PRICE_WITH_SPREAD':
    'Der Preis enthält einen Spread von {{formattedSpreadPercent}} auf den Marktpreis. So können wir ihn garantieren, während du bestätigst.',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.RATE':
    'Der Kurs folgt dem Markt. Wir garantieren ihn für kurze Zeit, damit du bekommst, was du bestätigst.',
  'INFO_PANEL.PRICE_INFO_PANEL.TEXT.RATE_WITH_SPREAD':
    'Der Kurs enthält einen Spread von {{formattedSpreadPercent}} auf den Marktkurs. So können wir ihn garantieren, während du bestätigst.',
  'PTL.CONFIRM.INFO.CARD_PROCESSING_FEE_TITLE': 'Kartengebühr',
  'PTL.CONFIRM.INFO.CARD_PROCESSING_FEE_BODY':
    'Diese Gebühr deckt, was Kartennetzwerke für eine Zahlung berechnen. Sie entfällt, wenn du mit deinem Guthaben oder vom Bankkonto zahlst.',
  'PTL.QUEUED_ORDER_INFO_PANEL.TITLE': 'Deine Order über {{amount}} wartet',
  'PTL.QUEUED_ORDER_INFO_PANEL.TEXT':
    'Deine Order über {{amount}} wartet, bis der Handel weitergeht, und wird dann zum aktuellen Kurs ausgeführt. Bis dahin kannst du sie stornieren.',
  'PTL.INPUT.FRACTIONAL_SHARE_DISCLAIMER.TITLE': 'Aktienbruchteile',
  'PTL.INPUT.FRACTIONAL_SHARE_DISCLAIMER.DESCRIPTION':
    'Die meisten Aktien können in Bruchteilen gehandelt werden, manche nur als ganze. Ein Bruchteil bekommt seinen Anteil an Dividenden, kann aber nicht zu einem anderen Broker übertragen werden.',
  'EQUITIES.MARKET_HOURS_SPEND_ASSET_DISCLAIMER_PANEL.NOTE':
    '{{spendAsset}} kann sich bis zur Marktöffnung bewegen',
  'EQUITIES.MARKET_HOURS_SPEND_ASSET_DISCLAIMER_PANEL.TITLE': 'Außerhalb der Handelszeiten',
  'EQUITIES.MARKET_HOURS_SPEND_ASSET_DISCLAIMER_PANEL.BODY':
    'Deine Order wartet, bis der Markt öffnet. Bis dahin kann sich der Wert deines {{spendAsset}} ändern und damit, wie viel {{receiveAsset}} du bekommst.',
  'EQUITIES.PDT_RESTRICTED_PANEL.TITLE': 'Du hast deine Daytrades verbraucht',
  'EQUITIES.PDT_RESTRICTED_PANEL.BODY':
    'Konten unter 25.000 $ dürfen in fünf Handelstagen drei Daytrades machen. Damit deins nicht als Konto eines Pattern Day Traders gilt, ist der Verkauf von Aktien pausiert, bis einer davon verfallen ist.',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION_INFO.BODY1':
    'Kanadische Wertpapierregeln verlangen, dass wir bestätigen, welche Art von Kunde du bist. <Link>Mehr zur Kundenzertifizierung</Link>.',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION_INFO.BODY2':
    'Deine Antwort entscheidet, welche Jahreslimits für deine Käufe von Kryptowerten gelten.',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION_INFO.CONTINUE': 'Weiter',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION_INFO.NAME': 'Kundenzertifizierung',
  'PTL.ALERTS.CA_ACQUISITION_LIMITS_PANEL.NAME': 'Eignungswarnung',
  'PTL.ALERTS.CA_ACQUISITION_LIMITS_PANEL.BODY':
    'Dieser Kauf geht über das Limit hinaus, das wir dir empfehlen. <Link>Warum sehe ich das?</Link>',
  'PTL.ALERTS.CA_ACQUISITION_LIMITS_PANEL.CANCEL': 'Abbrechen',
  'PTL.ALERTS.CA_ACQUISITION_LIMITS_PANEL.BUY_ANYWAY': 'Trotzdem weiter',
  'PTL.INPUT.INFO.ACH_PAY_WITH': '<Link>Stattdessen vom Bankkonto zahlen</Link>',
  'PTL.INPUT.INFO.ACH_LINK_BANK': '<Link>Bankkonto verknüpfen</Link>',
  'PTL.INPUT.INFO.MORE': 'Mehr dazu',
  'RECURRING_BANK.TITLE': 'Bezahle direkt vom Bankkonto',
  'RECURRING_BANK.BODY':
    'Ein Sparplan braucht jedes Mal Geld. Er kann es von deinem Bankkonto nehmen, dann musst du nie dafür einzahlen.',
  'RECURRING_BANK.BALANCE.TITLE': 'Dein Guthaben darf leer sein',
  'RECURRING_BANK.BALANCE.BODY':
    'Wähle die Bank als Zahlungsart, dann wird jede Order von dort bezahlt.',
  'RECURRING_BANK.CONTROL.TITLE': 'Du behältst die Kontrolle',
  'RECURRING_BANK.CONTROL.BODY': 'Ändere oder stoppe deinen Sparplan, wann du willst.',
  'RECURRING_BANK.SAFETY.TITLE': 'Dein Passwort bleibt geheim',
  'RECURRING_BANK.SAFETY.BODY':
    'Du meldest dich bei deiner Bank an. Wir sehen dein Passwort dort nie.',
  'RECURRING_BANK.LINK': 'Bankkonto verknüpfen',
  'RECURRING_BANK.SKIP': 'Nicht jetzt',
  'PAYMENT_METHOD.TITLE': 'Zahlen mit',
  'PAYMENT_METHOD.SECTION.BALANCES': 'Deine Guthaben',
  'PAYMENT_METHOD.SECTION.CARDS': 'Karten und Wallets',
  'PAYMENT_METHOD.SECTION.BANKS': 'Bankkonten',
  'PAYMENT_METHOD.BALANCE': '{{name}}-Guthaben',
  'PAYMENT_METHOD.CARD': 'Karte',
  'PAYMENT_METHOD.BANK': 'Bankkonto',
  'PAYMENT_METHOD.APPLE_PAY': 'Apple Pay',
  'PAYMENT_METHOD.GOOGLE_PAY': 'Google Pay',
  'PAYMENT_METHOD.LIMIT_LEFT': 'Restliches Limit',
  'PAYMENT_METHOD.EXPIRED': 'Abgelaufen',
  'PAYMENT_METHOD.ADD': 'Zahlungsart hinzufügen',
  'PAYMENT_METHOD.ADD_CARD': 'Karte hinzufügen',
  'PAYMENT_METHOD.ADD_BANK': 'Bankkonto verknüpfen',
  'PAYMENT_METHOD.NO_BANK_LINK':
    'Hier lässt sich kein Bankkonto verknüpfen. Mach in der neuesten Version der App auf deinem Handy weiter.',
  'PAYMENT_METHOD.ONLY_BALANCE': 'Dafür kannst du nur mit deinem Guthaben in {{assets}} bezahlen.',
  'PAYMENT_METHOD.WALLET_NOT_ASKED':
    'Deine Wallet ist nicht erreichbar. Es wurde nichts bezahlt: Versuche es noch einmal oder wähle eine andere Methode.',
  'PAYMENT_METHOD.PARTLY_LOADED': 'Einige deiner Zahlungsarten konnten nicht geladen werden.',
  'PAYMENT_METHOD.CHOOSE_BANK.TITLE': 'Wähle deine Bank',
  'PAYMENT_METHOD.CHOOSE_BANK.BODY': 'Von dort bezahlst du {{receiveAsset}} in {{spendAsset}}.',
  'PAYMENT_METHOD.CHOOSE_BANK.OTHER_METHOD': 'Anders bezahlen',
  'PLAID_DEPOSIT_METHODS.ACCOUNTS.RELINK': 'Verbinden',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET.SELECT_BALANCE_HINT':
    'Zahlt aus deinem {{assetName}}-Guthaben',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET.SELECT_BALANCE_LABEL':
    '{{assetName}}, {{amount}} verfügbar',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET.SELECT_PLAID_ACH_HINT':
    'Zahlt von deinem Konto bei {{institutionName}}, das auf {{accountNumber}} endet',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET.SELECT_PLAID_ACH_LABEL':
    '{{institutionName}}, endet auf {{accountNumber}}, Limit {{limit}}',
  'ADD_CARD.ALERTS.MAX_CARDS.TITLE': 'Du kannst keine weitere Karte hinzufügen',
  'ADD_CARD.ALERTS.MAX_CARDS.BODY':
    'Entferne eine deiner Karten, um Platz für eine neue zu schaffen.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.TITLE': 'Richte deine Wallet ein',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.BODY':
    'Füge deiner Wallet eine Karte hinzu, um damit zu bezahlen.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.BODY_APPLE_PAY':
    'Füge Apple Pay eine Debit- oder Kreditkarte hinzu, um damit zu bezahlen.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.BODY_APPLE_PAY_NO_CREDIT_CARD':
    'Füge Apple Pay eine Debitkarte hinzu, um damit zu bezahlen.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.BODY_GOOGLE_PAY':
    'Füge Google Pay eine Debit- oder Kreditkarte hinzu, um damit zu bezahlen.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.BODY_GOOGLE_PAY_NO_CREDIT_CARD':
    'Füge Google Pay eine Debitkarte hinzu, um damit zu bezahlen.',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.CANCEL': 'Nicht jetzt',
  'FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.CONTINUE': 'Wallet öffnen',
  'FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.TITLE': 'Deine Wallet kann noch nicht bezahlen',
  'FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.BODY':
    'Wir haben darin keine Karte gefunden, die wir annehmen.',
  'FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.BODY_APPLE_PAY':
    'Wir haben in Apple Pay keine Karte gefunden, die wir annehmen.',
  'FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.BODY_GOOGLE_PAY':
    'Wir haben in Google Pay keine Karte gefunden, die wir annehmen.',
  'FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.CONTINUE': 'Erneut versuchen',
  'PTL.CONFIRM.ACH_PLAID_DISCLAIMER.INSTANT':
    'Du erlaubst uns, dein Bankkonto einmal mit diesem Betrag zu belasten. Es gelten unsere <TermsOfService>Nutzungsbedingungen</TermsOfService>.',
  'PTL.CONFIRM.ACH_PLAID_DISCLAIMER.RECURRING':
    'Du erlaubst uns, dein Bankkonto für jeden dieser Käufe zu belasten, bis du den Sparplan beendest. Es gelten unsere <TermsOfService>Nutzungsbedingungen</TermsOfService>.',
  'PTL.CONFIRM.DISCLAIMER.TERMS':
    'Wenn du fortfährst, akzeptierst du unsere <terms>Nutzungsbedingungen</terms>.',
  'PTL.CONFIRM.DISCLAIMER.recurring':
    'Jeder Kauf wird zum Kurs seines Tages ausgeführt. Du kannst den Sparplan jederzeit beenden.',
  'PTL.CONFIRM.DISCLAIMER.custom':
    'Deine Order wird ausgeführt, sobald der Kurs dein Ziel erreicht. Bis dahin wird kein Geld reserviert.',
  'PTL.CONFIRM.DISCLAIMER.custom_sl':
    'Wir verkaufen, wenn der Kurs auf deinen Stop fällt. Bei schnellen Kursbewegungen bekommst du vielleicht weniger.',
  'PTL.CONFIRM.DISCLAIMER.custom_tp': 'Wir verkaufen, sobald der Kurs auf dein Ziel steigt.',
  'PTL.CONFIRM.DISCLAIMER.queued':
    'Das kann gerade nicht gehandelt werden. Deine Order wartet, bis der Handel weitergeht, und du kannst sie bis dahin stornieren.',
  'PTL.CONFIRM.DISCLAIMER.TOKENIZED':
    'Eine tokenisierte Aktie folgt dem Kurs einer Aktie und gibt keine Aktionärsrechte.',
  'AUTOEARN.FORCED_ENROLLMENT.EU_MUVT_REGULATORY_NOTICE':
    'Diese Erträge sind in deinem Land kein regulierter Dienst und fallen unter keine Einlagensicherung.',
  'AUTOEARN.FORCED_ENROLLMENT.TERMS_AND_CONDITIONS':
    '<0>Was du kaufst, bringt automatisch Erträge. Es gelten unsere</0> <1>Bedingungen</1> und die <2>Regeln für Erträge</2>.',
  'AUTOEARN.FORCED_ENROLLMENT.STAKING_DISCLAIMER':
    'Staking hat Risiken, und Erträge sind nicht garantiert.',
  'EARN.DISCLOSURES.CA.AUTO_EARN_STAKING_DISCLAIMER':
    'Geeignete Assets werden für dich gestakt. Staking hat Risiken, und Erträge sind nicht garantiert. <0>Mehr erfahren</0>',
  'TARGET_PRICE_DISCLAIMER.UPDATED_HEADING': 'Über deinen Zielkurs',
  'TARGET_PRICE_DISCLAIMER.UPDATED_DESCRIPTION':
    'Deine Order wird aufgegeben, wenn der Markt dein Ziel erreicht. Dein Preis enthält einen Spread und kann etwas davon abweichen.',
  'INFO_PANEL.SPREAD_CA_MORE_INFO_DISCLAIMER':
    'Mehr über Spreads steht in unseren <Link>Nutzungsbedingungen</Link>.',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.TITLE': 'Bist du ein „Permitted Client“?',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.BODY':
    'Kanadische Regeln begrenzen, wie viel du von manchen Kryptowerten pro Jahr kaufen kannst, außer du bist einer. Die meisten Menschen sind es nicht.',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.PERMITTED': 'Ich bin ein „Permitted Client“',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.CONFIRM_ERROR':
    'Setze das Häkchen, wenn das auf dich zutrifft.',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.CERTIFY': 'Bestätigen',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.DECLINE': 'Ich bin keiner',
  'CANADA_REGULATORY.CLIENT_CERTIFICATION.ERROR':
    'Deine Antwort konnte nicht gespeichert werden. Versuche es noch einmal.',
  'PTL.CONFIRM.TITLE': 'Order prüfen',
  'PTL.CONFIRM.FOR': 'für {{amount}}',
  'PTL.CONFIRM.BUNDLE.OF': 'von {{name}}',
  'PTL.CONFIRM.BUNDLE.FROM': 'aus {{name}}',
  'PTL.CONFIRM.BUNDLE.WORTH': 'Marktwert',
  'PTL.CONFIRM.BUNDLE.SPREAD': 'Spread ({{percent}})',
  'PTL.CONFIRM.SUBMIT.buy': 'Jetzt kaufen',
  'PTL.CONFIRM.SUBMIT.sell': 'Jetzt verkaufen',
  'PTL.CONFIRM.SUBMIT.convert': 'Jetzt tauschen',
  'PTL.CONFIRM.SUBMIT.recurring': 'Sparplan starten',
  'PTL.CONFIRM.SUBMIT.custom': 'Order aufgeben',
  'PTL.CONFIRM.SUBMIT.queued': 'Order vormerken',
  'PTL.CONFIRM.SUBMIT.edit': 'Änderungen speichern',
  'ACCESSIBILITY.TRADE_DEFINE_VIEW.SUBMIT_BUTTON_HINT': 'Gibt deine Order auf',
  'PTL.CONFIRM.PRICE_HOLDS': 'Dieser Preis gilt noch <time>{{seconds}} s</time>.',
  'PTL.CONFIRM.PLACING': 'Deine Order wird aufgegeben …',
  'PTL.CONFIRM.CONFIRMING': 'Wir warten auf das Ergebnis deiner Order …',
  'PTL.CONFIRM.NO_QUOTE.TITLE': 'Gerade ist kein Preis verfügbar',
  'PTL.CONFIRM.NO_QUOTE.BODY':
    'Es wurde keine Order aufgegeben. Versuche es noch einmal oder geh zurück und ändere deine Order.',
  'PTL.CONFIRM.NO_QUOTE.BODY_QuantityTooSmallError':
    'Der Betrag liegt unter dem Mindestbetrag. Geh zurück und gib einen größeren ein.',
  'PTL.CONFIRM.NO_QUOTE.BODY_IllegalOrderTypeAfterMarketHoursError':
    'Dieser Markt ist gerade geschlossen, deshalb wurde keine Order aufgegeben.',
  'PTL.CONFIRM.NO_METHOD.TITLE': 'Zahlungsart wählen',
  'PTL.CONFIRM.NO_METHOD.BUTTON': 'Zahlungsarten',
  'PTL.CONFIRM.EXPIRED_QUOTE.TITLE': 'Dieser Preis ist abgelaufen',
  'PTL.CONFIRM.EXPIRED_QUOTE.DESCRIPTION':
    'Aktualisiere den Preis, um mit deiner Order weiterzumachen.',
  'PTL.CONFIRM.EXPIRED_QUOTE.REFRESH_BUTTON': 'Preis aktualisieren',
  'PTL.CONFIRM.EXPIRED_QUOTE.ACCESSIBILITY_HINT': 'Zeigt deine Order zum aktuellen Preis',
  'PTL.CONFIRM.EXPIRED_QUOTE.REFRESHED': 'Du hast einen neuen Preis',
  'PTL.CONFIRM.EXPIRED_QUOTE.REFRESH_ERROR':
    'Es konnte kein neuer Preis geladen werden. Versuche es noch einmal.',
  'PTL.CONFIRM.CODE.ASK': 'Gib deinen Code fürs Handeln ein.',
  'PTL.CONFIRM.CODE.ASK_password': 'Gib dein Passwort fürs Handeln ein.',
  'PTL.CONFIRM.CODE.LABEL': 'Code',
  'PTL.CONFIRM.CODE.EXPIRED': 'Dieser Code ist abgelaufen. Gib den ein, der jetzt angezeigt wird.',
  'PTL.CONFIRM.CODE.USED': 'Dieser Code wurde schon verwendet. Warte auf den nächsten.',
  'PTL.CONFIRM.CODE.WRONG': 'Dieser Code stimmt nicht. Versuche es noch einmal.',
  'PTL.CONFIRM.INFO.AMOUNT': 'Menge',
  'PTL.CONFIRM.INFO.SHARES': 'Aktien',
  'PTL.CONFIRM.INFO.PRICE': 'Kurs',
  'PTL.CONFIRM.INFO.RATE': 'Kurs',
  'PTL.CONFIRM.INFO.TARGET_PRICE': 'Zielkurs',
  'PTL.CONFIRM.INFO.TARGET_PRICE_sl': 'Stop-Loss bei',
  'PTL.CONFIRM.INFO.TARGET_PRICE_tp': 'Take-Profit bei',
  'PTL.CONFIRM.INFO.LIVE_PRICE': 'Letzter Kurs',
  'PTL.CONFIRM.INFO.FEE': 'Gebühr',
  'PTL.CONFIRM.INFO.NO_FEE': 'Kostenlos',
  'PTL.CONFIRM.INFO.MEMBERSHIP_SAVING': 'Gespart mit {{APP_TITLE}}+',
  'PTL.CONFIRM.INFO.PROCESSING_FEE': 'Kartengebühr',
  'PTL.CONFIRM.INFO.FEE_BODY':
    'Die Gebühr ist schon in der Summe enthalten. Später kommt nichts dazu.',
  'PTL.CONFIRM.INFO.REGULATORY_FEES':
    'US-Aufsichtsbehörden erheben diese Gebühren bei jedem Verkauf einer Aktie. Sie sind auf den Cent aufgerundet und schon in der Summe enthalten.',
  'PTL.CONFIRM.INFO.PAY_WITH': 'Zahlen mit',
  'PTL.CONFIRM.INFO.TOTAL': 'Gesamt',
  'PTL.CONFIRM.INFO.TOTAL_sell': 'Du bekommst',
  'PTL.CONFIRM.INFO.REPEATS': 'Wiederholt sich',
  'PTL.CONFIRM.INFO.STARTS': 'Erster Kauf',
  'PTL.CONFIRM.INFO.NEXT': 'Nächster Kauf',
  'PTL.CONFIRM.INFO.RUNS': 'Ausführung',
  'PTL.CONFIRM.INFO.RUNS_AT_OPEN': 'Sobald der Markt öffnet',
  'PTL.CONFIRM.INFO.RUNS_QUEUED': 'Sobald der Handel weitergeht',
  'PTL.CONFIRM.INFO.REWARDS_RATE': 'Rendite',
  'PTL.CONFIRM.INFO.APR': '{{apr}} APR',
  'PTL.CONFIRM.INFO.APY': '{{apr}} APY',
  'PTL.CONFIRM.CARD_CHECK.TITLE': 'Prüfung der Bank',
  'API_ERROR.3DS.CONNECTION': 'Deine Bank ist nicht erreichbar.',
  'API_ERROR.3DS.INVALID_RESPONSE': 'Die Antwort deiner Bank war nicht lesbar.',
  'PTL.ALERTS.ISSUER_CANCELED_3DS.TITLE': 'Zahlung abgebrochen',
  'PTL.ALERTS.ISSUER_CANCELED_3DS.BODY':
    'Du hast die Prüfung deiner Bank abgebrochen. Es wurde nichts gekauft und deine Karte nicht belastet.',
  'PTL.ALERTS.ISSUER_INSUFFICIENT_FUNDS.TITLE': 'Nicht genug Geld auf deiner Karte',
  'PTL.ALERTS.ISSUER_INSUFFICIENT_FUNDS.BODY':
    'Deine Karte wurde nicht belastet. Versuche es mit einem kleineren Betrag oder einer anderen Zahlungsart.',
  'PTL.ALERTS.ISSUER_LIMIT_EXCEEDED.TITLE': 'Das liegt über dem Limit deiner Karte',
  'PTL.ALERTS.ISSUER_LIMIT_EXCEEDED.BODY':
    'Deine Karte wurde nicht belastet. Versuche es mit einem kleineren Betrag oder bitte deine Bank, das Limit zu erhöhen.',
  'PTL.ALERTS.ERROR.TITLE': 'Deine Kartenzahlung ist fehlgeschlagen',
  'PTL.ALERTS.ERROR.BODY':
    'Es wurde nichts gekauft und deine Karte nicht belastet. Versuche es noch einmal oder wähle eine andere Zahlungsart.',
  'PTL.UNSETTLED.CHECKING.TITLE': 'Wir prüfen deine letzte Order',
  'PTL.UNSETTLED.CHECKING.BODY': 'Das Ergebnis lag uns noch nicht vor. Das dauert einen Moment.',
  'PTL.UNSETTLED.SUCCEEDED.TITLE': 'Deine letzte Order wurde ausgeführt',
  'PTL.UNSETTLED.SUCCEEDED.BODY':
    'Sie wurde einmal aufgegeben, du musst sie nicht noch einmal aufgeben.',
  'PTL.UNSETTLED.FAILED.TITLE': 'Deine letzte Order ist fehlgeschlagen',
  'PTL.UNSETTLED.FAILED.BODY': 'Es wurde nichts gehandelt und nichts bezahlt.',
  'PTL.UNSETTLED.DEPOSITED.TITLE': 'Deine letzte Order ist fehlgeschlagen',
  'PTL.UNSETTLED.DEPOSITED.BODY':
    'Deine Zahlung kam für den Preis zu spät. Das Geld wurde dir gutgeschrieben.',
  'PTL.UNSETTLED.UNCLEAR.TITLE': 'Deine letzte Order ist fehlgeschlagen',
  'PTL.UNSETTLED.UNCLEAR.BODY':
    'Es wurde nichts gehandelt. Falls du mit Karte oder von deiner Bank gezahlt hast, sieh nach, ob das Geld in deinem Guthaben ist, bevor du noch einmal zahlst.',
  'PTL.UNSETTLED.HISTORY': 'Ansehen',
  'ACCESSIBILITY.TRADE.ROW_BUY_HINT': 'Wählt {{assetName}}',
  'SEARCH.BUY.TITLE': 'Kaufen',
  'SEARCH.CONVERT_FROM.EMPTY': 'Noch nichts zum Tauschen',
  'SEARCH.CONVERT_FROM.TITLE': 'Tauschen von',
  'SEARCH.CONVERT_TO.TITLE': 'Tauschen in',
  'SEARCH.HOLDINGS.EMPTY_ACTION': 'Asset kaufen',
  'SEARCH.HOLDINGS.EMPTY_BODY': 'Was du kaufst oder einzahlst, erscheint hier.',
  'SEARCH.SELL.DAY_TRADES':
    'Du hast keine Daytrades mehr übrig, deshalb können deine Aktien im Moment nicht verkauft werden.',
  'SEARCH.SELL.EMPTY': 'Noch nichts zum Verkaufen',
  'SEARCH.SELL.EMPTY_AT_PRICE': 'Noch nichts, das sich zu einem Zielkurs verkaufen lässt',
  'SEARCH.SELL.TITLE': 'Verkaufen',
  'PTL.SUCCESS.HEADINGS.INSTANT.BUY.SPEND': 'Du hast {{receiveName}} für {{spend}} gekauft',
  'PTL.SUCCESS.HEADINGS.INSTANT.BUY.RECEIVE': 'Du hast {{receive}} gekauft',
  'PTL.SUCCESS.HEADINGS.INSTANT.BUY.SHARES': 'Du hast {{shares}} von {{receiveName}} gekauft',
  'PTL.SUCCESS.HEADINGS.INSTANT.SELL.SPEND': 'Du hast {{spend}} verkauft',
  'PTL.SUCCESS.HEADINGS.INSTANT.SELL.RECEIVE': 'Du hast {{spendName}} für {{receive}} verkauft',
  'PTL.SUCCESS.HEADINGS.INSTANT.SELL.SHARES': 'Du hast {{shares}} von {{spendName}} verkauft',
  'PTL.SUCCESS.HEADINGS.INSTANT.CONVERT.SPEND': 'Du hast {{spend}} in {{receiveName}} getauscht',
  'PTL.SUCCESS.HEADINGS.INSTANT.CONVERT.RECEIVE': 'Du hast {{spendName}} in {{receive}} getauscht',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.BUY.SPEND': 'Du kaufst {{receiveName}} für {{spend}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.BUY.RECEIVE': 'Du kaufst {{receive}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.BUY.SHARES': 'Du kaufst {{shares}} von {{receiveName}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.SELL.SPEND': 'Du verkaufst {{spend}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.SELL.RECEIVE': 'Du verkaufst {{spendName}} für {{receive}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.SELL.SHARES': 'Du verkaufst {{shares}} von {{spendName}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.CONVERT.SPEND': 'Du tauschst {{spend}} in {{receiveName}}',
  'PTL.SUCCESS.HEADINGS.SCHEDULED.CONVERT.RECEIVE': 'Du tauschst {{spendName}} in {{receive}}',
  'PTL.SUCCESS.SHARES_one': '{{amount}} Aktie',
  'PTL.SUCCESS.SHARES_other': '{{amount}} Aktien',
  'PTL.SUCCESS.CLOSE_ACTION': 'Schließen',
  'PTL.SUCCESS.DONE': 'Fertig',
  'PTL.SUCCESS.CONTINUE': 'Weiter',
  'PTL.SUCCESS.NOT_NOW': 'Nicht jetzt',
  'PTL.SUCCESS.RECURRING_BODY':
    '<Interval>{{interval}}</Interval>, ab <StartDate>{{date}}</StartDate>',
  'PTL.SUCCESS.RECURRING_BODY_NOW': '<Interval>{{interval}}</Interval>, ab jetzt',
  'PTL.SUCCESS.CUSTOM_BODY': 'Sobald der Kurs <TargetPrice>{{price}}</TargetPrice> erreicht',
  'PTL.SUCCESS.QUEUED_BODY': 'Sobald der Markt öffnet',
  'PTL.SUCCESS.AUTO_CONVERT.BODY':
    'Mit Auto Earn bringt USDG <Rate>{{apr}} pro Jahr</Rate> an Erträgen',
  'PTL.SUCCESS.LOSS_PROTECTION_BODY': 'Dieser Trade ist durch den Verlustschutz gedeckt.',
  'PTL.SUCCESS.SPIN_TO_WIN.TITLE': 'Du hast eine kostenlose Drehung',
  'PTL.SUCCESS.SPIN_TO_WIN.DESCRIPTION': 'Drehe für eine Chance auf bis zu {{amount}}',
  'PTL.SUCCESS.SPIN_TO_WIN.PLAY': 'Jetzt drehen',
  'PTL.SUCCESS.AUTO_EARN.TITLE': 'Hol dir Erträge mit {{asset}}',
  'PTL.SUCCESS.AUTO_EARN.RATE':
    'Etwa {{apr}} pro Jahr auf {{asset}}. Du kannst jederzeit verkaufen.',
  'PTL.SUCCESS.AUTO_EARN.BODY':
    'Viele Assets bringen Erträge, solange du sie hältst. Du kannst sie jederzeit verkaufen.',
  'PTL.SUCCESS.AUTO_EARN.DISCLAIMER': 'Renditen können sich ändern. Staking birgt Risiken.',
  'PTL.SUCCESS.AUTO_EARN.TURN_ON': 'Auto Earn einschalten',
  'PTL.SUCCESS.AUTO_EARN.IS_ON': 'Auto Earn ist an',
  'ENGAGE.PRODUCTS_UP_SELL.AUTO_EARN_UP_SELL.TOAST.SUCCESS': 'Auto Earn ist an',
  'ENGAGE.PRODUCTS_UP_SELL.AUTO_EARN_UP_SELL.TOAST.FAILED':
    'Auto Earn konnte nicht eingeschaltet werden. Versuche es noch einmal.',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.SIMPLE.TITLE': 'Mach es zur Gewohnheit',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.SIMPLE.BODY':
    'Wer jede Woche ein wenig kauft, gleicht den Kaufkurs aus. Du kannst jederzeit stoppen.',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.DCA.TITLE':
    'Wenn du ein Jahr lang jede Woche {{asset}} für {{amount}} gekauft hättest',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.DCA.INVESTED': 'Eingezahlt',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.DCA.VALUE': 'Dein {{asset}} heute',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.DCA.DISCLAIMER':
    'Auf Basis früherer {{asset}}-Kurse, vor Gebühren. Die bisherige Wertentwicklung ist kein verlässlicher Hinweis auf künftige Ergebnisse.',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.BUTTON': 'Sparplan einrichten',
  'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL.TOAST': 'Deine Order ist eingerichtet',
  'ENGAGE.PRODUCTS_UP_SELL.REFERRALS_UP_SELL.TITLE': 'Bring jemanden mit',
  'ENGAGE.PRODUCTS_UP_SELL.REFERRALS_UP_SELL.BODY':
    'Teile deinen Link, dann können andere in Minuten dabei sein.',
  'ENGAGE.PRODUCTS_UP_SELL.REFERRALS_UP_SELL.BODY_REWARD':
    'Bekomme {{amount}} für jeden, der über deinen Link beitritt und handelt.',
  'ENGAGE.PRODUCTS_UP_SELL.REFERRALS_UP_SELL.BUTTON.INVITE': 'Freunde einladen',
  'APP_RATER.TITLE': 'Gefällt dir {{APP_TITLE}}?',
  'APP_RATER.BODY': 'Eine Bewertung dauert einen Moment und hilft anderen, uns zu finden.',
  'APP_RATER.CTA': 'App bewerten',
  'APP_RATER.THANK_YOU.TITLE': 'Danke',
  'APP_RATER.THANK_YOU.BODY': 'Deine Meinung hilft, {{APP_TITLE}} besser zu machen.',
  'APP_RATER.THANK_YOU.CTA': 'Fertig',
  'EARN_INPUT_FLOW.SUCCESS_REVAMP.BONDING':
    'Bis zum {{date}} wird es gebunden, danach bringt es Erträge.',
  'EARN_INPUT_FLOW.SUCCESS_REVAMP.TERM': 'Es bleibt bis zum {{date}} in seiner festen Laufzeit.',
  'EARN_INPUT_FLOW.SUCCESS_REVAMP.LOCKED_FOR_A_WHILE':
    'Wir sagen dir Bescheid, sobald es wieder frei verfügbar ist.',
};
