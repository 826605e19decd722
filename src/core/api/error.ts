import { text, translate, translateServerMessage } from '../../ui/translation';

/** The failure of a server call. `message` is ready to be shown as it is, and follows a change of language. */
export class ApiError extends Error {
  readonly #polish: string;
  readonly #advice: string;
  readonly code: string | undefined;
  /** The answer's status; 0 when no answer came at all. */
  readonly status: number;
  /** Messages for single fields, exactly as the server sent them. */
  readonly fields: unknown;

  constructor(polish: string, details: { code?: string; status?: number; fields?: unknown; advice?: string } = {}) {
    super();
    this.#polish = polish;
    this.#advice = details.advice ?? '';
    this.name = 'ApiError';
    this.code = details.code;
    this.status = details.status ?? 0;
    this.fields = details.fields;
  }

  override get message(): string {
    const message = translateServerMessage(this.#polish);
    return this.#advice ? `${message.replace(/[^.!?…]$/, '$&.')} ${translate(this.#advice)}` : message;
  }

  /** The same failure with a further sentence, a Polish source text, on what to do. */
  withAdvice(advice: string): ApiError {
    return new ApiError(this.#polish, { ...this, advice });
  }
}

/** The failure of a write that the server would carry out once more if it were sent again. */
export function unconfirmed(error: ApiError): ApiError {
  const hasOwnWords = error.status > 0 && error.code !== 'INVALID_RESPONSE';
  const failure = hasOwnWords ? error : new ApiError(text('Nie dotarła odpowiedź serwera.'), { ...error });
  return failure.withAdvice(text('Zmiana mogła zostać zapisana. Sprawdź to, zanim spróbujesz ponownie.'));
}

export function offlineError(): ApiError {
  return new ApiError(text('Brak połączenia z serwerem. Sprawdź internet i spróbuj ponownie.'), {
    code: 'OFFLINE',
  });
}

export function errorCode(error: unknown): string {
  return error instanceof ApiError ? (error.code ?? '') : '';
}

export function errorStatus(error: unknown): number {
  return error instanceof ApiError ? error.status : 0;
}

export function isConflict(error: unknown): boolean {
  return errorStatus(error) === 409 || errorCode(error) === 'VERSION_CONFLICT';
}

/** Whether trying the same again can help: no answer, too many requests, or the server's own trouble. */
export function isRetryable(error: unknown): boolean {
  const status = errorStatus(error);
  return status === 0 || status === 429 || status >= 500;
}

/** The message to show for any thrown value. */
export function errorText(error: unknown, fallback = translate('Nie udało się połączyć')): string {
  return error instanceof Error && error.message ? error.message : fallback;
}

/** For a line that is always drawn: "" while nothing has failed. */
export function failureText(failure: unknown, fallback?: string): string {
  return failure ? errorText(failure, fallback) : '';
}

/** Messages by field name, whether the server sent them as a list of entries or as one object. */
export function fieldErrors(error: unknown): Record<string, string> {
  const fields = error instanceof ApiError ? error.fields : undefined;
  const found: Record<string, string> = {};
  if (Array.isArray(fields)) {
    for (const entry of fields) {
      if (entry?.field && entry.message) found[String(entry.field)] ??= String(entry.message);
    }
  } else if (fields && typeof fields === 'object') {
    for (const [name, message] of Object.entries(fields)) {
      const first = Array.isArray(message) ? message[0] : message;
      if (first) found[name] = String(first);
    }
  }
  return found;
}

/** Whether a failed write may have been carried out all the same. */
export function isAnswerLost(error: unknown): boolean {
  if (!(error instanceof ApiError)) return false;
  return error.status === 0 || error.status >= 500 || error.code === 'INVALID_RESPONSE';
}

/** After a conflict or a lost answer the screen no longer knows what the server holds. */
export function isOutdated(error: unknown): boolean {
  return isConflict(error) || isAnswerLost(error);
}
