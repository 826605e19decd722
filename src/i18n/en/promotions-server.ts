/** What the server says about sponsored campaigns. */
const texts = {
  'Potwierdź prawa do publikacji materiału.': 'Confirm the rights to publish the material.',
  'Adres docelowy musi zaczynać się od https://.': 'The destination address must begin with https://.',
  'Koniec kampanii musi być po jej początku.': 'A campaign must end after it starts.',
  'Wybierz miejsce emisji i status kampanii.': 'Choose the placement and status of the campaign.',
  'Przed wymianą pliku zapisz kampanię jako wstrzymaną.': 'Save the campaign as paused before replacing its file.',
  'Wybierz plik PNG do 2 MB lub MP4 do 8 MB.': 'Choose a PNG file up to 2 MB or an MP4 file up to 8 MB.',
  'Ta organizacja nie ma prawa do wyłączenia reklam.': 'This organization does not have the right to hide promotions.',
};

export default texts;
