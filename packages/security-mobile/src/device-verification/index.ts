export * from './deviceVerificationFlowManager';
export * from './SignInVerifyDevice';
export * from './useIsDeviceVerified';
export * from './useVerifyDevice';
export * from './VerifyDeviceLinkExpired';
