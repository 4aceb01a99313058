/*
 * Answers questions about the app by comparing the one platform code in the SDK's configuration.
 */
import { isMobilePlatform } from '../../core/constants';
import { useFundingSDKContext } from './sdkContext';

const DIZEZ_THEME_PLATFORMS = ['CM'];

const usePlatform = () => useFundingSDKContext().sdkConfig.platform;

export const useIsMobile = () => isMobilePlatform(usePlatform());

export const useIsConsumerMobile = () => usePlatform() === 'CM';

/** The sister app, in which people pay each other. */
export const useIsBixoMobile = () => usePlatform() === 'BM';

export const useIsProMobile = () => usePlatform() === 'PM';

/**
 * Agrees with `useIsConsumerMobile` while the list holds that one code; another entry would widen
 * this hook alone.
 */
export const useIsDizezThemeEligibleApp = () => DIZEZ_THEME_PLATFORMS.includes(usePlatform());
