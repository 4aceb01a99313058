import { useRoute } from '@react-navigation/native';
import type { NavigatorName, ParamListOf } from './routes';

/** The parameters of the calling screen. Name the navigator too where two hold that name. */
export const useRouteParams = <
  Name extends keyof ParamListOf<Navigator>,
  Navigator extends NavigatorName = NavigatorName,
>() => useRoute().params as ParamListOf<Navigator>[Name];
