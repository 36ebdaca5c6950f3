import { Component, output, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { BX_CURRENT_APP } from '../app-context/app-defaults';
import { AppKind } from '../common/app/app-kind';
import { AppTranslateService } from '../texts/app-translate-service';
import { AddBEMModifier } from './add-bem-modifier';
import { ComponentLoader } from './component-loader';
import { LabelRequired } from './label-required';

@Component({ selector: 'brx-hours', template: `<button (click)="componentEventEmitted.emit('saved')">Hours</button>` })
class Hours {
  readonly componentEventEmitted = output<string>();
}

@Component({ selector: 'brx-rest', template: 'Rest' })
class Rest {}

@Component({
  imports: [AddBEMModifier, ComponentLoader, LabelRequired],
  template: `
    <h2 labelRequired [class]="'card' | addBEMModifier: 'big'">Name</h2>
    <ng-container componentLoader [component]="step()" (componentEventEmitted)="heard.set($event)" />
  `,
})
class Screen {
  readonly step = signal<typeof Hours | typeof Rest>(Hours);
  readonly heard = signal<unknown>(undefined);
}

describe('view helpers', () => {
  async function open(app: AppKind) {
    const translate = (key: string) => `[${key}]`;
    TestBed.configureTestingModule({
      providers: [
        { provide: BX_CURRENT_APP, useValue: app },
        { provide: AppTranslateService, useValue: { translate } },
      ],
    });
    const fixture = TestBed.createComponent(Screen);
    await fixture.whenStable();
    return { fixture, element: fixture.nativeElement as HTMLElement, screen: fixture.componentInstance };
  }

  it.each([
    [AppKind.Mobile, '"*"'],
    [AppKind.Desktop, '"[forms.required]"'],
  ])('marks required headings on %s with %s', async (app, mark) => {
    const heading = (await open(app)).element.querySelector('h2');
    expect([...(heading?.classList ?? [])].sort()).toEqual(['card', 'card--big', 'label-required']);
    expect(heading?.style.getPropertyValue('--required-text')).toBe(mark);
  });

  it('changes the shown component and passes its events on', async () => {
    const { fixture, element, screen } = await open(AppKind.Mobile);
    element.querySelector('button')?.click();
    expect(screen.heard()).toBe('saved');
    screen.step.set(Rest);
    await fixture.whenStable();
    expect(element.textContent?.trim()).toBe('NameRest');
  });
});
