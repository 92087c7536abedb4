import PhoneOutlined from '@mui/icons-material/PhoneOutlined'
import Button from '@mui/material/Button'

/** For whoever has been told to call the business. */
export const CallButton = ({ phone }: { phone: unknown }) =>
  typeof phone === 'string' && /\d/.test(phone) ? (
    <Button
      variant="outlined"
      href={`tel:${phone.replace(/[^\d+]/g, '')}`}
      startIcon={<PhoneOutlined />}
      sx={{ mt: 2 }}
    >
      Call {phone}
    </Button>
  ) : null
