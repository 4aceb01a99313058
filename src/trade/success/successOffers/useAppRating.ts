/*
 * Pairs the stored answer to whether a rating may be asked for with the function that opens
 * `AppRaterPanel`.
 */
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../navigation';
import { canShowAppRatingSelector } from '../../../preferences/preferencesSlice';

export function useAppRating() {
  const navigation = useRootNavigation();
  return {
    shouldShowAppRating: useSelector(canShowAppRatingSelector),
    showAppRating: () => navigation.navigate('AppRaterPanel'),
  };
}
