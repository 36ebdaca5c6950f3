import { VehicleType } from '#core/common/work/job-kinds';
import { toVacancyUpdate } from './edit-job-steps';

const job = {
  title: 'Barista',
  description: 'Coffee',
  languages: [{ id: '2', level: null }],
  vehicles: [{ vehicle: VehicleType.Car, required: false }],
  educationId: 4,
};

it.each([
  [{ languages: true }, { title: null, languages: [{ id: 2, level: 'Beginner' }] }],
  [
    { title: true, vehicles: true },
    { title: 'Barista', vehicles: [{ type: 'Car', required: false }] },
  ],
  [{ education: true }, { title: null, educationId: 4, educationFields: [] }],
])('sends nothing that stays locked: %j', (editable, update) => {
  expect(toVacancyUpdate(job, editable)).toEqual({ isInstantContract: false, ...update });
});
