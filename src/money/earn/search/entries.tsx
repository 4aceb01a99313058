/*
 * Binds the search screen to its two types, each with the root navigation.
 */
import { useRootNavigation } from '../../../base/navigation';
import { Earn } from './Earn';

export const AllocateToEarnView = () => <Earn navigation={useRootNavigation()} type="allocate" />;

export const BuyAndEarnView = () => <Earn navigation={useRootNavigation()} type="buy-and-earn" />;
