import type { RegisterItem } from '#start/registration/services/register-item';
import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import { demoCode } from '../rest/demo-code';
import { register } from '../rest/registration';
import { find } from '../world/find';
import type { Area } from './area';

/** The older way to make a candidate's account, with the phone number checked on this road. */
export const candidateRegistration: Area = {
  register: ({ id, candidate: item }: { id: number; candidate: RegisterItem }, call) => {
    const { phone, officiallocation: { nr, zip, ...place } = {} } = item;
    if (!phone?.phonenumber || find(call.world.registrations, id).phone !== phone.phonenumber)
      throw new Refusal(refusals.phoneUnconfirmed);
    const { candidateId } = register(
      {
        terms: true,
        directMarketing: false,
        language: call.language,
        firstName: item.firstname ?? '',
        lastName: item.lastname ?? '',
        email: item.email ?? '',
        password: item.password,
        countryPhone: phone.countryphone ?? call.country,
        phoneNumber: phone.phonenumber,
        phoneVerificationCode: demoCode,
        dateOfBirth: item.dateofbirth ?? '',
        address: { ...(place as Required<typeof place>), number: nr!, zipcode: zip! },
        referralCode: item.inviteCode,
      },
      call,
    );
    return { id: candidateId };
  },
};
