// What head office answers, in Arabic.
import type { TextCatalogue } from "#core";

const texts: TextCatalogue = {
  " and {x} more": " و{x} أخرى",
  '"Ask a question" is switched off for your organisation. A franchisor admin can turn it on in Organisation → AI.':
    'ميزة "اطرح سؤالًا" متوقفة لمؤسستك. يمكن لمسؤول صاحب الامتياز الرئيسي تفعيلها في المؤسسة ← AI.',
  '"Ask a question" isn\'t set up on this server.': 'ميزة "اطرح سؤالًا" غير مُعدّة على هذا الخادم.',
  '"Ask" is switched off for your organisation. A franchisor admin can turn it on in Organisation → AI.':
    'ميزة "اسأل" متوقفة لمؤسستك. يمكن لمسؤول صاحب الامتياز الرئيسي تفعيلها في المؤسسة ← AI.',
  '"Ask" isn\'t set up on this server.': 'ميزة "اسأل" غير مُعدّة على هذا الخادم.',
  '"{display}" is not a phone number.': '"{display}" ليس رقم هاتف.',
  '"{id}" is not a phone number ID: copy the Phone number ID from the API Setup page in Meta (not the phone number itself).':
    '"{id}" ليس معرّف رقم هاتف: انسخ Phone number ID من صفحة API Setup في Meta (لا رقم الهاتف نفسه).',
  '"{label}" can\'t be combined with {x}.': 'لا يمكن الجمع بين "{label}" و{x}.',
  '"{label}" filter can\'t be combined with these measures.':
    'لا يمكن الجمع بين عامل التصفية "{label}" وهذه المقاييس.',
  "\"{name}\" is one of head office's locations. Give the store's own location another code.":
    '"{name}" من مواقع المكتب الرئيسي. أعطِ موقع الفرع الخاص رمزًا آخر.',
  '"{t}" is not a template name: Meta template names are lowercase letters, numbers and underscores.':
    '"{t}" ليس اسم قالب: تتكون أسماء قوالب Meta من أحرف لاتينية صغيرة وأرقام وشرطات سفلية.',
  "(no id)": "(بلا معرّف)",
  "(no sku)": "(بلا SKU)",
  ", or 0 to keep": "، أو 0 للإبقاء",
  "A Google account is named accounts/<number>.": "يكون اسم حساب Google بالشكل accounts/<number>.",
  "A Google location is named locations/<number>.": "يكون اسم موقع Google بالشكل locations/<number>.",
  "A Mr D group id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "معرّف مجموعة Mr D حتى 64 خانة من الأحرف أو الأرقام أو النقاط أو الشرطات أو النقطتين الرأسيتين أو الشرطات السفلية.",
  "A bucket name is 3 to 63 lowercase letters, digits, dots and hyphens.":
    "اسم الحاوية من 3 إلى 63 خانة من الأحرف اللاتينية الصغيرة والأرقام والنقاط والشرطات.",
  "A charge to a customer account cannot be changed here. Refund it to the account on the till, or credit the account in HQ → Customers → Accounts.":
    "لا يمكن هنا تغيير مبلغ مقيّد على حساب عميل. ردّه إلى الحساب من الصندوق، أو أضف رصيدًا دائنًا للحساب في HQ ← العملاء ← الحسابات.",
  "A code was just sent: wait half a minute before asking for another.":
    "أُرسل رمز للتو: انتظر نصف دقيقة قبل طلب رمز آخر.",
  "A custom period needs a start and end date.": "تحتاج الفترة المخصصة إلى تاريخ بداية وتاريخ نهاية.",
  "A deposit of {x} was already recorded on {x2}": "سُجّل بالفعل عربون بقيمة {x} بتاريخ {x2}",
  "A different Korvu operator must confirm break-glass access.":
    "يجب أن يؤكد وصول الطوارئ مشغّل آخر من Korvu.",
  "A fixed uplift is 0 to R1 000 per item, in cents.": "الزيادة الثابتة من 0 إلى R1 000 لكل صنف، بالسنت.",
  "A header row and at least one balance: staff,kind,days,as_of":
    "صف عناوين ورصيد واحد على الأقل: staff,kind,days,as_of",
  "A mandatory course cannot be switched off": "لا يمكن إيقاف دورة إلزامية",
  "A pack needs a name and how many units are in it": "تحتاج العبوة إلى اسم وعدد الوحدات التي فيها",
  "A percentage from 1 to 100": "نسبة مئوية من 1 إلى 100",
  "A percentage uplift is 0 to 100, with at most one decimal.":
    "الزيادة بالنسبة المئوية من 0 إلى 100، بمنزلة عشرية واحدة على الأكثر.",
  "A photo is a JPEG, PNG or WebP data URL": "تُرسل الصورة في عنوان URL للبيانات بصيغة JPEG أو PNG أو WebP",
  "A pivot needs exactly two breakdowns (rows and columns).":
    "يحتاج الجدول المحوري إلى تقسيمين بالضبط (صفوف وأعمدة).",
  "A published course does not change: make a new version": "الدورة المنشورة لا تتغير: أنشئ إصدارًا جديدًا",
  "A published template does not change: make a new version": "القالب المنشور لا يتغير: أنشئ إصدارًا جديدًا",
  "A reseller's own organisation cannot move.": "لا يمكن نقل مؤسسة الموزّع نفسه.",
  "A standing code is 8 letters or digits": "يتكون الرمز الدائم من 8 أحرف أو أرقام",
  "A store needs --lat and --lng": "يحتاج الفرع إلى --lat و--lng",
  "A store needs a region (--region-id / --region-name)":
    "يحتاج الفرع إلى منطقة (--region-id / --region-name)",
  "A swap for this shift is already waiting for a manager":
    "يوجد بالفعل طلب تبديل لهذه المناوبة بانتظار مدير",
  "A {status} quote can't be marked {status2}": "لا يمكن وضع علامة {status2} على عرض سعر حالته {status}",
  "A {status} quote can't become an order": "لا يمكن تحويل عرض سعر حالته {status} إلى طلب",
  "AI is not set up on this server": "AI غير مُعدّ على هذا الخادم",
  "AI is not set up on this server.": "AI غير مُعدّ على هذا الخادم.",
  "AI is off for this organisation": "AI متوقف لهذه المؤسسة",
  "AI is set in the server environment (ANTHROPIC_API_KEY). Change it there, or remove it to manage AI here.":
    "AI مضبوط في بيئة الخادم (ANTHROPIC_API_KEY). غيّره هناك، أو أزله لتدير AI من هنا.",
  "AI isn't set up on this server yet, so menus can't be read from a file. Use a spreadsheet import instead.":
    "AI غير مُعدّ على هذا الخادم بعد، لذا لا يمكن قراءة القوائم من ملف. استورد جدول بيانات بدلًا من ذلك.",
  "API key not found": "لم يُعثر على مفتاح API",
  "Accept the terms and privacy notice to create your account":
    "وافق على الشروط وإشعار الخصوصية لإنشاء حسابك",
  "Access lasts between 15 minutes and {MAX_SUPPORT_HOURS} hours.":
    "تتراوح مدة الوصول بين 15 دقيقة و{MAX_SUPPORT_HOURS} ساعة.",
  "Account not found": "لم يُعثر على الحساب",
  "Action not found": "لم يُعثر على الإجراء",
  "Add a delivery address": "أضف عنوان توصيل",
  "Add a store first.": "أضف فرعًا أولًا.",
  "Add at least one email address": "أضف عنوان بريد إلكتروني واحدًا على الأقل",
  "Add at least one email address.": "أضف عنوان بريد إلكتروني واحدًا على الأقل.",
  "Add at least one item": "أضف صنفًا واحدًا على الأقل",
  "Add at least one item to move": "أضف صنفًا واحدًا على الأقل لنقله",
  "Add something to the order": "أضف شيئًا إلى الطلب",
  "Add the customer's email address first": "أضف عنوان البريد الإلكتروني للعميل أولًا",
  "Add the invoice: a PDF or photos of its pages": "أضف الفاتورة: ملف PDF أو صور صفحاتها",
  "Add the photos asked for ({x} question{x2})": "أضف الصور المطلوبة ({x} سؤال{x2})",
  "Add the supplier's email address": "أضف عنوان البريد الإلكتروني للمورّد",
  "Add, move or remove a punch": "أضف تسجيل دوام أو انقله أو أزله",
  "Address search failed": "فشل البحث عن العنوان",
  "Address search is not set up": "البحث عن العناوين غير مُعدّ",
  "Alert not found": "لم يُعثر على التنبيه",
  "Already cancelled": "أُلغي بالفعل",
  "Already marked fixed: waiting for verification": "وُضعت عليه علامة الإصلاح بالفعل: بانتظار التحقق",
  "Already reversed": "عُكس القيد بالفعل",
  "An amount from R1 to R100 000": "مبلغ من R1 إلى R100 000",
  "An event lasts at most three months": "تدوم الفعالية ثلاثة أشهر على الأكثر",
  'An organisation "{org}" already exists that this setup did not make':
    'توجد بالفعل مؤسسة باسم "{org}" لم ينشئها هذا الإعداد',
  "An uplift is a percentage or a fixed amount per item.": "الزيادة نسبة مئوية أو مبلغ ثابت لكل صنف.",
  "Annual, sick, family responsibility or unpaid leave": "إجازة سنوية أو مرضية أو لمسؤولية عائلية أو بلا أجر",
  "Another Korvu store is already linked to that Uber store.":
    "فرع آخر في Korvu مرتبط بالفعل بمتجر Uber هذا.",
  "Another store of this organisation already has that Mr D store id.":
    "معرّف متجر Mr D هذا مستخدم بالفعل لفرع آخر في هذه المؤسسة.",
  "Another store of this organisation already has that Zuvazizaver store id.":
    "معرّف متجر Zuvazizaver هذا مستخدم بالفعل لمتجر آخر في هذه المؤسسة.",
  "Answer every required question first ({x} left)": "أجب عن كل الأسئلة الإلزامية أولًا (المتبقي {x})",
  "Anthropic answered HTTP {status}": "ردّت Anthropic بـ HTTP {status}",
  "Ask to move stock or to make a batch": "اطلب نقل مخزون أو تحضير دفعة",
  "Ask your data couldn't answer that.": 'لم يتمكن "اسأل بياناتك" من الإجابة عن ذلك.',
  "Ask your manager for a set-up link for this screen.": "اطلب من مديرك رابط إعداد لهذه الشاشة.",
  "Assessment not found": "لم يُعثر على التقييم",
  "At most 20 areas": "20 منطقة على الأكثر",
  "At most 20 audit email addresses": "20 عنوان بريد إلكتروني للتدقيق على الأكثر",
  "At most 200 tables": "200 طاولة على الأكثر",
  "At most 30 sections": "30 قسمًا على الأكثر",
  "At most 300 plants, walls and other items": "300 عنصر على الأكثر من النباتات والجدران والعناصر الأخرى",
  "At most 50 notification rules": "50 قاعدة إشعارات على الأكثر",
  "At most two months at a time": "شهران على الأكثر في كل مرة",
  "At most {MAX_PAGES} pages per invoice": "{MAX_PAGES} صفحات على الأكثر لكل فاتورة",
  "At most {PER_DAY} bookings a day": "{PER_DAY} حجز على الأكثر في اليوم",
  "Attach a photo (JPEG, PNG, WebP) or a PDF": "أرفق صورة (JPEG أو PNG أو WebP) أو ملف PDF",
  "Attach photos (JPEG, PNG, WebP) or a PDF": "أرفق صورًا (JPEG أو PNG أو WebP) أو ملف PDF",
  "Bad device key": "مفتاح جهاز غير صالح",
  "Bad signature": "توقيع غير صالح",
  BadResponse: "BadResponse",
  "Barcodes must be a list": "يجب أن تكون رموز الباركود قائمة",
  "Booking not found": "لم يُعثر على الحجز",
  "Brand managers publish templates for their own brand.":
    "ينشر مديرو العلامات التجارية القوالب لعلامتهم التجارية فقط.",
  "Brand not found": "لم يُعثر على العلامة التجارية",
  "Brand {brand} belongs to another organisation": "العلامة التجارية {brand} تابعة لمؤسسة أخرى",
  "Break it down by at most {dimensions} things.": "قسّم النتائج حسب {dimensions} أبعاد على الأكثر.",
  "Break-glass access is for Korvu only. Ask the customer to approve your request.":
    "وصول الطوارئ مخصص لـ Korvu فقط. اطلب من العميل الموافقة على طلبك.",
  "Browser screens is on, off or default": "إعداد شاشات المتصفح: مفعّل أو متوقف أو افتراضي",
  'Can\'t break figures down by "{x}".': 'لا يمكن تقسيم الأرقام حسب "{x}".',
  'Can\'t filter on "{k}".': 'لا يمكن التصفية حسب "{k}".',
  "Card payment could not start: {description}": "تعذّر بدء الدفع بالبطاقة: {description}",
  "Card payments are not set up for this brand": "مدفوعات البطاقات غير مُعدّة لهذه العلامة التجارية",
  "Card top-ups aren't available here yet": "شحن الرصيد بالبطاقة غير متاح هنا بعد",
  "Change not found": "لم يُعثر على التغيير",
  "Change your own password and sign-in from your Korvu organisation (Back to Korvu).":
    "غيّر كلمة مرورك وطريقة تسجيل دخولك من مؤسستك في Korvu (العودة إلى Korvu).",
  "Change your own password in My account.": "غيّر كلمة مرورك في حسابي.",
  "Channel must be web, app or whatsapp.": "يجب أن تكون القناة web أو app أو whatsapp.",
  "Check every 5 to 240 minutes": "اجعل الفاصل بين الفحوص من 5 إلى 240 دقيقة",
  "Choose Wasabi, Amazon S3 or another S3-compatible store.":
    "اختر Wasabi أو Amazon S3 أو مخزنًا آخر متوافقًا مع S3.",
  "Choose a measure.": "اختر مقياسًا.",
  "Choose all brands or a list of brands.": "اختر كل العلامات التجارية أو قائمة منها.",
  "Choose an outcome: {x}": "اختر نتيجة: {x}",
  "Choose at least one thing to measure.": "اختر شيئًا واحدًا على الأقل لقياسه.",
  "Choose at most {metrics} measures.": "اختر {metrics} مقاييس على الأكثر.",
  "Choose from your own brands.": "اختر من علاماتك التجارية.",
  "Choose one of your brands for each number.": "اختر إحدى علاماتك التجارية لكل رقم.",
  "Choose sandbox or live.": "اختر الوضع التجريبي أو الفعلي.",
  "Code expired. Ask for a new one": "انتهت صلاحية الرمز. اطلب رمزًا جديدًا",
  "Columns needed: staff, kind, days (and as_of)": "الأعمدة المطلوبة: staff وkind وdays (وas_of)",
  "Commission reports are not available on this server": "تقارير العمولات غير متاحة على هذا الخادم",
  "Confirm or dismiss.": "أكّد أو تجاهل.",
  "Connect a Google account first.": "اربط حساب Google أولًا.",
  "Connect to Uber Eats first (the sign-in lasts 30 days)":
    "اتصل بـ Uber Eats أولًا (يدوم تسجيل الدخول 30 يومًا)",
  "Connect to Uber Eats first (the sign-in lasts 30 days).":
    "اتصل بـ Uber Eats أولًا (يدوم تسجيل الدخول 30 يومًا).",
  "Connect {label} integration first. Until then, export the list and send it from your own tool, then mark the campaign as sent.":
    'اربط تكامل {label} أولًا. وإلى ذلك الحين، صدّر القائمة وأرسلها من أداتك الخاصة، ثم ضع على الحملة علامة "مُرسلة".',
  "Conversation not found.": "لم يُعثر على المحادثة.",
  "Could not keep the answer": "تعذّر حفظ الإجابة",
  "Could not look up {host} just now ({x}). Try again in a few minutes.":
    "تعذّر الاستعلام عن {host} الآن ({x}). أعد المحاولة بعد بضع دقائق.",
  "Could not reach Anthropic: {x}": "تعذّر الوصول إلى Anthropic: {x}",
  "Could not reach Google: {x}": "تعذّر الوصول إلى Google: {x}",
  "Could not reach Postmark: {x}": "تعذّر الوصول إلى Postmark: {x}",
  "Could not read this PDF ({x}). If it is password-protected, remove the password first.":
    "تعذّرت قراءة ملف PDF هذا ({x}). إذا كان محميًا بكلمة مرور، فأزل كلمة المرور أولًا.",
  "Course not found": "الدورة غير موجودة",
  "Covers: a whole number from 1 to 500": "عدد الضيوف: عدد صحيح من 1 إلى 500",
  "Customer lookup failed": "فشل البحث عن العميل",
  "Customer lookup is for tills and order-taking devices":
    "البحث عن العملاء مخصص للصناديق وأجهزة أخذ الطلبات",
  "Customer lookup is not set up": "البحث عن العملاء غير مُعدّ",
  "Customer lookup is off while the store is locked": "البحث عن العملاء متوقف ما دام الفرع مقفلًا",
  "Dates look like 2026-10-01": "تُكتب التواريخ بالشكل 2026-10-01",
  "Day: YYYY-MM-DD": "اليوم: YYYY-MM-DD",
  "Days before removing deleted media: 0 (never) to 3650.":
    "عدد الأيام قبل إزالة الوسائط المحذوفة: من 0 (لا تُزال أبدًا) إلى 3650.",
  "Days: -366 to 366": "الأيام: من -366 إلى 366",
  "Delivery not found": "لم يُعثر على التسليم",
  "Delivery or return not found": "لم يُعثر على التسليم أو المرتجع",
  "Do this course on the till": "أكمل هذه الدورة على الصندوق",
  "Do this one on the till": "أكمل هذا على الصندوق",
  "Drivers do not take cash: delivery orders are paid before they leave the store":
    "لا يستلم السائقون نقدًا: تُدفع طلبات التوصيل قبل أن تغادر الفرع",
  "Drivers do not take cash: there is nothing to hand in": "لا يستلم السائقون نقدًا: لا يوجد ما يلزم تسليمه",
  "Drop the pin on your address": "ضع الدبوس على عنوانك",
  "Due time must look like 10:00": "يجب أن يكون وقت الاستحقاق بالشكل 10:00",
  "Each barcode needs a stock item": "يحتاج كل باركود إلى صنف مخزون",
  "Each brand answers on one WhatsApp number.": "تردّ كل علامة تجارية على رقم WhatsApp واحد.",
  "Each expense account needs a name (up to 40 letters)": "يحتاج كل حساب مصروفات إلى اسم (حتى 40 حرفًا)",
  "Each location needs a name (up to 40 letters)": "يحتاج كل موقع إلى اسم (حتى 40 حرفًا)",
  "Each location needs a short code: lowercase letters, numbers, - or _":
    "يحتاج كل موقع إلى رمز قصير: أحرف لاتينية صغيرة أو أرقام أو - أو _",
  "Each schedule needs a count type and how often": "يحتاج كل جدول زمني إلى نوع الجرد ومعدل تكراره",
  "Each standard needs a role": "يحتاج كل معيار إلى دور",
  "Earlier courses on their path come first": "يجب إكمال الدورات السابقة في مساره أولًا",
  "Elasticity: from −6 to 0 (how much sales fall, in %, for a 1% price rise)":
    "المرونة: من −6 إلى 0 (مقدار انخفاض المبيعات، بالـ %، عند رفع السعر 1%)",
  "Email is not set up on this server": "البريد الإلكتروني غير مُعدّ على هذا الخادم",
  "Email is not set up on this server yet. Print the quote instead.":
    "البريد الإلكتروني غير مُعدّ على هذا الخادم بعد. اطبع عرض السعر بدلًا من ذلك.",
  "Email is not set up yet: save a Postmark server token and a From address first.":
    "البريد الإلكتروني غير مُعدّ بعد: احفظ رمز خادم Postmark وعنوان المرسل أولًا.",
  "Email is set in the server environment (KORVU_SMTP_URL or KORVU_POSTMARK_TOKEN). Change it there, or remove it to manage email here.":
    "البريد الإلكتروني مضبوط في بيئة الخادم (KORVU_SMTP_URL أو KORVU_POSTMARK_TOKEN). غيّره هناك، أو أزله لتدير البريد الإلكتروني من هنا.",
  "Email is set in the server environment; remove it there.":
    "البريد الإلكتروني مضبوط في بيئة الخادم؛ أزله من هناك.",
  EmptyBody: "EmptyBody",
  "Enter a name, not an IP address or a port.": "أدخل اسمًا، لا عنوان IP ولا منفذًا.",
  "Enter a name, not an IP address.": "أدخل اسمًا، لا عنوان IP.",
  "Enter a valid email": "أدخل بريدًا إلكترونيًا صالحًا",
  "Enter a valid email address for the first admin.": "أدخل عنوان بريد إلكتروني صالحًا للمسؤول الأول.",
  "Enter a valid email address.": "أدخل عنوان بريد إلكتروني صالحًا.",
  "Enter a valid mobile number": "أدخل رقم جوال صالحًا",
  "Enter only the address, without a path, e.g. orders.example.com.":
    "أدخل العنوان فقط، دون مسار، مثل orders.example.com.",
  "Enter the Mr D store id (Stores → the store → Delivery apps), or send group menus (Organisation → Mr D → Settings)":
    "أدخل معرّف متجر Mr D (الفروع ← الفرع ← تطبيقات التوصيل)، أو أرسل قوائم المجموعات (المؤسسة ← Mr D ← الإعدادات)",
  "Enter the Zuvazizaver store id before switching the store on.":
    "أدخل معرّف متجر Zuvazizaver قبل تفعيل المتجر.",
  "Enter the Zuvazizaver store id for orders through Zuvazizaver.":
    "أدخل معرّف متجر Zuvazizaver للطلبات الواردة عبر Zuvazizaver.",
  "Enter the address, e.g. orders.example.com.": "أدخل العنوان، مثل orders.example.com.",
  "Enter the amount": "أدخل المبلغ",
  "Enter the amount incl VAT": "أدخل المبلغ شاملًا ضريبة القيمة المضافة",
  "Enter the amount paid": "أدخل المبلغ المدفوع",
  "Enter the brand's website address": "أدخل عنوان الموقع الإلكتروني للعلامة التجارية",
  "Enter the client's name.": "أدخل اسم العميل.",
  "Enter the closing balance on the supplier's statement": "أدخل الرصيد الختامي في كشف حساب المورّد",
  "Enter the credit note amount incl VAT": "أدخل مبلغ الإشعار الدائن شاملًا ضريبة القيمة المضافة",
  "Enter the credit note number": "أدخل رقم الإشعار الدائن",
  "Enter the customer PIN or take a photo": "أدخل رمز PIN الخاص بالعميل أو التقط صورة",
  "Enter the customer's full phone number": "أدخل رقم هاتف العميل كاملًا",
  "Enter the deposit received": "أدخل العربون المستلم",
  "Enter the driver's name": "أدخل اسم السائق",
  "Enter the price ex VAT": "أدخل السعر دون ضريبة القيمة المضافة",
  "Enter the reseller's name.": "أدخل اسم الموزّع.",
  "Enter the supplier's name": "أدخل اسم المورّد",
  "Enter the voucher number": "أدخل رقم القسيمة",
  "Enter your Mr D partner login before switching Mr D direct on.":
    "أدخل بيانات دخولك كشريك لدى Mr D قبل تشغيل Mr D المباشر.",
  "Enter your Mr D partner login first": "أدخل بيانات دخولك كشريك لدى Mr D أولًا",
  "Enter your address first.": "أدخل عنوانك أولًا.",
  "Enter your mobile number": "أدخل رقم جوالك",
  "Entry not found": "لم يُعثر على القيد",
  "Event not found": "لم يُعثر على الفعالية",
  "Every essential item needs an ingredient": "يحتاج كل صنف أساسي إلى مكوّن",
  "Every role needs a name": "يحتاج كل دور إلى اسم",
  "Every staff member needs a name": "يحتاج كل موظف إلى اسم",
  "Expected uplift: -90% to +500%": "الزيادة المتوقعة: من -90% إلى +500%",
  "Expiry is 1 to 365 days, or never": "مدة الصلاحية من 1 إلى 365 يومًا، أو بلا انتهاء",
  "Extend by 1 to 365 days.": "اجعل التمديد من 1 إلى 365 يومًا.",
  "FCM auth failed ({status})": "فشلت مصادقة FCM ({status})",
  "FCM auth: no access token": "مصادقة FCM: لا يوجد رمز وصول",
  "File not found": "لم يُعثر على الملف",
  "Files must be under 4 MB": "يجب أن تكون الملفات أصغر من 4 ميغابايت",
  "Finish the earlier courses on your path first": "أنهِ الدورات السابقة في مسارك أولًا",
  "Finish the settings first: {x}.": "أكمل الإعدادات أولًا: {x}.",
  "Finish your deliveries first": "أنهِ توصيلاتك أولًا",
  "Fix these first: {x}{x2}": "أصلح ما يلي أولًا: {x}{x2}",
  "Fix {x} first: {x2}": "أصلح {x} أولًا: {x2}",
  "Fix {x} {x2} first": "أصلح {x} {x2} أولًا",
  "Franchisees and head office correct tenders of closed days":
    "يصحّح أصحاب الامتياز والمكتب الرئيسي طرق الدفع في الأيام المغلقة",
  "Franchisees and managers above the store approve timesheet changes":
    "يوافق أصحاب الامتياز والمديرون فوق مستوى الفرع على تغييرات سجل الدوام",
  "Franchisees and managers above the store set opening balances":
    "يحدّد أصحاب الامتياز والمديرون فوق مستوى الفرع الأرصدة الافتتاحية",
  "Franchisees and managers above the store set pay rates":
    "يحدّد أصحاب الامتياز والمديرون فوق مستوى الفرع معدلات الأجور",
  "Franchisees and managers above the store set payroll codes":
    "يحدّد أصحاب الامتياز والمديرون فوق مستوى الفرع رموز الرواتب",
  "Franchisees and managers above the store set roster and pay rules":
    "يحدّد أصحاب الامتياز والمديرون فوق مستوى الفرع قواعد جدول المناوبات والأجور",
  "Franchisees and managers above the store set worker types and pay":
    "يحدّد أصحاب الامتياز والمديرون فوق مستوى الفرع أنواع العاملين وأجورهم",
  "Fraud alerts are for head office (franchisor admins, brand and regional managers).":
    "تنبيهات الاحتيال مخصصة للمكتب الرئيسي (مسؤولو صاحب الامتياز الرئيسي ومديرو العلامات التجارية والمديرون الإقليميون).",
  "Fraud alerts are not available on this server.": "تنبيهات الاحتيال غير متاحة على هذا الخادم.",
  "Fraud protection is set by head office": "يضبط المكتب الرئيسي الحماية من الاحتيال",
  "Fraud reports are for head office": "تقارير الاحتيال مخصصة للمكتب الرئيسي",
  "From address is not a valid email address.": "عنوان المرسل غير صالح كعنوان بريد إلكتروني.",
  "From and to as dates, from first": 'البداية والنهاية تاريخان، وتاريخ "من" أولًا',
  "From and to: at most about three months apart": "البداية والنهاية: بينهما نحو ثلاثة أشهر على الأكثر",
  "From and to: dates like 2026-10-14": "البداية والنهاية: تاريخان بالشكل 2026-10-14",
  GET: "GET",
  "GET only": "GET فقط",
  "GET or POST": "GET أو POST",
  "GIFs are not supported: upload a JPG, PNG or WebP picture, or an MP4 video for movement.":
    "ملفات GIF غير مدعومة: ارفع صورة JPG أو PNG أو WebP، أو فيديو MP4 للمحتوى المتحرك.",
  "Give a reason — the stores see it on their tills": "اذكر سببًا — تراه الفروع على صناديقها",
  "Give an account code for {x}": "أدخل رمز حساب لـ {x}",
  "Give the account a name": "أعطِ الحساب اسمًا",
  'Give the key a name, for example "Ordering website".': 'أعطِ المفتاح اسمًا، مثل "موقع الطلبات".',
  "Give the menu a name": "أعطِ القائمة اسمًا",
  "Give the report a name.": "أعطِ التقرير اسمًا.",
  "Give the standing order a name": "أعطِ الطلب الدوري اسمًا",
  "Give these accounts a code first (Reports → Accounting → Accounts): {x}":
    "أعطِ هذه الحسابات رمزًا أولًا (التقارير ← المحاسبة ← الحسابات): {x}",
  "Google access was withdrawn: connect the Google account again in HQ.":
    "سُحب إذن الوصول إلى Google: اربط حساب Google مرة أخرى في HQ.",
  "Google did not complete the sign-in. Try again.": "لم تكمل Google تسجيل الدخول. أعد المحاولة.",
  "Google is your only way to sign in: set a password first":
    "Google هي وسيلتك الوحيدة لتسجيل الدخول: عيّن كلمة مرور أولًا",
  "Google refused the sign-in: {x}": "رفضت Google تسجيل الدخول: {x}",
  "Google sent no refresh token: remove Korvu from the Google account's third-party access and connect again.":
    "لم ترسل Google رمز تحديث: أزل Korvu من وصول الجهات الخارجية في حساب Google ثم أعد الربط.",
  "Google sign-in could not be checked. Try again.":
    "تعذّر التحقق من تسجيل الدخول باستخدام Google. أعد المحاولة.",
  "Google sign-in is set in the server environment (KORVU_GOOGLE_LOGIN_CLIENT_ID, KORVU_GOOGLE_LOGIN_CLIENT_SECRET). Change it there, or remove it to manage it here.":
    "تسجيل الدخول باستخدام Google مضبوط في بيئة الخادم (KORVU_GOOGLE_LOGIN_CLIENT_ID، KORVU_GOOGLE_LOGIN_CLIENT_SECRET). غيّره هناك، أو أزله لتديره من هنا.",
  "Google sign-in is set in the server environment; remove it there.":
    "تسجيل الدخول باستخدام Google مضبوط في بيئة الخادم؛ أزله من هناك.",
  "Google sign-in was cancelled.": "أُلغي تسجيل الدخول باستخدام Google.",
  "Groups must be a list.": "يجب أن تكون المجموعات قائمة.",
  "HQ sign-in needed": "يلزم تسجيل الدخول إلى HQ",
  "HQ token required": "يلزم رمز HQ",
  "HTTP {status}": "HTTP {status}",
  "Head office (franchisor admins) sets the organisation's payroll codes":
    "يحدّد المكتب الرئيسي (مسؤولو صاحب الامتياز الرئيسي) رموز الرواتب للمؤسسة",
  "Head office (franchisor admins) sets the organisation's rules":
    "يحدّد المكتب الرئيسي (مسؤولو صاحب الامتياز الرئيسي) قواعد المؤسسة",
  "Head office and the brand's managers set the brand's rules":
    "يحدّد المكتب الرئيسي ومديرو العلامة التجارية قواعد العلامة التجارية",
  "Head office or the brand manager sets brand-wide events":
    "يحدّد المكتب الرئيسي أو مدير العلامة التجارية الفعاليات الشاملة للعلامة التجارية",
  "Head office requires these items on every essential count":
    "يشترط المكتب الرئيسي هذه الأصناف في كل جرد أساسي",
  "Head office sets brand-wide events": "يحدّد المكتب الرئيسي الفعاليات الشاملة للعلامة التجارية",
  "Head office sets this": "يحدّد المكتب الرئيسي هذا الإعداد",
  "Head office sets training settings": "يحدّد المكتب الرئيسي إعدادات التدريب",
  "Head office voids assessments": "إلغاء التقييمات من صلاحيات المكتب الرئيسي",
  "Health checks are not available on this server": "فحوص الحالة غير متاحة على هذا الخادم",
  "Health checks are not available on this server.": "فحوص الحالة غير متاحة على هذا الخادم.",
  "Hourly rate: R0 to R10 000": "أجر الساعة: من R0 إلى R10 000",
  "How much should the price change (in cents, incl. VAT)?":
    "بكم يجب أن يتغير السعر (بالسنت، شاملًا ضريبة القيمة المضافة)؟",
  "I couldn't turn that into a report. Try asking about sales, orders, items or staff over a period.":
    "لم أتمكن من تحويل ذلك إلى تقرير. جرّب السؤال عن المبيعات أو الطلبات أو الأصناف أو الموظفين خلال فترة معينة.",
  "I couldn't turn that into a report. Try rephrasing.": "لم أتمكن من تحويل ذلك إلى تقرير. جرّب صياغة أخرى.",
  "INSERT OR REPLACE into {table}: no primary key known":
    "INSERT OR REPLACE into {table}: no primary key known",
  "Images must be under 700 KB (photos are resized to 800 px in the browser before upload)":
    "يجب أن تكون الصور أصغر من 700 كيلوبايت (تُصغّر الصور إلى 800 بكسل في المتصفح قبل رفعها)",
  "In use: {x}{x2}. Take it out of those first.": "قيد الاستخدام في: {x}{x2}. أزله منها أولًا.",
  "Invoice date must look like 2026-10-09": "يجب أن يكون تاريخ الفاتورة بالشكل 2026-10-09",
  "Invoice not found": "لم يُعثر على الفاتورة",
  "Invoice tolerance must be between R0 and R1000": "يجب أن يكون الفرق المسموح به في الفاتورة بين R0 وR1000",
  "Its template is gone": "لم يعد قالبه موجودًا",
  "JSON body required": "يلزم محتوى طلب بصيغة JSON",
  "JSON only": "JSON فقط",
  "KORVU_PII_SECRET must be set in production": "KORVU_PII_SECRET must be set in production",
  "KORVU_PUBLIC_URL ({v}) is not a URL": "KORVU_PUBLIC_URL ({v}) is not a URL",
  "KORVU_PUBLIC_URL ({v}) must be the address alone, without a path, e.g. https://hq.example.com":
    "KORVU_PUBLIC_URL ({v}) must be the address alone, without a path, e.g. https://hq.example.com",
  "KORVU_PUBLIC_URL ({v}) must start with https:// (http only for localhost)":
    "KORVU_PUBLIC_URL ({v}) must start with https:// (http only for localhost)",
  "KORVU_PUBLIC_URL is not set (sign-up emails links to this server's public address)":
    "KORVU_PUBLIC_URL is not set (sign-up emails links to this server's public address)",
  "KORVU_ROLE must be all, web or worker (not {role})": "KORVU_ROLE must be all, web or worker (not {role})",
  "Keep at least one active expense account": "أبقِ حساب مصروفات نشطًا واحدًا على الأقل",
  "Keep between {TILL_HISTORY_MIN_DAYS} and {TILL_HISTORY_MAX_DAYS} days of history on tills":
    "احتفظ على الصناديق بسجل مدته بين {TILL_HISTORY_MIN_DAYS} و{TILL_HISTORY_MAX_DAYS} يومًا",
  "Keep database backups for 1 to 3650 days.":
    "احتفظ بالنسخ الاحتياطية لقاعدة البيانات مدة من 1 إلى 3650 يومًا.",
  "Keep only a name: no phone numbers or email addresses":
    "اكتفِ بالاسم: دون أرقام هواتف أو عناوين بريد إلكتروني",
  "Keep the menu name under 60 characters": "اجعل اسم القائمة أقل من 60 حرفًا",
  "Kind of leave: annual, sick, family, toil…": "نوع الإجازة: annual أو sick أو family أو toil…",
  "Kiosk not found": "لم يُعثر على الكشك",
  Korvu: "Korvu",
  "Korvu direct has no staff of its own: Korvu operators act for it.":
    "ليس لـ Korvu المباشر موظفون خاصون به: يتولى مشغّلو Korvu العمل نيابة عنه.",
  "Korvu help guides are kept up to date by Korvu and cannot be deleted.":
    "تتولى Korvu تحديث أدلة مساعدة Korvu ولا يمكن حذفها.",
  "Korvu manages this key for WhatsApp ordering: change it in Organisation → WhatsApp.":
    "تدير Korvu هذا المفتاح لطلبات WhatsApp: غيّره في المؤسسة → WhatsApp.",
  "Korvu manages this key for its own ordering apps.": "تدير Korvu هذا المفتاح لتطبيقات الطلب الخاصة بها.",
  "Korvu support access is read-only.": "وصول دعم Korvu للقراءة فقط.",
  "Korvu support access is read-only. Ask the client to approve changes if you need them.":
    "وصول دعم Korvu للقراءة فقط. اطلب من العميل الموافقة على التغييرات إذا احتجت إليها.",
  "Korvu support access is read-only: only the client's people can show a set-up link again.":
    "وصول دعم Korvu للقراءة فقط: موظفو العميل وحدهم يمكنهم عرض رابط الإعداد مرة أخرى.",
  "Korvu support cannot change the Zuvazizaver connection: it stays with the client.":
    "لا يمكن لدعم Korvu تغيير اتصال Zuvazizaver: يبقى ذلك بيد العميل.",
  "Korvu support cannot change this: it stays with the client.":
    "لا يمكن لدعم Korvu تغيير هذا: يبقى ذلك بيد العميل.",
  "Korvu support cannot make or end API keys: they stay with the client.":
    "لا يمكن لدعم Korvu إنشاء مفاتيح API أو إنهاؤها: تبقى بيد العميل.",
  "Large party: a whole number of covers from 2 to 500": "المجموعة الكبيرة: عدد صحيح من الضيوف من 2 إلى 500",
  "Lead time must be 0 to 60 days": "يجب أن تكون مهلة التوريد من 0 إلى 60 يومًا",
  "Leave more than a month ago: ask your manager": "إجازة مضى عليها أكثر من شهر: راجع مديرك",
  "Leave not found": "لم يُعثر على الإجازة",
  "Limits must be whole numbers, or left empty for no limit.":
    "يجب أن تكون الحدود أعدادًا صحيحة، أو تُترك فارغة لعدم وضع حد.",
  "Link the store to a Google location first.": "اربط الفرع بموقع على Google أولًا.",
  "Link this store to its Uber Eats store first (Organisation → Uber Eats → Uber Eats stores).":
    "اربط هذا الفرع بمتجره على Uber Eats أولًا (المؤسسة ← Uber Eats ← متاجر Uber Eats).",
  "Live monitoring is not available on this server.": "المراقبة المباشرة غير متاحة على هذا الخادم.",
  "Live monitoring is off for this organisation": "المراقبة المباشرة متوقفة لهذه المؤسسة",
  "Live monitoring is switched off. A franchisor admin turns it on in HQ → Live → Settings.":
    "المراقبة المباشرة متوقفة. يفعّلها مسؤول صاحب الامتياز الرئيسي في HQ ← مباشر ← الإعدادات.",
  "Locations must be a list": "يجب أن تكون المواقع قائمة",
  "Loss prevention is for head office": "منع الخسائر مخصص للمكتب الرئيسي",
  "Loss prevention is not available on this server": "منع الخسائر غير متاح على هذا الخادم",
  "Loyalty points are earned and used in each restaurant app": "تُكتسب نقاط الولاء وتُستخدم في تطبيق كل مطعم",
  "Loyalty points are not used at this restaurant": "لا تُستخدم نقاط الولاء في هذا المطعم",
  "Make 1 to 1 000 vouchers at a time": "أنشئ من 1 إلى 1 000 قسيمة في كل مرة",
  "Make at least part of a batch": "حضّر جزءًا من دفعة على الأقل",
  "Make the password Mr D signs in with before switching Mr D direct on.":
    "أنشئ كلمة المرور التي يسجّل بها Mr D الدخول قبل تشغيل Mr D المباشر.",
  "Make the password Mr D signs in with first": "أنشئ أولًا كلمة المرور التي يسجّل بها Mr D الدخول",
  "Match at least one line to a stock item": "طابق بندًا واحدًا على الأقل مع صنف مخزون",
  "Message drafts are switched off for your organisation. A franchisor admin can turn them on in Organisation → AI.":
    "مسودات الرسائل متوقفة لمؤسستك. يمكن لمسؤول صاحب الامتياز الرئيسي تفعيلها في المؤسسة ← AI.",
  "Message stream is the stream ID from Postmark, e.g. outbound.":
    "حقل Message stream هو معرّف التدفق من Postmark، مثل outbound.",
  "Meta refused the message: {x}": "رفضت Meta الرسالة: {x}",
  Mismatch: "عدم تطابق",
  "Monthly statements: a day from 1 to 28, or the last day":
    "كشوف الحساب الشهرية: يوم من 1 إلى 28، أو اليوم الأخير",
  "Mr D": "Mr D",
  "Mr D direct is switched off for this organisation in Korvu HQ":
    "Mr D المباشر متوقف لهذه المؤسسة في Korvu HQ",
  "Mr D group {id} is listed twice.": "مجموعة Mr D ‏{id} مدرجة مرتين.",
  "Mr D has not taken a menu from this store yet: Send menu first":
    "لم يستلم Mr D قائمة من هذا الفرع بعد: أرسل القائمة أولًا",
  "Mr D orders come through Zuvazizaver, Mr D directly, or not at all.":
    "تصل طلبات Mr D عبر Zuvazizaver، أو من Mr D مباشرة، أو لا تصل إطلاقًا.",
  "Mr D sign-in failed: HTTP {status}": "فشل تسجيل الدخول إلى Mr D: HTTP {status}",
  "Mr D sign-in gave no access token": "لم يُرجع تسجيل الدخول إلى Mr D رمز وصول",
  "Name the event": "أعطِ الفعالية اسمًا",
  "Name the template": "أعطِ القالب اسمًا",
  "Name: 1 to 60 characters": "الاسم: من 1 إلى 60 حرفًا",
  "No API key is set.": "لم يُضبط مفتاح API.",
  "No DNS record for {host} yet. Add the CNAME record; changes can take up to an hour to show.":
    "لا يوجد سجل DNS لـ {host} بعد. أضف سجل CNAME؛ قد يستغرق ظهور التغييرات حتى ساعة.",
  "No HQ user for {email}. Ask your administrator to invite this address.":
    "لا يوجد مستخدم HQ للعنوان {email}. اطلب من مسؤولك دعوة هذا العنوان.",
  "No Korvu account at this address": "لا يوجد حساب Korvu على هذا العنوان",
  "No Mr D group for this store's brand (Organisation → Mr D → Settings)":
    "لا توجد مجموعة Mr D للعلامة التجارية لهذا الفرع (المؤسسة ← Mr D ← الإعدادات)",
  "No Mr D partner login for this organisation (Organisation → Mr D)":
    "لا توجد بيانات دخول شريك Mr D لهذه المؤسسة (المؤسسة ← Mr D)",
  "No WhatsApp number is connected for this brand": "لا يوجد رقم WhatsApp مرتبط بهذه العلامة التجارية",
  "No active vouchers to print": "لا توجد قسائم نشطة للطباعة",
  "No dump named {dump} in the bucket (only encrypted dumps this backup made can be restored).":
    "لا توجد في الحاوية نسخة بيانات باسم {dump} (لا يمكن استعادة إلا النسخ المشفّرة التي أنشأها هذا النسخ الاحتياطي).",
  "No menu could be read from that file. Try a sharper photo, straight on, in good light.":
    "تعذّرت قراءة أي قائمة من هذا الملف. جرّب صورة أوضح، ملتقطة من الأمام، وفي إضاءة جيدة.",
  "No menu is published for this store yet": "لم تُنشر قائمة لهذا المتجر بعد",
  "No menu yet": "لا توجد قائمة بعد",
  'No organisation "{org}". Pass --org-name to create it (no user accounts are created).':
    'لا توجد مؤسسة "{org}". مرّر --org-name لإنشائها (لا تُنشأ أي حسابات مستخدمين).',
  "No phone numbers or email addresses in the note":
    "لا تكتب أرقام هواتف أو عناوين بريد إلكتروني في الملاحظة",
  "No photo for this delivery (photos are kept for 30 days)":
    "لا توجد صورة لهذا التوصيل (تُحفظ الصور 30 يومًا)",
  "No prices on the list": "لا توجد أسعار في القائمة",
  "No shift open": "لا توجد مناوبة مفتوحة",
  "No signing secret is set": "لم يُضبط سر التوقيع",
  "No store with Zuvazizaver id {ext}": "لا يوجد متجر بمعرّف Zuvazizaver {ext}",
  "No stores are on this menu yet: put stores on it under Menu → Menus and stores first":
    "لا توجد فروع على هذه القائمة بعد: أضف إليها فروعًا من القائمة ← القوائم والمتاجر أولًا",
  "No such lesson": "لا يوجد درس كهذا",
  "No such link": "لا يوجد رابط كهذا",
  "No such order": "لا يوجد طلب كهذا",
  "No such ready-made template": "لا يوجد قالب جاهز كهذا",
  "No such starter course": "لا توجد دورة تمهيدية كهذه",
  "No such store in this organisation.": "لا يوجد فرع كهذا في هذه المؤسسة.",
  "No till of this store is online: switch one on and connect it to the internet first":
    "لا يوجد صندوق متصل في هذا الفرع: شغّل صندوقًا وصِله بالإنترنت أولًا",
  "No webhook address is set": "لم يُضبط عنوان webhook",
  "Not a PDF file": "ليس ملف PDF",
  "Not a valid device token": "رمز جهاز غير صالح",
  "Not a valid push subscription": "اشتراك إشعارات فورية غير صالح",
  "Not allowed": "غير مسموح",
  "Not available in a support session: people, sign-in, organisation and approvals stay with the client.":
    "غير متاح في جلسة دعم: يبقى الأشخاص وتسجيل الدخول والمؤسسة والموافقات بيد العميل.",
  "Not available on this server": "غير متاح على هذا الخادم",
  "Not available while the store is locked": "غير متاح ما دام الفرع مقفلًا",
  "Not enough in your wallet": "رصيد محفظتك غير كافٍ",
  "Not enough points": "النقاط غير كافية",
  "Not enough trading history to forecast yet (four weeks)": "سجل المبيعات غير كافٍ للتنبؤ بعد (أربعة أسابيع)",
  "Not found": "غير موجود",
  "Not found.": "غير موجود.",
  "Not on a trip: location is not shared": "لست في رحلة: لا تتم مشاركة الموقع",
  "Not on the menu: {bad}": "ليس في القائمة: {bad}",
  "Not on this store's staff list": "ليس في قائمة موظفي هذا الفرع",
  "Not one of your deliveries": "ليس من توصيلاتك",
  "Not open right now": "غير مفتوح الآن",
  "Not restarted: {x}": "لم تتم إعادة التشغيل: {x}",
  "Not set up yet: {x}.": "غير مُعدّ بعد: {x}.",
  "Not set up: {x}.": "غير مُعدّ: {x}.",
  "Not taking orders right now": "لا نستقبل الطلبات الآن",
  "Not your event": "ليست فعاليتك",
  "Not your store": "ليس فرعك",
  "Note: at most 120 characters": "الملاحظة: 120 حرفًا على الأكثر",
  "Nothing on this order that the voucher can pay": "لا يوجد في هذا الطلب ما يمكن دفعه بالقسيمة",
  "Nothing recorded for this person in the period": "لم يُسجّل شيء لهذا الشخص خلال الفترة",
  "Nothing rostered in the week of {from}": "لا توجد مناوبات مجدولة في أسبوع {from}",
  "Nothing rostered this week": "لا توجد مناوبات مجدولة هذا الأسبوع",
  "Nothing to order from this supplier now": "لا يوجد ما يُطلب من هذا المورّد الآن",
  "Nothing was counted on the sheet": "لم يُجرد شيء في الكشف",
  "Notifications are not set up": "الإشعارات غير مُعدّة",
  "Notifications are not set up on this server": "الإشعارات غير مُعدّة على هذا الخادم",
  "Number of uses: 1 or more, or empty for no limit":
    "عدد مرات الاستخدام: 1 أو أكثر، أو اتركه فارغًا لعدم وضع حد",
  "Off-site backup storage is not set up.": "مخزن النسخ الاحتياطي الخارجي غير مُعدّ.",
  "Official assessments are done by head office or regional managers":
    "يتولى المكتب الرئيسي أو المديرون الإقليميون إجراء التقييمات الرسمية",
  "Offline alert: 5 to 720 minutes": "تنبيه انقطاع الاتصال: من 5 إلى 720 دقيقة",
  "Offline limit: 1 hour to 14 days": "حد العمل دون اتصال: من ساعة إلى 14 يومًا",
  "One of the invoices chosen is already paid (or not in the stores you see)":
    "إحدى الفواتير المختارة مدفوعة بالفعل (أو ليست ضمن الفروع التي تراها)",
  "Online ordering is not available for this restaurant right now.":
    "الطلب عبر الإنترنت غير متاح لهذا المطعم الآن.",
  "Only PDFs and photos (JPEG, PNG or WebP) can be read. Save other files as a PDF first.":
    "لا يمكن قراءة إلا ملفات PDF والصور (JPEG أو PNG أو WebP). احفظ الملفات الأخرى بصيغة PDF أولًا.",
  "Only a draft can be published": "وحدها المسودة يمكن نشرها",
  "Only a fixed action is verified": "لا يُتحقق إلا من إجراء تم إصلاحه",
  "Only a franchisor admin can change AI settings.":
    "وحده مسؤول صاحب الامتياز الرئيسي يمكنه تغيير إعدادات AI.",
  "Only a franchisor admin can change fraud protection":
    "وحده مسؤول صاحب الامتياز الرئيسي يمكنه تغيير الحماية من الاحتيال",
  "Only a franchisor admin can change school holidays":
    "وحده مسؤول صاحب الامتياز الرئيسي يمكنه تغيير العطل المدرسية",
  "Only a franchisor admin can change the Google settings.":
    "وحده مسؤول صاحب الامتياز الرئيسي يمكنه تغيير إعدادات Google.",
  "Only a franchisor admin can change the card payment settings.":
    "وحده مسؤول صاحب الامتياز الرئيسي يمكنه تغيير إعدادات الدفع بالبطاقة.",
  "Only a franchisor admin can change the organisation's health checks":
    "وحده مسؤول صاحب الامتياز الرئيسي يمكنه تغيير فحوص الحالة للمؤسسة",
  "Only a franchisor admin can change the organisation's planning settings":
    "وحده مسؤول صاحب الامتياز الرئيسي يمكنه تغيير إعدادات التخطيط للمؤسسة",
  "Only a franchisor admin can change who is notified":
    "وحده مسؤول صاحب الامتياز الرئيسي يمكنه تغيير من يتلقى الإشعارات",
  "Only a franchisor admin can see or change API keys.":
    "وحده مسؤول صاحب الامتياز الرئيسي يمكنه عرض مفاتيح API أو تغييرها.",
  "Only a franchisor admin can see or change how delivery-app orders come in.":
    "وحده مسؤول صاحب الامتياز الرئيسي يمكنه عرض طريقة وصول طلبات تطبيقات التوصيل أو تغييرها.",
  "Only a franchisor admin can see or change the Uber Eats connection.":
    "وحده مسؤول صاحب الامتياز الرئيسي يمكنه عرض اتصال Uber Eats أو تغييره.",
  "Only a franchisor admin can see or change the WhatsApp settings.":
    "وحده مسؤول صاحب الامتياز الرئيسي يمكنه عرض إعدادات WhatsApp أو تغييرها.",
  "Only a franchisor admin can see or change the Zuvazizaver connection.":
    "وحده مسؤول صاحب الامتياز الرئيسي يمكنه عرض اتصال Zuvazizaver أو تغييره.",
  "Only a franchisor admin can switch live monitoring on or off":
    "وحده مسؤول صاحب الامتياز الرئيسي يمكنه تفعيل المراقبة المباشرة أو إيقافها",
  "Only a franchisor admin can switch these tools on or off for the organisation":
    "وحده مسؤول صاحب الامتياز الرئيسي يمكنه تفعيل هذه الأدوات للمؤسسة أو إيقافها",
  "Only a head office admin can see this": "وحده مسؤول المكتب الرئيسي يمكنه رؤية هذا",
  "Only a sent order can be closed": "وحده الطلب المُرسل يمكن إغلاقه",
  "Only an organisation admin can change the PIN length": "وحده مسؤول المؤسسة يمكنه تغيير طول رمز PIN",
  "Only an organisation admin can change the default for every store":
    "وحده مسؤول المؤسسة يمكنه تغيير الإعداد الافتراضي لكل الفروع",
  "Only head office (an admin or the brand manager) can recompute recipes":
    "وحده المكتب الرئيسي (مسؤول أو مدير العلامة التجارية) يمكنه إعادة حساب الوصفات",
  "Only head office (franchisor admins and the brand manager) manages menus and which stores sell them":
    "وحده المكتب الرئيسي (مسؤولو صاحب الامتياز الرئيسي ومدير العلامة التجارية) يمكنه إدارة القوائم وتحديد الفروع التي تبيعها",
  "Only head office admins and brand managers change upselling":
    "وحدهم مسؤولو المكتب الرئيسي ومديرو العلامات التجارية يمكنهم تغيير البيع الإضافي",
  "Only head office admins and brand managers do this":
    "وحدهم مسؤولو المكتب الرئيسي ومديرو العلامات التجارية يمكنهم فعل هذا",
  "Only head office can change the account defaults":
    "وحده المكتب الرئيسي يمكنه تغيير الإعدادات الافتراضية للحسابات",
  "Only head office can change the account mapping": "وحده المكتب الرئيسي يمكنه تغيير ربط الحسابات",
  "Only head office can change the invoice checks": "وحده المكتب الرئيسي يمكنه تغيير فحوص الفواتير",
  "Only head office can publish templates.": "وحده المكتب الرئيسي يمكنه نشر القوالب.",
  "Only head office can remove templates.": "وحده المكتب الرئيسي يمكنه إزالة القوالب.",
  "Only head office can set the sport data key": "وحده المكتب الرئيسي يمكنه ضبط مفتاح البيانات الرياضية",
  "Only head office cancels a voucher valid at other stores":
    "وحده المكتب الرئيسي يمكنه إلغاء قسيمة صالحة في فروع أخرى",
  "Only head office or the brand manager can change a store's health checks":
    "وحده المكتب الرئيسي أو مدير العلامة التجارية يمكنه تغيير فحوص الحالة للفرع",
  "Only head office or the brand manager can change a store's planning settings":
    "وحده المكتب الرئيسي أو مدير العلامة التجارية يمكنه تغيير إعدادات التخطيط للفرع",
  "Only head office or the brand manager can change a store's tools":
    "وحده المكتب الرئيسي أو مدير العلامة التجارية يمكنه تغيير أدوات الفرع",
  "Only head office or the franchisee can add credit notes and charges":
    "وحده المكتب الرئيسي أو صاحب الامتياز يمكنه إضافة إشعارات دائنة ورسوم",
  "Only head office or the franchisee can change a store's account defaults":
    "وحده المكتب الرئيسي أو صاحب الامتياز يمكنه تغيير الإعدادات الافتراضية لحسابات الفرع",
  "Only head office or the franchisee can change a store's accounts":
    "وحده المكتب الرئيسي أو صاحب الامتياز يمكنه تغيير حسابات الفرع",
  "Only head office or the franchisee can change customer accounts":
    "وحده المكتب الرئيسي أو صاحب الامتياز يمكنه تغيير حسابات العملاء",
  "Only head office or the franchisee can send statements":
    "وحده المكتب الرئيسي أو صاحب الامتياز يمكنه إرسال كشوف الحساب",
  "Only head office or the franchisee cancels vouchers":
    "وحده المكتب الرئيسي أو صاحب الامتياز يمكنه إلغاء القسائم",
  "Only head office or the franchisee makes vouchers":
    "وحده المكتب الرئيسي أو صاحب الامتياز يمكنه إنشاء القسائم",
  "Only head office or the store owner can change the expense accounts":
    "وحده المكتب الرئيسي أو مالك الفرع يمكنه تغيير حسابات المصروفات",
  "Only head office's admins and brand managers, the store's owner and Korvu support can view tills":
    "وحدهم مسؤولو المكتب الرئيسي ومديرو العلامات التجارية ومالك الفرع ودعم Korvu يمكنهم مشاهدة الصناديق",
  "Only head office's admins, the store's owner and Korvu support can restart devices":
    "وحدهم مسؤولو المكتب الرئيسي ومالك الفرع ودعم Korvu يمكنهم إعادة تشغيل الأجهزة",
  "Only head office's admins, the store's owner and support can open a device's settings":
    "وحدهم مسؤولو المكتب الرئيسي ومالك الفرع والدعم يمكنهم فتح إعدادات الجهاز",
  "Only head office, the franchisee or a regional manager can add credit notes and adjustments":
    "وحده المكتب الرئيسي أو صاحب الامتياز أو المدير الإقليمي يمكنه إضافة إشعارات دائنة وتسويات",
  "Only the brand team can change menu costs": "وحده فريق العلامة التجارية يمكنه تغيير تكاليف القائمة",
  "Only the brand team can edit the brand menu":
    "وحده فريق العلامة التجارية يمكنه تعديل قائمة العلامة التجارية",
  "Only the brand team can import into the brand menu":
    "وحده فريق العلامة التجارية يمكنه الاستيراد إلى قائمة العلامة التجارية",
  "Only the franchisor's admins can set franchise agreements":
    "وحدهم مسؤولو صاحب الامتياز الرئيسي يمكنهم تحديد اتفاقيات الامتياز",
  "Only the operator who asked for this access can use it.":
    "وحده المشغّل الذي طلب هذا الوصول يمكنه استخدامه.",
  "Only the organisation's admins change this": "وحدهم مسؤولو المؤسسة يمكنهم تغيير هذا",
  "Only the organisation's admins see this": "وحدهم مسؤولو المؤسسة يمكنهم رؤية هذا",
  "Only the owner can delete this report.": "وحده المالك يمكنه حذف هذا التقرير.",
  "Only the owner can schedule this report.": "وحده المالك يمكنه جدولة هذا التقرير.",
  "Only the owner can share this report.": "وحده المالك يمكنه مشاركة هذا التقرير.",
  "Only the owner or head office can change the morning briefing":
    "وحده المالك أو المكتب الرئيسي يمكنه تغيير الموجز الصباحي",
  "Only the owner, head office or the store's manager can change bookings":
    "وحده المالك أو المكتب الرئيسي أو مدير الفرع يمكنه تغيير الحجوزات",
  "Only the person it is assigned to (or the store's managers) marks it fixed":
    "وحده الشخص المكلّف به (أو مديرو الفرع) يمكنه وضع علامة الإصلاح عليه",
  "Only tills and screens can be restarted from here": "وحدها الصناديق والشاشات يمكن إعادة تشغيلها من هنا",
  "Operations intelligence is not reachable right now. The tills and the rest of HQ are not affected.":
    "لا يمكن الوصول إلى ذكاء العمليات الآن. لا يؤثر ذلك في الصناديق ولا في بقية HQ.",
  "Operations intelligence is not set up on this server.": "ذكاء العمليات غير مُعدّ على هذا الخادم.",
  "Order #{number} is already with a driver": "الطلب #{number} مع سائق بالفعل",
  "Order #{number} is not paid yet. Delivery orders are paid before dispatch":
    "الطلب #{number} لم يُدفع بعد. تُدفع طلبات التوصيل قبل إرسالها",
  "Order #{number} is voided": "الطلب #{number} ملغى",
  "Order #{number} was already marked not delivered": 'وُضعت على الطلب #{number} علامة "لم يُسلَّم" بالفعل',
  "Order not found": "الطلب غير موجود",
  "Order status messages are not available on this server.": "رسائل حالة الطلب غير متاحة على هذا الخادم.",
  "Order {external} was already received with different contents":
    "استُلم الطلب {external} مسبقًا بمحتوى مختلف",
  "Organisation not found": "لم يُعثر على المؤسسة",
  "Owners and managers above the store set sales targets":
    "يحدّد المالكون والمديرون فوق مستوى الفرع أهداف المبيعات",
  "PDF is larger than 20 MB": "ملف PDF أكبر من 20 ميغابايت",
  "PDFs must be under {x} MB": "يجب أن تكون ملفات PDF أصغر من {x} ميغابايت",
  "PIN must be 4-6 digits": "يجب أن يكون رمز PIN من 4 إلى 6 أرقام",
  "PINs are {PIN_MIN} to {PIN_MAX} digits": "تتكون رموز PIN من {PIN_MIN} إلى {PIN_MAX} أرقام",
  "PINs are {len} digits": "تتكون رموز PIN من {len} أرقام",
  POST: "POST",
  "POST an order here": "أرسل الطلب إلى هنا بطريقة POST",
  "POST only": "POST فقط",
  "Par levels must be zero or more": "يجب أن تكون مستويات المخزون المستهدفة صفرًا أو أكثر",
  "Part of this order was delivered: close it instead": "سُلّم جزء من هذا الطلب: أغلقه بدلًا من ذلك",
  "Pay at the till today: the till can't be reached right now, so no payment can be taken here.":
    "ادفع عند الصندوق اليوم: لا يمكن الوصول إلى الصندوق الآن، لذا لا يمكن قبول الدفع هنا.",
  "Pay-out not found": "لم يُعثر على السحب النقدي",
  "PayFast takes rand only: it is for organisations in South Africa (Organisation → Country and currency).":
    "لا يقبل PayFast إلا الراند: فهو للمؤسسات في جنوب أفريقيا (المؤسسة ← الدولة والعملة).",
  "Paying at the table is switched off here. Please pay your waiter.":
    "الدفع على الطاولة متوقف هنا. يُرجى الدفع للنادل.",
  "Payment could not start. Please try again": "تعذّر بدء الدفع. يُرجى المحاولة مرة أخرى",
  "Payment could not start: {description}": "تعذّر بدء الدفع: {description}",
  "Payment not found": "لم يُعثر على عملية الدفع",
  "Payment terms: 0 to 120 days after the statement": "شروط الدفع: من 0 إلى 120 يومًا بعد كشف الحساب",
  "Payments taken by a delivery app or online cannot be changed":
    "لا يمكن تغيير المدفوعات المحصّلة عبر تطبيق توصيل أو عبر الإنترنت",
  "Petty cash is for head office and the stores": "المصروفات النثرية مخصصة للمكتب الرئيسي والفروع",
  "Phone number ID {id} is already connected to another organisation on this server.":
    "Phone number ID {id} مرتبط بالفعل بمؤسسة أخرى على هذا الخادم.",
  "Phone number ID {id} is listed twice.": "Phone number ID {id} مدرج مرتين.",
  "Photo must be a JPEG/PNG under 400 KB": "يجب أن تكون الصورة بصيغة JPEG/PNG وأصغر من 400 كيلوبايت",
  "Photo not found": "لم يُعثر على الصورة",
  "Photos must be under {x} MB": "يجب أن تكون الصور أصغر من {x} ميغابايت",
  "Pick a colleague at this store": "اختر زميلًا في هذا الفرع",
  "Pick a date range.": "اختر نطاقًا زمنيًا.",
  "Pick a day that has started": "اختر يومًا قد بدأ",
  "Pick a file format": "اختر صيغة الملف",
  "Pick a gift voucher or a promo voucher": "اختر قسيمة هدية أو قسيمة ترويجية",
  "Pick a month like 2026-09": "اختر شهرًا بالشكل 2026-09",
  "Pick a payroll layout that takes codes": "اختر تنسيق رواتب يقبل الرموز",
  "Pick a province": "اختر مقاطعة",
  "Pick a restaurant first": "اختر مطعمًا أولًا",
  "Pick a staff member": "اختر موظفًا",
  "Pick a start and end date.": "اختر تاريخ البداية وتاريخ النهاية.",
  "Pick a stock item": "اختر صنف مخزون",
  "Pick a stock location for each": "اختر موقع مخزون لكل منها",
  "Pick a store": "اختر فرعًا",
  "Pick a supplier": "اختر مورّدًا",
  "Pick a time that has passed": "اختر وقتًا مضى",
  "Pick a tip from the list, or type an amount": "اختر إكرامية من القائمة، أو اكتب مبلغًا",
  "Pick an expense account": "اختر حساب مصروفات",
  "Pick an opening and a closing count": "اختر جردًا افتتاحيًا وجردًا ختاميًا",
  "Pick at least one brand, or all brands.": "اختر علامة تجارية واحدة على الأقل، أو كل العلامات التجارية.",
  "Pick at least one line": "اختر بندًا واحدًا على الأقل",
  "Pick at least one permission.": "اختر صلاحية واحدة على الأقل.",
  "Pick at least one store": "اختر فرعًا واحدًا على الأقل",
  "Pick at least one store, or leave the stores open.":
    "اختر فرعًا واحدًا على الأقل، أو اترك الفروع دون تحديد.",
  "Pick at most 120 days": "اختر 120 يومًا على الأكثر",
  "Pick at most 400 days": "اختر 400 يوم على الأكثر",
  "Pick at most {max} days": "اختر {max} يومًا على الأكثر",
  "Pick cash, card, QR or voucher": "اختر النقد أو البطاقة أو QR أو القسيمة",
  "Pick clock in, clock out, break start or break end":
    "اختر تسجيل الحضور أو تسجيل الانصراف أو بداية الاستراحة أو نهاية الاستراحة",
  "Pick one of the customer accounts": "اختر أحد حسابات العملاء",
  "Pick one of the stock locations": "اختر أحد مواقع المخزون",
  "Pick one of the store's stock locations": "اختر أحد مواقع المخزون في الفرع",
  "Pick one of the till roles for {name}": "اختر أحد أدوار الصندوق لـ {name}",
  "Pick one of your brands for each Mr D group.": "اختر إحدى علاماتك التجارية لكل مجموعة Mr D.",
  "Pick the date (not in the future)": "اختر التاريخ (على ألا يكون في المستقبل)",
  "Pick the date and time of the event (not in the past)":
    "اختر تاريخ الفعالية ووقتها (على ألا يكونا في الماضي)",
  "Pick the date it was paid": "اختر تاريخ الدفع",
  "Pick the date it was paid (not in the future)": "اختر تاريخ الدفع (على ألا يكون في المستقبل)",
  "Pick the date like 2026-10-31": "اختر التاريخ بالشكل 2026-10-31",
  "Pick the day of the week": "اختر يوم الأسبوع",
  "Pick the day the price starts": "اختر يوم بدء سريان السعر",
  "Pick the day to recompute from": "اختر اليوم الذي تبدأ منه إعادة الحساب",
  "Pick the last day of the promotion (on or after the first)":
    "اختر اليوم الأخير للعرض الترويجي (في يومه الأول أو بعده)",
  "Pick the new time": "اختر الوقت الجديد",
  "Pick the quiet hours the discount applies to": "اختر الساعات الهادئة التي يسري فيها الخصم",
  "Pick the shift": "اختر المناوبة",
  "Pick the statement date": "اختر تاريخ كشف الحساب",
  "Pick the stations this screen shows (none = every station)":
    "اختر المحطات التي تعرضها هذه الشاشة (بلا اختيار = كل المحطات)",
  "Pick the store this is for": "اختر الفرع المعني",
  "Pick the store(s) the event is for": "اختر الفرع أو الفروع التي تخصها الفعالية",
  "Pick the stores": "اختر الفروع",
  "Pick the stores to put on this menu": "اختر الفروع التي تريد وضعها على هذه القائمة",
  "Pick the supplier first": "اختر المورّد أولًا",
  "Pick the time": "اختر الوقت",
  "Pick the weekday of the statement": "اختر يوم الأسبوع لكشف الحساب",
  "Pick two different locations": "اختر موقعين مختلفين",
  "Pick up the order first": "استلم الطلب أولًا",
  "Pick what to count": "اختر ما تريد جرده",
  "Pick where the stock comes from and where it goes": "اختر مصدر المخزون ووجهته",
  "Pick who owns the course": "اختر مالك الدورة",
  Pictures: "الصور",
  "Please add a phone number.": "يُرجى إضافة رقم هاتف.",
  "Please add a valid email address.": "يُرجى إضافة عنوان بريد إلكتروني صالح.",
  "Please add a valid mobile number, e.g. 082 123 4567.": "يُرجى إضافة رقم جوال صالح، مثل 082 123 4567.",
  "Please add an email address we can reply to.": "يُرجى إضافة عنوان بريد إلكتروني يمكننا الرد عليه.",
  "Please add the name of your business.": "يُرجى إضافة اسم نشاطك التجاري.",
  "Please add your company name.": "يُرجى إضافة اسم شركتك.",
  "Please add your company's registration number.": "يُرجى إضافة رقم تسجيل شركتك.",
  "Please add your name.": "يُرجى إضافة اسمك.",
  "Please log in": "يُرجى تسجيل الدخول",
  "Please sign in": "يُرجى تسجيل الدخول",
  "Please tell us about the clients you look after now.": "يُرجى إخبارنا عن العملاء الذين تخدمهم حاليًا.",
  "Please tick that we may contact you about this application.":
    "يُرجى تحديد خانة الموافقة على تواصلنا معك بشأن هذا الطلب.",
  "Postgres bridge failed: {x}": "فشل جسر Postgres: {x}",
  "Postgres connection lost: {why}": "انقطع الاتصال بـ Postgres: {why}",
  "Postgres did not answer within {waitMs} ms ({x})": "لم يستجب Postgres خلال {waitMs} مللي ثانية ({x})",
  "Postmark answered HTTP {status}": "ردّ Postmark بـ HTTP {status}",
  "Price must be zero or more": "يجب أن يكون السعر صفرًا أو أكثر",
  "Quantities must be zero or more": "يجب أن تكون الكميات صفرًا أو أكثر",
  "Quote not found": "لم يُعثر على عرض السعر",
  "Read-only": "للقراءة فقط",
  "Read-only access": "وصول للقراءة فقط",
  'Reading invoices is off: switch on "Read supplier invoices" in Organisation → AI assistance':
    'قراءة الفواتير متوقفة: فعّل "قراءة فواتير المورّدين" في المؤسسة ← مساعدة AI',
  "Reading menus with AI is switched off for your organisation. A franchisor admin can switch it on in Organisation → AI assistant.":
    "قراءة القوائم باستخدام AI متوقفة لمؤسستك. يمكن لمسؤول صاحب الامتياز الرئيسي تفعيلها في المؤسسة ← مساعد AI.",
  "Redeem at least {min_redeem} points": "استبدل {min_redeem} نقطة على الأقل",
  "Releases are published by Korvu (tools/release-edge with the HQ token)":
    "تنشر Korvu الإصدارات (tools/release-edge مع رمز HQ)",
  "Remote view is off for this organisation (Organisation → Settings)":
    "العرض عن بُعد متوقف لهذه المؤسسة (المؤسسة ← الإعدادات)",
  "Remote view is off, view or control": "إعداد العرض عن بُعد: متوقف أو مشاهدة أو تحكّم",
  "Reply-to is not a valid email address.": "عنوان الرد غير صالح كعنوان بريد إلكتروني.",
  "Report definition missing.": "تعريف التقرير مفقود.",
  "Report not found.": "لم يُعثر على التقرير.",
  "Request not found": "لم يُعثر على الطلب",
  "Review themes are switched off for your organisation. A franchisor admin can turn them on in Organisation → AI.":
    "محاور المراجعات متوقفة لمؤسستك. يمكن لمسؤول صاحب الامتياز الرئيسي تفعيلها في المؤسسة ← AI.",
  "Reviews are not available on this server.": "المراجعات غير متاحة على هذا الخادم.",
  "Role must be till, kds or board": "يجب أن يكون الدور till أو kds أو board",
  "Rosters are not available": "جداول المناوبات غير متاحة",
  SMS: "SMS",
  "SMS is not set up on this server": "خدمة SMS غير مُعدّة على هذا الخادم",
  "SOP search is not configured": "البحث في إجراءات التشغيل القياسية غير مُهيأ",
  "Save the OAuth client ID and secret first.": "احفظ OAuth client ID والسر أولًا.",
  "Save the secret key first.": "احفظ المفتاح السري أولًا.",
  "Save the video as MP4 (H.264): this is a QuickTime or audio file.":
    "احفظ الفيديو بصيغة MP4 (H.264): هذا ملف QuickTime أو ملف صوتي.",
  "Saved card not found": "لم يُعثر على البطاقة المحفوظة",
  "Say briefly why you could not deliver": "اذكر باختصار سبب تعذّر التوصيل",
  "Say from how many guests the service charge is added": "حدّد عدد الضيوف الذي تُضاف رسوم الخدمة ابتداءً منه",
  "Say what is still wrong": "اذكر ما لم يُصلح بعد",
  "Say what it is for": "اذكر الغرض منه",
  "Say what the credit note or charge is for": "اذكر الغرض من الإشعار الدائن أو الرسم",
  "Say what was done": "اذكر ما تم عمله",
  "Say what was done (a short note)": "اذكر ما تم عمله (ملاحظة قصيرة)",
  "Say what was found and decided (a short note)": "اذكر ما تبيّن وما تقرر (ملاحظة قصيرة)",
  "Say why it is cancelled": "اذكر سبب الإلغاء",
  "Say why it is not a problem": "اذكر لماذا لا يُعدّ هذا مشكلة",
  "Say why it is reversed": "اذكر سبب عكس القيد",
  "Say why it is voided": "اذكر سبب الإلغاء",
  "Say why the tender is being corrected": "اذكر سبب تصحيح طريقة الدفع",
  "Say why the time is being changed": "اذكر سبب تغيير الوقت",
  "Say why the voucher is cancelled": "اذكر سبب إلغاء القسيمة",
  "Say why you need access (the client sees this).": "اذكر سبب حاجتك إلى الوصول (يراه العميل).",
  "Schedule not found": "لم يُعثر على الجدول الزمني",
  'School holiday "{x}": from and to as dates, from first':
    'العطلة المدرسية "{x}": البداية والنهاية تاريخان، وتاريخ "من" أولًا',
  "Security check failed, please try again": "فشل التحقق الأمني، يُرجى المحاولة مرة أخرى",
  "Send rosters to staff by email, SMS, both, or not at all":
    "أرسل جداول المناوبات إلى الموظفين بالبريد الإلكتروني أو SMS أو كليهما، أو لا ترسلها إطلاقًا",
  "Send the list of roles": "أرسل قائمة الأدوار",
  "Send the order first": "أرسل الطلب أولًا",
  "Send the tools as { name: true | false }": "أرسل الأدوات بالشكل { name: true | false }",
  "Server settings are for this server's administrators.": "إعدادات الخادم مخصصة لمسؤولي هذا الخادم.",
  "Service charge: 0.5% to 50%": "رسوم الخدمة: من 0.5% إلى 50%",
  "Service charge: from 1 to 99 guests": "رسوم الخدمة: من 1 إلى 99 ضيفًا",
  "Set a supplier for these items first (HQ → Stock → Purchasing)":
    "حدّد مورّدًا لهذه الأصناف أولًا (HQ ← المخزون ← المشتريات)",
  "Set up WhatsApp first: connect a WhatsApp number for this brand above, then switch on order status messages.":
    "أعدّ WhatsApp أولًا: اربط رقم WhatsApp لهذه العلامة التجارية أعلاه، ثم فعّل رسائل حالة الطلب.",
  "Set {x} before switching the backup on.": "اضبط {x} قبل تفعيل النسخ الاحتياطي.",
  "Set {x} first.": "اضبط {x} أولًا.",
  "Shift not found": "لم يُعثر على المناوبة",
  "Sign in again": "سجّل الدخول مرة أخرى",
  "Sign in with Google is not set up on this server. Sign in with your email and password.":
    "«تسجيل الدخول باستخدام Google» غير مُعدّ على هذا الخادم. سجّل الدخول ببريدك الإلكتروني وكلمة المرور.",
  "Slow down": "تمهّل",
  "Slow down a little": "تمهّل قليلًا",
  "Someone else approves your own change": "يجب أن يوافق شخص آخر على تغييرك",
  "Someone other than the person who fixed it verifies it": "يتحقق منه شخص غير الذي أصلحه",
  "Something went wrong": "حدث خطأ ما",
  "Something went wrong. Please try again.": "حدث خطأ ما. يُرجى المحاولة مرة أخرى.",
  "Speed of service is not available on this server.": "سرعة الخدمة غير متاحة على هذا الخادم.",
  "Spend at least {x} to use this voucher": "أنفق {x} على الأقل لاستخدام هذه القسيمة",
  "Split between 2 and 30 people": "قسّم الفاتورة على ما بين 2 و30 شخصًا",
  "Sport: a list of {x}": "الرياضة: قائمة من {x}",
  "Staff get 1 to 30 minutes to answer an order.": "مهلة الموظفين للرد على الطلب من 1 إلى 30 دقيقة.",
  'Staff member "{staff}" not found': 'لم يُعثر على الموظف "{staff}"',
  "Staff still have the {name} role: give them another role first":
    "لا يزال هناك موظفون بدور {name}: أعطهم دورًا آخر أولًا",
  "Staff training is not on at this store": "تدريب الموظفين غير مفعّل في هذا الفرع",
  "Staff training is not on for your stores": "تدريب الموظفين غير مفعّل لفروعك",
  "Statements: weekly, fortnightly or monthly": "كشوف الحساب: أسبوعية أو كل أسبوعين أو شهرية",
  "Status: open, confirmed or dismissed": "الحالة: open أو confirmed أو dismissed",
  "Status: open, reviewing or closed": "الحالة: open أو reviewing أو closed",
  "Stock figures are not available on this server.": "أرقام المخزون غير متاحة على هذا الخادم.",
  "Stock is not available": "المخزون غير متاح",
  "Stock is not available on this server": "المخزون غير متاح على هذا الخادم",
  "Store managers and above change a store's courses": "يغيّر مديرو الفروع ومن فوقهم دورات الفرع",
  "Store managers and above sign off training": "يعتمد مديرو الفروع ومن فوقهم إتمام التدريب",
  "Store not found": "لم يُعثر على الفرع",
  "Store not found (or Staff training is not on for it)":
    "لم يُعثر على الفرع (أو أن تدريب الموظفين غير مفعّل له)",
  "Store not found (or Store assessments is not on for it)":
    "لم يُعثر على الفرع (أو أن تقييمات المتاجر غير مفعّلة له)",
  "Store set-up is not available on this server.": "إعداد الفرع غير متاح على هذا الخادم.",
  "Store {id} belongs to another organisation": "الفرع {id} تابع لمؤسسة أخرى",
  "Stripe answered {status}: {x}": "ردّ Stripe بـ {status}: {x}",
  "Suggest this week or a later one": "اطلب اقتراحًا لهذا الأسبوع أو لأسبوع لاحق",
  "Suggested orders are": "الطلبات المقترحة",
  "Suggested rosters are off for this store (HQ → Planning → Settings)":
    "جداول المناوبات المقترحة متوقفة لهذا الفرع (HQ → التخطيط → الإعدادات)",
  "Supplier not found": "لم يُعثر على المورّد",
  "Support access is read-only here": "وصول الدعم هنا للقراءة فقط",
  "Support can look but not change alerts": "يمكن للدعم الاطلاع على التنبيهات دون تغييرها",
  "Support can look but not change case files": "يمكن للدعم الاطلاع على ملفات القضايا دون تغييرها",
  "Support sessions cannot change the main till": "لا يمكن تغيير الصندوق الرئيسي في جلسات الدعم",
  "Support sessions cannot remove screens": "لا يمكن إزالة الشاشات في جلسات الدعم",
  "Support sessions cannot unlock, lock or release tablets":
    "لا يمكن فتح قفل الأجهزة اللوحية أو قفلها أو تحريرها في جلسات الدعم",
  "Swap request not found": "لم يُعثر على طلب التبديل",
  "Switch Mr D direct on for the organisation first (Organisation → Mr D).":
    "شغّل Mr D المباشر للمؤسسة أولًا (المؤسسة ← Mr D).",
  "Switch Uber Eats direct on for the organisation first (Organisation → Uber Eats).":
    "فعّل Uber Eats المباشر للمؤسسة أولًا (المؤسسة → Uber Eats).",
  "Take 1 to 3 orders per trip": "خذ من 1 إلى 3 طلبات في كل رحلة",
  "Take a photo of the invoice first": "التقط صورة للفاتورة أولًا",
  "Take control first": "تولَّ التحكّم أولًا",
  "Team: one of {x}, or none": "الفريق: واحد من {x}، أو لا شيء",
  "Template not found": "لم يُعثر على القالب",
  "Template not found.": "لم يُعثر على القالب.",
  "That Google location is already linked to {x}.": "موقع Google هذا مرتبط بالفعل بـ {x}.",
  "That PDF has {pages} pages: upload at most {maxPdfPages} at a time (just the menu pages)":
    "في ملف PDF هذا {pages} صفحة: ارفع {maxPdfPages} على الأكثر في كل مرة (صفحات القائمة فقط)",
  "That address is already used by another organisation.": "هذا العنوان تستخدمه مؤسسة أخرى بالفعل.",
  "That address is not an image": "هذا العنوان ليس صورة",
  "That address is reserved. Pick another one.": "هذا العنوان محجوز. اختر عنوانًا آخر.",
  "That address is taken.": "هذا العنوان مستخدم.",
  "That address is too long.": "هذا العنوان طويل جدًا.",
  "That code has expired. Ask your manager for a new one.":
    "انتهت صلاحية هذا الرمز. اطلب من مديرك رمزًا جديدًا.",
  "That code is for a {role}": "هذا الرمز مخصص لـ {role}",
  "That code is in use": "هذا الرمز قيد الاستخدام",
  "That code is not valid. Check it, or ask your manager for a set-up link.":
    "هذا الرمز غير صالح. تحقق منه، أو اطلب من مديرك رابط إعداد.",
  "That code was already used": "استُخدم هذا الرمز بالفعل",
  "That course does not reach this store": "هذه الدورة لا تشمل هذا الفرع",
  "That date range is too long for this breakdown (at most {max} days).":
    "هذا النطاق الزمني طويل جدًا لهذا التقسيم ({max} يومًا على الأكثر).",
  "That device has not connected to head office": "لم يتصل هذا الجهاز بالمكتب الرئيسي",
  "That device is not blocked": "هذا الجهاز غير محظور",
  "That does not look like a Google Maps API key (they start with AIza and hold no spaces).":
    "لا يبدو هذا مفتاح API لـ Google Maps (تبدأ هذه المفاتيح بـ AIza ولا تحتوي على مسافات).",
  "That does not look like a Google OAuth client ID (it ends in .apps.googleusercontent.com).":
    "لا يبدو هذا Google OAuth client ID (ينتهي بـ ‎.apps.googleusercontent.com).",
  "That does not look like a Google OAuth client secret (they usually start with GOCSPX-).":
    "لا يبدو هذا سر عميل Google OAuth (يبدأ عادة بـ GOCSPX-).",
  "That does not look like a Meta access token. Copy the permanent token of your System User (Business Settings → System users → Generate token).":
    "لا يبدو هذا رمز وصول من Meta. انسخ الرمز الدائم لمستخدم النظام لديك (Business Settings → System users → Generate token).",
  "That does not look like a Postmark Server API token (Postmark → your server → API Tokens).":
    "لا يبدو هذا رمز API لخادم Postmark (Postmark ← خادمك ← API Tokens).",
  "That does not look like a TheSportsDB key (letters and numbers only)":
    "لا يبدو هذا مفتاح TheSportsDB (أحرف وأرقام فقط)",
  "That does not look like a secret access key (40 characters, shown once when the key is created).":
    "لا يبدو هذا مفتاح وصول سريًا (40 حرفًا، يظهر مرة واحدة عند إنشاء المفتاح).",
  "That does not look like an Anthropic API key (they start with sk-ant-)":
    "لا يبدو هذا مفتاح API من Anthropic (تبدأ هذه المفاتيح بـ sk-ant-)",
  "That does not look like an OAuth client ID (it ends in .apps.googleusercontent.com).":
    "لا يبدو هذا OAuth client ID (ينتهي بـ .apps.googleusercontent.com).",
  "That does not look like an OAuth client secret.": "لا يبدو هذا سر عميل OAuth.",
  "That does not look like an access key ID (letters and digits, e.g. AKIA… or a 20-character Wasabi key).":
    "لا يبدو هذا معرّف مفتاح وصول (أحرف وأرقام، مثل AKIA… أو مفتاح Wasabi من 20 حرفًا).",
  "That does not look like an app secret. Copy it from your Meta app: App settings → Basic → App secret.":
    "لا يبدو هذا سر تطبيق. انسخه من تطبيق Meta: App settings → Basic → App secret.",
  "That draft belongs to someone else": "هذه المسودة تخص شخصًا آخر",
  "That email address does not look right": "لا يبدو عنوان البريد الإلكتروني هذا صحيحًا",
  "That email address doesn't look right": "لا يبدو عنوان البريد الإلكتروني هذا صحيحًا",
  "That email already has a Korvu HQ login.": "لهذا البريد الإلكتروني حساب دخول إلى Korvu HQ بالفعل.",
  "That email already has a Korvu HQ login. Sign in instead.":
    "لهذا البريد الإلكتروني حساب دخول إلى Korvu HQ بالفعل. سجّل الدخول بدلًا من ذلك.",
  "That file belongs to someone else": "هذا الملف يخص شخصًا آخر",
  "That file has more menu than can be read in one go. Split the PDF, or upload photos of each page.":
    "القائمة في هذا الملف أكبر من أن تُقرأ دفعة واحدة. قسّم ملف PDF، أو ارفع صورة لكل صفحة.",
  "That file is too big: up to {x} (this one is {x2}).": "هذا الملف كبير جدًا: الحد {x} (وحجمه {x2}).",
  "That file is too big: up to {x}.": "هذا الملف كبير جدًا: الحد {x}.",
  "That invoice is not on this account": "هذه الفاتورة ليست على هذا الحساب",
  "That invoice was received already": "استُلمت هذه الفاتورة بالفعل",
  "That invoice was received already: change it on the delivery":
    "استُلمت هذه الفاتورة بالفعل: غيّرها من سجل التسليم",
  "That is a big order: please order at the counter": "هذا طلب كبير: يُرجى الطلب عند الكاونتر",
  "That is not a valid address. Use letters, digits, dashes and dots, e.g. orders.example.com.":
    "هذا العنوان غير صالح. استخدم الأحرف والأرقام والشرطات والنقاط، مثل orders.example.com.",
  "That is not a voucher number: check the digits": "هذا ليس رقم قسيمة: تحقق من الأرقام",
  "That is not an Uber store id.": "هذا ليس معرّف متجر Uber.",
  "That is the publishable key (pk_…). Paste the secret key: Stripe → Developers → API keys → Secret key (sk_live_ or sk_test_).":
    "هذا هو المفتاح القابل للنشر (pk_…). الصق المفتاح السري: Stripe → Developers → API keys → Secret key (sk_live_ أو sk_test_).",
  "That is your own organisation.": "هذه مؤسستك أنت.",
  "That item is not in this period": "هذا الصنف ليس ضمن هذه الفترة",
  "That item was not sold in this period": "لم يُبع هذا الصنف في هذه الفترة",
  "That lesson is not a sign-off": "هذا الدرس ليس درس اعتماد",
  "That menu does not exist (it may have been deleted)": "هذه القائمة غير موجودة (ربما حُذفت)",
  "That menu is incomplete: items, categories, ingredients, deals, sizes, toppings and stations are all required":
    "هذه القائمة غير مكتملة: تلزم الأصناف والفئات والمكوّنات والعروض والأحجام والإضافات والمحطات جميعها",
  "That order is not available for delivery": "هذا الطلب غير متاح للتوصيل",
  "That password is too long.": "كلمة المرور هذه طويلة جدًا.",
  "That payment is already {to}": "عملية الدفع هذه مسجّلة بالفعل بطريقة {to}",
  "That payment was refunded; it cannot be corrected": "استُردّ مبلغ عملية الدفع هذه؛ لا يمكن تصحيحها",
  "That person cannot see this store": "لا يمكن لهذا الشخص رؤية هذا الفرع",
  "That phone number ID is not one of yours.": "معرّف رقم الهاتف هذا ليس من معرّفاتك.",
  "That photo belongs to another store": "هذه الصورة تخص فرعًا آخر",
  "That photo is too big: the app shrinks photos, take it again":
    "هذه الصورة كبيرة جدًا: التطبيق يصغّر الصور، فالتقطها مرة أخرى",
  "That punch was not found": "لم يُعثر على تسجيل الدوام هذا",
  "That redemption is for another voucher": "عملية الاستبدال هذه تخص قسيمة أخرى",
  "That redemption was cancelled; try again": "أُلغيت عملية الاستبدال هذه؛ أعد المحاولة",
  "That restaurant is not in the Korvu app": "هذا المطعم ليس في تطبيق Korvu",
  "That saved card can't be used at this restaurant. Pay with a new card":
    "لا يمكن استخدام هذه البطاقة المحفوظة في هذا المطعم. ادفع ببطاقة جديدة",
  "That shift is not one of your published shifts from today on":
    "هذه المناوبة ليست من مناوباتك المنشورة من اليوم فصاعدًا",
  "That template is not available at this store": "هذا القالب غير متاح في هذا الفرع",
  "That time is before the clock-in": "هذا الوقت يسبق تسجيل الحضور",
  "That tip doesn't look right": "لا تبدو هذه الإكرامية صحيحة",
  "That voucher code is already used; choose another": "رمز القسيمة هذا مستخدم بالفعل؛ اختر رمزًا آخر",
  "The AI key is set in the server environment (ANTHROPIC_API_KEY); remove it there.":
    "مفتاح AI مضبوط في بيئة الخادم (ANTHROPIC_API_KEY)؛ أزله من هناك.",
  "The AI model could not read that file just now. Try again in a minute.":
    "تعذّر على نموذج AI قراءة هذا الملف الآن. أعد المحاولة بعد دقيقة.",
  "The Google Maps key is set in the server environment (KORVU_GOOGLE_MAPS_KEY). Change it there, or remove it to manage it here.":
    "مفتاح Google Maps مضبوط في بيئة الخادم (KORVU_GOOGLE_MAPS_KEY). غيّره هناك، أو أزله لتديره من هنا.",
  "The Google Maps key is set in the server environment (KORVU_GOOGLE_MAPS_KEY); remove it there.":
    "مفتاح Google Maps مضبوط في بيئة الخادم (KORVU_GOOGLE_MAPS_KEY)؛ أزله من هناك.",
  "The Google sign-in took too long. Start again from HQ.":
    "استغرق تسجيل الدخول إلى Google وقتًا طويلًا. ابدأ من جديد من HQ.",
  "The Mr D menu type is restaurant or group.": "نوع قائمة Mr D هو restaurant أو group.",
  "The Mr D partner login is the email address Mr D registered for you.":
    "اسم دخول شريك Mr D هو عنوان البريد الإلكتروني الذي سجّله لك Mr D.",
  "The Mr D store id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "معرّف متجر Mr D حتى 64 خانة من الأحرف أو الأرقام أو النقاط أو الشرطات أو النقطتين الرأسيتين أو الشرطات السفلية.",
  "The Mr D uplift is a percentage from 0 to 100, or a whole number of cents per item.":
    "زيادة سعر Mr D نسبة مئوية من 0 إلى 100، أو عدد صحيح بالسنت لكل صنف.",
  "The OAuth client was removed. Save it again in HQ.": "أُزيل عميل OAuth. احفظه مرة أخرى في HQ.",
  "The Uber Eats uplift is a percentage from 0 to 100, or a whole number of cents per item.":
    "زيادة سعر Uber Eats نسبة مئوية من 0 إلى 100، أو عدد صحيح بالسنت لكل صنف.",
  "The Uber sign-in took too long. Start again from HQ.":
    "استغرق تسجيل الدخول إلى Uber وقتًا طويلًا. ابدأ من جديد من HQ.",
  "The VAT must be less than the amount": "يجب أن تكون ضريبة القيمة المضافة أقل من المبلغ",
  "The WhatsApp Business Account ID is the long number in Meta (WhatsApp Manager → Account tools, or the API Setup page).":
    "معرّف WhatsApp Business Account هو الرقم الطويل في Meta (WhatsApp Manager → Account tools، أو صفحة API Setup).",
  "The Zuvazizaver store id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "معرّف متجر Zuvazizaver حتى 64 خانة من الأحرف أو الأرقام أو النقاط أو الشرطات أو النقطتين الرأسيتين أو الشرطات السفلية.",
  "The accounting export is for head office and franchisees":
    "التصدير المحاسبي مخصص للمكتب الرئيسي وأصحاب الامتياز",
  "The agreement id is not valid": "معرّف الاتفاقية غير صالح",
  "The amount must be a positive whole number of cents": "يجب أن يكون المبلغ عددًا صحيحًا موجبًا بالسنت",
  "The assessor or head office cancels an action": "يتولى المقيّم أو المكتب الرئيسي إلغاء الإجراء",
  "The assessor or head office changes this action": "يتولى المقيّم أو المكتب الرئيسي تغيير هذا الإجراء",
  "The assessor or head office verifies": "يتولى المقيّم أو المكتب الرئيسي التحقق",
  'The assistant is switched off for your organisation. A franchisor admin can turn on "Ask your data" or "Answers from your SOPs" in Organisation → AI.':
    'المساعد متوقف لمؤسستك. يمكن لمسؤول صاحب الامتياز الرئيسي تفعيل "اسأل بياناتك" أو "إجابات من إجراءات التشغيل القياسية لديك" في المؤسسة ← AI.',
  "The assistant isn't set up on this server.": "المساعد غير مُعدّ على هذا الخادم.",
  "The backup passphrase is set in the server environment (KORVU_BACKUP_PASSPHRASE); change it there.":
    "عبارة مرور النسخ الاحتياطي مضبوطة في بيئة الخادم (KORVU_BACKUP_PASSPHRASE)؛ غيّرها هناك.",
  "The backup passphrase is set in the server environment; remove it there.":
    "عبارة مرور النسخ الاحتياطي مضبوطة في بيئة الخادم؛ أزلها من هناك.",
  "The backup passphrase may not start or end with a space.":
    "لا يجوز أن تبدأ عبارة مرور النسخ الاحتياطي بمسافة أو تنتهي بها.",
  "The backup passphrase needs at least {MIN_PASSPHRASE} characters (a few unrelated words is good).":
    "تحتاج عبارة مرور النسخ الاحتياطي إلى {MIN_PASSPHRASE} حرفًا على الأقل (بضع كلمات غير مترابطة خيار جيد).",
  "The backup storage is set in the server environment (KORVU_BACKUP_S3_*). Change it there, or remove it to manage it here.":
    "مخزن النسخ الاحتياطي مضبوط في بيئة الخادم (KORVU_BACKUP_S3_*). غيّره هناك، أو أزله لتديره من هنا.",
  "The backup storage is set in the server environment; remove it there.":
    "مخزن النسخ الاحتياطي مضبوط في بيئة الخادم؛ أزله من هناك.",
  "The body is not JSON": "محتوى الطلب ليس بصيغة JSON",
  "The body is not valid JSON": "صيغة JSON في محتوى الطلب غير صالحة",
  "The brand already has a menu called {clean}": "لدى العلامة التجارية بالفعل قائمة باسم {clean}",
  "The brand sets this store's service style": "تحدّد العلامة التجارية أسلوب الخدمة في هذا الفرع",
  "The card payment could not start. Please try again, or pay your waiter.":
    "تعذّر بدء الدفع بالبطاقة. يُرجى المحاولة مرة أخرى، أو الدفع للنادل.",
  "The card payment could not start: {description}": "تعذّر بدء الدفع بالبطاقة: {description}",
  "The client has not approved this request yet.": "لم يوافق العميل على هذا الطلب بعد.",
  "The credit limit is an amount in cents, or none": "حد الائتمان مبلغ بالسنت، أو بلا حد",
  "The credit limit is an amount, or blank for none": "حد الائتمان مبلغ، أو يُترك فارغًا لعدم وضع حد",
  "The dashboard is not available on this server.": "لوحة المعلومات غير متاحة على هذا الخادم.",
  "The default menu can't be deleted": "لا يمكن حذف القائمة الافتراضية",
  "The deposit is more than the quote": "العربون أكبر من قيمة عرض السعر",
  "The device did not answer: its Korvu screen may be closed, or its app is too old to restart from head office":
    "لم يستجب الجهاز: قد تكون شاشة Korvu عليه مغلقة، أو أن تطبيقه أقدم من أن يُعاد تشغيله من المكتب الرئيسي",
  "The discount is a % from 0 to 99": "الخصم نسبة مئوية من 0 إلى 99",
  "The due day is YYYY-MM-DD": "يُكتب يوم الاستحقاق بالشكل YYYY-MM-DD",
  "The endpoint is a host name like s3.example.com, or a URL.":
    "نقطة النهاية اسم مضيف مثل s3.example.com، أو عنوان URL.",
  "The endpoint is only the host (and port), without a path.":
    "نقطة النهاية هي المضيف (والمنفذ) فقط، دون مسار.",
  "The error corrections report is not available on this server":
    "تقرير تصحيح الأخطاء غير متاح على هذا الخادم",
  "The event has passed. Change the date first.": "مضى موعد الفعالية. غيّر التاريخ أولًا.",
  "The expiry date must be in the future": "يجب أن يكون تاريخ انتهاء الصلاحية في المستقبل",
  "The file is empty": "الملف فارغ",
  "The file is too big": "الملف كبير جدًا",
  "The file is too short to be an encrypted Korvu backup file.":
    "الملف أقصر من أن يكون ملف نسخة احتياطية مشفّرة من Korvu.",
  "The financial year starts in month 1 to 12": "تبدأ السنة المالية في شهر من 1 إلى 12",
  "The folder may use letters, digits, dots, hyphens, underscores and slashes.":
    "يمكن أن يحتوي اسم المجلد على أحرف وأرقام ونقاط وشرطات وشرطات سفلية وشرطات مائلة.",
  "The forecast only reaches four weeks ahead": "لا تمتد التوقعات إلا أربعة أسابيع قادمة",
  "The form can't send right now. Please email {DEMO_INBOX}.":
    "لا يمكن إرسال النموذج الآن. يُرجى مراسلتنا بالبريد الإلكتروني على {DEMO_INBOX}.",
  "The invoice pages are still uploading. Try again in a moment.":
    "لا تزال صفحات الفاتورة قيد الرفع. أعد المحاولة بعد لحظات.",
  "The logo must be a PNG or WebP image": "يجب أن يكون الشعار صورة PNG أو WebP",
  "The menu has {x} problem(s): {x2}": "في القائمة {x} مشكلة/مشكلات: {x2}",
  "The merchant ID is the number on your PayFast dashboard (Settings → Developer settings), e.g. 10012345.":
    "Merchant ID هو الرقم الظاهر في لوحة معلومات PayFast لديك (Settings → Developer settings)، مثل 10012345.",
  "The merchant key is the letters and numbers in PayFast under Settings → Developer settings, e.g. a1b2c3d4e5f6g.":
    "Merchant key هو الأحرف والأرقام الموجودة في PayFast ضمن Settings → Developer settings، مثل a1b2c3d4e5f6g.",
  "The name is too long (80 characters at most).": "الاسم طويل جدًا (80 حرفًا على الأكثر).",
  "The new price must be above zero": "يجب أن يكون السعر الجديد أكبر من صفر",
  "The order has no cart items": "لا توجد أصناف في سلة الطلب",
  "The order is already at the store: take the payment on the till":
    "وصل الطلب إلى الفرع بالفعل: حصّل المبلغ على الصندوق",
  "The order is already at the store: void it on the till": "وصل الطلب إلى الفرع بالفعل: ألغِه على الصندوق",
  "The order must reach the store before the event": "يجب أن يصل الطلب إلى الفرع قبل الفعالية",
  "The owner of this report no longer exists.": "لم يعد مالك هذا التقرير موجودًا.",
  "The period ends before it starts": "تنتهي الفترة قبل أن تبدأ",
  "The person who set up this schedule no longer has access.":
    "لم تعد لدى الشخص الذي أعدّ هذا الجدول الزمني صلاحية الوصول.",
  "The prep list is": "قائمة التحضير هي",
  "The price variance is a % from 0 to 50": "فرق السعر نسبة مئوية من 0 إلى 50",
  "The rate limit must be a whole number from 1 to {MAX_RATE_PER_MIN} calls a minute.":
    "يجب أن يكون حد المعدل عددًا صحيحًا من 1 إلى {MAX_RATE_PER_MIN} استدعاء في الدقيقة.",
  "The region looks like eu-west-1.": "تُكتب المنطقة بالشكل eu-west-1.",
  "The search model is not answering ({x}). It will retry by itself.":
    "نموذج البحث لا يستجيب ({x}). ستُعاد المحاولة تلقائيًا.",
  "The secret key starts with sk_live_, sk_test_ or rk_ (Stripe → Developers → API keys).":
    "يبدأ المفتاح السري بـ sk_live_ أو sk_test_ أو rk_ (Stripe → Developers → API keys).",
  "The session is not live": "الجلسة غير نشطة",
  "The sheet is too big": "الكشف كبير جدًا",
  "The shift changed since the request: it is no longer theirs":
    "تغيّرت المناوبة بعد تقديم الطلب: لم تعد مناوبته",
  "The shortest shift is longer than the longest": "أقصر مناوبة أطول من أطول مناوبة",
  "The signing secret starts with whsec_ (Stripe → Developers → Webhooks → your Korvu endpoint → Signing secret).":
    "يبدأ سر التوقيع بـ whsec_ (Stripe → Developers → Webhooks ← نقطة نهاية Korvu الخاصة بك ← Signing secret).",
  "The start date is after the end date": "تاريخ البداية بعد تاريخ النهاية",
  "The start date is after the end date.": "تاريخ البداية بعد تاريخ النهاية.",
  "The store did not return an upload ID.": "لم يُرجع المخزن معرّف رفع.",
  "The store has no menu published": "لا توجد قائمة منشورة للفرع",
  "The store sent no data.": "لم يرسل المخزن أي بيانات.",
  "The template language is the code Meta shows on the template, e.g. en, en_US or af.":
    "لغة القالب هي الرمز الذي تعرضه Meta على القالب، مثل en أو en_US أو af.",
  "The time is HH:MM, e.g. 03:00.": "يُكتب الوقت بالشكل HH:MM، مثل 03:00.",
  "The voids report is not available on this server": "تقرير الإلغاءات غير متاح على هذا الخادم",
  "The web till is not available on this server.": "الصندوق عبر الويب غير متاح على هذا الخادم.",
  "There are no unpublished changes": "لا توجد تغييرات غير منشورة",
  "There is no open bill on this table.": "لا توجد فاتورة مفتوحة على هذه الطاولة.",
  'There is no tool called "{x}".': 'لا توجد أداة باسم "{x}".',
  "This AI feature is switched off. A franchisor admin switches it on in Organisation → AI assistant.":
    "ميزة AI هذه متوقفة. يفعّلها مسؤول صاحب الامتياز الرئيسي في المؤسسة ← مساعد AI.",
  "This Google sign-in has expired or was already used. Try again.":
    "انتهت صلاحية تسجيل الدخول هذا عبر Google أو استُخدم بالفعل. أعد المحاولة.",
  "This Google sign-in link is not valid. Start again from HQ.":
    "رابط تسجيل الدخول هذا عبر Google غير صالح. ابدأ من جديد من HQ.",
  "This Google sign-in was already used. Start again from HQ.":
    "استُخدم تسجيل الدخول هذا عبر Google بالفعل. ابدأ من جديد من HQ.",
  "This Google sign-in was for another address. Try again here.":
    "كان تسجيل الدخول هذا عبر Google لعنوان آخر. أعد المحاولة هنا.",
  "This Google sign-in was started in another browser. Try again here.":
    "بدأ تسجيل الدخول هذا عبر Google في متصفح آخر. أعد المحاولة هنا.",
  "This Korvu server has no Uber Eats app yet (KORVU_UBER_CLIENT_ID and KORVU_UBER_CLIENT_SECRET).":
    "لا يوجد على خادم Korvu هذا تطبيق Uber Eats بعد (KORVU_UBER_CLIENT_ID وKORVU_UBER_CLIENT_SECRET).",
  "This Korvu server has no Uber Eats app yet.": "لا يوجد على خادم Korvu هذا تطبيق Uber Eats بعد.",
  "This MP4 has no index (moov): export it again from your video editor.":
    "ملف MP4 هذا بلا فهرس (moov): صدّره مرة أخرى من محرر الفيديو لديك.",
  "This MP4 has no video track.": "ملف MP4 هذا بلا مسار فيديو.",
  "This MP4 index is too large to read.": "فهرس ملف MP4 هذا أكبر من أن يُقرأ.",
  "This MP4 is HEVC (H.265), which many TVs cannot play: export it as H.264.":
    "ملف MP4 هذا بترميز HEVC (H.265) الذي لا تشغّله أجهزة تلفاز كثيرة: صدّره بترميز H.264.",
  "This MP4 uses the {codec} codec: export it as H.264.":
    "يستخدم ملف MP4 هذا الترميز {codec}: صدّره بترميز H.264.",
  "This PDF has no selectable text (it looks scanned). Export it from the original document, or run it through OCR first.":
    "ملف PDF هذا بلا نص قابل للتحديد (يبدو ممسوحًا ضوئيًا). صدّره من المستند الأصلي، أو عالجه بتقنية OCR أولًا.",
  "This Uber sign-in link is not valid. Start again from HQ.":
    "رابط تسجيل الدخول هذا عبر Uber غير صالح. ابدأ من جديد من HQ.",
  "This Uber sign-in was already used. Start again from HQ.":
    "استُخدم تسجيل الدخول هذا عبر Uber بالفعل. ابدأ من جديد من HQ.",
  "This WebM has no content.": "ملف WebM هذا بلا محتوى.",
  "This WebM has no video track.": "ملف WebM هذا بلا مسار فيديو.",
  "This WebM uses {x}: export it as VP9 WebM or H.264 MP4.":
    "يستخدم ملف WebM هذا {x}: صدّره بصيغة VP9 WebM أو H.264 MP4.",
  "This access is no longer active.": "لم يعد هذا الوصول نشطًا.",
  "This account is head office's or shared with other stores: only head office adds credit notes and charges to it":
    "هذا الحساب للمكتب الرئيسي أو مشترك مع فروع أخرى: وحده المكتب الرئيسي يمكنه إضافة إشعارات دائنة ورسوم إليه",
  "This account is head office's or shared with other stores: only head office can change it":
    "هذا الحساب للمكتب الرئيسي أو مشترك مع فروع أخرى: وحده المكتب الرئيسي يمكنه تغييره",
  "This action is closed": "هذا الإجراء مغلق",
  "This assessment was already sent": "أُرسل هذا التقييم بالفعل",
  "This change was already {state}": "حالة هذا التغيير {state} بالفعل",
  "This device is already restarting": "تجري إعادة تشغيل هذا الجهاز بالفعل",
  "This device is not a locked tablet": "هذا الجهاز ليس جهازًا لوحيًا مقفلًا",
  "This device is offline: it must be on and connected to the internet":
    "هذا الجهاز غير متصل: يجب أن يكون قيد التشغيل ومتصلًا بالإنترنت",
  "This device is offline: it restarts Korvu only while it is on and connected to the internet":
    "هذا الجهاز غير متصل: لا يعيد تشغيل Korvu إلا وهو قيد التشغيل ومتصل بالإنترنت",
  "This device's clock is too far out": "ساعة هذا الجهاز بعيدة جدًا عن الوقت الصحيح",
  "This file could not be read as a picture or video.": "تعذّرت قراءة هذا الملف كصورة أو فيديو.",
  "This file could not be read as a video, picture or PDF.":
    "تعذّرت قراءة هذا الملف كفيديو أو صورة أو ملف PDF.",
  "This invite has already been used. Sign in with your email and password.":
    "استُخدمت هذه الدعوة بالفعل. سجّل الدخول ببريدك الإلكتروني وكلمة المرور.",
  "This invite has expired. Ask Korvu for a new one.": "انتهت صلاحية هذه الدعوة. اطلب من Korvu دعوة جديدة.",
  "This invite link is not valid. Ask Korvu for a new one.":
    "رابط الدعوة هذا غير صالح. اطلب من Korvu رابطًا جديدًا.",
  "This is a self-hosted Korvu server: Korvu's platform console is not part of it.":
    "هذا خادم Korvu مستضاف ذاتيًا: وحدة تحكّم منصة Korvu ليست جزءًا منه.",
  "This is not a Korvu backup file (bad key parameters).":
    "هذا ليس ملف نسخة احتياطية من Korvu (معاملات المفتاح غير صالحة).",
  "This is not an encrypted Korvu backup file.": "هذا ليس ملف نسخة احتياطية مشفّرة من Korvu.",
  "This is the Zuvazizaver key: make a new one or switch it off in Organisation → Zuvazizaver.":
    "هذا مفتاح Zuvazizaver: أنشئ مفتاحًا جديدًا أو أوقفه في المؤسسة ← Zuvazizaver.",
  "This is the organisation's last franchisor admin. Make someone else an admin first.":
    "هذا آخر مسؤول لصاحب الامتياز الرئيسي في المؤسسة. اجعل شخصًا آخر مسؤولًا أولًا.",
  "This item has no recipe cost: add its recipe to simulate its margin":
    "ليس لهذا الصنف تكلفة وصفة: أضف وصفته لمحاكاة هامشه",
  "This key is already revoked: create a new one instead.":
    "أُبطل هذا المفتاح بالفعل: أنشئ مفتاحًا جديدًا بدلًا منه.",
  "This key is not a Zuvazizaver key": "هذا المفتاح ليس مفتاح Zuvazizaver",
  "This kiosk is not set up (or was removed). Ask head office for a new kiosk link.":
    "هذا الكشك غير مُعدّ (أو أُزيل). اطلب من المكتب الرئيسي رابط كشك جديدًا.",
  "This leave is already {state}": "حالة هذه الإجازة {state} بالفعل",
  "This link can no longer be shown: it was cancelled, expired or used up, or it was made before links were kept. Make a new one.":
    "لم يعد عرض هذا الرابط ممكنًا: فقد أُلغي أو انتهت صلاحيته أو استُنفد، أو أُنشئ قبل البدء بحفظ الروابط. أنشئ رابطًا جديدًا.",
  "This link has expired. Start again at the sign-up page.":
    "انتهت صلاحية هذا الرابط. ابدأ من جديد من صفحة التسجيل.",
  "This link is not valid any more. Start again at the sign-up page.":
    "لم يعد هذا الرابط صالحًا. ابدأ من جديد من صفحة التسجيل.",
  "This manifest has no passphrase check, so it was not written by a Korvu backup with a passphrase: nothing to restore.":
    "ملف البيان هذا بلا تحقق من عبارة المرور، فهو إذن لم يُكتب بنسخ احتياطي من Korvu محمي بعبارة مرور: لا يوجد ما يُستعاد.",
  "This month's AI allowance ({x} tokens) is used up. It resets on the 1st, or an admin can raise it in Organisation settings.":
    "نفدت حصة AI لهذا الشهر ({x} رمز). تتجدد في اليوم الأول من الشهر، أو يمكن لمسؤول رفعها في إعدادات المؤسسة.",
  "This month's allowance for this feature ({x} tokens) is used up. It resets on the 1st, or a franchisor admin can raise it in Organisation → AI.":
    "نفدت حصة هذه الميزة لهذا الشهر ({x} رمز). تتجدد في اليوم الأول من الشهر، أو يمكن لمسؤول صاحب الامتياز الرئيسي رفعها في المؤسسة ← AI.",
  "This number is not on a staff record any more": "لم يعد هذا الرقم مسجّلًا في سجل أي موظف",
  "This order is already being paid. Please wait a moment": "يجري دفع هذا الطلب بالفعل. يُرجى الانتظار لحظة",
  "This order is already closed": "هذا الطلب مغلق بالفعل",
  "This order was already placed": "قُدّم هذا الطلب بالفعل",
  "This order was already sent": "أُرسل هذا الطلب بالفعل",
  "This organisation allows viewing only": "تسمح هذه المؤسسة بالمشاهدة فقط",
  "This person is not on that course": "هذا الشخص غير مسجّل في تلك الدورة",
  "This picture has too many pixels for a TV: make it 3840 px wide or less.":
    "عدد البكسلات في هذه الصورة كثير جدًا على التلفاز: اجعل عرضها 3840 بكسل أو أقل.",
  "This quote is {status}; make a new one": "حالة عرض السعر هذا {status}؛ أنشئ عرضًا جديدًا",
  "This remote view has ended": "انتهت جلسة العرض عن بُعد هذه",
  "This request does not need a second operator.": "لا يحتاج هذا الطلب إلى مشغّل ثانٍ.",
  "This request has already been decided.": "بُتّ في هذا الطلب بالفعل.",
  "This screen is not registered any more. Set it up again.": "لم تعد هذه الشاشة مسجّلة. أعدّها من جديد.",
  "This screen was removed from the store": "أُزيلت هذه الشاشة من الفرع",
  "This server cannot send email: sign in at the Korvu address instead.":
    "لا يمكن لهذا الخادم إرسال البريد الإلكتروني: سجّل الدخول من عنوان Korvu بدلًا من ذلك.",
  "This server has no address for organisations.": "ليس لهذا الخادم عنوان للمؤسسات.",
  "This set-up link has been used up. Ask your manager for a new one.":
    "استُنفد رابط الإعداد هذا. اطلب من مديرك رابطًا جديدًا.",
  "This set-up link has expired. Ask your manager for a new one.":
    "انتهت صلاحية رابط الإعداد هذا. اطلب من مديرك رابطًا جديدًا.",
  "This set-up link is not valid. Ask your manager for a new one.":
    "رابط الإعداد هذا غير صالح. اطلب من مديرك رابطًا جديدًا.",
  "This set-up link was cancelled. Ask your manager for a new one.":
    "أُلغي رابط الإعداد هذا. اطلب من مديرك رابطًا جديدًا.",
  "This sign-in link has expired. Sign in with your email and password.":
    "انتهت صلاحية رابط تسجيل الدخول هذا. سجّل الدخول ببريدك الإلكتروني وكلمة المرور.",
  "This sign-in link is not valid any more. Sign in with your email and password.":
    "لم يعد رابط تسجيل الدخول هذا صالحًا. سجّل الدخول ببريدك الإلكتروني وكلمة المرور.",
  "This sign-in page is for another organisation. Sign in at your own HQ address.":
    "صفحة تسجيل الدخول هذه لمؤسسة أخرى. سجّل الدخول من عنوان HQ الخاص بك.",
  "This store already has {x} {x2}tills. Remove one in HQ first.":
    "لدى هذا الفرع بالفعل {x} {x2}صناديق. أزل أحدها في HQ أولًا.",
  "This store does not take Mr D orders directly": "لا يستقبل هذا الفرع طلبات Mr D مباشرة",
  "This store does not take Uber Eats orders directly": "لا يستقبل هذا الفرع طلبات Uber Eats مباشرة",
  "This store does not take {x} orders through Zuvazizaver": "لا يستقبل هذا المتجر طلبات {x} عبر Zuvazizaver",
  "This store has no menu yet": "ليس لهذا الفرع قائمة بعد",
  "This store is not switched on for Zuvazizaver in Korvu HQ":
    "هذا المتجر غير مفعّل لـ Zuvazizaver في Korvu HQ",
  "This store is not taking orders right now": "لا يستقبل هذا الفرع الطلبات الآن",
  "This store needs two stock counts": "يحتاج هذا الفرع إلى جردين للمخزون",
  "This store's menu has no kitchen stations with times":
    "لا توجد في قائمة هذا الفرع محطات مطبخ لها أوقات محددة",
  "This store's till lets head office add {x} screens only.":
    "يسمح صندوق هذا الفرع للمكتب الرئيسي بإضافة {x} شاشات فقط.",
  "This store's tills use every order-number slot, so it can't take a browser till. Raise the store's till slots, or add a kitchen screen or menu board instead.":
    "تشغل صناديق هذا الفرع كل خانات أرقام الطلبات، لذا لا يمكن إضافة صندوق عبر المتصفح. زد خانات الصناديق في الفرع، أو أضف شاشة مطبخ أو لوحة قائمة بدلًا من ذلك.",
  "This swap was already {state}": "حالة هذا التبديل {state} بالفعل",
  "This table code is not valid": "رمز الطاولة هذا غير صالح",
  "This tablet is offline: switch it on and connect it to the internet first":
    "هذا الجهاز اللوحي غير متصل: شغّله وصِله بالإنترنت أولًا",
  "This template belongs to head office or another brand.":
    "هذا القالب يخص المكتب الرئيسي أو علامة تجارية أخرى.",
  "This template belongs to head office or another brand. Save it as a new one.":
    "هذا القالب يخص المكتب الرئيسي أو علامة تجارية أخرى. احفظه كقالب جديد.",
  "This template is not used for {kind} assessments": "لا يُستخدم هذا القالب للتقييمات من نوع {kind}",
  "This test account can only order from the demo restaurant":
    "لا يمكن لهذا الحساب التجريبي الطلب إلا من المطعم التجريبي",
  "This till has no standby copy of the store key yet. It gets one from the main till over the store network; once it has one, try again.":
    "ليس لدى هذا الصندوق نسخة احتياطية من مفتاح الفرع بعد. يحصل عليها من الصندوق الرئيسي عبر شبكة الفرع؛ وعندما يحصل عليها، أعد المحاولة.",
  "This till is already the main till": "هذا الصندوق هو الصندوق الرئيسي بالفعل",
  "This till is offline: switch it on and connect it to the internet first":
    "هذا الصندوق غير متصل: شغّله وصِله بالإنترنت أولًا",
  "This tracking link has expired": "انتهت صلاحية رابط التتبع هذا",
  "This upload has expired: start it again.": "انتهت صلاحية عملية الرفع هذه: ابدأها من جديد.",
  "This voucher belongs to another account": "هذه القسيمة تخص حسابًا آخر",
  "This voucher expired on {x}": "انتهت صلاحية هذه القسيمة في {x}",
  "This voucher has been used": "استُخدمت هذه القسيمة",
  "This voucher has been used up": "استُنفدت هذه القسيمة",
  "This voucher has expired": "انتهت صلاحية هذه القسيمة",
  "This voucher has no balance left": "لم يتبقَّ رصيد في هذه القسيمة",
  "This voucher is not valid at this store": "هذه القسيمة غير صالحة في هذا الفرع",
  "This voucher is not valid here": "هذه القسيمة غير صالحة هنا",
  "This voucher was cancelled{x}": "أُلغيت هذه القسيمة{x}",
  "Those stores have no published menu yet": "ليس لهذه الفروع قائمة منشورة بعد",
  "Time-of-day changes are discounts only: from 1% to 50% off. Korvu does not raise prices at busy times.":
    "تغييرات السعر حسب وقت اليوم خصومات فقط: من 1% إلى 50%. لا ترفع Korvu الأسعار في أوقات الذروة.",
  "Time: HH:MM": "الوقت: HH:MM",
  "Time: HH:MM (store time)": "الوقت: HH:MM (بتوقيت الفرع)",
  "Too many attempts. Try again in {x}.": "محاولات كثيرة جدًا. أعد المحاولة بعد {x}.",
  "Too many checks just now. Wait a minute.": "عمليات تحقق كثيرة جدًا الآن. انتظر دقيقة.",
  "Too many codes for this number. Try again in 10 minutes":
    "رموز كثيرة جدًا لهذا الرقم. أعد المحاولة بعد 10 دقائق",
  "Too many remote views right now: try again in a few minutes":
    "جلسات عرض عن بُعد كثيرة جدًا الآن: أعد المحاولة بعد بضع دقائق",
  "Too many requests from this network. Try again later": "طلبات كثيرة جدًا من هذه الشبكة. أعد المحاولة لاحقًا",
  "Too many requests just now. Please email {DEMO_INBOX} instead.":
    "طلبات كثيرة جدًا الآن. يُرجى مراسلتنا بالبريد الإلكتروني على {DEMO_INBOX} بدلًا من ذلك.",
  "Too many searches, wait a moment": "عمليات بحث كثيرة جدًا، انتظر لحظة",
  'Too many values in the "{label}" filter.': 'قيم كثيرة جدًا في عامل التصفية "{label}".',
  "Too many wrong PINs. Wait 5 minutes": "رموز PIN خاطئة كثيرة جدًا. انتظر 5 دقائق",
  "Too many wrong codes. Ask for a new one": "رموز خاطئة كثيرة جدًا. اطلب رمزًا جديدًا",
  "Top up between R20 and R2000": "اشحن رصيدك بمبلغ بين R20 وR2000",
  "Top-ups are not available on this test account": "شحن الرصيد غير متاح في هذا الحساب التجريبي",
  "Training media is not set up on this server": "وسائط التدريب غير مُعدّة على هذا الخادم",
  "Training on your phone is off: do it on the till": "التدريب على هاتفك متوقف: أكمله على الصندوق",
  "Turn on an authenticator app or add a passkey (My account) to change server settings.":
    "فعّل تطبيق مصادقة أو أضف مفتاح مرور (حسابي) لتغيير إعدادات الخادم.",
  "Turn on an authenticator app or add a passkey (My account) to use the platform console.":
    "فعّل تطبيق مصادقة أو أضف مفتاح مرور (حسابي) لاستخدام وحدة تحكّم المنصة.",
  "Turn on an authenticator app or add a passkey (My account) to use the reseller console.":
    "فعّل تطبيق مصادقة أو أضف مفتاح مرور (حسابي) لاستخدام وحدة تحكّم الموزّع.",
  "Turn on an authenticator app or add a passkey in HQ (My account) first.":
    "فعّل تطبيق مصادقة أو أضف مفتاح مرور في HQ (حسابي) أولًا.",
  "Turn on an authenticator app or add a passkey in My account before using HQ.":
    "فعّل تطبيق مصادقة أو أضف مفتاح مرور في حسابي قبل استخدام HQ.",
  "Turn on at least one service": "فعّل خدمة واحدة على الأقل",
  'Two accounts are called "{name}"': 'يوجد حسابان باسم "{name}"',
  'Two accounts use the code "{id}"': 'يوجد حسابان يستخدمان الرمز "{id}"',
  'Two locations use the code "{id}"': 'يوجد موقعان يستخدمان الرمز "{id}"',
  "Two roles are called {name}": "يوجد دوران باسم {name}",
  "Two tables are called {id}": "توجد طاولتان باسم {id}",
  "Type a bit more of the address": "اكتب المزيد من العنوان",
  "Type a question first.": "اكتب سؤالًا أولًا.",
  "Type or say a question first.": "اكتب سؤالًا أو انطقه أولًا.",
  "Type the access code the device shows (6 letters and digits), e.g. K7M-4QX":
    "اكتب رمز الوصول الذي يعرضه الجهاز (6 أحرف وأرقام)، مثل K7M-4QX",
  "Type the address to send the test to.": "اكتب العنوان الذي تُرسل إليه الرسالة التجريبية.",
  "Type the business name ({name}) to confirm.": "اكتب اسم النشاط التجاري ({name}) للتأكيد.",
  "Type the client id ({org}) to confirm.": "اكتب معرّف العميل ({org}) للتأكيد.",
  "Type the number to send to, with its country code (27…).":
    "اكتب الرقم المراد الإرسال إليه، مع رمز الدولة (27…).",
  "Uber Eats": "Uber Eats",
  "Uber Eats orders come through Zuvazizaver or not at all.":
    "تصل طلبات Uber Eats عبر Zuvazizaver أو لا تصل إطلاقًا.",
  "Uber Eats orders come through Zuvazizaver, Uber Eats directly, or not at all.":
    "تصل طلبات Uber Eats عبر Zuvazizaver، أو من Uber Eats مباشرة، أو لا تصل إطلاقًا.",
  "Uber gave no access token": "لم يقدّم Uber رمز وصول",
  "Uber refused the sign-in: {x}": "رفض Uber تسجيل الدخول: {x}",
  "Uber sent no authorization code.": "لم يرسل Uber رمز تفويض.",
  "Uber switched the integration off for this store (store.deprovisioned)":
    "أوقف Uber التكامل لهذا المتجر (store.deprovisioned)",
  "Uber token answer is not JSON": "ردّ Uber على طلب الرمز ليس بصيغة JSON",
  "Uber token request failed: HTTP {status}{x}": "فشل طلب الرمز من Uber: HTTP {status}{x}",
  Unknown: "غير معروف",
  "Unknown Mr D restaurant or menu": "مطعم أو قائمة غير معروفة في Mr D",
  "Unknown account line {k}": "بند حساب غير معروف {k}",
  "Unknown action": "إجراء غير معروف",
  'Unknown breakdown "{d}".': 'تقسيم غير معروف "{d}".',
  "Unknown colour scheme": "نظام ألوان غير معروف",
  "Unknown daypart {key}": "فترة يومية غير معروفة {key}",
  "Unknown deal {deal}": "عرض غير معروف {deal}",
  "Unknown floor item {x}": "عنصر مخطط صالة غير معروف {x}",
  'Unknown health check "{bad}"': 'فحص حالة غير معروف "{bad}"',
  'Unknown health check "{id}"': 'فحص حالة غير معروف "{id}"',
  "Unknown item {sku}": "صنف غير معروف {sku}",
  "Unknown layout: {x}": "تنسيق غير معروف: {x}",
  'Unknown measure "{m}".': 'مقياس غير معروف "{m}".',
  'Unknown measure "{x}".': 'مقياس غير معروف "{x}".',
  "Unknown model {model}": "نموذج غير معروف {model}",
  'Unknown period "{x}".': 'فترة غير معروفة "{x}".',
  "Unknown permission {s}.": "صلاحية غير معروفة {s}.",
  'Unknown planning setting "{k}"': 'إعداد تخطيط غير معروف "{k}"',
  "Unknown service {k}": "خدمة غير معروفة {k}",
  "Unknown station {code}": "محطة غير معروفة {code}",
  "Unknown stock item {code}": "صنف مخزون غير معروف {code}",
  "Unknown store": "فرع غير معروف",
  "Unknown store type {type}": "نوع فرع غير معروف {type}",
  'Unknown tool "{k}"': 'أداة غير معروفة "{k}"',
  "Unknown update {k}": "تحديث غير معروف {k}",
  "Unknown voucher": "قسيمة غير معروفة",
  "Unknown voucher number": "رقم قسيمة غير معروف",
  "Up to 100 lines on a quote": "حتى 100 بند في عرض السعر",
  "Up to 40 locations per store": "حتى 40 موقعًا لكل فرع",
  "Up to 60 expense accounts": "حتى 60 حساب مصروفات",
  "Up to {MAX_DAYS} days at a time": "حتى {MAX_DAYS} يومًا في كل مرة",
  "Up to {MAX_NUMBERS} numbers.": "حتى {MAX_NUMBERS} أرقام.",
  "Upload a JPG, PNG or WebP picture, or an MP4 (H.264) or WebM video.":
    "ارفع صورة JPG أو PNG أو WebP، أو فيديو MP4 (H.264) أو WebM.",
  "Upload a PDF or a photo (JPEG, PNG or WebP) of the menu":
    "ارفع ملف PDF أو صورة (JPEG أو PNG أو WebP) للقائمة",
  "Upload a PNG, JPEG or WebP image": "ارفع صورة PNG أو JPEG أو WebP",
  "Upload a WebM video (this Matroska file is not WebM).": "ارفع فيديو WebM (ملف Matroska هذا ليس WebM).",
  "Upload an MP4 or WebM video, a JPG, PNG or WebP picture, or a PDF.":
    "ارفع فيديو MP4 أو WebM، أو صورة JPG أو PNG أو WebP، أو ملف PDF.",
  "Use 3 to 30 letters, digits or dashes for your address.":
    "استخدم لعنوانك من 3 إلى 30 حرفًا أو رقمًا أو شرطة.",
  "Use a public address on your own domain.": "استخدم عنوانًا عامًا على نطاقك الخاص.",
  "Use an address on your own domain, not a Korvu one.": "استخدم عنوانًا على نطاقك الخاص، لا على نطاق Korvu.",
  "Use at least 12 characters for your password.": "استخدم 12 حرفًا على الأقل لكلمة مرورك.",
  "Use only letters, digits and dashes for your address.": "استخدم لعنوانك الأحرف والأرقام والشرطات فقط.",
  "Use the form on korvu.example.": "استخدم النموذج على korvu.example.",
  "Use the passphrase you set in PayFast (Settings → Developer settings → Salt passphrase): 6 to 100 letters, numbers or symbols, no space at the start or end.":
    "استخدم عبارة المرور التي عيّنتها في PayFast (Settings → Developer settings → Salt passphrase): من 6 إلى 100 حرف أو رقم أو رمز، دون مسافة في البداية أو النهاية.",
  "Used on {x}: choose another design there first.": "مستخدم في {x}: اختر تصميمًا آخر هناك أولًا.",
  "Uses is 1 to 1000, or unlimited": "عدد مرات الاستخدام من 1 إلى 1000، أو غير محدود",
  "VAT rate must be like 0.15 (or 0 for zero-rated)":
    "يجب أن تكون نسبة ضريبة القيمة المضافة بالشكل 0.15 (أو 0 للنسبة الصفرية)",
  Videos: "مقاطع الفيديو",
  "Wait a moment before trying again.": "انتظر لحظة قبل إعادة المحاولة.",
  "Wait {x}s before asking for a new code": "انتظر {x} ث قبل طلب رمز جديد",
  "Wasabi has no region {r}.": "ليس لدى Wasabi منطقة {r}.",
  "Wastage must be between 0% and 90%": "يجب أن يكون الهدر بين 0% و90%",
  "We can't send codes right now. Please try again later":
    "لا يمكننا إرسال الرموز الآن. يُرجى المحاولة مرة أخرى لاحقًا",
  "We can't send login codes right now. Please try again later":
    "لا يمكننا إرسال رموز تسجيل الدخول الآن. يُرجى المحاولة مرة أخرى لاحقًا",
  "We couldn't send the email just now. Please try again in a few minutes.":
    "تعذّر إرسال البريد الإلكتروني الآن. يُرجى المحاولة مرة أخرى بعد بضع دقائق.",
  "Website must be an http(s) address": "يجب أن يكون الموقع الإلكتروني عنوان http(s)",
  "Weekday targets: seven amounts, Sunday first": "أهداف أيام الأسبوع: سبعة مبالغ، والأحد أولًا",
  "What was read back is not what was written.": "ما أُعيدت قراءته لا يطابق ما كُتب.",
  WhatsApp: "WhatsApp",
  "Where must it be delivered?": "إلى أين يجب توصيله؟",
  "Which item?": "أي صنف؟",
  "Which stock item?": "أي صنف مخزون؟",
  "Which till?": "أي صندوق؟",
  "Who is the quote for?": "لمن عرض السعر؟",
  "Whose case file?": "لمن ملف القضية؟",
  "Wrong PIN": "رمز PIN خاطئ",
  "Wrong backup passphrase, or the file is damaged.": "عبارة مرور النسخ الاحتياطي خاطئة، أو الملف تالف.",
  "Wrong code": "رمز خاطئ",
  "Wrong delivery PIN": "رمز PIN للتوصيل خاطئ",
  "Wrong user or password": "اسم المستخدم أو كلمة المرور خاطئة",
  "You already have access to this client.": "لديك بالفعل صلاحية الوصول إلى هذا العميل.",
  "You already see your own organisation in HQ.": "أنت ترى مؤسستك في HQ بالفعل.",
  "You are asking very quickly. Wait a minute and try again.":
    "أنت تطرح الأسئلة بسرعة كبيرة. انتظر دقيقة ثم أعد المحاولة.",
  "You are not on this course": "لست مسجّلًا في هذه الدورة",
  "You are not on this store's staff list": "لست في قائمة موظفي هذا الفرع",
  "You are running reports very quickly. Wait a minute and try again.":
    "أنت تشغّل التقارير بسرعة كبيرة. انتظر دقيقة ثم أعد المحاولة.",
  "You asked for this leave already: it is waiting for your manager":
    "طلبت هذه الإجازة بالفعل: وهي بانتظار مديرك",
  "You can change your own brand only": "يمكنك تغيير علامتك التجارية فقط",
  "You can view this report but not change it. Save a copy instead.":
    "يمكنك عرض هذا التقرير دون تغييره. احفظ نسخة منه بدلًا من ذلك.",
  "You can't change pay at the table": "لا يمكنك تغيير إعداد الدفع على الطاولة",
  "You can't change quotes": "لا يمكنك تغيير عروض الأسعار",
  "You can't change supplier prices": "لا يمكنك تغيير أسعار المورّدين",
  "You can't change supplier terms": "لا يمكنك تغيير شروط المورّدين",
  "You can't change suppliers": "لا يمكنك تغيير المورّدين",
  "You can't change these settings": "لا يمكنك تغيير هذه الإعدادات",
  "You can't change this store's kitchen times": "لا يمكنك تغيير أوقات المطبخ في هذا الفرع",
  "You can't make quotes": "لا يمكنك إنشاء عروض أسعار",
  "You can't record payments on accounts": "لا يمكنك تسجيل مدفوعات على الحسابات",
  "You can't record supplier payments": "لا يمكنك تسجيل مدفوعات المورّدين",
  "You can't reverse this entry": "لا يمكنك عكس هذا القيد",
  "You can't set up kiosks or table codes": "لا يمكنك إعداد الأكشاك أو رموز الطاولات",
  "You cannot delete yourself.": "لا يمكنك حذف نفسك.",
  "You have already used this voucher": "استخدمت هذه القسيمة بالفعل",
  "You may not change the training library": "لا يُسمح لك بتغيير مكتبة التدريب",
  "You may not change this course": "لا يُسمح لك بتغيير هذه الدورة",
  "You may not change this template": "لا يُسمح لك بتغيير هذا القالب",
  "You may not do self assessments": "لا يُسمح لك بإجراء تقييمات ذاتية",
  "You may not make assessment templates": "لا يُسمح لك بإنشاء قوالب تقييم",
  "You may not make training courses": "لا يُسمح لك بإنشاء دورات تدريبية",
  "You may not publish this course": "لا يُسمح لك بنشر هذه الدورة",
  "You may not publish this template": "لا يُسمح لك بنشر هذا القالب",
  "Your AI model does not read photos.": "نموذج AI لديك لا يقرأ الصور.",
  "Your AI model reads photos but not PDFs. Take photos or screenshots of the menu pages and upload those.":
    "نموذج AI لديك يقرأ الصور ولا يقرأ ملفات PDF. التقط صورًا أو لقطات شاشة لصفحات القائمة وارفعها.",
  "Your Google account's email address is not verified. Verify it at Google, or sign in with your email and password.":
    "عنوان البريد الإلكتروني لحسابك في Google غير مؤكد. أكّده لدى Google، أو سجّل الدخول ببريدك الإلكتروني وكلمة المرور.",
  "Your address cannot start or end with a dash.": "لا يمكن أن يبدأ عنوانك بشرطة أو ينتهي بها.",
  "Your board media would pass the {x} allowance. Delete media you no longer use first.":
    "ستتجاوز وسائط لوحاتك الحصة البالغة {x}. احذف أولًا الوسائط التي لم تعد تستخدمها.",
  "Your browser took too long. Please try again.": "استغرق متصفحك وقتًا طويلًا. يُرجى المحاولة مرة أخرى.",
  "Your card is being charged for this order. Please wait a moment":
    "يجري خصم مبلغ هذا الطلب من بطاقتك. يُرجى الانتظار لحظة",
  "Your cart changed. Please review it again": "تغيّرت سلتك. يُرجى مراجعتها مرة أخرى",
  "Your cart is empty": "سلتك فارغة",
  "Your order is on its way. Wait a moment before ordering again.":
    "طلبك في الطريق. انتظر لحظة قبل أن تطلب مرة أخرى.",
  "Your password cannot be your email address.": "لا يمكن أن تكون كلمة مرورك هي عنوان بريدك الإلكتروني.",
  "Your request for this client is still waiting.": "لا يزال طلبك الخاص بهذا العميل قيد الانتظار.",
  "Your role cannot add events": "لا يسمح دورك بإضافة فعاليات",
  "Your role cannot change labour standards": "لا يسمح دورك بتغيير معايير العمالة",
  "Your role cannot change rosters": "لا يسمح دورك بتغيير جداول المناوبات",
  "Your role cannot change suppliers": "لا يسمح دورك بتغيير المورّدين",
  "Your role cannot change timesheets": "لا يسمح دورك بتغيير سجلات الدوام",
  "Your role cannot decide leave": "لا يسمح دورك بالبتّ في الإجازات",
  "Your role cannot log leave": "لا يسمح دورك بتسجيل الإجازات",
  "Your training library would pass the {x} allowance. Delete files you no longer use first.":
    "ستتجاوز مكتبة التدريب لديك الحصة البالغة {x}. احذف أولًا الملفات التي لم تعد تستخدمها.",
  "Your waiter has been called. They will be with you shortly.": "تم استدعاء النادل. سيكون معك قريبًا.",
  "Your wallet still holds {x}. Spend it or ask us to refund it before deleting your account":
    "لا يزال في محفظتك {x}. أنفقه أو اطلب منا ردّه قبل حذف حسابك",
  'a "from" value is bigger than its "to" value': 'إحدى قيم "from" أكبر من قيمة "to" المقابلة لها',
  "a percentage from 1 to 100": "نسبة مئوية من 1 إلى 100",
  "a point must be worth 1–1000 cents": "يجب أن تكون قيمة النقطة من 1 إلى 1000 سنت",
  "a scene uses a picture or video that is not in the media library":
    "يستخدم أحد المشاهد صورة أو فيديو غير موجود في مكتبة الوسائط",
  "a screen is already on {name}": "توجد شاشة على {name} بالفعل",
  "a slide schedule must end on or after its start date":
    "يجب أن ينتهي الجدول الزمني للشريحة في تاريخ بدايته أو بعده",
  "a staged rollout starts now: publish it without a date, or schedule it without staging":
    "يبدأ الطرح التدريجي الآن: انشره دون تاريخ، أو جدوله دون تدرّج",
  "a voucher amount in rand": "مبلغ القسيمة بالراند",
  "account disabled": "الحساب معطّل",
  "accounts must be a list": "يجب أن يكون accounts قائمة",
  "accounts must be an object": "يجب أن يكون accounts كائنًا",
  "action must be unlock, lock or release": "يجب أن يكون action هو unlock أو lock أو release",
  "action: seen, resolved or open": "action: seen أو resolved أو open",
  "address is outside this store's delivery zones": "العنوان خارج مناطق التوصيل لهذا الفرع",
  "agreement not found": "لم يُعثر على الاتفاقية",
  "allow at least one discount reason": "اسمح بسبب خصم واحد على الأقل",
  "already published; files are immutable, use a new version":
    "منشور بالفعل؛ الملفات غير قابلة للتغيير، استخدم إصدارًا جديدًا",
  "already started: only its end can change": "بدأ بالفعل: لا يمكن تغيير إلا نهايته",
  "amount in cents": "المبلغ بالسنت",
  "amount must be a positive integer": "يجب أن يكون المبلغ عددًا صحيحًا موجبًا",
  "an order-ready screen has at most {PICKUP_MAX_STAGES} columns before Ready":
    "تحتوي شاشة الطلبات الجاهزة على {PICKUP_MAX_STAGES} أعمدة على الأكثر قبل عمود جاهز",
  "another chunk of this upload is still arriving": "لا يزال جزء آخر من عملية الرفع هذه قيد الوصول",
  "api.example sms {status} {x}: {x2}": "api.example sms {status} {x}: {x2}",
  "app release needs an artifact": "يحتاج إصدار التطبيق إلى ملف حزمة",
  "approve, decline or cancel": "وافق أو ارفض أو ألغِ",
  "at most 2000 stores at once": "2000 فرع على الأكثر دفعة واحدة",
  "at most two years at a time": "سنتان على الأكثر في كل مرة",
  "auth: {denied}": "المصادقة: {denied}",
  "authenticator code required": "يلزم رمز تطبيق المصادقة",
  "auto_block must be true or false": "يجب أن يكون auto_block إما true أو false",
  "bad JSON": "JSON غير صالح",
  "bad action": "إجراء غير صالح",
  "bad base32": "base32 غير صالح",
  "bad date {date}": "تاريخ غير صالح {date}",
  "bad json": "JSON غير صالح",
  "bad position": "موضع غير صالح",
  "bad request": "طلب غير صالح",
  "bad screen id": "معرّف شاشة غير صالح",
  "bad signature": "توقيع غير صالح",
  "bad status": "حالة غير صالحة",
  "bad store": "فرع غير صالح",
  "bad store id": "معرّف فرع غير صالح",
  "bad template": "قالب غير صالح",
  "bad updates": "تحديثات غير صالحة",
  "bad voucher payment": "عملية دفع بالقسيمة غير صالحة",
  "bad webhook": "webhook غير صالح",
  "basis must be last_month or last_year": "يجب أن يكون basis إما last_month أو last_year",
  "board release needs a brand and a board release": "يحتاج طرح اللوحات إلى علامة تجارية وإصدار لوحات",
  "body must be JSON": "يجب أن يكون محتوى الطلب بصيغة JSON",
  "body must be JSON { data: base64 }": "يجب أن يكون محتوى الطلب بصيغة JSON { data: base64 }",
  'body must be a release: { version, pub_date, notes?, platforms: { "<target>-<arch>": { url, signature } } }':
    'يجب أن يكون محتوى الطلب إصدارًا: { version, pub_date, notes?, platforms: { "<target>-<arch>": { url, signature } } }',
  "body too large": "محتوى الطلب كبير جدًا",
  "bookings are not available on this server": "الحجوزات غير متاحة على هذا الخادم",
  "brand has no menu": "ليس للعلامة التجارية قائمة",
  "brand id {brand} belongs to another organisation": "معرّف العلامة التجارية {brand} يخص مؤسسة أخرى",
  "brand managers release their own brand menu and boards only":
    "يصدر مديرو العلامات التجارية قائمة علامتهم التجارية ولوحاتها فقط",
  "brand name required": "يلزم اسم العلامة التجارية",
  "bundle id must look like com.example.orders": "يجب أن يكون معرّف الحزمة بالشكل com.example.orders",
  "campaign not found": "لم يُعثر على الحملة",
  "catalog release needs a brand": "يحتاج إصدار الكتالوج إلى علامة تجارية",
  "catalog version must be > {version}": "يجب أن يكون إصدار الكتالوج أكبر من {version}",
  "challenge belongs to another account": "طلب التحقق يخص حسابًا آخر",
  "challenge expired, try again": "انتهت صلاحية طلب التحقق، أعد المحاولة",
  "channel must be web, app, kiosk or qr": "يجب أن تكون القناة web أو app أو kiosk أو qr",
  "choose WhatsApp, SMS or email": "اختر WhatsApp أو SMS أو البريد الإلكتروني",
  "choose a brand": "اختر علامة تجارية",
  "choose a channel": "اختر قناة",
  "choose a different password": "اختر كلمة مرور مختلفة",
  "choose a franchisee owner of your organisation": "اختر مالكًا من أصحاب الامتياز في مؤسستك",
  "choose a picture or video from the media library for every media slide":
    "اختر صورة أو فيديو من مكتبة الوسائط لكل شريحة وسائط",
  "choose one of the brand's wall designs": "اختر أحد تصاميم جدار الشاشات للعلامة التجارية",
  "choose pictures or videos from the library first": "اختر صورًا أو مقاطع فيديو من المكتبة أولًا",
  "choose the brand the voucher is for": "اختر العلامة التجارية التي تخصها القسيمة",
  "choose where to publish": "اختر مكان النشر",
  "chunks are at most {x}": "حجم الجزء {x} على الأكثر",
  "ciphertext does not open with this key": "لا يمكن فك النص المشفّر بهذا المفتاح",
  "ciphertext too short": "النص المشفّر قصير جدًا",
  "client not found": "لم يُعثر على العميل",
  "code does not match": "الرمز غير مطابق",
  "collection time must be 5–120 minutes": "يجب أن يكون وقت الاستلام من 5 إلى 120 دقيقة",
  "colour must look like #c8102e": "يجب أن يكون اللون بالشكل #c8102e",
  "confirm with your authenticator code, a recovery code or a passkey":
    "أكّد برمز تطبيق المصادقة أو رمز استرداد أو مفتاح مرور",
  "could not make a unique code": "تعذّر إنشاء رمز فريد",
  "counter phone must be off, optional or required":
    "يجب أن يكون طلب رقم الهاتف عند الكاونتر متوقفًا أو اختياريًا أو إلزاميًا",
  "current password is wrong": "كلمة المرور الحالية خاطئة",
  "customer data for {org} was sealed with another data master key ({master_id}); restore the right KORVU_DATA_MASTER_KEY / data-master-key.json":
    "شُفّرت بيانات عملاء {org} بمفتاح بيانات رئيسي آخر ({master_id})؛ استعد النسخة الصحيحة من KORVU_DATA_MASTER_KEY / data-master-key.json",
  "customer details are already shown for your role": "بيانات العميل ظاهرة لدورك بالفعل",
  "customer not found": "لم يُعثر على العميل",
  "database {id} ({x}) is closed": "قاعدة البيانات {id} ({x}) مغلقة",
  "database {schema} was closed and is still being used":
    "أُغلقت قاعدة البيانات {schema} ولا تزال قيد الاستخدام",
  "date and counts required": "يلزم التاريخ والكميات المجرودة",
  "dates are YYYY-MM-DD": "تُكتب التواريخ بالشكل YYYY-MM-DD",
  "dates are YYYY-MM-DD and times HH:MM": "تُكتب التواريخ بالشكل YYYY-MM-DD والأوقات بالشكل HH:MM",
  "dates look like 2026-10-14": "تُكتب التواريخ بالشكل 2026-10-14",
  'day "{day}": YYYY-MM-DD expected': 'اليوم "{day}": المتوقع YYYY-MM-DD',
  "dayparts must be an object": "يجب أن يكون dayparts كائنًا",
  "days: a list of day rows expected": "days: المتوقع قائمة بصفوف الأيام",
  "days: each day once": "days: كل يوم مرة واحدة",
  "deactivate or move its {x} store(s) first": "عطّل فروعه الـ{x} أو انقلها أولًا",
  "delivery needs customer address, lat and lng": "يحتاج التوصيل إلى عنوان العميل وlat وlng",
  "deltaSum: sales come from usage()": "deltaSum: sales come from usage()",
  "discount amount threshold must be R0–R10 000": "يجب أن يكون حد مبلغ الخصم من R0 إلى R10 000",
  "discount is more than the order total": "الخصم أكبر من إجمالي الطلب",
  "discount must be a whole number of cents": "يجب أن يكون الخصم عددًا صحيحًا بالسنت",
  "discount threshold must be 0–100%": "يجب أن يكون حد الخصم من 0 إلى 100%",
  "discounts must be positive and at most the order total":
    "يجب أن تكون الخصومات موجبة وبقدر إجمالي الطلب على الأكثر",
  "display_id must be text of up to 40 characters": "يجب أن يكون display_id نصًا حتى 40 حرفًا",
  "document not found": "لم يُعثر على المستند",
  "document too large": "المستند كبير جدًا",
  "document too large (500 KB of text max)": "المستند كبير جدًا (500 كيلوبايت من النص كحد أقصى)",
  "draft is {status}": "حالة المسودة {status}",
  "draft not found": "لم يُعثر على المسودة",
  "driver_pin: 4 to 6 digits": "driver_pin: من 4 إلى 6 أرقام",
  "email already in use": "البريد الإلكتروني مستخدم بالفعل",
  "email is not configured on this server": "البريد الإلكتروني غير مُهيأ على هذا الخادم",
  "email not configured": "البريد الإلكتروني غير مُهيأ",
  "embedder returned {x} vectors for {x2} passages": "أرجع نموذج التضمين {x} متجهًا لـ {x2} مقطعًا",
  "enter at least 6 digits of the phone number": "أدخل 6 أرقام على الأقل من رقم الهاتف",
  "event must be view, cta_click or form_start": "يجب أن يكون event هو view أو cta_click أو form_start",
  "expected offset {received}": "الإزاحة المتوقعة {received}",
  "fields are short strings": "الحقول نصوص قصيرة",
  "file must name a .zip uploaded to /updates/files/":
    "يجب أن يشير file إلى ملف .zip مرفوع إلى /updates/files/",
  "file must name an .apk uploaded to /updates/files/":
    "يجب أن يشير file إلى ملف .apk مرفوع إلى /updates/files/",
  "floor plan must be an object": "يجب أن يكون مخطط الصالة كائنًا",
  "franchisor admins only": "لمسؤولي صاحب الامتياز الرئيسي فقط",
  "from must be on or before to": "يجب أن يكون from في تاريخ to أو قبله",
  "from/to must be YYYY-MM-DD": "يجب أن يكون from/to بالشكل YYYY-MM-DD",
  "from/to must be YYYY-MM-DD, from first": "يجب أن يكون from/to بالشكل YYYY-MM-DD، وfrom أولًا",
  "give a reason — the store sees it on its tills": "اذكر سببًا — يراه الفرع على صناديقه",
  "give a start date and time with the end": "أدخل تاريخ البداية ووقتها مع النهاية",
  "give the campaign a name": "أعطِ الحملة اسمًا",
  'give the reason (e.g. "customer asked by email on 3 Oct")':
    'اذكر السبب (مثل "طلب العميل بالبريد الإلكتروني في 3 أكتوبر")',
  'give the reason (e.g. "sale agreement signed 1 Oct")': 'اذكر السبب (مثل "وُقّعت اتفاقية البيع في 1 أكتوبر")',
  "give the segment a name": "أعطِ الشريحة اسمًا",
  "graph 503": "graph 503",
  "graph {status}: {msg}": "graph {status}: {msg}",
  "halt or roll back a running release before closing it": "أوقف الإصدار الجاري أو تراجع عنه قبل إغلاقه",
  "holidays: a list": "holidays: قائمة",
  "icon {size} must be a PNG image": "يجب أن تكون الأيقونة {size} صورة PNG",
  "id (your order id) is required: up to 64 letters, digits, dots, dashes, colons or underscores":
    "يلزم id (معرّف طلبك): حتى 64 خانة من الأحرف أو الأرقام أو النقاط أو الشرطات أو النقطتين الرأسيتين أو الشرطات السفلية",
  "id is required": "يلزم id",
  "identity does not belong to this store": "الهوية لا تخص هذا الفرع",
  "image not found": "لم يُعثر على الصورة",
  "invalid API token": "رمز API غير صالح",
  "invalid JSON": "JSON غير صالح",
  "items: at least one item is required": "items: يلزم صنف واحد على الأقل",
  "items: at most 100 items": "items: 100 صنف على الأكثر",
  "items[{i}] must be an object": "يجب أن يكون items[{i}] كائنًا",
  "items[{i}].options must be a list": "يجب أن يكون items[{i}].options قائمة",
  "items[{i}].options[{j}] needs a group, an id and a quantity from 1 to 20":
    "يحتاج items[{i}].options[{j}] إلى مجموعة ومعرّف وكمية من 1 إلى 20",
  "items[{i}].quantity must be a whole number from 1 to 99":
    "يجب أن يكون items[{i}].quantity عددًا صحيحًا من 1 إلى 99",
  "items[{i}].unit_price must be a whole number of cents":
    "يجب أن يكون items[{i}].unit_price عددًا صحيحًا بالسنت",
  'items[{i}]: {name} needs a size (group "size")': 'items[{i}]: يحتاج {name} إلى حجم (المجموعة "size")',
  "items[{i}]: {x}": "items[{i}]: {x}",
  "items[{n}]: modifier {x} is not on this store's Mr D menu":
    "items[{n}]: الإضافة {x} ليست في قائمة Mr D لهذا الفرع",
  "items[{n}]: no item code": "items[{n}]: لا يوجد رمز صنف",
  "items[{n}]: option {x} is not on this store's Uber Eats menu":
    "items[{n}]: الخيار {x} ليس في قائمة Uber Eats لهذا الفرع",
  "keep between 0% and 50% back as the control group": "استبقِ ما بين 0% و50% كمجموعة ضابطة",
  "keep notes under 1000 characters": "اجعل الملاحظات أقل من 1000 حرف",
  "key: the TheSportsDB key, or null to remove it": "key: مفتاح TheSportsDB، أو null لإزالته",
  "lat and lng required": "يلزم lat وlng",
  "layout belongs to another brand": "التنسيق يخص علامة تجارية أخرى",
  "lines required": "تلزم البنود",
  "location out of range": "الموقع خارج النطاق",
  "logo is too large (keep it under about 200 KB)": "الشعار كبير جدًا (اجعله أصغر من نحو 200 كيلوبايت)",
  "logo must be an https URL or an uploaded image":
    "يجب أن يكون الشعار عنوان URL يبدأ بـ https أو صورة مرفوعة",
  "malformed webhook": "webhook بصيغة غير صالحة",
  "manifest is for {app}": "ملف البيان خاص بـ {app}",
  "measure results over 1 to 90 days": "قِس النتائج على مدى من 1 إلى 90 يومًا",
  "method not allowed": "الطريقة غير مسموح بها",
  "metric {id}: unsupported aggregate with a filter": "metric {id}: unsupported aggregate with a filter",
  "minimum order for {name} is {x}": "الحد الأدنى للطلب في {name} هو {x}",
  "minimum redemption must be 0–100 000 points": "يجب أن يكون الحد الأدنى للاستبدال من 0 إلى 100 000 نقطة",
  "missing or malformed API token": "رمز API مفقود أو بصيغة غير صالحة",
  "mock {s}": "mock {s}",
  "mode must be stop or lock": "يجب أن يكون mode إما stop أو lock",
  "month must be YYYY-MM": "يجب أن يكون الشهر بالشكل YYYY-MM",
  "more bytes than the size given at the start": "عدد البايتات أكبر من الحجم المحدد في البداية",
  "name required": "يلزم الاسم",
  "native and v must be versions like 1.0.7 or 1.0.7.2":
    "يجب أن يكون native وv رقمي إصدار مثل 1.0.7 أو 1.0.7.2",
  "never opened on this worker": "لم تُفتح قط على عملية المعالجة هذه",
  "new password must be at least 12 characters": "يجب أن تكون كلمة المرور الجديدة 12 حرفًا على الأقل",
  "no Anthropic API key is set (Platform → Settings)": "لم يُضبط مفتاح API لـ Anthropic (المنصة ← الإعدادات)",
  "no Google account is linked": "لا يوجد حساب Google مرتبط",
  "no Google account known for {name}": "لا يوجد حساب Google معروف لـ {name}",
  "no WhatsApp number for {brandId}": "لا يوجد رقم WhatsApp لـ {brandId}",
  "no WhatsApp settings for phone number ID {phoneNumberId}":
    "لا توجد إعدادات WhatsApp لمعرّف رقم الهاتف {phoneNumberId}",
  "no brand on this account": "لا توجد علامة تجارية في هذا الحساب",
  "no data master key: set KORVU_DATA_MASTER_KEY or restore {file}":
    "لا يوجد مفتاح بيانات رئيسي: اضبط KORVU_DATA_MASTER_KEY أو استعد {file}",
  "no link for {ref}": "لا يوجد رابط لـ {ref}",
  "no menu published for this store": "لا توجد قائمة منشورة لهذا الفرع",
  "no menu published yet": "لم تُنشر قائمة بعد",
  "no one in this segment has said yes to {x} specials": "لم يوافق أحد في هذه الشريحة على تلقي عروض {x}",
  "no passkeys for {rpId} on this account: use your authenticator app or an emailed code":
    "لا توجد مفاتيح مرور لـ {rpId} في هذا الحساب: استخدم تطبيق المصادقة أو رمزًا مرسلًا بالبريد الإلكتروني",
  "no passkeys for {rpId} on this account: use your authenticator code":
    "لا توجد مفاتيح مرور لـ {rpId} في هذا الحساب: استخدم رمز تطبيق المصادقة",
  "no passkeys on this account": "لا توجد مفاتيح مرور في هذا الحساب",
  "no release": "لا يوجد إصدار",
  "no release published for this app": "لا يوجد إصدار منشور لهذا التطبيق",
  "no release {x}": "لا يوجد إصدار {x}",
  "no sms provider": "لا يوجد مزوّد SMS",
  "no stores in that target": "لا توجد فروع في هذا النطاق المستهدف",
  "no stores match": "لا توجد فروع مطابقة",
  "no stores on this account": "لا توجد فروع في هذا الحساب",
  "no stores to release to": "لا توجد فروع يُطرح لها الإصدار",
  "no such lead": "لا يوجد عميل محتمل كهذا",
  "no targets given": "لم تُحدّد أي أهداف",
  "no till web update {x} is published": "لم يُنشر تحديث الويب {x} للصندوق",
  "no user with email {email}": "لا يوجد مستخدم بالبريد الإلكتروني {email}",
  "not JSON": "ليس بصيغة JSON",
  "not a PNG, JPEG or WebP file": "ليس ملف PNG أو JPEG أو WebP",
  "not a Stripe event": "ليس حدثًا من Stripe",
  "not a service account key": "ليس مفتاح حساب خدمة",
  "not allowed": "غير مسموح",
  "not allowed to change this brand": "غير مسموح بتغيير هذه العلامة التجارية",
  "not allowed to change this store": "غير مسموح بتغيير هذا الفرع",
  "not allowed to create a {role}": "غير مسموح بإنشاء {role}",
  "not allowed to decide this": "غير مسموح بالبتّ في هذا",
  "not allowed to make this user a {role}": "غير مسموح بمنح هذا المستخدم دور {role}",
  "not allowed: releases": "غير مسموح: الإصدارات",
  "not allowed: till app releases": "غير مسموح: إصدارات تطبيق الصندوق",
  "not allowed: {action}": "غير مسموح: {action}",
  "not available in a support session": "غير متاح في جلسة دعم",
  "not found": "غير موجود",
  "not from korvu.example": "ليس من korvu.example",
  "not live": "غير نشط",
  "not published yet": "لم يُنشر بعد",
  "not your access": "هذا الوصول ليس لك",
  "not your brand": "ليست علامتك التجارية",
  "off-site backup is not available on this server": "النسخ الاحتياطي الخارجي غير متاح على هذا الخادم",
  "ollama embed {status}": "ollama embed {status}",
  "ollama {status}": "ollama {status}",
  "one Postgres URL per process": "عنوان URL واحد لـ Postgres لكل عملية",
  "only a franchisor admin can change the organisation":
    "وحده مسؤول صاحب الامتياز الرئيسي يمكنه تغيير المؤسسة",
  "only a franchisor admin or the store owner can connect tills":
    "وحده مسؤول صاحب الامتياز الرئيسي أو مالك الفرع يمكنه ربط الصناديق",
  "only franchisor admins can re-index a document":
    "وحدهم مسؤولو صاحب الامتياز الرئيسي يمكنهم إعادة فهرسة مستند",
  "only its owner changes this campaign": "وحده مالك هذه الحملة يمكنه تغييرها",
  "only its owner changes this segment": "وحده مالك هذه الشريحة يمكنه تغييرها",
  "only its owner deletes this segment": "وحده مالك هذه الشريحة يمكنه حذفها",
  "only the brand changes its board schedules":
    "وحدها العلامة التجارية يمكنها تغيير الجداول الزمنية للوحاتها",
  "only the brand designs board templates": "وحدها العلامة التجارية يمكنها تصميم قوالب اللوحات",
  "only the brand designs its menu boards": "وحدها العلامة التجارية يمكنها تصميم لوحات قائمتها",
  "only the brand manages its board media": "وحدها العلامة التجارية يمكنها إدارة وسائط لوحاتها",
  "only the brand publishes its menu boards": "وحدها العلامة التجارية يمكنها نشر لوحات قائمتها",
  "only the brand runs staged rollouts": "وحدها العلامة التجارية يمكنها تنفيذ الطرح التدريجي",
  "only the brand schedules promos": "وحدها العلامة التجارية يمكنها جدولة العروض الترويجية",
  "only the brand sets this for all its stores": "وحدها العلامة التجارية يمكنها ضبط هذا لكل فروعها",
  "only the brand uploads its board media": "وحدها العلامة التجارية يمكنها رفع وسائط لوحاتها",
  "only the franchisor or the brand manager can change brand settings":
    "وحده صاحب الامتياز الرئيسي أو مدير العلامة التجارية يمكنه تغيير إعدادات العلامة التجارية",
  "only the franchisor's admins delete a customer": "وحدهم مسؤولو صاحب الامتياز الرئيسي يمكنهم حذف عميل",
  "only the franchisor's admins export a customer's data":
    "وحدهم مسؤولو صاحب الامتياز الرئيسي يمكنهم تصدير بيانات عميل",
  "only the franchisor's admins set customer data retention":
    "وحدهم مسؤولو صاحب الامتياز الرئيسي يمكنهم تحديد مدة الاحتفاظ ببيانات العملاء",
  "only the franchisor's admins transfer stores":
    "وحدهم مسؤولو صاحب الامتياز الرئيسي يمكنهم نقل ملكية الفروع",
  "only the organisation admin manages shared media": "وحده مسؤول المؤسسة يمكنه إدارة الوسائط المشتركة",
  "only the organisation admin uploads shared media": "وحده مسؤول المؤسسة يمكنه رفع الوسائط المشتركة",
  "only the owner level can delete this document": "وحده المستوى المالك لهذا المستند يمكنه حذفه",
  "only your organisation's admins manage Korvu support access":
    "وحدهم مسؤولو مؤسستك يمكنهم إدارة وصول دعم Korvu",
  "only your organisation's admins see this": "وحدهم مسؤولو مؤسستك يمكنهم رؤية هذا",
  "order details missing (real adapter must fetch resource_href)":
    "تفاصيل الطلب مفقودة (يجب أن يجلب المحوّل الفعلي resource_href)",
  "order has no items": "لا توجد أصناف في الطلب",
  "order not found": "لم يُعثر على الطلب",
  "order submission is not available on this cloud": "إرسال الطلبات غير متاح على هذه السحابة",
  "org not found": "لم يُعثر على المؤسسة",
  "org required": "تلزم المؤسسة",
  "orgWhatsApp: no Graph port": "orgWhatsApp: no Graph port",
  "otp_code: 6 digits": "otp_code: 6 أرقام",
  "owner_password: at least 16 characters": "owner_password: 16 حرفًا على الأقل",
  "part, parts and sha256 are required": "يلزم part وparts وsha256",
  "passkey belongs to another account": "مفتاح المرور يخص حسابًا آخر",
  "passkey not accepted": "لم يُقبل مفتاح المرور",
  "passkey not accepted: {x}": "لم يُقبل مفتاح المرور: {x}",
  "password is wrong": "كلمة المرور خاطئة",
  "password must be at least 10 characters": "يجب أن تكون كلمة المرور 10 أحرف على الأقل",
  "paste reviews or choose a CSV file": "الصق المراجعات أو اختر ملف CSV",
  "pct must be between -90 and 500": "يجب أن يكون pct بين -90 و500",
  "percent must be 1-100": "يجب أن تكون النسبة المئوية من 1 إلى 100",
  "pick a brand": "اختر علامة تجارية",
  "pick a region": "اختر منطقة",
  "pick at most 400 days": "اختر 400 يوم على الأكثر",
  "pick at most {MAX_DAYS} days": "اختر {MAX_DAYS} يومًا على الأكثر",
  "pickup_at must be an ISO 8601 date and time, e.g. 2026-10-26T18:30:00+02:00":
    "يجب أن يكون pickup_at تاريخًا ووقتًا بصيغة ISO 8601، مثل 2026-10-26T18:30:00+02:00",
  "platform must be ubereats or mrd": "يجب أن تكون المنصة ubereats أو mrd",
  "platforms must be ubereats and/or mrd": "يجب أن تكون المنصات ubereats أو mrd أو كليهما",
  "points expiry must be 30–3650 days, or never":
    "يجب أن تكون مدة صلاحية النقاط من 30 إلى 3650 يومًا، أو بلا انتهاء",
  "points per rand must be 0–10": "يجب أن تكون النقاط لكل راند من 0 إلى 10",
  "prepare() takes exactly one statement": "prepare() takes exactly one statement",
  "price override threshold must be 0–100%": "يجب أن يكون حد تعديل السعر من 0 إلى 100%",
  "privacy policy": "سياسة الخصوصية",
  "products must be an object": "يجب أن يكون products كائنًا",
  "project_id, client_email or private_key missing": "project_id أو client_email أو private_key مفقود",
  "promo must end after it starts": "يجب أن ينتهي العرض الترويجي بعد بدايته",
  "pub must be an Ed25519 public key (base64url)": "يجب أن يكون pub مفتاح Ed25519 عامًا (base64url)",
  "publish board releases from Menu boards (staged)": "انشر إصدارات اللوحات من لوحات القائمة (تدريجيًا)",
  "publish your own store's scenes one store at a time": "انشر مشاهد فرعك لفرع واحد في كل مرة",
  "publish_menu is true or false.": "قيمة publish_menu إما true أو false.",
  "q required": "يلزم q",
  "rate limit exceeded": "تم تجاوز حد المعدل",
  "rate_per_min must be a whole number from 1 to {MAX_RATE_PER_MIN}":
    "يجب أن يكون rate_per_min عددًا صحيحًا من 1 إلى {MAX_RATE_PER_MIN}",
  "redemption_id required": "يلزم redemption_id",
  "ref: 1 to 80 letters, digits or . _ : -": "ref: من 1 إلى 80 حرفًا أو رقمًا أو . _ : -",
  "refusing to write outside {dir}: {rel}": "refusing to write outside {dir}: {rel}",
  "region name required": "يلزم اسم المنطقة",
  "region {id} is locked by the brand": "أقفلت العلامة التجارية المنطقة {id}",
  "release is {state}": "حالة الإصدار {state}",
  "release not found": "لم يُعثر على الإصدار",
  "release the Android and iPhone web update on its own, not with desktop builds":
    "أصدر تحديث الويب لـ Android وiPhone بمفرده، لا مع إصدارات سطح المكتب",
  "release {name} is still running": "لا يزال الإصدار {name} جاريًا",
  "replayed request": "طلب مُعاد إرساله",
  "review_phone: not a phone number": "review_phone: ليس رقم هاتف",
  "reward SMS is off, no_app or always": "قيمة رسائل SMS للمكافآت هي off أو no_app أو always",
  "rollout_pct must be 0 to 100": "يجب أن يكون rollout_pct من 0 إلى 100",
  "s are": "هي",
  "scope {scope} required": "يلزم نطاق الصلاحية {scope}",
  "scopes required": "تلزم نطاقات الصلاحية",
  "search by meaning is not set up on this server": "البحث بالمعنى غير مُعدّ على هذا الخادم",
  "segment not found": "لم يُعثر على الشريحة",
  "service must be delivery or collection": "يجب أن تكون الخدمة delivery أو collection",
  "services must be an object": "يجب أن يكون services كائنًا",
  "session required": "تلزم جلسة",
  "set between 6 and 120 months after the last visit, or keep customer details":
    "حدّد مدة بين 6 و120 شهرًا بعد آخر زيارة، أو احتفظ ببيانات العملاء",
  "set the points per R1 paid before switching rewards on at the tills":
    "حدّد النقاط لكل R1 مدفوع قبل تفعيل المكافآت على الصناديق",
  "sha256 does not match the uploaded file": "sha256 لا يطابق الملف المرفوع",
  "sha256 mismatch; upload again": "sha256 غير مطابق؛ ارفع الملف مرة أخرى",
  "sha256 must be 64 hex characters": "يجب أن يكون sha256 من 64 خانة سداسية عشرية",
  "sha256 or size does not match the uploaded file": "sha256 أو الحجم لا يطابق الملف المرفوع",
  "sign in required": "يلزم تسجيل الدخول",
  "sign-in expired, enter your password again": "انتهت صلاحية تسجيل الدخول، أدخل كلمة مرورك مرة أخرى",
  "signature does not match a key in this build": "التوقيع لا يطابق أي مفتاح في هذه النسخة",
  "size required": "يلزم الحجم",
  "sms {status}": "sms {status}",
  "snapshot of {x} failed (exit {c})": "فشل أخذ لقطة من {x} (رمز الخروج {c})",
  "someone else must approve your own request": "يجب أن يوافق شخص آخر على طلبك",
  "source: lower-case letters, digits and dashes": "source: أحرف لاتينية صغيرة وأرقام وشرطات",
  "staff_pin: 4 or 6 digits": "staff_pin: 4 أو 6 أرقام",
  "staged rollouts are not available on this server": "الطرح التدريجي غير متاح على هذا الخادم",
  "standards: a list of roles": "standards: قائمة أدوار",
  "stations must be an object": "يجب أن يكون stations كائنًا",
  "stock usage: period too long": "استهلاك المخزون: الفترة طويلة جدًا",
  "store belongs to another brand": "الفرع تابع لعلامة تجارية أخرى",
  "store code {code} is already used": "رمز الفرع {code} مستخدم بالفعل",
  "store id {sid} already belongs to another organisation": "معرّف الفرع {sid} يخص مؤسسة أخرى بالفعل",
  "store id {store} belongs to another organisation": "معرّف الفرع {store} يخص مؤسسة أخرى",
  "store is closed": "الفرع مغلق",
  "store managers can set open, busy or paused":
    "يمكن لمديري الفروع ضبط الحالة على مفتوح أو مزدحم أو متوقف مؤقتًا",
  "store name required": "يلزم اسم الفرع",
  "store not found": "لم يُعثر على الفرع",
  "store, from and to (ms, at most 92 days)": "store وfrom وto (بالمللي ثانية، 92 يومًا على الأكثر)",
  "support email is not valid": "البريد الإلكتروني للدعم غير صالح",
  "support sessions cannot change this user's settings": "لا يمكن تغيير إعدادات هذا المستخدم في جلسات الدعم",
  "switch_over: YYYY-MM-DD or null": "switch_over: YYYY-MM-DD أو null",
  "that email address does not look right": "لا يبدو عنوان البريد الإلكتروني هذا صحيحًا",
  "that email already has an HQ sign-in: choose the existing franchisee instead":
    "لهذا البريد الإلكتروني حساب دخول إلى HQ بالفعل: اختر صاحب الامتياز الموجود بدلًا من ذلك",
  "that franchisee already owns this store": "صاحب الامتياز هذا يملك هذا الفرع بالفعل",
  "that window is already over": "انتهت هذه الفترة بالفعل",
  "the brand does not let stores make their own wall scenes":
    "لا تسمح العلامة التجارية للفروع بإنشاء مشاهدها الخاصة لجدار الشاشات",
  "the end must be after the start": "يجب أن تكون النهاية بعد البداية",
  "the hand-over time cannot be in the past": "لا يمكن أن يكون وقت التسليم في الماضي",
  "the new owner's email address is needed": "يلزم عنوان البريد الإلكتروني للمالك الجديد",
  "the platform console is for Korvu staff": "وحدة تحكّم المنصة مخصصة لموظفي Korvu",
  "the reward voucher must be valid for 7 to 1095 days":
    "يجب أن تكون قسيمة المكافأة صالحة من 7 إلى 1095 يومًا",
  "the reward voucher must be worth R1 to R10 000": "يجب أن تكون قيمة قسيمة المكافأة من R1 إلى R10 000",
  "the reward voucher needs a number of points from 1 to 1 000 000":
    "تحتاج قسيمة المكافأة إلى عدد نقاط من 1 إلى 1 000 000",
  "the start date is after the end date": "تاريخ البداية بعد تاريخ النهاية",
  "the till said no": "رفض الصندوق ذلك",
  "the till was offline": "كان الصندوق غير متصل",
  "these {x}": "هذه الـ{x}",
  "this brand has no store to preview with": "ليس لهذه العلامة التجارية فرع للمعاينة",
  "this build has no OTA public key — run tools/publish-ota keygen, then make a store release":
    "ليس في هذه النسخة مفتاح OTA عام — شغّل tools/publish-ota keygen، ثم أنشئ إصدارًا لمتجر التطبيقات",
  "this cloud database cannot delete stores": "لا يمكن لقاعدة البيانات السحابية هذه حذف الفروع",
  "this code is wrong or has expired: create a new one in HQ":
    "هذا الرمز خاطئ أو انتهت صلاحيته: أنشئ رمزًا جديدًا في HQ",
  "this code is wrong or has expired: on the store's till, choose Link this store to head office again":
    "هذا الرمز خاطئ أو انتهت صلاحيته: على صندوق الفرع، اختر ربط هذا الفرع بالمكتب الرئيسي مرة أخرى",
  "this passkey is already registered": "مفتاح المرور هذا مسجّل بالفعل",
  "this passkey was made for {x}: sign in with your password here, then add a passkey for this address in My account":
    "أُنشئ مفتاح المرور هذا لـ {x}: سجّل الدخول هنا بكلمة مرورك، ثم أضف مفتاح مرور لهذا العنوان في حسابي",
  "this request was not signed by the store": "لم يوقّع الفرع هذا الطلب",
  "this schedule is {state}": "حالة هذا الجدول الزمني {state}",
  "this store already has a transfer waiting": "لهذا الفرع بالفعل عملية نقل ملكية قيد الانتظار",
  "this store is already linked to head office": "هذا الفرع مرتبط بالمكتب الرئيسي بالفعل",
  "this till's date and time are wrong: correct them and try again":
    "التاريخ والوقت في هذا الصندوق خاطئان: صحّحهما ثم أعد المحاولة",
  "till_code: 8 letters or digits": "till_code: 8 أحرف أو أرقام",
  "title and body required": "يلزم العنوان والنص",
  "title and data (base64 PDF) required": "يلزم title وdata (ملف PDF بترميز base64)",
  "too large": "كبير جدًا",
  "too many": "كثير جدًا",
  "too many attempts from this network, try again later":
    "محاولات كثيرة جدًا من هذه الشبكة، أعد المحاولة لاحقًا",
  "too many attempts, try again in 15 minutes": "محاولات كثيرة جدًا، أعد المحاولة بعد 15 دقيقة",
  "too many attempts: wait 15 minutes": "محاولات كثيرة جدًا: انتظر 15 دقيقة",
  "too many discounts": "خصومات كثيرة جدًا",
  "too many lines": "بنود كثيرة جدًا",
  "too many vouchers": "قسائم كثيرة جدًا",
  "too many wrong codes: wait 15 minutes": "رموز خاطئة كثيرة جدًا: انتظر 15 دقيقة",
  "transfer not found": "لم يُعثر على عملية النقل",
  "turn on two-factor first": "فعّل المصادقة الثنائية أولًا",
  "two screens are in the same place": "توجد شاشتان في المكان نفسه",
  "two-factor is already on": "المصادقة الثنائية مفعّلة بالفعل",
  "two-factor is not on": "المصادقة الثنائية غير مفعّلة",
  "unexpected icon size {size}": "حجم أيقونة غير متوقع {size}",
  "unknown address {host}": "عنوان غير معروف {host}",
  "unknown approval": "موافقة غير معروفة",
  "unknown brand": "علامة تجارية غير معروفة",
  "unknown brand {brand}": "علامة تجارية غير معروفة {brand}",
  "unknown channel {channel}": "قناة غير معروفة {channel}",
  "unknown channel {x}": "قناة غير معروفة {x}",
  "unknown checkout": "عملية إتمام شراء غير معروفة",
  "unknown ciphertext version": "إصدار نص مشفّر غير معروف",
  "unknown client": "عميل غير معروف",
  "unknown consent wording {version}": "صيغة موافقة غير معروفة {version}",
  "unknown customer": "عميل غير معروف",
  "unknown design": "تصميم غير معروف",
  "unknown download": "تنزيل غير معروف",
  "unknown download {k}": "تنزيل غير معروف {k}",
  "unknown driver": "سائق غير معروف",
  "unknown error": "خطأ غير معروف",
  "unknown field: {x}": "حقل غير معروف: {x}",
  "unknown instance": "مثيل غير معروف",
  "unknown organisation": "مؤسسة غير معروفة",
  "unknown organisation {orgId}": "مؤسسة غير معروفة {orgId}",
  "unknown passkey": "مفتاح مرور غير معروف",
  "unknown payment": "عملية دفع غير معروفة",
  "unknown region": "منطقة غير معروفة",
  "unknown region {id}": "منطقة غير معروفة {id}",
  "unknown release {id}": "إصدار غير معروف {id}",
  "unknown request": "طلب غير معروف",
  "unknown reseller": "موزّع غير معروف",
  "unknown run": "عملية تشغيل غير معروفة",
  "unknown schedule": "جدول زمني غير معروف",
  "unknown scope {s}": "نطاق صلاحية غير معروف {s}",
  "unknown screen": "شاشة غير معروفة",
  "unknown section {section}": "قسم غير معروف {section}",
  "unknown session": "جلسة غير معروفة",
  "unknown shift": "مناوبة غير معروفة",
  "unknown store": "فرع غير معروف",
  "unknown store design": "تصميم فرع غير معروف",
  "unknown store {id}": "فرع غير معروف {id}",
  "unknown store {store}": "فرع غير معروف {store}",
  "unknown store {x}": "فرع غير معروف {x}",
  "unknown support request": "طلب دعم غير معروف",
  "unknown template": "قالب غير معروف",
  "unknown time zone {tz}": "منطقة زمنية غير معروفة {tz}",
  "unknown user": "مستخدم غير معروف",
  "unknown wall": "جدار شاشات غير معروف",
  "unknown {kind} {id}": "{kind} غير معروف {id}",
  "unknown {source} store {storeExt}": "متجر {source} غير معروف {storeExt}",
  "up to 5 ordering domains": "حتى 5 نطاقات للطلب",
  "upload incomplete: {received} of {size} bytes": "الرفع غير مكتمل: {received} من {size} بايت",
  "upload {file} to /updates/files/ first": "ارفع {file} إلى /updates/files/ أولًا",
  "use My account to change your own sign-in methods": "استخدم حسابي لتغيير طرق تسجيل دخولك",
  "use your authenticator app or passkey": "استخدم تطبيق المصادقة أو مفتاح المرور",
  "valid email required": "يلزم بريد إلكتروني صالح",
  "verify token mismatch": "رمز التحقق غير مطابق",
  "version and items are required": "يلزم version وitems",
  "version must look like 1.2.3": "يجب أن يكون الإصدار بالشكل 1.2.3",
  "version {version} is not newer than the published {top}":
    "الإصدار {version} ليس أحدث من الإصدار المنشور {top}",
  "versionCode must be a positive integer": "يجب أن يكون versionCode عددًا صحيحًا موجبًا",
  "versionCode {versionCode} is older than the published {versionCode2}":
    "versionCode {versionCode} أقدم من المنشور {versionCode2}",
  "versionName is required": "يلزم versionName",
  "voucher not found": "لم يُعثر على القسيمة",
  "vouchers and discounts are more than the order total": "القسائم والخصومات أكبر من إجمالي الطلب",
  "vouchers need online ordering": "تحتاج القسائم إلى الطلب عبر الإنترنت",
  "week: the Monday (YYYY-MM-DD)": "week: يوم الاثنين (YYYY-MM-DD)",
  "worker stopped": "توقفت عملية المعالجة",
  "write a note first": "اكتب ملاحظة أولًا",
  "write the offer (what the message says)": "اكتب العرض (نص الرسالة)",
  "wrong authenticator or recovery code": "رمز تطبيق المصادقة أو رمز الاسترداد خاطئ",
  "wrong code: use the one in the newest email": "رمز خاطئ: استخدم الرمز الوارد في أحدث رسالة بريد إلكتروني",
  "wrong email or password": "البريد الإلكتروني أو كلمة المرور خاطئة",
  "year 2000 to 2100": "السنة من 2000 إلى 2100",
  "you can't change this store's boards": "لا يمكنك تغيير لوحات هذا الفرع",
  "you can't change {name}'s boards": "لا يمكنك تغيير لوحات {name}",
  "you cannot change your own role or scope": "لا يمكنك تغيير دورك أو نطاق صلاحيتك",
  "your access does not include customer details": "صلاحياتك لا تشمل بيانات العملاء",
  "your access does not include customer marketing": "صلاحياتك لا تشمل التسويق للعملاء",
  "your access does not include importing reviews": "صلاحياتك لا تشمل استيراد المراجعات",
  "your role can read the SOP library but not add to it":
    "يسمح دورك بقراءة مكتبة إجراءات التشغيل القياسية دون الإضافة إليها",
  "your role cannot search by customer phone": "لا يسمح دورك بالبحث برقم هاتف العميل",
  "zone {name}: a peak zone needs a window": "المنطقة {name}: تحتاج منطقة الذروة إلى فترة زمنية",
  "zone {name}: fee and minimum order are whole cents":
    "المنطقة {name}: الرسوم والحد الأدنى للطلب أعداد صحيحة بالسنت",
  "zone {x}: polygon needs 3+ [lng, lat] points": "المنطقة {x}: يحتاج المضلع إلى 3 نقاط [lng, lat] أو أكثر",
  "{badMail} is not an email address": "{badMail} ليس عنوان بريد إلكتروني",
  "{bad} is not an email address": "{bad} ليس عنوان بريد إلكتروني",
  "{bm} is not over yet": "لم ينتهِ {bm} بعد",
  "{b} is not a brand of this organisation.": "{b} ليست علامة تجارية لهذه المؤسسة.",
  "{clash} is already used by another brand": "{clash} تستخدمه علامة تجارية أخرى بالفعل",
  "{code}: give daypart times": "{code}: أدخل أوقات الفترات اليومية",
  "{code}: up to 40 characters, no commas or quotes": "{code}: حتى 40 حرفًا، دون فواصل أو علامات اقتباس",
  "{c} is charged in whole units: {x} has cents": "تُحصّل العملة {c} بوحدات كاملة: المبلغ {x} فيه كسور بالسنت",
  "{device} has no device key yet: it gets one the next time it connects to head office with an up-to-date Korvu Till app. Until then its device menu opens with a manager's PIN.":
    "ليس لدى {device} مفتاح جهاز بعد: سيحصل عليه عند اتصاله التالي بالمكتب الرئيسي بتطبيق Korvu Till محدّث. وإلى ذلك الحين تُفتح قائمة الجهاز برمز PIN لأحد المديرين.",
  "{device} is blocked. Unblock it first.": "{device} محظور. ألغِ حظره أولًا.",
  "{d} is not a valid domain": "{d} نطاق غير صالح",
  "{email} is linked to a different Google account. Sign in with your email and password, or with that Google account.":
    "{email} مرتبط بحساب Google آخر. سجّل الدخول ببريدك الإلكتروني وكلمة المرور، أو بحساب Google ذاك.",
  "{file} shrank while uploading": "تقلّص حجم {file} أثناء الرفع",
  "{host} is waiting for DNS: check it first": "{host} بانتظار DNS: تحقق منه أولًا",
  "{host} points somewhere else ({found}). Point it at {target} with a CNAME record.":
    "يشير {host} إلى مكان آخر ({found}). وجّهه إلى {target} بسجل CNAME.",
  "{id}: seats must be 1 to 30": "{id}: يجب أن تكون المقاعد من 1 إلى 30",
  "{id}: unknown shape": "{id}: شكل غير معروف",
  "{keyEnv} is not set": "{keyEnv} غير مضبوط",
  "{k} colour must look like #c8102e": "يجب أن يكون لون {k} بالشكل #c8102e",
  "{k} must be a PNG image": "يجب أن يكون {k} صورة PNG",
  "{k} must be between {x} and 3650 days{x2}": "يجب أن يكون {k} بين {x} و3650 يومًا{x2}",
  "{k} must be on or off": "يجب أن يكون {k} إما on أو off",
  "{k}: an account code is up to 30 characters, no commas or quotes":
    "{k}: رمز الحساب حتى 30 حرفًا، دون فواصل أو علامات اقتباس",
  "{k}: file must name a file in /updates/files/": "{k}: يجب أن يشير file إلى ملف في /updates/files/",
  "{k}: up to 30 characters, no commas or quotes": "{k}: حتى 30 حرفًا، دون فواصل أو علامات اقتباس",
  "{k}: upload {file} to /updates/files/ first": "{k}: ارفع {file} إلى /updates/files/ أولًا",
  "{label} is switched off for {name}.": "{label} متوقف لـ {name}.",
  "{label} is switched off. A franchisor admin switches it on in Organisation → Loss and margin tools.":
    "{label} متوقف. يفعّله مسؤول صاحب الامتياز الرئيسي في المؤسسة ← أدوات الخسارة والهامش.",
  "{label} target must be between R1 and R10 000 000": "يجب أن يكون هدف {label} بين R1 وR10 000 000",
  '{label}: "{label2}" must be from {min} to {max}': '{label}: يجب أن يكون "{label2}" من {min} إلى {max}',
  "{label}: an amount from R0 to R1 000 000": "{label}: مبلغ من R0 إلى R1 000 000",
  "{label}: on or off": "{label}: مفعّل أو متوقف",
  "{label}: pick a province": "{label}: اختر مقاطعة",
  "{label}: red must be {x} amber": "{label}: يجب أن يكون الأحمر {x} الكهرماني",
  "{l}: an hour 0-23 expected": "{l}: المتوقع ساعة من 0 إلى 23",
  "{name} and {name2} have the same PIN": "لدى {name} و{name2} رمز PIN نفسه",
  "{name} belongs to another brand": "{name} يخص علامة تجارية أخرى",
  "{name} can't be ordered here": "لا يمكن طلب {name} هنا",
  "{name} has no batch recipe": "ليس لـ {name} وصفة دفعة",
  "{name} has no earlier board release": "ليس لـ {name} إصدار لوحات سابق",
  "{name} is a {kind}, not a {kind2}": "{name} من نوع {kind}، لا من نوع {kind2}",
  "{name} is already viewing this {x}": "{name} يشاهد هذا الـ{x} بالفعل",
  "{name} is not a store of the brands this key may use.":
    "{name} ليس فرعًا للعلامات التجارية المسموح بها لهذا المفتاح.",
  "{name} is not a {x} store": "{name} ليس من فروع {x}",
  "{name} is not archived.": "{name} غير مؤرشف.",
  "{name} is on a trip. Switch them off when they are back": "{name} في رحلة. أوقفه عند عودته",
  "{name} is ordered at the counter": "يُطلب {name} عند الكاونتر",
  "{name} is sold out": "نفد {name}",
  "{name} must be a date (YYYY-MM-DD)": "يجب أن يكون {name} تاريخًا (YYYY-MM-DD)",
  "{name} needs a PIN": "يحتاج {name} إلى رمز PIN",
  "{name} not found": "لم يُعثر على {name}",
  "{name} requires their approval before Korvu opens their settings. Request support access on the client page.":
    "يشترط {name} موافقته قبل أن تفتح Korvu إعداداته. اطلب وصول الدعم من صفحة العميل.",
  "{name} requires their approval before {by} opens their HQ. Request support access on the client page.":
    "يشترط {name} موافقته قبل أن يفتح {by} الـ HQ الخاص به. اطلب وصول الدعم من صفحة العميل.",
  "{name}: VAT is standard, zero or exempt": "{name}: ضريبة القيمة المضافة إما standard أو zero أو exempt",
  "{name}: choose email, the Owner app or both": "{name}: اختر البريد الإلكتروني أو تطبيق المالك أو كليهما",
  "{name}: choose who gets it": "{name}: اختر من يتلقاه",
  "{name}: give a GL account code (up to 30 characters, no commas or quotes)":
    "{name}: أدخل رمز حساب دفتر الأستاذ العام (حتى 30 حرفًا، دون فواصل أو علامات اقتباس)",
  "{name}: the email address is not valid": "{name}: عنوان البريد الإلكتروني غير صالح",
  "{name}: the phone number is not valid (e.g. 082 123 4567)":
    "{name}: رقم الهاتف غير صالح (مثل 082 123 4567)",
  "{nm} is already a driver at this store": "{nm} سائق في هذا الفرع بالفعل",
  "{ownerEmail} is already a login in another organisation": "{ownerEmail} حساب دخول في مؤسسة أخرى بالفعل",
  "{role}: minimum people 0 to 20": "{role}: الحد الأدنى للأشخاص من 0 إلى 20",
  "{role}: most people from the minimum to 50": "{role}: الحد الأقصى للأشخاص من الحد الأدنى إلى 50",
  "{role}: per hour must be 0 or more": "{role}: يجب أن يكون المعدل في الساعة 0 أو أكثر",
  "{secs} seconds": "{secs} ثانية",
  "{service} is not offered on {channel} at this store": "لا تُقدّم خدمة {service} عبر {channel} في هذا الفرع",
  "{sku} is not on this store's {platform} menu": "{sku} ليس في قائمة {platform} لهذا المتجر",
  "{sku}: give station times": "{sku}: أدخل أوقات المحطات",
  "{source} hqToken is still the example placeholder; set a long random string":
    "{source}: لا يزال hqToken على قيمة المثال المؤقتة؛ عيّن سلسلة عشوائية طويلة",
  "{source} must set hqToken (a long random string); the server will not start without one":
    "يجب أن يضبط {source} قيمة hqToken (سلسلة عشوائية طويلة)؛ لن يبدأ الخادم من دونها",
  "{source} not configured for {store}": "{source} غير مُهيأ لـ {store}",
  "{store} is listed twice": "{store} مدرج مرتين",
  "{s} is not a store of this organisation.": "{s} ليس فرعًا لهذه المؤسسة.",
  "{to} is not empty: restore into an empty folder, or pass --force to write over it.":
    "{to} ليس فارغًا: استعد البيانات في مجلد فارغ، أو مرّر --force للكتابة فوقه.",
  "{what} is not what the backup wrote (it was changed in the bucket by someone without the backup passphrase?): restore stopped.":
    "{what} ليس ما كتبه النسخ الاحتياطي (هل غيّره في الحاوية شخص لا يملك عبارة مرور النسخ الاحتياطي؟): توقفت الاستعادة.",
  "{what} is too long (max {max})": "{what} طويل جدًا (الحد الأقصى {max})",
  "{what} must be a whole number": "يجب أن يكون {what} عددًا صحيحًا",
  "{what} must be a whole number from 0 to {max}": "يجب أن يكون {what} عددًا صحيحًا من 0 إلى {max}",
  "{what} needs a name (up to {max} characters)": "يحتاج {what} إلى اسم (حتى {max} حرفًا)",
  "{what}: a count of 0 or more expected": "{what}: المتوقع عدد قيمته 0 أو أكثر",
  "{what}: an object expected": "{what}: المتوقع كائن",
  "{what}: give a time between {MIN_S} seconds and 2 hours": "{what}: أدخل وقتًا بين {MIN_S} ثانية وساعتين",
  "{what}: whole cents expected": "{what}: المتوقع عدد صحيح بالسنت",
  "{where}: the data master key must be 32 bytes, base64-encoded":
    "{where}: يجب أن يكون مفتاح البيانات الرئيسي 32 بايت، بترميز base64",
  "{x} KB is over the 700 KB limit (install ImageMagick, or resize the picture first)":
    "{x} كيلوبايت يتجاوز حد 700 كيلوبايت (ثبّت ImageMagick، أو صغّر الصورة أولًا)",
  "{x} can be up to {x2} (this one is {x3}).": "{x}: يمكن أن يصل الحجم إلى {x2} (وحجم هذا الملف {x3}).",
  "{x} can be up to {x2}.": "{x}: يمكن أن يصل الحجم إلى {x2}.",
  "{x} minutes": "{x} دقيقة",
  "{x} must be a colour like #1e7a3c": "يجب أن يكون {x} لونًا مثل #1e7a3c",
  "{x} must be an https link": "يجب أن يكون {x} رابط https",
  "{x} must be from {min} to {max}": "يجب أن يكون {x} من {min} إلى {max}",
  "{x} off for this store (HQ → Planning → Settings)": "{x} متوقف لهذا الفرع (HQ → التخطيط → الإعدادات)",
  "{x} store{x2} still on {name}. Move {x3} to another menu first.":
    "لا يزال {x} فرع{x2} على {name}. انقل {x3} إلى قائمة أخرى أولًا.",
};

export default texts;
