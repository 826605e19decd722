/*
 * Shows drill diagrams on a kit page: one section for the interactive and the side-by-side views,
 * one for the surfaces.
 */
import { Piece, Sample } from '../../ui/kit-page/Piece';
import { type SurfaceKey, surfaceRegistry } from '../exercise';
import { DrillDiagram, DrillDiagramFrames } from './DrillDiagram';
import { everySign, sampleOn, wallPass } from './sample-diagrams';

/**
 * The same wallPass goes to both components, so the stepped view and the row of frames can be
 * compared.
 */
export function DrillDiagrams() {
  return (
    <Piece
      title="Rysunek ćwiczenia"
      text="Na ekranie krok po kroku, z legendą. Na papierze wszystkie kroki obok siebie."
    >
      <DrillDiagram diagram={wallPass} title="Podanie na ścianę i strzał" className="card" />
      <DrillDiagram diagram={everySign} className="card" />
      <div class="card pad">
        <DrillDiagramFrames diagram={wallPass} title="Podanie na ścianę i strzał" />
      </div>
    </Piece>
  );
}

/**
 * The samples follow the entries of surfaceRegistry, so a surface added there appears here by
 * itself. Object.entries widens keys to string, hence the cast.
 */
export function DiagramSurfaces() {
  return (
    <Piece
      title="Boiska, sale i plansze"
      text="Mały rysunek zachowuje proporcje, a pole wokół niego ma kolor otoczenia."
    >
      <div class="kit-three">
        {Object.entries(surfaceRegistry).map(([field, { name }]) => (
          <Sample key={field} name={name.pl}>
            <DrillDiagram diagram={sampleOn(field as SurfaceKey)} compact className="card" />
          </Sample>
        ))}
      </div>
    </Piece>
  );
}
