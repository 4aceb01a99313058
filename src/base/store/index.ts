export { afterRehydration } from './afterRehydration';
export { persistor, store } from './store';
