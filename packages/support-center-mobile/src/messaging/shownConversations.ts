import { Subject } from 'rxjs';

/** Which conversation of the local desk to show: an id, "last" or "new". */
export const shownConversations$ = new Subject<string>();
