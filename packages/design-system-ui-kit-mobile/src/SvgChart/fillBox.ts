/** Fills the box that the caller of a chart has sized. */
export const fillBox = { flex: 1, width: '100%', height: '100%' } as const;
