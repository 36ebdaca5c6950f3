import { isMissingFile } from './request-failure';

describe('a part of the app that could not be fetched', () => {
  it.each([
    ['Chrome', 'Failed to fetch dynamically imported module: https://app.example/chunk-1.js'],
    ['Firefox', 'error loading dynamically imported module: https://app.example/chunk-1.js'],
    ['Safari', 'Importing a module script failed.'],
    ['Safari, from a web server that answers with a page', "'text/html' is not a valid JavaScript MIME type."],
  ])('is known by what %s says', (_, message) => {
    expect(isMissingFile(new TypeError(message))).toBe(true);
  });

  it('is no fault of our own', () => {
    expect(isMissingFile(new TypeError("Cannot read properties of undefined (reading 'id')"))).toBe(false);
  });
});
