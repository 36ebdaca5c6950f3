import { World } from './world/world';

/** The running stand-in for the backend, with the levers that a test may pull. */
export class Sandbox {
  world = new World();
  /** Requests that nobody has taught the sandbox yet. Journeys fail on them. */
  readonly unknownRequests: string[] = [];

  constructor(
    readonly address: string,
    readonly close: () => Promise<void>,
  ) {}

  reset(): void {
    this.world = new World();
    this.unknownRequests.length = 0;
  }
}
