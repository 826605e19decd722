import { text } from '../../ui/translation';
import { getSessionGeneration } from '../session/state';
import { errorCode, errorStatus, offlineError } from './error';
import { buildAuthHeaders } from './headers';
import { refusal } from './request';
import { sendsCookies, serverUrl } from './server';
import { noticeExpiry } from './session-change';

interface UploadOptions {
  method?: 'POST' | 'PUT';
  /** Cancels at any moment: the upload then fails with the signal's reason. */
  signal?: AbortSignal;
  /** Gets the share of the body that has been sent, from 0 to 1. */
  onProgress?: (fraction: number) => void;
  /** What a failure says when the server gives no message, as a Polish source text. */
  fallback?: string;
}

/** `sendFile` that also notices an expired session, as `apiRequest` does. */
export async function uploadFile<T>(path: string, file: Blob, options?: UploadOptions): Promise<T> {
  const sentIn = getSessionGeneration();
  try {
    return await sendFile<T>(path, file, options);
  } catch (error) {
    if (sentIn === getSessionGeneration()) noticeExpiry(errorStatus(error), errorCode(error), path);
    throw error;
  }
}

/**
 * Sends a file as the body, under the file's own type, to a path under /api/v1 and gives the JSON answer. Fails with
 * an `ApiError`.
 */
export async function sendFile<T>(path: string, file: Blob, options: UploadOptions = {}): Promise<T> {
  const headers = { 'Content-Type': file.type || 'application/octet-stream', ...(await buildAuthHeaders(true)) };
  const { status, response: answer } = await transmit(path, file, headers, options);
  if (answer && status >= 200 && status < 300) return answer;
  throw refusal(status, answer ?? {}, options.fallback ?? text('Nie udało się połączyć'));
}

/** `fetch` does not tell how much of a body it has sent. */
function transmit(
  path: string,
  file: Blob,
  headers: Record<string, string>,
  { method = 'POST', signal, onProgress }: UploadOptions,
): Promise<XMLHttpRequest> {
  return new Promise((resolve, reject) => {
    if (signal?.aborted) return reject(signal.reason);
    const request = new XMLHttpRequest();
    const abort = () => request.abort();
    request.open(method, serverUrl(path));
    request.withCredentials = sendsCookies;
    request.responseType = 'json';
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.upload.onprogress = ({ lengthComputable, loaded, total }) => {
      if (lengthComputable && total) onProgress?.(loaded / total);
    };
    request.onloadend = () => {
      signal?.removeEventListener('abort', abort);
      if (signal?.aborted) reject(signal.reason);
      else if (request.status === 0) reject(offlineError());
      else resolve(request);
    };
    signal?.addEventListener('abort', abort);
    request.send(file);
  });
}
