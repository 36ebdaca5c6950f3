import { Component, computed, inject, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateType } from '#core/common/work/candidate-type';
import { Side } from '#core/common/app/navigation-kinds';
import { quietly } from '#core/errors/quietly';
import { Candidate } from '#core/models/candidate';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { CustomerController } from '#domain/customers/customer-controller';
import { PoolController } from '#domain/pool/pool-controller';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { createJobFor } from '#shared/doors/customer/job-create';
import { jobCandidates, jobsOfCandidate } from '#shared/doors/customer/job-manage';
import { scheduleInterview } from '#shared/doors/customer/meetings';
import { CanNameFormatPipe, CanNameFormats } from '#shared/formats/can-name-format';
import { ChatController } from '../chat-controller';
import { MessageField } from '../message-field';
import { Conversation } from './conversation';
import { type FraudAnswer, FraudModal } from './fraud-modal';

const longestMessage = 512;

/** What people can do in a conversation: write, and for customers plan an interview or send a contract. */
@Component({
  selector: 'brx-chat-footer',
  imports: [Button, Icon, Label, MessageField, TranslatePipe],
  templateUrl: './chat-footer-component.html',
  styleUrl: './chat-footer-component.scss',
})
export class ChatFooterComponent {
  private readonly ctrl = inject(ChatController);
  private readonly alertService = inject(BrxAlertService);
  private readonly customerController = inject(CustomerController);
  private readonly doors = inject(Doors);
  private readonly modalService = inject(BrxModalService);
  private readonly poolController = inject(PoolController);
  protected readonly conversation = inject(Conversation);

  /** The newest message is at the bottom now. */
  readonly sent = output();

  protected readonly longestMessage = longestMessage;
  protected readonly isCustomer = this.ctrl.isCustomer();
  protected readonly sending = action();
  protected readonly leading = action();

  private readonly hasPlanInterviewSupport = signal(false);
  private readonly canCreateJob = signal(false);
  private readonly jobsForInterview = computed(() => this.conversation.customerDetail()?.jobsforinterview ?? []);
  protected readonly showInterviewButton = computed(
    () => this.hasPlanInterviewSupport() && !!this.jobsForInterview().length && !this.conversation.isBulliedCand(),
  );
  protected readonly showOfferButton = computed(() => {
    const [customer, candidate] = [this.conversation.customerDetail(), this.conversation.candidateDetail()];
    const { Favorite, Payroll } = CandidateType;
    const isWanted = customer?.hasjobstooffer || [Favorite, Payroll].includes(candidate?.type as never);
    return this.canCreateJob() && !!isWanted && !this.conversation.isBulliedCand();
  });

  constructor() {
    if (this.isCustomer) void this.readRights();
  }

  private async readRights(): Promise<void> {
    const { customer, candidate } = this.conversation.pair;
    const [hasSupport, canCreate] = await Promise.all([
      quietly(this.customerController.getJobCapability('PlanInterview')),
      quietly(this.poolController.canCreateJobforCandidate(customer, candidate)),
    ]);
    const { ready, isapproved } = this.ctrl.customer;
    this.hasPlanInterviewSupport.set(!!hasSupport);
    this.canCreateJob.set(!!canCreate && ready && !!isapproved);
  }

  protected sendMessage(): Promise<void> {
    const content = this.conversation.chatContent();
    return this.sending.run(async () => {
      const followup = await this.askAboutFraud(content);
      if (followup === undefined) return;
      await this.conversation.doMessage(content, followup);
      this.sent.emit();
    });
  }

  /** Nothing if people think better of it. */
  private async askAboutFraud(content: string): Promise<boolean | undefined> {
    const sender = this.isCustomer ? this.conversation.customerDetail() : this.conversation.candidateDetail();
    const isWarned = this.ctrl.features['fraudwarning'] && sender?.displayFraudWarning;
    if (!isWarned || !this.conversation.doCheckFraudWord(content)) return false;
    const cssClass = 'variable-modal variable-modal--small';
    const answer = await this.modalService.modal<FraudAnswer>(FraudModal, { domain: this.ctrl.domain }, { cssClass });
    return answer?.followup;
  }

  protected async sendOffer(): Promise<void> {
    const [customer, candidate] = [this.conversation.customerDetail(), this.conversation.candidateDetail()];
    if (!customer || !candidate) return;
    if (candidate.ready === false) return this.alertService.alertOk(this.ctrl._('tk.chat.notcontractready'));
    const { hasjobstooffer, jobstooffer, freelancejobs = [] } = customer;
    await this.leading.run(async () => {
      if (!hasjobstooffer) await this.doors.open(createJobFor, { candidates: [new Candidate(candidate)] });
      else if (jobstooffer.length !== 1) await this.goCandJobsOverview(jobstooffer, false);
      else {
        const [jobId] = jobstooffer;
        const freelance = freelancejobs.includes(jobId);
        await this.doors.open(jobCandidates, { jobId, freelance, side: Side.right, fromChat: true });
      }
    });
  }

  protected planInterview(): Promise<void> {
    const jobs = this.jobsForInterview();
    const { candidate } = this.conversation.pair;
    return this.leading.run(async () => {
      if (jobs.length !== 1)
        await this.goCandJobsOverview(
          jobs.map(({ job }) => job),
          true,
        );
      else await this.doors.open(scheduleInterview, { ...jobs[0], candidate, candidatename: this.getCandidateName() });
    });
  }

  private goCandJobsOverview(jobIds: readonly number[], forInterview: boolean): Promise<unknown> {
    const { candidate: candidateId } = this.conversation.pair;
    return this.doors.open(jobsOfCandidate, {
      candidateId,
      jobIds,
      freelanceIds: this.conversation.customerDetail()?.freelancejobs ?? [],
      forInterview,
      candidateName: this.getCandidateName(),
    });
  }

  private getCandidateName(): string {
    return new CanNameFormatPipe().transform(this.conversation.candidateDetail(), CanNameFormats.callnameAndLastname);
  }
}
