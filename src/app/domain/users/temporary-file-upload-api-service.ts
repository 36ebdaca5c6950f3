import { inject, Injectable, type Provider } from '@angular/core';
import type { Observable } from 'rxjs';
import type { ApiTemporaryFile } from '#api/core/models/accounts';
import { UsersCoreApi } from '#api/core/users-core-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { SharedUserTemporaryFileUploadService } from './shared-user-temporary-file-upload-service';

@Injectable()
class TemporaryFileUploadApiService extends SharedUserTemporaryFileUploadService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly apiService = inject(UsersCoreApi);

  override uploadTemporaryFile(file: Blob): Observable<ApiTemporaryFile> {
    return this.apiService.userTemporaryFilesUploadFile({ userid: this.activeUser.id, file, body: '{}' });
  }
}

export const temporaryFileUploadProviders: Provider[] = [
  { provide: SharedUserTemporaryFileUploadService, useClass: TemporaryFileUploadApiService },
];
