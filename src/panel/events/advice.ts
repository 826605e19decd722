import { translate } from '../../ui/translation';

/** For the notice of a change that concerns families who have a place: nobody else tells them. */
export const withAdviceToTell = (notice: string) => `${notice} ${translate('Powiedz o tym rodzinom w Ogłoszeniach.')}`;
