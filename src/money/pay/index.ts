export { PAY_SCHEME, useIsPayAppMigrationEnabled, useOpenBixo } from './payApp';
