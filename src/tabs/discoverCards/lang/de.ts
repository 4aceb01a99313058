/**
 * Holds the German texts for airdrop cards and tasks, discoverability cards and product entry
 * points, under the same keys as the French table. Names in double braces are filled in at run
 * time and must keep their spelling: with BTC as asset, the qualified text reads "Du bist beim
 * BTC-Drop dabei." Some texts depend on a neighbour. The fee savings description starts with "In
 * 30 Tagen", which completes its title, so the amount passed in has to cover 30 days.
 * REFERRALS.ENDS appends its own sentence, so the description put in front of it should already
 * end with a full stop. Customers are addressed with the informal "du".
 */
export default {
  'AIRDROP.CARD.NOT_STARTED': 'Beginnt bald. So machst du mit.',
  'AIRDROP.CARD.WINDOW_OPEN': 'Erledige die Aufgaben, um {{asset}} zu bekommen.',
  'AIRDROP.CARD.PARTIALLY_COMPLETED': 'Erledige die restlichen Aufgaben, um {{asset}} zu bekommen.',
  'AIRDROP.CARD.QUALIFIED': 'Du bist beim {{asset}}-Drop dabei.',
  'AIRDROP.CARD.FAILED': 'Dieser Drop ist beendet.',
  'AIRDROP.TASK.TRADE_MIN.TITLE': '{{asset}} im Wert von {{amount}} handeln',
  'AIRDROP.TASK.TRADE_MIN.BODY': 'Käufe, Verkäufe und Tausch zählen, ohne Gebühren.',
  'AIRDROP.TASK.TRADE_MAX.TITLE': '{{asset}} im Wert von bis zu {{amount}} handeln',
  'AIRDROP.TASK.TRADE_MAX.BODY': 'Freiwillig: Je mehr du handelst, desto größer ist dein Anteil.',
  'AIRDROP.TASK.HOLD.TITLE': '{{amount}} halten',
  'AIRDROP.TASK.HOLD.BODY': 'Behalte es bis zum Fristende auf deinem Konto.',
  'AIRDROP.TASK.SUBSCRIPTION.TITLE': 'Mitglied bei {{APP_TITLE}} werden',
  'AIRDROP.TASK.SUBSCRIPTION.BODY': 'Werde vor Fristende Mitglied.',
  'DISCOVERABILITY_CARD.CLOSE': '„{{title}}“ ausblenden',
  'HOME.DISCOVERABILITY.AUTO_EARN.TITLE': 'Auto Earn einschalten',
  'HOME.DISCOVERABILITY.AUTO_EARN.DESCRIPTION':
    'Viele Coins bringen Erträge, solange du sie hältst, ohne Sperrfrist.',
  'HOME.DISCOVERABILITY.BONDED.TITLE': 'Mehr Rendite mit fester Bindung',
  'HOME.DISCOVERABILITY.BONDED.DESCRIPTION':
    'Binde Krypto für eine Weile und bekomme mehr Rendite.',
  'HOME.DISCOVERABILITY.BONDED_ASSET.TITLE': '{{asset}} binden',
  'HOME.DISCOVERABILITY.BONDED_ASSET.DESCRIPTION': 'Bis zu {{rate}} Rendite pro Jahr.',
  'HOME.DISCOVERABILITY.BTC_VAULT.TITLE': 'Lass deine Bitcoin arbeiten',
  'HOME.DISCOVERABILITY.BTC_VAULT.DESCRIPTION': 'Verdiene damit im Bitcoin-Vault.',
  'HOME.DISCOVERABILITY.BUNDLES.TITLE': 'Bundles entdecken',
  'HOME.DISCOVERABILITY.BUNDLES.DESCRIPTION': 'Kaufe ein ganzes Thema auf einmal.',
  'HOME.DISCOVERABILITY.DEFI_EARN.TITLE': 'On-chain verdienen',
  'HOME.DISCOVERABILITY.DEFI_EARN.DESCRIPTION': 'Verleihe digitale Dollar über einen Vault.',
  'HOME.DISCOVERABILITY.FEE_SAVINGS.TITLE': 'Du hast {{amount}} Gebühren bezahlt',
  'HOME.DISCOVERABILITY.FEE_SAVINGS.DESCRIPTION':
    'In 30 Tagen. Mitglieder handeln bis zu einem Limit ohne unsere Gebühr.',
  'HOME.DISCOVERABILITY.LOSS_PROTECTION.UPSELL.TITLE':
    'Bis zu {{maxReimbursementAmount}} geschützt',
  'HOME.DISCOVERABILITY.LOSS_PROTECTION.UPSELL.DESCRIPTION':
    'Kaufe für {{spendAmount}}. Fällt der Kurs, übernehmen wir den Verlust.',
  'HOME.DISCOVERABILITY.LOSS_PROTECTION.PROGRESS.TITLE': 'Dein Kauf ist geschützt',
  'HOME.DISCOVERABILITY.LOSS_PROTECTION.PROGRESS.DESCRIPTION':
    'Wir übernehmen einen Verlust von bis zu {{amount}}.',
  'HOME.DISCOVERABILITY.MARGIN.TITLE': 'Mit Margin handeln',
  'HOME.DISCOVERABILITY.MARGIN.DESCRIPTION': 'Gehe in der Pro-App mit Hebel long oder short.',
  'HOME.DISCOVERABILITY.PERPS.TITLE': 'Futures ausprobieren',
  'HOME.DISCOVERABILITY.PERPS.DESCRIPTION': 'Handle steigende oder fallende Kurse.',
  'HOME.DISCOVERABILITY.RECURRING_BUY.NEW_USER_TITLE_V2': 'Investiere nach Plan',
  'HOME.DISCOVERABILITY.RECURRING_BUY.NEW_USER_DESCRIPTION_V2':
    'Kaufe jede Woche ein wenig. Du kannst jederzeit aufhören.',
  'HOME.DISCOVERABILITY.RECURRING_BUY.REPEAT_TITLE': 'Jede Woche {{asset}} kaufen',
  'HOME.DISCOVERABILITY.RECURRING_BUY.REPEAT_DESCRIPTION':
    'Mach aus deinem letzten Kauf eine Gewohnheit.',
  'HOME.DISCOVERABILITY.REFERRALS.ENDS': '{{description}} Endet am {{date}}.',
  'HOME.DISCOVERABILITY.SPIN_TO_WIN.TITLE': 'Drehen und gewinnen',
  'HOME.DISCOVERABILITY.SPIN_TO_WIN.DESCRIPTION': 'Dein erster Trade bringt dir eine Drehung.',
  'HOME.DISCOVERABILITY.STOCK_TRANSFER.TITLE': 'Hol deine Aktien hierher',
  'HOME.DISCOVERABILITY.STOCK_TRANSFER.DESCRIPTION':
    'Sieh dir an, wie du dafür einen Bonus bekommst.',
  'HOME.DISCOVERABILITY.USDG.TITLE': 'Erträge mit digitalen Dollar',
  'HOME.DISCOVERABILITY.USDG.DESCRIPTION':
    'USDG folgt dem Dollar und bringt mit Auto Earn Erträge.',
  'HOME.DISCOVERABILITY.USDG_CONVERT.TITLE': 'Erträge mit {{asset}}',
  'HOME.DISCOVERABILITY.USDG_CONVERT.DESCRIPTION':
    'Tausche es in USDG, das mit Auto Earn Erträge bringt.',
  'HOME.DISCOVERABILITY.USDG_CONVERT.DESCRIPTION_FREE':
    'Tausche es ohne Gebühr in USDG, das mit Auto Earn Erträge bringt.',
  'HOME.DISCOVERABILITY.VORLAN_PLUS.TITLE': 'Ohne unsere Gebühr handeln',
  'HOME.DISCOVERABILITY.VORLAN_PLUS.DESCRIPTION':
    'Werde Mitglied bei {{APP_TITLE}}+ und spare Gebühren.',
  'HOME.DISCOVERABILITY.VORLAN_PLUS_VOLUME.TITLE': 'Noch {{amount}} ohne unsere Gebühr',
  'HOME.DISCOVERABILITY.VORLAN_PLUS_VOLUME.DESCRIPTION':
    'Diesen Monat in deiner Mitgliedschaft enthalten.',
  'HOME.ENTRY_POINTS.BORROW.TITLE': 'Kredit',
  'HOME.ENTRY_POINTS.BORROW.DESCRIPTION':
    'Nimm einen Kredit auf, ohne deine Kryptowerte zu verkaufen.',
  'HOME.ENTRY_POINTS.CARD_HUB.TITLE': 'Deine Karte',
  'HOME.ENTRY_POINTS.CARD_HUB.DESCRIPTION': 'Sieh deine Ausgaben und verwalte die Karte.',
  'HOME.ENTRY_POINTS.CARD_ONBOARDING.TITLE': 'Hol dir die {{APP_TITLE}}-Karte',
  'HOME.ENTRY_POINTS.CARD_ONBOARDING.DESCRIPTION': 'Bezahle überall mit deinem Guthaben.',
  'HOME.ENTRY_POINTS.PAY.TITLE': 'Freunden Geld senden mit Bixo',
  'HOME.ENTRY_POINTS.PAY.DESCRIPTION': 'Geld senden und anfordern, in unserer Bezahl-App.',
};
