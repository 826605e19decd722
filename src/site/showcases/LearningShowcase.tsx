import { useState } from 'preact/hooks';
import { Icon } from '../../ui';
import { text, translate, useLanguage } from '../../ui/translation';
import { portfolioPhoto } from '../marketing-photos';
import { SectionTitle } from '../parts/Headings';
import { ArrowButton } from '../parts/Links';
import { tie } from '../parts/text';
import { Chooser } from './Chooser';

const tabs = [
  {
    tag: text('01 / PRZYGOTUJ'),
    icon: 'NotebookPen',
    title: text('Z pomysłu w plan.'),
    body: text(
      'Ułóż etapy spotkania i sprawdź, czy mieszczą się w czasie. Gdy brakuje pierwszego zdania, asystent przygotuje szkic, a Ty nadasz mu własny charakter.',
    ),
  },
  {
    tag: text('02 / UDOSTĘPNIJ'),
    icon: 'Send',
    title: text('Dobra lekcja zostaje na dłużej.'),
    body: text('Przekaż rodzinom podsumowanie, zadanie i przydatne linki. Ty wybierasz chwilę, w której je zobaczą.'),
  },
  {
    tag: text('03 / KONTYNUUJ'),
    icon: 'Sprout',
    title: text('Mała praktyka. Duży krok.'),
    body: text('Rodzic znajduje materiały swoich dzieci w jednym miejscu i potwierdza wykonane zadanie.'),
  },
] as const;

export function LearningShowcase() {
  const language = useLanguage();
  const [tab, setTab] = useState<(typeof tabs)[number]>(tabs[0]);
  return (
    <section class="mk-section mk-learning" lang={language}>
      <SectionTitle
        eyebrow={translate('WIĘCEJ PRZESTRZENI NA PROWADZENIE ZAJĘĆ')}
        title={translate('Od pierwszego pomysłu.')}
        second={translate('Po „zrobiliśmy to!”.')}
      />
      <figure>
        <div class="mk-ring">
          <img
            loading="lazy"
            {...portfolioPhoto('learning')}
            alt={translate(
              'Otwarty notes, bryły geometryczne, kredki i książki z jabłkiem przed tablicą z planem zajęć',
            )}
          />
        </div>
        <figcaption>
          <span>
            <Icon name={tab.icon} size={32} />
          </span>
          <b>{translate('Pasja ma swój dalszy ciąg.')}</b>
        </figcaption>
      </figure>
      <div class="mk-learning-body">
        <Chooser
          className="mk-tabs"
          label={translate('Etapy pracy z materiałami')}
          items={tabs}
          chosen={tab}
          onChoose={setTab}
        >
          {({ tag }) => translate(tag)}
        </Chooser>
        <p class="eyebrow">{translate('PRACOWNIA ORVANO')}</p>
        <h3 class="mk-title">{tie(translate(tab.title))}</h3>
        <p class="mk-text">{tie(translate(tab.body))}</p>
        <p class="mk-note">
          <Icon name="ShieldCheck" size={22} />
          <span>
            <b>{translate('Prywatny konspekt dla kadry.')}</b>
            {translate('Osobna publikacja dla rodziny.')}
          </span>
        </p>
        <ArrowButton href="/logowanie">{translate('Otwórz swoją przestrzeń')}</ArrowButton>
        <small class="mk-fine">{translate('Prezentacja funkcji. Zdjęcia ilustracyjne.')}</small>
      </div>
    </section>
  );
}
