/** Keys of what the choice of vehicles and that of equipment say. */
export const accessoryTexts = {
  vehicles: {
    title: 'CreateJob.candidateRequirement.accessories.vehicles.title',
    choose: 'CreateJob.candidateRequirement.accessories.vehicles.choose',
    description: 'CreateJob.candidateRequirement.accessories.vehicles.description',
    options: 'CreateJob.candidateRequirement.accessories.vehicles.options',
    preferred: 'CreateJob.candidateRequirement.accessories.vehicles.isPreferredForJob',
    required: 'CreateJob.candidateRequirement.accessories.vehicles.isRequiredForJob',
  },
  equipment: {
    title: 'CreateJob.candidateRequirement.accessories.equipment.title',
    choose: 'CreateJob.candidateRequirement.accessories.equipment.choose',
    description: 'CreateJob.candidateRequirement.accessories.equipment.description',
    options: 'CreateJob.candidateRequirement.accessories.equipment.options',
    preferred: 'CreateJob.candidateRequirement.accessories.equipment.isPreferredForJob',
    required: 'CreateJob.candidateRequirement.accessories.equipment.isRequiredForJob',
  },
} as const;
export type AccessoryTexts = (typeof accessoryTexts)[keyof typeof accessoryTexts];
