import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { FeePerHourPicker } from './fee-per-hour-picker';
import { feeStatus, type FeePerHourInformation } from './fee-status';

const information: FeePerHourInformation = {
  name: 'Barista <img src=x onerror=alert(1)>',
  minimumFeePerHour: 11,
  calculatedRecommendedFeePerHourRange: { minimum: 12, maximum: 15 },
};

@Component({
  imports: [FeePerHourPicker],
  template: `<brx-fee-per-hour-picker
    [feePerHourInformation]="information()"
    [wagePerHour]="fee()"
    (wagePerHourChange)="take($event)"
  />`,
})
class Screen {
  readonly information = signal(information);
  readonly fee = signal(14);
  readonly taken: number[] = [];

  take(fee: number): void {
    this.taken.push(fee);
    this.fee.set(fee);
  }
}

describe('the fee of a freelancer', () => {
  it.each([
    [12, 'good-price'],
    [15, 'good-price'],
    [11.5, 'low-price'],
    [10, undefined],
    [50, undefined],
    [51, 'high-price'],
  ])('of %d euros is a %s', (fee, look) => {
    expect(feeStatus(fee, information)?.look).toBe(look);
  });

  it('is never high below a maximum', () => {
    expect(feeStatus(60, { ...information, maximumFeePerHour: 70 })).toBeUndefined();
  });

  describe('in its field', () => {
    beforeEach(() => vi.useFakeTimers());
    afterEach(() => vi.useRealTimers());

    async function open(given = information) {
      TestBed.configureTestingModule({ providers: [provideTranslateService()] });
      const language = TestBed.inject(AppTranslateService).getCurrentLanguage();
      const texts = { 'tk.feeperhour.recommended-for-subfunction.text': 'Recommended for {{subfunctionName}}' };
      TestBed.inject(TranslateService).setTranslation(language, texts);
      const fixture = TestBed.createComponent(Screen);
      fixture.componentInstance.information.set(given);
      fixture.detectChanges();
      const element = fixture.nativeElement as HTMLElement;
      const field = element.querySelector('input')!;
      const pause = async () => {
        await vi.advanceTimersByTimeAsync(500);
        fixture.detectChanges();
      };
      const type = (text: string) => {
        field.value = text;
        field.dispatchEvent(new Event('input'));
      };
      const press = (name: string) => element.querySelector<HTMLElement>(`[aria-label="${name}"]`)!.click();
      return { screen: fixture.componentInstance, element, field, pause, type, press };
    }

    it('may be typed slowly, and is kept in its limits once the field is left', async () => {
      const { screen, element, field, pause, type } = await open();
      field.dispatchEvent(new Event('focus'));
      type('1');
      await pause();
      expect(field.value).toBe('1');
      expect(element.querySelector('[role=alert]')?.textContent).toContain('tk.feeperhour.error.minimum');
      type('18');
      type('19');
      await pause();
      expect(screen.taken).toEqual([1, 19]);
      type('5');
      field.dispatchEvent(new Event('blur'));
      await pause();
      expect(screen.taken).toEqual([1, 19, 11]);
      expect(field.value).toBe('11');
    });

    it('goes up and down by a euro, back to the maximum when the screen hands it back', async () => {
      const { screen, field, pause, press } = await open({ ...information, maximumFeePerHour: 14 });
      press('tk.feeperhour.more');
      await pause();
      expect(screen.taken).toEqual([15]);
      await pause();
      expect([field.value, screen.taken]).toEqual(['14', [15, 14]]);
      press('tk.feeperhour.less');
      await pause();
      expect(screen.taken).toEqual([15, 14, 13]);
    });

    it('is passed on before the next press', async () => {
      const { screen, field, type, press } = await open();
      field.dispatchEvent(new Event('focus'));
      type('18');
      field.dispatchEvent(new Event('blur'));
      expect(screen.taken).toEqual([18]);
      press('tk.feeperhour.more');
      press('tk.feeperhour.more');
      document.body.dispatchEvent(new Event('pointerdown', { bubbles: true }));
      expect(screen.taken).toEqual([18, 20]);
    });

    it('shows the name of the work as text', async () => {
      const { element } = await open();
      expect(element.textContent).toContain('Recommended for Barista <img');
      expect(element.querySelector('img')).toBeNull();
    });
  });
});
