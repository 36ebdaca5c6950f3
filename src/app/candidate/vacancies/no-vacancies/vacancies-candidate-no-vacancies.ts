import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { action } from '#core/pages/action';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Picture } from '#design-system/picture/picture';
import { VacanciesCandidateNoVacanciesFacadeService } from './vacancies-candidate-no-vacancies-facade-service';

/** To those who do the one kind of work, the other is offered. */
const offers = {
  freelance: {
    text: 'tk.candidateVacancies.currentlynoopenvacancies.becomeFreelanceText',
    button: 'tk.candidateVacancies.currentlynoopenvacancies.becomeFreelanceButton',
  },
  interim: {
    text: 'tk.candidateVacancies.currentlynoopenvacancies.becomeInterimText',
    button: 'tk.candidateVacancies.currentlynoopenvacancies.becomeInterimButton',
  },
};

@Component({
  selector: 'brx-vacancies-candidate-no-vacancies',
  imports: [Button, Icon, Picture, TranslatePipe],
  providers: [VacanciesCandidateNoVacanciesFacadeService],
  template: `
    <section class="card message">
      <bxs-picture path="assets/images/no-vacancies.svg" />
      <h2>{{ 'vacancies.currentlynoopenvacanciestitle' | translate }}</h2>
      <p class="soft">{{ offer()?.text ?? 'vacancies.currentlynoopenvacancies' | translate }}</p>
      @if (!facade.allActivitiesDisallowed && isExclusive() !== undefined) {
        <bxs-button class="outline" [loading]="finding()" (click)="onClickButton()">
          @if (isExclusive()) {
            {{ 'vacancies.gotosettings' | translate }}
          } @else {
            <bxs-icon name="arrows-rotate" />
            {{ 'serverdown.refresh' | translate }}
          }
        </bxs-button>
      }
      @if (offer(); as other) {
        <bxs-button class="text-only" (click)="facade.goToStatus()">{{ other.button | translate }}</bxs-button>
      }
    </section>
  `,
  styles: `
    :host {
      display: block;
    }
  `,
})
export class VacanciesCandidateNoVacancies {
  protected readonly facade = inject(VacanciesCandidateNoVacanciesFacadeService);
  protected readonly finding = action();

  protected readonly isExclusive = toSignal(this.facade.getHasCustomerExclusiveNotifications());
  protected readonly offer = computed(() =>
    this.facade.showStatuteButton$() ? offers[this.facade.hasInterimIntention$() ? 'freelance' : 'interim'] : undefined,
  );

  protected onClickButton(): unknown {
    return this.isExclusive() ? this.facade.goToEmployerSettings() : this.finding.run(() => this.facade.findInvites());
  }
}
