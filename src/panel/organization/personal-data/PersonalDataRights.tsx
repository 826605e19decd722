/*
 * Gives a person a copy of their data and lets them ask the organization to delete it. The two
 * actions are independent: the download is left to its button, while the request goes through
 * useAction, whose notice and error are shown under the buttons. Deleting the whole account is a
 * separate matter handled elsewhere.
 */
import { failureText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import { Button, ErrorNote, ExportDownloadButton, Icon } from '../../../ui';
import { translate, translateServerMessage } from '../../../ui/translation';
import { SettingsCard } from '../account/SettingsCard';
import { personalExportPath, requestDataDeletion } from './api';

export function PersonalDataRights() {
  const { run, busy, error, notice } = useAction();

  const ask = () => {
    // Declining the browser's question returns before run, so nothing is sent and an earlier
    // notice stays.
    if (!window.confirm(translate('Wysłać administratorowi tej organizacji prośbę o usunięcie Twoich danych?'))) return;
    // The notice callback picks the text for the status line out of the answer; an answer without
    // a message gives an empty line.
    void run(requestDataDeletion, { notice: ({ message = '' }) => message });
  };

  return (
    <SettingsCard eyebrow={translate('TWOJE DANE · RODO')} title={translate('Prawa dotyczące Twoich danych')}>
      <p class="sub">
        {translate(
          'Pobierz kopię swoich danych z tej organizacji (konto, dzieci, zapisy, obecności, płatności, wiadomości). Możesz też poprosić tę organizację o usunięcie danych albo usunąć całe konto Orvano poniżej.',
        )}
      </p>
      <div class="line">
        <ExportDownloadButton className="button secondary" path={personalExportPath} name="moje-dane-orvano.json">
          <Icon name="Download" size={18} />
          {translate('Pobierz moje dane')}
        </ExportDownloadButton>
        <Button type="button" secondary icon="Send" busy={!!busy} onClick={ask}>
          {translate('Poproś organizację o usunięcie danych')}
        </Button>
      </div>
      <p class="acc-done" role="status">
        {translateServerMessage(notice)}
      </p>
      <ErrorNote>{failureText(error)}</ErrorNote>
    </SettingsCard>
  );
}
