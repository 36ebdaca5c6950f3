import { Component, computed, ElementRef, inject, signal, viewChild } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateType } from '#core/common/work/candidate-type';
import type { Candidate } from '#core/models/candidate';
import { BrxRouter } from '#core/navigation/brx-router';
import { AppController } from '#core/pages/app-controller';
import { Swipe } from '#design-system/calendar/swipe';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Row } from '#design-system/row/row';
import { Segments } from '#design-system/segments/segments';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { CandidateFunctions } from '#shared/people/profile/candidate-functions';
import { CandidateInformation } from '#shared/people/profile/candidate-information';
import { CandidateJobRating } from '#shared/people/profile/candidate-job-rating';
import { CandidatePreferences } from '#shared/people/profile/candidate-preferences';
import { CandidateSkills } from '#shared/people/profile/candidate-skills';
import { IdealCandidateModal } from '../modals/ideal-candidate-modal';
import { CandidateExperience } from './candidate-experience';
import { SeenCandidate } from './seen-candidate';

type Section = 'I' | 'E' | 'S' | 'P';

/** The parts of somebody's profile, of which one shows. */
@Component({
  selector: 'brx-candidate-parts',
  imports: [
    CandidateExperience,
    CandidateFunctions,
    CandidateInformation,
    CandidateJobRating,
    CandidatePreferences,
    CandidateSkills,
    Icon,
    Label,
    Row,
    Segments,
    Swipe,
    TranslatePipe,
  ],
  templateUrl: './candidate-parts.html',
  styleUrl: './candidate-parts.scss',
})
export class CandidateParts {
  protected readonly ctrl = inject(AppController);
  protected readonly seen = inject(SeenCandidate);
  private readonly brxRouter = inject(BrxRouter);
  private readonly modalService = inject(BrxModalService);

  protected readonly sections = computed(() => {
    const hasPreferences = this.seen.isFromPeople && this.seen.candidate().type !== CandidateType.None;
    return [
      { id: 'I', text: this.ctrl._('JobManage.information') },
      { id: 'E', text: this.ctrl._('peopledetail.experience') },
      { id: 'S', text: this.ctrl._('peopledetail.skills') },
      ...(hasPreferences ? [{ id: 'P', text: this.ctrl._('peopledetail.preferences') }] : []),
    ];
  });
  /** From the address, so that a reload stays there. */
  private readonly chosenSection = signal(inject(ActivatedRoute).snapshot.fragment ?? 'I');
  protected readonly section = computed(
    () => (this.sections().some(({ id }) => id === this.chosenSection()) ? this.chosenSection() : 'I') as Section,
  );
  /** Those that were opened stay as they are, with what they have loaded. */
  private readonly opened = signal<ReadonlySet<string>>(new Set(['I', this.section()]));
  private readonly tabs = viewChild.required<Segments, ElementRef<HTMLElement>>(Segments, { read: ElementRef });
  private readonly parts = viewChild.required<ElementRef<HTMLElement>>('parts');

  protected wasOpened(section: Section): boolean {
    return this.opened().has(section);
  }

  protected onSegmentChange(section: string): void {
    this.chosenSection.set(section);
    this.opened.update((opened) => new Set(opened).add(section));
    this.brxRouter.updateFragmentOfCurrentRouteWithoutRefresh(section);
    // Else the next part would open as far down as the last one was read.
    const [tabs, parts] = [this.tabs(), this.parts()].map(({ nativeElement }) => nativeElement);
    if (parts.getBoundingClientRect().top < tabs.getBoundingClientRect().bottom) parts.scrollIntoView();
  }

  /** A swipe leads to the part beside this one. */
  protected onSlideChange(way: 1 | -1): void {
    const place = this.sections().findIndex(({ id }) => id === this.section());
    const next = this.sections()[place + way];
    if (next) this.onSegmentChange(next.id);
  }

  protected showCandidateCriteria(): Promise<unknown> {
    const { candidatecriteria: originalQuestion, id: vacancyId } = this.seen.job;
    const answers = this.seen.answers();
    return this.modalService.modal(IdealCandidateModal, { originalQuestion, vacancyId, answers });
  }

  protected async openSpecificWageModel(): Promise<void> {
    const { SpecificWageModal } = await import('../preferences/specific-wage-modal');
    const candidate = this.seen.candidate();
    const changes = await this.modalService.modal<Partial<Candidate>>(SpecificWageModal, { candidate });
    if (changes) this.seen.change(changes);
  }
}
