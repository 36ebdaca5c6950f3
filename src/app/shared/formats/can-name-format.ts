/*
 * Joins a first or calling name and a last name with a blank, reading two spellings of each
 * property. The format only decides whether the calling name may take the first place; empty parts
 * drop out, so a candidate without names gives an empty text.
 */
import { Pipe, type PipeTransform } from '@angular/core';

export const CanNameFormats = {
  callnameAndLastname: 'callnameAndLastname',
  fullNameIfAvailable: 'fullNameIfAvailable',
} as const;
export type CanNameFormats = keyof typeof CanNameFormats;

interface Named {
  readonly firstname?: string | null;
  readonly firstName?: string | null;
  readonly lastname?: string | null;
  readonly lastName?: string | null;
  readonly callingname?: string | null;
  readonly callingName?: string | null;
}

/** How a candidate is called on screen. */
@Pipe({ name: 'canNameFormat' })
export class CanNameFormatPipe implements PipeTransform {
  transform(candidate: Named | null | undefined, format: CanNameFormats): string {
    if (!candidate) return '';
    const first = candidate.firstname ?? candidate.firstName;
    // With `||` an empty calling name falls through, too, in the end to the first name.
    const calling = candidate.callingname || candidate.callingName;
    const called = format === CanNameFormats.callnameAndLastname ? calling || first : first;
    return [called, candidate.lastname ?? candidate.lastName].filter(Boolean).join(' ');
  }
}
