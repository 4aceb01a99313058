/*
 * Ties the route names that navigation uses to the components drawn for them.
 */
import { SearchView } from './SearchView';
import { SimpleExternalAssetListView } from './SimpleAssetListView';
import { Watchlist } from './watchlist/Watchlist';

export const screens = {
  Search: SearchView,
  SimpleExternalAssetList: SimpleExternalAssetListView,
  Watchlist,
};
