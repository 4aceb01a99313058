import { FiatFundingLinkedAccountsListView } from './FiatFundingLinkedAccountsListView';

export const screens = { FiatFundingLinkedAccountsList: FiatFundingLinkedAccountsListView };
