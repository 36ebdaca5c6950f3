import { CustomerRoutes } from '#core/common/app/customer-routes';
import { Door, doorTo } from '#core/navigation/door';

/** Offers auto backup first, if the company has none. */
export const jobCancelled = doorTo(CustomerRoutes.todoJobCanceled);
export const meetingDeclined = new Door<{ readonly notificationId: number }>(
  'customer/todos/meeting-declined?notificationId',
);
export const commercialAgreement = new Door('customer/todos/commercialagreement');
export const identityValidation = new Door<{ readonly negotiation: number }>(
  'customer/todos/identity-validation?negotiation',
);
