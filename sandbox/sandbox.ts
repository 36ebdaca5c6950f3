import { Clock } from './clock';
import { features } from './features';
import { Grants } from './identity/grants';
import { Tokens } from './identity/tokens';
import { Refusal } from './refusal';
import { passTime } from './world/work/passing-time';
import { World } from './world/world';

/** What goes wrong with a request: it is late, fails with a status or a refusal's words, or is never answered. */
export interface Disturbance {
  readonly delay?: number;
  readonly status?: number;
  readonly message?: string;
  readonly silent?: boolean;
  /** Until the next reset, not just once. */
  readonly always?: boolean;
}

/**
 * The running stand-in for the backend, with the levers that a test may pull. Requests have one name
 * everywhere: "candidate/get" for a legacy request, the operation's name for REST, "oauth/token" for
 * the identity provider.
 */
export class Sandbox {
  readonly clock = new Clock();
  world = new World(this.clock);
  tokens = new Tokens(this.clock);
  grants = new Grants(this.clock);

  /** All requests since the last reset, oldest first. */
  readonly requests: string[] = [];
  /** Requests that nobody has taught the sandbox yet. Journeys fail on them. */
  readonly unknownRequests: string[] = [];

  features: Record<string, boolean> = { ...features };
  /** What each legacy answer announces. The app asks for an update or loads its flags anew when they rise. */
  appVersion = '1.0.0';
  featureVersion = 1;
  /** Milliseconds that every answer takes. */
  delay = 0;

  private readonly disturbances = new Map<string, Disturbance>();

  constructor(
    public address: string,
    readonly close: () => Promise<void>,
  ) {}

  /** A fresh world, at the given moment or at the machine's time. Everybody is signed out. */
  reset(moment?: Date | string): void {
    Object.assign(this, new Sandbox(this.address, this.close));
    if (!moment) return;
    this.clock.stopAt(moment);
    this.world = new World(this.clock);
  }

  setFeature(name: string, on: boolean): void {
    this.features[name] = on;
    this.featureVersion++;
  }

  disturb(request: string, disturbance: Disturbance): void {
    this.disturbances.set(request, disturbance);
  }

  /** Every road calls this before it answers, so that the levers hold for all of them. */
  async receive(request: string): Promise<void> {
    this.requests.push(request);
    const disturbance = this.disturbances.get(request);
    if (!disturbance?.always) this.disturbances.delete(request);
    const { delay = this.delay, status, message, silent } = disturbance ?? {};
    if (silent) await new Promise(() => {});
    if (delay) await new Promise((done) => setTimeout(done, delay));
    if (status || message) throw new Refusal(message ?? `Status ${status}, as asked.`, status ?? 418);
    passTime(this.world);
  }

  unknown(request: string): Refusal {
    this.unknownRequests.push(request);
    return new Refusal(`The sandbox has no answer for ${request} yet.`, 501);
  }
}
