import { useEffect, useState } from 'preact/hooks';
import { errorText, isAnswerLost } from '../../../../core/api';
import { getSessionGeneration } from '../../../../core/session';
import { translate } from '../../../../ui/translation';
import { discardUploadedFile, type UploadedFile, uploadAttachment } from '../api';
import type { MessageAttachment } from '../message';
import { attachmentUploadQueue } from './upload-queue';

export const acceptedTypes = ['image/jpeg', 'image/png', 'image/webp', 'image/gif', 'application/pdf'];
export const mostFiles = 5;
const largestFile = 10 * 1024 * 1024;

export interface UploadItem {
  key: string;
  local: File;
  name: string;
  kind: string;
  status: 'queued' | 'uploading' | 'ready' | 'error';
  /** From 0 to 1. */
  progress: number;
  file?: UploadedFile;
  error?: string;
  cancel?: () => void;
}

let lastKey = 0;

function objection({ name, size, type }: File): string {
  if (size > largestFile) return translate('Plik „{0}” przekracza limit 10 MB.', name);
  // What the device cannot name, the server judges.
  if (!type || acceptedTypes.includes(type)) return '';
  return translate('Plik „{0}” ma nieobsługiwany format. Dodaj zdjęcie (JPG, PNG, WEBP, GIF) lub dokument PDF.', name);
}

/** The files of one composer. Each goes to the server at once, and is deleted there unless a message comes to hold it. */
export class UploadList {
  items: readonly UploadItem[] = [];
  closed = false;
  /** The files of the message that is under way. */
  private sending: readonly string[] = [];
  /** The files of messages that may have arrived without an answer: they may be in use. */
  private readonly perhapsSent = new Set<string>();
  private readonly session = getSessionGeneration();

  constructor(private readonly onChange: () => void) {}

  get files(): MessageAttachment[] {
    return this.items.flatMap(({ file, local }) => (file ? { size: local.size, ...file } : []));
  }

  get ids(): string[] {
    return this.files.map(({ id }) => id);
  }

  get busy(): boolean {
    return this.items.some(({ status }) => status === 'queued' || status === 'uploading');
  }

  /** Starts what can be taken, and tells why the rest cannot; "" when all was taken. */
  add(files: readonly File[]): string {
    let message = '';
    for (const file of files) {
      if (this.items.length >= mostFiles) {
        return translate('Do jednej wiadomości możesz dołączyć najwyżej {0} plików.', mostFiles);
      }
      const refused = objection(file);
      if (refused) message = refused;
      else void this.upload(file);
    }
    return message;
  }

  remove(key: string): void {
    const item = this.items.find((one) => one.key === key);
    if (!item || (item.file && this.sending.includes(item.file.id))) return;
    item.cancel?.();
    this.discard(item.file);
    this.keep(this.items.filter((other) => other !== item));
  }

  /** Lends the files to a message. Once it is sent they are its own; after a failure they are the list's again. */
  async send<T>(write: (ids: string[] | undefined) => Promise<T>): Promise<T> {
    const { items, ids } = this;
    this.sending = ids;
    try {
      const answer = await write(ids.length > 0 ? ids : undefined);
      this.keep(this.items.filter((item) => !items.includes(item)));
      return answer;
    } catch (error) {
      if (isAnswerLost(error)) for (const id of ids) this.perhapsSent.add(id);
      throw error;
    } finally {
      this.sending = [];
      if (this.closed) this.close();
    }
  }

  close(): void {
    this.closed = true;
    for (const { key } of this.items) this.remove(key);
  }

  private async upload(local: File): Promise<void> {
    const key = `u${++lastKey}`;
    const cancelling = new AbortController();
    const { signal } = cancelling;
    const update = (values: Partial<UploadItem>) =>
      this.keep(this.items.map((item) => (item.key === key ? { ...item, ...values } : item)));
    const kind = local.type.startsWith('image/') ? 'image' : 'document';
    const cancel = () => cancelling.abort();
    this.keep([...this.items, { key, local, name: local.name, kind, status: 'queued', progress: 0, cancel }]);
    try {
      const file = await attachmentUploadQueue(
        () => uploadAttachment(local, { signal, onProgress: (progress) => update({ progress }) }),
        signal,
        () => update({ status: 'uploading' }),
      );
      if (signal.aborted) return this.discard(file);
      const named = { name: file.name || local.name, kind: file.kind || kind };
      update({ ...named, file, status: 'ready', progress: 1, cancel: undefined });
    } catch (error) {
      update({ status: 'error', error: errorText(error, translate('Nie udało się dodać pliku.')), cancel: undefined });
    }
  }

  private keep(items: readonly UploadItem[]): void {
    this.items = items;
    if (!this.closed) this.onChange();
  }

  private discard(file: UploadedFile | undefined): void {
    if (file && this.perhapsSent.has(file.id)) return;
    // After signing out the call would only be refused, or be made in the next person's name.
    if (this.session === getSessionGeneration()) discardUploadedFile(file?.id);
  }
}

export function useAttachmentUploads(): UploadList {
  const [, redraw] = useState(0);
  const [list] = useState(() => new UploadList(() => redraw((turn) => turn + 1)));
  useEffect(() => () => list.close(), []);
  return list;
}
