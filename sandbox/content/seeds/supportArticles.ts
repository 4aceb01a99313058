/*
 * Derives the help centre's data from one private list, `articles`, so that each text is written
 * once. From it come a flat index with one entry for each article, and a set of structured
 * documents with one for each id an article is known by. One more document introduces the `money`
 * subject and links to its articles; `supportTopics` points to it through `content_key`, which
 * must stay equal to that document's `key`. Everything is computed while the module loads, so the
 * list and `documentOf` have to stand above the exports that read them.
 */
import { richText } from './richText';

/** The help centre's subjects, in the order in which the app shows them. */
export const supportTopics = [
  {
    slug: 'money',
    title: 'Deposits and withdrawals',
    icon: 'Wallet',
    content_key: 'mobile-support-funding',
  },
  { slug: 'trading', title: 'Buying and selling', icon: 'CandleChart' },
  { slug: 'security', title: 'Security and sign-in', icon: 'Shield' },
  { slug: 'account', title: 'Your account and identity', icon: 'UserCircle' },
  { slug: 'earn', title: 'Earn, borrow and rewards', icon: 'Coins' },
  { slug: 'taxes', title: 'Taxes and documents', icon: 'FileChart' },
];

/**
 * The source record behind both exports. The tuple type of `ids` demands at least one id, so the
 * code that destructures the first never meets an empty list. That first id becomes the `slug` in
 * `supportArticles` and the target of the link in the funding document, while every id becomes the
 * `key` of a document. Moving another id to the front therefore changes slug and link but leaves
 * the set of document keys as it was. Ids must be unique across all articles, and differ from the
 * funding document's key; nothing here checks for duplicates.
 */
interface Article {
  /** The app and the maker's sites know some articles by several ids; the first is its own. */
  ids: [string, ...string[]];
  /**
   * Has to equal a `slug` in `supportTopics`. The type is a plain string, so a misspelt subject
   * compiles and is copied unchanged into `supportArticles`, where it matches no subject. The
   * value `money` has a second role: the funding document picks its links by comparing with that
   * literal. Renaming the subject means changing the topic list, the articles and both filters
   * together. If only the filters were missed, both link lists would come out as an empty string,
   * and `richText` would turn each into one empty paragraph below its heading.
   */
  topic: string;
  /**
   * Appears in the index, as a document's `name`, and as the first part of its structure, where
   * `richText` gives it the key `title` and the style `title`. The body should therefore not
   * repeat it. For articles on `money` it is also the label of a link in the funding document.
   * `paragraph` recognises a label only up to the first closing square bracket, which the address
   * in round brackets must follow directly. A title with a closing square bracket in it would
   * break that pattern and leave the line as unlinked text.
   */
  title: string;
  /** The short answer, which the search shows by itself. */
  summary: string;
  /**
   * Each line becomes one paragraph, and marks count only at its very start, so lines in the
   * template must not be indented. A line break right after the opening backtick, or before the
   * closing one, would add an empty paragraph. A "## " line closes the current group of blocks,
   * and the next line opens a new one. The article on crypto deposits gives four parts: `title`,
   * `part1` with one paragraph, `part2` with the subtitle, and `part3` with one paragraph and
   * three bullets. For numbered items only the kind is kept, not the digit.
   */
  body: string;
  /**
   * May be left out, which counts as not popular: `supportArticles` turns the missing value into
   * `false`, and the funding document tests it with `!`. For articles on `money` the flag also
   * chooses the heading. Popular ones are linked under "Something has not arrived", the rest under
   * "Choosing a way", so each appears exactly once. With the present list that makes three links
   * above and nine below. Setting the flag on a general article about payments would thus move it
   * under the first heading, even if it is not about missing money.
   */
  isPopular?: boolean;
}

/**
 * The order here is kept throughout: in the index, in the documents and within both link lists of
 * the funding document. Moving an entry therefore moves it wherever it is shown in list order. The
 * annotation matters too, because without it the compiler would infer `ids` as an ordinary string
 * array and lose the promise of a first element. `summary` goes to the index alone and `body` to
 * the documents alone, so a fact stated in both, such as the two working days of a bank transfer
 * in the first entry, must be changed in both.
 */
