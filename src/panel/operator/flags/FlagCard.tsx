import { useAction } from '../../../core/hooks';
import { Button, Card, ChipGroup, FilterSelect, Pill } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import type { FeatureFlag, FlagTenant, FlagValue } from './api';
import type { FlagWrites } from './writes';

interface Props {
  flag: FeatureFlag;
  tenants: FlagTenant[];
  canEditGlobal: boolean;
  writes: FlagWrites;
  choice: TenantChoice;
}

/** The organization that was chosen for the flag's overrides; the first one unless it is named. */
interface TenantChoice {
  value: string | undefined;
  onValue: (tenantId: string) => void;
}

export function FlagCard({ flag, tenants, canEditGlobal, writes, choice }: Props) {
  const { key, global, overrides, versions } = flag;
  const label = translate(flag.label);
  const write = (tenant_id: string | null, enabled: FlagValue, expected_version: number) =>
    writes.write({ flag: key, tenant_id, enabled, expected_version }, label);
  const overrideOf = (id: string) => overrides.find(({ tenant_id }) => tenant_id === id);
  const add = (id: string, enabled: boolean) => {
    // It stays chosen: a correction at once is meant for it, too.
    choice.onValue(id);
    return write(id, enabled, overrideOf(id)?.version ?? versions?.[id] ?? 0);
  };

  return (
    <Card title={label} subtitle={<code class="code">{key}</code>} action={<PlatformValue {...flag} />}>
      <div class="block pc-part">
        <p class="sub">{translate(flag.description)}</p>
        <div class="line pc-line">
          <b>{translate('Globalnie')}</b>
          <ValueChoice
            label={`${translate('Wartość globalna: ')}${label}`}
            value={global.enabled ?? null}
            disabled={!canEditGlobal || writes.isWriting(key, null)}
            onValue={(enabled) => write(null, enabled, global.version)}
          />
        </div>
      </div>
      <div class="block pc-part">
        <h3>{translate('Nadpisania dla organizacji')}</h3>
        {overrides.length === 0 && <p class="sub">{translate('Brak nadpisań.')}</p>}
        {overrides.map(({ tenant_id, tenant_name, slug, enabled, version }) => (
          <div key={tenant_id} class="line pc-line">
            <div>
              <b>{tenant_name}</b>
              <p class="footnote">{slug}</p>
            </div>
            <ValueChoice
              label={`${translate('Wartość dla ')}${tenant_name}`}
              value={enabled}
              disabled={writes.isWriting(key, tenant_id)}
              onValue={(next) => write(tenant_id, next, version)}
            />
          </div>
        ))}
        <NewOverride
          tenants={tenants.filter(({ id }) => id === choice.value || !overrideOf(id))}
          choice={choice}
          disabled={writes.busy}
          onAdd={add}
        />
      </div>
    </Card>
  );
}

/** What holds for every organization without a value of its own. */
function PlatformValue({ global: { enabled }, default_enabled }: FeatureFlag) {
  return (
    <Pill tone={(enabled ?? default_enabled) ? 'green' : 'gold'}>
      {typeof enabled === 'boolean'
        ? translate(enabled ? 'Globalnie włączona' : 'Globalnie wyłączona')
        : translate('Domyślnie: ') + translate(default_enabled ? 'włączona' : 'wyłączona')}
    </Pill>
  );
}

const choices = [
  { value: null, title: text('Domyślnie') },
  { value: true, title: text('Włączona') },
  { value: false, title: text('Wyłączona') },
];

interface ValueChoiceProps {
  label: string;
  value: FlagValue;
  disabled: boolean;
  onValue: (value: FlagValue) => Promise<unknown>;
}

function ValueChoice({ value, onValue, ...group }: ValueChoiceProps) {
  const { run } = useAction();
  return (
    <ChipGroup
      {...group}
      options={choices.map(({ value, title }) => ({ id: String(value), title: translate(title) }))}
      value={String(value)}
      onValue={(id) => id !== String(value) && run(() => onValue(JSON.parse(id)))}
    />
  );
}

interface NewOverrideProps {
  /** Those that have no value of their own, and the chosen one. */
  tenants: FlagTenant[];
  choice: TenantChoice;
  disabled: boolean;
  onAdd: (tenantId: string, enabled: boolean) => Promise<void>;
}

function NewOverride({ tenants, choice, disabled, onAdd }: NewOverrideProps) {
  const { run } = useAction();
  const shown = tenants.find(({ id }) => id === choice.value) ?? tenants[0];
  if (!shown) return null;

  return (
    <div class="line pc-override">
      <FilterSelect
        label={translate('Organizacja')}
        options={tenants.map(({ id, name, synthetic }) => ({
          value: id,
          label: synthetic ? name + translate(' (przykład)') : name,
        }))}
        value={shown.id}
        onValue={choice.onValue}
      />
      <Button secondary disabled={disabled} onClick={() => run(() => onAdd(shown.id, true))}>
        {translate('Włącz dla organizacji')}
      </Button>
      <Button secondary disabled={disabled} onClick={() => run(() => onAdd(shown.id, false))}>
        {translate('Wyłącz dla organizacji')}
      </Button>
    </div>
  );
}
