import { text, translate } from '../../ui/translation';

export const adviceToTell = text('Powiedz o tym rodzinom w Ogłoszeniach.');

/** For the notice of a change that concerns families who have a place: nobody else tells them. */
export const withAdviceToTell = (notice: string) => `${notice} ${translate(adviceToTell)}`;
