export { Composer } from './Composer';
export { StreamingText } from './StreamingText';
export { ThinkingText } from './ThinkingText';
