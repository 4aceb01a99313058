import { ErrorBoundary } from '@frontend/design-system-ui-kit-mobile';
import { createPackageTrackingPlan } from '@frontend/monorepo-tracking-legacy';
import { Fragment, isValidElement, type ReactNode } from 'react';
import type { ContentComponent, ContentDocument } from '../client/content';
import {
  type ContentHost,
  type InterpolationData,
  resolveComponentPlaceholders,
} from './resolveComponent';

export const trackingPlan = createPackageTrackingPlan();

export interface EventTriggerProps {
  _key: string;
  /** Called once the content is rendered. */
  onLoad: () => void;
  /** Called once it comes into view. */
  onView: () => void;
}

/** Draws resolved content on one platform. */
export interface ContentRenderer {
  renderEventTrigger(props: EventTriggerProps): ReactNode;
  renderDefaultWrapper(content: ReactNode): ReactNode;
  renderComponent(component: ContentComponent): ReactNode;
}

interface CmsComponentProps extends ContentHost {
  document: ContentDocument;
  data: InterpolationData;
  renderer: ContentRenderer;
  renderWrapper?: (content: ReactNode) => ReactNode;
  locale?: string;
}

/** Conditional content that kept none of its children leaves the document as empty as before. */
function isShown({ _type }: ContentComponent, rendering: ReactNode): boolean {
  if (_type !== 'contentConditionalContent') return true;
  if (!isValidElement<{ children?: unknown }>(rendering)) return false;
  const { children } = rendering.props;
  return Array.isArray(children) && children.length > 0;
}

function Content({
  document,
  data,
  renderer,
  renderWrapper = (content) => renderer.renderDefaultWrapper(content),
  callbacks,
  slots,
  locale,
}: CmsComponentProps) {
  const entries = (document.structure ?? []).map((component) => ({
    component,
    rendering: renderer.renderComponent(
      resolveComponentPlaceholders(component, { callbacks, slots }, data),
    ),
  }));
  if (!entries.some(({ component, rendering }) => isShown(component, rendering))) return null;

  const { key, name, tags, condition } = document;
  const shownContent = { key, name, tags: (tags ?? []).map((tag) => tag.name), condition, locale };
  return renderWrapper(
    <>
      {renderer.renderEventTrigger({
        _key: 'visibilityTracker',
        onLoad: () => trackingPlan.cmsContentRendered(shownContent),
        onView: () => trackingPlan.cmsContentViewed(shownContent),
      })}
      {entries.map(({ component, rendering }) => (
        <Fragment key={component._key}>{rendering}</Fragment>
      ))}
    </>,
  );
}

/**
 * Shows a document of the content service; nothing at all when it is empty or broken. The whole
 * document goes, not just its broken piece: that piece may be the risk warning of an offer.
 */
export const CmsComponent = (props: CmsComponentProps) => (
  <ErrorBoundary fallback={null} name={`Content ${props.document.key}`} resetKey={props.document}>
    <Content {...props} />
  </ErrorBoundary>
);
