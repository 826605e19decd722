/** Which colour the score of the organization's health has. */
export function healthLevel(score: number): 'good' | 'warn' | 'bad' {
  return score >= 85 ? 'good' : score >= 65 ? 'warn' : 'bad';
}
