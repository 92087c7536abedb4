import { Link } from 'react-router'
import { copyrightLine } from '../shared/companyDetails'
import { KorvantaSign } from '../shared/KorvantaLogo'
import styles from './HomeFooter.module.css'
import shared from './home.module.css'

/**
 * A group's title is its React key, its visible heading and the label that tells its navigation
 * landmark from the others, so titles must differ. Within a group the path is the key, so a path
 * may appear once per group.
 */
const columns = [
  {
    title: 'Product',
    links: [
      { label: 'Features', to: '/features' },
      { label: 'Pricing', to: '/pricing' },
      { label: 'Demo', to: '/demo' },
    ],
  },
  {
    title: 'Company',
    links: [
      { label: 'About', to: '/about' },
      { label: 'Contact', to: '/contact' },
      { label: 'Blog', to: '/blog' },
    ],
  },
  {
    title: 'Legal',
    links: [
      { label: 'Privacy', to: '/privacy' },
      { label: 'Terms', to: '/terms' },
      { label: 'Acceptable Use', to: '/acceptable-use' },
    ],
  },
]

export const HomeFooter = () => (
  <footer className={styles.footer}>
    <div className={`${shared.width} ${styles.columns}`}>
      <div>
        <p className={styles.brand}>
          <KorvantaSign size={28} />
          Korvanta
        </p>
        <p>The modern operating system for service businesses that want to grow without chaos.</p>
      </div>
      {columns.map(({ title, links }) => (
        <nav key={title} aria-label={title}>
          <h2>{title}</h2>
          <ul>
            {links.map(({ label, to }) => (
              <li key={to}>
                <Link to={to}>{label}</Link>
              </li>
            ))}
          </ul>
        </nav>
      ))}
    </div>
    <p className={`${shared.width} ${styles.copyright}`}>{copyrightLine()}</p>
  </footer>
)
