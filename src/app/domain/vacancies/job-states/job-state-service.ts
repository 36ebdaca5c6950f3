import { BehaviorSubject, type Observable } from 'rxjs';

/** One side of the vacancy that is being made or changed. The steps of the wizard write it together. */
export abstract class JobStateService<State extends object> {
  private readonly state: BehaviorSubject<State>;
  readonly job$: Observable<State>;
  private takesPart = false;

  protected constructor(private readonly initial: State) {
    this.state = new BehaviorSubject(initial);
    this.job$ = this.state.asObservable();
  }

  /** Whether this side belongs to the present vacancy. */
  get isActive(): boolean {
    return this.takesPart;
  }

  activate(): void {
    this.takesPart = true;
  }

  deactivate(): void {
    this.takesPart = false;
  }

  getJobObservable(): Observable<State> {
    return this.job$;
  }

  getJobSnapshot(): State {
    return this.state.value;
  }

  /** A field that is given without a value loses the one it had. */
  updateJobProperties(fields: Partial<State>): void {
    this.state.next({ ...this.state.value, ...fields });
  }

  clean(): void {
    this.deactivate();
    this.state.next(this.initial);
  }
}
