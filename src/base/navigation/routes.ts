import type { NavigatorScreenParams } from '@react-navigation/native';
import type * as features from '../../features';
import type { Route } from '../registry';

/** The keys of all members of a union. */
export type KeysOf<Union> = Union extends unknown ? keyof Union & string : never;

/** What the members of a union that have the key hold under it. */
export type ValuesAt<Union, Key> = Union extends unknown
  ? Key extends keyof Union
    ? Union[Key]
    : never
  : never;

export type DeclaredParams<Declared> = Declared extends Route<infer Params> ? Params : never;

/** The `routes` of each feature. Its `feature` leads to its screens, which need these types. */
type Tables = ValuesAt<(typeof features)[keyof typeof features], 'routes'>;

export type NavigatorName = KeysOf<Tables> | 'root';

/** A stack is opened with parameters of its own, or at one of its routes. */
type StackParams<Own, Name> =
  | Own
  | (NavigatorScreenParams<ParamListOf<Name>> &
      ([Own] extends [undefined] ? unknown : Partial<NonNullable<Own>>));

type ParamsOf<Declared, Name> = Declared extends { kind: 'stack' }
  ? StackParams<DeclaredParams<Declared>, Name>
  : DeclaredParams<Declared>;

/** The routes that features declare in a navigator, with their parameters. */
export type ParamListOf<Navigator> = {
  [Name in KeysOf<ValuesAt<Tables, Navigator>>]: ParamsOf<
    ValuesAt<ValuesAt<Tables, Navigator>, Name>,
    Name
  >;
};

export type HomeTabsParamList = ParamListOf<'HomeTabs'>;

type ShellRoutes = { HomeTabs: NavigatorScreenParams<HomeTabsParamList> | undefined };

/** What can be opened from anywhere. */
export type RootParamList = ShellRoutes & ParamListOf<'root'>;

/** What can be opened from within the stacks named: their routes come before the root's. */
export type StackParamList<Stack extends NavigatorName> = ParamListOf<Stack> &
  Omit<RootParamList, keyof ParamListOf<Stack>>;

/** Every route, wherever it stands. */
export type AppParamList = ShellRoutes & ParamListOf<NavigatorName>;

export type RouteName = keyof AppParamList;

/** The parameters as arguments, which may be left out where the route needs none. */
export type ParamsArgument<Name extends RouteName> = undefined extends AppParamList[Name]
  ? [params?: AppParamList[Name]]
  : [params: AppParamList[Name]];

type None<Names extends never> = Names;

/** An error here names a navigator that a feature adds routes to, and that none declares. */
export type UnknownNavigators = None<Exclude<NavigatorName, RouteName | 'root'>>;

type Root = RootParamList;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Root {}
  }
}
