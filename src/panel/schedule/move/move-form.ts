export interface MoveForm {
  day: string;
  /** This class alone, or with the later ones of its series. */
  scope: 'one' | 'future_series';
  reason: string;
  notify: boolean;
}
