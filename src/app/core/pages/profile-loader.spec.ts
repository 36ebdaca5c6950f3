import { TestBed } from '@angular/core/testing';
import { BrxApp } from '../app-context/brx-app';
import { AuthenticationService } from '../session/authentication-service';
import { AppController } from './app-controller';
import { HOME_ASKS_AHEAD, ProfileLoader } from './profile-loader';

describe('ProfileLoader', () => {
  const brxApp = { candidate: undefined as object | undefined };
  const getCandidate = vi.fn(async () => {
    brxApp.candidate = {};
  });

  const homeAsks = vi.fn();

  beforeEach(() => {
    getCandidate.mockClear();
    homeAsks.mockClear();
    brxApp.candidate = undefined;
  });
  afterEach(() => history.replaceState(null, '', '/'));

  const startAt = (path: string, bankToken = '') => {
    history.replaceState(null, '', path);
    const session = { userState: 'candidate', getRavolaOneTimeToken: () => bankToken, getUserId: () => 1001 };
    TestBed.configureTestingModule({
      providers: [
        { provide: AppController, useValue: { getCandidate } },
        { provide: AuthenticationService, useValue: session },
        { provide: BrxApp, useValue: brxApp },
        { provide: HOME_ASKS_AHEAD, useValue: { candidate: homeAsks } },
      ],
    });
    const loader = TestBed.inject(ProfileLoader);
    loader.start();
    return loader;
  };

  it.each(['/candidate/home', '/'])('asks once for the person of %s, however many guards wait', async (path) => {
    const loader = startAt(path);
    expect(getCandidate).toHaveBeenCalledTimes(1);
    expect(await Promise.all([loader.check('candidate'), loader.check('candidate')])).toEqual([true, true]);
    expect(getCandidate).toHaveBeenCalledTimes(1);
  });

  it.each([
    ['/login?language=nl_BE', ''],
    ['/candidate/home', 'token of the bank'],
  ])('leaves the question to the guards at %s with "%s"', (path, token) => {
    startAt(path, token);
    expect(getCandidate).not.toHaveBeenCalled();
  });
  it('asks ahead for a home that opens first, not for one that people see after they have answered an offer', () => {
    startAt('/candidate/vacancies/details');
    expect(homeAsks).not.toHaveBeenCalled();
    TestBed.resetTestingModule();
    startAt('/candidate/home');
    expect(homeAsks).toHaveBeenCalledWith(1001);
  });
});
