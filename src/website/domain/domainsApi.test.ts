// @vitest-environment jsdom
import { beforeEach } from 'vitest'
import { sends, signInAtNow } from '@/testing/sends'
import { domainsApi } from './domainsApi'

// Runs before every case, since the table below expects a token on the requests.
beforeEach(signInAtNow)

/**
 * Spread into the expected body further down, which shows that both fields travel beside
 * company_id and not nested.
 */
const connection = { domain: 'acme.test', registrar: 'godaddy' }

// A row holds the call, the method with its address, and the body if one is sent. The session id
// 's/1' has to arrive as s%2F1, because a bare slash would make two path segments of it.
sends({ company: '7', token: true }, [
  [() => domainsApi.status(7), 'GET /api/domains/status?company_id=7'],
  [() => domainsApi.request(7, 'acme.test'), 'POST /api/domains/request', { company_id: 7, domain: 'acme.test' }],
  [() => domainsApi.verify(7), 'POST /api/domains/verify', { company_id: 7 }],
  [() => domainsApi.remove(7), 'DELETE /api/domains', { company_id: 7 }],
  [() => domainsApi.connectStart(7, connection), 'POST /api/domains/connect/start', { company_id: 7, ...connection }],
  [() => domainsApi.connectSession(7, 's/1'), 'GET /api/domains/connect/session/s%2F1?company_id=7'],
  [() => domainsApi.notify(7, false), 'POST /api/domains/notify', { company_id: 7, notify_email_enabled: false }],
  [() => domainsApi.diagnose(7), 'POST /api/domains/diagnose', { company_id: 7 }],
  [() => domainsApi.sslRetry(7), 'POST /api/domains/ssl/retry', { company_id: 7 }],
])
