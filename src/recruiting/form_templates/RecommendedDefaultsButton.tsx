import AutoAwesomeOutlined from '@mui/icons-material/AutoAwesomeOutlined'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { ConfirmDialog } from '@/core/ui/ConfirmDialog'
import { recommendedTemplateFor } from '../forms/recommendedTemplates'
import { hasSameDefinition, type TemplateDraft, withRecommended } from './templateDraft'

interface Props {
  draft: TemplateDraft
  onChange: (draft: TemplateDraft) => void
}

/** Nothing for a profession without a recommended template. */
export function RecommendedDefaultsButton({ draft, onChange }: Props) {
  const [isAsking, setIsAsking] = useState(false)
  const recommended = recommendedTemplateFor(draft.professionKey)
  if (!recommended) return null

  const replace = () => {
    setIsAsking(false)
    onChange(withRecommended(draft, recommended))
  }
  const start = () => (hasSameDefinition(draft, withRecommended(draft, recommended)) ? replace() : setIsAsking(true))
  const label = `Use ${recommended.label} defaults`
  return (
    <div>
      <Button variant="outlined" size="small" startIcon={<AutoAwesomeOutlined />} onClick={start}>
        {label}
      </Button>
      {isAsking && (
        <ConfirmDialog open title={label} confirmLabel="Replace" onConfirm={replace} onClose={() => setIsAsking(false)}>
          Replace the current form definition with the recommended template? Any unsaved changes will be lost.
        </ConfirmDialog>
      )}
    </div>
  )
}
