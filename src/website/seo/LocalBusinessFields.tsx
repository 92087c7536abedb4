import { useWatch } from 'react-hook-form'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { ImageRow } from './ImageRow'
import { ImageUploadButton } from './ImageUploadButton'
import type { LocalBusinessForm } from './localBusiness'
import { Caption, HintedSwitch, SeoText } from './seoControls'
import type { SeoEditor } from './useSeoForm'

type TextName = Exclude<keyof LocalBusinessForm, 'hasAddress'>

const FIELDS: Record<TextName, { label: string; hint: string; helperText?: string; isCode?: boolean }> = {
  name: { label: 'Business name', hint: 'Your public-facing business name.' },
  url: {
    label: 'Website URL',
    hint: 'Your main website address.',
    helperText: 'Use your public homepage URL.',
    isCode: true,
  },
  logo: {
    label: 'Logo URL',
    hint: 'Square logo works best for search cards.',
    helperText: 'Optional. Use a square logo if possible.',
    isCode: true,
  },
  phone: { label: 'Phone', hint: 'Customer-facing phone number.', isCode: true },
  email: { label: 'Email', hint: 'Public contact email.', isCode: true },
  type: {
    label: 'Business type',
    hint: 'Use a schema.org type (LocalBusiness, BeautySalon, Spa).',
    helperText: 'Example: LocalBusiness, BeautySalon, Spa, MedicalBusiness.',
  },
  priceRange: { label: 'Price range', hint: 'Optional range like $$ or $$$.', helperText: 'Example: $$ or $$$.' },
  sameAs: {
    label: 'Social links',
    hint: 'Comma-separated public profiles.',
    helperText: 'Comma-separated links (Instagram, Facebook, LinkedIn).',
    isCode: true,
  },
  streetAddress: { label: 'Street address', hint: 'Street and number.' },
  city: { label: 'City', hint: 'City or locality.' },
  region: { label: 'State/Province', hint: 'State, province, or region.' },
  postalCode: { label: 'Postal code', hint: 'ZIP or postal code.' },
  country: { label: 'Country', hint: 'Country name (e.g., Canada).' },
}

/** The short form from which the structured data is generated. */
export function LocalBusinessFields({ companyId, form: { control, setValue } }: SeoEditor) {
  const hasAddress = useWatch({ control, name: 'structured.business.hasAddress' })
  const field = (name: TextName) => (
    <SeoText key={name} control={control} name={`structured.business.${name}`} {...FIELDS[name]} />
  )
  const inColumns = (...names: TextName[]) => <AutoGrid min={380}>{names.map(field)}</AutoGrid>

  return (
    <>
      {inColumns('name', 'url')}
      <ImageRow>
        {field('logo')}
        <ImageUploadButton
          companyId={companyId}
          label="Upload logo"
          successText="Logo uploaded"
          failureText="Failed to upload logo."
          onUploaded={(address) => setValue('structured.business.logo', address)}
        />
      </ImageRow>
      {inColumns('phone', 'email', 'type', 'priceRange')}
      {field('sameAs')}
      <HintedSwitch
        label="Include business address"
        hint="Adds your physical address to search results."
        value={hasAddress}
        onChange={(isOn) => setValue('structured.business.hasAddress', isOn)}
      />
      {hasAddress && field('streetAddress')}
      {hasAddress && inColumns('city', 'region', 'postalCode', 'country')}
      <Caption>We generate the JSON-LD schema for you using these fields.</Caption>
    </>
  )
}
