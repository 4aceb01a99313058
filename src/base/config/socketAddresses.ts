/*
 * Builds the socket addresses when the module loads. A variable from the environment wins where
 * one exists, and an empty one counts as unset; the futures sockets derive from the futures
 * address alone.
 */
import { FUTURES_URL, VORLAN_IAPI_URL } from '@frontend/app-core';

/** The development backend serves its sockets beside its routes. */
const besideApi = (name: string) => `${VORLAN_IAPI_URL.replace(/^http/, 'ws')}/sockets/${name}`;

/**
 * Replacing just the leading 'http' turns 'https' into 'wss' and 'http' into 'ws'.
 */
const atFuturesVenue = (path: string) => FUTURES_URL.replace(/^http/, 'ws') + path;

export const socketAddresses = {
  v2: {
    public: { url: process.env.EXPO_PUBLIC_WS_V2_PUBLIC_URL || besideApi('public') },
    private: { url: process.env.EXPO_PUBLIC_WS_V2_PRIVATE_URL || besideApi('private') },
  },
  futures: { url: atFuturesVenue('/ws/v1') },
  futuresStatus: { url: atFuturesVenue('/ws/health') },
  equities: { url: process.env.EXPO_PUBLIC_WS_EQUITIES_URL || besideApi('equities') },
};
