import { Component, inject, input, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Specimen } from '#design-system/gallery/specimen';
import { TextInput } from '#design-system/text-input/text-input';
import { Flow } from '../flows/flow';
import { FlowService } from '../flows/flow-service';
import { PageHeader } from '../frame/page-header/page-header';

interface Badge {
  readonly name: string;
  readonly colour: string;
}

@Component({
  selector: 'brx-demo-badge-result',
  imports: [Button, IonContent, PageHeader],
  template: `
    <brx-page-header heading="Your badge" (goBack)="goBack()" />
    <ion-content>
      <p>{{ badge().colour }} badge for {{ badge().name }}</p>
      <bxs-button expand="block" (click)="flow.complete(badge())">Order it</bxs-button>
      <bxs-button class="outline" expand="block" (click)="startAgain()">Start again</bxs-button>
    </ion-content>
  `,
  styleUrls: ['../dialogs/padded-content.scss'],
  styles: `
    bxs-button {
      margin-bottom: var(--space-4);
    }
  `,
})
class DemoBadgeResult extends BasePage {
  override readonly screenName = 'Demo-badge-result';
  protected readonly flow = inject<Flow<Badge>>(Flow);
  readonly badge = input.required<Badge>();

  protected startAgain(): void {
    void this.flow.setRoot(DemoBadgeName, { colours: ['Red', 'Blue'] });
  }
}

@Component({
  selector: 'brx-demo-badge-colour',
  imports: [Button, IonContent, PageHeader],
  template: `
    <brx-page-header heading="Which colour?" (goBack)="goBack()" />
    <ion-content>
      @for (colour of colours(); track colour) {
        <bxs-button class="outline" expand="block" (click)="choose(colour)">{{ colour }}</bxs-button>
      }
    </ion-content>
  `,
  styleUrls: ['../dialogs/padded-content.scss'],
  styles: `
    bxs-button {
      margin-bottom: var(--space-4);
    }
  `,
})
class DemoBadgeColour extends BasePage {
  override readonly screenName = 'Demo-badge-colour';
  private readonly flow = inject(Flow);
  readonly name = input.required<string>();
  readonly colours = input.required<readonly string[]>();

  protected choose(colour: string): void {
    void this.flow.push(DemoBadgeResult, { badge: { name: this.name(), colour } });
  }
}

@Component({
  selector: 'brx-demo-badge-name',
  imports: [Button, IonContent, PageHeader, TextInput],
  template: `
    <brx-page-header heading="Whose badge?" (goBack)="ctrl.goBack()" />
    <ion-content>
      <bxs-text-input label="Name" (valueChange)="name.set($event ?? '')" />
      <bxs-button expand="block" (click)="next()">Next</bxs-button>
    </ion-content>
  `,
  styleUrls: ['../dialogs/padded-content.scss'],
  styles: `
    bxs-button {
      margin-top: var(--space-4);
    }
  `,
})
class DemoBadgeName extends BasePage {
  override readonly screenName = 'Demo-badge-name';
  override readonly ctrl = inject(AppController);
  readonly flow = inject<Flow<Badge>>(Flow);
  readonly colours = input.required<readonly string[]>();
  protected readonly name = signal('');

  protected next(): void {
    void this.flow.push(DemoBadgeColour, { name: this.name(), colours: this.colours() });
  }
}

@Component({
  selector: 'brx-flows-section',
  imports: [Button, Specimen],
  template: `
    <bxs-specimen name="Several steps in a modal" stacked>
      <bxs-button (click)="open()">Order a badge</bxs-button>
      <output>{{ result() }}</output>
    </bxs-specimen>
  `,
})
export class FlowsSection {
  private readonly flows = inject(FlowService);
  readonly result = signal('');

  async open(): Promise<void> {
    const result = await this.flows.start(DemoBadgeName, { colours: ['Green', 'Yellow'] });
    this.result.set(result.type === 'completed' ? `${result.value.colour} for ${result.value.name}` : 'Cancelled');
  }
}
