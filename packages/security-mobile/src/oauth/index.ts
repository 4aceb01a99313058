export * from './OAuthAuthorizeConfirm';
export * from './OAuthAuthorizeConnect';
export * from './OAuthAuthorizeFailure';
export * from './OAuthAuthorizeLoading';
export * from './OAuthAuthorizeRedirect';
export * from './OAuthConnectContext';
export * from './sheets';
