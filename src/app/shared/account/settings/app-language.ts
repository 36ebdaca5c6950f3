import { Component, computed, effect, inject, input } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { FormRadioGroupComponent, type RadioGroupConfig } from '#design-system/radio-group/form-radio-group-component';
import { Toggle } from '#design-system/toggle/toggle';
import { ScreenFrame } from '#shared/frame/screen-frame';
import type { AppLanguagePage } from './app-language-page';

/** What both roles see when they choose their language. */
@Component({
  selector: 'brx-app-language',
  imports: [FormRadioGroupComponent, ReactiveFormsModule, ScreenFrame, Toggle, TranslatePipe],
  template: `
    <brx-screen [page]="page()" [heading]="heading() | translate">
      <section class="card fields">
        <tbx-form-radio-group [config]="config()" [formControl]="marked" (checkedChange)="choose($event)" />
      </section>
      @if (page().showDevelopSettings) {
        <section class="card fields">
          <h2>Develop settings</h2>
          <bxs-toggle
            labelLeft
            spaceBetween
            label="XX: Translation strings visible"
            [value]="page().showTranslationKeys()"
            (change)="page().showTranslationKeys.set(!page().showTranslationKeys())"
          />
        </section>
      }
    </brx-screen>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class AppLanguage {
  private readonly translateService = inject(AppTranslateService);

  /** The page itself: `[page]="this"`. */
  readonly page = input.required<AppLanguagePage>();
  /** The keys of the title and of the question below it. */
  readonly heading = input.required<string>();
  readonly question = input.required<string>();

  protected readonly marked = new FormControl<string | null>(null);
  protected readonly config = computed((): RadioGroupConfig<string> => {
    const page = this.page();
    return {
      name: 'languagegroup',
      label: this.translateService.translate(this.question()),
      disabled: page.saving(),
      options: page.supportedLanguages().map(({ fullLanguage, language }) => ({
        value: fullLanguage,
        label: this.translateService.translate(language.toUpperCase()),
        lang: language,
      })),
    };
  });

  constructor() {
    effect(() => this.marked.setValue(this.page().language()));
  }

  protected async choose(code: string | null): Promise<void> {
    const page = this.page();
    if (!code || code === page.language()) return;
    await page.setLanguage(code);
    // Whatever has kept it from being stored, the mark shows what is.
    this.marked.setValue(page.language());
  }
}
