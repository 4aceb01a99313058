/*
 * Searches coins, stocks and bundles by symbol or name. The fixed catalogue is sorted once by
 * popularity when the module loads, and shares listed since are added on each call. A search drops
 * what does not match, sorts by kind of match and cuts the list; the sort is stable, so popularity
 * decides between equal matches.
 */
import {
  type CatalogHit,
  type CategoryFilter,
  searchAssetCatalog,
} from '@frontend/zweb-internal-handlers';
import { bundles } from '../../content/seeds/bundles';
import { answer } from '../../core/answer';
import { ASSETS, type Asset } from '../../seeds/assets';
import { BUNDLES } from '../bundles/referenceBundles';
import { newAssetsIn } from './listings';

const MAX_HITS = 50;

/**
 * Price times supply. Plain numbers are precise enough here, as the result only serves for
 * sorting.
 */
const sizeOf = ({ price, supply }: Asset) => Number(price) * supply;

/**
 * The subclass is carried along for the filters and removed from the answer.
 */
type Hit = CatalogHit & { subclass?: string };

const toHit = ({ asset, assetClass, subclass, name }: Asset): Hit => ({
  asset,
  asset_class: assetClass,
  subclass,
  name,
});

/** The most popular first: coins before stocks, and the larger before the smaller. */
const CATALOG: readonly Hit[] = [
  ...ASSETS.toSorted(
    (one, other) => one.assetClass.localeCompare(other.assetClass) || sizeOf(other) - sizeOf(one),
  ).map(toHit),
  ...BUNDLES.map(({ asset }) => ({
    asset,
    asset_class: 'bundle',
    name: bundles.find(({ symbol }) => symbol === asset)?.name ?? asset,
  })),
];

/** What a term may have meant if two neighbouring letters were typed in the wrong order. */
const unswapped = (term: string) =>
  [...term.slice(1)].map((next, at) => term.slice(0, at) + next + term[at] + term.slice(at + 2));

/** From the best kind of match to the loosest; the texts are in lower case. */
const MATCHES: readonly ((term: string, text: string) => boolean)[] = [
  (term, text) => text === term,
  (term, text) => text.startsWith(term),
  (term, text) => text.includes(term),
  (term, text) => term.length > 3 && unswapped(term).some((meant) => text.startsWith(meant)),
];

/**
 * Zero is an exact match, higher numbers are looser, and -1 means none. The better of symbol and
 * name counts. The term "btic" reaches the text "bitcoin" only at rank 3, through the swapped form
 * "bitc".
 */
const rankOf = ({ asset, name }: CatalogHit, term: string) =>
  MATCHES.findIndex((matches) => [asset, name].some((text) => matches(term, text.toLowerCase())));

/**
 * A filter without a subcategory accepts the whole class. A subcategory may be one value or a
 * list, which flat makes alike.
 */
const meets = (filter: CategoryFilter, { asset_class, subclass }: Hit) =>
  filter.category === asset_class &&
  (!('subcategory' in filter) || [filter.subcategory].flat().some((kind) => kind === subclass));

export const catalogSearchAnswer = answer(searchAssetCatalog, ({ world, body }) => {
  const { query = '', filters = [], exclude = [] } = body;
  // The texts are compared in lower case, so the term must be too. An empty term is a prefix of
  // every text, which leaves the catalogue in its own order.
  const term = query.trim().toLowerCase();
  return [...CATALOG, ...newAssetsIn(world).map(toHit)]
    .filter(
      (hit) =>
        rankOf(hit, term) >= 0 &&
        (filters.length === 0 || filters.some((filter) => meets(filter, hit))) &&
        !exclude.some(
          ({ asset, asset_class }) => asset === hit.asset && asset_class === hit.asset_class,
        ),
    )
    .toSorted((one, other) => rankOf(one, term) - rankOf(other, term))
    .slice(0, MAX_HITS)
    .map(({ asset, asset_class, name }) => ({ asset, asset_class, name }));
});
