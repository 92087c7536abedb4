/** Signs a demo account in at a running sandbox and gives what the application keeps in the browser's storage. */
export async function demoSession(api: string, email: string): Promise<Record<string, string>> {
  const answer = await fetch(`${api}/demo-session`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ email, password: process.env.SANDBOX_PASSWORD || 'demo-password' }),
  })
  if (!answer.ok) throw new Error(`${email} could not sign in: ${await answer.text()}`)
  return answer.json()
}
