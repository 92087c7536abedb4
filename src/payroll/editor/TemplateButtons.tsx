/*
 * Two buttons keep the entered amounts of the current payroll in the browser and bring them back,
 * and each press is answered with a message.
 */
import Button from '@mui/material/Button'
import { memo } from 'react'
import { say } from '../common/say'
import type { PayrollRun } from '../run/payrollRunStore'
import { loadTemplate, saveTemplate } from './payrollTemplates'

export const TemplateButtons = memo(function TemplateButtons({ run }: { run: PayrollRun }) {
  // Read at the moment of the press, so the buttons need no record as a prop and memo spares them
  // each recalculation.
  const record = () => run.getState().record ?? {}

  function save() {
    if (saveTemplate(record())) say('Template saved', 'success')
    else say('This browser could not store the template.', 'error')
  }

  // The current record decides which template is found: company, recruiter_id and month must all
  // match those it was saved under.
  function load() {
    const template = loadTemplate(record())
    if (!template) return say('No saved template', 'warning')
    run.applyTemplate(template)
    say('Template loaded', 'info')
  }

  return (
    <>
      <Button size="small" onClick={save}>
        📂 Save Template
      </Button>
      <Button size="small" onClick={load}>
        💾 Load Last
      </Button>
    </>
  )
})
