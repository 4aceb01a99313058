const HIDDEN = 'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
/** Screen readers miss what stands in a region as it appears, and a text that is there already. */
const PAUSE_MS = 100;

let region: HTMLElement | undefined;

export function announce(text: string): void {
  if (!region) {
    region = document.createElement('div');
    region.setAttribute('role', 'status');
    region.style.cssText = HIDDEN;
    document.body.append(region);
  }
  region.textContent = '';
  setTimeout(() => region?.replaceChildren(text), PAUSE_MS);
}
