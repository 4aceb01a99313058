/*
 * Supplies the descriptions of assets as rich-text paragraphs, found by shortcode. Every entry
 * goes through describe, which turns plain texts into paragraphs and adds the notice for British
 * readers to the last one. The notice is a template condition that travels as text: nothing here
 * evaluates it, so whoever renders a description has to supply the country code.
 */
import { paragraph } from './richText';

/**
 * The space before the sentence stands inside the condition, so a reader with another country code
 * gets neither the warning nor a stray blank at the end. The comparison is with GB in capitals.
 */
const UK_NOTICE =
  '{% if countryCode == "GB" %} Don\'t invest unless you\'re prepared to lose all the money you invest.{% endif %}';

/**
 * Only the last paragraph takes the notice, so it appears once however many texts there are; the
 * others get a trailing space instead. BTC has two texts: index 0 gets the space, and index 1
 * equals 2 - 1 and gets the notice. XRP has one text, whose index 0 is already the last. Without
 * any text the description would be an empty list, and the notice would be missing too.
 */
const describe = (shortcode: string, ...paragraphs: string[]) => ({
  field_crypto_shortcode: shortcode,
  description: paragraphs.map((text, index) =>
    paragraph(index === paragraphs.length - 1 ? text + UK_NOTICE : `${text} `),
  ),
  _fallback_description: false,
});

/**
 * An asset written here without describe would go out without the notice. In the DOGE and USDG
 * entries the flag has to follow the spread, because the later property wins over the false that
 * describe sets.
 */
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
  describe(
    'AVAX',
    'Avalanche lets anyone start a blockchain of their own beside the main one. Its coin secures them all and pays their fees.',
  ),
  describe(
    'DOT',
    'Polkadot links many blockchains, so that they can share their security and pass messages to each other.',
  ),
  describe(
    'TRX',
    'TRON moves a large part of the world’s dollar coins, since its transfers are quick and nearly free.',
  ),
  describe(
    'LTC',
    'Litecoin is one of the oldest coins after bitcoin, from which it took its code. Its payments are confirmed four times as often.',
  ),
  describe(
    'BCH',
    'Bitcoin Cash parted from bitcoin in 2017. Its larger blocks hold more payments, which keeps their fees low.',
  ),
  describe(
    'NEAR',
    'NEAR is a network for programs that splits its work among many computers, and that people can use with a readable name.',
  ),
  describe(
    'UNI',
    'Uniswap is an exchange without a company in the middle: a program swaps one coin for another. Holders of UNI vote on its rules.',
  ),
  describe(
    'ATOM',
    'Cosmos is a family of blockchains that can send assets to each other. ATOM secures the hub between them.',
  ),
  describe(
    'XLM',
    'Stellar sends money across borders in seconds, in whichever currency the receiver wants.',
  ),
  describe(
    'AAVE',
    'Aave is a program that lends coins against collateral. Whoever holds AAVE votes on its terms.',
  ),
  describe(
    'ALGO',
    'Algorand settles a payment for good within a few seconds, and chooses by lot who confirms it.',
  ),
  describe(
    'FIL',
    'Filecoin is a market for storage: those who have room on their disks rent it out and are paid in FIL.',
  ),
  describe(
    'TIA',
    'Celestia keeps the data of other blockchains, so that each of them only has to run its own programs.',
  ),
  describe(
    'USDT',
    'Tether follows the US dollar and is the most traded coin of all. Its issuer holds bonds, cash and other assets against it.',
  ),
  describe('EURC', 'Euro Coin follows the euro: one coin can be exchanged for one euro.'),
  {
    ...describe('DOGE', 'Dogecoin began as a joke and kept its friendly crowd.'),
    _fallback_description: true,
  },
  {
    ...describe('USDG', 'Global Dollar is a dollar coin.'),
    _fallback_description: true,
  },
];
