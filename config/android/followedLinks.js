const { withMainActivity } = require('expo/config-plugins');

const BEGINNING = 'super.onCreate(null)';

const FORGETTING = `val isFromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isFromHistory || savedInstanceState != null) intent.data = null
    ${BEGINNING}`;

const NEW_LINK = `
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
}
`;

/**
 * Has Android follow a link once. Whoever comes back to an app that has ended brings along the link by which it was first
 * opened. If a new one leads there, it comes right behind that, before the app's code listens.
 */
module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(FORGETTING)) {
      mod.modResults.contents = contents.replace(BEGINNING, FORGETTING).replace(/\}\s*$/, NEW_LINK);
    }
    return mod;
  });
