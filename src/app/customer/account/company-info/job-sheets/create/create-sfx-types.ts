import type { Type } from '@angular/core';

export type CreateSfxStepType =
  | 'get-started'
  | 'select-sfx'
  | 'workingplace'
  | 'working-tasks'
  | 'working-resources'
  | 'working-risks'
  | 'qualifications'
  | 'show-document'
  | 'agreement'
  | 'success';

/** What a step has to know beside the chosen work. */
export interface CreateSfxStepOptions {
  /** How many entries have to be chosen. */
  readonly minimum?: number;
  readonly showDriverLicence?: boolean;
  readonly showCertificateOfGoodConduct?: boolean;
  readonly defaultCertificateOfGoodConduct?: boolean;
  readonly jobSheetDocUrl?: Uint8Array;
  readonly contactByBackOffice?: boolean;
}

export interface CreateSfxFlowStep {
  readonly type: CreateSfxStepType;
  readonly options?: CreateSfxStepOptions;
}

export type CreateSfxScreens = Readonly<Record<CreateSfxStepType, Type<unknown>>>;

/** What the choice of the work adds to the job sheet, and what the later steps have to know of it. */
export interface SelectedWork {
  readonly subfunctionId: number;
  readonly isMedicalExaminationRequired: boolean;
  readonly isDangerousOrUnhealthy: boolean;
}
