/** Words for which the Netherlands have their own, with the same article. */
const northern: Record<string, string> = {
  job: 'klus',
  jobs: 'klussen',
  freelancejob: 'freelanceklus',
  freelancejobs: 'freelanceklussen',
  lastminutejobs: 'lastminuteklussen',
  studentenjob: 'studentenklus',
  studentenjobs: 'studentenklussen',
  jobdag: 'banendag',
  jobdagen: 'banendagen',
  shift: 'dienst',
  shiften: 'diensten',
  gemeente: 'plaats',
  statuut: 'dienstverband',
  bankkaart: 'bankpas',
  loonbrief: 'loonstrook',
  werkpostfiches: 'functiebladen',
};

/** Dutch as it is written for Belgium, for people in the Netherlands. Places like "{{job}}" and links stay. */
export function toNorthern(text: string): string {
  return text.replace(/\{\{.*?\}\}|https?:\S+|[\p{L}-]+/gu, (word) => {
    const other = northern[word.toLowerCase()];
    if (!other) return word;
    return /^\p{Lu}/u.test(word) ? other[0].toUpperCase() + other.slice(1) : other;
  });
}