const articles: Article[] = [
  {
    ids: ['mobile-support-content-sdk-poc', 'late-deposits', 'bank-deposits'],
    topic: 'money',
    title: 'Where is my deposit?',
    summary: 'A bank transfer arrives within two working days, a card payment within minutes.',
    isPopular: true,
    body: `A bank transfer takes up to two working days, a card payment a few minutes. Transfers that leave your bank on a Friday evening often arrive on Tuesday.
1. Check that the name on the bank account is yours. Money from anybody else goes back.
2. Check that you gave the reference that the app showed you.
3. Look under Portfolio, Transactions: a deposit that has reached us is listed there, even while it is being checked.
Still waiting after three working days? Send us the bank’s confirmation of the transfer, and we look for it.`,
  },
  {
    ids: ['depositing-crypto', 'what-is-a-blockchain-transaction-id'],
    topic: 'money',
    title: 'My crypto deposit has not arrived',
    summary:
      'It is credited once its network has confirmed it; the transaction’s id shows how far it is.',
    isPopular: true,
    body: `We credit a crypto deposit once its network has confirmed it often enough. For Bitcoin that takes about half an hour, for most other networks a few minutes.
## Follow it by its id
The wallet that sent the money shows a transaction id, a long row of letters and digits. Look it up in a block explorer of the same network.
- No confirmations yet: the network is busy, and nothing needs to be done.
- Confirmed, but not in the app: write to us and add the id.
- Sent on another network than the address belongs to: write to us before you try anything else. Often the money can be recovered, but not always.`,
  },
  {
    ids: ['withdrawing-crypto', 'crypto-withdrawals'],
    topic: 'money',
    title: 'How long does a withdrawal take?',
    summary: 'Crypto leaves within minutes, money to a bank arrives on the next working day.',
    isPopular: true,
    body: `Crypto leaves within minutes. Money to your bank arrives on the next working day, and within seconds where the bank takes instant payments.
A withdrawal can wait longer when
- you have changed your password or your second factor in the last days,
- the money was deposited by card or by direct debit, and could still be called back,
- the address is new and has not been confirmed.
The app shows the reason on the withdrawal itself. A crypto withdrawal that has left can’t be called back by anybody.`,
  },
  {
    ids: ['linked-banks', 'easy-bank-transfer'],
    topic: 'money',
    title: 'Linking your bank',
    summary: 'You sign in at your bank once; the app never sees your bank’s password.',
    body: `When you link a bank, its own page asks you to sign in. We learn the account’s number and its holder, and never your password.
Only accounts in your own name can be linked. To remove one, open Account, Payment methods, and choose the bank.`,
  },
  {
    ids: ['card-deposits', 'wallet-pay', 'paypal'],
    topic: 'money',
    title: 'Paying by card or wallet',
    summary:
      'Card payments arrive at once, cost a fee that you see first, and can be declined by your bank.',
    body: `Cards, Apple Pay, Google Pay and PayPal arrive at once. The fee stands on the review screen before you pay.
If a payment is declined, it was your bank that refused it, in most cases because payments to exchanges are switched off. Your bank can allow them, or you pay by bank transfer.`,
  },
  {
    ids: ['openpayd-transfers', 'banking-circle-transfers'],
    topic: 'money',
    title: 'Bank details of your own',
    summary: 'The account is kept for you by a partner bank, and takes transfers in your own name.',
    body: `The bank details in the app belong to an account that a partner bank keeps for you. That is why your bank may name the partner as the recipient’s bank.
- Send money from an account in your own name. Anything else goes back.
- If the app shows a reference, give it. Details that are yours alone need none.
- SEPA transfers are in euros, Faster Payments in pounds. Other kinds of transfer may be refused, or cost a fee at your bank.`,
  },
  {
    ids: ['bank-withdrawals', 'instant-withdrawals', 'cash-pickup'],
    topic: 'money',
    title: 'Getting your money out',
    summary: 'It goes to a bank account in your own name, or where offered to a counter for cash.',
    body: `Choose where the money goes, enter the amount, and check the fee before you confirm.
- A bank transfer arrives on the next working day.
- An instant transfer arrives within minutes, if your bank takes part. It costs more.
- Cash is ready at the counter within an hour. Take the reference and an identity document with you.`,
  },
  {
    ids: ['ideal', 'blik', 'interac', 'bill-pay'],
    topic: 'money',
    title: 'Paying through your bank’s own app',
    summary: 'iDEAL, BLIK, Interac and bill payments are approved in your bank’s app or site.',
    body: `- iDEAL: choose your bank, and approve the payment there. It arrives at once.
- BLIK: type the six digits that your bank’s app shows, and approve the payment there within two minutes.
- Interac: send the transfer to the address that the app shows, from an account in your own name.
- Bill payment: add us as a payee at your bank, with the account number that the app shows. It takes up to three working days.`,
  },
  {
    ids: ['etana-custody', 'etana-connect'],
    topic: 'money',
    title: 'Moving money through Etana',
    summary: 'Connect your Etana account once, and then move money from and to it.',
    body: `Etana keeps money for its own customers. Connect your account there once, with the same name as here, and then choose it whenever you deposit or withdraw.
Etana checks a transfer before it lets it go, which can take a working day.`,
  },
  {
    ids: ['pix', 'spei', 'argentine-pesos', 'colombian-pesos'],
    topic: 'money',
    title: 'Reais and pesos',
    summary: 'PayAmigo moves the money, and it is converted from and to your balance on the way.',
    body: `Our partner PayAmigo moves reais by Pix, and pesos by SPEI and local bank transfers. Both ends have to be in your own name, so it asks for your tax number.
Your balance may be in another currency. The money is then converted on the way, at the rate that the app shows before you confirm.
Pix and SPEI arrive within minutes. A transfer in Argentina or Colombia can take until the next working day.`,
  },
  {
    ids: ['stablecoin-conversion-brl', 'stablecoin-conversion-mxn'],
    topic: 'money',
    title: 'Why you get a stablecoin',
    summary: 'Reais and pesos are turned into a stablecoin, which keeps the value of one dollar.',
    body: `We don’t keep reais or Mexican pesos. What you deposit is turned into a stablecoin, a crypto asset that is made to keep the value of one dollar. A withdrawal is paid from it.
The rate stands in the app before you confirm. From then on your balance follows the dollar, and its value in your own currency goes up and down.`,
  },
  {
    ids: ['lightning'],
    topic: 'money',
    title: 'Bitcoin over Lightning',
    summary: 'A Lightning invoice is paid within seconds, and each can be used once.',
    body: `Lightning moves small amounts of bitcoin within seconds. An invoice is good for one payment and for a limited time; make a new one for each deposit.
To withdraw, paste or scan the other wallet’s invoice. The amount stands in it, so there is nothing to type.`,
  },
  {
    ids: ['201648183-Market-Price-Protection'],
    topic: 'trading',
    title: 'How you are protected from a bad price',
    summary: 'An order that would fill far from the market’s price is stopped before it does.',
    body: `The market can move between the moment you see a price and the moment you accept it. If your order would fill far from the price that the market had, we stop it, and you keep your money.
Try again with a new quote. For large amounts of a thinly traded asset, several smaller orders get a better price.`,
  },
  {
    ids: ['why-did-my-order-fail'],
    topic: 'trading',
    title: 'Why did my order fail?',
    summary:
      'Most often the quote ran out, the payment was refused, or a limit was reached. Nothing was taken.',
    isPopular: true,
    body: `An order that failed has not cost you anything. The reason stands on the order under Portfolio, Transactions.
- The quote ran out: prices hold for a few seconds. Confirm the new one.
- The payment was refused: your bank declined the card or the transfer.
- A limit was reached: your limits stand under Account, and rise when you verify more of your identity.
If a payment was reserved on your card, your bank releases it within a week.`,
  },
  {
    ids: ['recurring-orders'],
    topic: 'trading',
    title: 'Changing or stopping a recurring order',
    summary: 'Open Account, Orders, choose the order, and change or cancel it there.',
    body: `Open Account, Orders. A recurring order can be paused, changed or cancelled until the moment it runs. An order that has begun runs to its end, and the change counts from the next one on.`,
  },
  {
    ids: ['bundles-faq'],
    topic: 'trading',
    title: 'What is a bundle?',
    summary: 'Several assets that you buy in one order, in set shares.',
    body: `A bundle holds several assets in set shares. You buy it in one order, and afterwards each asset is yours: you can sell the bundle as a whole, or any part of it.
The shares follow the market from then on, and nobody trades on your behalf unless the bundle says that it is rebalanced.`,
  },
  {
    ids: ['asset-delistings', 'delistings'],
    topic: 'trading',
    title: 'When an asset is delisted',
    summary: 'You can sell or withdraw it until the date that the asset’s page names.',
    body: `Sometimes we stop offering an asset. Its page then names the last day for buying, for selling and for withdrawing.
What you still hold after the last day is converted at the market’s price, where that is possible, and paid into your balance.`,
  },
  {
    ids: ['portfolio-performance'],
    topic: 'trading',
    title: 'How your performance is worked out',
    summary: 'Your gains are what your holdings are worth now, less what you paid for them.',
    body: `Gains are today’s value of what you hold, less what it cost you, fees included. Deposits and withdrawals change your balance, but not your gains.
Assets that were sent to you count from the price of the day on which they arrived.`,
  },
  {
    ids: ['what-is-the-pdt-rule'],
    topic: 'trading',
    title: 'The pattern day trader rule',
    summary: 'Four day trades within five days need 25,000 dollars in a stock account.',
    body: `In the United States, an account that buys and sells the same stock on the same day four times within five working days counts as a pattern day trader’s. It then has to hold 25,000 dollars.
Below that sum, further day trades are refused until the five days are over. Crypto is not counted.`,
  },
  {
    ids: [
      'perps-and-options',
      'derivatives-in-the-uk',
      'about-derivatives-with-tarsel',
      'margin',
      '4402532394260-client-eligibility-for-margin-trading-services-',
    ],
    topic: 'trading',
    title: 'Before you trade with leverage',
    summary:
      'Leverage multiplies losses as well as gains, and a position can be closed without your order.',
    body: `With leverage you hold a position that is larger than your money. Its losses grow in the same measure.
When what you have put up no longer covers the position, it is closed for you, and you lose that money. The app shows the price at which that happens before you open a position, and while it is open.
Some countries ask you to answer questions first, or allow such trades to professionals only.`,
  },
  {
    ids: ['15568473780628', 'suitability-warnings'],
    topic: 'trading',
    title: 'Limits and warnings in Canada',
    summary: 'Some assets have a yearly buying limit, which a permitted client does not have.',
    body: `Canadian rules limit how much of most crypto assets you can buy in twelve months. Bitcoin, ether, litecoin and bitcoin cash have no limit.
We also have to tell you when an order does not suit what you told us of your income and your experience. The warning does not stop you.`,
  },
  {
    ids: ['securing-your-account'],
    topic: 'security',
    title: 'Keeping your account safe',
    summary:
      'Use a passkey or an authenticator app, a password of its own, and never share a code.',
    isPopular: true,
    body: `Three things keep almost everybody out:
1. A second factor. A passkey is the safest, an authenticator app the next best.
2. A password that you use nowhere else.
3. Your own doubt. We never ask for a password or a code, and never tell you to move your money.
Under Account, Security you see which devices are signed in, and can sign them out.`,
  },
  {
    ids: ['4413167516692-my-account-is-compromised-what-should-i-do-', 'compromised-account'],
    topic: 'security',
    title: 'Somebody else is in my account',
    summary: 'Change your password now, sign out all other devices, and write to us.',
    body: `Act at once, in this order:
1. Change the password of your e-mail account, since whoever reads your mail can reset the others.
2. Change your password here, under Account, Security.
3. Sign out all other devices there.
4. Write to us. We hold back withdrawals until the matter is settled.`,
  },
  {
    ids: ['115012482687-beware-of-phishing-scams'],
    topic: 'security',
    title: 'How to recognise a scam',
    summary:
      'Whoever hurries you, asks for a code or tells you where to send money is not from us.',
    body: `Scammers call, write, or befriend you for weeks. They all want the same in the end: that you send money, or give them a code.
- We never call you to ask for a password, a code or a transfer.
- We never ask you to install an app that shares your screen.
- Nobody can promise a profit.
If you have sent money already, write to us and go to the police. The sooner, the better.`,
  },
  {
    ids: ['why-is-my-account-restricted'],
    topic: 'security',
    title: 'Why is my account restricted?',
    summary: 'We saw signs of a scam, and hold back withdrawals so that your money stays yours.',
    body: `We restrict an account when something points to a scam: a new device together with a large withdrawal, or an address that others have lost money to.
You can still sign in, see your portfolio and write to us. Withdrawals wait until we have talked.
Somebody may have told you that the restriction is part of their plan, or that you must pay to lift it. Neither is true: lifting it is free.`,
  },
  {
    ids: ['201396877'],
    topic: 'security',
    title: 'The global settings lock',
    summary: 'While it is on, nobody can change your security settings, not even you.',
    body: `The lock freezes your e-mail address, your password, your second factors, and the addresses, bank accounts and cards that your money moves through. To change any of them you switch the lock off first, which takes as many days as you chose when you switched it on.
A master key switches it off at once.`,
  },
  {
    ids: ['choosing-a-strong-password', 'second-passwords'],
    topic: 'security',
    title: 'Choosing a strong password',
    summary: 'Length counts more than signs: four words that have nothing to do with each other.',
    body: `Take at least twelve characters. Four words that have nothing to do with each other are easier to remember than a short word with digits in it, and far harder to guess.
Use it for this account alone. A password manager remembers it for you.`,
  },
  {
    ids: ['setting-up-an-authenticator-app'],
    topic: 'security',
    title: 'Setting up an authenticator app',
    summary:
      'For 2FA, scan the picture that the app shows, type the six digits, and keep the written key.',
    body: `1. Install an authenticator app on your phone.
2. Open Account, Security, and add an authenticator app.
3. Scan the picture, or copy the key into the app.
4. Type the six digits that it shows.
Write the key down and keep it with your papers: with it, a new phone takes over.`,
  },
  {
    ids: ['what-is-a-passkey', 'using-a-security-key'],
    topic: 'security',
    title: 'Passkeys and security keys',
    summary: 'They sign you in without anything that could be given away by mistake.',
    body: `A passkey lives on your phone or computer, and opens with your face, your finger or its code. A security key is a small device that you plug in or hold to the phone.
Neither can be typed into a false page, which is why no scammer can talk you out of one. Add two, so that a lost one doesn’t lock you out.`,
  },
  {
    ids: ['what-is-a-master-key'],
    topic: 'security',
    title: 'What is a master key?',
    summary: 'A second password for the day on which you can’t get in otherwise.',
    body: `The master key proves that an account is yours when you have lost your second factor, and lifts the settings lock at once. You choose it yourself, and never need it from day to day. Keep it on paper.`,
  },
  {
    ids: ['verifying-your-identity'],
    topic: 'account',
    title: 'My documents were not accepted',
    summary:
      'Most pictures are refused because of a reflection, a cut-off corner or an old document.',
    isPopular: true,
    body: `Take the picture in daylight, with all four corners in it, and without a flash. The document must be valid, and the name on it the one in your account.
For your address, a bill or a bank statement of the last three months is good. A screenshot is not.
A review takes a few minutes, and up to two days when a person has to look at it.`,
  },
  {
    ids: ['360001368823-Geographic-restrictions', '360001368823-Geographic-Restrictions'],
    topic: 'account',
    title: 'Where the app can be used',
    summary: 'What you can do depends on where you live, and changes when you move.',
    body: `Our licences differ by country, and so does what we may offer. If we can’t serve the place where you live, you can still withdraw what you hold.
If you have moved, change your address under Account, and send us a document that shows it.`,
  },
  {
    ids: ['moving-from-vintor'],
    topic: 'account',
    title: 'Moving from Vintor',
    summary: 'Your balances move by themselves once you have accepted the new terms.',
    body: `Accept the new terms, and your balances and your history move by themselves. Withdrawal addresses have to be confirmed again. If you would rather not move, withdraw what you hold before the date in our message.`,
  },
  {
    ids: ['overview-of-the-membership'],
    topic: 'account',
    title: 'Your Vorlan+ membership',
    summary: 'It is managed where you joined: in the app store, or on our web site.',
    body: `A membership that you began in the app belongs to your app store’s subscriptions, and is changed or cancelled there. One that began on the web is managed on the web.
After you cancel, its benefits last to the end of the time that you have paid for.`,
  },
  {
    ids: ['115013099227-how-to-contact-vorlan-phone-support'],
    topic: 'account',
    title: 'Calling us',
    summary: 'Call from the app: the agent then knows that it is you.',
    body: `Open Support in the app and choose to call. The app shows a support code, which tells the agent that the call comes from your account.
We don’t call you without an appointment. If somebody does in our name, hang up, and call us from the app.`,
  },
  {
    ids: ['auto-earn', 'auto-earn-in-canada'],
    topic: 'earn',
    title: 'How Auto Earn works',
    summary: 'Idle balances collect rewards every week, and stay yours to sell or withdraw.',
    body: `With Auto Earn on, eligible assets in your account collect rewards. They are paid every week, in the same asset.
You can sell, convert or withdraw at any time. Each asset can be left out, and rates change with the market. In Canada it is offered for some assets only.`,
  },
  {
    ids: [
      'opt-in-rewards',
      'rewards-overview',
      'usdg-rewards',
      'on-chain-earn',
      '360044886311-Overview-of-Opt-In-Rewards-on-Vorlan',
    ],
    topic: 'earn',
    title: 'Where rewards come from',
    summary: 'Networks pay for the assets that secure them, and you get that pay less our share.',
    body: `Some networks pay those who help to secure them. We do the work with the assets that you choose, and pass the rewards on, less a commission that the app shows.
Bonded assets take some days to be released. During that time they earn nothing and can’t be sold. On-chain vaults lend your assets out, and can lose money.`,
  },
  {
    ids: ['borrow-fixed-term-loans'],
    topic: 'earn',
    title: 'Borrowing against your crypto',
    summary:
      'Your crypto stays yours as long as it covers the loan; if its price falls, add to it or repay.',
    body: `You put up crypto and get money for a fixed time, at a fixed rate. The crypto comes back when you repay.
If its price falls far, we ask you to add to it or to repay a part. If you do neither in time, as much of it is sold as the loan needs. The app shows that price from the first day on.`,
  },
  {
    ids: ['360001184966-Tax-forms-Frequently-asked-questions'],
    topic: 'taxes',
    title: 'Tax forms and statements',
    summary: 'Open Account, Documents: forms of the last year are there from February on.',
    isPopular: true,
    body: `Open Account, Documents. Statements are there for every month, and tax forms for the last year from the middle of February on.
For your own reckoning, export all transactions as a table. We can’t advise you on what to declare.`,
  },
];

