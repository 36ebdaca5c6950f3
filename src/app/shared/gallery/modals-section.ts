import { Component, computed, inject, input, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxToastService, type ToastKind } from '#core/feedback/brx-toast-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Button } from '#design-system/button/button';
import { Specimen } from '#design-system/gallery/specimen';
import { BaseModal } from '../dialogs/base-modal';
import { BrxModalService } from '../dialogs/brx-modal-service';
import { ConfirmModal, type ConfirmModalConfig } from '../dialogs/notice/confirm-modal';
import { type InformationModalConfig, InformationModalComponent } from '../dialogs/notice/information-modal-component';
import { PageHeader } from '../frame/page-header/page-header';

@Component({
  selector: 'brx-demo-modal',
  imports: [Button, IonContent, PageHeader],
  template: `
    <brx-page-header [heading]="'Modal ' + depth()" (goBack)="dismiss()" />
    <ion-content>
      <bxs-button class="outline" expand="block" (click)="openNext()">Open modal {{ depth() + 1 }}</bxs-button>
      <bxs-button class="outline" expand="block" (click)="ask()">Ask something</bxs-button>
      <bxs-button expand="block" (click)="dismiss('Result of ' + depth())">Save modal {{ depth() }}</bxs-button>
      <output>{{ answer() }}</output>
    </ion-content>
  `,
  styleUrls: ['../dialogs/padded-content.scss'],
  styles: `
    bxs-button {
      margin-top: var(--space-4);
    }
  `,
})
class DemoModal extends BaseModal {
  private readonly alerts = inject(BrxAlertService);
  readonly depth = input(1);
  readonly answer = signal('');

  async openNext(): Promise<void> {
    const props = { depth: this.depth() + 1 };
    this.answer.set((await this.brxModalService.openModal<string>(DemoModal, props)) ?? 'Nothing');
  }

  async ask(): Promise<void> {
    this.answer.set((await this.alerts.alertYesNo('Leave without saving?')) ? 'Yes' : 'No');
  }
}

@Component({
  selector: 'brx-demo-sheet',
  imports: [Button],
  template: `
    <div class="inner-content">
      <h2>{{ title() }}</h2>
      @for (line of lines(); track line) {
        <p>{{ line }}. You find the badge at the reception. Ask for Ines, she shows you around.</p>
      }
      <bxs-button expand="block" (click)="dismiss('Understood')">Understood</bxs-button>
    </div>
  `,
})
class DemoSheet extends BaseModal {
  readonly title = input('');
  readonly length = input(1);
  readonly lines = computed(() => Array.from({ length: this.length() }, (_, index) => index + 1));
}

@Component({
  selector: 'brx-modals-section',
  imports: [Button, Specimen, TranslatePipe],
  template: `
    <bxs-specimen name="Modals" stacked>
      <bxs-button (click)="open()">Open a modal</bxs-button>
      <bxs-button (click)="openSheet(1)">Open a sheet</bxs-button>
      <bxs-button (click)="openSheet(30)">Open a long sheet</bxs-button>
      <bxs-button (click)="openCard()">Open a card</bxs-button>
      <output>{{ result() }}</output>
    </bxs-specimen>
    <bxs-specimen name="Notices and questions" stacked>
      @for (one of questions; track one.title) {
        <bxs-button class="outline" (click)="confirm(one)">{{ one.title | translate }}</bxs-button>
      }
      <bxs-button class="outline" (click)="inform()">Information</bxs-button>
    </bxs-specimen>
    <bxs-specimen name="Toasts">
      @for (kind of toastKinds; track kind) {
        <bxs-button class="outline" (click)="toasts.showToast('Your changes are saved', kind)">{{ kind }}</bxs-button>
      }
    </bxs-specimen>
    <bxs-specimen name="Alerts">
      <bxs-button class="outline" (click)="alerts.alertOk('Your hours are on their way to the customer.')">
        Message
      </bxs-button>
      <bxs-button class="outline" (click)="ask()">Question</bxs-button>
    </bxs-specimen>
  `,
})
export class ModalsSection {
  private readonly modals = inject(BrxModalService);
  readonly alerts = inject(BrxAlertService);
  readonly toasts = inject(BrxToastService);
  readonly toastKinds: readonly ToastKind[] = ['success', 'warning', 'error'];
  readonly result = signal('');
  readonly questions: readonly ConfirmModalConfig[] = [
    {
      type: 'warning',
      title: 'tk.timesheets.candidate.didNotWorkModal.title',
      text: 'tk.timesheets.candidate.didNotWorkModal.text',
      textTranslationData: { customerName: 'Café <Zon & Zee>', date: '09.03.' },
      confirmButtonText: 'tk.confirm',
      cancelButtonText: 'tk.cancel',
    },
    {
      type: 'danger',
      title: 'tk.timesheets.expense.remove.title',
      text: 'tk.timesheets.expense.remove.text',
      confirmButtonText: 'tk.remove',
      cancelButtonText: 'tk.cancel',
    },
  ];

  async open(): Promise<void> {
    this.show(await this.modals.openModal(DemoModal, { depth: 1 }));
  }

  async openSheet(length: number): Promise<void> {
    const props = { title: 'Before you start', length };
    this.show(await this.modals.openBottomModal(DemoSheet, props, { backdropDismiss: true }));
  }

  async openCard(): Promise<void> {
    const cssClass = 'variable-modal variable-modal--small';
    this.show(await this.modals.modal(DemoSheet, { title: 'Well done' }, { cssClass }));
  }

  async ask(): Promise<void> {
    this.show((await this.alerts.alertYesNo('Do you want to withdraw?')) ? 'Yes' : 'No');
  }

  async confirm(question: ConfirmModalConfig): Promise<void> {
    this.show(await this.modals.openBottomModal(ConfirmModal, { ...question }));
  }

  async inform(): Promise<void> {
    const notice: InformationModalConfig = {
      modalTitle: 'tk.certificate.error.missing',
      modalText: 'Ask <Emma> for it.',
      translateText: false,
      buttonText: 'tk.ok',
      showIcon: true,
      showTopBorder: true,
    };
    this.show(await this.modals.openBottomModal(InformationModalComponent, { ...notice }));
  }

  private show(result: unknown): void {
    this.result.set(String(result ?? 'Nothing'));
  }
}
