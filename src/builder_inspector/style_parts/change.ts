/**
 * Reports an edit as a pure function of the current value, so that one which comes late, as an upload's does, changes
 * its own field and undoes nothing that was edited meanwhile.
 */
export type Change<Value> = (update: (current: Value) => Value) => void

/** Lays some fields over the current value. */
export type SetFields<Value> = (fields: Partial<Value>) => void
