/** The settings of outside services and AI providers. */
const texts = {
  'Połącz własne konto dostawcy i sprawdź połączenie.': 'Connect your own provider account and check the connection.',
  Konfiguruj: 'Configure',
  'Sprawdź połączenie ': 'Check connection ',
  'Wprowadź prywatny sekret': 'Enter the private secret',
  'Konfiguracja — {0}': 'Configuration — {0}',
  'Zapisz bezpiecznie': 'Save securely',
  'Tryb produkcyjny — operacje obciążają prawdziwe środki.': 'Live mode: transactions use real funds.',
  'Tryb próbny — operacje nie obciążają prawdziwych środków.': 'Test mode: transactions do not use real funds.',
  'Adres webhooka do wpisania u operatora': 'Webhook address to enter at the payment provider',
  'Stripe: checkout.session.completed i checkout.session.async_payment_succeeded. Przelewy24: adres powiadomienia jest również przekazywany przy rejestracji płatności.':
    'Stripe: checkout.session.completed and checkout.session.async_payment_succeeded. Przelewy24: the notification address is also passed when a payment is registered.',
  'Włącz integrację po zapisaniu': 'Enable the integration after saving',
  'Zmiana nie oznacza potwierdzonej dostawy, płatności ani gotowości modelu.':
    'A change does not confirm delivery, payment or model readiness.',
  'Sekrety są szyfrowane po stronie serwera. Po zapisaniu nie są odczytywane przez przeglądarkę. Sprawdzenie połączenia potwierdza wyłącznie wskazany zakres.':
    'Secrets are encrypted on the server. Once saved, they are not read by the browser. A connection check confirms only the stated scope.',
  'Połącz własne konto OpenAI lub Anthropic Claude. Sprawdzenie połączenia jest bezpłatne, a każde płatne zapytanie wymaga zgody organizacji, limitu kosztów i potwierdzonych stawek. Tryb lokalny działa bez konfiguracji.':
    "Connect your own OpenAI or Anthropic Claude account. Checking the connection is free, and every paid request requires the organization's consent, a cost limit and confirmed rates. Local mode works without configuration.",
  'Wczytywanie integracji AI': 'Loading AI integrations',
  'Nie udało się wczytać integracji AI.': 'Could not load the AI integrations.',
  'Wersja kontraktu': 'Contract version',
  'Nie podano': 'Not provided',
  'Generowanie odpowiedzi': 'Response generation',
  'Wyłączone do odbioru kontraktu': 'Disabled until the contract is accepted',
  Model: 'Model',
  'Nie wybrano': 'Not selected',
  Potwierdzono: 'Confirmed',
  'Jeszcze nie sprawdzono': 'Not checked yet',
  'Ostatnia próba': 'Last attempt',
  'Sprawdzanie…': 'Checking…',
  'Sprawdź połączenie': 'Check connection',
  'Budżet w tym miesiącu': 'Budget this month',
  'Limit nie jest ustawiony': 'No limit is set',
  'Wykorzystanie miesięcznego limitu': 'Monthly limit usage',
  'Popraw zaznaczone pola i zapisz ponownie.': 'Correct the marked fields and save again.',
  'Zapisz i sprawdź połączenie': 'Save and check connection',
  'Token jest szyfrowany na serwerze i nie wraca do przeglądarki. Połączenie z brokerem jest możliwe dopiero po zatwierdzeniu kontraktu przez właściciela platformy; generowanie odpowiedzi pozostaje wyłączone do odbioru kontraktu.':
    'The token is encrypted on the server and never returns to the browser. The broker can be reached only after the platform owner approves the contract; response generation stays disabled until the contract is accepted.',
  'Klucz jest szyfrowany na serwerze i nie wraca do przeglądarki. Sprawdzenie połączenia pobiera tylko listę modeli i nie generuje płatnej odpowiedzi.':
    'The key is encrypted on the server and never returns to the browser. A connection check only fetches the list of models and does not generate a paid response.',
  'Adres brokera': 'Broker address',
  'HTTPS albo lokalny adres http://127.0.0.1:port. Adres musi być na liście zatwierdzonej przez właściciela platformy.':
    'HTTPS or the local address http://127.0.0.1:port. The address must be on the list approved by the platform owner.',
  'Token backendu': 'Backend token',
  'Klucz API': 'API key',
  'Zapisany · wpisz nowy, aby zastąpić': 'Saved · enter a new one to replace it',
  'Usuń zapisany klucz przy zapisie': 'Remove the saved key when saving',
  'Wersja kontraktu (SemVer)': 'Contract version (SemVer)',
  'Na przykład 1.0.0. Wersję potwierdza właściciel platformy.':
    'For example, 1.0.0. The platform owner confirms the version.',
  'Włączenie nie uruchamia agenta ani modeli. Generowanie odpowiedzi pozostaje wyłączone do odbioru kontraktu.':
    'Enabling does not start the agent or any models. Response generation stays disabled until the contract is accepted.',
  'Sprawdzenie połączenia działa także przy wyłączonej integracji. Płatne zapytania wymagają zgody, limitu i potwierdzonych stawek.':
    'The connection check also works while the integration is disabled. Paid requests require consent, a limit and confirmed rates.',
  'Klucz jest zapisany. Zostaw pole puste, aby go zachować, albo wklej nowy, aby go zastąpić.':
    'The key is saved. Leave the field empty to keep it, or paste a new one to replace it.',
  'Od 16 do 512 znaków, bez spacji.': 'From 16 to 512 characters, without spaces.',
  'Wklej klucz z panelu dostawcy. Spacje i znaki nowej linii na początku i końcu zostaną usunięte.':
    'Paste the key from the provider dashboard. Spaces and line breaks at the start and end will be removed.',
  'Lista pochodzi z ostatniego sprawdzenia połączenia ({0} modeli na koncie).':
    'The list comes from the last connection check (models on the account: {0}).',
  'Lista pochodzi z ostatniego sprawdzenia połączenia ({0} modele na koncie).':
    'The list comes from the last connection check (models on the account: {0}).',
  'Lista pochodzi z ostatniego sprawdzenia połączenia ({0} model na koncie).':
    'The list comes from the last connection check (models on the account: {0}).',
  'Zapisz klucz i wybierz „Zapisz i sprawdź połączenie”, aby pobrać modele dostępne na koncie.':
    'Save the key and choose “Save and check connection” to fetch the models available on the account.',
  'Wybierz model': 'Choose a model',
  'Modele do tworzenia tekstu': 'Models for writing text',
  'Pozostałe modele na koncie': 'Other models on the account',
  'Inny identyfikator…': 'Another identifier…',
  'Identyfikator z konta dostawcy': 'Identifier from the provider account',
  'Wybierz z listy modeli konta': "Choose from the account's models",
  'Tego identyfikatora nie było na liście z ostatniego sprawdzenia. Włączenie wymaga modelu dostępnego na koncie.':
    'This identifier was not on the list from the last check. Enabling requires a model that is available on the account.',
  'Budżet i stawki': 'Budget and rates',
  'Miesięczny limit kosztów (PLN)': 'Monthly cost limit (PLN)',
  'Data sprawdzenia cennika': 'Date the price list was checked',
  'Stawka za wejście (PLN / 1 mln tokenów)': 'Input rate (PLN per 1M tokens)',
  'Stawka za wyjście (PLN / 1 mln tokenów)': 'Output rate (PLN per 1M tokens)',
  'Potwierdzam stawki w PLN z uwzględnieniem kursu waluty':
    'I confirm the rates in PLN, taking the exchange rate into account',
  'Stawki sprawdź w cenniku dostawcy dla wybranego modelu i przelicz na PLN. Potwierdzenie jest ważne 14 dni; po tym czasie asystent wstrzyma płatne zapytania.':
    "Check the rates for the chosen model in the provider's price list and convert them to PLN. The confirmation is valid for 14 days; after that the assistant pauses paid requests.",
  'Zgoda organizacji': 'Organization consent',
  'Zgadzamy się na wysyłanie ogólnych treści do AI w chmurze': 'We agree to send general content to cloud AI',
  'Do dostawcy trafia wyłącznie treść wpisana w asystencie, bez danych uczestników. Serwer blokuje adresy e-mail, numery telefonów i nazwiska uczestników. Zmiana zgody jest zapisywana w dzienniku zdarzeń.':
    "Only what is typed in the assistant reaches the provider, without participant data. The server blocks email addresses, phone numbers and participants' surnames. A change of consent is recorded in the audit log.",
  'Modele GPT przez Responses API. Koszty rozlicza Twoje konto OpenAI.':
    'GPT models through the Responses API. Costs are billed to your OpenAI account.',
  'Modele Claude przez Messages API. Koszty rozlicza Twoje konto Anthropic.':
    'Claude models through the Messages API. Costs are billed to your Anthropic account.',
  'Prywatny Mirelo': 'Private Mirelo',
  'Prywatny agent właściciela platformy. Panel nie uruchamia jego usług ani modeli.':
    "The platform owner's private agent. The workspace does not start its services or models.",
  'Czeka na zatwierdzenie właściciela platformy': "Awaiting the platform owner's approval",
  'Adres brokera poza listą właściciela': "Broker address not on the owner's list",
  'Klucz odrzucony przez dostawcę': 'Key rejected by the provider',
  'Kontrakt potwierdzony · tylko metadane': 'Contract verified · metadata only',
  'Połączenie potwierdzone': 'Connection verified',
  'Model niedostępny na koncie': 'Model unavailable on the account',
  'Wymaga sprawdzenia połączenia': 'Needs a connection check',
  'Brakuje konfiguracji': 'Configuration missing',
  'Wyłączona · połączenie potwierdzone': 'Disabled · connection verified',
  'Sprawdzenie połączenia będzie dostępne, gdy właściciel platformy zatwierdzi wersję kontraktu. Do tego czasu panel nie łączy się z brokerem.':
    'The connection check will be available once the platform owner approves the contract version. Until then the workspace does not connect to the broker.',
  'Zapisz adres brokera, token i wersję kontraktu, aby sprawdzić połączenie.':
    'Save the broker address, token and contract version to check the connection.',
  'Zapisz klucz API, aby sprawdzić połączenie. Integracja nie musi być włączona.':
    'Save an API key to check the connection. The integration does not have to be enabled.',
  'klucz odrzucony': 'key rejected',
  'brak odpowiedzi w wyznaczonym czasie': 'no response in time',
  'brak połączenia z dostawcą': 'no connection to the provider',
  'limit zapytań u dostawcy': 'provider request limit',
  'usługa dostawcy niedostępna': 'provider service unavailable',
  'zapytanie odrzucone': 'request rejected',
  'inna wersja kontraktu': 'different contract version',
  'Poczta e-mail': 'Email',
  'Stripe / płatności': 'Stripe / payments',
  'Fakturownia / faktury': 'Fakturownia / invoices',
  'Skonfigurowana · wymaga weryfikacji': 'Configured · needs verification',
};

/**
 * "Sprawdź połączenie " with a trailing space and the same words without it are two properties,
 * and the English value keeps the space too, so trimming the key would make it collide with the
 * other. The three keys about the last connection check differ only in the Polish noun: 1 model, 3
 * modele, 5 modeli. All map to one English sentence that puts the number after a colon, which
 * suits any count. The hint that quotes “Save and check connection” repeats the value of a
 * separate entry, so rewording that label means changing the hint as well.
 */
export default texts;
