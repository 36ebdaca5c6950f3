/** What candidates have to know before they cancel, by the number of their reason. */
export const cancellationWarnings: Readonly<Partial<Record<string, string>>> = {
  1: 'cancel.warning.illness',
  2: 'cancel.warning.personal',
  3: 'cancel.warning.other',
};
