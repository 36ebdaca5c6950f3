import { Component } from '@angular/core';
import { animationOptions } from '../animation/animation-options';
import type { AnimationName } from '../animation/animation-options';
import { VectorAnimation } from '../animation/vector-animation';
import { Specimen } from './specimen';

const names: AnimationName[] = [
  'rocket',
  'piggybank',
  'balloons',
  'emptyView',
  'noConnection',
  'update',
  'invitation',
  'peopleSearch',
];

@Component({
  selector: 'bxs-animations-section',
  imports: [Specimen, VectorAnimation],
  template: `
    <div class="drawings">
      @for (drawing of drawings; track drawing.name) {
        <bxs-specimen stacked [name]="drawing.name"><bxs-animation [options]="drawing.options" /></bxs-specimen>
      }
    </div>
  `,
  styles: `
    .drawings {
      display: grid;
      grid-template-columns: repeat(auto-fill, minmax(9rem, 1fr));
      gap: var(--space-4);
    }
  `,
})
export class AnimationsSection {
  readonly drawings = names.map((name) => ({ name, options: animationOptions(name) }));
}
