import { Directory, Filesystem } from '@capacitor/filesystem';

const folder = 'handed-over';

/** Writes a file that another app of the phone is to open, and gives its address. It goes when the person logs off. */
export async function writePhoneFile(name: string, data: string): Promise<string> {
  // A name that somebody else has given must not lead out of the folder.
  const path = `${folder}/${name.replace(/[/\\]/g, '-')}`;
  return (await Filesystem.writeFile({ path, data, directory: Directory.Cache, recursive: true })).uri;
}

export function forgetPhoneFiles(): Promise<void> {
  return Filesystem.rmdir({ path: folder, directory: Directory.Cache, recursive: true });
}
