import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { InfoSheet, type InfoSheetProps } from './InfoSheet';

/** Called with the route's parameters as its sheet renders, so that its texts are current. */
type InfoSheetRow = (params: never) => InfoSheetProps;

/** Names the row's parameters, so that they are checked against those of its route. */
type ScreenOf<Row> = (props: {
  route?: { params?: Row extends (params: infer Params) => unknown ? Params : never };
}) => ReactNode;

function toScreen(name: string, row: InfoSheetRow) {
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each row, as a table loads
  return function InfoSheetRoute() {
    return <InfoSheet testID={name} {...row(useRoute().params as never)} />;
  };
}

/** A screen for each row of a table of sheets, to be spread into a feature's `screens`. */
export const infoSheets = <Rows extends Record<string, InfoSheetRow>>(rows: Rows) =>
  Object.fromEntries(
    Object.entries<InfoSheetRow>(rows).map(([name, row]) => [name, toScreen(name, row)]),
  ) as unknown as { [Name in keyof Rows]: ScreenOf<Rows[Name]> };
