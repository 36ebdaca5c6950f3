import { Component } from '@angular/core';

/** Decorates the login page, in the colours of the brand. */
@Component({
  selector: 'brx-login-picture',
  template: `
    <svg viewBox="0 0 390 330" preserveAspectRatio="xMidYMax slice" aria-hidden="true">
      <circle cx="300" cy="96" r="46" fill="var(--card)" opacity=".75" />
      <path d="M0 250C80 205 150 262 220 232S340 190 390 226V330H0Z" fill="var(--brand)" opacity=".16" />
      <path d="M0 286C90 250 170 300 250 272S350 250 390 264V330H0Z" fill="var(--brand)" opacity=".3" />
      <g transform="translate(48 70) scale(.75)">
        <g transform="translate(64 128)">
          <rect y="34" width="34" height="78" rx="17" fill="var(--ink)" />
          <circle cx="17" cy="15" r="15" fill="#f3b79b" />
          <path d="M2 12a15 15 0 0130 0z" fill="var(--ink)" />
          <rect x="26" y="50" width="44" height="11" rx="5.5" fill="#f3b79b" transform="rotate(-24 26 50)" />
        </g>
        <g transform="translate(214 112)">
          <rect y="36" width="38" height="92" rx="19" fill="var(--accent)" />
          <circle cx="19" cy="16" r="16" fill="#c98b62" />
          <path d="M3 14a16 16 0 0132 0l-2 5H5z" fill="#3a2a20" />
          <rect x="-38" y="52" width="46" height="12" rx="6" fill="#c98b62" transform="rotate(20 8 58)" />
        </g>
        <g transform="translate(136 122)">
          <rect width="56" height="42" rx="10" fill="var(--card)" />
          <rect x="18" y="-9" width="20" height="14" rx="6" fill="none" stroke="var(--card)" stroke-width="6" />
          <rect y="16" width="56" height="4" fill="var(--brand-tint)" />
          <rect x="23" y="12" width="10" height="12" rx="3" fill="var(--brand)" />
        </g>
      </g>
    </svg>
  `,
  styles: `
    :host {
      display: block;
    }

    svg {
      width: 100%;
      height: 100%;
    }
  `,
})
export class LoginPicture {}
