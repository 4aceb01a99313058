/*
 * Maps the search feature's route names to the components that show them.
 */
import { SimpleExternalAssetListView } from '../../markets/search';
import { SearchView } from './SearchView';
import { Watchlist } from './watchlist/Watchlist';

export const screens = {
  Search: SearchView,
  SimpleExternalAssetList: SimpleExternalAssetListView,
  Watchlist,
};
