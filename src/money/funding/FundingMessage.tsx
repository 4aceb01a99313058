/*
 * Renders CMS data for funding, with one mobile renderer created at module load and shared by all
 * instances.
 */
import { CmsComponent, MobileRenderer } from '@frontend/content-sdk';
import type { ComponentProps } from 'react';

const renderer = new MobileRenderer();

export function FundingMessage(
  props: Pick<ComponentProps<typeof CmsComponent>, 'data' | 'document'>,
) {
  return <CmsComponent {...props} renderer={renderer} />;
}
