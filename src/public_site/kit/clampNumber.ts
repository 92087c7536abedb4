/**
 * Limits a number to a range; `low` wins if the bounds cross.
 */
export const clampNumber = (value: number, low: number, high: number) => Math.max(low, Math.min(high, value))
