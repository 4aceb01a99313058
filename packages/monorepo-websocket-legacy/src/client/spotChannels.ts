import { getLogger } from '@frontend/logger';
import { type BehaviorSubject, Observable } from 'rxjs';
import type { SpotV2Channel } from '../channels/names';
import {
  type ChannelSubscription,
  MultiChannelWebSocket,
  type SocketConfig,
} from '../sockets/MultiChannelWebSocket';
import { isMarketDataTokenError, isTradeTokenError, type SocketMessage } from '../sockets/messages';
import { createMessageRouter, type DataMessage } from './messageRouter';
import { readValidToken, type SocketToken } from './socketTokens';

const logger = getLogger('spot-channels');

export interface ChannelParams {
  channel: SpotV2Channel;
  /** Missing on channels that have no symbols. */
  symbol?: readonly string[];
  [setting: string]: unknown;
}

interface SpotChannelsSettings extends SocketConfig {
  tokens$: BehaviorSubject<SocketToken>;
  /** Public channels open without a token too. */
  isPublic: boolean;
}

interface ChannelRequest {
  params: ChannelParams;
  id?: number;
  /** The one that it was last sent with. */
  token?: string;
  subscription?: ChannelSubscription;
  /** Gives back what it was divided into. */
  parts: (() => void)[];
}

/** The channels of one spot socket: asks for them, with the token of the moment, and listens. */
export function createSpotChannels({ tokens$, isPublic, ...config }: SpotChannelsSettings) {
  const router = createMessageRouter();
  const requests = new Set<ChannelRequest>();
  let lastId = 0;
  const createId = () => {
    lastId += 1;
    return lastId;
  };

  const createMessage = (request: ChannelRequest): SocketMessage | undefined => {
    const token = readValidToken(tokens$.value);
    if ((!token && !isPublic) || request.params.symbol?.length === 0) return undefined;
    request.id = createId();
    request.token = token;
    return { method: 'subscribe', params: { ...request.params, token }, req_id: request.id };
  };

  /**
   * One unknown symbol makes the backend refuse all that were asked for with it. Where it doesn't say
   * which, each half is asked for by itself.
   */
  const answerRefusal = (refused: ChannelRequest, error: string) => {
    const { params, subscription } = refused;
    const { symbol = [] } = params;
    logger.warn('A channel was refused', { extra: { error, channel: params.channel } });
    let known = symbol.filter((each) => !error.endsWith(` ${each}`));
    if (known.length === symbol.length) {
      if (symbol.length < 2) return;
      known = symbol.slice(0, symbol.length / 2);
      refused.parts.push(request({ ...params, symbol: symbol.slice(known.length) }));
    }
    refused.params = { ...params, symbol: known };
    subscription?.renew();
  };

  /** All requests that went out with a token are refused one by one, and it is dropped only once. */
  const answerTokenRefusal = (request: ChannelRequest | undefined) => {
    // The change of token sends the refused request again.
    if (!request || request.token === tokens$.value.token) tokens$.value.update();
    else if (request.token) request.subscription?.renew();
  };

  const answer = (message: SocketMessage) => {
    if (message.success !== false && !message.error) return;
    const request = [...requests].find(({ id }) => id === message.req_id);
    request?.subscription?.refuse();
    if (isMarketDataTokenError(message) || isTradeTokenError(message)) answerTokenRefusal(request);
    else if (request) answerRefusal(request, String(message.error));
  };

  /** Without what others follow: a backend that doesn't count would end it for all of them. */
  const getUnsubscribeMessage = (message: SocketMessage): SocketMessage | undefined => {
    const { channel, symbol, ...settings } = message.params as ChannelParams;
    const others = [...requests]
      .filter(({ id, params }) => id !== message.req_id && params.channel === channel)
      .map(({ params }) => params.symbol);
    const unwanted = symbol?.filter((each) => !others.some((followed) => followed?.includes(each)));
    if (symbol ? unwanted?.length === 0 : others.length > 0) return undefined;
    const params = { channel, ...settings, ...(unwanted && { symbol: unwanted }) };
    return { method: 'unsubscribe', params, req_id: createId() };
  };

  const socket = new MultiChannelWebSocket({
    ...config,
    namespaceLabel: 'SpotV2',
    getUnsubscribeMessage,
    onAnyMessage: (message) =>
      message.channel === undefined ? answer(message) : router.route(message),
  });

  tokens$.subscribe((value) => {
    const hasToken = readValidToken(value) !== undefined;
    for (const wanted of requests) {
      const isOutdated = !value.isLoading && (wanted.token !== undefined) !== hasToken;
      if (isOutdated || !wanted.subscription?.isSent()) wanted.subscription?.renew();
    }
  });

  /** Asks for a channel; the returned function gives it back. */
  function request(params: ChannelParams): () => void {
    const wanted: ChannelRequest = { params, parts: [] };
    requests.add(wanted);
    wanted.subscription = socket.subscribe(() => createMessage(wanted));
    return () => {
      requests.delete(wanted);
      wanted.subscription?.close();
      for (const release of wanted.parts) release();
    };
  }

  return {
    socket,
    request,
    listen: router.listen,
    watch: <Entry>(params: ChannelParams): Observable<readonly DataMessage<Entry>[]> =>
      new Observable((subscriber) => {
        const end = router.listen(params.channel, params.symbol ?? [], (batch) =>
          subscriber.next(batch as readonly DataMessage<Entry>[]),
        );
        const release = request(params);
        return () => {
          end();
          release();
        };
      }),
  };
}
