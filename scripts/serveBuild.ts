import { startSandbox } from '@sandbox/server'
import { preview } from 'vite'

// Serves the production build with a sandbox beside it, for journeys and budgets.
const port = Number(process.env.PORT ?? 3100)
const sandboxPort = Number(process.env.SANDBOX_PORT ?? 5100)
await startSandbox({ port: sandboxPort, appOrigin: `http://localhost:${port}`, password: 'demo-password' })
await preview({ build: { outDir: process.env.BUILD_FOLDER ?? 'dist' } })
