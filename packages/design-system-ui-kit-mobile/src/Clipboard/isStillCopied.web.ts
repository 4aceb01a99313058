/** A browser would ask the customer whether the page may look. */
export const isStillCopied = async (_text: string): Promise<boolean> => true;
