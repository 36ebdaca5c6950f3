import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import type { CustomerJointCommittee } from '#core/models/joint-committee';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { quietly } from '#core/errors/quietly';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Once } from '#core/transport/once';
import { succeed } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import type { SubfunctionEntry } from '#domain/subfunctions/subfunction-service';
import { CustomerMissingInformationService } from '#shared/account/missing-information/customer-missing-information-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CustomerSubfunctionController } from '#customer/account/company-info/job-sheets/customer-subfunction-controller';
import { SubfunctionController } from '#customer/account/company-info/job-sheets/subfunction-controller';

interface CommitteeGroup {
  readonly jc: CustomerJointCommittee;
  readonly approvedSfx: readonly SubfunctionEntry[];
}

/** The job sheets that stand ready for the customer's joint committees. All are chosen unless unticked. */
@Component({
  selector: 'brx-settings-subfunction-defaults',
  imports: [Button, Checkbox, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'settings.sfxdefaults.title' | translate">
      <h2>{{ 'settings.sfxdefaults.select' | translate }}</h2>
      @if (hasSheets()) {
        <p class="soft">{{ 'settings.sfxdefaults.descr' | translate }}</p>
      }
      @for (group of jcItems(); track $index) {
        <section class="card fields">
          <h2>{{ group.jc.name }}</h2>
          @for (sfx of group.approvedSfx; track sfx.id) {
            <bxs-checkbox
              [value]="!unticked().includes(sfx.id)"
              [disabled]="owned().includes(sfx.id)"
              (valueChanged)="tick(sfx.id, !!$event)"
            >
              <span class="dotted">
                <span>{{ sfx.subfunctionName }}</span>
                <span>{{ 'tk.category' | translate }} {{ sfx.category }}</span>
                @if (owned().includes(sfx.id)) {
                  <span>{{ 'settings.sfxdefaults.owned' | translate }}</span>
                }
              </span>
            </bxs-checkbox>
          } @empty {
            <p class="soft">{{ 'settings.sfxdefaults.none' | translate }}</p>
          }
        </section>
      }
      <bxs-button footer class="outline" expand="block" (click)="goToCustomerSfx()">
        {{ 'settings.sfxdefaults.didntfind' | translate }}
      </bxs-button>
      <bxs-button
        footer
        expand="block"
        [disabled]="!selectedSubfxIds().length"
        [loading]="saving()"
        (click)="saveDefaultSubfunctions()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class SettingsSubfunctionDefaultsPage extends BasePage {
  readonly screenName = 'settings-subfunction-defaults';
  override readonly route = CustomerRoutes.sfxdefaults;
  override readonly ctrl = inject(CustomerSubfunctionController);
  private readonly alerts = inject(BrxAlertService);
  private readonly missingInformation = inject(CustomerMissingInformationService);
  private readonly once = inject(Once);
  private readonly subFxCtrl = inject(SubfunctionController);

  readonly saving = action();
  readonly jcItems = signal<readonly CommitteeGroup[]>([]);
  protected readonly hasSheets = computed(() => this.jcItems().some(({ approvedSfx }) => approvedSfx.length > 0));
  /** Job sheets that the customer has. */
  readonly owned = signal<readonly number[]>([]);
  readonly unticked = signal<readonly number[]>([]);
  readonly selectedSubfxIds = computed(() => {
    const all = this.jcItems().flatMap(({ approvedSfx }) => approvedSfx.map(({ id }) => id));
    return [...new Set(all)].filter((id) => !this.owned().includes(id) && !this.unticked().includes(id));
  });

  protected override async brxGetData(): Promise<void> {
    const { results } = succeed(await this.subFxCtrl.getSubfunctionsDefaultOnly());
    const { jcs, subfunctions } = this.ctrl.customer;
    this.owned.set(subfunctions.map(({ id }) => id));
    this.jcItems.set(
      jcs.map((jc) => ({ jc, approvedSfx: results.filter(({ pc, type }) => pc === jc.pc && type === jc.type) })),
    );
  }

  protected tick(id: number, isTicked: boolean): void {
    this.unticked.update((all) => [...all.filter((one) => one !== id), ...(isTicked ? [] : [id])]);
  }

  saveDefaultSubfunctions(): Promise<void> {
    const ids = this.selectedSubfxIds();
    const areMade = async () => {
      await this.ctrl.getCustomer();
      return ids.every((id) => this.ctrl.customer.subfunctions.some((own) => own.id === id));
    };
    return this.saving.run(
      () => this.once.change(['job sheets', ids], () => this.ctrl.saveDefaultSubfunctions(ids), areMade),
      async () => {
        this.missingInformation.setMissingItemDone(CustomerRoutes.createsfx);
        const [{ value }] = await Promise.all([this.askWhatNext(), quietly(this.ctrl.getCustomer())]);
        if (value === 'settings') return this.goBack();
        if (value === 'addsfx') return this.goToCustomerSfx();
        return this.load();
      },
    );
  }

  private askWhatNext() {
    return this.alerts.alertP({
      header: this._('settings.sfxdefaults.done'),
      buttons: [
        { text: this._('settings.sfxdefaults.addnewsfx'), value: 'addsfx', cssClass: 'alert-button-outline' },
        { text: this._('settings.sfxdefaults.backtosettings'), value: 'settings' },
      ],
    });
  }

  goToCustomerSfx(): Promise<void> {
    const [{ route }] = this.brxRouter.getNavigationStack();
    return this.brxRouter.setRootAbove([route], CustomerRoutes.createsfx);
  }
}
