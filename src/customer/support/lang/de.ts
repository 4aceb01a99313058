/**
 * Maps full text keys to the German wording for calls, ways of contact, account managers and
 * restricted accounts. The object is flat: the dots belong to the key, and components pass the
 * same whole string to `t`, so a renamed key has to change in the Spanish and French tables and at
 * its callers too. Names in double braces are filled in at run time and must stay as spelled; with
 * “5 Minuten” for `time`, WAIT_voice reads “Die Wartezeit beträgt etwa 5 Minuten”. The hyphen
 * after `APP_TITLE` joins it to “Support” as one compound. Customers are addressed as “du”
 * throughout, which new texts should keep.
 */
export default {
  'INAPP_SUPPORT_CENTER.CALL_SAFETY.BODY':
    'Unser Team fragt nie nach deinem Passwort, einem Code oder Fernzugriff auf dein Handy. Es bittet dich nie, Geld zu überweisen. Wenn das jemand tut, leg auf.',
  'INAPP_SUPPORT_CENTER.CALL_SAFETY.TITLE': 'Sicher am Telefon',
  'INAPP_SUPPORT_CENTER.CALL_TIPS.CODE':
    'Lies deinen Support-Code vor, wenn du danach gefragt wirst.',
  'INAPP_SUPPORT_CENTER.CALL_TIPS.DETAILS': 'Halte die Details bereit: Datum, Betrag oder Adresse.',
  'INAPP_SUPPORT_CENTER.CALL_TIPS.PLACE': 'Such dir einen ruhigen Ort mit guter Verbindung.',
  'INAPP_SUPPORT_CENTER.CALL_TIPS.TITLE': 'Bevor du anrufst',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.AGENT': '{{APP_TITLE}}-Support',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.BODY':
    'Ruf unser Team über das Internet an. Es ist kostenlos, und wir wissen schon, wer du bist.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CALL': 'Jetzt anrufen',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CALL_AGAIN': 'Noch einmal anrufen',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CLOSED_BODY':
    'Gerade kann niemand deinen Anruf annehmen. Schreib uns, und wir antworten, so schnell wir können.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CLOSED_TITLE': 'Unsere Telefone sind nicht besetzt',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DONE': 'Fertig',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DROPPED_BODY':
    'Die Verbindung ist abgebrochen. Prüfe deine und ruf uns noch einmal an.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DROPPED_TITLE': 'Dein Anruf wurde unterbrochen',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.ENDED_BODY': 'Wir hoffen, wir konnten helfen.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.FAILED_BODY':
    'Du wurdest nicht durchgestellt. Versuche es gleich noch einmal oder schreib uns.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.FAILED_TITLE': 'Dein Anruf konnte nicht verbunden werden',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.HANG_UP': 'Auflegen',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MICROPHONE_BODY':
    'Erlaube das Mikrofon in den Einstellungen, damit wir dich hören können.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MICROPHONE_SETTINGS': 'Einstellungen öffnen',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MICROPHONE_TITLE': 'Wir können dein Mikrofon nicht nutzen',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MUTE': 'Stumm',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.SPEAKER': 'Lautsprecher',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.SPEAKER_OFF': 'Lautsprecher aus',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.TITLE': 'Mit einem Menschen sprechen',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.UNMUTE': 'Ton an',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.WRITE': 'Schreib uns',
  'INAPP_SUPPORT_CENTER.VOIP_WIDGET.DISMISS': 'Schließen',
  'INAPP_SUPPORT_CENTER.VOIP_WIDGET.OPEN': 'Support, {{status}}. Zurück zu deinem Anruf',
  'INAPP_SUPPORT_CENTER.VOIP_WIDGET.TITLE': 'Support',
  'INAPP_SUPPORT_CENTER.CONTACT.CALL': 'Ruf uns an',
  'INAPP_SUPPORT_CENTER.CONTACT.CALL_DESCRIPTION': 'Aus der App, damit wir wissen, dass du es bist',
  'INAPP_SUPPORT_CENTER.CONTACT.CONVERSATIONS': 'Deine Unterhaltungen',
  'INAPP_SUPPORT_CENTER.CONTACT.FORM': 'E-Mail schreiben',
  'INAPP_SUPPORT_CENTER.CONTACT.FORM_DESCRIPTION': 'Wir antworten per E-Mail',
  'INAPP_SUPPORT_CENTER.CONTACT.WAIT_chat': 'Nachrichten beantworten wir in etwa {{time}}',
  'INAPP_SUPPORT_CENTER.CONTACT.WAIT_voice': 'Die Wartezeit beträgt etwa {{time}}',
  'INAPP_SUPPORT_CENTER.MANAGER.BOOK': 'Termin buchen',
  'INAPP_SUPPORT_CENTER.MANAGER.BOOKED': 'Dein Termin ist gebucht',
  'INAPP_SUPPORT_CENTER.MANAGER.ROLE': 'Deine persönliche Betreuung',
  'INAPP_SUPPORT_CENTER.MANAGER.WRITE': 'E-Mail schreiben',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.BODY':
    'Wir haben Anzeichen gesehen, dass jemand dich betrügen will, und dein Konto eingeschränkt, um dein Geld zu schützen. Sprich mit niemandem mehr, der dir sagt, du sollst es überweisen. Wir fragen dich nie nach deinem Passwort oder einem Code.',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.CONTACT': 'Support kontaktieren',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.CRYPTO': 'Was ist mit meinen Kryptowerten?',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED_CRYPTO.BODY':
    'Sie sind vollständig da, und sie gehören dir. Du kannst sie an keine andere Adresse senden, bis wir gesprochen haben, denn eine Transaktion auf einer Blockchain kann niemand zurückholen.',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED_CRYPTO.TITLE':
    'Deine Kryptowerte sind bei uns sicher',
};
