/*
 * Starts the sandbox server, points a Vite development server at it through environment variables,
 * and prints the addresses and demo accounts. The order in `start` matters: the sandbox must
 * answer first, because its origin goes into the variables, and these have to be set before
 * `createServer` loads the configuration.
 */
import { demoAccountSettings } from '@sandbox/marketing/demoAccount'
import { startSandbox } from '@sandbox/server'
import { createServer } from 'vite'

const port = Number(process.env.PORT ?? 3000)
const sandboxPort = Number(process.env.SANDBOX_PORT ?? 5000)
const password = process.env.SANDBOX_PASSWORD || 'demo-password'
const appOrigin = `http://localhost:${port}`

async function start() {
  const { apiOrigin } = await startSandbox({ port: sandboxPort, appOrigin, password })
  // `||=` fills a variable only if it is unset or empty, so a value given in the shell wins over
  // the sandbox's own.
  process.env.VITE_API_URL ||= apiOrigin
  process.env.VITE_MARKETING_ORIGIN ||= apiOrigin
  process.env.VITE_APPLICATION_ORIGIN ||= appOrigin
  for (const [name, value] of Object.entries(demoAccountSettings(password))) process.env[name] ||= value
  await (await createServer()).listen()
  return apiOrigin
}

const apiOrigin = await start().catch((error: Error) => {
  // Only a port clash gets the short hint; any other failure is thrown on with its stack.
  if (!error.message.includes('already in use')) throw error
  console.error(`${error.message}\nTry other ports: PORT=3010 SANDBOX_PORT=5010 npm start`)
  process.exit(1)
})

console.log(`
Korvanta       ${appOrigin}
A tenant       ${appOrigin}/sunrise-studio
  on its own domain  http://sunrise-studio.test:${port}   (needs this line in the hosts file: 127.0.0.1 sunrise-studio.test)
Opened yesterday     ${appOrigin}/blank-studio
Sandbox        ${apiOrigin}
Its outbox     ${apiOrigin}/outbox   (sign-in codes and every other e-mail)
Its phone      ${apiOrigin}/switchboard   (rings a sales rep's browser phone)

Managers       manager@demo.test, blank@demo.test (an empty business), chain@demo.test (500 employees)
Employees      employee@, colleague@, supervisor@, hr@, payroll@demo.test
A client       client@demo.test
The platform   admin@demo.test at ${appOrigin}/admin/login, rep@demo.test at ${appOrigin}/sales/login
Password       ${password}
`)
