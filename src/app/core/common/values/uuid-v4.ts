/** A random identifier, for instance to keep apart the elements of several copies of a widget. */
export function uuidV4(): string {
  return '10000000-1000-4000-8000-100000000000'.replace(/[018]/g, (place) => {
    const digit = Number(place);
    return (digit ^ (randomByte() & (15 >> (digit / 4)))).toString(16);
  });
}

function randomByte(): number {
  const bytes = crypto.getRandomValues(new Uint8Array(1));
  if (bytes[0] !== undefined) return bytes[0];
  console.error('uuidV4', JSON.stringify(bytes));
  throw new Error('Error in uuid generator. The random byte is missing.');
}
