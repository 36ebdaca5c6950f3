import { booleanAttribute, Component, computed, input, linkedSignal } from '@angular/core';
import { CharacterCounter } from '../character-counter/character-counter';
import { ComponentStatusType } from '../component-status-type';
import { BxsFormElement } from '../form-control/bxs-form-element';
import { NativeField } from '../form-control/native-field';
import { valueReceiver } from '../form-control/value-receiver';
import { Label } from '../label/label';

/** Several lines of text. */
@Component({
  selector: 'bxs-textarea',
  imports: [CharacterCounter, Label, NativeField],
  templateUrl: './textarea.html',
  styleUrls: ['../form-control/field.scss', './textarea.scss'],
  providers: [valueReceiver(() => Textarea)],
})
export class Textarea extends BxsFormElement<string> {
  readonly charLimit = input<number>();
  readonly cols = input<number>();
  readonly rows = input(5);
  readonly placeholder = input('');
  readonly isDanger = input(false, { transform: booleanAttribute });
  readonly bottomLabel = input<string>();
  readonly bottomLabelStatus = input<ComponentStatusType>(ComponentStatusType.default);

  /** What the screen says holds until the user has been in the field; from then on the form control knows better. */
  protected readonly showsDanger = linkedSignal(() => this.isDanger());

  override readonly isWrong = computed(() => this.invalid() || this.showsDanger());

  protected edit(text: string): void {
    this.writeValue(text);
    this.onChange(text);
  }
}
