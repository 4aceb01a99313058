/*
 * Selects the search's data from the Redux store and hands it to a render function, with the
 * screen's timing around it. Every prop but `children` is gathered into the query, so the selector
 * gets a new query object on each render. `useSearchViewData` gives the same data without the
 * timing.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { TimeToRender, useFreezeMetrics, useRunMarkerOnce } from '../../components/screenMetrics';
import type { AppSearchParams } from './params';
import {
  type SearchViewData,
  type SearchViewQuery,
  searchViewSelector,
} from './searchViewSelector';

export interface AppVariantProps extends SearchViewData {
  params: AppSearchParams;
}

export const useSearchViewData = (query: SearchViewQuery): SearchViewData =>
  useSelector((state: Parameters<typeof searchViewSelector>[0]) =>
    searchViewSelector(state, query),
  );

/** What both "Search" routes do for their variants: hand them their assets, and time them. */
export function SearchViewFrame({
  children,
  ...query
}: SearchViewQuery & { children: (data: SearchViewData) => ReactNode }) {
  useRunMarkerOnce('Search');
  useFreezeMetrics('Search');
  const data = useSearchViewData(query);
  return (
    <>
      {children(data)}
      <TimeToRender name="Search" />
    </>
  );
}
