import { translate } from '../../ui/translation';
import './intensity-meter.css';

export function IntensityMeter({ value }: { value: number }) {
  return (
    <span class="ex-meter" role="img" aria-label={translate('Intensywność {0} z 5', value)}>
      {[1, 2, 3, 4, 5].map((place) => (
        <i key={place} class={place <= value ? 'on' : undefined} />
      ))}
    </span>
  );
}
