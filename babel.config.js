module.exports = (api) => {
  api.cache.using(() => process.env.NODE_ENV);
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  if (process.env.NODE_ENV === 'test') {
    return {
      presets: ['babel-preset-expo'],
      // Jest runs modules as scripts, which cannot load others on demand.
      plugins: ['./bundling/splitImports', 'dynamic-import-node'],
    };
  }
  return {
    presets: [
      // A browser has no second thread, so it needs no copy of each worklet as text.
      ...(isWeb
        ? [{ plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] }]
        : []),
      ['babel-preset-expo', isWeb ? { worklets: false, reanimated: false } : {}],
    ],
    plugins: ['./bundling/splitImports'],
  };
};
