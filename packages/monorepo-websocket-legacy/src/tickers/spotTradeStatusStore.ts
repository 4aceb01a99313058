import { observable } from '@legendapp/state';

/** The spot system's status, such as "online" or "limit_only"; nothing before the first message. */
export const spotTradeStatusStore$ = observable<string | undefined>(undefined);
