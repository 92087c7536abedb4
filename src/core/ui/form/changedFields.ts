/** The fields whose values differ from the loaded record's: what a partial save sends. */
export function changedFields<Values extends object>(loaded: Values, edited: Values): Partial<Values> {
  const isChanged = ([name, value]: [string, unknown]) =>
    JSON.stringify(value) !== JSON.stringify(loaded[name as keyof Values])
  return Object.fromEntries(Object.entries(edited).filter(isChanged)) as Partial<Values>
}

/** A field that was emptied again is as empty as one that the record lacks. */
export const hasChanges = <Values extends object>(loaded: Values, edited: Values) =>
  Object.entries(changedFields(loaded, edited)).some(
    ([name, value]) => (value ?? '') !== (loaded[name as keyof Values] ?? ''),
  )
