/*
 * Offers to replace a draft's form definition with the template recommended for its profession.
 * The replacement is worked out while rendering, so a click can compare it with the draft and ask
 * for confirmation only if something would be lost.
 */
import AutoAwesomeOutlined from '@mui/icons-material/AutoAwesomeOutlined'
import Button from '@mui/material/Button'
import { ask } from '@/core/ui/ask'
import { recommendedTemplateFor } from '../forms/recommendedTemplates'
import { hasSameDefinition, type TemplateDraft, withRecommended } from './templateDraft'

interface Props {
  draft: TemplateDraft
  onChange: (draft: TemplateDraft) => void
}

/** Nothing for a profession without a recommended template. */
export function RecommendedDefaultsButton({ draft, onChange }: Props) {
  const recommended = recommendedTemplateFor(draft.professionKey)
  if (!recommended) return null

  // Builds a separate draft; the current one stays in force until onChange is called.
  const replaced = withRecommended(draft, recommended)
  const label = `Use ${recommended.label} defaults`
  async function replace() {
    const text = 'Replace the current form definition with the recommended template? Any unsaved changes will be lost.'
    // Equal definitions skip the question, because || stops at the first true value. onChange
    // still runs then, so anything else that withRecommended sets is applied.
    if (hasSameDefinition(draft, replaced) || (await ask({ title: label, text, confirmLabel: 'Replace' })))
      onChange(replaced)
  }
  return (
    <div>
      <Button variant="outlined" size="small" startIcon={<AutoAwesomeOutlined />} onClick={replace}>
        {label}
      </Button>
    </div>
  )
}
