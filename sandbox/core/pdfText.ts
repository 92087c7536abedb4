/** What the code page of a PDF's built-in fonts has from 0x80 to 0x9f; the rest of it is numbered as everywhere. */
const FROM_0X80 = '€\x81‚ƒ„…†‡ˆ‰Š‹Œ\x8dŽ\x8f\x90‘’“”•–—˜™š›œ\x9džŸ'
const UNDIVIDED: Record<string, string> = { ł: 'l', Ł: 'L', đ: 'd', Đ: 'D', ı: 'i' }

/** The text as those fonts can write it: "Paweł" becomes "Pawel". */
export const pdfText = (text: string) =>
  text.normalize('NFC').replace(/[^\n -ÿ]/gu, (letter) => {
    if (FROM_0X80.includes(letter)) return letter
    const plain = UNDIVIDED[letter] ?? letter.normalize('NFKD').replace(/\p{M}/gu, '')
    return plain.replace(/[^ -ÿ]/gu, '?')
  })

/** The same between the brackets of a text in the file itself. */
export const pdfLiteral = (text: string) =>
  pdfText(text).replace(/[^ -~]|[\\()]/g, (letter) => {
    const place = FROM_0X80.indexOf(letter)
    return `\\${(place < 0 ? letter.charCodeAt(0) : 0x80 + place).toString(8).padStart(3, '0')}`
  })
