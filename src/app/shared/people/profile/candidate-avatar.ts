import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateType } from '#core/common/work/candidate-type';
import { Avatar } from '#design-system/avatar/avatar';
import type { AvatarSize } from '#design-system/avatar/avatar-size';
import { Icon } from '#design-system/icon/icon';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { RichModalComponent } from '#shared/dialogs/rich-modal';

const strangers: readonly string[] = [CandidateType.None, CandidateType.Deleted, CandidateType.Hired];

/** Somebody's picture, to enlarge, with a mark for their place in the customer's pool. */
@Component({
  selector: 'brx-candidate-avatar',
  imports: [Avatar, Icon, TranslatePipe],
  template: `
    <button
      id="candidatepic"
      type="button"
      [attr.aria-label]="('candidateavatar.enlarge' | translate) + ofWhom()"
      (click)="showBigPicture()"
    >
      <bxs-avatar [size]="size()" [src]="img()" />
    </button>
    @switch (mark()) {
      @case ('heart') {
        <button
          type="button"
          class="mark"
          [class.chosen]="isFavorite()"
          [attr.aria-label]="('candidateavatar.favorite' | translate) + ofWhom()"
          [attr.aria-pressed]="isFavorite()"
          (click)="favoriteChanged(!isFavorite())"
        >
          <bxs-icon name="heart" [weight]="isFavorite() ? 'solid' : 'regular'" />
        </button>
      }
      @case ('employee') {
        <span class="mark" role="img" [attr.aria-label]="'JobManage.employee' | translate">
          <bxs-icon name="id-badge" />
        </span>
      }
      @case ('payroll') {
        <span class="mark" role="img" [attr.aria-label]="'candidateavatar.payroll' | translate">
          <bxs-icon name="euro-sign" />
        </span>
      }
    }
  `,
  styleUrl: './candidate-avatar.scss',
})
export class CandidateAvatar {
  private readonly modalService = inject(BrxModalService);

  readonly img = input<string>();
  /** What shows when it is enlarged, if `img` is a small one. */
  readonly fullImg = input<string>();
  /** In a list, where each has the same buttons. */
  readonly name = input<string>();
  readonly type = input<CandidateType>();
  readonly showIcon = input(false, { transform: booleanAttribute });
  readonly size = input<AvatarSize>('size80');
  /** Whether the candidate is to be a favourite. */
  readonly onFavoriteChanged = output<boolean>();

  protected readonly ofWhom = computed(() => (this.name() ? `, ${this.name()}` : ''));
  protected readonly isFavorite = computed(() => this.type() === CandidateType.Favorite);
  protected readonly mark = computed(() => {
    const type = this.type();
    if (!this.showIcon() || !type) return undefined;
    if (this.isFavorite() || strangers.includes(type)) return 'heart';
    if (type === CandidateType.Employee) return 'employee';
    return type === CandidateType.Payroll ? 'payroll' : undefined;
  });

  async showBigPicture(): Promise<void> {
    await this.modalService.modal(RichModalComponent, { img: this.fullImg() || this.img(), heading: this.name() });
  }

  favoriteChanged(isFavorite: boolean): void {
    this.onFavoriteChanged.emit(isFavorite);
  }
}
