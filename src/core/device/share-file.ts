import { Directory, Filesystem } from '@capacitor/filesystem';
import { Share } from '@capacitor/share';
import { translate } from '../../ui/translation';
import { toBase64 } from '../base64';
import { newClientId } from '../client-id';

/** Puts the file into the app's cache and opens the system's share sheet with it; ends with the sheet. */
export async function shareFile(file: Blob, name: string): Promise<void> {
  const failure = translate('Nie udało się zapisać dokumentu');
  const { uri } = await Filesystem.writeFile({
    path: `exports/${newClientId()}-${name}`,
    data: await toBase64(file, failure),
    directory: Directory.Cache,
    recursive: true,
  }).catch(() => {
    throw new Error(failure);
  });
  try {
    await Share.share({
      title: translate('Dokument Orvano'),
      files: [uri],
      dialogTitle: translate('Zapisz lub otwórz dokument'),
    });
  } catch (error) {
    // Closing the sheet without choosing an app is reported as a failure, but nothing went wrong.
    if (!/cancel/i.test(String((error as Error)?.message))) throw new Error(failure);
  }
}
