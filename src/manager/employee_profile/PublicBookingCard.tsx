import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import Tooltip from '@mui/material/Tooltip'
import type { UseFormReturn } from 'react-hook-form'
import { FileButton } from '@/core/files/FileButton'
import { errorStatus, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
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
  const record = watch()
  const upload = useAction({
    async mutationFn(file: File) {
      if (file.size > 5 * 1024 * 1024)
        throw new UserError('Image is too large. Max 5MB. Please choose a smaller JPG/PNG/WebP.')
      setValue('profile_image_url', await uploadMedia(file, record.company_id))
    },
  })
  const failureText =
    errorStatus(upload.error) === 413
      ? 'Image is too large. Max 5MB. Please upload a smaller JPG/PNG/WebP.'
      : "We couldn't upload that image. Please try again later or use a smaller file."

  return (
    <SectionCard title="Public booking link">
      <Alert severity="info">
        This toggle controls the employee’s personal “Book with me” link (public meeting page). It does <b>not</b>{' '}
        control whether services on your services page can be booked.
      </Alert>
      <FormSwitch control={control} name="allow_public_booking" label="Allow public bookings (shareable link)" />
      <Row sx={{ gap: 1.5 }}>
        <EmployeeAvatar employee={record} size={72} />
        Public profile image
        <FileButton
          label={upload.isPending ? 'Uploading…' : 'Upload'}
          accept="image/*"
          disabled={upload.isPending}
          onFiles={([file]) => upload.run(file)}
        />
        <Button
          title={record.profile_image_url ? 'Remove image' : 'No image set'}
          disabled={!record.profile_image_url}
          onClick={() => setValue('profile_image_url', '')}
        >
          Remove
        </Button>
        <Button onClick={onToggleHelp}>{showsHelp ? 'Hide info' : 'Upload tips'}</Button>
      </Row>
      {showsHelp && (
        <Muted>
          Upload a clear headshot (JPG/PNG/WebP, up to 5MB). This appears on booking pages so clients can recognize the
          provider.
        </Muted>
      )}
      <FailureAlert of={upload} fallback={failureText} />
      <FormText
        control={control}
        name="public_bio"
        label="Public bio / introduction"
        multiline
        minRows={3}
        placeholder="Short intro that appears on the meeting page and services."
      />
      <FormText
        control={control}
        name="public_video_url"
        label="Public booking YouTube link"
        placeholder="https://youtu.be/…"
        helperText="Optional. Shows under Meeting details on the public booking page."
      />
      {!record.allow_public_booking && (
        <Alert severity="warning">Enable "Allow public bookings" to expose a shareable link.</Alert>
      )}
      {record.allow_public_booking && link && (
        <Row>
          <TextField
            label="Public booking link"
            value={link}
            slotProps={{ input: { readOnly: true } }}
            sx={{ flex: 1 }}
          />
          <Tooltip describeChild title="Copy link">
            <span>
              <CopyButton text={link} />
            </span>
          </Tooltip>
        </Row>
      )}
    </SectionCard>
  )
}
