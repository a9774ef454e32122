const { withMainActivity } = require('expo/config-plugins');

const START = /override fun onCreate\(savedInstanceState: Bundle\?\) \{\n/;

/**
 * From "Recents" Android starts an app with the link or message that once opened it: that one is used up.
 * A new link that comes while the app starts again takes its place.
 */
module.exports = (config) =>
  withMainActivity(config, (project) => {
    const { modResults } = project;
    modResults.contents = modResults.contents.replace(
      START,
      (start) => `override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }

  ${start}    val isFromRecents =
      (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isFromRecents || savedInstanceState != null) setIntent(android.content.Intent())

`,
    );
    return project;
  });
