import { Component, effect, ElementRef, inject, input, output, ViewEncapsulation } from '@angular/core';
import type { PDFDocumentProxy, PDFPageProxy } from 'pdfjs-dist';
import type { TextContent } from 'pdfjs-dist/types/src/display/api';
import { quietly } from '#core/errors/quietly';

export type PdfSource = Blob | Uint8Array | string;
export type PdfZoom = number | 'page-width';

/** PDF measures in 72 points to the inch, screens in 96 pixels. */
const pixelsPerPoint = 96 / 72;

/**
 * Shows all pages of a PDF under each other. Its program is loaded with the first document. Until `loaded` comes the
 * element is empty: the screen decides what stands there meanwhile.
 */
@Component({
  selector: 'brx-pdf-viewer',
  template: '',
  styleUrl: './pdf-viewer.scss',
  // The pages are made by hand, so they carry no mark of this component.
  encapsulation: ViewEncapsulation.None,
  host: { tabindex: '0' },
})
export class PdfViewer {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  /** The document itself, or its address. */
  readonly src = input.required<PdfSource>();
  /** In percent, or as wide as there is room. */
  readonly zoom = input<PdfZoom>('page-width');
  readonly loaded = output();
  readonly failed = output<unknown>();

  constructor() {
    effect((onCleanup) => {
      const showing = this.show(this.src(), this.zoom());
      onCleanup(async () => (await showing)?.loadingTask.destroy());
    });
  }

  private async show(src: PdfSource, zoom: PdfZoom): Promise<PDFDocumentProxy | undefined> {
    try {
      const pdf = await open(src);
      const pages: HTMLElement[] = [];
      for (let number = 1; number <= pdf.numPages; number++)
        pages.push(await this.draw(await pdf.getPage(number), zoom));
      // Somebody may have asked for another document or zoom meanwhile.
      if (src === this.src() && zoom === this.zoom()) {
        this.host.replaceChildren(...pages);
        this.loaded.emit();
      }
      return pdf;
    } catch (error) {
      this.failed.emit(error);
      return undefined;
    }
  }

  private async draw(page: PDFPageProxy, zoom: PdfZoom): Promise<HTMLElement> {
    const { width } = page.getViewport({ scale: 1 });
    const shownWidth = zoom === 'page-width' ? this.host.clientWidth || width : (width * pixelsPerPoint * zoom) / 100;
    const viewport = page.getViewport({ scale: (shownWidth / width) * devicePixelRatio });
    const canvas = document.createElement('canvas');
    canvas.width = viewport.width;
    canvas.height = viewport.height;
    canvas.style.width = zoom === 'page-width' ? '100%' : `${shownWidth}px`;
    await page.render({ canvas, viewport }).promise;

    // Screen readers read the words of the page in place of its picture. Everybody else can do without.
    canvas.role = 'img';
    canvas.ariaLabel = (await quietly(readText(page))) ?? null;
    return canvas;
  }
}

/** Safari and older Chromes can't loop over a stream, as `getTextContent` does. */
async function readText(page: PDFPageProxy): Promise<string> {
  const words: string[] = [];
  const write = ({ items }: TextContent) => void words.push(...items.map((item) => ('str' in item ? item.str : '')));
  await page.streamTextContent().pipeTo(new WritableStream({ write }));
  return words.join(' ');
}

async function open(src: PdfSource): Promise<PDFDocumentProxy> {
  // This build runs on the web views of older phones, too.
  const { getDocument, GlobalWorkerOptions } = await import('pdfjs-dist/legacy/build/pdf.mjs');
  GlobalWorkerOptions.workerSrc = 'assets/pdf.worker.min.mjs';
  if (typeof src === 'string') return getDocument({ url: src }).promise;
  // The worker takes the bytes away, and the screen may still want to share them.
  const data = src instanceof Blob ? new Uint8Array(await src.arrayBuffer()) : src.slice();
  return getDocument({ data }).promise;
}
