import type { ComponentProps } from 'preact';
import { IntroPhoto, LinkButton, ScreenIntro, ScreenOutcome } from '../../ui';
import { translate } from '../../ui/translation';
import type { StudioCalls } from './use-studio';
import './studio.css';

type Props = ComponentProps<typeof ScreenIntro> & { calls: StudioCalls };

/** The slogan, and what became of the last call. */
export function StudioHead({ calls, ...intro }: Props) {
  return (
    <>
      <ScreenIntro
        {...intro}
        aside={
          <IntroPhoto
            photo="art"
            alt={translate('Warsztat plastyczny — zdjęcie ilustracyjne')}
            icon="Sparkles"
            caption={translate('Przestrzeń na dobry pomysł.')}
          />
        }
      />
      <ScreenOutcome
        error={calls.error}
        notice={calls.notice}
        busy={calls.busy}
        action={
          <LinkButton disabled={calls.busy} onClick={calls.refresh}>
            {translate('Odśwież')}
          </LinkButton>
        }
      />
    </>
  );
}
