/** A file's bytes in standard Base64. `failure` is the message for a file that cannot be read. */
export function toBase64(file: Blob, failure: string): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '');
    reader.onerror = () => reject(new Error(failure));
    reader.readAsDataURL(file);
  });
}
