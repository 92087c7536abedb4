/*
 * Draws the home page's header with its links in two places: a navigation that is always in the
 * markup, and a menu that exists while its button has it open. Both use HomeLinks, so they cannot
 * drift apart. One boolean drives the menu, the button's icon and its expanded state.
 */
import { useRef, useState } from 'react'
import { Link } from 'react-router'
import { KorvantaSign } from '../shared/KorvantaLogo'
import { useEscape } from '../shared/useEscape'
import styles from './HomeHeader.module.css'
import shared from './home.module.css'
import { homeAnchorLinks } from './homeLandingData'

/**
 * Shared by the button's aria-controls and the menu's id, which must stay equal.
 */
const MENU_ID = 'landing-mobile-menu'

export function HomeHeader() {
  const [mobileMenuOpen, setMobileMenuOpen] = useState(false)
  const toggle = useRef<HTMLButtonElement>(null)
  const close = () => setMobileMenuOpen(false)

  // Closing removes the menu along with any focused link in it, so focus goes back to the button,
  // which stays in place. Without this a keyboard user would lose their position.
  useEscape(mobileMenuOpen, () => {
    close()
    toggle.current?.focus()
  })

  return (
    <header className={styles.header}>
      <div className={`${shared.width} ${styles.row}`}>
        <Link to="/" className={styles.brand} aria-label="Korvanta home">
          <KorvantaSign size={32} />
          Korvanta
        </Link>
        <nav className={styles.wideNav} aria-label="Primary navigation">
          <HomeLinks />
        </nav>
        <button
          ref={toggle}
          type="button"
          className={styles.toggle}
          aria-label="Toggle navigation menu"
          aria-controls={MENU_ID}
          aria-expanded={mobileMenuOpen}
          onClick={() => setMobileMenuOpen(!mobileMenuOpen)}
        >
          <svg viewBox="0 0 24 24" aria-hidden="true">
            <path d={mobileMenuOpen ? 'M6 6l12 12M18 6L6 18' : 'M4 7h16M4 12h16M4 17h16'} />
          </svg>
        </button>
      </div>
      {mobileMenuOpen && (
        <div id={MENU_ID} className={styles.mobileMenu}>
          <nav aria-label="Mobile navigation">
            <HomeLinks onFollow={close} />
          </nav>
        </div>
      )}
    </header>
  )
}

/**
 * The menu passes its close function because an anchor link stays on the same page and would leave
 * the menu open over its target. The wide navigation passes nothing, and its links then have no
 * click handler.
 */
const HomeLinks = ({ onFollow }: { onFollow?: () => void }) => (
  <>
    {homeAnchorLinks.map(({ href, label }) => (
      <a key={href} href={href} className={styles.anchor} onClick={onFollow}>
        {label}
      </a>
    ))}
    <span className={styles.actions}>
      <Link to="/login" className={shared.outlined} onClick={onFollow}>
        Log in
      </Link>
      <Link to="/signup" className={shared.filled} onClick={onFollow}>
        Get Started
      </Link>
    </span>
  </>
)
