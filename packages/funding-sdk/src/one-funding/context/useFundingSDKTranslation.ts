import { useFundingSDKContext } from './sdkContext';

/** For the model's helpers, whose keys are built from backend names. Screens have own tables. */
export function useFundingSDKTranslation() {
  const { sdkTranslateFn, SDKTranslationComponent, sdkTranslateExists } = useFundingSDKContext();
  return { t: sdkTranslateFn, Trans: SDKTranslationComponent, exists: sdkTranslateExists };
}
