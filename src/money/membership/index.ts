export { useAllTransactions } from './manage/useAllTransactions';
