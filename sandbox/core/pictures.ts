import { readFileSync } from 'node:fs'
import type { Hono } from 'hono'
import { Brush, type Drawing } from './pictures/brush'
import { interior } from './pictures/interior'
import { landscape } from './pictures/landscape'
import { logo } from './pictures/logo'
import { streetMap } from './pictures/map'
import { portrait } from './pictures/portrait'
import { product } from './pictures/product'
import { homework, van } from './pictures/trades'
import { treatment } from './pictures/treatment'

/** The words of a picture's name that say what it shows; the first match counts. */
const KINDS: [words: string, draw: (brush: Brush) => Drawing][] = [
  ['logo mark', logo],
  ['map', streetMap],
  ['homework', homework],
  ['van', van],
  ['portrait avatar face team staff client man woman', portrait],
  ['product shampoo serum jar tube candle brush oil mat', product],
  ['interior salon studio room reception', interior],
  ['treatment service haircut colour facial massage nails makeup movement yoga pilates shave', treatment],
]

/**
 * Draws the picture that a name asks for, such as "portrait-woman-curly-ada" or "interior-salon-sage". What the words
 * leave open follows from the name as a whole, so that each picture is always the same.
 */
export function drawPicture(name: string, width?: number, height?: number): string {
  const brush = new Brush(name.replace(/\.svg$/, ''))
  const kind = KINDS.find(([words]) => brush.has(...words.split(' ')))?.[1] ?? landscape
  const drawing = kind(brush)
  const ratio = drawing.width / drawing.height
  const w = Math.round(width ?? (height ? height * ratio : drawing.width))
  const h = Math.round(height ?? w / ratio)
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${drawing.width} ${drawing.height}" preserveAspectRatio="xMidYMid slice">${drawing.shapes}</svg>`
}

/** Every picture and film that demo data shows; no screen needs the internet. */
export function pictureRoutes(app: Hono) {
  app.get('/pictures/:name{.+\\.svg}', (context) => {
    const side = (name: string) => {
      const pixels = Number(context.req.query(name))
      return pixels > 0 ? Math.min(2400, Math.max(16, pixels)) : undefined
    }
    return context.body(drawPicture(context.req.param('name'), side('w'), side('h')), 200, {
      'Content-Type': 'image/svg+xml',
      'Cache-Control': 'public, max-age=86400',
    })
  })
  app.get('/pictures/:name{.+\\.webm}', (context) => {
    const film = readFileSync(new URL('./pictures/sunrise.webm', import.meta.url))
    return context.body(new Uint8Array(film), 200, { 'Content-Type': 'video/webm' })
  })
}
