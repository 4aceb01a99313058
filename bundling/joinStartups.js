const { onDemandEntries } = require('./moduleGraph');

const isStartup = (path) => /\/Startup\.tsx?$/.test(path);

/**
 * Features load their start-ups on demand, which keeps them out of the page's scripts. As all are
 * mounted in one moment, a release is bundled as if what mounts them imported them: so they stand in
 * one file instead of twenty.
 */
function joinStartups(graph) {
  const host = [...graph.dependencies.values()].find(({ path }) =>
    path.endsWith('/FeatureStartups.tsx'),
  );
  const startups = [...onDemandEntries(graph)].filter(isStartup);
  if (!host || startups.length === 0) throw new Error('The start-ups have other names than here');
  for (const path of startups) {
    host.dependencies.set(path, { absolutePath: path, data: { name: path, data: {} } });
  }
}

module.exports = joinStartups;
