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

/** iPhones draw nothing larger than a square of this side. */
const longestSide = 4096;

/** A picture that can't be read here stays as it is. The quality is of 100. */
export async function toJpeg(picture: Blob, quality: number): Promise<Blob> {
  const image = new Image();
  image.src = URL.createObjectURL(picture);
  try {
    await image.decode();
    const scale = Math.min(1, longestSide / Math.max(image.width, image.height));
    const canvas = new OffscreenCanvas(image.width * scale, image.height * scale);
    const context = canvas.getContext('2d')!;
    // What is transparent would turn black.
    context.fillStyle = 'white';
    context.fillRect(0, 0, canvas.width, canvas.height);
    context.drawImage(image, 0, 0, canvas.width, canvas.height);
    return await canvas.convertToBlob({ type: 'image/jpeg', quality: quality / 100 });
  } catch {
    return picture;
  } finally {
    URL.revokeObjectURL(image.src);
  }
}
