import { inject } from '@angular/core';
import { AppController } from '#core/pages/app-controller';
import { succeed } from '#core/transport/refusal';
import { CustomerSubfunctionService } from '#domain/subfunctions/customer-subfunction-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { PdfModal } from '#shared/documents/pdf-modal';
import { FlowService } from '#shared/flows/flow-service';
import { CreateSfxFlow } from './job-sheets/create/create-sfx-flow';
import { createSfxScreens } from './job-sheets/create/create-sfx-screens';
import { SignJobsheetPage } from './job-sheets/sign/sign-jobsheet-page';

export const createJobSheet = () => inject(CreateSfxFlow).start(createSfxScreens);

/** Completed means that the customer disagrees with the sheet and describes the work anew. */
export async function signJobSheet({ subfunctionId }: { readonly subfunctionId: number }): Promise<void> {
  const creation = inject(CreateSfxFlow);
  const result = await inject(FlowService).start(SignJobsheetPage, { subfunctionId });
  if (result.type === 'completed') await creation.start(createSfxScreens, result.value);
}

export async function jobSheet({ customerSubfunctionId }: { readonly customerSubfunctionId: number }): Promise<void> {
  const jobSheets = inject(CustomerSubfunctionService);
  const heading = inject(AppController)._('infodocument.jobsheet.title');
  const load = async () => new Blob([succeed(await jobSheets.getJobSheet(customerSubfunctionId)).data]);
  await inject(BrxModalService).modal(PdfModal, { heading, fileName: heading, load, canZoom: true });
}
