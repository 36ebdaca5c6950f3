import { inject, Injectable } from '@angular/core';
import { Subject } from 'rxjs';
import { PostmessageExternalReceiver } from './postmessage-external-receiver';
import { RavolaSenderService, type CameraResponse } from './ravola-sender-service';

/** What the partner bank's page asks of the app: "back", "navigate" with a route, and pictures that it took. */
@Injectable({ providedIn: 'root' })
export class RavolaReceiverService {
  private readonly receiver = inject(PostmessageExternalReceiver);
  private readonly sender = inject(RavolaSenderService);
  readonly goBack$$ = new Subject<void>();
  /** The segments of a route. */
  readonly navigateToPage$$ = new Subject<string[]>();

  initialize(): void {
    this.receiver.addPublicEventListener((api, data) => {
      if (api === 'back') this.goBack$$.next();
      const route = (data as { route?: unknown } | undefined)?.route;
      if (api === 'navigate' && typeof route === 'string') this.navigateToPage$$.next(route.split('/'));
    });
    this.receiver.addPublicEventResponseListener((api, response) => {
      if (api === 'getPicture') this.sender.handleCameraResponse(response as CameraResponse);
    });
  }
}
