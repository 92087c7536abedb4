import { readdirSync } from 'node:fs'
import { isScreen, type RouteEntry } from '@/app/routes/entries'
import { routeTable } from '@/app/routes/routeTable'
import { isRecord } from '@/core/isRecord'

interface Line {
  /** Its path, or its table and key. */
  place: string
  screen: string
  isBuilt: boolean
}

function routeLines(entry: RouteEntry, parent = ''): Line[] {
  if (!isScreen(entry)) return []
  const place = parent + entry.path
  const nested = entry.children?.flatMap((child) => routeLines(child, `${place}/`)) ?? []
  return [{ place, screen: entry.screen, isBuilt: Boolean(entry.load) }, ...nested]
}

/** The `hosted` and `unbuilt` lines of a table, however deep they stand. */
function hostedLines(value: unknown, place: string): Line[] {
  if (isRecord(value) && typeof value.screen === 'string')
    return [{ place, screen: value.screen, isBuilt: Boolean(value.Component) }]
  if (!isRecord(value) && !Array.isArray(value)) return []
  return Object.entries(value).flatMap(([key, inner]) => hostedLines(inner, place ? `${place}.${key}` : key))
}

function report(what: string, lines: Line[]) {
  const names = new Set(lines.map(({ screen }) => screen))
  const unbuilt = lines.filter(({ isBuilt }) => !isBuilt)
  const missing = new Set(unbuilt.map(({ screen }) => screen))
  console.log(`${names.size - missing.size} of ${names.size} ${what} built`)
  for (const name of missing) {
    const places = unbuilt.filter(({ screen }) => screen === name).map(({ place }) => place)
    console.log(`  ${name}  ${places.join('  ')}`)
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
