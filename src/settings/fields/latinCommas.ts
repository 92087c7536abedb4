/** What a Persian, Arabic or Chinese keyboard types in the place of a comma. */
export const latinCommas = (text: string) => text.replace(/[،、，]/g, ',')
