/*
 * Holds the help articles about a person's own account, and those written for platform operators,
 * as plain data with no logic. library.ts spreads this list in last, after the family, office and
 * team lists, then sorts the whole by category, so these entries follow the others within a
 * category they share. Which reader gets an entry is decided later, by matching its audiences
 * against those derived from the role. No entry here names a module, so switching modules on or
 * off never hides one of them.
 */
import type { Article } from './article';

/**
 * Each text is a pair with Polish first and English second, so both halves have to change
 * together: the 10 minutes for adding the key and the 30 days for a notice are typed into each
 * language by hand. Owners and administrators are covered by 'staff', since audiencesOf gives them
 * ['owner', 'staff']; that is why 'owner' is not listed. A platform operator matches three of the
 * four entries, all but the notification settings. The security article is open to four audiences
 * but recommended only to 'platform', because recommendedTo picks from the audiences and grants no
 * access itself.
 */
export const accountArticles: Article[] = [
  {
    slug: 'ustawienia-powiadomien',
    category: 'komunikacja',
    icon: 'BellRing',
    audiences: ['parent', 'instructor', 'staff'],
    title: ['Ustawienia powiadomień', 'Notification settings'],
    summary: [
      'Zdecyduj, o czym i jak Cię informować: e-mailem, push lub SMS-em.',
      'Decide what we tell you and how: by email, push or SMS.',
    ],
    steps: [
      [
        'Otwórz „Powiadomienia” i przejdź do zakładki „Ustawienia odbioru”.',
        'Open “Notifications” and go to your delivery settings.',
      ],
      [
        'Włącz kanały i zaznacz kategorie dla każdego z nich.',
        'Turn the channels on and tick the categories for each.',
      ],
      ['Ustaw ciszę nocną i naciśnij „Zapisz ustawienia”.', 'Set the quiet hours and save.'],
    ],
    tips: [
      [
        'Push włączysz w aplikacji na telefonie. SMS wymaga potwierdzenia numeru.',
        'Push is turned on in the phone app. SMS needs a confirmed number.',
      ],
    ],
    links: [['powiadomienia', ['Powiadomienia', 'Notifications']]],
  },
  {
    slug: 'bezpieczenstwo-konta',
    category: 'organizacja',
    icon: 'KeyRound',
    audiences: ['parent', 'instructor', 'staff', 'platform'],
    recommendedTo: ['platform'],
    title: ['Bezpieczeństwo konta', 'Account security'],
    summary: [
      'Dodaj drugi składnik logowania i zachowaj kody odzyskiwania.',
      'Add a second login factor and keep your recovery codes.',
    ],
    steps: [
      [
        'W ustawieniach konta znajdź „Bezpieczeństwo konta”, podaj hasło i naciśnij „Rozpocznij konfigurację”.',
        'Find “Account security” in your account, enter your password and start the setup.',
      ],
      [
        'Dodaj pokazany klucz w aplikacji uwierzytelniającej. Masz na to 10 minut.',
        'Add the key shown to your authenticator app. You have 10 minutes for it.',
      ],
      ['Wpisz kod z tej aplikacji i naciśnij „Potwierdź drugi składnik”.', 'Enter the code from that app and confirm.'],
      [
        'Zapisz kody odzyskiwania poza aplikacją. Zobaczysz je tylko raz.',
        'Keep the recovery codes outside the app. They are shown only once.',
      ],
    ],
    tips: [
      [
        'Gdy drugi składnik jest dla Twojej roli obowiązkowy, panel otworzy się dopiero po jego dodaniu.',
        'If your role requires a second factor, the workspace opens only after you have added it.',
      ],
    ],
    links: [['konto', ['Moje konto', 'My account']]],
  },
  {
    slug: 'komunikaty-platformy',
    category: 'platforma',
    icon: 'Megaphone',
    audiences: ['platform'],
    title: ['Komunikaty platformy', 'Platform notices'],
    summary: [
      'Uprzedź organizacje o pracach serwisowych lub awarii.',
      'Tell organizations about maintenance or an outage.',
    ],
    steps: [
      ['W Centrum platformy otwórz zakładkę „Komunikaty”.', 'Open the notices tab of the platform center.'],
      [
        'Opisz skutki dla użytkowników, wybierz ważność, odbiorców i czas widoczności.',
        'Describe what it means for users, then choose the severity, the audience and when it shows.',
      ],
      [
        'Naciśnij „Opublikuj komunikat”. Pojawi się jako baner w panelu.',
        'Publish the notice. It appears as a banner in the workspace.',
      ],
    ],
    tips: [
      [
        'Komunikat może być widoczny najwyżej 30 dni. Wcześniej wycofasz go w historii.',
        'A notice can show for 30 days at most. You can withdraw it earlier in the history.',
      ],
    ],
    links: [['', ['Centrum platformy', 'Platform center']]],
  },
  {
    slug: 'zgloszenia-bezpieczenstwa',
    category: 'platforma',
    icon: 'ShieldAlert',
    audiences: ['platform'],
    title: ['Zgłoszenia bezpieczeństwa', 'Safety reports'],
    summary: [
      'Oceń zgłoszoną wiadomość lub ogłoszenie i uzasadnij decyzję.',
      'Review a reported message or announcement and give reasons for your decision.',
    ],
    steps: [
      [
        'W Centrum platformy otwórz „Zgłoszenia bezpieczeństwa” i wybierz sprawę.',
        'Open “Safety reports” in the platform center and choose a case.',
      ],
      ['Przeczytaj fragment zgłoszonej treści.', 'Read the excerpt of the reported content.'],
      ['Wybierz decyzję, napisz uzasadnienie i zapisz.', 'Choose a decision, write your reasons and save.'],
    ],
    tips: [
      [
        'Odwołanie rozpatruje inny operator niż ten, który podjął decyzję.',
        'An appeal is reviewed by another operator than the one who decided.',
      ],
    ],
    links: [['', ['Centrum platformy', 'Platform center']]],
  },
];
