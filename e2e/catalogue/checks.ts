import type { Page } from '@playwright/test';
import { readdirSync, readFileSync } from 'node:fs';
import { findBrokenRules } from '../barriers';

export type Check =
  'console' | 'access' | 'texts' | 'narrow' | 'phone' | 'large text' | 'low window' | 'reload' | 'trouble';

/** What people are in last: a dialog, or else the screen. */
const dialogs = 'ion-modal.show-modal, ion-alert, ion-action-sheet';

export async function findBarriers(page: Page): Promise<string[]> {
  const title = await page.title();
  const isNamed = /. – (Brellix|Ferrowa)$/.test(title) || page.url().includes('/gallery');
  return [
    // Tabs and the browser's history show nothing else of a screen.
    ...(isNamed ? [] : [`the window is only called "${title}"`]),
    ...(await findLostLandmarks(page)),
    ...(await findBrokenRules(page)),
  ];
}

/** Screen readers lead to the content and from heading to heading. */
function findLostLandmarks(page: Page): Promise<string[]> {
  return page.evaluate((dialogs) => {
    if (document.querySelector(dialogs)) return [];
    const find = (selector: string) =>
      [...document.querySelectorAll(selector)].filter((one) => one.checkVisibility({ visibilityProperty: true }));
    const headings = find('h1, h2, h3, h4');
    const levelOf = (heading?: Element) => Number(heading?.localName[1] ?? 0);
    // The kit's content is one.
    const mains = find('main, [role=main], ion-content').length;
    const titles = find('h1').length;
    return [
      ...(mains === 1 ? [] : [`${mains} times "main"`]),
      ...(titles === 1 ? [] : [`${titles} times "h1"`]),
      ...headings
        .filter((heading, index) => levelOf(heading) > levelOf(headings[index - 1]) + 1)
        .map((heading) => `the heading "${heading.textContent}" has none above it`),
    ];
  }, dialogs);
}

/** What a low window has no room for or no way to, as with large type or above a keyboard. */
export function findCrowding(page: Page): Promise<string[]> {
  return page.evaluate((dialogs) => {
    const layer = [...document.querySelectorAll(dialogs)].pop() ?? document.body;
    const controls = [...layer.querySelectorAll('button, input, textarea, a[href]')].filter(
      (one) =>
        one.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
        !one.closest(':disabled, [tabindex="-1"], [aria-hidden=true], [inert]'),
    );
    return controls.flatMap((control) => {
      control.scrollIntoView({ block: 'center', inline: 'center', behavior: 'instant' });
      const { x, y, width, height } = control.getBoundingClientRect();
      const top = document.elementFromPoint(x + width / 2, y + height / 2);
      const isFree = top && (control.contains(top) || top.contains(control) || top.closest('label')?.contains(control));
      const room = roomAround(control) / innerHeight;
      const name = `"${control.getAttribute('aria-label') ?? control.textContent.trim()}"`;
      return [
        ...(isFree ? [] : [`${name} is out of reach`]),
        ...(room < 1 / 3 ? [`around ${name} people see ${Math.round(room * 100)} % of a low window`] : []),
      ];
    });

    /** As much of the window as scrolls with it. */
    function roomAround(control: Element): number {
      let room = innerHeight;
      let around: Element | null = control;
      while (around) {
        const isScrolled = around.scrollHeight > around.clientHeight + 1;
        if (isScrolled && /auto|scroll/.test(getComputedStyle(around).overflowY)) {
          const { top, bottom } = around.getBoundingClientRect();
          room = Math.min(room, Math.min(bottom, innerHeight) - Math.max(top, 0));
        }
        const root = around.getRootNode();
        around = around.assignedSlot ?? around.parentElement ?? (root instanceof ShadowRoot ? root.host : null);
      }
      return room;
    }
  }, dialogs);
}

/** The first part of each text's key. Words like "tk.save" on a screen are keys without a text. */
const areas = new Set(
  readdirSync('src/texts').flatMap((file) =>
    Object.keys(JSON.parse(readFileSync(`src/texts/${file}`, 'utf8'))).map((key) => key.split('.')[0]),
  ),
);

