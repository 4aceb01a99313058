/**
 * Maps text keys to German wording for the asset page, addressing the reader as "du". Many keys
 * are those of infoSheetTexts, and a key has to match exactly to be found. Names in {{…}} and tags
 * such as <Link>, <Bold> or <0> are filled in by name, so they stay untranslated, though they may
 * move within the sentence. Endings such as _equity, _price and _time pick a variant:
 * EMPTY_BODY_equity offers only the savings plan, while EMPTY_BODY also mentions a chosen price.
 * USDG.GB_BODY promises less than USDG.BODY, so the two must not be merged.
 */
export default {
  'ASSET_DETAIL.ABOUT.TITLE': 'Über {{name}}',
  'ASSETS.DOGE.BODY':
    'Dogecoin begann 2013 als Scherz und hat seine freundliche Fangemeinde behalten. Neue Coins entstehen unbegrenzt, deshalb wird er eher ausgegeben als gespart.',
  'ASSETS.USDG.BODY':
    'Global Dollar ist immer einen US-Dollar wert. Er ist durch Dollar und kurzlaufende Staatsanleihen gedeckt und lässt sich jederzeit in Dollar tauschen.',
  'ASSETS.USDG.GB_BODY':
    'Global Dollar soll einen US-Dollar wert sein. Er ist durch Dollar und kurzlaufende Staatsanleihen gedeckt. Kein Entschädigungssystem schützt ihn.',
  'ADP.EARN': 'Verdienen',
  'ASSET_DETAIL.INFO_PANEL.CURRENT_PRICE': 'Jetzt',
  'ASSET_DETAIL.INFO_PANEL.RANGE_24H_DESCRIPTION':
    'Der niedrigste und der höchste Kurs der letzten 24 Stunden. Der markierte Teil ist der Weg vom Kurs vor einem Tag zum Kurs jetzt.',
  'ASSET_DETAIL.INFO_PANEL.RANGE_24H_HIGH': '24-Stunden-Hoch',
  'ASSET_DETAIL.INFO_PANEL.RANGE_24H_LOW': '24-Stunden-Tief',
  'ASSET_DETAIL.INFO_PANEL.RANGE_24H_OPEN': 'Vor einem Tag',
  'ASSET_DETAIL.INFO_PANEL.RANGE_24H_TITLE': '24-Stunden-Spanne',
  'ASSET_DETAIL.INFO_PANEL.RANGE_52W_DESCRIPTION':
    'Der niedrigste und der höchste Schlusskurs der letzten 52 Wochen. Der markierte Teil ist der Weg vom Kurs vor einem Jahr zum Kurs jetzt.',
  'ASSET_DETAIL.INFO_PANEL.RANGE_52W_HIGH': '52-Wochen-Hoch',
  'ASSET_DETAIL.INFO_PANEL.RANGE_52W_LOW': '52-Wochen-Tief',
  'ASSET_DETAIL.INFO_PANEL.RANGE_52W_OPEN': 'Vor einem Jahr',
  'ASSET_DETAIL.INFO_PANEL.RANGE_52W_TITLE': '52-Wochen-Spanne',
  'ASSET_DETAIL.INFO_PANEL.TRADING_ACTIVITY_DESCRIPTION':
    'Was andere gerade auf {{APP_TITLE}} kaufen und verkaufen. Es zeigt die Stimmung am Markt und sagt nichts darüber, wie sich der Kurs entwickelt.',
  'ASSET_DETAIL.INFO_PANEL.TRADING_ACTIVITY_TITLE': 'Handelsaktivität',
  'ASSET_DETAIL.MARKET_HOURS.AFTER_MARKET': 'Nachbörslich',
  'ASSET_DETAIL.MARKET_HOURS.CLOSED': 'Geschlossen',
  'ASSET_DETAIL.MARKET_HOURS.NOTE': 'An New Yorker Werktagen, in deiner Zeit angezeigt.',
  'ASSET_DETAIL.MARKET_HOURS.OPEN': 'Geöffnet',
  'ASSET_DETAIL.MARKET_HOURS.OVERNIGHT': 'Über Nacht',
  'ASSET_DETAIL.MARKET_HOURS.PRE_MARKET': 'Vorbörslich',
  'AVERAGE_BUY_PRICE.PANEL.BODY':
    'Was du im Schnitt für eine Einheit bezahlt hast, über alles, was dir noch gehört.',
  'AVERAGE_BUY_PRICE.PANEL.HEADING': 'Durchschnittlicher Kaufkurs',
  'AVERAGE_BUY_PRICE.PANEL.LEARN_MORE': 'Mehr erfahren',
  'COST_BASIS.LABEL': 'Einstandswert',
  'COST_BASIS.PANEL.BODY':
    'Was du für alles bezahlt hast, was dir jetzt gehört: die Menge mal deinen durchschnittlichen Kaufkurs.',
  'COST_BASIS.PANEL.LEARN_MORE': 'Mehr erfahren',
  'FUTURES.REVIEW.CONVERT_TOOLTIP.BODY':
    'Eine Position wird in der Währung besichert, in der sie abgerechnet wird. Womit du bezahlst, wird zuerst in diese Währung getauscht.',
  'FUTURES.REVIEW.CONVERT_TOOLTIP.TITLE': 'Warum dein Geld getauscht wird',
  'PAYMENT_METHODS.FEE_PANEL.TITLE': 'Gebühren',
  'UNREALIZED_RETURN.PANEL.BODY':
    'Was du gewinnen oder verlieren würdest, wenn du alles zum aktuellen Kurs verkaufst, vor Gebühren. Der Wert bewegt sich mit dem Markt, bis du verkaufst.',
  'UNREALIZED_RETURN.PANEL.HEADING': 'Nicht realisierter Gewinn/Verlust',
  'UNREALIZED_RETURN.PANEL.LEARN_MORE': 'Mehr erfahren',
  'ASSET_DETAIL.CORPORATE_ACTIONS.CASH_AND_STOCK_MERGER': 'Fusion',
  'ASSET_DETAIL.CORPORATE_ACTIONS.CASH_AND_STOCK_MERGER_DETAIL':
    '{{cash}} und {{shares}} neue Aktien für jede',
  'ASSET_DETAIL.CORPORATE_ACTIONS.CASH_MERGER': 'Fusion',
  'ASSET_DETAIL.CORPORATE_ACTIONS.CASH_MERGER_DETAIL': '{{cash}} für jede Aktie',
  'ASSET_DETAIL.CORPORATE_ACTIONS.DIVIDEND': 'Dividende',
  'ASSET_DETAIL.CORPORATE_ACTIONS.DIVIDEND_DETAIL': '{{cash}} für jede Aktie',
  'ASSET_DETAIL.CORPORATE_ACTIONS.EARNINGS_CALL': 'Quartalszahlen',
  'ASSET_DETAIL.CORPORATE_ACTIONS.EARNINGS_CALL_DETAIL':
    'Das Unternehmen stellt seine Ergebnisse vor',
  'ASSET_DETAIL.CORPORATE_ACTIONS.ERROR': 'Die nächsten Termine konnten nicht geladen werden',
  'ASSET_DETAIL.CORPORATE_ACTIONS.FORWARD_SPLIT': 'Aktiensplit',
  'ASSET_DETAIL.CORPORATE_ACTIONS.FORWARD_SPLIT_DETAIL': 'Aus jeder Aktie werden {{ratio}}',
  'ASSET_DETAIL.CORPORATE_ACTIONS.REVERSE_SPLIT': 'Aktienzusammenlegung',
  'ASSET_DETAIL.CORPORATE_ACTIONS.REVERSE_SPLIT_DETAIL': 'Weniger Aktien, jede mehr wert',
  'ASSET_DETAIL.CORPORATE_ACTIONS.SPINOFF': 'Abspaltung',
  'ASSET_DETAIL.CORPORATE_ACTIONS.SPINOFF_DETAIL':
    'Wer die Aktie hält, bekommt Aktien von {{symbol}}',
  'ASSET_DETAIL.CORPORATE_ACTIONS.STOCK_MERGER': 'Fusion',
  'ASSET_DETAIL.CORPORATE_ACTIONS.STOCK_MERGER_DETAIL': '{{shares}} neue Aktien für jede',
  'ASSET_DETAIL.CORPORATE_ACTIONS.SYMBOL_CHANGE': 'Neues Kürzel',
  'ASSET_DETAIL.CORPORATE_ACTIONS.SYMBOL_CHANGE_DETAIL': 'Wird künftig als {{symbol}} gehandelt',
  'ASSET_DETAIL.CORPORATE_ACTIONS.TITLE': 'Demnächst',
  'ASSET_DETAIL.ETF_DISCLAIMER.LEVERAGED':
    'Gehebelte und inverse Fonds folgen ihrem Index von Tag zu Tag und können über längere Zeit viel verlieren. Lies vor dem Investieren im <ProspectusLink>Prospekt</ProspectusLink> des Fonds nach, welche Ziele, Risiken und Kosten er hat.',
  'ASSET_DETAIL.ETF_DISCLAIMER.TITLE': 'Bevor du in einen Fonds investierst',
  'ASSET_DETAIL.EU_STOCKS_DISCLAIMER':
    'Tokenisierte Aktien folgen dem Kurs einer Aktie und geben keine Aktionärsrechte. Du kannst verlieren, was du investierst. Lies den Prospekt und die wichtigsten Informationen auf <Link>der Produktseite des Emittenten</Link>.',
  'ASSET_DETAIL.TOKENIZED_ASSET_DISCLAIMER':
    '{{asset}} folgt dem Kurs von {{underlyingAsset}}. Es ist nicht die Aktie selbst und gibt keine Aktionärsrechte. <0>Lies mehr über die Risiken</0>.',
  'DELISTINGS.CTA': 'Mehr lesen',
  'DELISTINGS.DELISTED':
    '{{asset}} wurde am {{date}} aus dem Handel genommen und kann nicht mehr gehandelt werden.',
  'DELISTINGS.SELL_ONLY':
    '{{asset}} wird am {{date}} aus dem Handel genommen. Bis dahin kannst du nur noch verkaufen.',
  'DELISTINGS.SELL_ONLY_SHARE': '{{asset}} kann nur noch verkauft werden.',
  'DELISTINGS.TITLE': '{{asset}} kann nicht gekauft werden',
  'DELISTINGS.TITLE_DELISTED': '{{asset}} kann nicht mehr gehandelt werden',
  'STOCKS_UNAVAILABLE.TEXT': 'Mit deinem Konto kannst du {{asset}} nicht kaufen.',
  'STOCKS_UNAVAILABLE.TWIN': 'Tokenisierte Aktie ansehen',
  'ASSET_DETAIL.BALANCE.AMOUNT': 'Menge',
  'ASSET_DETAIL.BALANCE.ERROR': 'Dein Guthaben konnte nicht geladen werden',
  'ASSET_DETAIL.BALANCE.NOT_AVAILABLE': 'Nicht verfügbar',
  'ASSET_DETAIL.BALANCE.DEPOSIT': 'Einzahlen',
  'ASSET_DETAIL.BALANCE.WITHDRAW': 'Auszahlen',
  'ASSET_DETAIL.BALANCE.TITLE': 'Dein Bestand',
  'ASSET_DETAIL.BALANCE.VALUE': 'Wert',
  'ASSET_DETAIL.STATS.AVERAGE_VOLUME': 'Durchschnittsvolumen',
  'ASSET_DETAIL.STATS.AVERAGE_VOLUME_INFO':
    'Wie viele Aktien an einem gewöhnlichen Tag den Besitzer wechseln.',
  'ASSET_DETAIL.STATS.DIVIDEND_YIELD': 'Dividendenrendite',
  'ASSET_DETAIL.STATS.DIVIDEND_YIELD_INFO':
    'Die Dividenden des letzten Jahres im Verhältnis zum aktuellen Kurs.',
  'ASSET_DETAIL.STATS.EARNINGS': 'Gewinn je Aktie',
  'ASSET_DETAIL.STATS.EARNINGS_INFO':
    'Der Gewinn des Unternehmens im letzten Jahr, geteilt durch die Zahl seiner Aktien.',
  'ASSET_DETAIL.STATS.ERROR': 'Diese Kennzahlen konnten nicht geladen werden',
  'ASSET_DETAIL.STATS.EXPENSE_RATIO': 'Kostenquote',
  'ASSET_DETAIL.STATS.EXPENSE_RATIO_INFO':
    'Was der Fonds jedes Jahr für seine laufenden Kosten nimmt. Es steckt im Kurs und wird dir nicht extra berechnet.',
  'ASSET_DETAIL.STATS.MARKET_CAP': 'Marktkapitalisierung',
  'ASSET_DETAIL.STATS.MARKET_CAP_INFO':
    'Der Kurs mal alle Einheiten im Umlauf: was das Ganze am Markt wert ist.',
  'ASSET_DETAIL.STATS.NET_ASSETS': 'Nettovermögen',
  'ASSET_DETAIL.STATS.NET_ASSETS_INFO':
    'Der Wert von allem, was der Fonds hält, abzüglich seiner Schulden.',
  'ASSET_DETAIL.STATS.PE_RATIO': 'KGV',
  'ASSET_DETAIL.STATS.PE_RATIO_INFO':
    'Der Kurs geteilt durch den Gewinn je Aktie. Je höher es ist, desto mehr Wachstum erwarten die Käufer.',
  'ASSET_DETAIL.STATS.RANK': 'Rang',
  'ASSET_DETAIL.STATS.RANK_INFO': 'Der Platz unter allen Kryptowerten, nach Marktkapitalisierung.',
  'ASSET_DETAIL.STATS.SUPPLY': 'Umlaufmenge',
  'ASSET_DETAIL.STATS.SUPPLY_INFO': 'Wie viele Einheiten es gibt, die gehandelt werden können.',
  'ASSET_DETAIL.STATS.TITLE': 'Kennzahlen',
  'ASSET_DETAIL.STATS.VOLUME': '24-Stunden-Volumen',
  'ASSET_DETAIL.STATS.VOLUME_INFO':
    'Der Wert von allem, was in den letzten 24 Stunden gehandelt wurde.',
  'ASSET_DETAIL.TRADING_ACTIVITY.EXPLAIN': 'Über die Handelsaktivität',
  'ASSET_DETAIL.TRADING_ACTIVITY.FEED': 'Live-Trades',
  'ASSET_DETAIL.ACTIVITY.EMPTY_BODY':
    'Käufe, Verkäufe und Übertragungen von {{asset}} erscheinen hier.',
  'ASSET_DETAIL.ACTIVITY.EMPTY_TITLE': 'Noch keine Aktivität',
  'ASSET_DETAIL.ACTIVITY.ERROR': 'Deine Aktivität konnte nicht geladen werden',
  'ASSET_DETAIL.ACTIVITY.TITLE': 'Letzte Aktivität',
  'ASSET_DETAIL.CUSTOM_TARGET_PRICE_SPOTLIGHT.DESCRIPTION':
    'Wähle den Kurs, zu dem du kaufen oder verkaufen willst. Deine Order wird ausgeführt, sobald der Markt ihn erreicht.',
  'ASSET_DETAIL.CUSTOM_TARGET_PRICE_SPOTLIGHT.TITLE': 'Handle zu deinem Kurs',
  'ASSET_DETAIL.ORDERS.EMPTY_BODY':
    'Kaufe {{asset}} per Sparplan oder handle zu einem Kurs, den du wählst.',
  'ASSET_DETAIL.ORDERS.EMPTY_BODY_equity': 'Kaufe {{asset}} per Sparplan.',
  'ASSET_DETAIL.ORDERS.EMPTY_TITLE': 'Keine offenen Orders',
  'ASSET_DETAIL.ORDERS.ERROR': 'Deine Orders konnten nicht geladen werden',
  'ASSET_DETAIL.ORDERS.NEW_price': 'Zielkurs festlegen',
  'ASSET_DETAIL.ORDERS.NEW_time': 'Sparplan einrichten',
  'ASSET_DETAIL.ALERTS.ADD': 'Kursalarm einrichten',
  'ASSET_DETAIL.ALERTS.MANAGE': 'Deine Kursalarme',
  'ASSET_DETAIL.CHART.ALERT_AT': 'Kursalarm bei {{price}} einrichten',
  'ASSET_DETAIL.CHART.DATA_PROVIDER':
    'Marktdaten von unserem Datenanbieter. Sie können verzögert sein.',
  'ASSET_DETAIL.CHART.LABEL': 'Kurs von {{asset}}',
  'ASSET_DETAIL.DISPLAY_CURRENCY':
    'Kurse werden in {{asset}} angezeigt, deshalb gibt es hier keinen eigenen Kurs.',
  'ASSET_DETAIL.ERROR_NOTIFICATION': 'Einige Details konnten nicht geladen werden.',
  'ASSET_DETAIL.ERROR_NOTIFICATION_RELOAD': 'Neu laden',
  'ASSET_DETAIL.FOOTER.APPLICATION_PENDING': 'Dein Antrag wird geprüft',
  'ASSET_DETAIL.FOOTER.BUY': 'Kaufen',
  'ASSET_DETAIL.FOOTER.OPEN_BUNDLE': 'Bundle ansehen',
  'ASSET_DETAIL.FOOTER.SELL': 'Verkaufen',
  'ASSET_DETAIL.FOOTER.TARGET_PRICE': 'Kurs festlegen',
  'ASSET_DETAIL.FOOTER.TRANSFER_IN': 'Übertragen',
  'ASSET_DETAIL.MARKET.CLOSED': 'Markt geschlossen',
  'ASSET_DETAIL.MARKET.CLOSED_DESCRIPTION':
    'Du kannst trotzdem eine Order aufgeben. Sie wartet und wird ausgeführt, sobald der Markt öffnet.',
  'ASSET_DETAIL.MARKET.HALTED': 'Handel ausgesetzt',
  'ASSET_DETAIL.MARKET.HALTED_DESCRIPTION':
    'Die Börse hat den Handel mit dieser Aktie vorerst gestoppt, wie sie es bei wichtigen Nachrichten oder nach starken Kurssprüngen tut.',
  'ASSET_DETAIL.MARKET.HOLIDAY': 'Börsenfeiertag',
  'ASSET_DETAIL.MARKET.HOLIDAY_DESCRIPTION':
    'Die Börse ist wegen eines Feiertags geschlossen. Eine Order, die du jetzt aufgibst, wird ausgeführt, sobald sie wieder öffnet.',
  'ASSET_DETAIL.MARKET.OPEN': 'Markt geöffnet',
  'ASSET_DETAIL.MARKET.OPEN_DESCRIPTION':
    'Eine Order, die du jetzt aufgibst, wird sofort ausgeführt.',
  'ASSET_DETAIL.NOT_FOUND.BODY': 'Unter „{{asset}}“ ist nichts gelistet.',
  'ASSET_DETAIL.NOT_FOUND.TITLE': 'Dieses Asset kennen wir nicht',
  'ASSET_DETAIL.PERFORMANCE_INDICATOR.USDG': 'Immer <Bold>einen US-Dollar</Bold> wert',
  'ASSET_DETAIL.SHARE': 'Teilen',
  'ASSET_DETAIL.TABS.activity': 'Aktivität',
  'ASSET_DETAIL.TABS.orders': 'Orders',
  'ASSET_DETAIL.TABS.overview': 'Übersicht',
  'ASSET_DETAIL.WATCHLIST.ADD': 'Zur Watchlist hinzufügen',
  'ASSET_DETAIL.WATCHLIST.REMOVE': 'Von der Watchlist entfernen',
  'EQUITIES.HOLDEX_INFO.POWERED_BY_LABEL': 'Bereitgestellt von',
};
