const EVENTS = ['copy', 'cut'];

/** Of what is copied by hand on this page. */
export function listenForCopies(onCopy: () => void): () => void {
  for (const event of EVENTS) document.addEventListener(event, onCopy);
  return () => {
    for (const event of EVENTS) document.removeEventListener(event, onCopy);
  };
}

/** A browser would ask the customer whether the page may look. */
export const mayStillBeCopied = async (_text: string): Promise<boolean> => true;
