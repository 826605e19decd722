import type { ComponentChildren } from 'preact';
import { isNative } from '../../../core/platform';
import { translate } from '../../translation';
import { LinkButton } from '../controls/Button';
import { LanguagePicker } from '../controls/LanguagePicker';
import { Logo } from '../pictures/Logo';
import { photoSources } from '../pictures/photos';
import './entry-page.css';

interface EntryPageProps {
  /** The key of a stock photograph, and its width on the screen. A phone does without it. */
  photo: string;
  photoSize: string;
  /** Stands on the photograph. */
  slogan?: ComponentChildren;
  /** At the very bottom of the column. */
  foot?: ComponentChildren;
  children: ComponentChildren;
}

/** A way in for somebody who is not signed in: a photograph, and beside it one column with a form. */
export function EntryPage({ photo, photoSize, slogan, foot, children }: EntryPageProps) {
  return (
    <main class="sign">
      <section class="sign-visual">
        <img {...photoSources(photo, photoSize)} alt="" />
        <Logo light />
        <div>{slogan}</div>
      </section>
      <section class="sign-entry">
        <div class="sign-top">
          {!isNative && (
            <LinkButton href="/" icon="ArrowLeft">
              {translate('Strona główna')}
            </LinkButton>
          )}
          <LanguagePicker compact />
        </div>
        <div class="sign-body">{children}</div>
        {foot}
      </section>
    </main>
  );
}
