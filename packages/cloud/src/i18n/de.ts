// What head office answers, in German.
import type { TextCatalogue } from "#core";

const texts: TextCatalogue = {
  " and {x} more": " und {x} weitere",
  '"Ask a question" is switched off for your organisation. A franchisor admin can turn it on in Organisation → AI.':
    "„Frage stellen“ ist für Ihre Organisation ausgeschaltet. Ein Franchisegeber-Admin kann es unter Organisation → KI einschalten.",
  '"Ask a question" isn\'t set up on this server.':
    "„Frage stellen“ ist auf diesem Server nicht eingerichtet.",
  '"Ask" is switched off for your organisation. A franchisor admin can turn it on in Organisation → AI.':
    "„Fragen“ ist für Ihre Organisation ausgeschaltet. Ein Franchisegeber-Admin kann es unter Organisation → KI einschalten.",
  '"Ask" isn\'t set up on this server.': "„Fragen“ ist auf diesem Server nicht eingerichtet.",
  '"{display}" is not a phone number.': "„{display}“ ist keine Telefonnummer.",
  '"{id}" is not a phone number ID: copy the Phone number ID from the API Setup page in Meta (not the phone number itself).':
    "„{id}“ ist keine Phone number ID: Kopieren Sie die Phone number ID von der Seite API Setup bei Meta (nicht die Telefonnummer selbst).",
  '"{label}" can\'t be combined with {x}.': "„{label}“ lässt sich nicht mit {x} kombinieren.",
  '"{label}" filter can\'t be combined with these measures.':
    "Der Filter „{label}“ lässt sich nicht mit diesen Kennzahlen kombinieren.",
  "\"{name}\" is one of head office's locations. Give the store's own location another code.":
    "„{name}“ ist ein Lagerort der Zentrale. Geben Sie dem eigenen Lagerort der Filiale einen anderen Code.",
  '"{t}" is not a template name: Meta template names are lowercase letters, numbers and underscores.':
    "„{t}“ ist kein Vorlagenname: Meta-Vorlagennamen bestehen aus Kleinbuchstaben, Ziffern und Unterstrichen.",
  "(no id)": "(keine ID)",
  "(no sku)": "(keine SKU)",
  ", or 0 to keep": ", oder 0 zum Beibehalten",
  "A Google account is named accounts/<number>.":
    "Der Name eines Google-Kontos hat die Form accounts/<Nummer>.",
  "A Google location is named locations/<number>.":
    "Der Name eines Google-Standorts hat die Form locations/<Nummer>.",
  "A Mr D group id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "Eine Mr D-Gruppen-ID besteht aus bis zu 64 Buchstaben, Ziffern, Punkten, Bindestrichen, Doppelpunkten oder Unterstrichen.",
  "A bucket name is 3 to 63 lowercase letters, digits, dots and hyphens.":
    "Ein Bucket-Name besteht aus 3 bis 63 Kleinbuchstaben, Ziffern, Punkten und Bindestrichen.",
  "A charge to a customer account cannot be changed here. Refund it to the account on the till, or credit the account in HQ → Customers → Accounts.":
    "Die Belastung eines Kundenkontos lässt sich hier nicht ändern. Erstatten Sie sie an der Kasse auf das Konto oder buchen Sie eine Gutschrift unter HQ → Kunden → Konten.",
  "A code was just sent: wait half a minute before asking for another.":
    "Gerade wurde ein Code gesendet: Warten Sie eine halbe Minute, bevor Sie einen neuen anfordern.",
  "A custom period needs a start and end date.": "Ein eigener Zeitraum braucht ein Start- und ein Enddatum.",
  "A deposit of {x} was already recorded on {x2}": "Eine Anzahlung von {x} wurde bereits am {x2} erfasst",
  "A different Korvu operator must confirm break-glass access.":
    "Den Notfallzugriff muss ein anderer Korvu-Operator bestätigen.",
  "A fixed uplift is 0 to R1 000 per item, in cents.":
    "Ein fester Aufschlag beträgt 0 bis R1 000 pro Artikel, in Cent.",
  "A header row and at least one balance: staff,kind,days,as_of":
    "Eine Kopfzeile und mindestens ein Saldo: staff,kind,days,as_of",
  "A mandatory course cannot be switched off": "Ein Pflichtkurs lässt sich nicht ausschalten",
  "A pack needs a name and how many units are in it":
    "Eine Packung braucht einen Namen und die Zahl der enthaltenen Einheiten",
  "A percentage from 1 to 100": "Ein Prozentsatz von 1 bis 100",
  "A percentage uplift is 0 to 100, with at most one decimal.":
    "Ein prozentualer Aufschlag liegt zwischen 0 und 100, mit höchstens einer Nachkommastelle.",
  "A photo is a JPEG, PNG or WebP data URL":
    "Ein Foto muss eine Daten-URL im Format JPEG, PNG oder WebP sein",
  "A pivot needs exactly two breakdowns (rows and columns).":
    "Eine Pivot-Tabelle braucht genau zwei Aufschlüsselungen (Zeilen und Spalten).",
  "A published course does not change: make a new version":
    "Ein veröffentlichter Kurs ändert sich nicht: erstelle eine neue Version",
  "A published template does not change: make a new version":
    "Eine veröffentlichte Vorlage ändert sich nicht: Erstellen Sie eine neue Version",
  "A reseller's own organisation cannot move.":
    "Die eigene Organisation eines Wiederverkäufers lässt sich nicht verschieben.",
  "A standing code is 8 letters or digits": "Ein dauerhafter Code besteht aus 8 Buchstaben oder Ziffern",
  "A store needs --lat and --lng": "Eine Filiale braucht --lat und --lng",
  "A store needs a region (--region-id / --region-name)":
    "Eine Filiale braucht eine Region (--region-id / --region-name)",
  "A swap for this shift is already waiting for a manager":
    "Ein Tausch dieser Schicht wartet bereits auf einen Manager",
  "A {status} quote can't be marked {status2}":
    "Ein Angebot mit Status {status} kann nicht als {status2} markiert werden",
  "A {status} quote can't become an order": "Ein Angebot mit Status {status} kann keine Bestellung werden",
  "AI is not set up on this server": "KI ist auf diesem Server nicht eingerichtet",
  "AI is not set up on this server.": "KI ist auf diesem Server nicht eingerichtet.",
  "AI is off for this organisation": "KI ist für diese Organisation ausgeschaltet",
  "AI is set in the server environment (ANTHROPIC_API_KEY). Change it there, or remove it to manage AI here.":
    "KI ist in der Serverumgebung festgelegt (ANTHROPIC_API_KEY). Ändern Sie es dort oder entfernen Sie es, um KI hier zu verwalten.",
  "AI isn't set up on this server yet, so menus can't be read from a file. Use a spreadsheet import instead.":
    "KI ist auf diesem Server noch nicht eingerichtet, daher lassen sich Speisekarten nicht aus einer Datei lesen. Nutzen Sie stattdessen den Tabellenimport.",
  "API key not found": "API-Schlüssel nicht gefunden",
  "Accept the terms and privacy notice to create your account":
    "Akzeptieren Sie die Nutzungsbedingungen und die Datenschutzerklärung, um Ihr Konto zu erstellen",
  "Access lasts between 15 minutes and {MAX_SUPPORT_HOURS} hours.":
    "Der Zugriff dauert zwischen 15 Minuten und {MAX_SUPPORT_HOURS} Stunden.",
  "Account not found": "Konto nicht gefunden",
  "Action not found": "Maßnahme nicht gefunden",
  "Add a delivery address": "Lieferadresse hinzufügen",
  "Add a store first.": "Fügen Sie zuerst eine Filiale hinzu.",
  "Add at least one email address": "Fügen Sie mindestens eine E-Mail-Adresse hinzu",
  "Add at least one email address.": "Fügen Sie mindestens eine E-Mail-Adresse hinzu.",
  "Add at least one item": "Fügen Sie mindestens einen Artikel hinzu",
  "Add at least one item to move": "Fügen Sie mindestens einen Artikel zum Umlagern hinzu",
  "Add something to the order": "Fügen Sie der Bestellung etwas hinzu",
  "Add the customer's email address first": "Fügen Sie zuerst die E-Mail-Adresse des Kunden hinzu",
  "Add the invoice: a PDF or photos of its pages":
    "Fügen Sie die Rechnung hinzu: ein PDF oder Fotos der Seiten",
  "Add the photos asked for ({x} question{x2})": "Fügen Sie die verlangten Fotos hinzu ({x} Frage{x2})",
  "Add the supplier's email address": "Fügen Sie die E-Mail-Adresse des Lieferanten hinzu",
  "Add, move or remove a punch": "Stempelung hinzufügen, verschieben oder entfernen",
  "Address search failed": "Adresssuche fehlgeschlagen",
  "Address search is not set up": "Die Adresssuche ist nicht eingerichtet",
  "Alert not found": "Warnung nicht gefunden",
  "Already cancelled": "Bereits storniert",
  "Already marked fixed: waiting for verification":
    "Bereits als behoben markiert: Die Überprüfung steht noch aus",
  "Already reversed": "Bereits zurückgebucht",
  "An amount from R1 to R100 000": "Ein Betrag von R1 bis R100 000",
  "An event lasts at most three months": "Eine Veranstaltung dauert höchstens drei Monate",
  'An organisation "{org}" already exists that this setup did not make':
    "Es gibt bereits eine Organisation „{org}“, die nicht aus dieser Einrichtung stammt",
  "An uplift is a percentage or a fixed amount per item.":
    "Ein Aufschlag ist ein Prozentsatz oder ein fester Betrag pro Artikel.",
  "Annual, sick, family responsibility or unpaid leave":
    "Jahresurlaub, Krankheit, Urlaub aus familiären Gründen oder unbezahlter Urlaub",
  "Another Korvu store is already linked to that Uber store.":
    "Mit diesem Uber-Store ist bereits eine andere Korvu-Filiale verknüpft.",
  "Another store of this organisation already has that Mr D store id.":
    "Eine andere Filiale dieser Organisation hat diese Mr D-Filial-ID bereits.",
  "Another store of this organisation already has that Zuvazizaver store id.":
    "Eine andere Filiale dieser Organisation hat diese Zuvazizaver-Filial-ID bereits.",
  "Answer every required question first ({x} left)": "Beantworten Sie zuerst alle Pflichtfragen (noch {x})",
  "Anthropic answered HTTP {status}": "Anthropic hat mit HTTP {status} geantwortet",
  "Ask to move stock or to make a batch": "Fordern Sie eine Umlagerung oder die Herstellung einer Charge an",
  "Ask your data couldn't answer that.": "„Fragen Sie Ihre Daten“ konnte das nicht beantworten.",
  "Ask your manager for a set-up link for this screen.":
    "Bitten Sie Ihren Manager um einen Einrichtungslink für diesen Bildschirm.",
  "Assessment not found": "Bewertung nicht gefunden",
  "At most 20 areas": "Höchstens 20 Bereiche",
  "At most 20 audit email addresses": "Höchstens 20 Audit-E-Mail-Adressen",
  "At most 200 tables": "Höchstens 200 Tische",
  "At most 30 sections": "Höchstens 30 Reviere",
  "At most 300 plants, walls and other items": "Höchstens 300 Pflanzen, Wände und andere Elemente",
  "At most 50 notification rules": "Höchstens 50 Benachrichtigungsregeln",
  "At most two months at a time": "Höchstens zwei Monate auf einmal",
  "At most {MAX_PAGES} pages per invoice": "Höchstens {MAX_PAGES} Seiten pro Rechnung",
  "At most {PER_DAY} bookings a day": "Höchstens {PER_DAY} Reservierungen pro Tag",
  "Attach a photo (JPEG, PNG, WebP) or a PDF": "Hängen Sie ein Foto (JPEG, PNG, WebP) oder ein PDF an",
  "Attach photos (JPEG, PNG, WebP) or a PDF": "Hängen Sie Fotos (JPEG, PNG, WebP) oder ein PDF an",
  "Bad device key": "Ungültiger Geräteschlüssel",
  "Bad signature": "Ungültige Signatur",
  BadResponse: "BadResponse",
  "Barcodes must be a list": "Die Barcodes müssen eine Liste sein",
  "Booking not found": "Reservierung nicht gefunden",
  "Brand managers publish templates for their own brand.":
    "Markenmanager veröffentlichen Vorlagen für ihre eigene Marke.",
  "Brand not found": "Marke nicht gefunden",
  "Brand {brand} belongs to another organisation": "Die Marke {brand} gehört zu einer anderen Organisation",
  "Break it down by at most {dimensions} things.":
    "Schlüsseln Sie nach höchstens {dimensions} Merkmalen auf.",
  "Break-glass access is for Korvu only. Ask the customer to approve your request.":
    "Der Notfallzugriff ist Korvu vorbehalten. Bitten Sie den Kunden, Ihre Anfrage zu genehmigen.",
  "Browser screens is on, off or default": "Browser-Bildschirme ist ein, aus oder Standard",
  'Can\'t break figures down by "{x}".': "Die Zahlen lassen sich nicht nach „{x}“ aufschlüsseln.",
  'Can\'t filter on "{k}".': "Nach „{k}“ lässt sich nicht filtern.",
  "Card payment could not start: {description}":
    "Die Kartenzahlung konnte nicht gestartet werden: {description}",
  "Card payments are not set up for this brand": "Kartenzahlungen sind für diese Marke nicht eingerichtet",
  "Card top-ups aren't available here yet": "Aufladen per Karte ist hier noch nicht möglich",
  "Change not found": "Änderung nicht gefunden",
  "Change your own password and sign-in from your Korvu organisation (Back to Korvu).":
    "Ändern Sie Ihr eigenes Passwort und Ihre Anmeldung in Ihrer Korvu-Organisation (Zurück zu Korvu).",
  "Change your own password in My account.": "Ändern Sie Ihr eigenes Passwort unter Mein Konto.",
  "Channel must be web, app or whatsapp.": "Der Kanal muss web, app oder whatsapp sein.",
  "Check every 5 to 240 minutes": "Alle 5 bis 240 Minuten prüfen",
  "Choose Wasabi, Amazon S3 or another S3-compatible store.":
    "Wählen Sie Wasabi, Amazon S3 oder einen anderen S3-kompatiblen Speicher.",
  "Choose a measure.": "Wählen Sie eine Kennzahl.",
  "Choose all brands or a list of brands.": "Wählen Sie alle Marken oder eine Liste von Marken.",
  "Choose an outcome: {x}": "Wählen Sie ein Ergebnis: {x}",
  "Choose at least one thing to measure.": "Wählen Sie mindestens eine Kennzahl zum Auswerten.",
  "Choose at most {metrics} measures.": "Wählen Sie höchstens {metrics} Kennzahlen.",
  "Choose from your own brands.": "Wählen Sie aus Ihren eigenen Marken.",
  "Choose one of your brands for each number.": "Wählen Sie für jede Nummer eine Ihrer Marken.",
  "Choose sandbox or live.": "Wählen Sie Sandbox oder Live.",
  "Code expired. Ask for a new one": "Der Code ist abgelaufen. Fordern Sie einen neuen an",
  "Columns needed: staff, kind, days (and as_of)": "Benötigte Spalten: staff, kind, days (und as_of)",
  "Commission reports are not available on this server":
    "Provisionsberichte sind auf diesem Server nicht verfügbar",
  "Confirm or dismiss.": "Bestätigen oder verwerfen.",
  "Connect a Google account first.": "Verbinden Sie zuerst ein Google-Konto.",
  "Connect to Uber Eats first (the sign-in lasts 30 days)":
    "Stellen Sie zuerst die Verbindung zu Uber Eats her (die Anmeldung gilt 30 Tage)",
  "Connect to Uber Eats first (the sign-in lasts 30 days).":
    "Stellen Sie zuerst die Verbindung zu Uber Eats her (die Anmeldung gilt 30 Tage).",
  "Connect {label} integration first. Until then, export the list and send it from your own tool, then mark the campaign as sent.":
    "Verbinden Sie zuerst die {label}-Integration. Bis dahin exportieren Sie die Liste, versenden sie mit Ihrem eigenen Programm und markieren die Kampagne dann als gesendet.",
  "Conversation not found.": "Unterhaltung nicht gefunden.",
  "Could not keep the answer": "Die Antwort konnte nicht gespeichert werden",
  "Could not look up {host} just now ({x}). Try again in a few minutes.":
    "{host} konnte gerade nicht nachgeschlagen werden ({x}). Versuchen Sie es in ein paar Minuten erneut.",
  "Could not reach Anthropic: {x}": "Anthropic nicht erreichbar: {x}",
  "Could not reach Google: {x}": "Google nicht erreichbar: {x}",
  "Could not reach Postmark: {x}": "Postmark nicht erreichbar: {x}",
  "Could not read this PDF ({x}). If it is password-protected, remove the password first.":
    "Dieses PDF konnte nicht gelesen werden ({x}). Falls es passwortgeschützt ist, entfernen Sie zuerst das Passwort.",
  "Course not found": "Kurs nicht gefunden",
  "Covers: a whole number from 1 to 500": "Gäste: eine ganze Zahl von 1 bis 500",
  "Customer lookup failed": "Kundensuche fehlgeschlagen",
  "Customer lookup is for tills and order-taking devices":
    "Die Kundensuche ist für Kassen und Geräte zur Bestellannahme gedacht",
  "Customer lookup is not set up": "Die Kundensuche ist nicht eingerichtet",
  "Customer lookup is off while the store is locked":
    "Die Kundensuche ist ausgeschaltet, solange die Filiale gesperrt ist",
  "Dates look like 2026-10-01": "Datumsangaben sehen so aus: 2026-10-01",
  "Day: YYYY-MM-DD": "Tag: JJJJ-MM-TT",
  "Days before removing deleted media: 0 (never) to 3650.":
    "Tage bis zum Entfernen gelöschter Medien: 0 (nie) bis 3650.",
  "Days: -366 to 366": "Tage: -366 bis 366",
  "Delivery not found": "Lieferung nicht gefunden",
  "Delivery or return not found": "Lieferung oder Retoure nicht gefunden",
  "Do this course on the till": "Mach diesen Kurs an der Kasse",
  "Do this one on the till": "Mach das an der Kasse",
  "Drivers do not take cash: delivery orders are paid before they leave the store":
    "Fahrer nehmen kein Bargeld an: Lieferbestellungen werden bezahlt, bevor sie die Filiale verlassen",
  "Drivers do not take cash: there is nothing to hand in":
    "Fahrer nehmen kein Bargeld an: Es gibt nichts abzugeben",
  "Drop the pin on your address": "Setzen Sie die Markierung auf Ihre Adresse",
  "Due time must look like 10:00": "Die Fälligkeitszeit muss wie 10:00 aussehen",
  "Each barcode needs a stock item": "Jeder Barcode braucht einen Lagerartikel",
  "Each brand answers on one WhatsApp number.": "Jede Marke antwortet über genau eine WhatsApp-Nummer.",
  "Each expense account needs a name (up to 40 letters)":
    "Jedes Aufwandskonto braucht einen Namen (bis zu 40 Zeichen)",
  "Each location needs a name (up to 40 letters)": "Jeder Lagerort braucht einen Namen (bis zu 40 Zeichen)",
  "Each location needs a short code: lowercase letters, numbers, - or _":
    "Jeder Lagerort braucht einen kurzen Code: Kleinbuchstaben, Ziffern, - oder _",
  "Each schedule needs a count type and how often":
    "Jeder Zeitplan braucht eine Zählungsart und eine Häufigkeit",
  "Each standard needs a role": "Jede Vorgabe braucht eine Rolle",
  "Earlier courses on their path come first": "Die früheren Kurse im Lernpfad dieser Person kommen zuerst",
  "Elasticity: from −6 to 0 (how much sales fall, in %, for a 1% price rise)":
    "Elastizität: von −6 bis 0 (um wie viel % der Absatz bei 1 % Preiserhöhung sinkt)",
  "Email is not set up on this server": "E-Mail ist auf diesem Server nicht eingerichtet",
  "Email is not set up on this server yet. Print the quote instead.":
    "E-Mail ist auf diesem Server noch nicht eingerichtet. Drucken Sie das Angebot stattdessen aus.",
  "Email is not set up yet: save a Postmark server token and a From address first.":
    "E-Mail ist noch nicht eingerichtet: Speichern Sie zuerst ein Postmark-Server-Token und eine Absenderadresse.",
  "Email is set in the server environment (KORVU_SMTP_URL or KORVU_POSTMARK_TOKEN). Change it there, or remove it to manage email here.":
    "E-Mail ist in der Serverumgebung festgelegt (KORVU_SMTP_URL oder KORVU_POSTMARK_TOKEN). Ändern Sie es dort oder entfernen Sie es, um E-Mail hier zu verwalten.",
  "Email is set in the server environment; remove it there.":
    "E-Mail ist in der Serverumgebung festgelegt; entfernen Sie es dort.",
  EmptyBody: "EmptyBody",
  "Enter a name, not an IP address or a port.":
    "Geben Sie einen Namen ein, keine IP-Adresse und keinen Port.",
  "Enter a name, not an IP address.": "Geben Sie einen Namen ein, keine IP-Adresse.",
  "Enter a valid email": "Geben Sie eine gültige E-Mail-Adresse ein",
  "Enter a valid email address for the first admin.":
    "Geben Sie eine gültige E-Mail-Adresse für den ersten Admin ein.",
  "Enter a valid email address.": "Geben Sie eine gültige E-Mail-Adresse ein.",
  "Enter a valid mobile number": "Geben Sie eine gültige Handynummer ein",
  "Enter only the address, without a path, e.g. orders.example.com.":
    "Geben Sie nur die Adresse ein, ohne Pfad, z. B. orders.example.com.",
  "Enter the Mr D store id (Stores → the store → Delivery apps), or send group menus (Organisation → Mr D → Settings)":
    "Geben Sie die Mr D-Filial-ID ein (Filialen → die Filiale → Liefer-Apps) oder senden Sie Gruppenmenüs (Organisation → Mr D → Einstellungen)",
  "Enter the Zuvazizaver store id before switching the store on.":
    "Geben Sie die Zuvazizaver-Filial-ID ein, bevor Sie die Filiale einschalten.",
  "Enter the Zuvazizaver store id for orders through Zuvazizaver.":
    "Geben Sie für Bestellungen über Zuvazizaver die Zuvazizaver-Filial-ID ein.",
  "Enter the address, e.g. orders.example.com.": "Geben Sie die Adresse ein, z. B. orders.example.com.",
  "Enter the amount": "Geben Sie den Betrag ein",
  "Enter the amount incl VAT": "Geben Sie den Betrag inkl. MwSt. ein",
  "Enter the amount paid": "Geben Sie den gezahlten Betrag ein",
  "Enter the brand's website address": "Geben Sie die Webadresse der Marke ein",
  "Enter the client's name.": "Geben Sie den Namen des Kunden ein.",
  "Enter the closing balance on the supplier's statement":
    "Geben Sie den Endsaldo aus dem Kontoauszug des Lieferanten ein",
  "Enter the credit note amount incl VAT": "Geben Sie den Gutschriftsbetrag inkl. MwSt. ein",
  "Enter the credit note number": "Geben Sie die Gutschriftsnummer ein",
  "Enter the customer PIN or take a photo": "Geben Sie die Kunden-PIN ein oder machen Sie ein Foto",
  "Enter the customer's full phone number": "Geben Sie die vollständige Telefonnummer des Kunden ein",
  "Enter the deposit received": "Geben Sie die erhaltene Anzahlung ein",
  "Enter the driver's name": "Geben Sie den Namen des Fahrers ein",
  "Enter the price ex VAT": "Geben Sie den Preis ohne MwSt. ein",
  "Enter the reseller's name.": "Geben Sie den Namen des Wiederverkäufers ein.",
  "Enter the supplier's name": "Geben Sie den Namen des Lieferanten ein",
  "Enter the voucher number": "Geben Sie die Gutscheinnummer ein",
  "Enter your Mr D partner login before switching Mr D direct on.":
    "Geben Sie Ihr Mr D-Partner-Login ein, bevor Sie die Direktanbindung an Mr D einschalten.",
  "Enter your Mr D partner login first": "Geben Sie zuerst Ihr Mr D-Partner-Login ein",
  "Enter your address first.": "Geben Sie zuerst Ihre Adresse ein.",
  "Enter your mobile number": "Geben Sie Ihre Handynummer ein",
  "Entry not found": "Eintrag nicht gefunden",
  "Event not found": "Veranstaltung nicht gefunden",
  "Every essential item needs an ingredient": "Jeder Kernartikel braucht eine Zutat",
  "Every role needs a name": "Jede Rolle braucht einen Namen",
  "Every staff member needs a name": "Jeder Mitarbeiter braucht einen Namen",
  "Expected uplift: -90% to +500%": "Erwarteter Zuwachs: -90 % bis +500 %",
  "Expiry is 1 to 365 days, or never": "Die Gültigkeit beträgt 1 bis 365 Tage oder ist unbegrenzt",
  "Extend by 1 to 365 days.": "Verlängern Sie um 1 bis 365 Tage.",
  "FCM auth failed ({status})": "FCM-Authentifizierung fehlgeschlagen ({status})",
  "FCM auth: no access token": "FCM-Authentifizierung: kein Zugriffstoken",
  "File not found": "Datei nicht gefunden",
  "Files must be under 4 MB": "Dateien müssen kleiner als 4 MB sein",
  "Finish the earlier courses on your path first": "Schließ zuerst die früheren Kurse in deinem Lernpfad ab",
  "Finish the settings first: {x}.": "Vervollständigen Sie zuerst die Einstellungen: {x}.",
  "Finish your deliveries first": "Schließen Sie zuerst Ihre Lieferungen ab",
  "Fix these first: {x}{x2}": "Korrigieren Sie zuerst Folgendes: {x}{x2}",
  "Fix {x} first: {x2}": "Korrigieren Sie zuerst {x}: {x2}",
  "Fix {x} {x2} first": "Korrigieren Sie zuerst {x} {x2}",
  "Franchisees and head office correct tenders of closed days":
    "Zahlungsarten abgeschlossener Tage korrigieren Franchisenehmer und die Zentrale",
  "Franchisees and managers above the store approve timesheet changes":
    "Änderungen am Stundenzettel genehmigen Franchisenehmer und Manager oberhalb der Filiale",
  "Franchisees and managers above the store set opening balances":
    "Anfangssalden legen Franchisenehmer und Manager oberhalb der Filiale fest",
  "Franchisees and managers above the store set pay rates":
    "Lohnsätze legen Franchisenehmer und Manager oberhalb der Filiale fest",
  "Franchisees and managers above the store set payroll codes":
    "Lohnarten legen Franchisenehmer und Manager oberhalb der Filiale fest",
  "Franchisees and managers above the store set roster and pay rules":
    "Dienstplan- und Lohnregeln legen Franchisenehmer und Manager oberhalb der Filiale fest",
  "Franchisees and managers above the store set worker types and pay":
    "Beschäftigungsarten und Lohn legen Franchisenehmer und Manager oberhalb der Filiale fest",
  "Fraud alerts are for head office (franchisor admins, brand and regional managers).":
    "Betrugswarnungen sind der Zentrale vorbehalten (Franchisegeber-Admins, Marken- und Regionalmanager).",
  "Fraud alerts are not available on this server.":
    "Betrugswarnungen sind auf diesem Server nicht verfügbar.",
  "Fraud protection is set by head office": "Den Betrugsschutz legt die Zentrale fest",
  "Fraud reports are for head office": "Betrugsberichte sind der Zentrale vorbehalten",
  "From address is not a valid email address.": "Die Absenderadresse ist keine gültige E-Mail-Adresse.",
  "From and to as dates, from first": "Von und bis als Datum, das frühere zuerst",
  "From and to: at most about three months apart": "Von und bis: höchstens etwa drei Monate Abstand",
  "From and to: dates like 2026-10-14": "Von und bis: Datumsangaben wie 2026-10-14",
  GET: "GET",
  "GET only": "Nur GET",
  "GET or POST": "GET oder POST",
  "GIFs are not supported: upload a JPG, PNG or WebP picture, or an MP4 video for movement.":
    "GIFs werden nicht unterstützt: Laden Sie ein JPG-, PNG- oder WebP-Bild hoch oder für bewegte Bilder ein MP4-Video.",
  "Give a reason — the stores see it on their tills":
    "Geben Sie einen Grund an – die Filialen sehen ihn an ihren Kassen",
  "Give an account code for {x}": "Geben Sie eine Kontonummer für {x} an",
  "Give the account a name": "Geben Sie dem Konto einen Namen",
  'Give the key a name, for example "Ordering website".':
    "Geben Sie dem Schlüssel einen Namen, zum Beispiel „Bestellwebsite“.",
  "Give the menu a name": "Geben Sie der Speisekarte einen Namen",
  "Give the report a name.": "Geben Sie dem Bericht einen Namen.",
  "Give the standing order a name": "Geben Sie dem Dauerauftrag einen Namen",
  "Give these accounts a code first (Reports → Accounting → Accounts): {x}":
    "Geben Sie diesen Konten zuerst eine Kontonummer (Berichte → Buchhaltung → Konten): {x}",
  "Google access was withdrawn: connect the Google account again in HQ.":
    "Der Google-Zugriff wurde entzogen: Verbinden Sie das Google-Konto in HQ erneut.",
  "Google did not complete the sign-in. Try again.":
    "Google hat die Anmeldung nicht abgeschlossen. Versuchen Sie es erneut.",
  "Google is your only way to sign in: set a password first":
    "Sie können sich nur mit Google anmelden: Legen Sie zuerst ein Passwort fest",
  "Google refused the sign-in: {x}": "Google hat die Anmeldung abgelehnt: {x}",
  "Google sent no refresh token: remove Korvu from the Google account's third-party access and connect again.":
    "Google hat kein Aktualisierungstoken gesendet: Entfernen Sie Korvu aus dem Drittanbieterzugriff des Google-Kontos und verbinden Sie es erneut.",
  "Google sign-in could not be checked. Try again.":
    "Die Google-Anmeldung konnte nicht geprüft werden. Versuchen Sie es erneut.",
  "Google sign-in is set in the server environment (KORVU_GOOGLE_LOGIN_CLIENT_ID, KORVU_GOOGLE_LOGIN_CLIENT_SECRET). Change it there, or remove it to manage it here.":
    "Die Google-Anmeldung ist in der Serverumgebung festgelegt (KORVU_GOOGLE_LOGIN_CLIENT_ID, KORVU_GOOGLE_LOGIN_CLIENT_SECRET). Ändern Sie sie dort oder entfernen Sie sie, um sie hier zu verwalten.",
  "Google sign-in is set in the server environment; remove it there.":
    "Die Google-Anmeldung ist in der Serverumgebung festgelegt; entfernen Sie sie dort.",
  "Google sign-in was cancelled.": "Die Google-Anmeldung wurde abgebrochen.",
  "Groups must be a list.": "Die Gruppen müssen eine Liste sein.",
  "HQ sign-in needed": "HQ-Anmeldung erforderlich",
  "HQ token required": "HQ-Token erforderlich",
  "HTTP {status}": "HTTP {status}",
  "Head office (franchisor admins) sets the organisation's payroll codes":
    "Die Lohnarten der Organisation legt die Zentrale (Franchisegeber-Admins) fest",
  "Head office (franchisor admins) sets the organisation's rules":
    "Die Regeln der Organisation legt die Zentrale (Franchisegeber-Admins) fest",
  "Head office and the brand's managers set the brand's rules":
    "Die Regeln der Marke legen die Zentrale und die Markenmanager fest",
  "Head office or the brand manager sets brand-wide events":
    "Markenweite Veranstaltungen legt die Zentrale oder der Markenmanager fest",
  "Head office requires these items on every essential count":
    "Die Zentrale verlangt diese Artikel bei jeder Zählung der Kernartikel",
  "Head office sets brand-wide events": "Markenweite Veranstaltungen legt die Zentrale fest",
  "Head office sets this": "Das legt die Zentrale fest",
  "Head office sets training settings": "Die Schulungseinstellungen legt die Zentrale fest",
  "Head office voids assessments": "Bewertungen storniert die Zentrale",
  "Health checks are not available on this server":
    "Zustandsprüfungen sind auf diesem Server nicht verfügbar",
  "Health checks are not available on this server.":
    "Zustandsprüfungen sind auf diesem Server nicht verfügbar.",
  "Hourly rate: R0 to R10 000": "Stundenlohn: R0 bis R10 000",
  "How much should the price change (in cents, incl. VAT)?":
    "Um wie viel soll sich der Preis ändern (in Cent, inkl. MwSt.)?",
  "I couldn't turn that into a report. Try asking about sales, orders, items or staff over a period.":
    "Daraus konnte ich keinen Bericht machen. Fragen Sie zum Beispiel nach Umsatz, Bestellungen, Artikeln oder Mitarbeitern in einem Zeitraum.",
  "I couldn't turn that into a report. Try rephrasing.":
    "Daraus konnte ich keinen Bericht machen. Formulieren Sie die Frage anders.",
  "INSERT OR REPLACE into {table}: no primary key known":
    "INSERT OR REPLACE in {table}: kein Primärschlüssel bekannt",
  "Images must be under 700 KB (photos are resized to 800 px in the browser before upload)":
    "Bilder müssen kleiner als 700 KB sein (Fotos werden vor dem Upload im Browser auf 800 px verkleinert)",
  "In use: {x}{x2}. Take it out of those first.": "In Verwendung: {x}{x2}. Entfernen Sie es zuerst dort.",
  "Invoice date must look like 2026-10-09": "Das Rechnungsdatum muss wie 2026-10-09 aussehen",
  "Invoice not found": "Rechnung nicht gefunden",
  "Invoice tolerance must be between R0 and R1000": "Die Rechnungstoleranz muss zwischen R0 und R1000 liegen",
  "Its template is gone": "Die zugehörige Vorlage gibt es nicht mehr",
  "JSON body required": "JSON-Body erforderlich",
  "JSON only": "Nur JSON",
  "KORVU_PII_SECRET must be set in production": "KORVU_PII_SECRET muss im Produktivbetrieb gesetzt sein",
  "KORVU_PUBLIC_URL ({v}) is not a URL": "KORVU_PUBLIC_URL ({v}) ist keine URL",
  "KORVU_PUBLIC_URL ({v}) must be the address alone, without a path, e.g. https://hq.example.com":
    "KORVU_PUBLIC_URL ({v}) darf nur die Adresse enthalten, ohne Pfad, z. B. https://hq.example.com",
  "KORVU_PUBLIC_URL ({v}) must start with https:// (http only for localhost)":
    "KORVU_PUBLIC_URL ({v}) muss mit https:// beginnen (http nur für localhost)",
  "KORVU_PUBLIC_URL is not set (sign-up emails links to this server's public address)":
    "KORVU_PUBLIC_URL ist nicht gesetzt (Registrierungs-E-Mails verlinken auf die öffentliche Adresse dieses Servers)",
  "KORVU_ROLE must be all, web or worker (not {role})":
    "KORVU_ROLE muss all, web oder worker sein (nicht {role})",
  "Keep at least one active expense account": "Behalten Sie mindestens ein aktives Aufwandskonto",
  "Keep between {TILL_HISTORY_MIN_DAYS} and {TILL_HISTORY_MAX_DAYS} days of history on tills":
    "Bewahren Sie zwischen {TILL_HISTORY_MIN_DAYS} und {TILL_HISTORY_MAX_DAYS} Tage Verlauf auf den Kassen auf",
  "Keep database backups for 1 to 3650 days.": "Bewahren Sie Datenbank-Backups 1 bis 3650 Tage auf.",
  "Keep only a name: no phone numbers or email addresses":
    "Geben Sie nur einen Namen an: keine Telefonnummern oder E-Mail-Adressen",
  "Keep the menu name under 60 characters": "Der Name der Speisekarte muss kürzer als 60 Zeichen sein",
  "Kind of leave: annual, sick, family, toil…": "Urlaubsart: annual, sick, family, toil…",
  "Kiosk not found": "Kiosk nicht gefunden",
  Korvu: "Korvu",
  "Korvu direct has no staff of its own: Korvu operators act for it.":
    "Der Korvu-Direktvertrieb hat keine eigenen Mitarbeiter: Für ihn handeln die Korvu-Operatoren.",
  "Korvu help guides are kept up to date by Korvu and cannot be deleted.":
    "Korvu-Anleitungen werden von Korvu aktuell gehalten und lassen sich nicht löschen.",
  "Korvu manages this key for WhatsApp ordering: change it in Organisation → WhatsApp.":
    "Korvu verwaltet diesen Schlüssel für WhatsApp-Bestellungen: Ändern Sie ihn unter Organisation → WhatsApp.",
  "Korvu manages this key for its own ordering apps.":
    "Korvu verwaltet diesen Schlüssel für die eigenen Bestell-Apps.",
  "Korvu support access is read-only.": "Der Korvu-Supportzugriff erlaubt nur das Lesen.",
  "Korvu support access is read-only. Ask the client to approve changes if you need them.":
    "Der Korvu-Supportzugriff erlaubt nur das Lesen. Bitten Sie den Kunden bei Bedarf, Änderungen zu genehmigen.",
  "Korvu support access is read-only: only the client's people can show a set-up link again.":
    "Der Korvu-Supportzugriff erlaubt nur das Lesen: Nur die Mitarbeitenden des Kunden können einen Einrichtungslink erneut anzeigen.",
  "Korvu support cannot change the Zuvazizaver connection: it stays with the client.":
    "Der Korvu-Support kann die Zuvazizaver-Verbindung nicht ändern: Das bleibt Sache des Kunden.",
  "Korvu support cannot change this: it stays with the client.":
    "Der Korvu-Support kann das nicht ändern: Es bleibt Sache des Kunden.",
  "Korvu support cannot make or end API keys: they stay with the client.":
    "Der Korvu-Support kann API-Schlüssel weder erstellen noch widerrufen: Das bleibt Sache des Kunden.",
  "Large party: a whole number of covers from 2 to 500": "Große Gruppe: eine ganze Zahl von 2 bis 500 Gästen",
  "Lead time must be 0 to 60 days": "Die Vorlaufzeit muss 0 bis 60 Tage betragen",
  "Leave more than a month ago: ask your manager":
    "Der Urlaub liegt mehr als einen Monat zurück: Wenden Sie sich an Ihren Manager",
  "Leave not found": "Urlaub nicht gefunden",
  "Limits must be whole numbers, or left empty for no limit.":
    "Limits müssen ganze Zahlen sein oder leer bleiben, wenn kein Limit gelten soll.",
  "Link the store to a Google location first.":
    "Verknüpfen Sie die Filiale zuerst mit einem Google-Standort.",
  "Link this store to its Uber Eats store first (Organisation → Uber Eats → Uber Eats stores).":
    "Verknüpfe diese Filiale zuerst mit ihrem Uber-Eats-Store (Organisation → Uber Eats → Uber-Eats-Stores).",
  "Live monitoring is not available on this server.":
    "Die Live-Überwachung ist auf diesem Server nicht verfügbar.",
  "Live monitoring is off for this organisation":
    "Die Live-Überwachung ist für diese Organisation ausgeschaltet",
  "Live monitoring is switched off. A franchisor admin turns it on in HQ → Live → Settings.":
    "Die Live-Überwachung ist ausgeschaltet. Ein Franchisegeber-Admin schaltet sie unter HQ → Live → Einstellungen ein.",
  "Locations must be a list": "Die Lagerorte müssen eine Liste sein",
  "Loss prevention is for head office": "Die Verlustprävention ist der Zentrale vorbehalten",
  "Loss prevention is not available on this server":
    "Die Verlustprävention ist auf diesem Server nicht verfügbar",
  "Loyalty points are earned and used in each restaurant app":
    "Treuepunkte werden in der App des jeweiligen Restaurants gesammelt und eingelöst",
  "Loyalty points are not used at this restaurant": "In diesem Restaurant gibt es keine Treuepunkte",
  "Make 1 to 1 000 vouchers at a time": "Erstellen Sie 1 bis 1 000 Gutscheine auf einmal",
  "Make at least part of a batch": "Stellen Sie mindestens einen Teil einer Charge her",
  "Make the password Mr D signs in with before switching Mr D direct on.":
    "Erstellen Sie das Passwort, mit dem sich Mr D anmeldet, bevor Sie die Direktanbindung an Mr D einschalten.",
  "Make the password Mr D signs in with first":
    "Erstellen Sie zuerst das Passwort, mit dem sich Mr D anmeldet",
  "Match at least one line to a stock item": "Ordnen Sie mindestens eine Position einem Lagerartikel zu",
  "Message drafts are switched off for your organisation. A franchisor admin can turn them on in Organisation → AI.":
    "Nachrichtenentwürfe sind für Ihre Organisation ausgeschaltet. Ein Franchisegeber-Admin kann sie unter Organisation → KI einschalten.",
  "Message stream is the stream ID from Postmark, e.g. outbound.":
    "Message Stream ist die Stream-ID aus Postmark, z. B. outbound.",
  "Meta refused the message: {x}": "Meta hat die Nachricht abgelehnt: {x}",
  Mismatch: "Keine Übereinstimmung",
  "Monthly statements: a day from 1 to 28, or the last day":
    "Monatliche Kontoauszüge: ein Tag von 1 bis 28 oder der letzte Tag",
  "Mr D": "Mr D",
  "Mr D direct is switched off for this organisation in Korvu HQ":
    "Die Direktanbindung an Mr D ist für diese Organisation in Korvu HQ ausgeschaltet",
  "Mr D group {id} is listed twice.": "Die Mr D-Gruppe {id} ist doppelt aufgeführt.",
  "Mr D has not taken a menu from this store yet: Send menu first":
    "Mr D hat von dieser Filiale noch kein Menü übernommen: zuerst Menü senden",
  "Mr D orders come through Zuvazizaver, Mr D directly, or not at all.":
    "Mr D-Bestellungen kommen über Zuvazizaver, direkt von Mr D oder gar nicht.",
  "Mr D sign-in failed: HTTP {status}": "Mr D-Anmeldung fehlgeschlagen: HTTP {status}",
  "Mr D sign-in gave no access token": "Die Mr D-Anmeldung hat kein Zugriffstoken geliefert",
  "Name the event": "Geben Sie der Veranstaltung einen Namen",
  "Name the template": "Geben Sie der Vorlage einen Namen",
  "Name: 1 to 60 characters": "Name: 1 bis 60 Zeichen",
  "No API key is set.": "Es ist kein API-Schlüssel festgelegt.",
  "No DNS record for {host} yet. Add the CNAME record; changes can take up to an hour to show.":
    "Für {host} gibt es noch keinen DNS-Eintrag. Fügen Sie den CNAME-Eintrag hinzu; bis Änderungen sichtbar sind, kann es eine Stunde dauern.",
  "No HQ user for {email}. Ask your administrator to invite this address.":
    "Für {email} gibt es keinen HQ-Benutzer. Bitten Sie Ihren Administrator, diese Adresse einzuladen.",
  "No Korvu account at this address": "Unter dieser Adresse gibt es kein Korvu-Konto",
  "No Mr D group for this store's brand (Organisation → Mr D → Settings)":
    "Keine Mr D-Gruppe für die Marke dieser Filiale (Organisation → Mr D → Einstellungen)",
  "No Mr D partner login for this organisation (Organisation → Mr D)":
    "Kein Mr D-Partner-Login für diese Organisation (Organisation → Mr D)",
  "No WhatsApp number is connected for this brand": "Für diese Marke ist keine WhatsApp-Nummer verbunden",
  "No active vouchers to print": "Keine aktiven Gutscheine zum Drucken",
  "No dump named {dump} in the bucket (only encrypted dumps this backup made can be restored).":
    "Im Bucket gibt es keinen Dump namens {dump} (nur verschlüsselte Dumps aus diesem Backup lassen sich wiederherstellen).",
  "No menu could be read from that file. Try a sharper photo, straight on, in good light.":
    "Aus dieser Datei ließ sich keine Speisekarte lesen. Versuchen Sie es mit einem schärferen Foto, gerade von vorn und bei gutem Licht.",
  "No menu is published for this store yet": "Für diese Filiale ist noch keine Speisekarte veröffentlicht",
  "No menu yet": "Noch keine Speisekarte",
  'No organisation "{org}". Pass --org-name to create it (no user accounts are created).':
    "Es gibt keine Organisation „{org}“. Geben Sie --org-name an, um sie anzulegen (Benutzerkonten werden nicht angelegt).",
  "No phone numbers or email addresses in the note": "Keine Telefonnummern oder E-Mail-Adressen in der Notiz",
  "No photo for this delivery (photos are kept for 30 days)":
    "Kein Foto zu dieser Lieferung (Fotos werden 30 Tage aufbewahrt)",
  "No prices on the list": "Keine Preise auf der Liste",
  "No shift open": "Keine offene Schicht",
  "No signing secret is set": "Es ist kein Signatur-Secret festgelegt",
  "No store with Zuvazizaver id {ext}": "Keine Filiale mit der Zuvazizaver-ID {ext}",
  "No stores are on this menu yet: put stores on it under Menu → Menus and stores first":
    "Dieser Speisekarte sind noch keine Filialen zugeordnet: Ordnen Sie ihr zuerst unter Speisekarte → Menüs und Filialen welche zu",
  "No such lesson": "Diese Lektion gibt es nicht",
  "No such link": "Diesen Link gibt es nicht",
  "No such order": "Diese Bestellung gibt es nicht",
  "No such ready-made template": "Diese fertige Vorlage gibt es nicht",
  "No such starter course": "Diesen Einstiegskurs gibt es nicht",
  "No such store in this organisation.": "Diese Filiale gibt es in dieser Organisation nicht.",
  "No till of this store is online: switch one on and connect it to the internet first":
    "Keine Kasse dieser Filiale ist online: Schalten Sie zuerst eine ein und verbinden Sie sie mit dem Internet",
  "No webhook address is set": "Es ist keine Webhook-Adresse festgelegt",
  "Not a PDF file": "Keine PDF-Datei",
  "Not a valid device token": "Kein gültiges Gerätetoken",
  "Not a valid push subscription": "Kein gültiges Push-Abonnement",
  "Not allowed": "Nicht erlaubt",
  "Not available in a support session: people, sign-in, organisation and approvals stay with the client.":
    "In einer Supportsitzung nicht verfügbar: Personen, Anmeldung, Organisation und Genehmigungen bleiben Sache des Kunden.",
  "Not available on this server": "Auf diesem Server nicht verfügbar",
  "Not available while the store is locked": "Nicht verfügbar, solange die Filiale gesperrt ist",
  "Not enough in your wallet": "Nicht genug Guthaben in Ihrer Wallet",
  "Not enough points": "Nicht genug Punkte",
  "Not enough trading history to forecast yet (four weeks)":
    "Für eine Prognose gibt es noch zu wenig Verkaufsdaten (vier Wochen)",
  "Not found": "Nicht gefunden",
  "Not found.": "Nicht gefunden.",
  "Not on a trip: location is not shared": "Nicht auf Tour: Der Standort wird nicht geteilt",
  "Not on the menu: {bad}": "Nicht auf der Speisekarte: {bad}",
  "Not on this store's staff list": "Nicht auf der Mitarbeiterliste dieser Filiale",
  "Not one of your deliveries": "Das ist keine Ihrer Lieferungen",
  "Not open right now": "Zurzeit nicht geöffnet",
  "Not restarted: {x}": "Nicht neu gestartet: {x}",
  "Not set up yet: {x}.": "Noch nicht eingerichtet: {x}.",
  "Not set up: {x}.": "Nicht eingerichtet: {x}.",
  "Not taking orders right now": "Zurzeit werden keine Bestellungen angenommen",
  "Not your event": "Das ist nicht Ihre Veranstaltung",
  "Not your store": "Das ist nicht Ihre Filiale",
  "Note: at most 120 characters": "Notiz: höchstens 120 Zeichen",
  "Nothing on this order that the voucher can pay":
    "In dieser Bestellung lässt sich nichts mit dem Gutschein bezahlen",
  "Nothing recorded for this person in the period": "Für diese Person ist im Zeitraum nichts erfasst",
  "Nothing rostered in the week of {from}": "In der Woche ab {from} steht nichts im Dienstplan",
  "Nothing rostered this week": "Diese Woche steht nichts im Dienstplan",
  "Nothing to order from this supplier now": "Bei diesem Lieferanten ist zurzeit nichts zu bestellen",
  "Nothing was counted on the sheet": "Auf der Zählliste wurde nichts gezählt",
  "Notifications are not set up": "Benachrichtigungen sind nicht eingerichtet",
  "Notifications are not set up on this server":
    "Benachrichtigungen sind auf diesem Server nicht eingerichtet",
  "Number of uses: 1 or more, or empty for no limit":
    "Anzahl der Einlösungen: 1 oder mehr, oder leer für unbegrenzt",
  "Off-site backup storage is not set up.": "Der externe Backup-Speicher ist nicht eingerichtet.",
  "Official assessments are done by head office or regional managers":
    "Offizielle Bewertungen führen die Zentrale oder Regionalmanager durch",
  "Offline alert: 5 to 720 minutes": "Offline-Warnung: 5 bis 720 Minuten",
  "Offline limit: 1 hour to 14 days": "Offline-Limit: 1 Stunde bis 14 Tage",
  "One of the invoices chosen is already paid (or not in the stores you see)":
    "Eine der gewählten Rechnungen ist bereits bezahlt (oder gehört nicht zu den Filialen, die Sie sehen)",
  "Online ordering is not available for this restaurant right now.":
    "Bei diesem Restaurant kann zurzeit nicht online bestellt werden.",
  "Only PDFs and photos (JPEG, PNG or WebP) can be read. Save other files as a PDF first.":
    "Nur PDFs und Fotos (JPEG, PNG oder WebP) können gelesen werden. Speichern Sie andere Dateien zuerst als PDF.",
  "Only a draft can be published": "Nur ein Entwurf kann veröffentlicht werden",
  "Only a fixed action is verified": "Nur eine als behoben markierte Maßnahme wird überprüft",
  "Only a franchisor admin can change AI settings.":
    "Nur ein Franchisegeber-Admin kann die KI-Einstellungen ändern.",
  "Only a franchisor admin can change fraud protection":
    "Nur ein Franchisegeber-Admin kann den Betrugsschutz ändern",
  "Only a franchisor admin can change school holidays":
    "Nur ein Franchisegeber-Admin kann die Schulferien ändern",
  "Only a franchisor admin can change the Google settings.":
    "Nur ein Franchisegeber-Admin kann die Google-Einstellungen ändern.",
  "Only a franchisor admin can change the card payment settings.":
    "Nur ein Franchisegeber-Admin kann die Einstellungen für Kartenzahlungen ändern.",
  "Only a franchisor admin can change the organisation's health checks":
    "Nur ein Franchisegeber-Admin kann die Zustandsprüfungen der Organisation ändern",
  "Only a franchisor admin can change the organisation's planning settings":
    "Nur ein Franchisegeber-Admin kann die Planungseinstellungen der Organisation ändern",
  "Only a franchisor admin can change who is notified":
    "Nur ein Franchisegeber-Admin kann ändern, wer benachrichtigt wird",
  "Only a franchisor admin can see or change API keys.":
    "Nur ein Franchisegeber-Admin kann API-Schlüssel sehen oder ändern.",
  "Only a franchisor admin can see or change how delivery-app orders come in.":
    "Nur ein Franchisegeber-Admin kann sehen oder ändern, wie Bestellungen aus Liefer-Apps eingehen.",
  "Only a franchisor admin can see or change the Uber Eats connection.":
    "Nur ein Franchisegeber-Admin kann die Uber-Eats-Verbindung sehen oder ändern.",
  "Only a franchisor admin can see or change the WhatsApp settings.":
    "Nur ein Franchisegeber-Admin kann die WhatsApp-Einstellungen sehen oder ändern.",
  "Only a franchisor admin can see or change the Zuvazizaver connection.":
    "Nur ein Franchisegeber-Admin kann die Zuvazizaver-Verbindung sehen oder ändern.",
  "Only a franchisor admin can switch live monitoring on or off":
    "Nur ein Franchisegeber-Admin kann die Live-Überwachung ein- oder ausschalten",
  "Only a franchisor admin can switch these tools on or off for the organisation":
    "Nur ein Franchisegeber-Admin kann diese Werkzeuge für die Organisation ein- oder ausschalten",
  "Only a head office admin can see this": "Nur ein Admin der Zentrale kann das sehen",
  "Only a sent order can be closed": "Nur eine gesendete Bestellung kann abgeschlossen werden",
  "Only an organisation admin can change the PIN length":
    "Nur ein Organisations-Admin kann die PIN-Länge ändern",
  "Only an organisation admin can change the default for every store":
    "Nur ein Organisations-Admin kann den Standard für alle Filialen ändern",
  "Only head office (an admin or the brand manager) can recompute recipes":
    "Nur die Zentrale (ein Admin oder der Markenmanager) kann Rezepte neu berechnen",
  "Only head office (franchisor admins and the brand manager) manages menus and which stores sell them":
    "Nur die Zentrale (Franchisegeber-Admins und der Markenmanager) verwaltet die Speisekarten und legt fest, in welchen Filialen sie gelten",
  "Only head office admins and brand managers change upselling":
    "Nur Admins der Zentrale und Markenmanager ändern das Upselling",
  "Only head office admins and brand managers do this":
    "Das dürfen nur Admins der Zentrale und Markenmanager",
  "Only head office can change the account defaults":
    "Nur die Zentrale kann die Standardwerte für Konten ändern",
  "Only head office can change the account mapping": "Nur die Zentrale kann die Kontenzuordnung ändern",
  "Only head office can change the invoice checks": "Nur die Zentrale kann die Rechnungsprüfungen ändern",
  "Only head office can publish templates.": "Nur die Zentrale kann Vorlagen veröffentlichen.",
  "Only head office can remove templates.": "Nur die Zentrale kann Vorlagen entfernen.",
  "Only head office can set the sport data key":
    "Nur die Zentrale kann den Schlüssel für Sportdaten festlegen",
  "Only head office cancels a voucher valid at other stores":
    "Nur die Zentrale storniert einen Gutschein, der in anderen Filialen gilt",
  "Only head office or the brand manager can change a store's health checks":
    "Nur die Zentrale oder der Markenmanager kann die Zustandsprüfungen einer Filiale ändern",
  "Only head office or the brand manager can change a store's planning settings":
    "Nur die Zentrale oder der Markenmanager kann die Planungseinstellungen einer Filiale ändern",
  "Only head office or the brand manager can change a store's tools":
    "Nur die Zentrale oder der Markenmanager kann die Werkzeuge einer Filiale ändern",
  "Only head office or the franchisee can add credit notes and charges":
    "Nur die Zentrale oder der Franchisenehmer kann Gutschriften und Belastungen hinzufügen",
  "Only head office or the franchisee can change a store's account defaults":
    "Nur die Zentrale oder der Franchisenehmer kann die Standardwerte für die Konten einer Filiale ändern",
  "Only head office or the franchisee can change a store's accounts":
    "Nur die Zentrale oder der Franchisenehmer kann die Konten einer Filiale ändern",
  "Only head office or the franchisee can change customer accounts":
    "Nur die Zentrale oder der Franchisenehmer kann Kundenkonten ändern",
  "Only head office or the franchisee can send statements":
    "Nur die Zentrale oder der Franchisenehmer kann Kontoauszüge senden",
  "Only head office or the franchisee cancels vouchers":
    "Nur die Zentrale oder der Franchisenehmer storniert Gutscheine",
  "Only head office or the franchisee makes vouchers":
    "Nur die Zentrale oder der Franchisenehmer erstellt Gutscheine",
  "Only head office or the store owner can change the expense accounts":
    "Nur die Zentrale oder der Filialinhaber kann die Aufwandskonten ändern",
  "Only head office's admins and brand managers, the store's owner and Korvu support can view tills":
    "Nur Admins und Markenmanager der Zentrale, der Filialinhaber und der Korvu-Support können Kassen ansehen",
  "Only head office's admins, the store's owner and Korvu support can restart devices":
    "Nur Admins der Zentrale, der Filialinhaber und der Korvu-Support können Geräte neu starten",
  "Only head office's admins, the store's owner and support can open a device's settings":
    "Nur Admins der Zentrale, der Filialinhaber und der Support können die Einstellungen eines Geräts öffnen",
  "Only head office, the franchisee or a regional manager can add credit notes and adjustments":
    "Nur die Zentrale, der Franchisenehmer oder ein Regionalmanager kann Gutschriften und Korrekturen hinzufügen",
  "Only the brand team can change menu costs": "Nur das Markenteam kann die Kosten der Speisekarte ändern",
  "Only the brand team can edit the brand menu": "Nur das Markenteam kann die Markenspeisekarte bearbeiten",
  "Only the brand team can import into the brand menu":
    "Nur das Markenteam kann in die Markenspeisekarte importieren",
  "Only the franchisor's admins can set franchise agreements":
    "Nur die Admins des Franchisegebers können Franchiseverträge festlegen",
  "Only the operator who asked for this access can use it.":
    "Nur der Operator, der diesen Zugriff angefragt hat, kann ihn nutzen.",
  "Only the organisation's admins change this": "Das ändern nur die Admins der Organisation",
  "Only the organisation's admins see this": "Das sehen nur die Admins der Organisation",
  "Only the owner can delete this report.": "Nur der Eigentümer kann diesen Bericht löschen.",
  "Only the owner can schedule this report.":
    "Nur der Eigentümer kann für diesen Bericht einen Zeitplan festlegen.",
  "Only the owner can share this report.": "Nur der Eigentümer kann diesen Bericht teilen.",
  "Only the owner or head office can change the morning briefing":
    "Nur der Inhaber oder die Zentrale kann das Morgenbriefing ändern",
  "Only the owner, head office or the store's manager can change bookings":
    "Nur der Inhaber, die Zentrale oder der Filialleiter kann Reservierungen ändern",
  "Only the person it is assigned to (or the store's managers) marks it fixed":
    "Nur die zuständige Person (oder die Filialleiter) kann das als behoben markieren",
  "Only tills and screens can be restarted from here":
    "Von hier aus lassen sich nur Kassen und Bildschirme neu starten",
  "Operations intelligence is not reachable right now. The tills and the rest of HQ are not affected.":
    "Die Betriebsanalyse ist gerade nicht erreichbar. Die Kassen und der Rest von HQ sind nicht betroffen.",
  "Operations intelligence is not set up on this server.":
    "Die Betriebsanalyse ist auf diesem Server nicht eingerichtet.",
  "Order #{number} is already with a driver": "Bestellung #{number} ist bereits bei einem Fahrer",
  "Order #{number} is not paid yet. Delivery orders are paid before dispatch":
    "Bestellung #{number} ist noch nicht bezahlt. Lieferbestellungen werden vor der Auslieferung bezahlt",
  "Order #{number} is voided": "Bestellung #{number} ist storniert",
  "Order #{number} was already marked not delivered":
    "Bestellung #{number} wurde bereits als nicht geliefert markiert",
  "Order not found": "Bestellung nicht gefunden",
  "Order status messages are not available on this server.":
    "Nachrichten zum Bestellstatus sind auf diesem Server nicht verfügbar.",
  "Order {external} was already received with different contents":
    "Bestellung {external} ist bereits mit anderem Inhalt eingegangen",
  "Organisation not found": "Organisation nicht gefunden",
  "Owners and managers above the store set sales targets":
    "Umsatzziele legen Inhaber und Manager oberhalb der Filiale fest",
  "PDF is larger than 20 MB": "Das PDF ist größer als 20 MB",
  "PDFs must be under {x} MB": "PDFs müssen kleiner als {x} MB sein",
  "PIN must be 4-6 digits": "Die PIN muss 4–6 Ziffern haben",
  "PINs are {PIN_MIN} to {PIN_MAX} digits": "PINs haben {PIN_MIN} bis {PIN_MAX} Ziffern",
  "PINs are {len} digits": "PINs haben {len} Ziffern",
  POST: "POST",
  "POST an order here": "Senden Sie eine Bestellung per POST hierher",
  "POST only": "Nur POST",
  "Par levels must be zero or more": "Sollbestände müssen null oder größer sein",
  "Part of this order was delivered: close it instead":
    "Ein Teil dieser Bestellung wurde geliefert: Schließen Sie sie stattdessen ab",
  "Pay at the till today: the till can't be reached right now, so no payment can be taken here.":
    "Bezahlen Sie heute an der Kasse: Die Kasse ist gerade nicht erreichbar, daher ist hier keine Zahlung möglich.",
  "Pay-out not found": "Auszahlung nicht gefunden",
  "PayFast takes rand only: it is for organisations in South Africa (Organisation → Country and currency).":
    "PayFast akzeptiert nur Rand: Es ist für Organisationen in Südafrika gedacht (Organisation → Land und Währung).",
  "Paying at the table is switched off here. Please pay your waiter.":
    "Das Bezahlen am Tisch ist hier ausgeschaltet. Bitte bezahlen Sie bei Ihrer Bedienung.",
  "Payment could not start. Please try again":
    "Die Zahlung konnte nicht gestartet werden. Bitte versuchen Sie es erneut",
  "Payment could not start: {description}": "Die Zahlung konnte nicht gestartet werden: {description}",
  "Payment not found": "Zahlung nicht gefunden",
  "Payment terms: 0 to 120 days after the statement": "Zahlungsziel: 0 bis 120 Tage nach dem Kontoauszug",
  "Payments taken by a delivery app or online cannot be changed":
    "Zahlungen über eine Liefer-App und Online-Zahlungen lassen sich nicht ändern",
  "Petty cash is for head office and the stores":
    "Die Handkasse ist der Zentrale und den Filialen vorbehalten",
  "Phone number ID {id} is already connected to another organisation on this server.":
    "Die Phone number ID {id} ist auf diesem Server bereits mit einer anderen Organisation verbunden.",
  "Phone number ID {id} is listed twice.": "Die Phone number ID {id} ist doppelt aufgeführt.",
  "Photo must be a JPEG/PNG under 400 KB": "Das Foto muss ein JPEG/PNG unter 400 KB sein",
  "Photo not found": "Foto nicht gefunden",
  "Photos must be under {x} MB": "Fotos müssen kleiner als {x} MB sein",
  "Pick a colleague at this store": "Wählen Sie einen Kollegen aus dieser Filiale",
  "Pick a date range.": "Wählen Sie einen Zeitraum.",
  "Pick a day that has started": "Wählen Sie einen Tag, der bereits begonnen hat",
  "Pick a file format": "Wählen Sie ein Dateiformat",
  "Pick a gift voucher or a promo voucher": "Wählen Sie einen Geschenkgutschein oder einen Aktionsgutschein",
  "Pick a month like 2026-09": "Wählen Sie einen Monat wie 2026-09",
  "Pick a payroll layout that takes codes":
    "Wählen Sie ein Layout für die Lohnabrechnung, das Lohnarten verwendet",
  "Pick a province": "Wählen Sie eine Provinz",
  "Pick a restaurant first": "Wählen Sie zuerst ein Restaurant",
  "Pick a staff member": "Wählen Sie einen Mitarbeiter",
  "Pick a start and end date.": "Wählen Sie ein Start- und ein Enddatum.",
  "Pick a stock item": "Wählen Sie einen Lagerartikel",
  "Pick a stock location for each": "Wählen Sie jeweils einen Lagerort",
  "Pick a store": "Wählen Sie eine Filiale",
  "Pick a supplier": "Wählen Sie einen Lieferanten",
  "Pick a time that has passed": "Wählen Sie eine Uhrzeit in der Vergangenheit",
  "Pick a tip from the list, or type an amount":
    "Wählen Sie ein Trinkgeld aus der Liste oder geben Sie einen Betrag ein",
  "Pick an expense account": "Wählen Sie ein Aufwandskonto",
  "Pick an opening and a closing count": "Wählen Sie eine Anfangs- und eine Endzählung",
  "Pick at least one brand, or all brands.": "Wählen Sie mindestens eine Marke oder alle Marken.",
  "Pick at least one line": "Wählen Sie mindestens eine Position",
  "Pick at least one permission.": "Wählen Sie mindestens eine Berechtigung.",
  "Pick at least one store": "Wählen Sie mindestens eine Filiale",
  "Pick at least one store, or leave the stores open.":
    "Wählen Sie mindestens eine Filiale oder schränken Sie die Filialen nicht ein.",
  "Pick at most 120 days": "Wählen Sie höchstens 120 Tage",
  "Pick at most 400 days": "Wählen Sie höchstens 400 Tage",
  "Pick at most {max} days": "Wählen Sie höchstens {max} Tage",
  "Pick cash, card, QR or voucher": "Wähle Bar, Karte, QR oder Gutschein",
  "Pick clock in, clock out, break start or break end":
    "Wählen Sie Einstempeln, Ausstempeln, Pausenbeginn oder Pausenende",
  "Pick one of the customer accounts": "Wählen Sie eines der Kundenkonten",
  "Pick one of the stock locations": "Wählen Sie einen der Lagerorte",
  "Pick one of the store's stock locations": "Wählen Sie einen der Lagerorte der Filiale",
  "Pick one of the till roles for {name}": "Wählen Sie für {name} eine der Kassenrollen",
  "Pick one of your brands for each Mr D group.": "Wählen Sie für jede Mr D-Gruppe eine Ihrer Marken.",
  "Pick the date (not in the future)": "Wählen Sie das Datum (nicht in der Zukunft)",
  "Pick the date and time of the event (not in the past)":
    "Wählen Sie Datum und Uhrzeit der Veranstaltung (nicht in der Vergangenheit)",
  "Pick the date it was paid": "Wählen Sie das Zahlungsdatum",
  "Pick the date it was paid (not in the future)": "Wählen Sie das Zahlungsdatum (nicht in der Zukunft)",
  "Pick the date like 2026-10-31": "Wählen Sie ein Datum wie 2026-10-31",
  "Pick the day of the week": "Wählen Sie den Wochentag",
  "Pick the day the price starts": "Wählen Sie den Tag, ab dem der Preis gilt",
  "Pick the day to recompute from": "Wählen Sie den Tag, ab dem neu berechnet wird",
  "Pick the last day of the promotion (on or after the first)":
    "Wählen Sie den letzten Tag der Aktion (nicht vor dem ersten)",
  "Pick the new time": "Wählen Sie die neue Uhrzeit",
  "Pick the quiet hours the discount applies to": "Wählen Sie die ruhigen Stunden, in denen der Rabatt gilt",
  "Pick the shift": "Wählen Sie die Schicht",
  "Pick the statement date": "Wählen Sie das Datum des Kontoauszugs",
  "Pick the stations this screen shows (none = every station)":
    "Wählen Sie die Stationen, die dieser Bildschirm zeigt (keine = alle Stationen)",
  "Pick the store this is for": "Wählen Sie die Filiale, für die das gilt",
  "Pick the store(s) the event is for": "Wählen Sie die Filiale(n), für die die Veranstaltung gilt",
  "Pick the stores": "Wählen Sie die Filialen",
  "Pick the stores to put on this menu": "Wählen Sie die Filialen, die diese Speisekarte erhalten sollen",
  "Pick the supplier first": "Wählen Sie zuerst den Lieferanten",
  "Pick the time": "Wählen Sie die Uhrzeit",
  "Pick the weekday of the statement": "Wählen Sie den Wochentag des Kontoauszugs",
  "Pick two different locations": "Wählen Sie zwei verschiedene Lagerorte",
  "Pick up the order first": "Holen Sie zuerst die Bestellung ab",
  "Pick what to count": "Wählen Sie, was gezählt wird",
  "Pick where the stock comes from and where it goes": "Wählen Sie, woher die Ware kommt und wohin sie geht",
  "Pick who owns the course": "Wähle, wem der Kurs gehört",
  Pictures: "Bilder",
  "Please add a phone number.": "Bitte geben Sie eine Telefonnummer an.",
  "Please add a valid email address.": "Bitte geben Sie eine gültige E-Mail-Adresse an.",
  "Please add a valid mobile number, e.g. 082 123 4567.":
    "Bitte geben Sie eine gültige Handynummer an, z. B. 082 123 4567.",
  "Please add an email address we can reply to.":
    "Bitte geben Sie eine E-Mail-Adresse an, an die wir antworten können.",
  "Please add the name of your business.": "Bitte geben Sie den Namen Ihres Betriebs an.",
  "Please add your company name.": "Bitte geben Sie Ihren Firmennamen an.",
  "Please add your company's registration number.": "Bitte geben Sie die Registernummer Ihrer Firma an.",
  "Please add your name.": "Bitte geben Sie Ihren Namen an.",
  "Please log in": "Bitte melden Sie sich an",
  "Please sign in": "Bitte melden Sie sich an",
  "Please tell us about the clients you look after now.":
    "Bitte erzählen Sie uns von den Kunden, die Sie derzeit betreuen.",
  "Please tick that we may contact you about this application.":
    "Bitte kreuzen Sie an, dass wir Sie zu dieser Bewerbung kontaktieren dürfen.",
  "Postgres bridge failed: {x}": "Postgres-Brücke fehlgeschlagen: {x}",
  "Postgres connection lost: {why}": "Postgres-Verbindung verloren: {why}",
  "Postgres did not answer within {waitMs} ms ({x})":
    "Postgres hat nicht innerhalb von {waitMs} ms geantwortet ({x})",
  "Postmark answered HTTP {status}": "Postmark hat mit HTTP {status} geantwortet",
  "Price must be zero or more": "Der Preis muss null oder größer sein",
  "Quantities must be zero or more": "Mengen müssen null oder größer sein",
  "Quote not found": "Angebot nicht gefunden",
  "Read-only": "Nur Lesen",
  "Read-only access": "Nur Lesezugriff",
  'Reading invoices is off: switch on "Read supplier invoices" in Organisation → AI assistance':
    "Das Lesen von Rechnungen ist ausgeschaltet: Schalten Sie „Lieferantenrechnungen lesen“ unter Organisation → KI-Unterstützung ein",
  "Reading menus with AI is switched off for your organisation. A franchisor admin can switch it on in Organisation → AI assistant.":
    "Das Lesen von Speisekarten mit KI ist für Ihre Organisation ausgeschaltet. Ein Franchisegeber-Admin kann es unter Organisation → KI-Assistent einschalten.",
  "Redeem at least {min_redeem} points": "Lösen Sie mindestens {min_redeem} Punkte ein",
  "Releases are published by Korvu (tools/release-edge with the HQ token)":
    "Releases werden von Korvu veröffentlicht (tools/release-edge mit dem HQ-Token)",
  "Remote view is off for this organisation (Organisation → Settings)":
    "Die Fernansicht ist für diese Organisation ausgeschaltet (Organisation → Einstellungen)",
  "Remote view is off, view or control": "Fernansicht ist aus, ansehen oder steuern",
  "Reply-to is not a valid email address.": "Die Antwortadresse ist keine gültige E-Mail-Adresse.",
  "Report definition missing.": "Die Berichtsdefinition fehlt.",
  "Report not found.": "Bericht nicht gefunden.",
  "Request not found": "Anfrage nicht gefunden",
  "Review themes are switched off for your organisation. A franchisor admin can turn them on in Organisation → AI.":
    "Bewertungsthemen sind für Ihre Organisation ausgeschaltet. Ein Franchisegeber-Admin kann sie unter Organisation → KI einschalten.",
  "Reviews are not available on this server.": "Bewertungen sind auf diesem Server nicht verfügbar.",
  "Role must be till, kds or board": "Die Rolle muss till, kds oder board sein",
  "Rosters are not available": "Dienstpläne sind nicht verfügbar",
  SMS: "SMS",
  "SMS is not set up on this server": "SMS ist auf diesem Server nicht eingerichtet",
  "SOP search is not configured": "Die SOP-Suche ist nicht konfiguriert",
  "Save the OAuth client ID and secret first.": "Speichern Sie zuerst die OAuth-Client-ID und das Secret.",
  "Save the secret key first.": "Speichern Sie zuerst den Secret Key.",
  "Save the video as MP4 (H.264): this is a QuickTime or audio file.":
    "Speichern Sie das Video als MP4 (H.264): Dies ist eine QuickTime- oder Audiodatei.",
  "Saved card not found": "Gespeicherte Karte nicht gefunden",
  "Say briefly why you could not deliver": "Geben Sie kurz an, warum Sie nicht liefern konnten",
  "Say from how many guests the service charge is added":
    "Geben Sie an, ab wie vielen Gästen die Servicegebühr berechnet wird",
  "Say what is still wrong": "Geben Sie an, was noch nicht stimmt",
  "Say what it is for": "Geben Sie an, wofür es ist",
  "Say what the credit note or charge is for": "Geben Sie an, wofür die Gutschrift oder Belastung ist",
  "Say what was done": "Geben Sie an, was getan wurde",
  "Say what was done (a short note)": "Geben Sie an, was getan wurde (eine kurze Notiz)",
  "Say what was found and decided (a short note)":
    "Geben Sie an, was festgestellt und entschieden wurde (eine kurze Notiz)",
  "Say why it is cancelled": "Geben Sie an, warum storniert wird",
  "Say why it is not a problem": "Geben Sie an, warum es kein Problem ist",
  "Say why it is reversed": "Geben Sie an, warum zurückgebucht wird",
  "Say why it is voided": "Geben Sie den Grund für die Stornierung an",
  "Say why the tender is being corrected": "Geben Sie an, warum die Zahlungsart korrigiert wird",
  "Say why the time is being changed": "Geben Sie an, warum die Zeit geändert wird",
  "Say why the voucher is cancelled": "Geben Sie an, warum der Gutschein storniert wird",
  "Say why you need access (the client sees this).":
    "Geben Sie an, warum Sie Zugriff brauchen (der Kunde sieht das).",
  "Schedule not found": "Zeitplan nicht gefunden",
  'School holiday "{x}": from and to as dates, from first':
    "Schulferien „{x}“: von und bis als Datum, das frühere zuerst",
  "Security check failed, please try again":
    "Sicherheitsprüfung fehlgeschlagen, bitte versuchen Sie es erneut",
  "Send rosters to staff by email, SMS, both, or not at all":
    "Senden Sie Dienstpläne per E-Mail, per SMS, auf beiden Wegen oder gar nicht an die Mitarbeiter",
  "Send the list of roles": "Senden Sie die Liste der Rollen",
  "Send the order first": "Senden Sie zuerst die Bestellung",
  "Send the tools as { name: true | false }": "Senden Sie die Werkzeuge als { name: true | false }",
  "Server settings are for this server's administrators.":
    "Die Servereinstellungen sind den Administratoren dieses Servers vorbehalten.",
  "Service charge: 0.5% to 50%": "Servicegebühr: 0,5 % bis 50 %",
  "Service charge: from 1 to 99 guests":
    "Servicegebühr: Die Mindestzahl der Gäste muss zwischen 1 und 99 liegen",
  "Set a supplier for these items first (HQ → Stock → Purchasing)":
    "Legen Sie zuerst einen Lieferanten für diese Artikel fest (HQ → Lager → Einkauf)",
  "Set up WhatsApp first: connect a WhatsApp number for this brand above, then switch on order status messages.":
    "Richten Sie zuerst WhatsApp ein: Verbinden Sie oben eine WhatsApp-Nummer für diese Marke und schalten Sie dann die Nachrichten zum Bestellstatus ein.",
  "Set {x} before switching the backup on.": "Legen Sie {x} fest, bevor Sie das Backup einschalten.",
  "Set {x} first.": "Legen Sie zuerst {x} fest.",
  "Shift not found": "Schicht nicht gefunden",
  "Sign in again": "Melden Sie sich erneut an",
  "Sign in with Google is not set up on this server. Sign in with your email and password.":
    "„Mit Google anmelden“ ist auf diesem Server nicht eingerichtet. Melden Sie sich mit Ihrer E-Mail-Adresse und Ihrem Passwort an.",
  "Slow down": "Nicht so schnell",
  "Slow down a little": "Etwas langsamer, bitte",
  "Someone else approves your own change": "Ihre eigene Änderung muss jemand anderes genehmigen",
  "Someone other than the person who fixed it verifies it":
    "Überprüfen muss es jemand anderes als die Person, die es behoben hat",
  "Something went wrong": "Etwas ist schiefgelaufen",
  "Something went wrong. Please try again.": "Etwas ist schiefgelaufen. Bitte versuchen Sie es erneut.",
  "Speed of service is not available on this server.":
    "Die Servicegeschwindigkeit ist auf diesem Server nicht verfügbar.",
  "Spend at least {x} to use this voucher":
    "Bestellen Sie für mindestens {x}, um diesen Gutschein einzulösen",
  "Split between 2 and 30 people": "Teilen Sie auf 2 bis 30 Personen auf",
  "Sport: a list of {x}": "Sport: eine Liste aus {x}",
  "Staff get 1 to 30 minutes to answer an order.":
    "Mitarbeiter haben 1 bis 30 Minuten Zeit, auf eine Bestellung zu antworten.",
  'Staff member "{staff}" not found': "Mitarbeiter „{staff}“ nicht gefunden",
  "Staff still have the {name} role: give them another role first":
    "Es haben noch Mitarbeiter die Rolle {name}: Geben Sie ihnen zuerst eine andere Rolle",
  "Staff training is not on at this store":
    "Die Mitarbeiterschulung ist in dieser Filiale nicht eingeschaltet",
  "Staff training is not on for your stores":
    "Die Mitarbeiterschulung ist für deine Filialen nicht eingeschaltet",
  "Statements: weekly, fortnightly or monthly": "Kontoauszüge: wöchentlich, alle zwei Wochen oder monatlich",
  "Status: open, confirmed or dismissed": "Status: open, confirmed oder dismissed",
  "Status: open, reviewing or closed": "Status: open, reviewing oder closed",
  "Stock figures are not available on this server.": "Lagerzahlen sind auf diesem Server nicht verfügbar.",
  "Stock is not available": "Das Lager ist nicht verfügbar",
  "Stock is not available on this server": "Das Lager ist auf diesem Server nicht verfügbar",
  "Store managers and above change a store's courses":
    "Die Kurse einer Filiale ändern Filialleiter und höhere Rollen",
  "Store managers and above sign off training": "Schulungen zeichnen Filialleiter und höhere Rollen ab",
  "Store not found": "Filiale nicht gefunden",
  "Store not found (or Staff training is not on for it)":
    "Filiale nicht gefunden (oder die Mitarbeiterschulung ist für sie nicht eingeschaltet)",
  "Store not found (or Store assessments is not on for it)":
    "Filiale nicht gefunden (oder Filialbewertungen sind für sie nicht eingeschaltet)",
  "Store set-up is not available on this server.":
    "Die Filialeinrichtung ist auf diesem Server nicht verfügbar.",
  "Store {id} belongs to another organisation": "Die Filiale {id} gehört zu einer anderen Organisation",
  "Stripe answered {status}: {x}": "Stripe hat mit {status} geantwortet: {x}",
  "Suggest this week or a later one": "Lassen Sie diese oder eine spätere Woche vorschlagen",
  "Suggested orders are": "Bestellvorschläge sind",
  "Suggested rosters are off for this store (HQ → Planning → Settings)":
    "Dienstplanvorschläge sind für diese Filiale ausgeschaltet (HQ → Planung → Einstellungen)",
  "Supplier not found": "Lieferant nicht gefunden",
  "Support access is read-only here": "Der Supportzugriff erlaubt hier nur das Lesen",
  "Support can look but not change alerts": "Der Support kann Warnungen ansehen, aber nicht ändern",
  "Support can look but not change case files": "Der Support kann Fallakten ansehen, aber nicht ändern",
  "Support sessions cannot change the main till":
    "In Supportsitzungen lässt sich die Hauptkasse nicht ändern",
  "Support sessions cannot remove screens": "In Supportsitzungen lassen sich keine Bildschirme entfernen",
  "Support sessions cannot unlock, lock or release tablets":
    "In Supportsitzungen lassen sich Tablets nicht entsperren, sperren oder freigeben",
  "Swap request not found": "Tauschanfrage nicht gefunden",
  "Switch Mr D direct on for the organisation first (Organisation → Mr D).":
    "Schalten Sie zuerst die Direktanbindung an Mr D für die Organisation ein (Organisation → Mr D).",
  "Switch Uber Eats direct on for the organisation first (Organisation → Uber Eats).":
    "Schalte zuerst die Direktanbindung an Uber Eats für die Organisation ein (Organisation → Uber Eats).",
  "Take 1 to 3 orders per trip": "Nehmen Sie 1 bis 3 Bestellungen pro Tour mit",
  "Take a photo of the invoice first": "Fotografieren Sie zuerst die Rechnung",
  "Take control first": "Übernehmen Sie zuerst die Steuerung",
  "Team: one of {x}, or none": "Team: eines von {x} oder keines",
  "Template not found": "Vorlage nicht gefunden",
  "Template not found.": "Vorlage nicht gefunden.",
  "That Google location is already linked to {x}.": "Dieser Google-Standort ist bereits mit {x} verknüpft.",
  "That PDF has {pages} pages: upload at most {maxPdfPages} at a time (just the menu pages)":
    "Dieses PDF hat {pages} Seiten: Laden Sie höchstens {maxPdfPages} auf einmal hoch (nur die Seiten der Speisekarte)",
  "That address is already used by another organisation.":
    "Diese Adresse wird bereits von einer anderen Organisation verwendet.",
  "That address is not an image": "Unter dieser Adresse liegt kein Bild",
  "That address is reserved. Pick another one.": "Diese Adresse ist reserviert. Wählen Sie eine andere.",
  "That address is taken.": "Diese Adresse ist bereits vergeben.",
  "That address is too long.": "Diese Adresse ist zu lang.",
  "That code has expired. Ask your manager for a new one.":
    "Dieser Code ist abgelaufen. Bitten Sie Ihren Manager um einen neuen.",
  "That code is for a {role}": "Dieser Code ist für {role}",
  "That code is in use": "Dieser Code wird bereits verwendet",
  "That code is not valid. Check it, or ask your manager for a set-up link.":
    "Dieser Code ist ungültig. Prüfen Sie ihn oder bitten Sie Ihren Manager um einen Einrichtungslink.",
  "That code was already used": "Dieser Code wurde bereits verwendet",
  "That course does not reach this store": "Dieser Kurs gilt nicht für diese Filiale",
  "That date range is too long for this breakdown (at most {max} days).":
    "Dieser Zeitraum ist für diese Aufschlüsselung zu lang (höchstens {max} Tage).",
  "That device has not connected to head office":
    "Dieses Gerät hat sich noch nicht mit der Zentrale verbunden",
  "That device is not blocked": "Dieses Gerät ist nicht blockiert",
  "That does not look like a Google Maps API key (they start with AIza and hold no spaces).":
    "Das sieht nicht nach einem Google-Maps-API-Schlüssel aus (diese beginnen mit AIza und enthalten keine Leerzeichen).",
  "That does not look like a Google OAuth client ID (it ends in .apps.googleusercontent.com).":
    "Das sieht nicht nach einer Google-OAuth-Client-ID aus (sie endet auf .apps.googleusercontent.com).",
  "That does not look like a Google OAuth client secret (they usually start with GOCSPX-).":
    "Das sieht nicht nach einem Google-OAuth-Client-Secret aus (diese beginnen meist mit GOCSPX-).",
  "That does not look like a Meta access token. Copy the permanent token of your System User (Business Settings → System users → Generate token).":
    "Das sieht nicht nach einem Meta-Zugriffstoken aus. Kopieren Sie das dauerhafte Token Ihres Systembenutzers (Business Settings → System users → Generate token).",
  "That does not look like a Postmark Server API token (Postmark → your server → API Tokens).":
    "Das sieht nicht nach einem Postmark-Server-API-Token aus (Postmark → Ihr Server → API Tokens).",
  "That does not look like a TheSportsDB key (letters and numbers only)":
    "Das sieht nicht nach einem TheSportsDB-Schlüssel aus (nur Buchstaben und Ziffern)",
  "That does not look like a secret access key (40 characters, shown once when the key is created).":
    "Das sieht nicht nach einem Secret Access Key aus (40 Zeichen, wird beim Erstellen des Schlüssels einmal angezeigt).",
  "That does not look like an Anthropic API key (they start with sk-ant-)":
    "Das sieht nicht nach einem Anthropic-API-Schlüssel aus (diese beginnen mit sk-ant-)",
  "That does not look like an OAuth client ID (it ends in .apps.googleusercontent.com).":
    "Das sieht nicht nach einer OAuth-Client-ID aus (sie endet auf .apps.googleusercontent.com).",
  "That does not look like an OAuth client secret.": "Das sieht nicht nach einem OAuth-Client-Secret aus.",
  "That does not look like an access key ID (letters and digits, e.g. AKIA… or a 20-character Wasabi key).":
    "Das sieht nicht nach einer Access Key ID aus (Buchstaben und Ziffern, z. B. AKIA… oder ein Wasabi-Schlüssel mit 20 Zeichen).",
  "That does not look like an app secret. Copy it from your Meta app: App settings → Basic → App secret.":
    "Das sieht nicht nach einem App Secret aus. Kopieren Sie es aus Ihrer Meta-App: App settings → Basic → App secret.",
  "That draft belongs to someone else": "Dieser Entwurf gehört jemand anderem",
  "That email address does not look right": "Diese E-Mail-Adresse scheint nicht zu stimmen",
  "That email address doesn't look right": "Diese E-Mail-Adresse scheint nicht zu stimmen",
  "That email already has a Korvu HQ login.": "Für diese E-Mail-Adresse gibt es bereits ein Korvu-HQ-Login.",
  "That email already has a Korvu HQ login. Sign in instead.":
    "Für diese E-Mail-Adresse gibt es bereits ein Korvu-HQ-Login. Melden Sie sich stattdessen an.",
  "That file belongs to someone else": "Diese Datei gehört jemand anderem",
  "That file has more menu than can be read in one go. Split the PDF, or upload photos of each page.":
    "Die Speisekarte in dieser Datei ist zu umfangreich, um sie auf einmal zu lesen. Teilen Sie das PDF auf oder laden Sie Fotos der einzelnen Seiten hoch.",
  "That file is too big: up to {x} (this one is {x2}).":
    "Diese Datei ist zu groß: bis zu {x} (diese hat {x2}).",
  "That file is too big: up to {x}.": "Diese Datei ist zu groß: bis zu {x}.",
  "That invoice is not on this account": "Diese Rechnung gehört nicht zu diesem Konto",
  "That invoice was received already": "Diese Rechnung wurde bereits erfasst",
  "That invoice was received already: change it on the delivery":
    "Diese Rechnung wurde bereits erfasst: Ändern Sie sie in der Lieferung",
  "That is a big order: please order at the counter":
    "Das ist eine große Bestellung: Bitte bestellen Sie an der Theke",
  "That is not a valid address. Use letters, digits, dashes and dots, e.g. orders.example.com.":
    "Das ist keine gültige Adresse. Verwenden Sie Buchstaben, Ziffern, Bindestriche und Punkte, z. B. orders.example.com.",
  "That is not a voucher number: check the digits": "Das ist keine Gutscheinnummer: Prüfen Sie die Ziffern",
  "That is not an Uber store id.": "Das ist keine Uber-Store-ID.",
  "That is the publishable key (pk_…). Paste the secret key: Stripe → Developers → API keys → Secret key (sk_live_ or sk_test_).":
    "Das ist der Publishable Key (pk_…). Fügen Sie den Secret Key ein: Stripe → Developers → API keys → Secret key (sk_live_ oder sk_test_).",
  "That is your own organisation.": "Das ist Ihre eigene Organisation.",
  "That item is not in this period": "Dieser Artikel kommt in diesem Zeitraum nicht vor",
  "That item was not sold in this period": "Dieser Artikel wurde in diesem Zeitraum nicht verkauft",
  "That lesson is not a sign-off": "Diese Lektion wird nicht abgezeichnet",
  "That menu does not exist (it may have been deleted)":
    "Diese Speisekarte gibt es nicht (vielleicht wurde sie gelöscht)",
  "That menu is incomplete: items, categories, ingredients, deals, sizes, toppings and stations are all required":
    "Diese Speisekarte ist unvollständig: Artikel, Kategorien, Zutaten, Angebote, Größen, Beläge und Stationen sind alle erforderlich",
  "That order is not available for delivery": "Diese Bestellung steht nicht zur Lieferung bereit",
  "That password is too long.": "Dieses Passwort ist zu lang.",
  "That payment is already {to}": "Diese Zahlung ist bereits als {to} erfasst",
  "That payment was refunded; it cannot be corrected":
    "Diese Zahlung wurde erstattet; sie lässt sich nicht korrigieren",
  "That person cannot see this store": "Diese Person kann diese Filiale nicht sehen",
  "That phone number ID is not one of yours.": "Diese Phone number ID gehört nicht Ihnen.",
  "That photo belongs to another store": "Dieses Foto gehört zu einer anderen Filiale",
  "That photo is too big: the app shrinks photos, take it again":
    "Dieses Foto ist zu groß: Die App verkleinert Fotos, nehmen Sie es erneut auf",
  "That punch was not found": "Diese Stempelung wurde nicht gefunden",
  "That redemption is for another voucher": "Diese Einlösung gehört zu einem anderen Gutschein",
  "That redemption was cancelled; try again": "Diese Einlösung wurde storniert; versuchen Sie es erneut",
  "That restaurant is not in the Korvu app": "Dieses Restaurant ist nicht in der Korvu-App",
  "That saved card can't be used at this restaurant. Pay with a new card":
    "Diese gespeicherte Karte kann in diesem Restaurant nicht verwendet werden. Bezahlen Sie mit einer neuen Karte",
  "That shift is not one of your published shifts from today on":
    "Diese Schicht gehört nicht zu Ihren veröffentlichten Schichten ab heute",
  "That template is not available at this store": "Diese Vorlage ist in dieser Filiale nicht verfügbar",
  "That time is before the clock-in": "Diese Uhrzeit liegt vor dem Einstempeln",
  "That tip doesn't look right": "Dieses Trinkgeld scheint nicht zu stimmen",
  "That voucher code is already used; choose another":
    "Dieser Gutscheincode ist bereits vergeben; wählen Sie einen anderen",
  "The AI key is set in the server environment (ANTHROPIC_API_KEY); remove it there.":
    "Der KI-Schlüssel ist in der Serverumgebung festgelegt (ANTHROPIC_API_KEY); entfernen Sie ihn dort.",
  "The AI model could not read that file just now. Try again in a minute.":
    "Das KI-Modell konnte diese Datei gerade nicht lesen. Versuchen Sie es in einer Minute erneut.",
  "The Google Maps key is set in the server environment (KORVU_GOOGLE_MAPS_KEY). Change it there, or remove it to manage it here.":
    "Der Google-Maps-Schlüssel ist in der Serverumgebung festgelegt (KORVU_GOOGLE_MAPS_KEY). Ändern Sie ihn dort oder entfernen Sie ihn, um ihn hier zu verwalten.",
  "The Google Maps key is set in the server environment (KORVU_GOOGLE_MAPS_KEY); remove it there.":
    "Der Google-Maps-Schlüssel ist in der Serverumgebung festgelegt (KORVU_GOOGLE_MAPS_KEY); entfernen Sie ihn dort.",
  "The Google sign-in took too long. Start again from HQ.":
    "Die Google-Anmeldung hat zu lange gedauert. Beginnen Sie erneut in HQ.",
  "The Mr D menu type is restaurant or group.": "Der Mr D-Menütyp ist restaurant oder group.",
  "The Mr D partner login is the email address Mr D registered for you.":
    "Das Mr D-Partner-Login ist die E-Mail-Adresse, die Mr D für Sie registriert hat.",
  "The Mr D store id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "Die Mr D-Filial-ID besteht aus bis zu 64 Buchstaben, Ziffern, Punkten, Bindestrichen, Doppelpunkten oder Unterstrichen.",
  "The Mr D uplift is a percentage from 0 to 100, or a whole number of cents per item.":
    "Der Mr D-Aufschlag ist ein Prozentsatz von 0 bis 100 oder ein ganzer Centbetrag pro Artikel.",
  "The OAuth client was removed. Save it again in HQ.":
    "Der OAuth-Client wurde entfernt. Speichern Sie ihn in HQ erneut.",
  "The Uber Eats uplift is a percentage from 0 to 100, or a whole number of cents per item.":
    "Der Uber-Eats-Aufschlag ist ein Prozentsatz von 0 bis 100 oder ein ganzer Centbetrag pro Artikel.",
  "The Uber sign-in took too long. Start again from HQ.":
    "Die Uber-Anmeldung hat zu lange gedauert. Beginne in HQ von vorn.",
  "The VAT must be less than the amount": "Die MwSt. muss kleiner als der Betrag sein",
  "The WhatsApp Business Account ID is the long number in Meta (WhatsApp Manager → Account tools, or the API Setup page).":
    "Die WhatsApp Business Account ID ist die lange Nummer bei Meta (WhatsApp Manager → Account tools oder die Seite API Setup).",
  "The Zuvazizaver store id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "Die Zuvazizaver-Filial-ID besteht aus bis zu 64 Buchstaben, Ziffern, Punkten, Bindestrichen, Doppelpunkten oder Unterstrichen.",
  "The accounting export is for head office and franchisees":
    "Der Buchhaltungsexport ist der Zentrale und den Franchisenehmern vorbehalten",
  "The agreement id is not valid": "Die Vertrags-ID ist ungültig",
  "The amount must be a positive whole number of cents":
    "Der Betrag muss ein positiver ganzer Centbetrag sein",
  "The assessor or head office cancels an action": "Eine Maßnahme storniert der Prüfer oder die Zentrale",
  "The assessor or head office changes this action": "Diese Maßnahme ändert der Prüfer oder die Zentrale",
  "The assessor or head office verifies": "Die Überprüfung übernimmt der Prüfer oder die Zentrale",
  'The assistant is switched off for your organisation. A franchisor admin can turn on "Ask your data" or "Answers from your SOPs" in Organisation → AI.':
    "Der Assistent ist für Ihre Organisation ausgeschaltet. Ein Franchisegeber-Admin kann „Fragen Sie Ihre Daten“ oder „Antworten aus Ihren SOPs“ unter Organisation → KI einschalten.",
  "The assistant isn't set up on this server.": "Der Assistent ist auf diesem Server nicht eingerichtet.",
  "The backup passphrase is set in the server environment (KORVU_BACKUP_PASSPHRASE); change it there.":
    "Die Backup-Passphrase ist in der Serverumgebung festgelegt (KORVU_BACKUP_PASSPHRASE); ändern Sie sie dort.",
  "The backup passphrase is set in the server environment; remove it there.":
    "Die Backup-Passphrase ist in der Serverumgebung festgelegt; entfernen Sie sie dort.",
  "The backup passphrase may not start or end with a space.":
    "Die Backup-Passphrase darf nicht mit einem Leerzeichen beginnen oder enden.",
  "The backup passphrase needs at least {MIN_PASSPHRASE} characters (a few unrelated words is good).":
    "Die Backup-Passphrase braucht mindestens {MIN_PASSPHRASE} Zeichen (gut sind ein paar Wörter ohne Zusammenhang).",
  "The backup storage is set in the server environment (KORVU_BACKUP_S3_*). Change it there, or remove it to manage it here.":
    "Der Backup-Speicher ist in der Serverumgebung festgelegt (KORVU_BACKUP_S3_*). Ändern Sie ihn dort oder entfernen Sie ihn, um ihn hier zu verwalten.",
  "The backup storage is set in the server environment; remove it there.":
    "Der Backup-Speicher ist in der Serverumgebung festgelegt; entfernen Sie ihn dort.",
  "The body is not JSON": "Der Body ist kein JSON",
  "The body is not valid JSON": "Der Body ist kein gültiges JSON",
  "The brand already has a menu called {clean}": "Die Marke hat bereits eine Speisekarte namens {clean}",
  "The brand sets this store's service style": "Die Serviceart dieser Filiale legt die Marke fest",
  "The card payment could not start. Please try again, or pay your waiter.":
    "Die Kartenzahlung konnte nicht gestartet werden. Bitte versuchen Sie es erneut oder bezahlen Sie bei Ihrer Bedienung.",
  "The card payment could not start: {description}":
    "Die Kartenzahlung konnte nicht gestartet werden: {description}",
  "The client has not approved this request yet.": "Der Kunde hat diese Anfrage noch nicht genehmigt.",
  "The credit limit is an amount in cents, or none": "Das Kreditlimit ist ein Betrag in Cent oder entfällt",
  "The credit limit is an amount, or blank for none":
    "Das Kreditlimit ist ein Betrag oder bleibt leer, wenn keines gilt",
  "The dashboard is not available on this server.": "Das Dashboard ist auf diesem Server nicht verfügbar.",
  "The default menu can't be deleted": "Die Standardspeisekarte lässt sich nicht löschen",
  "The deposit is more than the quote": "Die Anzahlung ist höher als das Angebot",
  "The device did not answer: its Korvu screen may be closed, or its app is too old to restart from head office":
    "Das Gerät hat nicht geantwortet: Vielleicht ist Korvu dort geschlossen oder die App ist zu alt für einen Neustart durch die Zentrale",
  "The discount is a % from 0 to 99": "Der Rabatt ist ein Prozentsatz von 0 bis 99",
  "The due day is YYYY-MM-DD": "Der Fälligkeitstag hat die Form JJJJ-MM-TT",
  "The endpoint is a host name like s3.example.com, or a URL.":
    "Der Endpunkt ist ein Hostname wie s3.example.com oder eine URL.",
  "The endpoint is only the host (and port), without a path.":
    "Der Endpunkt ist nur der Host (und Port), ohne Pfad.",
  "The error corrections report is not available on this server":
    "Der Bericht über Fehlerkorrekturen ist auf diesem Server nicht verfügbar",
  "The event has passed. Change the date first.":
    "Die Veranstaltung ist vorbei. Ändern Sie zuerst das Datum.",
  "The expiry date must be in the future": "Das Ablaufdatum muss in der Zukunft liegen",
  "The file is empty": "Die Datei ist leer",
  "The file is too big": "Die Datei ist zu groß",
  "The file is too short to be an encrypted Korvu backup file.":
    "Die Datei ist zu kurz für eine verschlüsselte Korvu-Backup-Datei.",
  "The financial year starts in month 1 to 12": "Das Geschäftsjahr beginnt in einem Monat von 1 bis 12",
  "The folder may use letters, digits, dots, hyphens, underscores and slashes.":
    "Der Ordnername darf Buchstaben, Ziffern, Punkte, Bindestriche, Unterstriche und Schrägstriche enthalten.",
  "The forecast only reaches four weeks ahead": "Die Prognose reicht nur vier Wochen voraus",
  "The form can't send right now. Please email {DEMO_INBOX}.":
    "Das Formular lässt sich gerade nicht senden. Bitte schreiben Sie eine E-Mail an {DEMO_INBOX}.",
  "The invoice pages are still uploading. Try again in a moment.":
    "Die Rechnungsseiten werden noch hochgeladen. Versuchen Sie es gleich noch einmal.",
  "The logo must be a PNG or WebP image": "Das Logo muss ein PNG- oder WebP-Bild sein",
  "The menu has {x} problem(s): {x2}": "Die Speisekarte hat {x} Problem(e): {x2}",
  "The merchant ID is the number on your PayFast dashboard (Settings → Developer settings), e.g. 10012345.":
    "Die Merchant ID ist die Nummer in Ihrem PayFast-Dashboard (Settings → Developer settings), z. B. 10012345.",
  "The merchant key is the letters and numbers in PayFast under Settings → Developer settings, e.g. a1b2c3d4e5f6g.":
    "Der Merchant Key ist die Folge aus Buchstaben und Ziffern in PayFast unter Settings → Developer settings, z. B. a1b2c3d4e5f6g.",
  "The name is too long (80 characters at most).": "Der Name ist zu lang (höchstens 80 Zeichen).",
  "The new price must be above zero": "Der neue Preis muss größer als null sein",
  "The order has no cart items": "Die Bestellung hat keine Artikel im Warenkorb",
  "The order is already at the store: take the payment on the till":
    "Die Bestellung ist bereits in der Filiale: Kassieren Sie an der Kasse",
  "The order is already at the store: void it on the till":
    "Die Bestellung ist bereits in der Filiale: Stornieren Sie sie an der Kasse",
  "The order must reach the store before the event":
    "Die Bestellung muss vor der Veranstaltung in der Filiale eingehen",
  "The owner of this report no longer exists.": "Den Eigentümer dieses Berichts gibt es nicht mehr.",
  "The period ends before it starts": "Das Ende des Zeitraums liegt vor seinem Beginn",
  "The person who set up this schedule no longer has access.":
    "Die Person, die diesen Zeitplan eingerichtet hat, hat keinen Zugriff mehr.",
  "The prep list is": "Die Vorbereitungsliste ist",
  "The price variance is a % from 0 to 50": "Die Preisabweichung ist ein Prozentsatz von 0 bis 50",
  "The rate limit must be a whole number from 1 to {MAX_RATE_PER_MIN} calls a minute.":
    "Das Aufruflimit muss eine ganze Zahl von 1 bis {MAX_RATE_PER_MIN} Aufrufen pro Minute sein.",
  "The region looks like eu-west-1.": "Die Region sieht so aus: eu-west-1.",
  "The search model is not answering ({x}). It will retry by itself.":
    "Das Suchmodell antwortet nicht ({x}). Es wird automatisch erneut versucht.",
  "The secret key starts with sk_live_, sk_test_ or rk_ (Stripe → Developers → API keys).":
    "Der Secret Key beginnt mit sk_live_, sk_test_ oder rk_ (Stripe → Developers → API keys).",
  "The session is not live": "Die Sitzung ist nicht aktiv",
  "The sheet is too big": "Die Liste ist zu groß",
  "The shift changed since the request: it is no longer theirs":
    "Die Schicht hat sich seit der Anfrage geändert: Sie gehört nicht mehr dieser Person",
  "The shortest shift is longer than the longest": "Die kürzeste Schicht ist länger als die längste",
  "The signing secret starts with whsec_ (Stripe → Developers → Webhooks → your Korvu endpoint → Signing secret).":
    "Das Signing secret beginnt mit whsec_ (Stripe → Developers → Webhooks → Ihr Korvu-Endpunkt → Signing secret).",
  "The start date is after the end date": "Das Startdatum liegt nach dem Enddatum",
  "The start date is after the end date.": "Das Startdatum liegt nach dem Enddatum.",
  "The store did not return an upload ID.": "Der Speicher hat keine Upload-ID zurückgegeben.",
  "The store has no menu published": "Die Filiale hat keine veröffentlichte Speisekarte",
  "The store sent no data.": "Der Speicher hat keine Daten gesendet.",
  "The template language is the code Meta shows on the template, e.g. en, en_US or af.":
    "Die Sprache der Vorlage ist der Code, den Meta bei der Vorlage anzeigt, z. B. en, en_US oder af.",
  "The time is HH:MM, e.g. 03:00.": "Die Uhrzeit hat die Form HH:MM, z. B. 03:00.",
  "The voids report is not available on this server":
    "Der Stornobericht ist auf diesem Server nicht verfügbar",
  "The web till is not available on this server.": "Die Web-Kasse ist auf diesem Server nicht verfügbar.",
  "There are no unpublished changes": "Es gibt keine unveröffentlichten Änderungen",
  "There is no open bill on this table.": "Für diesen Tisch gibt es keine offene Rechnung.",
  'There is no tool called "{x}".': "Es gibt kein Werkzeug namens „{x}“.",
  "This AI feature is switched off. A franchisor admin switches it on in Organisation → AI assistant.":
    "Diese KI-Funktion ist ausgeschaltet. Ein Franchisegeber-Admin schaltet sie unter Organisation → KI-Assistent ein.",
  "This Google sign-in has expired or was already used. Try again.":
    "Diese Google-Anmeldung ist abgelaufen oder wurde bereits verwendet. Versuchen Sie es erneut.",
  "This Google sign-in link is not valid. Start again from HQ.":
    "Dieser Google-Anmeldelink ist ungültig. Beginnen Sie erneut in HQ.",
  "This Google sign-in was already used. Start again from HQ.":
    "Diese Google-Anmeldung wurde bereits verwendet. Beginnen Sie erneut in HQ.",
  "This Google sign-in was for another address. Try again here.":
    "Diese Google-Anmeldung galt für eine andere Adresse. Versuchen Sie es hier erneut.",
  "This Google sign-in was started in another browser. Try again here.":
    "Diese Google-Anmeldung wurde in einem anderen Browser begonnen. Versuchen Sie es hier erneut.",
  "This Korvu server has no Uber Eats app yet (KORVU_UBER_CLIENT_ID and KORVU_UBER_CLIENT_SECRET).":
    "Dieser Korvu-Server hat noch keine Uber-Eats-App (KORVU_UBER_CLIENT_ID und KORVU_UBER_CLIENT_SECRET).",
  "This Korvu server has no Uber Eats app yet.": "Dieser Korvu-Server hat noch keine Uber-Eats-App.",
  "This MP4 has no index (moov): export it again from your video editor.":
    "Diese MP4-Datei hat keinen Index (moov): Exportieren Sie sie erneut aus Ihrem Videoprogramm.",
  "This MP4 has no video track.": "Diese MP4-Datei hat keine Videospur.",
  "This MP4 index is too large to read.": "Der Index dieser MP4-Datei ist zu groß zum Lesen.",
  "This MP4 is HEVC (H.265), which many TVs cannot play: export it as H.264.":
    "Diese MP4-Datei ist HEVC (H.265), das viele Fernseher nicht abspielen können: Exportieren Sie sie als H.264.",
  "This MP4 uses the {codec} codec: export it as H.264.":
    "Diese MP4-Datei verwendet den Codec {codec}: Exportieren Sie sie als H.264.",
  "This PDF has no selectable text (it looks scanned). Export it from the original document, or run it through OCR first.":
    "Dieses PDF enthält keinen markierbaren Text (es ist wohl gescannt). Exportieren Sie es aus dem Originaldokument oder lassen Sie es zuerst per OCR erkennen.",
  "This Uber sign-in link is not valid. Start again from HQ.":
    "Dieser Uber-Anmeldelink ist ungültig. Beginne in HQ von vorn.",
  "This Uber sign-in was already used. Start again from HQ.":
    "Diese Uber-Anmeldung wurde bereits verwendet. Beginne in HQ von vorn.",
  "This WebM has no content.": "Diese WebM-Datei hat keinen Inhalt.",
  "This WebM has no video track.": "Diese WebM-Datei hat keine Videospur.",
  "This WebM uses {x}: export it as VP9 WebM or H.264 MP4.":
    "Diese WebM-Datei verwendet {x}: Exportieren Sie sie als WebM mit VP9 oder als MP4 mit H.264.",
  "This access is no longer active.": "Dieser Zugriff ist nicht mehr aktiv.",
  "This account is head office's or shared with other stores: only head office adds credit notes and charges to it":
    "Dieses Konto gehört der Zentrale oder wird mit anderen Filialen geteilt: Nur die Zentrale bucht darauf Gutschriften und Belastungen",
  "This account is head office's or shared with other stores: only head office can change it":
    "Dieses Konto gehört der Zentrale oder wird mit anderen Filialen geteilt: Nur die Zentrale kann es ändern",
  "This action is closed": "Diese Maßnahme ist abgeschlossen",
  "This assessment was already sent": "Diese Bewertung wurde bereits gesendet",
  "This change was already {state}": "Diese Änderung hat bereits den Status {state}",
  "This device is already restarting": "Dieses Gerät wird bereits neu gestartet",
  "This device is not a locked tablet": "Dieses Gerät ist kein gesperrtes Tablet",
  "This device is offline: it must be on and connected to the internet":
    "Dieses Gerät ist offline: Es muss eingeschaltet und mit dem Internet verbunden sein",
  "This device is offline: it restarts Korvu only while it is on and connected to the internet":
    "Dieses Gerät ist offline: Es startet Korvu nur neu, wenn es eingeschaltet und mit dem Internet verbunden ist",
  "This device's clock is too far out": "Die Uhr dieses Geräts weicht zu stark ab",
  "This file could not be read as a picture or video.":
    "Diese Datei konnte nicht als Bild oder Video gelesen werden.",
  "This file could not be read as a video, picture or PDF.":
    "Diese Datei konnte nicht als Video, Bild oder PDF gelesen werden.",
  "This invite has already been used. Sign in with your email and password.":
    "Diese Einladung wurde bereits verwendet. Melden Sie sich mit Ihrer E-Mail-Adresse und Ihrem Passwort an.",
  "This invite has expired. Ask Korvu for a new one.":
    "Diese Einladung ist abgelaufen. Bitten Sie Korvu um eine neue.",
  "This invite link is not valid. Ask Korvu for a new one.":
    "Dieser Einladungslink ist ungültig. Bitten Sie Korvu um einen neuen.",
  "This is a self-hosted Korvu server: Korvu's platform console is not part of it.":
    "Dies ist ein selbst gehosteter Korvu-Server: Die Plattformkonsole von Korvu gehört nicht dazu.",
  "This is not a Korvu backup file (bad key parameters).":
    "Dies ist keine Korvu-Backup-Datei (ungültige Schlüsselparameter).",
  "This is not an encrypted Korvu backup file.": "Dies ist keine verschlüsselte Korvu-Backup-Datei.",
  "This is the Zuvazizaver key: make a new one or switch it off in Organisation → Zuvazizaver.":
    "Dies ist der Zuvazizaver-Schlüssel: Erstellen Sie unter Organisation → Zuvazizaver einen neuen oder schalten Sie ihn dort aus.",
  "This is the organisation's last franchisor admin. Make someone else an admin first.":
    "Dies ist der letzte Franchisegeber-Admin der Organisation. Machen Sie zuerst jemand anderen zum Admin.",
  "This item has no recipe cost: add its recipe to simulate its margin":
    "Für diesen Artikel gibt es keine Rezeptkosten: Fügen Sie sein Rezept hinzu, um die Marge zu simulieren",
  "This key is already revoked: create a new one instead.":
    "Dieser Schlüssel ist bereits widerrufen: Erstellen Sie stattdessen einen neuen.",
  "This key is not a Zuvazizaver key": "Dieser Schlüssel ist kein Zuvazizaver-Schlüssel",
  "This kiosk is not set up (or was removed). Ask head office for a new kiosk link.":
    "Dieser Kiosk ist nicht eingerichtet (oder wurde entfernt). Bitten Sie die Zentrale um einen neuen Kiosk-Link.",
  "This leave is already {state}": "Dieser Urlaub hat bereits den Status {state}",
  "This link can no longer be shown: it was cancelled, expired or used up, or it was made before links were kept. Make a new one.":
    "Dieser Link lässt sich nicht mehr anzeigen: Er wurde storniert, ist abgelaufen oder aufgebraucht oder wurde erstellt, bevor Links gespeichert wurden. Erstellen Sie einen neuen.",
  "This link has expired. Start again at the sign-up page.":
    "Dieser Link ist abgelaufen. Beginnen Sie erneut auf der Registrierungsseite.",
  "This link is not valid any more. Start again at the sign-up page.":
    "Dieser Link ist nicht mehr gültig. Beginnen Sie erneut auf der Registrierungsseite.",
  "This manifest has no passphrase check, so it was not written by a Korvu backup with a passphrase: nothing to restore.":
    "Dieses Manifest enthält keine Passphrase-Prüfung, stammt also nicht aus einem Korvu-Backup mit Passphrase: Es gibt nichts wiederherzustellen.",
  "This month's AI allowance ({x} tokens) is used up. It resets on the 1st, or an admin can raise it in Organisation settings.":
    "Das KI-Kontingent dieses Monats ({x} Token) ist aufgebraucht. Es wird am 1. zurückgesetzt, oder ein Admin erhöht es in den Einstellungen der Organisation.",
  "This month's allowance for this feature ({x} tokens) is used up. It resets on the 1st, or a franchisor admin can raise it in Organisation → AI.":
    "Das Kontingent dieses Monats für diese Funktion ({x} Token) ist aufgebraucht. Es wird am 1. zurückgesetzt, oder ein Franchisegeber-Admin erhöht es unter Organisation → KI.",
  "This number is not on a staff record any more": "Diese Nummer ist bei keinem Mitarbeiter mehr hinterlegt",
  "This order is already being paid. Please wait a moment":
    "Diese Bestellung wird gerade bezahlt. Bitte warten Sie einen Moment",
  "This order is already closed": "Diese Bestellung ist bereits abgeschlossen",
  "This order was already placed": "Diese Bestellung wurde bereits aufgegeben",
  "This order was already sent": "Diese Bestellung wurde bereits gesendet",
  "This organisation allows viewing only": "Diese Organisation erlaubt nur das Ansehen",
  "This person is not on that course": "Diese Person nimmt an diesem Kurs nicht teil",
  "This picture has too many pixels for a TV: make it 3840 px wide or less.":
    "Dieses Bild hat zu viele Pixel für einen Fernseher: Verkleinern Sie es auf höchstens 3840 px Breite.",
  "This quote is {status}; make a new one": "Dieses Angebot hat den Status {status}; erstellen Sie ein neues",
  "This remote view has ended": "Diese Fernansicht ist beendet",
  "This request does not need a second operator.": "Diese Anfrage braucht keinen zweiten Operator.",
  "This request has already been decided.": "Über diese Anfrage wurde bereits entschieden.",
  "This screen is not registered any more. Set it up again.":
    "Dieser Bildschirm ist nicht mehr registriert. Richten Sie ihn neu ein.",
  "This screen was removed from the store": "Dieser Bildschirm wurde aus der Filiale entfernt",
  "This server cannot send email: sign in at the Korvu address instead.":
    "Dieser Server kann keine E-Mails senden: Melden Sie sich stattdessen unter der Korvu-Adresse an.",
  "This server has no address for organisations.": "Dieser Server hat keine Adresse für Organisationen.",
  "This set-up link has been used up. Ask your manager for a new one.":
    "Dieser Einrichtungslink ist aufgebraucht. Bitten Sie Ihren Manager um einen neuen.",
  "This set-up link has expired. Ask your manager for a new one.":
    "Dieser Einrichtungslink ist abgelaufen. Bitten Sie Ihren Manager um einen neuen.",
  "This set-up link is not valid. Ask your manager for a new one.":
    "Dieser Einrichtungslink ist ungültig. Bitten Sie Ihren Manager um einen neuen.",
  "This set-up link was cancelled. Ask your manager for a new one.":
    "Dieser Einrichtungslink wurde storniert. Bitten Sie Ihren Manager um einen neuen.",
  "This sign-in link has expired. Sign in with your email and password.":
    "Dieser Anmeldelink ist abgelaufen. Melden Sie sich mit Ihrer E-Mail-Adresse und Ihrem Passwort an.",
  "This sign-in link is not valid any more. Sign in with your email and password.":
    "Dieser Anmeldelink ist nicht mehr gültig. Melden Sie sich mit Ihrer E-Mail-Adresse und Ihrem Passwort an.",
  "This sign-in page is for another organisation. Sign in at your own HQ address.":
    "Diese Anmeldeseite gehört zu einer anderen Organisation. Melden Sie sich unter Ihrer eigenen HQ-Adresse an.",
  "This store already has {x} {x2}tills. Remove one in HQ first.":
    "Diese Filiale hat bereits {x} {x2}Kassen. Entfernen Sie zuerst eine in HQ.",
  "This store does not take Mr D orders directly": "Diese Filiale nimmt Mr D-Bestellungen nicht direkt an",
  "This store does not take Uber Eats orders directly":
    "Diese Filiale nimmt Uber-Eats-Bestellungen nicht direkt an",
  "This store does not take {x} orders through Zuvazizaver":
    "Diese Filiale nimmt {x}-Bestellungen nicht über Zuvazizaver an",
  "This store has no menu yet": "Diese Filiale hat noch keine Speisekarte",
  "This store is not switched on for Zuvazizaver in Korvu HQ":
    "Diese Filiale ist in Korvu HQ nicht für Zuvazizaver eingeschaltet",
  "This store is not taking orders right now": "Diese Filiale nimmt zurzeit keine Bestellungen an",
  "This store needs two stock counts": "Diese Filiale braucht zwei Inventurzählungen",
  "This store's menu has no kitchen stations with times":
    "Die Speisekarte dieser Filiale hat keine Küchenstationen mit Zeiten",
  "This store's till lets head office add {x} screens only.":
    "Die Kasse dieser Filiale erlaubt der Zentrale nur, {x} Bildschirme hinzuzufügen.",
  "This store's tills use every order-number slot, so it can't take a browser till. Raise the store's till slots, or add a kitchen screen or menu board instead.":
    "Die Kassen dieser Filiale belegen alle Bestellnummern-Slots, daher ist keine Browser-Kasse möglich. Erhöhen Sie die Kassen-Slots der Filiale oder fügen Sie stattdessen einen Küchenbildschirm oder ein Menüboard hinzu.",
  "This swap was already {state}": "Dieser Tausch hat bereits den Status {state}",
  "This table code is not valid": "Dieser Tischcode ist ungültig",
  "This tablet is offline: switch it on and connect it to the internet first":
    "Dieses Tablet ist offline: Schalten Sie es zuerst ein und verbinden Sie es mit dem Internet",
  "This template belongs to head office or another brand.":
    "Diese Vorlage gehört der Zentrale oder einer anderen Marke.",
  "This template belongs to head office or another brand. Save it as a new one.":
    "Diese Vorlage gehört der Zentrale oder einer anderen Marke. Speichern Sie sie als neue Vorlage.",
  "This template is not used for {kind} assessments":
    "Diese Vorlage wird nicht für {kind}-Bewertungen verwendet",
  "This test account can only order from the demo restaurant":
    "Dieses Testkonto kann nur beim Demo-Restaurant bestellen",
  "This till has no standby copy of the store key yet. It gets one from the main till over the store network; once it has one, try again.":
    "Diese Kasse hat noch keine Reservekopie des Filialschlüssels. Sie erhält sie über das Filialnetzwerk von der Hauptkasse; versuchen Sie es danach erneut.",
  "This till is already the main till": "Diese Kasse ist bereits die Hauptkasse",
  "This till is offline: switch it on and connect it to the internet first":
    "Diese Kasse ist offline: Schalten Sie sie zuerst ein und verbinden Sie sie mit dem Internet",
  "This tracking link has expired": "Dieser Link zur Lieferverfolgung ist abgelaufen",
  "This upload has expired: start it again.": "Dieser Upload ist abgelaufen: Starten Sie ihn erneut.",
  "This voucher belongs to another account": "Dieser Gutschein gehört zu einem anderen Konto",
  "This voucher expired on {x}": "Dieser Gutschein ist am {x} abgelaufen",
  "This voucher has been used": "Dieser Gutschein wurde bereits eingelöst",
  "This voucher has been used up": "Dieser Gutschein ist aufgebraucht",
  "This voucher has expired": "Dieser Gutschein ist abgelaufen",
  "This voucher has no balance left": "Dieser Gutschein hat kein Guthaben mehr",
  "This voucher is not valid at this store": "Dieser Gutschein gilt nicht in dieser Filiale",
  "This voucher is not valid here": "Dieser Gutschein gilt hier nicht",
  "This voucher was cancelled{x}": "Dieser Gutschein wurde storniert{x}",
  "Those stores have no published menu yet": "Diese Filialen haben noch keine veröffentlichte Speisekarte",
  "Time-of-day changes are discounts only: from 1% to 50% off. Korvu does not raise prices at busy times.":
    "Preisänderungen nach Tageszeit sind immer Rabatte: von 1 % bis 50 %. Korvu erhöht zu Stoßzeiten keine Preise.",
  "Time: HH:MM": "Uhrzeit: HH:MM",
  "Time: HH:MM (store time)": "Uhrzeit: HH:MM (Filialzeit)",
  "Too many attempts. Try again in {x}.": "Zu viele Versuche. Versuchen Sie es in {x} erneut.",
  "Too many checks just now. Wait a minute.": "Gerade zu viele Prüfungen. Warten Sie eine Minute.",
  "Too many codes for this number. Try again in 10 minutes":
    "Zu viele Codes für diese Nummer. Versuchen Sie es in 10 Minuten erneut",
  "Too many remote views right now: try again in a few minutes":
    "Gerade zu viele Fernansichten: Versuchen Sie es in ein paar Minuten erneut",
  "Too many requests from this network. Try again later":
    "Zu viele Anfragen aus diesem Netzwerk. Versuchen Sie es später erneut",
  "Too many requests just now. Please email {DEMO_INBOX} instead.":
    "Gerade zu viele Anfragen. Bitte schreiben Sie stattdessen eine E-Mail an {DEMO_INBOX}.",
  "Too many searches, wait a moment": "Zu viele Suchanfragen, warten Sie einen Moment",
  'Too many values in the "{label}" filter.': "Zu viele Werte im Filter „{label}“.",
  "Too many wrong PINs. Wait 5 minutes": "Zu viele falsche PINs. Warten Sie 5 Minuten",
  "Too many wrong codes. Ask for a new one": "Zu viele falsche Codes. Fordern Sie einen neuen an",
  "Top up between R20 and R2000": "Laden Sie zwischen R20 und R2000 auf",
  "Top-ups are not available on this test account": "Mit diesem Testkonto ist kein Aufladen möglich",
  "Training media is not set up on this server": "Schulungsmedien sind auf diesem Server nicht eingerichtet",
  "Training on your phone is off: do it on the till":
    "Die Schulung auf deinem Handy ist ausgeschaltet: mach sie an der Kasse",
  "Turn on an authenticator app or add a passkey (My account) to change server settings.":
    "Aktivieren Sie eine Authenticator-App oder fügen Sie einen Passkey hinzu (Mein Konto), um die Servereinstellungen zu ändern.",
  "Turn on an authenticator app or add a passkey (My account) to use the platform console.":
    "Aktivieren Sie eine Authenticator-App oder fügen Sie einen Passkey hinzu (Mein Konto), um die Plattformkonsole zu nutzen.",
  "Turn on an authenticator app or add a passkey (My account) to use the reseller console.":
    "Aktivieren Sie eine Authenticator-App oder fügen Sie einen Passkey hinzu (Mein Konto), um die Konsole für Wiederverkäufer zu nutzen.",
  "Turn on an authenticator app or add a passkey in HQ (My account) first.":
    "Aktivieren Sie zuerst in HQ (Mein Konto) eine Authenticator-App oder fügen Sie einen Passkey hinzu.",
  "Turn on an authenticator app or add a passkey in My account before using HQ.":
    "Aktivieren Sie unter Mein Konto eine Authenticator-App oder fügen Sie einen Passkey hinzu, bevor Sie HQ nutzen.",
  "Turn on at least one service": "Schalten Sie mindestens einen Service ein",
  'Two accounts are called "{name}"': "Zwei Konten heißen „{name}“",
  'Two accounts use the code "{id}"': "Zwei Konten verwenden den Code „{id}“",
  'Two locations use the code "{id}"': "Zwei Lagerorte verwenden den Code „{id}“",
  "Two roles are called {name}": "Zwei Rollen heißen {name}",
  "Two tables are called {id}": "Zwei Tische heißen {id}",
  "Type a bit more of the address": "Geben Sie etwas mehr von der Adresse ein",
  "Type a question first.": "Geben Sie zuerst eine Frage ein.",
  "Type or say a question first.": "Tippen oder sprechen Sie zuerst eine Frage ein.",
  "Type the access code the device shows (6 letters and digits), e.g. K7M-4QX":
    "Geben Sie den Zugangscode ein, den das Gerät anzeigt (6 Buchstaben und Ziffern), z. B. K7M-4QX",
  "Type the address to send the test to.": "Geben Sie die Adresse ein, an die der Test gehen soll.",
  "Type the business name ({name}) to confirm.": "Zum Bestätigen den Firmennamen ({name}) eingeben.",
  "Type the client id ({org}) to confirm.": "Zum Bestätigen die Kunden-ID ({org}) eingeben.",
  "Type the number to send to, with its country code (27…).":
    "Geben Sie die Nummer des Empfängers mit Ländervorwahl ein (27…).",
  "Uber Eats": "Uber Eats",
  "Uber Eats orders come through Zuvazizaver or not at all.":
    "Uber-Eats-Bestellungen kommen über Zuvazizaver oder gar nicht.",
  "Uber Eats orders come through Zuvazizaver, Uber Eats directly, or not at all.":
    "Uber-Eats-Bestellungen kommen über Zuvazizaver, direkt von Uber Eats oder gar nicht.",
  "Uber gave no access token": "Uber hat kein Zugriffstoken geliefert",
  "Uber refused the sign-in: {x}": "Uber hat die Anmeldung abgelehnt: {x}",
  "Uber sent no authorization code.": "Uber hat keinen Autorisierungscode gesendet.",
  "Uber switched the integration off for this store (store.deprovisioned)":
    "Uber hat die Integration für diese Filiale ausgeschaltet (store.deprovisioned)",
  "Uber token answer is not JSON": "Die Token-Antwort von Uber ist kein JSON",
  "Uber token request failed: HTTP {status}{x}": "Token-Anfrage an Uber fehlgeschlagen: HTTP {status}{x}",
  Unknown: "Unbekannt",
  "Unknown Mr D restaurant or menu": "Unbekanntes Mr D-Restaurant oder -Menü",
  "Unknown account line {k}": "Unbekannte Kontozeile {k}",
  "Unknown action": "Unbekannte Aktion",
  'Unknown breakdown "{d}".': "Unbekannte Aufschlüsselung „{d}“.",
  "Unknown colour scheme": "Unbekanntes Farbschema",
  "Unknown daypart {key}": "Unbekannte Tageszeit {key}",
  "Unknown deal {deal}": "Unbekanntes Angebot {deal}",
  "Unknown floor item {x}": "Unbekanntes Element im Tischplan: {x}",
  'Unknown health check "{bad}"': "Unbekannte Zustandsprüfung „{bad}“",
  'Unknown health check "{id}"': "Unbekannte Zustandsprüfung „{id}“",
  "Unknown item {sku}": "Unbekannter Artikel {sku}",
  "Unknown layout: {x}": "Unbekanntes Layout: {x}",
  'Unknown measure "{m}".': "Unbekannte Kennzahl „{m}“.",
  'Unknown measure "{x}".': "Unbekannte Kennzahl „{x}“.",
  "Unknown model {model}": "Unbekanntes Modell {model}",
  'Unknown period "{x}".': "Unbekannter Zeitraum „{x}“.",
  "Unknown permission {s}.": "Unbekannte Berechtigung {s}.",
  'Unknown planning setting "{k}"': "Unbekannte Planungseinstellung „{k}“",
  "Unknown service {k}": "Unbekannter Service {k}",
  "Unknown station {code}": "Unbekannte Station {code}",
  "Unknown stock item {code}": "Unbekannter Lagerartikel {code}",
  "Unknown store": "Unbekannte Filiale",
  "Unknown store type {type}": "Unbekannter Filialtyp {type}",
  'Unknown tool "{k}"': "Unbekanntes Werkzeug „{k}“",
  "Unknown update {k}": "Unbekanntes Update {k}",
  "Unknown voucher": "Unbekannter Gutschein",
  "Unknown voucher number": "Unbekannte Gutscheinnummer",
  "Up to 100 lines on a quote": "Bis zu 100 Positionen pro Angebot",
  "Up to 40 locations per store": "Bis zu 40 Lagerorte pro Filiale",
  "Up to 60 expense accounts": "Bis zu 60 Aufwandskonten",
  "Up to {MAX_DAYS} days at a time": "Bis zu {MAX_DAYS} Tage auf einmal",
  "Up to {MAX_NUMBERS} numbers.": "Bis zu {MAX_NUMBERS} Nummern.",
  "Upload a JPG, PNG or WebP picture, or an MP4 (H.264) or WebM video.":
    "Laden Sie ein JPG-, PNG- oder WebP-Bild oder ein Video als MP4 (H.264) oder WebM hoch.",
  "Upload a PDF or a photo (JPEG, PNG or WebP) of the menu":
    "Laden Sie ein PDF oder ein Foto (JPEG, PNG oder WebP) der Speisekarte hoch",
  "Upload a PNG, JPEG or WebP image": "Laden Sie ein PNG-, JPEG- oder WebP-Bild hoch",
  "Upload a WebM video (this Matroska file is not WebM).":
    "Laden Sie ein WebM-Video hoch (diese Matroska-Datei ist kein WebM).",
  "Upload an MP4 or WebM video, a JPG, PNG or WebP picture, or a PDF.":
    "Lade ein MP4- oder WebM-Video, ein JPG-, PNG- oder WebP-Bild oder ein PDF hoch.",
  "Use 3 to 30 letters, digits or dashes for your address.":
    "Verwenden Sie für Ihre Adresse 3 bis 30 Buchstaben, Ziffern oder Bindestriche.",
  "Use a public address on your own domain.":
    "Verwenden Sie eine öffentliche Adresse auf Ihrer eigenen Domain.",
  "Use an address on your own domain, not a Korvu one.":
    "Verwenden Sie eine Adresse auf Ihrer eigenen Domain, keine von Korvu.",
  "Use at least 12 characters for your password.": "Verwenden Sie für Ihr Passwort mindestens 12 Zeichen.",
  "Use only letters, digits and dashes for your address.":
    "Verwenden Sie für Ihre Adresse nur Buchstaben, Ziffern und Bindestriche.",
  "Use the form on korvu.example.": "Verwenden Sie das Formular auf korvu.example.",
  "Use the passphrase you set in PayFast (Settings → Developer settings → Salt passphrase): 6 to 100 letters, numbers or symbols, no space at the start or end.":
    "Verwenden Sie die Passphrase, die Sie in PayFast festgelegt haben (Settings → Developer settings → Salt passphrase): 6 bis 100 Buchstaben, Ziffern oder Sonderzeichen, kein Leerzeichen am Anfang oder Ende.",
  "Used on {x}: choose another design there first.":
    "Wird auf {x} verwendet: Wählen Sie dort zuerst ein anderes Design.",
  "Uses is 1 to 1000, or unlimited": "Die Zahl der Verwendungen ist 1 bis 1000 oder unbegrenzt",
  "VAT rate must be like 0.15 (or 0 for zero-rated)":
    "Der MwSt.-Satz muss wie 0.15 aussehen (oder 0 für steuerfrei)",
  Videos: "Videos",
  "Wait a moment before trying again.": "Warten Sie einen Moment, bevor Sie es erneut versuchen.",
  "Wait {x}s before asking for a new code": "Warten Sie {x} s, bevor Sie einen neuen Code anfordern",
  "Wasabi has no region {r}.": "Bei Wasabi gibt es keine Region {r}.",
  "Wastage must be between 0% and 90%": "Der Schwund muss zwischen 0 % und 90 % liegen",
  "We can't send codes right now. Please try again later":
    "Wir können gerade keine Codes senden. Bitte versuchen Sie es später erneut",
  "We can't send login codes right now. Please try again later":
    "Wir können gerade keine Anmeldecodes senden. Bitte versuchen Sie es später erneut",
  "We couldn't send the email just now. Please try again in a few minutes.":
    "Wir konnten die E-Mail gerade nicht senden. Bitte versuchen Sie es in ein paar Minuten erneut.",
  "Website must be an http(s) address": "Die Website muss eine http(s)-Adresse sein",
  "Weekday targets: seven amounts, Sunday first": "Ziele je Wochentag: sieben Beträge, Sonntag zuerst",
  "What was read back is not what was written.":
    "Die zurückgelesenen Daten stimmen nicht mit den geschriebenen überein.",
  WhatsApp: "WhatsApp",
  "Where must it be delivered?": "Wohin soll geliefert werden?",
  "Which item?": "Welcher Artikel?",
  "Which stock item?": "Welcher Lagerartikel?",
  "Which till?": "Welche Kasse?",
  "Who is the quote for?": "Für wen ist das Angebot?",
  "Whose case file?": "Wessen Fallakte?",
  "Wrong PIN": "Falsche PIN",
  "Wrong backup passphrase, or the file is damaged.":
    "Die Backup-Passphrase ist falsch oder die Datei ist beschädigt.",
  "Wrong code": "Falscher Code",
  "Wrong delivery PIN": "Falsche Liefer-PIN",
  "Wrong user or password": "Benutzer oder Passwort falsch",
  "You already have access to this client.": "Sie haben bereits Zugriff auf diesen Kunden.",
  "You already see your own organisation in HQ.": "Ihre eigene Organisation sehen Sie bereits in HQ.",
  "You are asking very quickly. Wait a minute and try again.":
    "Sie stellen sehr schnell Fragen. Warten Sie eine Minute und versuchen Sie es erneut.",
  "You are not on this course": "Du nimmst an diesem Kurs nicht teil",
  "You are not on this store's staff list": "Du stehst nicht auf der Mitarbeiterliste dieser Filiale",
  "You are running reports very quickly. Wait a minute and try again.":
    "Sie rufen sehr schnell Berichte ab. Warten Sie eine Minute und versuchen Sie es erneut.",
  "You asked for this leave already: it is waiting for your manager":
    "Sie haben diesen Urlaub bereits beantragt: Der Antrag liegt bei Ihrem Manager",
  "You can change your own brand only": "Sie können nur Ihre eigene Marke ändern",
  "You can view this report but not change it. Save a copy instead.":
    "Sie können diesen Bericht ansehen, aber nicht ändern. Speichern Sie stattdessen eine Kopie.",
  "You can't change pay at the table": "Sie können „Am Tisch bezahlen“ nicht ändern",
  "You can't change quotes": "Sie können Angebote nicht ändern",
  "You can't change supplier prices": "Sie können Lieferantenpreise nicht ändern",
  "You can't change supplier terms": "Sie können Lieferantenkonditionen nicht ändern",
  "You can't change suppliers": "Sie können Lieferanten nicht ändern",
  "You can't change these settings": "Sie können diese Einstellungen nicht ändern",
  "You can't change this store's kitchen times": "Sie können die Küchenzeiten dieser Filiale nicht ändern",
  "You can't make quotes": "Sie können keine Angebote erstellen",
  "You can't record payments on accounts": "Sie können keine Zahlungen auf Konten erfassen",
  "You can't record supplier payments": "Sie können keine Zahlungen an Lieferanten erfassen",
  "You can't reverse this entry": "Sie können diesen Eintrag nicht zurückbuchen",
  "You can't set up kiosks or table codes": "Sie können keine Kioske oder Tischcodes einrichten",
  "You cannot delete yourself.": "Sie können sich nicht selbst löschen.",
  "You have already used this voucher": "Sie haben diesen Gutschein bereits eingelöst",
  "You may not change the training library": "Du darfst die Schulungsbibliothek nicht ändern",
  "You may not change this course": "Du darfst diesen Kurs nicht ändern",
  "You may not change this template": "Sie dürfen diese Vorlage nicht ändern",
  "You may not do self assessments": "Sie dürfen keine Selbstbewertungen durchführen",
  "You may not make assessment templates": "Sie dürfen keine Bewertungsvorlagen erstellen",
  "You may not make training courses": "Du darfst keine Schulungskurse erstellen",
  "You may not publish this course": "Du darfst diesen Kurs nicht veröffentlichen",
  "You may not publish this template": "Sie dürfen diese Vorlage nicht veröffentlichen",
  "Your AI model does not read photos.": "Ihr KI-Modell liest keine Fotos.",
  "Your AI model reads photos but not PDFs. Take photos or screenshots of the menu pages and upload those.":
    "Ihr KI-Modell liest Fotos, aber keine PDFs. Machen Sie Fotos oder Screenshots von den Seiten der Speisekarte und laden Sie diese hoch.",
  "Your Google account's email address is not verified. Verify it at Google, or sign in with your email and password.":
    "Die E-Mail-Adresse Ihres Google-Kontos ist nicht bestätigt. Bestätigen Sie sie bei Google oder melden Sie sich mit Ihrer E-Mail-Adresse und Ihrem Passwort an.",
  "Your address cannot start or end with a dash.":
    "Ihre Adresse darf nicht mit einem Bindestrich beginnen oder enden.",
  "Your board media would pass the {x} allowance. Delete media you no longer use first.":
    "Ihre Board-Medien würden das Kontingent von {x} überschreiten. Löschen Sie zuerst Medien, die Sie nicht mehr verwenden.",
  "Your browser took too long. Please try again.":
    "Ihr Browser hat zu lange gebraucht. Bitte versuchen Sie es erneut.",
  "Your card is being charged for this order. Please wait a moment":
    "Ihre Karte wird gerade für diese Bestellung belastet. Bitte warten Sie einen Moment",
  "Your cart changed. Please review it again":
    "Ihr Warenkorb hat sich geändert. Bitte prüfen Sie ihn noch einmal",
  "Your cart is empty": "Ihr Warenkorb ist leer",
  "Your order is on its way. Wait a moment before ordering again.":
    "Ihre Bestellung ist unterwegs. Warten Sie einen Moment, bevor Sie erneut bestellen.",
  "Your password cannot be your email address.": "Ihr Passwort darf nicht Ihre E-Mail-Adresse sein.",
  "Your request for this client is still waiting.": "Ihre Anfrage für diesen Kunden ist noch offen.",
  "Your role cannot add events": "Mit Ihrer Rolle können Sie keine Veranstaltungen hinzufügen",
  "Your role cannot change labour standards":
    "Mit Ihrer Rolle können Sie die Besetzungsvorgaben nicht ändern",
  "Your role cannot change rosters": "Mit Ihrer Rolle können Sie Dienstpläne nicht ändern",
  "Your role cannot change suppliers": "Mit Ihrer Rolle können Sie Lieferanten nicht ändern",
  "Your role cannot change timesheets": "Mit Ihrer Rolle können Sie Stundenzettel nicht ändern",
  "Your role cannot decide leave": "Mit Ihrer Rolle können Sie nicht über Urlaub entscheiden",
  "Your role cannot log leave": "Mit Ihrer Rolle können Sie keinen Urlaub eintragen",
  "Your training library would pass the {x} allowance. Delete files you no longer use first.":
    "Deine Schulungsbibliothek würde das Kontingent von {x} überschreiten. Lösche zuerst Dateien, die du nicht mehr verwendest.",
  "Your waiter has been called. They will be with you shortly.":
    "Ihre Bedienung wurde gerufen und ist gleich bei Ihnen.",
  "Your wallet still holds {x}. Spend it or ask us to refund it before deleting your account":
    "In Ihrer Wallet sind noch {x}. Geben Sie das Guthaben aus oder lassen Sie es sich von uns erstatten, bevor Sie Ihr Konto löschen",
  'a "from" value is bigger than its "to" value': "ein „von“-Wert ist größer als sein „bis“-Wert",
  "a percentage from 1 to 100": "ein Prozentsatz von 1 bis 100",
  "a point must be worth 1–1000 cents": "ein Punkt muss 1–1000 Cent wert sein",
  "a scene uses a picture or video that is not in the media library":
    "eine Szene verwendet ein Bild oder Video, das nicht in der Medienbibliothek ist",
  "a screen is already on {name}": "auf {name} ist bereits ein Bildschirm",
  "a slide schedule must end on or after its start date":
    "der Zeitplan einer Folie muss am oder nach seinem Startdatum enden",
  "a staged rollout starts now: publish it without a date, or schedule it without staging":
    "ein gestaffelter Rollout startet sofort: veröffentlichen Sie ohne Datum oder planen Sie ohne Staffelung",
  "a voucher amount in rand": "ein Gutscheinbetrag in Rand",
  "account disabled": "Konto deaktiviert",
  "accounts must be a list": "accounts muss eine Liste sein",
  "accounts must be an object": "accounts muss ein Objekt sein",
  "action must be unlock, lock or release": "action muss unlock, lock oder release sein",
  "action: seen, resolved or open": "action: seen, resolved oder open",
  "address is outside this store's delivery zones":
    "die Adresse liegt außerhalb der Lieferzonen dieser Filiale",
  "agreement not found": "Vertrag nicht gefunden",
  "allow at least one discount reason": "lassen Sie mindestens einen Rabattgrund zu",
  "already published; files are immutable, use a new version":
    "bereits veröffentlicht; Dateien sind unveränderlich, verwenden Sie eine neue Version",
  "already started: only its end can change": "bereits begonnen: nur das Ende lässt sich ändern",
  "amount in cents": "Betrag in Cent",
  "amount must be a positive integer": "amount muss eine positive ganze Zahl sein",
  "an order-ready screen has at most {PICKUP_MAX_STAGES} columns before Ready":
    "ein Abholbildschirm hat höchstens {PICKUP_MAX_STAGES} Spalten vor „Bereit“",
  "another chunk of this upload is still arriving": "ein anderer Teil dieses Uploads wird noch übertragen",
  "api.example sms {status} {x}: {x2}": "api.example-SMS {status} {x}: {x2}",
  "app release needs an artifact": "ein App-Release braucht ein Artefakt",
  "approve, decline or cancel": "genehmigen, ablehnen oder stornieren",
  "at most 2000 stores at once": "höchstens 2000 Filialen auf einmal",
  "at most two years at a time": "höchstens zwei Jahre auf einmal",
  "auth: {denied}": "Authentifizierung: {denied}",
  "authenticator code required": "Authenticator-Code erforderlich",
  "auto_block must be true or false": "auto_block muss true oder false sein",
  "bad JSON": "ungültiges JSON",
  "bad action": "ungültige Aktion",
  "bad base32": "ungültiges Base32",
  "bad date {date}": "ungültiges Datum {date}",
  "bad json": "ungültiges JSON",
  "bad position": "ungültige Position",
  "bad request": "ungültige Anfrage",
  "bad screen id": "ungültige Bildschirm-ID",
  "bad signature": "ungültige Signatur",
  "bad status": "ungültiger Status",
  "bad store": "ungültige Filiale",
  "bad store id": "ungültige Filial-ID",
  "bad template": "ungültige Vorlage",
  "bad updates": "ungültige Updates",
  "bad voucher payment": "ungültige Gutscheinzahlung",
  "bad webhook": "ungültiger Webhook",
  "basis must be last_month or last_year": "basis muss last_month oder last_year sein",
  "board release needs a brand and a board release":
    "ein Board-Release braucht eine Marke und ein Board-Release",
  "body must be JSON": "der Body muss JSON sein",
  "body must be JSON { data: base64 }": "der Body muss JSON sein: { data: base64 }",
  'body must be a release: { version, pub_date, notes?, platforms: { "<target>-<arch>": { url, signature } } }':
    'der Body muss ein Release sein: { version, pub_date, notes?, platforms: { "<target>-<arch>": { url, signature } } }',
  "body too large": "Inhalt zu groß",
  "bookings are not available on this server": "Reservierungen sind auf diesem Server nicht verfügbar",
  "brand has no menu": "die Marke hat keine Speisekarte",
  "brand id {brand} belongs to another organisation":
    "die Marken-ID {brand} gehört zu einer anderen Organisation",
  "brand managers release their own brand menu and boards only":
    "Markenmanager veröffentlichen nur die Speisekarte und die Boards ihrer eigenen Marke",
  "brand name required": "Markenname erforderlich",
  "bundle id must look like com.example.orders": "die Bundle-ID muss wie com.example.orders aussehen",
  "campaign not found": "Kampagne nicht gefunden",
  "catalog release needs a brand": "ein Katalog-Release braucht eine Marke",
  "catalog version must be > {version}": "die Katalogversion muss > {version} sein",
  "challenge belongs to another account": "die Challenge gehört zu einem anderen Konto",
  "challenge expired, try again": "Challenge abgelaufen, versuchen Sie es erneut",
  "channel must be web, app, kiosk or qr": "channel muss web, app, kiosk oder qr sein",
  "choose WhatsApp, SMS or email": "wählen Sie WhatsApp, SMS oder E-Mail",
  "choose a brand": "wählen Sie eine Marke",
  "choose a channel": "wählen Sie einen Kanal",
  "choose a different password": "wählen Sie ein anderes Passwort",
  "choose a franchisee owner of your organisation":
    "wählen Sie einen Franchisenehmer Ihrer Organisation als Inhaber",
  "choose a picture or video from the media library for every media slide":
    "wählen Sie für jede Medienfolie ein Bild oder Video aus der Medienbibliothek",
  "choose one of the brand's wall designs": "wählen Sie eines der Wanddesigns der Marke",
  "choose pictures or videos from the library first":
    "wählen Sie zuerst Bilder oder Videos aus der Bibliothek",
  "choose the brand the voucher is for": "wählen Sie die Marke, für die der Gutschein gilt",
  "choose where to publish": "wählen Sie, wo veröffentlicht wird",
  "chunks are at most {x}": "Teile dürfen höchstens {x} groß sein",
  "ciphertext does not open with this key":
    "der Geheimtext lässt sich mit diesem Schlüssel nicht entschlüsseln",
  "ciphertext too short": "Geheimtext zu kurz",
  "client not found": "Kunde nicht gefunden",
  "code does not match": "der Code stimmt nicht überein",
  "collection time must be 5–120 minutes": "die Abholzeit muss 5–120 Minuten betragen",
  "colour must look like #c8102e": "die Farbe muss wie #c8102e aussehen",
  "confirm with your authenticator code, a recovery code or a passkey":
    "bestätigen Sie mit Ihrem Authenticator-Code, einem Wiederherstellungscode oder einem Passkey",
  "could not make a unique code": "es konnte kein eindeutiger Code erstellt werden",
  "counter phone must be off, optional or required":
    "die Telefonnummer an der Theke muss off, optional oder required sein",
  "current password is wrong": "das aktuelle Passwort ist falsch",
  "customer data for {org} was sealed with another data master key ({master_id}); restore the right KORVU_DATA_MASTER_KEY / data-master-key.json":
    "die Kundendaten von {org} wurden mit einem anderen Datenhauptschlüssel verschlüsselt ({master_id}); stellen Sie den richtigen KORVU_DATA_MASTER_KEY / data-master-key.json wieder her",
  "customer details are already shown for your role": "Kundendaten werden für Ihre Rolle bereits angezeigt",
  "customer not found": "Kunde nicht gefunden",
  "database {id} ({x}) is closed": "die Datenbank {id} ({x}) ist geschlossen",
  "database {schema} was closed and is still being used":
    "die Datenbank {schema} wurde geschlossen und wird noch verwendet",
  "date and counts required": "date und counts erforderlich",
  "dates are YYYY-MM-DD": "Datumsangaben sind JJJJ-MM-TT",
  "dates are YYYY-MM-DD and times HH:MM": "Datumsangaben sind JJJJ-MM-TT und Zeiten HH:MM",
  "dates look like 2026-10-14": "Datumsangaben sehen so aus: 2026-10-14",
  'day "{day}": YYYY-MM-DD expected': "Tag „{day}“: JJJJ-MM-TT erwartet",
  "dayparts must be an object": "dayparts muss ein Objekt sein",
  "days: a list of day rows expected": "days: eine Liste von Tageszeilen erwartet",
  "days: each day once": "days: jeder Tag nur einmal",
  "deactivate or move its {x} store(s) first":
    "deaktivieren oder verschieben Sie zuerst die {x} zugehörige(n) Filiale(n)",
  "delivery needs customer address, lat and lng": "eine Lieferung braucht die Kundenadresse, lat und lng",
  "deltaSum: sales come from usage()": "deltaSum: die Verkäufe kommen aus usage()",
  "discount amount threshold must be R0–R10 000":
    "die Schwelle für den Rabattbetrag muss bei R0–R10 000 liegen",
  "discount is more than the order total": "der Rabatt ist höher als die Bestellsumme",
  "discount must be a whole number of cents": "discount muss ein ganzer Centbetrag sein",
  "discount threshold must be 0–100%": "die Rabattschwelle muss bei 0–100 % liegen",
  "discounts must be positive and at most the order total":
    "Rabatte müssen positiv sein und dürfen die Bestellsumme nicht übersteigen",
  "display_id must be text of up to 40 characters": "display_id muss ein Text mit bis zu 40 Zeichen sein",
  "document not found": "Dokument nicht gefunden",
  "document too large": "Dokument zu groß",
  "document too large (500 KB of text max)": "Dokument zu groß (max. 500 KB Text)",
  "draft is {status}": "der Entwurf hat den Status {status}",
  "draft not found": "Entwurf nicht gefunden",
  "driver_pin: 4 to 6 digits": "driver_pin: 4 bis 6 Ziffern",
  "email already in use": "E-Mail-Adresse wird bereits verwendet",
  "email is not configured on this server": "E-Mail ist auf diesem Server nicht konfiguriert",
  "email not configured": "E-Mail nicht konfiguriert",
  "embedder returned {x} vectors for {x2} passages":
    "das Einbettungsmodell hat {x} Vektoren für {x2} Textabschnitte geliefert",
  "enter at least 6 digits of the phone number": "geben Sie mindestens 6 Ziffern der Telefonnummer ein",
  "event must be view, cta_click or form_start": "event muss view, cta_click oder form_start sein",
  "expected offset {received}": "Offset {received} erwartet",
  "fields are short strings": "Felder sind kurze Zeichenfolgen",
  "file must name a .zip uploaded to /updates/files/":
    "file muss eine nach /updates/files/ hochgeladene .zip-Datei nennen",
  "file must name an .apk uploaded to /updates/files/":
    "file muss eine nach /updates/files/ hochgeladene .apk-Datei nennen",
  "floor plan must be an object": "der Tischplan muss ein Objekt sein",
  "franchisor admins only": "nur für Franchisegeber-Admins",
  "from must be on or before to": "von muss am oder vor bis liegen",
  "from/to must be YYYY-MM-DD": "von/bis muss JJJJ-MM-TT sein",
  "from/to must be YYYY-MM-DD, from first": "von/bis muss JJJJ-MM-TT sein, das frühere Datum zuerst",
  "give a reason — the store sees it on its tills":
    "geben Sie einen Grund an – die Filiale sieht ihn an ihren Kassen",
  "give a start date and time with the end": "geben Sie zum Ende auch Startdatum und Startzeit an",
  "give the campaign a name": "geben Sie der Kampagne einen Namen",
  'give the reason (e.g. "customer asked by email on 3 Oct")':
    "geben Sie den Grund an (z. B. „Kunde hat am 3. Okt. per E-Mail darum gebeten“)",
  'give the reason (e.g. "sale agreement signed 1 Oct")':
    "geben Sie den Grund an (z. B. „Kaufvertrag am 1. Okt. unterschrieben“)",
  "give the segment a name": "geben Sie dem Segment einen Namen",
  "graph 503": "graph 503",
  "graph {status}: {msg}": "graph {status}: {msg}",
  "halt or roll back a running release before closing it":
    "halten Sie ein laufendes Release an oder setzen Sie es zurück, bevor Sie es schließen",
  "holidays: a list": "holidays: eine Liste",
  "icon {size} must be a PNG image": "das Symbol {size} muss ein PNG-Bild sein",
  "id (your order id) is required: up to 64 letters, digits, dots, dashes, colons or underscores":
    "id (Ihre Bestell-ID) ist erforderlich: bis zu 64 Buchstaben, Ziffern, Punkte, Bindestriche, Doppelpunkte oder Unterstriche",
  "id is required": "id ist erforderlich",
  "identity does not belong to this store": "die Identität gehört nicht zu dieser Filiale",
  "image not found": "Bild nicht gefunden",
  "invalid API token": "ungültiges API-Token",
  "invalid JSON": "ungültiges JSON",
  "items: at least one item is required": "items: mindestens ein Artikel ist erforderlich",
  "items: at most 100 items": "items: höchstens 100 Artikel",
  "items[{i}] must be an object": "items[{i}] muss ein Objekt sein",
  "items[{i}].options must be a list": "items[{i}].options muss eine Liste sein",
  "items[{i}].options[{j}] needs a group, an id and a quantity from 1 to 20":
    "items[{i}].options[{j}] braucht group, id und quantity von 1 bis 20",
  "items[{i}].quantity must be a whole number from 1 to 99":
    "items[{i}].quantity muss eine ganze Zahl von 1 bis 99 sein",
  "items[{i}].unit_price must be a whole number of cents":
    "items[{i}].unit_price muss ein ganzer Centbetrag sein",
  'items[{i}]: {name} needs a size (group "size")': 'items[{i}]: {name} braucht eine Größe (Gruppe "size")',
  "items[{i}]: {x}": "items[{i}]: {x}",
  "items[{n}]: modifier {x} is not on this store's Mr D menu":
    "items[{n}]: die Option {x} steht nicht im Mr D-Menü dieser Filiale",
  "items[{n}]: no item code": "items[{n}]: kein Artikelcode",
  "items[{n}]: option {x} is not on this store's Uber Eats menu":
    "items[{n}]: die Option {x} steht nicht im Uber-Eats-Menü dieser Filiale",
  "keep between 0% and 50% back as the control group":
    "halten Sie zwischen 0 % und 50 % als Kontrollgruppe zurück",
  "keep notes under 1000 characters": "Notizen müssen kürzer als 1000 Zeichen sein",
  "key: the TheSportsDB key, or null to remove it":
    "key: der TheSportsDB-Schlüssel oder null, um ihn zu entfernen",
  "lat and lng required": "lat und lng erforderlich",
  "layout belongs to another brand": "das Layout gehört zu einer anderen Marke",
  "lines required": "Positionen erforderlich",
  "location out of range": "Standort außerhalb des gültigen Bereichs",
  "logo is too large (keep it under about 200 KB)": "das Logo ist zu groß (bleiben Sie unter etwa 200 KB)",
  "logo must be an https URL or an uploaded image":
    "das Logo muss eine https-URL oder ein hochgeladenes Bild sein",
  "malformed webhook": "fehlerhafter Webhook",
  "manifest is for {app}": "das Manifest ist für {app}",
  "measure results over 1 to 90 days": "messen Sie die Ergebnisse über 1 bis 90 Tage",
  "method not allowed": "Methode nicht erlaubt",
  "metric {id}: unsupported aggregate with a filter":
    "Kennzahl {id}: diese Aggregation wird mit einem Filter nicht unterstützt",
  "minimum order for {name} is {x}": "der Mindestbestellwert für {name} beträgt {x}",
  "minimum redemption must be 0–100 000 points": "die Mindesteinlösung muss 0–100 000 Punkte betragen",
  "missing or malformed API token": "API-Token fehlt oder ist fehlerhaft",
  "mock {s}": "mock {s}",
  "mode must be stop or lock": "mode muss stop oder lock sein",
  "month must be YYYY-MM": "der Monat muss JJJJ-MM sein",
  "more bytes than the size given at the start": "mehr Bytes als die zu Beginn angegebene Größe",
  "name required": "Name erforderlich",
  "native and v must be versions like 1.0.7 or 1.0.7.2":
    "native und v müssen Versionen wie 1.0.7 oder 1.0.7.2 sein",
  "never opened on this worker": "auf diesem Worker nie geöffnet",
  "new password must be at least 12 characters": "das neue Passwort muss mindestens 12 Zeichen haben",
  "no Anthropic API key is set (Platform → Settings)":
    "es ist kein Anthropic-API-Schlüssel festgelegt (Plattform → Einstellungen)",
  "no Google account is linked": "es ist kein Google-Konto verknüpft",
  "no Google account known for {name}": "kein Google-Konto für {name} bekannt",
  "no WhatsApp number for {brandId}": "keine WhatsApp-Nummer für {brandId}",
  "no WhatsApp settings for phone number ID {phoneNumberId}":
    "keine WhatsApp-Einstellungen für die Phone number ID {phoneNumberId}",
  "no brand on this account": "keine Marke in diesem Konto",
  "no data master key: set KORVU_DATA_MASTER_KEY or restore {file}":
    "kein Datenhauptschlüssel: setzen Sie KORVU_DATA_MASTER_KEY oder stellen Sie {file} wieder her",
  "no link for {ref}": "keine Verknüpfung für {ref}",
  "no menu published for this store": "keine Speisekarte für diese Filiale veröffentlicht",
  "no menu published yet": "noch keine Speisekarte veröffentlicht",
  "no one in this segment has said yes to {x} specials":
    "niemand in diesem Segment hat {x}-Angeboten zugestimmt",
  "no passkeys for {rpId} on this account: use your authenticator app or an emailed code":
    "keine Passkeys für {rpId} in diesem Konto: verwenden Sie Ihre Authenticator-App oder einen Code per E-Mail",
  "no passkeys for {rpId} on this account: use your authenticator code":
    "keine Passkeys für {rpId} in diesem Konto: verwenden Sie Ihren Authenticator-Code",
  "no passkeys on this account": "keine Passkeys in diesem Konto",
  "no release": "kein Release",
  "no release published for this app": "kein Release für diese App veröffentlicht",
  "no release {x}": "kein Release {x}",
  "no sms provider": "kein SMS-Anbieter",
  "no stores in that target": "keine Filialen in dieser Zielauswahl",
  "no stores match": "keine passenden Filialen",
  "no stores on this account": "keine Filialen in diesem Konto",
  "no stores to release to": "keine Filialen für dieses Release",
  "no such lead": "diesen Lead gibt es nicht",
  "no targets given": "keine Ziele angegeben",
  "no till web update {x} is published": "es ist kein Web-Update {x} für die Kasse veröffentlicht",
  "no user with email {email}": "kein Benutzer mit der E-Mail-Adresse {email}",
  "not JSON": "kein JSON",
  "not a PNG, JPEG or WebP file": "keine PNG-, JPEG- oder WebP-Datei",
  "not a Stripe event": "kein Stripe-Ereignis",
  "not a service account key": "kein Dienstkontoschlüssel",
  "not allowed": "nicht erlaubt",
  "not allowed to change this brand": "keine Berechtigung, diese Marke zu ändern",
  "not allowed to change this store": "keine Berechtigung, diese Filiale zu ändern",
  "not allowed to create a {role}": "keine Berechtigung, einen Benutzer mit der Rolle {role} anzulegen",
  "not allowed to decide this": "keine Berechtigung, darüber zu entscheiden",
  "not allowed to make this user a {role}": "keine Berechtigung, diesem Benutzer die Rolle {role} zu geben",
  "not allowed: releases": "nicht erlaubt: Releases",
  "not allowed: till app releases": "nicht erlaubt: Releases der Kassen-App",
  "not allowed: {action}": "nicht erlaubt: {action}",
  "not available in a support session": "in einer Supportsitzung nicht verfügbar",
  "not found": "nicht gefunden",
  "not from korvu.example": "nicht von korvu.example",
  "not live": "nicht aktiv",
  "not published yet": "noch nicht veröffentlicht",
  "not your access": "nicht Ihr Zugriff",
  "not your brand": "nicht Ihre Marke",
  "off-site backup is not available on this server":
    "die externe Sicherung ist auf diesem Server nicht verfügbar",
  "ollama embed {status}": "ollama embed {status}",
  "ollama {status}": "ollama {status}",
  "one Postgres URL per process": "eine Postgres-URL pro Prozess",
  "only a franchisor admin can change the organisation":
    "nur ein Franchisegeber-Admin kann die Organisation ändern",
  "only a franchisor admin or the store owner can connect tills":
    "nur ein Franchisegeber-Admin oder der Filialinhaber kann Kassen verbinden",
  "only franchisor admins can re-index a document":
    "nur Franchisegeber-Admins können ein Dokument neu indexieren",
  "only its owner changes this campaign": "nur der Eigentümer ändert diese Kampagne",
  "only its owner changes this segment": "nur der Eigentümer ändert dieses Segment",
  "only its owner deletes this segment": "nur der Eigentümer löscht dieses Segment",
  "only the brand changes its board schedules": "nur die Marke ändert ihre Board-Zeitpläne",
  "only the brand designs board templates": "nur die Marke gestaltet Board-Vorlagen",
  "only the brand designs its menu boards": "nur die Marke gestaltet ihre Menüboards",
  "only the brand manages its board media": "nur die Marke verwaltet ihre Board-Medien",
  "only the brand publishes its menu boards": "nur die Marke veröffentlicht ihre Menüboards",
  "only the brand runs staged rollouts": "nur die Marke führt gestaffelte Rollouts durch",
  "only the brand schedules promos": "nur die Marke plant Aktionen",
  "only the brand sets this for all its stores": "nur die Marke legt das für alle ihre Filialen fest",
  "only the brand uploads its board media": "nur die Marke lädt ihre Board-Medien hoch",
  "only the franchisor or the brand manager can change brand settings":
    "nur der Franchisegeber oder der Markenmanager kann die Markeneinstellungen ändern",
  "only the franchisor's admins delete a customer": "nur die Admins des Franchisegebers löschen einen Kunden",
  "only the franchisor's admins export a customer's data":
    "nur die Admins des Franchisegebers exportieren die Daten eines Kunden",
  "only the franchisor's admins set customer data retention":
    "nur die Admins des Franchisegebers legen die Aufbewahrung von Kundendaten fest",
  "only the franchisor's admins transfer stores": "nur die Admins des Franchisegebers übertragen Filialen",
  "only the organisation admin manages shared media":
    "nur der Organisations-Admin verwaltet gemeinsame Medien",
  "only the organisation admin uploads shared media":
    "nur der Organisations-Admin lädt gemeinsame Medien hoch",
  "only the owner level can delete this document": "nur die Eigentümerebene kann dieses Dokument löschen",
  "only your organisation's admins manage Korvu support access":
    "nur die Admins Ihrer Organisation verwalten den Korvu-Supportzugriff",
  "only your organisation's admins see this": "das sehen nur die Admins Ihrer Organisation",
  "order details missing (real adapter must fetch resource_href)":
    "Bestelldetails fehlen (der echte Adapter muss resource_href abrufen)",
  "order has no items": "die Bestellung hat keine Artikel",
  "order not found": "Bestellung nicht gefunden",
  "order submission is not available on this cloud":
    "das Übermitteln von Bestellungen ist in dieser Cloud nicht verfügbar",
  "org not found": "Organisation nicht gefunden",
  "org required": "Organisation erforderlich",
  "orgWhatsApp: no Graph port": "orgWhatsApp: kein Graph-Port",
  "otp_code: 6 digits": "otp_code: 6 Ziffern",
  "owner_password: at least 16 characters": "owner_password: mindestens 16 Zeichen",
  "part, parts and sha256 are required": "part, parts und sha256 sind erforderlich",
  "passkey belongs to another account": "der Passkey gehört zu einem anderen Konto",
  "passkey not accepted": "Passkey nicht akzeptiert",
  "passkey not accepted: {x}": "Passkey nicht akzeptiert: {x}",
  "password is wrong": "das Passwort ist falsch",
  "password must be at least 10 characters": "das Passwort muss mindestens 10 Zeichen haben",
  "paste reviews or choose a CSV file": "fügen Sie Bewertungen ein oder wählen Sie eine CSV-Datei",
  "pct must be between -90 and 500": "pct muss zwischen -90 und 500 liegen",
  "percent must be 1-100": "percent muss 1–100 sein",
  "pick a brand": "wählen Sie eine Marke",
  "pick a region": "wählen Sie eine Region",
  "pick at most 400 days": "wählen Sie höchstens 400 Tage",
  "pick at most {MAX_DAYS} days": "wählen Sie höchstens {MAX_DAYS} Tage",
  "pickup_at must be an ISO 8601 date and time, e.g. 2026-10-26T18:30:00+02:00":
    "pickup_at muss ein Datum mit Uhrzeit nach ISO 8601 sein, z. B. 2026-10-26T18:30:00+02:00",
  "platform must be ubereats or mrd": "platform muss ubereats oder mrd sein",
  "platforms must be ubereats and/or mrd": "platforms muss ubereats und/oder mrd sein",
  "points expiry must be 30–3650 days, or never": "Punkte müssen nach 30–3650 Tagen oder nie verfallen",
  "points per rand must be 0–10": "Punkte pro Rand müssen bei 0–10 liegen",
  "prepare() takes exactly one statement": "prepare() nimmt genau eine Anweisung an",
  "price override threshold must be 0–100%":
    "die Schwelle für manuelle Preisänderungen muss bei 0–100 % liegen",
  "privacy policy": "Datenschutzerklärung",
  "products must be an object": "products muss ein Objekt sein",
  "project_id, client_email or private_key missing": "project_id, client_email oder private_key fehlt",
  "promo must end after it starts": "das Ende der Aktion muss nach ihrem Beginn liegen",
  "pub must be an Ed25519 public key (base64url)":
    "pub muss ein öffentlicher Ed25519-Schlüssel sein (base64url)",
  "publish board releases from Menu boards (staged)":
    "veröffentlichen Sie Board-Releases unter Menüboards (gestaffelt)",
  "publish your own store's scenes one store at a time":
    "veröffentlichen Sie die Szenen Ihrer eigenen Filialen für jede Filiale einzeln",
  "publish_menu is true or false.": "publish_menu ist true oder false.",
  "q required": "q erforderlich",
  "rate limit exceeded": "Aufruflimit überschritten",
  "rate_per_min must be a whole number from 1 to {MAX_RATE_PER_MIN}":
    "rate_per_min muss eine ganze Zahl von 1 bis {MAX_RATE_PER_MIN} sein",
  "redemption_id required": "redemption_id erforderlich",
  "ref: 1 to 80 letters, digits or . _ : -": "ref: 1 bis 80 Buchstaben, Ziffern oder . _ : -",
  "refusing to write outside {dir}: {rel}": "außerhalb von {dir} wird nicht geschrieben: {rel}",
  "region name required": "Name der Region erforderlich",
  "region {id} is locked by the brand": "die Region {id} ist von der Marke gesperrt",
  "release is {state}": "das Release hat den Status {state}",
  "release not found": "Release nicht gefunden",
  "release the Android and iPhone web update on its own, not with desktop builds":
    "veröffentlichen Sie das Web-Update für Android und iPhone einzeln, nicht zusammen mit Desktop-Builds",
  "release {name} is still running": "das Release {name} läuft noch",
  "replayed request": "wiederholte Anfrage",
  "review_phone: not a phone number": "review_phone: keine Telefonnummer",
  "reward SMS is off, no_app or always": "die Prämien-SMS ist off, no_app oder always",
  "rollout_pct must be 0 to 100": "rollout_pct muss 0 bis 100 sein",
  "s are": "sind",
  "scope {scope} required": "Berechtigung {scope} erforderlich",
  "scopes required": "Berechtigungen erforderlich",
  "search by meaning is not set up on this server":
    "die Suche nach Bedeutung ist auf diesem Server nicht eingerichtet",
  "segment not found": "Segment nicht gefunden",
  "service must be delivery or collection": "service muss delivery oder collection sein",
  "services must be an object": "services muss ein Objekt sein",
  "session required": "Sitzung erforderlich",
  "set between 6 and 120 months after the last visit, or keep customer details":
    "legen Sie zwischen 6 und 120 Monate nach dem letzten Besuch fest oder behalten Sie die Kundendaten",
  "set the points per R1 paid before switching rewards on at the tills":
    "legen Sie die Punkte pro bezahltem R1 fest, bevor Sie Prämien an den Kassen einschalten",
  "sha256 does not match the uploaded file": "sha256 passt nicht zur hochgeladenen Datei",
  "sha256 mismatch; upload again": "sha256 stimmt nicht überein; laden Sie erneut hoch",
  "sha256 must be 64 hex characters": "sha256 muss aus 64 Hexadezimalzeichen bestehen",
  "sha256 or size does not match the uploaded file": "sha256 oder size passt nicht zur hochgeladenen Datei",
  "sign in required": "Anmeldung erforderlich",
  "sign-in expired, enter your password again": "Anmeldung abgelaufen, geben Sie Ihr Passwort erneut ein",
  "signature does not match a key in this build": "die Signatur passt zu keinem Schlüssel in diesem Build",
  "size required": "size erforderlich",
  "sms {status}": "SMS {status}",
  "snapshot of {x} failed (exit {c})": "Snapshot von {x} fehlgeschlagen (Exit-Code {c})",
  "someone else must approve your own request": "Ihre eigene Anfrage muss jemand anderes genehmigen",
  "source: lower-case letters, digits and dashes": "source: Kleinbuchstaben, Ziffern und Bindestriche",
  "staff_pin: 4 or 6 digits": "staff_pin: 4 oder 6 Ziffern",
  "staged rollouts are not available on this server":
    "gestaffelte Rollouts sind auf diesem Server nicht verfügbar",
  "standards: a list of roles": "standards: eine Liste von Rollen",
  "stations must be an object": "stations muss ein Objekt sein",
  "stock usage: period too long": "Lagerverbrauch: Zeitraum zu lang",
  "store belongs to another brand": "die Filiale gehört zu einer anderen Marke",
  "store code {code} is already used": "der Filialcode {code} ist bereits vergeben",
  "store id {sid} already belongs to another organisation":
    "die Filial-ID {sid} gehört bereits zu einer anderen Organisation",
  "store id {store} belongs to another organisation":
    "die Filial-ID {store} gehört zu einer anderen Organisation",
  "store is closed": "die Filiale ist geschlossen",
  "store managers can set open, busy or paused":
    "Filialmanager können geöffnet, ausgelastet oder pausiert festlegen",
  "store name required": "Filialname erforderlich",
  "store not found": "Filiale nicht gefunden",
  "store, from and to (ms, at most 92 days)": "Filiale, von und bis (ms, höchstens 92 Tage)",
  "support email is not valid": "die Support-E-Mail-Adresse ist ungültig",
  "support sessions cannot change this user's settings":
    "in Supportsitzungen lassen sich die Einstellungen dieses Benutzers nicht ändern",
  "switch_over: YYYY-MM-DD or null": "switch_over: JJJJ-MM-TT oder null",
  "that email address does not look right": "diese E-Mail-Adresse scheint nicht zu stimmen",
  "that email already has an HQ sign-in: choose the existing franchisee instead":
    "für diese E-Mail-Adresse gibt es bereits eine HQ-Anmeldung: wählen Sie stattdessen den bestehenden Franchisenehmer",
  "that franchisee already owns this store": "diesem Franchisenehmer gehört diese Filiale bereits",
  "that window is already over": "dieses Zeitfenster ist bereits vorbei",
  "the brand does not let stores make their own wall scenes":
    "die Marke erlaubt den Filialen keine eigenen Wandszenen",
  "the end must be after the start": "das Ende muss nach dem Beginn liegen",
  "the hand-over time cannot be in the past": "der Übergabezeitpunkt darf nicht in der Vergangenheit liegen",
  "the new owner's email address is needed": "die E-Mail-Adresse des neuen Inhabers wird benötigt",
  "the platform console is for Korvu staff": "die Plattformkonsole ist Korvu-Mitarbeitern vorbehalten",
  "the reward voucher must be valid for 7 to 1095 days":
    "der Prämiengutschein muss 7 bis 1095 Tage gültig sein",
  "the reward voucher must be worth R1 to R10 000": "der Prämiengutschein muss R1 bis R10 000 wert sein",
  "the reward voucher needs a number of points from 1 to 1 000 000":
    "der Prämiengutschein braucht eine Punktzahl von 1 bis 1 000 000",
  "the start date is after the end date": "das Startdatum liegt nach dem Enddatum",
  "the till said no": "die Kasse hat abgelehnt",
  "the till was offline": "die Kasse war offline",
  "these {x}": "diese {x}",
  "this brand has no store to preview with": "diese Marke hat keine Filiale für die Vorschau",
  "this build has no OTA public key — run tools/publish-ota keygen, then make a store release":
    "dieser Build hat keinen öffentlichen OTA-Schlüssel – führen Sie tools/publish-ota keygen aus und erstellen Sie dann ein Store-Release",
  "this cloud database cannot delete stores": "diese Cloud-Datenbank kann keine Filialen löschen",
  "this code is wrong or has expired: create a new one in HQ":
    "dieser Code ist falsch oder abgelaufen: erstellen Sie in HQ einen neuen",
  "this code is wrong or has expired: on the store's till, choose Link this store to head office again":
    "dieser Code ist falsch oder abgelaufen: wählen Sie an der Kasse der Filiale erneut „Diese Filiale mit der Zentrale verbinden“",
  "this passkey is already registered": "dieser Passkey ist bereits registriert",
  "this passkey was made for {x}: sign in with your password here, then add a passkey for this address in My account":
    "dieser Passkey wurde für {x} erstellt: melden Sie sich hier mit Ihrem Passwort an und fügen Sie dann unter Mein Konto einen Passkey für diese Adresse hinzu",
  "this request was not signed by the store": "diese Anfrage wurde nicht von der Filiale signiert",
  "this schedule is {state}": "dieser Zeitplan hat den Status {state}",
  "this store already has a transfer waiting": "für diese Filiale steht bereits eine Übertragung an",
  "this store is already linked to head office": "diese Filiale ist bereits mit der Zentrale verbunden",
  "this till's date and time are wrong: correct them and try again":
    "Datum und Uhrzeit dieser Kasse sind falsch: korrigieren Sie beides und versuchen Sie es erneut",
  "till_code: 8 letters or digits": "till_code: 8 Buchstaben oder Ziffern",
  "title and body required": "Titel und Text erforderlich",
  "title and data (base64 PDF) required": "title und data (PDF in base64) erforderlich",
  "too large": "zu groß",
  "too many": "zu viele",
  "too many attempts from this network, try again later":
    "zu viele Versuche aus diesem Netzwerk, versuchen Sie es später erneut",
  "too many attempts, try again in 15 minutes": "zu viele Versuche, versuchen Sie es in 15 Minuten erneut",
  "too many attempts: wait 15 minutes": "zu viele Versuche: warten Sie 15 Minuten",
  "too many discounts": "zu viele Rabatte",
  "too many lines": "zu viele Positionen",
  "too many vouchers": "zu viele Gutscheine",
  "too many wrong codes: wait 15 minutes": "zu viele falsche Codes: warten Sie 15 Minuten",
  "transfer not found": "Übertragung nicht gefunden",
  "turn on two-factor first": "schalten Sie zuerst die Zwei-Faktor-Anmeldung ein",
  "two screens are in the same place": "zwei Bildschirme sind an derselben Stelle",
  "two-factor is already on": "die Zwei-Faktor-Anmeldung ist bereits eingeschaltet",
  "two-factor is not on": "die Zwei-Faktor-Anmeldung ist nicht eingeschaltet",
  "unexpected icon size {size}": "unerwartete Symbolgröße {size}",
  "unknown address {host}": "unbekannte Adresse {host}",
  "unknown approval": "unbekannte Genehmigung",
  "unknown brand": "unbekannte Marke",
  "unknown brand {brand}": "unbekannte Marke {brand}",
  "unknown channel {channel}": "unbekannter Kanal {channel}",
  "unknown channel {x}": "unbekannter Kanal {x}",
  "unknown checkout": "unbekannter Bezahlvorgang",
  "unknown ciphertext version": "unbekannte Geheimtextversion",
  "unknown client": "unbekannter Kunde",
  "unknown consent wording {version}": "unbekannter Einwilligungstext {version}",
  "unknown customer": "unbekannter Kunde",
  "unknown design": "unbekanntes Design",
  "unknown download": "unbekannter Download",
  "unknown download {k}": "unbekannter Download {k}",
  "unknown driver": "unbekannter Fahrer",
  "unknown error": "unbekannter Fehler",
  "unknown field: {x}": "unbekanntes Feld: {x}",
  "unknown instance": "unbekannte Instanz",
  "unknown organisation": "unbekannte Organisation",
  "unknown organisation {orgId}": "unbekannte Organisation {orgId}",
  "unknown passkey": "unbekannter Passkey",
  "unknown payment": "unbekannte Zahlung",
  "unknown region": "unbekannte Region",
  "unknown region {id}": "unbekannte Region {id}",
  "unknown release {id}": "unbekanntes Release {id}",
  "unknown request": "unbekannte Anfrage",
  "unknown reseller": "unbekannter Wiederverkäufer",
  "unknown run": "unbekannter Durchlauf",
  "unknown schedule": "unbekannter Zeitplan",
  "unknown scope {s}": "unbekannte Berechtigung {s}",
  "unknown screen": "unbekannter Bildschirm",
  "unknown section {section}": "unbekanntes Revier {section}",
  "unknown session": "unbekannte Sitzung",
  "unknown shift": "unbekannte Schicht",
  "unknown store": "unbekannte Filiale",
  "unknown store design": "unbekanntes Filialdesign",
  "unknown store {id}": "unbekannte Filiale {id}",
  "unknown store {store}": "unbekannte Filiale {store}",
  "unknown store {x}": "unbekannte Filiale {x}",
  "unknown support request": "unbekannte Supportanfrage",
  "unknown template": "unbekannte Vorlage",
  "unknown time zone {tz}": "unbekannte Zeitzone {tz}",
  "unknown user": "unbekannter Benutzer",
  "unknown wall": "unbekannte Wand",
  "unknown {kind} {id}": "unbekannt: {kind} {id}",
  "unknown {source} store {storeExt}": "unbekannter {source}-Store {storeExt}",
  "up to 5 ordering domains": "bis zu 5 Bestelldomains",
  "upload incomplete: {received} of {size} bytes": "Upload unvollständig: {received} von {size} Bytes",
  "upload {file} to /updates/files/ first": "laden Sie zuerst {file} nach /updates/files/ hoch",
  "use My account to change your own sign-in methods":
    "ändern Sie Ihre eigenen Anmeldemethoden unter Mein Konto",
  "use your authenticator app or passkey": "verwenden Sie Ihre Authenticator-App oder Ihren Passkey",
  "valid email required": "gültige E-Mail-Adresse erforderlich",
  "verify token mismatch": "das Verifizierungstoken stimmt nicht überein",
  "version and items are required": "version und items sind erforderlich",
  "version must look like 1.2.3": "die Version muss wie 1.2.3 aussehen",
  "version {version} is not newer than the published {top}":
    "die Version {version} ist nicht neuer als die veröffentlichte {top}",
  "versionCode must be a positive integer": "versionCode muss eine positive ganze Zahl sein",
  "versionCode {versionCode} is older than the published {versionCode2}":
    "versionCode {versionCode} ist älter als der veröffentlichte {versionCode2}",
  "versionName is required": "versionName ist erforderlich",
  "voucher not found": "Gutschein nicht gefunden",
  "vouchers and discounts are more than the order total":
    "Gutscheine und Rabatte übersteigen die Bestellsumme",
  "vouchers need online ordering": "Gutscheine setzen die Online-Bestellung voraus",
  "week: the Monday (YYYY-MM-DD)": "week: der Montag (JJJJ-MM-TT)",
  "worker stopped": "Worker angehalten",
  "write a note first": "schreiben Sie zuerst eine Notiz",
  "write the offer (what the message says)": "formulieren Sie das Angebot (den Text der Nachricht)",
  "wrong authenticator or recovery code": "falscher Authenticator- oder Wiederherstellungscode",
  "wrong code: use the one in the newest email": "falscher Code: verwenden Sie den aus der neuesten E-Mail",
  "wrong email or password": "E-Mail-Adresse oder Passwort falsch",
  "year 2000 to 2100": "Jahr 2000 bis 2100",
  "you can't change this store's boards": "Sie können die Boards dieser Filiale nicht ändern",
  "you can't change {name}'s boards": "Sie können die Boards von {name} nicht ändern",
  "you cannot change your own role or scope":
    "Sie können Ihre eigene Rolle und Ihren Zuständigkeitsbereich nicht ändern",
  "your access does not include customer details": "Ihr Zugriff umfasst keine Kundendaten",
  "your access does not include customer marketing": "Ihr Zugriff umfasst kein Kundenmarketing",
  "your access does not include importing reviews": "Ihr Zugriff umfasst nicht den Import von Bewertungen",
  "your role can read the SOP library but not add to it":
    "mit Ihrer Rolle können Sie die SOP-Bibliothek lesen, aber nichts hinzufügen",
  "your role cannot search by customer phone":
    "mit Ihrer Rolle können Sie nicht nach der Telefonnummer von Kunden suchen",
  "zone {name}: a peak zone needs a window": "Zone {name}: eine Stoßzeitzone braucht ein Zeitfenster",
  "zone {name}: fee and minimum order are whole cents":
    "Zone {name}: Gebühr und Mindestbestellwert sind ganze Centbeträge",
  "zone {x}: polygon needs 3+ [lng, lat] points": "Zone {x}: das Polygon braucht 3+ [lng, lat]-Punkte",
  "{badMail} is not an email address": "{badMail} ist keine E-Mail-Adresse",
  "{bad} is not an email address": "{bad} ist keine E-Mail-Adresse",
  "{bm} is not over yet": "{bm} ist noch nicht vorbei",
  "{b} is not a brand of this organisation.": "{b} ist keine Marke dieser Organisation.",
  "{clash} is already used by another brand": "{clash} wird bereits von einer anderen Marke verwendet",
  "{code}: give daypart times": "{code}: geben Sie Tageszeiten an",
  "{code}: up to 40 characters, no commas or quotes":
    "{code}: bis zu 40 Zeichen, keine Kommas oder Anführungszeichen",
  "{c} is charged in whole units: {x} has cents": "{c} wird in ganzen Einheiten berechnet: {x} enthält Cent",
  "{device} has no device key yet: it gets one the next time it connects to head office with an up-to-date Korvu Till app. Until then its device menu opens with a manager's PIN.":
    "{device} hat noch keinen Geräteschlüssel: Das Gerät erhält ihn bei der nächsten Verbindung zur Zentrale, wenn die App Korvu Till aktuell ist. Bis dahin öffnet sich sein Gerätemenü mit der PIN eines Managers.",
  "{device} is blocked. Unblock it first.": "{device} ist blockiert. Heben Sie zuerst die Blockierung auf.",
  "{d} is not a valid domain": "{d} ist keine gültige Domain",
  "{email} is linked to a different Google account. Sign in with your email and password, or with that Google account.":
    "{email} ist mit einem anderen Google-Konto verknüpft. Melden Sie sich mit Ihrer E-Mail-Adresse und Ihrem Passwort oder mit jenem Google-Konto an.",
  "{file} shrank while uploading": "{file} ist während des Uploads kleiner geworden",
  "{host} is waiting for DNS: check it first": "{host} wartet auf DNS: Prüfen Sie das zuerst",
  "{host} points somewhere else ({found}). Point it at {target} with a CNAME record.":
    "{host} verweist auf ein anderes Ziel ({found}). Lassen Sie die Adresse mit einem CNAME-Eintrag auf {target} verweisen.",
  "{id}: seats must be 1 to 30": "{id}: Die Zahl der Plätze muss 1 bis 30 sein",
  "{id}: unknown shape": "{id}: unbekannte Form",
  "{keyEnv} is not set": "{keyEnv} ist nicht gesetzt",
  "{k} colour must look like #c8102e": "Farbe {k} muss wie #c8102e aussehen",
  "{k} must be a PNG image": "{k} muss ein PNG-Bild sein",
  "{k} must be between {x} and 3650 days{x2}": "{k} muss zwischen {x} und 3650 Tagen liegen{x2}",
  "{k} must be on or off": "{k} muss ein oder aus sein",
  "{k}: an account code is up to 30 characters, no commas or quotes":
    "{k}: Eine Kontonummer hat bis zu 30 Zeichen, ohne Kommas oder Anführungszeichen",
  "{k}: file must name a file in /updates/files/": "{k}: file muss eine Datei in /updates/files/ nennen",
  "{k}: up to 30 characters, no commas or quotes":
    "{k}: bis zu 30 Zeichen, keine Kommas oder Anführungszeichen",
  "{k}: upload {file} to /updates/files/ first": "{k}: laden Sie zuerst {file} nach /updates/files/ hoch",
  "{label} is switched off for {name}.": "{label} ist für {name} ausgeschaltet.",
  "{label} is switched off. A franchisor admin switches it on in Organisation → Loss and margin tools.":
    "{label} ist ausgeschaltet. Ein Franchisegeber-Admin schaltet es unter Organisation → Verlust- und Margenwerkzeuge ein.",
  "{label} target must be between R1 and R10 000 000":
    "Das Ziel {label} muss zwischen R1 und R10 000 000 liegen",
  '{label}: "{label2}" must be from {min} to {max}':
    "{label}: „{label2}“ muss zwischen {min} und {max} liegen",
  "{label}: an amount from R0 to R1 000 000": "{label}: ein Betrag von R0 bis R1 000 000",
  "{label}: on or off": "{label}: ein oder aus",
  "{label}: pick a province": "{label}: Wählen Sie eine Provinz",
  "{label}: red must be {x} amber": "{label}: Rot muss {x} Gelb sein",
  "{l}: an hour 0-23 expected": "{l}: eine Stunde 0–23 erwartet",
  "{name} and {name2} have the same PIN": "{name} und {name2} haben dieselbe PIN",
  "{name} belongs to another brand": "{name} gehört zu einer anderen Marke",
  "{name} can't be ordered here": "{name} kann hier nicht bestellt werden",
  "{name} has no batch recipe": "{name} hat kein Chargenrezept",
  "{name} has no earlier board release": "{name} hat kein früheres Board-Release",
  "{name} is a {kind}, not a {kind2}": "{name} ist {kind}, nicht {kind2}",
  "{name} is already viewing this {x}": "{name} sieht sich das bereits an ({x})",
  "{name} is not a store of the brands this key may use.":
    "{name} ist keine Filiale der Marken, die dieser Schlüssel nutzen darf.",
  "{name} is not a {x} store": "{name} ist keine {x}-Filiale",
  "{name} is not archived.": "{name} ist nicht archiviert.",
  "{name} is on a trip. Switch them off when they are back":
    "{name} ist auf Tour. Deaktivieren Sie den Fahrer nach der Rückkehr",
  "{name} is ordered at the counter": "{name} wird an der Theke bestellt",
  "{name} is sold out": "{name} ist ausverkauft",
  "{name} must be a date (YYYY-MM-DD)": "{name} muss ein Datum sein (YYYY-MM-DD)",
  "{name} needs a PIN": "{name} braucht eine PIN",
  "{name} not found": "{name} nicht gefunden",
  "{name} requires their approval before Korvu opens their settings. Request support access on the client page.":
    "{name} muss erst zustimmen, bevor Korvu die Einstellungen öffnet. Fordern Sie auf der Kundenseite Supportzugriff an.",
  "{name} requires their approval before {by} opens their HQ. Request support access on the client page.":
    "{name} muss erst zustimmen, bevor {by} das HQ des Kunden öffnet. Fordern Sie auf der Kundenseite Supportzugriff an.",
  "{name}: VAT is standard, zero or exempt": "{name}: MwSt. ist standard, zero oder exempt",
  "{name}: choose email, the Owner app or both": "{name}: Wählen Sie E-Mail, die Inhaber-App oder beides",
  "{name}: choose who gets it": "{name}: Wählen Sie die Empfänger",
  "{name}: give a GL account code (up to 30 characters, no commas or quotes)":
    "{name}: Geben Sie eine Sachkontonummer an (bis zu 30 Zeichen, keine Kommas oder Anführungszeichen)",
  "{name}: the email address is not valid": "{name}: Die E-Mail-Adresse ist ungültig",
  "{name}: the phone number is not valid (e.g. 082 123 4567)":
    "{name}: Die Telefonnummer ist ungültig (z. B. 082 123 4567)",
  "{nm} is already a driver at this store": "{nm} ist bereits Fahrer in dieser Filiale",
  "{ownerEmail} is already a login in another organisation":
    "{ownerEmail} ist bereits ein Login in einer anderen Organisation",
  "{role}: minimum people 0 to 20": "{role}: Mindestbesetzung 0 bis 20",
  "{role}: most people from the minimum to 50": "{role}: Höchstbesetzung von der Mindestbesetzung bis 50",
  "{role}: per hour must be 0 or more": "{role}: Der Wert pro Stunde muss 0 oder größer sein",
  "{secs} seconds": "{secs} Sekunden",
  "{service} is not offered on {channel} at this store":
    "{service} wird in dieser Filiale nicht über {channel} angeboten",
  "{sku} is not on this store's {platform} menu": "{sku} steht nicht im {platform}-Menü dieser Filiale",
  "{sku}: give station times": "{sku}: Geben Sie Stationszeiten an",
  "{source} hqToken is still the example placeholder; set a long random string":
    "{source}: hqToken ist noch der Beispielplatzhalter; legen Sie eine lange zufällige Zeichenfolge fest",
  "{source} must set hqToken (a long random string); the server will not start without one":
    "{source} muss hqToken festlegen (eine lange zufällige Zeichenfolge); sonst startet der Server nicht",
  "{source} not configured for {store}": "{source} ist für {store} nicht konfiguriert",
  "{store} is listed twice": "{store} ist doppelt aufgeführt",
  "{s} is not a store of this organisation.": "{s} ist keine Filiale dieser Organisation.",
  "{to} is not empty: restore into an empty folder, or pass --force to write over it.":
    "{to} ist nicht leer: Stellen Sie in einen leeren Ordner wieder her oder geben Sie zum Überschreiben --force an.",
  "{what} is not what the backup wrote (it was changed in the bucket by someone without the backup passphrase?): restore stopped.":
    "{what} ist nicht das, was das Backup geschrieben hat (wurde es im Bucket von jemandem ohne die Backup-Passphrase geändert?): Wiederherstellung abgebrochen.",
  "{what} is too long (max {max})": "{what} ist zu lang (max. {max})",
  "{what} must be a whole number": "{what} muss eine ganze Zahl sein",
  "{what} must be a whole number from 0 to {max}": "{what} muss eine ganze Zahl von 0 bis {max} sein",
  "{what} needs a name (up to {max} characters)": "{what} braucht einen Namen (bis zu {max} Zeichen)",
  "{what}: a count of 0 or more expected": "{what}: eine Anzahl von 0 oder mehr erwartet",
  "{what}: an object expected": "{what}: ein Objekt erwartet",
  "{what}: give a time between {MIN_S} seconds and 2 hours":
    "{what}: Geben Sie eine Zeit zwischen {MIN_S} Sekunden und 2 Stunden an",
  "{what}: whole cents expected": "{what}: ganze Cent erwartet",
  "{where}: the data master key must be 32 bytes, base64-encoded":
    "{where}: der Datenhauptschlüssel muss 32 Bytes lang und base64-kodiert sein",
  "{x} KB is over the 700 KB limit (install ImageMagick, or resize the picture first)":
    "{x} KB überschreitet das Limit von 700 KB (installieren Sie ImageMagick oder verkleinern Sie das Bild zuerst)",
  "{x} can be up to {x2} (this one is {x3}).": "{x} dürfen bis zu {x2} groß sein (diese Datei hat {x3}).",
  "{x} can be up to {x2}.": "{x} dürfen bis zu {x2} groß sein.",
  "{x} minutes": "{x} Minuten",
  "{x} must be a colour like #1e7a3c": "{x} muss eine Farbe wie #1e7a3c sein",
  "{x} must be an https link": "{x} muss ein https-Link sein",
  "{x} must be from {min} to {max}": "{x} muss zwischen {min} und {max} liegen",
  "{x} off for this store (HQ → Planning → Settings)":
    "{x} für diese Filiale ausgeschaltet (HQ → Planung → Einstellungen)",
  "{x} store{x2} still on {name}. Move {x3} to another menu first.":
    "{x} Filiale{x2} noch auf {name}. Verschieben Sie {x3} zuerst auf eine andere Speisekarte.",
};

export default texts;
