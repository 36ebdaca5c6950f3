import { afterRenderEffect, Component, computed, inject, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { ApiCandidate } from '#api/core/models/candidates';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { quietly } from '#core/errors/quietly';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { LabelRequired } from '#core/view/label-required';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { SharedCustomerRelatedCandidatesService } from '#domain/candidates/shared-customer-related-candidates-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ChatController } from '../chat-controller';
import { MessageField } from '../message-field';
import { Broadcast } from './broadcast';
import { forgetBroadcastDraft, keepBroadcastDraft, readBroadcastDraft } from './broadcast-draft';
import { type CandidateChoice, CustomerCandidateListModal } from './customer-candidate-list-modal';

const picturesShown = 5;

/** One text for several candidates, each of whom gets it as a message of their own. */
@Component({
  selector: 'brx-broadcast-message',
  imports: [Avatar, Button, Icon, LabelRequired, MessageField, ScreenFrame, TranslatePipe],
  templateUrl: './broadcast-message-page.html',
  styleUrl: './broadcast-message-page.scss',
})
export class BroadcastMessagePage extends BasePage {
  override readonly screenName = 'chat-general';
  override readonly route = CustomerRoutes.broadcastchat;
  override readonly ctrl = inject(ChatController);
  private readonly broadcast = inject(Broadcast);
  private readonly candidatesService = inject(SharedCustomerRelatedCandidatesService);
  private readonly modalService = inject(BrxModalService);

  private readonly draft = readBroadcastDraft();
  private readonly input = inputOf(CustomerRoutes.broadcastchat) ?? this.draft;
  private readonly allUserIds = signal(this.input?.allCandidateIds ?? []);
  private readonly userIds = signal(this.input?.selectedCandidateIds ?? []);
  private readonly favorites = signal<readonly ApiCandidate[]>([]);
  protected readonly pictured = computed(() => this.favorites().slice(0, picturesShown));
  protected readonly more = computed(() => this.userIds().length - this.pictured().length);

  protected readonly messageControl = signal(this.draft?.text ?? '');
  protected readonly isInvalid = computed(() => !this.messageControl().trim());
  protected readonly isTouched = signal(false);
  protected readonly sending = action();
  private readonly field = viewChild(MessageField);
  private readonly isEntered = signal(false);

  constructor() {
    super();
    this.keep();
    afterRenderEffect(() => {
      if (this.isEntered() && this.loaded()) this.field()?.focus();
    });
  }

  protected override async brxGetData(): Promise<void> {
    if (!this.userIds().length) return this.backToOpener(); // Opened by its address, with nobody chosen.
    void this.readFavorites();
  }

  override ionViewDidEnter(): void {
    super.ionViewDidEnter();
    this.isEntered.set(true);
  }

  protected type(text: string): void {
    this.messageControl.set(text);
    this.keep();
  }

  /** At once: the page may be reloaded before it is drawn again. */
  private keep(): void {
    const [selectedCandidateIds, allCandidateIds] = [this.userIds(), this.allUserIds()];
    if (selectedCandidateIds.length)
      keepBroadcastDraft({ text: this.messageControl(), selectedCandidateIds, allCandidateIds });
  }

  private async readFavorites(): Promise<void> {
    this.favorites.set([]);
    const favorites = await quietly(this.candidatesService.getCandidates(this.userIds()));
    if (favorites) this.favorites.set(favorites);
  }

  protected async editFavorites(): Promise<void> {
    const choice = await this.modalService.openModal<CandidateChoice>(CustomerCandidateListModal, {
      allCandidateIds: this.allUserIds(),
      selectedCandidateIds: this.userIds(),
    });
    if (choice?.type !== 'success') return;
    this.allUserIds.set(choice.allCandidateIds);
    this.userIds.set(choice.selectedCandidateIds);
    this.keep();
    await this.readFavorites();
  }

  /** The messages go out one by one while the customer goes on. */
  protected onSend(): Promise<void> {
    return this.sending.run(
      async () => void this.broadcast.send(this.userIds(), this.messageControl(), this.favorites()),
      () => {
        forgetBroadcastDraft();
        return this.ctrl.openChatList();
      },
    );
  }
}
