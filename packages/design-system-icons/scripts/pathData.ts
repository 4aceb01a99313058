/** Numbers that each path command takes; an arc's fourth and fifth number are one-digit flags. */
const ARGUMENT_COUNT: Record<string, number> = {
  m: 2,
  l: 2,
  t: 2,
  h: 1,
  v: 1,
  s: 4,
  q: 4,
  c: 6,
  a: 7,
  z: 0,
};

/**
 * One command with one set of its numbers; z has an empty list.
 */
interface Segment {
  command: string;
  values: number[];
}

/**
 * The scale is applied first, so x and y count in units of the finished path.
 */
export interface Placement {
  scale: number;
  x: number;
  y: number;
}

/**
 * Splits the text at its letters and gives each full set of numbers its own segment: "l1 2 3 4"
 * becomes two l segments, 1 2 and 3 4.
 */
function parsePath(path: string): Segment[] {
  const segments: Segment[] = [];
  for (const [, command = '', text = ''] of path.matchAll(/([a-zA-Z])([^a-zA-Z]*)/g)) {
    const count = ARGUMENT_COUNT[command.toLowerCase()] ?? 0;
    const numbers = readNumbers(text, command.toLowerCase() === 'a');
    // A command without numbers would never enter the loop below, so it is added here.
    if (count === 0) segments.push({ command, values: [] });
    for (let start = 0; count > 0 && start < numbers.length; start += count) {
      // A repeated "move" draws lines.
      const repeated = start === 0 ? command : command.replace('m', 'l').replace('M', 'L');
      segments.push({ command: repeated, values: numbers.slice(start, start + count) });
    }
  }
  return segments;
}

/**
 * Reads numbers from the front until something else or the end is met. No separator is needed:
 * "1.5.5-2" gives 1.5, .5 and -2.
 */
function readNumbers(text: string, isArc: boolean): number[] {
  const numbers: number[] = [];
  let rest = text;
  while (true) {
    rest = rest.replace(/^[\s,]+/, '');
    // Arc flags may stand together without spaces, so each is read as one digit: "3 3 0 106 0"
    // gives 3 3 0 1 0 6 0.
    const isFlag = isArc && [3, 4].includes(numbers.length % 7);
    const [match] = rest.match(isFlag ? /^[01]/ : /^[-+]?(\d+\.?\d*|\.\d+)(e[-+]?\d+)?/) ?? [];
    if (match === undefined) return numbers;
    numbers.push(Number(match));
    rest = rest.slice(match.length);
  }
}

/**
 * An upper-case command holds positions, which are scaled and moved; a lower-case one holds
 * distances, which are only scaled. With scale 2 and x 1, "M3 4" becomes 7 8 but "m3 4" becomes 6
 * 8.
 */
function placeSegment({ command, values }: Segment, { scale, x, y }: Placement): Segment {
  const name = command.toLowerCase();
  const isAbsolute = command !== name;
  const offset = (isVertical: boolean) => (isAbsolute ? (isVertical ? y : x) : 0);
  const placed = values.map((value, index) => {
    // Of an arc's first five numbers only the two radii are lengths; the rotation and the flags
    // must stay as they are.
    if (name === 'a' && index < 5) return index < 2 ? value * scale : value;
    const isVertical =
      name === 'v' || (name !== 'h' && (name === 'a' ? index - 5 : index) % 2 === 1);
    return value * scale + offset(isVertical);
  });
  return { command, values: placed };
}

/**
 * Keeps two decimals and drops a leading zero: -0.456 becomes -.46.
 */
function writeNumber(value: number): string {
  return String(Math.round(value * 100) / 100).replace(/^(-?)0\./, '$1.');
}

function writeSegments(segments: Segment[]): string {
  let text = '';
  let previous = '';
  for (const { command, values } of segments) {
    const numbers = values.map(writeNumber).join(' ').replaceAll(' -', '-');
    // A repeated letter can be left out, except after a move, where further pairs would be read as
    // lines, and for z, which has no numbers to stand for it.
    const isRepeated = command === previous && !'mMzZ'.includes(command);
    text += isRepeated ? (numbers.startsWith('-') ? numbers : ` ${numbers}`) : command + numbers;
    previous = command;
  }
  return text;
}

/** Scales and moves a path, and writes it as shortly as the format allows. */
export function placePath(path: string, placement: Placement = { scale: 1, x: 0, y: 0 }): string {
  const [first, ...rest] = parsePath(path);
  // Text without a command letter gives no segments, and so an empty path.
  if (!first) return '';
  // A relative first "move" counts from the origin, so it must move with the picture.
  const start = { ...first, command: 'M' };
  return writeSegments([start, ...rest].map((segment) => placeSegment(segment, placement)));
}
