/*
 * Draws the business details under `structured.business` in the form. One helper builds a text
 * field from its name alone, taking label and hints from the texts under that same name, and
 * another lays such fields out in columns. The logo can also be filled by an upload, and the
 * address fields appear only while their switch is on.
 */
import { useWatch } from 'react-hook-form'
import { seoCardTexts } from '@/core/i18n/resources/en/management.website.seo'
import { useTexts } from '@/core/i18n/useTexts'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { ImageRow } from './ImageRow'
import { ImageUploadButton } from './ImageUploadButton'
import type { LocalBusinessForm } from './localBusiness'
import { Caption, HintedSwitch, SeoText } from './seoControls'
import type { SeoEditor } from './useSeoForm'

/**
 * `hasAddress` is left out because it is drawn as a switch; the other names must each have an
 * entry in `texts.fields`.
 */
type TextName = Exclude<keyof LocalBusinessForm, 'hasAddress'>

/**
 * Values to be copied exactly, shown in the code style.
 */
const CODE_FIELDS: readonly TextName[] = ['url', 'logo', 'phone', 'email', 'sameAs']

/** The short form from which the structured data is generated. */
export function LocalBusinessFields({ companyId, form: { control, setValue } }: SeoEditor) {
  const texts = useTexts(seoCardTexts).business
  // Decides whether the address fields are drawn. The switch writes only this flag, and nothing
  // here empties the address fields when it goes off.
  const hasAddress = useWatch({ control, name: 'structured.business.hasAddress' })
  // The key is needed because `inColumns` builds its fields by mapping over names. The texts are
  // spread last, so they win over the properties set before them.
  const field = (name: TextName) => (
    <SeoText
      key={name}
      control={control}
      name={`structured.business.${name}`}
      isCode={CODE_FIELDS.includes(name)}
      {...texts.fields[name]}
    />
  )
  const inColumns = (...names: TextName[]) => <AutoGrid min={380}>{names.map(field)}</AutoGrid>

  return (
    <>
      {inColumns('name', 'url')}
      <ImageRow>
        {field('logo')}
        <ImageUploadButton
          companyId={companyId}
          label={texts.uploadLogo}
          successText={texts.logoUploaded}
          failureText={texts.logoFailed}
          onUploaded={(address) => setValue('structured.business.logo', address)}
        />
      </ImageRow>
      {inColumns('phone', 'email', 'type', 'priceRange')}
      {field('sameAs')}
      <HintedSwitch
        label={texts.address}
        hint={texts.addressHint}
        value={hasAddress}
        onChange={(isOn) => setValue('structured.business.hasAddress', isOn)}
      />
      {hasAddress && field('streetAddress')}
      {hasAddress && inColumns('city', 'region', 'postalCode', 'country')}
      <Caption>{texts.note}</Caption>
    </>
  )
}
