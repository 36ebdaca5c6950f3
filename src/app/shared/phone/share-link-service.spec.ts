import { escapeInAddress } from './share-link-service';

it.each(['Smith & Co #1', 'A+B=100 %?', 'Café Zoë/Süd', ' Jan '])('a link carries the name %s', (name) => {
  const address = new URL(`https://www.brellix.example/?company=${escapeInAddress(name)}&code=SOF2001`);
  expect(Object.fromEntries(address.searchParams)).toEqual({ company: name.trim(), code: 'SOF2001' });
});
