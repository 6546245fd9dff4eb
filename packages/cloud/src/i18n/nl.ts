// What head office answers, in Dutch.
import type { TextCatalogue } from "#core";

const texts: TextCatalogue = {
  " and {x} more": " en nog {x}",
  '"Ask a question" is switched off for your organisation. A franchisor admin can turn it on in Organisation → AI.':
    '"Stel een vraag" staat uit voor uw organisatie. Een franchisegever-beheerder kan het aanzetten in Organisatie → AI.',
  '"Ask a question" isn\'t set up on this server.': '"Stel een vraag" is niet ingesteld op deze server.',
  '"Ask" is switched off for your organisation. A franchisor admin can turn it on in Organisation → AI.':
    '"Vragen" staat uit voor uw organisatie. Een franchisegever-beheerder kan het aanzetten in Organisatie → AI.',
  '"Ask" isn\'t set up on this server.': '"Vragen" is niet ingesteld op deze server.',
  '"{display}" is not a phone number.': '"{display}" is geen telefoonnummer.',
  '"{id}" is not a phone number ID: copy the Phone number ID from the API Setup page in Meta (not the phone number itself).':
    '"{id}" is geen telefoonnummer-ID: kopieer de Phone number ID van de pagina API Setup in Meta (niet het telefoonnummer zelf).',
  '"{label}" can\'t be combined with {x}.': '"{label}" kan niet worden gecombineerd met {x}.',
  '"{label}" filter can\'t be combined with these measures.':
    'Het filter "{label}" kan niet worden gecombineerd met deze meetwaarden.',
  "\"{name}\" is one of head office's locations. Give the store's own location another code.":
    '"{name}" is een locatie van het hoofdkantoor. Geef de eigen locatie van de winkel een andere code.',
  '"{t}" is not a template name: Meta template names are lowercase letters, numbers and underscores.':
    '"{t}" is geen sjabloonnaam: sjabloonnamen van Meta bestaan uit kleine letters, cijfers en underscores.',
  "(no id)": "(geen id)",
  "(no sku)": "(geen artikelcode)",
  ", or 0 to keep": ", of 0 om te bewaren",
  "A Google account is named accounts/<number>.": "De naam van een Google-account is accounts/<number>.",
  "A Google location is named locations/<number>.": "De naam van een Google-locatie is locations/<number>.",
  "A Mr D group id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "Een Mr D-groeps-ID bestaat uit maximaal 64 letters, cijfers, punten, streepjes, dubbele punten of underscores.",
  "A bucket name is 3 to 63 lowercase letters, digits, dots and hyphens.":
    "Een bucketnaam bestaat uit 3 tot 63 kleine letters, cijfers, punten en koppeltekens.",
  "A charge to a customer account cannot be changed here. Refund it to the account on the till, or credit the account in HQ → Customers → Accounts.":
    "Een boeking op een klantrekening kan hier niet worden gewijzigd. Betaal het bedrag op de kassa terug op de rekening, of crediteer de rekening in HQ → Klanten → Rekeningen.",
  "A code was just sent: wait half a minute before asking for another.":
    "Er is net een code verstuurd: wacht een halve minuut voordat u een nieuwe aanvraagt.",
  "A custom period needs a start and end date.":
    "Een aangepaste periode heeft een begin- en einddatum nodig.",
  "A deposit of {x} was already recorded on {x2}": "Er is al een aanbetaling van {x} vastgelegd op {x2}",
  "A different Korvu operator must confirm break-glass access.":
    "Een andere Korvu-operator moet de noodtoegang bevestigen.",
  "A fixed uplift is 0 to R1 000 per item, in cents.":
    "Een vaste opslag is 0 tot R1 000 per artikel, in centen.",
  "A header row and at least one balance: staff,kind,days,as_of":
    "Een kopregel en minstens één saldo: staff,kind,days,as_of",
  "A mandatory course cannot be switched off": "Een verplichte cursus kan niet worden uitgezet",
  "A pack needs a name and how many units are in it":
    "Een verpakking heeft een naam nodig en het aantal eenheden dat erin zit",
  "A percentage from 1 to 100": "Een percentage van 1 tot 100",
  "A percentage uplift is 0 to 100, with at most one decimal.":
    "Een procentuele opslag is 0 tot 100, met hoogstens één decimaal.",
  "A photo is a JPEG, PNG or WebP data URL": "Een foto is een data-URL van een JPEG, PNG of WebP",
  "A pivot needs exactly two breakdowns (rows and columns).":
    "Een draaitabel heeft precies twee uitsplitsingen nodig (rijen en kolommen).",
  "A published course does not change: make a new version":
    "Een gepubliceerde cursus kan niet meer worden gewijzigd: maak een nieuwe versie",
  "A published template does not change: make a new version":
    "Een gepubliceerd sjabloon kan niet meer worden gewijzigd: maak een nieuwe versie",
  "A reseller's own organisation cannot move.":
    "De eigen organisatie van een reseller kan niet worden verplaatst.",
  "A standing code is 8 letters or digits": "Een vaste code bestaat uit 8 letters of cijfers",
  "A store needs --lat and --lng": "Een winkel heeft --lat en --lng nodig",
  "A store needs a region (--region-id / --region-name)":
    "Een winkel heeft een regio nodig (--region-id / --region-name)",
  "A swap for this shift is already waiting for a manager":
    "Voor deze dienst wacht al een ruilverzoek op een manager",
  "A {status} quote can't be marked {status2}":
    "Een offerte met status {status} kan niet de status {status2} krijgen",
  "A {status} quote can't become an order": "Een offerte met status {status} kan geen bestelling worden",
  "AI is not set up on this server": "AI is niet ingesteld op deze server",
  "AI is not set up on this server.": "AI is niet ingesteld op deze server.",
  "AI is off for this organisation": "AI staat uit voor deze organisatie",
  "AI is set in the server environment (ANTHROPIC_API_KEY). Change it there, or remove it to manage AI here.":
    "AI is ingesteld in de serveromgeving (ANTHROPIC_API_KEY). Wijzig het daar, of verwijder het om AI hier te beheren.",
  "AI isn't set up on this server yet, so menus can't be read from a file. Use a spreadsheet import instead.":
    "AI is nog niet ingesteld op deze server, dus menu's kunnen niet uit een bestand worden gelezen. Importeer in plaats daarvan een spreadsheet.",
  "API key not found": "API-sleutel niet gevonden",
  "Accept the terms and privacy notice to create your account":
    "Accepteer de voorwaarden en de privacyverklaring om uw account aan te maken",
  "Access lasts between 15 minutes and {MAX_SUPPORT_HOURS} hours.":
    "Toegang duurt tussen 15 minuten en {MAX_SUPPORT_HOURS} uur.",
  "Account not found": "Rekening niet gevonden",
  "Action not found": "Actiepunt niet gevonden",
  "Add a delivery address": "Voeg een bezorgadres toe",
  "Add a store first.": "Voeg eerst een winkel toe.",
  "Add at least one email address": "Voeg minstens één e-mailadres toe",
  "Add at least one email address.": "Voeg minstens één e-mailadres toe.",
  "Add at least one item": "Voeg minstens één artikel toe",
  "Add at least one item to move": "Voeg minstens één artikel toe om te verplaatsen",
  "Add something to the order": "Voeg iets toe aan de bestelling",
  "Add the customer's email address first": "Voeg eerst het e-mailadres van de klant toe",
  "Add the invoice: a PDF or photos of its pages": "Voeg de factuur toe: een PDF of foto's van de pagina's",
  "Add the photos asked for ({x} question{x2})": "Voeg de gevraagde foto's toe ({x} item{x2})",
  "Add the supplier's email address": "Voeg het e-mailadres van de leverancier toe",
  "Add, move or remove a punch": "Voeg een kloktijd toe, verplaats er een of verwijder er een",
  "Address search failed": "Adres zoeken is mislukt",
  "Address search is not set up": "Adres zoeken is niet ingesteld",
  "Alert not found": "Waarschuwing niet gevonden",
  "Already cancelled": "Al geannuleerd",
  "Already marked fixed: waiting for verification": "Al gemarkeerd als opgelost: wacht op controle",
  "Already reversed": "Al teruggeboekt",
  "An amount from R1 to R100 000": "Een bedrag van R1 tot R100 000",
  "An event lasts at most three months": "Een evenement duurt hoogstens drie maanden",
  'An organisation "{org}" already exists that this setup did not make':
    'Er bestaat al een organisatie "{org}" die niet door deze installatie is aangemaakt',
  "An uplift is a percentage or a fixed amount per item.":
    "Een opslag is een percentage of een vast bedrag per artikel.",
  "Annual, sick, family responsibility or unpaid leave": "Vakantie-, ziekte-, zorg- of onbetaald verlof",
  "Another Korvu store is already linked to that Uber store.":
    "Er is al een andere Korvu-winkel aan die Uber-winkel gekoppeld.",
  "Another store of this organisation already has that Mr D store id.":
    "Een andere winkel van deze organisatie heeft die Mr D-winkel-ID al.",
  "Another store of this organisation already has that Zuvazizaver store id.":
    "Een andere winkel van deze organisatie heeft die Zuvazizaver-winkel-id al.",
  "Answer every required question first ({x} left)": "Beantwoord eerst alle verplichte vragen (nog {x})",
  "Anthropic answered HTTP {status}": "Anthropic antwoordde met HTTP {status}",
  "Ask to move stock or to make a batch": "Vraag om voorraad te verplaatsen of een batch te maken",
  "Ask your data couldn't answer that.": "De functie Vraag het uw gegevens kon daar geen antwoord op geven.",
  "Ask your manager for a set-up link for this screen.":
    "Vraag uw manager om een installatielink voor dit scherm.",
  "Assessment not found": "Beoordeling niet gevonden",
  "At most 20 areas": "Maximaal 20 ruimtes",
  "At most 20 audit email addresses": "Maximaal 20 e-mailadressen voor audits",
  "At most 200 tables": "Maximaal 200 tafels",
  "At most 30 sections": "Maximaal 30 secties",
  "At most 300 plants, walls and other items": "Maximaal 300 planten, muren en andere objecten",
  "At most 50 notification rules": "Maximaal 50 meldingsregels",
  "At most two months at a time": "Maximaal twee maanden tegelijk",
  "At most {MAX_PAGES} pages per invoice": "Maximaal {MAX_PAGES} pagina's per factuur",
  "At most {PER_DAY} bookings a day": "Maximaal {PER_DAY} reserveringen per dag",
  "Attach a photo (JPEG, PNG, WebP) or a PDF": "Voeg een foto (JPEG, PNG, WebP) of een PDF bij",
  "Attach photos (JPEG, PNG, WebP) or a PDF": "Voeg foto's (JPEG, PNG, WebP) of een PDF bij",
  "Bad device key": "Ongeldige apparaatsleutel",
  "Bad signature": "Ongeldige handtekening",
  BadResponse: "BadResponse",
  "Barcodes must be a list": "Barcodes moeten een lijst zijn",
  "Booking not found": "Reservering niet gevonden",
  "Brand managers publish templates for their own brand.":
    "Merkmanagers publiceren sjablonen voor hun eigen merk.",
  "Brand not found": "Merk niet gevonden",
  "Brand {brand} belongs to another organisation": "Merk {brand} hoort bij een andere organisatie",
  "Break it down by at most {dimensions} things.": "Splits uit naar hoogstens {dimensions} kenmerken.",
  "Break-glass access is for Korvu only. Ask the customer to approve your request.":
    "Noodtoegang is alleen voor Korvu. Vraag de klant uw verzoek goed te keuren.",
  "Browser screens is on, off or default": "Browserschermen staat op aan, uit of standaard",
  'Can\'t break figures down by "{x}".': 'Cijfers kunnen niet worden uitgesplitst naar "{x}".',
  'Can\'t filter on "{k}".': 'Filteren op "{k}" kan niet.',
  "Card payment could not start: {description}": "De kaartbetaling kon niet worden gestart: {description}",
  "Card payments are not set up for this brand": "Kaartbetalingen zijn niet ingesteld voor dit merk",
  "Card top-ups aren't available here yet": "Opwaarderen met een kaart kan hier nog niet",
  "Change not found": "Wijziging niet gevonden",
  "Change your own password and sign-in from your Korvu organisation (Back to Korvu).":
    "Wijzig uw eigen wachtwoord en aanmelding vanuit uw Korvu-organisatie (Terug naar Korvu).",
  "Change your own password in My account.": "Wijzig je eigen wachtwoord in Mijn account.",
  "Channel must be web, app or whatsapp.": "Kanaal moet web, app of whatsapp zijn.",
  "Check every 5 to 240 minutes": "Controleer elke 5 tot 240 minuten",
  "Choose Wasabi, Amazon S3 or another S3-compatible store.":
    "Kies Wasabi, Amazon S3 of een andere S3-compatibele opslag.",
  "Choose a measure.": "Kies een meetwaarde.",
  "Choose all brands or a list of brands.": "Kies alle merken of een lijst met merken.",
  "Choose an outcome: {x}": "Kies een uitkomst: {x}",
  "Choose at least one thing to measure.": "Kies minstens één ding om te meten.",
  "Choose at most {metrics} measures.": "Kies hoogstens {metrics} meetwaarden.",
  "Choose from your own brands.": "Kies uit uw eigen merken.",
  "Choose one of your brands for each number.": "Kies voor elk nummer een van uw merken.",
  "Choose sandbox or live.": "Kies sandbox of live.",
  "Code expired. Ask for a new one": "De code is verlopen. Vraag een nieuwe aan",
  "Columns needed: staff, kind, days (and as_of)": "Benodigde kolommen: staff, kind, days (en as_of)",
  "Commission reports are not available on this server":
    "Commissierapporten zijn niet beschikbaar op deze server",
  "Confirm or dismiss.": "Bevestig of negeer.",
  "Connect a Google account first.": "Koppel eerst een Google-account.",
  "Connect to Uber Eats first (the sign-in lasts 30 days)":
    "Maak eerst verbinding met Uber Eats (de aanmelding blijft 30 dagen geldig)",
  "Connect to Uber Eats first (the sign-in lasts 30 days).":
    "Maak eerst verbinding met Uber Eats (de aanmelding blijft 30 dagen geldig).",
  "Connect {label} integration first. Until then, export the list and send it from your own tool, then mark the campaign as sent.":
    "Koppel eerst de {label}-integratie. Exporteer tot die tijd de lijst, verstuur de berichten met uw eigen tool en markeer de campagne daarna als verzonden.",
  "Conversation not found.": "Gesprek niet gevonden.",
  "Could not keep the answer": "Het antwoord kon niet worden bewaard",
  "Could not look up {host} just now ({x}). Try again in a few minutes.":
    "{host} kon nu niet worden opgezocht ({x}). Probeer het over een paar minuten opnieuw.",
  "Could not reach Anthropic: {x}": "Anthropic is niet bereikbaar: {x}",
  "Could not reach Google: {x}": "Google is niet bereikbaar: {x}",
  "Could not reach Postmark: {x}": "Postmark is niet bereikbaar: {x}",
  "Could not read this PDF ({x}). If it is password-protected, remove the password first.":
    "Deze PDF kon niet worden gelezen ({x}). Verwijder eerst het wachtwoord als het bestand beveiligd is.",
  "Course not found": "Cursus niet gevonden",
  "Covers: a whole number from 1 to 500": "Couverts: een geheel getal van 1 tot 500",
  "Customer lookup failed": "Klant opzoeken is mislukt",
  "Customer lookup is for tills and order-taking devices":
    "Klanten opzoeken is voor kassa's en bestelapparaten",
  "Customer lookup is not set up": "Klanten opzoeken is niet ingesteld",
  "Customer lookup is off while the store is locked":
    "Klanten opzoeken staat uit zolang de winkel vergrendeld is",
  "Dates look like 2026-10-01": "Datums zien eruit als 2026-10-01",
  "Day: YYYY-MM-DD": "Dag: JJJJ-MM-DD",
  "Days before removing deleted media: 0 (never) to 3650.":
    "Dagen voordat verwijderde media worden gewist: 0 (nooit) tot 3650.",
  "Days: -366 to 366": "Dagen: -366 tot 366",
  "Delivery not found": "Levering niet gevonden",
  "Delivery or return not found": "Levering of retour niet gevonden",
  "Do this course on the till": "Volg deze cursus op de kassa",
  "Do this one on the till": "Doe dit onderdeel op de kassa",
  "Drivers do not take cash: delivery orders are paid before they leave the store":
    "Bezorgers nemen geen contant geld aan: bezorgbestellingen worden betaald voordat ze de winkel verlaten",
  "Drivers do not take cash: there is nothing to hand in":
    "Bezorgers nemen geen contant geld aan: er valt niets af te dragen",
  "Drop the pin on your address": "Zet de speld op uw adres",
  "Due time must look like 10:00": "De uiterste tijd moet eruitzien als 10:00",
  "Each barcode needs a stock item": "Elke barcode heeft een voorraadartikel nodig",
  "Each brand answers on one WhatsApp number.": "Elk merk antwoordt via één WhatsApp-nummer.",
  "Each expense account needs a name (up to 40 letters)":
    "Elke kostenrekening heeft een naam nodig (maximaal 40 letters)",
  "Each location needs a name (up to 40 letters)": "Elke locatie heeft een naam nodig (maximaal 40 letters)",
  "Each location needs a short code: lowercase letters, numbers, - or _":
    "Elke locatie heeft een korte code nodig: kleine letters, cijfers, - of _",
  "Each schedule needs a count type and how often":
    "Elk schema heeft een soort telling en een frequentie nodig",
  "Each standard needs a role": "Elke norm heeft een rol nodig",
  "Earlier courses on their path come first": "Eerdere cursussen in hun leertraject gaan voor",
  "Elasticity: from −6 to 0 (how much sales fall, in %, for a 1% price rise)":
    "Elasticiteit: van −6 tot 0 (hoeveel de verkoop daalt, in %, bij een prijsstijging van 1%)",
  "Email is not set up on this server": "E-mail is niet ingesteld op deze server",
  "Email is not set up on this server yet. Print the quote instead.":
    "E-mail is nog niet ingesteld op deze server. Druk de offerte in plaats daarvan af.",
  "Email is not set up yet: save a Postmark server token and a From address first.":
    "E-mail is nog niet ingesteld: sla eerst een Postmark-servertoken en een afzenderadres op.",
  "Email is set in the server environment (KORVU_SMTP_URL or KORVU_POSTMARK_TOKEN). Change it there, or remove it to manage email here.":
    "E-mail is ingesteld in de serveromgeving (KORVU_SMTP_URL of KORVU_POSTMARK_TOKEN). Wijzig het daar, of verwijder het om e-mail hier te beheren.",
  "Email is set in the server environment; remove it there.":
    "E-mail is ingesteld in de serveromgeving; verwijder het daar.",
  EmptyBody: "EmptyBody",
  "Enter a name, not an IP address or a port.": "Voer een naam in, geen IP-adres of poort.",
  "Enter a name, not an IP address.": "Voer een naam in, geen IP-adres.",
  "Enter a valid email": "Voer een geldig e-mailadres in",
  "Enter a valid email address for the first admin.":
    "Voer een geldig e-mailadres in voor de eerste beheerder.",
  "Enter a valid email address.": "Voer een geldig e-mailadres in.",
  "Enter a valid mobile number": "Voer een geldig mobiel nummer in",
  "Enter only the address, without a path, e.g. orders.example.com.":
    "Voer alleen het adres in, zonder pad, bijv. orders.example.com.",
  "Enter the Mr D store id (Stores → the store → Delivery apps), or send group menus (Organisation → Mr D → Settings)":
    "Voer de Mr D-winkel-ID in (Winkels → de winkel → Bezorgapps), of verstuur groepsmenu's (Organisatie → Mr D → Instellingen)",
  "Enter the Zuvazizaver store id before switching the store on.":
    "Voer de Zuvazizaver-winkel-id in voordat u de winkel aanzet.",
  "Enter the Zuvazizaver store id for orders through Zuvazizaver.":
    "Voer de Zuvazizaver-winkel-id in voor bestellingen via Zuvazizaver.",
  "Enter the address, e.g. orders.example.com.": "Voer het adres in, bijv. orders.example.com.",
  "Enter the amount": "Voer het bedrag in",
  "Enter the amount incl VAT": "Voer het bedrag incl. btw in",
  "Enter the amount paid": "Voer het betaalde bedrag in",
  "Enter the brand's website address": "Voer het websiteadres van het merk in",
  "Enter the client's name.": "Voer de naam van de klant in.",
  "Enter the closing balance on the supplier's statement":
    "Voer het eindsaldo van het overzicht van de leverancier in",
  "Enter the credit note amount incl VAT": "Voer het bedrag van de creditnota incl. btw in",
  "Enter the credit note number": "Voer het nummer van de creditnota in",
  "Enter the customer PIN or take a photo": "Voer de PIN van de klant in of maak een foto",
  "Enter the customer's full phone number": "Voer het volledige telefoonnummer van de klant in",
  "Enter the deposit received": "Voer de ontvangen aanbetaling in",
  "Enter the driver's name": "Voer de naam van de bezorger in",
  "Enter the price ex VAT": "Voer de prijs excl. btw in",
  "Enter the reseller's name.": "Voer de naam van de reseller in.",
  "Enter the supplier's name": "Voer de naam van de leverancier in",
  "Enter the voucher number": "Voer het bonnummer in",
  "Enter your Mr D partner login before switching Mr D direct on.":
    "Voer uw Mr D-partnerlogin in voordat u Mr D direct aanzet.",
  "Enter your Mr D partner login first": "Voer eerst uw Mr D-partnerlogin in",
  "Enter your address first.": "Voer eerst uw adres in.",
  "Enter your mobile number": "Voer uw mobiele nummer in",
  "Entry not found": "Boeking niet gevonden",
  "Event not found": "Evenement niet gevonden",
  "Every essential item needs an ingredient": "Elk essentieel artikel heeft een ingrediënt nodig",
  "Every role needs a name": "Elke rol heeft een naam nodig",
  "Every staff member needs a name": "Elk personeelslid heeft een naam nodig",
  "Expected uplift: -90% to +500%": "Verwachte stijging: -90% tot +500%",
  "Expiry is 1 to 365 days, or never": "De geldigheid is 1 tot 365 dagen, of onbeperkt",
  "Extend by 1 to 365 days.": "Verleng met 1 tot 365 dagen.",
  "FCM auth failed ({status})": "FCM-authenticatie mislukt ({status})",
  "FCM auth: no access token": "FCM-authenticatie: geen toegangstoken",
  "File not found": "Bestand niet gevonden",
  "Files must be under 4 MB": "Bestanden moeten kleiner zijn dan 4 MB",
  "Finish the earlier courses on your path first": "Rond eerst de eerdere cursussen in je leertraject af",
  "Finish the settings first: {x}.": "Maak eerst de instellingen af: {x}.",
  "Finish your deliveries first": "Rond eerst uw leveringen af",
  "Fix these first: {x}{x2}": "Los eerst dit op: {x}{x2}",
  "Fix {x} first: {x2}": "Los eerst {x} op: {x2}",
  "Fix {x} {x2} first": "Los eerst {x} {x2} op",
  "Franchisees and head office correct tenders of closed days":
    "Franchisenemers en het hoofdkantoor corrigeren betaalwijzen van afgesloten dagen",
  "Franchisees and managers above the store approve timesheet changes":
    "Franchisenemers en managers boven winkelniveau keuren wijzigingen in urenstaten goed",
  "Franchisees and managers above the store set opening balances":
    "Franchisenemers en managers boven winkelniveau stellen beginsaldi in",
  "Franchisees and managers above the store set pay rates":
    "Franchisenemers en managers boven winkelniveau stellen loontarieven in",
  "Franchisees and managers above the store set payroll codes":
    "Franchisenemers en managers boven winkelniveau stellen looncodes in",
  "Franchisees and managers above the store set roster and pay rules":
    "Franchisenemers en managers boven winkelniveau stellen rooster- en loonregels in",
  "Franchisees and managers above the store set worker types and pay":
    "Franchisenemers en managers boven winkelniveau stellen soorten dienstverband en loon in",
  "Fraud alerts are for head office (franchisor admins, brand and regional managers).":
    "Fraudewaarschuwingen zijn voor het hoofdkantoor (franchisegever-beheerders, merk- en regiomanagers).",
  "Fraud alerts are not available on this server.":
    "Fraudewaarschuwingen zijn niet beschikbaar op deze server.",
  "Fraud protection is set by head office": "Fraudebescherming wordt door het hoofdkantoor ingesteld",
  "Fraud reports are for head office": "Frauderapporten zijn voor het hoofdkantoor",
  "From address is not a valid email address.": "Het afzenderadres is geen geldig e-mailadres.",
  "From and to as dates, from first": "Van en tot als datums, van eerst",
  "From and to: at most about three months apart": "Van en tot: hoogstens ongeveer drie maanden uit elkaar",
  "From and to: dates like 2026-10-14": "Van en tot: datums zoals 2026-10-14",
  GET: "GET",
  "GET only": "Alleen GET",
  "GET or POST": "GET of POST",
  "GIFs are not supported: upload a JPG, PNG or WebP picture, or an MP4 video for movement.":
    "GIF's worden niet ondersteund: upload een JPG-, PNG- of WebP-afbeelding, of een MP4-video voor bewegend beeld.",
  "Give a reason — the stores see it on their tills":
    "Geef een reden op — de winkels zien die op hun kassa's",
  "Give an account code for {x}": "Geef een rekeningcode op voor {x}",
  "Give the account a name": "Geef de rekening een naam",
  'Give the key a name, for example "Ordering website".':
    'Geef de sleutel een naam, bijvoorbeeld "Bestelwebsite".',
  "Give the menu a name": "Geef het menu een naam",
  "Give the report a name.": "Geef het rapport een naam.",
  "Give the standing order a name": "Geef de vaste bestelling een naam",
  "Give these accounts a code first (Reports → Accounting → Accounts): {x}":
    "Geef deze rekeningen eerst een code (Rapporten → Boekhouding → Rekeningen): {x}",
  "Google access was withdrawn: connect the Google account again in HQ.":
    "De toegang tot Google is ingetrokken: koppel het Google-account opnieuw in HQ.",
  "Google did not complete the sign-in. Try again.":
    "Google heeft het inloggen niet voltooid. Probeer het opnieuw.",
  "Google is your only way to sign in: set a password first":
    "Google is je enige manier om in te loggen: stel eerst een wachtwoord in",
  "Google refused the sign-in: {x}": "Google heeft het inloggen geweigerd: {x}",
  "Google sent no refresh token: remove Korvu from the Google account's third-party access and connect again.":
    "Google heeft geen vernieuwingstoken gestuurd: verwijder Korvu uit de toegang van derden van het Google-account en koppel opnieuw.",
  "Google sign-in could not be checked. Try again.":
    "De Google-inlog kon niet worden gecontroleerd. Probeer het opnieuw.",
  "Google sign-in is set in the server environment (KORVU_GOOGLE_LOGIN_CLIENT_ID, KORVU_GOOGLE_LOGIN_CLIENT_SECRET). Change it there, or remove it to manage it here.":
    "De Google-inlog is ingesteld in de serveromgeving (KORVU_GOOGLE_LOGIN_CLIENT_ID, KORVU_GOOGLE_LOGIN_CLIENT_SECRET). Wijzig die daar, of verwijder de instelling om die hier te beheren.",
  "Google sign-in is set in the server environment; remove it there.":
    "De Google-inlog is ingesteld in de serveromgeving; verwijder die daar.",
  "Google sign-in was cancelled.": "De Google-inlog is geannuleerd.",
  "Groups must be a list.": "Groepen moeten een lijst zijn.",
  "HQ sign-in needed": "Aanmelding bij HQ nodig",
  "HQ token required": "HQ-token vereist",
  "HTTP {status}": "HTTP {status}",
  "Head office (franchisor admins) sets the organisation's payroll codes":
    "Het hoofdkantoor (franchisegever-beheerders) stelt de looncodes van de organisatie in",
  "Head office (franchisor admins) sets the organisation's rules":
    "Het hoofdkantoor (franchisegever-beheerders) stelt de regels van de organisatie in",
  "Head office and the brand's managers set the brand's rules":
    "Het hoofdkantoor en de managers van het merk stellen de regels van het merk in",
  "Head office or the brand manager sets brand-wide events":
    "Het hoofdkantoor of de merkmanager stelt evenementen voor het hele merk in",
  "Head office requires these items on every essential count":
    "Het hoofdkantoor vereist deze artikelen bij elke essentiële telling",
  "Head office sets brand-wide events": "Het hoofdkantoor stelt evenementen voor het hele merk in",
  "Head office sets this": "Het hoofdkantoor stelt dit in",
  "Head office sets training settings": "Het hoofdkantoor bepaalt de trainingsinstellingen",
  "Head office voids assessments": "Het hoofdkantoor annuleert beoordelingen",
  "Health checks are not available on this server": "Statuscontroles zijn niet beschikbaar op deze server",
  "Health checks are not available on this server.": "Statuscontroles zijn niet beschikbaar op deze server.",
  "Hourly rate: R0 to R10 000": "Uurloon: R0 tot R10 000",
  "How much should the price change (in cents, incl. VAT)?":
    "Met hoeveel moet de prijs veranderen (in centen, incl. btw)?",
  "I couldn't turn that into a report. Try asking about sales, orders, items or staff over a period.":
    "Daar kon ik geen rapport van maken. Vraag eens naar omzet, bestellingen, artikelen of personeel over een periode.",
  "I couldn't turn that into a report. Try rephrasing.":
    "Daar kon ik geen rapport van maken. Probeer het anders te formuleren.",
  "INSERT OR REPLACE into {table}: no primary key known":
    "INSERT OR REPLACE in {table}: geen primaire sleutel bekend",
  "Images must be under 700 KB (photos are resized to 800 px in the browser before upload)":
    "Afbeeldingen moeten kleiner zijn dan 700 KB (foto's worden vóór het uploaden in de browser verkleind tot 800 px)",
  "In use: {x}{x2}. Take it out of those first.": "In gebruik: {x}{x2}. Haal het daar eerst uit.",
  "Invoice date must look like 2026-10-09": "De factuurdatum moet eruitzien als 2026-10-09",
  "Invoice not found": "Factuur niet gevonden",
  "Invoice tolerance must be between R0 and R1000": "De factuurtolerantie moet tussen R0 en R1000 liggen",
  "Its template is gone": "Het bijbehorende sjabloon bestaat niet meer",
  "JSON body required": "JSON-inhoud vereist",
  "JSON only": "Alleen JSON",
  "KORVU_PII_SECRET must be set in production": "KORVU_PII_SECRET moet in productie zijn ingesteld",
  "KORVU_PUBLIC_URL ({v}) is not a URL": "KORVU_PUBLIC_URL ({v}) is geen URL",
  "KORVU_PUBLIC_URL ({v}) must be the address alone, without a path, e.g. https://hq.example.com":
    "KORVU_PUBLIC_URL ({v}) mag alleen het adres zijn, zonder pad, bijv. https://hq.example.com",
  "KORVU_PUBLIC_URL ({v}) must start with https:// (http only for localhost)":
    "KORVU_PUBLIC_URL ({v}) moet beginnen met https:// (http alleen voor localhost)",
  "KORVU_PUBLIC_URL is not set (sign-up emails links to this server's public address)":
    "KORVU_PUBLIC_URL is niet ingesteld (registratiemails verwijzen naar het openbare adres van deze server)",
  "KORVU_ROLE must be all, web or worker (not {role})":
    "KORVU_ROLE moet all, web of worker zijn (niet {role})",
  "Keep at least one active expense account": "Houd minstens één kostenrekening actief",
  "Keep between {TILL_HISTORY_MIN_DAYS} and {TILL_HISTORY_MAX_DAYS} days of history on tills":
    "Bewaar tussen {TILL_HISTORY_MIN_DAYS} en {TILL_HISTORY_MAX_DAYS} dagen geschiedenis op kassa's",
  "Keep database backups for 1 to 3650 days.": "Bewaar databaseback-ups 1 tot 3650 dagen.",
  "Keep only a name: no phone numbers or email addresses":
    "Bewaar alleen een naam: geen telefoonnummers of e-mailadressen",
  "Keep the menu name under 60 characters": "Houd de menunaam korter dan 60 tekens",
  "Kind of leave: annual, sick, family, toil…": "Soort verlof: vakantie, ziekte, zorg, tijd voor tijd…",
  "Kiosk not found": "Kiosk niet gevonden",
  Korvu: "Korvu",
  "Korvu direct has no staff of its own: Korvu operators act for it.":
    "Korvu direct heeft geen eigen personeel: Korvu-operators treden ervoor op.",
  "Korvu help guides are kept up to date by Korvu and cannot be deleted.":
    "Korvu-handleidingen worden door Korvu bijgehouden en kunnen niet worden verwijderd.",
  "Korvu manages this key for WhatsApp ordering: change it in Organisation → WhatsApp.":
    "Korvu beheert deze sleutel voor bestellen via WhatsApp: wijzig hem in Organisatie → WhatsApp.",
  "Korvu manages this key for its own ordering apps.":
    "Korvu beheert deze sleutel voor zijn eigen bestelapps.",
  "Korvu support access is read-only.": "De toegang van Korvu-support is alleen-lezen.",
  "Korvu support access is read-only. Ask the client to approve changes if you need them.":
    "De toegang van Korvu-support is alleen-lezen. Vraag de klant wijzigingen goed te keuren als u die nodig hebt.",
  "Korvu support access is read-only: only the client's people can show a set-up link again.":
    "De toegang van Korvu-support is alleen-lezen: alleen medewerkers van de klant kunnen een installatielink opnieuw tonen.",
  "Korvu support cannot change the Zuvazizaver connection: it stays with the client.":
    "Korvu-support kan de Zuvazizaver-koppeling niet wijzigen: dat blijft aan de klant.",
  "Korvu support cannot change this: it stays with the client.":
    "Korvu-support kan dit niet wijzigen: dat blijft aan de klant.",
  "Korvu support cannot make or end API keys: they stay with the client.":
    "Korvu-support kan geen API-sleutels aanmaken of intrekken: dat blijft aan de klant.",
  "Large party: a whole number of covers from 2 to 500":
    "Groot gezelschap: een geheel aantal couverts van 2 tot 500",
  "Lead time must be 0 to 60 days": "De levertijd moet 0 tot 60 dagen zijn",
  "Leave more than a month ago: ask your manager":
    "Verlof van meer dan een maand geleden: vraag het uw manager",
  "Leave not found": "Verlof niet gevonden",
  "Limits must be whole numbers, or left empty for no limit.":
    "Limieten moeten gehele getallen zijn, of leeg blijven voor geen limiet.",
  "Link the store to a Google location first.": "Koppel de winkel eerst aan een Google-locatie.",
  "Link this store to its Uber Eats store first (Organisation → Uber Eats → Uber Eats stores).":
    "Koppel deze winkel eerst aan de bijbehorende Uber Eats-winkel (Organisatie → Uber Eats → Uber Eats-winkels).",
  "Live monitoring is not available on this server.": "Live monitoring is niet beschikbaar op deze server.",
  "Live monitoring is off for this organisation": "Live monitoring staat uit voor deze organisatie",
  "Live monitoring is switched off. A franchisor admin turns it on in HQ → Live → Settings.":
    "Live monitoring staat uit. Een franchisegever-beheerder zet het aan in HQ → Live → Instellingen.",
  "Locations must be a list": "Locaties moeten een lijst zijn",
  "Loss prevention is for head office": "Verliespreventie is voor het hoofdkantoor",
  "Loss prevention is not available on this server": "Verliespreventie is niet beschikbaar op deze server",
  "Loyalty points are earned and used in each restaurant app":
    "Spaarpunten worden in de app van elk restaurant gespaard en gebruikt",
  "Loyalty points are not used at this restaurant": "Spaarpunten worden in dit restaurant niet gebruikt",
  "Make 1 to 1 000 vouchers at a time": "Maak 1 tot 1 000 bonnen tegelijk",
  "Make at least part of a batch": "Maak minstens een deel van een batch",
  "Make the password Mr D signs in with before switching Mr D direct on.":
    "Maak het wachtwoord aan waarmee Mr D zich aanmeldt voordat u Mr D direct aanzet.",
  "Make the password Mr D signs in with first": "Maak eerst het wachtwoord aan waarmee Mr D zich aanmeldt",
  "Match at least one line to a stock item": "Koppel minstens één regel aan een voorraadartikel",
  "Message drafts are switched off for your organisation. A franchisor admin can turn them on in Organisation → AI.":
    "Conceptberichten staan uit voor uw organisatie. Een franchisegever-beheerder kan ze aanzetten in Organisatie → AI.",
  "Message stream is the stream ID from Postmark, e.g. outbound.":
    "Message stream is de stream-ID uit Postmark, bijv. outbound.",
  "Meta refused the message: {x}": "Meta heeft het bericht geweigerd: {x}",
  Mismatch: "Komt niet overeen",
  "Monthly statements: a day from 1 to 28, or the last day":
    "Maandoverzichten: een dag van 1 tot 28, of de laatste dag",
  "Mr D": "Mr D",
  "Mr D direct is switched off for this organisation in Korvu HQ":
    "Mr D direct staat voor deze organisatie uit in Korvu HQ",
  "Mr D group {id} is listed twice.": "Mr D-groep {id} staat twee keer in de lijst.",
  "Mr D has not taken a menu from this store yet: Send menu first":
    "Mr D heeft nog geen menu van deze winkel overgenomen: kies eerst Menu versturen",
  "Mr D orders come through Zuvazizaver, Mr D directly, or not at all.":
    "Mr D-bestellingen komen binnen via Zuvazizaver, rechtstreeks van Mr D of helemaal niet.",
  "Mr D sign-in failed: HTTP {status}": "Aanmelden bij Mr D mislukt: HTTP {status}",
  "Mr D sign-in gave no access token": "De aanmelding bij Mr D leverde geen toegangstoken op",
  "Name the event": "Geef het evenement een naam",
  "Name the template": "Geef het sjabloon een naam",
  "Name: 1 to 60 characters": "Naam: 1 tot 60 tekens",
  "No API key is set.": "Er is geen API-sleutel ingesteld.",
  "No DNS record for {host} yet. Add the CNAME record; changes can take up to an hour to show.":
    "Nog geen DNS-record voor {host}. Voeg het CNAME-record toe; het kan een uur duren voordat wijzigingen zichtbaar zijn.",
  "No HQ user for {email}. Ask your administrator to invite this address.":
    "Geen HQ-gebruiker voor {email}. Vraag je beheerder dit adres uit te nodigen.",
  "No Korvu account at this address": "Geen Korvu-account op dit adres",
  "No Mr D group for this store's brand (Organisation → Mr D → Settings)":
    "Geen Mr D-groep voor het merk van deze winkel (Organisatie → Mr D → Instellingen)",
  "No Mr D partner login for this organisation (Organisation → Mr D)":
    "Geen Mr D-partnerlogin voor deze organisatie (Organisatie → Mr D)",
  "No WhatsApp number is connected for this brand": "Voor dit merk is geen WhatsApp-nummer gekoppeld",
  "No active vouchers to print": "Geen actieve bonnen om af te drukken",
  "No dump named {dump} in the bucket (only encrypted dumps this backup made can be restored).":
    "Geen dump met de naam {dump} in de bucket (alleen versleutelde dumps die deze back-up heeft gemaakt, kunnen worden teruggezet).",
  "No menu could be read from that file. Try a sharper photo, straight on, in good light.":
    "Uit dat bestand kon geen menu worden gelezen. Probeer een scherpere foto, recht van voren en bij goed licht.",
  "No menu is published for this store yet": "Voor deze winkel is nog geen menu gepubliceerd",
  "No menu yet": "Nog geen menu",
  'No organisation "{org}". Pass --org-name to create it (no user accounts are created).':
    'Geen organisatie "{org}". Geef --org-name mee om die aan te maken (er worden geen gebruikersaccounts aangemaakt).',
  "No phone numbers or email addresses in the note": "Geen telefoonnummers of e-mailadressen in de notitie",
  "No photo for this delivery (photos are kept for 30 days)":
    "Geen foto van deze bezorging (foto's worden 30 dagen bewaard)",
  "No prices on the list": "Er staan geen prijzen op de lijst",
  "No shift open": "Geen dienst geopend",
  "No signing secret is set": "Er is geen ondertekeningsgeheim ingesteld",
  "No store with Zuvazizaver id {ext}": "Geen winkel met Zuvazizaver-id {ext}",
  "No stores are on this menu yet: put stores on it under Menu → Menus and stores first":
    "Nog geen winkel gebruikt dit menu: wijs er eerst winkels aan toe onder Menu → Menu's en winkels",
  "No such lesson": "Die les bestaat niet",
  "No such link": "Die link bestaat niet",
  "No such order": "Die bestelling bestaat niet",
  "No such ready-made template": "Dat kant-en-klare sjabloon bestaat niet",
  "No such starter course": "Die startcursus bestaat niet",
  "No such store in this organisation.": "Die winkel bestaat niet in deze organisatie.",
  "No till of this store is online: switch one on and connect it to the internet first":
    "Geen enkele kassa van deze winkel is online: zet er eerst een aan en verbind die met internet",
  "No webhook address is set": "Er is geen webhookadres ingesteld",
  "Not a PDF file": "Geen PDF-bestand",
  "Not a valid device token": "Geen geldig apparaattoken",
  "Not a valid push subscription": "Geen geldig pushabonnement",
  "Not allowed": "Niet toegestaan",
  "Not available in a support session: people, sign-in, organisation and approvals stay with the client.":
    "Niet beschikbaar in een supportsessie: personen, aanmelding, organisatie en goedkeuringen blijven aan de klant.",
  "Not available on this server": "Niet beschikbaar op deze server",
  "Not available while the store is locked": "Niet beschikbaar zolang de winkel vergrendeld is",
  "Not enough in your wallet": "Onvoldoende saldo in uw wallet",
  "Not enough points": "Onvoldoende punten",
  "Not enough trading history to forecast yet (four weeks)":
    "Nog te weinig verkoopgeschiedenis voor een prognose (vier weken)",
  "Not found": "Niet gevonden",
  "Not found.": "Niet gevonden.",
  "Not on a trip: location is not shared": "Niet bezig met een rit: de locatie wordt niet gedeeld",
  "Not on the menu: {bad}": "Staat niet op het menu: {bad}",
  "Not on this store's staff list": "Staat niet op de personeelslijst van deze winkel",
  "Not one of your deliveries": "Dit is niet een van uw bezorgingen",
  "Not open right now": "Op dit moment niet open",
  "Not restarted: {x}": "Niet opnieuw gestart: {x}",
  "Not set up yet: {x}.": "Nog niet ingesteld: {x}.",
  "Not set up: {x}.": "Niet ingesteld: {x}.",
  "Not taking orders right now": "Op dit moment worden geen bestellingen aangenomen",
  "Not your event": "Niet uw evenement",
  "Not your store": "Niet uw winkel",
  "Note: at most 120 characters": "Notitie: maximaal 120 tekens",
  "Nothing on this order that the voucher can pay":
    "In deze bestelling zit niets dat met de bon kan worden betaald",
  "Nothing recorded for this person in the period": "Voor deze persoon is in de periode niets vastgelegd",
  "Nothing rostered in the week of {from}": "Niets ingeroosterd in de week van {from}",
  "Nothing rostered this week": "Deze week is er niets ingeroosterd",
  "Nothing to order from this supplier now": "Er valt nu niets te bestellen bij deze leverancier",
  "Nothing was counted on the sheet": "Op de tellijst is niets geteld",
  "Notifications are not set up": "Meldingen zijn niet ingesteld",
  "Notifications are not set up on this server": "Meldingen zijn niet ingesteld op deze server",
  "Number of uses: 1 or more, or empty for no limit":
    "Aantal keer te gebruiken: 1 of meer, of leeg voor geen limiet",
  "Off-site backup storage is not set up.": "Externe back-upopslag is niet ingesteld.",
  "Official assessments are done by head office or regional managers":
    "Officiële beoordelingen worden gedaan door het hoofdkantoor of regiomanagers",
  "Offline alert: 5 to 720 minutes": "Offlinewaarschuwing: 5 tot 720 minuten",
  "Offline limit: 1 hour to 14 days": "Offlinelimiet: 1 uur tot 14 dagen",
  "One of the invoices chosen is already paid (or not in the stores you see)":
    "Een van de gekozen facturen is al betaald (of hoort niet bij de winkels die u ziet)",
  "Online ordering is not available for this restaurant right now.":
    "Online bestellen is voor dit restaurant op dit moment niet beschikbaar.",
  "Only PDFs and photos (JPEG, PNG or WebP) can be read. Save other files as a PDF first.":
    "Alleen PDF's en foto's (JPEG, PNG of WebP) kunnen worden gelezen. Sla andere bestanden eerst op als PDF.",
  "Only a draft can be published": "Alleen een concept kan worden gepubliceerd",
  "Only a fixed action is verified": "Alleen een opgelost actiepunt wordt gecontroleerd",
  "Only a franchisor admin can change AI settings.":
    "Alleen een franchisegever-beheerder kan de AI-instellingen wijzigen.",
  "Only a franchisor admin can change fraud protection":
    "Alleen een franchisegever-beheerder kan de fraudebescherming wijzigen",
  "Only a franchisor admin can change school holidays":
    "Alleen een franchisegever-beheerder kan de schoolvakanties wijzigen",
  "Only a franchisor admin can change the Google settings.":
    "Alleen een franchisegever-beheerder kan de Google-instellingen wijzigen.",
  "Only a franchisor admin can change the card payment settings.":
    "Alleen een franchisegever-beheerder kan de instellingen voor kaartbetalingen wijzigen.",
  "Only a franchisor admin can change the organisation's health checks":
    "Alleen een franchisegever-beheerder kan de statuscontroles van de organisatie wijzigen",
  "Only a franchisor admin can change the organisation's planning settings":
    "Alleen een franchisegever-beheerder kan de planningsinstellingen van de organisatie wijzigen",
  "Only a franchisor admin can change who is notified":
    "Alleen een franchisegever-beheerder kan wijzigen wie meldingen krijgt",
  "Only a franchisor admin can see or change API keys.":
    "Alleen een franchisegever-beheerder kan API-sleutels bekijken of wijzigen.",
  "Only a franchisor admin can see or change how delivery-app orders come in.":
    "Alleen een franchisegever-beheerder kan bekijken of wijzigen hoe bestellingen van bezorgapps binnenkomen.",
  "Only a franchisor admin can see or change the Uber Eats connection.":
    "Alleen een franchisegever-beheerder kan de Uber Eats-koppeling bekijken of wijzigen.",
  "Only a franchisor admin can see or change the WhatsApp settings.":
    "Alleen een franchisegever-beheerder kan de WhatsApp-instellingen bekijken of wijzigen.",
  "Only a franchisor admin can see or change the Zuvazizaver connection.":
    "Alleen een franchisegever-beheerder kan de Zuvazizaver-koppeling bekijken of wijzigen.",
  "Only a franchisor admin can switch live monitoring on or off":
    "Alleen een franchisegever-beheerder kan live monitoring aan- of uitzetten",
  "Only a franchisor admin can switch these tools on or off for the organisation":
    "Alleen een franchisegever-beheerder kan deze tools voor de organisatie aan- of uitzetten",
  "Only a head office admin can see this": "Alleen een beheerder van het hoofdkantoor kan dit zien",
  "Only a sent order can be closed": "Alleen een verzonden bestelling kan worden afgesloten",
  "Only an organisation admin can change the PIN length":
    "Alleen een organisatiebeheerder kan de lengte van de PIN wijzigen",
  "Only an organisation admin can change the default for every store":
    "Alleen een organisatiebeheerder kan de standaard voor alle winkels wijzigen",
  "Only head office (an admin or the brand manager) can recompute recipes":
    "Alleen het hoofdkantoor (een beheerder of de merkmanager) kan recepten herberekenen",
  "Only head office (franchisor admins and the brand manager) manages menus and which stores sell them":
    "Alleen het hoofdkantoor (franchisegever-beheerders en de merkmanager) beheert de menu's en welke winkels ze voeren",
  "Only head office admins and brand managers change upselling":
    "Alleen beheerders van het hoofdkantoor en merkmanagers wijzigen upselling",
  "Only head office admins and brand managers do this":
    "Alleen beheerders van het hoofdkantoor en merkmanagers doen dit",
  "Only head office can change the account defaults":
    "Alleen het hoofdkantoor kan de standaardinstellingen voor rekeningen wijzigen",
  "Only head office can change the account mapping":
    "Alleen het hoofdkantoor kan de toewijzing van rekeningen wijzigen",
  "Only head office can change the invoice checks":
    "Alleen het hoofdkantoor kan de factuurcontroles wijzigen",
  "Only head office can publish templates.": "Alleen het hoofdkantoor kan sjablonen publiceren.",
  "Only head office can remove templates.": "Alleen het hoofdkantoor kan sjablonen verwijderen.",
  "Only head office can set the sport data key":
    "Alleen het hoofdkantoor kan de sleutel voor sportgegevens instellen",
  "Only head office cancels a voucher valid at other stores":
    "Alleen het hoofdkantoor annuleert een bon die ook in andere winkels geldig is",
  "Only head office or the brand manager can change a store's health checks":
    "Alleen het hoofdkantoor of de merkmanager kan de statuscontroles van een winkel wijzigen",
  "Only head office or the brand manager can change a store's planning settings":
    "Alleen het hoofdkantoor of de merkmanager kan de planningsinstellingen van een winkel wijzigen",
  "Only head office or the brand manager can change a store's tools":
    "Alleen het hoofdkantoor of de merkmanager kan de tools van een winkel wijzigen",
  "Only head office or the franchisee can add credit notes and charges":
    "Alleen het hoofdkantoor of de franchisenemer kan creditnota's en kosten toevoegen",
  "Only head office or the franchisee can change a store's account defaults":
    "Alleen het hoofdkantoor of de franchisenemer kan de standaardinstellingen voor rekeningen van een winkel wijzigen",
  "Only head office or the franchisee can change a store's accounts":
    "Alleen het hoofdkantoor of de franchisenemer kan de rekeningen van een winkel wijzigen",
  "Only head office or the franchisee can change customer accounts":
    "Alleen het hoofdkantoor of de franchisenemer kan klantrekeningen wijzigen",
  "Only head office or the franchisee can send statements":
    "Alleen het hoofdkantoor of de franchisenemer kan overzichten versturen",
  "Only head office or the franchisee cancels vouchers":
    "Alleen het hoofdkantoor of de franchisenemer annuleert bonnen",
  "Only head office or the franchisee makes vouchers":
    "Alleen het hoofdkantoor of de franchisenemer maakt bonnen aan",
  "Only head office or the store owner can change the expense accounts":
    "Alleen het hoofdkantoor of de winkeleigenaar kan de kostenrekeningen wijzigen",
  "Only head office's admins and brand managers, the store's owner and Korvu support can view tills":
    "Alleen beheerders van het hoofdkantoor, merkmanagers, de winkeleigenaar en Korvu-support kunnen meekijken op kassa's",
  "Only head office's admins, the store's owner and Korvu support can restart devices":
    "Alleen beheerders van het hoofdkantoor, de winkeleigenaar en Korvu-support kunnen apparaten opnieuw starten",
  "Only head office's admins, the store's owner and support can open a device's settings":
    "Alleen beheerders van het hoofdkantoor, de winkeleigenaar en support kunnen de instellingen van een apparaat openen",
  "Only head office, the franchisee or a regional manager can add credit notes and adjustments":
    "Alleen het hoofdkantoor, de franchisenemer of een regiomanager kan creditnota's en correcties toevoegen",
  "Only the brand team can change menu costs": "Alleen het merkteam kan de kostprijzen van het menu wijzigen",
  "Only the brand team can edit the brand menu": "Alleen het merkteam kan het merkmenu bewerken",
  "Only the brand team can import into the brand menu": "Alleen het merkteam kan in het merkmenu importeren",
  "Only the franchisor's admins can set franchise agreements":
    "Alleen de beheerders van de franchisegever kunnen franchiseovereenkomsten instellen",
  "Only the operator who asked for this access can use it.":
    "Alleen de operator die deze toegang heeft aangevraagd, kan die gebruiken.",
  "Only the organisation's admins change this": "Alleen de beheerders van de organisatie wijzigen dit",
  "Only the organisation's admins see this": "Alleen de beheerders van de organisatie zien dit",
  "Only the owner can delete this report.": "Alleen de eigenaar kan dit rapport verwijderen.",
  "Only the owner can schedule this report.": "Alleen de eigenaar kan dit rapport inplannen.",
  "Only the owner can share this report.": "Alleen de eigenaar kan dit rapport delen.",
  "Only the owner or head office can change the morning briefing":
    "Alleen de eigenaar of het hoofdkantoor kan de ochtendbriefing wijzigen",
  "Only the owner, head office or the store's manager can change bookings":
    "Alleen de eigenaar, het hoofdkantoor of de winkelmanager kan reserveringen wijzigen",
  "Only the person it is assigned to (or the store's managers) marks it fixed":
    "Alleen degene aan wie het is toegewezen (of een manager van de winkel) markeert het als opgelost",
  "Only tills and screens can be restarted from here":
    "Alleen kassa's en schermen kunnen vanaf hier opnieuw worden gestart",
  "Operations intelligence is not reachable right now. The tills and the rest of HQ are not affected.":
    "Operationele inzichten zijn op dit moment niet bereikbaar. De kassa's en de rest van HQ worden niet beïnvloed.",
  "Operations intelligence is not set up on this server.":
    "Operationele inzichten zijn niet ingesteld op deze server.",
  "Order #{number} is already with a driver": "Bestelling #{number} is al bij een bezorger",
  "Order #{number} is not paid yet. Delivery orders are paid before dispatch":
    "Bestelling #{number} is nog niet betaald. Bezorgbestellingen worden vóór vertrek betaald",
  "Order #{number} is voided": "Bestelling #{number} is geannuleerd",
  "Order #{number} was already marked not delivered":
    "Bestelling #{number} was al gemarkeerd als niet bezorgd",
  "Order not found": "Bestelling niet gevonden",
  "Order status messages are not available on this server.":
    "Berichten over de bestelstatus zijn niet beschikbaar op deze server.",
  "Order {external} was already received with different contents":
    "Bestelling {external} is al ontvangen met een andere inhoud",
  "Organisation not found": "Organisatie niet gevonden",
  "Owners and managers above the store set sales targets":
    "Eigenaren en managers boven winkelniveau stellen omzetdoelen in",
  "PDF is larger than 20 MB": "De PDF is groter dan 20 MB",
  "PDFs must be under {x} MB": "PDF's moeten kleiner zijn dan {x} MB",
  "PIN must be 4-6 digits": "PIN moet 4-6 cijfers zijn",
  "PINs are {PIN_MIN} to {PIN_MAX} digits": "PIN's hebben {PIN_MIN} tot {PIN_MAX} cijfers",
  "PINs are {len} digits": "PIN's hebben {len} cijfers",
  POST: "POST",
  "POST an order here": "Stuur hier een bestelling heen met POST",
  "POST only": "Alleen POST",
  "Par levels must be zero or more": "Streefvoorraden moeten nul of meer zijn",
  "Part of this order was delivered: close it instead":
    "Een deel van deze bestelling is geleverd: sluit de bestelling in plaats daarvan af",
  "Pay at the till today: the till can't be reached right now, so no payment can be taken here.":
    "Betaal vandaag aan de kassa: de kassa is nu niet bereikbaar, dus hier kan niet worden betaald.",
  "Pay-out not found": "Opname niet gevonden",
  "PayFast takes rand only: it is for organisations in South Africa (Organisation → Country and currency).":
    "PayFast accepteert alleen rand: het is voor organisaties in Zuid-Afrika (Organisatie → Land en valuta).",
  "Paying at the table is switched off here. Please pay your waiter.":
    "Betalen aan tafel staat hier uit. Betaal alstublieft bij uw ober.",
  "Payment could not start. Please try again": "De betaling kon niet worden gestart. Probeer het opnieuw",
  "Payment could not start: {description}": "De betaling kon niet worden gestart: {description}",
  "Payment not found": "Betaling niet gevonden",
  "Payment terms: 0 to 120 days after the statement": "Betalingstermijn: 0 tot 120 dagen na het overzicht",
  "Payments taken by a delivery app or online cannot be changed":
    "Betalingen via een bezorgapp of online kunnen niet worden gewijzigd",
  "Petty cash is for head office and the stores": "De kleine kas is voor het hoofdkantoor en de winkels",
  "Phone number ID {id} is already connected to another organisation on this server.":
    "Telefoonnummer-ID {id} is al gekoppeld aan een andere organisatie op deze server.",
  "Phone number ID {id} is listed twice.": "Telefoonnummer-ID {id} staat twee keer in de lijst.",
  "Photo must be a JPEG/PNG under 400 KB": "De foto moet een JPEG/PNG van minder dan 400 KB zijn",
  "Photo not found": "Foto niet gevonden",
  "Photos must be under {x} MB": "Foto's moeten kleiner zijn dan {x} MB",
  "Pick a colleague at this store": "Kies een collega van deze winkel",
  "Pick a date range.": "Kies een periode.",
  "Pick a day that has started": "Kies een dag die al is begonnen",
  "Pick a file format": "Kies een bestandsformaat",
  "Pick a gift voucher or a promo voucher": "Kies een cadeaubon of een actiebon",
  "Pick a month like 2026-09": "Kies een maand zoals 2026-09",
  "Pick a payroll layout that takes codes": "Kies een loonindeling die met codes werkt",
  "Pick a province": "Kies een provincie",
  "Pick a restaurant first": "Kies eerst een restaurant",
  "Pick a staff member": "Kies een personeelslid",
  "Pick a start and end date.": "Kies een begin- en einddatum.",
  "Pick a stock item": "Kies een voorraadartikel",
  "Pick a stock location for each": "Kies voor elk een voorraadlocatie",
  "Pick a store": "Kies een winkel",
  "Pick a supplier": "Kies een leverancier",
  "Pick a time that has passed": "Kies een tijd die al voorbij is",
  "Pick a tip from the list, or type an amount": "Kies een fooi uit de lijst of typ een bedrag",
  "Pick an expense account": "Kies een kostenrekening",
  "Pick an opening and a closing count": "Kies een begin- en een eindtelling",
  "Pick at least one brand, or all brands.": "Kies minstens één merk, of alle merken.",
  "Pick at least one line": "Kies minstens één regel",
  "Pick at least one permission.": "Kies minstens één recht.",
  "Pick at least one store": "Kies minstens één winkel",
  "Pick at least one store, or leave the stores open.":
    "Kies minstens één winkel, of laat de keuze van winkels open.",
  "Pick at most 120 days": "Kies maximaal 120 dagen",
  "Pick at most 400 days": "Kies maximaal 400 dagen",
  "Pick at most {max} days": "Kies maximaal {max} dagen",
  "Pick cash, card, QR or voucher": "Kies contant, kaart, QR of bon",
  "Pick clock in, clock out, break start or break end":
    "Kies inklokken, uitklokken, begin pauze of einde pauze",
  "Pick one of the customer accounts": "Kies een van de klantrekeningen",
  "Pick one of the stock locations": "Kies een van de voorraadlocaties",
  "Pick one of the store's stock locations": "Kies een van de voorraadlocaties van de winkel",
  "Pick one of the till roles for {name}": "Kies een van de kassarollen voor {name}",
  "Pick one of your brands for each Mr D group.": "Kies voor elke Mr D-groep een van uw merken.",
  "Pick the date (not in the future)": "Kies de datum (niet in de toekomst)",
  "Pick the date and time of the event (not in the past)":
    "Kies de datum en tijd van het evenement (niet in het verleden)",
  "Pick the date it was paid": "Kies de datum waarop is betaald",
  "Pick the date it was paid (not in the future)": "Kies de datum waarop is betaald (niet in de toekomst)",
  "Pick the date like 2026-10-31": "Kies de datum, zoals 2026-10-31",
  "Pick the day of the week": "Kies de dag van de week",
  "Pick the day the price starts": "Kies de dag waarop de prijs ingaat",
  "Pick the day to recompute from": "Kies vanaf welke dag moet worden herberekend",
  "Pick the last day of the promotion (on or after the first)":
    "Kies de laatste dag van de actie (op of na de eerste)",
  "Pick the new time": "Kies de nieuwe tijd",
  "Pick the quiet hours the discount applies to": "Kies de rustige uren waarvoor de korting geldt",
  "Pick the shift": "Kies de dienst",
  "Pick the statement date": "Kies de datum van het overzicht",
  "Pick the stations this screen shows (none = every station)":
    "Kies de stations die dit scherm toont (geen = alle stations)",
  "Pick the store this is for": "Kies de winkel waarvoor dit is",
  "Pick the store(s) the event is for": "Kies de winkel(s) waarvoor het evenement is",
  "Pick the stores": "Kies de winkels",
  "Pick the stores to put on this menu": "Kies de winkels die dit menu krijgen",
  "Pick the supplier first": "Kies eerst de leverancier",
  "Pick the time": "Kies de tijd",
  "Pick the weekday of the statement": "Kies de weekdag van het overzicht",
  "Pick two different locations": "Kies twee verschillende locaties",
  "Pick up the order first": "Haal eerst de bestelling op",
  "Pick what to count": "Kies wat er geteld moet worden",
  "Pick where the stock comes from and where it goes":
    "Kies waar de voorraad vandaan komt en waar die heen gaat",
  "Pick who owns the course": "Kies wie eigenaar van de cursus is",
  Pictures: "Afbeeldingen",
  "Please add a phone number.": "Vul een telefoonnummer in.",
  "Please add a valid email address.": "Vul een geldig e-mailadres in.",
  "Please add a valid mobile number, e.g. 082 123 4567.":
    "Vul een geldig mobiel nummer in, bijv. 082 123 4567.",
  "Please add an email address we can reply to.": "Vul een e-mailadres in waarop we kunnen antwoorden.",
  "Please add the name of your business.": "Vul de naam van uw zaak in.",
  "Please add your company name.": "Vul je bedrijfsnaam in.",
  "Please add your company's registration number.": "Vul het registratienummer van je bedrijf in.",
  "Please add your name.": "Voeg uw naam toe.",
  "Please log in": "Log in alstublieft",
  "Please sign in": "Meld u aan",
  "Please tell us about the clients you look after now.": "Vertel ons over de klanten die je nu bedient.",
  "Please tick that we may contact you about this application.":
    "Vink aan dat we contact met je mogen opnemen over deze aanvraag.",
  "Postgres bridge failed: {x}": "Postgres-brug mislukt: {x}",
  "Postgres connection lost: {why}": "Verbinding met Postgres verbroken: {why}",
  "Postgres did not answer within {waitMs} ms ({x})": "Postgres antwoordde niet binnen {waitMs} ms ({x})",
  "Postmark answered HTTP {status}": "Postmark antwoordde met HTTP {status}",
  "Price must be zero or more": "De prijs moet nul of meer zijn",
  "Quantities must be zero or more": "Hoeveelheden moeten nul of meer zijn",
  "Quote not found": "Offerte niet gevonden",
  "Read-only": "Alleen-lezen",
  "Read-only access": "Alleen leestoegang",
  'Reading invoices is off: switch on "Read supplier invoices" in Organisation → AI assistance':
    'Facturen lezen staat uit: zet "Leveranciersfacturen lezen" aan in Organisatie → AI-ondersteuning',
  "Reading menus with AI is switched off for your organisation. A franchisor admin can switch it on in Organisation → AI assistant.":
    "Menu's lezen met AI staat uit voor uw organisatie. Een franchisegever-beheerder kan het aanzetten in Organisatie → AI-assistent.",
  "Redeem at least {min_redeem} points": "Wissel minstens {min_redeem} punten in",
  "Releases are published by Korvu (tools/release-edge with the HQ token)":
    "Releases worden door Korvu gepubliceerd (tools/release-edge met het HQ-token)",
  "Remote view is off for this organisation (Organisation → Settings)":
    "Meekijken op afstand staat uit voor deze organisatie (Organisatie → Instellingen)",
  "Remote view is off, view or control": "Meekijken op afstand staat op uit, kijken of bedienen",
  "Reply-to is not a valid email address.": "Het antwoordadres is geen geldig e-mailadres.",
  "Report definition missing.": "De rapportdefinitie ontbreekt.",
  "Report not found.": "Rapport niet gevonden.",
  "Request not found": "Verzoek niet gevonden",
  "Review themes are switched off for your organisation. A franchisor admin can turn them on in Organisation → AI.":
    "Recensiethema's staan uit voor uw organisatie. Een franchisegever-beheerder kan ze aanzetten in Organisatie → AI.",
  "Reviews are not available on this server.": "Recensies zijn niet beschikbaar op deze server.",
  "Role must be till, kds or board": "Rol moet till, kds of board zijn",
  "Rosters are not available": "Roosters zijn niet beschikbaar",
  SMS: "SMS",
  "SMS is not set up on this server": "SMS is niet ingesteld op deze server",
  "SOP search is not configured": "Zoeken in SOP's is niet geconfigureerd",
  "Save the OAuth client ID and secret first.": "Sla eerst de OAuth-client-ID en het clientgeheim op.",
  "Save the secret key first.": "Sla eerst de secret key op.",
  "Save the video as MP4 (H.264): this is a QuickTime or audio file.":
    "Sla de video op als MP4 (H.264): dit is een QuickTime- of audiobestand.",
  "Saved card not found": "Opgeslagen kaart niet gevonden",
  "Say briefly why you could not deliver": "Geef kort aan waarom u niet kon bezorgen",
  "Say from how many guests the service charge is added":
    "Geef aan vanaf hoeveel gasten servicekosten worden berekend",
  "Say what is still wrong": "Geef aan wat er nog niet goed is",
  "Say what it is for": "Geef aan waarvoor het is",
  "Say what the credit note or charge is for": "Geef aan waarvoor de creditnota of de kosten zijn",
  "Say what was done": "Geef aan wat er is gedaan",
  "Say what was done (a short note)": "Geef aan wat er is gedaan (een korte notitie)",
  "Say what was found and decided (a short note)":
    "Geef aan wat er is vastgesteld en besloten (een korte notitie)",
  "Say why it is cancelled": "Geef aan waarom het wordt geannuleerd",
  "Say why it is not a problem": "Geef aan waarom het geen probleem is",
  "Say why it is reversed": "Geef aan waarom het wordt teruggeboekt",
  "Say why it is voided": "Geef aan waarom het wordt geannuleerd",
  "Say why the tender is being corrected": "Geef aan waarom de betaalwijze wordt gecorrigeerd",
  "Say why the time is being changed": "Geef aan waarom de tijd wordt gewijzigd",
  "Say why the voucher is cancelled": "Geef aan waarom de bon wordt geannuleerd",
  "Say why you need access (the client sees this).":
    "Geef aan waarom u toegang nodig hebt (de klant ziet dit).",
  "Schedule not found": "Schema niet gevonden",
  'School holiday "{x}": from and to as dates, from first':
    'Schoolvakantie "{x}": van en tot als datums, van eerst',
  "Security check failed, please try again": "De beveiligingscontrole is mislukt, probeer het opnieuw",
  "Send rosters to staff by email, SMS, both, or not at all":
    "Stuur roosters naar het personeel per e-mail, SMS, beide of helemaal niet",
  "Send the list of roles": "Stuur de lijst met rollen",
  "Send the order first": "Verstuur eerst de bestelling",
  "Send the tools as { name: true | false }": "Stuur de tools als { name: true | false }",
  "Server settings are for this server's administrators.":
    "Serverinstellingen zijn voor de beheerders van deze server.",
  "Service charge: 0.5% to 50%": "Servicekosten: 0,5% tot 50%",
  "Service charge: from 1 to 99 guests": "Servicekosten: vanaf 1 tot 99 gasten",
  "Set a supplier for these items first (HQ → Stock → Purchasing)":
    "Stel eerst een leverancier in voor deze artikelen (HQ → Voorraad → Inkoop)",
  "Set up WhatsApp first: connect a WhatsApp number for this brand above, then switch on order status messages.":
    "Stel eerst WhatsApp in: koppel hierboven een WhatsApp-nummer voor dit merk en zet daarna berichten over de bestelstatus aan.",
  "Set {x} before switching the backup on.": "Stel {x} in voordat u de back-up aanzet.",
  "Set {x} first.": "Stel eerst {x} in.",
  "Shift not found": "Dienst niet gevonden",
  "Sign in again": "Meld u opnieuw aan",
  "Sign in with Google is not set up on this server. Sign in with your email and password.":
    "‘Inloggen met Google’ is niet ingesteld op deze server. Log in met je e-mailadres en wachtwoord.",
  "Slow down": "Rustig aan",
  "Slow down a little": "Doe het iets rustiger aan",
  "Someone else approves your own change": "Iemand anders moet uw eigen wijziging goedkeuren",
  "Someone other than the person who fixed it verifies it":
    "Iemand anders dan degene die het heeft opgelost, controleert het",
  "Something went wrong": "Er is iets misgegaan",
  "Something went wrong. Please try again.": "Er is iets misgegaan. Probeer het opnieuw.",
  "Speed of service is not available on this server.": "Servicesnelheid is niet beschikbaar op deze server.",
  "Spend at least {x} to use this voucher": "Besteed minstens {x} om deze bon te gebruiken",
  "Split between 2 and 30 people": "Splits over 2 tot 30 personen",
  "Sport: a list of {x}": "Sport: een lijst van {x}",
  "Staff get 1 to 30 minutes to answer an order.":
    "Het personeel krijgt 1 tot 30 minuten om op een bestelling te reageren.",
  'Staff member "{staff}" not found': 'Personeelslid "{staff}" niet gevonden',
  "Staff still have the {name} role: give them another role first":
    "Er is nog personeel met de rol {name}: geef hun eerst een andere rol",
  "Staff training is not on at this store": "Personeelstraining staat niet aan in deze winkel",
  "Staff training is not on for your stores": "Personeelstraining staat niet aan voor je winkels",
  "Statements: weekly, fortnightly or monthly": "Overzichten: wekelijks, tweewekelijks of maandelijks",
  "Status: open, confirmed or dismissed": "Status: open, bevestigd of genegeerd",
  "Status: open, reviewing or closed": "Status: open, in onderzoek of gesloten",
  "Stock figures are not available on this server.": "Voorraadcijfers zijn niet beschikbaar op deze server.",
  "Stock is not available": "Voorraad is niet beschikbaar",
  "Stock is not available on this server": "Voorraad is niet beschikbaar op deze server",
  "Store managers and above change a store's courses":
    "Winkelmanagers en hoger wijzigen de cursussen van een winkel",
  "Store managers and above sign off training": "Winkelmanagers en hoger tekenen trainingen af",
  "Store not found": "Winkel niet gevonden",
  "Store not found (or Staff training is not on for it)":
    "Winkel niet gevonden (of Personeelstraining staat er niet aan)",
  "Store not found (or Store assessments is not on for it)":
    "Winkel niet gevonden (of Vestigingsbeoordelingen staat er niet aan)",
  "Store set-up is not available on this server.": "Winkels instellen is niet beschikbaar op deze server.",
  "Store {id} belongs to another organisation": "Winkel {id} hoort bij een andere organisatie",
  "Stripe answered {status}: {x}": "Stripe antwoordde met {status}: {x}",
  "Suggest this week or a later one": "Vraag een voorstel voor deze week of een latere",
  "Suggested orders are": "Voorgestelde bestellingen staan",
  "Suggested rosters are off for this store (HQ → Planning → Settings)":
    "Voorgestelde roosters staan uit voor deze winkel (HQ → Planning → Instellingen)",
  "Supplier not found": "Leverancier niet gevonden",
  "Support access is read-only here": "Supporttoegang is hier alleen-lezen",
  "Support can look but not change alerts": "Support kan waarschuwingen bekijken maar niet wijzigen",
  "Support can look but not change case files": "Support kan dossiers bekijken maar niet wijzigen",
  "Support sessions cannot change the main till": "Supportsessies kunnen de hoofdkassa niet wijzigen",
  "Support sessions cannot remove screens": "Supportsessies kunnen geen schermen verwijderen",
  "Support sessions cannot unlock, lock or release tablets":
    "Supportsessies kunnen tablets niet ontgrendelen, vergrendelen of vrijgeven",
  "Swap request not found": "Ruilverzoek niet gevonden",
  "Switch Mr D direct on for the organisation first (Organisation → Mr D).":
    "Zet eerst Mr D direct aan voor de organisatie (Organisatie → Mr D).",
  "Switch Uber Eats direct on for the organisation first (Organisation → Uber Eats).":
    "Zet eerst Uber Eats direct aan voor de organisatie (Organisatie → Uber Eats).",
  "Take 1 to 3 orders per trip": "Neem 1 tot 3 bestellingen per rit mee",
  "Take a photo of the invoice first": "Maak eerst een foto van de factuur",
  "Take control first": "Neem eerst de bediening over",
  "Team: one of {x}, or none": "Team: een van {x}, of geen",
  "Template not found": "Sjabloon niet gevonden",
  "Template not found.": "Sjabloon niet gevonden.",
  "That Google location is already linked to {x}.": "Die Google-locatie is al gekoppeld aan {x}.",
  "That PDF has {pages} pages: upload at most {maxPdfPages} at a time (just the menu pages)":
    "Die PDF heeft {pages} pagina's: upload er hoogstens {maxPdfPages} tegelijk (alleen de menupagina's)",
  "That address is already used by another organisation.":
    "Dat adres wordt al door een andere organisatie gebruikt.",
  "That address is not an image": "Dat adres is geen afbeelding",
  "That address is reserved. Pick another one.": "Dat adres is gereserveerd. Kies een ander.",
  "That address is taken.": "Dat adres is al bezet.",
  "That address is too long.": "Dat adres is te lang.",
  "That code has expired. Ask your manager for a new one.":
    "Die code is verlopen. Vraag uw manager om een nieuwe.",
  "That code is for a {role}": "Die code is voor een apparaat van het type {role}",
  "That code is in use": "Die code is al in gebruik",
  "That code is not valid. Check it, or ask your manager for a set-up link.":
    "Die code is niet geldig. Controleer de code of vraag uw manager om een installatielink.",
  "That code was already used": "Die code is al gebruikt",
  "That course does not reach this store": "Die cursus geldt niet voor deze winkel",
  "That date range is too long for this breakdown (at most {max} days).":
    "Die periode is te lang voor deze uitsplitsing (hoogstens {max} dagen).",
  "That device has not connected to head office":
    "Dat apparaat heeft nog geen verbinding gemaakt met het hoofdkantoor",
  "That device is not blocked": "Dat apparaat is niet geblokkeerd",
  "That does not look like a Google Maps API key (they start with AIza and hold no spaces).":
    "Dat lijkt geen API-sleutel van Google Maps (die beginnen met AIza en bevatten geen spaties).",
  "That does not look like a Google OAuth client ID (it ends in .apps.googleusercontent.com).":
    "Dat lijkt geen OAuth-client-ID van Google (die eindigt op .apps.googleusercontent.com).",
  "That does not look like a Google OAuth client secret (they usually start with GOCSPX-).":
    "Dat lijkt geen OAuth-clientgeheim van Google (die beginnen meestal met GOCSPX-).",
  "That does not look like a Meta access token. Copy the permanent token of your System User (Business Settings → System users → Generate token).":
    "Dat lijkt geen toegangstoken van Meta. Kopieer het permanente token van uw System User (Business Settings → System users → Generate token).",
  "That does not look like a Postmark Server API token (Postmark → your server → API Tokens).":
    "Dat lijkt geen Server API-token van Postmark (Postmark → uw server → API Tokens).",
  "That does not look like a TheSportsDB key (letters and numbers only)":
    "Dat lijkt geen TheSportsDB-sleutel (alleen letters en cijfers)",
  "That does not look like a secret access key (40 characters, shown once when the key is created).":
    "Dat lijkt geen geheime toegangssleutel (40 tekens, eenmalig getoond bij het aanmaken van de sleutel).",
  "That does not look like an Anthropic API key (they start with sk-ant-)":
    "Dat lijkt geen API-sleutel van Anthropic (die beginnen met sk-ant-)",
  "That does not look like an OAuth client ID (it ends in .apps.googleusercontent.com).":
    "Dat lijkt geen OAuth-client-ID (die eindigt op .apps.googleusercontent.com).",
  "That does not look like an OAuth client secret.": "Dat lijkt geen OAuth-clientgeheim.",
  "That does not look like an access key ID (letters and digits, e.g. AKIA… or a 20-character Wasabi key).":
    "Dat lijkt geen toegangssleutel-ID (letters en cijfers, bijv. AKIA… of een Wasabi-sleutel van 20 tekens).",
  "That does not look like an app secret. Copy it from your Meta app: App settings → Basic → App secret.":
    "Dat lijkt geen app secret. Kopieer het uit uw Meta-app: App settings → Basic → App secret.",
  "That draft belongs to someone else": "Dat concept is van iemand anders",
  "That email address does not look right": "Dat e-mailadres lijkt niet te kloppen",
  "That email address doesn't look right": "Dat e-mailadres lijkt niet te kloppen",
  "That email already has a Korvu HQ login.": "Dat e-mailadres heeft al een Korvu HQ-login.",
  "That email already has a Korvu HQ login. Sign in instead.":
    "Dat e-mailadres heeft al een Korvu HQ-login. Meld u daarmee aan.",
  "That file belongs to someone else": "Dat bestand is van iemand anders",
  "That file has more menu than can be read in one go. Split the PDF, or upload photos of each page.":
    "Dat bestand bevat meer menu dan in één keer kan worden gelezen. Splits de PDF of upload foto's van elke pagina.",
  "That file is too big: up to {x} (this one is {x2}).":
    "Dat bestand is te groot: maximaal {x} (dit is {x2}).",
  "That file is too big: up to {x}.": "Dat bestand is te groot: maximaal {x}.",
  "That invoice is not on this account": "Die factuur staat niet op deze rekening",
  "That invoice was received already": "Die factuur is al ontvangen",
  "That invoice was received already: change it on the delivery":
    "Die factuur is al ontvangen: wijzig die bij de levering",
  "That is a big order: please order at the counter":
    "Dat is een grote bestelling: bestel alstublieft aan de balie",
  "That is not a valid address. Use letters, digits, dashes and dots, e.g. orders.example.com.":
    "Dat is geen geldig adres. Gebruik letters, cijfers, streepjes en punten, bijv. orders.example.com.",
  "That is not a voucher number: check the digits": "Dat is geen bonnummer: controleer de cijfers",
  "That is not an Uber store id.": "Dat is geen Uber-winkel-ID.",
  "That is the publishable key (pk_…). Paste the secret key: Stripe → Developers → API keys → Secret key (sk_live_ or sk_test_).":
    "Dat is de publishable key (pk_…). Plak de secret key: Stripe → Developers → API keys → Secret key (sk_live_ of sk_test_).",
  "That is your own organisation.": "Dat is uw eigen organisatie.",
  "That item is not in this period": "Dat artikel komt in deze periode niet voor",
  "That item was not sold in this period": "Dat artikel is in deze periode niet verkocht",
  "That lesson is not a sign-off": "Die les hoeft niet te worden afgetekend",
  "That menu does not exist (it may have been deleted)": "Dat menu bestaat niet (het is mogelijk verwijderd)",
  "That menu is incomplete: items, categories, ingredients, deals, sizes, toppings and stations are all required":
    "Dat menu is onvolledig: artikelen, categorieën, ingrediënten, deals, formaten, toppings en stations zijn allemaal vereist",
  "That order is not available for delivery": "Die bestelling is niet beschikbaar voor bezorging",
  "That password is too long.": "Dat wachtwoord is te lang.",
  "That payment is already {to}": "Die betaling staat al op {to}",
  "That payment was refunded; it cannot be corrected":
    "Die betaling is terugbetaald en kan niet worden gecorrigeerd",
  "That person cannot see this store": "Die persoon kan deze winkel niet zien",
  "That phone number ID is not one of yours.": "Die telefoonnummer-ID is niet van u.",
  "That photo belongs to another store": "Die foto hoort bij een andere winkel",
  "That photo is too big: the app shrinks photos, take it again":
    "Die foto is te groot: de app verkleint foto's, maak de foto opnieuw",
  "That punch was not found": "Die kloktijd is niet gevonden",
  "That redemption is for another voucher": "Die inwisseling hoort bij een andere bon",
  "That redemption was cancelled; try again": "Die inwisseling is geannuleerd; probeer het opnieuw",
  "That restaurant is not in the Korvu app": "Dat restaurant staat niet in de Korvu-app",
  "That saved card can't be used at this restaurant. Pay with a new card":
    "Die opgeslagen kaart kan in dit restaurant niet worden gebruikt. Betaal met een nieuwe kaart",
  "That shift is not one of your published shifts from today on":
    "Die dienst is niet een van uw gepubliceerde diensten vanaf vandaag",
  "That template is not available at this store": "Dat sjabloon is in deze winkel niet beschikbaar",
  "That time is before the clock-in": "Die tijd ligt vóór het inklokken",
  "That tip doesn't look right": "Die fooi lijkt niet te kloppen",
  "That voucher code is already used; choose another": "Die boncode is al in gebruik; kies een andere",
  "The AI key is set in the server environment (ANTHROPIC_API_KEY); remove it there.":
    "De AI-sleutel is ingesteld in de serveromgeving (ANTHROPIC_API_KEY); verwijder hem daar.",
  "The AI model could not read that file just now. Try again in a minute.":
    "Het AI-model kon dat bestand nu niet lezen. Probeer het over een minuut opnieuw.",
  "The Google Maps key is set in the server environment (KORVU_GOOGLE_MAPS_KEY). Change it there, or remove it to manage it here.":
    "De Google Maps-sleutel is ingesteld in de serveromgeving (KORVU_GOOGLE_MAPS_KEY). Wijzig hem daar, of verwijder hem om hem hier te beheren.",
  "The Google Maps key is set in the server environment (KORVU_GOOGLE_MAPS_KEY); remove it there.":
    "De Google Maps-sleutel is ingesteld in de serveromgeving (KORVU_GOOGLE_MAPS_KEY); verwijder hem daar.",
  "The Google sign-in took too long. Start again from HQ.":
    "De Google-inlog duurde te lang. Begin opnieuw vanuit HQ.",
  "The Mr D menu type is restaurant or group.": "Het Mr D-menutype is restaurant of group.",
  "The Mr D partner login is the email address Mr D registered for you.":
    "De Mr D-partnerlogin is het e-mailadres dat Mr D voor u heeft geregistreerd.",
  "The Mr D store id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "De Mr D-winkel-ID bestaat uit maximaal 64 letters, cijfers, punten, streepjes, dubbele punten of underscores.",
  "The Mr D uplift is a percentage from 0 to 100, or a whole number of cents per item.":
    "De Mr D-opslag is een percentage van 0 tot 100, of een geheel aantal centen per artikel.",
  "The OAuth client was removed. Save it again in HQ.":
    "De OAuth-client is verwijderd. Sla die opnieuw op in HQ.",
  "The Uber Eats uplift is a percentage from 0 to 100, or a whole number of cents per item.":
    "De Uber Eats-opslag is een percentage van 0 tot 100, of een geheel aantal centen per artikel.",
  "The Uber sign-in took too long. Start again from HQ.":
    "De aanmelding bij Uber duurde te lang. Begin opnieuw vanuit HQ.",
  "The VAT must be less than the amount": "De btw moet lager zijn dan het bedrag",
  "The WhatsApp Business Account ID is the long number in Meta (WhatsApp Manager → Account tools, or the API Setup page).":
    "De WhatsApp Business Account ID is het lange nummer in Meta (WhatsApp Manager → Account tools, of de pagina API Setup).",
  "The Zuvazizaver store id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "De Zuvazizaver-winkel-id bestaat uit maximaal 64 letters, cijfers, punten, streepjes, dubbele punten of underscores.",
  "The accounting export is for head office and franchisees":
    "De boekhoudexport is voor het hoofdkantoor en franchisenemers",
  "The agreement id is not valid": "De id van de overeenkomst is niet geldig",
  "The amount must be a positive whole number of cents":
    "Het bedrag moet een positief geheel aantal centen zijn",
  "The assessor or head office cancels an action":
    "De beoordelaar of het hoofdkantoor annuleert een actiepunt",
  "The assessor or head office changes this action":
    "De beoordelaar of het hoofdkantoor wijzigt dit actiepunt",
  "The assessor or head office verifies": "De beoordelaar of het hoofdkantoor controleert",
  'The assistant is switched off for your organisation. A franchisor admin can turn on "Ask your data" or "Answers from your SOPs" in Organisation → AI.':
    'De assistent staat uit voor uw organisatie. Een franchisegever-beheerder kan "Vraag het uw gegevens" of "Antwoorden uit uw SOP\'s" aanzetten in Organisatie → AI.',
  "The assistant isn't set up on this server.": "De assistent is niet ingesteld op deze server.",
  "The backup passphrase is set in the server environment (KORVU_BACKUP_PASSPHRASE); change it there.":
    "De back-upwachtzin is ingesteld in de serveromgeving (KORVU_BACKUP_PASSPHRASE); wijzig hem daar.",
  "The backup passphrase is set in the server environment; remove it there.":
    "De back-upwachtzin is ingesteld in de serveromgeving; verwijder hem daar.",
  "The backup passphrase may not start or end with a space.":
    "De back-upwachtzin mag niet met een spatie beginnen of eindigen.",
  "The backup passphrase needs at least {MIN_PASSPHRASE} characters (a few unrelated words is good).":
    "De back-upwachtzin moet minstens {MIN_PASSPHRASE} tekens hebben (een paar losse woorden zonder verband is prima).",
  "The backup storage is set in the server environment (KORVU_BACKUP_S3_*). Change it there, or remove it to manage it here.":
    "De back-upopslag is ingesteld in de serveromgeving (KORVU_BACKUP_S3_*). Wijzig die daar, of verwijder de instelling om die hier te beheren.",
  "The backup storage is set in the server environment; remove it there.":
    "De back-upopslag is ingesteld in de serveromgeving; verwijder die daar.",
  "The body is not JSON": "De inhoud is geen JSON",
  "The body is not valid JSON": "De inhoud is geen geldige JSON",
  "The brand already has a menu called {clean}": "Het merk heeft al een menu met de naam {clean}",
  "The brand sets this store's service style": "Het merk bepaalt de bedieningsvorm van deze winkel",
  "The card payment could not start. Please try again, or pay your waiter.":
    "De kaartbetaling kon niet worden gestart. Probeer het opnieuw of betaal bij uw ober.",
  "The card payment could not start: {description}":
    "De kaartbetaling kon niet worden gestart: {description}",
  "The client has not approved this request yet.": "De klant heeft dit verzoek nog niet goedgekeurd.",
  "The credit limit is an amount in cents, or none": "De kredietlimiet is een bedrag in centen, of geen",
  "The credit limit is an amount, or blank for none":
    "De kredietlimiet is een bedrag, of leeg voor geen limiet",
  "The dashboard is not available on this server.": "Het dashboard is niet beschikbaar op deze server.",
  "The default menu can't be deleted": "Het standaardmenu kan niet worden verwijderd",
  "The deposit is more than the quote": "De aanbetaling is hoger dan de offerte",
  "The device did not answer: its Korvu screen may be closed, or its app is too old to restart from head office":
    "Het apparaat antwoordde niet: het Korvu-scherm is mogelijk gesloten, of de app is te oud om vanaf het hoofdkantoor opnieuw te starten",
  "The discount is a % from 0 to 99": "De korting is een % van 0 tot 99",
  "The due day is YYYY-MM-DD": "De uiterste dag is JJJJ-MM-DD",
  "The endpoint is a host name like s3.example.com, or a URL.":
    "Het endpoint is een hostnaam zoals s3.example.com, of een URL.",
  "The endpoint is only the host (and port), without a path.":
    "Het endpoint is alleen de host (en poort), zonder pad.",
  "The error corrections report is not available on this server":
    "Het rapport met foutcorrecties is niet beschikbaar op deze server",
  "The event has passed. Change the date first.": "Het evenement is voorbij. Wijzig eerst de datum.",
  "The expiry date must be in the future": "De vervaldatum moet in de toekomst liggen",
  "The file is empty": "Het bestand is leeg",
  "The file is too big": "Het bestand is te groot",
  "The file is too short to be an encrypted Korvu backup file.":
    "Het bestand is te kort om een versleuteld Korvu-back-upbestand te zijn.",
  "The financial year starts in month 1 to 12": "Het boekjaar begint in maand 1 tot 12",
  "The folder may use letters, digits, dots, hyphens, underscores and slashes.":
    "De mapnaam mag letters, cijfers, punten, koppeltekens, underscores en schuine strepen bevatten.",
  "The forecast only reaches four weeks ahead": "De prognose gaat maar vier weken vooruit",
  "The form can't send right now. Please email {DEMO_INBOX}.":
    "Het formulier kan nu niet worden verzonden. Mail alstublieft naar {DEMO_INBOX}.",
  "The invoice pages are still uploading. Try again in a moment.":
    "De factuurpagina's worden nog geüpload. Probeer het zo opnieuw.",
  "The logo must be a PNG or WebP image": "Het logo moet een PNG- of WebP-afbeelding zijn",
  "The menu has {x} problem(s): {x2}": "Het menu heeft {x} probleem/problemen: {x2}",
  "The merchant ID is the number on your PayFast dashboard (Settings → Developer settings), e.g. 10012345.":
    "De merchant ID is het nummer op uw PayFast-dashboard (Settings → Developer settings), bijv. 10012345.",
  "The merchant key is the letters and numbers in PayFast under Settings → Developer settings, e.g. a1b2c3d4e5f6g.":
    "De merchant key is de reeks letters en cijfers in PayFast onder Settings → Developer settings, bijv. a1b2c3d4e5f6g.",
  "The name is too long (80 characters at most).": "De naam is te lang (hoogstens 80 tekens).",
  "The new price must be above zero": "De nieuwe prijs moet hoger zijn dan nul",
  "The order has no cart items": "De bestelling bevat geen artikelen uit de winkelwagen",
  "The order is already at the store: take the payment on the till":
    "De bestelling is al bij de winkel: reken af op de kassa",
  "The order is already at the store: void it on the till":
    "De bestelling is al bij de winkel: annuleer die op de kassa",
  "The order must reach the store before the event":
    "De bestelling moet vóór het evenement bij de winkel zijn",
  "The owner of this report no longer exists.": "De eigenaar van dit rapport bestaat niet meer.",
  "The period ends before it starts": "Het einde van de periode ligt vóór het begin",
  "The person who set up this schedule no longer has access.":
    "Degene die dit schema heeft ingesteld, heeft geen toegang meer.",
  "The prep list is": "De mise-en-placelijst staat",
  "The price variance is a % from 0 to 50": "De prijsafwijking is een % van 0 tot 50",
  "The rate limit must be a whole number from 1 to {MAX_RATE_PER_MIN} calls a minute.":
    "De aanroeplimiet moet een geheel getal van 1 tot {MAX_RATE_PER_MIN} aanroepen per minuut zijn.",
  "The region looks like eu-west-1.": "De regio ziet eruit als eu-west-1.",
  "The search model is not answering ({x}). It will retry by itself.":
    "Het zoekmodel antwoordt niet ({x}). Het wordt vanzelf opnieuw geprobeerd.",
  "The secret key starts with sk_live_, sk_test_ or rk_ (Stripe → Developers → API keys).":
    "De secret key begint met sk_live_, sk_test_ of rk_ (Stripe → Developers → API keys).",
  "The session is not live": "De sessie is niet live",
  "The sheet is too big": "Het blad is te groot",
  "The shift changed since the request: it is no longer theirs":
    "De dienst is sinds het verzoek gewijzigd en is niet meer van de aanvrager",
  "The shortest shift is longer than the longest": "De kortste dienst is langer dan de langste",
  "The signing secret starts with whsec_ (Stripe → Developers → Webhooks → your Korvu endpoint → Signing secret).":
    "Het ondertekeningsgeheim begint met whsec_ (Stripe → Developers → Webhooks → uw Korvu-endpoint → Signing secret).",
  "The start date is after the end date": "De begindatum ligt na de einddatum",
  "The start date is after the end date.": "De begindatum ligt na de einddatum.",
  "The store did not return an upload ID.": "De opslag gaf geen upload-ID terug.",
  "The store has no menu published": "De winkel heeft geen gepubliceerd menu",
  "The store sent no data.": "De winkel heeft geen gegevens gestuurd.",
  "The template language is the code Meta shows on the template, e.g. en, en_US or af.":
    "De sjabloontaal is de code die Meta bij het sjabloon toont, bijv. en, en_US of af.",
  "The time is HH:MM, e.g. 03:00.": "De tijd is UU:MM, bijv. 03:00.",
  "The voids report is not available on this server":
    "Het annuleringsrapport is niet beschikbaar op deze server",
  "The web till is not available on this server.": "De webkassa is niet beschikbaar op deze server.",
  "There are no unpublished changes": "Er zijn geen ongepubliceerde wijzigingen",
  "There is no open bill on this table.": "Er staat geen rekening open op deze tafel.",
  'There is no tool called "{x}".': 'Er is geen tool met de naam "{x}".',
  "This AI feature is switched off. A franchisor admin switches it on in Organisation → AI assistant.":
    "Deze AI-functie staat uit. Een franchisegever-beheerder zet die aan in Organisatie → AI-assistent.",
  "This Google sign-in has expired or was already used. Try again.":
    "Deze Google-inlog is verlopen of al gebruikt. Probeer het opnieuw.",
  "This Google sign-in link is not valid. Start again from HQ.":
    "Deze Google-inloglink is niet geldig. Begin opnieuw vanuit HQ.",
  "This Google sign-in was already used. Start again from HQ.":
    "Deze Google-inlog is al gebruikt. Begin opnieuw vanuit HQ.",
  "This Google sign-in was for another address. Try again here.":
    "Deze Google-inlog was voor een ander adres. Probeer het hier opnieuw.",
  "This Google sign-in was started in another browser. Try again here.":
    "Deze Google-inlog is in een andere browser gestart. Probeer het hier opnieuw.",
  "This Korvu server has no Uber Eats app yet (KORVU_UBER_CLIENT_ID and KORVU_UBER_CLIENT_SECRET).":
    "Deze Korvu-server heeft nog geen Uber Eats-app (KORVU_UBER_CLIENT_ID en KORVU_UBER_CLIENT_SECRET).",
  "This Korvu server has no Uber Eats app yet.": "Deze Korvu-server heeft nog geen Uber Eats-app.",
  "This MP4 has no index (moov): export it again from your video editor.":
    "Deze MP4 heeft geen index (moov): exporteer de video opnieuw uit uw videobewerker.",
  "This MP4 has no video track.": "Deze MP4 heeft geen videospoor.",
  "This MP4 index is too large to read.": "De index van deze MP4 is te groot om te lezen.",
  "This MP4 is HEVC (H.265), which many TVs cannot play: export it as H.264.":
    "Deze MP4 is HEVC (H.265), wat veel tv's niet kunnen afspelen: exporteer de video als H.264.",
  "This MP4 uses the {codec} codec: export it as H.264.":
    "Deze MP4 gebruikt de codec {codec}: exporteer de video als H.264.",
  "This PDF has no selectable text (it looks scanned). Export it from the original document, or run it through OCR first.":
    "Deze PDF bevat geen selecteerbare tekst (het lijkt een scan). Exporteer de PDF uit het originele document of haal hem eerst door OCR.",
  "This Uber sign-in link is not valid. Start again from HQ.":
    "Deze Uber-aanmeldlink is niet geldig. Begin opnieuw vanuit HQ.",
  "This Uber sign-in was already used. Start again from HQ.":
    "Deze Uber-aanmelding is al gebruikt. Begin opnieuw vanuit HQ.",
  "This WebM has no content.": "Deze WebM heeft geen inhoud.",
  "This WebM has no video track.": "Deze WebM heeft geen videospoor.",
  "This WebM uses {x}: export it as VP9 WebM or H.264 MP4.":
    "Deze WebM gebruikt {x}: exporteer de video als VP9 WebM of H.264 MP4.",
  "This access is no longer active.": "Deze toegang is niet meer actief.",
  "This account is head office's or shared with other stores: only head office adds credit notes and charges to it":
    "Deze rekening is van het hoofdkantoor of wordt gedeeld met andere vestigingen: alleen het hoofdkantoor voegt er creditnota's en kosten aan toe",
  "This account is head office's or shared with other stores: only head office can change it":
    "Deze rekening is van het hoofdkantoor of wordt gedeeld met andere vestigingen: alleen het hoofdkantoor kan die wijzigen",
  "This action is closed": "Dit actiepunt is afgesloten",
  "This assessment was already sent": "Deze beoordeling is al verzonden",
  "This change was already {state}": "Deze wijziging was al {state}",
  "This device is already restarting": "Dit apparaat wordt al opnieuw gestart",
  "This device is not a locked tablet": "Dit apparaat is geen vergrendelde tablet",
  "This device is offline: it must be on and connected to the internet":
    "Dit apparaat is offline: het moet aanstaan en met internet verbonden zijn",
  "This device is offline: it restarts Korvu only while it is on and connected to the internet":
    "Dit apparaat is offline: het start Korvu alleen opnieuw als het aanstaat en met internet verbonden is",
  "This device's clock is too far out": "De klok van dit apparaat wijkt te veel af",
  "This file could not be read as a picture or video.":
    "Dit bestand kon niet als afbeelding of video worden gelezen.",
  "This file could not be read as a video, picture or PDF.":
    "Dit bestand kon niet als video, afbeelding of PDF worden gelezen.",
  "This invite has already been used. Sign in with your email and password.":
    "Deze uitnodiging is al gebruikt. Meld u aan met uw e-mailadres en wachtwoord.",
  "This invite has expired. Ask Korvu for a new one.":
    "Deze uitnodiging is verlopen. Vraag Korvu om een nieuwe.",
  "This invite link is not valid. Ask Korvu for a new one.":
    "Deze uitnodigingslink is niet geldig. Vraag Korvu om een nieuwe.",
  "This is a self-hosted Korvu server: Korvu's platform console is not part of it.":
    "Dit is een zelfgehoste Korvu-server: de platformconsole van Korvu hoort daar niet bij.",
  "This is not a Korvu backup file (bad key parameters).":
    "Dit is geen Korvu-back-upbestand (ongeldige sleutelparameters).",
  "This is not an encrypted Korvu backup file.": "Dit is geen versleuteld Korvu-back-upbestand.",
  "This is the Zuvazizaver key: make a new one or switch it off in Organisation → Zuvazizaver.":
    "Dit is de Zuvazizaver-sleutel: maak een nieuwe of zet hem uit in Organisatie → Zuvazizaver.",
  "This is the organisation's last franchisor admin. Make someone else an admin first.":
    "Dit is de laatste franchisegever-beheerder van de organisatie. Maak eerst iemand anders beheerder.",
  "This item has no recipe cost: add its recipe to simulate its margin":
    "Dit artikel heeft geen receptkosten: voeg het recept toe om de marge te simuleren",
  "This key is already revoked: create a new one instead.":
    "Deze sleutel is al ingetrokken: maak in plaats daarvan een nieuwe aan.",
  "This key is not a Zuvazizaver key": "Deze sleutel is geen Zuvazizaver-sleutel",
  "This kiosk is not set up (or was removed). Ask head office for a new kiosk link.":
    "Deze kiosk is niet ingesteld (of is verwijderd). Vraag het hoofdkantoor om een nieuwe kiosklink.",
  "This leave is already {state}": "Dit verlof heeft al de status {state}",
  "This link can no longer be shown: it was cancelled, expired or used up, or it was made before links were kept. Make a new one.":
    "Deze link kan niet meer worden getoond: hij is geannuleerd, verlopen of opgebruikt, of gemaakt voordat links werden bewaard. Maak een nieuwe.",
  "This link has expired. Start again at the sign-up page.":
    "Deze link is verlopen. Begin opnieuw op de registratiepagina.",
  "This link is not valid any more. Start again at the sign-up page.":
    "Deze link is niet meer geldig. Begin opnieuw op de registratiepagina.",
  "This manifest has no passphrase check, so it was not written by a Korvu backup with a passphrase: nothing to restore.":
    "Dit manifest heeft geen wachtzincontrole en is dus niet geschreven door een Korvu-back-up met wachtzin: er valt niets terug te zetten.",
  "This month's AI allowance ({x} tokens) is used up. It resets on the 1st, or an admin can raise it in Organisation settings.":
    "Het AI-tegoed van deze maand ({x} tokens) is op. Het wordt op de 1e vernieuwd, of een beheerder kan het verhogen in de instellingen van de organisatie.",
  "This month's allowance for this feature ({x} tokens) is used up. It resets on the 1st, or a franchisor admin can raise it in Organisation → AI.":
    "Het tegoed van deze maand voor deze functie ({x} tokens) is op. Het wordt op de 1e vernieuwd, of een franchisegever-beheerder kan het verhogen in Organisatie → AI.",
  "This number is not on a staff record any more":
    "Dit nummer staat niet meer bij een personeelslid geregistreerd",
  "This order is already being paid. Please wait a moment":
    "Deze bestelling wordt al betaald. Wacht een ogenblik",
  "This order is already closed": "Deze bestelling is al afgesloten",
  "This order was already placed": "Deze bestelling is al geplaatst",
  "This order was already sent": "Deze bestelling is al verzonden",
  "This organisation allows viewing only": "Deze organisatie staat alleen meekijken toe",
  "This person is not on that course": "Deze persoon volgt die cursus niet",
  "This picture has too many pixels for a TV: make it 3840 px wide or less.":
    "Deze afbeelding heeft te veel pixels voor een tv: maak die hoogstens 3840 px breed.",
  "This quote is {status}; make a new one": "Deze offerte heeft de status {status}; maak een nieuwe",
  "This remote view has ended": "Het meekijken op afstand is beëindigd",
  "This request does not need a second operator.": "Voor dit verzoek is geen tweede operator nodig.",
  "This request has already been decided.": "Over dit verzoek is al beslist.",
  "This screen is not registered any more. Set it up again.":
    "Dit scherm is niet meer geregistreerd. Stel het opnieuw in.",
  "This screen was removed from the store": "Dit scherm is uit de winkel verwijderd",
  "This server cannot send email: sign in at the Korvu address instead.":
    "Deze server kan geen e-mail versturen: meld u in plaats daarvan aan op het Korvu-adres.",
  "This server has no address for organisations.": "Deze server heeft geen adres voor organisaties.",
  "This set-up link has been used up. Ask your manager for a new one.":
    "Deze installatielink is opgebruikt. Vraag uw manager om een nieuwe.",
  "This set-up link has expired. Ask your manager for a new one.":
    "Deze installatielink is verlopen. Vraag uw manager om een nieuwe.",
  "This set-up link is not valid. Ask your manager for a new one.":
    "Deze installatielink is niet geldig. Vraag uw manager om een nieuwe.",
  "This set-up link was cancelled. Ask your manager for a new one.":
    "Deze installatielink is geannuleerd. Vraag uw manager om een nieuwe.",
  "This sign-in link has expired. Sign in with your email and password.":
    "Deze aanmeldlink is verlopen. Meld u aan met uw e-mailadres en wachtwoord.",
  "This sign-in link is not valid any more. Sign in with your email and password.":
    "Deze aanmeldlink is niet meer geldig. Meld u aan met uw e-mailadres en wachtwoord.",
  "This sign-in page is for another organisation. Sign in at your own HQ address.":
    "Deze aanmeldpagina is voor een andere organisatie. Meld u aan op uw eigen HQ-adres.",
  "This store already has {x} {x2}tills. Remove one in HQ first.":
    "Deze winkel heeft al {x} {x2}kassa's. Verwijder er eerst een in HQ.",
  "This store does not take Mr D orders directly":
    "Deze winkel neemt Mr D-bestellingen niet rechtstreeks aan",
  "This store does not take Uber Eats orders directly":
    "Deze winkel neemt Uber Eats-bestellingen niet rechtstreeks aan",
  "This store does not take {x} orders through Zuvazizaver":
    "Deze winkel neemt geen {x}-bestellingen aan via Zuvazizaver",
  "This store has no menu yet": "Deze winkel heeft nog geen menu",
  "This store is not switched on for Zuvazizaver in Korvu HQ":
    "Deze winkel staat in Korvu HQ niet aan voor Zuvazizaver",
  "This store is not taking orders right now": "Deze winkel neemt op dit moment geen bestellingen aan",
  "This store needs two stock counts": "Deze winkel heeft twee voorraadtellingen nodig",
  "This store's menu has no kitchen stations with times":
    "Het menu van deze winkel heeft geen keukenstations met tijden",
  "This store's till lets head office add {x} screens only.":
    "De kassa van deze winkel laat het hoofdkantoor alleen {x}-schermen toevoegen.",
  "This store's tills use every order-number slot, so it can't take a browser till. Raise the store's till slots, or add a kitchen screen or menu board instead.":
    "De kassa's van deze winkel gebruiken alle reeksen voor bestelnummers, dus er kan geen browserkassa bij. Verhoog het aantal kassaplaatsen van de winkel, of voeg in plaats daarvan een keukenscherm of menubord toe.",
  "This swap was already {state}": "Deze ruil had al de status {state}",
  "This table code is not valid": "Deze tafelcode is niet geldig",
  "This tablet is offline: switch it on and connect it to the internet first":
    "Deze tablet is offline: zet hem eerst aan en verbind hem met internet",
  "This template belongs to head office or another brand.":
    "Dit sjabloon is van het hoofdkantoor of van een ander merk.",
  "This template belongs to head office or another brand. Save it as a new one.":
    "Dit sjabloon is van het hoofdkantoor of van een ander merk. Sla het op als nieuw sjabloon.",
  "This template is not used for {kind} assessments":
    "Dit sjabloon wordt niet gebruikt voor beoordelingen van het type {kind}",
  "This test account can only order from the demo restaurant":
    "Dit testaccount kan alleen bij het demorestaurant bestellen",
  "This till has no standby copy of the store key yet. It gets one from the main till over the store network; once it has one, try again.":
    "Deze kassa heeft nog geen reservekopie van de winkelsleutel. Die komt via het winkelnetwerk van de hoofdkassa; probeer het opnieuw zodra de kopie er is.",
  "This till is already the main till": "Deze kassa is al de hoofdkassa",
  "This till is offline: switch it on and connect it to the internet first":
    "Deze kassa is offline: zet hem eerst aan en verbind hem met internet",
  "This tracking link has expired": "Deze volglink is verlopen",
  "This upload has expired: start it again.": "Deze upload is verlopen: start hem opnieuw.",
  "This voucher belongs to another account": "Deze bon hoort bij een ander account",
  "This voucher expired on {x}": "Deze bon is verlopen op {x}",
  "This voucher has been used": "Deze bon is al gebruikt",
  "This voucher has been used up": "Deze bon is opgebruikt",
  "This voucher has expired": "Deze bon is verlopen",
  "This voucher has no balance left": "Op deze bon staat geen saldo meer",
  "This voucher is not valid at this store": "Deze bon is niet geldig in deze winkel",
  "This voucher is not valid here": "Deze bon is hier niet geldig",
  "This voucher was cancelled{x}": "Deze bon is geannuleerd{x}",
  "Those stores have no published menu yet": "Die winkels hebben nog geen gepubliceerd menu",
  "Time-of-day changes are discounts only: from 1% to 50% off. Korvu does not raise prices at busy times.":
    "Wijzigingen per tijdstip zijn alleen kortingen: van 1% tot 50%. Korvu verhoogt geen prijzen op drukke momenten.",
  "Time: HH:MM": "Tijd: UU:MM",
  "Time: HH:MM (store time)": "Tijd: UU:MM (winkeltijd)",
  "Too many attempts. Try again in {x}.": "Te veel pogingen. Probeer het over {x} opnieuw.",
  "Too many checks just now. Wait a minute.": "Te veel controles achter elkaar. Wacht een minuut.",
  "Too many codes for this number. Try again in 10 minutes":
    "Te veel codes voor dit nummer. Probeer het over 10 minuten opnieuw",
  "Too many remote views right now: try again in a few minutes":
    "Nu te veel sessies voor meekijken op afstand: probeer het over een paar minuten opnieuw",
  "Too many requests from this network. Try again later":
    "Te veel verzoeken vanaf dit netwerk. Probeer het later opnieuw",
  "Too many requests just now. Please email {DEMO_INBOX} instead.":
    "Op dit moment te veel verzoeken. Mail in plaats daarvan naar {DEMO_INBOX}.",
  "Too many searches, wait a moment": "Te veel zoekopdrachten, wacht even",
  'Too many values in the "{label}" filter.': 'Te veel waarden in het filter "{label}".',
  "Too many wrong PINs. Wait 5 minutes": "Te veel verkeerde PIN's. Wacht 5 minuten",
  "Too many wrong codes. Ask for a new one": "Te veel verkeerde codes. Vraag een nieuwe aan",
  "Top up between R20 and R2000": "Waardeer op met R20 tot R2000",
  "Top-ups are not available on this test account": "Opwaarderen is niet beschikbaar op dit testaccount",
  "Training media is not set up on this server": "Trainingsmedia zijn niet ingesteld op deze server",
  "Training on your phone is off: do it on the till":
    "Training op je telefoon staat uit: doe het op de kassa",
  "Turn on an authenticator app or add a passkey (My account) to change server settings.":
    "Zet een authenticator-app aan of voeg een passkey toe (Mijn account) om serverinstellingen te wijzigen.",
  "Turn on an authenticator app or add a passkey (My account) to use the platform console.":
    "Zet een authenticator-app aan of voeg een passkey toe (Mijn account) om de platformconsole te gebruiken.",
  "Turn on an authenticator app or add a passkey (My account) to use the reseller console.":
    "Zet een authenticator-app aan of voeg een passkey toe (Mijn account) om de resellerconsole te gebruiken.",
  "Turn on an authenticator app or add a passkey in HQ (My account) first.":
    "Zet eerst een authenticator-app aan of voeg een passkey toe in HQ (Mijn account).",
  "Turn on an authenticator app or add a passkey in My account before using HQ.":
    "Zet een authenticator-app aan of voeg een passkey toe in Mijn account voordat u HQ gebruikt.",
  "Turn on at least one service": "Zet minstens één service aan",
  'Two accounts are called "{name}"': 'Twee rekeningen heten "{name}"',
  'Two accounts use the code "{id}"': 'Twee rekeningen gebruiken de code "{id}"',
  'Two locations use the code "{id}"': 'Twee locaties gebruiken de code "{id}"',
  "Two roles are called {name}": "Twee rollen heten {name}",
  "Two tables are called {id}": "Twee tafels heten {id}",
  "Type a bit more of the address": "Typ iets meer van het adres",
  "Type a question first.": "Typ eerst een vraag.",
  "Type or say a question first.": "Typ eerst een vraag of spreek er een in.",
  "Type the access code the device shows (6 letters and digits), e.g. K7M-4QX":
    "Typ de toegangscode die het apparaat toont (6 letters en cijfers), bijv. K7M-4QX",
  "Type the address to send the test to.": "Typ het adres waar de test heen moet.",
  "Type the business name ({name}) to confirm.": "Typ de bedrijfsnaam ({name}) om te bevestigen.",
  "Type the client id ({org}) to confirm.": "Typ de klant-ID ({org}) om te bevestigen.",
  "Type the number to send to, with its country code (27…).":
    "Typ het nummer van de ontvanger, met landcode (27…).",
  "Uber Eats": "Uber Eats",
  "Uber Eats orders come through Zuvazizaver or not at all.":
    "Uber Eats-bestellingen komen binnen via Zuvazizaver of helemaal niet.",
  "Uber Eats orders come through Zuvazizaver, Uber Eats directly, or not at all.":
    "Uber Eats-bestellingen komen binnen via Zuvazizaver, rechtstreeks van Uber Eats of helemaal niet.",
  "Uber gave no access token": "Uber gaf geen toegangstoken",
  "Uber refused the sign-in: {x}": "Uber heeft de aanmelding geweigerd: {x}",
  "Uber sent no authorization code.": "Uber heeft geen autorisatiecode gestuurd.",
  "Uber switched the integration off for this store (store.deprovisioned)":
    "Uber heeft de integratie voor deze winkel uitgezet (store.deprovisioned)",
  "Uber token answer is not JSON": "Het tokenantwoord van Uber is geen JSON",
  "Uber token request failed: HTTP {status}{x}": "Tokenverzoek bij Uber mislukt: HTTP {status}{x}",
  Unknown: "Onbekend",
  "Unknown Mr D restaurant or menu": "Onbekend Mr D-restaurant of -menu",
  "Unknown account line {k}": "Onbekende rekeningregel {k}",
  "Unknown action": "Onbekende handeling",
  'Unknown breakdown "{d}".': 'Onbekende uitsplitsing "{d}".',
  "Unknown colour scheme": "Onbekend kleurenschema",
  "Unknown daypart {key}": "Onbekend dagdeel {key}",
  "Unknown deal {deal}": "Onbekende deal {deal}",
  "Unknown floor item {x}": "Onbekend plattegrondobject {x}",
  'Unknown health check "{bad}"': 'Onbekende statuscontrole "{bad}"',
  'Unknown health check "{id}"': 'Onbekende statuscontrole "{id}"',
  "Unknown item {sku}": "Onbekend artikel {sku}",
  "Unknown layout: {x}": "Onbekende indeling: {x}",
  'Unknown measure "{m}".': 'Onbekende meetwaarde "{m}".',
  'Unknown measure "{x}".': 'Onbekende meetwaarde "{x}".',
  "Unknown model {model}": "Onbekend model {model}",
  'Unknown period "{x}".': 'Onbekende periode "{x}".',
  "Unknown permission {s}.": "Onbekend recht {s}.",
  'Unknown planning setting "{k}"': 'Onbekende planningsinstelling "{k}"',
  "Unknown service {k}": "Onbekende service {k}",
  "Unknown station {code}": "Onbekend station {code}",
  "Unknown stock item {code}": "Onbekend voorraadartikel {code}",
  "Unknown store": "Onbekende winkel",
  "Unknown store type {type}": "Onbekend winkeltype {type}",
  'Unknown tool "{k}"': 'Onbekende tool "{k}"',
  "Unknown update {k}": "Onbekende update {k}",
  "Unknown voucher": "Onbekende bon",
  "Unknown voucher number": "Onbekend bonnummer",
  "Up to 100 lines on a quote": "Maximaal 100 regels op een offerte",
  "Up to 40 locations per store": "Maximaal 40 locaties per winkel",
  "Up to 60 expense accounts": "Maximaal 60 kostenrekeningen",
  "Up to {MAX_DAYS} days at a time": "Maximaal {MAX_DAYS} dagen tegelijk",
  "Up to {MAX_NUMBERS} numbers.": "Maximaal {MAX_NUMBERS} nummers.",
  "Upload a JPG, PNG or WebP picture, or an MP4 (H.264) or WebM video.":
    "Upload een JPG-, PNG- of WebP-afbeelding, of een video in MP4 (H.264) of WebM.",
  "Upload a PDF or a photo (JPEG, PNG or WebP) of the menu":
    "Upload een PDF of een foto (JPEG, PNG of WebP) van het menu",
  "Upload a PNG, JPEG or WebP image": "Upload een PNG-, JPEG- of WebP-afbeelding",
  "Upload a WebM video (this Matroska file is not WebM).":
    "Upload een WebM-video (dit Matroska-bestand is geen WebM).",
  "Upload an MP4 or WebM video, a JPG, PNG or WebP picture, or a PDF.":
    "Upload een MP4- of WebM-video, een JPG-, PNG- of WebP-afbeelding, of een PDF.",
  "Use 3 to 30 letters, digits or dashes for your address.":
    "Gebruik 3 tot 30 letters, cijfers of streepjes voor uw adres.",
  "Use a public address on your own domain.": "Gebruik een openbaar adres op uw eigen domein.",
  "Use an address on your own domain, not a Korvu one.":
    "Gebruik een adres op uw eigen domein, geen Korvu-adres.",
  "Use at least 12 characters for your password.": "Gebruik minstens 12 tekens voor uw wachtwoord.",
  "Use only letters, digits and dashes for your address.":
    "Gebruik alleen letters, cijfers en streepjes voor uw adres.",
  "Use the form on korvu.example.": "Gebruik het formulier op korvu.example.",
  "Use the passphrase you set in PayFast (Settings → Developer settings → Salt passphrase): 6 to 100 letters, numbers or symbols, no space at the start or end.":
    "Gebruik de wachtzin die u in PayFast hebt ingesteld (Settings → Developer settings → Salt passphrase): 6 tot 100 letters, cijfers of symbolen, zonder spatie aan het begin of einde.",
  "Used on {x}: choose another design there first.": "In gebruik op {x}: kies daar eerst een ander ontwerp.",
  "Uses is 1 to 1000, or unlimited": "Het aantal keer gebruiken is 1 tot 1000, of onbeperkt",
  "VAT rate must be like 0.15 (or 0 for zero-rated)":
    "Btw-tarief moet eruitzien als 0.15 (of 0 voor nultarief)",
  Videos: "Video's",
  "Wait a moment before trying again.": "Wacht even voordat u het opnieuw probeert.",
  "Wait {x}s before asking for a new code": "Wacht {x}s voordat u een nieuwe code aanvraagt",
  "Wasabi has no region {r}.": "Wasabi heeft geen regio {r}.",
  "Wastage must be between 0% and 90%": "Derving moet tussen 0% en 90% liggen",
  "We can't send codes right now. Please try again later":
    "We kunnen nu geen codes versturen. Probeer het later opnieuw",
  "We can't send login codes right now. Please try again later":
    "We kunnen nu geen inlogcodes versturen. Probeer het later opnieuw",
  "We couldn't send the email just now. Please try again in a few minutes.":
    "We konden de e-mail nu niet versturen. Probeer het over een paar minuten opnieuw.",
  "Website must be an http(s) address": "De website moet een http(s)-adres zijn",
  "Weekday targets: seven amounts, Sunday first": "Doelen per weekdag: zeven bedragen, zondag eerst",
  "What was read back is not what was written.": "Wat is teruggelezen, is niet wat er is geschreven.",
  WhatsApp: "WhatsApp",
  "Where must it be delivered?": "Waar moet het worden bezorgd?",
  "Which item?": "Welk artikel?",
  "Which stock item?": "Welk voorraadartikel?",
  "Which till?": "Welke kassa?",
  "Who is the quote for?": "Voor wie is de offerte?",
  "Whose case file?": "Van wie is het dossier?",
  "Wrong PIN": "Verkeerde PIN",
  "Wrong backup passphrase, or the file is damaged.":
    "Verkeerde back-upwachtzin, of het bestand is beschadigd.",
  "Wrong code": "Verkeerde code",
  "Wrong delivery PIN": "Verkeerde bezorg-PIN",
  "Wrong user or password": "Verkeerde gebruiker of verkeerd wachtwoord",
  "You already have access to this client.": "U hebt al toegang tot deze klant.",
  "You already see your own organisation in HQ.": "U ziet uw eigen organisatie al in HQ.",
  "You are asking very quickly. Wait a minute and try again.":
    "U stelt erg snel achter elkaar vragen. Wacht een minuut en probeer het opnieuw.",
  "You are not on this course": "Je bent niet ingeschreven voor deze cursus",
  "You are not on this store's staff list": "Je staat niet op de personeelslijst van deze winkel",
  "You are running reports very quickly. Wait a minute and try again.":
    "U draait erg snel achter elkaar rapporten. Wacht een minuut en probeer het opnieuw.",
  "You asked for this leave already: it is waiting for your manager":
    "U hebt dit verlof al aangevraagd: het wacht op uw manager",
  "You can change your own brand only": "U kunt alleen uw eigen merk wijzigen",
  "You can view this report but not change it. Save a copy instead.":
    "U kunt dit rapport bekijken maar niet wijzigen. Sla in plaats daarvan een kopie op.",
  "You can't change pay at the table": "U kunt betalen aan tafel niet wijzigen",
  "You can't change quotes": "U kunt geen offertes wijzigen",
  "You can't change supplier prices": "U kunt geen leveranciersprijzen wijzigen",
  "You can't change supplier terms": "U kunt geen leveranciersvoorwaarden wijzigen",
  "You can't change suppliers": "U kunt geen leveranciers wijzigen",
  "You can't change these settings": "U kunt deze instellingen niet wijzigen",
  "You can't change this store's kitchen times": "U kunt de keukentijden van deze winkel niet wijzigen",
  "You can't make quotes": "U kunt geen offertes maken",
  "You can't record payments on accounts": "U kunt geen betalingen op rekeningen vastleggen",
  "You can't record supplier payments": "U kunt geen betalingen aan leveranciers vastleggen",
  "You can't reverse this entry": "U kunt deze boeking niet terugboeken",
  "You can't set up kiosks or table codes": "U kunt geen kiosken of tafelcodes instellen",
  "You cannot delete yourself.": "U kunt uzelf niet verwijderen.",
  "You have already used this voucher": "U hebt deze bon al gebruikt",
  "You may not change the training library": "Je mag de trainingsbibliotheek niet wijzigen",
  "You may not change this course": "Je mag deze cursus niet wijzigen",
  "You may not change this template": "U mag dit sjabloon niet wijzigen",
  "You may not do self assessments": "U mag geen zelfbeoordelingen doen",
  "You may not make assessment templates": "U mag geen beoordelingssjablonen maken",
  "You may not make training courses": "Je mag geen trainingscursussen maken",
  "You may not publish this course": "Je mag deze cursus niet publiceren",
  "You may not publish this template": "U mag dit sjabloon niet publiceren",
  "Your AI model does not read photos.": "Uw AI-model leest geen foto's.",
  "Your AI model reads photos but not PDFs. Take photos or screenshots of the menu pages and upload those.":
    "Uw AI-model leest foto's maar geen PDF's. Maak foto's of schermafbeeldingen van de menupagina's en upload die.",
  "Your Google account's email address is not verified. Verify it at Google, or sign in with your email and password.":
    "Het e-mailadres van je Google-account is niet geverifieerd. Verifieer het bij Google of log in met je e-mailadres en wachtwoord.",
  "Your address cannot start or end with a dash.": "Uw adres mag niet met een streepje beginnen of eindigen.",
  "Your board media would pass the {x} allowance. Delete media you no longer use first.":
    "Uw bordmedia zouden de limiet van {x} overschrijden. Verwijder eerst media die u niet meer gebruikt.",
  "Your browser took too long. Please try again.": "Uw browser deed er te lang over. Probeer het opnieuw.",
  "Your card is being charged for this order. Please wait a moment":
    "Deze bestelling wordt van uw kaart afgeschreven. Wacht een ogenblik",
  "Your cart changed. Please review it again": "Uw winkelwagen is gewijzigd. Controleer die opnieuw",
  "Your cart is empty": "Uw winkelwagen is leeg",
  "Your order is on its way. Wait a moment before ordering again.":
    "Uw bestelling is onderweg. Wacht even voordat u opnieuw bestelt.",
  "Your password cannot be your email address.": "Uw wachtwoord mag niet uw e-mailadres zijn.",
  "Your request for this client is still waiting.": "Uw verzoek voor deze klant wacht nog op antwoord.",
  "Your role cannot add events": "Met uw rol kunt u geen evenementen toevoegen",
  "Your role cannot change labour standards": "Met uw rol kunt u geen bezettingsnormen wijzigen",
  "Your role cannot change rosters": "Met uw rol kunt u geen roosters wijzigen",
  "Your role cannot change suppliers": "Met uw rol kunt u geen leveranciers wijzigen",
  "Your role cannot change timesheets": "Met uw rol kunt u geen urenstaten wijzigen",
  "Your role cannot decide leave": "Met uw rol kunt u niet over verlof beslissen",
  "Your role cannot log leave": "Met uw rol kunt u geen verlof registreren",
  "Your training library would pass the {x} allowance. Delete files you no longer use first.":
    "Je trainingsbibliotheek zou de limiet van {x} overschrijden. Verwijder eerst bestanden die je niet meer gebruikt.",
  "Your waiter has been called. They will be with you shortly.":
    "Uw ober is geroepen. Hij of zij komt zo bij u.",
  "Your wallet still holds {x}. Spend it or ask us to refund it before deleting your account":
    "Er staat nog {x} in uw wallet. Besteed het of vraag ons om terugbetaling voordat u uw account verwijdert",
  'a "from" value is bigger than its "to" value':
    'een "van"-waarde is groter dan de bijbehorende "tot"-waarde',
  "a percentage from 1 to 100": "een percentage van 1 tot 100",
  "a point must be worth 1–1000 cents": "een punt moet 1–1000 cent waard zijn",
  "a scene uses a picture or video that is not in the media library":
    "een scène gebruikt een afbeelding of video die niet in de mediabibliotheek staat",
  "a screen is already on {name}": "er staat al een scherm op {name}",
  "a slide schedule must end on or after its start date":
    "een diaschema moet op of na de begindatum eindigen",
  "a staged rollout starts now: publish it without a date, or schedule it without staging":
    "een gefaseerde uitrol begint meteen: publiceer zonder datum, of plan in zonder fasen",
  "a voucher amount in rand": "een bonbedrag in rand",
  "account disabled": "account uitgeschakeld",
  "accounts must be a list": "rekeningen moeten een lijst zijn",
  "accounts must be an object": "rekeningen moeten een object zijn",
  "action must be unlock, lock or release": "action moet unlock, lock of release zijn",
  "action: seen, resolved or open": "action: seen, resolved of open",
  "address is outside this store's delivery zones": "het adres ligt buiten de bezorgzones van deze winkel",
  "agreement not found": "overeenkomst niet gevonden",
  "allow at least one discount reason": "sta minstens één kortingsreden toe",
  "already published; files are immutable, use a new version":
    "al gepubliceerd; bestanden zijn onveranderlijk, gebruik een nieuwe versie",
  "already started: only its end can change": "al begonnen: alleen het einde kan worden gewijzigd",
  "amount in cents": "bedrag in centen",
  "amount must be a positive integer": "het bedrag moet een positief geheel getal zijn",
  "an order-ready screen has at most {PICKUP_MAX_STAGES} columns before Ready":
    "een afhaalscherm heeft hoogstens {PICKUP_MAX_STAGES} kolommen vóór Klaar",
  "another chunk of this upload is still arriving": "een ander deel van deze upload komt nog binnen",
  "api.example sms {status} {x}: {x2}": "api.example sms {status} {x}: {x2}",
  "app release needs an artifact": "een app-release heeft een artefact nodig",
  "approve, decline or cancel": "goedkeuren, afwijzen of annuleren",
  "at most 2000 stores at once": "maximaal 2000 winkels tegelijk",
  "at most two years at a time": "maximaal twee jaar tegelijk",
  "auth: {denied}": "auth: {denied}",
  "authenticator code required": "authenticatorcode vereist",
  "auto_block must be true or false": "auto_block moet true of false zijn",
  "bad JSON": "ongeldige JSON",
  "bad action": "ongeldige handeling",
  "bad base32": "ongeldige base32",
  "bad date {date}": "ongeldige datum {date}",
  "bad json": "ongeldige json",
  "bad position": "ongeldige positie",
  "bad request": "ongeldig verzoek",
  "bad screen id": "ongeldige scherm-ID",
  "bad signature": "ongeldige handtekening",
  "bad status": "ongeldige status",
  "bad store": "ongeldige vestiging",
  "bad store id": "ongeldige winkel-ID",
  "bad template": "ongeldig sjabloon",
  "bad updates": "ongeldige updates",
  "bad voucher payment": "ongeldige betaling met bon",
  "bad webhook": "ongeldige webhook",
  "basis must be last_month or last_year": "basis moet last_month of last_year zijn",
  "board release needs a brand and a board release":
    "een bordrelease heeft een merk en een bordrelease nodig",
  "body must be JSON": "de inhoud moet JSON zijn",
  "body must be JSON { data: base64 }": "de inhoud moet JSON zijn: { data: base64 }",
  'body must be a release: { version, pub_date, notes?, platforms: { "<target>-<arch>": { url, signature } } }':
    'de inhoud moet een release zijn: { version, pub_date, notes?, platforms: { "<target>-<arch>": { url, signature } } }',
  "body too large": "inhoud te groot",
  "bookings are not available on this server": "reserveringen zijn niet beschikbaar op deze server",
  "brand has no menu": "het merk heeft geen menu",
  "brand id {brand} belongs to another organisation": "merk-ID {brand} hoort bij een andere organisatie",
  "brand managers release their own brand menu and boards only":
    "merkmanagers brengen alleen het menu en de borden van hun eigen merk uit",
  "brand name required": "merknaam vereist",
  "bundle id must look like com.example.orders": "de bundel-ID moet eruitzien als com.example.orders",
  "campaign not found": "campagne niet gevonden",
  "catalog release needs a brand": "een catalogusrelease heeft een merk nodig",
  "catalog version must be > {version}": "de catalogusversie moet > {version} zijn",
  "challenge belongs to another account": "het verificatieverzoek hoort bij een ander account",
  "challenge expired, try again": "het verificatieverzoek is verlopen, probeer het opnieuw",
  "channel must be web, app, kiosk or qr": "kanaal moet web, app, kiosk of qr zijn",
  "choose WhatsApp, SMS or email": "kies WhatsApp, SMS of e-mail",
  "choose a brand": "kies een merk",
  "choose a channel": "kies een kanaal",
  "choose a different password": "kies een ander wachtwoord",
  "choose a franchisee owner of your organisation": "kies een franchisenemer van uw organisatie als eigenaar",
  "choose a picture or video from the media library for every media slide":
    "kies voor elke dia met media een afbeelding of video uit de mediabibliotheek",
  "choose one of the brand's wall designs": "kies een van de wandontwerpen van het merk",
  "choose pictures or videos from the library first": "kies eerst afbeeldingen of video's uit de bibliotheek",
  "choose the brand the voucher is for": "kies het merk waarvoor de bon is",
  "choose where to publish": "kies waar u wilt publiceren",
  "chunks are at most {x}": "delen zijn hoogstens {x}",
  "ciphertext does not open with this key": "de ciphertext is met deze sleutel niet te openen",
  "ciphertext too short": "ciphertext te kort",
  "client not found": "klant niet gevonden",
  "code does not match": "de code komt niet overeen",
  "collection time must be 5–120 minutes": "de afhaaltijd moet 5–120 minuten zijn",
  "colour must look like #c8102e": "de kleur moet eruitzien als #c8102e",
  "confirm with your authenticator code, a recovery code or a passkey":
    "bevestig met uw authenticatorcode, een herstelcode of een passkey",
  "could not make a unique code": "er kon geen unieke code worden gemaakt",
  "counter phone must be off, optional or required":
    "telefoonnummer aan de balie moet uit, optioneel of verplicht zijn",
  "current password is wrong": "het huidige wachtwoord is onjuist",
  "customer data for {org} was sealed with another data master key ({master_id}); restore the right KORVU_DATA_MASTER_KEY / data-master-key.json":
    "de klantgegevens van {org} zijn verzegeld met een andere datahoofdsleutel ({master_id}); zet de juiste KORVU_DATA_MASTER_KEY / data-master-key.json terug",
  "customer details are already shown for your role": "klantgegevens worden voor uw rol al getoond",
  "customer not found": "klant niet gevonden",
  "database {id} ({x}) is closed": "database {id} ({x}) is gesloten",
  "database {schema} was closed and is still being used":
    "database {schema} is gesloten en wordt nog gebruikt",
  "date and counts required": "datum en tellingen vereist",
  "dates are YYYY-MM-DD": "datums zijn JJJJ-MM-DD",
  "dates are YYYY-MM-DD and times HH:MM": "datums zijn JJJJ-MM-DD en tijden UU:MM",
  "dates look like 2026-10-14": "datums zien eruit als 2026-10-14",
  'day "{day}": YYYY-MM-DD expected': 'dag "{day}": JJJJ-MM-DD verwacht',
  "dayparts must be an object": "dagdelen moeten een object zijn",
  "days: a list of day rows expected": "days: een lijst met dagregels verwacht",
  "days: each day once": "days: elke dag één keer",
  "deactivate or move its {x} store(s) first": "deactiveer of verplaats eerst de {x} bijbehorende winkel(s)",
  "delivery needs customer address, lat and lng":
    "voor bezorging zijn het adres van de klant, lat en lng nodig",
  "deltaSum: sales come from usage()": "deltaSum: sales come from usage()",
  "discount amount threshold must be R0–R10 000": "de drempel voor het kortingsbedrag moet R0–R10 000 zijn",
  "discount is more than the order total": "de korting is hoger dan het totaal van de bestelling",
  "discount must be a whole number of cents": "de korting moet een geheel aantal centen zijn",
  "discount threshold must be 0–100%": "de kortingsdrempel moet 0–100% zijn",
  "discounts must be positive and at most the order total":
    "kortingen moeten positief zijn en hoogstens het totaal van de bestelling",
  "display_id must be text of up to 40 characters": "display_id moet tekst van hoogstens 40 tekens zijn",
  "document not found": "document niet gevonden",
  "document too large": "document te groot",
  "document too large (500 KB of text max)": "document te groot (max. 500 KB tekst)",
  "draft is {status}": "het concept heeft de status {status}",
  "draft not found": "concept niet gevonden",
  "driver_pin: 4 to 6 digits": "driver_pin: 4 tot 6 cijfers",
  "email already in use": "e-mailadres al in gebruik",
  "email is not configured on this server": "e-mail is niet geconfigureerd op deze server",
  "email not configured": "e-mail niet geconfigureerd",
  "embedder returned {x} vectors for {x2} passages": "de embedder gaf {x} vectoren terug voor {x2} passages",
  "enter at least 6 digits of the phone number": "voer minstens 6 cijfers van het telefoonnummer in",
  "event must be view, cta_click or form_start": "event moet view, cta_click of form_start zijn",
  "expected offset {received}": "offset {received} verwacht",
  "fields are short strings": "velden zijn korte teksten",
  "file must name a .zip uploaded to /updates/files/":
    "file moet een .zip noemen die naar /updates/files/ is geüpload",
  "file must name an .apk uploaded to /updates/files/":
    "file moet een .apk noemen die naar /updates/files/ is geüpload",
  "floor plan must be an object": "plattegrond moet een object zijn",
  "franchisor admins only": "alleen voor franchisegever-beheerders",
  "from must be on or before to": "van moet op of vóór tot liggen",
  "from/to must be YYYY-MM-DD": "from/to moeten JJJJ-MM-DD zijn",
  "from/to must be YYYY-MM-DD, from first": "from/to moeten JJJJ-MM-DD zijn, from eerst",
  "give a reason — the store sees it on its tills": "geef een reden op — de winkel ziet die op de kassa's",
  "give a start date and time with the end": "geef bij het einde ook een begindatum en -tijd op",
  "give the campaign a name": "geef de campagne een naam",
  'give the reason (e.g. "customer asked by email on 3 Oct")':
    'geef de reden op (bijv. "klant vroeg erom per e-mail op 3 okt")',
  'give the reason (e.g. "sale agreement signed 1 Oct")':
    'geef de reden op (bijv. "koopovereenkomst getekend op 1 okt")',
  "give the segment a name": "geef het segment een naam",
  "graph 503": "graph 503",
  "graph {status}: {msg}": "graph {status}: {msg}",
  "halt or roll back a running release before closing it":
    "stop een lopende release of draai die terug voordat u die afsluit",
  "holidays: a list": "holidays: een lijst",
  "icon {size} must be a PNG image": "pictogram {size} moet een PNG-afbeelding zijn",
  "id (your order id) is required: up to 64 letters, digits, dots, dashes, colons or underscores":
    "id (de id van uw bestelling) is verplicht: maximaal 64 letters, cijfers, punten, streepjes, dubbele punten of underscores",
  "id is required": "id is verplicht",
  "identity does not belong to this store": "de identiteit hoort niet bij deze winkel",
  "image not found": "afbeelding niet gevonden",
  "invalid API token": "ongeldig API-token",
  "invalid JSON": "ongeldige JSON",
  "items: at least one item is required": "items: minstens één artikel vereist",
  "items: at most 100 items": "items: maximaal 100 artikelen",
  "items[{i}] must be an object": "items[{i}] moet een object zijn",
  "items[{i}].options must be a list": "items[{i}].options moet een lijst zijn",
  "items[{i}].options[{j}] needs a group, an id and a quantity from 1 to 20":
    "items[{i}].options[{j}] heeft een group, een id en een quantity van 1 tot 20 nodig",
  "items[{i}].quantity must be a whole number from 1 to 99":
    "items[{i}].quantity moet een geheel getal van 1 tot 99 zijn",
  "items[{i}].unit_price must be a whole number of cents":
    "items[{i}].unit_price moet een geheel aantal centen zijn",
  'items[{i}]: {name} needs a size (group "size")':
    'items[{i}]: {name} heeft een formaat nodig (groep "size")',
  "items[{i}]: {x}": "items[{i}]: {x}",
  "items[{n}]: modifier {x} is not on this store's Mr D menu":
    "items[{n}]: aanpassing {x} staat niet op het Mr D-menu van deze winkel",
  "items[{n}]: no item code": "items[{n}]: geen artikelcode",
  "items[{n}]: option {x} is not on this store's Uber Eats menu":
    "items[{n}]: optie {x} staat niet op het Uber Eats-menu van deze winkel",
  "keep between 0% and 50% back as the control group": "houd tussen 0% en 50% apart als controlegroep",
  "keep notes under 1000 characters": "houd notities korter dan 1000 tekens",
  "key: the TheSportsDB key, or null to remove it":
    "key: de TheSportsDB-sleutel, of null om die te verwijderen",
  "lat and lng required": "lat en lng vereist",
  "layout belongs to another brand": "de indeling hoort bij een ander merk",
  "lines required": "regels vereist",
  "location out of range": "locatie buiten bereik",
  "logo is too large (keep it under about 200 KB)": "het logo is te groot (houd het onder ongeveer 200 KB)",
  "logo must be an https URL or an uploaded image":
    "het logo moet een https-URL of een geüploade afbeelding zijn",
  "malformed webhook": "onjuist opgebouwde webhook",
  "manifest is for {app}": "het manifest is voor {app}",
  "measure results over 1 to 90 days": "meet resultaten over 1 tot 90 dagen",
  "method not allowed": "methode niet toegestaan",
  "metric {id}: unsupported aggregate with a filter":
    "meetwaarde {id}: deze aggregatie wordt niet ondersteund met een filter",
  "minimum order for {name} is {x}": "het minimale bestelbedrag voor {name} is {x}",
  "minimum redemption must be 0–100 000 points": "het minimum om in te wisselen moet 0–100 000 punten zijn",
  "missing or malformed API token": "ontbrekend of onjuist opgebouwd API-token",
  "mock {s}": "mock {s}",
  "mode must be stop or lock": "mode moet stop of lock zijn",
  "month must be YYYY-MM": "de maand moet JJJJ-MM zijn",
  "more bytes than the size given at the start": "meer bytes dan de grootte die aan het begin is opgegeven",
  "name required": "naam vereist",
  "native and v must be versions like 1.0.7 or 1.0.7.2":
    "native en v moeten versies zijn zoals 1.0.7 of 1.0.7.2",
  "never opened on this worker": "nooit geopend op deze worker",
  "new password must be at least 12 characters": "het nieuwe wachtwoord moet minstens 12 tekens hebben",
  "no Anthropic API key is set (Platform → Settings)":
    "er is geen API-sleutel van Anthropic ingesteld (Platform → Instellingen)",
  "no Google account is linked": "er is geen Google-account gekoppeld",
  "no Google account known for {name}": "geen Google-account bekend voor {name}",
  "no WhatsApp number for {brandId}": "geen WhatsApp-nummer voor {brandId}",
  "no WhatsApp settings for phone number ID {phoneNumberId}":
    "geen WhatsApp-instellingen voor telefoonnummer-ID {phoneNumberId}",
  "no brand on this account": "geen merk bij dit account",
  "no data master key: set KORVU_DATA_MASTER_KEY or restore {file}":
    "geen datahoofdsleutel: stel KORVU_DATA_MASTER_KEY in of zet {file} terug",
  "no link for {ref}": "geen koppeling voor {ref}",
  "no menu published for this store": "geen menu gepubliceerd voor deze winkel",
  "no menu published yet": "nog geen menu gepubliceerd",
  "no one in this segment has said yes to {x} specials":
    "niemand in dit segment heeft ja gezegd tegen aanbiedingen via {x}",
  "no passkeys for {rpId} on this account: use your authenticator app or an emailed code":
    "geen passkeys voor {rpId} bij dit account: gebruik uw authenticator-app of een code per e-mail",
  "no passkeys for {rpId} on this account: use your authenticator code":
    "geen passkeys voor {rpId} bij dit account: gebruik uw authenticatorcode",
  "no passkeys on this account": "geen passkeys bij dit account",
  "no release": "geen release",
  "no release published for this app": "geen release gepubliceerd voor deze app",
  "no release {x}": "geen release {x}",
  "no sms provider": "geen sms-provider",
  "no stores in that target": "geen winkels in die doelgroep",
  "no stores match": "geen winkels die overeenkomen",
  "no stores on this account": "geen winkels bij dit account",
  "no stores to release to": "geen winkels om naar uit te rollen",
  "no such lead": "die lead bestaat niet",
  "no targets given": "geen doelen opgegeven",
  "no till web update {x} is published": "er is geen webupdate {x} voor de kassa gepubliceerd",
  "no user with email {email}": "geen gebruiker met e-mailadres {email}",
  "not JSON": "geen JSON",
  "not a PNG, JPEG or WebP file": "geen PNG-, JPEG- of WebP-bestand",
  "not a Stripe event": "geen Stripe-gebeurtenis",
  "not a service account key": "geen sleutel van een serviceaccount",
  "not allowed": "niet toegestaan",
  "not allowed to change this brand": "niet toegestaan om dit merk te wijzigen",
  "not allowed to change this store": "niet toegestaan om deze winkel te wijzigen",
  "not allowed to create a {role}": "niet toegestaan om een gebruiker met de rol {role} aan te maken",
  "not allowed to decide this": "niet toegestaan om hierover te beslissen",
  "not allowed to make this user a {role}": "niet toegestaan om deze gebruiker de rol {role} te geven",
  "not allowed: releases": "niet toegestaan: releases",
  "not allowed: till app releases": "niet toegestaan: releases van de kassa-app",
  "not allowed: {action}": "niet toegestaan: {action}",
  "not available in a support session": "niet beschikbaar in een supportsessie",
  "not found": "niet gevonden",
  "not from korvu.example": "niet afkomstig van korvu.example",
  "not live": "niet live",
  "not published yet": "nog niet gepubliceerd",
  "not your access": "niet uw toegang",
  "not your brand": "niet uw merk",
  "off-site backup is not available on this server": "externe back-up is niet beschikbaar op deze server",
  "ollama embed {status}": "ollama embed {status}",
  "ollama {status}": "ollama {status}",
  "one Postgres URL per process": "één Postgres-URL per proces",
  "only a franchisor admin can change the organisation":
    "alleen een franchisegever-beheerder kan de organisatie wijzigen",
  "only a franchisor admin or the store owner can connect tills":
    "alleen een franchisegever-beheerder of de winkeleigenaar kan kassa's koppelen",
  "only franchisor admins can re-index a document":
    "alleen franchisegever-beheerders kunnen een document opnieuw indexeren",
  "only its owner changes this campaign": "alleen de eigenaar wijzigt deze campagne",
  "only its owner changes this segment": "alleen de eigenaar wijzigt dit segment",
  "only its owner deletes this segment": "alleen de eigenaar verwijdert dit segment",
  "only the brand changes its board schedules": "alleen het merk wijzigt zijn bordschema's",
  "only the brand designs board templates": "alleen het merk ontwerpt bordsjablonen",
  "only the brand designs its menu boards": "alleen het merk ontwerpt zijn menuborden",
  "only the brand manages its board media": "alleen het merk beheert zijn bordmedia",
  "only the brand publishes its menu boards": "alleen het merk publiceert zijn menuborden",
  "only the brand runs staged rollouts": "alleen het merk voert een gefaseerde uitrol uit",
  "only the brand schedules promos": "alleen het merk plant acties in",
  "only the brand sets this for all its stores": "alleen het merk stelt dit in voor al zijn winkels",
  "only the brand uploads its board media": "alleen het merk uploadt zijn bordmedia",
  "only the franchisor or the brand manager can change brand settings":
    "alleen de franchisegever of de merkmanager kan merkinstellingen wijzigen",
  "only the franchisor's admins delete a customer":
    "alleen de beheerders van de franchisegever verwijderen een klant",
  "only the franchisor's admins export a customer's data":
    "alleen de beheerders van de franchisegever exporteren de gegevens van een klant",
  "only the franchisor's admins set customer data retention":
    "alleen de beheerders van de franchisegever stellen de bewaartermijn van klantgegevens in",
  "only the franchisor's admins transfer stores":
    "alleen de beheerders van de franchisegever dragen winkels over",
  "only the organisation admin manages shared media": "alleen de organisatiebeheerder beheert gedeelde media",
  "only the organisation admin uploads shared media": "alleen de organisatiebeheerder uploadt gedeelde media",
  "only the owner level can delete this document":
    "alleen het niveau dat eigenaar is, kan dit document verwijderen",
  "only your organisation's admins manage Korvu support access":
    "alleen de beheerders van uw organisatie beheren de toegang van Korvu-support",
  "only your organisation's admins see this": "alleen de beheerders van uw organisatie zien dit",
  "order details missing (real adapter must fetch resource_href)":
    "bestelgegevens ontbreken (de echte adapter moet resource_href ophalen)",
  "order has no items": "de bestelling bevat geen artikelen",
  "order not found": "bestelling niet gevonden",
  "order submission is not available on this cloud":
    "bestellingen indienen is niet beschikbaar in deze cloud",
  "org not found": "organisatie niet gevonden",
  "org required": "organisatie vereist",
  "orgWhatsApp: no Graph port": "orgWhatsApp: no Graph port",
  "otp_code: 6 digits": "otp_code: 6 cijfers",
  "owner_password: at least 16 characters": "owner_password: minstens 16 tekens",
  "part, parts and sha256 are required": "part, parts en sha256 zijn vereist",
  "passkey belongs to another account": "de passkey hoort bij een ander account",
  "passkey not accepted": "passkey niet geaccepteerd",
  "passkey not accepted: {x}": "passkey niet geaccepteerd: {x}",
  "password is wrong": "het wachtwoord is onjuist",
  "password must be at least 10 characters": "het wachtwoord moet minstens 10 tekens hebben",
  "paste reviews or choose a CSV file": "plak recensies of kies een CSV-bestand",
  "pct must be between -90 and 500": "pct moet tussen -90 en 500 liggen",
  "percent must be 1-100": "percentage moet 1-100 zijn",
  "pick a brand": "kies een merk",
  "pick a region": "kies een regio",
  "pick at most 400 days": "kies maximaal 400 dagen",
  "pick at most {MAX_DAYS} days": "kies maximaal {MAX_DAYS} dagen",
  "pickup_at must be an ISO 8601 date and time, e.g. 2026-10-26T18:30:00+02:00":
    "pickup_at moet een datum en tijd volgens ISO 8601 zijn, bijv. 2026-10-26T18:30:00+02:00",
  "platform must be ubereats or mrd": "platform moet ubereats of mrd zijn",
  "platforms must be ubereats and/or mrd": "platforms moet ubereats en/of mrd zijn",
  "points expiry must be 30–3650 days, or never": "punten moeten na 30–3650 dagen verlopen, of nooit",
  "points per rand must be 0–10": "punten per rand moet 0–10 zijn",
  "prepare() takes exactly one statement": "prepare() takes exactly one statement",
  "price override threshold must be 0–100%": "de drempel voor prijsaanpassingen moet 0–100% zijn",
  "privacy policy": "privacybeleid",
  "products must be an object": "producten moeten een object zijn",
  "project_id, client_email or private_key missing": "project_id, client_email of private_key ontbreekt",
  "promo must end after it starts": "het einde van de actie moet na het begin liggen",
  "pub must be an Ed25519 public key (base64url)": "pub moet een openbare Ed25519-sleutel zijn (base64url)",
  "publish board releases from Menu boards (staged)": "publiceer bordreleases vanuit Menuborden (gefaseerd)",
  "publish your own store's scenes one store at a time":
    "publiceer de scènes van uw eigen winkel per winkel afzonderlijk",
  "publish_menu is true or false.": "publish_menu is true of false.",
  "q required": "q vereist",
  "rate limit exceeded": "aanroeplimiet overschreden",
  "rate_per_min must be a whole number from 1 to {MAX_RATE_PER_MIN}":
    "rate_per_min moet een geheel getal van 1 tot {MAX_RATE_PER_MIN} zijn",
  "redemption_id required": "redemption_id vereist",
  "ref: 1 to 80 letters, digits or . _ : -": "ref: 1 tot 80 letters, cijfers of . _ : -",
  "refusing to write outside {dir}: {rel}": "schrijven buiten {dir} geweigerd: {rel}",
  "region name required": "regionaam vereist",
  "region {id} is locked by the brand": "regio {id} is door het merk vergrendeld",
  "release is {state}": "release is {state}",
  "release not found": "release niet gevonden",
  "release the Android and iPhone web update on its own, not with desktop builds":
    "breng de webupdate voor Android en iPhone apart uit, niet samen met desktopbuilds",
  "release {name} is still running": "release {name} loopt nog",
  "replayed request": "herhaald verzoek",
  "review_phone: not a phone number": "review_phone: geen telefoonnummer",
  "reward SMS is off, no_app or always": "belonings-SMS is off, no_app of always",
  "rollout_pct must be 0 to 100": "rollout_pct moet 0 tot 100 zijn",
  "s are": "s zijn",
  "scope {scope} required": "scope {scope} vereist",
  "scopes required": "scopes vereist",
  "search by meaning is not set up on this server": "zoeken op betekenis is niet ingesteld op deze server",
  "segment not found": "segment niet gevonden",
  "service must be delivery or collection": "service moet delivery of collection zijn",
  "services must be an object": "services moet een object zijn",
  "session required": "sessie vereist",
  "set between 6 and 120 months after the last visit, or keep customer details":
    "stel 6 tot 120 maanden na het laatste bezoek in, of bewaar de klantgegevens",
  "set the points per R1 paid before switching rewards on at the tills":
    "stel de punten per betaalde R1 in voordat u beloningen op de kassa's aanzet",
  "sha256 does not match the uploaded file": "sha256 komt niet overeen met het geüploade bestand",
  "sha256 mismatch; upload again": "sha256 komt niet overeen; upload opnieuw",
  "sha256 must be 64 hex characters": "sha256 moet uit 64 hexadecimale tekens bestaan",
  "sha256 or size does not match the uploaded file":
    "sha256 of size komt niet overeen met het geüploade bestand",
  "sign in required": "aanmelding vereist",
  "sign-in expired, enter your password again": "de aanmelding is verlopen, voer uw wachtwoord opnieuw in",
  "signature does not match a key in this build":
    "de handtekening past bij geen enkele sleutel in deze build",
  "size required": "size vereist",
  "sms {status}": "sms {status}",
  "snapshot of {x} failed (exit {c})": "snapshot van {x} mislukt (afsluitcode {c})",
  "someone else must approve your own request": "iemand anders moet uw eigen verzoek goedkeuren",
  "source: lower-case letters, digits and dashes": "source: kleine letters, cijfers en streepjes",
  "staff_pin: 4 or 6 digits": "staff_pin: 4 of 6 cijfers",
  "staged rollouts are not available on this server":
    "een gefaseerde uitrol is niet beschikbaar op deze server",
  "standards: a list of roles": "standards: een lijst met rollen",
  "stations must be an object": "stations moet een object zijn",
  "stock usage: period too long": "voorraadverbruik: periode te lang",
  "store belongs to another brand": "de winkel hoort bij een ander merk",
  "store code {code} is already used": "winkelcode {code} is al in gebruik",
  "store id {sid} already belongs to another organisation":
    "winkel-ID {sid} hoort al bij een andere organisatie",
  "store id {store} belongs to another organisation": "winkel-ID {store} hoort bij een andere organisatie",
  "store is closed": "de winkel is gesloten",
  "store managers can set open, busy or paused": "winkelmanagers kunnen open, druk of gepauzeerd instellen",
  "store name required": "winkelnaam vereist",
  "store not found": "winkel niet gevonden",
  "store, from and to (ms, at most 92 days)": "store, from en to (ms, hoogstens 92 dagen)",
  "support email is not valid": "het e-mailadres voor support is niet geldig",
  "support sessions cannot change this user's settings":
    "supportsessies kunnen de instellingen van deze gebruiker niet wijzigen",
  "switch_over: YYYY-MM-DD or null": "switch_over: JJJJ-MM-DD of null",
  "that email address does not look right": "dat e-mailadres lijkt niet te kloppen",
  "that email already has an HQ sign-in: choose the existing franchisee instead":
    "dat e-mailadres heeft al een HQ-login: kies in plaats daarvan de bestaande franchisenemer",
  "that franchisee already owns this store": "die franchisenemer is al eigenaar van deze winkel",
  "that window is already over": "dat tijdvak is al voorbij",
  "the brand does not let stores make their own wall scenes":
    "het merk laat winkels geen eigen wandscènes maken",
  "the end must be after the start": "het einde moet na het begin liggen",
  "the hand-over time cannot be in the past": "het tijdstip van overdracht mag niet in het verleden liggen",
  "the new owner's email address is needed": "het e-mailadres van de nieuwe eigenaar is nodig",
  "the platform console is for Korvu staff": "de platformconsole is voor Korvu-personeel",
  "the reward voucher must be valid for 7 to 1095 days": "de beloningsbon moet 7 tot 1095 dagen geldig zijn",
  "the reward voucher must be worth R1 to R10 000": "de beloningsbon moet R1 tot R10 000 waard zijn",
  "the reward voucher needs a number of points from 1 to 1 000 000":
    "de beloningsbon heeft een aantal punten van 1 tot 1 000 000 nodig",
  "the start date is after the end date": "de begindatum ligt na de einddatum",
  "the till said no": "de kassa heeft geweigerd",
  "the till was offline": "de kassa was offline",
  "these {x}": "deze {x}",
  "this brand has no store to preview with": "dit merk heeft geen winkel om een voorbeeld mee te tonen",
  "this build has no OTA public key — run tools/publish-ota keygen, then make a store release":
    "deze build heeft geen openbare OTA-sleutel — voer tools/publish-ota keygen uit en maak daarna een release voor de appwinkel",
  "this cloud database cannot delete stores": "deze clouddatabase kan geen winkels verwijderen",
  "this code is wrong or has expired: create a new one in HQ":
    "deze code is onjuist of verlopen: maak een nieuwe aan in HQ",
  "this code is wrong or has expired: on the store's till, choose Link this store to head office again":
    "deze code is onjuist of verlopen: kies op de kassa van de winkel opnieuw Deze winkel koppelen aan het hoofdkantoor",
  "this passkey is already registered": "deze passkey is al geregistreerd",
  "this passkey was made for {x}: sign in with your password here, then add a passkey for this address in My account":
    "deze passkey is gemaakt voor {x}: meld u hier aan met uw wachtwoord en voeg daarna in Mijn account een passkey voor dit adres toe",
  "this request was not signed by the store": "dit verzoek is niet door de winkel ondertekend",
  "this schedule is {state}": "dit schema heeft de status {state}",
  "this store already has a transfer waiting": "voor deze winkel wacht al een overdracht",
  "this store is already linked to head office": "deze winkel is al gekoppeld aan het hoofdkantoor",
  "this till's date and time are wrong: correct them and try again":
    "de datum en tijd van deze kassa kloppen niet: corrigeer ze en probeer het opnieuw",
  "till_code: 8 letters or digits": "till_code: 8 letters of cijfers",
  "title and body required": "titel en inhoud vereist",
  "title and data (base64 PDF) required": "titel en data (PDF in base64) vereist",
  "too large": "te groot",
  "too many": "te veel",
  "too many attempts from this network, try again later":
    "te veel pogingen vanaf dit netwerk, probeer het later opnieuw",
  "too many attempts, try again in 15 minutes": "te veel pogingen, probeer het over 15 minuten opnieuw",
  "too many attempts: wait 15 minutes": "te veel pogingen: wacht 15 minuten",
  "too many discounts": "te veel kortingen",
  "too many lines": "te veel regels",
  "too many vouchers": "te veel bonnen",
  "too many wrong codes: wait 15 minutes": "te veel verkeerde codes: wacht 15 minuten",
  "transfer not found": "overdracht niet gevonden",
  "turn on two-factor first": "zet eerst tweestapsverificatie aan",
  "two screens are in the same place": "twee schermen staan op dezelfde plek",
  "two-factor is already on": "tweestapsverificatie staat al aan",
  "two-factor is not on": "tweestapsverificatie staat niet aan",
  "unexpected icon size {size}": "onverwacht pictogramformaat {size}",
  "unknown address {host}": "onbekend adres {host}",
  "unknown approval": "onbekende goedkeuring",
  "unknown brand": "onbekend merk",
  "unknown brand {brand}": "onbekend merk {brand}",
  "unknown channel {channel}": "onbekend kanaal {channel}",
  "unknown channel {x}": "onbekend kanaal {x}",
  "unknown checkout": "onbekende checkout",
  "unknown ciphertext version": "onbekende ciphertext-versie",
  "unknown client": "onbekende klant",
  "unknown consent wording {version}": "onbekende toestemmingstekst {version}",
  "unknown customer": "onbekende klant",
  "unknown design": "onbekend ontwerp",
  "unknown download": "onbekende download",
  "unknown download {k}": "onbekende download {k}",
  "unknown driver": "onbekende bezorger",
  "unknown error": "onbekende fout",
  "unknown field: {x}": "onbekend veld: {x}",
  "unknown instance": "onbekende instantie",
  "unknown organisation": "onbekende organisatie",
  "unknown organisation {orgId}": "onbekende organisatie {orgId}",
  "unknown passkey": "onbekende passkey",
  "unknown payment": "onbekende betaling",
  "unknown region": "onbekende regio",
  "unknown region {id}": "onbekende regio {id}",
  "unknown release {id}": "onbekende release {id}",
  "unknown request": "onbekend verzoek",
  "unknown reseller": "onbekende reseller",
  "unknown run": "onbekende uitvoering",
  "unknown schedule": "onbekend schema",
  "unknown scope {s}": "onbekende scope {s}",
  "unknown screen": "onbekend scherm",
  "unknown section {section}": "onbekende sectie {section}",
  "unknown session": "onbekende sessie",
  "unknown shift": "onbekende dienst",
  "unknown store": "onbekende winkel",
  "unknown store design": "onbekend winkelontwerp",
  "unknown store {id}": "onbekende winkel {id}",
  "unknown store {store}": "onbekende winkel {store}",
  "unknown store {x}": "onbekende winkel {x}",
  "unknown support request": "onbekend supportverzoek",
  "unknown template": "onbekend sjabloon",
  "unknown time zone {tz}": "onbekende tijdzone {tz}",
  "unknown user": "onbekende gebruiker",
  "unknown wall": "onbekende wand",
  "unknown {kind} {id}": "onbekende {kind} {id}",
  "unknown {source} store {storeExt}": "onbekende {source}-winkel {storeExt}",
  "up to 5 ordering domains": "maximaal 5 besteldomeinen",
  "upload incomplete: {received} of {size} bytes": "upload onvolledig: {received} van {size} bytes",
  "upload {file} to /updates/files/ first": "upload {file} eerst naar /updates/files/",
  "use My account to change your own sign-in methods":
    "gebruik Mijn account om uw eigen aanmeldmethoden te wijzigen",
  "use your authenticator app or passkey": "gebruik uw authenticator-app of passkey",
  "valid email required": "geldig e-mailadres vereist",
  "verify token mismatch": "het verificatietoken komt niet overeen",
  "version and items are required": "version en items zijn vereist",
  "version must look like 1.2.3": "de versie moet eruitzien als 1.2.3",
  "version {version} is not newer than the published {top}":
    "versie {version} is niet nieuwer dan de gepubliceerde {top}",
  "versionCode must be a positive integer": "versionCode moet een positief geheel getal zijn",
  "versionCode {versionCode} is older than the published {versionCode2}":
    "versionCode {versionCode} is ouder dan de gepubliceerde {versionCode2}",
  "versionName is required": "versionName is verplicht",
  "voucher not found": "bon niet gevonden",
  "vouchers and discounts are more than the order total":
    "bonnen en kortingen zijn samen hoger dan het totaal van de bestelling",
  "vouchers need online ordering": "voor bonnen is online bestellen nodig",
  "week: the Monday (YYYY-MM-DD)": "week: de maandag (JJJJ-MM-DD)",
  "worker stopped": "worker gestopt",
  "write a note first": "schrijf eerst een notitie",
  "write the offer (what the message says)": "schrijf de aanbieding (wat er in het bericht staat)",
  "wrong authenticator or recovery code": "verkeerde authenticator- of herstelcode",
  "wrong code: use the one in the newest email": "verkeerde code: gebruik die uit de nieuwste e-mail",
  "wrong email or password": "verkeerd e-mailadres of wachtwoord",
  "year 2000 to 2100": "jaar 2000 tot 2100",
  "you can't change this store's boards": "u kunt de borden van deze winkel niet wijzigen",
  "you can't change {name}'s boards": "u kunt de borden van {name} niet wijzigen",
  "you cannot change your own role or scope": "u kunt uw eigen rol of scope niet wijzigen",
  "your access does not include customer details": "uw toegang omvat geen klantgegevens",
  "your access does not include customer marketing": "uw toegang omvat geen klantmarketing",
  "your access does not include importing reviews": "uw toegang omvat niet het importeren van recensies",
  "your role can read the SOP library but not add to it":
    "met uw rol kunt u de SOP-bibliotheek lezen maar er niets aan toevoegen",
  "your role cannot search by customer phone":
    "met uw rol kunt u niet zoeken op het telefoonnummer van een klant",
  "zone {name}: a peak zone needs a window": "zone {name}: een piekzone heeft een tijdvak nodig",
  "zone {name}: fee and minimum order are whole cents":
    "zone {name}: bezorgkosten en minimaal bestelbedrag zijn hele centen",
  "zone {x}: polygon needs 3+ [lng, lat] points": "zone {x}: de polygoon heeft 3+ punten [lng, lat] nodig",
  "{badMail} is not an email address": "{badMail} is geen e-mailadres",
  "{bad} is not an email address": "{bad} is geen e-mailadres",
  "{bm} is not over yet": "{bm} is nog niet voorbij",
  "{b} is not a brand of this organisation.": "{b} is geen merk van deze organisatie.",
  "{clash} is already used by another brand": "{clash} wordt al door een ander merk gebruikt",
  "{code}: give daypart times": "{code}: geef tijden per dagdeel op",
  "{code}: up to 40 characters, no commas or quotes":
    "{code}: maximaal 40 tekens, geen komma's of aanhalingstekens",
  "{c} is charged in whole units: {x} has cents": "{c} wordt in hele eenheden afgerekend: {x} bevat centen",
  "{device} has no device key yet: it gets one the next time it connects to head office with an up-to-date Korvu Till app. Until then its device menu opens with a manager's PIN.":
    "{device} heeft nog geen apparaatsleutel: het krijgt er een zodra het weer met een bijgewerkte Korvu Till-app verbinding maakt met het hoofdkantoor. Tot die tijd opent het apparaatmenu met de PIN van een manager.",
  "{device} is blocked. Unblock it first.": "{device} is geblokkeerd. Hef eerst de blokkering op.",
  "{d} is not a valid domain": "{d} is geen geldig domein",
  "{email} is linked to a different Google account. Sign in with your email and password, or with that Google account.":
    "{email} is gekoppeld aan een ander Google-account. Log in met je e-mailadres en wachtwoord, of met dat Google-account.",
  "{file} shrank while uploading": "{file} is tijdens het uploaden kleiner geworden",
  "{host} is waiting for DNS: check it first": "{host} wacht op DNS: controleer dat eerst",
  "{host} points somewhere else ({found}). Point it at {target} with a CNAME record.":
    "{host} verwijst ergens anders heen ({found}). Laat het met een CNAME-record naar {target} verwijzen.",
  "{id}: seats must be 1 to 30": "{id}: het aantal zitplaatsen moet 1 tot 30 zijn",
  "{id}: unknown shape": "{id}: onbekende vorm",
  "{keyEnv} is not set": "{keyEnv} is niet ingesteld",
  "{k} colour must look like #c8102e": "{k}-kleur moet eruitzien als #c8102e",
  "{k} must be a PNG image": "{k} moet een PNG-afbeelding zijn",
  "{k} must be between {x} and 3650 days{x2}": "{k} moet liggen tussen {x} en 3650 dagen{x2}",
  "{k} must be on or off": "{k} moet aan of uit zijn",
  "{k}: an account code is up to 30 characters, no commas or quotes":
    "{k}: een rekeningcode heeft maximaal 30 tekens, geen komma's of aanhalingstekens",
  "{k}: file must name a file in /updates/files/": "{k}: file moet een bestand in /updates/files/ noemen",
  "{k}: up to 30 characters, no commas or quotes":
    "{k}: maximaal 30 tekens, geen komma's of aanhalingstekens",
  "{k}: upload {file} to /updates/files/ first": "{k}: upload {file} eerst naar /updates/files/",
  "{label} is switched off for {name}.": "{label} staat uit voor {name}.",
  "{label} is switched off. A franchisor admin switches it on in Organisation → Loss and margin tools.":
    "{label} staat uit. Een franchisegever-beheerder zet het aan in Organisatie → Verlies- en margetools.",
  "{label} target must be between R1 and R10 000 000":
    "Het doel voor {label} moet tussen R1 en R10 000 000 liggen",
  '{label}: "{label2}" must be from {min} to {max}': '{label}: "{label2}" moet tussen {min} en {max} liggen',
  "{label}: an amount from R0 to R1 000 000": "{label}: een bedrag van R0 tot R1 000 000",
  "{label}: on or off": "{label}: aan of uit",
  "{label}: pick a province": "{label}: kies een provincie",
  "{label}: red must be {x} amber": "{label}: rood moet {x} oranje zijn",
  "{l}: an hour 0-23 expected": "{l}: een uur van 0-23 verwacht",
  "{name} and {name2} have the same PIN": "{name} en {name2} hebben dezelfde PIN",
  "{name} belongs to another brand": "{name} hoort bij een ander merk",
  "{name} can't be ordered here": "{name} kan hier niet worden besteld",
  "{name} has no batch recipe": "{name} heeft geen batchrecept",
  "{name} has no earlier board release": "{name} heeft geen eerdere bordrelease",
  "{name} is a {kind}, not a {kind2}": "{name} is van het type {kind}, niet {kind2}",
  "{name} is already viewing this {x}": "{name} kijkt al mee op dit apparaat ({x})",
  "{name} is not a store of the brands this key may use.":
    "{name} is geen winkel van de merken die deze sleutel mag gebruiken.",
  "{name} is not a {x} store": "{name} is geen {x}-winkel",
  "{name} is not archived.": "{name} is niet gearchiveerd.",
  "{name} is on a trip. Switch them off when they are back":
    "{name} is bezig met een rit. Zet deze bezorger na terugkomst uit",
  "{name} is ordered at the counter": "{name} wordt aan de balie besteld",
  "{name} is sold out": "{name} is uitverkocht",
  "{name} must be a date (YYYY-MM-DD)": "{name} moet een datum zijn (YYYY-MM-DD)",
  "{name} needs a PIN": "{name} heeft een PIN nodig",
  "{name} not found": "{name} niet gevonden",
  "{name} requires their approval before Korvu opens their settings. Request support access on the client page.":
    "{name} moet eerst goedkeuring geven voordat Korvu hun instellingen opent. Vraag supporttoegang aan op de klantpagina.",
  "{name} requires their approval before {by} opens their HQ. Request support access on the client page.":
    "{name} moet eerst goedkeuring geven voordat {by} hun HQ opent. Vraag supporttoegang aan op de klantpagina.",
  "{name}: VAT is standard, zero or exempt": "{name}: btw is standaard, nul of vrijgesteld",
  "{name}: choose email, the Owner app or both": "{name}: kies e-mail, de Owner-app of beide",
  "{name}: choose who gets it": "{name}: kies wie het ontvangt",
  "{name}: give a GL account code (up to 30 characters, no commas or quotes)":
    "{name}: geef een grootboekrekeningcode op (maximaal 30 tekens, geen komma's of aanhalingstekens)",
  "{name}: the email address is not valid": "{name}: het e-mailadres is niet geldig",
  "{name}: the phone number is not valid (e.g. 082 123 4567)":
    "{name}: het telefoonnummer is niet geldig (bijv. 082 123 4567)",
  "{nm} is already a driver at this store": "{nm} is al bezorger bij deze winkel",
  "{ownerEmail} is already a login in another organisation":
    "{ownerEmail} is al een login in een andere organisatie",
  "{role}: minimum people 0 to 20": "{role}: minimumaantal personen 0 tot 20",
  "{role}: most people from the minimum to 50": "{role}: maximumaantal personen van het minimum tot 50",
  "{role}: per hour must be 0 or more": "{role}: per uur moet 0 of meer zijn",
  "{secs} seconds": "{secs} seconden",
  "{service} is not offered on {channel} at this store":
    "{service} wordt in deze winkel niet aangeboden via {channel}",
  "{sku} is not on this store's {platform} menu": "{sku} staat niet op het {platform}-menu van deze winkel",
  "{sku}: give station times": "{sku}: geef tijden per station op",
  "{source} hqToken is still the example placeholder; set a long random string":
    "{source}: hqToken is nog de voorbeeldwaarde; stel een lange willekeurige tekenreeks in",
  "{source} must set hqToken (a long random string); the server will not start without one":
    "{source} moet hqToken instellen (een lange willekeurige tekenreeks); zonder start de server niet",
  "{source} not configured for {store}": "{source} niet geconfigureerd voor {store}",
  "{store} is listed twice": "{store} staat twee keer in de lijst",
  "{s} is not a store of this organisation.": "{s} is geen winkel van deze organisatie.",
  "{to} is not empty: restore into an empty folder, or pass --force to write over it.":
    "{to} is niet leeg: zet terug naar een lege map, of geef --force mee om de inhoud te overschrijven.",
  "{what} is not what the backup wrote (it was changed in the bucket by someone without the backup passphrase?): restore stopped.":
    "{what} is niet wat de back-up heeft geschreven (in de bucket gewijzigd door iemand zonder de back-upwachtzin?): het terugzetten is gestopt.",
  "{what} is too long (max {max})": "{what} is te lang (max. {max})",
  "{what} must be a whole number": "{what} moet een geheel getal zijn",
  "{what} must be a whole number from 0 to {max}": "{what} moet een geheel getal van 0 tot {max} zijn",
  "{what} needs a name (up to {max} characters)": "{what} heeft een naam nodig (maximaal {max} tekens)",
  "{what}: a count of 0 or more expected": "{what}: een aantal van 0 of meer verwacht",
  "{what}: an object expected": "{what}: een object verwacht",
  "{what}: give a time between {MIN_S} seconds and 2 hours":
    "{what}: geef een tijd op tussen {MIN_S} seconden en 2 uur",
  "{what}: whole cents expected": "{what}: hele centen verwacht",
  "{where}: the data master key must be 32 bytes, base64-encoded":
    "{where}: de datahoofdsleutel moet 32 bytes zijn, gecodeerd in base64",
  "{x} KB is over the 700 KB limit (install ImageMagick, or resize the picture first)":
    "{x} KB is boven de limiet van 700 KB (installeer ImageMagick of verklein eerst de afbeelding)",
  "{x} can be up to {x2} (this one is {x3}).": "{x} mogen maximaal {x2} zijn (deze is {x3}).",
  "{x} can be up to {x2}.": "{x} mogen maximaal {x2} zijn.",
  "{x} minutes": "{x} minuten",
  "{x} must be a colour like #1e7a3c": "{x} moet een kleur zijn zoals #1e7a3c",
  "{x} must be an https link": "{x} moet een https-link zijn",
  "{x} must be from {min} to {max}": "{x} moet tussen {min} en {max} liggen",
  "{x} off for this store (HQ → Planning → Settings)":
    "{x} uit voor deze winkel (HQ → Planning → Instellingen)",
  "{x} store{x2} still on {name}. Move {x3} to another menu first.":
    "{x} winkel{x2} nog op {name}. Verplaats {x3} eerst naar een ander menu.",
};

export default texts;
