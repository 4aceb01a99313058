import { PUBLIC_WEB_HOST } from '@frontend/linking';

/** The code's second half stands in the fragment, which a browser sends to no server. */
export function createPaylinkFromCode(code: string): string {
  const [path = '', fragment = ''] = code.split('-');
  return `${PUBLIC_WEB_HOST}/pay/${path}#${fragment}`;
}
