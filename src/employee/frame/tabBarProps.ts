import type { WorkspaceTab, WorkspaceTabValue } from '../shared/workspaceTabs'

export interface TabBarProps {
  /** The tabs that the user may see, labeled in the user's language. */
  tabs: readonly (Omit<WorkspaceTab, 'label'> & { label: string })[]
  current: WorkspaceTabValue | 'home'
  onChoose: (value: WorkspaceTabValue | 'home') => void
}
