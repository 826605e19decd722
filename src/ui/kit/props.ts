import type {
  ButtonHTMLAttributes,
  HTMLInputTypeAttribute,
  PartialInputHTMLAttributes,
  PartialSelectHTMLAttributes,
  TextareaHTMLAttributes,
} from 'preact';

/** The attributes of an element that a component hands on. The ones it reads itself are plain values. */
type Passed<Attributes, Value> = Omit<
  Attributes,
  'class' | 'className' | 'id' | 'disabled' | 'required' | 'label' | 'role' | 'type' | 'value' | 'size'
> & {
  className?: string;
  id?: string;
  disabled?: boolean;
  required?: boolean;
  value?: Value;
};

export type ButtonAttributes = Passed<ButtonHTMLAttributes<HTMLButtonElement>, string> & {
  type?: 'button' | 'submit' | 'reset';
};
export type InputProps = Passed<PartialInputHTMLAttributes<HTMLInputElement>, string | number> & {
  type?: HTMLInputTypeAttribute;
  /** The id of a `datalist` with suggestions. */
  list?: string;
};
export type SelectProps = Passed<PartialSelectHTMLAttributes<HTMLSelectElement>, string>;
export type TextAreaProps = Passed<TextareaHTMLAttributes<HTMLTextAreaElement>, string>;
