/*
 * Carries the Chinese wording for a website's SEO settings: search and sharing texts, icons and
 * images, preferred address, search engine verification, structured data and a help guide. The
 * groups follow the parts of the form, while help.sections retells the same rules at greater
 * length. Several facts therefore appear more than once, such as settings being saved as a draft
 * until the site is published, the 1200×630 sharing image and the custom domain applying only
 * after verification. A change to one of these rules has to be carried through the short hints,
 * the social notes and the help points together.
 */
import type { Translation } from '../../section'
import type { seoCardTexts } from '../en/management.website.seo'

/**
 * The fields slot in homePage.note takes words like those in homePage.fields, so a home page with
 * its own title reads 首页单独设置了标题. Under images, misfit is for a picture that loaded with an
 * unsuitable size, whereas broken says the size was not checked because loading failed; swapping
 * them would mislead. Keyword and social link hints ask for English commas, and the sample
 * keywords use them, so do not turn those into Chinese commas. The holdsMore text warns that
 * saving from the fields drops JSON content outside them. Keep host, domain and address slots
 * unchanged.
 */
export default {
  settings: 'SEO 设置',
  draft: 'SEO 设置已保存为草稿。发布网站后，访客才会看到更改。',
  toPublish: '前往发布',
  homePage: {
    note: '首页单独设置了{{fields}}，首页会显示那些内容，而不是这里的设置。如需修改，请在“页面”中编辑。',
    fields: { title: '标题', description: '描述', keywords: '关键词', image: '图片' },
  },
  search: {
    hint: '这些内容决定您的网站在 Google 搜索结果中的样子。',
    example: '例如：“多伦多获奖纹身师 | 几分钟即可预约”',
    title: '搜索结果中最醒目的标题。',
    description: '搜索结果中标题下方的简短介绍。',
    keywords: '描述您服务的关键词，可不填。',
    tip: '提示：写 4–6 个短语即可，例如“细线纹身, 半永久纹绣, 多伦多工作室”。',
  },
  social: {
    hint: '决定链接分享到 WhatsApp、Facebook、Slack 和短信时的样子。',
    example: '建议使用 1200×630 的图片，标题可写成“Korvanta 纹身工作室”。',
    title: '分享预览中的标题。',
    description: '分享预览中的简短介绍。',
    image: '分享预览的主图（建议 1200×630）。',
    business: '您的商家名称',
    domain: '预览域名：{{domain}}',
    canonical: '首选网址：{{address}}',
    ownDomain: '自定义域名',
    slug: '{{host}} 默认网址',
    notes: [
      'WhatsApp 等应用读取链接时不会运行网页脚本，所以 Korvanta 会直接提供做好的预览内容。',
      '分享标题、描述和图片决定链接在聊天和社交媒体中的样子。',
      '没有设置分享图片时，会自动使用首页的首屏图片。',
      '自定义域名通过验证后，首选网址才会改用该域名。',
      '请将根域名重定向到带 www 的网址，让各处的预览保持一致。',
    ],
  },
  favicon: {
    useLogo: '开启后，浏览器标签页会显示页眉 Logo。',
    hint: '显示在浏览器标签页上的小图标（32×32 或 48×48）。',
    usesLogo: '正在使用 Logo',
  },
  images: {
    sharing: {
      alt: '分享图片预览',
      empty: '使用首屏图片',
      misfit: '建议尺寸为 1200×630（1.91:1）。当前图片可能会被裁切。',
      broken: '无法加载分享图片，因此没有检查尺寸。',
    },
    favicon: {
      alt: '网站图标预览',
      empty: '—',
      misfit: '网站图标建议为 32×32 或 48×48（最大 64×64）。',
      broken: '无法加载网站图标，因此没有检查尺寸。',
    },
    noAddress: '文件已上传，但没有收到图片网址，请重新上传。',
  },
  advanced: {
    hint: '为搜索引擎设置首选网址和结构化数据。',
    badge: '搜索展示',
    example: '让搜索引擎收录您的自定义域名，还可以加入 JSON-LD 格式的商家信息。',
    canonical: '同一页面有多个网址时，告诉搜索引擎以哪个为准。',
    slug: '以 {{host}} 上的默认网址为准。',
    custom: '以已验证的自定义域名为准。',
    customHost: '填写已验证的域名，作为首选网址。',
    url: '搜索引擎会以此网址为准。',
  },
  crawlers: {
    title: '站点地图与 robots',
    hint: '这些文件帮助搜索引擎找到您已发布的页面。',
    note: '搜索引擎通过这些文件找到您已发布的页面。',
  },
  searchConsole: {
    hint: '在 Google Search Console 中验证域名，Google 才会信任您的站点地图和首选网址。',
    meta: {
      label: '验证代码（HTML 标记）',
      hint: '在 Google Search Console 中选择“验证”→“HTML 标记”，只复制其中的代码。',
      helperText: '粘贴代码，点击“保存”，发布网站，再回到 Google 完成验证。',
    },
    metaPreview: { label: 'HTML 标记预览', empty: '粘贴代码后，这里会生成 HTML 标记。' },
    dns: {
      label: 'DNS TXT 验证代码（可选）',
      hint: '在 Google Search Console 中选择 DNS 方式，只复制 TXT 代码。',
      helperText: '在域名注册商处添加 TXT 记录，再到 Google 完成验证。',
    },
    dnsPreview: { label: 'TXT 记录预览', empty: '粘贴 DNS 代码后，这里会生成 TXT 记录。' },
  },
  structuredData: {
    include: '添加结构化数据（schema.org）',
    includeHint: '让 Google 搜索结果显示更多商家信息。',
    raw: '高级（直接编辑 JSON）',
    rawHint: '只有在您已经有 JSON-LD 代码时才需要开启。',
    holdsMore: 'JSON 中有些内容不在这些字段里。现在保存只会保留这些字段。',
    paste: '如需完全自行设置，请粘贴完整的 JSON-LD 代码。',
    helperText: '如需完全自行设置，请粘贴有效的 JSON-LD。',
  },
  business: {
    fields: {
      name: { label: '商家名称', hint: '客户熟悉的名称。' },
      url: { label: '网站网址', hint: '您网站的主要网址。', helperText: '请填写首页网址。' },
      logo: { label: 'Logo 网址', hint: '方形 Logo 在搜索结果中效果最好。', helperText: '可选，建议使用方形 Logo。' },
      phone: { label: '电话', hint: '供客户拨打的电话。' },
      email: { label: '邮箱', hint: '公开的联系邮箱。' },
      type: {
        label: '商家类型',
        hint: '请使用 schema.org 中的类型（LocalBusiness、BeautySalon、Spa）。',
        helperText: '例如：LocalBusiness、BeautySalon、Spa、MedicalBusiness。',
      },
      priceRange: { label: '价位', hint: '可选，用 $$ 或 $$$ 表示。', helperText: '例如：$$ 或 $$$。' },
      sameAs: {
        label: '社交媒体链接',
        hint: '您的公开主页，以英文逗号分隔。',
        helperText: '以英文逗号分隔（Instagram、Facebook、LinkedIn 等）。',
      },
      streetAddress: { label: '街道地址', hint: '街道和门牌号。' },
      city: { label: '城市', hint: '所在城市或地区。' },
      region: { label: '省/州', hint: '省、州或地区。' },
      postalCode: { label: '邮政编码', hint: '所在地的邮政编码。' },
      country: { label: '国家', hint: '国家名称（例如加拿大）。' },
    },
    uploadLogo: '上传 Logo',
    logoUploaded: 'Logo 已上传',
    logoFailed: 'Logo 上传失败',
    address: '添加商家地址',
    addressHint: '在搜索结果中显示您的地址。',
    note: '我们会根据这些内容自动生成 JSON-LD。',
  },
  help: {
    title: 'SEO 与元数据帮助',
    subtitle: '简单说明每个字段的用途，以及预览从何而来。',
    sections: [
      {
        title: '草稿与发布',
        points: [
          'SEO 设置会保存为草稿。发布网站后，访客才会看到更改。',
          '如果预览中仍是旧内容，请先发布网站，再刷新预览。',
        ],
      },
      {
        title: '搜索结果展示',
        points: [
          'Google 最常显示的就是 SEO 标题和 SEO 描述。',
          '标题尽量不超过 60 个字符，描述尽量不超过 155 个字符。',
          '用客户搜索时会用的词，写得简单明白。',
        ],
      },
      {
        title: 'SEO 关键词',
        points: ['关键词可以不填。写 4–6 个描述服务的短语即可。', '短语之间用英文逗号分隔。'],
      },
      {
        title: '社交分享',
        points: [
          '分享设置决定链接在 WhatsApp、Facebook、Slack 和短信中的样子。',
          '写一个清楚的标题和一段简短的描述，可以与 SEO 标题不同。',
          '请使用 1200×630 的图片（PNG 或 JPG）。未设置时使用首页的首屏图片。',
        ],
      },
      {
        title: '预览域名与首选网址',
        points: ['自定义域名通过验证后，预览才会使用该域名。', '在此之前，预览使用您在 {{host}} 上的默认网址。'],
      },
      {
        title: '网站图标',
        points: [
          '网站图标是浏览器标签页上的小图标。',
          '如果没有上传，会使用页眉 Logo。',
          '建议使用 32×32 或 48×48 的 PNG（最大 64×64）。',
        ],
      },
      {
        title: '测试预览按钮',
        points: [
          '点击“测试…”按钮，可以查看社交应用实际读取到的预览。',
          '如果分享时仍显示旧内容，请先发布网站，稍后再试。有些应用会暂时保留旧预览。',
        ],
      },
      {
        title: '站点地图与 robots',
        points: [
          '站点地图位于 /sitemap.xml，搜索引擎规则位于 /robots.txt。',
          '自定义域名通过验证后，这些文件会使用该域名，不再使用 {{host}}。',
          '点击此处的链接，可以查看搜索引擎看到的内容。',
        ],
      },
      {
        title: 'Google Search Console',
        points: [
          '打开 Google Search Console，添加您的域名或网址。',
          '选择“HTML 标记”方式，只复制其中的代码，不要复制整个标记。',
          '将代码粘贴到此处，点击“保存”，发布网站，再到 Google 完成验证。',
          '如果想用 DNS 方式，请粘贴 DNS 代码，并在域名注册商处添加为 TXT 记录。',
          '验证后提交站点地图，页面会更快被收录。',
        ],
      },
    ],
  },
} satisfies Translation<typeof seoCardTexts>
