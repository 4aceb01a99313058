/*
 * Shows the first document of the demo query, and nothing while the list is missing or empty. The
 * renderer, callbacks and data sit outside the component, so every render passes the same objects.
 */
import { useContentSdkDemoData } from '../client/demo';
import { CmsComponent } from './CmsComponent';
import { MobileRenderer } from './MobileRenderer';

const renderer = new MobileRenderer();
const callbacks = { 'on-load': () => {}, 'on-view': () => {} };
const data = { countryCode: 'BE' };

export function ContentSdkDemo() {
  const [document] = useContentSdkDemoData().data ?? [];
  return (
    document && (
      <CmsComponent
        key="content-sdk-mobile-demo"
        document={document}
        data={data}
        renderer={renderer}
        callbacks={callbacks}
      />
    )
  );
}
