type Table = Record<string, string>;

/** The tables that a `require.context` has found, and those given besides, as one. */
export const mergeTables = (found: __MetroModuleApi.RequireContext, ...others: Table[]): Table =>
  Object.assign({}, ...others, ...found.keys().map((file) => found(file).default));
