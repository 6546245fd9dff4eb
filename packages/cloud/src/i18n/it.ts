// What head office answers, in Italian.
import type { TextCatalogue } from "#core";

const texts: TextCatalogue = {
  " and {x} more": " e altri {x}",
  '"Ask a question" is switched off for your organisation. A franchisor admin can turn it on in Organisation → AI.':
    '"Fai una domanda" è disattivato per la tua organizzazione. Un amministratore del franchisor può attivarlo in Organizzazione → IA.',
  '"Ask a question" isn\'t set up on this server.': '"Fai una domanda" non è configurato su questo server.',
  '"Ask" is switched off for your organisation. A franchisor admin can turn it on in Organisation → AI.':
    '"Chiedi" è disattivato per la tua organizzazione. Un amministratore del franchisor può attivarlo in Organizzazione → IA.',
  '"Ask" isn\'t set up on this server.': '"Chiedi" non è configurato su questo server.',
  '"{display}" is not a phone number.': '"{display}" non è un numero di telefono.',
  '"{id}" is not a phone number ID: copy the Phone number ID from the API Setup page in Meta (not the phone number itself).':
    '"{id}" non è un ID di numero di telefono: copia il Phone number ID dalla pagina API Setup di Meta (non il numero di telefono stesso).',
  '"{label}" can\'t be combined with {x}.': '"{label}" non si può combinare con {x}.',
  '"{label}" filter can\'t be combined with these measures.':
    'Il filtro "{label}" non si può combinare con queste misure.',
  "\"{name}\" is one of head office's locations. Give the store's own location another code.":
    '"{name}" è una delle ubicazioni della sede. Assegna un altro codice all\'ubicazione del negozio.',
  '"{t}" is not a template name: Meta template names are lowercase letters, numbers and underscores.':
    '"{t}" non è un nome di modello: i nomi dei modelli Meta sono composti da lettere minuscole, numeri e trattini bassi.',
  "(no id)": "(nessun id)",
  "(no sku)": "(nessuno sku)",
  ", or 0 to keep": ", o 0 per mantenere",
  "A Google account is named accounts/<number>.":
    "Il nome di un account Google ha il formato accounts/<number>.",
  "A Google location is named locations/<number>.":
    "Il nome di una sede Google ha il formato locations/<number>.",
  "A Mr D group id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "Un ID gruppo Mr D ha fino a 64 lettere, cifre, punti, trattini, due punti o trattini bassi.",
  "A bucket name is 3 to 63 lowercase letters, digits, dots and hyphens.":
    "Il nome di un bucket ha da 3 a 63 lettere minuscole, cifre, punti e trattini.",
  "A charge to a customer account cannot be changed here. Refund it to the account on the till, or credit the account in HQ → Customers → Accounts.":
    "Un addebito su un conto cliente non si può modificare qui. Rimborsalo sul conto dalla cassa, oppure accredita il conto in HQ → Clienti → Conti.",
  "A code was just sent: wait half a minute before asking for another.":
    "È appena stato inviato un codice: attendi mezzo minuto prima di chiederne un altro.",
  "A custom period needs a start and end date.":
    "Un periodo personalizzato richiede una data di inizio e una di fine.",
  "A deposit of {x} was already recorded on {x2}": "Un acconto di {x} è già stato registrato il {x2}",
  "A different Korvu operator must confirm break-glass access.":
    "L'accesso di emergenza deve essere confermato da un altro operatore Korvu.",
  "A fixed uplift is 0 to R1 000 per item, in cents.":
    "Un ricarico fisso va da 0 a R1 000 per articolo, in centesimi.",
  "A header row and at least one balance: staff,kind,days,as_of":
    "Una riga di intestazione e almeno un saldo: staff,kind,days,as_of",
  "A mandatory course cannot be switched off": "Un corso obbligatorio non si può disattivare",
  "A pack needs a name and how many units are in it":
    "Una confezione richiede un nome e il numero di unità che contiene",
  "A percentage from 1 to 100": "Una percentuale da 1 a 100",
  "A percentage uplift is 0 to 100, with at most one decimal.":
    "Un ricarico percentuale va da 0 a 100, con al massimo un decimale.",
  "A photo is a JPEG, PNG or WebP data URL": "Una foto è un URL di dati JPEG, PNG o WebP",
  "A pivot needs exactly two breakdowns (rows and columns).":
    "Una tabella pivot richiede esattamente due suddivisioni (righe e colonne).",
  "A published course does not change: make a new version":
    "Un corso pubblicato non si modifica: crea una nuova versione",
  "A published template does not change: make a new version":
    "Un modello pubblicato non si modifica: crea una nuova versione",
  "A reseller's own organisation cannot move.":
    "L'organizzazione del rivenditore stesso non si può spostare.",
  "A standing code is 8 letters or digits": "Un codice permanente è di 8 lettere o cifre",
  "A store needs --lat and --lng": "Un negozio richiede --lat e --lng",
  "A store needs a region (--region-id / --region-name)":
    "Un negozio richiede una regione (--region-id / --region-name)",
  "A swap for this shift is already waiting for a manager":
    "Uno scambio per questo turno è già in attesa di un responsabile",
  "A {status} quote can't be marked {status2}":
    "Un preventivo {status} non può essere contrassegnato come {status2}",
  "A {status} quote can't become an order": "Un preventivo {status} non può diventare un ordine",
  "AI is not set up on this server": "L'IA non è configurata su questo server",
  "AI is not set up on this server.": "L'IA non è configurata su questo server.",
  "AI is off for this organisation": "L'IA è disattivata per questa organizzazione",
  "AI is set in the server environment (ANTHROPIC_API_KEY). Change it there, or remove it to manage AI here.":
    "L'IA è impostata nell'ambiente del server (ANTHROPIC_API_KEY). Modificala lì, oppure rimuovila per gestire l'IA qui.",
  "AI isn't set up on this server yet, so menus can't be read from a file. Use a spreadsheet import instead.":
    "L'IA non è ancora configurata su questo server, quindi non si possono leggere i menu da un file. Usa l'importazione da foglio di calcolo.",
  "API key not found": "Chiave API non trovata",
  "Accept the terms and privacy notice to create your account":
    "Accetta i termini e l'informativa sulla privacy per creare il tuo account",
  "Access lasts between 15 minutes and {MAX_SUPPORT_HOURS} hours.":
    "L'accesso dura tra 15 minuti e {MAX_SUPPORT_HOURS} ore.",
  "Account not found": "Account non trovato",
  "Action not found": "Azione non trovata",
  "Add a delivery address": "Aggiungi un indirizzo di consegna",
  "Add a store first.": "Aggiungi prima un negozio.",
  "Add at least one email address": "Aggiungi almeno un indirizzo email",
  "Add at least one email address.": "Aggiungi almeno un indirizzo email.",
  "Add at least one item": "Aggiungi almeno un articolo",
  "Add at least one item to move": "Aggiungi almeno un articolo da spostare",
  "Add something to the order": "Aggiungi qualcosa all'ordine",
  "Add the customer's email address first": "Aggiungi prima l'indirizzo email del cliente",
  "Add the invoice: a PDF or photos of its pages": "Aggiungi la fattura: un PDF o le foto delle sue pagine",
  "Add the photos asked for ({x} question{x2})": "Aggiungi le foto richieste ({x} domanda/e{x2})",
  "Add the supplier's email address": "Aggiungi l'indirizzo email del fornitore",
  "Add, move or remove a punch": "Aggiungi, sposta o rimuovi una timbratura",
  "Address search failed": "Ricerca dell'indirizzo non riuscita",
  "Address search is not set up": "La ricerca degli indirizzi non è configurata",
  "Alert not found": "Avviso non trovato",
  "Already cancelled": "Già annullato",
  "Already marked fixed: waiting for verification": "Già segnata come risolta: in attesa di verifica",
  "Already reversed": "Già stornato",
  "An amount from R1 to R100 000": "Un importo da R1 a R100 000",
  "An event lasts at most three months": "Un evento dura al massimo tre mesi",
  'An organisation "{org}" already exists that this setup did not make':
    'Esiste già un\'organizzazione "{org}" non creata da questa configurazione',
  "An uplift is a percentage or a fixed amount per item.":
    "Un ricarico è una percentuale o un importo fisso per articolo.",
  "Annual, sick, family responsibility or unpaid leave":
    "Ferie, malattia, permesso per motivi familiari o assenza non retribuita",
  "Another Korvu store is already linked to that Uber store.":
    "Un altro negozio Korvu è già collegato a quel negozio Uber.",
  "Another store of this organisation already has that Mr D store id.":
    "Un altro negozio di questa organizzazione ha già questo ID negozio Mr D.",
  "Another store of this organisation already has that Zuvazizaver store id.":
    "Un altro negozio di questa organizzazione ha già questo ID negozio Zuvazizaver.",
  "Answer every required question first ({x} left)":
    "Rispondi prima a tutte le domande obbligatorie (ne restano {x})",
  "Anthropic answered HTTP {status}": "Anthropic ha risposto HTTP {status}",
  "Ask to move stock or to make a batch": "Chiedi di spostare merce o di preparare un lotto",
  "Ask your data couldn't answer that.": "Chiedi ai tuoi dati non è riuscito a rispondere.",
  "Ask your manager for a set-up link for this screen.":
    "Chiedi al tuo responsabile un link di configurazione per questo schermo.",
  "Assessment not found": "Valutazione non trovata",
  "At most 20 areas": "Al massimo 20 aree",
  "At most 20 audit email addresses": "Al massimo 20 indirizzi email di controllo",
  "At most 200 tables": "Al massimo 200 tavoli",
  "At most 30 sections": "Al massimo 30 sezioni",
  "At most 300 plants, walls and other items": "Al massimo 300 piante, pareti e altri elementi",
  "At most 50 notification rules": "Al massimo 50 regole di notifica",
  "At most two months at a time": "Al massimo due mesi alla volta",
  "At most {MAX_PAGES} pages per invoice": "Al massimo {MAX_PAGES} pagine per fattura",
  "At most {PER_DAY} bookings a day": "Al massimo {PER_DAY} prenotazioni al giorno",
  "Attach a photo (JPEG, PNG, WebP) or a PDF": "Allega una foto (JPEG, PNG, WebP) o un PDF",
  "Attach photos (JPEG, PNG, WebP) or a PDF": "Allega delle foto (JPEG, PNG, WebP) o un PDF",
  "Bad device key": "Chiave del dispositivo non valida",
  "Bad signature": "Firma non valida",
  BadResponse: "BadResponse",
  "Barcodes must be a list": "I codici a barre devono essere un elenco",
  "Booking not found": "Prenotazione non trovata",
  "Brand managers publish templates for their own brand.":
    "I responsabili di marchio pubblicano modelli per il proprio marchio.",
  "Brand not found": "Marchio non trovato",
  "Brand {brand} belongs to another organisation": "Il marchio {brand} appartiene a un'altra organizzazione",
  "Break it down by at most {dimensions} things.": "Suddividi al massimo per {dimensions} criteri.",
  "Break-glass access is for Korvu only. Ask the customer to approve your request.":
    "L'accesso di emergenza è riservato a Korvu. Chiedi al cliente di approvare la tua richiesta.",
  "Browser screens is on, off or default": "Schermi browser è on, off o predefinito",
  'Can\'t break figures down by "{x}".': 'Impossibile suddividere i dati per "{x}".',
  'Can\'t filter on "{k}".': 'Impossibile filtrare per "{k}".',
  "Card payment could not start: {description}": "Impossibile avviare il pagamento con carta: {description}",
  "Card payments are not set up for this brand":
    "I pagamenti con carta non sono configurati per questo marchio",
  "Card top-ups aren't available here yet": "Le ricariche con carta non sono ancora disponibili qui",
  "Change not found": "Modifica non trovata",
  "Change your own password and sign-in from your Korvu organisation (Back to Korvu).":
    "Cambia la tua password e il tuo accesso dalla tua organizzazione Korvu (Torna a Korvu).",
  "Change your own password in My account.": "Cambia la tua password in Il mio account.",
  "Channel must be web, app or whatsapp.": "Il canale deve essere web, app o whatsapp.",
  "Check every 5 to 240 minutes": "Controlla ogni 5-240 minuti",
  "Choose Wasabi, Amazon S3 or another S3-compatible store.":
    "Scegli Wasabi, Amazon S3 o un altro archivio compatibile con S3.",
  "Choose a measure.": "Scegli una misura.",
  "Choose all brands or a list of brands.": "Scegli tutti i marchi o un elenco di marchi.",
  "Choose an outcome: {x}": "Scegli un esito: {x}",
  "Choose at least one thing to measure.": "Scegli almeno un dato da misurare.",
  "Choose at most {metrics} measures.": "Scegli al massimo {metrics} misure.",
  "Choose from your own brands.": "Scegli tra i tuoi marchi.",
  "Choose one of your brands for each number.": "Scegli uno dei tuoi marchi per ogni numero.",
  "Choose sandbox or live.": "Scegli sandbox o produzione.",
  "Code expired. Ask for a new one": "Codice scaduto. Chiedine uno nuovo",
  "Columns needed: staff, kind, days (and as_of)": "Colonne necessarie: staff, kind, days (e as_of)",
  "Commission reports are not available on this server":
    "I report delle commissioni non sono disponibili su questo server",
  "Confirm or dismiss.": "Conferma o ignora.",
  "Connect a Google account first.": "Collega prima un account Google.",
  "Connect to Uber Eats first (the sign-in lasts 30 days)":
    "Collegati prima a Uber Eats (l'accesso dura 30 giorni)",
  "Connect to Uber Eats first (the sign-in lasts 30 days).":
    "Collegati prima a Uber Eats (l'accesso dura 30 giorni).",
  "Connect {label} integration first. Until then, export the list and send it from your own tool, then mark the campaign as sent.":
    "Collega prima l'integrazione {label}. Nel frattempo, esporta l'elenco e invia dal tuo strumento, poi segna la campagna come inviata.",
  "Conversation not found.": "Conversazione non trovata.",
  "Could not keep the answer": "Impossibile salvare la risposta",
  "Could not look up {host} just now ({x}). Try again in a few minutes.":
    "Impossibile risolvere {host} al momento ({x}). Riprova tra qualche minuto.",
  "Could not reach Anthropic: {x}": "Impossibile raggiungere Anthropic: {x}",
  "Could not reach Google: {x}": "Impossibile raggiungere Google: {x}",
  "Could not reach Postmark: {x}": "Impossibile raggiungere Postmark: {x}",
  "Could not read this PDF ({x}). If it is password-protected, remove the password first.":
    "Impossibile leggere questo PDF ({x}). Se è protetto da password, rimuovi prima la password.",
  "Course not found": "Corso non trovato",
  "Covers: a whole number from 1 to 500": "Coperti: un numero intero da 1 a 500",
  "Customer lookup failed": "Ricerca del cliente non riuscita",
  "Customer lookup is for tills and order-taking devices":
    "La ricerca clienti è riservata alle casse e ai dispositivi di presa ordini",
  "Customer lookup is not set up": "La ricerca clienti non è configurata",
  "Customer lookup is off while the store is locked":
    "La ricerca clienti è disattivata finché il negozio è bloccato",
  "Dates look like 2026-10-01": "Le date hanno il formato 2026-10-01",
  "Day: YYYY-MM-DD": "Giorno: AAAA-MM-GG",
  "Days before removing deleted media: 0 (never) to 3650.":
    "Giorni prima di rimuovere i media eliminati: da 0 (mai) a 3650.",
  "Days: -366 to 366": "Giorni: da -366 a 366",
  "Delivery not found": "Consegna non trovata",
  "Delivery or return not found": "Consegna o reso non trovato",
  "Do this course on the till": "Segui questo corso in cassa",
  "Do this one on the till": "Questo va fatto in cassa",
  "Drivers do not take cash: delivery orders are paid before they leave the store":
    "I fattorini non accettano contanti: gli ordini a domicilio si pagano prima che lascino il negozio",
  "Drivers do not take cash: there is nothing to hand in":
    "I fattorini non accettano contanti: non c'è nulla da consegnare",
  "Drop the pin on your address": "Posiziona il segnaposto sul tuo indirizzo",
  "Due time must look like 10:00": "L'orario di scadenza deve avere il formato 10:00",
  "Each barcode needs a stock item": "Ogni codice a barre richiede un articolo di magazzino",
  "Each brand answers on one WhatsApp number.": "Ogni marchio risponde su un solo numero WhatsApp.",
  "Each expense account needs a name (up to 40 letters)":
    "Ogni conto spese richiede un nome (fino a 40 lettere)",
  "Each location needs a name (up to 40 letters)": "Ogni ubicazione richiede un nome (fino a 40 lettere)",
  "Each location needs a short code: lowercase letters, numbers, - or _":
    "Ogni ubicazione richiede un codice breve: lettere minuscole, numeri, - o _",
  "Each schedule needs a count type and how often":
    "Ogni programmazione richiede un tipo di inventario e una frequenza",
  "Each standard needs a role": "Ogni standard richiede un ruolo",
  "Earlier courses on their path come first": "Prima vengono i corsi precedenti del suo percorso",
  "Elasticity: from −6 to 0 (how much sales fall, in %, for a 1% price rise)":
    "Elasticità: da −6 a 0 (di quanto calano le vendite, in %, per un aumento di prezzo dell'1%)",
  "Email is not set up on this server": "L'email non è configurata su questo server",
  "Email is not set up on this server yet. Print the quote instead.":
    "L'email non è ancora configurata su questo server. Stampa invece il preventivo.",
  "Email is not set up yet: save a Postmark server token and a From address first.":
    "L'email non è ancora configurata: salva prima un token del server Postmark e un indirizzo mittente.",
  "Email is set in the server environment (KORVU_SMTP_URL or KORVU_POSTMARK_TOKEN). Change it there, or remove it to manage email here.":
    "L'email è impostata nell'ambiente del server (KORVU_SMTP_URL o KORVU_POSTMARK_TOKEN). Modificala lì, oppure rimuovila per gestire l'email qui.",
  "Email is set in the server environment; remove it there.":
    "L'email è impostata nell'ambiente del server; rimuovila lì.",
  EmptyBody: "EmptyBody",
  "Enter a name, not an IP address or a port.": "Inserisci un nome, non un indirizzo IP o una porta.",
  "Enter a name, not an IP address.": "Inserisci un nome, non un indirizzo IP.",
  "Enter a valid email": "Inserisci un'email valida",
  "Enter a valid email address for the first admin.":
    "Inserisci un indirizzo email valido per il primo amministratore.",
  "Enter a valid email address.": "Inserisci un indirizzo email valido.",
  "Enter a valid mobile number": "Inserisci un numero di cellulare valido",
  "Enter only the address, without a path, e.g. orders.example.com.":
    "Inserisci solo l'indirizzo, senza percorso, ad es. orders.example.com.",
  "Enter the Mr D store id (Stores → the store → Delivery apps), or send group menus (Organisation → Mr D → Settings)":
    "Inserisci l'ID negozio Mr D (Negozi → il negozio → App di consegna), oppure invia i menu di gruppo (Organizzazione → Mr D → Impostazioni)",
  "Enter the Zuvazizaver store id before switching the store on.":
    "Inserisci l'ID negozio Zuvazizaver prima di attivare il negozio.",
  "Enter the Zuvazizaver store id for orders through Zuvazizaver.":
    "Inserisci l'ID negozio Zuvazizaver per gli ordini tramite Zuvazizaver.",
  "Enter the address, e.g. orders.example.com.": "Inserisci l'indirizzo, ad es. orders.example.com.",
  "Enter the amount": "Inserisci l'importo",
  "Enter the amount incl VAT": "Inserisci l'importo IVA inclusa",
  "Enter the amount paid": "Inserisci l'importo pagato",
  "Enter the brand's website address": "Inserisci l'indirizzo del sito web del marchio",
  "Enter the client's name.": "Inserisci il nome del cliente.",
  "Enter the closing balance on the supplier's statement":
    "Inserisci il saldo finale dell'estratto conto del fornitore",
  "Enter the credit note amount incl VAT": "Inserisci l'importo della nota di credito IVA inclusa",
  "Enter the credit note number": "Inserisci il numero della nota di credito",
  "Enter the customer PIN or take a photo": "Inserisci il PIN del cliente o scatta una foto",
  "Enter the customer's full phone number": "Inserisci il numero di telefono completo del cliente",
  "Enter the deposit received": "Inserisci l'acconto ricevuto",
  "Enter the driver's name": "Inserisci il nome del fattorino",
  "Enter the price ex VAT": "Inserisci il prezzo IVA esclusa",
  "Enter the reseller's name.": "Inserisci il nome del rivenditore.",
  "Enter the supplier's name": "Inserisci il nome del fornitore",
  "Enter the voucher number": "Inserisci il numero del buono",
  "Enter your Mr D partner login before switching Mr D direct on.":
    "Inserisci il tuo accesso partner Mr D prima di attivare Mr D diretto.",
  "Enter your Mr D partner login first": "Inserisci prima il tuo accesso partner Mr D",
  "Enter your address first.": "Inserisci prima il tuo indirizzo.",
  "Enter your mobile number": "Inserisci il tuo numero di cellulare",
  "Entry not found": "Voce non trovata",
  "Event not found": "Evento non trovato",
  "Every essential item needs an ingredient": "Ogni articolo essenziale richiede un ingrediente",
  "Every role needs a name": "Ogni ruolo richiede un nome",
  "Every staff member needs a name": "Ogni membro del personale richiede un nome",
  "Expected uplift: -90% to +500%": "Uplift previsto: da -90% a +500%",
  "Expiry is 1 to 365 days, or never": "La scadenza è da 1 a 365 giorni, oppure mai",
  "Extend by 1 to 365 days.": "Proroga da 1 a 365 giorni.",
  "FCM auth failed ({status})": "Autenticazione FCM non riuscita ({status})",
  "FCM auth: no access token": "Autenticazione FCM: nessun token di accesso",
  "File not found": "File non trovato",
  "Files must be under 4 MB": "I file devono essere inferiori a 4 MB",
  "Finish the earlier courses on your path first": "Prima completa i corsi precedenti del tuo percorso",
  "Finish the settings first: {x}.": "Completa prima le impostazioni: {x}.",
  "Finish your deliveries first": "Completa prima le tue consegne",
  "Fix these first: {x}{x2}": "Correggi prima questi: {x}{x2}",
  "Fix {x} first: {x2}": "Correggi prima {x}: {x2}",
  "Fix {x} {x2} first": "Correggi prima {x} {x2}",
  "Franchisees and head office correct tenders of closed days":
    "Gli affiliati e la sede correggono i metodi di pagamento delle giornate chiuse",
  "Franchisees and managers above the store approve timesheet changes":
    "Gli affiliati e i responsabili sopra il negozio approvano le modifiche ai fogli presenze",
  "Franchisees and managers above the store set opening balances":
    "Gli affiliati e i responsabili sopra il negozio impostano i saldi iniziali",
  "Franchisees and managers above the store set pay rates":
    "Gli affiliati e i responsabili sopra il negozio impostano le tariffe retributive",
  "Franchisees and managers above the store set payroll codes":
    "Gli affiliati e i responsabili sopra il negozio impostano i codici busta paga",
  "Franchisees and managers above the store set roster and pay rules":
    "Gli affiliati e i responsabili sopra il negozio impostano le regole su turni e retribuzioni",
  "Franchisees and managers above the store set worker types and pay":
    "Gli affiliati e i responsabili sopra il negozio impostano i tipi di lavoratore e le retribuzioni",
  "Fraud alerts are for head office (franchisor admins, brand and regional managers).":
    "Gli avvisi di frode sono riservati alla sede (amministratori del franchisor, responsabili di marchio e regionali).",
  "Fraud alerts are not available on this server.":
    "Gli avvisi di frode non sono disponibili su questo server.",
  "Fraud protection is set by head office": "La protezione antifrode è impostata dalla sede",
  "Fraud reports are for head office": "I report sulle frodi sono riservati alla sede",
  "From address is not a valid email address.": "L'indirizzo mittente non è un indirizzo email valido.",
  "From and to as dates, from first": "Inizio e fine come date, prima l'inizio",
  "From and to: at most about three months apart": "Inizio e fine: al massimo a circa tre mesi di distanza",
  "From and to: dates like 2026-10-14": "Inizio e fine: date nel formato 2026-10-14",
  GET: "GET",
  "GET only": "Solo GET",
  "GET or POST": "GET o POST",
  "GIFs are not supported: upload a JPG, PNG or WebP picture, or an MP4 video for movement.":
    "Le GIF non sono supportate: carica un'immagine JPG, PNG o WebP, oppure un video MP4 per le animazioni.",
  "Give a reason — the stores see it on their tills":
    "Indica un motivo — i negozi lo vedono sulle loro casse",
  "Give an account code for {x}": "Indica un codice conto per {x}",
  "Give the account a name": "Dai un nome al conto",
  'Give the key a name, for example "Ordering website".':
    'Dai un nome alla chiave, ad esempio "Sito per ordinare".',
  "Give the menu a name": "Dai un nome al menu",
  "Give the report a name.": "Dai un nome al report.",
  "Give the standing order a name": "Dai un nome all'ordine ricorrente",
  "Give these accounts a code first (Reports → Accounting → Accounts): {x}":
    "Assegna prima un codice a questi conti (Report → Contabilità → Conti): {x}",
  "Google access was withdrawn: connect the Google account again in HQ.":
    "L'accesso a Google è stato revocato: collega di nuovo l'account Google in HQ.",
  "Google did not complete the sign-in. Try again.": "Google non ha completato l'accesso. Riprova.",
  "Google is your only way to sign in: set a password first":
    "Google è il tuo unico metodo di accesso: imposta prima una password",
  "Google refused the sign-in: {x}": "Google ha rifiutato l'accesso: {x}",
  "Google sent no refresh token: remove Korvu from the Google account's third-party access and connect again.":
    "Google non ha inviato un token di aggiornamento: rimuovi Korvu dagli accessi di terze parti dell'account Google e ripeti il collegamento.",
  "Google sign-in could not be checked. Try again.": "Impossibile verificare l'accesso con Google. Riprova.",
  "Google sign-in is set in the server environment (KORVU_GOOGLE_LOGIN_CLIENT_ID, KORVU_GOOGLE_LOGIN_CLIENT_SECRET). Change it there, or remove it to manage it here.":
    "L'accesso con Google è impostato nell'ambiente del server (KORVU_GOOGLE_LOGIN_CLIENT_ID, KORVU_GOOGLE_LOGIN_CLIENT_SECRET). Modificalo lì, oppure rimuovilo per gestirlo qui.",
  "Google sign-in is set in the server environment; remove it there.":
    "L'accesso con Google è impostato nell'ambiente del server; rimuovilo lì.",
  "Google sign-in was cancelled.": "L'accesso con Google è stato annullato.",
  "Groups must be a list.": "I gruppi devono essere un elenco.",
  "HQ sign-in needed": "Accesso a HQ richiesto",
  "HQ token required": "Token HQ richiesto",
  "HTTP {status}": "HTTP {status}",
  "Head office (franchisor admins) sets the organisation's payroll codes":
    "La sede (amministratori del franchisor) imposta i codici busta paga dell'organizzazione",
  "Head office (franchisor admins) sets the organisation's rules":
    "La sede (amministratori del franchisor) imposta le regole dell'organizzazione",
  "Head office and the brand's managers set the brand's rules":
    "La sede e i responsabili del marchio impostano le regole del marchio",
  "Head office or the brand manager sets brand-wide events":
    "La sede o il responsabile del marchio imposta gli eventi per tutto il marchio",
  "Head office requires these items on every essential count":
    "La sede richiede questi articoli in ogni inventario essenziale",
  "Head office sets brand-wide events": "La sede imposta gli eventi per tutto il marchio",
  "Head office sets this": "Lo imposta la sede",
  "Head office sets training settings": "La sede definisce le impostazioni della formazione",
  "Head office voids assessments": "La sede annulla le valutazioni",
  "Health checks are not available on this server":
    "I controlli di stato non sono disponibili su questo server",
  "Health checks are not available on this server.":
    "I controlli di stato non sono disponibili su questo server.",
  "Hourly rate: R0 to R10 000": "Tariffa oraria: da R0 a R10 000",
  "How much should the price change (in cents, incl. VAT)?":
    "Di quanto deve cambiare il prezzo (in centesimi, IVA incl.)?",
  "I couldn't turn that into a report. Try asking about sales, orders, items or staff over a period.":
    "Non sono riuscito a trasformarlo in un report. Prova a chiedere di vendite, ordini, articoli o personale in un periodo.",
  "I couldn't turn that into a report. Try rephrasing.":
    "Non sono riuscito a trasformarlo in un report. Prova a riformulare.",
  "INSERT OR REPLACE into {table}: no primary key known":
    "INSERT OR REPLACE into {table}: no primary key known",
  "Images must be under 700 KB (photos are resized to 800 px in the browser before upload)":
    "Le immagini devono essere inferiori a 700 KB (le foto vengono ridimensionate a 800 px nel browser prima del caricamento)",
  "In use: {x}{x2}. Take it out of those first.": "In uso: {x}{x2}. Toglilo prima da lì.",
  "Invoice date must look like 2026-10-09": "La data della fattura deve avere il formato 2026-10-09",
  "Invoice not found": "Fattura non trovata",
  "Invoice tolerance must be between R0 and R1000": "La tolleranza sulle fatture deve essere tra R0 e R1000",
  "Its template is gone": "Il suo modello non esiste più",
  "JSON body required": "Corpo JSON richiesto",
  "JSON only": "Solo JSON",
  "KORVU_PII_SECRET must be set in production": "KORVU_PII_SECRET deve essere impostato in produzione",
  "KORVU_PUBLIC_URL ({v}) is not a URL": "KORVU_PUBLIC_URL ({v}) non è un URL",
  "KORVU_PUBLIC_URL ({v}) must be the address alone, without a path, e.g. https://hq.example.com":
    "KORVU_PUBLIC_URL ({v}) deve essere solo l'indirizzo, senza percorso, ad es. https://hq.example.com",
  "KORVU_PUBLIC_URL ({v}) must start with https:// (http only for localhost)":
    "KORVU_PUBLIC_URL ({v}) deve iniziare con https:// (http solo per localhost)",
  "KORVU_PUBLIC_URL is not set (sign-up emails links to this server's public address)":
    "KORVU_PUBLIC_URL non è impostato (le email di registrazione rimandano all'indirizzo pubblico di questo server)",
  "KORVU_ROLE must be all, web or worker (not {role})":
    "KORVU_ROLE deve essere all, web o worker (non {role})",
  "Keep at least one active expense account": "Mantieni almeno un conto spese attivo",
  "Keep between {TILL_HISTORY_MIN_DAYS} and {TILL_HISTORY_MAX_DAYS} days of history on tills":
    "Conserva tra {TILL_HISTORY_MIN_DAYS} e {TILL_HISTORY_MAX_DAYS} giorni di storico sulle casse",
  "Keep database backups for 1 to 3650 days.": "Conserva i backup del database da 1 a 3650 giorni.",
  "Keep only a name: no phone numbers or email addresses":
    "Lascia solo un nome: niente numeri di telefono o indirizzi email",
  "Keep the menu name under 60 characters": "Mantieni il nome del menu sotto i 60 caratteri",
  "Kind of leave: annual, sick, family, toil…": "Tipo di assenza: ferie, malattia, famiglia, recupero ore…",
  "Kiosk not found": "Chiosco non trovato",
  Korvu: "Korvu",
  "Korvu direct has no staff of its own: Korvu operators act for it.":
    "Korvu diretto non ha personale proprio: per suo conto agiscono gli operatori Korvu.",
  "Korvu help guides are kept up to date by Korvu and cannot be deleted.":
    "Le guide Korvu sono tenute aggiornate da Korvu e non si possono eliminare.",
  "Korvu manages this key for WhatsApp ordering: change it in Organisation → WhatsApp.":
    "Korvu gestisce questa chiave per gli ordini WhatsApp: modificala in Organizzazione → WhatsApp.",
  "Korvu manages this key for its own ordering apps.":
    "Korvu gestisce questa chiave per le proprie app di ordinazione.",
  "Korvu support access is read-only.": "L'accesso del supporto Korvu è in sola lettura.",
  "Korvu support access is read-only. Ask the client to approve changes if you need them.":
    "L'accesso del supporto Korvu è in sola lettura. Se ti servono modifiche, chiedi al cliente di approvarle.",
  "Korvu support access is read-only: only the client's people can show a set-up link again.":
    "L'accesso del supporto Korvu è in sola lettura: solo gli utenti del cliente possono mostrare di nuovo un link di configurazione.",
  "Korvu support cannot change the Zuvazizaver connection: it stays with the client.":
    "Il supporto Korvu non può modificare il collegamento Zuvazizaver: resta di competenza del cliente.",
  "Korvu support cannot change this: it stays with the client.":
    "Il supporto Korvu non può modificarlo: resta di competenza del cliente.",
  "Korvu support cannot make or end API keys: they stay with the client.":
    "Il supporto Korvu non può creare o revocare chiavi API: restano di competenza del cliente.",
  "Large party: a whole number of covers from 2 to 500":
    "Gruppo numeroso: un numero intero di coperti da 2 a 500",
  "Lead time must be 0 to 60 days": "Il tempo di consegna deve essere da 0 a 60 giorni",
  "Leave more than a month ago: ask your manager": "Assenza di oltre un mese fa: chiedi al tuo responsabile",
  "Leave not found": "Assenza non trovata",
  "Limits must be whole numbers, or left empty for no limit.":
    "I limiti devono essere numeri interi, oppure vuoti per nessun limite.",
  "Link the store to a Google location first.": "Collega prima il negozio a una sede Google.",
  "Link this store to its Uber Eats store first (Organisation → Uber Eats → Uber Eats stores).":
    "Collega prima questo negozio al suo negozio Uber Eats (Organizzazione → Uber Eats → Negozi Uber Eats).",
  "Live monitoring is not available on this server.":
    "Il monitoraggio in tempo reale non è disponibile su questo server.",
  "Live monitoring is off for this organisation":
    "Il monitoraggio in tempo reale è disattivato per questa organizzazione",
  "Live monitoring is switched off. A franchisor admin turns it on in HQ → Live → Settings.":
    "Il monitoraggio in tempo reale è disattivato. Un amministratore del franchisor lo attiva in HQ → Live → Impostazioni.",
  "Locations must be a list": "Le ubicazioni devono essere un elenco",
  "Loss prevention is for head office": "La prevenzione delle perdite è riservata alla sede",
  "Loss prevention is not available on this server":
    "La prevenzione delle perdite non è disponibile su questo server",
  "Loyalty points are earned and used in each restaurant app":
    "I punti fedeltà si accumulano e si usano nell'app di ciascun ristorante",
  "Loyalty points are not used at this restaurant": "In questo ristorante non si usano i punti fedeltà",
  "Make 1 to 1 000 vouchers at a time": "Crea da 1 a 1 000 buoni alla volta",
  "Make at least part of a batch": "Prepara almeno una parte di un lotto",
  "Make the password Mr D signs in with before switching Mr D direct on.":
    "Crea la password con cui accede Mr D prima di attivare Mr D diretto.",
  "Make the password Mr D signs in with first": "Crea prima la password con cui accede Mr D",
  "Match at least one line to a stock item": "Abbina almeno una riga a un articolo di magazzino",
  "Message drafts are switched off for your organisation. A franchisor admin can turn them on in Organisation → AI.":
    "Le bozze dei messaggi sono disattivate per la tua organizzazione. Un amministratore del franchisor può attivarle in Organizzazione → IA.",
  "Message stream is the stream ID from Postmark, e.g. outbound.":
    "Il flusso di messaggi è l'ID del flusso in Postmark, ad es. outbound.",
  "Meta refused the message: {x}": "Meta ha rifiutato il messaggio: {x}",
  Mismatch: "Nessuna corrispondenza",
  "Monthly statements: a day from 1 to 28, or the last day":
    "Estratti conto mensili: un giorno da 1 a 28, oppure l'ultimo giorno",
  "Mr D": "Mr D",
  "Mr D direct is switched off for this organisation in Korvu HQ":
    "Mr D diretto è disattivato per questa organizzazione in Korvu HQ",
  "Mr D group {id} is listed twice.": "Il gruppo Mr D {id} è elencato due volte.",
  "Mr D has not taken a menu from this store yet: Send menu first":
    "Mr D non ha ancora ricevuto un menu da questo negozio: usa prima Invia menu",
  "Mr D orders come through Zuvazizaver, Mr D directly, or not at all.":
    "Gli ordini Mr D arrivano tramite Zuvazizaver, direttamente da Mr D, oppure non arrivano affatto.",
  "Mr D sign-in failed: HTTP {status}": "Accesso a Mr D non riuscito: HTTP {status}",
  "Mr D sign-in gave no access token": "L'accesso a Mr D non ha fornito un token di accesso",
  "Name the event": "Dai un nome all'evento",
  "Name the template": "Dai un nome al modello",
  "Name: 1 to 60 characters": "Nome: da 1 a 60 caratteri",
  "No API key is set.": "Non è impostata nessuna chiave API.",
  "No DNS record for {host} yet. Add the CNAME record; changes can take up to an hour to show.":
    "Ancora nessun record DNS per {host}. Aggiungi il record CNAME; le modifiche possono richiedere fino a un'ora per comparire.",
  "No HQ user for {email}. Ask your administrator to invite this address.":
    "Nessun utente HQ per {email}. Chiedi al tuo amministratore di invitare questo indirizzo.",
  "No Korvu account at this address": "Nessun account Korvu a questo indirizzo",
  "No Mr D group for this store's brand (Organisation → Mr D → Settings)":
    "Nessun gruppo Mr D per il marchio di questo negozio (Organizzazione → Mr D → Impostazioni)",
  "No Mr D partner login for this organisation (Organisation → Mr D)":
    "Nessun accesso partner Mr D per questa organizzazione (Organizzazione → Mr D)",
  "No WhatsApp number is connected for this brand": "Nessun numero WhatsApp è collegato per questo marchio",
  "No active vouchers to print": "Nessun buono attivo da stampare",
  "No dump named {dump} in the bucket (only encrypted dumps this backup made can be restored).":
    "Nessun dump di nome {dump} nel bucket (si possono ripristinare solo i dump cifrati creati da questo backup).",
  "No menu could be read from that file. Try a sharper photo, straight on, in good light.":
    "Impossibile leggere un menu da quel file. Prova con una foto più nitida, frontale e ben illuminata.",
  "No menu is published for this store yet": "Non è ancora stato pubblicato un menu per questo negozio",
  "No menu yet": "Ancora nessun menu",
  'No organisation "{org}". Pass --org-name to create it (no user accounts are created).':
    'Nessuna organizzazione "{org}". Passa --org-name per crearla (non vengono creati account utente).',
  "No phone numbers or email addresses in the note": "Niente numeri di telefono o indirizzi email nella nota",
  "No photo for this delivery (photos are kept for 30 days)":
    "Nessuna foto per questa consegna (le foto si conservano per 30 giorni)",
  "No prices on the list": "Nessun prezzo nel listino",
  "No shift open": "Nessun turno aperto",
  "No signing secret is set": "Non è impostato nessun segreto di firma",
  "No store with Zuvazizaver id {ext}": "Nessun negozio con ID Zuvazizaver {ext}",
  "No stores are on this menu yet: put stores on it under Menu → Menus and stores first":
    "Nessun negozio usa ancora questo menu: assegnagli prima dei negozi in Menu → Menu e negozi",
  "No such lesson": "Lezione inesistente",
  "No such link": "Link inesistente",
  "No such order": "Ordine inesistente",
  "No such ready-made template": "Modello pronto inesistente",
  "No such starter course": "Corso iniziale inesistente",
  "No such store in this organisation.": "Negozio inesistente in questa organizzazione.",
  "No till of this store is online: switch one on and connect it to the internet first":
    "Nessuna cassa di questo negozio è online: prima accendine una e collegala a internet",
  "No webhook address is set": "Non è impostato nessun indirizzo webhook",
  "Not a PDF file": "Non è un file PDF",
  "Not a valid device token": "Token del dispositivo non valido",
  "Not a valid push subscription": "Iscrizione alle notifiche push non valida",
  "Not allowed": "Non consentito",
  "Not available in a support session: people, sign-in, organisation and approvals stay with the client.":
    "Non disponibile in una sessione di supporto: persone, accesso, organizzazione e approvazioni restano di competenza del cliente.",
  "Not available on this server": "Non disponibile su questo server",
  "Not available while the store is locked": "Non disponibile finché il negozio è bloccato",
  "Not enough in your wallet": "Credito insufficiente nel tuo portafoglio",
  "Not enough points": "Punti insufficienti",
  "Not enough trading history to forecast yet (four weeks)":
    "Lo storico delle vendite non basta ancora per una previsione (quattro settimane)",
  "Not found": "Non trovato",
  "Not found.": "Non trovato.",
  "Not on a trip: location is not shared": "Nessun giro in corso: la posizione non viene condivisa",
  "Not on the menu: {bad}": "Non presente nel menu: {bad}",
  "Not on this store's staff list": "Non è nell'elenco del personale di questo negozio",
  "Not one of your deliveries": "Non è una delle tue consegne",
  "Not open right now": "Al momento non è aperto",
  "Not restarted: {x}": "Non riavviato: {x}",
  "Not set up yet: {x}.": "Non ancora configurato: {x}.",
  "Not set up: {x}.": "Non configurato: {x}.",
  "Not taking orders right now": "Al momento non si accettano ordini",
  "Not your event": "Non è un tuo evento",
  "Not your store": "Non è il tuo negozio",
  "Note: at most 120 characters": "Nota: al massimo 120 caratteri",
  "Nothing on this order that the voucher can pay":
    "In questo ordine non c'è nulla che si possa pagare con il buono",
  "Nothing recorded for this person in the period": "Nessuna registrazione per questa persona nel periodo",
  "Nothing rostered in the week of {from}": "Nessun turno pianificato nella settimana del {from}",
  "Nothing rostered this week": "Nessun turno pianificato questa settimana",
  "Nothing to order from this supplier now": "Al momento non c'è nulla da ordinare a questo fornitore",
  "Nothing was counted on the sheet": "Nel foglio non è stato contato nulla",
  "Notifications are not set up": "Le notifiche non sono configurate",
  "Notifications are not set up on this server": "Le notifiche non sono configurate su questo server",
  "Number of uses: 1 or more, or empty for no limit":
    "Numero di utilizzi: 1 o più, oppure vuoto per nessun limite",
  "Off-site backup storage is not set up.": "L'archivio di backup esterno non è configurato.",
  "Official assessments are done by head office or regional managers":
    "Le valutazioni ufficiali sono svolte dalla sede o dai responsabili regionali",
  "Offline alert: 5 to 720 minutes": "Avviso offline: da 5 a 720 minuti",
  "Offline limit: 1 hour to 14 days": "Limite offline: da 1 ora a 14 giorni",
  "One of the invoices chosen is already paid (or not in the stores you see)":
    "Una delle fatture scelte è già pagata (o non è dei negozi che vedi)",
  "Online ordering is not available for this restaurant right now.":
    "Gli ordini online non sono disponibili al momento per questo ristorante.",
  "Only PDFs and photos (JPEG, PNG or WebP) can be read. Save other files as a PDF first.":
    "Si possono leggere solo PDF e foto (JPEG, PNG o WebP). Salva prima gli altri file come PDF.",
  "Only a draft can be published": "Si può pubblicare solo una bozza",
  "Only a fixed action is verified": "Si può verificare solo un'azione risolta",
  "Only a franchisor admin can change AI settings.":
    "Solo un amministratore del franchisor può modificare le impostazioni dell'IA.",
  "Only a franchisor admin can change fraud protection":
    "Solo un amministratore del franchisor può modificare la protezione antifrode",
  "Only a franchisor admin can change school holidays":
    "Solo un amministratore del franchisor può modificare le vacanze scolastiche",
  "Only a franchisor admin can change the Google settings.":
    "Solo un amministratore del franchisor può modificare le impostazioni Google.",
  "Only a franchisor admin can change the card payment settings.":
    "Solo un amministratore del franchisor può modificare le impostazioni dei pagamenti con carta.",
  "Only a franchisor admin can change the organisation's health checks":
    "Solo un amministratore del franchisor può modificare i controlli di stato dell'organizzazione",
  "Only a franchisor admin can change the organisation's planning settings":
    "Solo un amministratore del franchisor può modificare le impostazioni di pianificazione dell'organizzazione",
  "Only a franchisor admin can change who is notified":
    "Solo un amministratore del franchisor può modificare chi riceve le notifiche",
  "Only a franchisor admin can see or change API keys.":
    "Solo un amministratore del franchisor può vedere o modificare le chiavi API.",
  "Only a franchisor admin can see or change how delivery-app orders come in.":
    "Solo un amministratore del franchisor può vedere o modificare come arrivano gli ordini delle app di consegna.",
  "Only a franchisor admin can see or change the Uber Eats connection.":
    "Solo un amministratore del franchisor può vedere o modificare il collegamento Uber Eats.",
  "Only a franchisor admin can see or change the WhatsApp settings.":
    "Solo un amministratore del franchisor può vedere o modificare le impostazioni WhatsApp.",
  "Only a franchisor admin can see or change the Zuvazizaver connection.":
    "Solo un amministratore del franchisor può vedere o modificare il collegamento Zuvazizaver.",
  "Only a franchisor admin can switch live monitoring on or off":
    "Solo un amministratore del franchisor può attivare o disattivare il monitoraggio in tempo reale",
  "Only a franchisor admin can switch these tools on or off for the organisation":
    "Solo un amministratore del franchisor può attivare o disattivare questi strumenti per l'organizzazione",
  "Only a head office admin can see this": "Solo un amministratore della sede può vederlo",
  "Only a sent order can be closed": "Si può chiudere solo un ordine inviato",
  "Only an organisation admin can change the PIN length":
    "Solo un amministratore dell'organizzazione può modificare la lunghezza del PIN",
  "Only an organisation admin can change the default for every store":
    "Solo un amministratore dell'organizzazione può modificare il valore predefinito per tutti i negozi",
  "Only head office (an admin or the brand manager) can recompute recipes":
    "Solo la sede (un amministratore o il responsabile del marchio) può ricalcolare le ricette",
  "Only head office (franchisor admins and the brand manager) manages menus and which stores sell them":
    "Solo la sede (gli amministratori del franchisor e il responsabile del marchio) gestisce i menu e i negozi che li vendono",
  "Only head office admins and brand managers change upselling":
    "Solo gli amministratori della sede e i responsabili di marchio modificano l'upselling",
  "Only head office admins and brand managers do this":
    "Solo gli amministratori della sede e i responsabili di marchio possono farlo",
  "Only head office can change the account defaults":
    "Solo la sede può modificare i valori predefiniti dei conti",
  "Only head office can change the account mapping": "Solo la sede può modificare la mappatura dei conti",
  "Only head office can change the invoice checks": "Solo la sede può modificare i controlli sulle fatture",
  "Only head office can publish templates.": "Solo la sede può pubblicare modelli.",
  "Only head office can remove templates.": "Solo la sede può rimuovere modelli.",
  "Only head office can set the sport data key": "Solo la sede può impostare la chiave dei dati sportivi",
  "Only head office cancels a voucher valid at other stores":
    "Solo la sede annulla un buono valido in altri negozi",
  "Only head office or the brand manager can change a store's health checks":
    "Solo la sede o il responsabile del marchio può modificare i controlli di stato di un negozio",
  "Only head office or the brand manager can change a store's planning settings":
    "Solo la sede o il responsabile del marchio può modificare le impostazioni di pianificazione di un negozio",
  "Only head office or the brand manager can change a store's tools":
    "Solo la sede o il responsabile del marchio può modificare gli strumenti di un negozio",
  "Only head office or the franchisee can add credit notes and charges":
    "Solo la sede o l'affiliato può aggiungere note di credito e addebiti",
  "Only head office or the franchisee can change a store's account defaults":
    "Solo la sede o l'affiliato può modificare i valori predefiniti dei conti di un negozio",
  "Only head office or the franchisee can change a store's accounts":
    "Solo la sede o l'affiliato può modificare i conti di un negozio",
  "Only head office or the franchisee can change customer accounts":
    "Solo la sede o l'affiliato può modificare i conti cliente",
  "Only head office or the franchisee can send statements":
    "Solo la sede o l'affiliato può inviare estratti conto",
  "Only head office or the franchisee cancels vouchers": "Solo la sede o l'affiliato annulla i buoni",
  "Only head office or the franchisee makes vouchers": "Solo la sede o l'affiliato crea i buoni",
  "Only head office or the store owner can change the expense accounts":
    "Solo la sede o il proprietario del negozio può modificare i conti spese",
  "Only head office's admins and brand managers, the store's owner and Korvu support can view tills":
    "Solo gli amministratori della sede e i responsabili di marchio, il proprietario del negozio e il supporto Korvu possono visualizzare le casse",
  "Only head office's admins, the store's owner and Korvu support can restart devices":
    "Solo gli amministratori della sede, il proprietario del negozio e il supporto Korvu possono riavviare i dispositivi",
  "Only head office's admins, the store's owner and support can open a device's settings":
    "Solo gli amministratori della sede, il proprietario del negozio e il supporto possono aprire le impostazioni di un dispositivo",
  "Only head office, the franchisee or a regional manager can add credit notes and adjustments":
    "Solo la sede, l'affiliato o un responsabile regionale può aggiungere note di credito e rettifiche",
  "Only the brand team can change menu costs": "Solo il team del marchio può modificare i costi del menu",
  "Only the brand team can edit the brand menu":
    "Solo il team del marchio può modificare il menu del marchio",
  "Only the brand team can import into the brand menu":
    "Solo il team del marchio può importare nel menu del marchio",
  "Only the franchisor's admins can set franchise agreements":
    "Solo gli amministratori del franchisor possono impostare i contratti di franchising",
  "Only the operator who asked for this access can use it.":
    "Solo l'operatore che ha richiesto questo accesso può usarlo.",
  "Only the organisation's admins change this":
    "Solo gli amministratori dell'organizzazione possono modificarlo",
  "Only the organisation's admins see this": "Solo gli amministratori dell'organizzazione possono vederlo",
  "Only the owner can delete this report.": "Solo il proprietario può eliminare questo report.",
  "Only the owner can schedule this report.": "Solo il proprietario può programmare questo report.",
  "Only the owner can share this report.": "Solo il proprietario può condividere questo report.",
  "Only the owner or head office can change the morning briefing":
    "Solo il proprietario o la sede può modificare il riepilogo del mattino",
  "Only the owner, head office or the store's manager can change bookings":
    "Solo il proprietario, la sede o il responsabile del negozio può modificare le prenotazioni",
  "Only the person it is assigned to (or the store's managers) marks it fixed":
    "Solo la persona a cui è assegnata (o i responsabili del negozio) la segna come risolta",
  "Only tills and screens can be restarted from here": "Da qui si possono riavviare solo casse e schermi",
  "Operations intelligence is not reachable right now. The tills and the rest of HQ are not affected.":
    "L'analisi operativa non è raggiungibile al momento. Le casse e il resto di HQ non ne risentono.",
  "Operations intelligence is not set up on this server.":
    "L'analisi operativa non è configurata su questo server.",
  "Order #{number} is already with a driver": "L'ordine #{number} è già affidato a un fattorino",
  "Order #{number} is not paid yet. Delivery orders are paid before dispatch":
    "L'ordine #{number} non è ancora pagato. Gli ordini a domicilio si pagano prima della partenza",
  "Order #{number} is voided": "L'ordine #{number} è stato stornato",
  "Order #{number} was already marked not delivered":
    "L'ordine #{number} è già stato segnato come non consegnato",
  "Order not found": "Ordine non trovato",
  "Order status messages are not available on this server.":
    "I messaggi sullo stato dell'ordine non sono disponibili su questo server.",
  "Order {external} was already received with different contents":
    "L'ordine {external} è già stato ricevuto con un contenuto diverso",
  "Organisation not found": "Organizzazione non trovata",
  "Owners and managers above the store set sales targets":
    "I proprietari e i responsabili sopra il negozio impostano gli obiettivi di vendita",
  "PDF is larger than 20 MB": "Il PDF supera i 20 MB",
  "PDFs must be under {x} MB": "I PDF devono essere inferiori a {x} MB",
  "PIN must be 4-6 digits": "Il PIN deve essere di 4-6 cifre",
  "PINs are {PIN_MIN} to {PIN_MAX} digits": "I PIN sono di {PIN_MIN}-{PIN_MAX} cifre",
  "PINs are {len} digits": "I PIN sono di {len} cifre",
  POST: "POST",
  "POST an order here": "Invia qui un ordine con POST",
  "POST only": "Solo POST",
  "Par levels must be zero or more": "Le scorte obiettivo devono essere zero o più",
  "Part of this order was delivered: close it instead":
    "Una parte di questo ordine è stata consegnata: chiudilo invece",
  "Pay at the till today: the till can't be reached right now, so no payment can be taken here.":
    "Oggi paga in cassa: al momento la cassa non è raggiungibile, quindi qui non si possono accettare pagamenti.",
  "Pay-out not found": "Prelievo non trovato",
  "PayFast takes rand only: it is for organisations in South Africa (Organisation → Country and currency).":
    "PayFast accetta solo rand: è per le organizzazioni in Sudafrica (Organizzazione → Paese e valuta).",
  "Paying at the table is switched off here. Please pay your waiter.":
    "Qui il pagamento al tavolo è disattivato. Paga il tuo cameriere.",
  "Payment could not start. Please try again": "Impossibile avviare il pagamento. Riprova",
  "Payment could not start: {description}": "Impossibile avviare il pagamento: {description}",
  "Payment not found": "Pagamento non trovato",
  "Payment terms: 0 to 120 days after the statement":
    "Termini di pagamento: da 0 a 120 giorni dopo l'estratto conto",
  "Payments taken by a delivery app or online cannot be changed":
    "I pagamenti incassati da un'app di consegna o online non si possono modificare",
  "Petty cash is for head office and the stores": "La piccola cassa è riservata alla sede e ai negozi",
  "Phone number ID {id} is already connected to another organisation on this server.":
    "Il Phone number ID {id} è già collegato a un'altra organizzazione su questo server.",
  "Phone number ID {id} is listed twice.": "Il Phone number ID {id} è elencato due volte.",
  "Photo must be a JPEG/PNG under 400 KB": "La foto deve essere un JPEG/PNG inferiore a 400 KB",
  "Photo not found": "Foto non trovata",
  "Photos must be under {x} MB": "Le foto devono essere inferiori a {x} MB",
  "Pick a colleague at this store": "Scegli un collega di questo negozio",
  "Pick a date range.": "Scegli un intervallo di date.",
  "Pick a day that has started": "Scegli un giorno già iniziato",
  "Pick a file format": "Scegli un formato di file",
  "Pick a gift voucher or a promo voucher": "Scegli un buono regalo o un buono promozionale",
  "Pick a month like 2026-09": "Scegli un mese nel formato 2026-09",
  "Pick a payroll layout that takes codes": "Scegli un layout busta paga che preveda i codici",
  "Pick a province": "Scegli una provincia",
  "Pick a restaurant first": "Scegli prima un ristorante",
  "Pick a staff member": "Scegli un membro del personale",
  "Pick a start and end date.": "Scegli una data di inizio e una di fine.",
  "Pick a stock item": "Scegli un articolo di magazzino",
  "Pick a stock location for each": "Scegli un'ubicazione di magazzino per ciascuno",
  "Pick a store": "Scegli un negozio",
  "Pick a supplier": "Scegli un fornitore",
  "Pick a time that has passed": "Scegli un orario già passato",
  "Pick a tip from the list, or type an amount": "Scegli una mancia dall'elenco o digita un importo",
  "Pick an expense account": "Scegli un conto spese",
  "Pick an opening and a closing count": "Scegli un inventario iniziale e uno finale",
  "Pick at least one brand, or all brands.": "Scegli almeno un marchio, oppure tutti i marchi.",
  "Pick at least one line": "Scegli almeno una riga",
  "Pick at least one permission.": "Scegli almeno un permesso.",
  "Pick at least one store": "Scegli almeno un negozio",
  "Pick at least one store, or leave the stores open.":
    "Scegli almeno un negozio, oppure non porre limiti sui negozi.",
  "Pick at most 120 days": "Scegli al massimo 120 giorni",
  "Pick at most 400 days": "Scegli al massimo 400 giorni",
  "Pick at most {max} days": "Scegli al massimo {max} giorni",
  "Pick cash, card, QR or voucher": "Scegli contanti, carta, QR o buono",
  "Pick clock in, clock out, break start or break end": "Scegli entrata, uscita, inizio pausa o fine pausa",
  "Pick one of the customer accounts": "Scegli uno dei conti cliente",
  "Pick one of the stock locations": "Scegli una delle ubicazioni di magazzino",
  "Pick one of the store's stock locations": "Scegli una delle ubicazioni di magazzino del negozio",
  "Pick one of the till roles for {name}": "Scegli uno dei ruoli cassa per {name}",
  "Pick one of your brands for each Mr D group.": "Scegli uno dei tuoi marchi per ogni gruppo Mr D.",
  "Pick the date (not in the future)": "Scegli la data (non futura)",
  "Pick the date and time of the event (not in the past)":
    "Scegli la data e l'ora dell'evento (non nel passato)",
  "Pick the date it was paid": "Scegli la data del pagamento",
  "Pick the date it was paid (not in the future)": "Scegli la data del pagamento (non futura)",
  "Pick the date like 2026-10-31": "Scegli la data nel formato 2026-10-31",
  "Pick the day of the week": "Scegli il giorno della settimana",
  "Pick the day the price starts": "Scegli il giorno da cui vale il prezzo",
  "Pick the day to recompute from": "Scegli il giorno da cui ricalcolare",
  "Pick the last day of the promotion (on or after the first)":
    "Scegli l'ultimo giorno della promozione (uguale o successivo al primo)",
  "Pick the new time": "Scegli il nuovo orario",
  "Pick the quiet hours the discount applies to": "Scegli le ore di calma in cui si applica lo sconto",
  "Pick the shift": "Scegli il turno",
  "Pick the statement date": "Scegli la data dell'estratto conto",
  "Pick the stations this screen shows (none = every station)":
    "Scegli le postazioni che questo schermo mostra (nessuna = tutte le postazioni)",
  "Pick the store this is for": "Scegli il negozio a cui si riferisce",
  "Pick the store(s) the event is for": "Scegli il negozio o i negozi a cui si riferisce l'evento",
  "Pick the stores": "Scegli i negozi",
  "Pick the stores to put on this menu": "Scegli i negozi da assegnare a questo menu",
  "Pick the supplier first": "Scegli prima il fornitore",
  "Pick the time": "Scegli l'orario",
  "Pick the weekday of the statement": "Scegli il giorno della settimana dell'estratto conto",
  "Pick two different locations": "Scegli due ubicazioni diverse",
  "Pick up the order first": "Ritira prima l'ordine",
  "Pick what to count": "Scegli cosa contare",
  "Pick where the stock comes from and where it goes": "Scegli da dove viene la merce e dove va",
  "Pick who owns the course": "Scegli a chi appartiene il corso",
  Pictures: "Immagini",
  "Please add a phone number.": "Aggiungi un numero di telefono.",
  "Please add a valid email address.": "Aggiungi un indirizzo email valido.",
  "Please add a valid mobile number, e.g. 082 123 4567.":
    "Aggiungi un numero di cellulare valido, ad es. 082 123 4567.",
  "Please add an email address we can reply to.": "Aggiungi un indirizzo email a cui possiamo rispondere.",
  "Please add the name of your business.": "Aggiungi il nome della tua attività.",
  "Please add your company name.": "Aggiungi il nome della tua azienda.",
  "Please add your company's registration number.": "Aggiungi il numero di registrazione della tua azienda.",
  "Please add your name.": "Aggiungi il tuo nome.",
  "Please log in": "Accedi",
  "Please sign in": "Accedi",
  "Please tell us about the clients you look after now.": "Raccontaci dei clienti che segui adesso.",
  "Please tick that we may contact you about this application.":
    "Spunta la casella che ci autorizza a contattarti per questa candidatura.",
  "Postgres bridge failed: {x}": "Errore del bridge Postgres: {x}",
  "Postgres connection lost: {why}": "Connessione a Postgres persa: {why}",
  "Postgres did not answer within {waitMs} ms ({x})": "Postgres non ha risposto entro {waitMs} ms ({x})",
  "Postmark answered HTTP {status}": "Postmark ha risposto HTTP {status}",
  "Price must be zero or more": "Il prezzo deve essere zero o più",
  "Quantities must be zero or more": "Le quantità devono essere zero o più",
  "Quote not found": "Preventivo non trovato",
  "Read-only": "Sola lettura",
  "Read-only access": "Accesso in sola lettura",
  'Reading invoices is off: switch on "Read supplier invoices" in Organisation → AI assistance':
    'La lettura delle fatture è disattivata: attiva "Leggi le fatture dei fornitori" in Organizzazione → Assistenza IA',
  "Reading menus with AI is switched off for your organisation. A franchisor admin can switch it on in Organisation → AI assistant.":
    "La lettura dei menu con l'IA è disattivata per la tua organizzazione. Un amministratore del franchisor può attivarla in Organizzazione → Assistente IA.",
  "Redeem at least {min_redeem} points": "Riscatta almeno {min_redeem} punti",
  "Releases are published by Korvu (tools/release-edge with the HQ token)":
    "I rilasci sono pubblicati da Korvu (tools/release-edge con il token HQ)",
  "Remote view is off for this organisation (Organisation → Settings)":
    "La visualizzazione remota è disattivata per questa organizzazione (Organizzazione → Impostazioni)",
  "Remote view is off, view or control": "La visualizzazione remota è off, visualizza o controllo",
  "Reply-to is not a valid email address.": "L'indirizzo di risposta non è un indirizzo email valido.",
  "Report definition missing.": "Manca la definizione del report.",
  "Report not found.": "Report non trovato.",
  "Request not found": "Richiesta non trovata",
  "Review themes are switched off for your organisation. A franchisor admin can turn them on in Organisation → AI.":
    "I temi delle recensioni sono disattivati per la tua organizzazione. Un amministratore del franchisor può attivarli in Organizzazione → IA.",
  "Reviews are not available on this server.": "Le recensioni non sono disponibili su questo server.",
  "Role must be till, kds or board": "Il ruolo deve essere till, kds o board",
  "Rosters are not available": "I turni non sono disponibili",
  SMS: "SMS",
  "SMS is not set up on this server": "Gli SMS non sono configurati su questo server",
  "SOP search is not configured": "La ricerca nelle SOP non è configurata",
  "Save the OAuth client ID and secret first.": "Salva prima l'ID e il segreto del client OAuth.",
  "Save the secret key first.": "Salva prima la chiave segreta.",
  "Save the video as MP4 (H.264): this is a QuickTime or audio file.":
    "Salva il video come MP4 (H.264): questo è un file QuickTime o audio.",
  "Saved card not found": "Carta salvata non trovata",
  "Say briefly why you could not deliver": "Spiega brevemente perché non hai potuto consegnare",
  "Say from how many guests the service charge is added":
    "Indica da quanti ospiti viene aggiunto il servizio",
  "Say what is still wrong": "Indica cosa ancora non va",
  "Say what it is for": "Indica a cosa serve",
  "Say what the credit note or charge is for": "Indica a cosa si riferisce la nota di credito o l'addebito",
  "Say what was done": "Indica cosa è stato fatto",
  "Say what was done (a short note)": "Indica cosa è stato fatto (una breve nota)",
  "Say what was found and decided (a short note)":
    "Indica cosa è emerso e cosa è stato deciso (una breve nota)",
  "Say why it is cancelled": "Spiega il motivo dell'annullamento",
  "Say why it is not a problem": "Spiega perché non è un problema",
  "Say why it is reversed": "Spiega il motivo dello storno",
  "Say why it is voided": "Spiega perché viene annullato",
  "Say why the tender is being corrected": "Spiega perché il metodo di pagamento viene corretto",
  "Say why the time is being changed": "Spiega perché l'orario viene modificato",
  "Say why the voucher is cancelled": "Spiega perché il buono viene annullato",
  "Say why you need access (the client sees this).": "Spiega perché ti serve l'accesso (il cliente lo vede).",
  "Schedule not found": "Programmazione non trovata",
  'School holiday "{x}": from and to as dates, from first':
    'Vacanza scolastica "{x}": inizio e fine come date, prima l\'inizio',
  "Security check failed, please try again": "Controllo di sicurezza non riuscito, riprova",
  "Send rosters to staff by email, SMS, both, or not at all":
    "Invia i turni al personale via email, SMS, entrambi, oppure non inviarli",
  "Send the list of roles": "Invia l'elenco dei ruoli",
  "Send the order first": "Invia prima l'ordine",
  "Send the tools as { name: true | false }": "Invia gli strumenti come { name: true | false }",
  "Server settings are for this server's administrators.":
    "Le impostazioni del server sono riservate agli amministratori di questo server.",
  "Service charge: 0.5% to 50%": "Servizio: da 0,5% a 50%",
  "Service charge: from 1 to 99 guests": "Servizio: da 1 a 99 ospiti",
  "Set a supplier for these items first (HQ → Stock → Purchasing)":
    "Imposta prima un fornitore per questi articoli (HQ → Magazzino → Acquisti)",
  "Set up WhatsApp first: connect a WhatsApp number for this brand above, then switch on order status messages.":
    "Configura prima WhatsApp: collega qui sopra un numero WhatsApp per questo marchio, poi attiva i messaggi sullo stato dell'ordine.",
  "Set {x} before switching the backup on.": "Imposta {x} prima di attivare il backup.",
  "Set {x} first.": "Imposta prima {x}.",
  "Shift not found": "Turno non trovato",
  "Sign in again": "Accedi di nuovo",
  "Sign in with Google is not set up on this server. Sign in with your email and password.":
    "«Accedi con Google» non è configurato su questo server. Accedi con email e password.",
  "Slow down": "Rallenta",
  "Slow down a little": "Rallenta un po'",
  "Someone else approves your own change": "La tua modifica deve approvarla un'altra persona",
  "Someone other than the person who fixed it verifies it":
    "La verifica spetta a una persona diversa da chi l'ha risolta",
  "Something went wrong": "Qualcosa è andato storto",
  "Something went wrong. Please try again.": "Qualcosa è andato storto. Riprova.",
  "Speed of service is not available on this server.":
    "La velocità del servizio non è disponibile su questo server.",
  "Spend at least {x} to use this voucher": "Spendi almeno {x} per usare questo buono",
  "Split between 2 and 30 people": "Dividi tra 2 e 30 persone",
  "Sport: a list of {x}": "Sport: un elenco di {x}",
  "Staff get 1 to 30 minutes to answer an order.":
    "Il personale ha da 1 a 30 minuti per rispondere a un ordine.",
  'Staff member "{staff}" not found': 'Membro del personale "{staff}" non trovato',
  "Staff still have the {name} role: give them another role first":
    "Alcuni membri del personale hanno ancora il ruolo {name}: assegna prima loro un altro ruolo",
  "Staff training is not on at this store": "La formazione del personale non è attiva in questo negozio",
  "Staff training is not on for your stores": "La formazione del personale non è attiva per i tuoi negozi",
  "Statements: weekly, fortnightly or monthly": "Estratti conto: settimanali, quindicinali o mensili",
  "Status: open, confirmed or dismissed": "Stato: aperto, confermato o ignorato",
  "Status: open, reviewing or closed": "Stato: aperto, in esame o chiuso",
  "Stock figures are not available on this server.":
    "I dati di magazzino non sono disponibili su questo server.",
  "Stock is not available": "Il magazzino non è disponibile",
  "Stock is not available on this server": "Il magazzino non è disponibile su questo server",
  "Store managers and above change a store's courses":
    "I responsabili del negozio e i ruoli superiori modificano i corsi di un negozio",
  "Store managers and above sign off training":
    "I responsabili del negozio e i ruoli superiori convalidano la formazione",
  "Store not found": "Negozio non trovato",
  "Store not found (or Staff training is not on for it)":
    "Negozio non trovato (o la Formazione del personale non vi è attiva)",
  "Store not found (or Store assessments is not on for it)":
    "Negozio non trovato (o le Valutazioni del negozio non vi sono attive)",
  "Store set-up is not available on this server.":
    "La configurazione dei negozi non è disponibile su questo server.",
  "Store {id} belongs to another organisation": "Il negozio {id} appartiene a un'altra organizzazione",
  "Stripe answered {status}: {x}": "Stripe ha risposto {status}: {x}",
  "Suggest this week or a later one": "Suggerisci questa settimana o una successiva",
  "Suggested orders are": "Gli ordini suggeriti sono",
  "Suggested rosters are off for this store (HQ → Planning → Settings)":
    "I turni suggeriti sono disattivati per questo negozio (HQ → Pianificazione → Impostazioni)",
  "Supplier not found": "Fornitore non trovato",
  "Support access is read-only here": "Qui l'accesso del supporto è in sola lettura",
  "Support can look but not change alerts": "Il supporto può vedere gli avvisi ma non modificarli",
  "Support can look but not change case files": "Il supporto può vedere i fascicoli ma non modificarli",
  "Support sessions cannot change the main till":
    "Le sessioni di supporto non possono cambiare la cassa principale",
  "Support sessions cannot remove screens": "Le sessioni di supporto non possono rimuovere schermi",
  "Support sessions cannot unlock, lock or release tablets":
    "Le sessioni di supporto non possono sbloccare, bloccare o rilasciare tablet",
  "Swap request not found": "Richiesta di scambio non trovata",
  "Switch Mr D direct on for the organisation first (Organisation → Mr D).":
    "Attiva prima Mr D diretto per l'organizzazione (Organizzazione → Mr D).",
  "Switch Uber Eats direct on for the organisation first (Organisation → Uber Eats).":
    "Attiva prima Uber Eats diretto per l'organizzazione (Organizzazione → Uber Eats).",
  "Take 1 to 3 orders per trip": "Prendi da 1 a 3 ordini per giro",
  "Take a photo of the invoice first": "Scatta prima una foto della fattura",
  "Take control first": "Prendi prima il controllo",
  "Team: one of {x}, or none": "Squadra: una tra {x}, oppure nessuna",
  "Template not found": "Modello non trovato",
  "Template not found.": "Modello non trovato.",
  "That Google location is already linked to {x}.": "Quella sede Google è già collegata a {x}.",
  "That PDF has {pages} pages: upload at most {maxPdfPages} at a time (just the menu pages)":
    "Quel PDF ha {pages} pagine: caricane al massimo {maxPdfPages} alla volta (solo le pagine del menu)",
  "That address is already used by another organisation.":
    "Quell'indirizzo è già usato da un'altra organizzazione.",
  "That address is not an image": "Quell'indirizzo non è un'immagine",
  "That address is reserved. Pick another one.": "Quell'indirizzo è riservato. Scegline un altro.",
  "That address is taken.": "Quell'indirizzo è già in uso.",
  "That address is too long.": "Quell'indirizzo è troppo lungo.",
  "That code has expired. Ask your manager for a new one.":
    "Quel codice è scaduto. Chiedine uno nuovo al tuo responsabile.",
  "That code is for a {role}": "Quel codice è per un {role}",
  "That code is in use": "Quel codice è già in uso",
  "That code is not valid. Check it, or ask your manager for a set-up link.":
    "Quel codice non è valido. Controllalo, oppure chiedi al tuo responsabile un link di configurazione.",
  "That code was already used": "Quel codice è già stato usato",
  "That course does not reach this store": "Quel corso non è previsto per questo negozio",
  "That date range is too long for this breakdown (at most {max} days).":
    "Quell'intervallo di date è troppo lungo per questa suddivisione (al massimo {max} giorni).",
  "That device has not connected to head office": "Quel dispositivo non si è collegato alla sede",
  "That device is not blocked": "Quel dispositivo non è bloccato",
  "That does not look like a Google Maps API key (they start with AIza and hold no spaces).":
    "Non sembra una chiave API Google Maps (iniziano con AIza e non contengono spazi).",
  "That does not look like a Google OAuth client ID (it ends in .apps.googleusercontent.com).":
    "Non sembra un ID client OAuth Google (termina con .apps.googleusercontent.com).",
  "That does not look like a Google OAuth client secret (they usually start with GOCSPX-).":
    "Non sembra un segreto client OAuth Google (di solito iniziano con GOCSPX-).",
  "That does not look like a Meta access token. Copy the permanent token of your System User (Business Settings → System users → Generate token).":
    "Non sembra un token di accesso Meta. Copia il token permanente del tuo System User (Business Settings → System users → Generate token).",
  "That does not look like a Postmark Server API token (Postmark → your server → API Tokens).":
    "Non sembra un token Server API di Postmark (Postmark → il tuo server → API Tokens).",
  "That does not look like a TheSportsDB key (letters and numbers only)":
    "Non sembra una chiave TheSportsDB (solo lettere e numeri)",
  "That does not look like a secret access key (40 characters, shown once when the key is created).":
    "Non sembra una chiave di accesso segreta (40 caratteri, mostrata una sola volta alla creazione della chiave).",
  "That does not look like an Anthropic API key (they start with sk-ant-)":
    "Non sembra una chiave API Anthropic (iniziano con sk-ant-)",
  "That does not look like an OAuth client ID (it ends in .apps.googleusercontent.com).":
    "Non sembra un ID client OAuth (termina con .apps.googleusercontent.com).",
  "That does not look like an OAuth client secret.": "Non sembra un segreto client OAuth.",
  "That does not look like an access key ID (letters and digits, e.g. AKIA… or a 20-character Wasabi key).":
    "Non sembra un ID chiave di accesso (lettere e cifre, ad es. AKIA… o una chiave Wasabi di 20 caratteri).",
  "That does not look like an app secret. Copy it from your Meta app: App settings → Basic → App secret.":
    "Non sembra un app secret. Copialo dalla tua app Meta: App settings → Basic → App secret.",
  "That draft belongs to someone else": "Quella bozza appartiene a un'altra persona",
  "That email address does not look right": "Quell'indirizzo email non sembra corretto",
  "That email address doesn't look right": "Quell'indirizzo email non sembra corretto",
  "That email already has a Korvu HQ login.": "Quell'email ha già un accesso Korvu HQ.",
  "That email already has a Korvu HQ login. Sign in instead.":
    "Quell'email ha già un accesso Korvu HQ. Accedi con quello.",
  "That file belongs to someone else": "Quel file appartiene a un'altra persona",
  "That file has more menu than can be read in one go. Split the PDF, or upload photos of each page.":
    "Il menu in quel file è troppo lungo per leggerlo in una volta sola. Dividi il PDF, oppure carica le foto di ogni pagina.",
  "That file is too big: up to {x} (this one is {x2}).":
    "Quel file è troppo grande: fino a {x} (questo è di {x2}).",
  "That file is too big: up to {x}.": "Quel file è troppo grande: fino a {x}.",
  "That invoice is not on this account": "Quella fattura non è su questo conto",
  "That invoice was received already": "Quella fattura è già stata ricevuta",
  "That invoice was received already: change it on the delivery":
    "Quella fattura è già stata ricevuta: modificala nella consegna",
  "That is a big order: please order at the counter": "È un ordine grande: ordina al banco",
  "That is not a valid address. Use letters, digits, dashes and dots, e.g. orders.example.com.":
    "Non è un indirizzo valido. Usa lettere, cifre, trattini e punti, ad es. orders.example.com.",
  "That is not a voucher number: check the digits": "Non è il numero di un buono: controlla le cifre",
  "That is not an Uber store id.": "Non è un ID negozio Uber.",
  "That is the publishable key (pk_…). Paste the secret key: Stripe → Developers → API keys → Secret key (sk_live_ or sk_test_).":
    "Quella è la chiave pubblicabile (pk_…). Incolla la chiave segreta: Stripe → Developers → API keys → Secret key (sk_live_ o sk_test_).",
  "That is your own organisation.": "Quella è la tua organizzazione.",
  "That item is not in this period": "Quell'articolo non è presente in questo periodo",
  "That item was not sold in this period": "Quell'articolo non è stato venduto in questo periodo",
  "That lesson is not a sign-off": "Quella lezione non è una convalida",
  "That menu does not exist (it may have been deleted)":
    "Quel menu non esiste (potrebbe essere stato eliminato)",
  "That menu is incomplete: items, categories, ingredients, deals, sizes, toppings and stations are all required":
    "Quel menu è incompleto: articoli, categorie, ingredienti, offerte, formati, condimenti e postazioni sono tutti obbligatori",
  "That order is not available for delivery": "Quell'ordine non è disponibile per la consegna",
  "That password is too long.": "Quella password è troppo lunga.",
  "That payment is already {to}": "Quel pagamento è già {to}",
  "That payment was refunded; it cannot be corrected":
    "Quel pagamento è stato rimborsato; non si può correggere",
  "That person cannot see this store": "Quella persona non può vedere questo negozio",
  "That phone number ID is not one of yours.": "Quel Phone number ID non è uno dei tuoi.",
  "That photo belongs to another store": "Quella foto appartiene a un altro negozio",
  "That photo is too big: the app shrinks photos, take it again":
    "Quella foto è troppo grande: l'app riduce le foto, scattala di nuovo",
  "That punch was not found": "Quella timbratura non è stata trovata",
  "That redemption is for another voucher": "Quel riscatto riguarda un altro buono",
  "That redemption was cancelled; try again": "Quel riscatto è stato annullato; riprova",
  "That restaurant is not in the Korvu app": "Quel ristorante non è nell'app Korvu",
  "That saved card can't be used at this restaurant. Pay with a new card":
    "Quella carta salvata non si può usare in questo ristorante. Paga con una nuova carta",
  "That shift is not one of your published shifts from today on":
    "Quel turno non è tra i tuoi turni pubblicati da oggi in poi",
  "That template is not available at this store": "Quel modello non è disponibile in questo negozio",
  "That time is before the clock-in": "Quell'orario precede la timbratura di entrata",
  "That tip doesn't look right": "Quella mancia non sembra corretta",
  "That voucher code is already used; choose another": "Quel codice buono è già in uso; scegline un altro",
  "The AI key is set in the server environment (ANTHROPIC_API_KEY); remove it there.":
    "La chiave IA è impostata nell'ambiente del server (ANTHROPIC_API_KEY); rimuovila lì.",
  "The AI model could not read that file just now. Try again in a minute.":
    "Al momento il modello IA non è riuscito a leggere quel file. Riprova tra un minuto.",
  "The Google Maps key is set in the server environment (KORVU_GOOGLE_MAPS_KEY). Change it there, or remove it to manage it here.":
    "La chiave Google Maps è impostata nell'ambiente del server (KORVU_GOOGLE_MAPS_KEY). Modificala lì, oppure rimuovila per gestirla qui.",
  "The Google Maps key is set in the server environment (KORVU_GOOGLE_MAPS_KEY); remove it there.":
    "La chiave Google Maps è impostata nell'ambiente del server (KORVU_GOOGLE_MAPS_KEY); rimuovila lì.",
  "The Google sign-in took too long. Start again from HQ.":
    "L'accesso con Google ha richiesto troppo tempo. Ricomincia da HQ.",
  "The Mr D menu type is restaurant or group.": "Il tipo di menu Mr D è restaurant o group.",
  "The Mr D partner login is the email address Mr D registered for you.":
    "L'accesso partner Mr D è l'indirizzo email che Mr D ha registrato per te.",
  "The Mr D store id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "L'ID negozio Mr D ha fino a 64 lettere, cifre, punti, trattini, due punti o trattini bassi.",
  "The Mr D uplift is a percentage from 0 to 100, or a whole number of cents per item.":
    "Il ricarico Mr D è una percentuale da 0 a 100, oppure un numero intero di centesimi per articolo.",
  "The OAuth client was removed. Save it again in HQ.":
    "Il client OAuth è stato rimosso. Salvalo di nuovo in HQ.",
  "The Uber Eats uplift is a percentage from 0 to 100, or a whole number of cents per item.":
    "Il ricarico Uber Eats è una percentuale da 0 a 100, oppure un numero intero di centesimi per articolo.",
  "The Uber sign-in took too long. Start again from HQ.":
    "L'accesso a Uber ha richiesto troppo tempo. Ricomincia da HQ.",
  "The VAT must be less than the amount": "L'IVA deve essere inferiore all'importo",
  "The WhatsApp Business Account ID is the long number in Meta (WhatsApp Manager → Account tools, or the API Setup page).":
    "Il WhatsApp Business Account ID è il numero lungo che trovi in Meta (WhatsApp Manager → Account tools, oppure la pagina API Setup).",
  "The Zuvazizaver store id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "L'ID negozio Zuvazizaver ha fino a 64 lettere, cifre, punti, trattini, due punti o trattini bassi.",
  "The accounting export is for head office and franchisees":
    "L'esportazione contabile è riservata alla sede e agli affiliati",
  "The agreement id is not valid": "L'ID del contratto non è valido",
  "The amount must be a positive whole number of cents":
    "L'importo deve essere un numero intero positivo di centesimi",
  "The assessor or head office cancels an action": "Spetta al valutatore o alla sede annullare un'azione",
  "The assessor or head office changes this action":
    "Spetta al valutatore o alla sede modificare questa azione",
  "The assessor or head office verifies": "La verifica spetta al valutatore o alla sede",
  'The assistant is switched off for your organisation. A franchisor admin can turn on "Ask your data" or "Answers from your SOPs" in Organisation → AI.':
    'L\'assistente è disattivato per la tua organizzazione. Un amministratore del franchisor può attivare "Chiedi ai tuoi dati" o "Risposte dalle tue SOP" in Organizzazione → IA.',
  "The assistant isn't set up on this server.": "L'assistente non è configurato su questo server.",
  "The backup passphrase is set in the server environment (KORVU_BACKUP_PASSPHRASE); change it there.":
    "La passphrase di backup è impostata nell'ambiente del server (KORVU_BACKUP_PASSPHRASE); modificala lì.",
  "The backup passphrase is set in the server environment; remove it there.":
    "La passphrase di backup è impostata nell'ambiente del server; rimuovila lì.",
  "The backup passphrase may not start or end with a space.":
    "La passphrase di backup non può iniziare o finire con uno spazio.",
  "The backup passphrase needs at least {MIN_PASSPHRASE} characters (a few unrelated words is good).":
    "La passphrase di backup richiede almeno {MIN_PASSPHRASE} caratteri (vanno bene alcune parole non collegate tra loro).",
  "The backup storage is set in the server environment (KORVU_BACKUP_S3_*). Change it there, or remove it to manage it here.":
    "L'archivio di backup è impostato nell'ambiente del server (KORVU_BACKUP_S3_*). Modificalo lì, oppure rimuovilo per gestirlo qui.",
  "The backup storage is set in the server environment; remove it there.":
    "L'archivio di backup è impostato nell'ambiente del server; rimuovilo lì.",
  "The body is not JSON": "Il corpo non è JSON",
  "The body is not valid JSON": "Il corpo non è un JSON valido",
  "The brand already has a menu called {clean}": "Il marchio ha già un menu chiamato {clean}",
  "The brand sets this store's service style":
    "Lo stile di servizio di questo negozio è impostato dal marchio",
  "The card payment could not start. Please try again, or pay your waiter.":
    "Impossibile avviare il pagamento con carta. Riprova, oppure paga il tuo cameriere.",
  "The card payment could not start: {description}":
    "Impossibile avviare il pagamento con carta: {description}",
  "The client has not approved this request yet.": "Il cliente non ha ancora approvato questa richiesta.",
  "The credit limit is an amount in cents, or none":
    "Il limite di credito è un importo in centesimi, oppure nessuno",
  "The credit limit is an amount, or blank for none":
    "Il limite di credito è un importo, oppure vuoto per nessun limite",
  "The dashboard is not available on this server.": "La dashboard non è disponibile su questo server.",
  "The default menu can't be deleted": "Il menu predefinito non si può eliminare",
  "The deposit is more than the quote": "L'acconto supera il preventivo",
  "The device did not answer: its Korvu screen may be closed, or its app is too old to restart from head office":
    "Il dispositivo non ha risposto: la sua schermata Korvu potrebbe essere chiusa, oppure la sua app è troppo vecchia per il riavvio dalla sede",
  "The discount is a % from 0 to 99": "Lo sconto è una % da 0 a 99",
  "The due day is YYYY-MM-DD": "Il giorno di scadenza è AAAA-MM-GG",
  "The endpoint is a host name like s3.example.com, or a URL.":
    "L'endpoint è un nome host come s3.example.com, oppure un URL.",
  "The endpoint is only the host (and port), without a path.":
    "L'endpoint è solo l'host (e la porta), senza percorso.",
  "The error corrections report is not available on this server":
    "Il report delle correzioni di errori non è disponibile su questo server",
  "The event has passed. Change the date first.": "L'evento è passato. Cambia prima la data.",
  "The expiry date must be in the future": "La data di scadenza deve essere futura",
  "The file is empty": "Il file è vuoto",
  "The file is too big": "Il file è troppo grande",
  "The file is too short to be an encrypted Korvu backup file.":
    "Il file è troppo corto per essere un file di backup Korvu cifrato.",
  "The financial year starts in month 1 to 12": "L'esercizio finanziario inizia in un mese da 1 a 12",
  "The folder may use letters, digits, dots, hyphens, underscores and slashes.":
    "Il nome della cartella può contenere lettere, cifre, punti, trattini, trattini bassi e barre.",
  "The forecast only reaches four weeks ahead": "La previsione arriva solo alle prossime quattro settimane",
  "The form can't send right now. Please email {DEMO_INBOX}.":
    "Al momento non è possibile inviare il modulo. Scrivi a {DEMO_INBOX}.",
  "The invoice pages are still uploading. Try again in a moment.":
    "Le pagine della fattura sono ancora in caricamento. Riprova tra un attimo.",
  "The logo must be a PNG or WebP image": "Il logo deve essere un'immagine PNG o WebP",
  "The menu has {x} problem(s): {x2}": "Il menu ha {x} problema/i: {x2}",
  "The merchant ID is the number on your PayFast dashboard (Settings → Developer settings), e.g. 10012345.":
    "L'ID esercente è il numero nella tua dashboard PayFast (Settings → Developer settings), ad es. 10012345.",
  "The merchant key is the letters and numbers in PayFast under Settings → Developer settings, e.g. a1b2c3d4e5f6g.":
    "La chiave esercente è la serie di lettere e numeri che trovi in PayFast in Settings → Developer settings, ad es. a1b2c3d4e5f6g.",
  "The name is too long (80 characters at most).": "Il nome è troppo lungo (al massimo 80 caratteri).",
  "The new price must be above zero": "Il nuovo prezzo deve essere maggiore di zero",
  "The order has no cart items": "L'ordine non ha articoli nel carrello",
  "The order is already at the store: take the payment on the till":
    "L'ordine è già in negozio: incassa il pagamento in cassa",
  "The order is already at the store: void it on the till": "L'ordine è già in negozio: stornalo in cassa",
  "The order must reach the store before the event": "L'ordine deve arrivare al negozio prima dell'evento",
  "The owner of this report no longer exists.": "Il proprietario di questo report non esiste più.",
  "The period ends before it starts": "Il periodo finisce prima di iniziare",
  "The person who set up this schedule no longer has access.":
    "La persona che ha impostato questa programmazione non ha più accesso.",
  "The prep list is": "La lista di preparazione è",
  "The price variance is a % from 0 to 50": "Lo scostamento di prezzo è una % da 0 a 50",
  "The rate limit must be a whole number from 1 to {MAX_RATE_PER_MIN} calls a minute.":
    "Il limite di frequenza deve essere un numero intero da 1 a {MAX_RATE_PER_MIN} chiamate al minuto.",
  "The region looks like eu-west-1.": "La regione ha il formato eu-west-1.",
  "The search model is not answering ({x}). It will retry by itself.":
    "Il modello di ricerca non risponde ({x}). Riproverà da solo.",
  "The secret key starts with sk_live_, sk_test_ or rk_ (Stripe → Developers → API keys).":
    "La chiave segreta inizia con sk_live_, sk_test_ o rk_ (Stripe → Developers → API keys).",
  "The session is not live": "La sessione non è attiva",
  "The sheet is too big": "Il foglio è troppo grande",
  "The shift changed since the request: it is no longer theirs":
    "Il turno è cambiato dopo la richiesta: non è più suo",
  "The shortest shift is longer than the longest": "Il turno più corto è più lungo del turno più lungo",
  "The signing secret starts with whsec_ (Stripe → Developers → Webhooks → your Korvu endpoint → Signing secret).":
    "Il segreto di firma inizia con whsec_ (Stripe → Developers → Webhooks → il tuo endpoint Korvu → Signing secret).",
  "The start date is after the end date": "La data di inizio è successiva alla data di fine",
  "The start date is after the end date.": "La data di inizio è successiva alla data di fine.",
  "The store did not return an upload ID.": "L'archivio non ha restituito un ID di caricamento.",
  "The store has no menu published": "Il negozio non ha un menu pubblicato",
  "The store sent no data.": "L'archivio non ha inviato dati.",
  "The template language is the code Meta shows on the template, e.g. en, en_US or af.":
    "La lingua del modello è il codice che Meta mostra sul modello, ad es. en, en_US o af.",
  "The time is HH:MM, e.g. 03:00.": "L'orario è HH:MM, ad es. 03:00.",
  "The voids report is not available on this server":
    "Il report degli storni non è disponibile su questo server",
  "The web till is not available on this server.": "La cassa web non è disponibile su questo server.",
  "There are no unpublished changes": "Non ci sono modifiche da pubblicare",
  "There is no open bill on this table.": "Non c'è un conto aperto su questo tavolo.",
  'There is no tool called "{x}".': 'Non esiste uno strumento chiamato "{x}".',
  "This AI feature is switched off. A franchisor admin switches it on in Organisation → AI assistant.":
    "Questa funzione IA è disattivata. Un amministratore del franchisor la attiva in Organizzazione → Assistente IA.",
  "This Google sign-in has expired or was already used. Try again.":
    "Questo accesso con Google è scaduto o è già stato usato. Riprova.",
  "This Google sign-in link is not valid. Start again from HQ.":
    "Questo link di accesso con Google non è valido. Ricomincia da HQ.",
  "This Google sign-in was already used. Start again from HQ.":
    "Questo accesso con Google è già stato usato. Ricomincia da HQ.",
  "This Google sign-in was for another address. Try again here.":
    "Questo accesso con Google era per un altro indirizzo. Riprova qui.",
  "This Google sign-in was started in another browser. Try again here.":
    "Questo accesso con Google è stato avviato in un altro browser. Riprova qui.",
  "This Korvu server has no Uber Eats app yet (KORVU_UBER_CLIENT_ID and KORVU_UBER_CLIENT_SECRET).":
    "Questo server Korvu non ha ancora un'app Uber Eats (KORVU_UBER_CLIENT_ID e KORVU_UBER_CLIENT_SECRET).",
  "This Korvu server has no Uber Eats app yet.": "Questo server Korvu non ha ancora un'app Uber Eats.",
  "This MP4 has no index (moov): export it again from your video editor.":
    "Questo MP4 non ha un indice (moov): esportalo di nuovo dal tuo editor video.",
  "This MP4 has no video track.": "Questo MP4 non ha una traccia video.",
  "This MP4 index is too large to read.": "L'indice di questo MP4 è troppo grande per essere letto.",
  "This MP4 is HEVC (H.265), which many TVs cannot play: export it as H.264.":
    "Questo MP4 è HEVC (H.265), che molte TV non riescono a riprodurre: esportalo come H.264.",
  "This MP4 uses the {codec} codec: export it as H.264.":
    "Questo MP4 usa il codec {codec}: esportalo come H.264.",
  "This PDF has no selectable text (it looks scanned). Export it from the original document, or run it through OCR first.":
    "Questo PDF non ha testo selezionabile (sembra una scansione). Esportalo dal documento originale, oppure passalo prima all'OCR.",
  "This Uber sign-in link is not valid. Start again from HQ.":
    "Questo link di accesso a Uber non è valido. Ricomincia da HQ.",
  "This Uber sign-in was already used. Start again from HQ.":
    "Questo accesso a Uber è già stato usato. Ricomincia da HQ.",
  "This WebM has no content.": "Questo WebM non ha contenuto.",
  "This WebM has no video track.": "Questo WebM non ha una traccia video.",
  "This WebM uses {x}: export it as VP9 WebM or H.264 MP4.":
    "Questo WebM usa {x}: esportalo come WebM VP9 o MP4 H.264.",
  "This access is no longer active.": "Questo accesso non è più attivo.",
  "This account is head office's or shared with other stores: only head office adds credit notes and charges to it":
    "Questo conto è della sede o è condiviso con altri negozi: solo la sede vi aggiunge note di credito e addebiti",
  "This account is head office's or shared with other stores: only head office can change it":
    "Questo conto è della sede o è condiviso con altri negozi: solo la sede può modificarlo",
  "This action is closed": "Questa azione è chiusa",
  "This assessment was already sent": "Questa valutazione è già stata inviata",
  "This change was already {state}": "Questa modifica è già stata {state}",
  "This device is already restarting": "Questo dispositivo si sta già riavviando",
  "This device is not a locked tablet": "Questo dispositivo non è un tablet bloccato",
  "This device is offline: it must be on and connected to the internet":
    "Questo dispositivo è offline: deve essere acceso e collegato a internet",
  "This device is offline: it restarts Korvu only while it is on and connected to the internet":
    "Questo dispositivo è offline: riavvia Korvu solo quando è acceso e collegato a internet",
  "This device's clock is too far out": "L'orologio di questo dispositivo è troppo sfasato",
  "This file could not be read as a picture or video.":
    "Impossibile leggere questo file come immagine o video.",
  "This file could not be read as a video, picture or PDF.":
    "Impossibile leggere questo file come video, immagine o PDF.",
  "This invite has already been used. Sign in with your email and password.":
    "Questo invito è già stato usato. Accedi con email e password.",
  "This invite has expired. Ask Korvu for a new one.": "Questo invito è scaduto. Chiedine uno nuovo a Korvu.",
  "This invite link is not valid. Ask Korvu for a new one.":
    "Questo link di invito non è valido. Chiedine uno nuovo a Korvu.",
  "This is a self-hosted Korvu server: Korvu's platform console is not part of it.":
    "Questo è un server Korvu gestito in proprio: la console della piattaforma Korvu non ne fa parte.",
  "This is not a Korvu backup file (bad key parameters).":
    "Questo non è un file di backup Korvu (parametri della chiave non validi).",
  "This is not an encrypted Korvu backup file.": "Questo non è un file di backup Korvu cifrato.",
  "This is the Zuvazizaver key: make a new one or switch it off in Organisation → Zuvazizaver.":
    "Questa è la chiave Zuvazizaver: creane una nuova o disattivala in Organizzazione → Zuvazizaver.",
  "This is the organisation's last franchisor admin. Make someone else an admin first.":
    "Questo è l'ultimo amministratore del franchisor dell'organizzazione. Nomina prima amministratore qualcun altro.",
  "This item has no recipe cost: add its recipe to simulate its margin":
    "Questo articolo non ha un costo ricetta: aggiungi la sua ricetta per simularne il margine",
  "This key is already revoked: create a new one instead.": "Questa chiave è già revocata: creane una nuova.",
  "This key is not a Zuvazizaver key": "Questa chiave non è una chiave Zuvazizaver",
  "This kiosk is not set up (or was removed). Ask head office for a new kiosk link.":
    "Questo chiosco non è configurato (o è stato rimosso). Chiedi alla sede un nuovo link per il chiosco.",
  "This leave is already {state}": "Questa assenza è già {state}",
  "This link can no longer be shown: it was cancelled, expired or used up, or it was made before links were kept. Make a new one.":
    "Questo link non si può più mostrare: è stato annullato, è scaduto o esaurito, oppure è stato creato prima che i link venissero conservati. Creane uno nuovo.",
  "This link has expired. Start again at the sign-up page.":
    "Questo link è scaduto. Ricomincia dalla pagina di registrazione.",
  "This link is not valid any more. Start again at the sign-up page.":
    "Questo link non è più valido. Ricomincia dalla pagina di registrazione.",
  "This manifest has no passphrase check, so it was not written by a Korvu backup with a passphrase: nothing to restore.":
    "Questo manifest non ha la verifica della passphrase, quindi non è stato scritto da un backup Korvu con passphrase: non c'è nulla da ripristinare.",
  "This month's AI allowance ({x} tokens) is used up. It resets on the 1st, or an admin can raise it in Organisation settings.":
    "La quota IA di questo mese ({x} token) è esaurita. Si rinnova il giorno 1, oppure un amministratore può aumentarla nelle impostazioni dell'organizzazione.",
  "This month's allowance for this feature ({x} tokens) is used up. It resets on the 1st, or a franchisor admin can raise it in Organisation → AI.":
    "La quota di questo mese per questa funzione ({x} token) è esaurita. Si rinnova il giorno 1, oppure un amministratore del franchisor può aumentarla in Organizzazione → IA.",
  "This number is not on a staff record any more":
    "Questo numero non compare più in nessuna scheda del personale",
  "This order is already being paid. Please wait a moment":
    "Il pagamento di questo ordine è già in corso. Attendi un momento",
  "This order is already closed": "Questo ordine è già chiuso",
  "This order was already placed": "Questo ordine è già stato effettuato",
  "This order was already sent": "Questo ordine è già stato inviato",
  "This organisation allows viewing only": "Questa organizzazione consente solo la visualizzazione",
  "This person is not on that course": "Questa persona non è iscritta a quel corso",
  "This picture has too many pixels for a TV: make it 3840 px wide or less.":
    "Questa immagine ha troppi pixel per una TV: riducila a 3840 px di larghezza o meno.",
  "This quote is {status}; make a new one": "Questo preventivo è {status}; creane uno nuovo",
  "This remote view has ended": "Questa visualizzazione remota è terminata",
  "This request does not need a second operator.": "Questa richiesta non ha bisogno di un secondo operatore.",
  "This request has already been decided.": "Su questa richiesta è già stata presa una decisione.",
  "This screen is not registered any more. Set it up again.":
    "Questo schermo non è più registrato. Configuralo di nuovo.",
  "This screen was removed from the store": "Questo schermo è stato rimosso dal negozio",
  "This server cannot send email: sign in at the Korvu address instead.":
    "Questo server non può inviare email: accedi invece all'indirizzo Korvu.",
  "This server has no address for organisations.": "Questo server non ha un indirizzo per le organizzazioni.",
  "This set-up link has been used up. Ask your manager for a new one.":
    "Questo link di configurazione è esaurito. Chiedine uno nuovo al tuo responsabile.",
  "This set-up link has expired. Ask your manager for a new one.":
    "Questo link di configurazione è scaduto. Chiedine uno nuovo al tuo responsabile.",
  "This set-up link is not valid. Ask your manager for a new one.":
    "Questo link di configurazione non è valido. Chiedine uno nuovo al tuo responsabile.",
  "This set-up link was cancelled. Ask your manager for a new one.":
    "Questo link di configurazione è stato annullato. Chiedine uno nuovo al tuo responsabile.",
  "This sign-in link has expired. Sign in with your email and password.":
    "Questo link di accesso è scaduto. Accedi con email e password.",
  "This sign-in link is not valid any more. Sign in with your email and password.":
    "Questo link di accesso non è più valido. Accedi con email e password.",
  "This sign-in page is for another organisation. Sign in at your own HQ address.":
    "Questa pagina di accesso è di un'altra organizzazione. Accedi al tuo indirizzo HQ.",
  "This store already has {x} {x2}tills. Remove one in HQ first.":
    "Questo negozio ha già {x} {x2}casse. Rimuovine prima una in HQ.",
  "This store does not take Mr D orders directly": "Questo negozio non accetta ordini Mr D direttamente",
  "This store does not take Uber Eats orders directly":
    "Questo negozio non accetta ordini Uber Eats direttamente",
  "This store does not take {x} orders through Zuvazizaver":
    "Questo negozio non accetta ordini {x} tramite Zuvazizaver",
  "This store has no menu yet": "Questo negozio non ha ancora un menu",
  "This store is not switched on for Zuvazizaver in Korvu HQ":
    "Questo negozio non è attivato per Zuvazizaver in Korvu HQ",
  "This store is not taking orders right now": "Questo negozio al momento non accetta ordini",
  "This store needs two stock counts": "Questo negozio richiede due inventari",
  "This store's menu has no kitchen stations with times":
    "Il menu di questo negozio non ha postazioni di cucina con tempi impostati",
  "This store's till lets head office add {x} screens only.":
    "La cassa di questo negozio consente alla sede di aggiungere solo schermi {x}.",
  "This store's tills use every order-number slot, so it can't take a browser till. Raise the store's till slots, or add a kitchen screen or menu board instead.":
    "Le casse di questo negozio occupano tutte le serie di numeri d'ordine, quindi non si può aggiungere una cassa browser. Aumenta le serie per le casse del negozio, oppure aggiungi uno schermo cucina o un menu board.",
  "This swap was already {state}": "Questo scambio è già stato {state}",
  "This table code is not valid": "Questo codice tavolo non è valido",
  "This tablet is offline: switch it on and connect it to the internet first":
    "Questo tablet è offline: prima accendilo e collegalo a internet",
  "This template belongs to head office or another brand.":
    "Questo modello appartiene alla sede o a un altro marchio.",
  "This template belongs to head office or another brand. Save it as a new one.":
    "Questo modello appartiene alla sede o a un altro marchio. Salvalo come nuovo modello.",
  "This template is not used for {kind} assessments": "Questo modello non si usa per le valutazioni {kind}",
  "This test account can only order from the demo restaurant":
    "Questo account di prova può ordinare solo dal ristorante demo",
  "This till has no standby copy of the store key yet. It gets one from the main till over the store network; once it has one, try again.":
    "Questa cassa non ha ancora una copia di riserva della chiave del negozio. La riceve dalla cassa principale tramite la rete del negozio; quando l'avrà ricevuta, riprova.",
  "This till is already the main till": "Questa cassa è già la cassa principale",
  "This till is offline: switch it on and connect it to the internet first":
    "Questa cassa è offline: prima accendila e collegala a internet",
  "This tracking link has expired": "Questo link di tracciamento è scaduto",
  "This upload has expired: start it again.": "Questo caricamento è scaduto: avvialo di nuovo.",
  "This voucher belongs to another account": "Questo buono appartiene a un altro account",
  "This voucher expired on {x}": "Questo buono è scaduto il {x}",
  "This voucher has been used": "Questo buono è già stato usato",
  "This voucher has been used up": "Questo buono è esaurito",
  "This voucher has expired": "Questo buono è scaduto",
  "This voucher has no balance left": "Questo buono non ha più saldo",
  "This voucher is not valid at this store": "Questo buono non è valido in questo negozio",
  "This voucher is not valid here": "Questo buono non è valido qui",
  "This voucher was cancelled{x}": "Questo buono è stato annullato{x}",
  "Those stores have no published menu yet": "Quei negozi non hanno ancora un menu pubblicato",
  "Time-of-day changes are discounts only: from 1% to 50% off. Korvu does not raise prices at busy times.":
    "Le variazioni per fascia oraria sono solo sconti: da 1% a 50% in meno. Korvu non aumenta i prezzi nelle ore di punta.",
  "Time: HH:MM": "Orario: HH:MM",
  "Time: HH:MM (store time)": "Orario: HH:MM (ora del negozio)",
  "Too many attempts. Try again in {x}.": "Troppi tentativi. Riprova tra {x}.",
  "Too many checks just now. Wait a minute.": "Troppi controlli in questo momento. Attendi un minuto.",
  "Too many codes for this number. Try again in 10 minutes":
    "Troppi codici per questo numero. Riprova tra 10 minuti",
  "Too many remote views right now: try again in a few minutes":
    "Troppe visualizzazioni remote al momento: riprova tra qualche minuto",
  "Too many requests from this network. Try again later":
    "Troppe richieste da questa rete. Riprova più tardi",
  "Too many requests just now. Please email {DEMO_INBOX} instead.":
    "Troppe richieste in questo momento. Scrivi invece a {DEMO_INBOX}.",
  "Too many searches, wait a moment": "Troppe ricerche, attendi un momento",
  'Too many values in the "{label}" filter.': 'Troppi valori nel filtro "{label}".',
  "Too many wrong PINs. Wait 5 minutes": "Troppi PIN errati. Attendi 5 minuti",
  "Too many wrong codes. Ask for a new one": "Troppi codici errati. Chiedine uno nuovo",
  "Top up between R20 and R2000": "Ricarica tra R20 e R2000",
  "Top-ups are not available on this test account":
    "Le ricariche non sono disponibili su questo account di prova",
  "Training media is not set up on this server":
    "I media per la formazione non sono configurati su questo server",
  "Training on your phone is off: do it on the till":
    "La formazione sul telefono è disattivata: seguila in cassa",
  "Turn on an authenticator app or add a passkey (My account) to change server settings.":
    "Attiva un'app di autenticazione o aggiungi una passkey (Il mio account) per modificare le impostazioni del server.",
  "Turn on an authenticator app or add a passkey (My account) to use the platform console.":
    "Attiva un'app di autenticazione o aggiungi una passkey (Il mio account) per usare la console della piattaforma.",
  "Turn on an authenticator app or add a passkey (My account) to use the reseller console.":
    "Attiva un'app di autenticazione o aggiungi una passkey (Il mio account) per usare la console del rivenditore.",
  "Turn on an authenticator app or add a passkey in HQ (My account) first.":
    "Prima attiva un'app di autenticazione o aggiungi una passkey in HQ (Il mio account).",
  "Turn on an authenticator app or add a passkey in My account before using HQ.":
    "Attiva un'app di autenticazione o aggiungi una passkey in Il mio account prima di usare HQ.",
  "Turn on at least one service": "Attiva almeno un servizio",
  'Two accounts are called "{name}"': 'Due conti si chiamano "{name}"',
  'Two accounts use the code "{id}"': 'Due conti usano il codice "{id}"',
  'Two locations use the code "{id}"': 'Due ubicazioni usano il codice "{id}"',
  "Two roles are called {name}": "Due ruoli si chiamano {name}",
  "Two tables are called {id}": "Due tavoli si chiamano {id}",
  "Type a bit more of the address": "Digita qualche altro carattere dell'indirizzo",
  "Type a question first.": "Scrivi prima una domanda.",
  "Type or say a question first.": "Prima scrivi o detta una domanda.",
  "Type the access code the device shows (6 letters and digits), e.g. K7M-4QX":
    "Digita il codice di accesso mostrato dal dispositivo (6 lettere e cifre), ad es. K7M-4QX",
  "Type the address to send the test to.": "Digita l'indirizzo a cui inviare la prova.",
  "Type the business name ({name}) to confirm.": "Digita il nome dell'attività ({name}) per confermare.",
  "Type the client id ({org}) to confirm.": "Digita l'ID del cliente ({org}) per confermare.",
  "Type the number to send to, with its country code (27…).":
    "Digita il numero del destinatario, con il prefisso internazionale (27…).",
  "Uber Eats": "Uber Eats",
  "Uber Eats orders come through Zuvazizaver or not at all.":
    "Gli ordini Uber Eats arrivano tramite Zuvazizaver oppure non arrivano affatto.",
  "Uber Eats orders come through Zuvazizaver, Uber Eats directly, or not at all.":
    "Gli ordini Uber Eats arrivano tramite Zuvazizaver, direttamente da Uber Eats, oppure non arrivano affatto.",
  "Uber gave no access token": "Uber non ha fornito un token di accesso",
  "Uber refused the sign-in: {x}": "Uber ha rifiutato l'accesso: {x}",
  "Uber sent no authorization code.": "Uber non ha inviato un codice di autorizzazione.",
  "Uber switched the integration off for this store (store.deprovisioned)":
    "Uber ha disattivato l'integrazione per questo negozio (store.deprovisioned)",
  "Uber token answer is not JSON": "La risposta del token Uber non è JSON",
  "Uber token request failed: HTTP {status}{x}": "Richiesta del token Uber non riuscita: HTTP {status}{x}",
  Unknown: "Sconosciuto",
  "Unknown Mr D restaurant or menu": "Ristorante o menu Mr D sconosciuto",
  "Unknown account line {k}": "Voce contabile sconosciuta {k}",
  "Unknown action": "Azione sconosciuta",
  'Unknown breakdown "{d}".': 'Suddivisione sconosciuta "{d}".',
  "Unknown colour scheme": "Combinazione di colori sconosciuta",
  "Unknown daypart {key}": "Fascia del giorno sconosciuta {key}",
  "Unknown deal {deal}": "Offerta sconosciuta {deal}",
  "Unknown floor item {x}": "Elemento della sala sconosciuto {x}",
  'Unknown health check "{bad}"': 'Controllo di stato sconosciuto "{bad}"',
  'Unknown health check "{id}"': 'Controllo di stato sconosciuto "{id}"',
  "Unknown item {sku}": "Articolo sconosciuto {sku}",
  "Unknown layout: {x}": "Layout sconosciuto: {x}",
  'Unknown measure "{m}".': 'Misura sconosciuta "{m}".',
  'Unknown measure "{x}".': 'Misura sconosciuta "{x}".',
  "Unknown model {model}": "Modello sconosciuto {model}",
  'Unknown period "{x}".': 'Periodo sconosciuto "{x}".',
  "Unknown permission {s}.": "Permesso sconosciuto {s}.",
  'Unknown planning setting "{k}"': 'Impostazione di pianificazione sconosciuta "{k}"',
  "Unknown service {k}": "Servizio sconosciuto {k}",
  "Unknown station {code}": "Postazione sconosciuta {code}",
  "Unknown stock item {code}": "Articolo di magazzino sconosciuto {code}",
  "Unknown store": "Negozio sconosciuto",
  "Unknown store type {type}": "Tipo di negozio sconosciuto {type}",
  'Unknown tool "{k}"': 'Strumento sconosciuto "{k}"',
  "Unknown update {k}": "Aggiornamento sconosciuto {k}",
  "Unknown voucher": "Buono sconosciuto",
  "Unknown voucher number": "Numero del buono sconosciuto",
  "Up to 100 lines on a quote": "Fino a 100 righe in un preventivo",
  "Up to 40 locations per store": "Fino a 40 ubicazioni per negozio",
  "Up to 60 expense accounts": "Fino a 60 conti spese",
  "Up to {MAX_DAYS} days at a time": "Fino a {MAX_DAYS} giorni alla volta",
  "Up to {MAX_NUMBERS} numbers.": "Fino a {MAX_NUMBERS} numeri.",
  "Upload a JPG, PNG or WebP picture, or an MP4 (H.264) or WebM video.":
    "Carica un'immagine JPG, PNG o WebP, oppure un video MP4 (H.264) o WebM.",
  "Upload a PDF or a photo (JPEG, PNG or WebP) of the menu":
    "Carica un PDF o una foto (JPEG, PNG o WebP) del menu",
  "Upload a PNG, JPEG or WebP image": "Carica un'immagine PNG, JPEG o WebP",
  "Upload a WebM video (this Matroska file is not WebM).":
    "Carica un video WebM (questo file Matroska non è WebM).",
  "Upload an MP4 or WebM video, a JPG, PNG or WebP picture, or a PDF.":
    "Carica un video MP4 o WebM, un'immagine JPG, PNG o WebP, oppure un PDF.",
  "Use 3 to 30 letters, digits or dashes for your address.":
    "Usa da 3 a 30 lettere, cifre o trattini per il tuo indirizzo.",
  "Use a public address on your own domain.": "Usa un indirizzo pubblico sul tuo dominio.",
  "Use an address on your own domain, not a Korvu one.":
    "Usa un indirizzo sul tuo dominio, non su un dominio Korvu.",
  "Use at least 12 characters for your password.": "Usa almeno 12 caratteri per la tua password.",
  "Use only letters, digits and dashes for your address.":
    "Usa solo lettere, cifre e trattini per il tuo indirizzo.",
  "Use the form on korvu.example.": "Usa il modulo su korvu.example.",
  "Use the passphrase you set in PayFast (Settings → Developer settings → Salt passphrase): 6 to 100 letters, numbers or symbols, no space at the start or end.":
    "Usa la passphrase che hai impostato in PayFast (Settings → Developer settings → Salt passphrase): da 6 a 100 lettere, numeri o simboli, senza spazi all'inizio o alla fine.",
  "Used on {x}: choose another design there first.": "In uso su {x}: scegli prima un altro design lì.",
  "Uses is 1 to 1000, or unlimited": "Gli utilizzi sono da 1 a 1000, oppure illimitati",
  "VAT rate must be like 0.15 (or 0 for zero-rated)":
    "L'aliquota IVA deve avere il formato 0.15 (o 0 per aliquota zero)",
  Videos: "Video",
  "Wait a moment before trying again.": "Attendi un momento prima di riprovare.",
  "Wait {x}s before asking for a new code": "Attendi {x}s prima di chiedere un nuovo codice",
  "Wasabi has no region {r}.": "Wasabi non ha una regione {r}.",
  "Wastage must be between 0% and 90%": "Gli sprechi devono essere tra 0% e 90%",
  "We can't send codes right now. Please try again later":
    "Non possiamo inviare codici al momento. Riprova più tardi",
  "We can't send login codes right now. Please try again later":
    "Non possiamo inviare codici di accesso al momento. Riprova più tardi",
  "We couldn't send the email just now. Please try again in a few minutes.":
    "Non siamo riusciti a inviare l'email. Riprova tra qualche minuto.",
  "Website must be an http(s) address": "Il sito web deve essere un indirizzo http(s)",
  "Weekday targets: seven amounts, Sunday first":
    "Obiettivi per giorno della settimana: sette importi, a partire dalla domenica",
  "What was read back is not what was written.": "I dati riletti non corrispondono a quelli scritti.",
  WhatsApp: "WhatsApp",
  "Where must it be delivered?": "Dove va consegnato?",
  "Which item?": "Quale articolo?",
  "Which stock item?": "Quale articolo di magazzino?",
  "Which till?": "Quale cassa?",
  "Who is the quote for?": "Per chi è il preventivo?",
  "Whose case file?": "Il fascicolo di chi?",
  "Wrong PIN": "PIN errato",
  "Wrong backup passphrase, or the file is damaged.":
    "Passphrase di backup errata, oppure il file è danneggiato.",
  "Wrong code": "Codice errato",
  "Wrong delivery PIN": "PIN di consegna errato",
  "Wrong user or password": "Utente o password errati",
  "You already have access to this client.": "Hai già accesso a questo cliente.",
  "You already see your own organisation in HQ.": "Vedi già la tua organizzazione in HQ.",
  "You are asking very quickly. Wait a minute and try again.":
    "Stai facendo domande troppo in fretta. Attendi un minuto e riprova.",
  "You are not on this course": "Non risulti tra gli iscritti a questo corso",
  "You are not on this store's staff list": "Non sei nell'elenco del personale di questo negozio",
  "You are running reports very quickly. Wait a minute and try again.":
    "Stai eseguendo report troppo in fretta. Attendi un minuto e riprova.",
  "You asked for this leave already: it is waiting for your manager":
    "Hai già richiesto questa assenza: è in attesa del tuo responsabile",
  "You can change your own brand only": "Puoi modificare solo il tuo marchio",
  "You can view this report but not change it. Save a copy instead.":
    "Puoi vedere questo report ma non modificarlo. Salvane una copia.",
  "You can't change pay at the table": "Non puoi modificare il pagamento al tavolo",
  "You can't change quotes": "Non puoi modificare i preventivi",
  "You can't change supplier prices": "Non puoi modificare i prezzi dei fornitori",
  "You can't change supplier terms": "Non puoi modificare le condizioni dei fornitori",
  "You can't change suppliers": "Non puoi modificare i fornitori",
  "You can't change these settings": "Non puoi modificare queste impostazioni",
  "You can't change this store's kitchen times": "Non puoi modificare i tempi di cucina di questo negozio",
  "You can't make quotes": "Non puoi creare preventivi",
  "You can't record payments on accounts": "Non puoi registrare pagamenti sui conti",
  "You can't record supplier payments": "Non puoi registrare pagamenti ai fornitori",
  "You can't reverse this entry": "Non puoi stornare questa voce",
  "You can't set up kiosks or table codes": "Non puoi configurare chioschi o codici tavolo",
  "You cannot delete yourself.": "Non puoi eliminare il tuo stesso account.",
  "You have already used this voucher": "Hai già usato questo buono",
  "You may not change the training library": "Non puoi modificare la libreria della formazione",
  "You may not change this course": "Non puoi modificare questo corso",
  "You may not change this template": "Non puoi modificare questo modello",
  "You may not do self assessments": "Non puoi svolgere autovalutazioni",
  "You may not make assessment templates": "Non puoi creare modelli di valutazione",
  "You may not make training courses": "Non puoi creare corsi di formazione",
  "You may not publish this course": "Non puoi pubblicare questo corso",
  "You may not publish this template": "Non puoi pubblicare questo modello",
  "Your AI model does not read photos.": "Il tuo modello IA non legge le foto.",
  "Your AI model reads photos but not PDFs. Take photos or screenshots of the menu pages and upload those.":
    "Il tuo modello IA legge le foto ma non i PDF. Fai foto o screenshot delle pagine del menu e carica quelli.",
  "Your Google account's email address is not verified. Verify it at Google, or sign in with your email and password.":
    "L'indirizzo email del tuo account Google non è verificato. Verificalo su Google, oppure accedi con email e password.",
  "Your address cannot start or end with a dash.":
    "Il tuo indirizzo non può iniziare o finire con un trattino.",
  "Your board media would pass the {x} allowance. Delete media you no longer use first.":
    "I media dei tuoi board supererebbero la quota di {x}. Elimina prima i media che non usi più.",
  "Your browser took too long. Please try again.": "Il tuo browser ha impiegato troppo tempo. Riprova.",
  "Your card is being charged for this order. Please wait a moment":
    "È in corso l'addebito di questo ordine sulla tua carta. Attendi un momento",
  "Your cart changed. Please review it again": "Il tuo carrello è cambiato. Ricontrollalo",
  "Your cart is empty": "Il tuo carrello è vuoto",
  "Your order is on its way. Wait a moment before ordering again.":
    "Il tuo ordine è in arrivo. Attendi un momento prima di ordinare di nuovo.",
  "Your password cannot be your email address.": "La tua password non può essere il tuo indirizzo email.",
  "Your request for this client is still waiting.": "La tua richiesta per questo cliente è ancora in attesa.",
  "Your role cannot add events": "Il tuo ruolo non può aggiungere eventi",
  "Your role cannot change labour standards": "Il tuo ruolo non può modificare gli standard di manodopera",
  "Your role cannot change rosters": "Il tuo ruolo non può modificare i turni",
  "Your role cannot change suppliers": "Il tuo ruolo non può modificare i fornitori",
  "Your role cannot change timesheets": "Il tuo ruolo non può modificare i fogli presenze",
  "Your role cannot decide leave": "Il tuo ruolo non può decidere sulle assenze",
  "Your role cannot log leave": "Il tuo ruolo non può registrare assenze",
  "Your training library would pass the {x} allowance. Delete files you no longer use first.":
    "La tua libreria della formazione supererebbe la quota di {x}. Elimina prima i file che non usi più.",
  "Your waiter has been called. They will be with you shortly.":
    "Il tuo cameriere è stato chiamato. Arriverà a breve.",
  "Your wallet still holds {x}. Spend it or ask us to refund it before deleting your account":
    "Il tuo portafoglio contiene ancora {x}. Spendi il credito o chiedici di rimborsarlo prima di eliminare il tuo account",
  'a "from" value is bigger than its "to" value': 'un valore "da" è maggiore del suo valore "a"',
  "a percentage from 1 to 100": "una percentuale da 1 a 100",
  "a point must be worth 1–1000 cents": "un punto deve valere 1–1000 centesimi",
  "a scene uses a picture or video that is not in the media library":
    "una scena usa un'immagine o un video che non è nella libreria dei media",
  "a screen is already on {name}": "c'è già uno schermo su {name}",
  "a slide schedule must end on or after its start date":
    "la programmazione di una slide deve terminare il giorno di inizio o dopo",
  "a staged rollout starts now: publish it without a date, or schedule it without staging":
    "un rilascio graduale parte subito: pubblicalo senza data, oppure programmalo senza fasi",
  "a voucher amount in rand": "un importo del buono in rand",
  "account disabled": "account disattivato",
  "accounts must be a list": "accounts deve essere un elenco",
  "accounts must be an object": "accounts deve essere un oggetto",
  "action must be unlock, lock or release": "action deve essere unlock, lock o release",
  "action: seen, resolved or open": "action: seen, resolved o open",
  "address is outside this store's delivery zones":
    "l'indirizzo è fuori dalle zone di consegna di questo negozio",
  "agreement not found": "contratto non trovato",
  "allow at least one discount reason": "consenti almeno un motivo di sconto",
  "already published; files are immutable, use a new version":
    "già pubblicato; i file non sono modificabili, usa una nuova versione",
  "already started: only its end can change": "già iniziata: si può cambiare solo la fine",
  "amount in cents": "importo in centesimi",
  "amount must be a positive integer": "amount deve essere un numero intero positivo",
  "an order-ready screen has at most {PICKUP_MAX_STAGES} columns before Ready":
    "uno schermo degli ordini pronti ha al massimo {PICKUP_MAX_STAGES} colonne prima di Pronto",
  "another chunk of this upload is still arriving":
    "un altro blocco di questo caricamento è ancora in arrivo",
  "api.example sms {status} {x}: {x2}": "api.example sms {status} {x}: {x2}",
  "app release needs an artifact": "il rilascio di un'app richiede un artefatto",
  "approve, decline or cancel": "approva, rifiuta o annulla",
  "at most 2000 stores at once": "al massimo 2000 negozi alla volta",
  "at most two years at a time": "al massimo due anni alla volta",
  "auth: {denied}": "autenticazione: {denied}",
  "authenticator code required": "codice dell'app di autenticazione richiesto",
  "auto_block must be true or false": "auto_block deve essere true o false",
  "bad JSON": "JSON non valido",
  "bad action": "azione non valida",
  "bad base32": "base32 non valido",
  "bad date {date}": "data non valida {date}",
  "bad json": "json non valido",
  "bad position": "posizione non valida",
  "bad request": "richiesta non valida",
  "bad screen id": "ID schermo non valido",
  "bad signature": "firma non valida",
  "bad status": "stato non valido",
  "bad store": "negozio non valido",
  "bad store id": "ID negozio non valido",
  "bad template": "modello non valido",
  "bad updates": "aggiornamenti non validi",
  "bad voucher payment": "pagamento con buono non valido",
  "bad webhook": "webhook non valido",
  "basis must be last_month or last_year": "basis deve essere last_month o last_year",
  "board release needs a brand and a board release":
    "il rilascio dei board richiede un marchio e un rilascio dei board",
  "body must be JSON": "il corpo deve essere JSON",
  "body must be JSON { data: base64 }": "il corpo deve essere JSON { data: base64 }",
  'body must be a release: { version, pub_date, notes?, platforms: { "<target>-<arch>": { url, signature } } }':
    'il corpo deve essere un rilascio: { version, pub_date, notes?, platforms: { "<target>-<arch>": { url, signature } } }',
  "body too large": "corpo troppo grande",
  "bookings are not available on this server": "le prenotazioni non sono disponibili su questo server",
  "brand has no menu": "il marchio non ha un menu",
  "brand id {brand} belongs to another organisation":
    "l'ID marchio {brand} appartiene a un'altra organizzazione",
  "brand managers release their own brand menu and boards only":
    "i responsabili di marchio rilasciano solo il menu e i board del proprio marchio",
  "brand name required": "nome del marchio richiesto",
  "bundle id must look like com.example.orders": "l'ID del bundle deve avere il formato com.example.orders",
  "campaign not found": "campagna non trovata",
  "catalog release needs a brand": "il rilascio del catalogo richiede un marchio",
  "catalog version must be > {version}": "la versione del catalogo deve essere > {version}",
  "challenge belongs to another account": "la challenge appartiene a un altro account",
  "challenge expired, try again": "challenge scaduta, riprova",
  "channel must be web, app, kiosk or qr": "channel deve essere web, app, kiosk o qr",
  "choose WhatsApp, SMS or email": "scegli WhatsApp, SMS o email",
  "choose a brand": "scegli un marchio",
  "choose a channel": "scegli un canale",
  "choose a different password": "scegli una password diversa",
  "choose a franchisee owner of your organisation":
    "scegli un proprietario affiliato della tua organizzazione",
  "choose a picture or video from the media library for every media slide":
    "scegli un'immagine o un video dalla libreria dei media per ogni slide multimediale",
  "choose one of the brand's wall designs": "scegli uno dei design di parete del marchio",
  "choose pictures or videos from the library first": "scegli prima immagini o video dalla libreria",
  "choose the brand the voucher is for": "scegli il marchio a cui si riferisce il buono",
  "choose where to publish": "scegli dove pubblicare",
  "chunks are at most {x}": "i blocchi sono al massimo di {x}",
  "ciphertext does not open with this key": "il testo cifrato non si apre con questa chiave",
  "ciphertext too short": "testo cifrato troppo corto",
  "client not found": "cliente non trovato",
  "code does not match": "il codice non corrisponde",
  "collection time must be 5–120 minutes": "il tempo di ritiro deve essere di 5–120 minuti",
  "colour must look like #c8102e": "il colore deve avere il formato #c8102e",
  "confirm with your authenticator code, a recovery code or a passkey":
    "conferma con il codice della tua app di autenticazione, un codice di recupero o una passkey",
  "could not make a unique code": "impossibile generare un codice univoco",
  "counter phone must be off, optional or required":
    "il telefono al banco deve essere off, facoltativo o obbligatorio",
  "current password is wrong": "la password attuale è errata",
  "customer data for {org} was sealed with another data master key ({master_id}); restore the right KORVU_DATA_MASTER_KEY / data-master-key.json":
    "i dati dei clienti di {org} sono stati cifrati con un'altra chiave principale dei dati ({master_id}); ripristina il KORVU_DATA_MASTER_KEY / data-master-key.json corretto",
  "customer details are already shown for your role": "i dati dei clienti sono già visibili per il tuo ruolo",
  "customer not found": "cliente non trovato",
  "database {id} ({x}) is closed": "il database {id} ({x}) è chiuso",
  "database {schema} was closed and is still being used":
    "il database {schema} è stato chiuso ed è ancora in uso",
  "date and counts required": "data e conteggi richiesti",
  "dates are YYYY-MM-DD": "le date sono AAAA-MM-GG",
  "dates are YYYY-MM-DD and times HH:MM": "le date sono AAAA-MM-GG e gli orari HH:MM",
  "dates look like 2026-10-14": "le date hanno il formato 2026-10-14",
  'day "{day}": YYYY-MM-DD expected': 'giorno "{day}": atteso AAAA-MM-GG',
  "dayparts must be an object": "dayparts deve essere un oggetto",
  "days: a list of day rows expected": "days: atteso un elenco di righe giornaliere",
  "days: each day once": "days: ogni giorno una sola volta",
  "deactivate or move its {x} store(s) first": "disattiva o sposta prima il suo/i suoi {x} negozio/i",
  "delivery needs customer address, lat and lng": "la consegna richiede indirizzo del cliente, lat e lng",
  "deltaSum: sales come from usage()": "deltaSum: sales come from usage()",
  "discount amount threshold must be R0–R10 000":
    "la soglia dell'importo dello sconto deve essere R0–R10 000",
  "discount is more than the order total": "lo sconto supera il totale dell'ordine",
  "discount must be a whole number of cents": "lo sconto deve essere un numero intero di centesimi",
  "discount threshold must be 0–100%": "la soglia di sconto deve essere 0–100%",
  "discounts must be positive and at most the order total":
    "gli sconti devono essere positivi e non superare il totale dell'ordine",
  "display_id must be text of up to 40 characters":
    "display_id deve essere un testo di al massimo 40 caratteri",
  "document not found": "documento non trovato",
  "document too large": "documento troppo grande",
  "document too large (500 KB of text max)": "documento troppo grande (max 500 KB di testo)",
  "draft is {status}": "la bozza è {status}",
  "draft not found": "bozza non trovata",
  "driver_pin: 4 to 6 digits": "driver_pin: da 4 a 6 cifre",
  "email already in use": "email già in uso",
  "email is not configured on this server": "l'email non è configurata su questo server",
  "email not configured": "email non configurata",
  "embedder returned {x} vectors for {x2} passages":
    "il modello di embedding ha restituito {x} vettori per {x2} passaggi",
  "enter at least 6 digits of the phone number": "inserisci almeno 6 cifre del numero di telefono",
  "event must be view, cta_click or form_start": "event deve essere view, cta_click o form_start",
  "expected offset {received}": "offset atteso {received}",
  "fields are short strings": "i campi sono stringhe brevi",
  "file must name a .zip uploaded to /updates/files/":
    "file deve indicare uno .zip caricato in /updates/files/",
  "file must name an .apk uploaded to /updates/files/":
    "file deve indicare un .apk caricato in /updates/files/",
  "floor plan must be an object": "la pianta della sala deve essere un oggetto",
  "franchisor admins only": "solo amministratori del franchisor",
  "from must be on or before to": "from deve essere uguale o precedente a to",
  "from/to must be YYYY-MM-DD": "from/to devono essere AAAA-MM-GG",
  "from/to must be YYYY-MM-DD, from first": "from/to devono essere AAAA-MM-GG, prima from",
  "give a reason — the store sees it on its tills": "indica un motivo — il negozio lo vede sulle sue casse",
  "give a start date and time with the end": "insieme alla fine indica data e ora di inizio",
  "give the campaign a name": "dai un nome alla campagna",
  'give the reason (e.g. "customer asked by email on 3 Oct")':
    'indica il motivo (ad es. "richiesto dal cliente via email il 3 ott")',
  'give the reason (e.g. "sale agreement signed 1 Oct")':
    'indica il motivo (ad es. "contratto di vendita firmato il 1 ott")',
  "give the segment a name": "dai un nome al segmento",
  "graph 503": "graph 503",
  "graph {status}: {msg}": "graph {status}: {msg}",
  "halt or roll back a running release before closing it":
    "interrompi o annulla un rilascio in corso prima di chiuderlo",
  "holidays: a list": "holidays: un elenco",
  "icon {size} must be a PNG image": "l'icona {size} deve essere un'immagine PNG",
  "id (your order id) is required: up to 64 letters, digits, dots, dashes, colons or underscores":
    "id (il tuo ID ordine) è obbligatorio: fino a 64 lettere, cifre, punti, trattini, due punti o trattini bassi",
  "id is required": "id è obbligatorio",
  "identity does not belong to this store": "l'identità non appartiene a questo negozio",
  "image not found": "immagine non trovata",
  "invalid API token": "token API non valido",
  "invalid JSON": "JSON non valido",
  "items: at least one item is required": "items: è obbligatorio almeno un articolo",
  "items: at most 100 items": "items: al massimo 100 articoli",
  "items[{i}] must be an object": "items[{i}] deve essere un oggetto",
  "items[{i}].options must be a list": "items[{i}].options deve essere un elenco",
  "items[{i}].options[{j}] needs a group, an id and a quantity from 1 to 20":
    "items[{i}].options[{j}] richiede un gruppo, un id e una quantità da 1 a 20",
  "items[{i}].quantity must be a whole number from 1 to 99":
    "items[{i}].quantity deve essere un numero intero da 1 a 99",
  "items[{i}].unit_price must be a whole number of cents":
    "items[{i}].unit_price deve essere un numero intero di centesimi",
  'items[{i}]: {name} needs a size (group "size")': 'items[{i}]: {name} richiede un formato (gruppo "size")',
  "items[{i}]: {x}": "items[{i}]: {x}",
  "items[{n}]: modifier {x} is not on this store's Mr D menu":
    "items[{n}]: la variante {x} non è nel menu Mr D di questo negozio",
  "items[{n}]: no item code": "items[{n}]: nessun codice articolo",
  "items[{n}]: option {x} is not on this store's Uber Eats menu":
    "items[{n}]: l'opzione {x} non è nel menu Uber Eats di questo negozio",
  "keep between 0% and 50% back as the control group": "tieni da parte tra 0% e 50% come gruppo di controllo",
  "keep notes under 1000 characters": "mantieni le note sotto i 1000 caratteri",
  "key: the TheSportsDB key, or null to remove it": "key: la chiave TheSportsDB, oppure null per rimuoverla",
  "lat and lng required": "lat e lng richiesti",
  "layout belongs to another brand": "il layout appartiene a un altro marchio",
  "lines required": "righe richieste",
  "location out of range": "posizione fuori intervallo",
  "logo is too large (keep it under about 200 KB)":
    "il logo è troppo grande (mantienilo sotto i 200 KB circa)",
  "logo must be an https URL or an uploaded image": "il logo deve essere un URL https o un'immagine caricata",
  "malformed webhook": "webhook malformato",
  "manifest is for {app}": "il manifest è per {app}",
  "measure results over 1 to 90 days": "misura i risultati su 1-90 giorni",
  "method not allowed": "metodo non consentito",
  "metric {id}: unsupported aggregate with a filter":
    "metrica {id}: aggregazione non supportata con un filtro",
  "minimum order for {name} is {x}": "l'ordine minimo per {name} è {x}",
  "minimum redemption must be 0–100 000 points": "il riscatto minimo deve essere di 0–100 000 punti",
  "missing or malformed API token": "token API mancante o malformato",
  "mock {s}": "mock {s}",
  "mode must be stop or lock": "mode deve essere stop o lock",
  "month must be YYYY-MM": "il mese deve essere AAAA-MM",
  "more bytes than the size given at the start": "più byte della dimensione indicata all'inizio",
  "name required": "nome richiesto",
  "native and v must be versions like 1.0.7 or 1.0.7.2":
    "native e v devono essere versioni come 1.0.7 o 1.0.7.2",
  "never opened on this worker": "mai aperto su questo worker",
  "new password must be at least 12 characters": "la nuova password deve essere di almeno 12 caratteri",
  "no Anthropic API key is set (Platform → Settings)":
    "non è impostata nessuna chiave API Anthropic (Piattaforma → Impostazioni)",
  "no Google account is linked": "nessun account Google collegato",
  "no Google account known for {name}": "nessun account Google noto per {name}",
  "no WhatsApp number for {brandId}": "nessun numero WhatsApp per {brandId}",
  "no WhatsApp settings for phone number ID {phoneNumberId}":
    "nessuna impostazione WhatsApp per il Phone number ID {phoneNumberId}",
  "no brand on this account": "nessun marchio su questo account",
  "no data master key: set KORVU_DATA_MASTER_KEY or restore {file}":
    "nessuna chiave principale dei dati: imposta KORVU_DATA_MASTER_KEY o ripristina {file}",
  "no link for {ref}": "nessun collegamento per {ref}",
  "no menu published for this store": "nessun menu pubblicato per questo negozio",
  "no menu published yet": "ancora nessun menu pubblicato",
  "no one in this segment has said yes to {x} specials":
    "nessuno in questo segmento ha acconsentito alle promozioni via {x}",
  "no passkeys for {rpId} on this account: use your authenticator app or an emailed code":
    "nessuna passkey per {rpId} su questo account: usa la tua app di autenticazione o un codice via email",
  "no passkeys for {rpId} on this account: use your authenticator code":
    "nessuna passkey per {rpId} su questo account: usa il codice della tua app di autenticazione",
  "no passkeys on this account": "nessuna passkey su questo account",
  "no release": "nessun rilascio",
  "no release published for this app": "nessun rilascio pubblicato per questa app",
  "no release {x}": "nessun rilascio {x}",
  "no sms provider": "nessun provider sms",
  "no stores in that target": "nessun negozio in quella destinazione",
  "no stores match": "nessun negozio corrisponde",
  "no stores on this account": "nessun negozio su questo account",
  "no stores to release to": "nessun negozio a cui rilasciare",
  "no such lead": "lead inesistente",
  "no targets given": "nessuna destinazione indicata",
  "no till web update {x} is published": "nessun aggiornamento web della cassa {x} è pubblicato",
  "no user with email {email}": "nessun utente con email {email}",
  "not JSON": "non è JSON",
  "not a PNG, JPEG or WebP file": "non è un file PNG, JPEG o WebP",
  "not a Stripe event": "non è un evento Stripe",
  "not a service account key": "non è una chiave di un account di servizio",
  "not allowed": "non consentito",
  "not allowed to change this brand": "non è consentito modificare questo marchio",
  "not allowed to change this store": "non è consentito modificare questo negozio",
  "not allowed to create a {role}": "non è consentito creare un {role}",
  "not allowed to decide this": "non è consentito prendere questa decisione",
  "not allowed to make this user a {role}": "non è consentito rendere questo utente un {role}",
  "not allowed: releases": "non consentito: rilasci",
  "not allowed: till app releases": "non consentito: rilasci dell'app cassa",
  "not allowed: {action}": "non consentito: {action}",
  "not available in a support session": "non disponibile in una sessione di supporto",
  "not found": "non trovato",
  "not from korvu.example": "non proviene da korvu.example",
  "not live": "non attivo",
  "not published yet": "non ancora pubblicato",
  "not your access": "non è il tuo accesso",
  "not your brand": "non è il tuo marchio",
  "off-site backup is not available on this server": "il backup esterno non è disponibile su questo server",
  "ollama embed {status}": "ollama embed {status}",
  "ollama {status}": "ollama {status}",
  "one Postgres URL per process": "un solo URL Postgres per processo",
  "only a franchisor admin can change the organisation":
    "solo un amministratore del franchisor può modificare l'organizzazione",
  "only a franchisor admin or the store owner can connect tills":
    "solo un amministratore del franchisor o il proprietario del negozio può collegare le casse",
  "only franchisor admins can re-index a document":
    "solo gli amministratori del franchisor possono reindicizzare un documento",
  "only its owner changes this campaign": "solo il suo proprietario modifica questa campagna",
  "only its owner changes this segment": "solo il suo proprietario modifica questo segmento",
  "only its owner deletes this segment": "solo il suo proprietario elimina questo segmento",
  "only the brand changes its board schedules": "solo il marchio modifica le programmazioni dei suoi board",
  "only the brand designs board templates": "solo il marchio progetta i modelli dei board",
  "only the brand designs its menu boards": "solo il marchio progetta i suoi menu board",
  "only the brand manages its board media": "solo il marchio gestisce i media dei suoi board",
  "only the brand publishes its menu boards": "solo il marchio pubblica i suoi menu board",
  "only the brand runs staged rollouts": "solo il marchio esegue rilasci graduali",
  "only the brand schedules promos": "solo il marchio programma le promozioni",
  "only the brand sets this for all its stores": "solo il marchio lo imposta per tutti i suoi negozi",
  "only the brand uploads its board media": "solo il marchio carica i media dei suoi board",
  "only the franchisor or the brand manager can change brand settings":
    "solo il franchisor o il responsabile del marchio può modificare le impostazioni del marchio",
  "only the franchisor's admins delete a customer":
    "solo gli amministratori del franchisor eliminano un cliente",
  "only the franchisor's admins export a customer's data":
    "solo gli amministratori del franchisor esportano i dati di un cliente",
  "only the franchisor's admins set customer data retention":
    "solo gli amministratori del franchisor impostano la conservazione dei dati dei clienti",
  "only the franchisor's admins transfer stores":
    "solo gli amministratori del franchisor trasferiscono i negozi",
  "only the organisation admin manages shared media":
    "solo l'amministratore dell'organizzazione gestisce i media condivisi",
  "only the organisation admin uploads shared media":
    "solo l'amministratore dell'organizzazione carica i media condivisi",
  "only the owner level can delete this document":
    "solo il livello proprietario può eliminare questo documento",
  "only your organisation's admins manage Korvu support access":
    "solo gli amministratori della tua organizzazione gestiscono l'accesso del supporto Korvu",
  "only your organisation's admins see this":
    "solo gli amministratori della tua organizzazione possono vederlo",
  "order details missing (real adapter must fetch resource_href)":
    "mancano i dettagli dell'ordine (l'adattatore reale deve recuperare resource_href)",
  "order has no items": "l'ordine non ha articoli",
  "order not found": "ordine non trovato",
  "order submission is not available on this cloud": "l'invio degli ordini non è disponibile su questo cloud",
  "org not found": "organizzazione non trovata",
  "org required": "organizzazione richiesta",
  "orgWhatsApp: no Graph port": "orgWhatsApp: no Graph port",
  "otp_code: 6 digits": "otp_code: 6 cifre",
  "owner_password: at least 16 characters": "owner_password: almeno 16 caratteri",
  "part, parts and sha256 are required": "part, parts e sha256 sono obbligatori",
  "passkey belongs to another account": "la passkey appartiene a un altro account",
  "passkey not accepted": "passkey non accettata",
  "passkey not accepted: {x}": "passkey non accettata: {x}",
  "password is wrong": "la password è errata",
  "password must be at least 10 characters": "la password deve essere di almeno 10 caratteri",
  "paste reviews or choose a CSV file": "incolla le recensioni o scegli un file CSV",
  "pct must be between -90 and 500": "pct deve essere tra -90 e 500",
  "percent must be 1-100": "percent deve essere 1-100",
  "pick a brand": "scegli un marchio",
  "pick a region": "scegli una regione",
  "pick at most 400 days": "scegli al massimo 400 giorni",
  "pick at most {MAX_DAYS} days": "scegli al massimo {MAX_DAYS} giorni",
  "pickup_at must be an ISO 8601 date and time, e.g. 2026-10-26T18:30:00+02:00":
    "pickup_at deve essere una data e ora ISO 8601, ad es. 2026-10-26T18:30:00+02:00",
  "platform must be ubereats or mrd": "platform deve essere ubereats o mrd",
  "platforms must be ubereats and/or mrd": "platforms deve essere ubereats e/o mrd",
  "points expiry must be 30–3650 days, or never":
    "la scadenza dei punti deve essere di 30–3650 giorni, oppure mai",
  "points per rand must be 0–10": "i punti per rand devono essere 0–10",
  "prepare() takes exactly one statement": "prepare() takes exactly one statement",
  "price override threshold must be 0–100%": "la soglia di modifica del prezzo deve essere 0–100%",
  "privacy policy": "informativa sulla privacy",
  "products must be an object": "products deve essere un oggetto",
  "project_id, client_email or private_key missing": "manca project_id, client_email o private_key",
  "promo must end after it starts": "la promozione deve finire dopo l'inizio",
  "pub must be an Ed25519 public key (base64url)": "pub deve essere una chiave pubblica Ed25519 (base64url)",
  "publish board releases from Menu boards (staged)":
    "pubblica i rilasci dei board da Menu board (in modo graduale)",
  "publish your own store's scenes one store at a time":
    "pubblica le scene del tuo negozio un negozio alla volta",
  "publish_menu is true or false.": "publish_menu è true o false.",
  "q required": "q richiesto",
  "rate limit exceeded": "limite di frequenza superato",
  "rate_per_min must be a whole number from 1 to {MAX_RATE_PER_MIN}":
    "rate_per_min deve essere un numero intero da 1 a {MAX_RATE_PER_MIN}",
  "redemption_id required": "redemption_id richiesto",
  "ref: 1 to 80 letters, digits or . _ : -": "ref: da 1 a 80 lettere, cifre o . _ : -",
  "refusing to write outside {dir}: {rel}": "scrittura fuori da {dir} rifiutata: {rel}",
  "region name required": "nome della regione richiesto",
  "region {id} is locked by the brand": "la regione {id} è bloccata dal marchio",
  "release is {state}": "il rilascio è {state}",
  "release not found": "rilascio non trovato",
  "release the Android and iPhone web update on its own, not with desktop builds":
    "rilascia l'aggiornamento web per Android e iPhone da solo, non insieme alle build desktop",
  "release {name} is still running": "il rilascio {name} è ancora in corso",
  "replayed request": "richiesta ripetuta",
  "review_phone: not a phone number": "review_phone: non è un numero di telefono",
  "reward SMS is off, no_app or always": "l'SMS premio è off, no_app o always",
  "rollout_pct must be 0 to 100": "rollout_pct deve essere tra 0 e 100",
  "s are": "s are",
  "scope {scope} required": "scope {scope} richiesto",
  "scopes required": "scopes richiesti",
  "search by meaning is not set up on this server":
    "la ricerca per significato non è configurata su questo server",
  "segment not found": "segmento non trovato",
  "service must be delivery or collection": "service deve essere delivery o collection",
  "services must be an object": "services deve essere un oggetto",
  "session required": "sessione richiesta",
  "set between 6 and 120 months after the last visit, or keep customer details":
    "imposta tra 6 e 120 mesi dopo l'ultima visita, oppure conserva i dati dei clienti",
  "set the points per R1 paid before switching rewards on at the tills":
    "imposta i punti per ogni R1 pagato prima di attivare i premi alle casse",
  "sha256 does not match the uploaded file": "sha256 non corrisponde al file caricato",
  "sha256 mismatch; upload again": "sha256 non corrispondente; carica di nuovo",
  "sha256 must be 64 hex characters": "sha256 deve essere di 64 caratteri esadecimali",
  "sha256 or size does not match the uploaded file": "sha256 o size non corrisponde al file caricato",
  "sign in required": "accesso richiesto",
  "sign-in expired, enter your password again": "accesso scaduto, inserisci di nuovo la tua password",
  "signature does not match a key in this build": "la firma non corrisponde a nessuna chiave di questa build",
  "size required": "dimensione richiesta",
  "sms {status}": "sms {status}",
  "snapshot of {x} failed (exit {c})": "snapshot di {x} non riuscito (codice di uscita {c})",
  "someone else must approve your own request": "la tua richiesta deve essere approvata da un'altra persona",
  "source: lower-case letters, digits and dashes": "source: lettere minuscole, cifre e trattini",
  "staff_pin: 4 or 6 digits": "staff_pin: 4 o 6 cifre",
  "staged rollouts are not available on this server":
    "i rilasci graduali non sono disponibili su questo server",
  "standards: a list of roles": "standards: un elenco di ruoli",
  "stations must be an object": "stations deve essere un oggetto",
  "stock usage: period too long": "consumi di magazzino: periodo troppo lungo",
  "store belongs to another brand": "il negozio appartiene a un altro marchio",
  "store code {code} is already used": "il codice negozio {code} è già in uso",
  "store id {sid} already belongs to another organisation":
    "l'ID negozio {sid} appartiene già a un'altra organizzazione",
  "store id {store} belongs to another organisation":
    "l'ID negozio {store} appartiene a un'altra organizzazione",
  "store is closed": "il negozio è chiuso",
  "store managers can set open, busy or paused":
    "i responsabili del negozio possono impostare aperto, occupato o in pausa",
  "store name required": "nome del negozio richiesto",
  "store not found": "negozio non trovato",
  "store, from and to (ms, at most 92 days)": "store, from e to (ms, al massimo 92 giorni)",
  "support email is not valid": "l'email del supporto non è valida",
  "support sessions cannot change this user's settings":
    "le sessioni di supporto non possono modificare le impostazioni di questo utente",
  "switch_over: YYYY-MM-DD or null": "switch_over: AAAA-MM-GG o null",
  "that email address does not look right": "quell'indirizzo email non sembra corretto",
  "that email already has an HQ sign-in: choose the existing franchisee instead":
    "quell'email ha già un accesso HQ: scegli invece l'affiliato esistente",
  "that franchisee already owns this store": "quell'affiliato è già proprietario di questo negozio",
  "that window is already over": "quella fascia oraria è già terminata",
  "the brand does not let stores make their own wall scenes":
    "il marchio non consente ai negozi di creare le proprie scene di parete",
  "the end must be after the start": "la fine deve essere successiva all'inizio",
  "the hand-over time cannot be in the past": "l'orario del passaggio di consegne non può essere nel passato",
  "the new owner's email address is needed": "serve l'indirizzo email del nuovo proprietario",
  "the platform console is for Korvu staff": "la console della piattaforma è riservata al personale Korvu",
  "the reward voucher must be valid for 7 to 1095 days":
    "il buono premio deve essere valido da 7 a 1095 giorni",
  "the reward voucher must be worth R1 to R10 000": "il buono premio deve valere da R1 a R10 000",
  "the reward voucher needs a number of points from 1 to 1 000 000":
    "il buono premio richiede un numero di punti da 1 a 1 000 000",
  "the start date is after the end date": "la data di inizio è successiva alla data di fine",
  "the till said no": "la cassa ha rifiutato",
  "the till was offline": "la cassa era offline",
  "these {x}": "questi {x}",
  "this brand has no store to preview with": "questo marchio non ha un negozio con cui fare l'anteprima",
  "this build has no OTA public key — run tools/publish-ota keygen, then make a store release":
    "questa build non ha una chiave pubblica OTA — esegui tools/publish-ota keygen, poi crea un rilascio per gli app store",
  "this cloud database cannot delete stores": "questo database cloud non può eliminare negozi",
  "this code is wrong or has expired: create a new one in HQ":
    "questo codice è errato o scaduto: creane uno nuovo in HQ",
  "this code is wrong or has expired: on the store's till, choose Link this store to head office again":
    "questo codice è errato o scaduto: sulla cassa del negozio, scegli di nuovo Collega questo punto vendita alla sede",
  "this passkey is already registered": "questa passkey è già registrata",
  "this passkey was made for {x}: sign in with your password here, then add a passkey for this address in My account":
    "questa passkey è stata creata per {x}: accedi qui con la tua password, poi aggiungi una passkey per questo indirizzo in Il mio account",
  "this request was not signed by the store": "questa richiesta non è stata firmata dal negozio",
  "this schedule is {state}": "questa programmazione è {state}",
  "this store already has a transfer waiting": "questo negozio ha già un trasferimento in attesa",
  "this store is already linked to head office": "questo negozio è già collegato alla sede",
  "this till's date and time are wrong: correct them and try again":
    "la data e l'ora di questa cassa sono errate: correggile e riprova",
  "till_code: 8 letters or digits": "till_code: 8 lettere o cifre",
  "title and body required": "titolo e testo richiesti",
  "title and data (base64 PDF) required": "title e data (PDF in base64) richiesti",
  "too large": "troppo grande",
  "too many": "troppi",
  "too many attempts from this network, try again later":
    "troppi tentativi da questa rete, riprova più tardi",
  "too many attempts, try again in 15 minutes": "troppi tentativi, riprova tra 15 minuti",
  "too many attempts: wait 15 minutes": "troppi tentativi: attendi 15 minuti",
  "too many discounts": "troppi sconti",
  "too many lines": "troppe righe",
  "too many vouchers": "troppi buoni",
  "too many wrong codes: wait 15 minutes": "troppi codici errati: attendi 15 minuti",
  "transfer not found": "trasferimento non trovato",
  "turn on two-factor first": "attiva prima l'autenticazione a due fattori",
  "two screens are in the same place": "due schermi sono nella stessa posizione",
  "two-factor is already on": "l'autenticazione a due fattori è già attiva",
  "two-factor is not on": "l'autenticazione a due fattori non è attiva",
  "unexpected icon size {size}": "dimensione dell'icona imprevista {size}",
  "unknown address {host}": "indirizzo sconosciuto {host}",
  "unknown approval": "approvazione sconosciuta",
  "unknown brand": "marchio sconosciuto",
  "unknown brand {brand}": "marchio sconosciuto {brand}",
  "unknown channel {channel}": "canale sconosciuto {channel}",
  "unknown channel {x}": "canale sconosciuto {x}",
  "unknown checkout": "checkout sconosciuto",
  "unknown ciphertext version": "versione del testo cifrato sconosciuta",
  "unknown client": "cliente sconosciuto",
  "unknown consent wording {version}": "testo del consenso sconosciuto {version}",
  "unknown customer": "cliente sconosciuto",
  "unknown design": "design sconosciuto",
  "unknown download": "download sconosciuto",
  "unknown download {k}": "download sconosciuto {k}",
  "unknown driver": "fattorino sconosciuto",
  "unknown error": "errore sconosciuto",
  "unknown field: {x}": "campo sconosciuto: {x}",
  "unknown instance": "istanza sconosciuta",
  "unknown organisation": "organizzazione sconosciuta",
  "unknown organisation {orgId}": "organizzazione sconosciuta {orgId}",
  "unknown passkey": "passkey sconosciuta",
  "unknown payment": "pagamento sconosciuto",
  "unknown region": "regione sconosciuta",
  "unknown region {id}": "regione sconosciuta {id}",
  "unknown release {id}": "rilascio sconosciuto {id}",
  "unknown request": "richiesta sconosciuta",
  "unknown reseller": "rivenditore sconosciuto",
  "unknown run": "esecuzione sconosciuta",
  "unknown schedule": "programmazione sconosciuta",
  "unknown scope {s}": "scope sconosciuto {s}",
  "unknown screen": "schermo sconosciuto",
  "unknown section {section}": "sezione sconosciuta {section}",
  "unknown session": "sessione sconosciuta",
  "unknown shift": "turno sconosciuto",
  "unknown store": "negozio sconosciuto",
  "unknown store design": "design del negozio sconosciuto",
  "unknown store {id}": "negozio sconosciuto {id}",
  "unknown store {store}": "negozio sconosciuto {store}",
  "unknown store {x}": "negozio sconosciuto {x}",
  "unknown support request": "richiesta di supporto sconosciuta",
  "unknown template": "modello sconosciuto",
  "unknown time zone {tz}": "fuso orario sconosciuto {tz}",
  "unknown user": "utente sconosciuto",
  "unknown wall": "parete sconosciuta",
  "unknown {kind} {id}": "{kind} sconosciuto: {id}",
  "unknown {source} store {storeExt}": "negozio {source} sconosciuto {storeExt}",
  "up to 5 ordering domains": "fino a 5 domini per gli ordini",
  "upload incomplete: {received} of {size} bytes": "caricamento incompleto: {received} di {size} byte",
  "upload {file} to /updates/files/ first": "carica prima {file} in /updates/files/",
  "use My account to change your own sign-in methods":
    "usa Il mio account per modificare i tuoi metodi di accesso",
  "use your authenticator app or passkey": "usa la tua app di autenticazione o la tua passkey",
  "valid email required": "email valida richiesta",
  "verify token mismatch": "il token di verifica non corrisponde",
  "version and items are required": "version e items sono obbligatori",
  "version must look like 1.2.3": "la versione deve avere il formato 1.2.3",
  "version {version} is not newer than the published {top}":
    "la versione {version} non è più recente della {top} pubblicata",
  "versionCode must be a positive integer": "versionCode deve essere un numero intero positivo",
  "versionCode {versionCode} is older than the published {versionCode2}":
    "versionCode {versionCode} è precedente al {versionCode2} pubblicato",
  "versionName is required": "versionName è obbligatorio",
  "voucher not found": "buono non trovato",
  "vouchers and discounts are more than the order total": "buoni e sconti superano il totale dell'ordine",
  "vouchers need online ordering": "i buoni richiedono gli ordini online",
  "week: the Monday (YYYY-MM-DD)": "week: il lunedì (AAAA-MM-GG)",
  "worker stopped": "worker arrestato",
  "write a note first": "scrivi prima una nota",
  "write the offer (what the message says)": "scrivi l'offerta (il testo del messaggio)",
  "wrong authenticator or recovery code": "codice di autenticazione o di recupero errato",
  "wrong code: use the one in the newest email": "codice errato: usa quello dell'email più recente",
  "wrong email or password": "email o password errati",
  "year 2000 to 2100": "anno da 2000 a 2100",
  "you can't change this store's boards": "non puoi modificare i board di questo negozio",
  "you can't change {name}'s boards": "non puoi modificare i board di {name}",
  "you cannot change your own role or scope": "non puoi modificare il tuo ruolo o il tuo ambito",
  "your access does not include customer details": "il tuo accesso non include i dati dei clienti",
  "your access does not include customer marketing":
    "il tuo accesso non include il marketing verso i clienti",
  "your access does not include importing reviews":
    "il tuo accesso non include l'importazione delle recensioni",
  "your role can read the SOP library but not add to it":
    "il tuo ruolo può leggere la libreria delle SOP ma non aggiungervi contenuti",
  "your role cannot search by customer phone": "il tuo ruolo non può cercare per telefono del cliente",
  "zone {name}: a peak zone needs a window": "zona {name}: una zona di punta richiede una fascia oraria",
  "zone {name}: fee and minimum order are whole cents":
    "zona {name}: costo di consegna e ordine minimo sono in centesimi interi",
  "zone {x}: polygon needs 3+ [lng, lat] points": "zona {x}: il poligono richiede 3+ punti [lng, lat]",
  "{badMail} is not an email address": "{badMail} non è un indirizzo email",
  "{bad} is not an email address": "{bad} non è un indirizzo email",
  "{bm} is not over yet": "{bm} non è ancora terminato",
  "{b} is not a brand of this organisation.": "{b} non è un marchio di questa organizzazione.",
  "{clash} is already used by another brand": "{clash} è già usato da un altro marchio",
  "{code}: give daypart times": "{code}: indica gli orari delle fasce del giorno",
  "{code}: up to 40 characters, no commas or quotes":
    "{code}: fino a 40 caratteri, senza virgole o virgolette",
  "{c} is charged in whole units: {x} has cents": "{c} si addebita in unità intere: {x} ha dei centesimi",
  "{device} has no device key yet: it gets one the next time it connects to head office with an up-to-date Korvu Till app. Until then its device menu opens with a manager's PIN.":
    "{device} non ha ancora una chiave dispositivo: la riceverà al prossimo collegamento alla sede con un'app Korvu Till aggiornata. Fino ad allora il suo menu dispositivo si apre con il PIN di un responsabile.",
  "{device} is blocked. Unblock it first.": "{device} è bloccato. Prima sbloccalo.",
  "{d} is not a valid domain": "{d} non è un dominio valido",
  "{email} is linked to a different Google account. Sign in with your email and password, or with that Google account.":
    "{email} è collegato a un altro account Google. Accedi con email e password, oppure con quell'account Google.",
  "{file} shrank while uploading": "{file} si è ridotto durante il caricamento",
  "{host} is waiting for DNS: check it first": "{host} è in attesa del DNS: prima verificalo",
  "{host} points somewhere else ({found}). Point it at {target} with a CNAME record.":
    "{host} punta altrove ({found}). Fallo puntare a {target} con un record CNAME.",
  "{id}: seats must be 1 to 30": "{id}: i posti devono essere da 1 a 30",
  "{id}: unknown shape": "{id}: forma sconosciuta",
  "{keyEnv} is not set": "{keyEnv} non è impostato",
  "{k} colour must look like #c8102e": "Il colore {k} deve avere il formato #c8102e",
  "{k} must be a PNG image": "{k} deve essere un'immagine PNG",
  "{k} must be between {x} and 3650 days{x2}": "{k} deve essere tra {x} e 3650 giorni{x2}",
  "{k} must be on or off": "{k} deve essere on o off",
  "{k}: an account code is up to 30 characters, no commas or quotes":
    "{k}: un codice conto ha fino a 30 caratteri, senza virgole o virgolette",
  "{k}: file must name a file in /updates/files/": "{k}: file deve indicare un file in /updates/files/",
  "{k}: up to 30 characters, no commas or quotes": "{k}: fino a 30 caratteri, senza virgole o virgolette",
  "{k}: upload {file} to /updates/files/ first": "{k}: carica prima {file} in /updates/files/",
  "{label} is switched off for {name}.": "{label} è disattivato per {name}.",
  "{label} is switched off. A franchisor admin switches it on in Organisation → Loss and margin tools.":
    "{label} è disattivato. Un amministratore del franchisor lo attiva in Organizzazione → Strumenti perdite e margini.",
  "{label} target must be between R1 and R10 000 000": "L'obiettivo {label} deve essere tra R1 e R10 000 000",
  '{label}: "{label2}" must be from {min} to {max}': '{label}: "{label2}" deve essere da {min} a {max}',
  "{label}: an amount from R0 to R1 000 000": "{label}: un importo da R0 a R1 000 000",
  "{label}: on or off": "{label}: on o off",
  "{label}: pick a province": "{label}: scegli una provincia",
  "{label}: red must be {x} amber": "{label}: il rosso deve essere {x} rispetto al giallo",
  "{l}: an hour 0-23 expected": "{l}: è richiesta un'ora 0-23",
  "{name} and {name2} have the same PIN": "{name} e {name2} hanno lo stesso PIN",
  "{name} belongs to another brand": "{name} appartiene a un altro marchio",
  "{name} can't be ordered here": "{name} non si può ordinare qui",
  "{name} has no batch recipe": "{name} non ha una ricetta per lotti",
  "{name} has no earlier board release": "{name} non ha un rilascio dei board precedente",
  "{name} is a {kind}, not a {kind2}": "{name} è un {kind}, non un {kind2}",
  "{name} is already viewing this {x}": "{name} sta già visualizzando questo {x}",
  "{name} is not a store of the brands this key may use.":
    "{name} non è un negozio dei marchi che questa chiave può usare.",
  "{name} is not a {x} store": "{name} non è un negozio {x}",
  "{name} is not archived.": "{name} non è archiviato.",
  "{name} is on a trip. Switch them off when they are back":
    "{name} sta facendo un giro di consegne. Disattivalo al suo rientro",
  "{name} is ordered at the counter": "{name} si ordina al banco",
  "{name} is sold out": "{name} è esaurito",
  "{name} must be a date (YYYY-MM-DD)": "{name} deve essere una data (YYYY-MM-DD)",
  "{name} needs a PIN": "{name} ha bisogno di un PIN",
  "{name} not found": "{name} non trovato",
  "{name} requires their approval before Korvu opens their settings. Request support access on the client page.":
    "Serve l'approvazione di {name} prima che Korvu apra le sue impostazioni. Richiedi l'accesso del supporto nella pagina del cliente.",
  "{name} requires their approval before {by} opens their HQ. Request support access on the client page.":
    "Serve l'approvazione di {name} prima che {by} apra il suo HQ. Richiedi l'accesso del supporto nella pagina del cliente.",
  "{name}: VAT is standard, zero or exempt": "{name}: l'IVA è ordinaria, zero o esente",
  "{name}: choose email, the Owner app or both": "{name}: scegli email, l'App titolare o entrambe",
  "{name}: choose who gets it": "{name}: scegli chi la riceve",
  "{name}: give a GL account code (up to 30 characters, no commas or quotes)":
    "{name}: indica un codice conto di contabilità generale (fino a 30 caratteri, senza virgole o virgolette)",
  "{name}: the email address is not valid": "{name}: l'indirizzo email non è valido",
  "{name}: the phone number is not valid (e.g. 082 123 4567)":
    "{name}: il numero di telefono non è valido (ad es. 082 123 4567)",
  "{nm} is already a driver at this store": "{nm} è già un fattorino di questo negozio",
  "{ownerEmail} is already a login in another organisation":
    "{ownerEmail} è già un accesso in un'altra organizzazione",
  "{role}: minimum people 0 to 20": "{role}: numero minimo di persone da 0 a 20",
  "{role}: most people from the minimum to 50": "{role}: numero massimo di persone dal minimo a 50",
  "{role}: per hour must be 0 or more": "{role}: il valore orario deve essere 0 o più",
  "{secs} seconds": "{secs} secondi",
  "{service} is not offered on {channel} at this store":
    "{service} non è disponibile su {channel} in questo negozio",
  "{sku} is not on this store's {platform} menu": "{sku} non è nel menu {platform} di questo negozio",
  "{sku}: give station times": "{sku}: indica i tempi delle postazioni",
  "{source} hqToken is still the example placeholder; set a long random string":
    "{source} ha ancora il segnaposto di esempio in hqToken; imposta una lunga stringa casuale",
  "{source} must set hqToken (a long random string); the server will not start without one":
    "{source} deve impostare hqToken (una lunga stringa casuale); senza, il server non si avvia",
  "{source} not configured for {store}": "{source} non configurato per {store}",
  "{store} is listed twice": "{store} è elencato due volte",
  "{s} is not a store of this organisation.": "{s} non è un negozio di questa organizzazione.",
  "{to} is not empty: restore into an empty folder, or pass --force to write over it.":
    "{to} non è vuota: ripristina in una cartella vuota, oppure passa --force per sovrascriverla.",
  "{what} is not what the backup wrote (it was changed in the bucket by someone without the backup passphrase?): restore stopped.":
    "{what} non corrisponde a quanto scritto dal backup (è stato modificato nel bucket da qualcuno senza la passphrase di backup?): ripristino interrotto.",
  "{what} is too long (max {max})": "{what} è troppo lungo (max {max})",
  "{what} must be a whole number": "{what} deve essere un numero intero",
  "{what} must be a whole number from 0 to {max}": "{what} deve essere un numero intero da 0 a {max}",
  "{what} needs a name (up to {max} characters)": "{what} richiede un nome (fino a {max} caratteri)",
  "{what}: a count of 0 or more expected": "{what}: atteso un conteggio di 0 o più",
  "{what}: an object expected": "{what}: atteso un oggetto",
  "{what}: give a time between {MIN_S} seconds and 2 hours":
    "{what}: indica un tempo tra {MIN_S} secondi e 2 ore",
  "{what}: whole cents expected": "{what}: attesi centesimi interi",
  "{where}: the data master key must be 32 bytes, base64-encoded":
    "{where}: la chiave principale dei dati deve essere di 32 byte, codificata in base64",
  "{x} KB is over the 700 KB limit (install ImageMagick, or resize the picture first)":
    "{x} KB supera il limite di 700 KB (installa ImageMagick, oppure ridimensiona prima l'immagine)",
  "{x} can be up to {x2} (this one is {x3}).": "{x}: fino a {x2} (questo file è di {x3}).",
  "{x} can be up to {x2}.": "{x}: fino a {x2}.",
  "{x} minutes": "{x} minuti",
  "{x} must be a colour like #1e7a3c": "{x} deve essere un colore nel formato #1e7a3c",
  "{x} must be an https link": "{x} deve essere un link https",
  "{x} must be from {min} to {max}": "{x} deve essere da {min} a {max}",
  "{x} off for this store (HQ → Planning → Settings)":
    "{x} off per questo negozio (HQ → Pianificazione → Impostazioni)",
  "{x} store{x2} still on {name}. Move {x3} to another menu first.":
    "{x} negozio/i{x2} ancora su {name}. Sposta prima {x3} su un altro menu.",
};

export default texts;
