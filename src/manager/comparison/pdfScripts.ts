import type { jsPDF } from 'jspdf'
import type { Cell, CellHookData, UserOptions } from 'jspdf-autotable'

/** What a PDF's built-in fonts can write. */
const WESTERN = /^[\s -~\u00a0-\u00ff€‚ƒ„…†‡ˆ‰Š‹ŒŽ‘’“”•–—˜™š›œžŸ]*$/

/** Pixels to a point, enough for print. */
const SHARPNESS = 4

/** The text as the browser writes it, in points. */
function pictureOf(text: string, fontSize: number) {
  const canvas = document.createElement('canvas')
  const pen = canvas.getContext('2d')
  if (!pen) return undefined
  const font = `${fontSize * SHARPNESS}px sans-serif`
  pen.font = font
  canvas.width = Math.ceil(pen.measureText(text).width)
  canvas.height = Math.ceil(fontSize * SHARPNESS * 1.5)
  // The new size has emptied the canvas and its settings.
  pen.font = font
  pen.fillStyle = '#505050'
  pen.textBaseline = 'middle'
  pen.fillText(text, 0, canvas.height / 2)
  return { canvas, width: canvas.width / SHARPNESS, height: canvas.height / SHARPNESS }
}

/** Table hooks that set names such as "Łukasz" or "سارا" as pictures: fonts for every script would weigh megabytes. */
export function everyScript(pdf: jsPDF): Pick<UserOptions, 'didParseCell' | 'didDrawCell'> {
  const { scaleFactor } = pdf.internal
  const pictures = new Map<Cell, NonNullable<ReturnType<typeof pictureOf>>>()
  return {
    didParseCell({ cell }: CellHookData) {
      const text = cell.text.join(' ')
      const picture = WESTERN.test(text) ? undefined : pictureOf(text, cell.styles.fontSize)
      if (!picture) return
      pictures.set(cell, picture)
      cell.text = ['']
      cell.styles.minCellWidth = picture.width / scaleFactor + cell.padding('horizontal')
    },
    didDrawCell({ cell }: CellHookData) {
      const picture = pictures.get(cell)
      if (!picture) return
      const room = cell.width - cell.padding('horizontal')
      const width = Math.min(room, picture.width / scaleFactor)
      const height = (width * picture.height) / picture.width
      pdf.addImage(
        picture.canvas,
        'PNG',
        cell.x + cell.padding('left'),
        cell.y + (cell.height - height) / 2,
        width,
        height,
      )
    },
  }
}
