/*
 * Holds the material for the sample goals, one ladder for each kind of group. The seed picks a
 * ladder by the group's name and climbs its stages in order, saving one version of the goal for
 * each. The stage's number becomes the version, and its observation becomes the description.
 */
import type { DevelopmentArea } from '../../../src/panel/families/goals/goal';

/** A goal that a group's children work towards: each stage is a step and what the instructor notes on reaching it. */
export interface Ladder {
  /** The beginning of the group's name. */
  group: string;
  /**
   * Becomes the goal's category. The seed also compares it: 'Pływanie' makes the sample parent's
   * child finish the ladder, and 'Rozwój' keeps that child's goal private, so changing either
   * value changes those goals too.
   */
  area: DevelopmentArea;
  name: string;
  /**
   * The order is the order of climbing, and the count decides the level: in a ladder of four, the
   * second stage gives 50. The edit form's route accepts at most 20 steps with names of up to 200
   * characters, so a longer ladder would seed a goal that cannot be saved again unchanged.
   */
  stages: [step: string, observation: string][];
  /** The instructor judges the level by eye and keeps no steps. */
  byEye?: boolean;
}

/**
 * The first ladder whose `group` begins the group's name wins, with upper and lower case told
 * apart: 'Akrobatyka, starsi' takes the first one. No prefix here begins another; if one ever
 * does, the longer must stand first or it is never reached. A group that matches none gets no
 * goals.
 */
export const ladders: Ladder[] = [
  {
    group: 'Akrobatyka',
    area: 'Sport',
    name: 'Przewrót w tył',
    stages: [
      ['Kołyska z dłońmi przy uszach', 'Plecy są okrągłe, broda trzyma się mostka. Można iść dalej.'],
      ['Przewrót z pochylni', 'Z pochylni wychodzi za każdym razem, jeszcze trochę przez lewy bark.'],
      ['Przewrót z asekuracją', 'Coraz pewniej, jeszcze z małą pomocą. Pracujemy nad mocnym odepchnięciem.'],
      ['Samodzielnie, do stania', 'Pięć czystych przewrotów z rzędu, każdy zakończony w staniu. Brawo!'],
    ],
  },
  {
    group: 'Taniec',
    area: 'Taniec',
    name: 'Solo na pokaz półroczny',
    stages: [
      ['Wybór muzyki i tematu', 'Temat to deszcz. Muzyka wybrana samodzielnie i bardzo trafnie.'],
      ['Pierwsze osiem taktów', 'Początek ma własny charakter. Przypominamy o oddechu przed wejściem.'],
      ['Przejścia przez podłogę', 'Zejścia są miękkie i ciche. Wstawanie jeszcze spóźnia się o pół taktu.'],
      ['Całość z pamięci', 'Kolejność kroków jest już pewna. Zostało podnieść wzrok na widownię.'],
      ['Próba przed grupą', 'Grupa biła brawo na stojąco. Solo jest gotowe na scenę.'],
    ],
  },
  {
    group: 'Pływanie',
    area: 'Pływanie',
    name: 'Leżenie na plecach w wodzie',
    stages: [
      ['Uszy pod wodą', 'Woda w uszach już nie przeszkadza, jest nawet powodem do śmiechu.'],
      ['Gwiazda z makaronem', 'Z makaronem pod łopatkami ciało leży spokojnie. Pilnujemy brzucha w górze.'],
      ['Dziesięć sekund bez pomocy', 'Całe dziesięć sekund bez podtrzymania i z uśmiechem. Czas na strzałkę!'],
    ],
  },
  {
    group: 'Gitara',
    area: 'Muzyka',
    name: 'Płynna zmiana czterech akordów',
    byEye: true,
    stages: [
      ['Chwyty', 'Każdy akord z osobna brzmi czysto. Opuszki jeszcze trochę bolą.'],
      ['Zmiany', 'Zmiana z G na C mieści się w takcie. W domu wystarczy dziesięć minut dziennie.'],
      ['Piosenka', 'Cała piosenka bez zatrzymania, razem ze śpiewem.'],
    ],
  },
  {
    group: 'Robotyka',
    area: 'Robotyka',
    name: 'Robot, który sam wychodzi z labiryntu',
    stages: [
      ['Podwozie jedzie prosto', 'Konstrukcja jest sztywna, a koła wreszcie równo osadzone.'],
      ['Czujnik widzi ścianę', 'Robot staje pięć centymetrów przed ścianą. Próg dobrany metodą prób.'],
      ['Pętla z warunkiem', 'Program ma pierwszą pętlę. Błąd w skręcie znaleziony bez podpowiedzi.'],
      ['Przejazd całej trasy', 'Labirynt pokonany w 48 sekund.'],
    ],
  },
  {
    group: 'Angielski',
    area: 'Języki',
    name: 'Minuta opowieści o sobie',
    byEye: true,
    stages: [
      ['Słowa', 'Słów o rodzinie i szkole nie brakuje, brakuje tylko odwagi.'],
      ['Zdania', 'Odpowiedzi padają już pełnymi zdaniami, najchętniej w parze.'],
      ['Opowieść', 'Pełna minuta przed grupą, bez kartki.'],
    ],
  },
  {
    group: 'Ceramika',
    area: 'Sztuka',
    name: 'Własny kubek z uchem',
    stages: [
      ['Równy płat gliny', 'Płat ma wszędzie tę samą grubość.'],
      ['Doklejone ucho', 'Ucho trzyma się mocno. Kubek schnie i czeka na pierwszy wypał.'],
      ['Szkliwienie', 'Kubek wyszedł z pieca turkusowy i szczelny.'],
    ],
  },
  {
    group: 'Judo',
    area: 'Rozwój',
    name: 'Spokój po przegranej walce',
    byEye: true,
    stages: [
      ['Ukłon', 'Przegrana jeszcze mocno boli, ale ukłon jest za każdym razem.'],
      ['Powrót', 'Powrót na matę trwa już tylko chwilę. Pomaga liczenie oddechów.'],
      ['Gratulacje', 'Po walce gratulacje dla partnera i prośba o rewanż.'],
    ],
  },
];
