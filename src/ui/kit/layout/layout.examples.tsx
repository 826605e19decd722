/*
 * Shows how a screen begins: a PageHead, the ScreenIntro band with a figure, and a PageAction that
 * is written last yet moves up into a head.
 */
import { Button, IntroFigure, PageAction, PageHead, ScreenIntro } from '../..';
import { Piece } from '../../kit-page/Piece';

export function Heads() {
  // PageHead draws its slot after its children, so a button sent there by PageAction comes behind
  // the secondary one.
  return (
    <Piece title="Początek ekranu" text="Wypełniony przycisk należy do ekranu i stoi w nagłówku jako ostatni.">
      <PageHead title="Uczestnicy" subtitle="Twoja przestrzeń do dobrej organizacji.">
        <Button type="button" secondary className="frame-action" icon="Plus">
          Dodaj zajęcia
        </Button>
      </PageHead>
      <ScreenIntro
        eyebrow="TWÓJ CZAS NA ROZWÓJ"
        title={['Dobry termin.', 'Nowe możliwości.']}
        text="Pas z hasłem jest niski, aby pierwszy rekord był widoczny na telefonie."
        aside={<IntroFigure value={12} label="dostępne terminy" />}
      />
      <PageAction>
        <Button type="button" icon="Plus">
          Dodaj uczestnika
        </Button>
      </PageAction>
    </Piece>
  );
}
