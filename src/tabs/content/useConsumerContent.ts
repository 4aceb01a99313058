import { keepPreviousData } from '@tanstack/react-query';
import { useCmsConfig } from '../../markets/markets';
import { useUserRules } from './useUserRules';

/** For the queries of edited content: where it is, whom it is for, and that the last stays shown. */
export const useConsumerContent = () => ({
  ...useCmsConfig(),
  rules: useUserRules(),
  placeholderData: keepPreviousData,
});
