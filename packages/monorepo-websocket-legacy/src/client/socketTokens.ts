import { backendNow } from '@frontend/zweb-request';
import { BehaviorSubject } from 'rxjs';

/** What the app tells the spot client of one of its tokens. */
export interface SocketToken {
  token: string | undefined;
  expires: Date | undefined;
  /** A refused token is being replaced; without it the customer has simply left. */
  isLoading: boolean;
  /** Drops a token that the backend refused. Whoever writes the subject carries it over. */
  update: () => void;
}

function createTokenSubject(): BehaviorSubject<SocketToken> {
  const subject = new BehaviorSubject<SocketToken>({
    token: undefined,
    expires: undefined,
    isLoading: false,
    update() {
      const { value } = subject;
      if (!value.token) return;
      subject.next({ ...value, token: undefined, expires: undefined, isLoading: true });
    },
  });
  return subject;
}

export const spotV2TradeWebsocketToken$ = createTokenSubject();
export const spotV2MarketDataWebsocketToken$ = createTokenSubject();

export const readValidToken = ({ token, expires }: SocketToken): string | undefined =>
  expires && expires.getTime() > backendNow() ? token : undefined;
