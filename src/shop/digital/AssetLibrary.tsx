/*
 * Lists the digital assets below a form for new ones, and lets each row send a file or archive its
 * asset. The list comes in as a prop. Creating, sending and archiving all go through `useAction`
 * and name the same query to invalidate, so a change appears when that query's new answer reaches
 * the parent. Each row owns its two actions, so progress or failure in one row leaves the others
 * alone.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useForm, useWatch } from 'react-hook-form'
import { FileButton } from '@/core/files/FileButton'
import { useAction } from '@/core/http/useAction'
import { ask } from '@/core/ui/ask'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { firstClickOnly } from '@/core/ui/firstClickOnly'
import { FormCode, FormSelect, FormText } from '@/core/ui/form/FormFields'
import { optionsOf } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { digitalApi, digitalAssetsQuery, type FileStep } from './digitalApi'
import { type DigitalAsset, emptyDigitalAssetForm, storageModeLabels } from './digitalAsset'

/**
 * Shared by all three actions, since each of them changes what the list of assets shows.
 */
const invalidates = [digitalAssetsQuery]

/**
 * `assets` is undefined as long as nothing has been loaded. The empty text compares the length
 * with 0 for that reason: it appears for a loaded list without entries, not while the answer is
 * still unknown.
 */
export const AssetLibrary = ({ assets, isLoading }: { assets: DigitalAsset[] | undefined; isLoading: boolean }) => (
  <SectionCard
    title="Asset Library"
    description="Create hosted or external-link assets, then upload/replace/archive files."
  >
    <NewAssetForm disabled={isLoading} />
    {assets?.length === 0 && <EmptyState>No digital assets yet.</EmptyState>}
    <Box component="ul" sx={{ m: 0, p: 0 }}>
      {assets?.map((asset) => (
        <AssetRow key={asset.id} asset={asset} />
      ))}
    </Box>
  </SectionCard>
)

function NewAssetForm({ disabled }: { disabled: boolean }) {
  const { control, handleSubmit, reset } = useForm({ defaultValues: emptyDigitalAssetForm })
  // Follows the selection as it is made, so the URL field appears as soon as the external link
  // mode is picked and goes when another is.
  const isLink = useWatch({ control, name: 'storage_mode' }) === 'external_link'
  const creation = useAction({ mutationFn: digitalApi.createAsset, invalidates, successText: 'Digital asset created.' })
  // `handleSubmit` calls `run` only once the fields pass their checks. The form is emptied in
  // `onSuccess`, so a failed creation keeps what was typed for another try.
  const create = handleSubmit((form) => creation.run(form, { onSuccess: () => reset() }))
  return (
    <>
      <AutoGrid>
        <FormText control={control} name="title" label="Title" required="Asset title is required." />
        <FormSelect control={control} name="storage_mode" label="Storage mode" options={optionsOf(storageModeLabels)} />
        {isLink && <FormText data-wide control={control} name="external_url" label="External URL" />}
        <FormCode control={control} name="access_code" label="Access code (optional)" autoComplete="off" />
        <FormText control={control} name="access_code_hint" label="Access code hint (optional)" />
      </AutoGrid>
      <FormText control={control} name="access_instructions" label="Instructions (optional)" multiline minRows={2} />
      <FailureAlert of={creation} fallback="Failed to create digital asset." />
      <Row>
        <Button variant="contained" disabled={disabled} loading={creation.isPending} onClick={firstClickOnly(create)}>
          Create asset
        </Button>
      </Row>
    </>
  )
}

function AssetRow({ asset }: { asset: DigitalAsset }) {
  const { id, title, storage_mode, has_hosted_file, external_url, is_active } = asset
  // One action serves both steps, so its pending state covers the whole row. `step` travels with
  // the file, which lets the success text, and the buttons below, tell an upload from a
  // replacement.
  const sending = useAction({
    mutationFn: ({ step, file }: { step: FileStep; file: File }) => digitalApi.sendFile(id, step, file),
    successText: (_answer, { step }) => (step === 'upload' ? 'Asset file uploaded.' : 'Asset file replaced.'),
    invalidates,
  })
  const archiving = useAction({
    mutationFn: () => digitalApi.archiveAsset(id),
    successText: 'Asset archived.',
    invalidates,
    once: true,
  })
  // Waits for the answer before anything is sent, so the button's loading mark covers the request
  // and not the question. Without a yes, nothing happens.
  async function archive() {
    const isWanted = await ask({
      title: `Archive ${title}?`,
      text: 'It can no longer be chosen for a product, and cannot be brought back here. Check first that no product still delivers it.',
      confirmLabel: 'Archive',
      isDangerous: true,
    })
    if (isWanted) archiving.run()
  }

  // A plain function that returns one of the row's two file buttons. While a file is on its way
  // both are disabled, but only the one with the matching step shows progress: during a
  // replacement, Upload is disabled without a loading mark. `isPending` is checked first because a
  // mutation that has not run has no `variables`.
  const fileButton = (step: FileStep, text: string) => (
    <FileButton
      size="small"
      variant="text"
      startIcon={null}
      label={`${text} file of ${title}`}
      disabled={sending.isPending}
      loading={sending.isPending && sending.variables.step === step}
      onFiles={([file]) => sending.run({ step, file })}
    >
      {text}
    </FileButton>
  )

  // An inactive asset stays in the list, marked as archived and with its archive button disabled.
  // Sending and archiving have an alert each, so that one failure does not hide the other.
  return (
    <Stack component="li" useFlexGap spacing={1} sx={{ py: 1.25, borderTop: 1, borderColor: 'divider' }}>
      <Row>
        <Box sx={{ flex: '1 1 220px', minWidth: 0 }}>
          <Typography sx={{ fontWeight: 600, overflowWrap: 'anywhere' }}>
            {title} {!is_active && '(Archived)'}
          </Typography>
          <Muted>
            Mode: {storageModeLabels[storage_mode]} | Hosted file: {has_hosted_file ? 'yes' : 'no'}
          </Muted>
          {external_url && <Muted noWrap>{external_url}</Muted>}
        </Box>
        <Row sx={{ gap: 0.5 }}>
          {fileButton('upload', 'Upload')}
          {fileButton('replace-file', 'Replace')}
          <Button size="small" color="error" disabled={!is_active} loading={archiving.isPending} onClick={archive}>
            Archive
          </Button>
        </Row>
      </Row>
      <FailureAlert of={sending} fallback="Upload failed." />
      <FailureAlert of={archiving} fallback="Failed to archive asset." />
    </Stack>
  )
}
