import { HireStatus } from '#core/common/work/hire-status';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { demoCode } from '#sandbox/rest/demo-code';
import { type Chapter, emma, file, legacy, number, place, rest, sofie, text, work } from './chapter';

const { Accepted } = NegoStatus;
const { GrossBlocked } = HireStatus;

export const company: Chapter = {
  pair: [emma, sofie],
  *changes(world) {
    const self = { id: sofie, customerid: sofie };
    const told = {
      firstname: text(),
      lastname: text(),
      commercialname: text(),
      ciename: text(),
      vatnumber: text(),
      enterprisenumber: text(),
      storytext: text(),
      phone: text(),
      iban: text(),
      hourlytransport: number(),
    };
    yield legacy(sofie, 'customer/updatefields', { customer: told });
    yield legacy(sofie, 'customer/updatepicture', { storypict1: file() });
    yield legacy(sofie, 'customer/savemystory', { storypict2: file() });
    const committee = {
      code: '302',
      type: 'B',
      evtype: text(),
      pc: text(),
      scale: text(),
      workhoursperweek: number(),
      wt: text(),
    };
    yield legacy(sofie, 'customer/updatefunctionsv2', {
      customer: { pcs: [committee], isPublicTransportAvailable: null, mealvoucheramount: number(), paidbreak: 'N' },
    });
    yield legacy(sofie, 'customer/trycode', { field: 'email', code: demoCode, value: text() });
    const sheet = {
      subfunctionId: 411,
      isMedicalExaminationRequired: false,
      agreeTasksAreCorrect: true,
      workingTaskOther: text(),
      workingResourceOther: text(),
      qualificationDetails: text(),
    };
    yield legacy(sofie, 'customersubfunction/create', sheet);
    yield legacy(sofie, 'customersubfunction/updaterisklevel', {
      id: world.customer(sofie).company.subfunctions[0].id,
      riskLevelId: number(),
    });

    const workplace = { ...place('BE'), name: text(), additionalInformation: text(), hash: '' };
    yield rest(sofie, 'customerLocationsInsertWorkLocation', { ...self, customerLocationRequest: workplace });
    const office = { ...place('BE'), hash: '' };
    yield rest(sofie, 'customerLocationsUpdateOfficialLocation', { ...self, customerLocationRequest: office });
    const open = { start: number(), stop: number() };
    const week = {
      monday: open,
      tuesday: null,
      wednesday: null,
      thursday: null,
      friday: null,
      saturday: null,
      sunday: null,
    };
    yield rest(sofie, 'customerOpeningHoursUpdateByCustomer', { ...self, weekOpeningHours: week });
    yield rest(sofie, 'customerLabelsInsertLabels', {
      ...self,
      customerLabelsInsertLabelsRequestInner: [{ name: text() }],
    });
    yield rest(sofie, 'customerLabelsUpdateLabels', {
      ...self,
      adminUsersGetByIds200ResponseInner: [{ id: 2, name: text() }],
    });
    yield rest(sofie, 'customerTeamsInsertTeams', {
      ...self,
      customerTeamsInsertTeamsRequestInner: [{ name: text() }],
    });
    const [{ id: team }] = world.dossiers.customer(sofie).teams;
    world.dossiers.customer(sofie).teams.push({ id: 4714, name: 'Team' });
    yield rest(sofie, 'customerTeamsUpdateTeams', {
      ...self,
      customerTeamsUpdateTeamsRequestInner: [{ id: 4714, name: text() }],
    });
    const worklocationid = world.customer(sofie).company.locations[1].id;
    yield rest(sofie, 'customerLocationsUpdateWorkLocation', {
      ...self,
      worklocationid,
      customerLocationRequest: { ...place('BE'), name: text(), hash: '' },
    });
    const settings = { canSMS: false, quietHours: { start: number(), stop: number() }, bannedNotifications: [] };
    yield rest(sofie, 'customerSettingsUpdateCommunicationSettings', {
      ...self,
      updateUserCommunicationsRequest: settings,
    });
    yield rest(sofie, 'customerContractSettingsFRUpdateAdminSettings', {
      ...self,
      customerContractAdminSettingsRequestFR: {
        maxHoursPerCandidatePerYear: number(),
        receiveContractConfirmationReminder: true,
        isFasterInterestedFeedback: true,
        paidBreak: text(),
      },
    });
    for (const [request, body] of [
      ['customerJointCommittee14504UpdateConfigurationsById', 'updateCustomerJointCommittee14504ConfigurationRequest'],
      ['customerJointCommittee14901UpdateConfigurationsById', 'updateCustomerJointCommittee14901ConfigurationRequest'],
    ] as const)
      yield rest(sofie, request, { ...self, customerjointcommitteeid: 1, [body]: { workHoursPerWeek: number() } });
    const center = { validFrom: '2026-01-01', validTo: null, name: text() };
    yield rest(sofie, 'customerCostCenterBEAddCostCenter', { ...self, customerCostCenterCreateRequest: center });

    world.dossiers.customer(sofie).costCenters.push({ ...center, id: 4715 });
    yield rest(sofie, 'customerCostCenterBEEditCostCenter', {
      ...self,
      costcenterid: 4715,
      customerCostCenterUpdateRequest: { ...center, name: text() },
    });
    yield legacy(sofie, 'CustJobDay/markpresent', {
      candid: 1002,
      negoid: work(world, 'Interim', Accepted, GrossBlocked, -1, JobType.Jobday).id,
      addtofavorite: true,
      labeltoadd: text(),
    });

    const agreed = { rgph: number(), extratransportfee: number(), team, subfunction: 121, istopper: 'Y' };
    yield legacy(sofie, 'customer/savefavoritedetail', { link: emma, type: 'F', labels: [{ label: 2 }], ...agreed });
  },
};
