/*
 * Maps promo operations to HTTP endpoints, each entry pairing a verb and path with its form parts
 * and answer type. Admin-style reads and writes sit under /marketing/promos, while the promos of
 * one user are read under /users.
 */
import type { ApiPromo, ApiPromoConfiguration, ApiPromoRequest, ApiUserPromo } from '../core/models/marketing';
import type { ApiCreated } from '../core/models/shared';
import { answers, del, get, jsonPart, optionalFile, post, put, requiredFile } from '../runtime/endpoint';

/**
 * Create demands a background file, but update marks it optional, so a promo's JSON part can be
 * sent without a new image. The literal path segment "configuration" stands where promosGetById
 * has {promoid}.
 */
export const marketingPromos = {
  promosCreate: post('/marketing/promos', {
    form: { background: requiredFile(), request: jsonPart<ApiPromoRequest>() },
    answer: answers<ApiCreated>(),
  }),
  promosDelete: del('/marketing/promos/{promoid}'),
  promosGet: get('/marketing/promos', { answer: answers<ApiPromo[]>() }),
  promosGetById: get('/marketing/promos/{promoid}', { answer: answers<ApiPromo>() }),
  promosGetPromoConfiguration: get('/marketing/promos/configuration', { answer: answers<ApiPromoConfiguration>() }),
  promosPublish: put('/marketing/promos/{promoid}/publish'),
  promosUnpublish: put('/marketing/promos/{promoid}/unpublish'),
  promosUpdate: put('/marketing/promos/{promoid}', {
    form: { background: optionalFile(), request: jsonPart<ApiPromoRequest>() },
  }),
  usersPromosGetUsersPromos: get('/users/{userid}/promos', { answer: answers<ApiUserPromo[]>() }),
};
