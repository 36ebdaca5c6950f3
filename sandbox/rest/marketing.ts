import type { ApiPromo, ApiPromoRequest } from '#api/core/models/marketing';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { urlSchemeOf } from '#core/settings/build-settings';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import { find } from '../world/find';
import { anyApp, isFor, promoTargets, type Promo } from '../world/promos';
import type { Upload } from '../world/uploads';
import type { RestHandlers } from './handlers';

/** Promotions: what candidates see of them, and how they are managed. */
export const marketing: RestHandlers = {
  usersPromosGetUsersPromos: (_, call) =>
    call.world.promos
      .filter((promo) => isFor(promo, call.candidate, call.sandbox.clock.day()))
      .map((promo) => ({
        ...promo.messages[call.language],
        action: promo.messages[call.language]?.action?.replace(
          anyApp,
          `${urlSchemeOf(call.candidate.brand, 'local')}://`,
        ),
        startAt: promo.startAt,
        background: picture(promo, call),
      })),

  promosGet: (_, call) => own(call).map((promo) => toPromo(promo, call)),
  promosGetById: ({ promoid }, call) => toPromo(find(own(call), promoid), call),
  promosGetPromoConfiguration: () => ({ candidateTarget: { options: promoTargets, default: promoTargets } }),
  promosCreate: ({ background, request }, call) => {
    const id = call.world.newId();
    call.world.promos.push({ ...read(request, background, call), id, country: call.country, isActive: false });
    return { id };
  },
  promosUpdate: ({ promoid, background, request }, call) => change(promoid, read(request, background, call), call),
  promosPublish: ({ promoid }, call) => change(promoid, { isActive: true }, call),
  promosUnpublish: ({ promoid }, call) => change(promoid, { isActive: false }, call),
  promosDelete: ({ promoid }, call) => {
    const { promos } = call.world;
    promos.splice(promos.indexOf(find(own(call), promoid)), 1);
  },
};

const own = ({ world, country }: Call) => world.promos.filter((promo) => promo.country === country);

const picture = ({ background }: Promo, call: Call) => background ?? call.file('promotion.svg');

const toPromo = (promo: Promo, call: Call): ApiPromo => ({ ...promo, background: picture(promo, call) });

function read(request: ApiPromoRequest, background: Upload | null | undefined, call: Call) {
  const { name, startAt, endAt, messages, candidateTargets } = request;
  if (!name.trim()) throw new Refusal(refusals.promotionNameless);
  return {
    name,
    startAt: dateTimeToDateString(startAt),
    endAt: endAt && dateTimeToDateString(endAt),
    messages: messages as Promo['messages'],
    candidateTargets,
    ...(background && { background: call.keep(background) }),
  };
}

function change(id: number | string, fields: Partial<Promo>, call: Call): void {
  Object.assign(find(own(call), id), fields);
}
