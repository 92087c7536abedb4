/*
 * Supplies the Simplified Chinese text of the documentation page: quick links, getting started,
 * feature guides, integration status, FAQ, changelog and two long accounting guides. The quick
 * links promise one section of the page per card, so cards and sections have to change together.
 * Both accounting guides take the reader along the same path: connect, pick a preset, map
 * accounts, preview a journal entry, export, then compare the result. Many steps quote on-screen
 * labels, which ties this text to the wording of the product's own screens.
 */
import type { Translation } from '../../section'
import type { docsPageTexts } from '../en/landing.docsPage'

/**
 * Step numbers are typed into the accounting headings and totalled in quickLinkDescription: ten
 * for QuickBooks, nine for Xero, with the unnumbered preparation section left out. Adding a step
 * means renumbering the later headings and changing that total. Xero has one fewer because its
 * export lock sits inside the defaults step. The lock date is the day after the last closed
 * period: if the books closed on the 31st, enter the 1st, which blocks exports through the 31st.
 * The Zapier question appears in both faq.items and faq.schema with the same answer; edit both.
 * Keep the supportLink and supportEmail tags paired.
 */
export default {
  meta: {
    title: 'Korvanta 文档 | 指南与集成',
    description: '逐步设置 Korvanta：预约、排班、薪资、网站，以及 QuickBooks、Xero 和 Zapier 集成。',
    og: { title: 'Korvanta 文档', description: 'Korvanta 设置与使用指南。' },
  },
  hero: {
    eyebrow: '文档',
    title: ['设置 Korvanta，', '一步一步来。'],
    subtitle: '简明指南，涵盖第一周、各项功能和会计系统。',
    primaryCta: { label: '查找指南' },
    secondaryCta: { label: 'API 路线图' },
    badge: { overline: '指南', title: '从第一项服务到第一次计薪' },
    mediaAlt: '从预约到回访的步骤',
  },
  quickLinks: {
    eyebrow: '快速链接',
    title: '直达所需内容',
    subtitle: '每张卡片对应本页的一个章节。',
    ctaLabel: '打开章节',
    items: {
      gettingStarted: { label: '快速入门', description: '您的公司、团队和第一个预约。' },
      userGuides: { label: '用户指南', description: '各项功能的日常操作。' },
      apiReference: { label: 'API 参考', description: '公开 API 和单点登录的规划。' },
      integrations: { label: '集成', description: '现已支持和即将推出的连接。' },
      faq: { label: '常见问题', description: '常见疑问的简要解答。' },
      changelog: { label: '更新日志', description: '各版本的新内容。' },
    },
  },
  search: { title: '搜索文档', placeholder: '搜索指南和主题', commonTopicsLabel: '常见主题：' },
  gettingStarted: {
    title: '快速入门',
    cards: [
      {
        title: '设置公司',
        items: [
          '创建账号并确认登录验证码。',
          '填写公司资料。',
          '为每家门店或团队添加部门。',
          '在 Stripe 中心连接 Stripe 以接受刷卡付款。',
        ],
      },
      {
        title: '添加团队',
        items: ['添加员工并设置部门和时薪。', '指定谁可管理班次、入职和薪资。', '请所有人设置可预约时间。'],
      },
      {
        title: '接受第一个预约',
        items: [
          '创建服务并设置时长和价格。',
          '分配给服务人员。',
          '在“员工可预约时间”中开放客户可预约的时段。',
          '发布网站。',
          '以客户身份打开并预约。',
        ],
      },
    ],
  },
  productGuides: {
    title: '用户指南',
    cards: [
      {
        title: '建站工具',
        highlights: [
          '从模板或空白页开始。',
          '添加版块并在属性面板中编辑。',
          '为搜索引擎设置各页标题和描述。',
          '发布前，修改均为草稿。',
          '网站地址见网站管理中的“公开网址”。',
        ],
      },
      {
        title: '预约与结账',
        highlights: [
          '提供一对一或团体服务。',
          '添加套餐、附加项目和优惠券。',
          '选择客户是否在线付款。',
          '设置取消政策。',
          '在“预约管理”中收款和退款。',
        ],
      },
      {
        title: '排班',
        highlights: [
          '在日历上或用模板排班。',
          '为班次设置固定、弹性或错峰休息。',
          '先审核排班建议再应用。',
          '审批员工商定的换班。',
        ],
      },
      {
        title: '工时与休假',
        highlights: [
          '员工在“我的工时”中打卡。',
          '批准、更正或拒绝工时记录。',
          '定义休假类型及累积方式。',
          '参照余额审批申请。',
        ],
      },
      {
        title: '薪资',
        highlights: [
          '选择员工和计薪周期。',
          '添加小费、提成和津贴。',
          '查看预览后确认。',
          '根据已确认薪资生成 T4、W-2 和 ROE 表格。',
        ],
      },
      {
        title: '营销活动与分析',
        highlights: [
          '选择客户召回、周年感谢等活动。',
          '预览收件人。',
          '先模拟发送。',
          '发送给所选或全部客户。',
          '在客户分析中跟踪客群和流失风险。',
        ],
      },
    ],
  },
  apiReference: {
    title: 'API 参考',
    tableHeaders: { category: '类别', method: '方法', path: '路径', summary: '摘要' },
    tip: '请像保管密码一样保管 API 密钥，不用的及时撤销。',
    comingSoon: '公开 API 和单点登录文档将在临近上线时发布。',
  },
  integrations: {
    title: '集成',
    description:
      'Zapier、QuickBooks 和 Xero 将预约、班次、打卡事件、薪资和收入传到其他工具。Stripe 在设置中连接，自定义域名在网站管理中连接。',
    statusLabels: { available: '可用', beta: '测试版', comingSoon: '即将推出' },
    items: {
      zapier: { name: 'Zapier', details: '将新预约、薪资确认等事件发送到 Zap，并由其创建预约和附加文件。' },
      accounting: { name: 'QuickBooks Online 和 Xero', details: '将薪资和收入以借贷平衡的凭证记入所选科目。' },
      calendar: { name: 'Google 日历', details: '员工在工作区连接自己的日历。' },
      api: { name: '公开 API', details: '暂未推出，目前可用 Zapier 实现自动化。' },
      singleSignOn: { name: '单点登录', details: '暂未推出。员工使用密码和一次性验证码登录。' },
      regions: { name: '更多地区的薪资', details: '暂未推出。已批准工时可导出给其他薪资服务商。' },
    },
  },
  faq: {
    title: '常见问题',
    items: [
      {
        question: '可以使用自定义域名吗？',
        answer: '可以。自动或手动添加 TXT 和 CNAME 记录各一条，验证后即签发证书。',
      },
      {
        question: 'Korvanta 可在哪些地区确认薪资？',
        answer: '加拿大（魁北克除外）及美国不征工资所得税的州，详见上方的薪资覆盖范围。',
      },
      { question: '必须在线收款吗？', answer: '不必。客户可先预约，您到店收款或发送付款链接。' },
      { question: '连接 QuickBooks 或 Xero 需要 Zapier 吗？', answer: '不需要，两种会计导出均已内置。' },
    ],
    schema: [
      {
        question: 'Korvanta 文档包含什么？',
        answer: '快速入门、各功能指南、薪资覆盖范围，以及连接 QuickBooks Online 或 Xero。',
      },
      { question: '连接 QuickBooks 或 Xero 需要 Zapier 吗？', answer: '不需要，两种会计导出均已内置。' },
      { question: 'Korvanta 有公开 API 吗？', answer: '暂时没有。自动化通过 Zapier 密钥和事件回调实现。' },
    ],
  },
  changelog: {
    title: '更新日志',
    releases: {
      accounting: [
        'QuickBooks Online 和 Xero 的薪资与收入凭证。',
        '根据已确认薪资生成账单。',
        '招聘职位，上传简历经安全扫描。',
      ],
      websites: ['自定义域名及自动证书。', '建站工具还原点。', '可预览和模拟发送的邮件营销活动。'],
      foundation: ['在线预约与结账。', '班次、工时记录和休假。', '加拿大和美国薪资。'],
    },
  },
  accountingGuides: {
    title: '会计指南',
    subtitle: '账簿只需连接一次，首张凭证先核对再过账。',
    guides: {
      quickbooks: {
        eyebrow: 'QuickBooks Online',
        title: 'QuickBooks 接入指南',
        summary: '连接公司、映射科目，将薪资和收入过账。',
        quickLinkLabel: 'QuickBooks 接入指南',
        quickLinkDescription: '从连接到首张凭证，共十步。',
        sections: [
          {
            heading: '准备工作',
            items: [
              '您有权连接应用的 QuickBooks Online 公司。',
              '有权管理集成的 Korvanta 经理账号。',
              '一份已保存的薪资，用于试导出。',
            ],
          },
          {
            heading: '1. 连接',
            items: [
              '打开“设置 → 集成 → QuickBooks”，点击“连接 QuickBooks”。',
              '在 QuickBooks 中授权，标签页随即显示“已连接”和公司名称。',
            ],
          },
          { heading: '2. 选择预设', items: ['选择最接近您行业的预设。', '预设不更改数据，只建议各行适用的科目类型。'] },
          {
            heading: '3. 映射薪资科目',
            items: [
              '为工资、休假、小费和提成选择费用科目。',
              '为所得税，以及 CPP 和 EI 或 FICA 和 Medicare 选择负债科目。',
              '选择支付实发工资的银行账户。',
            ],
          },
          { heading: '4. 映射收入科目', items: ['为服务和商品选择收入科目。', '为已收销售税和应付小费选择负债科目。'] },
          { heading: '5. 设置默认项', items: ['选择导出未指定时使用的分类、地点、项目和客户。'] },
          { heading: '6. 映射部门', items: ['为各部门指定分类、地点或两者。', '清空两者即可移除映射。'] },
          {
            heading: '7. 保护已关账期间',
            items: ['将“锁定此日期前的导出”设为最近已关账期间的次日。', '仅在会计师要求时允许追溯导出。'],
          },
          {
            heading: '8. 检查与预览',
            items: ['“映射状态”会列出尚无科目的类别。', '选择“预览薪资凭证”并输入薪资编号，查看借贷。'],
          },
          { heading: '9. 导出', items: ['在薪资页同步已保存的薪资。', '在分析中导出收入。'] },
          {
            heading: '10. 核对结果',
            items: ['在 QuickBooks 中找到凭证并与预览比对。', '若未找到，请在设置的集成记录中查看原因。'],
          },
        ],
        ctaLabel: '打开 QuickBooks 设置',
      },
      xero: {
        eyebrow: 'Xero',
        title: 'Xero 接入指南',
        summary: '连接组织、映射科目和跟踪项，将薪资和收入过账。',
        quickLinkLabel: 'Xero 接入指南',
        quickLinkDescription: '从连接到首张凭证，共九步。',
        sections: [
          {
            heading: '准备工作',
            items: [
              '您有权连接应用的 Xero 组织。',
              '有权管理集成的 Korvanta 经理账号。',
              '如需按部门核算成本，需有 Xero 跟踪类别。',
            ],
          },
          {
            heading: '1. 连接',
            items: [
              '打开“设置 → 集成 → Xero”，点击“连接 Xero”。',
              '在 Xero 中授权，标签页随即显示“已连接”和组织名称。',
            ],
          },
          { heading: '2. 选择预设', items: ['选择最接近您行业的预设。', '预设不更改数据，只建议各行适用的科目类型。'] },
          {
            heading: '3. 映射薪资科目',
            items: ['为工资、休假、小费和提成选择费用科目。', '为各项代扣税和实发工资选择科目。'],
          },
          { heading: '4. 映射收入科目', items: ['为服务和商品选择收入科目。', '为已收销售税和应付小费选择负债科目。'] },
          { heading: '5. 映射部门', items: ['为各部门指定跟踪类别及其一个选项。'] },
          {
            heading: '6. 设置默认值',
            items: ['选择导出未指定时使用的跟踪项。', '设置“锁定此日期前的导出”，避免写入已关账期间。'],
          },
          {
            heading: '7. 检查与预览',
            items: ['“映射状态”会列出尚无科目的类别。', '选择“预览薪资凭证”并输入薪资编号，查看借贷。'],
          },
          { heading: '8. 导出', items: ['在已保存的薪资上选择“同步到 Xero”。', '在分析中导出收入。'] },
          {
            heading: '9. 核对结果',
            items: ['在 Xero 中找到凭证并与预览比对。', '若未找到，请在设置的集成记录中查看原因。'],
          },
        ],
        ctaLabel: '打开 Xero 设置',
      },
    },
  },
  footer: {
    helpText:
      '需要更多帮助？请访问<supportLink>帮助中心</supportLink>或发邮件至 <supportEmail>{{email}}</supportEmail>。',
    links: { status: '服务状态', privacy: '隐私', terms: '条款' },
  },
} satisfies Translation<typeof docsPageTexts>
