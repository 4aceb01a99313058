/**
 * Supplies the German texts of the airdrop feature under the keys that texts.ts uses for English.
 * Names in double braces, such as {{asset}} or {{date}}, are placeholders: their spelling must
 * stay as it is, but they may stand where German grammar wants them. For BTC, 'AIRDROP.BUY' reads
 * 'BTC kaufen', while the English text reads 'Buy BTC'. Texts that address the user do so
 * informally, with 'du'. The countdown entries are bare unit labels, without a number or a
 * placeholder. 'Aufgaben zählen bis' and 'Trades zählen ab' end in a preposition, so they are
 * complete only with a date after them.
 */
export default {
  'AIRDROP.BADGE.QUALIFIED': 'Du bist dabei',
  'AIRDROP.BOTTOM_SHEET.DISCLAIMER':
    'Wie viel du bekommst, hängt davon ab, wie viele mitmachen. Es gelten Bedingungen.',
  'AIRDROP.COUNTDOWN.DAYS': 'Tage',
  'AIRDROP.COUNTDOWN.HOURS': 'Stunden',
  'AIRDROP.COUNTDOWN.MINUTES': 'Min.',
  'AIRDROP.COUNTDOWN.SECONDS': 'Sek.',
  'AIRDROP.DETAILS.DEADLINE': 'Aufgaben zählen bis',
  'AIRDROP.DETAILS.DROP_DATE': 'Drop-Datum',
  'AIRDROP.DETAILS.REWARD': 'Du bekommst',
  'AIRDROP.DETAILS.START': 'Trades zählen ab',
  'AIRDROP.DETAILS.TITLE': 'Details',
  'AIRDROP.EMPTY.BODY':
    'Für {{asset}} gibt es gerade keinen Drop. Den nächsten siehst du auf der Startseite.',
  'AIRDROP.EMPTY.TITLE': 'Dieser Drop ist beendet',
  'AIRDROP.FAILED_BOTTOM_SHEET.DESCRIPTION':
    'Nicht alle Aufgaben für diesen {{asset}}-Drop wurden rechtzeitig erledigt.',
  'AIRDROP.FAILED_BOTTOM_SHEET.DESCRIPTION_NO_SUBSCRIPTION':
    'Die meisten Drops sind für Mitglieder. Werde jetzt Mitglied, dann bist du für den nächsten bereit.',
  'AIRDROP.FAILED_BOTTOM_SHEET.TITLE': 'Du hast den {{asset}}-Drop verpasst',
  'AIRDROP.HOW_DROPS_WORK.BODY':
    'Erledige die Aufgaben vor Fristende. Am Drop-Datum verteilen wir die Coins an alle, die es geschafft haben. Deine erscheinen automatisch in deinem Portfolio.',
  'AIRDROP.HOW_DROPS_WORK.TITLE': 'So funktionieren Drops',
  'AIRDROP.PROGRESS.ERROR.BODY': 'Wir konnten nicht prüfen, was du bisher erledigt hast.',
  'AIRDROP.BUY': '{{asset}} kaufen',
  'AIRDROP.SECTION.HOW_IT_WORKS.TITLE': 'So funktioniert es',
  'AIRDROP.TASK_DONE': 'Erledigt',
  'AIRDROP.TIMER_CARD.DROP_DATE.SUBTITLE': 'Du hast rechtzeitig für {{formattedAmount}} gehandelt.',
  'AIRDROP.TIMER_CARD.DROP_DATE.TITLE': 'Deine Coins kommen am {{date}}',
  'AIRDROP.TIMER_CARD.STARTS': 'bis deine Trades zählen',
  'AIRDROP.TIMER_CARD.SUBTITLE.QUALIFIED': 'Ziel: {{formattedAmount}}',
  'AIRDROP.TIMER_CARD.TITLE': 'Verbleibende Zeit:',
  'AIRDROP.TIMER_CARD.TITLE.QUALIFIED': 'Deine {{asset}}-Trades',
  'AIRDROP.TIMER_CARD.WARNING.RESUBSCRIBE':
    'Deine Mitgliedschaft ist beendet. Werde vor Fristende wieder Mitglied, um mitzumachen.',
  'AIRDROP.TITLE': 'Drop',
};
