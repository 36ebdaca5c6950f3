import { createHash } from 'node:crypto';

/** What runs besides the app's own files. With a key of their own they load more from there. */
const outsideScripts = [
  'https://maps.googleapis.com',
  'https://maps.gstatic.com',
  'https://www.google.com/recaptcha/',
  'https://www.gstatic.com/recaptcha/',
];

/**
 * Adds to a page what it may load and run, so that a script that somebody has slipped in stays dead. Pictures, files and
 * the backend itself can come from any host: its answers and config.json name them. `tracker` is the address of the
 * visitor statistics.
 */
export function addPolicy(page, tracker = process.env.TRACKER_URL) {
  const scripts = [...page.matchAll(/<script(?![^>]*\ssrc=)[^>]*>([^]*?)<\/script>/g)].map(([, script]) => script);
  const hashes = scripts.map((script) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`);
  const sources = {
    'default-src': ["'self'"],
    'script-src': ["'self'", ...hashes, ...outsideScripts, ...(tracker ? [new URL(tracker).origin] : [])],
    'style-src': ["'self'", "'unsafe-inline'", 'https://fonts.googleapis.com'],
    'font-src': ["'self'", 'data:', 'https://fonts.gstatic.com'],
    'img-src': ["'self'", 'data:', 'blob:', 'https:', 'http://localhost:8888'],
    'connect-src': ["'self'", 'data:', 'blob:', 'https:', 'http://localhost:8888'],
    'frame-src': ['https://www.google.com/recaptcha/', 'https://recaptcha.google.com/recaptcha/'],
    'worker-src': ["'self'", 'blob:'],
    'object-src': ["'none'"],
    'base-uri': ["'self'"],
  };
  const policy = Object.entries(sources).map(([name, allowed]) => [name, ...allowed].join(' '));
  // It only holds for what comes after it, and nothing but the encoding has to come first.
  const start = /<meta charset=[^>]*>/;
  if (!start.test(page)) throw new Error('The page does not begin with its encoding.');
  return page.replace(start, `$&<meta http-equiv="Content-Security-Policy" content="${policy.join('; ')}">`);
}
