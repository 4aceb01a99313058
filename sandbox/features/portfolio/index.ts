import { defineFeature } from '../../core/feature';
import type { World } from '../../core/world';
import { NEWCOMERS } from '../../seeds/assets';
import { requireCustomer } from '../../seeds/customers';
import { listNow } from '../market/listings';
import { readAmount, readAsset } from '../trade/orders';
import { portfolioAnswers } from './answers';
import { balanceClaims } from './claims';
import { addEntry } from './ledger';

interface Gift {
  asset: string;
  class?: string;
  amount: string;
  /** When it came, at the price of that day. */
  daysAgo?: number;
}

export const portfolio = defineFeature({
  answers: portfolioAnswers,
  claims: balanceClaims,
  controls: {
    /** As deposits, and of anything: also of a share that has the code of a coin. */
    giveHoldings(world: World, { email, holdings }: { email: string; holdings: Gift[] }) {
      const customer = requireCustomer(world, email);
      for (const { amount, daysAgo = 0, ...reference } of holdings) {
        const asset = readAsset(reference);
        if (NEWCOMERS.includes(asset)) listNow(world, asset);
        addEntry(world, customer, {
          type: 'deposit',
          status: 'successful',
          time: world.now() - Math.round(daysAgo * 86_400_000),
          receive: { asset, amount: readAmount(amount, asset.decimals) },
        });
      }
    },
  },
});
