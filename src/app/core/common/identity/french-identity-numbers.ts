/** 15 digits, the last two a check on the rest. Corsica's departments, 2A and 2B, count as 19 and 18. */
export function isValidFrenchSocialSecurityNr(text: string): boolean {
  const digits = text
    .toUpperCase()
    .replace(/^(.{5})2A/, '$119')
    .replace(/^(.{5})2B/, '$118');
  return /^\d{15}$/.test(digits) && Number(digits.slice(13)) === 97 - (Number(digits.slice(0, 13)) % 97);
}

/** The 14 digits of a French business registration (SIRET) pass the Luhn check. */
export function siretCheck(text: string): boolean {
  if (!/^\d{14}$/.test(text)) return false;
  const sum = [...text].reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 ? 1 : 2);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}
