/** Reads any address, also a data URL or an object URL. */
export async function downloadBlob(url: string): Promise<Blob> {
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`The file could not be read: ${answer.status}`);
  return answer.blob();
}

export async function urlToFile(url: string, name = url.slice(url.lastIndexOf('/') + 1)): Promise<File> {
  const blob = await downloadBlob(url);
  return new File([blob], name, { type: blob.type });
}

export function downloadUrlAsFile(url: string, callback: (file: File) => void): void {
  void urlToFile(url).then(callback);
}

export function blobToDataUrl(blob: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
}
