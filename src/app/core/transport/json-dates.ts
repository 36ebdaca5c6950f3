/**
 * The backend reads days, not moments: 9 March 2024 travels as "2024-3-9" in every JSON text that the app
 * writes. Where a moment is meant, write `toISOString()` into the record.
 */
export function writeDatesAsDays(): void {
  Date.prototype.toJSON = function (this: Date) {
    return isNaN(this.getTime()) ? null! : `${this.getFullYear()}-${this.getMonth() + 1}-${this.getDate()}`;
  };
}
