/*
 * Checks how documents, photos and media are fetched and handed over, and which message each
 * failure gives. `answerWith` replaces `fetch` with one fixed answer and returns the mock, so that
 * a test can also prove that no request was made. The browser's link, the phone and `FileReader`
 * are replaced as well, since the tests look at what reaches them.
 */
import { expect, test, vi } from 'vitest';
import { startPhone } from '../device/testing';
import { apiMedia, downloadDocument, fetchStorePhoto } from './download';

/**
 * Has the 36 characters, small hexadecimal digits and hyphens, that `fetchStorePhoto` asks for;
 * the same id in capitals is used as a wrong one.
 */
const photoId = '0a1b2c3d-0a1b-4c3d-8a1b-0a1b2c3d4e5f';

/** Answers every request alike and gives the requests made. */
function answerWith(body: BodyInit | Blob, status = 200, type = 'text/csv') {
  // Builds a new Response for each request, because a body can be read only once.
  const fetch = vi.fn(async (_url: string, _request?: RequestInit) => {
    return new Response(body as BodyInit, { status, headers: { 'Content-Type': type } });
  });
  vi.stubGlobal('fetch', fetch);
  return fetch;
}

test('hands a document of up to ten megabytes over under a clean name', async () => {
  const link = { href: '', download: '', click: vi.fn(), remove: vi.fn() };
  vi.stubGlobal('document', { createElement: () => link, body: { append: vi.fn() } });
  const megabytes = (count: number, more = 0) => new Blob([new Uint8Array(count * 1024 * 1024 + more)]);

  answerWith(megabytes(10));
  await downloadDocument('/api/v1/exports/1.csv', 'Zażółć 2024/05: wynik.csv');
  // Letters with Polish accents stay, while each space, slash and colon becomes an underscore: ":
  // " turns into two of them.
  expect([link.download, link.click.mock.calls.length]).toEqual(['Zażółć_2024_05__wynik.csv', 1]);

  // Exactly 10 MB has passed above; one byte more is refused before anything reaches the link, so
  // the count of clicks stays at one.
  answerWith(megabytes(10, 1));
  await expect(downloadDocument('/api/v1/exports/1.csv', 'a.csv')).rejects.toThrow('przekracza limit');
  expect(link.click).toHaveBeenCalledOnce();
});

test('on the phone the document goes to the share sheet, and closing the sheet is no failure', async () => {
  const { phone } = await startPhone();
  vi.stubGlobal('FileReader', PlainFileReader);
  // Imported only now, after the phone has started: the import at the top was loaded before it,
  // and `isNative` decides between the share sheet and the browser's link.
  const { downloadDocument } = await import('./download');
  answerWith('a;b');
  await downloadDocument('/api/v1/exports/1.csv', 'wynik.csv');
  // Without the calls to secure storage, the first two left are the writing of the file and the
  // opening of the sheet.
  const [file, sheet] = phone.calls.filter(({ name }) => !name.startsWith('SecureStorage'));
  expect(file?.options).toMatchObject({ directory: 'CACHE', recursive: true, data: btoa('a;b') });
  expect(file?.options.path).toMatch(/^exports\/[0-9a-f-]{36}-wynik\.csv$/);
  expect(sheet?.options).toMatchObject({ title: 'Dokument Orvano', files: [`file:///cache/${file?.options.path}`] });

  // `Share.share` fails both times. The text of the failure alone tells a closed sheet, which must
  // resolve, from a real fault, which must reject.
  phone.failing.set('Share.share', 'Share canceled');
  await downloadDocument('/api/v1/exports/1.csv', 'wynik.csv');
  phone.failing.set('Share.share', 'No app');
  await expect(downloadDocument('/api/v1/exports/1.csv', 'wynik.csv')).rejects.toThrow('Nie udało się zapisać');
});

// The calls are wrapped in functions so that they start inside the test, once `fetch` is replaced
// and can be watched.
test.each([
  ['another part of the server', () => downloadDocument('/api/v2/x', 'x'), 'Nieprawidłowy adres dokumentu'],
  ['a photo id in capitals', () => fetchStorePhoto(photoId.toUpperCase()), 'Nieprawidłowe zdjęcie'],
])('refuses %s without a request', async (_, call, message) => {
  const fetch = answerWith('');
  await expect(call()).rejects.toThrow(message);
  expect(fetch).not.toHaveBeenCalled();
});

test('says why a file cannot be had', async () => {
  // A picture, but not a PNG, which is the one type accepted for store photos.
  answerWith('x', 200, 'image/jpeg');
  await expect(fetchStorePhoto(photoId)).rejects.toThrow('Zdjęcie jest niedostępne');
  // The body is no JSON, so there is no message of the server to show and the general one takes
  // its place.
  answerWith('<html>', 502, 'text/html');
  await expect(apiMedia('/promotions/1/media')).rejects.toThrow('Nie udało się połączyć');
  answerWith('{"message":"Za duży plik"}', 413, 'application/json');
  await expect(apiMedia('/promotions/1/media')).rejects.toThrow('Za duży plik');
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')));
  await expect(downloadDocument('/api/v1/x', 'x')).rejects.toMatchObject({ code: 'OFFLINE' });
});

test('does not take the login page of a network for the file', async () => {
  const link = vi.fn();
  vi.stubGlobal('document', { createElement: link });
  for (const fetchFile of [() => downloadDocument('/api/v1/invoices/1/pdf', 'x.pdf'), () => apiMedia('/x/media')]) {
    // The status is 200, so only the content type gives the page away, and it must be recognised
    // with a charset behind it.
    answerWith('<html>Zaloguj się do sieci', 200, 'text/html; charset=utf-8');
    await expect(fetchFile()).rejects.toMatchObject({ code: 'OFFLINE' });
  }
  expect(link).not.toHaveBeenCalled();
});

/** Node has none. */
class PlainFileReader {
  result = '';
  onload = () => {};
  /**
   * Sets `result` before it calls `onload`, so that the handler finds it: "a;b" gives
   * "data:;base64,YTti". Fit for plain text only, as `btoa` throws on characters above U+00FF.
   */
  readAsDataURL(file: Blob) {
    void file.text().then((text) => {
      this.result = `data:;base64,${btoa(text)}`;
      this.onload();
    });
  }
}
