const { withAppDelegate } = require('expo/config-plugins');

const START = /didFinishLaunchingWithOptions launchOptions: .*\n\s*\) -> Bool \{\n/;
const MEMORY = 4 * 1024 * 1024;

/** iOS may write replies to disk that ask not to be stored: it gets a cache in memory only. */
module.exports = (config) =>
  withAppDelegate(config, (project) => {
    const { modResults } = project;
    modResults.contents = modResults.contents.replace(
      START,
      (start) => `${start}    URLCache.shared.removeAllCachedResponses()
    URLCache.shared = URLCache(memoryCapacity: ${MEMORY}, diskCapacity: 0)

`,
    );
    return project;
  });
