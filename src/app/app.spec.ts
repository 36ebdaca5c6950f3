import { provideRouter } from '@angular/router';
import { TestBed } from '@angular/core/testing';
import { App } from './app';

describe('App', () => {
  it('offers a place for screens', () => {
    TestBed.configureTestingModule({ providers: [provideRouter([])] });
    const app = TestBed.createComponent(App).nativeElement as HTMLElement;
    expect(app.querySelector('ion-router-outlet')).not.toBeNull();
  });
});
