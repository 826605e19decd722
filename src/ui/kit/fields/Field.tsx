import type { ComponentChildren, Ref } from 'preact';
import { useId } from 'preact/hooks';
import { translate } from '../../translation';
import { classNames } from '../class-names';
import { IconButton } from '../controls/Button';
import { Icon } from '../icons/Icon';
import type { InputProps, SelectProps, TextAreaProps } from '../props';
import { ErrorNote } from '../states/ErrorNote';
import { Options, type SelectOption } from './Options';

interface FieldFrame {
  label: ComponentChildren;
  /** Stands behind the label in a lighter weight: "(opcjonalnie)". */
  note?: ComponentChildren;
  hint?: ComponentChildren;
  /** Takes the hint's place. */
  error?: string | null;
  /** Its share of a `FieldGrid`'s line where there is room. */
  span?: 'half' | 'third';
  /** Pairs with its neighbour on a phone too. */
  short?: boolean;
}

/** Parts the props of the frame from those of the control inside it. */
function splitFrame<Props extends FieldFrame & { id?: string }>(props: Props) {
  const { label, note, hint, error, span, short, id, ...control } = props;
  return [{ label, note, hint, error, span, short, id }, control] as const;
}

/** What ties a control to its label and to the line below it. Spread it onto the control. */
interface FieldControl {
  id: string;
  'aria-invalid'?: boolean;
  'aria-describedby'?: string;
}

interface FieldProps extends FieldFrame {
  id?: string;
  children: (control: FieldControl) => ComponentChildren;
}

/** A label, any control and the line below it: `<Field label="…">{(control) => <input {...control} />}</Field>`. */
export function Field({ label, note, hint, error, span, short, id, children }: FieldProps) {
  const ownId = useId();
  const controlId = id ?? ownId;
  const lineId = `${controlId}-line`;
  const control: FieldControl = { id: controlId };
  if (error) control['aria-invalid'] = true;
  if (error || hint) control['aria-describedby'] = lineId;
  return (
    <div class={classNames('field', span && `is-${span}`, short && 'is-short')}>
      <label class="field-label" for={controlId}>
        {label}
        {note && <small> {note}</small>}
      </label>
      {children(control)}
      {error ? (
        <ErrorNote id={lineId}>{error}</ErrorNote>
      ) : (
        hint && (
          <div id={lineId} class="field-hint">
            {hint}
          </div>
        )
      )}
    </div>
  );
}

export interface TextFieldProps extends Omit<InputProps, 'value' | 'maxLength'>, FieldFrame {
  value?: string | number;
  maxLength?: number;
  onValue?: (value: string) => void;
}

/**
 * Browsers that speak a language with decimal points leave a typed comma out of a number field: "69,50" would become
 * 6950.
 */
function takeDecimalComma(event: InputEvent) {
  if (!event.data?.includes(',')) return;
  event.preventDefault();
  document.execCommand('insertText', false, event.data.replace(/\s/g, '').replace(',', '.'));
}

/**
 * Browsers count a focused number field up and down with the wheel instead of scrolling. They leave alone what has lost
 * the focus; it comes back once they have scrolled, so that the keyboard keeps its place.
 */
function scrollPast({ currentTarget: field }: WheelEvent & { currentTarget: HTMLInputElement }) {
  if (document.activeElement !== field) return;
  field.blur();
  setTimeout(() => {
    if (document.activeElement === document.body) field.focus({ preventScroll: true });
  });
}

/**
 * Codes are pasted with blanks, which the browser would count in a `maxLength`: it would cut the code's end off. Written
 * back at once: a dropped character changes no state, so nothing would be drawn again.
 */
export function takeCode(field: HTMLInputElement, length?: number): string {
  const code = field.value.replace(field.inputMode === 'numeric' ? /\D/g : /\s/g, '').slice(0, length);
  if (field.value !== code) field.value = code;
  return code;
}

/**
 * To browsers "12.05.17" is a day of the year 17. Without a `max` Chromium's year takes six digits, and swallows the hour
 * that is typed next.
 */
const boundsByType: Partial<Record<string, { min: string; max: string }>> = {
  date: { min: '1900-01-01', max: '9999-12-31' },
  'datetime-local': { min: '1900-01-01T00:00', max: '9999-12-31T23:59' },
};

/** What a form with checks of its own would save: a day half typed as none, and one of the year 17. The browser tells. */
export function refusesDay(form: HTMLFormElement): boolean {
  const days = [...form.querySelectorAll<HTMLInputElement>('input[type^="date"]')];
  const isUnfit = ({ value, validity }: HTMLInputElement) =>
    validity.badInput || (validity.rangeUnderflow && value < '1900');
  return days.some((day) => isUnfit(day) && !day.reportValidity());
}

