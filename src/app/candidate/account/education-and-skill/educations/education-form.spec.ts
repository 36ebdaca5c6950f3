import { getEducationFormGroup, otherEstablishment, toEducationRequest } from './education-form';

const stored = {
  id: 5,
  degreeId: 3,
  educationSubcategoryId: 12,
  establishment: null,
  establishmentOther: 'Hotel school by the sea',
  degreeTitle: 'Hotel management',
  degreeDetail: '',
  startDate: '2019-09-01',
  graduationDate: '2022-06-30',
  graduated: true,
};
const formOf = (change: object) => {
  const form = getEducationFormGroup(stored, 1, (degree) => degree === 3);
  form.patchValue(change);
  return form;
};

describe('the form of an education', () => {
  it.each([
    [{}, true],
    [{ establishmentOther: ' ' }, false],
    [{ establishment: undefined }, false],
    [{ establishment: 8, establishmentOther: '' }, true],
    [{ establishment: undefined, degreeId: 1 }, true],
    [{ graduationDate: '2018-06-30' }, false],
    [{ degreeTitle: '  ' }, false],
  ])('with %o is complete: %s', (change, isValid) => {
    expect(formOf(change).valid).toBe(isValid);
  });

  it('asks for a school until one is chosen, from the list or not', () => {
    const form = getEducationFormGroup(undefined, 1, () => true);
    expect(form.value.establishment).not.toBe(otherEstablishment);
    expect(form.hasError('establishment')).toBe(true);
    form.patchValue({ establishment: 8 });
    expect(form.hasError('establishment')).toBe(false);
  });

  it('sends days that stay the same everywhere, and only one school', () => {
    const request = toEducationRequest(formOf({ establishment: 8 }), true);
    expect(request).toMatchObject({
      establishment: 8,
      establishmentOther: null,
      startDate: '2019-09-01T00:00:00.000Z',
    });
    expect(request).not.toHaveProperty('educationCategoryId');
    const withoutSchool = { establishment: null, establishmentOther: null };
    for (const establishment of [8, otherEstablishment])
      expect(toEducationRequest(formOf({ degreeId: 1, establishment }), false)).toMatchObject(withoutSchool);
  });
});
