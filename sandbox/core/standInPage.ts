/** A page in the place of another company's, which the app opens with `openProviderPage`. */
export const standInPage = (title: string, body: string) => `<!doctype html>
<html lang="en"><meta charset="utf-8"><title>${title}</title>
<meta name="viewport" content="width=device-width"><meta name="color-scheme" content="light dark">
<style>
  body { font: 16px/1.5 system-ui; max-width: 22rem; margin: 3rem auto; padding: 0 1rem }
  input, button { font: inherit; box-sizing: border-box; width: 100%; padding: .75rem; margin: .5rem 0 }
</style>
<h1>${title}</h1>${body}`;

/** To the window that opened this one, or else to the app on a phone. */
export const handOver = (answer: string) => `<script>
  if (window.opener) window.opener.postMessage({ answer: '${answer}' }, '*');
  else location.replace('vorlan://provider#${answer}');
</script>`;
