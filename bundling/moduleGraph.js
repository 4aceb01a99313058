/** What a module imports: at once, or on demand with `import()`. */
const importsOf = (module, { onDemand }) =>
  [...module.dependencies.values()]
    .filter(({ absolutePath, data }) => absolutePath && Boolean(data.data.asyncType) === onDemand)
    .map(({ absolutePath }) => absolutePath);

/** Every module that must be there for `entry` to run, nearest first, with one that imports it. */
function reachFrom(entry, graph) {
  const importers = new Map([[entry, undefined]]);
  for (const path of importers.keys()) {
    for (const imported of importsOf(graph.dependencies.get(path), { onDemand: false })) {
      if (!importers.has(imported) && graph.dependencies.has(imported)) {
        importers.set(imported, path);
      }
    }
  }
  return importers;
}

/** The modules that are asked for with `import()`. */
const onDemandEntries = (graph) =>
  new Set(
    [...graph.dependencies.values()].flatMap((module) => importsOf(module, { onDemand: true })),
  );

const codeOf = (module) => module.output[0].data.code;
const sizeOf = (path, graph) => codeOf(graph.dependencies.get(path)).length;

module.exports = { codeOf, importsOf, onDemandEntries, reachFrom, sizeOf };
