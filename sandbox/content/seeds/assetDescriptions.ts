import { paragraph } from './richText';

const UK_NOTICE =
  '{% if countryCode == "GB" %} Don\'t invest unless you\'re prepared to lose all the money you invest.{% endif %}';

const describe = (shortcode: string, ...paragraphs: string[]) => ({
  field_crypto_shortcode: shortcode,
  description: paragraphs.map((text, index) =>
    paragraph(index === paragraphs.length - 1 ? text + UK_NOTICE : `${text} `),
  ),
  _fallback_description: false,
});

export const assetDescriptions = [
  describe(
    'BTC',
    'Bitcoin is money that no bank or state issues. A network of computers keeps one shared record of who owns what, and anyone can check it.',
    'There will never be more than 21 million coins, which is why many people hold it as a store of value.',
  ),
  describe(
    'ETH',
    'Ethereum is a network that runs programs as well as payments. Loans, exchanges and games live on it, and each of their steps is paid for in ether.',
    'Holders can stake their ether to help secure the network and receive rewards for it.',
  ),
  describe(
    'SOL',
    'Solana is built for speed: it settles thousands of transactions a second for a fraction of a cent each.',
    'SOL pays for those transactions and can be staked.',
  ),
  describe(
    'XRP',
    'XRP moves value between currencies in seconds. Payment companies use it as a bridge, so that they need not hold money in every country.',
  ),
  describe(
    'ADA',
    'Cardano grows by peer-reviewed research. Its coin, ADA, pays for transactions, is staked without a lock-up and votes on what is built next.',
  ),
  describe(
    'LINK',
    'Chainlink brings facts from outside, such as prices and weather, to programs on a blockchain. Those who deliver the facts are paid in LINK.',
  ),
  describe(
    'USDC',
    'USD Coin follows the US dollar: one coin can be exchanged for one dollar, held in cash and short-term government bonds.',
  ),
  {
    ...describe('DOGE', 'Dogecoin began as a joke and kept its friendly crowd.'),
    _fallback_description: true,
  },
];
