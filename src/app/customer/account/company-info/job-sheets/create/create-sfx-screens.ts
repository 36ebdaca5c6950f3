import { AgreementCreateSfx } from './agreement-create-sfx';
import type { CreateSfxScreens } from './create-sfx-types';
import { GetStartedCreateSfx } from './get-started-create-sfx';
import { QualificationsCreateSfx } from './qualifications-create-sfx';
import { SelectSfxCreateSfx } from './select-sfx-create-sfx';
import { ShowDocumentCreateSfx } from './show-document-create-sfx';
import { SuccessCreateSfx } from './success-create-sfx';
import { WorkingResourcesCreateSfx } from './working-resources-create-sfx';
import { WorkingRisksCreateSfx } from './working-risks-create-sfx';
import { WorkingTasksCreateSfx } from './working-tasks-create-sfx';
import { WorkplaceCreateSfx } from './workplace-create-sfx';

export const createSfxScreens: CreateSfxScreens = {
  'get-started': GetStartedCreateSfx,
  'select-sfx': SelectSfxCreateSfx,
  workingplace: WorkplaceCreateSfx,
  'working-tasks': WorkingTasksCreateSfx,
  'working-resources': WorkingResourcesCreateSfx,
  'working-risks': WorkingRisksCreateSfx,
  qualifications: QualificationsCreateSfx,
  'show-document': ShowDocumentCreateSfx,
  agreement: AgreementCreateSfx,
  success: SuccessCreateSfx,
};
