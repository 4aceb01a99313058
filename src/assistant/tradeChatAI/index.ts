export { TradeChatButton } from './entry/TradeChatButton';
