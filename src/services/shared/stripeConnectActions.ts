import { useQueryClient } from '@tanstack/react-query'
import { useRef } from 'react'
import { type LaterTab, openLaterTab } from '@/core/files/laterTab'
import { errorBody, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { hubLineTexts } from '@/core/i18n/resources/en/manager.hub'
import { useTexts } from '@/core/i18n/useTexts'
import { browser } from '@/core/platform/browser'
import { connectLinkOf } from './stripeConnect'
import { isStripeOnboardingIncomplete, stripeConnectApi } from './stripeConnectApi'
import { stripeConnectStatusQuery } from './stripeConnectStatus'

export type ConnectAction = 'start' | 'refresh' | 'dashboard'

interface Options {
  /** The failure's words when the answer names no page. */
  noLinkText?: string
  /** The same for the dashboard, where a screen tells the two apart. */
  noDashboardLinkText?: string
  /** The dashboard was asked for, and the unfinished onboarding has opened in its place. */
  onOnboardingInstead?: () => void
  onError?: (error: unknown) => void
}

/** An account that is not set up yet has no dashboard: its onboarding stands in. */
async function dashboardLink(): Promise<{ link: string; isOnboarding?: boolean }> {
  try {
    return { link: connectLinkOf(await stripeConnectApi.dashboardLogin()) }
  } catch (error) {
    if (!isStripeOnboardingIncomplete(error)) throw error
    const link =
      connectLinkOf({ onboarding_url: errorBody(error).onboarding_url }) ||
      connectLinkOf(await stripeConnectApi.refreshOnboardingLink())
    if (!link) throw error
    return { link, isOnboarding: true }
  }
}

async function linkFor(action: ConnectAction): ReturnType<typeof dashboardLink> {
  if (action === 'dashboard') return dashboardLink()
  const ask = action === 'start' ? stripeConnectApi.startOnboarding : stripeConnectApi.refreshOnboardingLink
  return { link: connectLinkOf(await ask()) }
}

/** The three ways to the provider, one at a time: the onboarding takes this page's place, the dashboard gets a new tab. */
export function useStripeConnectActions(options: Options = {}) {
  const { account: texts } = useTexts(hubLineTexts)
  const { noLinkText = texts.noLink, onOnboardingInstead } = options
  const { noDashboardLinkText = noLinkText } = options
  const queryClient = useQueryClient()
  const dashboardTab = useRef<LaterTab>(null)

  async function follow(action: ConnectAction) {
    const { link, isOnboarding } = await linkFor(action)
    if (link && action !== 'dashboard') browser.open(link)
    else if (link && !dashboardTab.current?.show(link)) throw new UserError(texts.popupBlocked)
    if (isOnboarding) onOnboardingInstead?.()
    await queryClient.invalidateQueries({ queryKey: stripeConnectStatusQuery.queryKey })
    if (!link) throw new UserError(action === 'dashboard' ? noDashboardLinkText : noLinkText)
  }

  const step = useAction({
    mutationFn: follow,
    isRepeatable: true,
    onError(error, action) {
      if (action === 'dashboard') dashboardTab.current?.close()
      options.onError?.(error)
    },
  })

  function run(action: ConnectAction) {
    if (step.run(action) && action === 'dashboard') dashboardTab.current = openLaterTab()
  }

  return {
    /** The one that is running. */
    action: (step.isPending && step.variables) || null,
    error: step.error,
    /** The one that `error` belongs to. */
    failedAction: (step.isError && step.variables) || null,
    clearError: step.reset,
    run,
    startOnboarding: () => run('start'),
    refreshLink: () => run('refresh'),
    openDashboard: () => run('dashboard'),
  }
}
