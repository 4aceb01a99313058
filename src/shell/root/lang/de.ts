export default {
  'CRASH.BODY': 'Diese Ansicht konnte nicht angezeigt werden. Dein Konto ist nicht betroffen.',
  'CRASH.RETRY': 'Erneut versuchen',
  'CRASH.TITLE': 'Etwas ist schiefgelaufen',
  'DEVICE_OUTDATED_ANDROID.BODY':
    'Diese Android-Version wird von der App nur noch eingeschränkt unterstützt. Aktualisiere dein Gerät, damit alles weiter funktioniert.',
  'DEVICE_OUTDATED_ANDROID.CONTINUE': 'Weiter',
  'MAINTENANCE.BODY':
    'Vorlan wird gerade gewartet. Die App öffnet sich automatisch wieder, sobald wir fertig sind.',
  'MAINTENANCE.CHECK': 'Erneut prüfen',
  'MAINTENANCE.TITLE': 'Wir sind gleich zurück',
  'NEW_RELEASE.BODY':
    'Diese Seite gehört zu einer früheren Version, in der das fehlt. Was du hier eingegeben hast, bleibt nicht erhalten.',
  'NEW_RELEASE.LOAD': 'Neue Version laden',
  'NEW_RELEASE.TITLE': 'Es gibt eine neue Version',
};
