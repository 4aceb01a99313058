// A page from a cache may name scripts that a newer release has taken away, and would stay blank.
addEventListener(
  'error',
  ({ target }) => {
    const [{ type }] = performance.getEntriesByType('navigation');
    if (target instanceof HTMLScriptElement && target.defer && type !== 'reload') location.reload();
  },
  true,
);
