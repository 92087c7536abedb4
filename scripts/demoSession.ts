interface SignedIn {
  access_token: string
  company_id: number | null
}

const ROLES: Record<string, string> = { client: 'client', employee: 'recruiter', admin: 'admin', rep: 'rep' }

/** Signs a demo account in at a running sandbox and gives what the application keeps in the browser's storage. */
export async function demoSession(api: string, email: string): Promise<Record<string, string>> {
  const role = ROLES[email.split('@')[0] ?? ''] ?? 'manager'
  const post = async (path: string, body: object) => {
    const answer = await fetch(api + path, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    })
    if (!answer.ok) throw new Error(`${path} answered ${answer.status}: ${await answer.text()}`)
    return answer.json()
  }
  await post('/login', { email, password: process.env.SANDBOX_PASSWORD || 'demo-password', role })
  const mails = (await (await fetch(`${api}/outbox.json`)).json()) as { to: string; code?: string }[]
  const otp = mails.find((mail) => mail.to === email && mail.code)?.code
  const { access_token, company_id } = (await post('/verify-otp', { email, otp })) as SignedIn
  return { token: access_token, role, ...(company_id && { company_id: String(company_id) }) }
}
