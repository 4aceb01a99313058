/** Where the app draws its sheets itself, they may open and close in any order. */
export const openSheetsInTurn = <Part>(_navigator: string, router: Part): Part => router;
