import { bundleForBrowser } from '../../bundling/bundleForBrowser';

/** Names the app's bundle to the workers in `WEB_ROOT`, and makes it first if a source changed. */
export default async function bundleApp(): Promise<void> {
  process.env.WEB_ROOT ??= await bundleForBrowser({
    purpose: 'e2e',
    onProgress: (files) => files === 0 && process.stdout.write('Bundling the app …\n'),
  });
}
