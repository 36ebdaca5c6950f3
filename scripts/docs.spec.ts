import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const folders = ['bench', 'docs', 'e2e', 'phones', 'public', 'sandbox', 'scripts', 'src'];
const inside = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true }).map((entry) =>
    join('/', entry.parentPath, entry.name, entry.isDirectory() ? '/' : ''),
  );
const places = [
  ...readdirSync('.').map((name) => `/${name}`),
  ...folders.flatMap((name) => [`/${name}/`, ...inside(name)]),
];
const code = places
  .filter((place) => /\.(ts|html|mjs|scss|json)$/.test(place) && !place.endsWith('package-lock.json'))
  .map((place) => readFileSync(`.${place}`, 'utf8'));
const words = new Set(code.flatMap((text) => text.match(/\w+/g) ?? []));

/** Made by commands, or given by others. */
const elsewhere = /^(apps|dist|pictures|test-results)\/|^(google-services\.json|GoogleService-Info\.plist)$/;

const headingsOf = (page: string) =>
  [...readFileSync(page, 'utf8').matchAll(/^#+ (.*)$/gm)].map(([, heading]) =>
    heading
      .toLowerCase()
      .replace(/[^\w -]/g, '')
      .replaceAll(' ', '-'),
  );

describe.each(
  ['README.md', ...readdirSync('docs').map((name) => `docs/${name}`)].filter((name) => name.endsWith('.md')),
)('%s', (page) => {
  const text = readFileSync(page, 'utf8');
  const named = [...text.replace(/^```.*?^```/gms, '').matchAll(/`([^`\n]+)`/g)].map(([, name]) => name);

  it('names files, folders and pieces of code that exist', () => {
    const isPath = (name: string) =>
      /^[\w.-]+(\/[\w.-]+)*\/?$/.test(name) && /\/|\.(ts|mjs|html|scss|json)$/.test(name);
    const isMissing = (name: string) =>
      isPath(name) ? !places.some((place) => place.endsWith(`/${name}`)) : /^\w+$/.test(name) && !words.has(name);
    expect(named.filter((name) => !elsewhere.test(name) && isMissing(name))).toEqual([]);
  });

  it('links to pages and headings that exist', () => {
    const links = [...text.matchAll(/\]\(([^):#]*)#?([^):]*)\)/g)];
    const broken = links.filter(([, file, heading]) => {
      const target = file ? join(dirname(page), file) : page;
      return !places.includes(`/${target}`) || (heading && !headingsOf(target).includes(heading));
    });
    expect(broken.map(([link]) => link)).toEqual([]);
  });
});
