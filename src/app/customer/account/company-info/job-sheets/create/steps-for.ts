import type { SubfunctionRequirement } from '#domain/subfunctions/customer-subfunction-service';
import type { CreateSfxFlowStep } from './create-sfx-types';

/** What the customer has to tell of the work, in the order in which the server asks for it. */
export function stepsFor(
  requirements: readonly SubfunctionRequirement[],
  defaultCertificateOfGoodConduct: boolean,
): readonly CreateSfxFlowStep[] {
  const find = (type: SubfunctionRequirement['type']) => requirements.find((one) => one.type === type);
  return requirements.flatMap(({ type, minimum }): CreateSfxFlowStep[] => {
    switch (type) {
      case 'workingPlace':
        return [{ type: 'workingplace' }];
      case 'workingRisks':
        return [{ type: 'working-risks', options: { minimum } }];
      case 'workingTasks':
        return [{ type: 'working-tasks', options: { minimum } }];
      case 'workingResources':
        return [{ type: 'working-resources', options: { minimum } }];
      case 'qualifications': {
        const licences = find('driverLicences');
        const options = {
          showDriverLicence: !!licences,
          minimum: licences?.minimum,
          showCertificateOfGoodConduct: !!find('goodConductCertificateRequired'),
          defaultCertificateOfGoodConduct,
        };
        return [{ type: 'qualifications', options }];
      }
      case 'driverLicences':
      case 'goodConductCertificateRequired':
        return [];
      default:
        console.warn('Unsupported requirementType received', type);
        return [];
    }
  });
}
