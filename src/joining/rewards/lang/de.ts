/**
 * Holds the German texts for the deposit match offer, its later notices and the suggestions of
 * what to do next, looked up by key. A suggestion's row builds its keys from a subject, so USDG
 * asks for NEXT_BEST_ACTION.ITEM.USDG.TITLE and NEXT_BEST_ACTION.ITEM.USDG.DESCRIPTION; a renamed
 * key is no longer found. Names in double braces are replaced by values and must keep their
 * spelling, though they may move within the sentence. No percent sign stands beside percentage or
 * rate, so the value has to bring its own. The Color tags enclose the part of a title that is set
 * apart. Customers are addressed as "du".
 */
export default {
  'DEPOSIT_MATCH_EXPERIMENT.BODY':
    'Mach jetzt mit und bekomme mindestens {{percentage}} Prämie auf deine Einzahlungen.',
  'DEPOSIT_MATCH_EXPERIMENT.CTA.DEPOSIT': 'Einzahlen',
  'DEPOSIT_MATCH_EXPERIMENT.CTA.ENROLL_NOW': 'Jetzt mitmachen',
  'DEPOSIT_MATCH_EXPERIMENT.CTA.WHAT_COUNTS': 'Was zählt',
  'DEPOSIT_MATCH_EXPERIMENT.JOINED.BODY':
    'Ab jetzt zählen deine Einzahlungen, wenn sie die Bedingungen erfüllen.',
  'DEPOSIT_MATCH_EXPERIMENT.JOINED.TITLE': 'Du bist dabei',
  'DEPOSIT_MATCH_EXPERIMENT.TITLE': 'Du bist verifiziert. Starte mit einer Prämie',
  'DEPOSIT_MATCH_EXPERIMENT.EXPLORE_MORE_WAYS_TO_GROW': 'Weitere Möglichkeiten',
  'NEXT_BEST_ACTION.ITEM.BUNDLES.DESCRIPTION': 'Kaufe ein ganzes Thema auf einmal.',
  'NEXT_BEST_ACTION.ITEM.BUNDLES.TITLE': 'Bundle kaufen',
  'NEXT_BEST_ACTION.ITEM.CONVERT.DESCRIPTION': 'Tausche ein Asset in Sekunden gegen ein anderes.',
  'NEXT_BEST_ACTION.ITEM.CONVERT.TITLE': 'Krypto tauschen',
  'NEXT_BEST_ACTION.ITEM.CUSTOM_ORDERS.DESCRIPTION':
    'Wir handeln für dich, sobald der Kurs stimmt.',
  'NEXT_BEST_ACTION.ITEM.CUSTOM_ORDERS.TITLE': 'Zielkurs festlegen',
  'NEXT_BEST_ACTION.ITEM.HOLDEX.DESCRIPTION':
    'Aktien von Unternehmen, die du kennst, rund um die Uhr.',
  'NEXT_BEST_ACTION.ITEM.HOLDEX.TITLE': 'Tokenisierte Aktien handeln',
  'NEXT_BEST_ACTION.ITEM.PERP_FUTURES.DESCRIPTION': 'Handle steigende und fallende Kurse.',
  'NEXT_BEST_ACTION.ITEM.PERP_FUTURES.TITLE': 'Futures entdecken',
  'NEXT_BEST_ACTION.ITEM.RECURRING_BUY.DESCRIPTION': 'Investiere automatisch in kleinen Beträgen.',
  'NEXT_BEST_ACTION.ITEM.RECURRING_BUY.TITLE': 'Sparplan starten',
  'NEXT_BEST_ACTION.ITEM.REFERRALS.DESCRIPTION':
    'Ihr bekommt beide eine Prämie, sobald sie handeln.',
  'NEXT_BEST_ACTION.ITEM.REFERRALS.TITLE': 'Lade deine Freunde ein',
  'NEXT_BEST_ACTION.ITEM.TRADE.DESCRIPTION': 'Wähle aus Hunderten Assets.',
  'NEXT_BEST_ACTION.ITEM.TRADE.TITLE': 'Krypto kaufen',
  'NEXT_BEST_ACTION.ITEM.USDG.DESCRIPTION':
    'Mit Auto Earn bringen digitale Dollar jede Woche Erträge.',
  'NEXT_BEST_ACTION.ITEM.USDG.TITLE': '{{rate}} Rendite pro Jahr mit USDG',
  'NEXT_BEST_ACTION.ITEM.USDG_PLUS.DESCRIPTION':
    'Mit Auto Earn bringen digitale Dollar Mitgliedern mehr.',
  'NEXT_BEST_ACTION.ITEM.USDG_PLUS.TITLE': '{{rate}} Rendite pro Jahr mit USDG',
  'NEXT_BEST_ACTION.ITEM.VORLAN_PLUS.DESCRIPTION':
    'Niedrigere Gebühren und höhere Erträge, für Mitglieder.',
  'NEXT_BEST_ACTION.ITEM.VORLAN_PLUS.TITLE': 'Hol mehr heraus mit {{APP_TITLE}}+',
  'DEPOSIT_MATCH.CLAWBACK.BODY':
    'Deine Nettoeinzahlungen haben während der Haltefrist für „{{promotion}}“ nicht mehr ausgereicht.',
  'DEPOSIT_MATCH.CLAWBACK.TITLE': 'Deine Prämie wurde zurückgebucht',
  'DEPOSIT_MATCH.GRACE_PERIOD.ADD_MONEY': 'Geld einzahlen',
  'DEPOSIT_MATCH.GRACE_PERIOD.BODY':
    'Deine Nettoeinzahlungen reichen für „{{promotion}}“ nicht mehr aus. Zahle das Geld bis zum {{date}} wieder ein, um deine Prämie zu behalten.',
  'DEPOSIT_MATCH.GRACE_PERIOD.BODY.STOCKS':
    'Deine Aktien hier reichen für „{{promotion}}“ nicht mehr aus. Übertrage bis zum {{date}} Aktien hierher, um deine Prämie zu behalten.',
  'DEPOSIT_MATCH.GRACE_PERIOD.TITLE': 'Deine Prämie ist in Gefahr',
  'DEPOSIT_MATCH.GRACE_PERIOD.TRANSFER': 'Aktien übertragen',
  'DEPOSIT_MATCH.NAME': 'Einzahlungsbonus',
  'DEPOSIT_MATCH_EXPERIMENT.VORLAN_PLUS_UPSELL.TITLE.SUBSCRIPTION_ACTIVE':
    'Deine {{APP_TITLE}}+-Mitgliedschaft legt <Color>{{percentage}}</Color> auf deinen Bonus drauf',
  'DEPOSIT_MATCH_EXPERIMENT.VORLAN_PLUS_UPSELL.TITLE.SUBSCRIPTION_INACTIVE':
    'Bekomme <Color>{{percentage}}</Color> Bonus mit {{APP_TITLE}}+',
};
