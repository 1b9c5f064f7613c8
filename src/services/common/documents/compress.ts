/** The form in which the server reads a document: LZ-String in UTF-16. Done beside the screen, which stays usable. */
export function compressed(text: string): Promise<string> {
  const worker = new Worker(new URL('./compress.worker', import.meta.url), { type: 'module' });
  return new Promise<string>((resolve, reject) => {
    worker.onmessage = ({ data }: MessageEvent<string>) => resolve(data);
    worker.onerror = () => reject(new Error('the document could not be compressed'));
    worker.postMessage(text);
  }).finally(() => worker.terminate());
}
