export const flags = { enableBtcVault: { type: 'boolean', defaultValue: false } };
