let drawing: CanvasRenderingContext2D | null | undefined

/** Lets the browser read a color. A text that it cannot read leaves the fill style as it was, hence the two starts. */
function readByBrowser(color: string): string {
  if (drawing === undefined) drawing = globalThis.document?.createElement('canvas').getContext('2d') ?? null
  const read = ['#000000', '#ffffff'].map((start) => {
    if (!drawing) return start
    drawing.fillStyle = start
    drawing.fillStyle = color
    return String(drawing.fillStyle)
  })
  return read[0] === read[1] ? (read[0] as string) : ''
}

/**
 * A color in any notation, names included, as the hex or rgba text that the control kit can compute with; empty for what
 * is no color.
 */
export function resolveColor(color: string): string {
  if (/^#([\da-f]{3}|[\da-f]{6})$/i.test(color)) return color
  try {
    const read = readByBrowser(color)
    return /^(#|rgba?\()/.test(read) ? read : ''
  } catch {
    return ''
  }
}
