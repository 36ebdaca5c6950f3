import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, debounceTime, EMPTY, from, map, Subject, switchMap } from 'rxjs';
import { StorageKey } from '#core/common/app/storage-keys';
import { Trouble } from '#core/errors/trouble';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import { CustomerService } from '#core/user/customer-service';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Row } from '#design-system/row/row';
import { TextInput } from '#design-system/text-input/text-input';
import type { ChatUser } from '#domain/chat/chat-records';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { firstRows, ListEnd } from '#shared/frame/list-end';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { type CandidateChoice, CustomerCandidateListModal } from '../broadcast/customer-candidate-list-modal';
import { readBroadcastDraft } from '../broadcast/broadcast-draft';
import { ChatController, type Pictured } from '../chat-controller';

/** The server sends no more at once: from here on it searches itself. */
const longestList = 150;

/** The people with whom a customer can begin a conversation. */
@Component({
  selector: 'brx-chat-user',
  imports: [Avatar, Button, Icon, ListEnd, Row, ScreenFrame, TextInput, TranslatePipe, VectorAnimation],
  templateUrl: './chat-user-page.html',
  styleUrl: './chat-user-page.scss',
})
export class ChatUserPage extends BasePage {
  override readonly screenName = 'Chat-new';
  override readonly ctrl = inject(ChatController);
  private readonly alertService = inject(BrxAlertService);
  private readonly customerService = inject(CustomerService);
  private readonly modalService = inject(BrxModalService);
  private readonly trouble = inject(Trouble);

  protected readonly originalUsers = signal<readonly Pictured<ChatUser>[]>([]);
  /** By the server. */
  private readonly found = signal<{ readonly query: string; readonly users: readonly Pictured<ChatUser>[] }>({
    query: '',
    users: [],
  });
  protected readonly searchQuery = signal('');
  private readonly queries = new Subject<string>();
  private readonly isLong = computed(() => this.originalUsers().length >= longestList);
  protected readonly isSearching = computed(() => this.isLong() && this.found().query !== this.searchQuery());
  /** Until the server has searched, those among the people who are here. */
  protected readonly users = computed(() => {
    const [query, users] = [this.searchQuery(), this.originalUsers()];
    if (!query) return users;
    if (this.isLong() && !this.isSearching()) return this.found().users;
    return this.ctrl.fuzzySearch(query, users, searchParamUser);
  });
  protected readonly shown = signal(firstRows);
  protected readonly showPoolAdviceButton = signal(false);
  protected readonly emptyView = animationOptions('emptyView');
  protected readonly asking = action();

  constructor() {
    super();
    this.queries
      .pipe(
        debounceTime(250),
        switchMap((query) =>
          from(this.ctrl.getUsers(query)).pipe(
            map((users) => ({ query, users })),
            catchError((error) => (void this.trouble.tell(error), EMPTY)),
          ),
        ),
        takeUntilDestroyed(),
      )
      .subscribe((found) => this.found.set(found));
  }

  protected override async brxGetData(): Promise<void> {
    this.originalUsers.set(await this.ctrl.getUsers());
    this.showPoolAdviceButton.set(localStorage.getItem(StorageKey.poolAdviceRequested) !== 'Y');
  }

  protected searchUser(text: string): void {
    this.searchQuery.set(text);
    if (this.isLong()) this.queries.next(text);
  }

  protected async requestPoolAdvice(): Promise<void> {
    const offer = { message: 'People.pooladvice.info', no: 'pooladvice.no', yes: 'pooladvice.yes' };
    if (!(await this.alertService.isSure(offer))) return;
    await this.asking.run(
      async () => succeed(await this.customerService.requestPoolAdvice()),
      () => {
        localStorage.setItem(StorageKey.poolAdviceRequested, 'Y');
        this.showPoolAdviceButton.set(false);
      },
    );
  }

  protected async onClickGeneral(): Promise<void> {
    const allCandidateIds = this.users().map(({ candidate }) => candidate);
    const choice = await this.modalService.openModal<CandidateChoice>(CustomerCandidateListModal, {
      allCandidateIds,
      selectedCandidateIds: readBroadcastDraft()?.selectedCandidateIds,
    });
    if (choice?.type !== 'success') return;
    const { selectedCandidateIds } = choice;
    await this.ctrl.navManager.customer.goToBroadcastGeneralChat({ selectedCandidateIds, allCandidateIds });
  }
}

/** The first name stands at both ends: people look for "Emma Peeters" and "Peeters Emma". */
function searchParamUser(ctrl: ChatController, user: ChatUser): string {
  const { candidatefirstname: first, candidatelastname: last, candidatecallingname } = user;
  const calling = (ctrl.features['showcallingname'] && candidatecallingname) || '';
  return `${first} ${calling} ${last} ${first}`;
}
