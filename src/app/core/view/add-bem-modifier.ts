import { Pipe, type PipeTransform } from '@angular/core';

/** `'card' | addBEMModifier: 'big'` gives the classes "card card--big". */
@Pipe({ name: 'addBEMModifier' })
export class AddBEMModifier implements PipeTransform {
  transform(block: string, modifier: string): string {
    return `${block} ${block}--${modifier}`;
  }
}
