/*
 * Works out the bundles as one reader gets them: without the assets on the reader's blacklist, and
 * marked as pending during an upgrade. bundleFor picks one of these, and buyableBundleFor also
 * takes out the coins that are leaving the list. What is shown and what is bought can therefore
 * differ.
 */
import type { ReferenceBundle } from '@frontend/zweb-internal-handlers';
import type { Call } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { type Customer, findCustomer } from '../../seeds/customers';
import { isLeavingTheList } from '../assetFacts/delistings';
import { readAsset } from '../trade/orders';
import { blacklistOf } from './blacklist';
import { BUNDLES, withoutAssets } from './referenceBundles';
import { isIn } from './situations';

interface Reader extends Pick<Call, 'world'> {
  /** Missing for a visitor. */
  customer?: Customer;
}

export const readerOf = ({ world, session }: Pick<Call, 'world' | 'session'>): Reader => ({
  world,
  customer: findCustomer(world, session?.accountId),
});

/** The bundles as one customer gets them. */
export function bundlesFor({ world, customer }: Reader): ReferenceBundle[] {
  // Falsy for a visitor, and spreading it below then adds nothing, so the bundle keeps its own
  // status.
  const isUpgrading = customer && isIn({ world, customer }, 'bundlesUpgrading');
  return BUNDLES.map((bundle) => ({
    ...withoutAssets(bundle, blacklistOf(world, customer?.accountId)),
    ...(isUpgrading && { status: 'upgrade_pending' }),
  }));
}

export function bundleFor(reader: Reader, symbol: string | undefined): ReferenceBundle {
  const bundle = bundlesFor(reader).find(({ asset }) => asset === symbol);
  if (!bundle) throw new Refusal('Unknown bundle', { status: 404 });
  return bundle;
}

/** What is bought of it now: a coin that is taken off the list leaves its share to the others. */
export function buyableBundleFor(reader: Reader, symbol: string | undefined): ReferenceBundle {
  const bundle = bundleFor(reader, symbol);
  // Covers coins that can only be sold as well as delisted ones. With TRX leaving, nine of the ten
  // parts of TOP10 are bought, though bundleFor still shows ten.
  const leaving = bundle.allocations
    .map(({ asset }) => readAsset(asset))
    .filter((asset) => isLeavingTheList(reader.world, asset));
  return withoutAssets(
    bundle,
    leaving.map(({ asset }) => asset),
  );
}
