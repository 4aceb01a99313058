/*
 * Holds the OAuth flow's own wording and exports the translation hook bound to it. The views fill
 * {{app}} with the connected client's name, so a text that uses it needs the app option passed to
 * t.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'OAUTH_AUTHORIZE.connectBottomSheet.doneButton': 'Done',
  'OAUTH_AUTHORIZE.failure.closeButton': 'Close',
  'OAUTH_AUTHORIZE.failure.subtitle':
    'Its request isn’t valid, or we couldn’t finish it. Check your connection, then start again from that app.',
  'OAUTH_AUTHORIZE.failure.title': 'We couldn’t connect this app',
  'OAUTH_AUTHORIZE.redirect.note': 'If {{app}} doesn’t open by itself, use the button below.',
  'OAUTH_AUTHORIZE.redirect.openRedirectButton': 'Return to {{app}}',
  'OAUTH_AUTHORIZE.redirect.subtitle': 'We’re taking you back there to finish.',
  'OAUTH_AUTHORIZE.redirect.title': '{{app}} is connected',
});
