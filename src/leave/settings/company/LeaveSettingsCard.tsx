/*
 * Lays out the company leave settings as a card with a note, the fields and a row for saving and
 * reloading. It keeps no state: the editor, the edited copy and the setter come in through
 * settings, and changes in the fields go back through setLeaveSetting. The fields and the last
 * update need an edited copy and are left out while there is none, whereas the children are
 * rendered without that check.
 */
import type { ReactNode } from 'react'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { LeaveSettingsGuideDrawer } from '../guides/GuideDrawers'
import { EditorBody, LastUpdated, Note, ReloadButton, SaveButton } from '../settingsParts'
import { LeaveSettingsFields } from './LeaveSettingsFields'
import type { CompanySettings } from './useCompanySettings'

interface Props {
  settings: CompanySettings
  /** Stands above the fields. */
  children: ReactNode
}

/**
 * The body and both buttons get the same editor, so loading, saving and reloading all concern one
 * state.
 */
export const LeaveSettingsCard = ({ settings: { editor, edited, setLeaveSetting }, children }: Props) => (
  <SectionCard
    title="Leave settings"
    description="Configure lightweight company defaults for leave requests, scheduling warnings, documentation expectations, and payroll readiness."
    actions={<LeaveSettingsGuideDrawer />}
  >
    <EditorBody editor={editor} what="leave settings">
      <Note>
        These settings define company leave defaults for current and future leave workflows. They do not rewrite
        existing approved leave rows, and some scheduling/documentation options are advisory until their related
        workflows are connected.
      </Note>
      {children}
      {edited && <LeaveSettingsFields settings={edited} onChange={setLeaveSetting} />}
      <Row>
        <SaveButton editor={editor} label="Save leave settings" cleanLabel="No changes to save" />
        <ReloadButton editor={editor} />
        {edited && <LastUpdated of={edited} />}
      </Row>
    </EditorBody>
  </SectionCard>
)
