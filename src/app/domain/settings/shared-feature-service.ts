import { inject, Injectable } from '@angular/core';
import { distinctUntilChanged, map, Observable } from 'rxjs';
import { BrxApp } from '#core/app-context/brx-app';
import { AppEvent } from '#core/common/app/app-event';
import { isEmptyObject } from '#core/common/values/values';
import { EventService } from '#core/events/event-service';

type Features = BrxApp['features'];

/** Which features are on: undefined until the flags are loaded, then false for a flag that the server doesn't name. */
@Injectable({ providedIn: 'root' })
export class SharedFeatureService {
  private readonly brxApp = inject(BrxApp);
  private readonly events = inject(EventService);

  /** The flags as they are and, for as long as somebody listens, as they become. */
  readonly features$ = new Observable<Features>((subscriber) => {
    const emit = () => subscriber.next(this.brxApp.features);
    emit();
    return this.events.subscribe(AppEvent.featuresNewData, emit);
  });

  isFeatureEnabled(name: string): Observable<boolean | undefined> {
    return this.features$.pipe(
      map(() => this.isFeatureEnabledSnapshot(name)),
      distinctUntilChanged(),
    );
  }

  isFeatureEnabledSnapshot(name: string): boolean | undefined {
    const { features } = this.brxApp;
    return isEmptyObject(features) ? undefined : features[name] === true;
  }
}
