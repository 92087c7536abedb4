/*
 * Frames the training workspace: a heading with the help button, the tab strip and below it the
 * tab that is open. One useTrainingAdmin call supplies the open tab, the overview query and the
 * asset being edited, and the same admin object goes to the tab, so page and tab share that state.
 * The tab is drawn once the first overview request has ended, well or badly; a failure shows above
 * it with a retry.
 */
import Stack from '@mui/material/Stack'
import type { ComponentType } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { AssignmentsTab } from '../assignments/AssignmentsTab'
import { TrainingProgressTab } from '../assignments/TrainingProgressTab'
import { AssetEditor } from '../library/AssetEditor'
import { LibraryTab } from '../library/LibraryTab'
import { CollectionsTab, SetsTab } from '../programs/ProgramTabs'
import { QuizzesTab } from '../quizzes/QuizzesTab'
import { ResourcesTab } from '../resources/ResourcesTab'
import { OverviewTab } from './OverviewTab'
import { TrainingGuide } from './TrainingGuide'
import { type TabProps, type TrainingTabKey, trainingTabs, useTrainingAdmin } from './useTrainingAdmin'

/**
 * The Record type turns a tab key without a component into a type error. The components share one
 * set of props, so the page can render whichever is open without telling them apart.
 */
const CONTENT: Record<TrainingTabKey, ComponentType<TabProps>> = {
  overview: OverviewTab,
  library: LibraryTab,
  resources: ResourcesTab,
  collections: CollectionsTab,
  quizzes: QuizzesTab,
  sets: SetsTab,
  assignments: AssignmentsTab,
  progress: TrainingProgressTab,
}

/** Where a manager builds training content, assigns it and follows who has done it. */
export function TrainingAdminPage() {
  const admin = useTrainingAdmin()
  // The edited asset belongs to the page and not to a tab. Its editor stands outside the tab
  // strip, so it appears whichever tab is open, and closing it sets the asset back to null.
  const { overview, editedAsset, categories, limits } = admin
  const Content = CONTENT[admin.tab]
  // Only the first load: a later try after a failure would take away the tab with its open dialog.
  const isOpening = !overview.isFetched

  return (
    <WorkspacePageHero
      title="Training"
      subtitle="Native e-learning for reusable videos, documents, quizzes, collections, and assignable training sets."
      headerActions={<TrainingGuide limits={limits} />}
      disableContentCard
    >
      <TabStrip label="Training" tabs={trainingTabs} value={admin.tab} onChange={admin.openTab}>
        <Stack useFlexGap spacing={2}>
          <FailureAlert of={overview} fallback="Unable to load training overview." onRetry={overview.refetch} />
          {isOpening ? <LoadingRows label="Loading training..." /> : <Content admin={admin} />}
        </Stack>
      </TabStrip>
      {editedAsset && (
        <AssetEditor
          asset={editedAsset}
          categories={categories}
          limits={limits}
          onClose={() => admin.editAsset(null)}
        />
      )}
    </WorkspacePageHero>
  )
}
