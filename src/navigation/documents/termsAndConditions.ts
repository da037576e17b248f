const paragraph = (text: string, align = 'justify') =>
  `<p dir="rtl" style="text-align: ${align}">${text}</p>`;

/** A numbered heading and the points under it. */
const section = (number: number, heading: string, points: string[]) =>
  `<ol start="${number}" dir="rtl"><li>${paragraph(`<strong>${heading}</strong>`)}</li></ol>` +
  `<ul dir="rtl">${points.map(point => `<li>${paragraph(point)}</li>`).join('')}</ul>`;

const ar = [
  paragraph('<strong><u>الشروط والأحكام</u></strong>', 'center'),
  paragraph(
    'باستخدامك تطبيق <strong>تافروسا</strong> أو التسجيل فيه فإنك تقر بأنك قرأت هذه الشروط والأحكام وفهمتها ووافقت عليها كاملة. إذا كنت لا توافق على أي منها، فيرجى عدم استخدام التطبيق.',
  ),
  paragraph(
    'يقصد بكلمة <strong>المستخدم</strong> أينما وردت في هذه الشروط كل شخص يقوم بتحميل التطبيق أو التسجيل فيه أو استخدام أي من خدماته.',
  ),
  paragraph(
    'يقصد بعبارة <strong>مالك التطبيق</strong> الشركة المالكة لأندية تافروسا والمشغلة لها، ومن ينوب عنها في إدارة التطبيق.',
  ),
  paragraph(
    'يحق لمالك التطبيق تعديل هذه الشروط والأحكام في أي وقت ودون إخطار مسبق، ويسري التعديل من وقت نشره في التطبيق. ويعد استمرارك في الاستخدام بعد النشر قبولًا للتعديل.',
  ),
  paragraph(
    'التطبيق وسيلة إلكترونية تتيح لأعضاء الأندية تجديد العضوية وسداد الرسوم والحجز في الأنشطة الرياضية ومتابعة أخبار الأندية وخدماتها.',
  ),
  paragraph(
    'يتيح التطبيق كذلك جمع <strong>نقاط الولاء</strong> عن المدفوعات التي تتم داخل الأندية، واستبدالها لدى شبكة من الشركاء الذين يقدمون خصومات للأعضاء.',
  ),
  paragraph(
    'يمكن للعضو من خلال <strong>حسابه</strong> الاطلاع على بيانات عضويته وأفراد عائلته ورصيد نقاطه والعمليات التي تمت عليه.',
  ),
  paragraph(
    'يقتصر استخدام خدمات الأعضاء على حاملي العضوية السارية في أحد أندية تافروسا، ولا يجوز التنازل عن الحساب أو السماح للغير باستخدامه.',
  ),
  paragraph(
    'تتوقف الاستفادة من مزايا برنامج الولاء عند انتهاء العضوية، وتعود مع تجديدها وفقًا لقواعد البرنامج المعمول بها وقت التجديد.',
  ),
  section(1, 'البيانات والمعلومات الشخصية', [
    'تعد <strong>سياسة الخصوصية</strong> المنشورة لدى النادي جزءًا لا يتجزأ من هذه الشروط، وتوضح كيفية جمع بياناتك وحمايتها وحقوقك عليها.',
    'يجمع التطبيق البيانات التي تقدمها عند التسجيل، وبيانات عضويتك المسجلة لدى النادي، وبيانات استخدامك للخدمات.',
    'تستخدم البيانات لتقديم الخدمات التي تطلبها، والتحقق من هويتك، وإخطارك بما يخص عضويتك، وتحسين الخدمات، والوفاء بالالتزامات القانونية.',
    'لا تتم مشاركة البيانات إلا مع مقدمي الخدمات الذين يحتاجون إليها لتنفيذ طلبك، أو مع الجهات المختصة متى أوجب القانون ذلك.',
    'إذا أدخلت بيانات شخص آخر، مثل أحد أفراد عائلتك أو ضيوفك، فإنك تقر بحصولك على موافقته على ذلك وعلى استخدام بياناته وفقًا لهذه الشروط.',
    'تلتزم بأن تكون جميع البيانات التي تقدمها صحيحة وكاملة وحديثة، وبتحديثها فور تغيرها.',
    'تتحمل وحدك ما يترتب على تقديم بيانات غير صحيحة، ويحق لمالك التطبيق في هذه الحالة وقف الخدمة أو إلغاء العمليات التي تمت بناء عليها.',
    'تلتزم بالحفاظ على سرية <strong>اسم المستخدم وكلمة المرور</strong> ورموز التأكيد، وتكون مسؤولًا عن كل ما يتم من خلال حسابك.',
    'يجب إخطار خدمة العملاء فورًا إذا علمت أو اشتبهت في أن شخصًا آخر قد استخدم حسابك دون إذنك.',
    'يحظر نشر أو إرسال أي محتوى يخالف القانون أو الآداب العامة، أو يسيء إلى الغير، أو ينتهك حقوقهم، أو يتضمن برامج ضارة.',
    'يحق لمالك التطبيق حجب أو حذف أي محتوى يرى أنه يخالف هذه الشروط، دون الرجوع إلى من نشره.',
    'يحق لمالك التطبيق إيقاف أي حساب أو إنهاؤه عند مخالفة هذه الشروط أو لوائح النادي، دون إخلال بما له من حقوق أخرى.',
  ]),
  section(2, 'الشروط المالية', [
    'استخدام التطبيق <strong>مجاني</strong> للأعضاء، ولا يشمل ذلك تكلفة الاتصال بالإنترنت التي يحددها مقدم الخدمة الخاص بك.',
    'تلتزم بسداد الضرائب والرسوم المقررة قانونًا على العمليات التي تجريها من خلال التطبيق.',
    'تخضع كل عملية شراء أو حجز لشروطها الخاصة بالسداد والإلغاء والاسترداد، وهي تظهر لك قبل إتمامها.',
  ]),
  section(3, 'العلامات التجارية والملكية الفكرية', [
    'جميع العلامات التجارية والأسماء والشعارات والنصوص والصور والبرامج الواردة في التطبيق مملوكة لمالك التطبيق أو مرخصة له، ويحميها القانون.',
    'لا يجوز نسخ أي جزء من التطبيق أو تعديله أو نشره أو استغلاله تجاريًا دون موافقة كتابية مسبقة من مالك التطبيق.',
  ]),
  section(4, 'التنازل', [
    'يحق لمالك التطبيق نقل حقوقه والتزاماته بموجب هذه الشروط، كلها أو بعضها، إلى الغير، على ألا يمس ذلك حقوقك كعضو.',
  ]),
  paragraph('للاستفسارات والشكاوى يرجى الاتصال بخدمة العملاء على الرقم 19190.', 'right'),
  paragraph('<br>'),
].join('');

