/*
 * Plain tables that describe the sample organization; nothing is computed here. Entries point at
 * each other by position, counted from 0: a room names its branch that way, an offer its room and
 * instructor, and a child its offers, while categories are tied together by name. Inserting or
 * reordering entries therefore moves such references without any type error. The timetable turns
 * the week of each offer into classes, and takes the first groups of two of the children for the
 * classes around the present moment, so those two offers also decide what is taught right now.
 */
import type { Group, PhotoKey } from '../../src/core/records';

/** What the club offers: places, rooms, and groups with their week. */

export const branches: [name: string, address: string][] = [
  ['Latawiec Śródmieście', 'ul. Źródłowa 14'],
  ['Latawiec Bałuty', 'ul. Świerkowa 8'],
  ['Latawiec Widzew', 'al. Łąkowa 27'],
];

/**
 * The branch is a position in branches, and a room's own position is what offers refer to: 'Hala
 * sportowa' is room 3 and stands in branch 1, 'Latawiec Bałuty'. The capacity of each offer stays
 * within that of its room. The tightest case is chess, with 12 places in room 7, which holds 12,
 * so lowering a number here can break an offer below.
 */
export const rooms: [name: string, branch: number, capacity: number, hourlyCost: number][] = [
  ['Sala lustrzana', 0, 18, 3500],
  ['Sala muzyczna', 0, 10, 2500],
  ['Pracownia plastyczna', 0, 14, 3000],
  ['Hala sportowa', 1, 40, 6000],
  ['Sala judo', 1, 20, 4000],
  ['Pracownia robotyki', 1, 14, 3000],
  ['Basen, tory 1–2', 2, 12, 13500],
  ['Sala językowa', 2, 12, 2000],
];

/** A category, what it belongs to, and how it looks. */
export const categories: [name: string, parent: string | null, icon: string, color: string, aliases?: string[]][] = [
  ['Sport', null, 'Activity', '#2F7BE0', ['ruch', 'wuef']],
  ['Judo', 'Sport', 'Activity', '#2F7BE0', ['sztuki walki', 'dżudo']],
  ['Pływanie', null, 'Activity', '#2F9BE0', ['basen', 'nauka pływania']],
  ['Taniec', null, 'PersonStanding', '#D6548A', ['balet']],
  ['Muzyka', null, 'Music', '#B8862F', ['instrumenty']],
  ['Sztuka', null, 'Palette', '#1F9D63', ['plastyka']],
  ['Ceramika', 'Sztuka', 'Palette', '#1F9D63', ['glina', 'lepienie']],
  ['Robotyka', null, 'Bot', '#E07A2E', ['programowanie', 'klocki']],
  ['Edukacja', null, 'GraduationCap', '#7164D8', ['nauka']],
  ['Języki', null, 'BookOpen', '#7164D8', ['angielski']],
  ['Obozy', null, 'Tent', '#2F7BE0', ['wyjazdy']],
  ['Zimowisko', 'Obozy', 'Tent', '#2F7BE0'],
];
/** Switched off, with what belongs to it. */
export const closedCategory = 'Obozy';

/** What a place in any group costs once. */
export const entryFee = 4900;

/**
 * A group as it is planned: the picked fields are typed like those of a Group, the others tell
 * where, when and how full it is. The category has to be spelled as in categories, since the name
 * is the only link. A meeting of [0, '16:15', 75] is on Monday from 16:15 to 17:30. A share of
 * 1.25 with 12 places means 15 people, three more than fit.
 */
