import type { ComponentType } from 'react'
import { useCurrentUser } from '@/core/session/useCurrentUser'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { StandalonePage } from '@/core/ui/layout/StandalonePage'
import type { ManagerViewKey } from '../shared/managerViews'
import { allowedViews, menuFor } from './access'
import { NoAccess } from './NoAccess'

/** A page outside the workspace, for those whose menu there leads to the same view. */
export const forMenuWith = (view: ManagerViewKey, Page: ComponentType) =>
  function MenuGuard() {
    const { access, isLoading } = useCurrentUser()
    if (allowedViews(menuFor(access)).includes(view)) return <Page />
    if (!isLoading) return <NoAccess />
    return (
      <StandalonePage>
        <LoadingRows label="Loading your access rights" />
      </StandalonePage>
    )
  }
