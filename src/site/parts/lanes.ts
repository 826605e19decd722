/** The colours of the floor's lines; the class `lane-<colour>` sets `--lane`. */
export type Lane = 'violet' | 'blue' | 'green' | 'gold' | 'orange' | 'pink';
