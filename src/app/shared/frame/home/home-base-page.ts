import { Directive, inject, signal } from '@angular/core';
import type { UserDomain } from '#core/common/identity/user-domain';
import { listOf } from '#core/common/values/values';
import { quietly } from '#core/errors/quietly';
import { WindowTitle } from '#core/navigation/window-title';
import type { BaseController } from '#core/pages/base-controller';
import { BasePage } from '#core/pages/base-page';
import { NotificationController } from '#shared/phone/notification-controller';
import { UnseenNotifications } from '#shared/phone/unseen-notifications';
import { ServerMessagesController } from '../server-messages/server-messages-controller';
import type { ServerMessage } from '../server-messages/server-messages-service';

/** What the homes of candidates and customers share: messages of the platform and the bell. */
@Directive()
export abstract class HomeBasePage extends BasePage {
  abstract override readonly ctrl: BaseController;
  private readonly notificationController = inject(NotificationController);
  private readonly serverMessagesController = inject(ServerMessagesController);

  private readonly unseen = inject(UnseenNotifications);

  private asked = 0;
  readonly unseenNotis = this.unseen.count();
  readonly serverMessages = signal<readonly ServerMessage[]>([]);

  constructor() {
    super();
    inject(WindowTitle).follow(() => this._('nav.home'));
  }

  /** Not when it is read anew: dialogs that ask for a second login can lie above it. */
  override ionViewWillEnter(): Promise<void> {
    this.authenticationService.clearElevatedPermissions();
    return super.ionViewWillEnter();
  }

  /** For what a new screen shows first: it is asked for at once, and travels while the screen is drawn. */
  protected ahead<Answer>(ask: () => Promise<Answer>): () => Promise<Answer> {
    let first: Promise<Answer> | undefined = ask();
    first.catch(() => undefined);
    return () => {
      const answer = first ?? ask();
      first = undefined;
      return answer;
    };
  }

  /** Answers can overtake each other. Of to-dos only the latest ask counts: an older one brings settled rows back. */
  protected async ifLatest<Answer>(answer: Promise<Answer>, use: (answer: Answer) => void): Promise<void> {
    const turn = ++this.asked;
    const given = await answer.catch((error: unknown) => {
      // The one before may still be on its way.
      if (turn === this.asked) this.asked--;
      throw error;
    });
    if (turn === this.asked) use(given);
  }

  /** Why somebody is blocked. The backend may know reasons that the app has no words for. */
  protected explainBlock(domain: UserDomain, reasons?: readonly { readonly reason: string }[] | null): string[] {
    const texts = listOf(reasons).map(({ reason }) => {
      const key = `home.${domain}.disallowedreasons.reason.`;
      const text = this._(key + reason);
      return text === key + reason ? this._(`${key}other`) : text;
    });
    return [...new Set(texts)];
  }

  getNotificationsNumberUnseen(): Promise<void> {
    return this.unseen.read();
  }

  async getServerMessages(): Promise<void> {
    await quietly(this.serverMessagesController.getMessages());
    void this.serverMessagesController.setCurrentMessage();
    this.serverMessages.set(this.serverMessagesController.currentMessages);
  }

  goNotification(): void {
    const domain = this.authenticationService.getDomain();
    if (domain) void this.notificationController.openNotifications(domain);
  }

  onServerMessageClicked({ id }: ServerMessage): void {
    this.serverMessagesController.markMessageAsRead(id);
    this.serverMessages.set(this.serverMessagesController.currentMessages);
  }
}
