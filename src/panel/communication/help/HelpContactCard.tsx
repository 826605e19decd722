/*
 * Renders a card that offers up to two ways to reach someone. A problem report goes back to the
 * caller through `onReport`, while writing a message is a plain link to another page. The user's
 * role picks the wording and decides on the link: a parent reads about both ways, and the
 * 'platform' role gets the report alone.
 */
import type { SessionUser } from '../../../core/session';
import { Button, Icon } from '../../../ui';
import { translate } from '../../../ui/translation';

export function HelpContactCard({ user, onReport }: { user: SessionUser; onReport: () => void }) {
  return (
    <section class="card hc-contact" aria-label={translate('Kontakt z obsługą')}>
      <Icon name="LifeBuoy" size={24} />
      <div>
        <h2>{translate('Nie znalazłeś odpowiedzi?')}</h2>
        <p class="hc-text">
          {user.role === 'parent'
            ? translate('Napisz do organizatora albo zgłoś problem z aplikacją. Odpowiedź otrzymasz w aplikacji.')
            : translate('Zgłoś problem — odpowiedź i historię sprawy znajdziesz w zakładce Wsparcie.')}
        </p>
      </div>
      <div class="line">
        <Button type="button" onClick={onReport}>
          {translate('Zgłoś problem')}
        </Button>
        {user.role !== 'platform' && (
          <Button secondary href="/panel/wiadomosci">
            {translate('Napisz wiadomość')}
          </Button>
        )}
      </div>
    </section>
  );
}
