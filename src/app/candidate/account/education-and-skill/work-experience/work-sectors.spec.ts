import { splitFunctionIntoSectors } from './work-sectors';

it('shows rated work by sector and offers only work that there are jobs for', () => {
  const [bar, shop] = [
    { id: 7, name: 'Hospitality' },
    { id: 3, name: 'Sales' },
  ];
  const functions = [
    { id: 1, name: 'Barista', sector: bar },
    { id: 2, name: 'Cashier', sector: shop },
    { id: 4, name: 'Waiter', sector: bar },
    { id: 5, name: 'Sommelier', sector: bar },
  ];
  const ratings = [{ functionId: 1, score: 4, description: null }];
  const sectors = splitFunctionIntoSectors(functions, [{ functionId: 1 }, { functionId: 4 }], ratings);
  const names = (items: readonly { name: string }[]) => items.map(({ name }) => name);
  expect(sectors.map(({ label, rated, others }) => [label, names(rated), names(others)])).toEqual([
    ['Hospitality', ['Barista'], ['Waiter']],
    ['Sales', [], []],
  ]);
});