/**
 * Makes one document under one id. `name` defaults to the first id, which works because a default
 * value may refer to a parameter destructured before it. The parameter `name` ends up in the field
 * `key`, while the field `name` holds the title; they are easy to mix up. Call it through an arrow
 * function, as below: handed directly to `map` over the articles, it would receive the index as
 * `name`. Each call runs `richText` anew, so documents of the same article share no structure, and
 * altering one leaves the others as they are.
 */
const documentOf = ({ ids: [key], title, body }: Article, name = key) => ({
  key: name,
  name: title,
  tags: [{ name: 'support' }],
  structure: richText(title, body),
});

/** Introduces a subject, with its articles in an order of their own. */
const fundingHelp = {
  key: 'mobile-support-funding',
  name: 'Help with deposits and withdrawals',
  tags: [{ name: 'support' }],
  structure: richText(
    'Deposits and withdrawals',
    `Nothing leaves your account before you have confirmed it, so you can read on in peace.
## Something has not arrived
${articles
  .filter(({ topic, isPopular }) => topic === 'money' && isPopular)
  .map(({ ids: [id], title }) => `- [${title}](https://support.vorlan.example/articles/${id})`)
  .join('\n')}
## Choosing a way
${articles
  .filter(({ topic, isPopular }) => topic === 'money' && !isPopular)
  .map(({ ids: [id], title }) => `- [${title}](https://support.vorlan.example/articles/${id})`)
  .join('\n')}`,
  ),
};

/**
 * The funding document comes first, then for each article as many documents as it has ids. The
 * first article has three, so it gives three documents with equal name and content, and keys
 * `mobile-support-content-sdk-poc`, `late-deposits` and `bank-deposits`. `flatMap` is needed
 * because the inner `map` returns an array for each article; plain `map` would nest them. Keys are
 * taken over exactly as written: the article on where the app can be used lists two ids that
 * differ only in one capital letter, and gets a document for each.
 */
export const supportDocuments = [
  fundingHelp,
  ...articles.flatMap((article) => article.ids.map((id) => documentOf(article, id))),
];

/**
 * One entry for each article, however many ids it has: the one on where rewards come from has five
 * ids, hence five documents but a single entry here. `slug` is the first id, which is also the
 * `key` of one of its documents, so an entry can be matched to its full text. Other ids do not
 * appear, and a lookup by one of them has to go to `supportDocuments`. The default makes
 * `is_popular` a real boolean in each entry, where the source leaves it undefined, and the field
 * changes to snake case on the way.
 */
export const supportArticles = articles.map(
  ({ ids: [slug], title, summary, topic, isPopular = false }) => ({
    slug,
    title,
    summary,
    topic,
    is_popular: isPopular,
  }),
);
