// Everything that CI checks: format and lint, types, the import rule, screen tests, production build, first-load budgets
// and browser journeys. `npm test -- --quick` leaves out what needs a browser.
import { spawn } from 'node:child_process'
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { demoAccountSettings } from '@sandbox/marketing/demoAccount'
import { ensureChromium } from './chromium'

const quick = process.argv.includes('--quick')
const folder = '.check'
// Old result files would otherwise be counted below when a step ends before writing its own.
// `force` covers the first run, when there is no folder.
rmSync(folder, { recursive: true, force: true })
mkdirSync(folder)

const port = process.env.CHECK_PORT ?? '3100'
const sandboxPort = process.env.CHECK_SANDBOX_PORT ?? '5100'
const api = `http://localhost:${sandboxPort}`
/**
 * Vite writes the `VITE_` values into the bundle, so the ports must be settled before the build.
 * The journeys get the same values.
 */
const environment = {
  ...process.env,
  PORT: port,
  SANDBOX_PORT: sandboxPort,
  BUILD_FOLDER: `${folder}/site`,
  VITE_API_URL: api,
  VITE_MARKETING_ORIGIN: api,
  VITE_APPLICATION_ORIGIN: `http://localhost:${port}`,
  ...demoAccountSettings('demo-password'),
}

interface Step {
  name: string
  command: string
  parameters: string[]
  env?: NodeJS.ProcessEnv
}

/** Runs a step, keeping its output together, and tells whether it went well. */
function run({ name, command, parameters, env = process.env }: Step): Promise<boolean> {
  const started = Date.now()
  // A failing exit code resolves to false instead of rejecting, so `Promise.all` below still waits
  // for the other steps and each one reports.
  return new Promise((resolve) => {
    // The command is a path from the `.bin` folder, which is why the type check can name
    // `../typescript-native/bin/tsc`.
    const child = spawn(`node_modules/.bin/${command}`, parameters, { env, stdio: ['ignore', 'pipe', 'pipe'] })
    let output = ''
    child.stdout.on('data', (text) => (output += text))
    child.stderr.on('data', (text) => (output += text))
    // A step ended by a signal has the code null and counts as failed.
    child.on('close', (code) => {
      const seconds = ((Date.now() - started) / 1000).toFixed(0)
      console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`)
      if (code !== 0) console.log(output.trimEnd())
      resolve(code === 0)
    })
  })
}

const build = {
  name: 'production build',
  command: 'vite',
  parameters: ['build', '--outDir', `${folder}/site`],
  env: environment,
}
const unitResults = `${folder}/unit.json`
const journeyResults = `${folder}/journeys.json`

const first = await Promise.all([
  run({ name: 'format and lint', command: 'biome', parameters: ['check', '--error-on-warnings', '.'] }),
  run({
    name: 'import rule',
    command: 'depcruise',
    parameters: ['--config', '.dependency-cruiser.mjs', 'src', 'sandbox'],
  }),
  run({ name: 'types', command: '../typescript-native/bin/tsc', parameters: [] }),
  run(build),
])
const results = [...first]
results.push(
  await run({
    name: 'tests',
    command: 'vitest',
    parameters: ['run', '--reporter=dot', '--reporter=json', `--outputFile.json=${unitResults}`],
  }),
)
// Index 3 is the production build, so the order of the list above matters. Without a built site
// the journeys are left out, and the failed build already decides the exit code.
if (!quick && first[3]) {
  ensureChromium()
  results.push(
    await run({
      name: `budgets and journeys (${availableParallelism()} cores)`,
      command: 'playwright',
      parameters: ['test', '--reporter=list,json'],
      env: { ...environment, PLAYWRIGHT_JSON_OUTPUT_NAME: journeyResults },
    }),
  )
}

/**
 * Gives an empty object when no file was written, as for the journeys after `--quick`; the counts
 * then fall back to 0.
 */
function read<T>(file: string): Partial<T> {
  return existsSync(file) ? (JSON.parse(readFileSync(file, 'utf8')) as T) : {}
}
const unit = read<{ numPassedTests: number; numFailedTests: number }>(unitResults)
const journeys = read<{ stats: { expected: number; unexpected: number; flaky: number } }>(journeyResults).stats
/**
 * Flaky journeys passed on a retry, so they count as passed: 40 unit tests, 9 expected and 1 flaky
 * make 50.
 */
const passed = (unit.numPassedTests ?? 0) + (journeys?.expected ?? 0) + (journeys?.flaky ?? 0)
const failed = (unit.numFailedTests ?? 0) + (journeys?.unexpected ?? 0)
console.log(`${passed} passed, ${failed} failed`)
// The steps decide, not the counts: a lint error ends with 1 even beside "0 failed".
process.exit(results.every(Boolean) ? 0 : 1)
