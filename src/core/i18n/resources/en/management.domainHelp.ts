/*
 * Supplies the whole text of a guide that takes a customer from choosing a domain to a live www
 * host with SSL. Short labels for states, chips and buttons come first, and the guide's prose
 * follows as data. Boxes such as `quickSummary` and `timing` pair a title with `items`, whereas
 * `baseSections`, `connectSteps` and `supportSections` are lists of a title with `bullets`. The
 * order within those lists is part of the meaning, because the steps build on one another: the DNS
 * records must exist before verification, and SSL follows it.
 */
import { section } from '../../section'

export const domainHelpTexts = section('management.domainHelp', {
  title: 'Custom Domain Guide',
  subtitle: 'Follow these steps to connect your marketing site or booking experience to your own domain.',
  status: {
    none: 'Not connected',
    pending: 'Pending DNS',
    verifiedDns: 'DNS verified',
    provisioning: 'SSL provisioning',
    verified: 'Live',
    sslFailed: 'SSL failed',
  },
  ssl: { pending: 'SSL pending', active: 'SSL active', error: 'SSL error' },
  chips: {
    registrarDetected: 'Detected registrar: {{registrar}}',
    exampleDomain: 'Example: {{host}}',
    retry: 'Retry verify in {{time}}',
  },
  labels: {
    quickActions: 'Quick actions',
    registrarPlaybooks: 'Registrar playbooks',
    registrarPlaybooksSubtitle: 'Use these guides for the registrars our customers rely on the most.',
  },
  buttons: {
    generateDns: 'Generate DNS',
    verify: 'Verify now',
    startConnect: 'Start Domain Connect',
    refreshStatus: 'Refresh status',
    openDocs: 'Open documentation',
    contactSupport: 'Contact Korvanta support',
    close: 'Close guide',
  },
  quickSummary: {
    title: 'Quick summary',
    items: [
      'Your website lives on the www host of your domain.',
      'Add the DNS records that we show: usually one TXT record and one CNAME for www.',
      'The SSL certificate is issued automatically.',
      'The root domain should later redirect to www, but you can launch on www first.',
    ],
  },
  dnsInstructions: {
    title: 'What “DNS instructions generated” means',
    items: [
      'Your records are ready to copy in the DNS Instructions box.',
      'The www host is the live site. The root domain serves only the ownership check and the redirect.',
      'Add the TXT record with the host exactly as shown, usually <code>_korvanta</code> or <code>_korvanta.www</code>, and the verification token as its value.',
      'Add the CNAME record for <code>www</code> with the target shown.',
      'Wait 5-30 minutes, then click Verify DNS. SSL follows automatically.',
    ],
  },
  dnsEntryClarification: {
    title: 'Advanced / Troubleshooting',
    items: [
      'Enter the host, not the full domain: <code>_korvanta.www.example.com</code> is entered as <code>_korvanta.www</code>.',
      'Use a CNAME for www, not an A record or an IP address.',
      'Most registrars append your domain to the host themselves, and some hide that part.',
      'To check the TXT record: <code>nslookup -type=txt _korvanta.www.example.com</code>',
      'To check the CNAME: <code>nslookup -type=cname www.example.com</code>',
    ],
  },
  timing: {
    title: 'How long does DNS take?',
    items: [
      'Changes usually show within 5-15 minutes, at some registrars within 1 hour.',
      'We check again every few minutes. Refresh status asks at once.',
    ],
  },
  security: {
    title: 'Security & SSL',
    items: [
      'A certificate is issued automatically after verification, which takes 5-30 minutes.',
      'A browser warning during that time is normal.',
    ],
  },
  baseSections: [
    {
      title: 'Before you start',
      bullets: [
        'You need manager permissions.',
        'The www form of your domain becomes the live and canonical host.',
        'Have the login of your DNS provider ready.',
      ],
    },
    {
      title: 'Purchase or choose a domain',
      bullets: [
        'If you need one, buy it now at GoDaddy, Namecheap, Cloudflare or any other registrar.',
        'Choose a clear brand name without trademarks, and .com where possible.',
        'Note both the www and the bare form: you will forward the bare one later.',
      ],
    },
    {
      title: '⚠️ Important for GoDaddy domains',
      bullets: [
        'When you buy, do not select the AIRO / free website option.',
        'If it was selected, ask GoDaddy to detach the domain from it.',
      ],
    },
    {
      title: 'Generate DNS instructions',
      bullets: [
        'Enter your domain and click Generate DNS Instructions.',
        'The records to add appear: usually one TXT record and one www CNAME, with some providers more TXT records.',
        'Keep them open, so that you can copy each host and value.',
      ],
    },
    {
      title: 'Add DNS records at your registrar',
      bullets: [
        'Add every record shown, extra TXT records included.',
        'Save, and allow a few minutes.',
        'Use no A records or IP addresses for www unless support asks you to.',
      ],
      tip: 'Once the instructions are generated, your verification records are ready: add them, save, and click Verify DNS.',
    },
    {
      title: 'What you will see in Website & Domain',
      bullets: [
        'A banner that says Connected, Almost done or Needs attention, and an overview of your domain.',
        'The progress: domain saved, DNS records, Cloudflare hostname, SSL, website bootstrap, edge routing and root redirect.',
        'Sections for the DNS instructions, the live website, the root redirect and the diagnostics.',
      ],
    },
    { title: 'DNS details (optional)', bullets: ['See the “Advanced / Troubleshooting” box above.'] },
    {
      title: 'Live host and root domain',
      bullets: [
        'The www host is your live site and becomes the canonical host after verification, even if you typed the bare domain.',
        'The root domain serves only the ownership check. A temporary NXDOMAIN answer for it is normal.',
        'After launch, we recommend forwarding the root domain to the www host over HTTPS. It never blocks the launch.',
      ],
    },
    {
      title: 'Verify and go live',
      bullets: [
        'Click Verify DNS. On success the www host is stored as your live host and the domain is marked verified.',
        'SSL provisioning starts by itself, at the web server or at the CDN.',
        'Once SSL is active, move your links and emails to the new domain.',
      ],
    },
    {
      title: 'What to expect after verification',
      bullets: [
        'SSL becomes active within 5-30 minutes.',
        'A temporary security warning in the meantime clears by itself.',
        'No further DNS changes are needed.',
      ],
    },
    {
      title: 'Post-launch checklist',
      bullets: [
        'Open your domain in a private window.',
        'Review the links in your payments, email templates and QR codes.',
        'Turn on the email switch, so that managers hear of SSL and DNS changes.',
      ],
    },
    {
      title: 'Edge routing (Cloudflare advisory)',
      bullets: [
        'The live host may need a Worker route that is added by hand, usually <code>www.example.com/*</code> to <code>korvanta-edge-router</code>.',
        'We report it as Detected, Not detected, Could not check or Manual step required.',
      ],
    },
  ],
  connectSteps: [
    {
      title: 'GoDaddy Domain Connect',
      bullets: [
        'When we detect GoDaddy, start with the automatic connect button.',
        'Approve the GoDaddy prompt, which lets Korvanta add the TXT and CNAME records.',
        'Come back here while we check DNS, verify the domain and start SSL.',
      ],
    },
    {
      title: 'GoDaddy manual fallback',
      bullets: [
        'Open the DNS zone page of your domain.',
        'Add the TXT record <code>_korvanta</code> with the token, and the CNAME <code>www</code> with the target shown.',
        'Verify again after a few minutes. If the records do not resolve, switch off any proxy or CDN.',
      ],
    },
    {
      title: 'Namecheap manual steps',
      bullets: [
        'Open the Advanced DNS page of your domain.',
        'Add a TXT record with the host <code>_korvanta</code> and the token, with a TTL of 1 minute or Automatic.',
        'Add a CNAME record for <code>www</code> with the target shown.',
      ],
    },
    {
      title: 'Cloudflare registrar or proxy',
      bullets: [
        'Add the records on the DNS records page.',
        'With Cloudflare for SaaS, keep the CNAME proxied. Otherwise set it to DNS only until verification finishes.',
      ],
    },
  ],
  troubleshooting: {
    title: 'Common mistakes',
    labels: { issue: 'Issue', likelyCause: 'Likely cause', fix: 'Fix' },
    rows: [
      { issue: 'TXT not found', cause: 'The host is misspelled.', fix: 'Use the exact host shown.' },
      { issue: 'www doesn’t load', cause: 'The CNAME has the wrong target.', fix: 'Point it to the target shown.' },
      { issue: 'SSL pending', cause: 'The certificate is still being issued.', fix: 'Wait up to 30 minutes.' },
      { issue: 'Root domain doesn’t load', cause: 'The root domain is optional.', fix: 'Use the www host.' },
      {
        issue: 'GoDaddy issues',
        cause: 'The AIRO website option is attached to the domain.',
        fix: 'Ask GoDaddy to detach it.',
      },
    ],
  },
  advanced: {
    title: 'Advanced diagnostics / support',
    items: [
      'Automatic setup is offered when your registrar supports it.',
      'Behind a CDN proxy, the records may be hidden until the proxy is off.',
      'Forwarding the root domain is set up at your registrar.',
      'Advanced diagnostics shows every check. Support may look up your records and probe your live host.',
    ],
  },
  ownership: {
    title: 'Ownership and safety',
    items: ['Your domain stays yours, at your registrar.', 'Korvanta never transfers, bills or renews domains.'],
  },
  supportSections: [
    {
      title: 'Need more help?',
      bullets: [
        'Support can walk you through DNS or complete Domain Connect with you.',
        'Share screenshots or the exact error.',
      ],
    },
  ],
  summary: {
    title: 'In summary',
    items: [
      'Use the www host.',
      'Add the records shown.',
      'SSL is automatic.',
      'A root redirect is recommended.',
      'Edge routing may need a Worker route that is added by hand.',
      'Korvanta never owns your domain.',
    ],
  },
})