export interface Offer extends Pick<Group, 'name' | 'category' | 'capacity' | 'level' | 'description'> {
  /** Of a month. */
  price: number;
  /**
   * Position in rooms. The branch is not repeated in the offer, as it follows from the room: room
   * 6 is the pool, and its row names branch 2.
   */
  room: number;
  /** 0 is the sample instructor, the others follow in the order of their list. */
  instructor: number;
  /**
   * Youngest and oldest age in whole years, both included. The seed test lets the upper one last
   * until the next birthday, so [6, 9] takes a child until it turns ten. The ages in ownChildren
   * have to fit the groups listed there: the child of 8 is in offers 0 and 10, both [6, 9].
   */
  ages: [number, number];
  /**
   * Offers may share a picture, but the order of the list keeps equal ones apart: 'sport' stands
   * at 0, 5, 10 and 14, and four places is the closest that two of a kind come. Moving an offer
   * means checking this again.
   */
  image: PhotoKey;
  /** Weekday (Monday 0), start, minutes. */
  week: [number, string, number][];
  /** The share of places that is taken; above 1 there is a waiting list. */
  filled: number;
  /**
   * Comes on top of the room and does not replace it: the English group has it and still takes up
   * room 7 at its hours.
   */
  online?: boolean;
  /**
   * Classes are planned for such a group all the same, as the timetable does not look at this. The
   * ballet group has it, and the youngest of ownChildren is in it, so a family can belong to a
   * group that is not published.
   */
  unpublished?: boolean;
}

/**
 * Has to stand above offers, which reads it while the module loads; further down, the constant
 * would not be initialized yet and loading would throw.
 */
const beginner = 'Początkujący';
/**
 * Contemporary dance (1) and the jazz group (9), which its description offers for making up those
 * lessons, both have this level and the same category. Change them together.
 */
const advanced = 'Średniozaawansowany';

