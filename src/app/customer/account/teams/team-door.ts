import { Door } from '#core/navigation/door';

/** Without an id it begins a new team. */
export const editTeam = new Door<{ readonly id?: number }>('customer/account/teams/add?id');
