import { booleanAttribute, Component, computed, inject, input, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { type PdfSource, PdfViewer } from './pdf-viewer';

const minimum = 30;
const maximum = 150;
const step = 10;
/** Pixels that an A4 page measures at 100 percent. */
const pageWidth = 794;

/** A PDF that people in a browser can make larger and smaller. On phones it is as wide as the screen. */
@Component({
  selector: 'brx-zoomable-pdf',
  imports: [Button, Icon, PdfViewer, TranslatePipe],
  template: `
    @if (enableZoomFunctionality()) {
      <div class="zoom" role="group" [attr.aria-label]="'show.jobsheet.changezoom' | translate">
        <bxs-button
          class="text-only icon-only"
          [aria-label]="'pdf.zoom.out' | translate"
          [disabled]="zoomLevel() <= minimum"
          (click)="adjustZoomLevel(-step)"
        >
          <bxs-icon name="minus" />
        </bxs-button>
        <span>{{ 'show.jobsheet.changezoom' | translate }}</span>
        <bxs-button
          class="text-only icon-only"
          [aria-label]="'pdf.zoom.in' | translate"
          [disabled]="zoomLevel() >= maximum"
          (click)="adjustZoomLevel(step)"
        >
          <bxs-icon name="plus" />
        </bxs-button>
      </div>
    }
    <brx-pdf-viewer
      [attr.aria-label]="label()"
      [src]="src()"
      [zoom]="enableZoomFunctionality() ? zoomLevel() : 'page-width'"
      (loaded)="loaded.emit()"
      (failed)="failed.emit($event)"
    />
  `,
  styles: `
    :host {
      display: block;
    }

    .zoom {
      display: flex;
      gap: var(--space-2);
      align-items: center;
      justify-content: center;
      color: var(--ink-soft);
    }

    brx-pdf-viewer {
      overflow-x: auto;
    }
  `,
})
export class ZoomablePdf {
  private readonly isInBrowser = inject(BrxPlatformService).isBrowser();
  readonly src = input.required<PdfSource>();
  /** What the document is, for screen readers. */
  readonly label = input.required<string>();
  readonly canZoom = input(false, { transform: booleanAttribute });
  readonly loaded = output();
  readonly failed = output<unknown>();

  protected readonly minimum = minimum;
  protected readonly maximum = maximum;
  protected readonly step = step;
  protected readonly enableZoomFunctionality = computed(() => this.canZoom() && this.isInBrowser);
  /** In percent. A narrow window begins with what fits. */
  readonly zoomLevel = signal(clamp(Math.min(70, Math.floor((10 * innerWidth) / pageWidth) * 10)));

  adjustZoomLevel(change: number): void {
    this.zoomLevel.update((level) => clamp(level + change));
  }
}

const clamp = (level: number) => Math.min(maximum, Math.max(minimum, level));
