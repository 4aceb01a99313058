// A Babel plugin: `import { A, B } from 'index'` becomes imports from 'index?A' and 'index?B', which
// `skipIndexes.js` resolves. It reads no other file, so Metro's cache of its result stays true.
const { statSync } = require('node:fs');
const { dirname, resolve } = require('node:path');

/** Libraries whose index lists far more than anybody uses, and does nothing else. */
const LIBRARIES = ['date-fns', 'rxjs', 'rxjs/operators'];
const isOurs = (file) => !file.includes('node_modules');
const isFolder = (path) => statSync(path, { throwIfNoEntry: false })?.isDirectory();

function isIndex(source, file) {
  if (LIBRARIES.includes(source)) return true;
  if (!isOurs(file)) return false;
  return source.startsWith('.')
    ? isFolder(resolve(dirname(file), source))
    : source.startsWith('@frontend/');
}

module.exports = ({ types }) => ({
  name: 'split-imports',
  visitor: {
    Program(program, { filename }) {
      const importOf = (specifier, { value }) =>
        types.importDeclaration(
          [specifier],
          types.stringLiteral(specifier.imported ? `${value}?${specifier.imported.name}` : value),
        );
      /** `import * as all` counts as the names that are read from it, if it is used for no more. */
      function namesOf(specifier) {
        if (!types.isImportNamespaceSpecifier(specifier)) return specifier;
        const uses = program.scope
          .getBinding(specifier.local.name)
          .referencePaths.map(({ parentPath }) => parentPath)
          .filter((use) => !use.isTSQualifiedName());
        if (!uses.every((use) => use.isMemberExpression({ computed: false }))) return specifier;
        const locals = new Map();
        for (const use of uses) {
          const { name } = use.node.property;
          if (!locals.has(name)) locals.set(name, program.scope.generateUid(name));
          use.replaceWith(types.identifier(locals.get(name)));
        }
        return [...locals].map(([name, local]) =>
          types.importSpecifier(types.identifier(local), types.identifier(name)),
        );
      }
      let isChanged = false;
      program.node.body = program.node.body.flatMap((node) => {
        if (types.isExportNamedDeclaration(node) && node.source?.value.startsWith('@frontend/')) {
          return node.specifiers.map((specifier) => ({
            ...node,
            specifiers: [specifier],
            source: types.stringLiteral(
              specifier.local ? `${node.source.value}?${specifier.local.name}` : node.source.value,
            ),
          }));
        }
        if (!types.isImportDeclaration(node) || node.importKind === 'type') return node;
        if (node.specifiers.length === 0 || !isIndex(node.source.value, filename)) return node;
        isChanged = true;
        return node.specifiers
          .filter(({ importKind }) => importKind !== 'type')
          .flatMap(namesOf)
          .map((specifier) => importOf(specifier, node.source));
      });
      if (isChanged) program.scope.crawl();
    },
  },
});