const TOPICS = [
  [
    'Terms and conditions',
    'By registering in the Tavrosa app or using it you accept these terms as a whole. &ldquo;User&rdquo; means anybody who installs the app, registers in it or uses one of its services. &ldquo;App owner&rdquo; means the company that owns and runs the Tavrosa clubs, and whoever manages the app on its behalf. The app owner may change these terms at any time without notice; the change applies from the moment it is published in the app, and by using the app from then on you accept it.',
  ],
  [
    'What the app is',
    'The app lets members renew their membership, pay their fees, book sports activities and follow the clubs&rsquo; news. Payments in the clubs earn loyalty points, which can be spent with a network of partners that give members a discount. In your account you find your membership, your family, your points and what has been done with them.',
  ],
  [
    'Who may use it',
    'The services for members are open to current members of a Tavrosa club only. An account can&rsquo;t be handed over or lent. The benefits of the loyalty programme rest while a membership has run out, and return with its renewal under the rules that apply by then.',
  ],
  [
    'Personal data and information',
    'The club&rsquo;s privacy policy is part of these terms. We use the data that you give us, the data of your membership and the data of your use of the services to provide what you ask for, to make sure that it is you, to tell you what concerns your membership, to improve our services and to meet our legal duties. We share them only with those who need them to carry out your request, and with authorities where the law demands it. If you enter the data of somebody else, such as a relative or a guest, you confirm that they agree. Your data must be correct, complete and up to date; you bear the consequences of wrong data, and the app owner may stop a service or cancel what was done on their basis. Keep your user name, your password and your confirmation codes to yourself: you answer for everything that is done through your account. Tell customer service at once if you suspect that somebody else has used it. Content that breaks the law, offends others, violates their rights or carries harmful software is forbidden. The app owner may block or remove such content, and may suspend or end accounts that break these terms or the club&rsquo;s rules.',
  ],
  [
    'Financial terms',
    'The app is free for members; your provider&rsquo;s charges for the internet connection are your own. So are the taxes and fees that the law puts on your transactions. Each purchase and booking has its own terms of payment, cancellation and refund, which you see before you complete it.',
  ],
  [
    'Trademarks and intellectual property',
    'The trademarks, names, logos, texts, pictures and programs in the app belong to the app owner or are licensed to it, and are protected by law. No part of the app may be copied, changed, published or used commercially without the app owner&rsquo;s prior consent in writing.',
  ],
  [
    'Assignment',
    'The app owner may transfer its rights and obligations under these terms to others, in whole or in part, as long as your rights as a member stay untouched.',
  ],
  ['Questions and complaints', 'Please call customer service on 19190.'],
];

const en = `<p>${TOPICS.map(([label, text]) => `<strong>${label}:</strong> ${text}`).join('<br><br>')}</p>`;

/** The app's own terms, as HTML fragments. */
export const TERMS_AND_CONDITIONS = { ar, en };
