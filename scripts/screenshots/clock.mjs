// Loaded before the sample server, to let its time begin when the pictures are taken.
import { shiftClock, usualAfternoon } from '../tools/clock.mjs';

shiftClock(Date.parse(usualAfternoon) - Date.now());
