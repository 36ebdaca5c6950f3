import { Door } from '#core/navigation/door';

/** Without an id it begins a new label. */
export const editLabel = new Door<{ readonly id?: number }>('customer/account/labels/add?id');
