/** The kinds of field that a form can hold. */
export enum FieldTypes {
  TEXT_FIELD = 'textInput',
  PICKER_FIELD = 'picker',
  DATE_PICKER_FIELD = 'datePicker',
  BOTTOM_BUTTON_FIELD = 'bottomScreenButton',
  TEXT_AREA_FIELD = 'textArea',
  COUNTRY_PICKER_FIELD = 'countryPicker',
}

/** What a form's `handleChange` receives of a field that isn't typed into. */
export interface FieldChange<V> {
  target: { value: V };
}
