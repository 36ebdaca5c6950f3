import { Component, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { skip } from 'rxjs';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { Door, inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { AutobackupFound } from './autobackup-found';
import { AutobackupNotFound } from './autobackup-not-found';
import { CustomerAutobackupService, type Search } from './autobackup-day';

const place = new Door<{ readonly autobackupid: unknown }>(`${CustomerRoutes.autobackup}?autobackupid`);

/** How the search for a stand-in goes, or how it has ended. */
@Component({
  selector: 'brx-customer-autobackup-job-manage',
  imports: [AutobackupFound, AutobackupNotFound, Button, ScreenFrame, TranslatePipe],
  templateUrl: './customer-autobackup-job-manage-page.html',
})
export class CustomerAutobackupJobManagePage extends BasePage {
  override readonly screenName = 'customer-autobackup';
  override readonly route = CustomerRoutes.autobackup;
  override readonly ctrl = inject(AppController);
  private readonly service = inject(CustomerAutobackupService);

  private id = Number(inputOf(place)?.autobackupid);
  protected readonly search = signal<Search | undefined>(undefined);
  protected readonly closing = action();

  constructor() {
    super();
    // Another message about another day, while this one is on screen.
    this.queryParamsObservable$.pipe(skip(1), takeUntilDestroyed()).subscribe(({ autobackupid }) => {
      if (!autobackupid || Number(autobackupid) === this.id) return;
      this.id = Number(autobackupid);
      this.search.set(undefined);
      void this.load();
    });
  }

  protected override async brxGetData(): Promise<void> {
    const { id } = this;
    if (!id) return this.backToOpener(); // No day that could be looked up.
    const search = await this.service.getSearch(id);
    if (id === this.id) this.search.set(search);
  }

  protected closeAutoBackupDay(): Promise<void> {
    return this.closing.run(
      () => this.service.closeAutoBackupDay(this.id),
      () => this.goRoot(),
    );
  }
}
