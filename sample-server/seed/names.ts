import { signInName } from './accounts';

const girls =
  `Zuzanna Róża Łucja Hanna Oliwia Jagoda Wanda Michalina Żaneta Kalina Bronisława Liliana Antonina Helena Iga Pola
  Aniela Gaja Nadia Klara Stefania Weronika Zofia Laura Amelia Sonia Marcelina Tola Urszula Dobrawa`.split(/\s+/);
const boys =
  `Ignacy Stanisław Bruno Leon Józef Władysław Franciszek Gustaw Tymoteusz Mikołaj Oskar Ksawery Borys Jeremi Kazimierz
  Łukasz Antoni Feliks Hubert Jędrzej Miłosz Olaf Wiktor Świętosław Tadeusz Ryszard Konstanty Nikodem Gniewko Marceli`.split(
    /\s+/,
  );
const mothers =
  `Agnieszka Barbara Danuta Ewelina Grażyna Halina Izabela Jolanta Kinga Lidia Marzena Olga Paulina Renata Sylwia`.split(
    ' ',
  );

/** Ones in -ski, -cki and -dzki take the ending -a for women. */
const surnames =
  `Wójcicki Bąk Łęcki Żurawski Śpiewak Kołodziejczyk Dzięcioł Ostrowidzki-Przybyszewski Pająk Gwóźdź Rybicki Świderski Jeż Nowosielski
  Źrebiec Mączka Kędzierski Brzozowski Ćwiek Olszewski Trzciński Grzegrzółka Młynarczyk Sobótka Piórkowski Wrzos Zięba
  Lisiecki Cichocki Dąbek Kaźmierski Rożek Szczygieł Tomaszewski Uchański Wąsowski Zawilski Jarząbek Kłosowski Łabędzki
  Mróz Niedźwiedzki Okoń Pszczółkowski Rzepka Siwiński Turkiewicz Widłak Ząbkowski Gołąb Borowiec Czyżewski Drozd
  Figura Górecki Hałas Jagiełło Krupiński Leśniak Miodowicz Nałęcz Orłowski Piętka Różycki Skowroński Tarnowski Urbańczyk
  Wieczorek Zaręba Żółkiewski Białek Chróst Dębski Gąsior Jabłonka Kruszyński Lewicki Małecki Pióro Sękowski`.split(
    /\s+/,
  );

export const firstNames = { girls, boys, mothers };

/** The surname of a family; the first one is the parent account's. */
export function surname(family: number, female: boolean): string {
  const base = surnames[family % surnames.length] as string;
  // Where a large organization has used up the list, people carry two names.
  const second = family >= surnames.length ? surnames[(family * 7 + 3) % surnames.length] : undefined;
  return [base, second]
    .filter((name) => name !== undefined)
    .map((name) => (female ? name.replace(/(s|c|dz)ki(?=-|$)/g, '$1ka') : name))
    .join('-');
}

/** The name behind a sample child's contact address. */
export function motherOf(child: { name: string; email?: string }): string {
  const mother = mothers.find((name) => child.email?.startsWith(`${signInName(name)}.`));
  return child.name.replace(/^\S+/, mother ?? 'Anna').replace(/(s|c|dz)ki(?=-|$)/g, '$1ka');
}
