/** Keys of what the choice of each kind of skill says. */
export const ratedRequirements = {
  languages: {
    head: 'JobManage.language',
    title: 'CreateJob.candidateRequirement.languages.title',
    addTitle: 'account.educationandskills.addlanguage',
    description: 'CreateJob.candidateRequirement.languages.description',
  },
  software: {
    head: 'tk.account.educationandskills.hardSkills.software.title',
    title: 'CreateJob.candidateRequirement.software.title',
    addTitle: 'tk.account.educationandskills.hardSkills.software.add',
    description: 'CreateJob.candidateRequirement.software.description',
  },
  programmingLanguages: {
    head: 'tk.account.educationandskills.hardSkills.programmingLanguages.title',
    title: 'CreateJob.candidateRequirement.programming.languages.title',
    addTitle: 'tk.account.educationandskills.hardSkills.programmingLanguages.add',
    description: 'CreateJob.candidateRequirement.programming.languages.description',
  },
} as const;
export type RatedRequirement = keyof typeof ratedRequirements;
