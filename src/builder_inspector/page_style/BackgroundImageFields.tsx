/*
 * Lets the user upload a background image for the page and choose how it repeats, scales, is
 * placed and scrolls. Each control is bound to one style field by `styleFields`, and the four
 * selects show the value in `unset` while their field is empty.
 */
import Tooltip from '@mui/material/Tooltip'
import type { CompanyId } from '@/core/http/requestParts'
import { pageStyleTexts } from '@/core/i18n/resources/en/manager.visualBuilder.pageStyle'
import { useTexts } from '@/core/i18n/useTexts'
import { optionsOf } from '@/core/ui/form/SelectField'
import { ImageUploadField } from '../fields/ImageUploadField'
import { SelectField } from '../fields/SelectField'
import { Columns, PanelGroup } from '../style_parts/PanelGroup'
import { type StyleProps, styleFields } from './styleFields'

/** What the renderer does without the field. */
const unset = {
  backgroundRepeat: 'no-repeat',
  backgroundSize: 'cover',
  backgroundPosition: 'center',
  backgroundAttachment: 'fixed',
}

export function BackgroundImageFields({ companyId, ...props }: StyleProps & { companyId: CompanyId }) {
  const texts = useTexts(pageStyleTexts).image
  const { text } = styleFields(props)
  // Builds one select from the field name, which also picks its label and its choices. A page
  // without `backgroundSize` shows "cover" here, yet nothing is stored until the user chooses; a
  // stored empty string shows the fallback as well.
  const select = (field: keyof typeof unset) => (
    <SelectField
      label={texts[field]}
      options={optionsOf<string>(texts.choices[field])}
      {...text(field, unset[field])}
    />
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
