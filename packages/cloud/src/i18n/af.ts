// What head office answers, in Afrikaans.
import type { TextCatalogue } from "#core";

const texts: TextCatalogue = {
  " and {x} more": " en nog {x}",
  '"Ask a question" is switched off for your organisation. A franchisor admin can turn it on in Organisation → AI.':
    "\"Vra 'n vraag\" is vir jou organisasie afgeskakel. 'n Franchisegewer-admin kan dit in Organisasie → AI aanskakel.",
  '"Ask a question" isn\'t set up on this server.':
    '"Vra \'n vraag" is nie op hierdie bediener opgestel nie.',
  '"Ask" is switched off for your organisation. A franchisor admin can turn it on in Organisation → AI.':
    '"Vra" is vir jou organisasie afgeskakel. \'n Franchisegewer-admin kan dit in Organisasie → AI aanskakel.',
  '"Ask" isn\'t set up on this server.': '"Vra" is nie op hierdie bediener opgestel nie.',
  '"{display}" is not a phone number.': '"{display}" is nie \'n telefoonnommer nie.',
  '"{id}" is not a phone number ID: copy the Phone number ID from the API Setup page in Meta (not the phone number itself).':
    '"{id}" is nie \'n telefoonnommer-ID nie: kopieer die Phone number ID van die API Setup-bladsy in Meta (nie die telefoonnommer self nie).',
  '"{label}" can\'t be combined with {x}.': '"{label}" kan nie met {x} gekombineer word nie.',
  '"{label}" filter can\'t be combined with these measures.':
    '"{label}"-filter kan nie met hierdie maatstawwe gekombineer word nie.',
  "\"{name}\" is one of head office's locations. Give the store's own location another code.":
    '"{name}" is een van hoofkantoor se liggings. Gee die winkel se eie ligging \'n ander kode.',
  '"{t}" is not a template name: Meta template names are lowercase letters, numbers and underscores.':
    '"{t}" is nie \'n sjabloonnaam nie: Meta-sjabloonname bestaan uit kleinletters, syfers en onderstrepe.',
  "(no id)": "(geen id)",
  "(no sku)": "(geen sku)",
  ", or 0 to keep": ", of 0 om te behou",
  "A Google account is named accounts/<number>.": "'n Google-rekening heet accounts/<nommer>.",
  "A Google location is named locations/<number>.": "'n Google-ligging heet locations/<nommer>.",
  "A Mr D group id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "'n Mr D-groep-ID is hoogstens 64 letters, syfers, punte, koppeltekens, dubbelpunte of onderstrepe.",
  "A bucket name is 3 to 63 lowercase letters, digits, dots and hyphens.":
    "'n Bucket-naam is 3 tot 63 kleinletters, syfers, punte en koppeltekens.",
  "A charge to a customer account cannot be changed here. Refund it to the account on the till, or credit the account in HQ → Customers → Accounts.":
    "'n Bedrag op 'n kliënterekening kan nie hier verander word nie. Betaal dit op die kassa na die rekening terug, of krediteer die rekening in HQ → Kliënte → Rekeninge.",
  "A code was just sent: wait half a minute before asking for another.":
    "'n Kode is pas gestuur: wag 'n halwe minuut voor jy nog een vra.",
  "A custom period needs a start and end date.": "'n Pasgemaakte tydperk het 'n begin- en einddatum nodig.",
  "A deposit of {x} was already recorded on {x2}": "'n Deposito van {x} is reeds op {x2} aangeteken",
  "A different Korvu operator must confirm break-glass access.":
    "'n Ander Korvu-operateur moet noodtoegang bevestig.",
  "A fixed uplift is 0 to R1 000 per item, in cents.": "'n Vaste opslag is 0 tot R1 000 per item, in sent.",
  "A header row and at least one balance: staff,kind,days,as_of":
    "'n Opskrifry en minstens een saldo: staff,kind,days,as_of",
  "A mandatory course cannot be switched off": "'n Verpligte kursus kan nie afgeskakel word nie",
  "A pack needs a name and how many units are in it": "'n Pak het 'n naam en die aantal eenhede daarin nodig",
  "A percentage from 1 to 100": "'n Persentasie van 1 tot 100",
  "A percentage uplift is 0 to 100, with at most one decimal.":
    "'n Persentasie-opslag is 0 tot 100, met hoogstens een desimaal.",
  "A photo is a JPEG, PNG or WebP data URL": "'n Foto is 'n JPEG-, PNG- of WebP-data-URL",
  "A pivot needs exactly two breakdowns (rows and columns).":
    "'n Spiltabel het presies twee indelings nodig (rye en kolomme).",
  "A published course does not change: make a new version":
    "'n Gepubliseerde kursus verander nie: maak 'n nuwe weergawe",
  "A published template does not change: make a new version":
    "'n Gepubliseerde sjabloon verander nie: maak 'n nuwe weergawe",
  "A reseller's own organisation cannot move.": "'n Herverkoper se eie organisasie kan nie geskuif word nie.",
  "A standing code is 8 letters or digits": "'n Vaste kode is 8 letters of syfers",
  "A store needs --lat and --lng": "'n Winkel het --lat en --lng nodig",
  "A store needs a region (--region-id / --region-name)":
    "'n Winkel het 'n streek nodig (--region-id / --region-name)",
  "A swap for this shift is already waiting for a manager":
    "'n Ruil vir hierdie skof wag reeds vir 'n bestuurder",
  "A {status} quote can't be marked {status2}": "'n {status}-kwotasie kan nie as {status2} gemerk word nie",
  "A {status} quote can't become an order": "'n {status}-kwotasie kan nie 'n bestelling word nie",
  "AI is not set up on this server": "AI is nie op hierdie bediener opgestel nie",
  "AI is not set up on this server.": "AI is nie op hierdie bediener opgestel nie.",
  "AI is off for this organisation": "AI is af vir hierdie organisasie",
  "AI is set in the server environment (ANTHROPIC_API_KEY). Change it there, or remove it to manage AI here.":
    "AI is in die bedieneromgewing gestel (ANTHROPIC_API_KEY). Verander dit daar, of verwyder dit om AI hier te bestuur.",
  "AI isn't set up on this server yet, so menus can't be read from a file. Use a spreadsheet import instead.":
    "AI is nog nie op hierdie bediener opgestel nie, dus kan spyskaarte nie uit 'n lêer gelees word nie. Voer eerder 'n sigblad in.",
  "API key not found": "API-sleutel nie gevind nie",
  "Accept the terms and privacy notice to create your account":
    "Aanvaar die bepalings en privaatheidskennisgewing om jou rekening te skep",
  "Access lasts between 15 minutes and {MAX_SUPPORT_HOURS} hours.":
    "Toegang duur tussen 15 minute en {MAX_SUPPORT_HOURS} uur.",
  "Account not found": "Rekening nie gevind nie",
  "Action not found": "Aksie nie gevind nie",
  "Add a delivery address": "Voeg 'n afleweringsadres by",
  "Add a store first.": "Voeg eers 'n winkel by.",
  "Add at least one email address": "Voeg minstens een e-posadres by",
  "Add at least one email address.": "Voeg minstens een e-posadres by.",
  "Add at least one item": "Voeg minstens een item by",
  "Add at least one item to move": "Voeg minstens een item by om te skuif",
  "Add something to the order": "Voeg iets by die bestelling",
  "Add the customer's email address first": "Voeg eers die kliënt se e-posadres by",
  "Add the invoice: a PDF or photos of its pages": "Voeg die faktuur by: 'n PDF of foto's van die bladsye",
  "Add the photos asked for ({x} question{x2})": "Voeg die gevraagde foto's by ({x} vraag{x2})",
  "Add the supplier's email address": "Voeg die verskaffer se e-posadres by",
  "Add, move or remove a punch": "Voeg 'n klokinskrywing by, skuif dit of verwyder dit",
  "Address search failed": "Adressoektog het misluk",
  "Address search is not set up": "Adressoektog is nie opgestel nie",
  "Alert not found": "Waarskuwing nie gevind nie",
  "Already cancelled": "Reeds gekanselleer",
  "Already marked fixed: waiting for verification": "Reeds as reggemaak gemerk: wag vir verifikasie",
  "Already reversed": "Reeds teruggeskryf",
  "An amount from R1 to R100 000": "'n Bedrag van R1 tot R100 000",
  "An event lasts at most three months": "'n Geleentheid duur hoogstens drie maande",
  'An organisation "{org}" already exists that this setup did not make':
    'Daar bestaan reeds \'n organisasie "{org}" wat nie deur hierdie opstelling geskep is nie',
  "An uplift is a percentage or a fixed amount per item.":
    "'n Opslag is 'n persentasie of 'n vaste bedrag per item.",
  "Annual, sick, family responsibility or unpaid leave":
    "Jaarlikse, siekte-, gesinsverantwoordelikheids- of onbetaalde verlof",
  "Another Korvu store is already linked to that Uber store.":
    "'n Ander Korvu-winkel is reeds aan daardie Uber-winkel gekoppel.",
  "Another store of this organisation already has that Mr D store id.":
    "'n Ander winkel van hierdie organisasie het reeds daardie Mr D-winkel-ID.",
  "Another store of this organisation already has that Zuvazizaver store id.":
    "'n Ander winkel van hierdie organisasie het reeds daardie Zuvazizaver-winkel-ID.",
  "Answer every required question first ({x} left)": "Beantwoord eers elke verpligte vraag ({x} oor)",
  "Anthropic answered HTTP {status}": "Anthropic het met HTTP {status} geantwoord",
  "Ask to move stock or to make a batch": "Vra om voorraad te skuif of om 'n lot te maak",
  "Ask your data couldn't answer that.": "Vra jou data kon dit nie beantwoord nie.",
  "Ask your manager for a set-up link for this screen.":
    "Vra jou bestuurder vir 'n opstelskakel vir hierdie skerm.",
  "Assessment not found": "Beoordeling nie gevind nie",
  "At most 20 areas": "Hoogstens 20 areas",
  "At most 20 audit email addresses": "Hoogstens 20 oudit-e-posadresse",
  "At most 200 tables": "Hoogstens 200 tafels",
  "At most 30 sections": "Hoogstens 30 afdelings",
  "At most 300 plants, walls and other items": "Hoogstens 300 plante, mure en ander items",
  "At most 50 notification rules": "Hoogstens 50 kennisgewingreëls",
  "At most two months at a time": "Hoogstens twee maande op 'n slag",
  "At most {MAX_PAGES} pages per invoice": "Hoogstens {MAX_PAGES} bladsye per faktuur",
  "At most {PER_DAY} bookings a day": "Hoogstens {PER_DAY} besprekings per dag",
  "Attach a photo (JPEG, PNG, WebP) or a PDF": "Heg 'n foto (JPEG, PNG, WebP) of 'n PDF aan",
  "Attach photos (JPEG, PNG, WebP) or a PDF": "Heg foto's (JPEG, PNG, WebP) of 'n PDF aan",
  "Bad device key": "Ongeldige toestelsleutel",
  "Bad signature": "Ongeldige handtekening",
  BadResponse: "BadResponse",
  "Barcodes must be a list": "Strepieskodes moet 'n lys wees",
  "Booking not found": "Bespreking nie gevind nie",
  "Brand managers publish templates for their own brand.":
    "Handelsmerkbestuurders publiseer sjablone vir hul eie handelsmerk.",
  "Brand not found": "Handelsmerk nie gevind nie",
  "Brand {brand} belongs to another organisation": "Handelsmerk {brand} behoort aan 'n ander organisasie",
  "Break it down by at most {dimensions} things.": "Deel dit volgens hoogstens {dimensions} dinge in.",
  "Break-glass access is for Korvu only. Ask the customer to approve your request.":
    "Noodtoegang is slegs vir Korvu. Vra die kliënt om jou versoek goed te keur.",
  "Browser screens is on, off or default": "Blaaierskerms is aan, af of verstek",
  'Can\'t break figures down by "{x}".': 'Kan nie syfers volgens "{x}" indeel nie.',
  'Can\'t filter on "{k}".': 'Kan nie volgens "{k}" filtreer nie.',
  "Card payment could not start: {description}": "Kaartbetaling kon nie begin nie: {description}",
  "Card payments are not set up for this brand": "Kaartbetalings is nie vir hierdie handelsmerk opgestel nie",
  "Card top-ups aren't available here yet": "Aanvullings per kaart is nog nie hier beskikbaar nie",
  "Change not found": "Verandering nie gevind nie",
  "Change your own password and sign-in from your Korvu organisation (Back to Korvu).":
    "Verander jou eie wagwoord en aanmelding vanuit jou Korvu-organisasie (Terug na Korvu).",
  "Change your own password in My account.": "Verander jou eie wagwoord in My rekening.",
  "Channel must be web, app or whatsapp.": "Kanaal moet web, app of whatsapp wees.",
  "Check every 5 to 240 minutes": "Kontroleer elke 5 tot 240 minute",
  "Choose Wasabi, Amazon S3 or another S3-compatible store.":
    "Kies Wasabi, Amazon S3 of 'n ander S3-versoenbare stoor.",
  "Choose a measure.": "Kies 'n maatstaf.",
  "Choose all brands or a list of brands.": "Kies alle handelsmerke of 'n lys handelsmerke.",
  "Choose an outcome: {x}": "Kies 'n uitkoms: {x}",
  "Choose at least one thing to measure.": "Kies minstens een ding om te meet.",
  "Choose at most {metrics} measures.": "Kies hoogstens {metrics} maatstawwe.",
  "Choose from your own brands.": "Kies uit jou eie handelsmerke.",
  "Choose one of your brands for each number.": "Kies een van jou handelsmerke vir elke nommer.",
  "Choose sandbox or live.": "Kies toetsomgewing of regstreeks.",
  "Code expired. Ask for a new one": "Kode het verval. Vra 'n nuwe een",
  "Columns needed: staff, kind, days (and as_of)": "Kolomme benodig: staff, kind, days (en as_of)",
  "Commission reports are not available on this server":
    "Kommissieverslae is nie op hierdie bediener beskikbaar nie",
  "Confirm or dismiss.": "Bevestig of verwerp.",
  "Connect a Google account first.": "Koppel eers 'n Google-rekening.",
  "Connect to Uber Eats first (the sign-in lasts 30 days)":
    "Koppel eers aan Uber Eats (die aanmelding hou 30 dae)",
  "Connect to Uber Eats first (the sign-in lasts 30 days).":
    "Koppel eers aan Uber Eats (die aanmelding hou 30 dae).",
  "Connect {label} integration first. Until then, export the list and send it from your own tool, then mark the campaign as sent.":
    "Koppel eers die {label}-integrasie. Voer intussen die lys uit en stuur dit met jou eie program, en merk dan die veldtog as gestuur.",
  "Conversation not found.": "Gesprek nie gevind nie.",
  "Could not keep the answer": "Kon nie die antwoord bewaar nie",
  "Could not look up {host} just now ({x}). Try again in a few minutes.":
    "Kon nie {host} nou opsoek nie ({x}). Probeer weer oor 'n paar minute.",
  "Could not reach Anthropic: {x}": "Kon Anthropic nie bereik nie: {x}",
  "Could not reach Google: {x}": "Kon Google nie bereik nie: {x}",
  "Could not reach Postmark: {x}": "Kon Postmark nie bereik nie: {x}",
  "Could not read this PDF ({x}). If it is password-protected, remove the password first.":
    "Kon nie hierdie PDF lees nie ({x}). As dit met 'n wagwoord beskerm is, verwyder eers die wagwoord.",
  "Course not found": "Kursus nie gevind nie",
  "Covers: a whole number from 1 to 500": "Gaste: 'n heelgetal van 1 tot 500",
  "Customer lookup failed": "Kliëntsoektog het misluk",
  "Customer lookup is for tills and order-taking devices":
    "Kliëntsoektog is vir kassas en toestelle wat bestellings neem",
  "Customer lookup is not set up": "Kliëntsoektog is nie opgestel nie",
  "Customer lookup is off while the store is locked": "Kliëntsoektog is af terwyl die winkel gesluit is",
  "Dates look like 2026-10-01": "Datums lyk soos 2026-10-01",
  "Day: YYYY-MM-DD": "Dag: JJJJ-MM-DD",
  "Days before removing deleted media: 0 (never) to 3650.":
    "Dae voordat geskrapte media verwyder word: 0 (nooit) tot 3650.",
  "Days: -366 to 366": "Dae: -366 tot 366",
  "Delivery not found": "Aflewering nie gevind nie",
  "Delivery or return not found": "Aflewering of terugsending nie gevind nie",
  "Do this course on the till": "Doen hierdie kursus op die kasregister",
  "Do this one on the till": "Doen hierdie een op die kassa",
  "Drivers do not take cash: delivery orders are paid before they leave the store":
    "Bestuurders neem nie kontant nie: afleweringsbestellings word betaal voordat hulle die winkel verlaat",
  "Drivers do not take cash: there is nothing to hand in":
    "Bestuurders neem nie kontant nie: daar is niks om in te gee nie",
  "Drop the pin on your address": "Plaas die speld op jou adres",
  "Due time must look like 10:00": "Spertyd moet soos 10:00 lyk",
  "Each barcode needs a stock item": "Elke strepieskode het 'n voorraaditem nodig",
  "Each brand answers on one WhatsApp number.": "Elke handelsmerk antwoord op een WhatsApp-nommer.",
  "Each expense account needs a name (up to 40 letters)":
    "Elke uitgawerekening het 'n naam nodig (tot 40 letters)",
  "Each location needs a name (up to 40 letters)": "Elke ligging het 'n naam nodig (tot 40 letters)",
  "Each location needs a short code: lowercase letters, numbers, - or _":
    "Elke ligging het 'n kort kode nodig: kleinletters, syfers, - of _",
  "Each schedule needs a count type and how often":
    "Elke skedule het 'n soort telling en 'n frekwensie nodig",
  "Each standard needs a role": "Elke standaard het 'n rol nodig",
  "Earlier courses on their path come first": "Vroeëre kursusse op hul leerpad kom eerste",
  "Elasticity: from −6 to 0 (how much sales fall, in %, for a 1% price rise)":
    "Elastisiteit: van −6 tot 0 (hoeveel verkope daal, in %, by 'n prysstyging van 1%)",
  "Email is not set up on this server": "E-pos is nie op hierdie bediener opgestel nie",
  "Email is not set up on this server yet. Print the quote instead.":
    "E-pos is nog nie op hierdie bediener opgestel nie. Druk eerder die kwotasie.",
  "Email is not set up yet: save a Postmark server token and a From address first.":
    "E-pos is nog nie opgestel nie: stoor eers 'n Postmark-bedienertoken en 'n Van-adres.",
  "Email is set in the server environment (KORVU_SMTP_URL or KORVU_POSTMARK_TOKEN). Change it there, or remove it to manage email here.":
    "E-pos is in die bedieneromgewing gestel (KORVU_SMTP_URL of KORVU_POSTMARK_TOKEN). Verander dit daar, of verwyder dit om e-pos hier te bestuur.",
  "Email is set in the server environment; remove it there.":
    "E-pos is in die bedieneromgewing gestel; verwyder dit daar.",
  EmptyBody: "EmptyBody",
  "Enter a name, not an IP address or a port.": "Voer 'n naam in, nie 'n IP-adres of 'n poort nie.",
  "Enter a name, not an IP address.": "Voer 'n naam in, nie 'n IP-adres nie.",
  "Enter a valid email": "Voer 'n geldige e-posadres in",
  "Enter a valid email address for the first admin.": "Voer 'n geldige e-posadres vir die eerste admin in.",
  "Enter a valid email address.": "Voer 'n geldige e-posadres in.",
  "Enter a valid mobile number": "Voer 'n geldige selfoonnommer in",
  "Enter only the address, without a path, e.g. orders.example.com.":
    "Voer slegs die adres in, sonder 'n pad, bv. orders.example.com.",
  "Enter the Mr D store id (Stores → the store → Delivery apps), or send group menus (Organisation → Mr D → Settings)":
    "Voer die Mr D-winkel-ID in (Winkels → die winkel → Afleweringsprogramme), of stuur groepspyskaarte (Organisasie → Mr D → Instellings)",
  "Enter the Zuvazizaver store id before switching the store on.":
    "Voer die Zuvazizaver-winkel-ID in voordat jy die winkel aanskakel.",
  "Enter the Zuvazizaver store id for orders through Zuvazizaver.":
    "Voer die Zuvazizaver-winkel-ID in vir bestellings deur Zuvazizaver.",
  "Enter the address, e.g. orders.example.com.": "Voer die adres in, bv. orders.example.com.",
  "Enter the amount": "Voer die bedrag in",
  "Enter the amount incl VAT": "Voer die bedrag ingesluit BTW in",
  "Enter the amount paid": "Voer die betaalde bedrag in",
  "Enter the brand's website address": "Voer die handelsmerk se webadres in",
  "Enter the client's name.": "Voer die kliënt se naam in.",
  "Enter the closing balance on the supplier's statement": "Voer die eindsaldo op die verskaffer se staat in",
  "Enter the credit note amount incl VAT": "Voer die kredietnotabedrag ingesluit BTW in",
  "Enter the credit note number": "Voer die kredietnotanommer in",
  "Enter the customer PIN or take a photo": "Voer die kliënt se PIN in of neem 'n foto",
  "Enter the customer's full phone number": "Voer die kliënt se volle telefoonnommer in",
  "Enter the deposit received": "Voer die deposito in wat ontvang is",
  "Enter the driver's name": "Voer die bestuurder se naam in",
  "Enter the price ex VAT": "Voer die prys uitgesluit BTW in",
  "Enter the reseller's name.": "Voer die herverkoper se naam in.",
  "Enter the supplier's name": "Voer die verskaffer se naam in",
  "Enter the voucher number": "Voer die koopbewysnommer in",
  "Enter your Mr D partner login before switching Mr D direct on.":
    "Voer jou Mr D-vennootaanmelding in voordat jy Mr D direk aanskakel.",
  "Enter your Mr D partner login first": "Voer eers jou Mr D-vennootaanmelding in",
  "Enter your address first.": "Voer eers jou adres in.",
  "Enter your mobile number": "Voer jou selfoonnommer in",
  "Entry not found": "Inskrywing nie gevind nie",
  "Event not found": "Geleentheid nie gevind nie",
  "Every essential item needs an ingredient": "Elke noodsaaklike item het 'n bestanddeel nodig",
  "Every role needs a name": "Elke rol het 'n naam nodig",
  "Every staff member needs a name": "Elke personeellid het 'n naam nodig",
  "Expected uplift: -90% to +500%": "Verwagte styging: -90% tot +500%",
  "Expiry is 1 to 365 days, or never": "Vervaldatum is 1 tot 365 dae, of nooit",
  "Extend by 1 to 365 days.": "Verleng met 1 tot 365 dae.",
  "FCM auth failed ({status})": "FCM-verifikasie het misluk ({status})",
  "FCM auth: no access token": "FCM-verifikasie: geen toegangstoken nie",
  "File not found": "Lêer nie gevind nie",
  "Files must be under 4 MB": "Lêers moet kleiner as 4 MB wees",
  "Finish the earlier courses on your path first": "Voltooi eers die vroeëre kursusse op jou leerpad",
  "Finish the settings first: {x}.": "Voltooi eers die instellings: {x}.",
  "Finish your deliveries first": "Voltooi eers jou aflewerings",
  "Fix these first: {x}{x2}": "Maak eers die volgende reg: {x}{x2}",
  "Fix {x} first: {x2}": "Maak eers {x} reg: {x2}",
  "Fix {x} {x2} first": "Maak eers {x} {x2} reg",
  "Franchisees and head office correct tenders of closed days":
    "Franchisenemers en hoofkantoor stel betaalmetodes van afgeslote dae reg",
  "Franchisees and managers above the store approve timesheet changes":
    "Franchisenemers en bestuurders bo winkelvlak keur tydstaatveranderinge goed",
  "Franchisees and managers above the store set opening balances":
    "Franchisenemers en bestuurders bo winkelvlak stel beginsaldo's",
  "Franchisees and managers above the store set pay rates":
    "Franchisenemers en bestuurders bo winkelvlak stel loontariewe",
  "Franchisees and managers above the store set payroll codes":
    "Franchisenemers en bestuurders bo winkelvlak stel betaalstaatkodes",
  "Franchisees and managers above the store set roster and pay rules":
    "Franchisenemers en bestuurders bo winkelvlak stel rooster- en loonreëls",
  "Franchisees and managers above the store set worker types and pay":
    "Franchisenemers en bestuurders bo winkelvlak stel werkertipes en lone",
  "Fraud alerts are for head office (franchisor admins, brand and regional managers).":
    "Bedrogwaarskuwings is vir hoofkantoor (franchisegewer-admins, handelsmerk- en streekbestuurders).",
  "Fraud alerts are not available on this server.":
    "Bedrogwaarskuwings is nie op hierdie bediener beskikbaar nie.",
  "Fraud protection is set by head office": "Bedrogbeskerming word deur hoofkantoor gestel",
  "Fraud reports are for head office": "Bedrogverslae is vir hoofkantoor",
  "From address is not a valid email address.": "Van-adres is nie 'n geldige e-posadres nie.",
  "From and to as dates, from first": "Van en tot as datums, met van eerste",
  "From and to: at most about three months apart": "Van en tot: hoogstens omtrent drie maande uitmekaar",
  "From and to: dates like 2026-10-14": "Van en tot: datums soos 2026-10-14",
  GET: "GET",
  "GET only": "Slegs GET",
  "GET or POST": "GET of POST",
  "GIFs are not supported: upload a JPG, PNG or WebP picture, or an MP4 video for movement.":
    "GIF's word nie ondersteun nie: laai 'n JPG-, PNG- of WebP-prent op, of 'n MP4-video vir beweging.",
  "Give a reason — the stores see it on their tills": "Gee 'n rede — die winkels sien dit op hul kassas",
  "Give an account code for {x}": "Gee 'n rekeningkode vir {x}",
  "Give the account a name": "Gee die rekening 'n naam",
  'Give the key a name, for example "Ordering website".':
    'Gee die sleutel \'n naam, byvoorbeeld "Bestelwebwerf".',
  "Give the menu a name": "Gee die spyskaart 'n naam",
  "Give the report a name.": "Gee die verslag 'n naam.",
  "Give the standing order a name": "Gee die staande bestelling 'n naam",
  "Give these accounts a code first (Reports → Accounting → Accounts): {x}":
    "Gee eers vir hierdie rekeninge 'n kode (Verslae → Rekeningkunde → Rekeninge): {x}",
  "Google access was withdrawn: connect the Google account again in HQ.":
    "Google-toegang is teruggetrek: koppel die Google-rekening weer in HQ.",
  "Google did not complete the sign-in. Try again.":
    "Google het nie die aanmelding voltooi nie. Probeer weer.",
  "Google is your only way to sign in: set a password first":
    "Google is jou enigste manier om aan te meld: stel eers 'n wagwoord",
  "Google refused the sign-in: {x}": "Google het die aanmelding geweier: {x}",
  "Google sent no refresh token: remove Korvu from the Google account's third-party access and connect again.":
    "Google het geen verfristoken gestuur nie: verwyder Korvu uit die Google-rekening se derdepartytoegang en koppel weer.",
  "Google sign-in could not be checked. Try again.":
    "Google-aanmelding kon nie nagegaan word nie. Probeer weer.",
  "Google sign-in is set in the server environment (KORVU_GOOGLE_LOGIN_CLIENT_ID, KORVU_GOOGLE_LOGIN_CLIENT_SECRET). Change it there, or remove it to manage it here.":
    "Google-aanmelding is in die bedieneromgewing gestel (KORVU_GOOGLE_LOGIN_CLIENT_ID, KORVU_GOOGLE_LOGIN_CLIENT_SECRET). Verander dit daar, of verwyder dit om dit hier te bestuur.",
  "Google sign-in is set in the server environment; remove it there.":
    "Google-aanmelding is in die bedieneromgewing gestel; verwyder dit daar.",
  "Google sign-in was cancelled.": "Google-aanmelding is gekanselleer.",
  "Groups must be a list.": "Groepe moet 'n lys wees.",
  "HQ sign-in needed": "HQ-aanmelding nodig",
  "HQ token required": "HQ-token word vereis",
  "HTTP {status}": "HTTP {status}",
  "Head office (franchisor admins) sets the organisation's payroll codes":
    "Hoofkantoor (franchisegewer-admins) stel die organisasie se betaalstaatkodes",
  "Head office (franchisor admins) sets the organisation's rules":
    "Hoofkantoor (franchisegewer-admins) stel die organisasie se reëls",
  "Head office and the brand's managers set the brand's rules":
    "Hoofkantoor en die handelsmerk se bestuurders stel die handelsmerk se reëls",
  "Head office or the brand manager sets brand-wide events":
    "Hoofkantoor of die handelsmerkbestuurder stel geleenthede vir die hele handelsmerk",
  "Head office requires these items on every essential count":
    "Hoofkantoor vereis hierdie items by elke noodsaaklike telling",
  "Head office sets brand-wide events": "Hoofkantoor stel geleenthede vir die hele handelsmerk",
  "Head office sets this": "Hoofkantoor stel dit",
  "Head office sets training settings": "Hoofkantoor bepaal die opleidingsinstellings",
  "Head office voids assessments": "Hoofkantoor kanselleer beoordelings",
  "Health checks are not available on this server":
    "Statuskontroles is nie op hierdie bediener beskikbaar nie",
  "Health checks are not available on this server.":
    "Statuskontroles is nie op hierdie bediener beskikbaar nie.",
  "Hourly rate: R0 to R10 000": "Uurtarief: R0 tot R10 000",
  "How much should the price change (in cents, incl. VAT)?":
    "Met hoeveel moet die prys verander (in sent, ingesluit BTW)?",
  "I couldn't turn that into a report. Try asking about sales, orders, items or staff over a period.":
    "Ek kon dit nie in 'n verslag omsit nie. Probeer vra oor verkope, bestellings, items of personeel oor 'n tydperk.",
  "I couldn't turn that into a report. Try rephrasing.":
    "Ek kon dit nie in 'n verslag omsit nie. Probeer dit anders stel.",
  "INSERT OR REPLACE into {table}: no primary key known":
    "INSERT OR REPLACE into {table}: no primary key known",
  "Images must be under 700 KB (photos are resized to 800 px in the browser before upload)":
    "Prente moet kleiner as 700 KB wees (foto's word voor die oplaai in die blaaier na 800 px verklein)",
  "In use: {x}{x2}. Take it out of those first.": "In gebruik: {x}{x2}. Haal dit eers daar uit.",
  "Invoice date must look like 2026-10-09": "Faktuurdatum moet soos 2026-10-09 lyk",
  "Invoice not found": "Faktuur nie gevind nie",
  "Invoice tolerance must be between R0 and R1000": "Faktuurtoleransie moet tussen R0 en R1000 wees",
  "Its template is gone": "Die sjabloon daarvan is weg",
  "JSON body required": "JSON-inhoud word vereis",
  "JSON only": "Slegs JSON",
  "KORVU_PII_SECRET must be set in production": "KORVU_PII_SECRET moet in produksie gestel wees",
  "KORVU_PUBLIC_URL ({v}) is not a URL": "KORVU_PUBLIC_URL ({v}) is nie 'n URL nie",
  "KORVU_PUBLIC_URL ({v}) must be the address alone, without a path, e.g. https://hq.example.com":
    "KORVU_PUBLIC_URL ({v}) moet slegs die adres wees, sonder 'n pad, bv. https://hq.example.com",
  "KORVU_PUBLIC_URL ({v}) must start with https:// (http only for localhost)":
    "KORVU_PUBLIC_URL ({v}) moet met https:// begin (http slegs vir localhost)",
  "KORVU_PUBLIC_URL is not set (sign-up emails links to this server's public address)":
    "KORVU_PUBLIC_URL is nie gestel nie (registrasie stuur per e-pos skakels na hierdie bediener se openbare adres)",
  "KORVU_ROLE must be all, web or worker (not {role})":
    "KORVU_ROLE moet all, web of worker wees (nie {role} nie)",
  "Keep at least one active expense account": "Hou minstens een aktiewe uitgawerekening",
  "Keep between {TILL_HISTORY_MIN_DAYS} and {TILL_HISTORY_MAX_DAYS} days of history on tills":
    "Hou tussen {TILL_HISTORY_MIN_DAYS} en {TILL_HISTORY_MAX_DAYS} dae se geskiedenis op kassas",
  "Keep database backups for 1 to 3650 days.": "Hou databasisrugsteune vir 1 tot 3650 dae.",
  "Keep only a name: no phone numbers or email addresses":
    "Hou slegs 'n naam: geen telefoonnommers of e-posadresse nie",
  "Keep the menu name under 60 characters": "Hou die spyskaart se naam korter as 60 karakters",
  "Kind of leave: annual, sick, family, toil…": "Soort verlof: jaarliks, siekte, gesin, toil…",
  "Kiosk not found": "Kiosk nie gevind nie",
  Korvu: "Korvu",
  "Korvu direct has no staff of its own: Korvu operators act for it.":
    "Korvu direk het geen eie personeel nie: Korvu-operateurs tree namens dit op.",
  "Korvu help guides are kept up to date by Korvu and cannot be deleted.":
    "Korvu-hulpgidse word deur Korvu op datum gehou en kan nie geskrap word nie.",
  "Korvu manages this key for WhatsApp ordering: change it in Organisation → WhatsApp.":
    "Korvu bestuur hierdie sleutel vir WhatsApp-bestellings: verander dit in Organisasie → WhatsApp.",
  "Korvu manages this key for its own ordering apps.":
    "Korvu bestuur hierdie sleutel vir sy eie bestel-apps.",
  "Korvu support access is read-only.": "Korvu-ondersteuningstoegang is leesalleen.",
  "Korvu support access is read-only. Ask the client to approve changes if you need them.":
    "Korvu-ondersteuningstoegang is leesalleen. Vra die kliënt om veranderinge goed te keur as jy dit nodig het.",
  "Korvu support access is read-only: only the client's people can show a set-up link again.":
    "Korvu-ondersteuningstoegang is leesalleen: slegs die kliënt se mense kan 'n opstelskakel weer wys.",
  "Korvu support cannot change the Zuvazizaver connection: it stays with the client.":
    "Korvu-ondersteuning kan nie die Zuvazizaver-koppeling verander nie: dit bly by die kliënt.",
  "Korvu support cannot change this: it stays with the client.":
    "Korvu-ondersteuning kan dit nie verander nie: dit bly by die kliënt.",
  "Korvu support cannot make or end API keys: they stay with the client.":
    "Korvu-ondersteuning kan nie API-sleutels skep of beëindig nie: hulle bly by die kliënt.",
  "Large party: a whole number of covers from 2 to 500": "Groot groep: 'n heelgetal gaste van 2 tot 500",
  "Lead time must be 0 to 60 days": "Leweringstyd moet 0 tot 60 dae wees",
  "Leave more than a month ago: ask your manager": "Verlof van meer as 'n maand gelede: vra jou bestuurder",
  "Leave not found": "Verlof nie gevind nie",
  "Limits must be whole numbers, or left empty for no limit.":
    "Limiete moet heelgetalle wees, of leeg gelaat word vir geen limiet.",
  "Link the store to a Google location first.": "Koppel eers die winkel aan 'n Google-ligging.",
  "Link this store to its Uber Eats store first (Organisation → Uber Eats → Uber Eats stores).":
    "Koppel eers hierdie winkel aan sy Uber Eats-winkel (Organisasie → Uber Eats → Uber Eats-winkels).",
  "Live monitoring is not available on this server.":
    "Regstreekse monitering is nie op hierdie bediener beskikbaar nie.",
  "Live monitoring is off for this organisation": "Regstreekse monitering is af vir hierdie organisasie",
  "Live monitoring is switched off. A franchisor admin turns it on in HQ → Live → Settings.":
    "Regstreekse monitering is afgeskakel. 'n Franchisegewer-admin skakel dit aan in HQ → Regstreeks → Instellings.",
  "Locations must be a list": "Liggings moet 'n lys wees",
  "Loss prevention is for head office": "Verliesvoorkoming is vir hoofkantoor",
  "Loss prevention is not available on this server":
    "Verliesvoorkoming is nie op hierdie bediener beskikbaar nie",
  "Loyalty points are earned and used in each restaurant app":
    "Lojaliteitspunte word in elke restaurant se app verdien en gebruik",
  "Loyalty points are not used at this restaurant":
    "Lojaliteitspunte word nie by hierdie restaurant gebruik nie",
  "Make 1 to 1 000 vouchers at a time": "Maak 1 tot 1 000 koopbewyse op 'n slag",
  "Make at least part of a batch": "Maak minstens 'n deel van 'n lot",
  "Make the password Mr D signs in with before switching Mr D direct on.":
    "Skep die wagwoord waarmee Mr D aanmeld voordat jy Mr D direk aanskakel.",
  "Make the password Mr D signs in with first": "Skep eers die wagwoord waarmee Mr D aanmeld",
  "Match at least one line to a stock item": "Pas minstens een reël by 'n voorraaditem",
  "Message drafts are switched off for your organisation. A franchisor admin can turn them on in Organisation → AI.":
    "Boodskapkonsepte is vir jou organisasie afgeskakel. 'n Franchisegewer-admin kan dit in Organisasie → AI aanskakel.",
  "Message stream is the stream ID from Postmark, e.g. outbound.":
    "Boodskapstroom is die stroom-ID van Postmark, bv. outbound.",
  "Meta refused the message: {x}": "Meta het die boodskap geweier: {x}",
  Mismatch: "Stem nie ooreen nie",
  "Monthly statements: a day from 1 to 28, or the last day":
    "Maandelikse state: 'n dag van 1 tot 28, of die laaste dag",
  "Mr D": "Mr D",
  "Mr D direct is switched off for this organisation in Korvu HQ":
    "Mr D direk is vir hierdie organisasie in Korvu HQ afgeskakel",
  "Mr D group {id} is listed twice.": "Mr D-groep {id} is twee keer gelys.",
  "Mr D has not taken a menu from this store yet: Send menu first":
    "Mr D het nog nie 'n spyskaart van hierdie winkel ontvang nie: kies eers Stuur spyskaart",
  "Mr D orders come through Zuvazizaver, Mr D directly, or not at all.":
    "Mr D-bestellings kom deur Zuvazizaver, direk van Mr D, of glad nie.",
  "Mr D sign-in failed: HTTP {status}": "Mr D-aanmelding het misluk: HTTP {status}",
  "Mr D sign-in gave no access token": "Mr D-aanmelding het geen toegangstoken gegee nie",
  "Name the event": "Gee die geleentheid 'n naam",
  "Name the template": "Gee die sjabloon 'n naam",
  "Name: 1 to 60 characters": "Naam: 1 tot 60 karakters",
  "No API key is set.": "Geen API-sleutel is gestel nie.",
  "No DNS record for {host} yet. Add the CNAME record; changes can take up to an hour to show.":
    "Nog geen DNS-rekord vir {host} nie. Voeg die CNAME-rekord by; veranderinge kan tot 'n uur neem om te wys.",
  "No HQ user for {email}. Ask your administrator to invite this address.":
    "Geen HQ-gebruiker vir {email} nie. Vra jou administrateur om hierdie adres uit te nooi.",
  "No Korvu account at this address": "Geen Korvu-rekening by hierdie adres nie",
  "No Mr D group for this store's brand (Organisation → Mr D → Settings)":
    "Geen Mr D-groep vir hierdie winkel se handelsmerk nie (Organisasie → Mr D → Instellings)",
  "No Mr D partner login for this organisation (Organisation → Mr D)":
    "Geen Mr D-vennootaanmelding vir hierdie organisasie nie (Organisasie → Mr D)",
  "No WhatsApp number is connected for this brand":
    "Geen WhatsApp-nommer is vir hierdie handelsmerk gekoppel nie",
  "No active vouchers to print": "Geen aktiewe koopbewyse om te druk nie",
  "No dump named {dump} in the bucket (only encrypted dumps this backup made can be restored).":
    "Geen databasiskopie met die naam {dump} in die bucket nie (slegs geënkripteerde kopieë wat hierdie rugsteun gemaak het, kan herstel word).",
  "No menu could be read from that file. Try a sharper photo, straight on, in good light.":
    "Geen spyskaart kon uit daardie lêer gelees word nie. Probeer 'n skerper foto, reg van voor, in goeie lig.",
  "No menu is published for this store yet": "Nog geen spyskaart is vir hierdie winkel gepubliseer nie",
  "No menu yet": "Nog geen spyskaart nie",
  'No organisation "{org}". Pass --org-name to create it (no user accounts are created).':
    'Geen organisasie "{org}" nie. Gebruik --org-name om dit te skep (geen gebruikersrekeninge word geskep nie).',
  "No phone numbers or email addresses in the note": "Geen telefoonnommers of e-posadresse in die nota nie",
  "No photo for this delivery (photos are kept for 30 days)":
    "Geen foto vir hierdie aflewering nie (foto's word 30 dae lank gehou)",
  "No prices on the list": "Geen pryse op die lys nie",
  "No shift open": "Geen skof is oop nie",
  "No signing secret is set": "Geen ondertekeningsgeheim is gestel nie",
  "No store with Zuvazizaver id {ext}": "Geen winkel met Zuvazizaver-ID {ext} nie",
  "No stores are on this menu yet: put stores on it under Menu → Menus and stores first":
    "Nog geen winkels is op hierdie spyskaart nie: sit eers winkels daarop onder Spyskaart → Spyskaarte en winkels",
  "No such lesson": "Daar is nie so 'n les nie",
  "No such link": "Daar is nie so 'n skakel nie",
  "No such order": "Daar is nie so 'n bestelling nie",
  "No such ready-made template": "Daar is nie so 'n klaargemaakte sjabloon nie",
  "No such starter course": "Daar is nie so 'n beginkursus nie",
  "No such store in this organisation.": "Daar is nie so 'n winkel in hierdie organisasie nie.",
  "No till of this store is online: switch one on and connect it to the internet first":
    "Geen kassa van hierdie winkel is aanlyn nie: skakel eers een aan en koppel dit aan die internet",
  "No webhook address is set": "Geen webhook-adres is gestel nie",
  "Not a PDF file": "Nie 'n PDF-lêer nie",
  "Not a valid device token": "Nie 'n geldige toesteltoken nie",
  "Not a valid push subscription": "Nie 'n geldige intekening op stootkennisgewings nie",
  "Not allowed": "Nie toegelaat nie",
  "Not available in a support session: people, sign-in, organisation and approvals stay with the client.":
    "Nie in 'n ondersteuningsessie beskikbaar nie: mense, aanmelding, organisasie en goedkeurings bly by die kliënt.",
  "Not available on this server": "Nie op hierdie bediener beskikbaar nie",
  "Not available while the store is locked": "Nie beskikbaar terwyl die winkel gesluit is nie",
  "Not enough in your wallet": "Nie genoeg in jou beursie nie",
  "Not enough points": "Nie genoeg punte nie",
  "Not enough trading history to forecast yet (four weeks)":
    "Nog nie genoeg handelsgeskiedenis vir 'n vooruitskatting nie (vier weke)",
  "Not found": "Nie gevind nie",
  "Not found.": "Nie gevind nie.",
  "Not on a trip: location is not shared": "Nie op 'n rit nie: ligging word nie gedeel nie",
  "Not on the menu: {bad}": "Nie op die spyskaart nie: {bad}",
  "Not on this store's staff list": "Nie op hierdie winkel se personeellys nie",
  "Not one of your deliveries": "Nie een van jou aflewerings nie",
  "Not open right now": "Nie nou oop nie",
  "Not restarted: {x}": "Nie herbegin nie: {x}",
  "Not set up yet: {x}.": "Nog nie opgestel nie: {x}.",
  "Not set up: {x}.": "Nie opgestel nie: {x}.",
  "Not taking orders right now": "Neem nie nou bestellings nie",
  "Not your event": "Nie jou geleentheid nie",
  "Not your store": "Nie jou winkel nie",
  "Note: at most 120 characters": "Nota: hoogstens 120 karakters",
  "Nothing on this order that the voucher can pay":
    "Niks op hierdie bestelling waarvoor die koopbewys kan betaal nie",
  "Nothing recorded for this person in the period":
    "Niks is in die tydperk vir hierdie persoon aangeteken nie",
  "Nothing rostered in the week of {from}": "Niks op die rooster in die week van {from} nie",
  "Nothing rostered this week": "Niks op hierdie week se rooster nie",
  "Nothing to order from this supplier now": "Niks om nou by hierdie verskaffer te bestel nie",
  "Nothing was counted on the sheet": "Niks is op die telblad getel nie",
  "Notifications are not set up": "Kennisgewings is nie opgestel nie",
  "Notifications are not set up on this server": "Kennisgewings is nie op hierdie bediener opgestel nie",
  "Number of uses: 1 or more, or empty for no limit": "Aantal gebruike: 1 of meer, of leeg vir geen limiet",
  "Off-site backup storage is not set up.": "Eksterne rugsteunberging is nie opgestel nie.",
  "Official assessments are done by head office or regional managers":
    "Amptelike beoordelings word deur hoofkantoor of streekbestuurders gedoen",
  "Offline alert: 5 to 720 minutes": "Vanlyn-waarskuwing: 5 tot 720 minute",
  "Offline limit: 1 hour to 14 days": "Vanlyn-limiet: 1 uur tot 14 dae",
  "One of the invoices chosen is already paid (or not in the stores you see)":
    "Een van die gekose fakture is reeds betaal (of nie in die winkels wat jy sien nie)",
  "Online ordering is not available for this restaurant right now.":
    "Aanlyn bestellings is nie nou vir hierdie restaurant beskikbaar nie.",
  "Only PDFs and photos (JPEG, PNG or WebP) can be read. Save other files as a PDF first.":
    "Slegs PDF's en foto's (JPEG, PNG of WebP) kan gelees word. Stoor eers ander lêers as 'n PDF.",
  "Only a draft can be published": "Slegs 'n konsep kan gepubliseer word",
  "Only a fixed action is verified": "Slegs 'n aksie wat reggemaak is, word geverifieer",
  "Only a franchisor admin can change AI settings.":
    "Slegs 'n franchisegewer-admin kan AI-instellings verander.",
  "Only a franchisor admin can change fraud protection":
    "Slegs 'n franchisegewer-admin kan bedrogbeskerming verander",
  "Only a franchisor admin can change school holidays":
    "Slegs 'n franchisegewer-admin kan skoolvakansies verander",
  "Only a franchisor admin can change the Google settings.":
    "Slegs 'n franchisegewer-admin kan die Google-instellings verander.",
  "Only a franchisor admin can change the card payment settings.":
    "Slegs 'n franchisegewer-admin kan die instellings vir kaartbetalings verander.",
  "Only a franchisor admin can change the organisation's health checks":
    "Slegs 'n franchisegewer-admin kan die organisasie se statuskontroles verander",
  "Only a franchisor admin can change the organisation's planning settings":
    "Slegs 'n franchisegewer-admin kan die organisasie se beplanningsinstellings verander",
  "Only a franchisor admin can change who is notified":
    "Slegs 'n franchisegewer-admin kan verander wie kennisgewings kry",
  "Only a franchisor admin can see or change API keys.":
    "Slegs 'n franchisegewer-admin kan API-sleutels sien of verander.",
  "Only a franchisor admin can see or change how delivery-app orders come in.":
    "Slegs 'n franchisegewer-admin kan sien of verander hoe bestellings van aflewerings-apps inkom.",
  "Only a franchisor admin can see or change the Uber Eats connection.":
    "Net 'n franchisegewer-admin kan die Uber Eats-koppeling sien of verander.",
  "Only a franchisor admin can see or change the WhatsApp settings.":
    "Slegs 'n franchisegewer-admin kan die WhatsApp-instellings sien of verander.",
  "Only a franchisor admin can see or change the Zuvazizaver connection.":
    "Slegs 'n franchisegewer-admin kan die Zuvazizaver-koppeling sien of verander.",
  "Only a franchisor admin can switch live monitoring on or off":
    "Slegs 'n franchisegewer-admin kan regstreekse monitering aan- of afskakel",
  "Only a franchisor admin can switch these tools on or off for the organisation":
    "Slegs 'n franchisegewer-admin kan hierdie gereedskap vir die organisasie aan- of afskakel",
  "Only a head office admin can see this": "Slegs 'n hoofkantoor-admin kan dit sien",
  "Only a sent order can be closed": "Slegs 'n gestuurde bestelling kan afgesluit word",
  "Only an organisation admin can change the PIN length":
    "Slegs 'n organisasie-admin kan die PIN-lengte verander",
  "Only an organisation admin can change the default for every store":
    "Slegs 'n organisasie-admin kan die verstek vir elke winkel verander",
  "Only head office (an admin or the brand manager) can recompute recipes":
    "Slegs hoofkantoor ('n admin of die handelsmerkbestuurder) kan resepte herbereken",
  "Only head office (franchisor admins and the brand manager) manages menus and which stores sell them":
    "Slegs hoofkantoor (franchisegewer-admins en die handelsmerkbestuurder) bestuur spyskaarte en watter winkels dit verkoop",
  "Only head office admins and brand managers change upselling":
    "Slegs hoofkantoor-admins en handelsmerkbestuurders verander bykomende verkope",
  "Only head office admins and brand managers do this":
    "Slegs hoofkantoor-admins en handelsmerkbestuurders doen dit",
  "Only head office can change the account defaults":
    "Slegs hoofkantoor kan die verstekwaardes vir rekeninge verander",
  "Only head office can change the account mapping": "Slegs hoofkantoor kan die rekeningtoewysing verander",
  "Only head office can change the invoice checks": "Slegs hoofkantoor kan die faktuurkontroles verander",
  "Only head office can publish templates.": "Slegs hoofkantoor kan sjablone publiseer.",
  "Only head office can remove templates.": "Slegs hoofkantoor kan sjablone verwyder.",
  "Only head office can set the sport data key": "Slegs hoofkantoor kan die sportdatasleutel stel",
  "Only head office cancels a voucher valid at other stores":
    "Slegs hoofkantoor kanselleer 'n koopbewys wat by ander winkels geldig is",
  "Only head office or the brand manager can change a store's health checks":
    "Slegs hoofkantoor of die handelsmerkbestuurder kan 'n winkel se statuskontroles verander",
  "Only head office or the brand manager can change a store's planning settings":
    "Slegs hoofkantoor of die handelsmerkbestuurder kan 'n winkel se beplanningsinstellings verander",
  "Only head office or the brand manager can change a store's tools":
    "Slegs hoofkantoor of die handelsmerkbestuurder kan 'n winkel se gereedskap verander",
  "Only head office or the franchisee can add credit notes and charges":
    "Slegs hoofkantoor of die franchisenemer kan kredietnotas en heffings byvoeg",
  "Only head office or the franchisee can change a store's account defaults":
    "Slegs hoofkantoor of die franchisenemer kan 'n winkel se verstekwaardes vir rekeninge verander",
  "Only head office or the franchisee can change a store's accounts":
    "Slegs hoofkantoor of die franchisenemer kan 'n winkel se rekeninge verander",
  "Only head office or the franchisee can change customer accounts":
    "Slegs hoofkantoor of die franchisenemer kan kliënterekeninge verander",
  "Only head office or the franchisee can send statements":
    "Slegs hoofkantoor of die franchisenemer kan state stuur",
  "Only head office or the franchisee cancels vouchers":
    "Slegs hoofkantoor of die franchisenemer kanselleer koopbewyse",
  "Only head office or the franchisee makes vouchers":
    "Slegs hoofkantoor of die franchisenemer maak koopbewyse",
  "Only head office or the store owner can change the expense accounts":
    "Slegs hoofkantoor of die winkeleienaar kan die uitgawerekeninge verander",
  "Only head office's admins and brand managers, the store's owner and Korvu support can view tills":
    "Slegs hoofkantoor se admins en handelsmerkbestuurders, die winkel se eienaar en Korvu-ondersteuning kan kassas bekyk",
  "Only head office's admins, the store's owner and Korvu support can restart devices":
    "Slegs hoofkantoor se admins, die winkel se eienaar en Korvu-ondersteuning kan toestelle herbegin",
  "Only head office's admins, the store's owner and support can open a device's settings":
    "Slegs hoofkantoor se admins, die winkel se eienaar en ondersteuning kan 'n toestel se instellings oopmaak",
  "Only head office, the franchisee or a regional manager can add credit notes and adjustments":
    "Slegs hoofkantoor, die franchisenemer of 'n streekbestuurder kan kredietnotas en aanpassings byvoeg",
  "Only the brand team can change menu costs": "Slegs die handelsmerkspan kan spyskaartkoste verander",
  "Only the brand team can edit the brand menu":
    "Slegs die handelsmerkspan kan die handelsmerkspyskaart wysig",
  "Only the brand team can import into the brand menu":
    "Slegs die handelsmerkspan kan in die handelsmerkspyskaart invoer",
  "Only the franchisor's admins can set franchise agreements":
    "Slegs die franchisegewer se admins kan franchise-ooreenkomste opstel",
  "Only the operator who asked for this access can use it.":
    "Slegs die operateur wat hierdie toegang gevra het, kan dit gebruik.",
  "Only the organisation's admins change this": "Slegs die organisasie se admins verander dit",
  "Only the organisation's admins see this": "Slegs die organisasie se admins sien dit",
  "Only the owner can delete this report.": "Slegs die eienaar kan hierdie verslag skrap.",
  "Only the owner can schedule this report.": "Slegs die eienaar kan hierdie verslag skeduleer.",
  "Only the owner can share this report.": "Slegs die eienaar kan hierdie verslag deel.",
  "Only the owner or head office can change the morning briefing":
    "Slegs die eienaar of hoofkantoor kan die oggendoorsig verander",
  "Only the owner, head office or the store's manager can change bookings":
    "Slegs die eienaar, hoofkantoor of die winkel se bestuurder kan besprekings verander",
  "Only the person it is assigned to (or the store's managers) marks it fixed":
    "Slegs die persoon aan wie dit toegewys is (of die winkel se bestuurders) merk dit as reggemaak",
  "Only tills and screens can be restarted from here": "Slegs kassas en skerms kan van hier af herbegin word",
  "Operations intelligence is not reachable right now. The tills and the rest of HQ are not affected.":
    "Bedryfsintelligensie is nie nou bereikbaar nie. Die kassas en die res van HQ word nie geraak nie.",
  "Operations intelligence is not set up on this server.":
    "Bedryfsintelligensie is nie op hierdie bediener opgestel nie.",
  "Order #{number} is already with a driver": "Bestelling #{number} is reeds by 'n bestuurder",
  "Order #{number} is not paid yet. Delivery orders are paid before dispatch":
    "Bestelling #{number} is nog nie betaal nie. Afleweringsbestellings word betaal voordat hulle uitgestuur word",
  "Order #{number} is voided": "Bestelling #{number} is gekanselleer",
  "Order #{number} was already marked not delivered":
    "Bestelling #{number} is reeds as nie afgelewer nie gemerk",
  "Order not found": "Bestelling nie gevind nie",
  "Order status messages are not available on this server.":
    "Bestelstatusboodskappe is nie op hierdie bediener beskikbaar nie.",
  "Order {external} was already received with different contents":
    "Bestelling {external} is reeds met 'n ander inhoud ontvang",
  "Organisation not found": "Organisasie nie gevind nie",
  "Owners and managers above the store set sales targets":
    "Eienaars en bestuurders bo winkelvlak stel verkoopsteikens",
  "PDF is larger than 20 MB": "PDF is groter as 20 MB",
  "PDFs must be under {x} MB": "PDF's moet kleiner as {x} MB wees",
  "PIN must be 4-6 digits": "PIN moet 4-6 syfers wees",
  "PINs are {PIN_MIN} to {PIN_MAX} digits": "PIN's is {PIN_MIN} tot {PIN_MAX} syfers",
  "PINs are {len} digits": "PIN's is {len} syfers",
  POST: "POST",
  "POST an order here": "Stuur 'n bestelling met POST hierheen",
  "POST only": "Slegs POST",
  "Par levels must be zero or more": "Streefvoorraadvlakke moet nul of meer wees",
  "Part of this order was delivered: close it instead":
    "'n Deel van hierdie bestelling is afgelewer: sluit dit eerder af",
  "Pay at the till today: the till can't be reached right now, so no payment can be taken here.":
    "Betaal vandag by die kassa: die kassa kan nie nou bereik word nie, dus kan geen betaling hier geneem word nie.",
  "Pay-out not found": "Uitbetaling nie gevind nie",
  "PayFast takes rand only: it is for organisations in South Africa (Organisation → Country and currency).":
    "PayFast aanvaar slegs rand: dit is vir organisasies in Suid-Afrika (Organisasie → Land en geldeenheid).",
  "Paying at the table is switched off here. Please pay your waiter.":
    "Betaling by die tafel is hier afgeskakel. Betaal asseblief by jou kelner.",
  "Payment could not start. Please try again": "Betaling kon nie begin nie. Probeer asseblief weer",
  "Payment could not start: {description}": "Betaling kon nie begin nie: {description}",
  "Payment not found": "Betaling nie gevind nie",
  "Payment terms: 0 to 120 days after the statement": "Betalingstermyn: 0 tot 120 dae na die staat",
  "Payments taken by a delivery app or online cannot be changed":
    "Betalings wat deur 'n aflewerings-app of aanlyn geneem is, kan nie verander word nie",
  "Petty cash is for head office and the stores": "Kleinkas is vir hoofkantoor en die winkels",
  "Phone number ID {id} is already connected to another organisation on this server.":
    "Phone number ID {id} is reeds aan 'n ander organisasie op hierdie bediener gekoppel.",
  "Phone number ID {id} is listed twice.": "Phone number ID {id} is twee keer gelys.",
  "Photo must be a JPEG/PNG under 400 KB": "Foto moet 'n JPEG/PNG kleiner as 400 KB wees",
  "Photo not found": "Foto nie gevind nie",
  "Photos must be under {x} MB": "Foto's moet kleiner as {x} MB wees",
  "Pick a colleague at this store": "Kies 'n kollega by hierdie winkel",
  "Pick a date range.": "Kies 'n datumreeks.",
  "Pick a day that has started": "Kies 'n dag wat reeds begin het",
  "Pick a file format": "Kies 'n lêerformaat",
  "Pick a gift voucher or a promo voucher": "Kies 'n geskenkbewys of 'n promosiekoepon",
  "Pick a month like 2026-09": "Kies 'n maand soos 2026-09",
  "Pick a payroll layout that takes codes": "Kies 'n betaalstaatuitleg wat kodes gebruik",
  "Pick a province": "Kies 'n provinsie",
  "Pick a restaurant first": "Kies eers 'n restaurant",
  "Pick a staff member": "Kies 'n personeellid",
  "Pick a start and end date.": "Kies 'n begin- en einddatum.",
  "Pick a stock item": "Kies 'n voorraaditem",
  "Pick a stock location for each": "Kies 'n voorraadligging vir elkeen",
  "Pick a store": "Kies 'n winkel",
  "Pick a supplier": "Kies 'n verskaffer",
  "Pick a time that has passed": "Kies 'n tyd wat reeds verby is",
  "Pick a tip from the list, or type an amount": "Kies 'n fooitjie uit die lys, of tik 'n bedrag in",
  "Pick an expense account": "Kies 'n uitgawerekening",
  "Pick an opening and a closing count": "Kies 'n begin- en 'n eindtelling",
  "Pick at least one brand, or all brands.": "Kies minstens een handelsmerk, of alle handelsmerke.",
  "Pick at least one line": "Kies minstens een reël",
  "Pick at least one permission.": "Kies minstens een toestemming.",
  "Pick at least one store": "Kies minstens een winkel",
  "Pick at least one store, or leave the stores open.":
    "Kies minstens een winkel, of laat die keuse van winkels oop.",
  "Pick at most 120 days": "Kies hoogstens 120 dae",
  "Pick at most 400 days": "Kies hoogstens 400 dae",
  "Pick at most {max} days": "Kies hoogstens {max} dae",
  "Pick cash, card, QR or voucher": "Kies kontant, kaart, QR of koopbewys",
  "Pick clock in, clock out, break start or break end":
    "Kies inklok, uitklok, begin van pouse of einde van pouse",
  "Pick one of the customer accounts": "Kies een van die kliënterekeninge",
  "Pick one of the stock locations": "Kies een van die voorraadliggings",
  "Pick one of the store's stock locations": "Kies een van die winkel se voorraadliggings",
  "Pick one of the till roles for {name}": "Kies een van die kassarolle vir {name}",
  "Pick one of your brands for each Mr D group.": "Kies een van jou handelsmerke vir elke Mr D-groep.",
  "Pick the date (not in the future)": "Kies die datum (nie in die toekoms nie)",
  "Pick the date and time of the event (not in the past)":
    "Kies die datum en tyd van die geleentheid (nie in die verlede nie)",
  "Pick the date it was paid": "Kies die datum waarop dit betaal is",
  "Pick the date it was paid (not in the future)":
    "Kies die datum waarop dit betaal is (nie in die toekoms nie)",
  "Pick the date like 2026-10-31": "Kies die datum, soos 2026-10-31",
  "Pick the day of the week": "Kies die dag van die week",
  "Pick the day the price starts": "Kies die dag waarop die prys begin geld",
  "Pick the day to recompute from": "Kies die dag van wanneer af herbereken moet word",
  "Pick the last day of the promotion (on or after the first)":
    "Kies die laaste dag van die promosie (op of na die eerste dag)",
  "Pick the new time": "Kies die nuwe tyd",
  "Pick the quiet hours the discount applies to": "Kies die stil ure waarvoor die afslag geld",
  "Pick the shift": "Kies die skof",
  "Pick the statement date": "Kies die staat se datum",
  "Pick the stations this screen shows (none = every station)":
    "Kies die stasies wat hierdie skerm wys (geen = elke stasie)",
  "Pick the store this is for": "Kies die winkel waarvoor dit is",
  "Pick the store(s) the event is for": "Kies die winkel(s) waarvoor die geleentheid is",
  "Pick the stores": "Kies die winkels",
  "Pick the stores to put on this menu": "Kies die winkels om op hierdie spyskaart te sit",
  "Pick the supplier first": "Kies eers die verskaffer",
  "Pick the time": "Kies die tyd",
  "Pick the weekday of the statement": "Kies die weekdag van die staat",
  "Pick two different locations": "Kies twee verskillende liggings",
  "Pick up the order first": "Tel eers die bestelling op",
  "Pick what to count": "Kies wat om te tel",
  "Pick where the stock comes from and where it goes":
    "Kies waar die voorraad vandaan kom en waarheen dit gaan",
  "Pick who owns the course": "Kies aan wie die kursus behoort",
  Pictures: "Prente",
  "Please add a phone number.": "Voeg asseblief 'n telefoonnommer by.",
  "Please add a valid email address.": "Voeg asseblief 'n geldige e-posadres by.",
  "Please add a valid mobile number, e.g. 082 123 4567.":
    "Voeg asseblief 'n geldige selfoonnommer by, bv. 082 123 4567.",
  "Please add an email address we can reply to.":
    "Voeg asseblief 'n e-posadres by waarheen ons kan antwoord.",
  "Please add the name of your business.": "Voeg asseblief die naam van jou besigheid by.",
  "Please add your company name.": "Voeg asseblief jou maatskappy se naam by.",
  "Please add your company's registration number.": "Voeg asseblief jou maatskappy se registrasienommer by.",
  "Please add your name.": "Voeg asseblief jou naam by.",
  "Please log in": "Meld asseblief aan",
  "Please sign in": "Meld asseblief aan",
  "Please tell us about the clients you look after now.":
    "Vertel ons asseblief van die kliënte na wie jy tans omsien.",
  "Please tick that we may contact you about this application.":
    "Merk asseblief dat ons jou oor hierdie aansoek mag kontak.",
  "Postgres bridge failed: {x}": "Postgres-brug het misluk: {x}",
  "Postgres connection lost: {why}": "Postgres-verbinding verloor: {why}",
  "Postgres did not answer within {waitMs} ms ({x})":
    "Postgres het nie binne {waitMs} ms geantwoord nie ({x})",
  "Postmark answered HTTP {status}": "Postmark het met HTTP {status} geantwoord",
  "Price must be zero or more": "Prys moet nul of meer wees",
  "Quantities must be zero or more": "Hoeveelhede moet nul of meer wees",
  "Quote not found": "Kwotasie nie gevind nie",
  "Read-only": "Leesalleen",
  "Read-only access": "Leesalleen-toegang",
  'Reading invoices is off: switch on "Read supplier invoices" in Organisation → AI assistance':
    'Die lees van fakture is af: skakel "Lees verskafferfakture" aan in Organisasie → AI-hulp',
  "Reading menus with AI is switched off for your organisation. A franchisor admin can switch it on in Organisation → AI assistant.":
    "Die lees van spyskaarte met AI is vir jou organisasie afgeskakel. 'n Franchisegewer-admin kan dit in Organisasie → AI-assistent aanskakel.",
  "Redeem at least {min_redeem} points": "Los minstens {min_redeem} punte in",
  "Releases are published by Korvu (tools/release-edge with the HQ token)":
    "Vrystellings word deur Korvu gepubliseer (tools/release-edge met die HQ-token)",
  "Remote view is off for this organisation (Organisation → Settings)":
    "Afstandbesigtiging is af vir hierdie organisasie (Organisasie → Instellings)",
  "Remote view is off, view or control": "Afstandbesigtiging is af, kyk of beheer",
  "Reply-to is not a valid email address.": "Antwoordadres is nie 'n geldige e-posadres nie.",
  "Report definition missing.": "Verslagdefinisie ontbreek.",
  "Report not found.": "Verslag nie gevind nie.",
  "Request not found": "Versoek nie gevind nie",
  "Review themes are switched off for your organisation. A franchisor admin can turn them on in Organisation → AI.":
    "Resensietemas is vir jou organisasie afgeskakel. 'n Franchisegewer-admin kan dit in Organisasie → AI aanskakel.",
  "Reviews are not available on this server.": "Resensies is nie op hierdie bediener beskikbaar nie.",
  "Role must be till, kds or board": "Rol moet till, kds of board wees",
  "Rosters are not available": "Roosters is nie beskikbaar nie",
  SMS: "SMS",
  "SMS is not set up on this server": "SMS is nie op hierdie bediener opgestel nie",
  "SOP search is not configured": "SOP-soektog is nie opgestel nie",
  "Save the OAuth client ID and secret first.": "Stoor eers die OAuth-kliënt-ID en -geheim.",
  "Save the secret key first.": "Stoor eers die geheime sleutel.",
  "Save the video as MP4 (H.264): this is a QuickTime or audio file.":
    "Stoor die video as MP4 (H.264): dit is 'n QuickTime- of klanklêer.",
  "Saved card not found": "Gestoorde kaart nie gevind nie",
  "Say briefly why you could not deliver": "Sê kortliks hoekom jy nie kon aflewer nie",
  "Say from how many guests the service charge is added":
    "Sê van hoeveel gaste af die diensfooi bygevoeg word",
  "Say what is still wrong": "Sê wat nog verkeerd is",
  "Say what it is for": "Sê waarvoor dit is",
  "Say what the credit note or charge is for": "Sê waarvoor die kredietnota of heffing is",
  "Say what was done": "Sê wat gedoen is",
  "Say what was done (a short note)": "Sê wat gedoen is ('n kort nota)",
  "Say what was found and decided (a short note)": "Sê wat gevind en besluit is ('n kort nota)",
  "Say why it is cancelled": "Sê hoekom dit gekanselleer word",
  "Say why it is not a problem": "Sê hoekom dit nie 'n probleem is nie",
  "Say why it is reversed": "Sê hoekom dit teruggeskryf word",
  "Say why it is voided": "Sê hoekom dit gekanselleer word",
  "Say why the tender is being corrected": "Sê hoekom die betaalmetode reggestel word",
  "Say why the time is being changed": "Sê hoekom die tyd verander word",
  "Say why the voucher is cancelled": "Sê hoekom die koopbewys gekanselleer word",
  "Say why you need access (the client sees this).": "Sê hoekom jy toegang nodig het (die kliënt sien dit).",
  "Schedule not found": "Skedule nie gevind nie",
  'School holiday "{x}": from and to as dates, from first':
    'Skoolvakansie "{x}": van en tot as datums, met van eerste',
  "Security check failed, please try again": "Sekuriteitskontrole het misluk, probeer asseblief weer",
  "Send rosters to staff by email, SMS, both, or not at all":
    "Stuur roosters aan personeel per e-pos, SMS, albei, of glad nie",
  "Send the list of roles": "Stuur die lys rolle",
  "Send the order first": "Stuur eers die bestelling",
  "Send the tools as { name: true | false }": "Stuur die gereedskap as { name: true | false }",
  "Server settings are for this server's administrators.":
    "Bedienerinstellings is vir hierdie bediener se administrateurs.",
  "Service charge: 0.5% to 50%": "Diensfooi: 0.5% tot 50%",
  "Service charge: from 1 to 99 guests": "Diensfooi: van 1 tot 99 gaste",
  "Set a supplier for these items first (HQ → Stock → Purchasing)":
    "Stel eers 'n verskaffer vir hierdie items op (HQ → Voorraad → Aankope)",
  "Set up WhatsApp first: connect a WhatsApp number for this brand above, then switch on order status messages.":
    "Stel eers WhatsApp op: koppel hierbo 'n WhatsApp-nommer vir hierdie handelsmerk, en skakel dan bestelstatusboodskappe aan.",
  "Set {x} before switching the backup on.": "Stel {x} voordat jy die rugsteun aanskakel.",
  "Set {x} first.": "Stel eers {x}.",
  "Shift not found": "Skof nie gevind nie",
  "Sign in again": "Meld weer aan",
  "Sign in with Google is not set up on this server. Sign in with your email and password.":
    "‘Meld aan met Google’ is nie op hierdie bediener opgestel nie. Meld aan met jou e-pos en wagwoord.",
  "Slow down": "Stadiger",
  "Slow down a little": "Bietjie stadiger",
  "Someone else approves your own change": "Iemand anders keur jou eie verandering goed",
  "Someone other than the person who fixed it verifies it":
    "Iemand anders as die persoon wat dit reggemaak het, verifieer dit",
  "Something went wrong": "Iets het skeefgeloop",
  "Something went wrong. Please try again.": "Iets het skeefgeloop. Probeer asseblief weer.",
  "Speed of service is not available on this server.":
    "Diensspoed is nie op hierdie bediener beskikbaar nie.",
  "Spend at least {x} to use this voucher": "Bestee minstens {x} om hierdie koopbewys te gebruik",
  "Split between 2 and 30 people": "Verdeel onder 2 tot 30 mense",
  "Sport: a list of {x}": "Sport: 'n lys van {x}",
  "Staff get 1 to 30 minutes to answer an order.":
    "Personeel kry 1 tot 30 minute om op 'n bestelling te antwoord.",
  'Staff member "{staff}" not found': 'Personeellid "{staff}" nie gevind nie',
  "Staff still have the {name} role: give them another role first":
    "Personeel het nog die {name}-rol: gee hulle eers 'n ander rol",
  "Staff training is not on at this store": "Personeelopleiding is nie by hierdie winkel aangeskakel nie",
  "Staff training is not on for your stores": "Personeelopleiding is nie vir jou winkels aangeskakel nie",
  "Statements: weekly, fortnightly or monthly": "State: weekliks, tweeweekliks of maandeliks",
  "Status: open, confirmed or dismissed": "Status: oop, bevestig of verwerp",
  "Status: open, reviewing or closed": "Status: oop, onder hersiening of afgesluit",
  "Stock figures are not available on this server.":
    "Voorraadsyfers is nie op hierdie bediener beskikbaar nie.",
  "Stock is not available": "Voorraad is nie beskikbaar nie",
  "Stock is not available on this server": "Voorraad is nie op hierdie bediener beskikbaar nie",
  "Store managers and above change a store's courses":
    "Winkelbestuurders en hoër verander 'n winkel se kursusse",
  "Store managers and above sign off training": "Winkelbestuurders en hoër teken opleiding af",
  "Store not found": "Winkel nie gevind nie",
  "Store not found (or Staff training is not on for it)":
    "Winkel nie gevind nie (of Personeelopleiding is nie daarvoor aangeskakel nie)",
  "Store not found (or Store assessments is not on for it)":
    "Winkel nie gevind nie (of Winkelbeoordelings is nie daarvoor aangeskakel nie)",
  "Store set-up is not available on this server.":
    "Winkelopstelling is nie op hierdie bediener beskikbaar nie.",
  "Store {id} belongs to another organisation": "Winkel {id} behoort aan 'n ander organisasie",
  "Stripe answered {status}: {x}": "Stripe het met {status} geantwoord: {x}",
  "Suggest this week or a later one": "Vra 'n voorstel vir hierdie week of 'n latere een",
  "Suggested orders are": "Voorgestelde bestellings is",
  "Suggested rosters are off for this store (HQ → Planning → Settings)":
    "Voorgestelde roosters is af vir hierdie winkel (HQ → Beplanning → Instellings)",
  "Supplier not found": "Verskaffer nie gevind nie",
  "Support access is read-only here": "Ondersteuningstoegang is hier leesalleen",
  "Support can look but not change alerts": "Ondersteuning kan waarskuwings sien, maar nie verander nie",
  "Support can look but not change case files": "Ondersteuning kan saaklêers sien, maar nie verander nie",
  "Support sessions cannot change the main till": "Ondersteuningsessies kan nie die hoofkassa verander nie",
  "Support sessions cannot remove screens": "Ondersteuningsessies kan nie skerms verwyder nie",
  "Support sessions cannot unlock, lock or release tablets":
    "Ondersteuningsessies kan nie tablette ontsluit, sluit of vrystel nie",
  "Swap request not found": "Ruilversoek nie gevind nie",
  "Switch Mr D direct on for the organisation first (Organisation → Mr D).":
    "Skakel eers Mr D direk vir die organisasie aan (Organisasie → Mr D).",
  "Switch Uber Eats direct on for the organisation first (Organisation → Uber Eats).":
    "Skakel eers Uber Eats direk vir die organisasie aan (Organisasie → Uber Eats).",
  "Take 1 to 3 orders per trip": "Neem 1 tot 3 bestellings per rit",
  "Take a photo of the invoice first": "Neem eers 'n foto van die faktuur",
  "Take control first": "Neem eers beheer oor",
  "Team: one of {x}, or none": "Span: een van {x}, of geen",
  "Template not found": "Sjabloon nie gevind nie",
  "Template not found.": "Sjabloon nie gevind nie.",
  "That Google location is already linked to {x}.": "Daardie Google-ligging is reeds aan {x} gekoppel.",
  "That PDF has {pages} pages: upload at most {maxPdfPages} at a time (just the menu pages)":
    "Daardie PDF het {pages} bladsye: laai hoogstens {maxPdfPages} op 'n slag op (slegs die spyskaartbladsye)",
  "That address is already used by another organisation.":
    "Daardie adres word reeds deur 'n ander organisasie gebruik.",
  "That address is not an image": "Daardie adres is nie 'n prent nie",
  "That address is reserved. Pick another one.": "Daardie adres is gereserveer. Kies 'n ander een.",
  "That address is taken.": "Daardie adres is reeds in gebruik.",
  "That address is too long.": "Daardie adres is te lank.",
  "That code has expired. Ask your manager for a new one.":
    "Daardie kode het verval. Vra jou bestuurder vir 'n nuwe een.",
  "That code is for a {role}": "Daardie kode is vir 'n {role}",
  "That code is in use": "Daardie kode is in gebruik",
  "That code is not valid. Check it, or ask your manager for a set-up link.":
    "Daardie kode is nie geldig nie. Gaan dit na, of vra jou bestuurder vir 'n opstelskakel.",
  "That code was already used": "Daardie kode is reeds gebruik",
  "That course does not reach this store": "Daardie kursus geld nie vir hierdie winkel nie",
  "That date range is too long for this breakdown (at most {max} days).":
    "Daardie datumreeks is te lank vir hierdie indeling (hoogstens {max} dae).",
  "That device has not connected to head office": "Daardie toestel het nog nie aan hoofkantoor gekoppel nie",
  "That device is not blocked": "Daardie toestel is nie geblokkeer nie",
  "That does not look like a Google Maps API key (they start with AIza and hold no spaces).":
    "Dit lyk nie soos 'n Google Maps-API-sleutel nie (hulle begin met AIza en bevat geen spasies nie).",
  "That does not look like a Google OAuth client ID (it ends in .apps.googleusercontent.com).":
    "Dit lyk nie soos 'n Google OAuth-kliënt-ID nie (dit eindig op .apps.googleusercontent.com).",
  "That does not look like a Google OAuth client secret (they usually start with GOCSPX-).":
    "Dit lyk nie soos 'n Google OAuth-kliëntgeheim nie (hulle begin gewoonlik met GOCSPX-).",
  "That does not look like a Meta access token. Copy the permanent token of your System User (Business Settings → System users → Generate token).":
    "Dit lyk nie soos 'n Meta-toegangstoken nie. Kopieer die permanente token van jou System User (Business Settings → System users → Generate token).",
  "That does not look like a Postmark Server API token (Postmark → your server → API Tokens).":
    "Dit lyk nie soos 'n Postmark-bediener-API-token nie (Postmark → jou bediener → API Tokens).",
  "That does not look like a TheSportsDB key (letters and numbers only)":
    "Dit lyk nie soos 'n TheSportsDB-sleutel nie (slegs letters en syfers)",
  "That does not look like a secret access key (40 characters, shown once when the key is created).":
    "Dit lyk nie soos 'n geheime toegangsleutel nie (40 karakters, een keer gewys wanneer die sleutel geskep word).",
  "That does not look like an Anthropic API key (they start with sk-ant-)":
    "Dit lyk nie soos 'n Anthropic-API-sleutel nie (hulle begin met sk-ant-)",
  "That does not look like an OAuth client ID (it ends in .apps.googleusercontent.com).":
    "Dit lyk nie soos 'n OAuth-kliënt-ID nie (dit eindig op .apps.googleusercontent.com).",
  "That does not look like an OAuth client secret.": "Dit lyk nie soos 'n OAuth-kliëntgeheim nie.",
  "That does not look like an access key ID (letters and digits, e.g. AKIA… or a 20-character Wasabi key).":
    "Dit lyk nie soos 'n toegangsleutel-ID nie (letters en syfers, bv. AKIA… of 'n Wasabi-sleutel van 20 karakters).",
  "That does not look like an app secret. Copy it from your Meta app: App settings → Basic → App secret.":
    "Dit lyk nie soos 'n app-geheim nie. Kopieer dit uit jou Meta-app: App settings → Basic → App secret.",
  "That draft belongs to someone else": "Daardie konsep behoort aan iemand anders",
  "That email address does not look right": "Daardie e-posadres lyk nie reg nie",
  "That email address doesn't look right": "Daardie e-posadres lyk nie reg nie",
  "That email already has a Korvu HQ login.": "Daardie e-posadres het reeds 'n Korvu HQ-aanmelding.",
  "That email already has a Korvu HQ login. Sign in instead.":
    "Daardie e-posadres het reeds 'n Korvu HQ-aanmelding. Meld eerder aan.",
  "That file belongs to someone else": "Daardie lêer behoort aan iemand anders",
  "That file has more menu than can be read in one go. Split the PDF, or upload photos of each page.":
    "Die spyskaart in daardie lêer is te lank om in een slag te lees. Verdeel die PDF, of laai foto's van elke bladsy op.",
  "That file is too big: up to {x} (this one is {x2}).":
    "Daardie lêer is te groot: hoogstens {x} (hierdie een is {x2}).",
  "That file is too big: up to {x}.": "Daardie lêer is te groot: hoogstens {x}.",
  "That invoice is not on this account": "Daardie faktuur is nie op hierdie rekening nie",
  "That invoice was received already": "Daardie faktuur is reeds ontvang",
  "That invoice was received already: change it on the delivery":
    "Daardie faktuur is reeds ontvang: verander dit op die aflewering",
  "That is a big order: please order at the counter":
    "Dis 'n groot bestelling: bestel asseblief by die toonbank",
  "That is not a valid address. Use letters, digits, dashes and dots, e.g. orders.example.com.":
    "Dit is nie 'n geldige adres nie. Gebruik letters, syfers, koppeltekens en punte, bv. orders.example.com.",
  "That is not a voucher number: check the digits": "Dit is nie 'n koopbewysnommer nie: gaan die syfers na",
  "That is not an Uber store id.": "Dit is nie 'n Uber-winkel-ID nie.",
  "That is the publishable key (pk_…). Paste the secret key: Stripe → Developers → API keys → Secret key (sk_live_ or sk_test_).":
    "Dit is die publiseerbare sleutel (pk_…). Plak die geheime sleutel: Stripe → Developers → API keys → Secret key (sk_live_ of sk_test_).",
  "That is your own organisation.": "Dit is jou eie organisasie.",
  "That item is not in this period": "Daardie item is nie in hierdie tydperk nie",
  "That item was not sold in this period": "Daardie item is nie in hierdie tydperk verkoop nie",
  "That lesson is not a sign-off": "Daardie les is nie 'n aftekening nie",
  "That menu does not exist (it may have been deleted)":
    "Daardie spyskaart bestaan nie (dit is dalk geskrap)",
  "That menu is incomplete: items, categories, ingredients, deals, sizes, toppings and stations are all required":
    "Daardie spyskaart is onvolledig: items, kategorieë, bestanddele, aanbiedings, groottes, bolae en stasies word almal vereis",
  "That order is not available for delivery": "Daardie bestelling is nie vir aflewering beskikbaar nie",
  "That password is too long.": "Daardie wagwoord is te lank.",
  "That payment is already {to}": "Daardie betaling is reeds {to}",
  "That payment was refunded; it cannot be corrected":
    "Daardie betaling is terugbetaal; dit kan nie reggestel word nie",
  "That person cannot see this store": "Daardie persoon kan nie hierdie winkel sien nie",
  "That phone number ID is not one of yours.": "Daardie telefoonnommer-ID is nie een van joune nie.",
  "That photo belongs to another store": "Daardie foto behoort aan 'n ander winkel",
  "That photo is too big: the app shrinks photos, take it again":
    "Daardie foto is te groot: die app verklein foto's, neem dit weer",
  "That punch was not found": "Daardie klokinskrywing is nie gevind nie",
  "That redemption is for another voucher": "Daardie inlossing is vir 'n ander koopbewys",
  "That redemption was cancelled; try again": "Daardie inlossing is gekanselleer; probeer weer",
  "That restaurant is not in the Korvu app": "Daardie restaurant is nie in die Korvu-app nie",
  "That saved card can't be used at this restaurant. Pay with a new card":
    "Daardie gestoorde kaart kan nie by hierdie restaurant gebruik word nie. Betaal met 'n nuwe kaart",
  "That shift is not one of your published shifts from today on":
    "Daardie skof is nie een van jou gepubliseerde skofte van vandag af nie",
  "That template is not available at this store": "Daardie sjabloon is nie by hierdie winkel beskikbaar nie",
  "That time is before the clock-in": "Daardie tyd is voor die inklok",
  "That tip doesn't look right": "Daardie fooitjie lyk nie reg nie",
  "That voucher code is already used; choose another":
    "Daardie koopbewyskode is reeds in gebruik; kies 'n ander een",
  "The AI key is set in the server environment (ANTHROPIC_API_KEY); remove it there.":
    "Die AI-sleutel is in die bedieneromgewing gestel (ANTHROPIC_API_KEY); verwyder dit daar.",
  "The AI model could not read that file just now. Try again in a minute.":
    "Die AI-model kon nie nou daardie lêer lees nie. Probeer weer oor 'n minuut.",
  "The Google Maps key is set in the server environment (KORVU_GOOGLE_MAPS_KEY). Change it there, or remove it to manage it here.":
    "Die Google Maps-sleutel is in die bedieneromgewing gestel (KORVU_GOOGLE_MAPS_KEY). Verander dit daar, of verwyder dit om dit hier te bestuur.",
  "The Google Maps key is set in the server environment (KORVU_GOOGLE_MAPS_KEY); remove it there.":
    "Die Google Maps-sleutel is in die bedieneromgewing gestel (KORVU_GOOGLE_MAPS_KEY); verwyder dit daar.",
  "The Google sign-in took too long. Start again from HQ.":
    "Die Google-aanmelding het te lank geneem. Begin weer van HQ af.",
  "The Mr D menu type is restaurant or group.": "Die Mr D-spyskaarttipe is restaurant of group.",
  "The Mr D partner login is the email address Mr D registered for you.":
    "Die Mr D-vennootaanmelding is die e-posadres wat Mr D vir jou geregistreer het.",
  "The Mr D store id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "Die Mr D-winkel-ID is hoogstens 64 letters, syfers, punte, koppeltekens, dubbelpunte of onderstrepe.",
  "The Mr D uplift is a percentage from 0 to 100, or a whole number of cents per item.":
    "Die Mr D-toeslag is 'n persentasie van 0 tot 100, of 'n heelgetal sente per item.",
  "The OAuth client was removed. Save it again in HQ.": "Die OAuth-kliënt is verwyder. Stoor dit weer in HQ.",
  "The Uber Eats uplift is a percentage from 0 to 100, or a whole number of cents per item.":
    "Die Uber Eats-toeslag is 'n persentasie van 0 tot 100, of 'n heelgetal sente per item.",
  "The Uber sign-in took too long. Start again from HQ.":
    "Die Uber-aanmelding het te lank geneem. Begin weer van HQ af.",
  "The VAT must be less than the amount": "Die BTW moet minder as die bedrag wees",
  "The WhatsApp Business Account ID is the long number in Meta (WhatsApp Manager → Account tools, or the API Setup page).":
    "Die WhatsApp Business Account ID is die lang nommer in Meta (WhatsApp Manager → Account tools, of die API Setup-bladsy).",
  "The Zuvazizaver store id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "Die Zuvazizaver-winkel-ID is hoogstens 64 letters, syfers, punte, koppeltekens, dubbelpunte of onderstrepe.",
  "The accounting export is for head office and franchisees":
    "Die rekeningkundige uitvoer is vir hoofkantoor en franchisenemers",
  "The agreement id is not valid": "Die ooreenkoms-ID is nie geldig nie",
  "The amount must be a positive whole number of cents": "Die bedrag moet 'n positiewe heelgetal sente wees",
  "The assessor or head office cancels an action": "Die beoordelaar of hoofkantoor kanselleer 'n aksie",
  "The assessor or head office changes this action": "Die beoordelaar of hoofkantoor verander hierdie aksie",
  "The assessor or head office verifies": "Die beoordelaar of hoofkantoor verifieer",
  'The assistant is switched off for your organisation. A franchisor admin can turn on "Ask your data" or "Answers from your SOPs" in Organisation → AI.':
    'Die assistent is vir jou organisasie afgeskakel. \'n Franchisegewer-admin kan "Vra jou data" of "Antwoorde uit jou SOP\'s" in Organisasie → AI aanskakel.',
  "The assistant isn't set up on this server.": "Die assistent is nie op hierdie bediener opgestel nie.",
  "The backup passphrase is set in the server environment (KORVU_BACKUP_PASSPHRASE); change it there.":
    "Die rugsteunwagfrase is in die bedieneromgewing gestel (KORVU_BACKUP_PASSPHRASE); verander dit daar.",
  "The backup passphrase is set in the server environment; remove it there.":
    "Die rugsteunwagfrase is in die bedieneromgewing gestel; verwyder dit daar.",
  "The backup passphrase may not start or end with a space.":
    "Die rugsteunwagfrase mag nie met 'n spasie begin of eindig nie.",
  "The backup passphrase needs at least {MIN_PASSPHRASE} characters (a few unrelated words is good).":
    "Die rugsteunwagfrase het minstens {MIN_PASSPHRASE} karakters nodig ('n paar onverwante woorde werk goed).",
  "The backup storage is set in the server environment (KORVU_BACKUP_S3_*). Change it there, or remove it to manage it here.":
    "Die rugsteunberging is in die bedieneromgewing gestel (KORVU_BACKUP_S3_*). Verander dit daar, of verwyder dit om dit hier te bestuur.",
  "The backup storage is set in the server environment; remove it there.":
    "Die rugsteunberging is in die bedieneromgewing gestel; verwyder dit daar.",
  "The body is not JSON": "Die inhoud is nie JSON nie",
  "The body is not valid JSON": "Die inhoud is nie geldige JSON nie",
  "The brand already has a menu called {clean}":
    "Die handelsmerk het reeds 'n spyskaart met die naam {clean}",
  "The brand sets this store's service style": "Die handelsmerk bepaal hierdie winkel se diensstyl",
  "The card payment could not start. Please try again, or pay your waiter.":
    "Die kaartbetaling kon nie begin nie. Probeer asseblief weer, of betaal by jou kelner.",
  "The card payment could not start: {description}": "Die kaartbetaling kon nie begin nie: {description}",
  "The client has not approved this request yet.": "Die kliënt het hierdie versoek nog nie goedgekeur nie.",
  "The credit limit is an amount in cents, or none": "Die kredietlimiet is 'n bedrag in sent, of geen",
  "The credit limit is an amount, or blank for none": "Die kredietlimiet is 'n bedrag, of leeg vir geen",
  "The dashboard is not available on this server.":
    "Die paneelbord is nie op hierdie bediener beskikbaar nie.",
  "The default menu can't be deleted": "Die verstekspyskaart kan nie geskrap word nie",
  "The deposit is more than the quote": "Die deposito is meer as die kwotasie",
  "The device did not answer: its Korvu screen may be closed, or its app is too old to restart from head office":
    "Die toestel het nie geantwoord nie: sy Korvu-skerm is dalk toe, of sy app is te oud om van hoofkantoor af herbegin te word",
  "The discount is a % from 0 to 99": "Die afslag is 'n % van 0 tot 99",
  "The due day is YYYY-MM-DD": "Die sperdatum is JJJJ-MM-DD",
  "The endpoint is a host name like s3.example.com, or a URL.":
    "Die eindpunt is 'n gasheernaam soos s3.example.com, of 'n URL.",
  "The endpoint is only the host (and port), without a path.":
    "Die eindpunt is slegs die gasheer (en poort), sonder 'n pad.",
  "The error corrections report is not available on this server":
    "Die foutregstellingsverslag is nie op hierdie bediener beskikbaar nie",
  "The event has passed. Change the date first.": "Die geleentheid is verby. Verander eers die datum.",
  "The expiry date must be in the future": "Die vervaldatum moet in die toekoms wees",
  "The file is empty": "Die lêer is leeg",
  "The file is too big": "Die lêer is te groot",
  "The file is too short to be an encrypted Korvu backup file.":
    "Die lêer is te kort om 'n geënkripteerde Korvu-rugsteunlêer te wees.",
  "The financial year starts in month 1 to 12": "Die boekjaar begin in maand 1 tot 12",
  "The folder may use letters, digits, dots, hyphens, underscores and slashes.":
    "Die vouer se naam mag letters, syfers, punte, koppeltekens, onderstrepe en skuinsstrepe bevat.",
  "The forecast only reaches four weeks ahead": "Die vooruitskatting strek slegs vier weke vooruit",
  "The form can't send right now. Please email {DEMO_INBOX}.":
    "Die vorm kan nie nou gestuur word nie. Stuur asseblief 'n e-pos aan {DEMO_INBOX}.",
  "The invoice pages are still uploading. Try again in a moment.":
    "Die faktuurbladsye word nog opgelaai. Probeer oor 'n oomblik weer.",
  "The logo must be a PNG or WebP image": "Die logo moet 'n PNG- of WebP-prent wees",
  "The menu has {x} problem(s): {x2}": "Die spyskaart het {x} probleem/probleme: {x2}",
  "The merchant ID is the number on your PayFast dashboard (Settings → Developer settings), e.g. 10012345.":
    "Die handelaar-ID is die nommer op jou PayFast-paneelbord (Settings → Developer settings), bv. 10012345.",
  "The merchant key is the letters and numbers in PayFast under Settings → Developer settings, e.g. a1b2c3d4e5f6g.":
    "Die handelaarsleutel is die letters en syfers in PayFast onder Settings → Developer settings, bv. a1b2c3d4e5f6g.",
  "The name is too long (80 characters at most).": "Die naam is te lank (hoogstens 80 karakters).",
  "The new price must be above zero": "Die nuwe prys moet meer as nul wees",
  "The order has no cart items": "Die bestelling het geen items in die mandjie nie",
  "The order is already at the store: take the payment on the till":
    "Die bestelling is reeds by die winkel: neem die betaling op die kassa",
  "The order is already at the store: void it on the till":
    "Die bestelling is reeds by die winkel: kanselleer dit op die kassa",
  "The order must reach the store before the event":
    "Die bestelling moet die winkel voor die geleentheid bereik",
  "The owner of this report no longer exists.": "Die eienaar van hierdie verslag bestaan nie meer nie.",
  "The period ends before it starts": "Die tydperk eindig voordat dit begin",
  "The person who set up this schedule no longer has access.":
    "Die persoon wat hierdie skedule opgestel het, het nie meer toegang nie.",
  "The prep list is": "Die voorbereidingslys is",
  "The price variance is a % from 0 to 50": "Die prysafwyking is 'n % van 0 tot 50",
  "The rate limit must be a whole number from 1 to {MAX_RATE_PER_MIN} calls a minute.":
    "Die tempolimiet moet 'n heelgetal van 1 tot {MAX_RATE_PER_MIN} oproepe per minuut wees.",
  "The region looks like eu-west-1.": "Die streek lyk soos eu-west-1.",
  "The search model is not answering ({x}). It will retry by itself.":
    "Die soekmodel antwoord nie ({x}). Dit sal self weer probeer.",
  "The secret key starts with sk_live_, sk_test_ or rk_ (Stripe → Developers → API keys).":
    "Die geheime sleutel begin met sk_live_, sk_test_ of rk_ (Stripe → Developers → API keys).",
  "The session is not live": "Die sessie is nie regstreeks nie",
  "The sheet is too big": "Die telblad is te groot",
  "The shift changed since the request: it is no longer theirs":
    "Die skof het sedert die versoek verander: dit is nie meer hulle s'n nie",
  "The shortest shift is longer than the longest": "Die kortste skof is langer as die langste",
  "The signing secret starts with whsec_ (Stripe → Developers → Webhooks → your Korvu endpoint → Signing secret).":
    "Die ondertekeningsgeheim begin met whsec_ (Stripe → Developers → Webhooks → jou Korvu-eindpunt → Signing secret).",
  "The start date is after the end date": "Die begindatum is na die einddatum",
  "The start date is after the end date.": "Die begindatum is na die einddatum.",
  "The store did not return an upload ID.": "Die stoor het nie 'n oplaai-ID teruggestuur nie.",
  "The store has no menu published": "Die winkel het geen gepubliseerde spyskaart nie",
  "The store sent no data.": "Die stoor het geen data gestuur nie.",
  "The template language is the code Meta shows on the template, e.g. en, en_US or af.":
    "Die sjabloontaal is die kode wat Meta op die sjabloon wys, bv. en, en_US of af.",
  "The time is HH:MM, e.g. 03:00.": "Die tyd is HH:MM, bv. 03:00.",
  "The voids report is not available on this server":
    "Die kansellasieverslag is nie op hierdie bediener beskikbaar nie",
  "The web till is not available on this server.": "Die webkassa is nie op hierdie bediener beskikbaar nie.",
  "There are no unpublished changes": "Daar is geen ongepubliseerde veranderinge nie",
  "There is no open bill on this table.": "Daar is geen oop rekening op hierdie tafel nie.",
  'There is no tool called "{x}".': 'Daar is geen gereedskap met die naam "{x}" nie.',
  "This AI feature is switched off. A franchisor admin switches it on in Organisation → AI assistant.":
    "Hierdie AI-funksie is afgeskakel. 'n Franchisegewer-admin skakel dit aan in Organisasie → AI-assistent.",
  "This Google sign-in has expired or was already used. Try again.":
    "Hierdie Google-aanmelding het verval of is reeds gebruik. Probeer weer.",
  "This Google sign-in link is not valid. Start again from HQ.":
    "Hierdie Google-aanmeldskakel is nie geldig nie. Begin weer van HQ af.",
  "This Google sign-in was already used. Start again from HQ.":
    "Hierdie Google-aanmelding is reeds gebruik. Begin weer van HQ af.",
  "This Google sign-in was for another address. Try again here.":
    "Hierdie Google-aanmelding was vir 'n ander adres. Probeer weer hier.",
  "This Google sign-in was started in another browser. Try again here.":
    "Hierdie Google-aanmelding is in 'n ander blaaier begin. Probeer weer hier.",
  "This Korvu server has no Uber Eats app yet (KORVU_UBER_CLIENT_ID and KORVU_UBER_CLIENT_SECRET).":
    "Hierdie Korvu-bediener het nog geen Uber Eats-app nie (KORVU_UBER_CLIENT_ID en KORVU_UBER_CLIENT_SECRET).",
  "This Korvu server has no Uber Eats app yet.": "Hierdie Korvu-bediener het nog geen Uber Eats-app nie.",
  "This MP4 has no index (moov): export it again from your video editor.":
    "Hierdie MP4 het geen indeks (moov) nie: voer dit weer uit jou videoredigeerder uit.",
  "This MP4 has no video track.": "Hierdie MP4 het geen videobaan nie.",
  "This MP4 index is too large to read.": "Hierdie MP4 se indeks is te groot om te lees.",
  "This MP4 is HEVC (H.265), which many TVs cannot play: export it as H.264.":
    "Hierdie MP4 is HEVC (H.265), wat baie TV's nie kan speel nie: voer dit as H.264 uit.",
  "This MP4 uses the {codec} codec: export it as H.264.":
    "Hierdie MP4 gebruik die {codec}-kodek: voer dit as H.264 uit.",
  "This PDF has no selectable text (it looks scanned). Export it from the original document, or run it through OCR first.":
    "Hierdie PDF het geen kiesbare teks nie (dit lyk geskandeer). Voer dit uit die oorspronklike dokument uit, of verwerk dit eers met OCR.",
  "This Uber sign-in link is not valid. Start again from HQ.":
    "Hierdie Uber-aanmeldskakel is nie geldig nie. Begin weer van HQ af.",
  "This Uber sign-in was already used. Start again from HQ.":
    "Hierdie Uber-aanmelding is reeds gebruik. Begin weer van HQ af.",
  "This WebM has no content.": "Hierdie WebM het geen inhoud nie.",
  "This WebM has no video track.": "Hierdie WebM het geen videobaan nie.",
  "This WebM uses {x}: export it as VP9 WebM or H.264 MP4.":
    "Hierdie WebM gebruik {x}: voer dit as VP9 WebM of H.264 MP4 uit.",
  "This access is no longer active.": "Hierdie toegang is nie meer aktief nie.",
  "This account is head office's or shared with other stores: only head office adds credit notes and charges to it":
    "Hierdie rekening behoort aan hoofkantoor of word met ander winkels gedeel: slegs hoofkantoor voeg kredietnotas en heffings daarby",
  "This account is head office's or shared with other stores: only head office can change it":
    "Hierdie rekening behoort aan hoofkantoor of word met ander winkels gedeel: slegs hoofkantoor kan dit verander",
  "This action is closed": "Hierdie aksie is afgesluit",
  "This assessment was already sent": "Hierdie beoordeling is reeds gestuur",
  "This change was already {state}": "Hierdie verandering is reeds {state}",
  "This device is already restarting": "Hierdie toestel is reeds besig om te herbegin",
  "This device is not a locked tablet": "Hierdie toestel is nie 'n gesluite tablet nie",
  "This device is offline: it must be on and connected to the internet":
    "Hierdie toestel is vanlyn: dit moet aan wees en aan die internet gekoppel wees",
  "This device is offline: it restarts Korvu only while it is on and connected to the internet":
    "Hierdie toestel is vanlyn: dit herbegin Korvu slegs terwyl dit aan is en aan die internet gekoppel is",
  "This device's clock is too far out": "Hierdie toestel se horlosie is te ver uit",
  "This file could not be read as a picture or video.":
    "Hierdie lêer kon nie as 'n prent of video gelees word nie.",
  "This file could not be read as a video, picture or PDF.":
    "Hierdie lêer kon nie as 'n video, prent of PDF gelees word nie.",
  "This invite has already been used. Sign in with your email and password.":
    "Hierdie uitnodiging is reeds gebruik. Meld aan met jou e-pos en wagwoord.",
  "This invite has expired. Ask Korvu for a new one.":
    "Hierdie uitnodiging het verval. Vra Korvu vir 'n nuwe een.",
  "This invite link is not valid. Ask Korvu for a new one.":
    "Hierdie uitnodigingskakel is nie geldig nie. Vra Korvu vir 'n nuwe een.",
  "This is a self-hosted Korvu server: Korvu's platform console is not part of it.":
    "Dit is 'n Korvu-bediener wat self gehuisves word: Korvu se platformkonsole is nie deel daarvan nie.",
  "This is not a Korvu backup file (bad key parameters).":
    "Dit is nie 'n Korvu-rugsteunlêer nie (ongeldige sleutelparameters).",
  "This is not an encrypted Korvu backup file.": "Dit is nie 'n geënkripteerde Korvu-rugsteunlêer nie.",
  "This is the Zuvazizaver key: make a new one or switch it off in Organisation → Zuvazizaver.":
    "Dit is die Zuvazizaver-sleutel: maak 'n nuwe een of skakel dit af in Organisasie → Zuvazizaver.",
  "This is the organisation's last franchisor admin. Make someone else an admin first.":
    "Dit is die organisasie se laaste franchisegewer-admin. Maak eers iemand anders 'n admin.",
  "This item has no recipe cost: add its recipe to simulate its margin":
    "Hierdie item het geen resepkoste nie: voeg sy resep by om sy marge te simuleer",
  "This key is already revoked: create a new one instead.":
    "Hierdie sleutel is reeds herroep: skep eerder 'n nuwe een.",
  "This key is not a Zuvazizaver key": "Hierdie sleutel is nie 'n Zuvazizaver-sleutel nie",
  "This kiosk is not set up (or was removed). Ask head office for a new kiosk link.":
    "Hierdie kiosk is nie opgestel nie (of is verwyder). Vra hoofkantoor vir 'n nuwe kioskskakel.",
  "This leave is already {state}": "Hierdie verlof is reeds {state}",
  "This link can no longer be shown: it was cancelled, expired or used up, or it was made before links were kept. Make a new one.":
    "Hierdie skakel kan nie meer gewys word nie: dit is gekanselleer, het verval of is opgebruik, of dit is gemaak voordat skakels bewaar is. Maak 'n nuwe een.",
  "This link has expired. Start again at the sign-up page.":
    "Hierdie skakel het verval. Begin weer op die registrasiebladsy.",
  "This link is not valid any more. Start again at the sign-up page.":
    "Hierdie skakel is nie meer geldig nie. Begin weer op die registrasiebladsy.",
  "This manifest has no passphrase check, so it was not written by a Korvu backup with a passphrase: nothing to restore.":
    "Hierdie manifes het geen wagfrasekontrole nie, dus is dit nie deur 'n Korvu-rugsteun met 'n wagfrase geskryf nie: niks om te herstel nie.",
  "This month's AI allowance ({x} tokens) is used up. It resets on the 1st, or an admin can raise it in Organisation settings.":
    "Hierdie maand se AI-kwota ({x} tokens) is opgebruik. Dit begin oor op die 1ste, of 'n admin kan dit in Organisasie-instellings verhoog.",
  "This month's allowance for this feature ({x} tokens) is used up. It resets on the 1st, or a franchisor admin can raise it in Organisation → AI.":
    "Hierdie maand se kwota vir hierdie funksie ({x} tokens) is opgebruik. Dit begin oor op die 1ste, of 'n franchisegewer-admin kan dit in Organisasie → AI verhoog.",
  "This number is not on a staff record any more": "Hierdie nommer is nie meer op 'n personeelrekord nie",
  "This order is already being paid. Please wait a moment":
    "Hierdie bestelling word reeds betaal. Wag asseblief 'n oomblik",
  "This order is already closed": "Hierdie bestelling is reeds afgesluit",
  "This order was already placed": "Hierdie bestelling is reeds geplaas",
  "This order was already sent": "Hierdie bestelling is reeds gestuur",
  "This organisation allows viewing only": "Hierdie organisasie laat slegs besigtiging toe",
  "This person is not on that course": "Hierdie persoon is nie vir daardie kursus ingeskryf nie",
  "This picture has too many pixels for a TV: make it 3840 px wide or less.":
    "Hierdie prent het te veel pieksels vir 'n TV: maak dit 3840 px breed of kleiner.",
  "This quote is {status}; make a new one": "Hierdie kwotasie is {status}; maak 'n nuwe een",
  "This remote view has ended": "Hierdie afstandbesigtiging het geëindig",
  "This request does not need a second operator.": "Hierdie versoek het nie 'n tweede operateur nodig nie.",
  "This request has already been decided.": "Daar is reeds oor hierdie versoek besluit.",
  "This screen is not registered any more. Set it up again.":
    "Hierdie skerm is nie meer geregistreer nie. Stel dit weer op.",
  "This screen was removed from the store": "Hierdie skerm is uit die winkel verwyder",
  "This server cannot send email: sign in at the Korvu address instead.":
    "Hierdie bediener kan nie e-pos stuur nie: meld eerder by die Korvu-adres aan.",
  "This server has no address for organisations.": "Hierdie bediener het geen adres vir organisasies nie.",
  "This set-up link has been used up. Ask your manager for a new one.":
    "Hierdie opstelskakel is opgebruik. Vra jou bestuurder vir 'n nuwe een.",
  "This set-up link has expired. Ask your manager for a new one.":
    "Hierdie opstelskakel het verval. Vra jou bestuurder vir 'n nuwe een.",
  "This set-up link is not valid. Ask your manager for a new one.":
    "Hierdie opstelskakel is nie geldig nie. Vra jou bestuurder vir 'n nuwe een.",
  "This set-up link was cancelled. Ask your manager for a new one.":
    "Hierdie opstelskakel is gekanselleer. Vra jou bestuurder vir 'n nuwe een.",
  "This sign-in link has expired. Sign in with your email and password.":
    "Hierdie aanmeldskakel het verval. Meld aan met jou e-pos en wagwoord.",
  "This sign-in link is not valid any more. Sign in with your email and password.":
    "Hierdie aanmeldskakel is nie meer geldig nie. Meld aan met jou e-pos en wagwoord.",
  "This sign-in page is for another organisation. Sign in at your own HQ address.":
    "Hierdie aanmeldbladsy is vir 'n ander organisasie. Meld by jou eie HQ-adres aan.",
  "This store already has {x} {x2}tills. Remove one in HQ first.":
    "Hierdie winkel het reeds {x} {x2}kassas. Verwyder eers een in HQ.",
  "This store does not take Mr D orders directly": "Hierdie winkel neem nie Mr D-bestellings direk nie",
  "This store does not take Uber Eats orders directly":
    "Hierdie winkel neem nie Uber Eats-bestellings direk nie",
  "This store does not take {x} orders through Zuvazizaver":
    "Hierdie winkel neem nie {x}-bestellings deur Zuvazizaver nie",
  "This store has no menu yet": "Hierdie winkel het nog geen spyskaart nie",
  "This store is not switched on for Zuvazizaver in Korvu HQ":
    "Hierdie winkel is nie in Korvu HQ vir Zuvazizaver aangeskakel nie",
  "This store is not taking orders right now": "Hierdie winkel neem nie nou bestellings nie",
  "This store needs two stock counts": "Hierdie winkel het twee voorraadtellings nodig",
  "This store's menu has no kitchen stations with times":
    "Hierdie winkel se spyskaart het geen kombuisstasies met tye nie",
  "This store's till lets head office add {x} screens only.":
    "Hierdie winkel se kassa laat hoofkantoor slegs {x} skerms byvoeg.",
  "This store's tills use every order-number slot, so it can't take a browser till. Raise the store's till slots, or add a kitchen screen or menu board instead.":
    "Hierdie winkel se kassas gebruik elke bestelnommergleuf, dus kan dit nie 'n blaaierkassa bykry nie. Verhoog die winkel se kassagleuwe, of voeg eerder 'n kombuisskerm of spyskaartbord by.",
  "This swap was already {state}": "Hierdie ruil is reeds {state}",
  "This table code is not valid": "Hierdie tafelkode is nie geldig nie",
  "This tablet is offline: switch it on and connect it to the internet first":
    "Hierdie tablet is vanlyn: skakel dit eers aan en koppel dit aan die internet",
  "This template belongs to head office or another brand.":
    "Hierdie sjabloon behoort aan hoofkantoor of 'n ander handelsmerk.",
  "This template belongs to head office or another brand. Save it as a new one.":
    "Hierdie sjabloon behoort aan hoofkantoor of 'n ander handelsmerk. Stoor dit as 'n nuwe een.",
  "This template is not used for {kind} assessments":
    "Hierdie sjabloon word nie vir {kind}-beoordelings gebruik nie",
  "This test account can only order from the demo restaurant":
    "Hierdie toetsrekening kan slegs by die demonstrasierestaurant bestel",
  "This till has no standby copy of the store key yet. It gets one from the main till over the store network; once it has one, try again.":
    "Hierdie kassa het nog geen noodkopie van die winkelsleutel nie. Dit kry een van die hoofkassa oor die winkelnetwerk; probeer weer sodra dit een het.",
  "This till is already the main till": "Hierdie kassa is reeds die hoofkassa",
  "This till is offline: switch it on and connect it to the internet first":
    "Hierdie kassa is vanlyn: skakel dit eers aan en koppel dit aan die internet",
  "This tracking link has expired": "Hierdie naspoorskakel het verval",
  "This upload has expired: start it again.": "Hierdie oplaai het verval: begin dit weer.",
  "This voucher belongs to another account": "Hierdie koopbewys behoort aan 'n ander rekening",
  "This voucher expired on {x}": "Hierdie koopbewys het op {x} verval",
  "This voucher has been used": "Hierdie koopbewys is reeds gebruik",
  "This voucher has been used up": "Hierdie koopbewys is opgebruik",
  "This voucher has expired": "Hierdie koopbewys het verval",
  "This voucher has no balance left": "Hierdie koopbewys het geen saldo oor nie",
  "This voucher is not valid at this store": "Hierdie koopbewys is nie by hierdie winkel geldig nie",
  "This voucher is not valid here": "Hierdie koopbewys is nie hier geldig nie",
  "This voucher was cancelled{x}": "Hierdie koopbewys is gekanselleer{x}",
  "Those stores have no published menu yet": "Daardie winkels het nog geen gepubliseerde spyskaart nie",
  "Time-of-day changes are discounts only: from 1% to 50% off. Korvu does not raise prices at busy times.":
    "Veranderinge volgens die tyd van die dag is slegs afslag: van 1% tot 50% af. Korvu verhoog nie pryse in besige tye nie.",
  "Time: HH:MM": "Tyd: HH:MM",
  "Time: HH:MM (store time)": "Tyd: HH:MM (winkeltyd)",
  "Too many attempts. Try again in {x}.": "Te veel pogings. Probeer weer oor {x}.",
  "Too many checks just now. Wait a minute.": "Te veel kontroles op die oomblik. Wag 'n minuut.",
  "Too many codes for this number. Try again in 10 minutes":
    "Te veel kodes vir hierdie nommer. Probeer weer oor 10 minute",
  "Too many remote views right now: try again in a few minutes":
    "Te veel afstandbesigtigings op die oomblik: probeer weer oor 'n paar minute",
  "Too many requests from this network. Try again later":
    "Te veel versoeke van hierdie netwerk af. Probeer later weer",
  "Too many requests just now. Please email {DEMO_INBOX} instead.":
    "Te veel versoeke op die oomblik. Stuur asseblief eerder 'n e-pos aan {DEMO_INBOX}.",
  "Too many searches, wait a moment": "Te veel soektogte, wag 'n oomblik",
  'Too many values in the "{label}" filter.': 'Te veel waardes in die "{label}"-filter.',
  "Too many wrong PINs. Wait 5 minutes": "Te veel verkeerde PIN's. Wag 5 minute",
  "Too many wrong codes. Ask for a new one": "Te veel verkeerde kodes. Vra 'n nuwe een",
  "Top up between R20 and R2000": "Vul aan met tussen R20 en R2000",
  "Top-ups are not available on this test account":
    "Aanvullings is nie op hierdie toetsrekening beskikbaar nie",
  "Training media is not set up on this server": "Opleidingsmedia is nie op hierdie bediener opgestel nie",
  "Training on your phone is off: do it on the till": "Opleiding op jou foon is af: doen dit op die kassa",
  "Turn on an authenticator app or add a passkey (My account) to change server settings.":
    "Skakel 'n verifikasie-app aan of voeg 'n wagwoordsleutel by (My rekening) om bedienerinstellings te verander.",
  "Turn on an authenticator app or add a passkey (My account) to use the platform console.":
    "Skakel 'n verifikasie-app aan of voeg 'n wagwoordsleutel by (My rekening) om die platformkonsole te gebruik.",
  "Turn on an authenticator app or add a passkey (My account) to use the reseller console.":
    "Skakel 'n verifikasie-app aan of voeg 'n wagwoordsleutel by (My rekening) om die herverkoperkonsole te gebruik.",
  "Turn on an authenticator app or add a passkey in HQ (My account) first.":
    "Skakel eers 'n verifikasie-app aan of voeg 'n wagwoordsleutel by in HQ (My rekening).",
  "Turn on an authenticator app or add a passkey in My account before using HQ.":
    "Skakel 'n verifikasie-app aan of voeg 'n wagwoordsleutel by in My rekening voordat jy HQ gebruik.",
  "Turn on at least one service": "Skakel minstens een diens aan",
  'Two accounts are called "{name}"': 'Twee rekeninge heet "{name}"',
  'Two accounts use the code "{id}"': 'Twee rekeninge gebruik die kode "{id}"',
  'Two locations use the code "{id}"': 'Twee liggings gebruik die kode "{id}"',
  "Two roles are called {name}": "Twee rolle heet {name}",
  "Two tables are called {id}": "Twee tafels heet {id}",
  "Type a bit more of the address": "Tik nog 'n bietjie van die adres in",
  "Type a question first.": "Tik eers 'n vraag in.",
  "Type or say a question first.": "Tik of sê eers 'n vraag.",
  "Type the access code the device shows (6 letters and digits), e.g. K7M-4QX":
    "Tik die toegangskode in wat die toestel wys (6 letters en syfers), bv. K7M-4QX",
  "Type the address to send the test to.": "Tik die adres in waarheen die toets gestuur moet word.",
  "Type the business name ({name}) to confirm.": "Tik die besigheid se naam ({name}) in om te bevestig.",
  "Type the client id ({org}) to confirm.": "Tik die kliënt-id ({org}) in om te bevestig.",
  "Type the number to send to, with its country code (27…).":
    "Tik die nommer in waarheen dit gestuur moet word, met sy landkode (27…).",
  "Uber Eats": "Uber Eats",
  "Uber Eats orders come through Zuvazizaver or not at all.":
    "Uber Eats-bestellings kom deur Zuvazizaver of glad nie.",
  "Uber Eats orders come through Zuvazizaver, Uber Eats directly, or not at all.":
    "Uber Eats-bestellings kom deur Zuvazizaver, direk van Uber Eats, of glad nie.",
  "Uber gave no access token": "Uber het geen toegangstoken gegee nie",
  "Uber refused the sign-in: {x}": "Uber het die aanmelding geweier: {x}",
  "Uber sent no authorization code.": "Uber het geen magtigingskode gestuur nie.",
  "Uber switched the integration off for this store (store.deprovisioned)":
    "Uber het die integrasie vir hierdie winkel afgeskakel (store.deprovisioned)",
  "Uber token answer is not JSON": "Uber se tokenantwoord is nie JSON nie",
  "Uber token request failed: HTTP {status}{x}": "Uber-tokenversoek het misluk: HTTP {status}{x}",
  Unknown: "Onbekend",
  "Unknown Mr D restaurant or menu": "Onbekende Mr D-restaurant of -spyskaart",
  "Unknown account line {k}": "Onbekende rekeningreël {k}",
  "Unknown action": "Onbekende aksie",
  'Unknown breakdown "{d}".': 'Onbekende indeling "{d}".',
  "Unknown colour scheme": "Onbekende kleurskema",
  "Unknown daypart {key}": "Onbekende dagdeel {key}",
  "Unknown deal {deal}": "Onbekende aanbieding {deal}",
  "Unknown floor item {x}": "Onbekende vloerplanitem {x}",
  'Unknown health check "{bad}"': 'Onbekende statuskontrole "{bad}"',
  'Unknown health check "{id}"': 'Onbekende statuskontrole "{id}"',
  "Unknown item {sku}": "Onbekende item {sku}",
  "Unknown layout: {x}": "Onbekende uitleg: {x}",
  'Unknown measure "{m}".': 'Onbekende maatstaf "{m}".',
  'Unknown measure "{x}".': 'Onbekende maatstaf "{x}".',
  "Unknown model {model}": "Onbekende model {model}",
  'Unknown period "{x}".': 'Onbekende tydperk "{x}".',
  "Unknown permission {s}.": "Onbekende toestemming {s}.",
  'Unknown planning setting "{k}"': 'Onbekende beplanningsinstelling "{k}"',
  "Unknown service {k}": "Onbekende diens {k}",
  "Unknown station {code}": "Onbekende stasie {code}",
  "Unknown stock item {code}": "Onbekende voorraaditem {code}",
  "Unknown store": "Onbekende winkel",
  "Unknown store type {type}": "Onbekende winkeltipe {type}",
  'Unknown tool "{k}"': 'Onbekende gereedskap "{k}"',
  "Unknown update {k}": "Onbekende opdatering {k}",
  "Unknown voucher": "Onbekende koopbewys",
  "Unknown voucher number": "Onbekende koopbewysnommer",
  "Up to 100 lines on a quote": "Hoogstens 100 reëls op 'n kwotasie",
  "Up to 40 locations per store": "Hoogstens 40 liggings per winkel",
  "Up to 60 expense accounts": "Hoogstens 60 uitgawerekeninge",
  "Up to {MAX_DAYS} days at a time": "Hoogstens {MAX_DAYS} dae op 'n slag",
  "Up to {MAX_NUMBERS} numbers.": "Hoogstens {MAX_NUMBERS} nommers.",
  "Upload a JPG, PNG or WebP picture, or an MP4 (H.264) or WebM video.":
    "Laai 'n JPG-, PNG- of WebP-prent op, of 'n MP4-video (H.264) of WebM-video.",
  "Upload a PDF or a photo (JPEG, PNG or WebP) of the menu":
    "Laai 'n PDF of 'n foto (JPEG, PNG of WebP) van die spyskaart op",
  "Upload a PNG, JPEG or WebP image": "Laai 'n PNG-, JPEG- of WebP-prent op",
  "Upload a WebM video (this Matroska file is not WebM).":
    "Laai 'n WebM-video op (hierdie Matroska-lêer is nie WebM nie).",
  "Upload an MP4 or WebM video, a JPG, PNG or WebP picture, or a PDF.":
    "Laai 'n MP4- of WebM-video, 'n JPG-, PNG- of WebP-prent, of 'n PDF op.",
  "Use 3 to 30 letters, digits or dashes for your address.":
    "Gebruik 3 tot 30 letters, syfers of koppeltekens vir jou adres.",
  "Use a public address on your own domain.": "Gebruik 'n openbare adres op jou eie domein.",
  "Use an address on your own domain, not a Korvu one.":
    "Gebruik 'n adres op jou eie domein, nie 'n Korvu-adres nie.",
  "Use at least 12 characters for your password.": "Gebruik minstens 12 karakters vir jou wagwoord.",
  "Use only letters, digits and dashes for your address.":
    "Gebruik slegs letters, syfers en koppeltekens vir jou adres.",
  "Use the form on korvu.example.": "Gebruik die vorm op korvu.example.",
  "Use the passphrase you set in PayFast (Settings → Developer settings → Salt passphrase): 6 to 100 letters, numbers or symbols, no space at the start or end.":
    "Gebruik die wagfrase wat jy in PayFast gestel het (Settings → Developer settings → Salt passphrase): 6 tot 100 letters, syfers of simbole, geen spasie aan die begin of einde nie.",
  "Used on {x}: choose another design there first.": "In gebruik op {x}: kies eers daar 'n ander ontwerp.",
  "Uses is 1 to 1000, or unlimited": "Aantal gebruike is 1 tot 1000, of onbeperk",
  "VAT rate must be like 0.15 (or 0 for zero-rated)": "BTW-koers moet soos 0.15 wees (of 0 vir nulkoers)",
  Videos: "Video's",
  "Wait a moment before trying again.": "Wag 'n oomblik voor jy weer probeer.",
  "Wait {x}s before asking for a new code": "Wag {x}s voor jy 'n nuwe kode vra",
  "Wasabi has no region {r}.": "Wasabi het geen streek {r} nie.",
  "Wastage must be between 0% and 90%": "Vermorsing moet tussen 0% en 90% wees",
  "We can't send codes right now. Please try again later":
    "Ons kan nie nou kodes stuur nie. Probeer asseblief later weer",
  "We can't send login codes right now. Please try again later":
    "Ons kan nie nou aanmeldkodes stuur nie. Probeer asseblief later weer",
  "We couldn't send the email just now. Please try again in a few minutes.":
    "Ons kon nie nou die e-pos stuur nie. Probeer asseblief weer oor 'n paar minute.",
  "Website must be an http(s) address": "Webwerf moet 'n http(s)-adres wees",
  "Weekday targets: seven amounts, Sunday first": "Weekdagteikens: sewe bedrae, Sondag eerste",
  "What was read back is not what was written.": "Wat teruggelees is, is nie wat geskryf is nie.",
  WhatsApp: "WhatsApp",
  "Where must it be delivered?": "Waar moet dit afgelewer word?",
  "Which item?": "Watter item?",
  "Which stock item?": "Watter voorraaditem?",
  "Which till?": "Watter kassa?",
  "Who is the quote for?": "Vir wie is die kwotasie?",
  "Whose case file?": "Wie se saaklêer?",
  "Wrong PIN": "Verkeerde PIN",
  "Wrong backup passphrase, or the file is damaged.": "Verkeerde rugsteunwagfrase, of die lêer is beskadig.",
  "Wrong code": "Verkeerde kode",
  "Wrong delivery PIN": "Verkeerde aflewerings-PIN",
  "Wrong user or password": "Verkeerde gebruiker of wagwoord",
  "You already have access to this client.": "Jy het reeds toegang tot hierdie kliënt.",
  "You already see your own organisation in HQ.": "Jy sien reeds jou eie organisasie in HQ.",
  "You are asking very quickly. Wait a minute and try again.":
    "Jy vra baie vinnig na mekaar. Wag 'n minuut en probeer weer.",
  "You are not on this course": "Jy is nie vir hierdie kursus ingeskryf nie",
  "You are not on this store's staff list": "Jy is nie op hierdie winkel se personeellys nie",
  "You are running reports very quickly. Wait a minute and try again.":
    "Jy trek verslae baie vinnig na mekaar. Wag 'n minuut en probeer weer.",
  "You asked for this leave already: it is waiting for your manager":
    "Jy het reeds vir hierdie verlof gevra: dit wag vir jou bestuurder",
  "You can change your own brand only": "Jy kan slegs jou eie handelsmerk verander",
  "You can view this report but not change it. Save a copy instead.":
    "Jy kan hierdie verslag sien, maar nie verander nie. Stoor eerder 'n kopie.",
  "You can't change pay at the table": "Jy kan nie betaling by die tafel verander nie",
  "You can't change quotes": "Jy kan nie kwotasies verander nie",
  "You can't change supplier prices": "Jy kan nie verskafferpryse verander nie",
  "You can't change supplier terms": "Jy kan nie verskaffervoorwaardes verander nie",
  "You can't change suppliers": "Jy kan nie verskaffers verander nie",
  "You can't change these settings": "Jy kan nie hierdie instellings verander nie",
  "You can't change this store's kitchen times": "Jy kan nie hierdie winkel se kombuistye verander nie",
  "You can't make quotes": "Jy kan nie kwotasies maak nie",
  "You can't record payments on accounts": "Jy kan nie betalings op rekeninge aanteken nie",
  "You can't record supplier payments": "Jy kan nie betalings aan verskaffers aanteken nie",
  "You can't reverse this entry": "Jy kan nie hierdie inskrywing terugskryf nie",
  "You can't set up kiosks or table codes": "Jy kan nie kioske of tafelkodes opstel nie",
  "You cannot delete yourself.": "Jy kan jouself nie skrap nie.",
  "You have already used this voucher": "Jy het hierdie koopbewys reeds gebruik",
  "You may not change the training library": "Jy mag nie die opleidingsbiblioteek verander nie",
  "You may not change this course": "Jy mag nie hierdie kursus verander nie",
  "You may not change this template": "Jy mag nie hierdie sjabloon verander nie",
  "You may not do self assessments": "Jy mag nie selfbeoordelings doen nie",
  "You may not make assessment templates": "Jy mag nie beoordelingsjablone maak nie",
  "You may not make training courses": "Jy mag nie opleidingskursusse maak nie",
  "You may not publish this course": "Jy mag nie hierdie kursus publiseer nie",
  "You may not publish this template": "Jy mag nie hierdie sjabloon publiseer nie",
  "Your AI model does not read photos.": "Jou AI-model lees nie foto's nie.",
  "Your AI model reads photos but not PDFs. Take photos or screenshots of the menu pages and upload those.":
    "Jou AI-model lees foto's, maar nie PDF's nie. Neem foto's of skermskote van die spyskaartbladsye en laai dié op.",
  "Your Google account's email address is not verified. Verify it at Google, or sign in with your email and password.":
    "Jou Google-rekening se e-posadres is nie geverifieer nie. Verifieer dit by Google, of meld aan met jou e-pos en wagwoord.",
  "Your address cannot start or end with a dash.":
    "Jou adres kan nie met 'n koppelteken begin of eindig nie.",
  "Your board media would pass the {x} allowance. Delete media you no longer use first.":
    "Jou bordmedia sal die kwota van {x} oorskry. Skrap eers media wat jy nie meer gebruik nie.",
  "Your browser took too long. Please try again.": "Jou blaaier het te lank geneem. Probeer asseblief weer.",
  "Your card is being charged for this order. Please wait a moment":
    "Jou kaart word vir hierdie bestelling gedebiteer. Wag asseblief 'n oomblik",
  "Your cart changed. Please review it again": "Jou mandjie het verander. Gaan dit asseblief weer na",
  "Your cart is empty": "Jou mandjie is leeg",
  "Your order is on its way. Wait a moment before ordering again.":
    "Jou bestelling is op pad. Wag 'n oomblik voor jy weer bestel.",
  "Your password cannot be your email address.": "Jou wagwoord kan nie jou e-posadres wees nie.",
  "Your request for this client is still waiting.": "Jou versoek vir hierdie kliënt wag nog.",
  "Your role cannot add events": "Jou rol kan nie geleenthede byvoeg nie",
  "Your role cannot change labour standards": "Jou rol kan nie arbeidstandaarde verander nie",
  "Your role cannot change rosters": "Jou rol kan nie roosters verander nie",
  "Your role cannot change suppliers": "Jou rol kan nie verskaffers verander nie",
  "Your role cannot change timesheets": "Jou rol kan nie tydstate verander nie",
  "Your role cannot decide leave": "Jou rol kan nie oor verlof besluit nie",
  "Your role cannot log leave": "Jou rol kan nie verlof aanteken nie",
  "Your training library would pass the {x} allowance. Delete files you no longer use first.":
    "Jou opleidingsbiblioteek sal die kwota van {x} oorskry. Skrap eers lêers wat jy nie meer gebruik nie.",
  "Your waiter has been called. They will be with you shortly.":
    "Jou kelner is geroep. Hy of sy sal binnekort by jou wees.",
  "Your wallet still holds {x}. Spend it or ask us to refund it before deleting your account":
    "Jou beursie bevat nog {x}. Bestee dit of vra ons om dit terug te betaal voordat jy jou rekening skrap",
  'a "from" value is bigger than its "to" value': '\'n "van"-waarde is groter as sy "tot"-waarde',
  "a percentage from 1 to 100": "'n persentasie van 1 tot 100",
  "a point must be worth 1–1000 cents": "'n punt moet 1–1000 sent werd wees",
  "a scene uses a picture or video that is not in the media library":
    "'n toneel gebruik 'n prent of video wat nie in die mediabiblioteek is nie",
  "a screen is already on {name}": "'n skerm is reeds op {name}",
  "a slide schedule must end on or after its start date":
    "'n skyfieskedule moet op of na sy begindatum eindig",
  "a staged rollout starts now: publish it without a date, or schedule it without staging":
    "'n gefaseerde uitrol begin nou: publiseer dit sonder 'n datum, of skeduleer dit sonder fases",
  "a voucher amount in rand": "'n koopbewysbedrag in rand",
  "account disabled": "rekening gedeaktiveer",
  "accounts must be a list": "rekeninge moet 'n lys wees",
  "accounts must be an object": "rekeninge moet 'n objek wees",
  "action must be unlock, lock or release": "aksie moet unlock, lock of release wees",
  "action: seen, resolved or open": "aksie: seen, resolved of open",
  "address is outside this store's delivery zones": "adres is buite hierdie winkel se afleweringsones",
  "agreement not found": "ooreenkoms nie gevind nie",
  "allow at least one discount reason": "laat minstens een rede vir afslag toe",
  "already published; files are immutable, use a new version":
    "reeds gepubliseer; lêers is onveranderlik, gebruik 'n nuwe weergawe",
  "already started: only its end can change": "reeds begin: slegs die einde kan verander",
  "amount in cents": "bedrag in sent",
  "amount must be a positive integer": "bedrag moet 'n positiewe heelgetal wees",
  "an order-ready screen has at most {PICKUP_MAX_STAGES} columns before Ready":
    "'n skerm vir gereed bestellings het hoogstens {PICKUP_MAX_STAGES} kolomme voor Gereed",
  "another chunk of this upload is still arriving": "'n ander deel van hierdie oplaai kom nog deur",
  "api.example sms {status} {x}: {x2}": "api.example sms {status} {x}: {x2}",
  "app release needs an artifact": "app-vrystelling het 'n artefak nodig",
  "approve, decline or cancel": "keur goed, keur af of kanselleer",
  "at most 2000 stores at once": "hoogstens 2000 winkels op een slag",
  "at most two years at a time": "hoogstens twee jaar op 'n slag",
  "auth: {denied}": "verifikasie: {denied}",
  "authenticator code required": "verifikasiekode word vereis",
  "auto_block must be true or false": "auto_block moet true of false wees",
  "bad JSON": "ongeldige JSON",
  "bad action": "ongeldige aksie",
  "bad base32": "ongeldige base32",
  "bad date {date}": "ongeldige datum {date}",
  "bad json": "ongeldige json",
  "bad position": "ongeldige posisie",
  "bad request": "ongeldige versoek",
  "bad screen id": "ongeldige skerm-ID",
  "bad signature": "ongeldige handtekening",
  "bad status": "ongeldige status",
  "bad store": "ongeldige winkel",
  "bad store id": "ongeldige winkel-ID",
  "bad template": "ongeldige sjabloon",
  "bad updates": "ongeldige opdaterings",
  "bad voucher payment": "ongeldige koopbewysbetaling",
  "bad webhook": "ongeldige webhook",
  "basis must be last_month or last_year": "basis moet last_month of last_year wees",
  "board release needs a brand and a board release":
    "bordvrystelling het 'n handelsmerk en 'n bordvrystelling nodig",
  "body must be JSON": "inhoud moet JSON wees",
  "body must be JSON { data: base64 }": "inhoud moet JSON { data: base64 } wees",
  'body must be a release: { version, pub_date, notes?, platforms: { "<target>-<arch>": { url, signature } } }':
    'inhoud moet \'n vrystelling wees: { version, pub_date, notes?, platforms: { "<target>-<arch>": { url, signature } } }',
  "body too large": "inhoud te groot",
  "bookings are not available on this server": "besprekings is nie op hierdie bediener beskikbaar nie",
  "brand has no menu": "handelsmerk het geen spyskaart nie",
  "brand id {brand} belongs to another organisation":
    "handelsmerk-ID {brand} behoort aan 'n ander organisasie",
  "brand managers release their own brand menu and boards only":
    "handelsmerkbestuurders stel slegs hul eie handelsmerk se spyskaart en borde vry",
  "brand name required": "handelsmerknaam word vereis",
  "bundle id must look like com.example.orders": "bondel-ID moet soos com.example.orders lyk",
  "campaign not found": "veldtog nie gevind nie",
  "catalog release needs a brand": "katalogusvrystelling het 'n handelsmerk nodig",
  "catalog version must be > {version}": "katalogusweergawe moet > {version} wees",
  "challenge belongs to another account": "uitdaging behoort aan 'n ander rekening",
  "challenge expired, try again": "uitdaging het verval, probeer weer",
  "channel must be web, app, kiosk or qr": "kanaal moet web, app, kiosk of qr wees",
  "choose WhatsApp, SMS or email": "kies WhatsApp, SMS of e-pos",
  "choose a brand": "kies 'n handelsmerk",
  "choose a channel": "kies 'n kanaal",
  "choose a different password": "kies 'n ander wagwoord",
  "choose a franchisee owner of your organisation": "kies 'n franchisenemer-eienaar van jou organisasie",
  "choose a picture or video from the media library for every media slide":
    "kies vir elke mediaskyfie 'n prent of video uit die mediabiblioteek",
  "choose one of the brand's wall designs": "kies een van die handelsmerk se muurontwerpe",
  "choose pictures or videos from the library first": "kies eers prente of video's uit die biblioteek",
  "choose the brand the voucher is for": "kies die handelsmerk waarvoor die koopbewys is",
  "choose where to publish": "kies waar om te publiseer",
  "chunks are at most {x}": "dele is hoogstens {x}",
  "ciphertext does not open with this key": "geënkripteerde teks maak nie met hierdie sleutel oop nie",
  "ciphertext too short": "geënkripteerde teks te kort",
  "client not found": "kliënt nie gevind nie",
  "code does not match": "kode stem nie ooreen nie",
  "collection time must be 5–120 minutes": "afhaaltyd moet 5–120 minute wees",
  "colour must look like #c8102e": "kleur moet soos #c8102e lyk",
  "confirm with your authenticator code, a recovery code or a passkey":
    "bevestig met jou verifikasiekode, 'n herstelkode of 'n wagwoordsleutel",
  "could not make a unique code": "kon nie 'n unieke kode maak nie",
  "counter phone must be off, optional or required": "toonbankfoon moet af, opsioneel of verplig wees",
  "current password is wrong": "huidige wagwoord is verkeerd",
  "customer data for {org} was sealed with another data master key ({master_id}); restore the right KORVU_DATA_MASTER_KEY / data-master-key.json":
    "kliëntdata vir {org} is met 'n ander data-meestersleutel verseël ({master_id}); herstel die regte KORVU_DATA_MASTER_KEY / data-master-key.json",
  "customer details are already shown for your role": "kliëntbesonderhede word reeds vir jou rol gewys",
  "customer not found": "kliënt nie gevind nie",
  "database {id} ({x}) is closed": "databasis {id} ({x}) is gesluit",
  "database {schema} was closed and is still being used":
    "databasis {schema} is gesluit en word steeds gebruik",
  "date and counts required": "datum en tellings word vereis",
  "dates are YYYY-MM-DD": "datums is JJJJ-MM-DD",
  "dates are YYYY-MM-DD and times HH:MM": "datums is JJJJ-MM-DD en tye HH:MM",
  "dates look like 2026-10-14": "datums lyk soos 2026-10-14",
  'day "{day}": YYYY-MM-DD expected': 'dag "{day}": JJJJ-MM-DD word verwag',
  "dayparts must be an object": "dagdele moet 'n objek wees",
  "days: a list of day rows expected": "dae: 'n lys dagrye word verwag",
  "days: each day once": "dae: elke dag een keer",
  "deactivate or move its {x} store(s) first": "deaktiveer of skuif eers sy {x} winkel(s)",
  "delivery needs customer address, lat and lng": "aflewering het die kliënt se adres, lat en lng nodig",
  "deltaSum: sales come from usage()": "deltaSum: sales come from usage()",
  "discount amount threshold must be R0–R10 000": "drempel vir afslagbedrag moet R0–R10 000 wees",
  "discount is more than the order total": "afslag is meer as die bestelling se totaal",
  "discount must be a whole number of cents": "discount moet 'n heelgetal sente wees",
  "discount threshold must be 0–100%": "afslagdrempel moet 0–100% wees",
  "discounts must be positive and at most the order total":
    "afslag moet positief en hoogstens die bestelling se totaal wees",
  "display_id must be text of up to 40 characters": "display_id moet teks van hoogstens 40 karakters wees",
  "document not found": "dokument nie gevind nie",
  "document too large": "dokument te groot",
  "document too large (500 KB of text max)": "dokument te groot (hoogstens 500 KB teks)",
  "draft is {status}": "konsep is {status}",
  "draft not found": "konsep nie gevind nie",
  "driver_pin: 4 to 6 digits": "driver_pin: 4 tot 6 syfers",
  "email already in use": "e-posadres reeds in gebruik",
  "email is not configured on this server": "e-pos is nie op hierdie bediener opgestel nie",
  "email not configured": "e-pos nie opgestel nie",
  "embedder returned {x} vectors for {x2} passages":
    "inbedder het {x} vektore vir {x2} teksgedeeltes teruggestuur",
  "enter at least 6 digits of the phone number": "voer minstens 6 syfers van die telefoonnommer in",
  "event must be view, cta_click or form_start": "gebeurtenis moet view, cta_click of form_start wees",
  "expected offset {received}": "beginposisie {received} is verwag",
  "fields are short strings": "velde is kort stringe",
  "file must name a .zip uploaded to /updates/files/":
    "file moet 'n .zip noem wat na /updates/files/ opgelaai is",
  "file must name an .apk uploaded to /updates/files/":
    "lêer moet 'n .apk noem wat na /updates/files/ opgelaai is",
  "floor plan must be an object": "vloerplan moet 'n objek wees",
  "franchisor admins only": "slegs franchisegewer-admins",
  "from must be on or before to": "van moet op of voor tot wees",
  "from/to must be YYYY-MM-DD": "van/tot moet JJJJ-MM-DD wees",
  "from/to must be YYYY-MM-DD, from first": "van/tot moet JJJJ-MM-DD wees, met van eerste",
  "give a reason — the store sees it on its tills": "gee 'n rede — die winkel sien dit op sy kassas",
  "give a start date and time with the end": "gee 'n begindatum en -tyd saam met die einde",
  "give the campaign a name": "gee die veldtog 'n naam",
  'give the reason (e.g. "customer asked by email on 3 Oct")':
    'gee die rede (bv. "kliënt het op 3 Okt per e-pos gevra")',
  'give the reason (e.g. "sale agreement signed 1 Oct")':
    'gee die rede (bv. "koopooreenkoms op 1 Okt onderteken")',
  "give the segment a name": "gee die segment 'n naam",
  "graph 503": "graph 503",
  "graph {status}: {msg}": "graph {status}: {msg}",
  "halt or roll back a running release before closing it":
    "stop 'n lopende vrystelling of rol dit terug voordat jy dit afsluit",
  "holidays: a list": "vakansies: 'n lys",
  "icon {size} must be a PNG image": "ikoon {size} moet 'n PNG-prent wees",
  "id (your order id) is required: up to 64 letters, digits, dots, dashes, colons or underscores":
    "id (jou bestelling-ID) word vereis: hoogstens 64 letters, syfers, punte, koppeltekens, dubbelpunte of onderstrepe",
  "id is required": "id word vereis",
  "identity does not belong to this store": "identiteit behoort nie aan hierdie winkel nie",
  "image not found": "prent nie gevind nie",
  "invalid API token": "ongeldige API-token",
  "invalid JSON": "ongeldige JSON",
  "items: at least one item is required": "items: minstens een item word vereis",
  "items: at most 100 items": "items: hoogstens 100 items",
  "items[{i}] must be an object": "items[{i}] moet 'n objek wees",
  "items[{i}].options must be a list": "items[{i}].options moet 'n lys wees",
  "items[{i}].options[{j}] needs a group, an id and a quantity from 1 to 20":
    "items[{i}].options[{j}] het 'n groep, 'n id en 'n hoeveelheid van 1 tot 20 nodig",
  "items[{i}].quantity must be a whole number from 1 to 99":
    "items[{i}].quantity moet 'n heelgetal van 1 tot 99 wees",
  "items[{i}].unit_price must be a whole number of cents":
    "items[{i}].unit_price moet 'n heelgetal sente wees",
  'items[{i}]: {name} needs a size (group "size")': 'items[{i}]: {name} het \'n grootte nodig (groep "size")',
  "items[{i}]: {x}": "items[{i}]: {x}",
  "items[{n}]: modifier {x} is not on this store's Mr D menu":
    "items[{n}]: wysiger {x} is nie op hierdie winkel se Mr D-spyskaart nie",
  "items[{n}]: no item code": "items[{n}]: geen itemkode nie",
  "items[{n}]: option {x} is not on this store's Uber Eats menu":
    "items[{n}]: opsie {x} is nie op hierdie winkel se Uber Eats-spyskaart nie",
  "keep between 0% and 50% back as the control group": "hou tussen 0% en 50% as die kontrolegroep terug",
  "keep notes under 1000 characters": "hou notas korter as 1000 karakters",
  "key: the TheSportsDB key, or null to remove it":
    "key: die TheSportsDB-sleutel, of null om dit te verwyder",
  "lat and lng required": "lat en lng word vereis",
  "layout belongs to another brand": "uitleg behoort aan 'n ander handelsmerk",
  "lines required": "reëls word vereis",
  "location out of range": "ligging buite bereik",
  "logo is too large (keep it under about 200 KB)": "logo is te groot (hou dit onder omtrent 200 KB)",
  "logo must be an https URL or an uploaded image": "logo moet 'n https-URL of 'n opgelaaide prent wees",
  "malformed webhook": "misvormde webhook",
  "manifest is for {app}": "manifes is vir {app}",
  "measure results over 1 to 90 days": "meet resultate oor 1 tot 90 dae",
  "method not allowed": "metode nie toegelaat nie",
  "metric {id}: unsupported aggregate with a filter":
    "maatstaf {id}: samevoeging met 'n filter word nie ondersteun nie",
  "minimum order for {name} is {x}": "minimum bestelling vir {name} is {x}",
  "minimum redemption must be 0–100 000 points": "minimum inlossing moet 0–100 000 punte wees",
  "missing or malformed API token": "API-token ontbreek of is misvorm",
  "mock {s}": "mock {s}",
  "mode must be stop or lock": "modus moet stop of lock wees",
  "month must be YYYY-MM": "maand moet JJJJ-MM wees",
  "more bytes than the size given at the start": "meer grepe as die grootte wat aan die begin opgegee is",
  "name required": "naam word vereis",
  "native and v must be versions like 1.0.7 or 1.0.7.2":
    "native en v moet weergawes soos 1.0.7 of 1.0.7.2 wees",
  "never opened on this worker": "nooit op hierdie werker oopgemaak nie",
  "new password must be at least 12 characters": "nuwe wagwoord moet minstens 12 karakters wees",
  "no Anthropic API key is set (Platform → Settings)":
    "geen Anthropic-API-sleutel is gestel nie (Platform → Instellings)",
  "no Google account is linked": "geen Google-rekening is gekoppel nie",
  "no Google account known for {name}": "geen Google-rekening bekend vir {name} nie",
  "no WhatsApp number for {brandId}": "geen WhatsApp-nommer vir {brandId} nie",
  "no WhatsApp settings for phone number ID {phoneNumberId}":
    "geen WhatsApp-instellings vir telefoonnommer-ID {phoneNumberId} nie",
  "no brand on this account": "geen handelsmerk op hierdie rekening nie",
  "no data master key: set KORVU_DATA_MASTER_KEY or restore {file}":
    "geen data-meestersleutel nie: stel KORVU_DATA_MASTER_KEY of herstel {file}",
  "no link for {ref}": "geen skakel vir {ref} nie",
  "no menu published for this store": "geen spyskaart vir hierdie winkel gepubliseer nie",
  "no menu published yet": "nog geen spyskaart gepubliseer nie",
  "no one in this segment has said yes to {x} specials":
    "niemand in hierdie segment het ja gesê vir spesiale aanbiedings per {x} nie",
  "no passkeys for {rpId} on this account: use your authenticator app or an emailed code":
    "geen wagwoordsleutels vir {rpId} op hierdie rekening nie: gebruik jou verifikasie-app of 'n kode per e-pos",
  "no passkeys for {rpId} on this account: use your authenticator code":
    "geen wagwoordsleutels vir {rpId} op hierdie rekening nie: gebruik jou verifikasiekode",
  "no passkeys on this account": "geen wagwoordsleutels op hierdie rekening nie",
  "no release": "geen vrystelling nie",
  "no release published for this app": "geen vrystelling vir hierdie app gepubliseer nie",
  "no release {x}": "geen vrystelling {x} nie",
  "no sms provider": "geen SMS-verskaffer nie",
  "no stores in that target": "geen winkels in daardie teiken nie",
  "no stores match": "geen winkels pas nie",
  "no stores on this account": "geen winkels op hierdie rekening nie",
  "no stores to release to": "geen winkels om aan vry te stel nie",
  "no such lead": "daar is nie so 'n voornemende kliënt nie",
  "no targets given": "geen teikens gegee nie",
  "no till web update {x} is published": "geen kassa-webopdatering {x} is gepubliseer nie",
  "no user with email {email}": "geen gebruiker met e-posadres {email} nie",
  "not JSON": "nie JSON nie",
  "not a PNG, JPEG or WebP file": "nie 'n PNG-, JPEG- of WebP-lêer nie",
  "not a Stripe event": "nie 'n Stripe-gebeurtenis nie",
  "not a service account key": "nie 'n diensrekeningsleutel nie",
  "not allowed": "nie toegelaat nie",
  "not allowed to change this brand": "nie toegelaat om hierdie handelsmerk te verander nie",
  "not allowed to change this store": "nie toegelaat om hierdie winkel te verander nie",
  "not allowed to create a {role}": "nie toegelaat om 'n {role} te skep nie",
  "not allowed to decide this": "nie toegelaat om hieroor te besluit nie",
  "not allowed to make this user a {role}": "nie toegelaat om hierdie gebruiker 'n {role} te maak nie",
  "not allowed: releases": "nie toegelaat nie: vrystellings",
  "not allowed: till app releases": "nie toegelaat nie: vrystellings van die kassa-app",
  "not allowed: {action}": "nie toegelaat nie: {action}",
  "not available in a support session": "nie in 'n ondersteuningsessie beskikbaar nie",
  "not found": "nie gevind nie",
  "not from korvu.example": "nie van korvu.example af nie",
  "not live": "nie regstreeks nie",
  "not published yet": "nog nie gepubliseer nie",
  "not your access": "nie jou toegang nie",
  "not your brand": "nie jou handelsmerk nie",
  "off-site backup is not available on this server":
    "eksterne rugsteun is nie op hierdie bediener beskikbaar nie",
  "ollama embed {status}": "ollama embed {status}",
  "ollama {status}": "ollama {status}",
  "one Postgres URL per process": "een Postgres-URL per proses",
  "only a franchisor admin can change the organisation":
    "slegs 'n franchisegewer-admin kan die organisasie verander",
  "only a franchisor admin or the store owner can connect tills":
    "slegs 'n franchisegewer-admin of die winkeleienaar kan kassas koppel",
  "only franchisor admins can re-index a document":
    "slegs franchisegewer-admins kan 'n dokument herindekseer",
  "only its owner changes this campaign": "slegs die eienaar daarvan verander hierdie veldtog",
  "only its owner changes this segment": "slegs die eienaar daarvan verander hierdie segment",
  "only its owner deletes this segment": "slegs die eienaar daarvan skrap hierdie segment",
  "only the brand changes its board schedules": "slegs die handelsmerk verander sy bordskedules",
  "only the brand designs board templates": "slegs die handelsmerk ontwerp bordsjablone",
  "only the brand designs its menu boards": "slegs die handelsmerk ontwerp sy spyskaartborde",
  "only the brand manages its board media": "slegs die handelsmerk bestuur sy bordmedia",
  "only the brand publishes its menu boards": "slegs die handelsmerk publiseer sy spyskaartborde",
  "only the brand runs staged rollouts": "slegs die handelsmerk rol in fases uit",
  "only the brand schedules promos": "slegs die handelsmerk skeduleer promosies",
  "only the brand sets this for all its stores": "slegs die handelsmerk stel dit vir al sy winkels",
  "only the brand uploads its board media": "slegs die handelsmerk laai sy bordmedia op",
  "only the franchisor or the brand manager can change brand settings":
    "slegs die franchisegewer of die handelsmerkbestuurder kan handelsmerkinstellings verander",
  "only the franchisor's admins delete a customer": "slegs die franchisegewer se admins skrap 'n kliënt",
  "only the franchisor's admins export a customer's data":
    "slegs die franchisegewer se admins voer 'n kliënt se data uit",
  "only the franchisor's admins set customer data retention":
    "slegs die franchisegewer se admins bepaal hoe lank kliëntdata gehou word",
  "only the franchisor's admins transfer stores": "slegs die franchisegewer se admins dra winkels oor",
  "only the organisation admin manages shared media": "slegs die organisasie-admin bestuur gedeelde media",
  "only the organisation admin uploads shared media": "slegs die organisasie-admin laai gedeelde media op",
  "only the owner level can delete this document": "slegs die eienaarsvlak kan hierdie dokument skrap",
  "only your organisation's admins manage Korvu support access":
    "slegs jou organisasie se admins bestuur Korvu-ondersteuningstoegang",
  "only your organisation's admins see this": "slegs jou organisasie se admins sien dit",
  "order details missing (real adapter must fetch resource_href)":
    "bestellingbesonderhede ontbreek (real adapter must fetch resource_href)",
  "order has no items": "bestelling het geen items nie",
  "order not found": "bestelling nie gevind nie",
  "order submission is not available on this cloud":
    "die indien van bestellings is nie op hierdie wolk beskikbaar nie",
  "org not found": "organisasie nie gevind nie",
  "org required": "org word vereis",
  "orgWhatsApp: no Graph port": "orgWhatsApp: no Graph port",
  "otp_code: 6 digits": "otp_code: 6 syfers",
  "owner_password: at least 16 characters": "owner_password: minstens 16 karakters",
  "part, parts and sha256 are required": "deel, dele en sha256 word vereis",
  "passkey belongs to another account": "wagwoordsleutel behoort aan 'n ander rekening",
  "passkey not accepted": "wagwoordsleutel nie aanvaar nie",
  "passkey not accepted: {x}": "wagwoordsleutel nie aanvaar nie: {x}",
  "password is wrong": "wagwoord is verkeerd",
  "password must be at least 10 characters": "wagwoord moet minstens 10 karakters wees",
  "paste reviews or choose a CSV file": "plak resensies of kies 'n CSV-lêer",
  "pct must be between -90 and 500": "pct moet tussen -90 en 500 wees",
  "percent must be 1-100": "persent moet 1-100 wees",
  "pick a brand": "kies 'n handelsmerk",
  "pick a region": "kies 'n streek",
  "pick at most 400 days": "kies hoogstens 400 dae",
  "pick at most {MAX_DAYS} days": "kies hoogstens {MAX_DAYS} dae",
  "pickup_at must be an ISO 8601 date and time, e.g. 2026-10-26T18:30:00+02:00":
    "pickup_at moet 'n ISO 8601-datum en -tyd wees, bv. 2026-10-26T18:30:00+02:00",
  "platform must be ubereats or mrd": "platform moet ubereats of mrd wees",
  "platforms must be ubereats and/or mrd": "platforms moet ubereats en/of mrd wees",
  "points expiry must be 30–3650 days, or never": "punte moet na 30–3650 dae verval, of nooit",
  "points per rand must be 0–10": "punte per rand moet 0–10 wees",
  "prepare() takes exactly one statement": "prepare() takes exactly one statement",
  "price override threshold must be 0–100%": "drempel vir prysaanpassing moet 0–100% wees",
  "privacy policy": "privaatheidsbeleid",
  "products must be an object": "produkte moet 'n objek wees",
  "project_id, client_email or private_key missing": "project_id, client_email of private_key ontbreek",
  "promo must end after it starts": "promosie moet eindig nadat dit begin het",
  "pub must be an Ed25519 public key (base64url)": "pub moet 'n openbare Ed25519-sleutel wees (base64url)",
  "publish board releases from Menu boards (staged)":
    "publiseer bordvrystellings vanaf Spyskaartborde (gefaseer)",
  "publish your own store's scenes one store at a time":
    "publiseer jou eie winkel se tonele een winkel op 'n slag",
  "publish_menu is true or false.": "publish_menu is true of false.",
  "q required": "q word vereis",
  "rate limit exceeded": "tempolimiet oorskry",
  "rate_per_min must be a whole number from 1 to {MAX_RATE_PER_MIN}":
    "rate_per_min moet 'n heelgetal van 1 tot {MAX_RATE_PER_MIN} wees",
  "redemption_id required": "redemption_id word vereis",
  "ref: 1 to 80 letters, digits or . _ : -": "ref: 1 tot 80 letters, syfers of . _ : -",
  "refusing to write outside {dir}: {rel}": "weier om buite {dir} te skryf: {rel}",
  "region name required": "streeknaam word vereis",
  "region {id} is locked by the brand": "area {id} is deur die handelsmerk gesluit",
  "release is {state}": "vrystelling is {state}",
  "release not found": "vrystelling nie gevind nie",
  "release the Android and iPhone web update on its own, not with desktop builds":
    "stel die Android- en iPhone-webopdatering op sy eie vry, nie saam met rekenaarweergawes nie",
  "release {name} is still running": "vrystelling {name} loop nog",
  "replayed request": "herhaalde versoek",
  "review_phone: not a phone number": "review_phone: nie 'n telefoonnommer nie",
  "reward SMS is off, no_app or always": "beloning-SMS is off, no_app of always",
  "rollout_pct must be 0 to 100": "rollout_pct moet 0 tot 100 wees",
  "s are": "s is",
  "scope {scope} required": "omvang {scope} word vereis",
  "scopes required": "omvange word vereis",
  "search by meaning is not set up on this server":
    "soek volgens betekenis is nie op hierdie bediener opgestel nie",
  "segment not found": "segment nie gevind nie",
  "service must be delivery or collection": "diens moet aflewering of afhaal wees",
  "services must be an object": "dienste moet 'n objek wees",
  "session required": "sessie word vereis",
  "set between 6 and 120 months after the last visit, or keep customer details":
    "stel tussen 6 en 120 maande na die laaste besoek, of behou kliëntbesonderhede",
  "set the points per R1 paid before switching rewards on at the tills":
    "stel die punte per R1 betaal voordat jy belonings by die kassas aanskakel",
  "sha256 does not match the uploaded file": "sha256 stem nie met die opgelaaide lêer ooreen nie",
  "sha256 mismatch; upload again": "sha256 stem nie ooreen nie; laai weer op",
  "sha256 must be 64 hex characters": "sha256 moet 64 heksadesimale karakters wees",
  "sha256 or size does not match the uploaded file":
    "sha256 of grootte stem nie met die opgelaaide lêer ooreen nie",
  "sign in required": "aanmelding word vereis",
  "sign-in expired, enter your password again": "aanmelding het verval, voer jou wagwoord weer in",
  "signature does not match a key in this build":
    "handtekening pas nie by 'n sleutel in hierdie bouweergawe nie",
  "size required": "grootte word vereis",
  "sms {status}": "sms {status}",
  "snapshot of {x} failed (exit {c})": "momentopname van {x} het misluk (afsluitkode {c})",
  "someone else must approve your own request": "iemand anders moet jou eie versoek goedkeur",
  "source: lower-case letters, digits and dashes": "bron: kleinletters, syfers en koppeltekens",
  "staff_pin: 4 or 6 digits": "staff_pin: 4 of 6 syfers",
  "staged rollouts are not available on this server":
    "gefaseerde uitrol is nie op hierdie bediener beskikbaar nie",
  "standards: a list of roles": "standaarde: 'n lys rolle",
  "stations must be an object": "stasies moet 'n objek wees",
  "stock usage: period too long": "voorraadverbruik: tydperk te lank",
  "store belongs to another brand": "winkel behoort aan 'n ander handelsmerk",
  "store code {code} is already used": "winkelkode {code} is reeds in gebruik",
  "store id {sid} already belongs to another organisation":
    "winkel-ID {sid} behoort reeds aan 'n ander organisasie",
  "store id {store} belongs to another organisation": "winkel-ID {store} behoort aan 'n ander organisasie",
  "store is closed": "winkel is toe",
  "store managers can set open, busy or paused": "winkelbestuurders kan oop, besig of gepouseer stel",
  "store name required": "winkelnaam word vereis",
  "store not found": "winkel nie gevind nie",
  "store, from and to (ms, at most 92 days)": "winkel, van en tot (ms, hoogstens 92 dae)",
  "support email is not valid": "ondersteuning se e-posadres is nie geldig nie",
  "support sessions cannot change this user's settings":
    "ondersteuningsessies kan nie hierdie gebruiker se instellings verander nie",
  "switch_over: YYYY-MM-DD or null": "switch_over: JJJJ-MM-DD of null",
  "that email address does not look right": "daardie e-posadres lyk nie reg nie",
  "that email already has an HQ sign-in: choose the existing franchisee instead":
    "daardie e-posadres het reeds 'n HQ-aanmelding: kies eerder die bestaande franchisenemer",
  "that franchisee already owns this store": "daardie franchisenemer besit reeds hierdie winkel",
  "that window is already over": "daardie tydvenster is reeds verby",
  "the brand does not let stores make their own wall scenes":
    "die handelsmerk laat nie winkels toe om hul eie muurtonele te maak nie",
  "the end must be after the start": "die einde moet na die begin wees",
  "the hand-over time cannot be in the past": "die oorhandigingstyd kan nie in die verlede wees nie",
  "the new owner's email address is needed": "die nuwe eienaar se e-posadres is nodig",
  "the platform console is for Korvu staff": "die platformkonsole is vir Korvu-personeel",
  "the reward voucher must be valid for 7 to 1095 days":
    "die beloningskoopbewys moet 7 tot 1095 dae geldig wees",
  "the reward voucher must be worth R1 to R10 000": "die beloningskoopbewys moet R1 tot R10 000 werd wees",
  "the reward voucher needs a number of points from 1 to 1 000 000":
    "die beloningskoopbewys het 'n aantal punte van 1 tot 1 000 000 nodig",
  "the start date is after the end date": "die begindatum is na die einddatum",
  "the till said no": "die kassa het geweier",
  "the till was offline": "die kassa was vanlyn",
  "these {x}": "hierdie {x}",
  "this brand has no store to preview with": "hierdie handelsmerk het geen winkel vir 'n voorskou nie",
  "this build has no OTA public key — run tools/publish-ota keygen, then make a store release":
    "hierdie bouweergawe het geen openbare OTA-sleutel nie — voer tools/publish-ota keygen uit en maak dan 'n app-winkelvrystelling",
  "this cloud database cannot delete stores": "hierdie wolkdatabasis kan nie winkels skrap nie",
  "this code is wrong or has expired: create a new one in HQ":
    "hierdie kode is verkeerd of het verval: skep 'n nuwe een in HQ",
  "this code is wrong or has expired: on the store's till, choose Link this store to head office again":
    "hierdie kode is verkeerd of het verval: kies weer Koppel hierdie winkel aan hoofkantoor op die winkel se kassa",
  "this passkey is already registered": "hierdie wagwoordsleutel is reeds geregistreer",
  "this passkey was made for {x}: sign in with your password here, then add a passkey for this address in My account":
    "hierdie wagwoordsleutel is vir {x} gemaak: meld hier met jou wagwoord aan, en voeg dan in My rekening 'n wagwoordsleutel vir hierdie adres by",
  "this request was not signed by the store": "hierdie versoek is nie deur die winkel onderteken nie",
  "this schedule is {state}": "hierdie skedule is {state}",
  "this store already has a transfer waiting": "hierdie winkel het reeds 'n oordrag wat wag",
  "this store is already linked to head office": "hierdie winkel is reeds aan hoofkantoor gekoppel",
  "this till's date and time are wrong: correct them and try again":
    "hierdie kassa se datum en tyd is verkeerd: stel dit reg en probeer weer",
  "till_code: 8 letters or digits": "till_code: 8 letters of syfers",
  "title and body required": "titel en inhoud word vereis",
  "title and data (base64 PDF) required": "titel en data (base64-PDF) word vereis",
  "too large": "te groot",
  "too many": "te veel",
  "too many attempts from this network, try again later":
    "te veel pogings van hierdie netwerk af, probeer later weer",
  "too many attempts, try again in 15 minutes": "te veel pogings, probeer weer oor 15 minute",
  "too many attempts: wait 15 minutes": "te veel pogings: wag 15 minute",
  "too many discounts": "te veel afslag-inskrywings",
  "too many lines": "te veel reëls",
  "too many vouchers": "te veel koopbewyse",
  "too many wrong codes: wait 15 minutes": "te veel verkeerde kodes: wag 15 minute",
  "transfer not found": "oordrag nie gevind nie",
  "turn on two-factor first": "skakel eers tweefaktorverifikasie aan",
  "two screens are in the same place": "twee skerms is op dieselfde plek",
  "two-factor is already on": "tweefaktorverifikasie is reeds aan",
  "two-factor is not on": "tweefaktorverifikasie is nie aan nie",
  "unexpected icon size {size}": "onverwagte ikoongrootte {size}",
  "unknown address {host}": "onbekende adres {host}",
  "unknown approval": "onbekende goedkeuring",
  "unknown brand": "onbekende handelsmerk",
  "unknown brand {brand}": "onbekende handelsmerk {brand}",
  "unknown channel {channel}": "onbekende kanaal {channel}",
  "unknown channel {x}": "onbekende kanaal {x}",
  "unknown checkout": "onbekende betaalsessie",
  "unknown ciphertext version": "onbekende weergawe van geënkripteerde teks",
  "unknown client": "onbekende kliënt",
  "unknown consent wording {version}": "onbekende toestemmingsbewoording {version}",
  "unknown customer": "onbekende kliënt",
  "unknown design": "onbekende ontwerp",
  "unknown download": "onbekende aflaai",
  "unknown download {k}": "onbekende aflaai {k}",
  "unknown driver": "onbekende bestuurder",
  "unknown error": "onbekende fout",
  "unknown field: {x}": "onbekende veld: {x}",
  "unknown instance": "onbekende instansie",
  "unknown organisation": "onbekende organisasie",
  "unknown organisation {orgId}": "onbekende organisasie {orgId}",
  "unknown passkey": "onbekende wagwoordsleutel",
  "unknown payment": "onbekende betaling",
  "unknown region": "onbekende streek",
  "unknown region {id}": "onbekende streek {id}",
  "unknown release {id}": "onbekende vrystelling {id}",
  "unknown request": "onbekende versoek",
  "unknown reseller": "onbekende herverkoper",
  "unknown run": "onbekende lopie",
  "unknown schedule": "onbekende skedule",
  "unknown scope {s}": "onbekende omvang {s}",
  "unknown screen": "onbekende skerm",
  "unknown section {section}": "onbekende afdeling {section}",
  "unknown session": "onbekende sessie",
  "unknown shift": "onbekende skof",
  "unknown store": "onbekende winkel",
  "unknown store design": "onbekende winkelontwerp",
  "unknown store {id}": "onbekende winkel {id}",
  "unknown store {store}": "onbekende winkel {store}",
  "unknown store {x}": "onbekende winkel {x}",
  "unknown support request": "onbekende ondersteuningsversoek",
  "unknown template": "onbekende sjabloon",
  "unknown time zone {tz}": "onbekende tydsone {tz}",
  "unknown user": "onbekende gebruiker",
  "unknown wall": "onbekende muur",
  "unknown {kind} {id}": "onbekende {kind} {id}",
  "unknown {source} store {storeExt}": "onbekende {source}-winkel {storeExt}",
  "up to 5 ordering domains": "hoogstens 5 besteldomeine",
  "upload incomplete: {received} of {size} bytes": "oplaai onvolledig: {received} van {size} grepe",
  "upload {file} to /updates/files/ first": "laai eers {file} na /updates/files/ op",
  "use My account to change your own sign-in methods":
    "gebruik My rekening om jou eie aanmeldmetodes te verander",
  "use your authenticator app or passkey": "gebruik jou verifikasie-app of wagwoordsleutel",
  "valid email required": "geldige e-posadres word vereis",
  "verify token mismatch": "verifikasietoken stem nie ooreen nie",
  "version and items are required": "weergawe en items word vereis",
  "version must look like 1.2.3": "weergawe moet soos 1.2.3 lyk",
  "version {version} is not newer than the published {top}":
    "weergawe {version} is nie nuwer as die gepubliseerde {top} nie",
  "versionCode must be a positive integer": "versionCode moet 'n positiewe heelgetal wees",
  "versionCode {versionCode} is older than the published {versionCode2}":
    "versionCode {versionCode} is ouer as die gepubliseerde {versionCode2}",
  "versionName is required": "versionName word vereis",
  "voucher not found": "koopbewys nie gevind nie",
  "vouchers and discounts are more than the order total":
    "koopbewyse en afslag is meer as die bestelling se totaal",
  "vouchers need online ordering": "koopbewyse het aanlyn bestellings nodig",
  "week: the Monday (YYYY-MM-DD)": "week: die Maandag (JJJJ-MM-DD)",
  "worker stopped": "werker het gestop",
  "write a note first": "skryf eers 'n nota",
  "write the offer (what the message says)": "skryf die aanbod (wat die boodskap sê)",
  "wrong authenticator or recovery code": "verkeerde verifikasie- of herstelkode",
  "wrong code: use the one in the newest email": "verkeerde kode: gebruik die een in die nuutste e-pos",
  "wrong email or password": "verkeerde e-posadres of wagwoord",
  "year 2000 to 2100": "jaar 2000 tot 2100",
  "you can't change this store's boards": "jy kan nie hierdie winkel se borde verander nie",
  "you can't change {name}'s boards": "jy kan nie {name} se borde verander nie",
  "you cannot change your own role or scope": "jy kan nie jou eie rol of omvang verander nie",
  "your access does not include customer details": "jou toegang sluit nie kliëntbesonderhede in nie",
  "your access does not include customer marketing": "jou toegang sluit nie kliëntbemarking in nie",
  "your access does not include importing reviews": "jou toegang sluit nie die invoer van resensies in nie",
  "your role can read the SOP library but not add to it":
    "jou rol kan die SOP-biblioteek lees, maar niks daarby voeg nie",
  "your role cannot search by customer phone": "jou rol kan nie volgens 'n kliënt se telefoonnommer soek nie",
  "zone {name}: a peak zone needs a window": "sone {name}: 'n spitstydsone het 'n tydvenster nodig",
  "zone {name}: fee and minimum order are whole cents":
    "sone {name}: fooi en minimum bestelling is in heel sente",
  "zone {x}: polygon needs 3+ [lng, lat] points": "sone {x}: veelhoek het 3+ [lng, lat]-punte nodig",
  "{badMail} is not an email address": "{badMail} is nie 'n e-posadres nie",
  "{bad} is not an email address": "{bad} is nie 'n e-posadres nie",
  "{bm} is not over yet": "{bm} is nog nie verby nie",
  "{b} is not a brand of this organisation.": "{b} is nie 'n handelsmerk van hierdie organisasie nie.",
  "{clash} is already used by another brand": "{clash} word reeds deur 'n ander handelsmerk gebruik",
  "{code}: give daypart times": "{code}: gee die dagdeel se tye",
  "{code}: up to 40 characters, no commas or quotes":
    "{code}: hoogstens 40 karakters, geen kommas of aanhalingstekens nie",
  "{c} is charged in whole units: {x} has cents": "{c} word in heel eenhede gehef: {x} het sente",
  "{device} has no device key yet: it gets one the next time it connects to head office with an up-to-date Korvu Till app. Until then its device menu opens with a manager's PIN.":
    "{device} het nog geen toestelsleutel nie: dit kry een wanneer dit weer met 'n opgedateerde Korvu Till-app aan hoofkantoor koppel. Tot dan maak sy toestelkieslys met 'n bestuurder se PIN oop.",
  "{device} is blocked. Unblock it first.": "{device} is geblokkeer. Deblokkeer dit eers.",
  "{d} is not a valid domain": "{d} is nie 'n geldige domein nie",
  "{email} is linked to a different Google account. Sign in with your email and password, or with that Google account.":
    "{email} is aan 'n ander Google-rekening gekoppel. Meld aan met jou e-pos en wagwoord, of met daardie Google-rekening.",
  "{file} shrank while uploading": "{file} het tydens die oplaai gekrimp",
  "{host} is waiting for DNS: check it first": "{host} wag vir DNS: gaan dit eers na",
  "{host} points somewhere else ({found}). Point it at {target} with a CNAME record.":
    "{host} wys na 'n ander plek ({found}). Laat dit met 'n CNAME-rekord na {target} wys.",
  "{id}: seats must be 1 to 30": "{id}: sitplekke moet 1 tot 30 wees",
  "{id}: unknown shape": "{id}: onbekende vorm",
  "{keyEnv} is not set": "{keyEnv} is nie gestel nie",
  "{k} colour must look like #c8102e": "{k}-kleur moet soos #c8102e lyk",
  "{k} must be a PNG image": "{k} moet 'n PNG-prent wees",
  "{k} must be between {x} and 3650 days{x2}": "{k} moet tussen {x} en 3650 dae wees{x2}",
  "{k} must be on or off": "{k} moet aan of af wees",
  "{k}: an account code is up to 30 characters, no commas or quotes":
    "{k}: 'n rekeningkode is hoogstens 30 karakters, geen kommas of aanhalingstekens nie",
  "{k}: file must name a file in /updates/files/": "{k}: lêer moet 'n lêer in /updates/files/ noem",
  "{k}: up to 30 characters, no commas or quotes":
    "{k}: hoogstens 30 karakters, geen kommas of aanhalingstekens nie",
  "{k}: upload {file} to /updates/files/ first": "{k}: laai eers {file} na /updates/files/ op",
  "{label} is switched off for {name}.": "{label} is vir {name} afgeskakel.",
  "{label} is switched off. A franchisor admin switches it on in Organisation → Loss and margin tools.":
    "{label} is afgeskakel. 'n Franchisegewer-admin skakel dit aan in Organisasie → Verlies- en marge-gereedskap.",
  "{label} target must be between R1 and R10 000 000": "{label}-teiken moet tussen R1 en R10 000 000 wees",
  '{label}: "{label2}" must be from {min} to {max}': '{label}: "{label2}" moet van {min} tot {max} wees',
  "{label}: an amount from R0 to R1 000 000": "{label}: 'n bedrag van R0 tot R1 000 000",
  "{label}: on or off": "{label}: aan of af",
  "{label}: pick a province": "{label}: kies 'n provinsie",
  "{label}: red must be {x} amber": "{label}: rooi moet {x} oranje wees",
  "{l}: an hour 0-23 expected": "{l}: 'n uur 0-23 word verwag",
  "{name} and {name2} have the same PIN": "{name} en {name2} het dieselfde PIN",
  "{name} belongs to another brand": "{name} behoort aan 'n ander handelsmerk",
  "{name} can't be ordered here": "{name} kan nie hier bestel word nie",
  "{name} has no batch recipe": "{name} het geen lotresep nie",
  "{name} has no earlier board release": "{name} het geen vroeëre bordvrystelling nie",
  "{name} is a {kind}, not a {kind2}": "{name} is 'n {kind}, nie 'n {kind2} nie",
  "{name} is already viewing this {x}": "{name} kyk reeds na hierdie {x}",
  "{name} is not a store of the brands this key may use.":
    "{name} is nie 'n winkel van die handelsmerke wat hierdie sleutel mag gebruik nie.",
  "{name} is not a {x} store": "{name} is nie 'n {x}-winkel nie",
  "{name} is not archived.": "{name} is nie geargiveer nie.",
  "{name} is on a trip. Switch them off when they are back":
    "{name} is op 'n rit. Skakel hom of haar af wanneer hy of sy terug is",
  "{name} is ordered at the counter": "{name} word by die toonbank bestel",
  "{name} is sold out": "{name} is uitverkoop",
  "{name} must be a date (YYYY-MM-DD)": "{name} moet 'n datum wees (YYYY-MM-DD)",
  "{name} needs a PIN": "{name} het 'n PIN nodig",
  "{name} not found": "{name} nie gevind nie",
  "{name} requires their approval before Korvu opens their settings. Request support access on the client page.":
    "{name} vereis hul goedkeuring voordat Korvu hul instellings oopmaak. Vra ondersteuningstoegang op die kliëntbladsy aan.",
  "{name} requires their approval before {by} opens their HQ. Request support access on the client page.":
    "{name} vereis hul goedkeuring voordat {by} hul HQ oopmaak. Vra ondersteuningstoegang op die kliëntbladsy aan.",
  "{name}: VAT is standard, zero or exempt": "{name}: BTW is standaard, nul of vrygestel",
  "{name}: choose email, the Owner app or both": "{name}: kies e-pos, die Eienaar-app of albei",
  "{name}: choose who gets it": "{name}: kies wie dit kry",
  "{name}: give a GL account code (up to 30 characters, no commas or quotes)":
    "{name}: gee 'n grootboekrekeningkode (hoogstens 30 karakters, geen kommas of aanhalingstekens nie)",
  "{name}: the email address is not valid": "{name}: die e-posadres is nie geldig nie",
  "{name}: the phone number is not valid (e.g. 082 123 4567)":
    "{name}: die telefoonnommer is nie geldig nie (bv. 082 123 4567)",
  "{nm} is already a driver at this store": "{nm} is reeds 'n bestuurder by hierdie winkel",
  "{ownerEmail} is already a login in another organisation":
    "{ownerEmail} is reeds 'n aanmelding in 'n ander organisasie",
  "{role}: minimum people 0 to 20": "{role}: minimum aantal mense 0 tot 20",
  "{role}: most people from the minimum to 50": "{role}: maksimum aantal mense van die minimum tot 50",
  "{role}: per hour must be 0 or more": "{role}: per uur moet 0 of meer wees",
  "{secs} seconds": "{secs} sekondes",
  "{service} is not offered on {channel} at this store":
    "{service} word nie by hierdie winkel op {channel} aangebied nie",
  "{sku} is not on this store's {platform} menu":
    "{sku} is nie op hierdie winkel se {platform}-spyskaart nie",
  "{sku}: give station times": "{sku}: gee stasietye",
  "{source} hqToken is still the example placeholder; set a long random string":
    "{source} se hqToken is nog die voorbeeldwaarde; stel 'n lang ewekansige string",
  "{source} must set hqToken (a long random string); the server will not start without one":
    "{source} moet hqToken stel ('n lang ewekansige string); die bediener sal nie daarsonder begin nie",
  "{source} not configured for {store}": "{source} nie opgestel vir {store} nie",
  "{store} is listed twice": "{store} is twee keer gelys",
  "{s} is not a store of this organisation.": "{s} is nie 'n winkel van hierdie organisasie nie.",
  "{to} is not empty: restore into an empty folder, or pass --force to write over it.":
    "{to} is nie leeg nie: herstel na 'n leë vouer, of gebruik --force om dit te oorskryf.",
  "{what} is not what the backup wrote (it was changed in the bucket by someone without the backup passphrase?): restore stopped.":
    "{what} is nie wat die rugsteun geskryf het nie (is dit in die bucket verander deur iemand sonder die rugsteunwagfrase?): herstel gestop.",
  "{what} is too long (max {max})": "{what} is te lank (hoogstens {max})",
  "{what} must be a whole number": "{what} moet 'n heelgetal wees",
  "{what} must be a whole number from 0 to {max}": "{what} moet 'n heelgetal van 0 tot {max} wees",
  "{what} needs a name (up to {max} characters)": "{what} het 'n naam nodig (tot {max} karakters)",
  "{what}: a count of 0 or more expected": "{what}: 'n telling van 0 of meer word verwag",
  "{what}: an object expected": "{what}: 'n objek word verwag",
  "{what}: give a time between {MIN_S} seconds and 2 hours":
    "{what}: gee 'n tyd tussen {MIN_S} sekondes en 2 uur",
  "{what}: whole cents expected": "{what}: heel sente word verwag",
  "{where}: the data master key must be 32 bytes, base64-encoded":
    "{where}: die data-meestersleutel moet 32 grepe wees, base64-geënkodeer",
  "{x} KB is over the 700 KB limit (install ImageMagick, or resize the picture first)":
    "{x} KB is oor die limiet van 700 KB (installeer ImageMagick, of verklein eers die prent)",
  "{x} can be up to {x2} (this one is {x3}).": "{x} kan hoogstens {x2} wees (hierdie een is {x3}).",
  "{x} can be up to {x2}.": "{x} kan hoogstens {x2} wees.",
  "{x} minutes": "{x} minute",
  "{x} must be a colour like #1e7a3c": "{x} moet 'n kleur soos #1e7a3c wees",
  "{x} must be an https link": "{x} moet 'n https-skakel wees",
  "{x} must be from {min} to {max}": "{x} moet van {min} tot {max} wees",
  "{x} off for this store (HQ → Planning → Settings)":
    "{x} af vir hierdie winkel (HQ → Beplanning → Instellings)",
  "{x} store{x2} still on {name}. Move {x3} to another menu first.":
    "{x} winkel{x2} nog op {name}. Skuif eers {x3} na 'n ander spyskaart.",
};

export default texts;
