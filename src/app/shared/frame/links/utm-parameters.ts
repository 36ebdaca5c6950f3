const fields = ['source', 'medium', 'campaign', 'term', 'content'] as const;
export type UtmParameters = Readonly<Record<(typeof fields)[number], string>>;

/** What a link's query tells of the campaign it belongs to. Values stay as they are written there. */
export function parseUtmParameters(link: string): UtmParameters {
  const pairs = (link.split('?')[1] ?? '').split('&').map((pair) => pair.split('='));
  const valueOf = (field: string) => pairs.find(([key]) => key === `utm_${field}`)?.[1] || 'unknown';
  return Object.fromEntries(fields.map((field) => [field, valueOf(field)])) as UtmParameters;
}
