import Button from '@mui/material/Button'
import { memo } from 'react'
import { notify } from '@/core/ui/notify'
import type { PayrollRun } from '../run/payrollRunStore'
import { loadTemplate, saveTemplate } from './payrollTemplates'

export const TemplateButtons = memo(function TemplateButtons({ run }: { run: PayrollRun }) {
  const record = () => run.getState().record ?? {}

  function save() {
    if (saveTemplate(record())) notify('Template saved', { variant: 'success' })
    else notify('This browser could not store the template.', { variant: 'error' })
  }

  function load() {
    const template = loadTemplate(record())
    if (!template) return notify('No saved template', { variant: 'warning' })
    run.applyTemplate(template)
    notify('Template loaded', { variant: 'info' })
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
