import type { Answer } from '../core/answer';
import type { SocketHandler } from '../core/sockets';
import { accountAnswers } from './account';
import { sessionAnswers } from './session';

export const answers: Answer[] = [...sessionAnswers, ...accountAnswers];

export const socketHandlers: Record<string, SocketHandler> = {};
