/**
 * Pairs a string value with its label; `Value` can narrow the string to a union.
 */
export interface Choice<Value extends string = string> {
  value: Value
  label: string
}
