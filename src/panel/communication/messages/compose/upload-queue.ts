const mostAtOnce = 2;

const waiting = new Set<() => void>();
let running = 0;

function startNext(): void {
  const [next] = waiting;
  if (next && running < mostAtOnce) next();
}

/** Runs the uploads of the whole page in turn. One that is cancelled before its turn fails with the signal's reason. */
export function attachmentUploadQueue<T>(task: () => Promise<T>, signal: AbortSignal, onStart: () => void): Promise<T> {
  return new Promise((resolve, reject) => {
    if (signal.aborted) return reject(signal.reason);
    const start = () => {
      waiting.delete(start);
      running++;
      onStart();
      task()
        .then(resolve, reject)
        .finally(() => {
          running--;
          startNext();
        });
    };
    signal.addEventListener('abort', () => waiting.delete(start) && reject(signal.reason));
    waiting.add(start);
    startNext();
  });
}
