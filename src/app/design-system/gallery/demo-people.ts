/** Drawn people for the examples. */
const draw = (backdrop: string, skin: string, hair: string, shirt: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><path fill="${backdrop}" d="M0 0h64v64H0z"/>` +
      `<ellipse cx="32" cy="62" rx="21" ry="20" fill="${shirt}"/><circle cx="32" cy="25" r="13" fill="${skin}"/>` +
      `<path fill="${hair}" d="M18 25a14 14 0 0 1 28 0l-2 2H20z"/></svg>`,
  )}`;

export const emma = draw('#ffd9c9', '#c98b62', '#3a2a20', '#1f4fd8');
export const noah = draw('#dbe7fb', '#f3b79b', '#8a5a2b', '#16213a');
export const lina = draw('#dcf1d5', '#8d5a3c', '#1c1512', '#d13a22');
