/** "Barista · Koffie & Co · Thu 24 Dec", the way to put facts side by side. No line begins with a dot. */
export const joinFacts = (...facts: readonly (string | false | null | undefined)[]) =>
  facts.filter(Boolean).join('\u00a0· ');
