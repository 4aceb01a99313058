/**
 * Writes the icon components and the pictures that they draw. Run it after a change of the table:
 * `npx tsx packages/design-system-icons/scripts/generate.ts`
 */
import { execFileSync } from 'node:child_process';
import { writeFileSync } from 'node:fs';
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
const sources = {
  ...iconPictures,
  ...Object.fromEntries(
    Object.entries(assetPictures).map(([asset, source]) => [`asset_${asset}`, `${source} mark`]),
  ),
};
const pictures = Object.entries(sources)
  .map(
    ([name, source]) => `  ${name.toLowerCase()}: ${writePicture(draw(source))},
`,
  )
  .sort();
const components = names.map(
  (name) =>
    `export const ${name} = createIconComponent(${generators[name] ?? 'Stub'}, '${name}');\n`,
);

const notice = '// Written by scripts/generate.ts from scripts/iconPictures.ts.\n';
writeFileSync(
  join(target, 'pictures.ts'),
  `${notice}import type { Picture } from '../pictureRegistry';

export const pictures: Record<string, Picture> = {
${pictures.join('')}};
`,
);
writeFileSync(
  join(target, 'iconSet.ts'),
  `${notice}import { createIconComponent } from '../createIconComponent';
import { drawCloseCircle, Stub } from '../iconGenerator';

${components.join('')}`,
);
execFileSync('npx', ['biome', 'check', '--write', target], { stdio: 'inherit' });
