/*
 * Renders the product site's pages once the client build is on disk and places each as ready HTML
 * beside the bundle. `writeBundle` starts a second, server-side Vite build, imports its result and
 * merges each rendered page into the built index.html, then writes the sitemap. The preview hook
 * finds those files through the same `pageFile`, so writer and reader agree on names.
 * `configResolved` has to come first, because the other hooks read the config it stores.
 */
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join, resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import { build, type Plugin, type ResolvedConfig } from 'vite'
import type { RenderedPage } from '@/app/prerender.tsx'
import type { ScreenFiles } from '../../src/app/shell/routePreload.ts'
import { buildSettings } from '../../src/core/settings.ts'

/**
 * One pass over the text, so the `&` of a fresh reference is not escaped again: `&` becomes
 * `&#38;`. Single quotes stay, so attributes built with it need double quotes.
 */
const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`)

/** Where the finished page of a path lies in the build. */
const pageFile = (path: string) => `pages${path.replace(/\/+$/, '') || '/index'}.html`

/**
 * The `~` works only while `#prerendered` stands before `#root` under the same parent.
 */
const STYLE =
  '<style>.no-prerender #prerendered, html:not(.no-prerender) #prerendered ~ #root { display: none }</style>'

function finishedPage(shell: string, { head, body }: RenderedPage, styles: string[]): string {
  const tags = [
    `<title>${escapeHtml(head.title)}</title>`,
    `<link rel="canonical" href="${escapeHtml(head.canonical)}" data-prerendered>`,
    ...head.tags.map(
      ([attribute, key, content]) => `<meta ${attribute}="${escapeHtml(key)}" content="${escapeHtml(content)}">`,
    ),
    ...styles.map((href) => `<link rel="stylesheet" crossorigin href="${href}">`),
    STYLE,
  ]
  // Takes out the shell's own title and description first, so that the page's do not stand beside
  // them. The replacements are functions because a plain string would turn a `$&` in page text
  // into the matched text.
  return shell
    .replace(
      /<title>.*?<\/title>|<noscript>.*?<\/noscript>|<meta\s+(name="description"|property="og:(?!site_name))[^>]*>/gs,
      '',
    )
    .replace('</head>', () => `${tags.join('\n')}\n</head>`)
    .replace('<div id="root">', (root) => `<div id="prerendered">${body}</div>${root}`)
}

function sitemap(pages: RenderedPage[]): string {
  const isListed = ({ head }: RenderedPage) =>
    !head.tags.some(([, key, content]) => key === 'robots' && content.includes('noindex'))
  // Pages that share a canonical address are listed once.
  const addresses = new Set(pages.filter(isListed).map(({ head }) => head.canonical))
  const urls = [...addresses].map((address) => `  <url><loc>${escapeHtml(address)}</loc></url>\n`).join('')
  return `<?xml version="1.0" encoding="UTF-8"?>\n<urlset xmlns="http://www.sitemaps.org/schemas/sitemap/0.9">\n${urls}</urlset>\n`
}

async function renderPages({ root, mode }: ResolvedConfig): Promise<RenderedPage[]> {
  // The process number keeps builds that run at the same time out of each other's folder.
  const outDir = join(root, 'node_modules/.cache', `prerender-${process.pid}`)
  await build({
    root,
    mode,
    logLevel: 'error',
    publicDir: false,
    ssr: { noExternal: true },
    build: { ssr: 'src/app/prerender.tsx', outDir, emptyOutDir: true },
  })
  try {
    const { renderProductSite } = await import(pathToFileURL(join(outDir, 'prerender.js')).href)
    // The `await` matters: without it `finally` would delete the folder while rendering still
    // runs.
    return await renderProductSite()
  } finally {
    rmSync(outDir, { recursive: true })
  }
}

/** Writes finished HTML for the product site's pages and their sitemap; the preview server hands them out as a real one must. */
export function productPages(): Plugin {
  let config: ResolvedConfig
  const inBuild = (file: string) => resolve(config.root, config.build.outDir, file)

  function stylesOf(screen: string): string[] {
    const folder = readdirSync(inBuild('assets')).find((name) => name.startsWith('screens-'))
    const { files } = JSON.parse(readFileSync(inBuild(`assets/${folder}/${screen}.json`), 'utf8')) as ScreenFiles
    return files.filter((file) => file.endsWith('.css'))
  }

  return {
    name: 'korvanta-product-pages',
    configResolved(resolved) {
      config = resolved
    },
    async writeBundle() {
      // `renderPages` builds from the same root and so loads the project's config again; a plugin
      // listed there would otherwise start build after build.
      if (config.build.ssr) return
      const shell = readFileSync(inBuild('index.html'), 'utf8')
      const pages = await renderPages(config)
      for (const page of pages) {
        // `/a/b/` becomes `pages/a/b.html` and `/` becomes `pages/index.html`, so the shell itself
        // is not overwritten.
        const file = inBuild(pageFile(page.path))
        mkdirSync(dirname(file), { recursive: true })
        writeFileSync(file, finishedPage(shell, page, stylesOf(page.screen)))
      }
      writeFileSync(inBuild('sitemap.xml'), sitemap(pages))
    },
    configurePreviewServer({ middlewares }) {
      const ownHost = config.env.VITE_PRIMARY_HOST || buildSettings.primaryHost
      middlewares.use((request, _response, next) => {
        const { hostname, pathname } = new URL(
          request.url ?? '/',
          `http://${request.headers.host ?? request.headers[':authority']}`,
        )
        // `hostname` carries no port, so the comparison holds on whichever port the preview runs.
        // Other requests pass on unchanged.
        if (hostname === ownHost && existsSync(inBuild(pageFile(pathname)))) request.url = `/${pageFile(pathname)}`
        next()
      })
    },
  }
}
