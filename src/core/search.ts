import { latinDigits } from './latinDigits'

/** Letters that hold their stroke instead of wearing it, and those that an Arabic keyboard has in the place of Farsi ones. */
const PLAIN_LETTERS: Record<string, string> = { ł: 'l', ø: 'o', đ: 'd', ß: 'ss', ي: 'ی', ك: 'ک' }

/** As somebody types it in a hurry, or a phone writes it: without accents, apostrophes, capitals and signs that nobody sees. */
export const plainText = (...texts: unknown[]) =>
  latinDigits(texts.join('\n'))
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\p{M}\p{Cf}'‘’]/gu, '')
    .replace(/[łøđßيك]/g, (letter) => PLAIN_LETTERS[letter] ?? letter)

/** What must all stand in a `plainText`, in whatever order. */
export const wordsOf = (search: string) => plainText(search).split(/[\s,،、，]+/)

const holdsNumber = (text: string, phrase: string) => new RegExp(`(^|\\D)${phrase.replace(/\W/g, '\\$&')}`).test(text)

/** "5 января" is no 15th, and "1月5日" not in November. */
export const holdsPhrase = (text: string, phrase: string) =>
  /^\d\d?\s*[^ -~]/.test(phrase) ? holdsNumber(text, phrase) : text.includes(phrase)

/** "30" is a day, the beginning of an hour or a price, and no part of booking 1230. The end of a phone number is longer. */
export const holdsWord = (text: string, word: string) =>
  /^\d\d?$/.test(word) ? holdsNumber(text, word) : holdsPhrase(text, word)

/** Whether every word of a search stands somewhere in these texts. */
export function matchesSearch(search: string, ...texts: unknown[]): boolean {
  // As most lists open, however long they are.
  if (!search.trim()) return true
  const text = plainText(...texts)
  return wordsOf(search).every((word) => holdsWord(text, word))
}
