import type { FullResult, Reporter, TestCase } from '@playwright/test/reporter';

/** A crowded machine now and then makes a journey stumble that passes when it is run again. */
const allowed = 5;

/** Playwright lists journeys that pass only at the second try. When there are many, something is wrong with the app. */
export default class UnsteadyJourneys implements Reporter {
  private readonly unsteady = new Set<string>();

  onTestEnd(test: TestCase): void {
    if (test.outcome() === 'flaky') this.unsteady.add(test.id);
  }

  async onEnd({ status }: FullResult): Promise<Pick<FullResult, 'status'>> {
    const areTooMany = this.unsteady.size > allowed;
    if (areTooMany) console.log(`${this.unsteady.size} journeys are unsteady: at most ${allowed} may be.`);
    return { status: areTooMany ? 'failed' : status };
  }
}
