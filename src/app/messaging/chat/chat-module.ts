import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { BroadcastMessagePage } from './broadcast/broadcast-message-page';
import { ChatDetailPage } from './detail/chat-detail-page';
import { ChatListPage } from './list/chat-list-page';
import { ChatUserPage } from './users/chat-user-page';

/** What customers and candidates write to each other. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', component: ChatListPage },
      { path: 'detail', component: ChatDetailPage },
      { path: 'users', component: ChatUserPage },
      { path: 'broadcast', component: BroadcastMessagePage },
    ]),
  ],
})
export class ChatModule {}
