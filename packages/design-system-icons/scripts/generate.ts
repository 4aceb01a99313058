/**
 * Writes the icon components and the pictures that they draw. Run it after a change of the table:
 * `npm install --no-save @tabler/icons@3.57.0 && npx tsx packages/design-system-icons/scripts/generate.ts`
 *
 * Those are 12,000 files, an eighth of all that the project would install.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Drawing, filled, outlined, resize } from './drawing';
import { assetPictures, iconPictures } from './iconPictures';
import { ownDrawings } from './ownDrawings';

/** The icons that have a vector source of their own. */
const generators: Record<string, string> = { CloseCircle: 'drawCloseCircle' };

const target = join(__dirname, '../src/generated');

const looks: Record<string, (drawing: Drawing) => Drawing> = {
  small: (drawing) => resize(drawing, 0.7),
  medium: (drawing) => resize(drawing, 0.85),
  bold: (drawing) => ({ ...drawing, lineWidth: 2.75 }),
  // Stands in a disc as large as the whole picture.
  mark: (drawing) => ({ ...resize(drawing, 0.6), lineWidth: 1.7 }),
};

function draw(source: string): Drawing {
  const [name = '', ...words] = source.split(' ');
  const own = new Map<string, Drawing>(Object.entries(ownDrawings)).get(name.replace('own:', ''));
  const isFilled = words.includes('filled');
  const drawing = name.startsWith('own:') && own ? own : (isFilled ? filled : outlined)(name);
  return words
    .filter((word) => word !== 'filled')
    .reduce((drawn, word) => {
      const look = looks[word];
      if (!look) throw new Error(`"${source}" asks for an unknown look "${word}"`);
      return look(drawn);
    }, drawing);
}

function writePicture({ outline = '', area, lineWidth }: Drawing): string {
  if (!area && !lineWidth) return `'${outline}'`;
  return `['${outline}', '${area ?? ''}'${lineWidth ? `, ${lineWidth}` : ''}]`;
}

const names = Object.keys(iconPictures).sort();
const notice = '// Written by scripts/generate.ts from scripts/iconPictures.ts.\n';

rmSync(target, { recursive: true, force: true });
mkdirSync(join(target, 'iconSet'), { recursive: true });

const writeFile = (name: string, content: string) =>
  writeFileSync(join(target, name), notice + content);

for (const name of names) {
  const generator = generators[name] ?? 'Stub';
  writeFile(
    `iconSet/${name}.ts`,
    `import { createIconComponent } from '../../createIconComponent';
import { ${generator} } from '../../iconGenerator';

export const ${name} = createIconComponent(${generator}, '${name}', ${writePicture(draw(iconPictures[name] ?? ''))});
`,
  );
}
writeFile(
  'iconSet/index.ts',
  names.map((name) => `export { ${name} } from './${name}';\n`).join(''),
);

const marks = Object.entries(assetPictures).map(
  ([asset, source]) => `  asset_${asset.toLowerCase()}: ${writePicture(draw(`${source} mark`))},\n`,
);
writeFile(
  'assetPictures.ts',
  `import type { Picture } from '../picture';

export const assetPictures: Record<string, Picture> = {
${marks.sort().join('')}};
`,
);
execFileSync('npx', ['biome', 'check', '--write', target], { stdio: 'inherit' });
