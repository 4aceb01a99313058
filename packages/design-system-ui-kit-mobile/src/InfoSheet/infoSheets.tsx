import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { InfoSheet, type InfoSheetProps } from './InfoSheet';

/** Called with the route's parameters as its sheet renders, so that its texts are current. */
type InfoSheetRow = (params: never) => InfoSheetProps;

function toScreen(name: string, row: InfoSheetRow) {
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each row, as a table loads
  return function InfoSheetRoute() {
    return <InfoSheet testID={name} {...row(useRoute().params as never)} />;
  };
}

/** A screen for each row of a table of sheets, to be spread into a feature's `screens`. */
export const infoSheets = <Name extends string>(rows: Record<Name, InfoSheetRow>) =>
  Object.fromEntries(
    Object.entries<InfoSheetRow>(rows).map(([name, row]) => [name, toScreen(name, row)]),
  ) as Record<Name, () => ReactNode>;
