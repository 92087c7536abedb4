/** The values of a pattern's `:names` in a path; null when the path is another. */
export function matchPattern(pattern: string, pathname: string): Record<string, string> | null {
  const source = pattern
    .replace(/\/\*$/, '(?:/.*)?')
    .replace(/:(\w+)/g, '(?<$1>[^/]+)')
    .replace(/\/$/, '')
  const match = pathname.match(new RegExp(`^${source}/?$`, 'i'))
  return match && { ...match.groups }
}
