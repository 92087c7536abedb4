/*
 * Edits what the public booking page shows of an employee: the switch, picture, bio and video
 * address, all of them fields of the profile form passed in. A picture is uploaded as soon as it
 * is chosen, but only its address lands in the form, so the record changes with the next submit of
 * the profile. The booking link appears only when booking is allowed and a link could be built;
 * otherwise a warning stands there if booking is off.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import Tooltip from '@mui/material/Tooltip'
import type { UseFormReturn } from 'react-hook-form'
import { FileButton } from '@/core/files/FileButton'
import { errorStatus, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { employeeRecordTexts } from '@/core/i18n/resources/en/manager.employeeRecord'
import { TaggedText } from '@/core/i18n/TaggedText'
import { useTexts } from '@/core/i18n/useTexts'
import { CopyButton } from '@/core/ui/CopyButton'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { EmployeeAvatar } from '../shared/EmployeeAvatar'
import type { Employee } from '../shared/employee'
import { uploadMedia } from './profileApi'

interface Props {
  form: UseFormReturn<Employee>
  link?: string
  showsHelp: boolean
  onToggleHelp: () => void
}

export function PublicBookingCard({ form: { control, watch, setValue }, link, showsHelp, onToggleHelp }: Props) {
  const texts = useTexts(employeeRecordTexts).booking
  const record = watch()
  const upload = useAction({
    async mutationFn(file: File) {
      // The limit is 5,242,880 bytes, and a file of exactly that size still passes. Throwing here
      // keeps a larger one from being sent at all.
      if (file.size > 5 * 1024 * 1024) throw new UserError(texts.tooLarge)
      // Setting the field renders the avatar with the new picture through watch. A company_id that
      // is undefined makes uploadMedia use the current company, while null sends no company.
      setValue('profile_image_url', await uploadMedia(file, record.company_id))
    },
  })
  // The server may have a lower limit than the check above. Status 413 means that the request body
  // was too large, so it gets its own text instead of the general one.
  const failureText = errorStatus(upload.error) === 413 ? texts.refusedAsTooLarge : texts.uploadFailed

  return (
    <SectionCard title={texts.title}>
      <Alert severity="info">
        <TaggedText text={texts.note} />
      </Alert>
      <FormSwitch control={control} name="allow_public_booking" label={texts.allow} />
      <Row sx={{ gap: 1.5 }}>
        <EmployeeAvatar employee={record} size={72} />
        {texts.image}
        <FileButton
          label={upload.isPending ? texts.uploading : texts.upload}
          accept="image/*"
          disabled={upload.isPending}
          onFiles={([file]) => upload.run(file)}
        />
        <Button
          title={record.profile_image_url ? texts.removeImage : texts.noImage}
          disabled={!record.profile_image_url}
          onClick={() => setValue('profile_image_url', '')}
        >
          {texts.remove}
        </Button>
        <Button onClick={onToggleHelp}>{showsHelp ? texts.hideTips : texts.showTips}</Button>
      </Row>
      {showsHelp && <Muted>{texts.tips}</Muted>}
      <FailureAlert of={upload} fallback={failureText} />
      <FormText control={control} name="public_bio" multiline minRows={3} {...texts.bio} />
      <FormText control={control} name="public_video_url" placeholder="https://youtu.be/…" {...texts.video} />
      {!record.allow_public_booking && <Alert severity="warning">{texts.off}</Alert>}
      {record.allow_public_booking && link && (
        <Row>
          <TextField label={texts.link} value={link} slotProps={{ input: { readOnly: true } }} sx={{ flex: 1 }} />
          <Tooltip describeChild title={texts.copyLink}>
            <span>
              <CopyButton text={link} />
            </span>
          </Tooltip>
        </Row>
      )}
    </SectionCard>
  )
}
