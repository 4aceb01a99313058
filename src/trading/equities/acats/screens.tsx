/*
 * Maps each route name of the transfer feature to the component that draws it. The keys have to
 * match the names declared in the routes, both those at the root and those inside the stack.
 */
import { FeatureStack } from '../../../base/router';
import { EquitiesAcatsAccount } from './EquitiesAcatsAccount';
import { EquitiesAcatsEnterBroker } from './EquitiesAcatsEnterBroker';
import { EquitiesAcatsReview } from './EquitiesAcatsReview';
import { EquitiesAcatsSelectAssets } from './EquitiesAcatsSelectAssets';
import { EquitiesAcatsSelectBroker } from './EquitiesAcatsSelectBroker';
import { EquitiesAcatsShares } from './EquitiesAcatsShares';
import {
  EquitiesAcatsAccountNamePanel,
  EquitiesAcatsComplete,
  EquitiesAcatsTransferUnderReviewPanel,
  EquitiesTransfer,
} from './panels';

export const screens = {
  // The stack has no component of its own: FeatureStack draws it by name and starts at the choice
  // of a broker.
  EquitiesAcatsStack: () => (
    <FeatureStack initialRouteName="EquitiesAcatsSelectBroker" name="EquitiesAcatsStack" />
  ),
  EquitiesAcatsAccount,
  EquitiesAcatsAccountNamePanel,
  EquitiesAcatsComplete,
  EquitiesAcatsEnterBroker,
  EquitiesAcatsReview,
  EquitiesAcatsSelectAssets,
  EquitiesAcatsSelectBroker,
  EquitiesAcatsShares,
  EquitiesAcatsTransferUnderReviewPanel,
  EquitiesTransfer,
};
