const { withGradleProperties } = require('expo/config-plugins');

/** Sets properties of the Android build. A value that is no text is written as JSON. */
module.exports = (config, properties) =>
  withGradleProperties(config, (mod) => {
    const others = mod.modResults.filter(({ key }) => !(key in properties));
    const given = Object.entries(properties).map(([key, value]) => ({
      type: 'property',
      key,
      value: typeof value === 'string' ? value : JSON.stringify(value),
    }));
    mod.modResults = [...others, ...given];
    return mod;
  });
