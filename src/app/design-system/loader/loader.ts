import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

@Component({
  selector: 'bxs-loader',
  imports: [TranslatePipe],
  template: `<i
    class="fa-solid fa-spinner fa-spin"
    role="status"
    [attr.aria-label]="'general.loading' | translate"
  ></i>`,
})
export class Loader {}
