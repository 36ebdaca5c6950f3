import type { HttpEvent, HttpHandler, HttpInterceptor, HttpRequest } from '@angular/common/http';
import { Injectable } from '@angular/core';
import { from, type Observable, switchMap } from 'rxjs';

/** Phones write into a photo where it was taken, often at home. It goes out without that. */
@Injectable()
export class PhotoPlaces implements HttpInterceptor {
  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    const { body: form } = request;
    if (!(form instanceof FormData) || ![...form.values()].some(isPhoto)) return next.handle(request);
    return from(withoutPlaces(form)).pipe(switchMap((body) => next.handle(request.clone({ body }))));
  }
}

/** Some phones don't say of what type a file is, or call it "image/jpg". */
const isPhoto = (value: FormDataEntryValue): value is File =>
  value instanceof File && /^(image\/jpe?g)?$/.test(value.type);

async function withoutPlaces(form: FormData): Promise<FormData> {
  const clean = new FormData();
  for (const [name, value] of form.entries())
    if (isPhoto(value)) {
      const bytes = new Uint8Array(await value.arrayBuffer());
      hidePlace(bytes);
      clean.append(name, new File([bytes], value.name, { type: value.type }));
    } else clean.append(name, value);
  return clean;
}

const marker = { start: 0xffd8, details: 0xffe1, picture: 0xffda };
const exif = 'Exif\0\0';

/** Blanks it in a JPEG. What else the camera has noted stays: without it some photos lie on their side. */
export function hidePlace(photo: Uint8Array): void {
  const view = new DataView(photo.buffer, photo.byteOffset, photo.byteLength);
  if (photo.length < 4 || view.getUint16(0) !== marker.start) return;
  for (let place = 2; place + 4 < photo.length && view.getUint16(place) !== marker.picture;) {
    const end = place + 2 + view.getUint16(place + 2);
    if (view.getUint16(place) === marker.details) {
      const content = photo.subarray(place + 4, end);
      const isExif = String.fromCharCode(...content.subarray(0, exif.length)) === exif;
      // The same can stand there a second time, as a text.
      if (!isExif || !hidePosition(content.subarray(exif.length))) content.fill(0);
    }
    place = end;
  }
}

const positionTag = 0x8825;
const sizes = [0, 1, 1, 2, 4, 8, 1, 1, 2, 4, 8, 4, 8];

/** False for details that can't be read. */
function hidePosition(details: Uint8Array): boolean {
  const view = new DataView(details.buffer, details.byteOffset, details.byteLength);
  try {
    const isLittle = view.getUint16(0) === 0x4949;
    const short = (place: number) => view.getUint16(place, isLittle);
    const long = (place: number) => view.getUint32(place, isLittle);
    const entriesAt = (start: number) => Array.from({ length: short(start) }, (_, index) => start + 2 + index * 12);
    const pointer = entriesAt(long(4)).find((entry) => short(entry) === positionTag);
    if (pointer === undefined) return true;
    const start = long(pointer + 8);
    const entries = entriesAt(start);
    for (const entry of entries) {
      const size = (sizes[short(entry + 2)] ?? 0) * long(entry + 4);
      if (size > 4) details.fill(0, long(entry + 8), long(entry + 8) + size);
    }
    details.fill(0, start, start + 2 + entries.length * 12);
    return true;
  } catch {
    return false;
  }
}
