/**
 * Stands in the server's answers for a secret that it keeps. Sent back, it keeps the secret; another text replaces the
 * secret, and the empty text removes it.
 */
export const configuredSentinel = '__configured__';
