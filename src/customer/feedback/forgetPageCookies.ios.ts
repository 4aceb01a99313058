/** The page had a store of its own. */
export function forgetPageCookies(_url: string): void {}
