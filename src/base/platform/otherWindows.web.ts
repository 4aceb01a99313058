const isSignedIn = (storedAuth: string | null) => /"authenticated":"true"/.test(storedAuth ?? '');

/**
 * A browser's tabs share one session. A tab that missed a sign-out in another would go on showing
 * the former customer, and then ask for the next one's data in their name.
 */
export function restartOnCustomerChangeElsewhere(): void {
  window.addEventListener('storage', ({ key, oldValue, newValue }) => {
    if (!key?.endsWith('persist:auth')) return;
    if (isSignedIn(oldValue) !== isSignedIn(newValue)) window.location.reload();
  });
}
