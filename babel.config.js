// A worklet's copy as text is for a phone's second thread, which neither browsers nor Jest have.
const workletsWithoutText = {
  plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
};
const expoWithoutWorklets = ['babel-preset-expo', { worklets: false, reanimated: false }];

module.exports = (api) => {
  api.cache.using(() => process.env.NODE_ENV);
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const isTest = process.env.NODE_ENV === 'test';
  return {
    presets: isWeb || isTest ? [workletsWithoutText, expoWithoutWorklets] : ['babel-preset-expo'],
    // Jest runs modules as scripts, which cannot load others on demand.
    plugins: ['./bundling/splitImports', ...(isTest ? ['dynamic-import-node'] : [])],
  };
};
