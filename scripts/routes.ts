// Prints every screen with the places that show it: its addresses, or its lines in the tables of hosted screens.
import { readdirSync } from 'node:fs'
import { isScreen, type RouteEntry } from '@/app/routes/entries'
import { routeTable } from '@/app/routes/routeTable'
import { isRecord } from '@/core/isRecord'

interface Line {
  /** Its path, or its table and key. */
  place: string
  screen: string
}

function routeLines(entry: RouteEntry, parent = ''): Line[] {
  if (!isScreen(entry)) return []
  const place = parent + entry.path
  const nested = entry.children?.flatMap((child) => routeLines(child, `${place}/`)) ?? []
  return [{ place, screen: entry.screen }, ...nested]
}

/** The `hosted` lines of a table, however deep they stand. */
function hostedLines(value: unknown, place: string): Line[] {
  if (isRecord(value) && typeof value.screen === 'string') return [{ place, screen: value.screen }]
  if (!isRecord(value) && !Array.isArray(value)) return []
  return Object.entries(value).flatMap(([key, inner]) => hostedLines(inner, place ? `${place}.${key}` : key))
}

function report(what: string, lines: Line[]) {
  const names = new Set(lines.map(({ screen }) => screen))
  console.log(`${names.size} ${what}`)
  for (const name of names) {
    const places = lines.filter(({ screen }) => screen === name).map(({ place }) => place)
    console.log(`  ${name}  ${[...new Set(places)].join('  ')}`)
  }
}

const hostedFolder = new URL('../src/app/hosted/', import.meta.url)
const tableFiles = readdirSync(hostedFolder).filter((name) => /(?<!\.test)\.ts$/.test(name))
const tables = await Promise.all(tableFiles.map((name) => import(new URL(name, hostedFolder).href)))

report(
  'screens',
  routeTable.flatMap(({ entries }) => entries.flatMap((entry) => routeLines(entry))),
)
report(
  'hosted screens',
  tables.flatMap((exported) => hostedLines({ ...exported }, '')),
)
