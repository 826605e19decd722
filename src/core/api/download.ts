import { translate, translateServerMessage } from '../../ui/translation';
import { isNative } from '../platform';
import { ApiError, offlineError } from './error';
import { buildAuthHeaders } from './headers';
import { confirmSession } from './request';
import { fetchFromServer } from './server';
import { sendFile } from './upload';

const largestDocument = 10 * 1024 * 1024;

/**
 * Fetches a document of the server and hands it over: the share sheet on the phone, a download in a browser. The path
 * is whole, with its /api/v1. Fails with a message that can be shown.
 */
export async function downloadDocument(path: string, fileName: string): Promise<void> {
  if (!path.startsWith('/api/v1/')) throw new Error(translate('Nieprawidłowy adres dokumentu'));
  const response = await fetchFile(path.slice('/api/v1'.length)).catch(tellOffline);
  if (!response.ok) throw new Error(translate('Nie udało się pobrać dokumentu. Sprawdź sesję i uprawnienia.'));
  const file = await response.blob().catch(tellOffline);
  if (file.size > largestDocument) throw new Error(translate('Dokument przekracza limit pobierania'));

  const name = fileName.replace(/[^\p{L}\p{N}._-]/gu, '_');
  if (!isNative) return saveInBrowser(file, name);
  const { shareFile } = await import('../device/share-file');
  await shareFile(file, name);
}

function tellOffline(failure: unknown): never {
  throw failure instanceof ApiError ? failure : offlineError();
}

/** A photo of the club store as an object URL, which the caller releases. */
export async function fetchStorePhoto(id: string, signal?: AbortSignal): Promise<string> {
  if (!/^[0-9a-f-]{36}$/.test(id)) throw new Error(translate('Nieprawidłowe zdjęcie'));
  return fetchPicture(`/store/media/${id}`, signal, 'image/png');
}

/** A picture under /api/v1 as an object URL, which the caller releases. */
export async function fetchPicture(path: string, signal?: AbortSignal, type = 'image/'): Promise<string> {
  const response = await fetchFile(path, signal);
  if (!response.ok || !response.headers.get('content-type')?.startsWith(type)) {
    throw new Error(translate('Zdjęcie jest niedostępne'));
  }
  return URL.createObjectURL(await response.blob());
}

/** Uploads a file as it is and gives the server's answer, or fetches media as an object URL, which the caller releases. */
export function apiMedia<Answer>(path: string, options: { file: Blob; signal?: AbortSignal }): Promise<Answer>;
export function apiMedia(path: string, options?: { signal?: AbortSignal }): Promise<string>;
export async function apiMedia(path: string, { file, signal }: { file?: Blob; signal?: AbortSignal } = {}) {
  if (file) return sendFile(path, file, { method: 'PUT', signal });
  const response = await fetchFile(path, signal);
  if (!response.ok) {
    const message = (await response.json().catch(() => null))?.message;
    throw new Error(message ? translateServerMessage(String(message)) : translate('Nie udało się połączyć'));
  }
  return URL.createObjectURL(await response.blob());
}

async function fetchFile(path: string, signal?: AbortSignal): Promise<Response> {
  const response = await fetchFromServer(path, { signal, headers: await buildAuthHeaders() });
  await confirmSession(false);
  // The server sends no pages from here. This is the sign-in page of a hotel's network.
  if (response.ok && /^text\/html/i.test(response.headers.get('content-type') ?? '')) throw offlineError();
  return response;
}

function saveInBrowser(file: Blob, name: string) {
  const url = URL.createObjectURL(file);
  const link = document.createElement('a');
  link.href = url;
  link.download = name;
  document.body.append(link);
  link.click();
  link.remove();
  // Some browsers start reading the file only after the click has returned.
  setTimeout(() => URL.revokeObjectURL(url), 10_000);
}
