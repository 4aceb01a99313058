/**
 * Holds the German texts of the lessons and the margin sheet, under the same keys as texts.ts. The
 * dots in a key don't nest anything, as each key is one flat string that has to match letter for
 * letter. Tags such as BulletPointTitle name components, so they stay untranslated, closed and
 * nested as they are, while the words between them change. The amount in AMOUNT.BODY is the
 * subject of a plural verb, as in “10 € reichen”, which fits 10 or 2,000 but would not fit 1. The
 * reader is addressed as du.
 */
export default {
  'LEARN_THE_BASICS.DONE': 'Fertig',
  'LEARN_THE_BASICS.LEARN_MORE': 'Mehr über Strategien lesen',
  'LEARN_THE_BASICS.NEXT': 'Weiter',
  'LEARN_THE_BASICS.PAGES.AMOUNT.TITLE': 'Fang klein an',
  'LEARN_THE_BASICS.PAGES.AMOUNT.BODY':
    '<Text>Du musst keinen ganzen Coin kaufen. {{minAmount}} reichen für den Anfang.</Text><BulletPoint><BulletPointTitle>Nur, was du übrig hast</BulletPointTitle><BulletPointText>Kurse können stark und schnell fallen. Halte das Geld heraus, das du für Rechnungen und Notfälle brauchst.</BulletPointText></BulletPoint><BulletPoint><BulletPointTitle>Mehr, während du lernst</BulletPointTitle><BulletPointText>Du kannst jederzeit nachkaufen und verkaufen, wann du willst.</BulletPointText></BulletPoint>',
  'LEARN_THE_BASICS.PAGES.CRYPTO.TITLE': 'Was du kaufst',
  'LEARN_THE_BASICS.PAGES.CRYPTO.BODY':
    '<Text>Ein Coin ist digitales Geld oder ein Anteil an einem Netzwerk, auf dem Menschen aufbauen. Keine Bank gibt ihn aus, und sein Kurs ist das, was andere dafür zahlen.</Text><BulletPointWithTitle><BulletPointTitle>Gut zu wissen</BulletPointTitle><BulletPointText>Krypto wird Tag und Nacht gehandelt.</BulletPointText><BulletPointText>Es gibt keine Einlagensicherung.</BulletPointText><BulletPointText>Große Coins schwanken meist weniger als kleine.</BulletPointText></BulletPointWithTitle>',
  'LEARN_THE_BASICS.PAGES.REGULARLY.TITLE': 'Regelmäßig kaufen',
  'LEARN_THE_BASICS.PAGES.REGULARLY.BODY':
    '<Text>Niemand kennt den besten Tag zum Kaufen. Mit demselben Betrag jede Woche oder jeden Monat bekommst du mehr, wenn die Kurse niedrig sind, und weniger, wenn sie hoch sind.</Text><Notification>Ein Sparplan macht das für dich. Du kannst ihn jederzeit stoppen.</Notification>',
  'LEARN_THE_BASICS.PAGES.SPREAD.TITLE': 'Verteile das Risiko',
  'LEARN_THE_BASICS.PAGES.SPREAD.BODY':
    '<BulletPoint><BulletPointTitle>Mehrere Coins</BulletPointTitle><BulletPointText>Was der eine verliert, gewinnt vielleicht ein anderer. Ein Bundle enthält viele auf einmal.</BulletPointText></BulletPoint><BulletPoint><BulletPointTitle>Ein Plan für beide Richtungen</BulletPointTitle><BulletPointText>Entscheide vor dem Kauf, wann du verkaufen würdest, mit Gewinn und mit Verlust.</BulletPointText></BulletPoint><LearnMoreButton/>',
  'LEARN_THE_BASICS.TITLE': 'Lerne die Grundlagen',
  'MARGIN_SHEET.BODY':
    'Mit Margin handelst du mit mehr, als du besitzt. Gewinne und Verluste wachsen gleichermaßen, und du kannst alles verlieren, was du einsetzt. Du findest es in {{APP_TITLE}} Pro, mit demselben Konto.',
  'MARGIN_SHEET.ELIGIBILITY': 'Wer mit Margin handeln darf',
  'MARGIN_SHEET.GET_PRO': '{{APP_TITLE}} Pro laden',
  'MARGIN_SHEET.LEARN_MORE': 'Mehr erfahren',
  'MARGIN_SHEET.OPEN_PRO': '{{APP_TITLE}} Pro öffnen',
  'MARGIN_SHEET.TITLE': 'Margin-Handel',
};
