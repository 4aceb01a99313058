/**
 * Supplies the conversations that an account already has when it is first looked at, as plain data
 * with ages in days instead of dates. The lines carry no author: the customer has the first, the
 * agent the second, and so on by turns, so a line left out or added in the middle swaps the
 * speakers after it. The list runs from the newest to the oldest, and its one open conversation
 * comes first.
 */
export interface PastConversation {
  daysAgo: number;
  isClosed: boolean;
  /** The customer's and the agent's in turns. */
  lines: readonly string[];
}

/**
 * Builds a closed conversation; an open one has to be written out in full. For example, past(12,
 * a, b, c, d) has a and c from the customer, b and d from the agent.
 */
const past = (daysAgo: number, ...lines: string[]): PastConversation => ({
  daysAgo,
  isClosed: true,
  lines,
});

/** Of the demo customer, who has been here for some years. */
const CONVERSATIONS: readonly PastConversation[] = [
  {
    daysAgo: 1,
    isClosed: false,
    lines: [
      'Can I raise the limit of my card payments?',
      'Yes: once your address is verified, it rises by itself. Your document is being reviewed, which takes until tomorrow. I’ll write as soon as it is done.',
    ],
  },
  past(
    12,
    'My bank transfer from Friday isn’t here yet.',
    'It reached us this morning and is in your balance now. Transfers from a Friday evening often take until Tuesday.',
    'I see it. Thank you!',
    'You’re welcome!',
  ),
  past(
    40,
    'Which of my documents do I need for my taxes?',
    'The yearly statement, under Account, Documents. Your adviser may also want the table of all transactions, which you can export there.',
  ),
  past(
    66,
    'I got a call from somebody who said they were from Vorlan.',
    'That wasn’t us. Please don’t call back. I’ve looked at your account: nobody but you has signed in.',
    'Good to know, thanks.',
    'Well done for asking. Take care!',
  ),
  past(
    101,
    'How do I stop my weekly Bitcoin order?',
    'Open Account, Orders, choose it, and cancel it. The order of this week has run already.',
  ),
  past(
    130,
    'I have a new phone. How do I move my authenticator?',
    'Sign in with your passkey, remove the old authenticator under Account, Security, and add the new phone.',
  ),
  past(
    188,
    'Why is there a fee on my withdrawal?',
    'It is the network’s own fee. It goes to those who confirm the transaction, and none of it to us.',
  ),
  past(
    240,
    'Can my wife use my account?',
    'No, an account belongs to one person. She can open one of her own, and you both get a reward if you invite her.',
  ),
  past(
    301,
    'My address has changed.',
    'Please change it under Account, and send us a bill or a bank statement that shows it.',
  ),
  past(365, 'Is there a desktop version?', 'Yes, you can sign in with any browser.'),
];

/**
 * An account gets these if its id contains "DEMO" in capitals; others start with an empty list.
 * Each call returns the same array, so callers should build their own messages from it.
 */
export const pastConversations = (accountId: string): readonly PastConversation[] =>
  accountId.includes('DEMO') ? CONVERSATIONS : [];
