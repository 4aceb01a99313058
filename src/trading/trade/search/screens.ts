/*
 * Binds the route name Search to the view that renders it.
 */
import { SearchView } from './SearchView';

export const screens = { Search: SearchView };
