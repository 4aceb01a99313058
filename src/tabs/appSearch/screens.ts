import { SimpleExternalAssetListView } from '../../markets/search/SimpleAssetListView';
import { Watchlist } from '../../markets/search/watchlist/Watchlist';
import { SearchView } from './SearchView';

export const screens = {
  Search: SearchView,
  SimpleExternalAssetList: SimpleExternalAssetListView,
  Watchlist,
};
