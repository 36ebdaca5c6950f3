import type { Page } from '@playwright/test';
import axe from 'axe-core';

/**
 * What keeps people of some abilities from using a page, or the part of it that a selector names. Each line is a rule
 * and the element that breaks it.
 */
export async function findBrokenRules(page: Page, part?: string): Promise<string[]> {
  await page.evaluate(axe.source);
  return page.evaluate(async (part) => {
    const { violations } = await (window as unknown as { axe: typeof axe }).axe.run(part ?? document, {
      resultTypes: ['violations'],
    });
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html.slice(0, 160)}`));
  }, part);
}
