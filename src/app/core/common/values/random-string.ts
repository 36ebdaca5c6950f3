const characters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** Tells things apart; keeps no secret. */
export function randomString(length: number): string {
  return Array.from({ length }, () => characters[Math.floor(Math.random() * characters.length)]).join('');
}
