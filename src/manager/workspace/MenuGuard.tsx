/*
 * Wraps a page so that it opens for users whose menu gives them a certain view, read through the
 * same menuFor and allowedViews as the workspace. Call forMenuWith once, outside rendering: each
 * call makes a new component type, and React would mount the page anew.
 */
import type { ComponentType } from 'react'
import { workspaceTexts } from '@/core/i18n/resources/en/manager.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import type { ManagerViewKey } from '../shared/managerViews'
import { allowedViews, menuFor } from './access'
import { NoAccess } from './NoAccess'

const LoadingRights = () => <LoadingRows label={useTexts(workspaceTexts).access.loading} />

/** A page outside the workspace, for those whose menu there leads to the same view. */
export const forMenuWith = (view: ManagerViewKey, Page: ComponentType) =>
  function MenuGuard() {
    // The right is tested before isLoading, so a page already allowed does not wait. Refusal comes
    // last, or users would see it while their flags load.
    const { access, isLoading } = useCurrentUser()
    if (allowedViews(menuFor(access)).includes(view)) return <Page />
    if (!isLoading) return <NoAccess />
    return (
      <StandalonePage>
        <LoadingRights />
      </StandalonePage>
    )
  }
