import type { SubfunctionRequirement } from '#domain/subfunctions/customer-subfunction-service';
import { stepsFor } from './steps-for';

const ask = (...types: SubfunctionRequirement['type'][]) => types.map((type, index) => ({ type, minimum: index }));

it('asks in the order of the server', () =>
  expect(stepsFor(ask('workingTasks', 'workingPlace', 'workingRisks'), false)).toEqual([
    { type: 'working-tasks', options: { minimum: 0 } },
    { type: 'workingplace' },
    { type: 'working-risks', options: { minimum: 2 } },
  ]));

it('asks for licences and good conduct together with the qualifications, or not at all', () => {
  expect(stepsFor(ask('driverLicences', 'goodConductCertificateRequired'), true)).toEqual([]);
  expect(stepsFor(ask('qualifications', 'driverLicences', 'goodConductCertificateRequired'), true)).toEqual([
    {
      type: 'qualifications',
      options: {
        showDriverLicence: true,
        minimum: 1,
        showCertificateOfGoodConduct: true,
        defaultCertificateOfGoodConduct: true,
      },
    },
  ]);
});
