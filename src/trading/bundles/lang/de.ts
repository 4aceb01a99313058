/**
 * Maps flat, dotted keys to the German wording for bundles: buying, selling, recurring purchases,
 * unbundling and introductions. The Spanish and French tables carry the same keys, so a key added,
 * renamed or dropped here needs the same change there. Names in double braces are slots and must
 * keep their spelling: the delisting texts use bundleName, while the buy and sell titles use name.
 * Link and Paragraph tags mark up part of a sentence, so translate around them and keep them
 * paired. CONTINUE and NEXT both read "Weiter" here but differ in Spanish and French, so they stay
 * separate keys. Readers are addressed as "du".
 */
export default {
  'BUNDLES.AUTHOR.AUDIENCE': '{{count}} Follower',
  'BUNDLES.AUTHOR.SINCE': 'seit {{year}}',
  'BUNDLES.AUTHOR.TITLE': 'Zusammengestellt von',
  'BUNDLES.AUTHOR.VERIFIED': 'Verifiziert',
  'BUNDLES.AUTHOR.WEBSITE': 'Website',
  'BUNDLES.BALANCE.ACTIONS.UNBUNDLE': 'Auflösen',
  'BUNDLES.BALANCE.TITLE': 'Dein Bestand',
  'BUNDLES.DEFINE.ASSETS': 'Zusammensetzung',
  'BUNDLES.DEFINE.MARKET_CLOSED.BUY':
    'Der Aktienmarkt ist geschlossen. Kaufe dieses Bundle, sobald er öffnet, oder wähle oben einen Sparplan.',
  'BUNDLES.DEFINE.MARKET_CLOSED.SELL':
    'Der Aktienmarkt ist geschlossen. Du kannst dieses Bundle verkaufen, sobald er öffnet.',
  'BUNDLES.DEFINE.NOTHING_LEFT':
    'Du hast alle Assets dieses Bundles ausgeschlossen. Es bleibt nichts zu kaufen.',
  'BUNDLES.DEFINE.NOTHING_LEFT.CHANGE': 'Auswahl ändern',
  'BUNDLES.DEFINE.TITLE.BUY': '{{name}} kaufen',
  'BUNDLES.DEFINE.TITLE.SELL': '{{name}} verkaufen',
  'BUNDLES.DEFINE.DELISTED':
    'Was nicht mehr verkauft werden kann, behältst du: {{assets}}. Löse das Bundle auf, um es dir auszahlen zu lassen.',
  'BUNDLES.DEFINE.TOO_SMALL_TO_SELL':
    'Der Rest ist zu klein für einen Verkauf. Löse das Bundle auf, dann gehören dir seine Assets einzeln.',
  'BUNDLES.LEAVE_OUT.TITLE': 'Assets ausschließen',
  'BUNDLES.LEAVE_OUT.BODY': 'Schließe Assets von deinen nächsten Käufen aus.',
  'BUNDLES.LEAVE_OUT.BODY_some': 'Von deinen nächsten Käufen ausgeschlossen: {{assets}}',
  'BUNDLES.ORDERS.ANOTHER': 'Weiteren einrichten',
  'BUNDLES.ORDERS.ERROR': 'Deine Sparpläne konnten nicht geladen werden',
  'BUNDLES.ORDERS.NEXT': 'Nächster Kauf am {{date}}',
  'BUNDLES.ORDERS.NONE.BODY':
    'Investiere jede Woche oder jeden Monat denselben Betrag, egal was die Kurse machen. Du kannst jederzeit aufhören.',
  'BUNDLES.ORDERS.NONE.TITLE': 'Regelmäßig kaufen',
  'BUNDLES.ORDERS.PAUSED': 'Pausiert: Grund ansehen',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_DAILY_INFO':
    'Wird täglich an die Zielgewichtung angepasst. <Link>Mehr erfahren</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_DEFAULT_INFO':
    'Wird von Zeit zu Zeit an die Zielgewichtung angepasst. <Link>Mehr erfahren</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_MONTHLY_INFO':
    'Wird monatlich an die Zielgewichtung angepasst. <Link>Mehr erfahren</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_QUARTERLY_INFO':
    'Wird vierteljährlich an die Zielgewichtung angepasst. <Link>Mehr erfahren</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_TOKENIZED_INFO':
    'Enthält tokenisierte Aktien, die gehandelt werden, solange ihr Markt geöffnet ist. <Link>Mehr erfahren</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_WEEKLY_INFO':
    'Wird wöchentlich an die Zielgewichtung angepasst. <Link>Mehr erfahren</Link>',
  'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_YEARLY_INFO':
    'Wird jährlich an die Zielgewichtung angepasst. <Link>Mehr erfahren</Link>',
  'BUNDLES.TRANSACTION.RISK_RATING.HIGHER_RISK_BUNDLE':
    'Dieses Bundle ist riskanter, als es nach deinen Antworten zu dir passt.',
  'BUNDLES.TRANSACTION.RISK_RATING.LOWER_RISK_BUNDLE':
    'Dieses Bundle ist weniger riskant, als es nach deinen Antworten zu dir passt.',
  'BUNDLES.TRANSACTION.VERSION_UPGRADE_PENDING.DESCRIPTION':
    'Seine Assets werden gerade auf die neue Version umgestellt. Gleich kannst du es wieder handeln.',
  'BUNDLES.TRANSACTION.VERSION_UPGRADE_PENDING.TITLE': 'Dieses Bundle wird aktualisiert',
  'BUNDLES_V2.COMPOSITION_DETAILS.DISCLAIMER':
    'Dein Geld wird nach dieser Gewichtung verteilt. Die genauen Mengen ergeben sich aus den Kursen, wenn du kaufst.',
  'BUNDLES_V2.COMPOSITION_DETAILS.TITLE': 'Zusammensetzung von {{name}}',
  'BUNDLES_V2.DELISTED_NOTIFICATION.BUTTON': '{{bundleName}} auflösen',
  'BUNDLES_V2.DELISTED_NOTIFICATION.DESCRIPTION':
    'Du behältst, was du hast. Um die Assets einzeln zu verkaufen oder auszuzahlen, löse das Bundle auf.',
  'BUNDLES_V2.DELISTED_NOTIFICATION.TITLE':
    'Ein Asset aus {{bundleName}} kann nicht mehr gekauft werden',
  'BUNDLES_V2.DETAILS.ALLOCATION': 'Zusammensetzung',
  'BUNDLES_V2.DETAILS.ALLOCATION.BALANCE': 'Wert',
  'BUNDLES_V2.DETAILS.ALLOCATION.DRIFT': 'Abweichung',
  'BUNDLES_V2.DETAILS.ALLOCATION_HINT': 'Ziel / jetzt',
  'BUNDLES_V2.DETAILS.BUNDLE_LOADING_ERROR': 'Einige Details konnten nicht geladen werden.',
  'BUNDLES_V2.DETAILS.BUNDLE_LOADING_ERROR_RELOAD': 'Neu laden',
  'BUNDLES_V2.DETAILS.CHART_LABEL': 'Wenn du {{amount}} investiert hättest',
  'BUNDLES_V2.DETAILS.NOT_FOUND': 'Dieses Bundle wird nicht mehr angeboten.',
  'BUNDLES_V2.DETAILS.PAST_PERFORMANCE_DISCLAIMER':
    'Die bisherige Wertentwicklung ist kein verlässlicher Hinweis auf künftige Ergebnisse. <Link>Mehr erfahren</Link>',
  'BUNDLES_V2.DETAILS.RISK': 'Risiken',
  'BUNDLES_V2.DETAILS.TARGET_ALLOCATIONS_TOOLTIP_BODY':
    'Das Ziel ist der Anteil, den jedes Asset haben soll. Durch Kursbewegungen weicht der tatsächliche Anteil davon ab, bis das Bundle wieder an die Zielgewichtung angepasst wird.',
  'BUNDLES_V2.DETAILS.TARGET_ALLOCATIONS_TOOLTIP_HEADER': 'Ziel und tatsächlicher Anteil',
  'BUNDLES_V2.QUOTE_DETAILS.FEE': 'Gebühr {{amount}}',
  'BUNDLES_V2.QUOTE_DETAILS.REBALANCE.RECEIVES': 'Gekauft',
  'BUNDLES_V2.QUOTE_DETAILS.REBALANCE.SPENDS': 'Verkauft',
  'BUNDLES_V2.QUOTE_DETAILS.REBALANCE.TITLE': 'Rebalancing von {{name}}',
  'BUNDLES_V2.RISK_SHEET.BODY':
    '<Paragraph>Ein Bundle verteilt dein Geld auf mehrere Assets. Alle können zugleich fallen, und du kannst verlieren, was du investiert hast.</Paragraph><Paragraph>Lies in unseren <Link>Asset-Informationen</Link> mehr über jedes Asset.</Paragraph>',
  'BUNDLES_V2.RISK_SHEET.TITLE': 'Was schiefgehen kann',
  'BUNDLES_V2.UNBUNDLE.CONFIRM': 'Auflösen',
  'BUNDLES_V2.UNBUNDLE.BODY':
    'Diese Assets bleiben auf deinem Konto, und du kannst jedes einzeln handeln. Es wird nichts verkauft, und es kostet keine Gebühr.',
  'BUNDLES_V2.UNBUNDLE.DONE.BODY': 'Seine Assets sind in deinem Portfolio und frei handelbar.',
  'BUNDLES_V2.UNBUNDLE.DONE.PORTFOLIO': 'Zum Portfolio',
  'BUNDLES_V2.UNBUNDLE.DONE.TITLE': '{{name}} ist aufgelöst',
  'BUNDLES_V2.UNBUNDLE.EMPTY': 'In diesem Bundle ist nichts mehr.',
  'BUNDLES_V2.UNBUNDLE.FAILED':
    'Das Bundle wurde nicht aufgelöst, und nichts hat sich geändert. Versuche es noch einmal.',
  'BUNDLES_V2.UNBUNDLE.TEMPORARILY_UNAVAILABLE.BUTTON': 'Verstanden',
  'BUNDLES_V2.UNBUNDLE.TEMPORARILY_UNAVAILABLE.DESCRIPTION':
    'Dein Bundle ist unverändert. Versuche es in ein paar Minuten noch einmal.',
  'BUNDLES_V2.UNBUNDLE.TEMPORARILY_UNAVAILABLE.TITLE': 'Bundles lassen sich gerade nicht auflösen',
  'BUNDLES_V2.UNBUNDLE.TITLE': '{{name}} auflösen',
  'BUNDLES_V2.UNBUNDLE.TOTAL': 'Zusammen',
  'BUNDLES.INTRO.STOCKS.BULLET_1.TEXT':
    'Dir gehört ein Anteil an jedem Unternehmen, und seine Dividenden gehören dir.',
  'BUNDLES.INTRO.STOCKS.BULLET_1.TITLE': 'Echte Aktien',
  'BUNDLES.INTRO.STOCKS.BULLET_2.TEXT':
    'Alle Aktien werden zusammen gehandelt. Das ist nur möglich, solange der Aktienmarkt geöffnet ist.',
  'BUNDLES.INTRO.STOCKS.BULLET_2.TITLE': 'Handelszeiten',
  'BUNDLES.INTRO.STOCKS.BULLET_3.TEXT':
    'Jedes Bundle hat eine Risikoklasse. Wir sagen dir, wenn sie nicht zu deiner passt.',
  'BUNDLES.INTRO.STOCKS.BULLET_3.TITLE': 'Ein Risiko, das zu dir passt',
  'BUNDLES.INTRO.STOCKS.RECOMMENDED': 'Passt zu deinem Risiko',
  'BUNDLES.INTRO.STOCKS.TEXT': 'Ein Kauf verteilt dein Geld auf mehrere Unternehmen.',
  'BUNDLES.INTRO.STOCKS.TITLE': 'Aktien-Bundles',
  'BUNDLES.INTRO.TOKENIZED.BULLET_1.TEXT':
    'Ein Token folgt dem Kurs einer Aktie, die für dich verwahrt wird. Er gibt kein Stimmrecht.',
  'BUNDLES.INTRO.TOKENIZED.BULLET_1.TITLE': 'Was eine tokenisierte Aktie ist',
  'BUNDLES.INTRO.TOKENIZED.BULLET_2.TEXT':
    'Alle Token werden zusammen gehandelt. Das ist nur möglich, solange der Markt geöffnet ist.',
  'BUNDLES.INTRO.TOKENIZED.BULLET_2.TITLE': 'Handelszeiten',
  'BUNDLES.INTRO.TOKENIZED.REQUIRED.ACTION': 'Starten',
  'BUNDLES.INTRO.TOKENIZED.REQUIRED.TEXT':
    'Dieses Bundle enthält tokenisierte Aktien. Bevor du es kaufen kannst, müssen wir dir ein paar Fragen dazu stellen.',
  'BUNDLES.INTRO.TOKENIZED.REQUIRED.TITLE': 'Ein Schritt vor dem Kauf',
  'BUNDLES.INTRO.TOKENIZED.TEXT': 'Dieses Bundle enthält Unternehmen als Token.',
  'BUNDLES.INTRO.TOKENIZED.TITLE': 'Bundles mit tokenisierten Aktien',
  'CRYPTO_BUNDLES.INTRO.CONTINUE': 'Weiter',
  'CRYPTO_BUNDLES.INTRO.NEXT': 'Weiter',
  'CRYPTO_BUNDLES.INTRO.SEE_BUNDLES': 'Bundles ansehen',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_1_SUBTITLE':
    'Ein Kauf verteilt dein Geld nach fester Gewichtung.',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_1_TITLE': 'Viele Assets, eine Entscheidung',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_2_SUBTITLE': 'Verkaufe jeden Teil davon, wann du willst.',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_2_TITLE': 'Jederzeit kaufen und verkaufen',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_3_SUBTITLE':
    'Regelmäßiges Rebalancing verhindert, dass ein Asset zu viel Gewicht bekommt.',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_3_TITLE': 'Im Gleichgewicht',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE':
    'Die Assets in einem Bundle gehören dir. Löse es auf, um jedes einzeln zu halten. ',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE_LINK':
    'Wie kommt der Preis eines Bundles zustande?',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE_LINK_POPOVER_BODY':
    'Ein Bundle hat keinen eigenen Preis. Es ist so viel wert wie seine Assets zusammen, zu ihren aktuellen Kursen.',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_SUBTITLE_LINK_POPOVER_TITLE': 'Der Preis eines Bundles',
  'CRYPTO_BUNDLES.INTRO.SCREEN.BULLET_4_TITLE': 'Es gehört dir',
  'CRYPTO_BUNDLES.INTRO.SCREEN.SUBTITLE':
    'Ein Korb aus Assets, den du als Ganzes kaufst und verkaufst.',
  'CRYPTO_BUNDLES.INTRO.SCREEN.TITLE': 'Lerne Bundles kennen',
  'CRYPTO_BUNDLES.INTRO.FAQ': 'Fragen und Antworten',
  'EQUITIES_BUNDLES.RECOMMENDED_BUNDLES.EMPTY.SUBTITLE':
    'Wir nehmen ab und zu neue auf. Bis dahin findest du alle Bundles in der Suche.',
  'EQUITIES_BUNDLES.RECOMMENDED_BUNDLES.EMPTY.TITLE': 'Noch passt kein Bundle zu deinem Risiko',
  'EQUITIES_BUNDLES.RECOMMENDED_BUNDLES.ERROR.SUBTITLE': 'Alle Bundles findest du in der Suche.',
  'EQUITIES_BUNDLES.RECOMMENDED_BUNDLES.ERROR.TITLE':
    'Unsere Vorschläge konnten nicht geladen werden',
};
