import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'

/** In place of the delivery details, for a basket of which nothing is sent or picked up. */
export const DigitalDelivery = () => (
  <Card component="section" aria-labelledby="delivery-details" sx={{ display: 'grid', gap: 1, p: { xs: 2, sm: 2.5 } }}>
    <Typography id="delivery-details" component="h2" sx={{ fontSize: '1.25rem', fontWeight: 700 }}>
      Delivery details
    </Typography>
    <Typography sx={{ fontWeight: 600 }}>Digital</Typography>
    <Typography variant="body2">You can download it as soon as it is paid.</Typography>
  </Card>
)
