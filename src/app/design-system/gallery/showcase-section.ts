import { Component, signal } from '@angular/core';
import { ShowcaseTile } from '../showcase/showcase-tile';
import { ShowcaseTileCarousel } from '../showcase/showcase-tile-carousel';
import type { ShowcaseTileConfig } from '../showcase/showcase-tile-config';
import { Specimen } from './specimen';

/** Hills in the evening, as the pictures of promotions are drawn. */
const hills = `data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 390 200" preserveAspectRatio="xMidYMid slice">` +
    `<path fill="#2b3a5e" d="M0 0h390v200H0z"/><circle cx="352" cy="34" r="22" fill="#ffb9a8"/>` +
    `<path fill="#1f2c4b" d="M0 130c80-45 150 12 220-18s120-42 170-6v94H0z"/>` +
    `<path fill="#16213a" d="M0 166c90-36 170 14 250-14s100-22 140-8v56H0z"/></svg>`,
)}`;

@Component({
  selector: 'bxs-showcase-section',
  imports: [ShowcaseTile, ShowcaseTileCarousel, Specimen],
  template: `
    <bxs-specimen name="Carousel" stacked>
      <bxs-showcase-tile-carousel [carouselTiles]="tiles" />
      <output>Pressed {{ presses() }} times</output>
    </bxs-specimen>
    <bxs-specimen name="Tile alone" stacked>
      <bxs-showcase-tile [config]="tiles[3]" />
    </bxs-specimen>
  `,
})
export class ShowcaseSection {
  readonly presses = signal(0);

  private readonly press = () => this.presses.update((presses) => presses + 1);
  readonly tiles: readonly ShowcaseTileConfig[] = [
    {
      title: 'Work this weekend',
      description: '12 jobs within 10 km, from €14.80 an hour',
      backgroundImageUrl: hills,
      button: 'See the jobs',
      clickFunction: this.press,
    },
    {
      title: 'Invite a friend',
      description: 'You both get a bonus after the first shift',
      backgroundImageUrl: hills,
      backgroundGradient: 'rgb(22 33 58 / 90%), rgb(22 33 58 / 30%)',
      titleColor: '#ffd9c9',
      button: 'Invite',
      buttonIcon: 'fa-regular fa-share-nodes',
      clickFunction: this.press,
    },
    { title: 'Just words', description: '', backgroundImageUrl: hills },
    {
      title: 'Let us build your pool',
      description: 'Tell us who you need, we ask the right people',
      backgroundImageUrl: hills,
      button: 'Start',
      secondaryButton: true,
      clickFunction: this.press,
    },
  ];
}
