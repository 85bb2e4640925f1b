/** What a form can lead to: a text input, or another field that comes into view and takes the focus. */
export type Focusable = { focus(): void };

/** What is wrong with each field, if anything is. A rule sees all values, and texts without the blanks around them. */
export type FormRules<Values> = { [Field in keyof Values]?: (values: Values) => string | false | null | undefined };

export type FormOptions<Values> = {
  /** The form's name in the `forms` holder. */
  id: string;
  rules?: FormRules<Values>;
  /** Sends what the customer has entered, the texts without the blanks around them. */
  onSubmit?: (values: Values) => unknown;
  /** The ids under which errors stand in the holder, where they aren't the names of the values. */
  fieldIds?: { [Field in keyof Values]?: string };
  /** Leaving a field also judges those above it, which the customer has passed by. */
  judgesSkippedFields?: boolean;
  /** Of the form's sheet, when that stays mounted: in its next opening the form can be sent again at once. */
  isOpen?: boolean;
} & (
  | { /** What the form begins with. It keeps the values itself. */ initial: Values }
  | { /** For values that outlive the form. */ values: Values; onChange: (changed: Partial<Values>) => void }
);

/** What a form gives to one of its fields. Each takes what it has a use for. */
export type FieldProps<Value> = {
  formId: string;
  formFieldId: string;
  value: Value;
  onChange: (value: Value) => void;
  onBlur: () => void;
  inputRef: (control: Focusable | null) => void;
  onSubmitEditing: () => void;
  returnKeyType: 'next' | 'done' | 'go';
  submitBehavior: 'submit';
};
