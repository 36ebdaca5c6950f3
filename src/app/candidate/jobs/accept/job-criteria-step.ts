import { Component, computed, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { Picture } from '#design-system/picture/picture';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { OpenUrlService } from '#shared/phone/open-url-service';

const policies = {
  cancellation: { picture: 'img-cancel-mission', button: 'tk.next' },
  noshow: { picture: 'img-search', button: 'jobdetail.acceptoffer' },
} as const;

/** Tells what follows from cancelling, or from not coming, before the first yes to a company. */
@Component({
  selector: 'brx-job-criteria',
  imports: [Button, Checkbox, Picture, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'jobdetail.acceptoffer' | translate">
      <section class="card message">
        <bxs-picture [path]="picture()" />
        <h2>{{ text('title') | translate }}</h2>
        <p>{{ text('subtitle') | translate }}</p>
        @if (policy() === 'cancellation') {
          <bxs-button class="text-only" (click)="open()">
            {{ 'tk.acceptfirstoffer.cancellation.urltext' | translate }}
          </bxs-button>
        }
      </section>
      <bxs-checkbox
        footer
        [text]="text('checkboxlabel') | translate"
        [value]="isAgreed()"
        (valueChanged)="isAgreed.set(!!$event)"
      />
      <bxs-button footer expand="block" [disabled]="!isAgreed()" (click)="next()()">
        {{ look().button | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class JobCriteriaStep extends BasePage {
  override readonly screenName = 'Job-criteria';
  override readonly ctrl = inject(AppController);
  private readonly openUrlService = inject(OpenUrlService);

  readonly policy = input.required<keyof typeof policies>();
  readonly next = input.required<() => unknown>();
  protected readonly isAgreed = signal(false);
  protected readonly look = computed(() => policies[this.policy()]);
  protected readonly picture = computed(
    () => `assets/images/${this.look().picture}${this.isAgreed() ? '-checked' : ''}.svg`,
  );

  protected text(name: string): string {
    return `tk.acceptfirstoffer.${this.policy()}.${name}`;
  }

  protected open(): void {
    void this.openUrlService.openUrl(this._('tk.acceptfirstoffer.cancellation.url'));
  }
}
