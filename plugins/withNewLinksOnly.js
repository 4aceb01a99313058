const { withMainActivity } = require('expo/config-plugins');

const CREATION = /^ *override fun onCreate\(savedInstanceState: Bundle\?\) \{\n/m;

/**
 * Chosen from the list of recent apps, or ended by the system in the background, an app is made anew
 * with the link or notification that once started it. One that arrives at that moment reaches the
 * activity before there is anybody to hear it, and waits there to be asked for.
 */
const METHODS = `\
  override fun onNewIntent(intent: Intent) {
    if (reactHost?.currentReactContext == null) setIntent(intent)
    super.onNewIntent(intent)
  }

  override fun onCreate(savedInstanceState: Bundle?) {
    val isFromHistory = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isFromHistory || savedInstanceState != null) intent = Intent(this, javaClass)
`;

module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (!CREATION.test(contents)) throw new Error('MainActivity has no onCreate to add to');
    mod.modResults.contents = contents
      .replace(CREATION, METHODS)
      .replace(
        'import android.os.Build\n',
        'import android.content.Intent\nimport android.os.Build\n',
      );
    return mod;
  });
