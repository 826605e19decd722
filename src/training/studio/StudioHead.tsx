import type { ComponentProps } from 'preact';
import { IntroPhoto, LinkButton, ScreenIntro, ScreenOutcome } from '../../ui';
import { translate } from '../../ui/translation';
import type { StudioCalls } from './use-studio';
import './studio.css';

interface Props extends ComponentProps<typeof ScreenIntro> {
  calls: StudioCalls;
  /** An open editor keeps its own version, whatever is loaded: only opening it anew helps after a conflict. */
  editing?: boolean;
}

/** The slogan, and what became of the last call. */
export function StudioHead({ calls, editing, ...intro }: Props) {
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
          !editing && (
            <LinkButton disabled={calls.busy} onClick={calls.refresh}>
              {translate('Odśwież')}
            </LinkButton>
          )
        }
      />
    </>
  );
}
