import { queryOptions, useIsMutating, useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { sitePagesQuery } from '../pages/sitePagesQuery'
import { checkpointsQuery } from '../shared/checkpointsApi'
import { navStyleApi } from '../shared/navStyleApi'
import { websiteSettingsQuery } from '../shared/websiteSettingsQuery'
import { themesQuery } from '../theme/useThemeSave'

/** Null when there is none, or it cannot be read: the settings hold a copy. */
export const navStyleQuery = (companyId: number) =>
  queryOptions({
    queryKey: ['website', companyId, 'nav-style'],
    async queryFn() {
      const style = await navStyleApi.getStyle(companyId).catch(() => console.warn('Failed to load navigation style'))
      return style && Object.keys(style).length ? style : null
    },
  })

/** Everything that the editor shows of one company's site. With `companyId` 0 nothing is asked for. */
export function useEditedSite(companyId: number, hasValidId: boolean) {
  const enabled = companyId > 0
  const themes = useQuery({ ...themesQuery(companyId), enabled })
  const settings = useQuery({ ...websiteSettingsQuery(companyId), enabled })
  const pages = useQuery({ ...sitePagesQuery(companyId), enabled })
  const navStyle = useQuery({ ...navStyleQuery(companyId), enabled })
  const checkpoints = useQuery({ ...checkpointsQuery(companyId), enabled })
  const reads = [themes, settings, pages, navStyle, checkpoints]

  const [reloads, setReloads] = useState({ count: 0, isRunning: false })
  const isLoading = reloads.isRunning || reads.some((read) => read.isLoading)
  const isSaving = useIsMutating() > 0

  async function reload() {
    setReloads(({ count }) => ({ count, isRunning: true }))
    const others = reads.filter((read) => read !== pages)
    const [{ isSuccess }] = await Promise.all([pages.refetch(), ...others.map(({ refetch }) => refetch())])
    // While the pages are the former ones, what was typed into their form stays.
    setReloads(({ count }) => ({ count: isSuccess ? count + 1 : count, isRunning: false }))
  }

  return {
    companyId,
    hasValidId,
    themes: themes.data,
    settings: settings.data,
    pages,
    navStyle: navStyle.data,
    checkpoints,
    error: reads.find(({ error }) => error)?.error,
    hasLoaded: !isLoading && reads.every(({ isSuccess }) => isSuccess),
    /** No button may send now. */
    isLocked: !hasValidId || isLoading || isSaving,
    /** The key of the forms that start anew after a reload. */
    reloadCount: reloads.count,
    reload,
  }
}

export type EditedSite = ReturnType<typeof useEditedSite>
