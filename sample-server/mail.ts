import { platformState } from './world';

/** E-mails that the platform would have sent; tests read them at /sample/mail. */
export const mailOf = platformState<{ to: string; subject: string; link: string }[]>(() => []);
