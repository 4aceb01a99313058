/** An entry of the futures account's log. */
export interface FuturesAccountLogEntry {
  info: string;
  /** Of the position, below zero for a short one. */
  new_balance: number | string;
  old_balance: number | string;
  contract?: string;
}

export interface TransactionAction {
  action?: 'opened_position' | 'closed_position' | 'liquidated_position';
  positionType?: 'long' | 'short';
}

const TRADE = 'futures trade';
const LIQUIDATION = 'futures liquidation';

/** What an entry did to a position; nothing for an entry of another kind. */
export function getTransactionActionType(entry: FuturesAccountLogEntry): TransactionAction {
  const { info } = entry;
  if (info !== TRADE && info !== LIQUIDATION) {
    return { action: undefined, positionType: undefined };
  }
  const [after, before] = [Number(entry.new_balance), Number(entry.old_balance)];
  const positionType = after < 0 || before < 0 ? 'short' : 'long';
  if (info === LIQUIDATION) return { action: 'liquidated_position', positionType };
  const hasShrunk = positionType === 'long' ? after < before : after > before;
  return { action: hasShrunk ? 'closed_position' : 'opened_position', positionType };
}

/** Such contracts hold their margin in the asset itself. */
export const isInverseFuturesTransaction = ({
  contract,
}: Pick<FuturesAccountLogEntry, 'contract'>): boolean =>
  contract?.toLowerCase().startsWith('pi_') ?? false;