/** What a program wrote for itself and a person reads. */
export async function findRawTexts(page: Page): Promise<string[]> {
  const texts = await page.evaluate(() => {
    const named = document.querySelectorAll('[aria-label], [placeholder], [alt], [title]');
    return [
      document.title,
      ...document.body.innerText.split('\n'),
      ...[...named]
        .filter((element) => element.checkVisibility())
        .flatMap((element) =>
          ['aria-label', 'placeholder', 'alt', 'title'].map((name) => element.getAttribute(name) ?? ''),
        ),
    ];
  });
  const isRaw = (text: string) =>
    /\b(undefined|null|NaN|Invalid Date)\b|\[object|\{\{/.test(text) ||
    text.split(/\s+/).some((word) => /^[a-z][\w-]*(\.[\w-]+)+$/i.test(word) && areas.has(word.split('.')[0]));
  return [...new Set(texts.filter(isRaw))];
}

/** Texts that leave the screen, that something cuts off at the side, or that run over something else. */
export function findLostTexts(page: Page): Promise<string[]> {
  return page.evaluate(() => {
    const lost = new Set<string>();
    const texts = visibleTexts();
    const signs = [...document.querySelectorAll('input[type=radio], input[type=checkbox], bxs-icon, bxs-avatar')]
      .filter(isSeen)
      .map((element) => ({ element, name: element.localName, box: element.getBoundingClientRect() }))
      .filter(({ element, box }) => isInSight(element, box));
    for (const { element, name, box } of texts) {
      const reason = whereItIsLost(element, box);
      if (reason) lost.add(`${name} ${reason}`);
      for (const other of [...texts, ...signs])
        if (other.element !== element && meet(box, other.box) && isOnTop(element, other.element))
          lost.add(`${name} runs over ${other.name}`);
    }
    return [...lost];

    function visibleTexts() {
      const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
      const range = document.createRange();
      const found: { element: Element; name: string; box: DOMRect }[] = [];
      while (walker.nextNode()) {
        const words = walker.currentNode.textContent!.trim();
        const element = walker.currentNode.parentElement!;
        if (!words || !isSeen(element)) continue;
        range.selectNodeContents(walker.currentNode);
        const lines = [...range.getClientRects()].filter(
          (box) => box.width > 2 && box.height > 2 && isInSight(element, box),
        );
        for (const box of lines) found.push({ element, name: `"${words.slice(0, 50)}"`, box });
        if (lines.length > 1) findBrokenWords(walker.currentNode as Text);
      }
      return found;
    }

    /** What has been scrolled away, or waits behind "read more", is not lost. */
    function isInSight(element: Element, { top, bottom }: DOMRect): boolean {
      const isFolded = getComputedStyle(element).webkitLineClamp !== 'none';
      return [element.closest('ion-content'), isFolded && element].every((around) => {
        const frame = around && around.getBoundingClientRect();
        return !frame || (top >= frame.top && bottom <= frame.bottom);
      });
    }

    /** A word may go on in the next line behind a hyphen, which the browser only sets well in its own language. */
    function findBrokenWords(text: Text): void {
      const { hyphens } = getComputedStyle(text.parentElement!);
      if (hyphens === 'auto' && text.parentElement!.closest('[lang]')?.getAttribute('lang')?.startsWith('de')) return;
      const range = document.createRange();
      for (const { 0: word, index } of text.data.matchAll(/\p{L}{2,}/gu)) {
        range.setStart(text, index);
        range.setEnd(text, index + word.length);
        // Behind a soft hyphen the first piece is the hyphen, in the line before.
        const [first, ...more] = [...range.getClientRects()].slice(text.data[index - 1] === '\u00ad' ? 1 : 0);
        if (more.some(({ top }) => top >= first.bottom)) lost.add(`"${word}" breaks in the middle`);
      }
    }

    function isSeen(element: Element): boolean {
      if (!element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return false;
      // Below an open modal nobody reads on.
      const modals = document.querySelectorAll('ion-modal.show-modal, ion-alert');
      const top = modals[modals.length - 1];
      return !top || top.contains(element);
    }

    function whereItIsLost(element: Element, { left, right }: DOMRect): string | undefined {
      for (let around: Element | null = element; around && around !== document.body; around = around.parentElement) {
        const { overflowX, position, clip, clipPath } = getComputedStyle(around);
        const edge = around.getBoundingClientRect();
        // Made for screen readers only.
        if (position === 'absolute' && (clip !== 'auto' || clipPath !== 'none' || edge.width < 2)) return undefined;
        if (overflowX === 'auto' || overflowX === 'scroll') return undefined;
        if (overflowX !== 'visible' && (right > edge.right + 1 || left < edge.left - 1))
          return `is cut off by ${around.localName}`;
      }
      return right > innerWidth + 1 || left < -1 ? 'leaves the screen' : undefined;
    }

    /** Lines of a text may touch, letters may not. */
    function meet(one: DOMRect, other: DOMRect): boolean {
      const width = Math.min(one.right, other.right) - Math.max(one.left, other.left);
      const height = Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top);
      return width > 3 && height > 0.4 * Math.min(one.height, other.height);
    }

    /** A badge on a sign, or a fixed bar over a list, is meant to be there. */
    function isOnTop(one: Element, other: Element): boolean {
      return layerOf(one) === layerOf(other) && !one.contains(other) && !other.contains(one);
    }

    function layerOf(element: Element): Element | null {
      let layer: Element | null = element;
      while (layer && !['absolute', 'fixed', 'sticky'].includes(getComputedStyle(layer).position))
        layer = layer.parentElement;
      return layer;
    }
  });
}

/** Words of a program, not for people. */
const technical = /\b(http\w*|error|exception|failure|request)\b|[45]\d\d - |as asked/i;

/** Looks at a screen whose own requests have all failed. */
export async function findBadNews(page: Page, isComplete: boolean): Promise<string[]> {
  const { words, isBusy, canLeave, place } = await page.evaluate(() => {
    const seen = (element: Element) => element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
    const ways =
      '[data-testid=back-button], brx-tab-bar button, brx-login-link button, ion-modal button, ion-alert button';
    const isFree = (way: Element) => {
      const { x, y, width, height } = way.getBoundingClientRect();
      return way.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    };
    return {
      words: document.body.innerText.trim(),
      isBusy: [...document.querySelectorAll('ion-loading, [class*=skeleton], bxs-skeleton-text')].some(seen),
      canLeave: [...document.querySelectorAll(ways)].filter(seen).some(isFree),
      place: location.pathname,
    };
  });
  if (!words) return ['a white page'];
  return [
    ...words
      .split('\n')
      .filter((line) => technical.test(line))
      .map((line) => `technical words: ${line}`),
    ...(place.startsWith('/errors') ? ['the whole screen is gone, for an error page'] : []),
    ...(isBusy ? ['still waits'] : []),
    ...(canLeave ? [] : ['no way out']),
    ...(isComplete || (await tryAgain(page).or(pressAgain(page)).count()) ? [] : ['says nothing, and can’t try again']),
  ];
}

/** What people read when it was their press that failed. */
const pressAgain = (page: Page) =>
  page
    .getByRole('alertdialog')
    .filter({ hasText: /noch einmal versuchen/ })
    .getByRole('button');

export const tryAgain = (page: Page) => page.getByRole('button', { name: /(noch einmal|erneut) versuchen/i });
