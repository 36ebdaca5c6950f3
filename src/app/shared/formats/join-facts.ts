const dot = '\u00a0· ';

/** "Barista · Koffie & Co · Thu 24 Dec", the way to put facts side by side. `brx-facts` shows them. */
export const joinFacts = (...facts: readonly (string | false | null | undefined)[]) => facts.filter(Boolean).join(dot);

export const splitFacts = (facts: string) => facts.split(/\s· /);
