import { Component, signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import type { ActivatedRouteSnapshot, RouterStateSnapshot } from '@angular/router';
import { BrxApp } from '../app-context/brx-app';
import { BrxRouter } from '../navigation/brx-router';
import { BrxIfFeatureFlag } from './brx-if-feature-flag';
import { featureFlagGuard } from './feature-flag-guard';

@Component({ imports: [BrxIfFeatureFlag], template: `<p *brxIfFeatureFlag="'tip'">Tip</p>` })
class Screen {}

describe('feature flags', () => {
  const flags = signal<Record<string, boolean>>({});
  const setRoot = vi.fn();
  const brxApp = {
    get features() {
      return flags();
    },
  };

  beforeEach(() => {
    flags.set({});
    setRoot.mockClear();
    TestBed.configureTestingModule({
      providers: [
        { provide: BrxApp, useValue: brxApp },
        { provide: BrxRouter, useValue: { setRoot } },
      ],
    });
  });

  it('show content while the feature is on', async () => {
    const screen = TestBed.createComponent(Screen);
    const shown = async () => {
      await screen.whenStable();
      return (screen.nativeElement as HTMLElement).textContent;
    };
    expect(await shown()).toBe('');
    flags.set({ tip: true });
    expect(await shown()).toBe('Tip');
    flags.set({ tip: false });
    expect(await shown()).toBe('');
  });

  const open = (url: string) =>
    TestBed.runInInjectionContext(() =>
      featureFlagGuard('tip')({} as ActivatedRouteSnapshot, { url } as RouterStateSnapshot),
    );

  it('open a route while the feature is on', () => {
    flags.set({ tip: true });
    expect(open('/customer/tips')).toBe(true);
    expect(setRoot).not.toHaveBeenCalled();
  });

  it.each([
    ['/customer/tips', 'customer/home'],
    ['/candidate/tips', 'candidate/home'],
  ])('lead from %s to %s without the feature', (url, home) => {
    expect(open(url)).toBe(false);
    expect(setRoot).toHaveBeenCalledWith([home]);
  });
});
