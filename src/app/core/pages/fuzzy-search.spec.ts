import { fuzzySearch } from './fuzzy-search';

const search = (text: string, entries: string[]) => fuzzySearch(text, entries, (entry) => entry);

it.each([
  ['ab', ['xaxxb', 'ab', 'ba'], ['ab', 'xaxxb']],
  ['em', ['karim emmen', 'emma peeters emma'], ['emma peeters emma', 'karim emmen']],
  ['ma', ['mila jansen', 'mathis aerts'], ['mathis aerts', 'mila jansen']],
  ['zoe', ['zoë maes'], ['zoë maes']],
  ['b', ['xxb', 'xb', 'a'], ['xb', 'xxb']],
  ['(+', ['a+(', '(1+'], ['(1+']],
  ['', ['b', 'a'], ['b', 'a']],
])('finds "%s" in %j', (text, entries, found) => expect(search(text, entries)).toEqual(found));

it('is as quick for a name that nobody has', () => {
  const start = performance.now();
  search('a'.repeat(300) + 'b', ['a'.repeat(5000)]);
  expect(performance.now() - start).toBeLessThan(500);
});
