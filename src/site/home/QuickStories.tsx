/*
 * Renders two large cards, one for the AI page and one for the app page, each a single link around
 * all its content. Both put their text through Story and then add their own picture: a list of
 * providerBadges or a phone screenshot. That screenshot is hidden from screen readers, so it adds
 * nothing to what they read for the link.
 */
import { Link } from 'wouter-preact';
import { Icon } from '../../ui';
import { Lines } from '../parts/Headings';
import { Arrow } from '../parts/Links';
import { PhoneScreenshot } from '../screenshots/Devices';
import { providerBadges } from './content';

export function QuickStories() {
  return (
    <section class="mk-section mk-stories">
      <Link href="/ai" className="mk-story mk-story-ai mk-dark">
        <Story
          title={['AI, które pomaga', 'w codziennej pracy.']}
          lines={['Przygotuje opis, konspekt i wiadomość.', 'Dostawcę i limity wybierasz Ty.']}
          action="Sprawdź możliwości"
        />
        <ul class="mk-orbits">
          {providerBadges.map(([icon, name, lane]) => (
            <li key={name} class={`lane-${lane}`}>
              <span>
                <Icon name={icon} size={22} />
              </span>
              <p>
                <b>{name}</b>
                <small>Po konfiguracji</small>
              </p>
            </li>
          ))}
        </ul>
      </Link>
      <Link href="/aplikacja-mobilna" className="mk-story mk-story-app">
        <Story
          title={['Aplikacja', 'mobilna']}
          lines={['Plan całej rodziny', 'zawsze w kieszeni.']}
          action="Zobacz aplikację"
        />
        <div class="mk-story-phone" aria-hidden="true">
          <PhoneScreenshot id="par-kalendarz" />
        </div>
      </Link>
    </section>
  );
}

/**
 * Story is placed inside a Link, so its action is a span that only looks like a link: an anchor
 * within an anchor is not valid HTML. The title and the text are pairs, so each takes exactly two
 * lines.
 */
function Story({ title, lines, action }: { title: [string, string]; lines: [string, string]; action: string }) {
  return (
    <div>
      <h2 class="mk-title">
        <Lines lines={title} />
      </h2>
      <p>
        <Lines lines={lines} />
      </p>
      <span class="mk-link">
        {action}
        <Arrow />
      </span>
    </div>
  );
}
