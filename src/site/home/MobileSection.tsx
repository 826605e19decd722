/*
 * Renders the section about the phone app: a text with two ways onward, beside two phone
 * screenshots picked by id. The first link leads to a page of the site, the second to an Android
 * package.
 */
import { apiBaseUrl } from '../../core/platform';
import { Icon } from '../../ui';
import { Heading } from '../parts/Headings';
import { ArrowButton } from '../parts/Links';
import { PhoneScreenshot } from '../screenshots/Devices';

/**
 * The download address starts with apiBaseUrl, not with the site's own root, and has the release
 * number in its file name, so a new release needs an edit here.
 */
export function MobileSection() {
  return (
    <section class="mk-section mk-mobile mk-violet">
      <div>
        <Heading
          eyebrow="CAŁA RODZINA. KAŻDA PASJA."
          title="Lepsze jutro"
          second="zaczyna się dziś."
          lead={['Kalendarz, zapisy, wiadomości i opłaty w telefonie, w widoku dopasowanym do Twojej roli.']}
        />
        <div class="mk-actions">
          <ArrowButton secondary href="/aplikacja-mobilna">
            Poznaj aplikację
          </ArrowButton>
          <a class="mk-link" href={`${apiBaseUrl}/downloads/Orvano-1.31.0.apk`}>
            <Icon name="Download" size={18} />
            Pobierz na Android
          </a>
        </div>
      </div>
      <div class="mk-phones">
        <PhoneScreenshot id="par-start" />
        <PhoneScreenshot id="par-kalendarz" />
      </div>
    </section>
  );
}
