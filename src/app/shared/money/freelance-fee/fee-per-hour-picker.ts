import { booleanAttribute, Component, computed, ElementRef, inject, input, output, signal } from '@angular/core';
import type { OnChanges, OnInit, SimpleChanges } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { debounce, distinctUntilChanged, map, merge, Subject, timer } from 'rxjs';
import { round } from '#core/common/values/values';
import { escapeMarkup } from '#core/errors/escape-markup';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { NumberInput } from '#design-system/number-input/number-input';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { feeStatus, type FeePerHourInformation } from './fee-status';

/** What a customer pays a freelancer for an hour, beside what others pay. */
@Component({
  selector: 'brx-fee-per-hour-picker',
  imports: [AmountPipe, Button, Icon, Label, NumberInput, ReactiveFormsModule, TranslatePipe],
  templateUrl: './fee-per-hour-picker.html',
  styleUrl: './fee-per-hour-picker.scss',
  host: { '(document:pointerdown)': 'onPress($event)' },
})
export class FeePerHourPicker implements OnChanges, OnInit {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly sharedTranslateService = inject(AppTranslateService);

  readonly feePerHourInformation = input<FeePerHourInformation>();
  readonly wagePerHour = input(0);
  readonly showStatusText = input(true, { transform: booleanAttribute });
  readonly wagePerHourChange = output<number>();

  readonly feePerHourFormControl = new FormControl(0, { nonNullable: true, validators: Validators.required });
  protected readonly addValue = 1;
  protected readonly errors = toSignal(
    this.feePerHourFormControl.events.pipe(
      map(() => (this.feePerHourFormControl.dirty ? this.feePerHourFormControl.errors : null)),
    ),
  );

  /** The fee once nobody has changed it for a moment. */
  private readonly fee = signal(0);
  private isTyping = false;
  /** Ends the wait for more digits: the next press must not take the former fee along. */
  protected readonly settled$ = new Subject<void>();

  private readonly information = computed(() => this.feePerHourInformation() ?? {});
  protected readonly limits = computed(() => ({
    minimum: this.information().minimumFeePerHour ?? 0,
    maximum: this.information().maximumFeePerHour || Infinity,
  }));
  protected readonly range = computed(
    () => this.information().calculatedRecommendedFeePerHourRange ?? { minimum: 0, maximum: 0 },
  );
  protected readonly status = computed(() => feeStatus(this.fee(), this.information()));
  protected readonly recommendation = computed(() =>
    this.sharedTranslateService.translate('tk.feeperhour.recommended-for-subfunction.text', {
      subfunctionName: escapeMarkup(this.information().name ?? ''),
    }),
  );

  constructor() {
    this.feePerHourFormControl.valueChanges
      .pipe(
        debounce(() => merge(timer(500), this.settled$)),
        map(Number),
        distinctUntilChanged(),
        takeUntilDestroyed(),
      )
      .subscribe((fee) => {
        this.fee.set(fee);
        this.wagePerHourChange.emit(fee);
      });
  }

  ngOnInit(): void {
    if (!this.feePerHourInformation()) throw new Error('Fee per hour information is required');
    const { minimum, maximum } = this.limits();
    this.feePerHourFormControl.addValidators([Validators.min(minimum), Validators.max(maximum)]);
    this.feePerHourFormControl.setValue(this.wagePerHour(), { emitEvent: false });
    this.fee.set(this.wagePerHour());
  }

  /** The screen hands back what somebody may still be typing: the "1" of "15" is no fee yet. */
  ngOnChanges({ wagePerHour }: SimpleChanges): void {
    if (wagePerHour && !wagePerHour.firstChange && !this.isTyping) this.clamp();
  }

  protected add(step: number): void {
    this.feePerHourFormControl.markAsDirty();
    this.feePerHourFormControl.setValue(Math.max(0, round(this.feePerHourFormControl.value + step, 2)));
  }

  protected startTyping(): void {
    this.isTyping = true;
  }

  protected stopTyping(): void {
    this.isTyping = false;
    if (this.feePerHourFormControl.dirty) this.clamp();
    this.settled$.next();
  }

  /** Not every phone moves the focus when somebody touches a button, so leaving the field is not enough. */
  protected onPress({ target }: Event): void {
    if (!this.isTyping && !this.host.contains(target as Node)) this.settled$.next();
  }

  private clamp(): void {
    const { minimum, maximum } = this.limits();
    const { value } = this.feePerHourFormControl;
    const fee = value > maximum ? maximum : Math.max(value, minimum);
    if (fee !== value) this.feePerHourFormControl.setValue(fee);
    this.fee.set(fee);
  }
}
