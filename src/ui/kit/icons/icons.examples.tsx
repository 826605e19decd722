/*
 * Shows each export of all-icons with its name; the drawings still come through StoredIcon and its
 * registry, so they may appear later than the names.
 */
import { StoredIcon } from '../..';
import { Piece } from '../../kit-page/Piece';
import * as allIcons from './all-icons';

export function Icons() {
  return (
    <Piece title="Ikony" text={`${Object.keys(allIcons).length} nazw, kreska 1,7.`}>
      <div class="kit-icons">
        {Object.keys(allIcons).map((name) => (
          <span key={name} title={name}>
            <StoredIcon name={name} />
            <small>{name}</small>
          </span>
        ))}
      </div>
    </Piece>
  );
}
