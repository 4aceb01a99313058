export interface AirdropTask {
  task_type: 'trade' | 'subscription_required' | 'hold';
  trade_amount?: number;
  trade_task_type?: 'min' | 'max';
  /** ISO 8601; trades count from then on. */
  trade_start_date?: string;
  hold_amount?: number;
}

const isPresent = (value: unknown) => value !== undefined && value !== null;

export const isTradeTask = ({ task_type, trade_amount, trade_task_type }: AirdropTask): boolean =>
  task_type === 'trade' && isPresent(trade_amount) && isPresent(trade_task_type);

export const isTradeTaskMin = (task: AirdropTask): boolean =>
  isTradeTask(task) && task.trade_task_type === 'min' && Boolean(task.trade_start_date);

export const isTradeTaskMax = (task: AirdropTask): boolean =>
  isTradeTask(task) && task.trade_task_type === 'max';

export const isSubscriptionTask = ({ task_type }: AirdropTask): boolean =>
  task_type === 'subscription_required';

export const isHoldTask = ({ task_type, hold_amount }: AirdropTask): boolean =>
  task_type === 'hold' && isPresent(hold_amount);
