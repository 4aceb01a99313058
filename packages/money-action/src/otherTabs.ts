/** Lets other tabs of a browser know what is being sent here. A phone has none. */
export const showToOtherTabs = <Work extends Promise<unknown>>(_name: string, work: Work): Work =>
  work;

export const isSentByOtherTab = async (_name: string): Promise<boolean> => false;
