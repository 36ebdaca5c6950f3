/** What an amount per hour is: the net wage where the backend knows it, else the gross one. */
export const hourlyWageKey = (nettPerHour: number | null | undefined) =>
  nettPerHour ? 'hourlywage.net' : 'hourlywage.gross';
