import type { ValueOf } from '../values/value-of';

/** The names of the events that travel over the app-wide event bus. */
export const AppEvent = {
  loadingShow: 'loading:show',
  loadingHide: 'loading:hide',
  globalClick: 'global:click',
  languageChange: 'language:change',
  translationsUntranslated: 'translations:untranslated',
  featuresNewData: 'features:newdata',
  chatBadge: 'chat:chatbadge',
  chatNewMessage: 'chatnewmessage',
  cusTodoNewCount: 'cus:todo:newcount',
  cusTodoNewData: 'cus:todo:newdata',
  canTodoNewCount: 'can:todo:newcount',
  canTodoNewData: 'can:todo:newdata',
  candidateStored: 'store:ram:candidate',
  customerStored: 'store:ram:customer',
  logout: 'logout',
  customerContractType: 'customer:contract:type',
  customerJobCreate: 'customer:job:create',
  customerFixedFreelanceVacancyEdit: 'customer:fixedfreelance:vacancy:edit',
} as const;
export type AppEvent = ValueOf<typeof AppEvent>;
