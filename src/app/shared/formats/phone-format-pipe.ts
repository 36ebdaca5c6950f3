import { Pipe, type PipeTransform } from '@angular/core';
import { parsePhoneNumber } from 'awesome-phonenumber';

/** "+32470123456" is easier to read as "+32 470 12 34 56". Some numbers are stored without the code of their country. */
@Pipe({ name: 'formatphone' })
export class PhoneFormatPipe implements PipeTransform {
  transform(phoneNumber: string | null | undefined, regionCode?: string): string {
    return phoneNumber ? (parsePhoneNumber(phoneNumber, { regionCode }).number?.international ?? phoneNumber) : '';
  }
}
