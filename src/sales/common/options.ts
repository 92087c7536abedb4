import { humanizeCode } from '@/core/format'
import type { Option } from '@/core/ui/form/SelectField'

/** Codes of the back end, shown as words. */
export const asOptions = <Value extends string>(values: readonly Value[]): Option<Value>[] =>
  values.map((value) => ({ value, label: humanizeCode(value) }))

/** Options after an empty choice, such as "All reps". */
export const orNone = <Value extends string>(
  label: string,
  options: readonly Option<Value>[],
): Option<Value | ''>[] => [{ value: '', label }, ...options]

/** The texts that are there, each once, in the order of their first appearance. */
export const distinct = (texts: readonly (string | null | undefined)[]) => [
  ...new Set(texts.flatMap((text) => text?.trim() || [])),
]
