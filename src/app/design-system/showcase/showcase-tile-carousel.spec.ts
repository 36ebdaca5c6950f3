import { inputBinding } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { ShowcaseTileCarousel } from './showcase-tile-carousel';

async function draw(count: number) {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const tiles = Array.from({ length: count }, (_, index) => ({
    title: `Tile ${index}`,
    description: '',
    backgroundImageUrl: '',
  }));
  const fixture = TestBed.createComponent(ShowcaseTileCarousel, {
    bindings: [inputBinding('carouselTiles', () => tiles)],
  });
  await fixture.whenStable();
  const element = fixture.nativeElement as HTMLElement;
  const swipe = (right: number, down = 0) => {
    element.dispatchEvent(new MouseEvent('mousedown', { clientX: 100, clientY: 100 }));
    element.dispatchEvent(new MouseEvent('mouseup', { clientX: 100 + right, clientY: 100 + down }));
    return fixture.componentInstance.activeIndex();
  };
  return { element, swipe, dots: element.querySelectorAll('button') };
}

describe('ShowcaseTileCarousel', () => {
  it('moves one tile a swipe, and not beyond the ends', async () => {
    const { swipe } = await draw(3);
    expect([swipe(40), swipe(-1), swipe(-40), swipe(-40), swipe(-20, 30), swipe(20)]).toEqual([0, 1, 2, 2, 2, 1]);
  });

  it('goes to the tapped dot', async () => {
    const { dots, swipe } = await draw(4);
    dots[2].click();
    expect(swipe(0)).toBe(2);
  });

  it('needs no dots for one tile', async () => expect((await draw(1)).dots).toHaveLength(0));
});
