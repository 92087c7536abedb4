import react from '@vitejs/plugin-react'
import type { ProxyOptions } from 'vite'
import { defineConfig } from 'vitest/config'
import { alias } from './scripts/alias.ts'
import { chunkGroups } from './scripts/build/chunkGroups.ts'
import { firstLoads } from './scripts/build/firstLoads.ts'
import { productPages } from './scripts/build/productPages.ts'
import { shellScripts } from './scripts/build/shellScripts.ts'
import { unusedParts } from './scripts/build/unusedParts.ts'
import { testModuleCache } from './scripts/testModuleCache.ts'
import { testProjects } from './scripts/testProjects.ts'

const appPort = Number(process.env.PORT ?? 3000)
const backEnd = process.env.VITE_API_URL || `http://localhost:${process.env.SANDBOX_PORT ?? 5000}`

/** The addresses that the server of the pages hands on to the back end; all else under /public/ holds pages. */
const proxy: Record<string, ProxyOptions> = Object.fromEntries(
  ['^/public/tenant(\\?|$)', '^/__og(\\?|$)', '^/api/'].map((path) => [
    path,
    { target: backEnd, configure: (server) => server.on('proxyReq', passHost) },
  ]),
)

/** The back end finds a custom domain's tenant by the host that the visitor asked for. */
function passHost(
  request: { setHeader(name: string, value: string): void },
  incoming: { headers: { host?: string | undefined } },
) {
  request.setHeader('X-Forwarded-Host', incoming.headers.host ?? '')
}

export default defineConfig({
  // Servers that run side by side would otherwise rewrite each other's prepared packages.
  cacheDir: `node_modules/.vite/${appPort}`,
  plugins: [react(), unusedParts(), shellScripts(), chunkGroups(), firstLoads(), productPages(), testModuleCache()],
  resolve: { alias },
  server: {
    host: '127.0.0.1',
    port: appPort,
    strictPort: true,
    allowedHosts: true,
    proxy,
    // What the checks write must not reload a developer's page.
    watch: { ignored: ['**/.check/**', '**/.bench/**', '**/.screens/**'] },
  },
  preview: { host: '127.0.0.1', port: appPort, strictPort: true, allowedHosts: true, proxy },
  // Every screen's packages are prepared at the start: one found later would reload the page under the developer's hands.
  optimizeDeps: { entries: ['index.html', 'src/**/*.{ts,tsx}', '!src/**/*.test.{ts,tsx}', '!src/testing/**'] },
  build: {
    target: 'es2022',
    sourcemap: false,
    chunkSizeWarningLimit: 800,
  },
  test: {
    environmentOptions: { jsdom: { url: 'http://localhost:3000/' } },
    projects: process.env.VITEST ? testProjects() : [],
    experimental: { fsModuleCache: true },
    restoreMocks: true,
    testTimeout: 90_000,
  },
})
