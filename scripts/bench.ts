// Opens the heavy screens of bench/ in the production build and prints how quick and how large they are:
//   npm run bench -- [--reuse] [filter …]
// A filter is a part of "<area>: <name>", "first-loads" for the slow phone, or "presses" for what daily work costs;
// --reuse takes the last build.
// PORT and SANDBOX_PORT choose the servers' ports; DETAIL=1 prints every interaction, not only the slowest.
import { execFileSync } from 'node:child_process'
import { existsSync, readdirSync } from 'node:fs'
import { basename } from 'node:path'
import { parseArgs } from 'node:util'
import { chromium } from '@playwright/test'
import { startSandbox } from '@sandbox/server'
import { preview } from 'vite'
import type { BenchCase } from './benchCase'
import { benchFirstLoads } from './benchFirstLoads'
import { type Figures, measure } from './benchMeasure'
import { benchPresses } from './benchPresses'
import { ensureChromium } from './chromium'

const LIMITS = { content: 1000, interaction: 100, heap: 300 }
const OVER = ' !'

const { values, positionals: filters } = parseArgs({ allowPositionals: true, options: { reuse: { type: 'boolean' } } })
/**
 * By default the servers take ports 3200 and 5200, and the first loads take the next ones, 3201
 * and 5201.
 */
const port = Number(process.env.PORT ?? 3200)
const sandboxPort = Number(process.env.SANDBOX_PORT ?? port + 2000)
const origins = { app: `http://localhost:${port}`, api: `http://localhost:${sandboxPort}` }
// A build knows its servers' addresses, so each pair of ports has its own.
const outDir = `.bench/${port}-${sandboxPort}`

async function chosenCases(): Promise<BenchCase[]> {
  const all: BenchCase[] = []
  for (const file of readdirSync('bench').filter((name) => name.endsWith('.ts'))) {
    const { cases } = (await import(`../bench/${file}`)) as { cases: BenchCase[] }
    // The file's name becomes part of the case's name, so a filter can choose a whole file.
    all.push(...cases.map((each) => ({ ...each, name: `${basename(file, '.ts')}: ${each.name}` })))
  }
  // One matching filter is enough, and letter case does not matter.
  const isChosen = ({ name }: BenchCase) => filters.some((part) => name.toLowerCase().includes(part.toLowerCase()))
  return filters.length ? all.filter(isChosen) : all
}

function build(app: string, api: string, folder: string) {
  // Without an earlier build in this folder, --reuse is passed over and a build is made.
  if (values.reuse && existsSync(folder)) return
  const env = { ...process.env, VITE_API_URL: api, VITE_MARKETING_ORIGIN: api, VITE_APPLICATION_ORIGIN: app }
  execFileSync('node_modules/.bin/vite', ['build', '--outDir', folder, '--logLevel', 'error'], {
    env,
    stdio: 'inherit',
  })
}

const firstLoads = () => benchFirstLoads(port + 1, sandboxPort + 1, build)
// Decided before any case is loaded or the main servers start, so other filters given beside it
// have no effect.
if (filters.includes('first-loads')) process.exit((await firstLoads()) ? 0 : 1)

/**
 * The unrounded value is compared: 100.4 against a limit of 100 prints as 100 ms and is still
 * marked. Other figures get spaces as wide as the mark, which keeps the columns aligned.
 */
const figure = (value: number, unit: string, limit: number) =>
  `${Math.round(value)} ${unit}${value > limit ? OVER : ' '.repeat(OVER.length)}`

function cells({ interactionLimit = LIMITS.interaction }: BenchCase, { content, interactions, heap }: Figures) {
  // A case without interactions has no slowest one; its row then has two cells, and printRow
  // leaves the rest blank.
  const [slowest] = interactions.toSorted(([, one], [, other]) => other - one)
  return [
    figure(content, 'ms', LIMITS.content),
    figure(heap, 'MB', LIMITS.heap),
    ...(slowest ? [figure(slowest[1], 'ms', interactionLimit), slowest[0]] : []),
  ]
}

const cases = await chosenCases()
const onlyPresses = filters.includes('presses')
if (!cases.length && !onlyPresses) throw new Error(`No case in bench/ is named like: ${filters.join(', ')}`)
/**
 * With no cases this is -Infinity. Only a run of the presses gets that far, and it exits before a
 * row is printed.
 */
const nameWidth = Math.max(...cases.map(({ name }) => name.length))
const printRow = (name: string, [content = '', heap = '', interaction = '', slowest = '']: string[]) =>
  console.log(name.padEnd(nameWidth), ...[content, heap, interaction].map((cell) => cell.padStart(13)), slowest)

build(origins.app, origins.api, outDir)
// The build was given this address in its own environment; here it is set for code that runs in
// this process.
process.env.VITE_API_URL = origins.api
const { store } = await startSandbox({
  port: sandboxPort,
  appOrigin: origins.app,
  password: process.env.SANDBOX_PASSWORD || 'demo-password',
})
await preview({ build: { outDir }, preview: { port } })
const browser = await chromium.launch({ executablePath: ensureChromium(), args: ['--disable-background-networking'] })

const presses = () => benchPresses(browser, origins, store)
if (onlyPresses) process.exit((await presses()) ? 0 : 1)

let isAllWell = true
printRow('', ['content  ', 'heap  ', 'interaction  ', 'the slowest'])
for (const benchCase of cases) {
  try {
    const figures = await measure(browser, origins, benchCase)
    const row = cells(benchCase, figures)
    // Once false, this stays false, so one marked cell in one case decides the exit code.
    isAllWell &&= !row.some((cell) => cell.endsWith(OVER))
    printRow(benchCase.name, row)
    if (process.env.DETAIL)
      for (const [name, time] of figures.interactions) console.log(`  ${Math.round(time)} ms ${name}`)
  } catch (failure) {
    // A case that throws fails the run but does not stop the cases after it.
    isAllWell = false
    console.log(`${benchCase.name} FAILED: ${failure instanceof Error ? failure.message : failure}`)
  }
}
console.log(
  `\n"${OVER.trim()}" marks more than ${LIMITS.content} ms from the last answer to content, ${LIMITS.heap} MB, ` +
    `or ${LIMITS.interaction} ms (or the case's own limit) from an input to its paint.`,
)
// The presses stand before &&, so they run even when a case has failed; the first loads below do
// the same.
if (!filters.length) isAllWell = (await presses()) && isAllWell
await browser.close()
if (!filters.length) isAllWell = (await firstLoads()) && isAllWell
// The exit is explicit because the servers started above would otherwise keep the process alive.
process.exit(isAllWell ? 0 : 1)
