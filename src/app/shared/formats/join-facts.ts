/** "Barista · Koffie & Co · Thu 24 Dec", the way to put facts side by side in every language. */
export const joinFacts = (...facts: readonly (string | null | undefined)[]) => facts.filter(Boolean).join(' · ');
