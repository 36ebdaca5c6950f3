import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BrxApp } from '#core/app-context/brx-app';
import { appStorage } from '#core/common/app/app-storage';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { StorageKey } from '#core/common/app/storage-keys';
import type { UserDomain } from '#core/common/identity/user-domain';
import { ActionSheetService } from '#core/feedback/action-sheet-service';
import { WindowTitle } from '#core/navigation/window-title';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { SessionOwner } from '#core/session/session-owner';
import { Button } from '#design-system/button/button';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { BrandName } from '../layout/brand-name';
import { SceneScreen } from '../layout/scene-screen';
import { LoginPicture } from './login-picture';

const languages: Readonly<Record<string, string>> = { nl: 'Nederlands', fr: 'Français', en: 'English', de: 'Deutsch' };

/** The way in: log in as the one or the other, or make an account. */
@Component({
  selector: 'brx-login',
  imports: [BrandName, Button, ColonPipe, LoginPicture, SceneScreen, TranslatePipe],
  templateUrl: './login-page.html',
  styleUrl: './login-page.scss',
})
export class LoginPage extends BasePage {
  override readonly screenName = 'Login';
  override readonly route = GeneralRoutes.login;
  override readonly ctrl = inject(AppController);
  private readonly actionSheetService = inject(ActionSheetService);
  private readonly brxApp = inject(BrxApp);

  readonly language = signal(this.brxApp.getLanguageWithoutCountry());
  /** The role whose login page is on its way. */
  readonly opening = signal<UserDomain | undefined>(undefined);
  readonly words = inject(SessionOwner).wasInterrupted()
    ? { title: 'login.again', message: 'login.again.message' }
    : { title: 'welcome', message: 'login.message' };
  private readonly timesLogoPressed = signal(0);
  readonly showServerSwitcher = computed(
    () =>
      !!appStorage().getItem(StorageKey.chosenServer) ||
      this.brxApp.isTestApp() ||
      (this.brxApp.isStagingApp() && this.timesLogoPressed() > 5),
  );

  constructor() {
    super();
    inject(WindowTitle).follow(() => this._(this.words.title));
  }

  logoPressed(): void {
    this.timesLogoPressed.update((times) => times + 1);
  }

  async openLanguageSwitcher(): Promise<void> {
    await this.actionSheetService.openActionSheet({
      header: this._('login.selectalanguage'),
      buttons: this.brxApp.brandSettings.loginLanguages.map((code) => ({
        text: languages[code.slice(0, 2)],
        htmlAttributes: { lang: code.slice(0, 2) },
        handler: () => {
          this.ctrl.setTranslationLanguage(code);
          this.language.set(this.brxApp.getLanguageWithoutCountry());
        },
      })),
    });
  }

  async openServerSwitcher(): Promise<void> {
    const { ServerSwitcherModal } = await import('./server-switcher-modal');
    await this.injector.get(BrxModalService).modal(ServerSwitcherModal);
  }

  async doOAuthLogin(domain: UserDomain): Promise<void> {
    if (this.opening()) return;
    this.opening.set(domain);
    this.authenticationService.setConfig(domain);
    await this.authenticationService.login().finally(() => this.opening.set(undefined));
  }

  async goRegistration(): Promise<void> {
    const { RegisterController } = await import('../registration/register-controller');
    await this.injector.get(RegisterController).openRegisterScreen();
  }
}
