import { Door } from '#core/navigation/door';

export const followCustomer = new Door<{ readonly inviteCode: string }>('candidate/follow?inviteCode');
