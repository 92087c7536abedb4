/*
 * Turns the card's buttons into calls on the domain. Each command goes through `perform` with a
 * key, a request, a text for failure and a step for success, and `generate` and `connect` first
 * check the typed domain and ask whether it may replace the present one. The records from the last
 * request are kept here, so that they stay on screen if the next status lacks them. Removal
 * differs: it is handed out as an action for the dialog to run.
 */
import { useState } from 'react'
import { domainSettingsTexts } from '@/core/i18n/resources/en/management.domainSettings'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { browser } from '@/core/platform/browser'
import { notify } from '@/core/ui/notify'
import { hasPassedDns } from '../shared/domainDiagnosis'
import { normalizeDomainInput } from './domainFormats'
import type { DnsInstructions } from './domainStatus'
import { mayReplaceDomain } from './mayReplaceDomain'
import type { CustomDomain } from './useCustomDomain'
import type { useDomainInput } from './useDomainInput'

const succeed = (text: string) => notify(text, { variant: 'success' })
const inform = (text: string) => notify(text, { variant: 'info' })

/** What the card's buttons do, and what each then says. */
export function useDomainCommands(
  domain: CustomDomain,
  input: ReturnType<typeof useDomainInput>,
  { platformHost, showManualSetup }: { platformHost: string; showManualSetup: () => void },
) {
  const texts = useTexts(domainSettingsTexts)
  const { notifications, validation, confirmations } = texts
  const { state, perform } = domain
  // The status that follows a request may come without the records.
  const [kept, setKept] = useState<{ domain: string; instructions?: DnsInstructions | null }>()
  // The kept records count only while the state names the domain they were made for. If they were
  // kept for `a.com` and the state now names `b.com`, they are ignored. Both sides are normalized,
  // so spelling alone doesn't part them.
  const keptRecords = kept?.domain === normalizeDomainInput(state.domain) ? kept.instructions : null

  const mayReplace = (wanted: string) => mayReplaceDomain(state, wanted, texts)

  async function generate() {
    const wanted = normalizeDomainInput(input.text)
    // The order matters: `accepts` stores the reason for a refusal with the input and ends the
    // chain, so the question about replacing comes up only for a valid hostname.
    if (input.accepts(wanted, validation.required) && (await mayReplace(wanted))) request(wanted)
  }

  function request(wanted: string) {
    perform({
      key: 'request',
      send: () => domain.requestDomain(wanted),
      failureText: notifications.requestFailed,
      onDone({ instructions }) {
        // An answer without instructions leaves the earlier ones in place, and the comparison of
        // domains above decides whether they still show.
        if (instructions) setKept({ domain: wanted, instructions })
        succeed(notifications.instructionsGenerated)
      },
    })
  }

  async function connect() {
    // The typed text comes first, then the requested domain, then the one in the state, so
    // connecting also works with an empty field.
    const wanted = normalizeDomainInput(input.text) || normalizeDomainInput(state.requestedDomain || state.domain)
    // The manual tab has the domain field, and `accepts` has already stored the reason there is to
    // show.
    if (!input.accepts(wanted, validation.requiredForConnect)) return showManualSetup()
    if (await mayReplace(wanted)) connectAtRegistrar(wanted)
  }

  function connectAtRegistrar(wanted: string) {
    perform({
      key: 'connect_start',
      send: () => domain.startDomainConnect(wanted, 'godaddy'),
      failureText: notifications.connectFailed,
      onDone({ authorization_url, redirect_url, url }) {
        // The first address that isn't empty wins. The last one comes from the state as it was
        // when the button was pressed, not from the answer.
        const consentPage = authorization_url || redirect_url || url || state.connectAuthorizationUrl
        // Only a full http or https address is opened. With another scheme, a relative path or no
        // address, the manager gets a note instead.
        if (consentPage && /^https?:\/\//i.test(consentPage)) browser.open(consentPage)
        else inform(notifications.connectCreated)
      },
    })
  }

  const { domain: host, servingDomain: serving } = state
  // A serving domain changes the question, since visitors then have another address to go by. The
  // text gets both names in either case.
  const removalDetail = serving ? confirmations.takeBackDetail : confirmations.removeDetail

  return {
    records: state.instructions ?? keptRecords,
    generate,
    connect,

    verify: () =>
      perform({
        key: 'verify',
        send: domain.verifyDomain,
        failureText: notifications.verifyFailed,
        onDone({ verified, status }) {
          // A status past the DNS step counts as success even if `verified` is not set. Otherwise
          // the request has worked but found nothing yet, so that is a plain note and not an
          // error.
          if (verified || hasPassedDns(status)) succeed(notifications.verified)
          else inform(notifications.notFoundYet)
        },
      }),

    diagnose: () =>
      perform({
        key: 'diagnose',
        send: domain.diagnoseDomain,
        failureText: notifications.diagnoseFailed,
        onDone: () => inform(notifications.diagnosed),
      }),

    retrySsl: () =>
      perform({
        key: 'ssl_retry',
        send: domain.retrySsl,
        failureText: notifications.sslRetryFailed,
        onDone: () => inform(notifications.sslRetryQueued),
      }),

    setNotified: (enabled: boolean) =>
      perform({
        key: 'notify_opt_in',
        send: () => domain.updateNotifyPreference(enabled),
        failureText: notifications.notifyFailed,
        onDone: () => succeed(enabled ? notifications.notifyOn : notifications.notifyOff),
      }),

    refresh: () => domain.refresh({ doneText: notifications.refreshed, failureText: notifications.refreshFailed }),

    /** What the removal means for visitors; empty without a domain. */
    removalConsequence: host && fill(removalDetail, { host, serving }),
    /** For the dialog that asks first. */
    removal: {
      mutationFn: domain.removeDomain,
      onMutate: domain.clearError,
      // The parameter is the removal's answer and hides the `serving` taken from the state above.
      // If it is empty, the message names the platform host.
      successText: (serving: string | null | undefined) =>
        fill(notifications.removed, { host: serving || platformHost }),
    },
  }
}
