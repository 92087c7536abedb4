/*
 * Renders the payroll page's help button and the drawer it opens, with the guide's chapters on one
 * tab and worked scenarios on the other. The component owns the open flag and the chosen tab, and
 * hands the strip and the drawer callbacks that set them. It takes no props and is memoized, so a
 * re-render of the page around it does not re-render the guide.
 */
import HelpOutlined from '@mui/icons-material/HelpOutlineOutlined'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { memo, useState } from 'react'
import { DetailDrawer } from '@/core/ui/dialogs/DetailDrawer'
import { Guide } from '@/core/ui/dialogs/HelpDrawer'
import { IconAction } from '@/core/ui/IconAction'
import { Section } from '@/core/ui/layout/SectionCard'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { COVERAGE_CHAPTERS } from './coverageChapters'
import { PayrollScenariosPanel } from './PayrollScenariosPanel'

/**
 * `as const` keeps the keys as literals, and the `tab` state takes its type from them. A new tab
 * also needs a branch in the render, because a key other than 'scenarios' shows the chapters.
 */
const TABS = [
  { key: 'overview', label: 'Guide' },
  { key: 'scenarios', label: 'Scenarios' },
] as const

/** The page's help button with its drawer. */
export const PayrollCoverageGuide = memo(function PayrollCoverageGuide() {
  const [isOpen, setIsOpen] = useState(false)
  // Held outside the drawer's content, so closing and reopening the guide returns to the tab last
  // chosen.
  const [tab, setTab] = useState<(typeof TABS)[number]['key']>('overview')
  const close = () => setIsOpen(false)
  return (
    <>
      <IconAction label="Payroll Guide" onClick={() => setIsOpen(true)}>
        <HelpOutlined />
      </IconAction>
      <DetailDrawer
        open={isOpen}
        width={600}
        title="Payroll Coverage & Help"
        subtitle="What we support, how calculations work, and step-by-step + scenario guidance."
        actions={<Button onClick={close}>Close Guide</Button>}
        onClose={close}
      >
        <TabStrip label="Payroll help" tabs={TABS} value={tab} onChange={setTab}>
          {tab === 'scenarios' ? <PayrollScenariosPanel /> : <Chapters />}
        </TabStrip>
      </DetailDrawer>
    </>
  )
})

/**
 * Declared below its user, which works because the name is read at render time, after the module
 * has run. The title is the React key, so chapter titles must differ.
 */
const Chapters = () => (
  <Stack spacing={4}>
    {COVERAGE_CHAPTERS.map(({ title, sections }) => (
      <Section key={title} title={title}>
        <Guide sections={sections} />
      </Section>
    ))}
  </Stack>
)
