/*
 * Draws one member of a team: a photo in a 4:5 frame, then the name, the role and a row of contact
 * icons. The record comes as it was stored, so every field may be missing or of another type.
 * Texts are reduced to plain text first, and a part that ends up empty is left out, except the
 * photo's frame, which stays so that the cards keep their shape.
 */
import EmailOutlined from '@mui/icons-material/EmailOutlined'
import Language from '@mui/icons-material/Language'
import LinkedIn from '@mui/icons-material/LinkedIn'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import Typography from '@mui/material/Typography'
import { CoverPicture } from '../../kit/CoverPicture'
import { CardTitle } from '../../kit/headings'
import { buildImageCdnUrl } from '../../kit/pictures'
import { htmlToPlainText } from '../../shared/richText'
import { SiteLink } from '../../shared/SiteLink'
import { bodyColor, linkColor } from '../parts/pageLook'

/**
 * The order is the precedence when a record has several of these fields. 'image' has to be among
 * them, because TeamGridSection puts a bare photo address there.
 */
const PHOTO_NAMES = ['image', 'photo', 'avatar', 'url', 'assetKey']

export function TeamMember({ member }: { member: Record<string, unknown> }) {
  const name = htmlToPlainText(member.name)
  const role = htmlToPlainText(member.role)
  // An empty field is passed over: with image '' and avatar '/ada.png' the avatar is used. When
  // none is filled, undefined goes to buildImageCdnUrl.
  const photo = buildImageCdnUrl(PHOTO_NAMES.map((field) => member[field]).find(Boolean), { w: 1200, fit: 'crop' })
  // A contact without a stored value has a falsy link and drops out in the filter. The addresses
  // of LinkedIn and the website are handed to SiteLink as they are stored, so they must not be put
  // into a plain anchor instead.
  const contacts = [
    { label: 'Email', Icon: EmailOutlined, link: member.email && `mailto:${htmlToPlainText(member.email)}` },
    { label: 'LinkedIn', Icon: LinkedIn, link: member.linkedin, target: '_blank' },
    { label: 'Website', Icon: Language, link: member.website, target: '_blank' },
  ].filter(({ link }) => link)

  return (
    <Box sx={{ textAlign: 'start', overflowWrap: 'anywhere' }}>
      <Box
        sx={{
          aspectRatio: '4 / 5',
          overflow: 'hidden',
          border: '1px solid rgba(148,163,184,0.35)',
          borderRadius: 'var(--page-card-radius, 0px)',
          background: photo ? 'rgba(15,23,42,0.35)' : 'rgba(148,163,184,0.16)',
        }}
      >
        <CoverPicture src={photo} alt={name} sx={{ height: '100%' }} />
      </Box>
      {name && <CardTitle sx={{ mt: 1.5, fontWeight: 700, lineHeight: 1.35, color: linkColor }}>{name}</CardTitle>}
      {role && (
        <Typography variant="body2" sx={{ color: bodyColor }}>
          {role}
        </Typography>
      )}
      {contacts.length > 0 && (
        <Box sx={{ display: 'flex', gap: 0.5, mt: 0.5, ml: -1 }}>
          {contacts.map(({ label, Icon, link, target }) => (
            <IconButton
              key={label}
              component={SiteLink}
              to={link}
              target={target}
              aria-label={label}
              size="small"
              sx={{ color: linkColor }}
            >
              <Icon fontSize="small" />
            </IconButton>
          ))}
        </Box>
      )}
    </Box>
  )
}
