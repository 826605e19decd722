/*
 * Draws the full footer of the marketing site in fixed Polish. The link columns come as data from
 * link-columns, and SiteFooter adds two things to them: it leaves out the customer stories unless
 * asked, and it ends the last column with the mail address. Below them stand the company line, a
 * card with the site's QR code, the app downloads and the year.
 */
import { Link } from 'wouter-preact';
import { makerContactAddress, makerSiteAddress, publicHost, siteQrImageFiles } from '../../core/settings';
import { Icon, Logo } from '../../ui';
import { AppDownloadLinks } from './AppDownloadLinks';
import { CompanyLine } from './CompanyLine';
import { siteLinkColumns, storiesPath } from './link-columns';

/**
 * Shared by the last link column and QrCard, so both write to the same address.
 */
const mailLink = `mailto:${makerContactAddress}`;

/**
 * The stories link is hidden by default. The filter runs over all columns, but only the first
 * holds storiesPath: it shows six links without the stories and seven with them.
 */
export function SiteFooter({ showStories = false }: { showStories?: boolean }) {
  // The column index can serve as key because the columns are constant and never change places. It
  // also finds the last column, index 2 of three, which gets the mail link. The year is read at
  // each render from the visitor's clock.
  return (
    <footer class="mk-section mk-footer mk-dark">
      <div class="mk-footer-top">
        <div class="mk-footer-brand">
          <Logo light />
          <p>
            Wszystkie pasje. <br />
            Jedno miejsce. <br />
            <em>Lepsze jutro.</em>
          </p>
          <a class="mk-link" href={makerSiteAddress} rel="noopener noreferrer">
            Wróć do Tessaro
            <Icon name="ArrowUpRight" size={17} />
          </a>
        </div>
        {siteLinkColumns.map((links, column) => (
          <ul key={column}>
            {links
              .filter(([, path]) => showStories || path !== storiesPath)
              .map(([label, path]) => (
                <li key={path}>
                  <Link href={path}>{label}</Link>
                </li>
              ))}
            {column === siteLinkColumns.length - 1 && (
              <li>
                <a href={mailLink}>{makerContactAddress}</a>
              </li>
            )}
          </ul>
        ))}
      </div>
      <CompanyLine />
      <div class="mk-connect">
        <QrCard />
        <AppDownloadLinks compact />
      </div>
      <p class="mk-company">{`© ${new Date().getFullYear()} Tessaro`}</p>
    </footer>
  );
}

/**
 * The fixed width and height keep the place free while the lazy picture loads, so the text beside
 * it does not jump.
 */
function SiteQrCode() {
  return <img loading="lazy" src={siteQrImageFiles.svg} width={116} height={116} alt="Kod QR strony Orvano" />;
}

/**
 * Prints the host next to the code for those who cannot scan it. The two download links show only
 * "SVG" and "PNG", so their aria-label carries the full meaning. The names given in download apply
 * to files of the same origin; for another origin browsers ignore them.
 */
function QrCard() {
  return (
    <div class="mk-code">
      <SiteQrCode />
      <div>
        <b>Otwórz stronę na telefonie</b>
        <p>
          Zeskanuj kod QR aparatem telefonu. <span class="mk-host">{publicHost}</span>
        </p>
        <p class="mk-downloads">
          <span>Pobierz kod QR</span>
          <a
            class="small-link"
            href={siteQrImageFiles.svg}
            download="Orvano-QR.svg"
            aria-label="Pobierz kod QR w formacie SVG"
          >
            <Icon name="Download" size={15} />
            SVG
          </a>
          <a
            class="small-link"
            href={siteQrImageFiles.png}
            download="Orvano-QR.png"
            aria-label="Pobierz kod QR w formacie PNG"
          >
            <Icon name="Download" size={15} />
            PNG
          </a>
        </p>
        <a class="small-link" href={mailLink}>
          <Icon name="Mail" size={16} />
          {makerContactAddress}
        </a>
      </div>
    </div>
  );
}
