/*
 * Shows one form for both creating and editing a training asset. The asset passed in is turned
 * into form values once, and the type currently picked is watched so that the notes, the link
 * field and the submit button follow it. On submit the form goes to `libraryApi.save` together
 * with the asset it started from, whose id decides between creating and updating. The dialog
 * closes only once that save has succeeded.
 */
import { useForm, useWatch } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormNumber, FormSelect, FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { optionsOf } from '@/core/ui/form/SelectField'
import { CategoryField, DescriptionField } from '../admin/editorFields'
import type { DocumentLimits } from '../admin/overview'
import { ASSET_TYPE_LABELS, type TrainingAsset } from '../content/asset'
import { Note } from '../content/Note'
import { type AssetForm, afterAssetChange, assetFormOf, libraryApi } from './libraryApi'

/**
 * Hosted video stays in the list, marked and disabled, so that a stored asset of that type still
 * finds its option.
 */
const TYPE_OPTIONS = optionsOf(ASSET_TYPE_LABELS).map((option) =>
  option.value === 'video_hosted' ? { ...option, label: `${option.label} - coming soon`, disabled: true } : option,
)

interface Props {
  /** Without an id, what a new asset starts from. */
  asset: Partial<TrainingAsset>
  categories: readonly string[]
  limits: DocumentLimits
  onClose: () => void
}

export function AssetEditor({ asset, categories, limits, onClose }: Props) {
  // `defaultValues` count at mount only, so editing another asset takes a fresh mount. `||` rather
  // than `??` matters here: `assetFormOf` turns a missing category into a blank one, and both
  // should start at "Onboarding".
  const { control, handleSubmit } = useForm<AssetForm>({
    defaultValues: { ...assetFormOf(asset), category: asset.category || 'Onboarding' },
  })
  const type = useWatch({ control, name: 'asset_type' })
  const save = useAction({
    mutationFn: (form: AssetForm) => libraryApi.save(asset, form),
    invalidates: afterAssetChange,
    successText: 'Training asset saved.',
    once: true,
  })

  // Disabling submit covers an asset that already is `video_hosted`, which the disabled option
  // alone would not stop. `onClose` is passed as `onSuccess`, so a failed save leaves the typed
  // values standing.
  return (
    <FormDialog
      title={asset.id ? 'Edit training asset' : 'Create training asset'}
      submitLabel="Save asset"
      submitDisabled={type === 'video_hosted'}
      action={save}
      failureText="Unable to save training asset."
      onSubmit={handleSubmit((form) => save.run(form, { onSuccess: onClose }))}
      onClose={onClose}
    >
      <FormSelect control={control} name="asset_type" label="Asset type" options={TYPE_OPTIONS} />
      {type === 'video_hosted' && (
        <Note severity="warning">
          Hosted upload is not active yet. Use YouTube, Vimeo, Loom, Drive, or company video URLs for now.
        </Note>
      )}
      <FormText control={control} name="title" label="Title" />
      <DescriptionField control={control} name="description" />
      {type === 'video_link' && (
        <FormText
          control={control}
          name="external_url"
          label="External video URL"
          helperText="YouTube and Vimeo can usually be tracked when watched inside Korvanta. Other links are view-only."
        />
      )}
      {type === 'document' && (
        <Note>Documents stay private/internal and download through Korvanta access controls. {limits.text}</Note>
      )}
      <FormNumber control={control} name="duration_minutes" label="Duration minutes" />
      <CategoryField control={control} name="category" categories={categories} />
      <FormSwitch control={control} name="is_active" label="Active" />
    </FormDialog>
  )
}
