export const pcBE = [
  '000',
  '100',
  '118.03',
  '118.09',
  '119',
  '119.03',
  '121',
  '200',
  '201',
  '202.001',
  '202.010',
  '220',
  '302',
  '304',
  '306',
  '311',
  '314',
  '333',
  '337.00',
  '999',
  '140.035',
  '226.00',
  '145.04',
  '112',
  '207',
  '116',
  '149.01',
] as const;

export const pcNL = ['303', '201.01', '201.02', '201.03', '201.04', '118.04', '119.04', '312', '001', '401'] as const;

export const pcFR = ['702', '601', '602', '840.00', '703'] as const;

export const pcDE = ['004'] as const;

export const PCS = [...pcFR, ...pcNL, ...pcBE, ...pcDE] as const;

export const JointCommitteeCodes = [...pcBE, ...pcNL, ...pcFR, ...pcDE] as const;

export type JointCommitteeCode = (typeof JointCommitteeCodes)[number];

/** The sector whose advice on appearance a job shows. */
export const appearanceJointCommitees: Readonly<Record<string, 'horeca' | 'retail' | undefined>> = {
  '302': 'horeca',
  '999': 'horeca',
  '202.001': 'retail',
  '118.03': 'retail',
  '201': 'retail',
  '200': 'retail',
  '202.010': 'retail',
};

export const wageTableCheckAsPc = ['202.001', '140.035'] as const;

/** Joint committees without a collective labour agreement: the attributes below do not apply to them. */
export const noCaoJointCommittees = ['001'] as const;

export const noCaoJointCommitteeAttributes = [
  'workhoursperweek',
  'overtimeweekdaypercent',
  'overtimeweekendpercent',
  'eveningpercent',
  'nightpercent',
  'saturdaypercent',
  'sundaypercent',
  'holidaypercent',
] as const;
