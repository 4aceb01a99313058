import { namedRecordOf, recordOf } from './recordOf';
import type { ShapeThemeName } from './themes';

/** Lengths are written as "12px"; `readPoints` gives the number. */
type Length = `${number}px`;
const px = (points: number): Length => `${points}px`;

/**
 * Turns a table with one row a size into tokens named "size/measure":
 * `{ sm: [4, 8] }` with the measures `['gap', 'horizontal']` gives "sm/gap" and "sm/horizontal".
 */
function measures<Size extends string, Measure extends string>(
  names: readonly Measure[],
  rows: Record<Size, readonly number[]>,
): Record<`${Size}/${Measure}`, Length> {
  const sizes = Object.keys(rows) as Size[];
  return Object.fromEntries(
    sizes.flatMap((size) =>
      names.map((name, index) => [`${size}/${name}`, px(rows[size][index] ?? 0)]),
    ),
  ) as Record<`${Size}/${Measure}`, Length>;
}

const lengths = <Name extends string>(points: Record<Name, number>) =>
  recordOf(Object.keys(points) as Name[], (name) => px(points[name]));

const tabSizes = { sm: [4, 14, 12, 8], md: [6, 16, 16, 10], lg: [8, 20, 20, 12] };

/** A stacked notification has its buttons under the text, a non-stacked one beside it. */
const notificationLengths = <Layout extends 'stacked' | 'non-stacked'>(layout: Layout) => {
  const named = <Name extends string>(points: Record<Name, number>) =>
    namedRecordOf(
      Object.keys(points) as Name[],
      (name) => `${layout}/${name}` as const,
      (name) => px(points[name]),
    );
  return named({
    'horizontal-sm': 12,
    'horizontal-md': 16,
    'horizontal-lg': 20,
    'vertical-sm': 8,
    'vertical-md': 12,
    'vertical-lg': 16,
    'gap-horizontal-sm': 8,
    'gap-horizontal-md': 12,
    'gap-horizontal-lg': 12,
    'gap-vertical': 2,
    'gap-buttons': 8,
  });
};

export const spacingTokens = {
  container: lengths({ none: 0, sm: 12, md: 16, lg: 24 }),
  divider: lengths({ DEFAULT: 12 }),
  badge: measures(['gap', 'icon-size', 'horizontal', 'vertical'], {
    sm: [2, 12, 6, 2],
    md: [4, 14, 8, 4],
    lg: [4, 16, 10, 6],
  }),
  button: measures(['gap', 'icon-size', 'horizontal', 'vertical'], {
    xxs: [4, 14, 10, 6],
    xs: [4, 14, 12, 8],
    sm: [6, 16, 14, 8],
    md: [6, 16, 16, 10],
    lg: [8, 20, 20, 12],
    xl: [8, 20, 24, 14],
    xxl: [8, 20, 24, 16],
  }),
  'dropdown-button': {
    ...measures(['gap', 'icon-size', 'horizontal', 'vertical'], {
      xxs: [4, 14, 10, 6],
      xs: [4, 14, 12, 8],
      sm: [6, 16, 12, 8],
      md: [6, 20, 16, 10],
      lg: [8, 20, 16, 12],
      xl: [8, 20, 16, 14],
      xxl: [8, 24, 16, 16],
    }),
    ...lengths({
      'emphasis:none/gap': 4,
      'emphasis:none/horizontal': 0,
      'emphasis:none/vertical': 4,
      'emphasis:none/sm-icon-size': 16,
      'emphasis:none/md-icon-size': 16,
      'emphasis:none/lg-icon-size': 20,
    }),
  },
  pill: measures(['horizontal', 'vertical', 'icon-gap'], {
    sm: [6, 2, 2],
    md: [8, 4, 4],
    lg: [12, 6, 4],
  }),
  'icon-circle': measures(['icon-size', 'vertical'], {
    xxs: [12, 4],
    xs: [14, 5],
    sm: [16, 8],
    md: [20, 10],
    lg: [24, 12],
    xl: [32, 16],
    xxl: [48, 24],
  }),
  accordion: measures(['icon-gap', 'icon-size', 'padding'], {
    sm: [8, 16, 12],
    md: [12, 20, 16],
    lg: [12, 24, 20],
  }),
  checkbox: measures(['gap', 'icon-size'], { sm: [8, 16], md: [12, 20], lg: [12, 24] }),
  tabs: measures(['icon-gap', 'icon-size', 'horizontal', 'vertical'], {
    'on-container/sm': tabSizes.sm,
    'on-container/md': tabSizes.md,
    'on-container/lg': tabSizes.lg,
    'on-background/sm': tabSizes.sm,
    'on-background/md': tabSizes.md,
    'on-background/lg': tabSizes.lg,
  }),
  notification: {
    ...notificationLengths('stacked'),
    ...notificationLengths('non-stacked'),
    ...lengths({ 'stacked/padding-top-buttons': 12 }),
  },
  'segmented-control': measures(['gap', 'horizontal', 'vertical', 'iconsize'], {
    sm: [4, 12, 6, 14],
    md: [4, 16, 8, 16],
    lg: [8, 20, 10, 20],
  }),
};

const controlRadii = { xxs: 14, xs: 16, sm: 18, md: 20, lg: 24, xl: 26, xxl: 28 };

export const shapeTokens = {
  container: lengths({ default: 20 }),
  card: lengths({ default: 20, grouped: 4 }),
  notification: lengths({ 'sm/radius': 12, 'md/radius': 16, 'lg/radius': 20 }),
  pill: lengths({ sm: 10, md: 12, lg: 14 }),
  badge: lengths({ sm: 8, md: 12, lg: 14 }),
  button: lengths(controlRadii),
  tabs: lengths({ sm: 16, md: 20, lg: 24 }),
  checkbox: lengths({ sm: 4, lg: 6 }),
  'icon-circle': lengths({ DEFAULT: 9999 }),
  'segmented-control': lengths({ 'container/sm': 16, 'container/md': 18, 'container/lg': 20 }),
};

/** The corner of the Pro look, which is read by name and not through the current shape theme. */
export const proContainerShape = lengths({ default: 12 });

const CORNER_SHARES: Partial<Record<ShapeThemeName, number>> = {
  'full-rounded': 1,
  pro: 0.4,
  'trade-fe': 1,
};

/** The corners of field-like buttons, the one shape that follows the shape theme. */
export function dropdownShape(theme: ShapeThemeName) {
  const share = CORNER_SHARES[theme] ?? 0.6;
  return recordOf(Object.keys(controlRadii) as (keyof typeof controlRadii)[], (size) =>
    px(Math.round(controlRadii[size] * share)),
  );
}
