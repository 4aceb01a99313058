interface Route {
  name: string;
}

/**
 * The stack without the screens that made an alert, ending at `destination` if there is one.
 * Nothing if the customer has left them meanwhile.
 */
export function routesAfterCreation(routes: readonly Route[], destination?: string) {
  const creation = routes.findLastIndex(({ name }) => name === 'PriceAlertCreation');
  if (creation === -1) return undefined;
  const below = routes.slice(0, creation);
  if (!destination) return below;
  const index = below.findLastIndex(({ name }) => name === destination);
  return index === -1 ? [...below, { name: destination }] : below.slice(0, index + 1);
}
