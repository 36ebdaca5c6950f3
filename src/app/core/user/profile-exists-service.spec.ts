import { ProfileExistsService } from './profile-exists-service';

describe('ProfileExistsService', () => {
  const service = new ProfileExistsService();
  const runGuard = () => {
    service.profileExistsGuardTriggered('candidate');
    return service.isProfileOutdated('candidate');
  };

  it('has the person loaded again on the first guard run after a login only', () => {
    expect(runGuard()).toBe(false);
    service.resetExistsGuardsValues('candidate');
    expect([runGuard(), runGuard()]).toEqual([true, false]);
  });

  it('leaves alone who was loaded since the login', () => {
    service.resetExistsGuardsValues('candidate');
    service.markProfileUpdated('candidate');
    expect(runGuard()).toBe(false);
  });
});
