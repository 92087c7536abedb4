/*
 * Renders a button that dials a phone number, or nothing when the value holds none.
 */
import PhoneOutlined from '@mui/icons-material/PhoneOutlined'
import Button from '@mui/material/Button'
import { latinDigits } from '@/core/latinDigits'

/** For whoever has been told to call the business. */
export function CallButton({ phone }: { phone: unknown }) {
  // Keeps digits and plus signs: "555-0100" dials 5550100, though the label shows `phone`
  // unchanged.
  const number = typeof phone === 'string' && latinDigits(phone).replace(/[^\d+]/g, '')
  if (!number) return null
  return (
    <Button variant="outlined" href={`tel:${number}`} startIcon={<PhoneOutlined />} sx={{ mt: 2 }}>
      Call {phone}
    </Button>
  )
}
