import CssBaseline from '@mui/material/CssBaseline'
import { ThemeProvider } from '@mui/material/styles'
import { QueryClientProvider } from '@tanstack/react-query'
import { prerender } from 'react-dom/static'
import { matchPath, StaticRouter } from 'react-router'
import { publicWebUrl } from '@/core/hosts/origins'
import { createQueryClient } from '@/core/http/queryClient'
import { themesByName } from '@/core/theme/themes'
import { describePage, type PageHead, SeoHeadCollector, type SeoHeadProps } from '@/core/ui/SeoHead'
import { AppRoutes } from './AppRoutes'
import { isScreen } from './routes/entries'
import { homeRoutes, marketingRoutes } from './routes/marketing'

export interface RenderedPage {
  path: string
  screen: string
  head: PageHead
  body: string
}

const screens = [...homeRoutes, ...marketingRoutes].filter(isScreen)

/** A page that asks the back end has no fixed content, and one that does not describe itself only leads elsewhere. */
async function renderPage(path: string, screen: string): Promise<RenderedPage | null> {
  const queryClient = createQueryClient()
  const described: SeoHeadProps[] = []
  const failures: unknown[] = []
  const { prelude } = await prerender(
    <SeoHeadCollector value={described}>
      <ThemeProvider theme={themesByName.cool}>
        <CssBaseline />
        <QueryClientProvider client={queryClient}>
          <StaticRouter location={path}>
            <AppRoutes token="" setToken={() => undefined} />
          </StaticRouter>
        </QueryClientProvider>
      </ThemeProvider>
    </SeoHeadCollector>,
    // Nothing may wait for a script to be shown, however long the page is.
    { progressiveChunkSize: Number.MAX_SAFE_INTEGER, onError: (error) => void failures.push(error) },
  )
  if (failures.length) throw new Error(`${path} could not be rendered.`, { cause: failures[0] })
  const seo = described.at(-1)
  const asksBackEnd = queryClient
    .getQueryCache()
    .getAll()
    .some(({ options }) => (options as { enabled?: unknown }).enabled !== false)
  if (!seo || asksBackEnd) return null
  return {
    path,
    screen,
    head: describePage(seo, { title: 'Korvanta', address: publicWebUrl(path) }),
    body: await new Response(prelude).text(),
  }
}

/** Every page of the product site with fixed content: the route table's own paths, and those that their links lead to. */
export async function renderProductSite(): Promise<RenderedPage[]> {
  const paths = new Map(screens.filter(({ path }) => !path.includes(':')).map(({ path, screen }) => [path, screen]))
  const pages: RenderedPage[] = []
  for (const [path, screen] of paths) {
    const page = await renderPage(path, screen)
    if (page) pages.push(page)
    for (const [, link = ''] of page?.body.matchAll(/href="(\/[^"#?]*)/g) ?? []) {
      const target = screens.find((entry) => matchPath(entry.path, link))
      if (target && !paths.has(link)) paths.set(link, target.screen)
    }
  }
  return pages
}
