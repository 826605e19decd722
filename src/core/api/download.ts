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
  const response = await fetchFile(path.slice('/api/v1'.length)).catch((error) => {
    throw error instanceof ApiError ? error : offlineError();
  });
  if (!response.ok) throw new Error(translate('Nie udało się pobrać dokumentu. Sprawdź sesję i uprawnienia.'));
  const file = await response.blob().catch(() => {
    throw offlineError();
  });
  if (file.size > largestDocument) throw new Error(translate('Dokument przekracza limit pobierania'));

  const name = fileName.replace(/[^\p{L}\p{N}._-]/gu, '_');
  if (isNative) {
    const { shareFile } = await import('../device/share-file');
    await shareFile(file, name);
  } else {
    saveInBrowser(file, name);
  }
}

/** A photo of the club store as an object URL, which the caller releases. */
export async function fetchStorePhoto(id: string, signal?: AbortSignal): Promise<string> {
  if (!/^[0-9a-f-]{36}$/.test(id)) throw new Error(translate('Nieprawidłowe zdjęcie'));
  const response = await fetchFile(`/store/media/${id}`, signal);
  if (!response.ok || !response.headers.get('content-type')?.startsWith('image/png')) {
    throw new Error(translate('Zdjęcie jest niedostępne'));
  }
  return URL.createObjectURL(await response.blob());
}

/** A picture under /api/v1 as an object URL, which the caller releases. */
export async function fetchPicture(path: string): Promise<string> {
  const response = await fetchFile(path);
  if (!response.ok || !response.headers.get('content-type')?.startsWith('image/')) {
    throw new Error(translate('Zdjęcie jest niedostępne'));
  }
  return URL.createObjectURL(await response.blob());
}

interface MediaOptions {
  file?: File | Blob;
  signal?: AbortSignal;
}

/** Uploads a file as it is and gives the server's answer, or fetches media as an object URL, which the caller releases. */
export function apiMedia<Answer>(path: string, options: MediaOptions & { file: File | Blob }): Promise<Answer>;
export function apiMedia(path: string, options?: { signal?: AbortSignal }): Promise<string>;
export async function apiMedia(path: string, { file, signal }: MediaOptions = {}): Promise<unknown> {
  if (file) return sendFile(path, file, { method: 'PUT', signal });
  const response = await fetchFile(path, signal);
  if (!response.ok) {
    const answer = await response.json().catch(() => null);
    throw new Error(
      answer?.message ? translateServerMessage(String(answer.message)) : translate('Nie udało się połączyć'),
    );
  }
  return URL.createObjectURL(await response.blob());
}

async function fetchFile(path: string, signal?: AbortSignal): Promise<Response> {
  const response = await fetchFromServer(path, { signal, headers: await buildAuthHeaders() });
  await confirmSession(false);
  // The server sends no pages from here: this is a network that wants a login before it lets anybody through.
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
