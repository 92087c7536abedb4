import { parseNumber } from '@/core/ui/form/parseNumber'

/** Makes a text field the browser's own input for a date with a time of day. Without a `max` its year takes six digits. */
export const DATE_TIME_INPUT = {
  type: 'datetime-local',
  slotProps: { inputLabel: { shrink: true }, htmlInput: { max: '9999-12-31T23:59' } },
} as const

/** A required field's mark alone, where the dialog or the back end does the checking. */
export const markedRequired = { inputLabel: { required: true }, htmlInput: { 'aria-required': true } }

/** The id that somebody typed; undefined for an empty field. */
export const typedId = (text: string) => parseNumber(text) ?? undefined

/** Why a typed id cannot be sent, in words that name its field. */
export function typedIdProblem(label: string, text: string): string | undefined {
  const id = typedId(text)
  const isSound = id === undefined || (Number.isSafeInteger(id) && id > 0)
  return isSound ? undefined : `${label} must be a whole number above 0.`
}
