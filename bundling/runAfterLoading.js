/**
 * Runs the app just after its script instead of at its end. For an error that is thrown while a
 * script still runs, even one that is caught at once, the engine reads the whole script again to find
 * the lines; react-native-web throws such a one as it makes its style sheet.
 */
const runAfterLoading = (artifacts) =>
  artifacts.map((artifact) =>
    artifact.type === 'js' && !artifact.metadata.isAsync
      ? {
          ...artifact,
          source: artifact.source.replace(
            /^__r\(\d+\);(\n__r\(\d+\);)*/m,
            (calls) => `queueMicrotask(()=>{${calls}});`,
          ),
        }
      : artifact,
  );

module.exports = runAfterLoading;