// Only on Tuesdays and Thursdays do two groups meet at once, so that a week fits on a laptop's screen. The public
// catalogue keeps this order, in which no picture stands near itself.
// biome-ignore format: one offer a line and its text below
export const offers: Offer[] = [
  { name: 'Akrobatyka, młodsi', category: 'Sport', room: 3, instructor: 0, ages: [6, 9], capacity: 12, price: 18900, level: beginner, image: 'sport', filled: 1.25, week: [[0, '16:15', 75], [2, '16:15', 75]],
    description: 'Przewroty, stanie na rękach i pierwsze układy. Ćwiczymy w małych podgrupach, na miękkich matach.' },
  { name: 'Taniec współczesny', category: 'Taniec', room: 0, instructor: 0, ages: [10, 14], capacity: 14, price: 16900, level: advanced, image: 'dance', filled: 0.8, week: [[1, '17:00', 90], [3, '17:00', 90]],
    description: 'Technika, improwizacja i jedna wspólna choreografia na półrocze. Kończymy pokazem dla rodzin.' },
  { name: 'Pływanie, żółwiki', category: 'Pływanie', room: 6, instructor: 1, ages: [5, 7], capacity: 8, price: 22000, level: beginner, image: 'swimming', filled: 1.5, week: [[0, '15:15', 60], [3, '16:00', 60]],
    description: 'Oswajamy się z wodą i uczymy się leżeć na plecach. Instruktor jest z dziećmi w wodzie.' },
  { name: 'Ceramika', category: 'Ceramika', room: 2, instructor: 2, ages: [7, 12], capacity: 10, price: 17500, level: beginner, image: 'art', filled: 0.9, week: [[1, '16:45', 90]],
    description: 'Lepimy, szkliwimy, wypalamy. Gotowe prace zabieramy do domu po dwóch tygodniach.' },
  { name: 'Robotyka, konstruktorzy', category: 'Robotyka', room: 5, instructor: 3, ages: [8, 12], capacity: 10, price: 21000, level: beginner, image: 'robotics', filled: 1.2, week: [[3, '16:45', 90]],
    description: 'Budujemy roboty z klocków i programujemy je tak, żeby same znalazły drogę przez labirynt.' },
  { name: 'Akrobatyka, starsi', category: 'Sport', room: 3, instructor: 0, ages: [8, 13], capacity: 12, price: 18900, level: beginner, image: 'sport', filled: 0.75, week: [[0, '17:45', 75], [2, '17:45', 75]],
    description: 'Dla dzieci, które chcą skakać wyżej: salta z asekuracją, ścieżka akrobatyczna, piramidy.' },
  { name: 'Szachy od podstaw', category: 'Edukacja', room: 7, instructor: 3, ages: [6, 12], capacity: 12, price: 12000, level: beginner, image: 'education', filled: 0.7, week: [[2, '15:15', 60]],
    description: 'Od ruchu skoczka do pierwszego turnieju. Każde zajęcia kończymy partią.' },
  { name: 'Gitara w małej grupie', category: 'Muzyka', room: 1, instructor: 6, ages: [9, 15], capacity: 6, price: 18000, level: beginner, image: 'music', filled: 0.85, week: [[2, '19:00', 60], [5, '11:15', 60]],
    description: 'Cztery akordy, czterdzieści piosenek. Gitary mamy na miejscu.' },
  { name: 'Pływanie, sobota rano', category: 'Pływanie', room: 6, instructor: 1, ages: [5, 9], capacity: 8, price: 12500, level: beginner, image: 'swimming', filled: 0.75, week: [[5, '09:00', 60]],
    description: 'Jedna spokojna lekcja w tygodniu dla dzieci, które w dni szkolne mają już dość.' },
  { name: 'Jazz i modern', category: 'Taniec', room: 0, instructor: 0, ages: [10, 16], capacity: 14, price: 9900, level: advanced, image: 'dance', filled: 0.5, week: [[5, '14:15', 90]],
    description: 'Sobotnie zajęcia dla tych, którym jeden taniec nie wystarcza. Można tu też odrobić taniec współczesny.' },
  { name: 'Judo, białe pasy', category: 'Judo', room: 4, instructor: 5, ages: [6, 9], capacity: 16, price: 14900, level: beginner, image: 'sport', filled: 0.7, week: [[4, '17:00', 60], [5, '10:00', 60]],
    description: 'Pady, chwyty i dużo szacunku. Kimono wypożyczamy na pierwszy miesiąc.' },
  { name: 'Angielski, klasy 3–4', category: 'Języki', room: 7, instructor: 4, ages: [8, 10], capacity: 10, price: 15900, level: beginner, image: 'education', filled: 0.8, online: true, week: [[1, '15:30', 60], [3, '15:30', 60]],
    description: 'Mówimy od pierwszej minuty. Kto choruje, dołącza przez internet.' },
  { name: 'Rysunek i malarstwo', category: 'Sztuka', room: 2, instructor: 2, ages: [14, 99], capacity: 12, price: 19900, level: 'Wszystkie poziomy', image: 'art', filled: 0.75, week: [[0, '19:00', 90]],
    description: 'Dla młodzieży i dorosłych. Martwa natura, portret, wieczory z jednym kolorem.' },
  { name: 'Piosenki przy ognisku', category: 'Muzyka', room: 1, instructor: 6, ages: [9, 15], capacity: 8, price: 9000, level: beginner, image: 'music', filled: 0.5, week: [[5, '12:30', 60]],
    description: 'Gramy i śpiewamy razem, na gitarach i ukulele. Dobre miejsce, żeby odrobić lekcję gitary.' },
  { name: 'Koszykówka, młodzicy', category: 'Sport', room: 3, instructor: 5, ages: [10, 13], capacity: 15, price: 13900, level: advanced, image: 'sport', filled: 0.8, week: [[1, '18:30', 90], [4, '18:30', 90]],
    description: 'Trening z piłką i sparing co drugi piątek. Wiosną gramy w lidze międzyszkolnej.' },
  { name: 'Pierwsze kroki w balecie', category: 'Taniec', room: 0, instructor: 0, ages: [4, 6], capacity: 10, price: 12900, level: beginner, image: 'dance', filled: 0.7, unpublished: true, week: [[1, '15:45', 60], [4, '16:00', 60]],
    description: 'Zabawa w teatr i taniec przy muzyce na żywo. Potrzebne są tylko baletki i dobry humor.' },
];

/** The parent account's three children. What the first one misses can be made up in another group. */
export const ownChildren = [
  { name: 'Zuzanna Wójcicka', age: 11, groups: [1, 7] },
  { name: 'Ignacy Wójcicki', age: 8, groups: [0, 10] },
  { name: 'Róża Wójcicka', age: 5, groups: [2, 15] },
] as const;