export function TextField({ onValue, type = 'text', className = 'input', ...props }: TextFieldProps) {
  const [frame, { maxLength, ...rest }] = splitFrame(props);
  const isCode = rest.autocomplete === 'one-time-code';
  const bounds = boundsByType[type];
  return (
    <Field {...frame}>
      {(control) => (
        <input
          {...control}
          maxLength={isCode ? undefined : maxLength}
          onInput={
            onValue && (({ currentTarget: input }) => onValue(isCode ? takeCode(input, maxLength) : input.value))
          }
          onBeforeInput={type === 'number' && rest.inputMode === 'decimal' ? takeDecimalComma : undefined}
          onWheel={type === 'number' ? scrollPast : undefined}
          {...rest}
          type={type as 'text'}
          {...(bounds && { min: rest.min || bounds.min, max: rest.max || bounds.max })}
          class={className}
        />
      )}
    </Field>
  );
}

interface TextAreaFieldProps extends Omit<TextAreaProps, 'value' | 'maxLength'>, FieldFrame {
  value: string;
  onValue?: (value: string) => void;
  maxLength?: number;
  ref?: Ref<HTMLTextAreaElement>;
}

/** With `maxLength` it counts the characters under the field. */
export function TextAreaField({
  hint,
  value,
  onValue,
  maxLength,
  className = 'textarea',
  ...props
}: TextAreaFieldProps) {
  const [frame, rest] = splitFrame(props);
  const counter = maxLength ? (
    <span class="num">{translate('{0}/{1} znaków', value.length, maxLength)}</span>
  ) : undefined;
  return (
    <Field
      {...frame}
      hint={
        hint && counter ? (
          <>
            {counter} · {hint}
          </>
        ) : (
          (hint ?? counter)
        )
      }
    >
      {(control) => (
        <textarea
          rows={3}
          {...control}
          onInput={onValue && ((event) => onValue(event.currentTarget.value))}
          {...rest}
          maxLength={maxLength}
          value={value}
          class={className}
        />
      )}
    </Field>
  );
}

interface SelectFieldProps<Value extends string> extends Omit<SelectProps, 'value'>, FieldFrame {
  value?: Value;
  onValue?: (value: Value) => void;
  /** Or `option` elements as children. */
  options?: readonly SelectOption[];
}

export function SelectField<Value extends string = string>({
  value,
  onValue,
  options,
  children,
  className = 'select',
  ...props
}: SelectFieldProps<Value>) {
  const [frame, rest] = splitFrame(props);
  return (
    <Field {...frame}>
      {(control) => (
        <select
          {...control}
          onChange={onValue && ((event) => onValue(event.currentTarget.value as Value))}
          {...rest}
          value={value}
          class={className}
        >
          {children}
          {options && <Options options={options} />}
        </select>
      )}
    </Field>
  );
}

interface CheckFieldProps extends Omit<InputProps, 'type' | 'checked'> {
  label: ComponentChildren;
  /** A lighter line below the label. */
  note?: ComponentChildren;
  type?: 'checkbox' | 'radio';
  /** Drawn as a switch: for what acts at once, or in a `SettingRow`. */
  instant?: boolean;
  checked?: boolean;
  onValue?: (checked: boolean) => void;
}

/** The whole line is the label of its box. */
export function CheckField({
  label,
  note,
  type = 'checkbox',
  instant = false,
  onValue,
  className,
  ...rest
}: CheckFieldProps) {
  return (
    <label class={classNames('check', instant && 'switch', className)}>
      <input
        role={instant ? 'switch' : undefined}
        onChange={onValue && ((event) => onValue(event.currentTarget.checked))}
        {...rest}
        type={type as 'checkbox'}
      />
      <span>
        {label}
        {note && <small>{note}</small>}
      </span>
    </label>
  );
}

interface SearchFieldProps extends Omit<InputProps, 'type' | 'value'> {
  /** Read out; the placeholder shows the same unless it says more. */
  label: string;
  value: string;
  onValue: (value: string) => void;
  /** With a button that empties it. */
  clearable?: boolean;
}

export function SearchField({ label, onValue, clearable, className, ...rest }: SearchFieldProps) {
  const labelId = useId();
  const clear = (button: HTMLElement) => {
    button.closest('label')?.control?.focus();
    onValue('');
  };
  return (
    <label class={classNames('search-field', clearable && rest.value && 'is-clearable', className)}>
      <Icon name="Search" size={17} />
      <span id={labelId} class="sr-only">
        {label}
      </span>
      <input
        aria-labelledby={labelId}
        placeholder={label}
        onInput={(event) => onValue(event.currentTarget.value)}
        {...rest}
        type="search"
        class="input"
      />
      {clearable && rest.value && (
        <IconButton
          icon="X"
          label={translate('Wyczyść wyszukiwanie')}
          onClick={(event) => clear(event.currentTarget)}
        />
      )}
    </label>
  );
}
