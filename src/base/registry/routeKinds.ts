import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

export interface RouteOptions {
  /**
   * Of a root route. One for the `customer`, as most are, leaves the stack however the session
   * ends. One for a `visitor` outlasts the sign-in, but its address leads no customer to it.
   */
  access?: 'customer' | 'everybody' | 'visitor';
  /**
   * The route exists only while this holds of the store's state, which follows the flags too, or while
   * the customer is on such a route of its feature.
   */
  when?: (state: never) => boolean;
  /** Where a browser can come back to it. "/account/preferences" stands on top of "/account". */
  address?: `/${string}`;
  /** Over those that the kind of route comes with. */
  options?: NativeStackNavigationOptions;
  /** Of a tab: its place in the bar, the lowest first. */
  order?: number;
}

type RouteKind = 'screen' | 'modal' | 'sheet' | 'stack' | 'tab';

interface LinkOption<Params> {
  /**
   * The words of the link that leads to it with these parameters: a browser can then come back to
   * it, too. All other parameters stay out of addresses.
   */
  link?: (params: Params) => string[] | undefined;
}

export interface Route<Params = unknown, Kind = RouteKind> extends RouteOptions, LinkOption<never> {
  kind: Kind;
  /** Never there: it carries the type. */
  params?: [Params];
}

/** By navigator ("root", "HomeTabs" or the name of a stack), then by name. */
export type RouteTable = Record<string, Record<string, Route>>;

type Undated<Value> = Value extends Date ? string : Value;
type PlainField<Value> = Value extends Date
  ? string
  : { [Key in keyof Value]: Undated<Value[Key]> };

/** Parameters are plain data. An error here means that one is a `Date`: take its ISO text. */
type PlainParams<Params> = { [Key in keyof Params]: PlainField<Params[Key]> };

const routeOf =
  <Kind extends RouteKind>(kind: Kind) =>
  <Params extends PlainParams<Params> | undefined = undefined>(
    options?: RouteOptions & LinkOption<Params>,
  ): Route<Params, Kind> => ({
    ...options,
    kind,
  });

/** Slides in from the side. */
export const screen = routeOf('screen');
/** A whole screen that comes up from below. */
export const modal = routeOf('modal');
/** Stands over the screen before it. Its component draws a `BottomSheet` with `isScreensPanel`. */
export const sheet = routeOf('sheet');
/** Holds the routes that any feature declares under its name. Its component draws a `FeatureStack`. */
export const stack = routeOf('stack');
export const tab = routeOf('tab');

/** For a table of sheets that take no parameters. */
export const sheets = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, sheet()])) as Record<
    Name,
    Route<undefined, 'sheet'>
  >;
