/**
 * Works out what an avatar shows without a photograph: a gradient chosen by a hash of the text,
 * and up to two initials.
 */
const tones = [
  ['#8b7cf6', '#5d5fef'],
  ['#f6a07a', '#e2637f'],
  ['#4cc3a5', '#1f9d8a'],
  ['#f7c35f', '#e08a1e'],
  ['#6fb3ff', '#3a6fe0'],
  ['#d58cf0', '#9a4fd6'],
  ['#7dd3a8', '#3fa66d'],
  ['#ff9fb4', '#e0567a'],
].map(([from, to]) => `linear-gradient(135deg, ${from}, ${to})`);

/** One of the eight gradients, always the same for the same text. */
export function avatarTone(text?: string | null): string {
  let hash = 0;
  // The remainder keeps the hash below 2 ** 32, so the next product stays exact; 'a' gives 97, and
  // 97 % 8 picks index 1.
  for (const character of text ?? '') hash = (hash * 31 + character.charCodeAt(0)) % 2 ** 32;
  return tones[hash % tones.length] ?? '';
}

export function avatarInitials(name?: string | null): string {
  const words = (name || '?').split(/\s+/).filter(Boolean);
  return words
    .slice(0, 2)
    .map((word) => [...word][0])
    .join('')
    .toUpperCase();
}
