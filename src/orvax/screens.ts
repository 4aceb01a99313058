/*
 * Maps the Orvax route name to the agent chat screen.
 */
import { OrvaxAgenticChatScreen } from './screen/OrvaxAgenticChatScreen';

export const screens = { Orvax: OrvaxAgenticChatScreen };
