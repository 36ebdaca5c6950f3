import { del, get, jsonPart, optionalFile, post, put, requiredFile } from '../runtime/endpoint';

export const marketingPromos = {
  promosCreate: post('/marketing/promos', { form: { background: requiredFile(), request: jsonPart() } }),
  promosDelete: del('/marketing/promos/{promoid}'),
  promosGet: get('/marketing/promos'),
  promosGetById: get('/marketing/promos/{promoid}'),
  promosGetPromoConfiguration: get('/marketing/promos/configuration'),
  promosPublish: put('/marketing/promos/{promoid}/publish'),
  promosUnpublish: put('/marketing/promos/{promoid}/unpublish'),
  promosUpdate: put('/marketing/promos/{promoid}', { form: { background: optionalFile(), request: jsonPart() } }),
  usersPromosGetUsersPromos: get('/users/{userid}/promos'),
};
