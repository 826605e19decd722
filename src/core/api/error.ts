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
  /** The call has never left the device, so nothing can have come of it. */
  readonly unsent: boolean;

  constructor(
    polish: string,
    details: { code?: string; status?: number; fields?: unknown; unsent?: boolean; advice?: string } = {},
  ) {
    super();
    this.#polish = polish;
    this.#advice = details.advice ?? '';
    this.name = 'ApiError';
    this.code = details.code;
    this.status = details.status ?? 0;
    this.fields = details.fields;
    this.unsent = details.unsent ?? false;
  }

  override get message(): string {
    const message = translateServerMessage(this.#polish);
    if (!this.#advice) return message;
    return `${message.replace(askingToRefresh, '$1').replace(/[^.!?…]$/, '$&.')} ${translate(this.#advice)}`;
  }

  /** With a Polish source text on what to do: "Changed. Refresh the page." becomes "Changed. Open the form again." */
  withAdvice(advice: string): ApiError {
    return new ApiError(this.#polish, { ...this, advice });
  }
}

const askingToRefresh = /([.!?]) (?:Odśwież|Refresh) [^.!?]*[.!?]?$/;

/** The failure of a write that may have been carried out, with a Polish source text on what to do. */
export function unconfirmed(error: ApiError, advice: string): ApiError {
  const hasOwnWords = error.status > 0 && error.code !== 'INVALID_RESPONSE';
  const failure = hasOwnWords ? error : new ApiError(text('Nie dotarła odpowiedź serwera.'), { ...error });
  return failure.withAdvice(advice);
}

export function offlineError(unsent = false): ApiError {
  const words = text('Brak połączenia z serwerem. Sprawdź internet i spróbuj ponownie.');
  return new ApiError(words, { code: 'OFFLINE', unsent });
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

/** The right to see something, or the thing itself, has gone: what is shown of it is no longer true. */
export function isGone(error: unknown): boolean {
  return [403, 404, 410].includes(errorStatus(error)) && errorCode(error) !== 'INVALID_RESPONSE';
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

/** Whether a failed write may have been carried out all the same. */
export function isAnswerLost(error: unknown): error is ApiError {
  if (!(error instanceof ApiError) || error.unsent) return false;
  return error.status === 0 || error.status >= 500 || error.code === 'INVALID_RESPONSE';
}

/** After a conflict or a lost answer the screen no longer knows what the server holds. */
export function isOutdated(error: unknown): boolean {
  return isConflict(error) || isAnswerLost(error);
}
