import type { RouteEntry } from '../../src/app/routes/entries.ts'
import type { RouteGroup } from '../../src/app/routes/routeTable.ts'

export interface RankedRoute {
  pattern: string
  /** The screens that show at once, the outermost first; none for a redirect. */
  screens: string[]
  group: RouteGroup
}

/** As the router weighs a pattern: fixed segments count most, then named ones. */
function weight(pattern: string): number {
  const segments = pattern.split('/')
  const worth = (segment: string) => (segment === '*' ? -2 : segment.startsWith(':') ? 3 : segment ? 10 : 1)
  return segments.reduce((total, segment) => total + worth(segment), segments.length)
}

/** The route table as one list in which the first match is the router's choice. */
export function rankedRoutes(table: RouteGroup[]): RankedRoute[] {
  const flatten = (entry: RouteEntry, group: RouteGroup, parent?: RankedRoute): RankedRoute[] => {
    const pattern = parent ? `${parent.pattern}/${entry.path}` : entry.path.replace(/^\*$/, '/*')
    const route = { pattern, group, screens: 'screen' in entry ? [...(parent?.screens ?? []), entry.screen] : [] }
    return [route, ...(entry.children ?? []).flatMap((child) => flatten(child, group, route))]
  }
  return table
    .flatMap((group) => group.entries.flatMap((entry) => flatten(entry, group)))
    .sort((a, b) => weight(b.pattern) - weight(a.pattern))
}
