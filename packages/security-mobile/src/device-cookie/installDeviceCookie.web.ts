/** A page could not keep the cookie from its scripts: in a browser it is the backend's to set. */
export async function installDeviceCookie(_target: string): Promise<void> {}
