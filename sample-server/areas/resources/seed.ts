import type { WorkItem } from '../../../src/core/records';
import type { Seeding } from '../../area';
import { addDays } from '../../clock';
import { seedRows } from '../../seed/random';
import type { World } from '../../world';

export function seedResources(world: World, { today }: Seeding): void {
  const { data } = world;
  const task = (name: string, due: number, status: string, priority: WorkItem['priority'], description = '') => ({
    name,
    due: addDays(today, due),
    status,
    priority,
    description,
  });
  data.tasks = seedRows('task', [
    task('Zamówić nowe maty do hali na Bałutach', 3, 'todo', 'high', 'Trzy sztuki, 5 cm. Stare mają rozcięte rogi.'),
    task('Zadzwonić do rodziców z listy oczekujących', 1, 'progress', 'normal'),
    task('Umowa z basenem na drugie półrocze', -2, 'todo', 'high', 'Czekamy na aneks z nowymi godzinami.'),
    task('Zdjęcia z pokazu tańca na stronę', 9, 'todo', 'low'),
    task('Przegląd apteczek', -6, 'done', 'normal'),
  ]);
  const lead = (name: string, status: string, message: string, index: number) => ({
    name,
    status,
    message,
    email: `kontakt${index}@przyklad.test`,
    phone: `+48 600 100 0${10 + index}`,
  });
  data.leads = seedRows('lead', [
    lead('Edyta Mączyńska', 'new', 'Pyta o ceramikę dla siedmiolatki, najlepiej we wtorki.', 1),
    lead('Szkoła Podstawowa nr 214', 'offer', 'Robotyka dla dwóch klas, od lutego.', 2),
    lead('Zbigniew Łoś', 'contact', 'Syn chodził na judo w innym klubie, chce dołączyć w połowie półrocza.', 3),
    lead('Przedszkole „Słoneczna Łąka”', 'won', 'Rytmika raz w tygodniu.', 4),
    lead('Mirosława Kępińska', 'closed', 'Przeprowadzka do Gdańska.', 5),
  ]);
  data.support = seedRows('ticket', [
    {
      name: 'Nie widzę zajęć sobotnich w kalendarzu',
      description: 'W telefonie są, na komputerze nie.',
      priority: 'normal' as const,
    },
  ]);
  data.workflows = seedRows('workflow', [
    {
      name: 'Powitanie nowej osoby',
      event: 'participant.enrolled',
      action: 'create_task',
      message: 'Zadzwoń po pierwszych zajęciach i zapytaj, jak było.',
      enabled: true,
    },
    { name: 'Nagła nieobecność', event: 'absence.reported', action: 'notify_admin', message: '', enabled: false },
  ]);
  data.programs = seedRows('program', [
    {
      name: 'Akrobatyka od zera',
      category: 'Sport',
      age_min: 6,
      age_max: 13,
      level: 'Początkujący',
      description: 'Trzy semestry: przewroty, stanie na rękach, salto z asekuracją.',
    },
    {
      name: 'Żółta karta pływacka',
      category: 'Pływanie',
      age_min: 5,
      age_max: 9,
      level: 'Początkujący',
      description: 'Od oswojenia z wodą do przepłynięcia 25 metrów.',
    },
    {
      name: 'Mali konstruktorzy',
      category: 'Robotyka',
      age_min: 8,
      age_max: 12,
      level: 'Początkujący',
      description: 'Mechanika, czujniki i pierwszy własny program.',
    },
  ]).map((program) => ({ ...program, category_id: data.categories.find(({ name }) => name === program.category)?.id }));
  data.events = seedRows('event', [
    {
      name: 'Zimowisko taneczno-narciarskie',
      type: 'camp' as const,
      start: addDays(today, 40),
      end: addDays(today, 46),
      location: 'Szklarska Poręba',
      capacity: 32,
      price: 189000,
      image: 'camp' as const,
      published: true,
      description: 'Rano stok, po południu sala. Dzieci od 8 lat.',
    },
    {
      name: 'Warsztat: zbuduj własną lampę',
      type: 'workshop' as const,
      start: addDays(today, 11),
      end: addDays(today, 11),
      location: 'Pracownia robotyki',
      capacity: 12,
      price: 9500,
      image: 'robotics' as const,
      published: true,
      description: 'Lutujemy, kleimy i zabieramy do domu.',
    },
    {
      name: 'Turniej szachowy o Złotego Gońca',
      type: 'tournament' as const,
      start: addDays(today, 24),
      end: addDays(today, 24),
      location: 'Latawiec Śródmieście',
      capacity: 40,
      price: 2000,
      image: 'education' as const,
      published: true,
      description: 'Siedem rund po 15 minut, dwie kategorie wiekowe.',
    },
  ]);
}
