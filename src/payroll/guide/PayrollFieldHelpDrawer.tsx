/*
 * Renders the small help button of the payroll editor and a drawer explaining its fields. The
 * grouped texts are turned into drawer sections once, when the module loads, and the component
 * itself keeps just the open flag.
 */
import HelpOutlined from '@mui/icons-material/HelpOutlineOutlined'
import { memo, useState } from 'react'
import { type GuideSection, HelpDrawer } from '@/core/ui/dialogs/HelpDrawer'
import { IconAction } from '@/core/ui/IconAction'
import { PAYROLL_FIELD_HELP } from './payrollFieldHelp'

/**
 * An entry `Tips` becomes the string "<strong>Tips</strong> — The employee earned…". Points keep
 * the order in which the labels are written. Label and text are joined without escaping, so a `<`
 * in either becomes part of the markup.
 */
const SECTIONS: GuideSection[] = PAYROLL_FIELD_HELP.map(({ title, items }) => ({
  title,
  points: Object.entries(items).map(([label, explanation]) => `<strong>${label}</strong> — ${explanation}`),
}))

/** The editor's help button with its drawer. */
export const PayrollFieldHelpDrawer = memo(function PayrollFieldHelpDrawer() {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <IconAction label="Field-by-field help" onClick={() => setIsOpen(true)}>
        <HelpOutlined fontSize="small" />
      </IconAction>
      <HelpDrawer
        open={isOpen}
        width={420}
        title="Payroll Preview Help"
        subtitle="What each field does, and how it affects gross, taxes, and net pay."
        sections={SECTIONS}
        onClose={() => setIsOpen(false)}
      />
    </>
  )
})
