/**
 * The German wording of the age gate, under the same keys as the English texts; {{APP_TITLE}} is a
 * placeholder and must stay untranslated.
 */
export default {
  'AGE_GATE.BODY':
    'Laut deinem App-Store wird dieses Gerät beaufsichtigt oder dein Alter ist nicht verifiziert. Verifiziere dein Alter im Store und prüfe es dann noch einmal.',
  'AGE_GATE.CHECK': 'Erneut prüfen',
  'AGE_GATE.HELP': 'Hilfe',
  'AGE_GATE.NO_ANSWER': 'Dein Store hat nicht geantwortet. Versuche es gleich noch einmal.',
  'AGE_GATE.SAME': 'Dein Store hat dein Alter noch nicht bestätigt.',
  'AGE_GATE.TITLE': '{{APP_TITLE}} ist für Erwachsene',
};
