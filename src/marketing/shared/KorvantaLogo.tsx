/** The product's sign alone, beside a text that names the product. */
export const KorvantaSign = ({ size }: { size: number }) => <img src="/favicon.svg" alt="" width={size} height={size} />

/** The sign with the product's name, which takes the color of the text around it. */
export const KorvantaLogo = () => (
  <svg viewBox="0 -8 200 64" height="100%" role="img" aria-label="Korvanta">
    <image href="/favicon.svg" width="48" height="48" />
    <path
      fill="none"
      stroke="currentColor"
      strokeWidth="4.2"
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M60 14.1v19.8M73 14.1 60 27M65 22.5l8.6 11.4M80 27.5a6.4 6.4 0 1 0 12.8 0a6.4 6.4 0 1 0-12.8 0M100.5 21.1v12.8M100.5 27.5a6.4 6.4 0 0 1 6.4-6.4M112.1 21.1l5.6 12.8 5.6-12.8M128.9 27.5a6.4 6.4 0 1 0 12.8 0a6.4 6.4 0 1 0-12.8 0M141.7 21.1v12.8M149.9 21.1v12.8M149.9 27.5a6.4 6.4 0 0 1 12.8 0v6.4M172.5 15v13.5a5.4 5.4 0 0 0 5.4 5.4M168.9 21.1h8.6M183.9 27.5a6.4 6.4 0 1 0 12.8 0a6.4 6.4 0 1 0-12.8 0M196.7 21.1v12.8"
    />
  </svg>
)
