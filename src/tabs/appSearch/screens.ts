import { SimpleExternalAssetListView } from '../../markets/search/SimpleAssetListView';
import { SearchView } from './SearchView';
import { Watchlist } from './watchlist/Watchlist';

export const screens = {
  Search: SearchView,
  SimpleExternalAssetList: SimpleExternalAssetListView,
  Watchlist,
};
