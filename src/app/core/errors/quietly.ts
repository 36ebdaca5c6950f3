import { firstValueFrom, isObservable, type Observable } from 'rxjs';

/** For what a screen can do without, such as a count or a banner: nothing when it can't be read. */
export async function quietly<Value>(read: Promise<Value> | Observable<Value>): Promise<Value | undefined> {
  try {
    return await (isObservable(read) ? firstValueFrom(read, { defaultValue: undefined }) : read);
  } catch (error) {
    console.warn('Done without', error);
    return undefined;
  }
}
