/**
 * Builds the warnings shown for certain funding networks, each pairing a message with a JSON logic
 * rule. A rule compares named variables with exact strings: is('mode', 'deposit') holds when the
 * variable mode equals deposit.
 */
const is = (name: string, value: string) => ({ '==': [{ var: name }, value] });

/**
 * Conditions are joined with and, so all must hold. The rule is stored as a JSON string, which
 * readers have to parse separately.
 */
const warning = (sort_weight: number, conditions: object[], message: string) => ({
  jsonlogic: JSON.stringify({ and: conditions }),
  message,
  sort_weight,
});

/** What the editors have to say about a network, each under a rule in JSON logic. */
export const fundingWarnings = [
  warning(
    20,
    [is('mode', 'deposit'), is('network', 'Ethereum')],
    'Send on Ethereum itself. What is sent on Arbitrum, Base or another network to this address may be lost.',
  ),
  warning(
    20,
    [is('mode', 'deposit'), is('method', 'USDC.e - Polygon')],
    'This address takes bridged USDC.e only. For native USDC, choose the other Polygon method.',
  ),
  warning(
    10,
    [is('mode', 'withdraw'), is('network', 'XRP Ledger')],
    'A new XRP wallet has to receive at least 1 XRP, which stays in it as a reserve.',
  ),
  warning(
    10,
    [is('mode', 'withdraw'), is('network', 'Polkadot')],
    'A Polkadot wallet that holds less than 1 DOT is closed, and its balance is lost.',
  ),
];
