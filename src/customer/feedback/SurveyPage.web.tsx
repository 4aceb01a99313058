/**
 * Shows a web page in a borderless iframe that fills its parent.
 */
const FRAME = { flex: 1, width: '100%', border: 0 };

export const SurveyPage = ({ url, title }: { url: string; title: string }) => (
  <iframe
    sandbox="allow-forms allow-same-origin allow-scripts"
    src={url}
    style={FRAME}
    title={title}
  />
);
