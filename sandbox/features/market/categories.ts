/*
 * Serves the coin categories with their members, best performers and pictures, and tells whether a
 * stock belongs to a sector. The categories come from seed content, while the gainers are worked
 * out on each call from the world's rates now and a day earlier.
 */
import { getAllAssetCategories } from '@frontend/zweb-internal-handlers';
import { cryptoCategories } from '../../content/seeds/cryptoCategories';
import { answer } from '../../core/answer';
import { rateOf, requireAsset } from './prices';

const DAY_MS = 86_400_000;
const MOST_GAINERS = 3;

/** The stocks and funds of each sector. */
const SECTORS: Readonly<Record<string, readonly string[]>> = {
  technology: ['ALDV', 'QTRA', 'CVNS', 'LMNO'],
  energy: ['BRKF', 'GRNB'],
  health: ['VTLS'],
  finance: ['MRDB'],
  consumer: ['HTWF'],
  transport: ['EMLN', 'FJDL'],
};

/**
 * One matching sector is enough. A name missing from the table, such as "mining", simply adds no
 * match.
 */
export const isInSector = (symbol: string, sectors: readonly string[]): boolean =>
  sectors.some((sector) => SECTORS[sector]?.includes(symbol));

const toReference = (asset: string) => ({ asset, asset_class: 'currency' });

export const categoriesAnswer = answer(getAllAssetCategories, ({ world, query, request }) => {
  const quote = requireAsset(query.display_asset ?? 'USD');
  // Gives a ratio, not a percentage: a rise from 100 to 105 is 1.05. That sorts the same way. The
  // gainers are the best of their category, so they may still have fallen.
  const changeOf = (name: string) => {
    const asset = requireAsset(name);
    return rateOf(world, asset, quote)
      .div(rateOf(world, asset, quote, world.now() - DAY_MS))
      .toNumber();
  };
  // Built from the host of the request, so the pictures load from the address the client has
  // called.
  const pictureOf = (name: string) => ({
    url: `${request.protocol}://${request.host}/content/${name}.jpg`,
  });
  return cryptoCategories.map(({ category, name, description, gradient, assets }) => ({
    category,
    assets: assets.map(toReference),
    top_gainers: assets
      .toSorted((one, other) => changeOf(other) - changeOf(one))
      .slice(0, MOST_GAINERS)
      .map(toReference),
    cms_data: {
      consumer_name: name,
      short_desc: description,
      card_image: pictureOf(category),
      cover_image: pictureOf(`${category}-wide`),
      gradient_type: gradient,
    },
  }));
});
