/*
 * Supplies the Simplified Chinese guide to putting a site on the customer's own domain. It follows
 * one sequence: generate the DNS records, add them at the registrar, verify, wait for the SSL
 * certificate, then redirect the root domain if wanted. Status and button labels come first,
 * followed by the general steps, registrar-specific steps, troubleshooting and a summary. One rule
 * runs through all of it: the www host is the live site, and the root domain serves for ownership
 * checks and redirection.
 */
import type { Translation } from '../../section'
import type { domainHelpTexts } from '../en/management.domainHelp'

export default {
  title: '自定义域名指南',
  subtitle: '按以下步骤，将您的网站或预约页面连接到自己的域名。',
  status: {
    none: '未连接',
    pending: '等待 DNS',
    verifiedDns: 'DNS 已验证',
    provisioning: '正在签发 SSL',
    verified: '已生效',
    sslFailed: 'SSL 签发失败',
  },
  ssl: { pending: '等待 SSL', active: 'SSL 已生效', error: 'SSL 错误' },
  chips: {
    registrarDetected: '检测到的注册商：{{registrar}}',
    exampleDomain: '示例：{{host}}',
    retry: '{{time}}后可重新验证',
  },
  labels: {
    quickActions: '快捷操作',
    registrarPlaybooks: '注册商操作指南',
    registrarPlaybooksSubtitle: '以下指南适用于客户最常用的注册商。',
  },
  buttons: {
    generateDns: '生成 DNS 说明',
    verify: '立即验证',
    startConnect: '自动连接',
    refreshStatus: '刷新状态',
    openDocs: '打开文档',
    contactSupport: '联系 Korvanta 客服',
    close: '关闭指南',
  },
  quickSummary: {
    title: '要点速览',
    items: [
      '您的网站使用带 www 的域名。',
      '添加我们显示的 DNS 记录：通常是一条 TXT 记录和一条 www 的 CNAME 记录。',
      'SSL 证书会自动签发。',
      '根域名稍后应重定向到 www，但可以先用 www 上线。',
    ],
  },
  dnsInstructions: {
    title: '“DNS 说明已生成”是什么意思',
    items: [
      '您的记录已在“DNS 说明”框中，可直接复制。',
      '带 www 的域名是正式网站，根域名仅用于所有权验证和重定向。',
      '添加 TXT 记录：主机记录须与显示的完全一致，通常为 <code>_korvanta</code> 或 <code>_korvanta.www</code>，值为验证令牌。',
      '为 <code>www</code> 添加 CNAME 记录，指向显示的目标。',
      '等待 5–30 分钟后点击“验证 DNS”，SSL 随后会自动签发。',
    ],
  },
  dnsEntryClarification: {
    title: '高级 / 故障排查',
    items: [
      '主机记录不要填完整域名：<code>_korvanta.www.example.com</code> 应填为 <code>_korvanta.www</code>。',
      'www 请使用 CNAME，不要使用 A 记录或 IP 地址。',
      '多数注册商会自动在主机记录后补上您的域名，有些会隐藏这一部分。',
      '检查 TXT 记录：<code>nslookup -type=txt _korvanta.www.example.com</code>',
      '检查 CNAME：<code>nslookup -type=cname www.example.com</code>',
    ],
  },
  timing: {
    title: 'DNS 多久生效？',
    items: [
      '更改通常在 5–15 分钟内生效，部分注册商最长需要 1 小时。',
      '我们每隔几分钟会重新检查，点击“刷新状态”可立即检查。',
    ],
  },
  security: {
    title: '安全与 SSL',
    items: ['验证后会自动签发证书，需要 5–30 分钟。', '在此期间浏览器出现警告属正常现象。'],
  },
  baseSections: [
    {
      title: '开始之前',
      bullets: ['您需要经理权限。', '带 www 的域名将成为正式网站域名和首选域名。', '请准备好 DNS 服务商的登录信息。'],
    },
    {
      title: '购买或选择域名',
      bullets: [
        '如果还没有域名，可在 GoDaddy、Namecheap、Cloudflare 或其他注册商购买。',
        '选择清晰且不含他人商标的品牌名称，尽量使用 .com。',
        '记下带 www 和不带 www 的两种形式，后者稍后需要设置转发。',
      ],
    },
    {
      title: '⚠️ GoDaddy 域名须知',
      bullets: ['购买时请勿选择 AIRO / 免费网站选项。', '如已选择，请联系 GoDaddy 解除绑定。'],
    },
    {
      title: '生成 DNS 说明',
      bullets: [
        '输入域名并点击“生成 DNS 说明”。',
        '随即显示要添加的记录：通常是一条 TXT 记录和一条 www CNAME，部分服务商需要更多 TXT 记录。',
        '保持页面打开，以便复制每条主机记录和值。',
      ],
    },
    {
      title: '在注册商处添加 DNS 记录',
      bullets: [
        '添加显示的全部记录，包括额外的 TXT 记录。',
        '保存后等待几分钟。',
        '除非客服要求，请勿为 www 使用 A 记录或 IP 地址。',
      ],
      tip: '说明生成后，验证记录即已就绪：添加、保存，再点击“验证 DNS”。',
    },
    {
      title: '“网站与域名”中会显示什么',
      bullets: [
        '显示“已连接”“即将完成”或“需要处理”的横幅，以及域名概览。',
        '设置进度：保存域名、DNS 记录、Cloudflare 主机名、SSL、网站初始化、边缘路由和根域名重定向。',
        'DNS 说明、正式网站、根域名重定向和诊断等部分。',
      ],
    },
    { title: 'DNS 详情（可选）', bullets: ['请参阅上方的“高级 / 故障排查”。'] },
    {
      title: '正式网站域名与根域名',
      bullets: [
        '带 www 的域名是您的正式网站，验证后即成为首选域名，即使您输入的域名不带 www。',
        '根域名仅用于所有权验证，暂时返回 NXDOMAIN 属正常现象。',
        '上线后，建议通过 HTTPS 将根域名转发到带 www 的域名。此项不影响上线。',
      ],
    },
    {
      title: '验证并上线',
      bullets: [
        '点击“验证 DNS”。成功后，带 www 的域名会保存为正式网站域名，并标记为已验证。',
        'SSL 会自动开始签发。',
        'SSL 生效后，请将链接和邮件改用新域名。',
      ],
    },
    {
      title: '验证之后',
      bullets: ['SSL 会在 5–30 分钟内生效。', '期间的临时安全警告会自行消失。', '无需再更改 DNS。'],
    },
    {
      title: '上线后检查清单',
      bullets: [
        '在无痕窗口中打开您的域名。',
        '检查付款、邮件模板和二维码中的链接。',
        '开启邮件通知，让经理获知 SSL 和 DNS 的变化。',
      ],
    },
    {
      title: '边缘路由（Cloudflare 建议项）',
      bullets: [
        '正式网站域名可能需要手动添加 Worker 路由，通常是从 <code>www.example.com/*</code> 到 <code>korvanta-edge-router</code>。',
        '其状态会显示为“已检测到”“未检测到”“无法检查”或“需要手动操作”。',
      ],
    },
  ],
  connectSteps: [
    {
      title: 'GoDaddy Domain Connect',
      bullets: [
        '检测到 GoDaddy 时，请先使用自动连接按钮。',
        '在 GoDaddy 授权页面确认，允许 Korvanta 添加 TXT 和 CNAME 记录。',
        '返回此处，我们会检查 DNS、验证域名并开始签发 SSL。',
      ],
    },
    {
      title: 'GoDaddy 手动设置',
      bullets: [
        '打开域名的 DNS 区域页面。',
        '添加值为令牌的 TXT 记录 <code>_korvanta</code>，以及指向所示目标的 CNAME 记录 <code>www</code>。',
        '几分钟后再次验证。如果记录无法解析，请关闭代理或 CDN。',
      ],
    },
    {
      title: 'Namecheap 手动设置',
      bullets: [
        '打开域名的 Advanced DNS 页面。',
        '添加 TXT 记录：主机记录为 <code>_korvanta</code>，值为令牌，TTL 设为 1 分钟或 Automatic。',
        '为 <code>www</code> 添加 CNAME 记录，指向显示的目标。',
      ],
    },
    {
      title: 'Cloudflare 注册商或代理',
      bullets: [
        '在 DNS 记录页面添加这些记录。',
        '使用 Cloudflare for SaaS 时，请保持 CNAME 的代理开启；否则在验证完成前设为“仅 DNS”。',
      ],
    },
  ],
  troubleshooting: {
    title: '常见错误',
    labels: { issue: '问题', likelyCause: '可能原因', fix: '解决方法' },
    rows: [
      { issue: '未找到 TXT', cause: '主机记录拼写有误。', fix: '使用与显示完全一致的主机记录。' },
      { issue: 'www 无法打开', cause: 'CNAME 目标有误。', fix: '指向显示的目标。' },
      { issue: '等待 SSL', cause: '证书仍在签发中。', fix: '最多等待 30 分钟。' },
      { issue: '根域名无法打开', cause: '根域名为可选项。', fix: '使用带 www 的域名。' },
      { issue: 'GoDaddy 问题', cause: '域名绑定了 AIRO 网站选项。', fix: '联系 GoDaddy 解除绑定。' },
    ],
  },
  advanced: {
    title: '高级诊断 / 客服',
    items: [
      '如果注册商支持，可以自动设置。',
      '使用 CDN 代理时，记录可能要关闭代理后才可见。',
      '根域名转发需在注册商处设置。',
      '高级诊断会显示每项检查。客服人员可能会查询您的记录并访问正式网站域名。',
    ],
  },
  ownership: {
    title: '所有权与安全',
    items: ['域名始终归您所有，保留在您的注册商处。', 'Korvanta 不会转移域名，也不会为其收费或续费。'],
  },
  supportSections: [
    {
      title: '需要更多帮助？',
      bullets: ['客服人员可指导您设置 DNS，或与您一起完成自动连接。', '请提供截图或完整的错误信息。'],
    },
  ],
  summary: {
    title: '总结',
    items: [
      '使用带 www 的域名。',
      '添加显示的记录。',
      'SSL 自动签发。',
      '建议设置根域名重定向。',
      '边缘路由可能需要手动添加 Worker 路由。',
      '您的域名绝不会归 Korvanta 所有。',
    ],
  },
} satisfies Translation<typeof domainHelpTexts>
