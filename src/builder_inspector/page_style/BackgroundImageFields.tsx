import Tooltip from '@mui/material/Tooltip'
import type { CompanyId } from '@/core/http/requestParts'
import { pageStyleTexts } from '@/core/i18n/resources/en/manager.visualBuilder.pageStyle'
import { useTexts } from '@/core/i18n/useTexts'
import { ImageUploadField } from '../fields/ImageUploadField'
import { SelectField } from '../fields/SelectField'
import { Columns, PanelGroup } from '../style_parts/PanelGroup'
import { type StyleProps, styleFields } from './styleFields'

/** `unset` is what the renderer does without the field. */
const placements = {
  backgroundRepeat: { unset: 'no-repeat', options: ['no-repeat', 'repeat', 'repeat-x', 'repeat-y'] },
  backgroundSize: { unset: 'cover', options: ['cover', 'contain', 'auto'] },
  backgroundPosition: { unset: 'center', options: ['center', 'top', 'bottom', 'left', 'right'] },
  backgroundAttachment: { unset: 'fixed', options: ['scroll', 'fixed'] },
}

export function BackgroundImageFields({ companyId, ...props }: StyleProps & { companyId: CompanyId }) {
  const texts = useTexts(pageStyleTexts).image
  const { text } = styleFields(props)
  const select = (field: keyof typeof placements) => (
    <SelectField label={texts[field]} options={placements[field].options} {...text(field, placements[field].unset)} />
  )

  return (
    <PanelGroup title={texts.title}>
      <ImageUploadField label={texts.title} companyId={companyId} {...text('backgroundImage')} />
      <Columns>
        {select('backgroundRepeat')}
        {select('backgroundSize')}
        {select('backgroundPosition')}
        <Tooltip describeChild disableInteractive title={texts.attachmentHint} placement="top">
          <div>{select('backgroundAttachment')}</div>
        </Tooltip>
      </Columns>
    </PanelGroup>
  )
}
