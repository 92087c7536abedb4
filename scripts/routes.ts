import { isScreen, type RouteEntry } from '@/app/routes/entries'
import { routeTable } from '@/app/routes/routeTable'

const screens = routeTable.flatMap(({ entries }) =>
  entries.flatMap(function flatten(entry: RouteEntry): [string, string, boolean][] {
    const nested = entry.children
      ?.flatMap(flatten)
      .map(([path, ...rest]) => [`${entry.path}/${path}`, ...rest] as [string, string, boolean])
    return isScreen(entry) ? [[entry.path, entry.screen, Boolean(entry.load)], ...(nested ?? [])] : []
  }),
)

const names = new Map(screens.map(([, name, isBuilt]) => [name, isBuilt]))
const missing = [...names].filter(([, isBuilt]) => !isBuilt).map(([name]) => name)
console.log(`${names.size - missing.length} of ${names.size} screens built`)
for (const name of missing)
  console.log(
    `  ${name}  ${screens
      .filter(([, other]) => other === name)
      .map(([path]) => path)
      .join('  ')}`,
  )
