import { FormControl, FormGroup, type ValidatorFn, Validators } from '@angular/forms';
import type { ApiEducation, ApiEducationRequest } from '#api/core/models/educations';
import { FormValidators } from '#shared/forms/form-validators';

/** As the school of those that are not in the list. Not null, which the form has before anything is chosen. */
export const otherEstablishment = 0;

const text = (value: string | null | undefined, ...validators: ValidatorFn[]) =>
  new FormControl(value ?? '', { nonNullable: true, validators });
const choice = (value: number | null | undefined, ...validators: ValidatorFn[]) =>
  new FormControl<number | null | undefined>(value, { validators });

/** `asksForSchool` tells whether the chosen degree names its school. */
export function getEducationFormGroup(
  education: ApiEducation | undefined,
  categoryId: number | undefined,
  asksForSchool: (degreeId?: number | null) => boolean,
) {
  const isOther = !education?.establishment && !!education?.establishmentOther;
  return new FormGroup(
    {
      degreeId: choice(education?.degreeId, Validators.required),
      educationCategoryId: choice(categoryId),
      educationSubcategoryId: choice(education?.educationSubcategoryId || undefined, Validators.required),
      establishment: choice(isOther ? otherEstablishment : education?.establishment || undefined),
      establishmentOther: text(education?.establishmentOther, Validators.maxLength(256)),
      startDate: text(education?.startDate, Validators.required),
      graduationDate: text(education?.graduationDate, Validators.required),
      degreeTitle: text(
        education?.degreeTitle,
        Validators.required,
        FormValidators.noWhiteSpaceValidator(),
        Validators.maxLength(64),
      ),
      degreeDetail: text(education?.degreeDetail, Validators.maxLength(400)),
      graduated: new FormControl(!!education?.graduated, { nonNullable: true }),
    },
    { validators: [dateValidator, schoolValidator(asksForSchool)] },
  );
}
export type EducationForm = ReturnType<typeof getEducationFormGroup>;

const dateValidator: ValidatorFn = (form) => {
  const { startDate, graduationDate } = (form as EducationForm).getRawValue();
  const isReversed = !!startDate && !!graduationDate && new Date(graduationDate) < new Date(startDate);
  return isReversed ? { graduationDateBeforeStart: true } : null;
};

const schoolValidator =
  (asksForSchool: (degreeId?: number | null) => boolean): ValidatorFn =>
  (form) => {
    const { degreeId, establishment, establishmentOther } = (form as EducationForm).getRawValue();
    const isNamed = establishment === otherEstablishment ? !!establishmentOther.trim() : !!establishment;
    return asksForSchool(degreeId) && !isNamed ? { establishment: true } : null;
  };

/** A school that was chosen for another degree stays behind. */
export function toEducationRequest(form: EducationForm, asksForSchool: boolean): ApiEducationRequest {
  const { educationCategoryId: _, ...given } = form.getRawValue();
  const establishment = asksForSchool ? given.establishment : null;
  const establishmentOther = asksForSchool && !establishment ? given.establishmentOther : null;
  return {
    ...given,
    degreeId: given.degreeId ?? 0,
    educationSubcategoryId: given.educationSubcategoryId ?? 0,
    establishment: establishment || null,
    establishmentOther: establishmentOther || null,
    startDate: toUtc(given.startDate),
    graduationDate: toUtc(given.graduationDate),
  };
}

const toUtc = (date: string): string => (date ? new Date(date).toISOString() : '');
