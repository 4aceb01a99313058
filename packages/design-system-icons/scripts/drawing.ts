import { readFileSync } from 'node:fs';
import { type Placement, placePath } from './pathData';

/** A picture on a grid of 24 by 24 points. */
export interface Drawing {
  /** Drawn as a line with round ends. */
  outline?: string;
  /** Filled. */
  area?: string;
  /** 2 when absent. */
  lineWidth?: number;
}

type IconNodes = Record<string, [string, { d: string; fill?: string; stroke?: string }][]>;

const readIcons = (kind: string): IconNodes =>
  JSON.parse(readFileSync(require.resolve(`@tabler/icons/tabler-nodes-${kind}.json`), 'utf8'));

const filledIcons = readIcons('filled');
const outlineIcons = readIcons('outline');

function readIcon(icons: IconNodes, name: string) {
  const nodes = icons[name];
  if (!nodes) throw new Error(`The icon package has no picture "${name}"`);
  return nodes.map(([, attributes]) => attributes);
}

const join = (paths: (string | undefined)[]) => paths.filter(Boolean).join('') || undefined;

export function outlined(name: string): Drawing {
  const paths = readIcon(outlineIcons, name);
  return {
    outline: join(paths.map(({ d, stroke }) => (stroke === 'none' ? '' : placePath(d)))),
    area: join(paths.map(({ d, fill }) => (fill === 'currentColor' ? placePath(d) : ''))),
  };
}

export function filled(name: string): Drawing {
  return { area: join(readIcon(filledIcons, name).map(({ d }) => placePath(d))) };
}

export function place(drawing: Drawing, placement: Placement): Drawing {
  const placeAll = (paths?: string) =>
    join((paths?.match(/M[^M]*/g) ?? []).map((path) => placePath(path, placement)));
  return { ...drawing, outline: placeAll(drawing.outline), area: placeAll(drawing.area) };
}

/** Scales a drawing around its middle. */
export const resize = (drawing: Drawing, scale: number): Drawing =>
  place(drawing, { scale, x: 12 * (1 - scale), y: 12 * (1 - scale) });

export function merge(...drawings: Drawing[]): Drawing {
  return {
    outline: join(drawings.map(({ outline }) => outline)),
    area: join(drawings.map(({ area }) => area)),
    lineWidth: drawings.find(({ lineWidth }) => lineWidth)?.lineWidth,
  };
}
