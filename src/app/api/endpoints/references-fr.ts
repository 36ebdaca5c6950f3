/*
 * Lists the French reference data endpoints: EITI locations, residence card values and freelance
 * subfunctions.
 */
import type { ApiFreelanceSubfunction } from '../core/models/references';
import { answers, get, optional, optionalList, post, put } from '../runtime/endpoint';

/**
 * The freelance subfunction paths equal those in the freelanceSubfunctions table; what differs is
 * the FR suffix in the entry names and body keys. The ids filter is an optional list of numbers.
 */
export const referencesFR = {
  eitiFRGetAllLocations: get('/references/eiti/locations'),
  residenceCardFRGetAllComments: get('/references/residencecard/comments'),
  residenceCardFRGetAllNatures: get('/references/residencecard/natures'),
  subfunctionsFreelanceFRGet: get('/references/subfunctions/freelance', {
    query: { ids: optionalList<number>() },
    answer: answers<ApiFreelanceSubfunction[]>(),
  }),
  subfunctionsFreelanceFRInsert: post('/references/subfunctions/freelance', {
    body: { subfunctionFreelanceInsertRequestFR: optional() },
  }),
  subfunctionsFreelanceFRUpdate: put('/references/subfunctions/freelance/{id}', {
    body: { subfunctionFreelanceUpdateRequestFR: optional() },
  }),
};
