/** What a Persian, Arabic or East Asian keyboard types in the place of 0 to 9. */
export const latinDigits = (text: string) =>
  text.replace(/[\u06f0-\u06f9\u0660-\u0669\uff10-\uff19]/g, (digit) => String(digit.charCodeAt(0) & 15))

/** What a Persian, Arabic or Chinese keyboard types in the place of a comma. */
export const latinCommas = (text: string) => text.replace(/[،、，]/g, ',')
