/*
 * Lays out the fields of a page form that its caller owns: values, defaults and submission all
 * live behind `control`. Two values are watched here, the slug and the published switch, because
 * the notes between the fields depend on them. The sections are edited as JSON text, which is
 * checked before the form can be submitted.
 */
import Divider from '@mui/material/Divider'
import { type Control, useFormState, useWatch } from 'react-hook-form'
import type { WebsiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { useTexts } from '@/core/i18n/useTexts'
import { FormCode, FormNumber, FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { SlugChangeNote } from '../shared/SlugChangeNote'
import { StandardPolicyNote } from '../shared/StandardPolicyNote'
import { contentProblem, type PageFormValues } from './pageForm'

/**
 * The texts come from the caller, so forms in different places can word them differently. Without
 * `seoHeading` the heading is left out.
 */
export interface PageFormTexts {
  fields: WebsiteManagerTexts['fields']
  helpers: WebsiteManagerTexts['helpers'] & { contentJson?: string }
  seoHeading?: string
  slugPlaceholder?: string
}

interface Props {
  control: Control<PageFormValues>
  texts: PageFormTexts
  /** The title stands before the slug. */
  titleFirst?: boolean
  /**
   * Makes both the slug and the title required; left out, the form accepts them empty.
   */
  requiresNames?: boolean
  /**
   * The least height of the JSON field, which grows with its text up to 20 rows and then scrolls.
   */
  contentRows: number
}

/**
 * JSON reads left to right even when the interface runs the other way, and a spelling check would
 * underline most of its keys.
 */
const asCode = { dir: 'ltr', spellCheck: false, style: { fontFamily: 'ui-monospace, monospace', fontSize: 13 } }

/** A page field by field, with its sections as JSON. */
export function PageFormFields({ control, texts, titleFirst, requiresNames, contentRows }: Props) {
  const { fields, helpers } = texts
  const { pages } = useTexts(websiteToolTexts)
  // Subscribes to these two fields alone, so typing in the others does not render the whole form
  // again.
  const [currentSlug, isPublished] = useWatch({ control, name: ['slug', 'published'] })
  // The defaults stand for the stored page, and `SlugChangeNote` compares the typed slug with
  // them. The caller therefore has to reset the form when it opens another page or has saved one,
  // or the note would refer to an old slug.
  const { defaultValues } = useFormState({ control })
  // Built once and placed before or after the title; exactly one of the two conditions below
  // holds, so the field is never registered twice.
  const slug = (
    <FormCode
      control={control}
      name="slug"
      label={fields.slug}
      placeholder={texts.slugPlaceholder}
      required={requiresNames}
    />
  )
  // The policy note is for drafts only and disappears when the page is switched to published. The
  // rule on the JSON field returns what `contentProblem` finds, and a text returned there blocks
  // the submission and appears at the field: `{"sections": [` is answered with a message that
  // starts with "Invalid JSON:".
  return (
    <>
      <AutoGrid min={240}>
        {!titleFirst && slug}
        <FormText control={control} name="title" label={fields.title} required={requiresNames} />
        {titleFirst && slug}
        <FormText control={control} name="menu_title" label={fields.menuTitle} />
        <FormNumber control={control} name="sort_order" label={fields.sortOrder} />
      </AutoGrid>
      <SlugChangeNote stored={defaultValues} slug={currentSlug} texts={helpers} />
      <Row>
        <FormSwitch control={control} name="show_in_menu" label={fields.showInMenu} />
        <FormSwitch control={control} name="published" label={fields.published} />
        <FormSwitch control={control} name="is_homepage" label={fields.homepage} />
      </Row>
      {!isPublished && <StandardPolicyNote slug={currentSlug} text={helpers.standardPolicy} />}
      <Divider />
      {texts.seoHeading && <Heading variant="subtitle1">{texts.seoHeading}</Heading>}
      <FormText control={control} name="seo_title" label={fields.seoTitle} />
      <FormText control={control} name="seo_description" label={fields.seoDescription} multiline minRows={2} />
      <FormText control={control} name="seo_keywords" label={fields.seoKeywords} helperText={helpers.seoKeywords} />
      <AutoGrid min={240}>
        <FormText control={control} name="og_title" label={fields.ogTitle} />
        <FormText control={control} name="og_description" label={fields.ogDescription} />
        <FormText control={control} name="og_image_url" label={fields.ogImage} />
        <FormCode
          control={control}
          name="canonical_path"
          label={fields.canonicalPath}
          helperText={helpers.canonicalPath}
        />
      </AutoGrid>
      <FormSwitch control={control} name="noindex" label={fields.noindex} />
      <FormText
        control={control}
        name="contentText"
        label={fields.contentJson}
        helperText={helpers.contentJson}
        rules={{ validate: (text) => contentProblem(String(text), pages) }}
        multiline
        minRows={contentRows}
        maxRows={20}
        slotProps={{ htmlInput: asCode }}
      />
    </>
  )
}
