/** Simple shapes in warm colours stand for people and companies. The id decides how they look. */
const skins = ['#f3c9a5', '#efc09a', '#d9a078', '#e8b48c'];
const hairs = ['#3a2a20', '#1f1b1a', '#8a5a33', '#2b2523', '#5d4330'];
const clothes = ['#d13a22', '#1f4fd8', '#0b6b50', '#8f5a00', '#5a3fc0'];
const papers = ['#fdeae5', '#e6edff', '#e1f3ec', '#fff2d6', '#eeeafc'];

export function avatar(id: number): string {
  const pick = (colours: string[], step: number) => colours[(id * step) % colours.length];
  const hair = pick(hairs, 3);
  return drawing(`
    <rect width="96" height="96" fill="${pick(papers, 1)}"/>
    ${id % 2 ? `<rect x="25" y="20" width="46" height="56" rx="22" fill="${hair}"/>` : ''}
    <path d="M16 96c0-20 14-30 32-30s32 10 32 30z" fill="${pick(clothes, 2)}"/>
    <rect x="41" y="54" width="14" height="18" rx="7" fill="${pick(skins, 1)}"/>
    <circle cx="48" cy="44" r="17" fill="${pick(skins, 1)}"/>
    <path d="M29 42c0-15 8-23 19-23s19 8 19 23c-6-2-12-6-15-11-5 6-14 10-23 11z" fill="${hair}"/>`);
}

export function logo(id: number, name: string): string {
  const colour = clothes[id % clothes.length];
  return drawing(`
    <rect width="96" height="96" fill="${colour}"/>
    <circle cx="76" cy="20" r="34" fill="#fff" opacity=".16"/>
    <text x="48" y="64" text-anchor="middle" font-family="Figtree Variable, system-ui, sans-serif"
      font-size="46" font-weight="750" fill="#fff">${name.match(/\p{L}/u)}</text>`);
}

/** Two friends at dusk. What a promotion says stands beside them in white. */
export function promotion(): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 160" preserveAspectRatio="xMidYMid slice">
    <rect width="360" height="160" fill="#16213a"/>
    <circle cx="318" cy="30" r="58" fill="#24335a"/>
    <path d="M0 132c60-34 120-30 186-12s112 10 174-18v58H0z" fill="#1d2a4c"/>
    <rect x="256" y="82" width="24" height="58" rx="12" fill="#d13a22"/>
    <circle cx="268" cy="68" r="11" fill="#f3c9a5"/>
    <path d="M257 67a11 11 0 0122 0z" fill="#8a5a33"/>
    <rect x="300" y="74" width="26" height="66" rx="13" fill="#e6edff"/>
    <circle cx="313" cy="59" r="12" fill="#d9a078"/>
    <path d="M301 58a12 12 0 0124 0z" fill="#3a2a20"/>
    <path d="M275 96l14-7 16-2" fill="none" stroke="#d9a078" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>
    <path d="M0 150c80-20 150-14 220-6s96 2 140-10v26H0z" fill="#3d5291"/></svg>`;
}

function drawing(shapes: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96">${shapes}</svg>`;
}
