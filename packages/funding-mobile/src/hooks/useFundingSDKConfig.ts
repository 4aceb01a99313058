import { useFundingSDKContext } from '@frontend/funding-sdk';

export const useFundingSDKConfig = () => useFundingSDKContext().sdkConfig;
