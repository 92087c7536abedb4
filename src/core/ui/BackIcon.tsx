import ArrowBack from '@mui/icons-material/ArrowBack'

/** An arrow toward where the line begins. */
export const BackIcon = () => <ArrowBack sx={{ '[dir=rtl] &': { transform: 'scaleX(-1)' } }} />
