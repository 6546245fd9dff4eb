// What head office answers, in French.
import type { TextCatalogue } from "#core";

const texts: TextCatalogue = {
  " and {x} more": " et {x} de plus",
  '"Ask a question" is switched off for your organisation. A franchisor admin can turn it on in Organisation → AI.':
    "« Poser une question » est désactivé pour votre organisation. Un administrateur du franchiseur peut l'activer dans Organisation → IA.",
  '"Ask a question" isn\'t set up on this server.':
    "« Poser une question » n'est pas configuré sur ce serveur.",
  '"Ask" is switched off for your organisation. A franchisor admin can turn it on in Organisation → AI.':
    "« Demander » est désactivé pour votre organisation. Un administrateur du franchiseur peut l'activer dans Organisation → IA.",
  '"Ask" isn\'t set up on this server.': "« Demander » n'est pas configuré sur ce serveur.",
  '"{display}" is not a phone number.': "« {display} » n'est pas un numéro de téléphone.",
  '"{id}" is not a phone number ID: copy the Phone number ID from the API Setup page in Meta (not the phone number itself).':
    "« {id} » n'est pas un phone number ID : copiez le Phone number ID depuis la page API Setup de Meta (et non le numéro de téléphone lui-même).",
  '"{label}" can\'t be combined with {x}.': "« {label} » ne peut pas être combiné avec {x}.",
  '"{label}" filter can\'t be combined with these measures.':
    "Le filtre « {label} » ne peut pas être combiné avec ces mesures.",
  "\"{name}\" is one of head office's locations. Give the store's own location another code.":
    "« {name} » est l'un des emplacements du siège. Donnez un autre code à l'emplacement propre au magasin.",
  '"{t}" is not a template name: Meta template names are lowercase letters, numbers and underscores.':
    "« {t} » n'est pas un nom de modèle : les noms de modèles Meta se composent de minuscules, de chiffres et de tirets bas.",
  "(no id)": "(pas d'id)",
  "(no sku)": "(sans SKU)",
  ", or 0 to keep": ", ou 0 pour conserver",
  "A Google account is named accounts/<number>.": "Le nom d'un compte Google a la forme accounts/<number>.",
  "A Google location is named locations/<number>.":
    "Le nom d'un établissement Google a la forme locations/<number>.",
  "A Mr D group id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "Un ID de groupe Mr D comporte jusqu'à 64 lettres, chiffres, points, tirets, deux-points ou tirets bas.",
  "A bucket name is 3 to 63 lowercase letters, digits, dots and hyphens.":
    "Un nom de bucket comporte 3 à 63 minuscules, chiffres, points et tirets.",
  "A charge to a customer account cannot be changed here. Refund it to the account on the till, or credit the account in HQ → Customers → Accounts.":
    "Un montant porté sur un compte client ne peut pas être modifié ici. Remboursez-le sur le compte depuis la caisse, ou créditez le compte dans HQ → Clients → Comptes.",
  "A code was just sent: wait half a minute before asking for another.":
    "Un code vient d'être envoyé : patientez une trentaine de secondes avant d'en demander un autre.",
  "A custom period needs a start and end date.":
    "Une période personnalisée nécessite une date de début et une date de fin.",
  "A deposit of {x} was already recorded on {x2}": "Un acompte de {x} a déjà été enregistré le {x2}",
  "A different Korvu operator must confirm break-glass access.":
    "Un autre opérateur Korvu doit confirmer l'accès d'urgence.",
  "A fixed uplift is 0 to R1 000 per item, in cents.":
    "Une majoration fixe va de 0 à R1 000 par article, en cents.",
  "A header row and at least one balance: staff,kind,days,as_of":
    "Une ligne d'en-tête et au moins un solde : staff,kind,days,as_of",
  "A mandatory course cannot be switched off": "Un cours obligatoire ne peut pas être désactivé",
  "A pack needs a name and how many units are in it":
    "Un conditionnement doit avoir un nom et le nombre d'unités qu'il contient",
  "A percentage from 1 to 100": "Un pourcentage de 1 à 100",
  "A percentage uplift is 0 to 100, with at most one decimal.":
    "Une majoration en pourcentage va de 0 à 100, avec au plus une décimale.",
  "A photo is a JPEG, PNG or WebP data URL": "Une photo est une URL de données JPEG, PNG ou WebP",
  "A pivot needs exactly two breakdowns (rows and columns).":
    "Un tableau croisé nécessite exactement deux ventilations (lignes et colonnes).",
  "A published course does not change: make a new version":
    "Un cours publié ne se modifie plus : créez une nouvelle version",
  "A published template does not change: make a new version":
    "Un modèle publié ne se modifie plus : créez une nouvelle version",
  "A reseller's own organisation cannot move.":
    "L'organisation propre à un revendeur ne peut pas être déplacée.",
  "A standing code is 8 letters or digits": "Un code permanent comporte 8 lettres ou chiffres",
  "A store needs --lat and --lng": "Un magasin nécessite --lat et --lng",
  "A store needs a region (--region-id / --region-name)":
    "Un magasin nécessite une région (--region-id / --region-name)",
  "A swap for this shift is already waiting for a manager":
    "Un échange pour ce poste attend déjà la réponse d'un gérant",
  "A {status} quote can't be marked {status2}": "Un devis {status} ne peut pas être marqué {status2}",
  "A {status} quote can't become an order": "Un devis {status} ne peut pas devenir une commande",
  "AI is not set up on this server": "L'IA n'est pas configurée sur ce serveur",
  "AI is not set up on this server.": "L'IA n'est pas configurée sur ce serveur.",
  "AI is off for this organisation": "L'IA est désactivée pour cette organisation",
  "AI is set in the server environment (ANTHROPIC_API_KEY). Change it there, or remove it to manage AI here.":
    "L'IA est définie dans l'environnement du serveur (ANTHROPIC_API_KEY). Modifiez-la là-bas, ou supprimez-la pour gérer l'IA ici.",
  "AI isn't set up on this server yet, so menus can't be read from a file. Use a spreadsheet import instead.":
    "L'IA n'est pas encore configurée sur ce serveur : les menus ne peuvent donc pas être lus depuis un fichier. Importez plutôt une feuille de calcul.",
  "API key not found": "Clé API introuvable",
  "Accept the terms and privacy notice to create your account":
    "Acceptez les conditions et l'avis de confidentialité pour créer votre compte",
  "Access lasts between 15 minutes and {MAX_SUPPORT_HOURS} hours.":
    "L'accès dure entre 15 minutes et {MAX_SUPPORT_HOURS} heures.",
  "Account not found": "Compte introuvable",
  "Action not found": "Action introuvable",
  "Add a delivery address": "Ajoutez une adresse de livraison",
  "Add a store first.": "Ajoutez d'abord un magasin.",
  "Add at least one email address": "Ajoutez au moins une adresse e-mail",
  "Add at least one email address.": "Ajoutez au moins une adresse e-mail.",
  "Add at least one item": "Ajoutez au moins un article",
  "Add at least one item to move": "Ajoutez au moins un article à déplacer",
  "Add something to the order": "Ajoutez quelque chose à la commande",
  "Add the customer's email address first": "Ajoutez d'abord l'adresse e-mail du client",
  "Add the invoice: a PDF or photos of its pages": "Ajoutez la facture : un PDF ou des photos de ses pages",
  "Add the photos asked for ({x} question{x2})": "Ajoutez les photos demandées ({x} question{x2})",
  "Add the supplier's email address": "Ajoutez l'adresse e-mail du fournisseur",
  "Add, move or remove a punch": "Ajouter, déplacer ou supprimer un pointage",
  "Address search failed": "Échec de la recherche d'adresse",
  "Address search is not set up": "La recherche d'adresse n'est pas configurée",
  "Alert not found": "Alerte introuvable",
  "Already cancelled": "Déjà annulé",
  "Already marked fixed: waiting for verification": "Déjà marqué comme corrigé : en attente de vérification",
  "Already reversed": "Déjà contrepassé",
  "An amount from R1 to R100 000": "Un montant de R1 à R100 000",
  "An event lasts at most three months": "Un événement dure au plus trois mois",
  'An organisation "{org}" already exists that this setup did not make':
    "Il existe déjà une organisation « {org} » que cette installation n'a pas créée",
  "An uplift is a percentage or a fixed amount per item.":
    "Une majoration est un pourcentage ou un montant fixe par article.",
  "Annual, sick, family responsibility or unpaid leave":
    "Congés annuels, maladie, responsabilités familiales ou congé sans solde",
  "Another Korvu store is already linked to that Uber store.":
    "Un autre magasin Korvu est déjà relié à ce magasin Uber.",
  "Another store of this organisation already has that Mr D store id.":
    "Un autre magasin de cette organisation a déjà cet ID de magasin Mr D.",
  "Another store of this organisation already has that Zuvazizaver store id.":
    "Un autre magasin de cette organisation a déjà cet ID de magasin Zuvazizaver.",
  "Answer every required question first ({x} left)":
    "Répondez d'abord à toutes les questions obligatoires (il en reste {x})",
  "Anthropic answered HTTP {status}": "Anthropic a répondu HTTP {status}",
  "Ask to move stock or to make a batch": "Demander à déplacer du stock ou à préparer un lot",
  "Ask your data couldn't answer that.": "« Interrogez vos données » n'a pas pu répondre à cela.",
  "Ask your manager for a set-up link for this screen.":
    "Demandez à votre gérant un lien de configuration pour cet écran.",
  "Assessment not found": "Évaluation introuvable",
  "At most 20 areas": "Au plus 20 zones",
  "At most 20 audit email addresses": "Au plus 20 adresses e-mail d'audit",
  "At most 200 tables": "Au plus 200 tables",
  "At most 30 sections": "Au plus 30 sections",
  "At most 300 plants, walls and other items": "Au plus 300 plantes, murs et autres éléments",
  "At most 50 notification rules": "Au plus 50 règles de notification",
  "At most two months at a time": "Au plus deux mois à la fois",
  "At most {MAX_PAGES} pages per invoice": "Au plus {MAX_PAGES} pages par facture",
  "At most {PER_DAY} bookings a day": "Au plus {PER_DAY} réservations par jour",
  "Attach a photo (JPEG, PNG, WebP) or a PDF": "Joignez une photo (JPEG, PNG, WebP) ou un PDF",
  "Attach photos (JPEG, PNG, WebP) or a PDF": "Joignez des photos (JPEG, PNG, WebP) ou un PDF",
  "Bad device key": "Clé d'appareil invalide",
  "Bad signature": "Signature invalide",
  BadResponse: "BadResponse",
  "Barcodes must be a list": "Les codes-barres doivent former une liste",
  "Booking not found": "Réservation introuvable",
  "Brand managers publish templates for their own brand.":
    "Les responsables de marque publient des modèles pour leur propre marque.",
  "Brand not found": "Marque introuvable",
  "Brand {brand} belongs to another organisation": "La marque {brand} appartient à une autre organisation",
  "Break it down by at most {dimensions} things.": "Ventilez selon au plus {dimensions} critères.",
  "Break-glass access is for Korvu only. Ask the customer to approve your request.":
    "L'accès d'urgence est réservé à Korvu. Demandez au client d'approuver votre demande.",
  "Browser screens is on, off or default": "Écrans navigateur vaut on, off ou default",
  'Can\'t break figures down by "{x}".': "Impossible de ventiler les chiffres par « {x} ».",
  'Can\'t filter on "{k}".': "Impossible de filtrer sur « {k} ».",
  "Card payment could not start: {description}": "Impossible de lancer le paiement par carte : {description}",
  "Card payments are not set up for this brand":
    "Les paiements par carte ne sont pas configurés pour cette marque",
  "Card top-ups aren't available here yet": "Les recharges par carte ne sont pas encore disponibles ici",
  "Change not found": "Modification introuvable",
  "Change your own password and sign-in from your Korvu organisation (Back to Korvu).":
    "Modifiez votre mot de passe et votre mode de connexion depuis votre organisation Korvu (Retour à Korvu).",
  "Change your own password in My account.": "Modifiez votre propre mot de passe dans Mon compte.",
  "Channel must be web, app or whatsapp.": "Le canal doit valoir web, app ou whatsapp.",
  "Check every 5 to 240 minutes": "Vérifier toutes les 5 à 240 minutes",
  "Choose Wasabi, Amazon S3 or another S3-compatible store.":
    "Choisissez Wasabi, Amazon S3 ou un autre stockage compatible S3.",
  "Choose a measure.": "Choisissez une mesure.",
  "Choose all brands or a list of brands.": "Choisissez toutes les marques ou une liste de marques.",
  "Choose an outcome: {x}": "Choisissez une conclusion : {x}",
  "Choose at least one thing to measure.": "Choisissez au moins un élément à mesurer.",
  "Choose at most {metrics} measures.": "Choisissez au plus {metrics} mesures.",
  "Choose from your own brands.": "Choisissez parmi vos propres marques.",
  "Choose one of your brands for each number.": "Choisissez l'une de vos marques pour chaque numéro.",
  "Choose sandbox or live.": "Choisissez sandbox ou production.",
  "Code expired. Ask for a new one": "Code expiré. Demandez-en un nouveau",
  "Columns needed: staff, kind, days (and as_of)": "Colonnes requises : staff, kind, days (et as_of)",
  "Commission reports are not available on this server":
    "Les rapports de commissions ne sont pas disponibles sur ce serveur",
  "Confirm or dismiss.": "Confirmez ou écartez.",
  "Connect a Google account first.": "Connectez d'abord un compte Google.",
  "Connect to Uber Eats first (the sign-in lasts 30 days)":
    "Connectez-vous d'abord à Uber Eats (la connexion dure 30 jours)",
  "Connect to Uber Eats first (the sign-in lasts 30 days).":
    "Connectez-vous d'abord à Uber Eats (la connexion dure 30 jours).",
  "Connect {label} integration first. Until then, export the list and send it from your own tool, then mark the campaign as sent.":
    "Connectez d'abord l'intégration {label}. En attendant, exportez la liste et faites l'envoi depuis votre propre outil, puis marquez la campagne comme envoyée.",
  "Conversation not found.": "Conversation introuvable.",
  "Could not keep the answer": "Impossible de conserver la réponse",
  "Could not look up {host} just now ({x}). Try again in a few minutes.":
    "Impossible de résoudre {host} pour le moment ({x}). Réessayez dans quelques minutes.",
  "Could not reach Anthropic: {x}": "Impossible de joindre Anthropic : {x}",
  "Could not reach Google: {x}": "Impossible de joindre Google : {x}",
  "Could not reach Postmark: {x}": "Impossible de joindre Postmark : {x}",
  "Could not read this PDF ({x}). If it is password-protected, remove the password first.":
    "Impossible de lire ce PDF ({x}). S'il est protégé par un mot de passe, retirez d'abord ce mot de passe.",
  "Course not found": "Cours introuvable",
  "Covers: a whole number from 1 to 500": "Couverts : un nombre entier de 1 à 500",
  "Customer lookup failed": "Échec de la recherche de clients",
  "Customer lookup is for tills and order-taking devices":
    "La recherche de clients est réservée aux caisses et aux appareils de prise de commande",
  "Customer lookup is not set up": "La recherche de clients n'est pas configurée",
  "Customer lookup is off while the store is locked":
    "La recherche de clients est désactivée tant que le magasin est verrouillé",
  "Dates look like 2026-10-01": "Les dates ont la forme 2026-10-01",
  "Day: YYYY-MM-DD": "Jour : AAAA-MM-JJ",
  "Days before removing deleted media: 0 (never) to 3650.":
    "Jours avant l'effacement des médias supprimés : de 0 (jamais) à 3650.",
  "Days: -366 to 366": "Jours : -366 à 366",
  "Delivery not found": "Livraison introuvable",
  "Delivery or return not found": "Livraison ou retour introuvable",
  "Do this course on the till": "Suivez ce cours sur la caisse",
  "Do this one on the till": "Faites celle-ci sur la caisse",
  "Drivers do not take cash: delivery orders are paid before they leave the store":
    "Les livreurs n'encaissent pas d'espèces : les commandes en livraison sont payées avant de quitter le magasin",
  "Drivers do not take cash: there is nothing to hand in":
    "Les livreurs n'encaissent pas d'espèces : il n'y a rien à remettre",
  "Drop the pin on your address": "Placez le repère sur votre adresse",
  "Due time must look like 10:00": "L'heure d'échéance doit avoir la forme 10:00",
  "Each barcode needs a stock item": "Chaque code-barres doit être associé à un article de stock",
  "Each brand answers on one WhatsApp number.": "Chaque marque répond sur un seul numéro WhatsApp.",
  "Each expense account needs a name (up to 40 letters)":
    "Chaque compte de charges doit avoir un nom (jusqu'à 40 lettres)",
  "Each location needs a name (up to 40 letters)":
    "Chaque emplacement doit avoir un nom (jusqu'à 40 lettres)",
  "Each location needs a short code: lowercase letters, numbers, - or _":
    "Chaque emplacement doit avoir un code court : minuscules, chiffres, - ou _",
  "Each schedule needs a count type and how often":
    "Chaque programmation nécessite un type d'inventaire et une fréquence",
  "Each standard needs a role": "Chaque norme doit être associée à un rôle",
  "Earlier courses on their path come first": "Les cours précédents de son parcours passent d'abord",
  "Elasticity: from −6 to 0 (how much sales fall, in %, for a 1% price rise)":
    "Élasticité : de −6 à 0 (baisse des ventes, en %, pour une hausse de prix de 1 %)",
  "Email is not set up on this server": "L'e-mail n'est pas configuré sur ce serveur",
  "Email is not set up on this server yet. Print the quote instead.":
    "L'e-mail n'est pas encore configuré sur ce serveur. Imprimez plutôt le devis.",
  "Email is not set up yet: save a Postmark server token and a From address first.":
    "L'e-mail n'est pas encore configuré : enregistrez d'abord un jeton de serveur Postmark et une adresse d'expéditeur.",
  "Email is set in the server environment (KORVU_SMTP_URL or KORVU_POSTMARK_TOKEN). Change it there, or remove it to manage email here.":
    "L'e-mail est défini dans l'environnement du serveur (KORVU_SMTP_URL ou KORVU_POSTMARK_TOKEN). Modifiez-le là-bas, ou supprimez-le pour gérer l'e-mail ici.",
  "Email is set in the server environment; remove it there.":
    "L'e-mail est défini dans l'environnement du serveur ; supprimez-le là-bas.",
  EmptyBody: "EmptyBody",
  "Enter a name, not an IP address or a port.": "Saisissez un nom, et non une adresse IP ou un port.",
  "Enter a name, not an IP address.": "Saisissez un nom, et non une adresse IP.",
  "Enter a valid email": "Saisissez un e-mail valide",
  "Enter a valid email address for the first admin.":
    "Saisissez une adresse e-mail valide pour le premier administrateur.",
  "Enter a valid email address.": "Saisissez une adresse e-mail valide.",
  "Enter a valid mobile number": "Saisissez un numéro de mobile valide",
  "Enter only the address, without a path, e.g. orders.example.com.":
    "Saisissez uniquement l'adresse, sans chemin, par ex. orders.example.com.",
  "Enter the Mr D store id (Stores → the store → Delivery apps), or send group menus (Organisation → Mr D → Settings)":
    "Saisissez l'ID de magasin Mr D (Magasins → le magasin → Applis de livraison), ou envoyez des menus de groupe (Organisation → Mr D → Paramètres)",
  "Enter the Zuvazizaver store id before switching the store on.":
    "Saisissez l'ID de magasin Zuvazizaver avant d'activer le magasin.",
  "Enter the Zuvazizaver store id for orders through Zuvazizaver.":
    "Saisissez l'ID de magasin Zuvazizaver pour les commandes passant par Zuvazizaver.",
  "Enter the address, e.g. orders.example.com.": "Saisissez l'adresse, par ex. orders.example.com.",
  "Enter the amount": "Saisissez le montant",
  "Enter the amount incl VAT": "Saisissez le montant TTC",
  "Enter the amount paid": "Saisissez le montant payé",
  "Enter the brand's website address": "Saisissez l'adresse du site web de la marque",
  "Enter the client's name.": "Saisissez le nom du client.",
  "Enter the closing balance on the supplier's statement":
    "Saisissez le solde de clôture figurant sur le relevé du fournisseur",
  "Enter the credit note amount incl VAT": "Saisissez le montant TTC de l'avoir",
  "Enter the credit note number": "Saisissez le numéro de l'avoir",
  "Enter the customer PIN or take a photo": "Saisissez le PIN du client ou prenez une photo",
  "Enter the customer's full phone number": "Saisissez le numéro de téléphone complet du client",
  "Enter the deposit received": "Saisissez l'acompte reçu",
  "Enter the driver's name": "Saisissez le nom du livreur",
  "Enter the price ex VAT": "Saisissez le prix HT",
  "Enter the reseller's name.": "Saisissez le nom du revendeur.",
  "Enter the supplier's name": "Saisissez le nom du fournisseur",
  "Enter the voucher number": "Saisissez le numéro du bon",
  "Enter your Mr D partner login before switching Mr D direct on.":
    "Saisissez votre identifiant partenaire Mr D avant d'activer Mr D en direct.",
  "Enter your Mr D partner login first": "Saisissez d'abord votre identifiant partenaire Mr D",
  "Enter your address first.": "Saisissez d'abord votre adresse.",
  "Enter your mobile number": "Saisissez votre numéro de mobile",
  "Entry not found": "Entrée introuvable",
  "Event not found": "Événement introuvable",
  "Every essential item needs an ingredient": "Chaque article essentiel doit être associé à un ingrédient",
  "Every role needs a name": "Chaque rôle doit avoir un nom",
  "Every staff member needs a name": "Chaque membre du personnel doit avoir un nom",
  "Expected uplift: -90% to +500%": "Hausse attendue : -90 % à +500 %",
  "Expiry is 1 to 365 days, or never": "L'expiration est de 1 à 365 jours, ou jamais",
  "Extend by 1 to 365 days.": "Prolongez de 1 à 365 jours.",
  "FCM auth failed ({status})": "Échec de l'authentification FCM ({status})",
  "FCM auth: no access token": "Authentification FCM : aucun jeton d'accès",
  "File not found": "Fichier introuvable",
  "Files must be under 4 MB": "Les fichiers doivent faire moins de 4 Mo",
  "Finish the earlier courses on your path first": "Terminez d'abord les cours précédents de votre parcours",
  "Finish the settings first: {x}.": "Complétez d'abord les paramètres : {x}.",
  "Finish your deliveries first": "Terminez d'abord vos livraisons",
  "Fix these first: {x}{x2}": "Corrigez d'abord ces points : {x}{x2}",
  "Fix {x} first: {x2}": "Corrigez d'abord {x} : {x2}",
  "Fix {x} {x2} first": "Corrigez d'abord {x} {x2}",
  "Franchisees and head office correct tenders of closed days":
    "Ce sont les franchisés et le siège qui corrigent les moyens de paiement des journées clôturées",
  "Franchisees and managers above the store approve timesheet changes":
    "Ce sont les franchisés et les responsables au-dessus du magasin qui approuvent les modifications des feuilles de temps",
  "Franchisees and managers above the store set opening balances":
    "Ce sont les franchisés et les responsables au-dessus du magasin qui définissent les soldes d'ouverture",
  "Franchisees and managers above the store set pay rates":
    "Ce sont les franchisés et les responsables au-dessus du magasin qui définissent les taux de rémunération",
  "Franchisees and managers above the store set payroll codes":
    "Ce sont les franchisés et les responsables au-dessus du magasin qui définissent les codes de paie",
  "Franchisees and managers above the store set roster and pay rules":
    "Ce sont les franchisés et les responsables au-dessus du magasin qui définissent les règles de planning et de paie",
  "Franchisees and managers above the store set worker types and pay":
    "Ce sont les franchisés et les responsables au-dessus du magasin qui définissent les catégories de personnel et la rémunération",
  "Fraud alerts are for head office (franchisor admins, brand and regional managers).":
    "Les alertes de fraude sont réservées au siège (administrateurs du franchiseur, responsables de marque et responsables régionaux).",
  "Fraud alerts are not available on this server.":
    "Les alertes de fraude ne sont pas disponibles sur ce serveur.",
  "Fraud protection is set by head office": "La protection contre la fraude est définie par le siège",
  "Fraud reports are for head office": "Les rapports de fraude sont réservés au siège",
  "From address is not a valid email address.": "L'adresse d'expéditeur n'est pas une adresse e-mail valide.",
  "From and to as dates, from first": "Début et fin sous forme de dates, le début en premier",
  "From and to: at most about three months apart": "Début et fin : au plus trois mois d'écart environ",
  "From and to: dates like 2026-10-14": "Début et fin : des dates sous la forme 2026-10-14",
  GET: "GET",
  "GET only": "GET uniquement",
  "GET or POST": "GET ou POST",
  "GIFs are not supported: upload a JPG, PNG or WebP picture, or an MP4 video for movement.":
    "Les GIF ne sont pas pris en charge : envoyez une image JPG, PNG ou WebP, ou une vidéo MP4 pour une animation.",
  "Give a reason — the stores see it on their tills":
    "Indiquez un motif — les magasins le voient sur leurs caisses",
  "Give an account code for {x}": "Indiquez un code de compte pour {x}",
  "Give the account a name": "Donnez un nom au compte",
  'Give the key a name, for example "Ordering website".':
    "Donnez un nom à la clé, par exemple « Site de commande ».",
  "Give the menu a name": "Donnez un nom au menu",
  "Give the report a name.": "Donnez un nom au rapport.",
  "Give the standing order a name": "Donnez un nom à la commande permanente",
  "Give these accounts a code first (Reports → Accounting → Accounts): {x}":
    "Donnez d'abord un code à ces comptes (Rapports → Comptabilité → Comptes) : {x}",
  "Google access was withdrawn: connect the Google account again in HQ.":
    "L'accès Google a été retiré : reconnectez le compte Google dans HQ.",
  "Google did not complete the sign-in. Try again.": "Google n'a pas terminé la connexion. Réessayez.",
  "Google is your only way to sign in: set a password first":
    "Google est votre seul moyen de connexion : définissez d'abord un mot de passe",
  "Google refused the sign-in: {x}": "Google a refusé la connexion : {x}",
  "Google sent no refresh token: remove Korvu from the Google account's third-party access and connect again.":
    "Google n'a pas envoyé de jeton d'actualisation : retirez Korvu des accès tiers du compte Google, puis reconnectez-le.",
  "Google sign-in could not be checked. Try again.":
    "La connexion Google n'a pas pu être vérifiée. Réessayez.",
  "Google sign-in is set in the server environment (KORVU_GOOGLE_LOGIN_CLIENT_ID, KORVU_GOOGLE_LOGIN_CLIENT_SECRET). Change it there, or remove it to manage it here.":
    "La connexion Google est définie dans l'environnement du serveur (KORVU_GOOGLE_LOGIN_CLIENT_ID, KORVU_GOOGLE_LOGIN_CLIENT_SECRET). Modifiez-la là-bas, ou supprimez-la pour la gérer ici.",
  "Google sign-in is set in the server environment; remove it there.":
    "La connexion Google est définie dans l'environnement du serveur ; supprimez-la là-bas.",
  "Google sign-in was cancelled.": "La connexion Google a été annulée.",
  "Groups must be a list.": "Les groupes doivent former une liste.",
  "HQ sign-in needed": "Connexion à HQ requise",
  "HQ token required": "Jeton HQ requis",
  "HTTP {status}": "HTTP {status}",
  "Head office (franchisor admins) sets the organisation's payroll codes":
    "C'est le siège (administrateurs du franchiseur) qui définit les codes de paie de l'organisation",
  "Head office (franchisor admins) sets the organisation's rules":
    "C'est le siège (administrateurs du franchiseur) qui définit les règles de l'organisation",
  "Head office and the brand's managers set the brand's rules":
    "Ce sont le siège et les responsables de la marque qui définissent les règles de la marque",
  "Head office or the brand manager sets brand-wide events":
    "C'est le siège ou le responsable de marque qui définit les événements de toute la marque",
  "Head office requires these items on every essential count":
    "Le siège exige ces articles dans chaque inventaire des essentiels",
  "Head office sets brand-wide events": "C'est le siège qui définit les événements de toute la marque",
  "Head office sets this": "C'est le siège qui définit cela",
  "Head office sets training settings": "C'est le siège qui définit les paramètres de formation",
  "Head office voids assessments": "C'est le siège qui annule les évaluations",
  "Health checks are not available on this server":
    "Les contrôles de santé ne sont pas disponibles sur ce serveur",
  "Health checks are not available on this server.":
    "Les contrôles de santé ne sont pas disponibles sur ce serveur.",
  "Hourly rate: R0 to R10 000": "Taux horaire : de R0 à R10 000",
  "How much should the price change (in cents, incl. VAT)?":
    "De combien le prix doit-il changer (en cents, TTC) ?",
  "I couldn't turn that into a report. Try asking about sales, orders, items or staff over a period.":
    "Je n'ai pas pu en faire un rapport. Essayez une question sur les ventes, les commandes, les articles ou le personnel pour une période donnée.",
  "I couldn't turn that into a report. Try rephrasing.":
    "Je n'ai pas pu en faire un rapport. Essayez de reformuler.",
  "INSERT OR REPLACE into {table}: no primary key known":
    "INSERT OR REPLACE dans {table} : aucune clé primaire connue",
  "Images must be under 700 KB (photos are resized to 800 px in the browser before upload)":
    "Les images doivent faire moins de 700 Ko (les photos sont réduites à 800 px dans le navigateur avant l'envoi)",
  "In use: {x}{x2}. Take it out of those first.":
    "Utilisé dans : {x}{x2}. Retirez-le d'abord de ces éléments.",
  "Invoice date must look like 2026-10-09": "La date de facture doit avoir la forme 2026-10-09",
  "Invoice not found": "Facture introuvable",
  "Invoice tolerance must be between R0 and R1000":
    "La tolérance sur facture doit être comprise entre R0 et R1000",
  "Its template is gone": "Son modèle n'existe plus",
  "JSON body required": "Corps JSON requis",
  "JSON only": "JSON uniquement",
  "KORVU_PII_SECRET must be set in production": "KORVU_PII_SECRET doit être défini en production",
  "KORVU_PUBLIC_URL ({v}) is not a URL": "KORVU_PUBLIC_URL ({v}) n'est pas une URL",
  "KORVU_PUBLIC_URL ({v}) must be the address alone, without a path, e.g. https://hq.example.com":
    "KORVU_PUBLIC_URL ({v}) doit contenir l'adresse seule, sans chemin, par ex. https://hq.example.com",
  "KORVU_PUBLIC_URL ({v}) must start with https:// (http only for localhost)":
    "KORVU_PUBLIC_URL ({v}) doit commencer par https:// (http uniquement pour localhost)",
  "KORVU_PUBLIC_URL is not set (sign-up emails links to this server's public address)":
    "KORVU_PUBLIC_URL n'est pas défini (les e-mails d'inscription renvoient à l'adresse publique de ce serveur)",
  "KORVU_ROLE must be all, web or worker (not {role})":
    "KORVU_ROLE doit valoir all, web ou worker (et non {role})",
  "Keep at least one active expense account": "Conservez au moins un compte de charges actif",
  "Keep between {TILL_HISTORY_MIN_DAYS} and {TILL_HISTORY_MAX_DAYS} days of history on tills":
    "Conservez entre {TILL_HISTORY_MIN_DAYS} et {TILL_HISTORY_MAX_DAYS} jours d'historique sur les caisses",
  "Keep database backups for 1 to 3650 days.":
    "Conservez les sauvegardes de la base de données de 1 à 3650 jours.",
  "Keep only a name: no phone numbers or email addresses":
    "Ne gardez qu'un nom : pas de numéro de téléphone ni d'adresse e-mail",
  "Keep the menu name under 60 characters": "Le nom du menu doit faire moins de 60 caractères",
  "Kind of leave: annual, sick, family, toil…": "Type de congé : annuel, maladie, familial, récupération…",
  "Kiosk not found": "Borne introuvable",
  Korvu: "Korvu",
  "Korvu direct has no staff of its own: Korvu operators act for it.":
    "Korvu en direct n'a pas de personnel propre : les opérateurs Korvu agissent en son nom.",
  "Korvu help guides are kept up to date by Korvu and cannot be deleted.":
    "Les guides d'aide Korvu sont tenus à jour par Korvu et ne peuvent pas être supprimés.",
  "Korvu manages this key for WhatsApp ordering: change it in Organisation → WhatsApp.":
    "Korvu gère cette clé pour les commandes WhatsApp : modifiez-la dans Organisation → WhatsApp.",
  "Korvu manages this key for its own ordering apps.":
    "Korvu gère cette clé pour ses propres applis de commande.",
  "Korvu support access is read-only.": "L'accès du support Korvu est en lecture seule.",
  "Korvu support access is read-only. Ask the client to approve changes if you need them.":
    "L'accès du support Korvu est en lecture seule. Demandez au client d'autoriser les modifications si vous en avez besoin.",
  "Korvu support access is read-only: only the client's people can show a set-up link again.":
    "L'accès du support Korvu est en lecture seule : seules les équipes du client peuvent réafficher un lien de configuration.",
  "Korvu support cannot change the Zuvazizaver connection: it stays with the client.":
    "Le support Korvu ne peut pas modifier la connexion Zuvazizaver : elle reste du ressort du client.",
  "Korvu support cannot change this: it stays with the client.":
    "Le support Korvu ne peut pas modifier cela : cela reste du ressort du client.",
  "Korvu support cannot make or end API keys: they stay with the client.":
    "Le support Korvu ne peut ni créer ni révoquer de clés API : elles restent du ressort du client.",
  "Large party: a whole number of covers from 2 to 500":
    "Grand groupe : un nombre entier de couverts de 2 à 500",
  "Lead time must be 0 to 60 days": "Le délai de livraison doit être de 0 à 60 jours",
  "Leave more than a month ago: ask your manager":
    "Congé datant de plus d'un mois : adressez-vous à votre gérant",
  "Leave not found": "Congé introuvable",
  "Limits must be whole numbers, or left empty for no limit.":
    "Les limites doivent être des nombres entiers, ou rester vides pour ne fixer aucune limite.",
  "Link the store to a Google location first.": "Reliez d'abord le magasin à un établissement Google.",
  "Link this store to its Uber Eats store first (Organisation → Uber Eats → Uber Eats stores).":
    "Reliez d'abord ce magasin à son magasin Uber Eats (Organisation → Uber Eats → Magasins Uber Eats).",
  "Live monitoring is not available on this server.":
    "Le suivi en direct n'est pas disponible sur ce serveur.",
  "Live monitoring is off for this organisation": "Le suivi en direct est désactivé pour cette organisation",
  "Live monitoring is switched off. A franchisor admin turns it on in HQ → Live → Settings.":
    "Le suivi en direct est désactivé. Un administrateur du franchiseur peut l'activer dans HQ → En direct → Paramètres.",
  "Locations must be a list": "Les emplacements doivent former une liste",
  "Loss prevention is for head office": "La prévention des pertes est réservée au siège",
  "Loss prevention is not available on this server":
    "La prévention des pertes n'est pas disponible sur ce serveur",
  "Loyalty points are earned and used in each restaurant app":
    "Les points de fidélité se gagnent et s'utilisent dans l'appli de chaque restaurant",
  "Loyalty points are not used at this restaurant":
    "Les points de fidélité ne sont pas utilisés dans ce restaurant",
  "Make 1 to 1 000 vouchers at a time": "Créez 1 à 1 000 bons à la fois",
  "Make at least part of a batch": "Préparez au moins une partie d'un lot",
  "Make the password Mr D signs in with before switching Mr D direct on.":
    "Créez le mot de passe avec lequel Mr D se connecte avant d'activer Mr D en direct.",
  "Make the password Mr D signs in with first": "Créez d'abord le mot de passe avec lequel Mr D se connecte",
  "Match at least one line to a stock item": "Associez au moins une ligne à un article de stock",
  "Message drafts are switched off for your organisation. A franchisor admin can turn them on in Organisation → AI.":
    "Les brouillons de messages sont désactivés pour votre organisation. Un administrateur du franchiseur peut les activer dans Organisation → IA.",
  "Message stream is the stream ID from Postmark, e.g. outbound.":
    "Le flux de messages est l'ID de flux fourni par Postmark, par ex. outbound.",
  "Meta refused the message: {x}": "Meta a refusé le message : {x}",
  Mismatch: "Non-concordance",
  "Monthly statements: a day from 1 to 28, or the last day":
    "Relevés mensuels : un jour de 1 à 28, ou le dernier jour",
  "Mr D": "Mr D",
  "Mr D direct is switched off for this organisation in Korvu HQ":
    "Mr D en direct est désactivé pour cette organisation dans Korvu HQ",
  "Mr D group {id} is listed twice.": "Le groupe Mr D {id} figure deux fois dans la liste.",
  "Mr D has not taken a menu from this store yet: Send menu first":
    "Mr D n'a pas encore reçu de menu de ce magasin : envoyez d'abord le menu",
  "Mr D orders come through Zuvazizaver, Mr D directly, or not at all.":
    "Les commandes Mr D arrivent par Zuvazizaver, directement de Mr D, ou pas du tout.",
  "Mr D sign-in failed: HTTP {status}": "Échec de la connexion Mr D : HTTP {status}",
  "Mr D sign-in gave no access token": "La connexion Mr D n'a fourni aucun jeton d'accès",
  "Name the event": "Nommez l'événement",
  "Name the template": "Nommez le modèle",
  "Name: 1 to 60 characters": "Nom : 1 à 60 caractères",
  "No API key is set.": "Aucune clé API n'est définie.",
  "No DNS record for {host} yet. Add the CNAME record; changes can take up to an hour to show.":
    "Pas encore d'enregistrement DNS pour {host}. Ajoutez l'enregistrement CNAME ; les modifications peuvent mettre jusqu'à une heure à apparaître.",
  "No HQ user for {email}. Ask your administrator to invite this address.":
    "Aucun utilisateur HQ pour {email}. Demandez à votre administrateur d'inviter cette adresse.",
  "No Korvu account at this address": "Aucun compte Korvu à cette adresse",
  "No Mr D group for this store's brand (Organisation → Mr D → Settings)":
    "Aucun groupe Mr D pour la marque de ce magasin (Organisation → Mr D → Paramètres)",
  "No Mr D partner login for this organisation (Organisation → Mr D)":
    "Aucun identifiant partenaire Mr D pour cette organisation (Organisation → Mr D)",
  "No WhatsApp number is connected for this brand": "Aucun numéro WhatsApp n'est connecté pour cette marque",
  "No active vouchers to print": "Aucun bon actif à imprimer",
  "No dump named {dump} in the bucket (only encrypted dumps this backup made can be restored).":
    "Aucun dump nommé {dump} dans le bucket (seuls les dumps chiffrés créés par cette sauvegarde peuvent être restaurés).",
  "No menu could be read from that file. Try a sharper photo, straight on, in good light.":
    "Aucun menu n'a pu être lu dans ce fichier. Essayez une photo plus nette, prise de face et bien éclairée.",
  "No menu is published for this store yet": "Aucun menu n'est encore publié pour ce magasin",
  "No menu yet": "Pas encore de menu",
  'No organisation "{org}". Pass --org-name to create it (no user accounts are created).':
    "Aucune organisation « {org} ». Passez --org-name pour la créer (aucun compte utilisateur n'est créé).",
  "No phone numbers or email addresses in the note":
    "Pas de numéro de téléphone ni d'adresse e-mail dans la note",
  "No photo for this delivery (photos are kept for 30 days)":
    "Aucune photo pour cette livraison (les photos sont conservées 30 jours)",
  "No prices on the list": "Aucun prix dans la liste",
  "No shift open": "Aucun poste ouvert",
  "No signing secret is set": "Aucun secret de signature n'est défini",
  "No store with Zuvazizaver id {ext}": "Aucun magasin avec l'ID Zuvazizaver {ext}",
  "No stores are on this menu yet: put stores on it under Menu → Menus and stores first":
    "Aucun magasin n'utilise encore ce menu : affectez-lui d'abord des magasins dans Menu → Menus et magasins",
  "No such lesson": "Cette leçon n'existe pas",
  "No such link": "Ce lien n'existe pas",
  "No such order": "Cette commande n'existe pas",
  "No such ready-made template": "Ce modèle prêt à l'emploi n'existe pas",
  "No such starter course": "Ce cours de démarrage n'existe pas",
  "No such store in this organisation.": "Ce magasin n'existe pas dans cette organisation.",
  "No till of this store is online: switch one on and connect it to the internet first":
    "Aucune caisse de ce magasin n'est en ligne : allumez-en d'abord une et connectez-la à Internet",
  "No webhook address is set": "Aucune adresse de webhook n'est définie",
  "Not a PDF file": "Ce n'est pas un fichier PDF",
  "Not a valid device token": "Jeton d'appareil invalide",
  "Not a valid push subscription": "Abonnement push invalide",
  "Not allowed": "Non autorisé",
  "Not available in a support session: people, sign-in, organisation and approvals stay with the client.":
    "Non disponible dans une session de support : les personnes, la connexion, l'organisation et les approbations restent du ressort du client.",
  "Not available on this server": "Non disponible sur ce serveur",
  "Not available while the store is locked": "Non disponible tant que le magasin est verrouillé",
  "Not enough in your wallet": "Solde insuffisant dans votre portefeuille",
  "Not enough points": "Pas assez de points",
  "Not enough trading history to forecast yet (four weeks)":
    "Pas encore assez d'historique d'activité pour établir des prévisions (quatre semaines)",
  "Not found": "Introuvable",
  "Not found.": "Introuvable.",
  "Not on a trip: location is not shared": "Aucune course en cours : la position n'est pas partagée",
  "Not on the menu: {bad}": "Pas au menu : {bad}",
  "Not on this store's staff list": "Ne figure pas sur la liste du personnel de ce magasin",
  "Not one of your deliveries": "Ce n'est pas l'une de vos livraisons",
  "Not open right now": "Fermé pour le moment",
  "Not restarted: {x}": "Non redémarré : {x}",
  "Not set up yet: {x}.": "Pas encore configuré : {x}.",
  "Not set up: {x}.": "Non configuré : {x}.",
  "Not taking orders right now": "Pas de prise de commandes pour le moment",
  "Not your event": "Ce n'est pas votre événement",
  "Not your store": "Ce n'est pas votre magasin",
  "Note: at most 120 characters": "Note : au plus 120 caractères",
  "Nothing on this order that the voucher can pay": "Rien dans cette commande ne peut être payé avec ce bon",
  "Nothing recorded for this person in the period":
    "Rien n'est enregistré pour cette personne sur la période",
  "Nothing rostered in the week of {from}": "Rien au planning pour la semaine du {from}",
  "Nothing rostered this week": "Rien au planning cette semaine",
  "Nothing to order from this supplier now": "Rien à commander à ce fournisseur pour le moment",
  "Nothing was counted on the sheet": "Rien n'a été compté sur la feuille",
  "Notifications are not set up": "Les notifications ne sont pas configurées",
  "Notifications are not set up on this server": "Les notifications ne sont pas configurées sur ce serveur",
  "Number of uses: 1 or more, or empty for no limit":
    "Nombre d'utilisations : 1 ou plus, ou vide pour ne fixer aucune limite",
  "Off-site backup storage is not set up.": "Le stockage de sauvegarde externe n'est pas configuré.",
  "Official assessments are done by head office or regional managers":
    "Les évaluations officielles sont réalisées par le siège ou les responsables régionaux",
  "Offline alert: 5 to 720 minutes": "Alerte hors ligne : 5 à 720 minutes",
  "Offline limit: 1 hour to 14 days": "Limite hors ligne : de 1 heure à 14 jours",
  "One of the invoices chosen is already paid (or not in the stores you see)":
    "L'une des factures choisies est déjà payée (ou ne relève pas des magasins que vous voyez)",
  "Online ordering is not available for this restaurant right now.":
    "La commande en ligne n'est pas disponible pour ce restaurant pour le moment.",
  "Only PDFs and photos (JPEG, PNG or WebP) can be read. Save other files as a PDF first.":
    "Seuls les PDF et les photos (JPEG, PNG ou WebP) peuvent être lus. Enregistrez d'abord les autres fichiers en PDF.",
  "Only a draft can be published": "Seul un brouillon peut être publié",
  "Only a fixed action is verified": "Seule une action corrigée peut être vérifiée",
  "Only a franchisor admin can change AI settings.":
    "Seul un administrateur du franchiseur peut modifier les paramètres de l'IA.",
  "Only a franchisor admin can change fraud protection":
    "Seul un administrateur du franchiseur peut modifier la protection contre la fraude",
  "Only a franchisor admin can change school holidays":
    "Seul un administrateur du franchiseur peut modifier les vacances scolaires",
  "Only a franchisor admin can change the Google settings.":
    "Seul un administrateur du franchiseur peut modifier les paramètres Google.",
  "Only a franchisor admin can change the card payment settings.":
    "Seul un administrateur du franchiseur peut modifier les paramètres de paiement par carte.",
  "Only a franchisor admin can change the organisation's health checks":
    "Seul un administrateur du franchiseur peut modifier les contrôles de santé de l'organisation",
  "Only a franchisor admin can change the organisation's planning settings":
    "Seul un administrateur du franchiseur peut modifier les paramètres de planification de l'organisation",
  "Only a franchisor admin can change who is notified":
    "Seul un administrateur du franchiseur peut modifier les destinataires des notifications",
  "Only a franchisor admin can see or change API keys.":
    "Seul un administrateur du franchiseur peut voir ou modifier les clés API.",
  "Only a franchisor admin can see or change how delivery-app orders come in.":
    "Seul un administrateur du franchiseur peut voir ou modifier la façon dont arrivent les commandes des applis de livraison.",
  "Only a franchisor admin can see or change the Uber Eats connection.":
    "Seul un administrateur du franchiseur peut voir ou modifier la connexion Uber Eats.",
  "Only a franchisor admin can see or change the WhatsApp settings.":
    "Seul un administrateur du franchiseur peut voir ou modifier les paramètres WhatsApp.",
  "Only a franchisor admin can see or change the Zuvazizaver connection.":
    "Seul un administrateur du franchiseur peut voir ou modifier la connexion Zuvazizaver.",
  "Only a franchisor admin can switch live monitoring on or off":
    "Seul un administrateur du franchiseur peut activer ou désactiver le suivi en direct",
  "Only a franchisor admin can switch these tools on or off for the organisation":
    "Seul un administrateur du franchiseur peut activer ou désactiver ces outils pour l'organisation",
  "Only a head office admin can see this": "Seul un administrateur du siège peut voir cela",
  "Only a sent order can be closed": "Seule une commande envoyée peut être clôturée",
  "Only an organisation admin can change the PIN length":
    "Seul un administrateur de l'organisation peut modifier la longueur du PIN",
  "Only an organisation admin can change the default for every store":
    "Seul un administrateur de l'organisation peut modifier la valeur par défaut de tous les magasins",
  "Only head office (an admin or the brand manager) can recompute recipes":
    "Seul le siège (un administrateur ou le responsable de marque) peut recalculer les recettes",
  "Only head office (franchisor admins and the brand manager) manages menus and which stores sell them":
    "Seul le siège (administrateurs du franchiseur et responsable de marque) gère les menus et les magasins qui les proposent",
  "Only head office admins and brand managers change upselling":
    "Seuls les administrateurs du siège et les responsables de marque modifient les ventes additionnelles",
  "Only head office admins and brand managers do this":
    "Seuls les administrateurs du siège et les responsables de marque peuvent le faire",
  "Only head office can change the account defaults":
    "Seul le siège peut modifier les valeurs par défaut des comptes",
  "Only head office can change the account mapping":
    "Seul le siège peut modifier la correspondance des comptes",
  "Only head office can change the invoice checks": "Seul le siège peut modifier les contrôles des factures",
  "Only head office can publish templates.": "Seul le siège peut publier des modèles.",
  "Only head office can remove templates.": "Seul le siège peut supprimer des modèles.",
  "Only head office can set the sport data key": "Seul le siège peut définir la clé des données sportives",
  "Only head office cancels a voucher valid at other stores":
    "Seul le siège peut annuler un bon valable dans d'autres magasins",
  "Only head office or the brand manager can change a store's health checks":
    "Seul le siège ou le responsable de marque peut modifier les contrôles de santé d'un magasin",
  "Only head office or the brand manager can change a store's planning settings":
    "Seul le siège ou le responsable de marque peut modifier les paramètres de planification d'un magasin",
  "Only head office or the brand manager can change a store's tools":
    "Seul le siège ou le responsable de marque peut modifier les outils d'un magasin",
  "Only head office or the franchisee can add credit notes and charges":
    "Seul le siège ou le franchisé peut ajouter des avoirs et des débits",
  "Only head office or the franchisee can change a store's account defaults":
    "Seul le siège ou le franchisé peut modifier les valeurs par défaut des comptes d'un magasin",
  "Only head office or the franchisee can change a store's accounts":
    "Seul le siège ou le franchisé peut modifier les comptes d'un magasin",
  "Only head office or the franchisee can change customer accounts":
    "Seul le siège ou le franchisé peut modifier les comptes clients",
  "Only head office or the franchisee can send statements":
    "Seul le siège ou le franchisé peut envoyer des relevés",
  "Only head office or the franchisee cancels vouchers":
    "Seul le siège ou le franchisé peut annuler des bons",
  "Only head office or the franchisee makes vouchers": "Seul le siège ou le franchisé peut créer des bons",
  "Only head office or the store owner can change the expense accounts":
    "Seul le siège ou le propriétaire du magasin peut modifier les comptes de charges",
  "Only head office's admins and brand managers, the store's owner and Korvu support can view tills":
    "Seuls les administrateurs du siège, les responsables de marque, le propriétaire du magasin et le support Korvu peuvent visualiser les caisses",
  "Only head office's admins, the store's owner and Korvu support can restart devices":
    "Seuls les administrateurs du siège, le propriétaire du magasin et le support Korvu peuvent redémarrer les appareils",
  "Only head office's admins, the store's owner and support can open a device's settings":
    "Seuls les administrateurs du siège, le propriétaire du magasin et le support peuvent ouvrir les paramètres d'un appareil",
  "Only head office, the franchisee or a regional manager can add credit notes and adjustments":
    "Seuls le siège, le franchisé ou un responsable régional peuvent ajouter des avoirs et des ajustements",
  "Only the brand team can change menu costs": "Seule l'équipe de la marque peut modifier les coûts du menu",
  "Only the brand team can edit the brand menu":
    "Seule l'équipe de la marque peut modifier le menu de la marque",
  "Only the brand team can import into the brand menu":
    "Seule l'équipe de la marque peut importer dans le menu de la marque",
  "Only the franchisor's admins can set franchise agreements":
    "Seuls les administrateurs du franchiseur peuvent définir les contrats de franchise",
  "Only the operator who asked for this access can use it.":
    "Seul l'opérateur qui a demandé cet accès peut l'utiliser.",
  "Only the organisation's admins change this":
    "Seuls les administrateurs de l'organisation peuvent modifier cela",
  "Only the organisation's admins see this": "Seuls les administrateurs de l'organisation peuvent voir cela",
  "Only the owner can delete this report.": "Seul le propriétaire peut supprimer ce rapport.",
  "Only the owner can schedule this report.": "Seul le propriétaire peut programmer ce rapport.",
  "Only the owner can share this report.": "Seul le propriétaire peut partager ce rapport.",
  "Only the owner or head office can change the morning briefing":
    "Seul le propriétaire ou le siège peut modifier le briefing du matin",
  "Only the owner, head office or the store's manager can change bookings":
    "Seuls le propriétaire, le siège ou le gérant du magasin peuvent modifier les réservations",
  "Only the person it is assigned to (or the store's managers) marks it fixed":
    "Seule la personne qui en est chargée (ou les gérants du magasin) peut la marquer comme corrigée",
  "Only tills and screens can be restarted from here":
    "Seuls les caisses et les écrans peuvent être redémarrés d'ici",
  "Operations intelligence is not reachable right now. The tills and the rest of HQ are not affected.":
    "L'analyse opérationnelle est injoignable pour le moment. Les caisses et le reste de HQ ne sont pas affectés.",
  "Operations intelligence is not set up on this server.":
    "L'analyse opérationnelle n'est pas configurée sur ce serveur.",
  "Order #{number} is already with a driver": "La commande n°{number} est déjà chez un livreur",
  "Order #{number} is not paid yet. Delivery orders are paid before dispatch":
    "La commande n°{number} n'est pas encore payée. Les commandes en livraison sont payées avant le départ",
  "Order #{number} is voided": "La commande n°{number} est annulée",
  "Order #{number} was already marked not delivered":
    "La commande n°{number} a déjà été marquée comme non livrée",
  "Order not found": "Commande introuvable",
  "Order status messages are not available on this server.":
    "Les messages de suivi de commande ne sont pas disponibles sur ce serveur.",
  "Order {external} was already received with different contents":
    "La commande {external} a déjà été reçue avec un contenu différent",
  "Organisation not found": "Organisation introuvable",
  "Owners and managers above the store set sales targets":
    "Ce sont les propriétaires et les responsables au-dessus du magasin qui fixent les objectifs de vente",
  "PDF is larger than 20 MB": "Le PDF dépasse 20 Mo",
  "PDFs must be under {x} MB": "Les PDF doivent faire moins de {x} Mo",
  "PIN must be 4-6 digits": "Le PIN doit comporter 4 à 6 chiffres",
  "PINs are {PIN_MIN} to {PIN_MAX} digits": "Les PIN comportent {PIN_MIN} à {PIN_MAX} chiffres",
  "PINs are {len} digits": "Les PIN comportent {len} chiffres",
  POST: "POST",
  "POST an order here": "Envoyer une commande ici en POST",
  "POST only": "POST uniquement",
  "Par levels must be zero or more": "Les stocks cibles doivent être supérieurs ou égaux à zéro",
  "Part of this order was delivered: close it instead":
    "Une partie de cette commande a été livrée : clôturez-la plutôt",
  "Pay at the till today: the till can't be reached right now, so no payment can be taken here.":
    "Payez à la caisse aujourd'hui : elle est injoignable pour le moment, aucun paiement ne peut donc être encaissé ici.",
  "Pay-out not found": "Sortie de caisse introuvable",
  "PayFast takes rand only: it is for organisations in South Africa (Organisation → Country and currency).":
    "PayFast n'accepte que le rand : il est destiné aux organisations d'Afrique du Sud (Organisation → Pays et devise).",
  "Paying at the table is switched off here. Please pay your waiter.":
    "Le paiement à table est désactivé ici. Veuillez payer votre serveur.",
  "Payment could not start. Please try again": "Impossible de lancer le paiement. Veuillez réessayer",
  "Payment could not start: {description}": "Impossible de lancer le paiement : {description}",
  "Payment not found": "Paiement introuvable",
  "Payment terms: 0 to 120 days after the statement":
    "Conditions de paiement : 0 à 120 jours après le relevé",
  "Payments taken by a delivery app or online cannot be changed":
    "Les paiements encaissés par une appli de livraison ou en ligne ne peuvent pas être modifiés",
  "Petty cash is for head office and the stores": "La petite caisse est réservée au siège et aux magasins",
  "Phone number ID {id} is already connected to another organisation on this server.":
    "Le Phone number ID {id} est déjà connecté à une autre organisation sur ce serveur.",
  "Phone number ID {id} is listed twice.": "Le Phone number ID {id} figure deux fois dans la liste.",
  "Photo must be a JPEG/PNG under 400 KB": "La photo doit être un JPEG/PNG de moins de 400 Ko",
  "Photo not found": "Photo introuvable",
  "Photos must be under {x} MB": "Les photos doivent faire moins de {x} Mo",
  "Pick a colleague at this store": "Choisissez un collègue de ce magasin",
  "Pick a date range.": "Choisissez une plage de dates.",
  "Pick a day that has started": "Choisissez un jour déjà commencé",
  "Pick a file format": "Choisissez un format de fichier",
  "Pick a gift voucher or a promo voucher": "Choisissez un bon cadeau ou un bon promotionnel",
  "Pick a month like 2026-09": "Choisissez un mois sous la forme 2026-09",
  "Pick a payroll layout that takes codes": "Choisissez un format de paie qui accepte des codes",
  "Pick a province": "Choisissez une province",
  "Pick a restaurant first": "Choisissez d'abord un restaurant",
  "Pick a staff member": "Choisissez un membre du personnel",
  "Pick a start and end date.": "Choisissez une date de début et une date de fin.",
  "Pick a stock item": "Choisissez un article de stock",
  "Pick a stock location for each": "Choisissez un emplacement de stock pour chacun",
  "Pick a store": "Choisissez un magasin",
  "Pick a supplier": "Choisissez un fournisseur",
  "Pick a time that has passed": "Choisissez une heure déjà passée",
  "Pick a tip from the list, or type an amount":
    "Choisissez un pourboire dans la liste, ou saisissez un montant",
  "Pick an expense account": "Choisissez un compte de charges",
  "Pick an opening and a closing count": "Choisissez un inventaire d'ouverture et un inventaire de clôture",
  "Pick at least one brand, or all brands.": "Choisissez au moins une marque, ou toutes les marques.",
  "Pick at least one line": "Choisissez au moins une ligne",
  "Pick at least one permission.": "Choisissez au moins une autorisation.",
  "Pick at least one store": "Choisissez au moins un magasin",
  "Pick at least one store, or leave the stores open.":
    "Choisissez au moins un magasin, ou ne restreignez pas les magasins.",
  "Pick at most 120 days": "Choisissez au plus 120 jours",
  "Pick at most 400 days": "Choisissez au plus 400 jours",
  "Pick at most {max} days": "Choisissez au plus {max} jours",
  "Pick cash, card, QR or voucher": "Choisissez espèces, carte, QR ou bon",
  "Pick clock in, clock out, break start or break end":
    "Choisissez arrivée, départ, début de pause ou fin de pause",
  "Pick one of the customer accounts": "Choisissez l'un des comptes clients",
  "Pick one of the stock locations": "Choisissez l'un des emplacements de stock",
  "Pick one of the store's stock locations": "Choisissez l'un des emplacements de stock du magasin",
  "Pick one of the till roles for {name}": "Choisissez l'un des rôles de caisse pour {name}",
  "Pick one of your brands for each Mr D group.": "Choisissez l'une de vos marques pour chaque groupe Mr D.",
  "Pick the date (not in the future)": "Choisissez la date (pas dans le futur)",
  "Pick the date and time of the event (not in the past)":
    "Choisissez la date et l'heure de l'événement (pas dans le passé)",
  "Pick the date it was paid": "Choisissez la date du paiement",
  "Pick the date it was paid (not in the future)": "Choisissez la date du paiement (pas dans le futur)",
  "Pick the date like 2026-10-31": "Choisissez la date sous la forme 2026-10-31",
  "Pick the day of the week": "Choisissez le jour de la semaine",
  "Pick the day the price starts": "Choisissez le jour d'entrée en vigueur du prix",
  "Pick the day to recompute from": "Choisissez le jour à partir duquel recalculer",
  "Pick the last day of the promotion (on or after the first)":
    "Choisissez le dernier jour de la promotion (le même jour que le premier ou après)",
  "Pick the new time": "Choisissez la nouvelle heure",
  "Pick the quiet hours the discount applies to":
    "Choisissez les heures creuses auxquelles s'applique la remise",
  "Pick the shift": "Choisissez le poste",
  "Pick the statement date": "Choisissez la date du relevé",
  "Pick the stations this screen shows (none = every station)":
    "Choisissez les postes affichés sur cet écran (aucun = tous les postes)",
  "Pick the store this is for": "Choisissez le magasin concerné",
  "Pick the store(s) the event is for": "Choisissez le ou les magasins concernés par l'événement",
  "Pick the stores": "Choisissez les magasins",
  "Pick the stores to put on this menu": "Choisissez les magasins à affecter à ce menu",
  "Pick the supplier first": "Choisissez d'abord le fournisseur",
  "Pick the time": "Choisissez l'heure",
  "Pick the weekday of the statement": "Choisissez le jour de la semaine du relevé",
  "Pick two different locations": "Choisissez deux emplacements différents",
  "Pick up the order first": "Récupérez d'abord la commande",
  "Pick what to count": "Choisissez ce qu'il faut compter",
  "Pick where the stock comes from and where it goes": "Choisissez d'où vient le stock et où il va",
  "Pick who owns the course": "Choisissez à qui appartient le cours",
  Pictures: "Images",
  "Please add a phone number.": "Veuillez indiquer un numéro de téléphone.",
  "Please add a valid email address.": "Veuillez indiquer une adresse e-mail valide.",
  "Please add a valid mobile number, e.g. 082 123 4567.":
    "Veuillez indiquer un numéro de mobile valide, par ex. 082 123 4567.",
  "Please add an email address we can reply to.":
    "Veuillez indiquer une adresse e-mail à laquelle nous pouvons répondre.",
  "Please add the name of your business.": "Veuillez indiquer le nom de votre entreprise.",
  "Please add your company name.": "Veuillez indiquer le nom de votre société.",
  "Please add your company's registration number.":
    "Veuillez indiquer le numéro d'immatriculation de votre société.",
  "Please add your name.": "Veuillez indiquer votre nom.",
  "Please log in": "Veuillez vous connecter",
  "Please sign in": "Veuillez vous connecter",
  "Please tell us about the clients you look after now.":
    "Parlez-nous des clients dont vous vous occupez actuellement.",
  "Please tick that we may contact you about this application.":
    "Veuillez cocher la case nous autorisant à vous contacter au sujet de cette candidature.",
  "Postgres bridge failed: {x}": "Échec de la passerelle Postgres : {x}",
  "Postgres connection lost: {why}": "Connexion Postgres perdue : {why}",
  "Postgres did not answer within {waitMs} ms ({x})":
    "Postgres n'a pas répondu dans un délai de {waitMs} ms ({x})",
  "Postmark answered HTTP {status}": "Postmark a répondu HTTP {status}",
  "Price must be zero or more": "Le prix doit être supérieur ou égal à zéro",
  "Quantities must be zero or more": "Les quantités doivent être supérieures ou égales à zéro",
  "Quote not found": "Devis introuvable",
  "Read-only": "Lecture seule",
  "Read-only access": "Accès en lecture seule",
  'Reading invoices is off: switch on "Read supplier invoices" in Organisation → AI assistance':
    "La lecture des factures est désactivée : activez « Lire les factures fournisseurs » dans Organisation → Assistance IA",
  "Reading menus with AI is switched off for your organisation. A franchisor admin can switch it on in Organisation → AI assistant.":
    "La lecture des menus par l'IA est désactivée pour votre organisation. Un administrateur du franchiseur peut l'activer dans Organisation → Assistant IA.",
  "Redeem at least {min_redeem} points": "Utilisez au moins {min_redeem} points",
  "Releases are published by Korvu (tools/release-edge with the HQ token)":
    "Les versions sont publiées par Korvu (tools/release-edge avec le jeton HQ)",
  "Remote view is off for this organisation (Organisation → Settings)":
    "La vue à distance est désactivée pour cette organisation (Organisation → Paramètres)",
  "Remote view is off, view or control": "La vue à distance vaut off, view ou control",
  "Reply-to is not a valid email address.": "L'adresse de réponse n'est pas une adresse e-mail valide.",
  "Report definition missing.": "Définition du rapport manquante.",
  "Report not found.": "Rapport introuvable.",
  "Request not found": "Demande introuvable",
  "Review themes are switched off for your organisation. A franchisor admin can turn them on in Organisation → AI.":
    "Les thèmes des avis sont désactivés pour votre organisation. Un administrateur du franchiseur peut les activer dans Organisation → IA.",
  "Reviews are not available on this server.": "Les avis ne sont pas disponibles sur ce serveur.",
  "Role must be till, kds or board": "Le rôle doit être till, kds ou board",
  "Rosters are not available": "Les plannings ne sont pas disponibles",
  SMS: "SMS",
  "SMS is not set up on this server": "Les SMS ne sont pas configurés sur ce serveur",
  "SOP search is not configured": "La recherche dans les SOP n'est pas configurée",
  "Save the OAuth client ID and secret first.": "Enregistrez d'abord l'ID client OAuth et son secret.",
  "Save the secret key first.": "Enregistrez d'abord la clé secrète.",
  "Save the video as MP4 (H.264): this is a QuickTime or audio file.":
    "Enregistrez la vidéo en MP4 (H.264) : ceci est un fichier QuickTime ou audio.",
  "Saved card not found": "Carte enregistrée introuvable",
  "Say briefly why you could not deliver": "Indiquez brièvement pourquoi vous n'avez pas pu livrer",
  "Say from how many guests the service charge is added":
    "Indiquez à partir de combien de couverts les frais de service sont ajoutés",
  "Say what is still wrong": "Indiquez ce qui ne va toujours pas",
  "Say what it is for": "Indiquez à quoi cela correspond",
  "Say what the credit note or charge is for": "Indiquez à quoi correspond l'avoir ou le débit",
  "Say what was done": "Indiquez ce qui a été fait",
  "Say what was done (a short note)": "Indiquez ce qui a été fait (une courte note)",
  "Say what was found and decided (a short note)":
    "Indiquez ce qui a été constaté et décidé (une courte note)",
  "Say why it is cancelled": "Indiquez le motif de l'annulation",
  "Say why it is not a problem": "Indiquez pourquoi ce n'est pas un problème",
  "Say why it is reversed": "Indiquez le motif de la contrepassation",
  "Say why it is voided": "Indiquez le motif de cette annulation",
  "Say why the tender is being corrected": "Indiquez pourquoi le moyen de paiement est corrigé",
  "Say why the time is being changed": "Indiquez pourquoi l'heure est modifiée",
  "Say why the voucher is cancelled": "Indiquez pourquoi le bon est annulé",
  "Say why you need access (the client sees this).":
    "Indiquez pourquoi vous avez besoin d'un accès (le client le verra).",
  "Schedule not found": "Programmation introuvable",
  'School holiday "{x}": from and to as dates, from first':
    "Vacances scolaires « {x} » : début et fin sous forme de dates, le début en premier",
  "Security check failed, please try again": "Échec du contrôle de sécurité, veuillez réessayer",
  "Send rosters to staff by email, SMS, both, or not at all":
    "Envoyer les plannings au personnel par e-mail, SMS, les deux, ou pas du tout",
  "Send the list of roles": "Envoyez la liste des rôles",
  "Send the order first": "Envoyez d'abord la commande",
  "Send the tools as { name: true | false }": "Envoyez les outils sous la forme { name: true | false }",
  "Server settings are for this server's administrators.":
    "Les paramètres du serveur sont réservés aux administrateurs de ce serveur.",
  "Service charge: 0.5% to 50%": "Frais de service : 0,5 % à 50 %",
  "Service charge: from 1 to 99 guests": "Frais de service : de 1 à 99 couverts",
  "Set a supplier for these items first (HQ → Stock → Purchasing)":
    "Définissez d'abord un fournisseur pour ces articles (HQ → Stock → Achats)",
  "Set up WhatsApp first: connect a WhatsApp number for this brand above, then switch on order status messages.":
    "Configurez d'abord WhatsApp : connectez ci-dessus un numéro WhatsApp pour cette marque, puis activez les messages de suivi de commande.",
  "Set {x} before switching the backup on.": "Définissez {x} avant d'activer la sauvegarde.",
  "Set {x} first.": "Définissez d'abord {x}.",
  "Shift not found": "Poste introuvable",
  "Sign in again": "Se reconnecter",
  "Sign in with Google is not set up on this server. Sign in with your email and password.":
    "« Se connecter avec Google » n'est pas configuré sur ce serveur. Connectez-vous avec votre e-mail et votre mot de passe.",
  "Slow down": "Ralentissez",
  "Slow down a little": "Ralentissez un peu",
  "Someone else approves your own change":
    "Votre propre modification doit être approuvée par quelqu'un d'autre",
  "Someone other than the person who fixed it verifies it":
    "La vérification revient à une autre personne que celle qui a fait la correction",
  "Something went wrong": "Une erreur s'est produite",
  "Something went wrong. Please try again.": "Une erreur s'est produite. Veuillez réessayer.",
  "Speed of service is not available on this server.":
    "La rapidité de service n'est pas disponible sur ce serveur.",
  "Spend at least {x} to use this voucher": "Dépensez au moins {x} pour utiliser ce bon",
  "Split between 2 and 30 people": "Le partage se fait entre 2 et 30 personnes",
  "Sport: a list of {x}": "Sport : une liste parmi {x}",
  "Staff get 1 to 30 minutes to answer an order.":
    "Le personnel dispose de 1 à 30 minutes pour répondre à une commande.",
  'Staff member "{staff}" not found': "Membre du personnel « {staff} » introuvable",
  "Staff still have the {name} role: give them another role first":
    "Des employés ont encore le rôle {name} : attribuez-leur d'abord un autre rôle",
  "Staff training is not on at this store": "La formation du personnel n'est pas activée dans ce magasin",
  "Staff training is not on for your stores": "La formation du personnel n'est pas activée pour vos magasins",
  "Statements: weekly, fortnightly or monthly": "Relevés : hebdomadaires, bimensuels ou mensuels",
  "Status: open, confirmed or dismissed": "Statut : open, confirmed ou dismissed",
  "Status: open, reviewing or closed": "Statut : open, reviewing ou closed",
  "Stock figures are not available on this server.":
    "Les chiffres de stock ne sont pas disponibles sur ce serveur.",
  "Stock is not available": "Le stock n'est pas disponible",
  "Stock is not available on this server": "Le stock n'est pas disponible sur ce serveur",
  "Store managers and above change a store's courses":
    "Ce sont les gérants de magasin et leurs supérieurs qui modifient les cours d'un magasin",
  "Store managers and above sign off training":
    "Ce sont les gérants de magasin et leurs supérieurs qui valident les formations",
  "Store not found": "Magasin introuvable",
  "Store not found (or Staff training is not on for it)":
    "Magasin introuvable (ou la formation du personnel n'y est pas activée)",
  "Store not found (or Store assessments is not on for it)":
    "Magasin introuvable (ou les évaluations de magasin n'y sont pas activées)",
  "Store set-up is not available on this server.":
    "La configuration des magasins n'est pas disponible sur ce serveur.",
  "Store {id} belongs to another organisation": "Le magasin {id} appartient à une autre organisation",
  "Stripe answered {status}: {x}": "Stripe a répondu {status} : {x}",
  "Suggest this week or a later one": "Demandez une suggestion pour cette semaine ou une semaine ultérieure",
  "Suggested orders are": "Les commandes suggérées sont",
  "Suggested rosters are off for this store (HQ → Planning → Settings)":
    "Les plannings suggérés sont désactivés pour ce magasin (HQ → Planification → Paramètres)",
  "Supplier not found": "Fournisseur introuvable",
  "Support access is read-only here": "L'accès du support est en lecture seule ici",
  "Support can look but not change alerts": "Le support peut consulter les alertes, mais pas les modifier",
  "Support can look but not change case files":
    "Le support peut consulter les dossiers, mais pas les modifier",
  "Support sessions cannot change the main till":
    "Les sessions de support ne permettent pas de changer de caisse principale",
  "Support sessions cannot remove screens": "Les sessions de support ne permettent pas de retirer des écrans",
  "Support sessions cannot unlock, lock or release tablets":
    "Les sessions de support ne permettent pas de déverrouiller, de verrouiller ni de libérer des tablettes",
  "Swap request not found": "Demande d'échange introuvable",
  "Switch Mr D direct on for the organisation first (Organisation → Mr D).":
    "Activez d'abord Mr D en direct pour l'organisation (Organisation → Mr D).",
  "Switch Uber Eats direct on for the organisation first (Organisation → Uber Eats).":
    "Activez d'abord Uber Eats en direct pour l'organisation (Organisation → Uber Eats).",
  "Take 1 to 3 orders per trip": "Prenez 1 à 3 commandes par course",
  "Take a photo of the invoice first": "Prenez d'abord la facture en photo",
  "Take control first": "Prenez d'abord le contrôle",
  "Team: one of {x}, or none": "Équipe : une parmi {x}, ou aucune",
  "Template not found": "Modèle introuvable",
  "Template not found.": "Modèle introuvable.",
  "That Google location is already linked to {x}.": "Cet établissement Google est déjà relié à {x}.",
  "That PDF has {pages} pages: upload at most {maxPdfPages} at a time (just the menu pages)":
    "Ce PDF compte {pages} pages : envoyez-en au plus {maxPdfPages} à la fois (uniquement les pages du menu)",
  "That address is already used by another organisation.":
    "Cette adresse est déjà utilisée par une autre organisation.",
  "That address is not an image": "Cette adresse ne correspond pas à une image",
  "That address is reserved. Pick another one.": "Cette adresse est réservée. Choisissez-en une autre.",
  "That address is taken.": "Cette adresse est déjà prise.",
  "That address is too long.": "Cette adresse est trop longue.",
  "That code has expired. Ask your manager for a new one.":
    "Ce code a expiré. Demandez-en un nouveau à votre gérant.",
  "That code is for a {role}": "Ce code est destiné à un {role}",
  "That code is in use": "Ce code est déjà utilisé",
  "That code is not valid. Check it, or ask your manager for a set-up link.":
    "Ce code est invalide. Vérifiez-le, ou demandez un lien de configuration à votre gérant.",
  "That code was already used": "Ce code a déjà été utilisé",
  "That course does not reach this store": "Ce cours n'est pas proposé à ce magasin",
  "That date range is too long for this breakdown (at most {max} days).":
    "Cette plage de dates est trop longue pour cette ventilation (au plus {max} jours).",
  "That device has not connected to head office": "Cet appareil ne s'est pas connecté au siège",
  "That device is not blocked": "Cet appareil n'est pas bloqué",
  "That does not look like a Google Maps API key (they start with AIza and hold no spaces).":
    "Cela ne ressemble pas à une clé API Google Maps (elles commencent par AIza et ne contiennent pas d'espaces).",
  "That does not look like a Google OAuth client ID (it ends in .apps.googleusercontent.com).":
    "Cela ne ressemble pas à un ID client OAuth Google (il se termine par .apps.googleusercontent.com).",
  "That does not look like a Google OAuth client secret (they usually start with GOCSPX-).":
    "Cela ne ressemble pas à un secret client OAuth Google (ils commencent généralement par GOCSPX-).",
  "That does not look like a Meta access token. Copy the permanent token of your System User (Business Settings → System users → Generate token).":
    "Cela ne ressemble pas à un jeton d'accès Meta. Copiez le jeton permanent de votre utilisateur système (Business Settings → System users → Generate token).",
  "That does not look like a Postmark Server API token (Postmark → your server → API Tokens).":
    "Cela ne ressemble pas à un jeton Server API Postmark (Postmark → votre serveur → API Tokens).",
  "That does not look like a TheSportsDB key (letters and numbers only)":
    "Cela ne ressemble pas à une clé TheSportsDB (lettres et chiffres uniquement)",
  "That does not look like a secret access key (40 characters, shown once when the key is created).":
    "Cela ne ressemble pas à une clé d'accès secrète (40 caractères, affichée une seule fois à la création de la clé).",
  "That does not look like an Anthropic API key (they start with sk-ant-)":
    "Cela ne ressemble pas à une clé API Anthropic (elles commencent par sk-ant-)",
  "That does not look like an OAuth client ID (it ends in .apps.googleusercontent.com).":
    "Cela ne ressemble pas à un ID client OAuth (il se termine par .apps.googleusercontent.com).",
  "That does not look like an OAuth client secret.": "Cela ne ressemble pas à un secret client OAuth.",
  "That does not look like an access key ID (letters and digits, e.g. AKIA… or a 20-character Wasabi key).":
    "Cela ne ressemble pas à un ID de clé d'accès (lettres et chiffres, par ex. AKIA… ou une clé Wasabi de 20 caractères).",
  "That does not look like an app secret. Copy it from your Meta app: App settings → Basic → App secret.":
    "Cela ne ressemble pas à un secret d'application. Copiez-le depuis votre application Meta : App settings → Basic → App secret.",
  "That draft belongs to someone else": "Ce brouillon appartient à quelqu'un d'autre",
  "That email address does not look right": "Cette adresse e-mail ne semble pas correcte",
  "That email address doesn't look right": "Cette adresse e-mail ne semble pas correcte",
  "That email already has a Korvu HQ login.": "Cet e-mail a déjà un identifiant Korvu HQ.",
  "That email already has a Korvu HQ login. Sign in instead.":
    "Cet e-mail a déjà un identifiant Korvu HQ. Connectez-vous plutôt.",
  "That file belongs to someone else": "Ce fichier appartient à quelqu'un d'autre",
  "That file has more menu than can be read in one go. Split the PDF, or upload photos of each page.":
    "Le menu de ce fichier est trop long pour être lu en une seule fois. Scindez le PDF, ou envoyez une photo de chaque page.",
  "That file is too big: up to {x} (this one is {x2}).":
    "Ce fichier est trop volumineux : jusqu'à {x} (celui-ci fait {x2}).",
  "That file is too big: up to {x}.": "Ce fichier est trop volumineux : jusqu'à {x}.",
  "That invoice is not on this account": "Cette facture ne figure pas sur ce compte",
  "That invoice was received already": "Cette facture a déjà été réceptionnée",
  "That invoice was received already: change it on the delivery":
    "Cette facture a déjà été réceptionnée : modifiez-la sur la livraison",
  "That is a big order: please order at the counter":
    "C'est une grosse commande : veuillez commander au comptoir",
  "That is not a valid address. Use letters, digits, dashes and dots, e.g. orders.example.com.":
    "Cette adresse est invalide. Utilisez des lettres, des chiffres, des tirets et des points, par ex. orders.example.com.",
  "That is not a voucher number: check the digits": "Ce n'est pas un numéro de bon : vérifiez les chiffres",
  "That is not an Uber store id.": "Ce n'est pas un ID de magasin Uber.",
  "That is the publishable key (pk_…). Paste the secret key: Stripe → Developers → API keys → Secret key (sk_live_ or sk_test_).":
    "Il s'agit de la clé publiable (pk_…). Collez la clé secrète : Stripe → Developers → API keys → Secret key (sk_live_ ou sk_test_).",
  "That is your own organisation.": "Il s'agit de votre propre organisation.",
  "That item is not in this period": "Cet article ne figure pas dans cette période",
  "That item was not sold in this period": "Cet article n'a pas été vendu sur cette période",
  "That lesson is not a sign-off": "Cette leçon n'est pas une étape de validation",
  "That menu does not exist (it may have been deleted)": "Ce menu n'existe pas (il a peut-être été supprimé)",
  "That menu is incomplete: items, categories, ingredients, deals, sizes, toppings and stations are all required":
    "Ce menu est incomplet : articles, catégories, ingrédients, offres, tailles, garnitures et postes sont tous obligatoires",
  "That order is not available for delivery": "Cette commande n'est pas disponible pour la livraison",
  "That password is too long.": "Ce mot de passe est trop long.",
  "That payment is already {to}": "Ce paiement est déjà {to}",
  "That payment was refunded; it cannot be corrected":
    "Ce paiement a été remboursé ; il ne peut pas être corrigé",
  "That person cannot see this store": "Cette personne ne peut pas voir ce magasin",
  "That phone number ID is not one of yours.": "Ce phone number ID ne fait pas partie des vôtres.",
  "That photo belongs to another store": "Cette photo appartient à un autre magasin",
  "That photo is too big: the app shrinks photos, take it again":
    "Cette photo est trop volumineuse : l'appli réduit les photos, reprenez-la",
  "That punch was not found": "Ce pointage est introuvable",
  "That redemption is for another voucher": "Cette utilisation concerne un autre bon",
  "That redemption was cancelled; try again": "Cette utilisation a été annulée ; réessayez",
  "That restaurant is not in the Korvu app": "Ce restaurant n'est pas dans l'appli Korvu",
  "That saved card can't be used at this restaurant. Pay with a new card":
    "Cette carte enregistrée ne peut pas être utilisée dans ce restaurant. Payez avec une nouvelle carte",
  "That shift is not one of your published shifts from today on":
    "Ce poste ne fait pas partie de vos postes publiés à partir d'aujourd'hui",
  "That template is not available at this store": "Ce modèle n'est pas disponible dans ce magasin",
  "That time is before the clock-in": "Cette heure est antérieure au pointage d'arrivée",
  "That tip doesn't look right": "Ce pourboire ne semble pas correct",
  "That voucher code is already used; choose another":
    "Ce code de bon est déjà utilisé ; choisissez-en un autre",
  "The AI key is set in the server environment (ANTHROPIC_API_KEY); remove it there.":
    "La clé de l'IA est définie dans l'environnement du serveur (ANTHROPIC_API_KEY) ; supprimez-la là-bas.",
  "The AI model could not read that file just now. Try again in a minute.":
    "Le modèle d'IA n'a pas pu lire ce fichier pour le moment. Réessayez dans une minute.",
  "The Google Maps key is set in the server environment (KORVU_GOOGLE_MAPS_KEY). Change it there, or remove it to manage it here.":
    "La clé Google Maps est définie dans l'environnement du serveur (KORVU_GOOGLE_MAPS_KEY). Modifiez-la là-bas, ou supprimez-la pour la gérer ici.",
  "The Google Maps key is set in the server environment (KORVU_GOOGLE_MAPS_KEY); remove it there.":
    "La clé Google Maps est définie dans l'environnement du serveur (KORVU_GOOGLE_MAPS_KEY) ; supprimez-la là-bas.",
  "The Google sign-in took too long. Start again from HQ.":
    "La connexion Google a pris trop de temps. Recommencez depuis HQ.",
  "The Mr D menu type is restaurant or group.": "Le type de menu Mr D est restaurant ou group.",
  "The Mr D partner login is the email address Mr D registered for you.":
    "L'identifiant partenaire Mr D est l'adresse e-mail que Mr D a enregistrée pour vous.",
  "The Mr D store id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "L'ID de magasin Mr D comporte jusqu'à 64 lettres, chiffres, points, tirets, deux-points ou tirets bas.",
  "The Mr D uplift is a percentage from 0 to 100, or a whole number of cents per item.":
    "La majoration Mr D est un pourcentage de 0 à 100, ou un nombre entier de centimes par article.",
  "The OAuth client was removed. Save it again in HQ.":
    "Le client OAuth a été supprimé. Enregistrez-le à nouveau dans HQ.",
  "The Uber Eats uplift is a percentage from 0 to 100, or a whole number of cents per item.":
    "La majoration Uber Eats est un pourcentage de 0 à 100, ou un nombre entier de cents par article.",
  "The Uber sign-in took too long. Start again from HQ.":
    "La connexion Uber a pris trop de temps. Recommencez depuis HQ.",
  "The VAT must be less than the amount": "La TVA doit être inférieure au montant",
  "The WhatsApp Business Account ID is the long number in Meta (WhatsApp Manager → Account tools, or the API Setup page).":
    "Le WhatsApp Business Account ID est le long numéro affiché dans Meta (WhatsApp Manager → Account tools, ou la page API Setup).",
  "The Zuvazizaver store id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "L'ID de magasin Zuvazizaver comporte jusqu'à 64 lettres, chiffres, points, tirets, deux-points ou tirets bas.",
  "The accounting export is for head office and franchisees":
    "L'export comptable est réservé au siège et aux franchisés",
  "The agreement id is not valid": "L'identifiant du contrat est invalide",
  "The amount must be a positive whole number of cents":
    "Le montant doit être un nombre entier positif de centimes",
  "The assessor or head office cancels an action": "C'est l'évaluateur ou le siège qui annule une action",
  "The assessor or head office changes this action":
    "C'est l'évaluateur ou le siège qui modifie cette action",
  "The assessor or head office verifies": "C'est l'évaluateur ou le siège qui vérifie",
  'The assistant is switched off for your organisation. A franchisor admin can turn on "Ask your data" or "Answers from your SOPs" in Organisation → AI.':
    "L'assistant est désactivé pour votre organisation. Un administrateur du franchiseur peut activer « Interrogez vos données » ou « Réponses tirées de vos SOP » dans Organisation → IA.",
  "The assistant isn't set up on this server.": "L'assistant n'est pas configuré sur ce serveur.",
  "The backup passphrase is set in the server environment (KORVU_BACKUP_PASSPHRASE); change it there.":
    "La phrase secrète de sauvegarde est définie dans l'environnement du serveur (KORVU_BACKUP_PASSPHRASE) ; modifiez-la là-bas.",
  "The backup passphrase is set in the server environment; remove it there.":
    "La phrase secrète de sauvegarde est définie dans l'environnement du serveur ; supprimez-la là-bas.",
  "The backup passphrase may not start or end with a space.":
    "La phrase secrète de sauvegarde ne peut ni commencer ni finir par un espace.",
  "The backup passphrase needs at least {MIN_PASSPHRASE} characters (a few unrelated words is good).":
    "La phrase secrète de sauvegarde doit comporter au moins {MIN_PASSPHRASE} caractères (quelques mots sans rapport entre eux font l'affaire).",
  "The backup storage is set in the server environment (KORVU_BACKUP_S3_*). Change it there, or remove it to manage it here.":
    "Le stockage de sauvegarde est défini dans l'environnement du serveur (KORVU_BACKUP_S3_*). Modifiez-le là-bas, ou supprimez-le pour le gérer ici.",
  "The backup storage is set in the server environment; remove it there.":
    "Le stockage de sauvegarde est défini dans l'environnement du serveur ; supprimez-le là-bas.",
  "The body is not JSON": "Le corps de la requête n'est pas du JSON",
  "The body is not valid JSON": "Le corps de la requête n'est pas du JSON valide",
  "The brand already has a menu called {clean}": "La marque a déjà un menu nommé {clean}",
  "The brand sets this store's service style": "C'est la marque qui définit le type de service de ce magasin",
  "The card payment could not start. Please try again, or pay your waiter.":
    "Le paiement par carte n'a pas pu démarrer. Veuillez réessayer, ou payer votre serveur.",
  "The card payment could not start: {description}":
    "Le paiement par carte n'a pas pu démarrer : {description}",
  "The client has not approved this request yet.": "Le client n'a pas encore approuvé cette demande.",
  "The credit limit is an amount in cents, or none": "Le plafond de crédit est un montant en cents, ou aucun",
  "The credit limit is an amount, or blank for none":
    "Le plafond de crédit est un montant, ou reste vide s'il n'y en a pas",
  "The dashboard is not available on this server.": "Le tableau de bord n'est pas disponible sur ce serveur.",
  "The default menu can't be deleted": "Le menu par défaut ne peut pas être supprimé",
  "The deposit is more than the quote": "L'acompte dépasse le montant du devis",
  "The device did not answer: its Korvu screen may be closed, or its app is too old to restart from head office":
    "L'appareil n'a pas répondu : son écran Korvu est peut-être fermé, ou son appli est trop ancienne pour être redémarrée depuis le siège",
  "The discount is a % from 0 to 99": "La remise est un % de 0 à 99",
  "The due day is YYYY-MM-DD": "Le jour d'échéance est au format AAAA-MM-JJ",
  "The endpoint is a host name like s3.example.com, or a URL.":
    "Le point de terminaison est un nom d'hôte comme s3.example.com, ou une URL.",
  "The endpoint is only the host (and port), without a path.":
    "Le point de terminaison ne comprend que l'hôte (et le port), sans chemin.",
  "The error corrections report is not available on this server":
    "Le rapport des corrections d'erreurs n'est pas disponible sur ce serveur",
  "The event has passed. Change the date first.": "L'événement est passé. Modifiez d'abord la date.",
  "The expiry date must be in the future": "La date d'expiration doit être dans le futur",
  "The file is empty": "Le fichier est vide",
  "The file is too big": "Le fichier est trop volumineux",
  "The file is too short to be an encrypted Korvu backup file.":
    "Le fichier est trop court pour être un fichier de sauvegarde Korvu chiffré.",
  "The financial year starts in month 1 to 12": "L'exercice comptable commence à un mois de 1 à 12",
  "The folder may use letters, digits, dots, hyphens, underscores and slashes.":
    "Le nom du dossier peut contenir des lettres, des chiffres, des points, des tirets, des tirets bas et des barres obliques.",
  "The forecast only reaches four weeks ahead": "Les prévisions ne vont pas au-delà de quatre semaines",
  "The form can't send right now. Please email {DEMO_INBOX}.":
    "Le formulaire ne peut pas être envoyé pour le moment. Veuillez écrire à {DEMO_INBOX}.",
  "The invoice pages are still uploading. Try again in a moment.":
    "Les pages de la facture sont encore en cours d'envoi. Réessayez dans un instant.",
  "The logo must be a PNG or WebP image": "Le logo doit être une image PNG ou WebP",
  "The menu has {x} problem(s): {x2}": "Le menu a {x} problème(s) : {x2}",
  "The merchant ID is the number on your PayFast dashboard (Settings → Developer settings), e.g. 10012345.":
    "Le merchant ID est le numéro affiché sur votre tableau de bord PayFast (Settings → Developer settings), par ex. 10012345.",
  "The merchant key is the letters and numbers in PayFast under Settings → Developer settings, e.g. a1b2c3d4e5f6g.":
    "La merchant key est la suite de lettres et de chiffres affichée dans PayFast sous Settings → Developer settings, par ex. a1b2c3d4e5f6g.",
  "The name is too long (80 characters at most).": "Le nom est trop long (80 caractères au plus).",
  "The new price must be above zero": "Le nouveau prix doit être supérieur à zéro",
  "The order has no cart items": "Le panier de la commande ne contient aucun article",
  "The order is already at the store: take the payment on the till":
    "La commande est déjà au magasin : encaissez le paiement sur la caisse",
  "The order is already at the store: void it on the till":
    "La commande est déjà au magasin : annulez-la sur la caisse",
  "The order must reach the store before the event": "La commande doit parvenir au magasin avant l'événement",
  "The owner of this report no longer exists.": "Le propriétaire de ce rapport n'existe plus.",
  "The period ends before it starts": "La fin de la période précède son début",
  "The person who set up this schedule no longer has access.":
    "La personne qui a créé cette programmation n'a plus accès.",
  "The prep list is": "La liste de préparation est",
  "The price variance is a % from 0 to 50": "L'écart de prix est un % de 0 à 50",
  "The rate limit must be a whole number from 1 to {MAX_RATE_PER_MIN} calls a minute.":
    "La limite de débit doit être un nombre entier de 1 à {MAX_RATE_PER_MIN} appels par minute.",
  "The region looks like eu-west-1.": "La région a la forme eu-west-1.",
  "The search model is not answering ({x}). It will retry by itself.":
    "Le modèle de recherche ne répond pas ({x}). Un nouvel essai aura lieu automatiquement.",
  "The secret key starts with sk_live_, sk_test_ or rk_ (Stripe → Developers → API keys).":
    "La clé secrète commence par sk_live_, sk_test_ ou rk_ (Stripe → Developers → API keys).",
  "The session is not live": "La session n'est pas active",
  "The sheet is too big": "La feuille est trop volumineuse",
  "The shift changed since the request: it is no longer theirs":
    "Le poste a changé depuis la demande : il n'est plus attribué à cette personne",
  "The shortest shift is longer than the longest": "La durée minimale d'un poste dépasse sa durée maximale",
  "The signing secret starts with whsec_ (Stripe → Developers → Webhooks → your Korvu endpoint → Signing secret).":
    "Le secret de signature commence par whsec_ (Stripe → Developers → Webhooks → votre point de terminaison Korvu → Signing secret).",
  "The start date is after the end date": "La date de début est postérieure à la date de fin",
  "The start date is after the end date.": "La date de début est postérieure à la date de fin.",
  "The store did not return an upload ID.": "Le stockage n'a pas renvoyé d'ID d'envoi.",
  "The store has no menu published": "Le magasin n'a aucun menu publié",
  "The store sent no data.": "Le stockage n'a envoyé aucune donnée.",
  "The template language is the code Meta shows on the template, e.g. en, en_US or af.":
    "La langue du modèle est le code que Meta affiche sur le modèle, par ex. en, en_US ou af.",
  "The time is HH:MM, e.g. 03:00.": "L'heure est au format HH:MM, par ex. 03:00.",
  "The voids report is not available on this server":
    "Le rapport des annulations n'est pas disponible sur ce serveur",
  "The web till is not available on this server.": "La caisse web n'est pas disponible sur ce serveur.",
  "There are no unpublished changes": "Il n'y a aucune modification non publiée",
  "There is no open bill on this table.": "Il n'y a aucune addition ouverte à cette table.",
  'There is no tool called "{x}".': "Il n'existe aucun outil nommé « {x} ».",
  "This AI feature is switched off. A franchisor admin switches it on in Organisation → AI assistant.":
    "Cette fonction d'IA est désactivée. Un administrateur du franchiseur peut l'activer dans Organisation → Assistant IA.",
  "This Google sign-in has expired or was already used. Try again.":
    "Cette connexion Google a expiré ou a déjà été utilisée. Réessayez.",
  "This Google sign-in link is not valid. Start again from HQ.":
    "Ce lien de connexion Google est invalide. Recommencez depuis HQ.",
  "This Google sign-in was already used. Start again from HQ.":
    "Cette connexion Google a déjà été utilisée. Recommencez depuis HQ.",
  "This Google sign-in was for another address. Try again here.":
    "Cette connexion Google était destinée à une autre adresse. Réessayez ici.",
  "This Google sign-in was started in another browser. Try again here.":
    "Cette connexion Google a été lancée dans un autre navigateur. Réessayez ici.",
  "This Korvu server has no Uber Eats app yet (KORVU_UBER_CLIENT_ID and KORVU_UBER_CLIENT_SECRET).":
    "Ce serveur Korvu n'a pas encore d'application Uber Eats (KORVU_UBER_CLIENT_ID et KORVU_UBER_CLIENT_SECRET).",
  "This Korvu server has no Uber Eats app yet.": "Ce serveur Korvu n'a pas encore d'application Uber Eats.",
  "This MP4 has no index (moov): export it again from your video editor.":
    "Ce MP4 n'a pas d'index (moov) : exportez-le à nouveau depuis votre logiciel de montage.",
  "This MP4 has no video track.": "Ce MP4 n'a pas de piste vidéo.",
  "This MP4 index is too large to read.": "L'index de ce MP4 est trop volumineux pour être lu.",
  "This MP4 is HEVC (H.265), which many TVs cannot play: export it as H.264.":
    "Ce MP4 est en HEVC (H.265), que beaucoup de téléviseurs ne lisent pas : exportez-le en H.264.",
  "This MP4 uses the {codec} codec: export it as H.264.":
    "Ce MP4 utilise le codec {codec} : exportez-le en H.264.",
  "This PDF has no selectable text (it looks scanned). Export it from the original document, or run it through OCR first.":
    "Ce PDF ne contient pas de texte sélectionnable (il semble numérisé). Exportez-le depuis le document d'origine, ou passez-le d'abord à l'OCR.",
  "This Uber sign-in link is not valid. Start again from HQ.":
    "Ce lien de connexion Uber est invalide. Recommencez depuis HQ.",
  "This Uber sign-in was already used. Start again from HQ.":
    "Cette connexion Uber a déjà été utilisée. Recommencez depuis HQ.",
  "This WebM has no content.": "Ce WebM n'a pas de contenu.",
  "This WebM has no video track.": "Ce WebM n'a pas de piste vidéo.",
  "This WebM uses {x}: export it as VP9 WebM or H.264 MP4.":
    "Ce WebM utilise {x} : exportez-le en WebM VP9 ou en MP4 H.264.",
  "This access is no longer active.": "Cet accès n'est plus actif.",
  "This account is head office's or shared with other stores: only head office adds credit notes and charges to it":
    "Ce compte appartient au siège ou est partagé avec d'autres magasins : seul le siège y ajoute des avoirs et des débits",
  "This account is head office's or shared with other stores: only head office can change it":
    "Ce compte appartient au siège ou est partagé avec d'autres magasins : seul le siège peut le modifier",
  "This action is closed": "Cette action est clôturée",
  "This assessment was already sent": "Cette évaluation a déjà été envoyée",
  "This change was already {state}": "Cette modification a déjà été {state}",
  "This device is already restarting": "Cet appareil est déjà en train de redémarrer",
  "This device is not a locked tablet": "Cet appareil n'est pas une tablette verrouillée",
  "This device is offline: it must be on and connected to the internet":
    "Cet appareil est hors ligne : il doit être allumé et connecté à Internet",
  "This device is offline: it restarts Korvu only while it is on and connected to the internet":
    "Cet appareil est hors ligne : il ne redémarre Korvu que s'il est allumé et connecté à Internet",
  "This device's clock is too far out": "L'horloge de cet appareil est trop décalée",
  "This file could not be read as a picture or video.":
    "Ce fichier n'a pas pu être lu comme une image ou une vidéo.",
  "This file could not be read as a video, picture or PDF.":
    "Ce fichier n'a pas pu être lu comme une vidéo, une image ou un PDF.",
  "This invite has already been used. Sign in with your email and password.":
    "Cette invitation a déjà été utilisée. Connectez-vous avec votre e-mail et votre mot de passe.",
  "This invite has expired. Ask Korvu for a new one.":
    "Cette invitation a expiré. Demandez-en une nouvelle à Korvu.",
  "This invite link is not valid. Ask Korvu for a new one.":
    "Ce lien d'invitation est invalide. Demandez-en un nouveau à Korvu.",
  "This is a self-hosted Korvu server: Korvu's platform console is not part of it.":
    "Ce serveur Korvu est auto-hébergé : la console de plateforme Korvu n'en fait pas partie.",
  "This is not a Korvu backup file (bad key parameters).":
    "Ce n'est pas un fichier de sauvegarde Korvu (paramètres de clé invalides).",
  "This is not an encrypted Korvu backup file.": "Ce n'est pas un fichier de sauvegarde Korvu chiffré.",
  "This is the Zuvazizaver key: make a new one or switch it off in Organisation → Zuvazizaver.":
    "Il s'agit de la clé Zuvazizaver : créez-en une nouvelle ou désactivez-la dans Organisation → Zuvazizaver.",
  "This is the organisation's last franchisor admin. Make someone else an admin first.":
    "Il s'agit du dernier administrateur franchiseur de l'organisation. Nommez d'abord un autre administrateur.",
  "This item has no recipe cost: add its recipe to simulate its margin":
    "Cet article n'a pas de coût de recette : ajoutez sa recette pour simuler sa marge",
  "This key is already revoked: create a new one instead.":
    "Cette clé est déjà révoquée : créez-en plutôt une nouvelle.",
  "This key is not a Zuvazizaver key": "Cette clé n'est pas une clé Zuvazizaver",
  "This kiosk is not set up (or was removed). Ask head office for a new kiosk link.":
    "Cette borne n'est pas configurée (ou a été retirée). Demandez un nouveau lien de borne au siège.",
  "This leave is already {state}": "Ce congé est déjà {state}",
  "This link can no longer be shown: it was cancelled, expired or used up, or it was made before links were kept. Make a new one.":
    "Ce lien ne peut plus être affiché : il a été annulé, a expiré ou est épuisé, ou il a été créé avant que les liens ne soient conservés. Créez-en un nouveau.",
  "This link has expired. Start again at the sign-up page.":
    "Ce lien a expiré. Recommencez depuis la page d'inscription.",
  "This link is not valid any more. Start again at the sign-up page.":
    "Ce lien n'est plus valide. Recommencez depuis la page d'inscription.",
  "This manifest has no passphrase check, so it was not written by a Korvu backup with a passphrase: nothing to restore.":
    "Ce manifeste ne comporte pas de contrôle de phrase secrète ; il n'a donc pas été écrit par une sauvegarde Korvu avec phrase secrète : rien à restaurer.",
  "This month's AI allowance ({x} tokens) is used up. It resets on the 1st, or an admin can raise it in Organisation settings.":
    "Le quota d'IA de ce mois ({x} jetons) est épuisé. Il est réinitialisé le 1er, ou un administrateur peut l'augmenter dans les paramètres de l'organisation.",
  "This month's allowance for this feature ({x} tokens) is used up. It resets on the 1st, or a franchisor admin can raise it in Organisation → AI.":
    "Le quota de ce mois pour cette fonction ({x} jetons) est épuisé. Il est réinitialisé le 1er, ou un administrateur du franchiseur peut l'augmenter dans Organisation → IA.",
  "This number is not on a staff record any more": "Ce numéro ne figure plus sur aucune fiche du personnel",
  "This order is already being paid. Please wait a moment":
    "Cette commande est déjà en cours de paiement. Veuillez patienter un instant",
  "This order is already closed": "Cette commande est déjà clôturée",
  "This order was already placed": "Cette commande a déjà été passée",
  "This order was already sent": "Cette commande a déjà été envoyée",
  "This organisation allows viewing only": "Cette organisation n'autorise que la consultation",
  "This person is not on that course": "Cette personne n'est pas inscrite à ce cours",
  "This picture has too many pixels for a TV: make it 3840 px wide or less.":
    "Cette image a trop de pixels pour un téléviseur : ramenez-la à 3840 px de large ou moins.",
  "This quote is {status}; make a new one": "Ce devis est {status} ; créez-en un nouveau",
  "This remote view has ended": "Cette vue à distance est terminée",
  "This request does not need a second operator.": "Cette demande ne nécessite pas de second opérateur.",
  "This request has already been decided.": "Cette demande a déjà fait l'objet d'une décision.",
  "This screen is not registered any more. Set it up again.":
    "Cet écran n'est plus enregistré. Configurez-le à nouveau.",
  "This screen was removed from the store": "Cet écran a été retiré du magasin",
  "This server cannot send email: sign in at the Korvu address instead.":
    "Ce serveur ne peut pas envoyer d'e-mails : connectez-vous plutôt à l'adresse Korvu.",
  "This server has no address for organisations.": "Ce serveur n'a pas d'adresse pour les organisations.",
  "This set-up link has been used up. Ask your manager for a new one.":
    "Ce lien de configuration est épuisé. Demandez-en un nouveau à votre gérant.",
  "This set-up link has expired. Ask your manager for a new one.":
    "Ce lien de configuration a expiré. Demandez-en un nouveau à votre gérant.",
  "This set-up link is not valid. Ask your manager for a new one.":
    "Ce lien de configuration est invalide. Demandez-en un nouveau à votre gérant.",
  "This set-up link was cancelled. Ask your manager for a new one.":
    "Ce lien de configuration a été annulé. Demandez-en un nouveau à votre gérant.",
  "This sign-in link has expired. Sign in with your email and password.":
    "Ce lien de connexion a expiré. Connectez-vous avec votre e-mail et votre mot de passe.",
  "This sign-in link is not valid any more. Sign in with your email and password.":
    "Ce lien de connexion n'est plus valide. Connectez-vous avec votre e-mail et votre mot de passe.",
  "This sign-in page is for another organisation. Sign in at your own HQ address.":
    "Cette page de connexion est celle d'une autre organisation. Connectez-vous à votre propre adresse HQ.",
  "This store already has {x} {x2}tills. Remove one in HQ first.":
    "Ce magasin a déjà {x} {x2}caisses. Retirez-en d'abord une dans HQ.",
  "This store does not take Mr D orders directly": "Ce magasin ne prend pas les commandes Mr D en direct",
  "This store does not take Uber Eats orders directly":
    "Ce magasin ne prend pas les commandes Uber Eats en direct",
  "This store does not take {x} orders through Zuvazizaver":
    "Ce magasin ne prend pas les commandes {x} par Zuvazizaver",
  "This store has no menu yet": "Ce magasin n'a pas encore de menu",
  "This store is not switched on for Zuvazizaver in Korvu HQ":
    "Ce magasin n'est pas activé pour Zuvazizaver dans Korvu HQ",
  "This store is not taking orders right now": "Ce magasin ne prend pas de commandes pour le moment",
  "This store needs two stock counts": "Ce magasin a besoin de deux inventaires",
  "This store's menu has no kitchen stations with times":
    "Le menu de ce magasin n'a aucun poste de cuisine avec des temps de préparation",
  "This store's till lets head office add {x} screens only.":
    "La caisse de ce magasin permet au siège d'ajouter uniquement des écrans {x}.",
  "This store's tills use every order-number slot, so it can't take a browser till. Raise the store's till slots, or add a kitchen screen or menu board instead.":
    "Les caisses de ce magasin occupent toutes les plages de numéros de commande : il ne peut donc pas accueillir de caisse navigateur. Augmentez le nombre de plages de caisse du magasin, ou ajoutez plutôt un écran de cuisine ou un écran menu.",
  "This swap was already {state}": "Cet échange a déjà été {state}",
  "This table code is not valid": "Ce code de table est invalide",
  "This tablet is offline: switch it on and connect it to the internet first":
    "Cette tablette est hors ligne : allumez-la d'abord et connectez-la à Internet",
  "This template belongs to head office or another brand.":
    "Ce modèle appartient au siège ou à une autre marque.",
  "This template belongs to head office or another brand. Save it as a new one.":
    "Ce modèle appartient au siège ou à une autre marque. Enregistrez-le comme nouveau modèle.",
  "This template is not used for {kind} assessments":
    "Ce modèle n'est pas utilisé pour les évaluations {kind}",
  "This test account can only order from the demo restaurant":
    "Ce compte de test ne peut commander qu'au restaurant de démonstration",
  "This till has no standby copy of the store key yet. It gets one from the main till over the store network; once it has one, try again.":
    "Cette caisse n'a pas encore de copie de secours de la clé du magasin. Elle la reçoit de la caisse principale par le réseau du magasin ; réessayez une fois qu'elle l'aura reçue.",
  "This till is already the main till": "Cette caisse est déjà la caisse principale",
  "This till is offline: switch it on and connect it to the internet first":
    "Cette caisse est hors ligne : allumez-la d'abord et connectez-la à Internet",
  "This tracking link has expired": "Ce lien de suivi a expiré",
  "This upload has expired: start it again.": "Cet envoi a expiré : recommencez-le.",
  "This voucher belongs to another account": "Ce bon appartient à un autre compte",
  "This voucher expired on {x}": "Ce bon a expiré le {x}",
  "This voucher has been used": "Ce bon a été utilisé",
  "This voucher has been used up": "Ce bon a été entièrement utilisé",
  "This voucher has expired": "Ce bon a expiré",
  "This voucher has no balance left": "Ce bon n'a plus de solde",
  "This voucher is not valid at this store": "Ce bon n'est pas valable dans ce magasin",
  "This voucher is not valid here": "Ce bon n'est pas valable ici",
  "This voucher was cancelled{x}": "Ce bon a été annulé{x}",
  "Those stores have no published menu yet": "Ces magasins n'ont pas encore de menu publié",
  "Time-of-day changes are discounts only: from 1% to 50% off. Korvu does not raise prices at busy times.":
    "Les variations selon l'heure sont uniquement des remises : de 1 % à 50 %. Korvu n'augmente pas les prix aux heures de pointe.",
  "Time: HH:MM": "Heure : HH:MM",
  "Time: HH:MM (store time)": "Heure : HH:MM (heure du magasin)",
  "Too many attempts. Try again in {x}.": "Trop de tentatives. Réessayez dans {x}.",
  "Too many checks just now. Wait a minute.": "Trop de vérifications pour le moment. Patientez une minute.",
  "Too many codes for this number. Try again in 10 minutes":
    "Trop de codes pour ce numéro. Réessayez dans 10 minutes",
  "Too many remote views right now: try again in a few minutes":
    "Trop de vues à distance en ce moment : réessayez dans quelques minutes",
  "Too many requests from this network. Try again later":
    "Trop de requêtes depuis ce réseau. Réessayez plus tard",
  "Too many requests just now. Please email {DEMO_INBOX} instead.":
    "Trop de demandes pour le moment. Veuillez plutôt écrire à {DEMO_INBOX}.",
  "Too many searches, wait a moment": "Trop de recherches, patientez un instant",
  'Too many values in the "{label}" filter.': "Trop de valeurs dans le filtre « {label} ».",
  "Too many wrong PINs. Wait 5 minutes": "Trop de PIN erronés. Patientez 5 minutes",
  "Too many wrong codes. Ask for a new one": "Trop de codes erronés. Demandez-en un nouveau",
  "Top up between R20 and R2000": "Rechargez un montant compris entre R20 et R2000",
  "Top-ups are not available on this test account":
    "Les recharges ne sont pas disponibles sur ce compte de test",
  "Training media is not set up on this server":
    "Les médias de formation ne sont pas configurés sur ce serveur",
  "Training on your phone is off: do it on the till":
    "La formation sur votre téléphone est désactivée : suivez-la sur la caisse",
  "Turn on an authenticator app or add a passkey (My account) to change server settings.":
    "Activez une appli d'authentification ou ajoutez une clé d'accès (Mon compte) pour modifier les paramètres du serveur.",
  "Turn on an authenticator app or add a passkey (My account) to use the platform console.":
    "Activez une appli d'authentification ou ajoutez une clé d'accès (Mon compte) pour utiliser la console de plateforme.",
  "Turn on an authenticator app or add a passkey (My account) to use the reseller console.":
    "Activez une appli d'authentification ou ajoutez une clé d'accès (Mon compte) pour utiliser la console revendeur.",
  "Turn on an authenticator app or add a passkey in HQ (My account) first.":
    "Activez d'abord une appli d'authentification ou ajoutez une clé d'accès dans HQ (Mon compte).",
  "Turn on an authenticator app or add a passkey in My account before using HQ.":
    "Activez une appli d'authentification ou ajoutez une clé d'accès dans Mon compte avant d'utiliser HQ.",
  "Turn on at least one service": "Activez au moins un service",
  'Two accounts are called "{name}"': "Deux comptes portent le nom « {name} »",
  'Two accounts use the code "{id}"': "Deux comptes utilisent le code « {id} »",
  'Two locations use the code "{id}"': "Deux emplacements utilisent le code « {id} »",
  "Two roles are called {name}": "Deux rôles portent le nom {name}",
  "Two tables are called {id}": "Deux tables portent le nom {id}",
  "Type a bit more of the address": "Complétez un peu plus l'adresse",
  "Type a question first.": "Saisissez d'abord une question.",
  "Type or say a question first.": "Saisissez ou dictez d'abord une question.",
  "Type the access code the device shows (6 letters and digits), e.g. K7M-4QX":
    "Saisissez le code d'accès affiché par l'appareil (6 lettres et chiffres), par ex. K7M-4QX",
  "Type the address to send the test to.": "Saisissez l'adresse à laquelle envoyer le test.",
  "Type the business name ({name}) to confirm.": "Saisissez le nom de l'entreprise ({name}) pour confirmer.",
  "Type the client id ({org}) to confirm.": "Saisissez l'identifiant client ({org}) pour confirmer.",
  "Type the number to send to, with its country code (27…).":
    "Saisissez le numéro du destinataire, avec son indicatif de pays (27…).",
  "Uber Eats": "Uber Eats",
  "Uber Eats orders come through Zuvazizaver or not at all.":
    "Les commandes Uber Eats arrivent par Zuvazizaver ou pas du tout.",
  "Uber Eats orders come through Zuvazizaver, Uber Eats directly, or not at all.":
    "Les commandes Uber Eats arrivent par Zuvazizaver, directement d'Uber Eats, ou pas du tout.",
  "Uber gave no access token": "Uber n'a fourni aucun jeton d'accès",
  "Uber refused the sign-in: {x}": "Uber a refusé la connexion : {x}",
  "Uber sent no authorization code.": "Uber n'a envoyé aucun code d'autorisation.",
  "Uber switched the integration off for this store (store.deprovisioned)":
    "Uber a désactivé l'intégration pour ce magasin (store.deprovisioned)",
  "Uber token answer is not JSON": "La réponse à la demande de jeton Uber n'est pas du JSON",
  "Uber token request failed: HTTP {status}{x}": "Échec de la demande de jeton Uber : HTTP {status}{x}",
  Unknown: "Inconnu",
  "Unknown Mr D restaurant or menu": "Restaurant ou menu Mr D inconnu",
  "Unknown account line {k}": "Ligne de compte inconnue {k}",
  "Unknown action": "Action inconnue",
  'Unknown breakdown "{d}".': "Ventilation inconnue « {d} ».",
  "Unknown colour scheme": "Palette de couleurs inconnue",
  "Unknown daypart {key}": "Tranche horaire inconnue {key}",
  "Unknown deal {deal}": "Offre inconnue {deal}",
  "Unknown floor item {x}": "Élément de plan de salle inconnu {x}",
  'Unknown health check "{bad}"': "Contrôle de santé inconnu « {bad} »",
  'Unknown health check "{id}"': "Contrôle de santé inconnu « {id} »",
  "Unknown item {sku}": "Article inconnu {sku}",
  "Unknown layout: {x}": "Mise en page inconnue : {x}",
  'Unknown measure "{m}".': "Mesure inconnue « {m} ».",
  'Unknown measure "{x}".': "Mesure inconnue « {x} ».",
  "Unknown model {model}": "Modèle inconnu {model}",
  'Unknown period "{x}".': "Période inconnue « {x} ».",
  "Unknown permission {s}.": "Autorisation inconnue {s}.",
  'Unknown planning setting "{k}"': "Paramètre de planification inconnu « {k} »",
  "Unknown service {k}": "Service inconnu {k}",
  "Unknown station {code}": "Poste inconnu {code}",
  "Unknown stock item {code}": "Article de stock inconnu {code}",
  "Unknown store": "Magasin inconnu",
  "Unknown store type {type}": "Type de magasin inconnu {type}",
  'Unknown tool "{k}"': "Outil inconnu « {k} »",
  "Unknown update {k}": "Mise à jour inconnue {k}",
  "Unknown voucher": "Bon inconnu",
  "Unknown voucher number": "Numéro de bon inconnu",
  "Up to 100 lines on a quote": "Jusqu'à 100 lignes par devis",
  "Up to 40 locations per store": "Jusqu'à 40 emplacements par magasin",
  "Up to 60 expense accounts": "Jusqu'à 60 comptes de charges",
  "Up to {MAX_DAYS} days at a time": "Jusqu'à {MAX_DAYS} jours à la fois",
  "Up to {MAX_NUMBERS} numbers.": "Jusqu'à {MAX_NUMBERS} numéros.",
  "Upload a JPG, PNG or WebP picture, or an MP4 (H.264) or WebM video.":
    "Envoyez une image JPG, PNG ou WebP, ou une vidéo MP4 (H.264) ou WebM.",
  "Upload a PDF or a photo (JPEG, PNG or WebP) of the menu":
    "Envoyez un PDF ou une photo (JPEG, PNG ou WebP) du menu",
  "Upload a PNG, JPEG or WebP image": "Envoyez une image PNG, JPEG ou WebP",
  "Upload a WebM video (this Matroska file is not WebM).":
    "Envoyez une vidéo WebM (ce fichier Matroska n'est pas au format WebM).",
  "Upload an MP4 or WebM video, a JPG, PNG or WebP picture, or a PDF.":
    "Envoyez une vidéo MP4 ou WebM, une image JPG, PNG ou WebP, ou un PDF.",
  "Use 3 to 30 letters, digits or dashes for your address.":
    "Utilisez 3 à 30 lettres, chiffres ou tirets pour votre adresse.",
  "Use a public address on your own domain.": "Utilisez une adresse publique sur votre propre domaine.",
  "Use an address on your own domain, not a Korvu one.":
    "Utilisez une adresse sur votre propre domaine, et non une adresse Korvu.",
  "Use at least 12 characters for your password.": "Utilisez au moins 12 caractères pour votre mot de passe.",
  "Use only letters, digits and dashes for your address.":
    "Utilisez uniquement des lettres, des chiffres et des tirets pour votre adresse.",
  "Use the form on korvu.example.": "Utilisez le formulaire sur korvu.example.",
  "Use the passphrase you set in PayFast (Settings → Developer settings → Salt passphrase): 6 to 100 letters, numbers or symbols, no space at the start or end.":
    "Utilisez la phrase secrète définie dans PayFast (Settings → Developer settings → Salt passphrase) : 6 à 100 lettres, chiffres ou symboles, sans espace au début ni à la fin.",
  "Used on {x}: choose another design there first.":
    "Utilisé sur {x} : choisissez-y d'abord un autre design.",
  "Uses is 1 to 1000, or unlimited": "Le nombre d'utilisations va de 1 à 1000, ou est illimité",
  "VAT rate must be like 0.15 (or 0 for zero-rated)":
    "Le taux de TVA doit avoir la forme 0.15 (ou 0 pour le taux zéro)",
  Videos: "Vidéos",
  "Wait a moment before trying again.": "Patientez un instant avant de réessayer.",
  "Wait {x}s before asking for a new code": "Patientez {x} s avant de demander un nouveau code",
  "Wasabi has no region {r}.": "Wasabi n'a pas de région {r}.",
  "Wastage must be between 0% and 90%": "Les pertes doivent être comprises entre 0 % et 90 %",
  "We can't send codes right now. Please try again later":
    "Nous ne pouvons pas envoyer de codes pour le moment. Veuillez réessayer plus tard",
  "We can't send login codes right now. Please try again later":
    "Nous ne pouvons pas envoyer de codes de connexion pour le moment. Veuillez réessayer plus tard",
  "We couldn't send the email just now. Please try again in a few minutes.":
    "Nous n'avons pas pu envoyer l'e-mail pour le moment. Veuillez réessayer dans quelques minutes.",
  "Website must be an http(s) address": "Le site web doit être une adresse http(s)",
  "Weekday targets: seven amounts, Sunday first":
    "Objectifs par jour de la semaine : sept montants, en commençant par le dimanche",
  "What was read back is not what was written.":
    "Les données relues ne correspondent pas aux données écrites.",
  WhatsApp: "WhatsApp",
  "Where must it be delivered?": "Où faut-il livrer ?",
  "Which item?": "Quel article ?",
  "Which stock item?": "Quel article de stock ?",
  "Which till?": "Quelle caisse ?",
  "Who is the quote for?": "À qui est destiné le devis ?",
  "Whose case file?": "Le dossier de qui ?",
  "Wrong PIN": "PIN erroné",
  "Wrong backup passphrase, or the file is damaged.":
    "Phrase secrète de sauvegarde erronée, ou fichier endommagé.",
  "Wrong code": "Code erroné",
  "Wrong delivery PIN": "PIN de livraison erroné",
  "Wrong user or password": "Utilisateur ou mot de passe erroné",
  "You already have access to this client.": "Vous avez déjà accès à ce client.",
  "You already see your own organisation in HQ.": "Vous voyez déjà votre propre organisation dans HQ.",
  "You are asking very quickly. Wait a minute and try again.":
    "Vous enchaînez les questions très vite. Patientez une minute, puis réessayez.",
  "You are not on this course": "Vous n'êtes pas inscrit à ce cours",
  "You are not on this store's staff list": "Vous ne figurez pas sur la liste du personnel de ce magasin",
  "You are running reports very quickly. Wait a minute and try again.":
    "Vous enchaînez les rapports très vite. Patientez une minute, puis réessayez.",
  "You asked for this leave already: it is waiting for your manager":
    "Vous avez déjà demandé ce congé : il attend la réponse de votre gérant",
  "You can change your own brand only": "Vous ne pouvez modifier que votre propre marque",
  "You can view this report but not change it. Save a copy instead.":
    "Vous pouvez consulter ce rapport, mais pas le modifier. Enregistrez-en plutôt une copie.",
  "You can't change pay at the table": "Vous ne pouvez pas modifier le paiement à table",
  "You can't change quotes": "Vous ne pouvez pas modifier les devis",
  "You can't change supplier prices": "Vous ne pouvez pas modifier les prix fournisseurs",
  "You can't change supplier terms": "Vous ne pouvez pas modifier les conditions fournisseurs",
  "You can't change suppliers": "Vous ne pouvez pas modifier les fournisseurs",
  "You can't change these settings": "Vous ne pouvez pas modifier ces paramètres",
  "You can't change this store's kitchen times":
    "Vous ne pouvez pas modifier les temps de cuisine de ce magasin",
  "You can't make quotes": "Vous ne pouvez pas créer de devis",
  "You can't record payments on accounts": "Vous ne pouvez pas enregistrer de paiements sur les comptes",
  "You can't record supplier payments": "Vous ne pouvez pas enregistrer de paiements fournisseurs",
  "You can't reverse this entry": "Vous ne pouvez pas contrepasser cette écriture",
  "You can't set up kiosks or table codes": "Vous ne pouvez pas configurer de bornes ni de codes de table",
  "You cannot delete yourself.": "Vous ne pouvez pas supprimer votre propre compte.",
  "You have already used this voucher": "Vous avez déjà utilisé ce bon",
  "You may not change the training library": "Vous ne pouvez pas modifier la bibliothèque de formation",
  "You may not change this course": "Vous ne pouvez pas modifier ce cours",
  "You may not change this template": "Vous ne pouvez pas modifier ce modèle",
  "You may not do self assessments": "Vous ne pouvez pas réaliser d'auto-évaluations",
  "You may not make assessment templates": "Vous ne pouvez pas créer de modèles d'évaluation",
  "You may not make training courses": "Vous ne pouvez pas créer de cours de formation",
  "You may not publish this course": "Vous ne pouvez pas publier ce cours",
  "You may not publish this template": "Vous ne pouvez pas publier ce modèle",
  "Your AI model does not read photos.": "Votre modèle d'IA ne lit pas les photos.",
  "Your AI model reads photos but not PDFs. Take photos or screenshots of the menu pages and upload those.":
    "Votre modèle d'IA lit les photos, mais pas les PDF. Prenez des photos ou des captures d'écran des pages du menu et envoyez-les.",
  "Your Google account's email address is not verified. Verify it at Google, or sign in with your email and password.":
    "L'adresse e-mail de votre compte Google n'est pas vérifiée. Vérifiez-la auprès de Google, ou connectez-vous avec votre e-mail et votre mot de passe.",
  "Your address cannot start or end with a dash.":
    "Votre adresse ne peut ni commencer ni finir par un tiret.",
  "Your board media would pass the {x} allowance. Delete media you no longer use first.":
    "Vos médias d'affichage dépasseraient le quota de {x}. Supprimez d'abord les médias que vous n'utilisez plus.",
  "Your browser took too long. Please try again.":
    "Votre navigateur a mis trop de temps. Veuillez réessayer.",
  "Your card is being charged for this order. Please wait a moment":
    "Votre carte est en cours de débit pour cette commande. Veuillez patienter un instant",
  "Your cart changed. Please review it again": "Votre panier a changé. Veuillez le vérifier à nouveau",
  "Your cart is empty": "Votre panier est vide",
  "Your order is on its way. Wait a moment before ordering again.":
    "Votre commande est en route. Patientez un instant avant de commander à nouveau.",
  "Your password cannot be your email address.": "Votre mot de passe ne peut pas être votre adresse e-mail.",
  "Your request for this client is still waiting.": "Votre demande pour ce client est toujours en attente.",
  "Your role cannot add events": "Votre rôle ne permet pas d'ajouter des événements",
  "Your role cannot change labour standards": "Votre rôle ne permet pas de modifier les normes d'effectif",
  "Your role cannot change rosters": "Votre rôle ne permet pas de modifier les plannings",
  "Your role cannot change suppliers": "Votre rôle ne permet pas de modifier les fournisseurs",
  "Your role cannot change timesheets": "Votre rôle ne permet pas de modifier les feuilles de temps",
  "Your role cannot decide leave": "Votre rôle ne permet pas de statuer sur les congés",
  "Your role cannot log leave": "Votre rôle ne permet pas de saisir des congés",
  "Your training library would pass the {x} allowance. Delete files you no longer use first.":
    "Votre bibliothèque de formation dépasserait le quota de {x}. Supprimez d'abord les fichiers que vous n'utilisez plus.",
  "Your waiter has been called. They will be with you shortly.":
    "Votre serveur a été appelé. Il sera bientôt avec vous.",
  "Your wallet still holds {x}. Spend it or ask us to refund it before deleting your account":
    "Votre portefeuille contient encore {x}. Dépensez ce solde ou demandez-nous de le rembourser avant de supprimer votre compte",
  'a "from" value is bigger than its "to" value': "une valeur « from » est supérieure à sa valeur « to »",
  "a percentage from 1 to 100": "un pourcentage de 1 à 100",
  "a point must be worth 1–1000 cents": "un point doit valoir de 1 à 1000 cents",
  "a scene uses a picture or video that is not in the media library":
    "une scène utilise une image ou une vidéo absente de la médiathèque",
  "a screen is already on {name}": "un écran est déjà sur {name}",
  "a slide schedule must end on or after its start date":
    "la programmation d'une diapositive doit se terminer à sa date de début ou après",
  "a staged rollout starts now: publish it without a date, or schedule it without staging":
    "un déploiement progressif commence tout de suite : publiez-le sans date, ou programmez-le sans paliers",
  "a voucher amount in rand": "un montant de bon en rand",
  "account disabled": "compte désactivé",
  "accounts must be a list": "accounts doit être une liste",
  "accounts must be an object": "accounts doit être un objet",
  "action must be unlock, lock or release": "action doit valoir unlock, lock ou release",
  "action: seen, resolved or open": "action : seen, resolved ou open",
  "address is outside this store's delivery zones":
    "l'adresse est en dehors des zones de livraison de ce magasin",
  "agreement not found": "contrat introuvable",
  "allow at least one discount reason": "autorisez au moins un motif de remise",
  "already published; files are immutable, use a new version":
    "déjà publié ; les fichiers ne sont pas modifiables, utilisez une nouvelle version",
  "already started: only its end can change": "déjà commencé : seule sa fin peut être modifiée",
  "amount in cents": "montant en cents",
  "amount must be a positive integer": "amount doit être un entier positif",
  "an order-ready screen has at most {PICKUP_MAX_STAGES} columns before Ready":
    "un écran de commandes prêtes comporte au plus {PICKUP_MAX_STAGES} colonnes avant Prêt",
  "another chunk of this upload is still arriving":
    "un autre fragment de cet envoi est encore en cours de réception",
  "api.example sms {status} {x}: {x2}": "api.example sms {status} {x} : {x2}",
  "app release needs an artifact": "une version d'appli nécessite un artefact",
  "approve, decline or cancel": "approve, decline ou cancel",
  "at most 2000 stores at once": "au plus 2000 magasins à la fois",
  "at most two years at a time": "au plus deux ans à la fois",
  "auth: {denied}": "authentification : {denied}",
  "authenticator code required": "code d'authentification requis",
  "auto_block must be true or false": "auto_block doit valoir true ou false",
  "bad JSON": "JSON invalide",
  "bad action": "action invalide",
  "bad base32": "base32 invalide",
  "bad date {date}": "date invalide {date}",
  "bad json": "json invalide",
  "bad position": "position invalide",
  "bad request": "requête invalide",
  "bad screen id": "identifiant d'écran invalide",
  "bad signature": "signature invalide",
  "bad status": "statut invalide",
  "bad store": "magasin invalide",
  "bad store id": "identifiant de magasin invalide",
  "bad template": "modèle invalide",
  "bad updates": "mises à jour invalides",
  "bad voucher payment": "paiement par bon invalide",
  "bad webhook": "webhook invalide",
  "basis must be last_month or last_year": "basis doit valoir last_month ou last_year",
  "board release needs a brand and a board release":
    "une version d'affichage nécessite une marque et une version d'affichage",
  "body must be JSON": "le corps de la requête doit être du JSON",
  "body must be JSON { data: base64 }": "le corps de la requête doit être du JSON { data: base64 }",
  'body must be a release: { version, pub_date, notes?, platforms: { "<target>-<arch>": { url, signature } } }':
    'le corps de la requête doit être une version : { version, pub_date, notes?, platforms: { "<target>-<arch>": { url, signature } } }',
  "body too large": "corps de la requête trop volumineux",
  "bookings are not available on this server": "les réservations ne sont pas disponibles sur ce serveur",
  "brand has no menu": "la marque n'a pas de menu",
  "brand id {brand} belongs to another organisation":
    "l'identifiant de marque {brand} appartient à une autre organisation",
  "brand managers release their own brand menu and boards only":
    "les responsables de marque ne publient que le menu et les affichages de leur propre marque",
  "brand name required": "nom de la marque requis",
  "bundle id must look like com.example.orders": "le bundle id doit avoir la forme com.example.orders",
  "campaign not found": "campagne introuvable",
  "catalog release needs a brand": "une version de catalogue nécessite une marque",
  "catalog version must be > {version}": "la version du catalogue doit être > {version}",
  "challenge belongs to another account": "le challenge appartient à un autre compte",
  "challenge expired, try again": "challenge expiré, réessayez",
  "channel must be web, app, kiosk or qr": "channel doit valoir web, app, kiosk ou qr",
  "choose WhatsApp, SMS or email": "choisissez WhatsApp, SMS ou e-mail",
  "choose a brand": "choisissez une marque",
  "choose a channel": "choisissez un canal",
  "choose a different password": "choisissez un autre mot de passe",
  "choose a franchisee owner of your organisation":
    "choisissez un propriétaire franchisé de votre organisation",
  "choose a picture or video from the media library for every media slide":
    "choisissez une image ou une vidéo de la médiathèque pour chaque diapositive média",
  "choose one of the brand's wall designs": "choisissez l'un des designs de mur d'écrans de la marque",
  "choose pictures or videos from the library first":
    "choisissez d'abord des images ou des vidéos dans la médiathèque",
  "choose the brand the voucher is for": "choisissez la marque à laquelle le bon est destiné",
  "choose where to publish": "choisissez où publier",
  "chunks are at most {x}": "les fragments font au plus {x}",
  "ciphertext does not open with this key": "le texte chiffré ne s'ouvre pas avec cette clé",
  "ciphertext too short": "texte chiffré trop court",
  "client not found": "client introuvable",
  "code does not match": "le code ne correspond pas",
  "collection time must be 5–120 minutes": "le délai de retrait doit être de 5 à 120 minutes",
  "colour must look like #c8102e": "la couleur doit avoir la forme #c8102e",
  "confirm with your authenticator code, a recovery code or a passkey":
    "confirmez avec votre code d'authentification, un code de récupération ou une clé d'accès",
  "could not make a unique code": "impossible de créer un code unique",
  "counter phone must be off, optional or required":
    "le téléphone au comptoir doit valoir off, optional ou required",
  "current password is wrong": "le mot de passe actuel est erroné",
  "customer data for {org} was sealed with another data master key ({master_id}); restore the right KORVU_DATA_MASTER_KEY / data-master-key.json":
    "les données clients de {org} ont été scellées avec une autre clé maîtresse des données ({master_id}) ; restaurez le bon KORVU_DATA_MASTER_KEY / data-master-key.json",
  "customer details are already shown for your role":
    "les coordonnées des clients sont déjà affichées pour votre rôle",
  "customer not found": "client introuvable",
  "database {id} ({x}) is closed": "la base de données {id} ({x}) est fermée",
  "database {schema} was closed and is still being used":
    "la base de données {schema} a été fermée mais est encore utilisée",
  "date and counts required": "date et quantités comptées requises",
  "dates are YYYY-MM-DD": "les dates sont au format AAAA-MM-JJ",
  "dates are YYYY-MM-DD and times HH:MM": "les dates sont au format AAAA-MM-JJ et les heures HH:MM",
  "dates look like 2026-10-14": "les dates ont la forme 2026-10-14",
  'day "{day}": YYYY-MM-DD expected': "jour « {day} » : format AAAA-MM-JJ attendu",
  "dayparts must be an object": "dayparts doit être un objet",
  "days: a list of day rows expected": "days : une liste de lignes journalières est attendue",
  "days: each day once": "days : chaque jour une seule fois",
  "deactivate or move its {x} store(s) first": "désactivez ou déplacez d'abord ses {x} magasin(s)",
  "delivery needs customer address, lat and lng": "la livraison nécessite l'adresse du client, lat et lng",
  "deltaSum: sales come from usage()": "deltaSum : les ventes proviennent de usage()",
  "discount amount threshold must be R0–R10 000": "le seuil du montant de remise doit être de R0 à R10 000",
  "discount is more than the order total": "discount dépasse le total de la commande",
  "discount must be a whole number of cents": "discount doit être un nombre entier de cents",
  "discount threshold must be 0–100%": "le seuil de remise doit être de 0 à 100 %",
  "discounts must be positive and at most the order total":
    "les remises doivent être positives et au plus égales au total de la commande",
  "display_id must be text of up to 40 characters": "display_id doit être un texte de 40 caractères au plus",
  "document not found": "document introuvable",
  "document too large": "document trop volumineux",
  "document too large (500 KB of text max)": "document trop volumineux (500 Ko de texte max.)",
  "draft is {status}": "le brouillon est {status}",
  "draft not found": "brouillon introuvable",
  "driver_pin: 4 to 6 digits": "driver_pin : 4 à 6 chiffres",
  "email already in use": "e-mail déjà utilisé",
  "email is not configured on this server": "l'e-mail n'est pas configuré sur ce serveur",
  "email not configured": "e-mail non configuré",
  "embedder returned {x} vectors for {x2} passages": "l'embedder a renvoyé {x} vecteurs pour {x2} passages",
  "enter at least 6 digits of the phone number": "saisissez au moins 6 chiffres du numéro de téléphone",
  "event must be view, cta_click or form_start": "event doit valoir view, cta_click ou form_start",
  "expected offset {received}": "offset attendu {received}",
  "fields are short strings": "les champs sont des chaînes courtes",
  "file must name a .zip uploaded to /updates/files/":
    "file doit désigner un .zip envoyé dans /updates/files/",
  "file must name an .apk uploaded to /updates/files/":
    "file doit désigner un .apk envoyé dans /updates/files/",
  "floor plan must be an object": "le plan de salle doit être un objet",
  "franchisor admins only": "réservé aux administrateurs du franchiseur",
  "from must be on or before to": "from doit être le même jour que to ou avant",
  "from/to must be YYYY-MM-DD": "from/to doivent être au format AAAA-MM-JJ",
  "from/to must be YYYY-MM-DD, from first": "from/to doivent être au format AAAA-MM-JJ, from en premier",
  "give a reason — the store sees it on its tills": "indiquez un motif — le magasin le voit sur ses caisses",
  "give a start date and time with the end": "indiquez une date et une heure de début en plus de la fin",
  "give the campaign a name": "donnez un nom à la campagne",
  'give the reason (e.g. "customer asked by email on 3 Oct")':
    "indiquez le motif (par ex. « demande du client par e-mail le 3 oct. »)",
  'give the reason (e.g. "sale agreement signed 1 Oct")':
    "indiquez le motif (par ex. « contrat de vente signé le 1er oct. »)",
  "give the segment a name": "donnez un nom au segment",
  "graph 503": "graph 503",
  "graph {status}: {msg}": "graph {status} : {msg}",
  "halt or roll back a running release before closing it":
    "arrêtez une version en cours de déploiement ou revenez en arrière avant de la clôturer",
  "holidays: a list": "holidays : une liste",
  "icon {size} must be a PNG image": "l'icône {size} doit être une image PNG",
  "id (your order id) is required: up to 64 letters, digits, dots, dashes, colons or underscores":
    "id (votre identifiant de commande) est obligatoire : jusqu'à 64 lettres, chiffres, points, tirets, deux-points ou tirets bas",
  "id is required": "id est obligatoire",
  "identity does not belong to this store": "l'identité n'appartient pas à ce magasin",
  "image not found": "image introuvable",
  "invalid API token": "jeton API invalide",
  "invalid JSON": "JSON invalide",
  "items: at least one item is required": "items : au moins un article est obligatoire",
  "items: at most 100 items": "items : au plus 100 articles",
  "items[{i}] must be an object": "items[{i}] doit être un objet",
  "items[{i}].options must be a list": "items[{i}].options doit être une liste",
  "items[{i}].options[{j}] needs a group, an id and a quantity from 1 to 20":
    "items[{i}].options[{j}] nécessite un groupe, un id et une quantité de 1 à 20",
  "items[{i}].quantity must be a whole number from 1 to 99":
    "items[{i}].quantity doit être un nombre entier de 1 à 99",
  "items[{i}].unit_price must be a whole number of cents":
    "items[{i}].unit_price doit être un nombre entier de cents",
  'items[{i}]: {name} needs a size (group "size")':
    'items[{i}] : {name} nécessite une taille (groupe "size")',
  "items[{i}]: {x}": "items[{i}] : {x}",
  "items[{n}]: modifier {x} is not on this store's Mr D menu":
    "items[{n}] : le modificateur {x} n'est pas au menu Mr D de ce magasin",
  "items[{n}]: no item code": "items[{n}] : aucun code article",
  "items[{n}]: option {x} is not on this store's Uber Eats menu":
    "items[{n}] : l'option {x} n'est pas au menu Uber Eats de ce magasin",
  "keep between 0% and 50% back as the control group": "réservez entre 0 % et 50 % comme groupe témoin",
  "keep notes under 1000 characters": "les notes doivent faire moins de 1000 caractères",
  "key: the TheSportsDB key, or null to remove it": "key : la clé TheSportsDB, ou null pour la supprimer",
  "lat and lng required": "lat et lng requis",
  "layout belongs to another brand": "la mise en page appartient à une autre marque",
  "lines required": "lignes requises",
  "location out of range": "position hors limites",
  "logo is too large (keep it under about 200 KB)":
    "le logo est trop volumineux (restez sous 200 Ko environ)",
  "logo must be an https URL or an uploaded image": "le logo doit être une URL https ou une image envoyée",
  "malformed webhook": "webhook mal formé",
  "manifest is for {app}": "le manifeste est destiné à {app}",
  "measure results over 1 to 90 days": "mesurez les résultats sur 1 à 90 jours",
  "method not allowed": "méthode non autorisée",
  "metric {id}: unsupported aggregate with a filter":
    "mesure {id} : agrégat non pris en charge avec un filtre",
  "minimum order for {name} is {x}": "le minimum de commande pour {name} est de {x}",
  "minimum redemption must be 0–100 000 points": "le minimum d'utilisation doit être de 0 à 100 000 points",
  "missing or malformed API token": "jeton API manquant ou mal formé",
  "mock {s}": "mock {s}",
  "mode must be stop or lock": "mode doit valoir stop ou lock",
  "month must be YYYY-MM": "month doit être au format AAAA-MM",
  "more bytes than the size given at the start": "plus d'octets que la taille annoncée au départ",
  "name required": "nom requis",
  "native and v must be versions like 1.0.7 or 1.0.7.2":
    "native et v doivent être des versions sous la forme 1.0.7 ou 1.0.7.2",
  "never opened on this worker": "jamais ouverte sur ce worker",
  "new password must be at least 12 characters":
    "le nouveau mot de passe doit comporter au moins 12 caractères",
  "no Anthropic API key is set (Platform → Settings)":
    "aucune clé API Anthropic n'est définie (Plateforme → Paramètres)",
  "no Google account is linked": "aucun compte Google n'est relié",
  "no Google account known for {name}": "aucun compte Google connu pour {name}",
  "no WhatsApp number for {brandId}": "aucun numéro WhatsApp pour {brandId}",
  "no WhatsApp settings for phone number ID {phoneNumberId}":
    "aucun paramètre WhatsApp pour le phone number ID {phoneNumberId}",
  "no brand on this account": "aucune marque sur ce compte",
  "no data master key: set KORVU_DATA_MASTER_KEY or restore {file}":
    "aucune clé maîtresse des données : définissez KORVU_DATA_MASTER_KEY ou restaurez {file}",
  "no link for {ref}": "aucun lien pour {ref}",
  "no menu published for this store": "aucun menu publié pour ce magasin",
  "no menu published yet": "aucun menu publié pour l'instant",
  "no one in this segment has said yes to {x} specials":
    "personne dans ce segment n'a accepté de recevoir les promotions par {x}",
  "no passkeys for {rpId} on this account: use your authenticator app or an emailed code":
    "aucune clé d'accès pour {rpId} sur ce compte : utilisez votre appli d'authentification ou un code reçu par e-mail",
  "no passkeys for {rpId} on this account: use your authenticator code":
    "aucune clé d'accès pour {rpId} sur ce compte : utilisez votre code d'authentification",
  "no passkeys on this account": "aucune clé d'accès sur ce compte",
  "no release": "aucune version",
  "no release published for this app": "aucune version publiée pour cette appli",
  "no release {x}": "aucune version {x}",
  "no sms provider": "aucun fournisseur de SMS",
  "no stores in that target": "aucun magasin dans cette cible",
  "no stores match": "aucun magasin ne correspond",
  "no stores on this account": "aucun magasin sur ce compte",
  "no stores to release to": "aucun magasin vers lequel déployer",
  "no such lead": "ce prospect n'existe pas",
  "no targets given": "aucune cible indiquée",
  "no till web update {x} is published": "aucune mise à jour web de caisse {x} n'est publiée",
  "no user with email {email}": "aucun utilisateur avec l'e-mail {email}",
  "not JSON": "ce n'est pas du JSON",
  "not a PNG, JPEG or WebP file": "ce n'est pas un fichier PNG, JPEG ou WebP",
  "not a Stripe event": "ce n'est pas un événement Stripe",
  "not a service account key": "ce n'est pas une clé de compte de service",
  "not allowed": "non autorisé",
  "not allowed to change this brand": "non autorisé à modifier cette marque",
  "not allowed to change this store": "non autorisé à modifier ce magasin",
  "not allowed to create a {role}": "non autorisé à créer un {role}",
  "not allowed to decide this": "non autorisé à prendre cette décision",
  "not allowed to make this user a {role}": "non autorisé à faire de cet utilisateur un {role}",
  "not allowed: releases": "non autorisé : versions",
  "not allowed: till app releases": "non autorisé : versions de l'appli de caisse",
  "not allowed: {action}": "non autorisé : {action}",
  "not available in a support session": "non disponible dans une session de support",
  "not found": "introuvable",
  "not from korvu.example": "ne provient pas de korvu.example",
  "not live": "non actif",
  "not published yet": "pas encore publié",
  "not your access": "ce n'est pas votre accès",
  "not your brand": "ce n'est pas votre marque",
  "off-site backup is not available on this server":
    "la sauvegarde hors site n'est pas disponible sur ce serveur",
  "ollama embed {status}": "ollama embed {status}",
  "ollama {status}": "ollama {status}",
  "one Postgres URL per process": "une seule URL Postgres par processus",
  "only a franchisor admin can change the organisation":
    "seul un administrateur du franchiseur peut modifier l'organisation",
  "only a franchisor admin or the store owner can connect tills":
    "seul un administrateur du franchiseur ou le propriétaire du magasin peut connecter des caisses",
  "only franchisor admins can re-index a document":
    "seuls les administrateurs du franchiseur peuvent réindexer un document",
  "only its owner changes this campaign": "seul son propriétaire peut modifier cette campagne",
  "only its owner changes this segment": "seul son propriétaire peut modifier ce segment",
  "only its owner deletes this segment": "seul son propriétaire peut supprimer ce segment",
  "only the brand changes its board schedules": "seule la marque modifie ses programmations d'affichage",
  "only the brand designs board templates": "seule la marque conçoit les modèles d'affichage",
  "only the brand designs its menu boards": "seule la marque conçoit ses écrans menu",
  "only the brand manages its board media": "seule la marque gère ses médias d'affichage",
  "only the brand publishes its menu boards": "seule la marque publie ses écrans menu",
  "only the brand runs staged rollouts": "seule la marque lance des déploiements progressifs",
  "only the brand schedules promos": "seule la marque programme les promotions",
  "only the brand sets this for all its stores": "seule la marque définit cela pour tous ses magasins",
  "only the brand uploads its board media": "seule la marque envoie ses médias d'affichage",
  "only the franchisor or the brand manager can change brand settings":
    "seul le franchiseur ou le responsable de marque peut modifier les paramètres de la marque",
  "only the franchisor's admins delete a customer":
    "seuls les administrateurs du franchiseur peuvent supprimer un client",
  "only the franchisor's admins export a customer's data":
    "seuls les administrateurs du franchiseur peuvent exporter les données d'un client",
  "only the franchisor's admins set customer data retention":
    "seuls les administrateurs du franchiseur définissent la durée de conservation des données clients",
  "only the franchisor's admins transfer stores":
    "seuls les administrateurs du franchiseur peuvent transférer des magasins",
  "only the organisation admin manages shared media":
    "seul l'administrateur de l'organisation gère les médias partagés",
  "only the organisation admin uploads shared media":
    "seul l'administrateur de l'organisation envoie des médias partagés",
  "only the owner level can delete this document": "seul le niveau propriétaire peut supprimer ce document",
  "only your organisation's admins manage Korvu support access":
    "seuls les administrateurs de votre organisation gèrent l'accès du support Korvu",
  "only your organisation's admins see this":
    "seuls les administrateurs de votre organisation peuvent voir cela",
  "order details missing (real adapter must fetch resource_href)":
    "détails de la commande manquants (l'adaptateur réel doit récupérer resource_href)",
  "order has no items": "la commande ne contient aucun article",
  "order not found": "commande introuvable",
  "order submission is not available on this cloud": "l'envoi de commandes n'est pas disponible sur ce cloud",
  "org not found": "organisation introuvable",
  "org required": "organisation requise",
  "orgWhatsApp: no Graph port": "orgWhatsApp : aucun port Graph",
  "otp_code: 6 digits": "otp_code : 6 chiffres",
  "owner_password: at least 16 characters": "owner_password : au moins 16 caractères",
  "part, parts and sha256 are required": "part, parts et sha256 sont obligatoires",
  "passkey belongs to another account": "la clé d'accès appartient à un autre compte",
  "passkey not accepted": "clé d'accès refusée",
  "passkey not accepted: {x}": "clé d'accès refusée : {x}",
  "password is wrong": "le mot de passe est erroné",
  "password must be at least 10 characters": "le mot de passe doit comporter au moins 10 caractères",
  "paste reviews or choose a CSV file": "collez des avis ou choisissez un fichier CSV",
  "pct must be between -90 and 500": "pct doit être compris entre -90 et 500",
  "percent must be 1-100": "percent doit être de 1 à 100",
  "pick a brand": "choisissez une marque",
  "pick a region": "choisissez une région",
  "pick at most 400 days": "choisissez au plus 400 jours",
  "pick at most {MAX_DAYS} days": "choisissez au plus {MAX_DAYS} jours",
  "pickup_at must be an ISO 8601 date and time, e.g. 2026-10-26T18:30:00+02:00":
    "pickup_at doit être une date et une heure ISO 8601, par ex. 2026-10-26T18:30:00+02:00",
  "platform must be ubereats or mrd": "platform doit être ubereats ou mrd",
  "platforms must be ubereats and/or mrd": "platforms doit valoir ubereats et/ou mrd",
  "points expiry must be 30–3650 days, or never":
    "l'expiration des points doit être de 30 à 3650 jours, ou jamais",
  "points per rand must be 0–10": "le nombre de points par rand doit être de 0 à 10",
  "prepare() takes exactly one statement": "prepare() accepte exactement une instruction",
  "price override threshold must be 0–100%": "le seuil de modification de prix doit être de 0 à 100 %",
  "privacy policy": "politique de confidentialité",
  "products must be an object": "products doit être un objet",
  "project_id, client_email or private_key missing": "project_id, client_email ou private_key manquant",
  "promo must end after it starts": "la fin de la promotion doit être postérieure à son début",
  "pub must be an Ed25519 public key (base64url)": "pub doit être une clé publique Ed25519 (base64url)",
  "publish board releases from Menu boards (staged)":
    "publiez les versions d'affichage depuis Écrans menu (déploiement progressif)",
  "publish your own store's scenes one store at a time":
    "publiez les scènes propres à votre magasin pour un seul magasin à la fois",
  "publish_menu is true or false.": "publish_menu vaut true ou false.",
  "q required": "q requis",
  "rate limit exceeded": "limite de débit dépassée",
  "rate_per_min must be a whole number from 1 to {MAX_RATE_PER_MIN}":
    "rate_per_min doit être un nombre entier de 1 à {MAX_RATE_PER_MIN}",
  "redemption_id required": "redemption_id requis",
  "ref: 1 to 80 letters, digits or . _ : -": "ref : 1 à 80 lettres, chiffres ou . _ : -",
  "refusing to write outside {dir}: {rel}": "refus d'écrire en dehors de {dir} : {rel}",
  "region name required": "nom de la région requis",
  "region {id} is locked by the brand": "la région {id} est verrouillée par la marque",
  "release is {state}": "la version est {state}",
  "release not found": "version introuvable",
  "release the Android and iPhone web update on its own, not with desktop builds":
    "publiez la mise à jour web Android et iPhone séparément, et non avec les builds desktop",
  "release {name} is still running": "la version {name} est encore en cours de déploiement",
  "replayed request": "requête rejouée",
  "review_phone: not a phone number": "review_phone : ce n'est pas un numéro de téléphone",
  "reward SMS is off, no_app or always": "le SMS de récompense vaut off, no_app ou always",
  "rollout_pct must be 0 to 100": "rollout_pct doit être de 0 à 100",
  "s are": "s sont",
  "scope {scope} required": "portée {scope} requise",
  "scopes required": "portées requises",
  "search by meaning is not set up on this server":
    "la recherche sémantique n'est pas configurée sur ce serveur",
  "segment not found": "segment introuvable",
  "service must be delivery or collection": "service doit valoir delivery ou collection",
  "services must be an object": "services doit être un objet",
  "session required": "session requise",
  "set between 6 and 120 months after the last visit, or keep customer details":
    "indiquez entre 6 et 120 mois après la dernière visite, ou conservez les coordonnées des clients",
  "set the points per R1 paid before switching rewards on at the tills":
    "définissez le nombre de points par R1 payé avant d'activer les récompenses aux caisses",
  "sha256 does not match the uploaded file": "sha256 ne correspond pas au fichier envoyé",
  "sha256 mismatch; upload again": "sha256 ne correspond pas ; envoyez à nouveau le fichier",
  "sha256 must be 64 hex characters": "sha256 doit comporter 64 caractères hexadécimaux",
  "sha256 or size does not match the uploaded file": "sha256 ou size ne correspond pas au fichier envoyé",
  "sign in required": "connexion requise",
  "sign-in expired, enter your password again": "connexion expirée, saisissez à nouveau votre mot de passe",
  "signature does not match a key in this build": "la signature ne correspond à aucune clé de ce build",
  "size required": "taille requise",
  "sms {status}": "sms {status}",
  "snapshot of {x} failed (exit {c})": "échec de l'instantané de {x} (code de sortie {c})",
  "someone else must approve your own request":
    "votre propre demande doit être approuvée par quelqu'un d'autre",
  "source: lower-case letters, digits and dashes": "source : minuscules, chiffres et tirets",
  "staff_pin: 4 or 6 digits": "staff_pin : 4 ou 6 chiffres",
  "staged rollouts are not available on this server":
    "les déploiements progressifs ne sont pas disponibles sur ce serveur",
  "standards: a list of roles": "standards : une liste de rôles",
  "stations must be an object": "stations doit être un objet",
  "stock usage: period too long": "consommation de stock : période trop longue",
  "store belongs to another brand": "le magasin appartient à une autre marque",
  "store code {code} is already used": "le code de magasin {code} est déjà utilisé",
  "store id {sid} already belongs to another organisation":
    "l'identifiant de magasin {sid} appartient déjà à une autre organisation",
  "store id {store} belongs to another organisation":
    "l'identifiant de magasin {store} appartient à une autre organisation",
  "store is closed": "le magasin est fermé",
  "store managers can set open, busy or paused":
    "les gérants de magasin peuvent choisir ouvert, chargé ou en pause",
  "store name required": "nom du magasin requis",
  "store not found": "magasin introuvable",
  "store, from and to (ms, at most 92 days)": "store, from et to (ms, au plus 92 jours)",
  "support email is not valid": "l'e-mail du support est invalide",
  "support sessions cannot change this user's settings":
    "les sessions de support ne permettent pas de modifier les paramètres de cet utilisateur",
  "switch_over: YYYY-MM-DD or null": "switch_over : AAAA-MM-JJ ou null",
  "that email address does not look right": "cette adresse e-mail ne semble pas correcte",
  "that email already has an HQ sign-in: choose the existing franchisee instead":
    "cet e-mail a déjà un accès HQ : choisissez plutôt le franchisé existant",
  "that franchisee already owns this store": "ce franchisé est déjà propriétaire de ce magasin",
  "that window is already over": "ce créneau est déjà terminé",
  "the brand does not let stores make their own wall scenes":
    "la marque n'autorise pas les magasins à créer leurs propres scènes de mur d'écrans",
  "the end must be after the start": "la fin doit être postérieure au début",
  "the hand-over time cannot be in the past": "l'heure de passation ne peut pas être dans le passé",
  "the new owner's email address is needed": "l'adresse e-mail du nouveau propriétaire est requise",
  "the platform console is for Korvu staff": "la console de plateforme est réservée au personnel Korvu",
  "the reward voucher must be valid for 7 to 1095 days":
    "le bon de récompense doit être valable de 7 à 1095 jours",
  "the reward voucher must be worth R1 to R10 000": "le bon de récompense doit valoir de R1 à R10 000",
  "the reward voucher needs a number of points from 1 to 1 000 000":
    "le bon de récompense nécessite un nombre de points de 1 à 1 000 000",
  "the start date is after the end date": "la date de début est postérieure à la date de fin",
  "the till said no": "la caisse a refusé",
  "the till was offline": "la caisse était hors ligne",
  "these {x}": "ces {x}",
  "this brand has no store to preview with": "cette marque n'a aucun magasin pour l'aperçu",
  "this build has no OTA public key — run tools/publish-ota keygen, then make a store release":
    "ce build n'a pas de clé publique OTA — exécutez tools/publish-ota keygen, puis publiez une version dans la boutique",
  "this cloud database cannot delete stores": "cette base de données cloud ne peut pas supprimer de magasins",
  "this code is wrong or has expired: create a new one in HQ":
    "ce code est erroné ou a expiré : créez-en un nouveau dans HQ",
  "this code is wrong or has expired: on the store's till, choose Link this store to head office again":
    "ce code est erroné ou a expiré : sur la caisse du magasin, choisissez à nouveau Relier ce magasin au siège",
  "this passkey is already registered": "cette clé d'accès est déjà enregistrée",
  "this passkey was made for {x}: sign in with your password here, then add a passkey for this address in My account":
    "cette clé d'accès a été créée pour {x} : connectez-vous ici avec votre mot de passe, puis ajoutez une clé d'accès pour cette adresse dans Mon compte",
  "this request was not signed by the store": "cette requête n'a pas été signée par le magasin",
  "this schedule is {state}": "cette programmation est {state}",
  "this store already has a transfer waiting": "ce magasin a déjà un transfert en attente",
  "this store is already linked to head office": "ce magasin est déjà relié au siège",
  "this till's date and time are wrong: correct them and try again":
    "la date et l'heure de cette caisse sont erronées : corrigez-les, puis réessayez",
  "till_code: 8 letters or digits": "till_code : 8 lettres ou chiffres",
  "title and body required": "titre et contenu requis",
  "title and data (base64 PDF) required": "title et data (PDF en base64) requis",
  "too large": "trop volumineux",
  "too many": "trop nombreux",
  "too many attempts from this network, try again later":
    "trop de tentatives depuis ce réseau, réessayez plus tard",
  "too many attempts, try again in 15 minutes": "trop de tentatives, réessayez dans 15 minutes",
  "too many attempts: wait 15 minutes": "trop de tentatives : patientez 15 minutes",
  "too many discounts": "trop de remises",
  "too many lines": "trop de lignes",
  "too many vouchers": "trop de bons",
  "too many wrong codes: wait 15 minutes": "trop de codes erronés : patientez 15 minutes",
  "transfer not found": "transfert introuvable",
  "turn on two-factor first": "activez d'abord la double authentification",
  "two screens are in the same place": "deux écrans sont au même endroit",
  "two-factor is already on": "la double authentification est déjà activée",
  "two-factor is not on": "la double authentification n'est pas activée",
  "unexpected icon size {size}": "taille d'icône inattendue {size}",
  "unknown address {host}": "adresse inconnue {host}",
  "unknown approval": "approbation inconnue",
  "unknown brand": "marque inconnue",
  "unknown brand {brand}": "marque inconnue {brand}",
  "unknown channel {channel}": "canal inconnu {channel}",
  "unknown channel {x}": "canal inconnu {x}",
  "unknown checkout": "session de paiement inconnue",
  "unknown ciphertext version": "version de texte chiffré inconnue",
  "unknown client": "client inconnu",
  "unknown consent wording {version}": "texte de consentement inconnu {version}",
  "unknown customer": "client inconnu",
  "unknown design": "design inconnu",
  "unknown download": "téléchargement inconnu",
  "unknown download {k}": "téléchargement inconnu {k}",
  "unknown driver": "livreur inconnu",
  "unknown error": "erreur inconnue",
  "unknown field: {x}": "champ inconnu : {x}",
  "unknown instance": "instance inconnue",
  "unknown organisation": "organisation inconnue",
  "unknown organisation {orgId}": "organisation inconnue {orgId}",
  "unknown passkey": "clé d'accès inconnue",
  "unknown payment": "paiement inconnu",
  "unknown region": "région inconnue",
  "unknown region {id}": "région inconnue {id}",
  "unknown release {id}": "version inconnue {id}",
  "unknown request": "demande inconnue",
  "unknown reseller": "revendeur inconnu",
  "unknown run": "exécution inconnue",
  "unknown schedule": "programmation inconnue",
  "unknown scope {s}": "portée inconnue {s}",
  "unknown screen": "écran inconnu",
  "unknown section {section}": "section inconnue {section}",
  "unknown session": "session inconnue",
  "unknown shift": "poste inconnu",
  "unknown store": "magasin inconnu",
  "unknown store design": "design de magasin inconnu",
  "unknown store {id}": "magasin inconnu {id}",
  "unknown store {store}": "magasin inconnu {store}",
  "unknown store {x}": "magasin inconnu {x}",
  "unknown support request": "demande de support inconnue",
  "unknown template": "modèle inconnu",
  "unknown time zone {tz}": "fuseau horaire inconnu {tz}",
  "unknown user": "utilisateur inconnu",
  "unknown wall": "mur d'écrans inconnu",
  "unknown {kind} {id}": "{kind} inconnu : {id}",
  "unknown {source} store {storeExt}": "magasin {source} inconnu {storeExt}",
  "up to 5 ordering domains": "jusqu'à 5 domaines de commande",
  "upload incomplete: {received} of {size} bytes": "envoi incomplet : {received} octets sur {size}",
  "upload {file} to /updates/files/ first": "envoyez d'abord {file} dans /updates/files/",
  "use My account to change your own sign-in methods":
    "utilisez Mon compte pour modifier vos propres méthodes de connexion",
  "use your authenticator app or passkey": "utilisez votre appli d'authentification ou votre clé d'accès",
  "valid email required": "e-mail valide requis",
  "verify token mismatch": "le jeton de vérification ne correspond pas",
  "version and items are required": "version et articles requis",
  "version must look like 1.2.3": "version doit avoir la forme 1.2.3",
  "version {version} is not newer than the published {top}":
    "la version {version} n'est pas plus récente que la version publiée {top}",
  "versionCode must be a positive integer": "versionCode doit être un entier positif",
  "versionCode {versionCode} is older than the published {versionCode2}":
    "versionCode {versionCode} est antérieur à celui déjà publié, {versionCode2}",
  "versionName is required": "versionName est obligatoire",
  "voucher not found": "bon introuvable",
  "vouchers and discounts are more than the order total":
    "les bons et les remises dépassent le total de la commande",
  "vouchers need online ordering": "les bons nécessitent la commande en ligne",
  "week: the Monday (YYYY-MM-DD)": "week : le lundi (AAAA-MM-JJ)",
  "worker stopped": "worker arrêté",
  "write a note first": "rédigez d'abord une note",
  "write the offer (what the message says)": "rédigez l'offre (ce que dit le message)",
  "wrong authenticator or recovery code": "code d'authentification ou de récupération erroné",
  "wrong code: use the one in the newest email": "code erroné : utilisez celui de l'e-mail le plus récent",
  "wrong email or password": "e-mail ou mot de passe erroné",
  "year 2000 to 2100": "année de 2000 à 2100",
  "you can't change this store's boards": "vous ne pouvez pas modifier les affichages de ce magasin",
  "you can't change {name}'s boards": "vous ne pouvez pas modifier les affichages de {name}",
  "you cannot change your own role or scope": "vous ne pouvez pas modifier votre propre rôle ni votre portée",
  "your access does not include customer details": "votre accès n'inclut pas les coordonnées des clients",
  "your access does not include customer marketing": "votre accès n'inclut pas le marketing client",
  "your access does not include importing reviews": "votre accès n'inclut pas l'importation d'avis",
  "your role can read the SOP library but not add to it":
    "votre rôle permet de consulter la bibliothèque de SOP, mais pas d'y ajouter des documents",
  "your role cannot search by customer phone":
    "votre rôle ne permet pas de rechercher par numéro de téléphone du client",
  "zone {name}: a peak zone needs a window": "zone {name} : une zone d'heures de pointe nécessite un créneau",
  "zone {name}: fee and minimum order are whole cents":
    "zone {name} : les frais et le minimum de commande sont en cents entiers",
  "zone {x}: polygon needs 3+ [lng, lat] points":
    "zone {x} : le polygone nécessite au moins 3 points [lng, lat]",
  "{badMail} is not an email address": "{badMail} n'est pas une adresse e-mail",
  "{bad} is not an email address": "{bad} n'est pas une adresse e-mail",
  "{bm} is not over yet": "{bm} n'est pas encore terminé",
  "{b} is not a brand of this organisation.": "{b} n'est pas une marque de cette organisation.",
  "{clash} is already used by another brand": "{clash} est déjà utilisé par une autre marque",
  "{code}: give daypart times": "{code} : indiquez les heures de la tranche horaire",
  "{code}: up to 40 characters, no commas or quotes":
    "{code} : jusqu'à 40 caractères, sans virgules ni guillemets",
  "{c} is charged in whole units: {x} has cents": "{c} se facture en unités entières : {x} a des centimes",
  "{device} has no device key yet: it gets one the next time it connects to head office with an up-to-date Korvu Till app. Until then its device menu opens with a manager's PIN.":
    "{device} n'a pas encore de clé d'appareil : il en recevra une à sa prochaine connexion au siège avec une appli Korvu Till à jour. D'ici là, son menu d'appareil s'ouvre avec le PIN d'un gérant.",
  "{device} is blocked. Unblock it first.": "{device} est bloqué. Débloquez-le d'abord.",
  "{d} is not a valid domain": "{d} n'est pas un domaine valide",
  "{email} is linked to a different Google account. Sign in with your email and password, or with that Google account.":
    "{email} est relié à un autre compte Google. Connectez-vous avec votre e-mail et votre mot de passe, ou avec ce compte Google.",
  "{file} shrank while uploading": "{file} a diminué de taille pendant l'envoi",
  "{host} is waiting for DNS: check it first": "{host} est en attente du DNS : vérifiez-le d'abord",
  "{host} points somewhere else ({found}). Point it at {target} with a CNAME record.":
    "{host} pointe ailleurs ({found}). Faites-le pointer vers {target} avec un enregistrement CNAME.",
  "{id}: seats must be 1 to 30": "{id} : le nombre de places doit être de 1 à 30",
  "{id}: unknown shape": "{id} : forme inconnue",
  "{keyEnv} is not set": "{keyEnv} n'est pas défini",
  "{k} colour must look like #c8102e": "la couleur {k} doit avoir la forme #c8102e",
  "{k} must be a PNG image": "{k} doit être une image PNG",
  "{k} must be between {x} and 3650 days{x2}": "{k} doit être compris entre {x} et 3650 jours{x2}",
  "{k} must be on or off": "{k} doit valoir on ou off",
  "{k}: an account code is up to 30 characters, no commas or quotes":
    "{k} : un code de compte comporte jusqu'à 30 caractères, sans virgules ni guillemets",
  "{k}: file must name a file in /updates/files/": "{k} : file doit désigner un fichier dans /updates/files/",
  "{k}: up to 30 characters, no commas or quotes": "{k} : jusqu'à 30 caractères, sans virgules ni guillemets",
  "{k}: upload {file} to /updates/files/ first": "{k} : envoyez d'abord {file} dans /updates/files/",
  "{label} is switched off for {name}.": "{label} est désactivé pour {name}.",
  "{label} is switched off. A franchisor admin switches it on in Organisation → Loss and margin tools.":
    "{label} est désactivé. Un administrateur du franchiseur peut l'activer dans Organisation → Outils pertes et marges.",
  "{label} target must be between R1 and R10 000 000":
    "l'objectif {label} doit être compris entre R1 et R10 000 000",
  '{label}: "{label2}" must be from {min} to {max}':
    "{label} : « {label2} » doit être compris entre {min} et {max}",
  "{label}: an amount from R0 to R1 000 000": "{label} : un montant de R0 à R1 000 000",
  "{label}: on or off": "{label} : on ou off",
  "{label}: pick a province": "{label} : choisissez une province",
  "{label}: red must be {x} amber": "{label} : le rouge doit être {x} l'orange",
  "{l}: an hour 0-23 expected": "{l} : une heure de 0 à 23 est attendue",
  "{name} and {name2} have the same PIN": "{name} et {name2} ont le même PIN",
  "{name} belongs to another brand": "{name} appartient à une autre marque",
  "{name} can't be ordered here": "{name} ne peut pas être commandé ici",
  "{name} has no batch recipe": "{name} n'a pas de recette de lot",
  "{name} has no earlier board release": "{name} n'a pas de version d'affichage antérieure",
  "{name} is a {kind}, not a {kind2}": "{name} est un {kind}, pas un {kind2}",
  "{name} is already viewing this {x}": "{name} consulte déjà ce {x}",
  "{name} is not a store of the brands this key may use.":
    "{name} n'est pas un magasin des marques autorisées pour cette clé.",
  "{name} is not a {x} store": "{name} n'est pas un magasin {x}",
  "{name} is not archived.": "{name} n'est pas archivé.",
  "{name} is on a trip. Switch them off when they are back":
    "{name} est en course. Désactivez-le à son retour",
  "{name} is ordered at the counter": "{name} se commande au comptoir",
  "{name} is sold out": "{name} est épuisé",
  "{name} must be a date (YYYY-MM-DD)": "{name} doit être une date (YYYY-MM-DD)",
  "{name} needs a PIN": "{name} a besoin d'un PIN",
  "{name} not found": "{name} introuvable",
  "{name} requires their approval before Korvu opens their settings. Request support access on the client page.":
    "{name} exige de donner son accord avant que Korvu n'ouvre ses paramètres. Demandez un accès support sur la page du client.",
  "{name} requires their approval before {by} opens their HQ. Request support access on the client page.":
    "{name} exige de donner son accord avant que {by} n'ouvre son HQ. Demandez un accès support sur la page du client.",
  "{name}: VAT is standard, zero or exempt": "{name} : la TVA est standard, zéro ou exonérée",
  "{name}: choose email, the Owner app or both":
    "{name} : choisissez l'e-mail, l'Appli propriétaire ou les deux",
  "{name}: choose who gets it": "{name} : choisissez les destinataires",
  "{name}: give a GL account code (up to 30 characters, no commas or quotes)":
    "{name} : indiquez un code de compte du grand livre (jusqu'à 30 caractères, sans virgules ni guillemets)",
  "{name}: the email address is not valid": "{name} : l'adresse e-mail est invalide",
  "{name}: the phone number is not valid (e.g. 082 123 4567)":
    "{name} : le numéro de téléphone est invalide (par ex. 082 123 4567)",
  "{nm} is already a driver at this store": "{nm} est déjà livreur dans ce magasin",
  "{ownerEmail} is already a login in another organisation":
    "{ownerEmail} sert déjà d'identifiant dans une autre organisation",
  "{role}: minimum people 0 to 20": "{role} : effectif minimum de 0 à 20",
  "{role}: most people from the minimum to 50": "{role} : effectif maximum compris entre le minimum et 50",
  "{role}: per hour must be 0 or more": "{role} : la valeur par heure doit être supérieure ou égale à 0",
  "{secs} seconds": "{secs} secondes",
  "{service} is not offered on {channel} at this store":
    "{service} n'est pas proposé sur {channel} dans ce magasin",
  "{sku} is not on this store's {platform} menu": "{sku} n'est pas au menu {platform} de ce magasin",
  "{sku}: give station times": "{sku} : indiquez les temps par poste",
  "{source} hqToken is still the example placeholder; set a long random string":
    "le hqToken de {source} a encore sa valeur d'exemple ; définissez une longue chaîne aléatoire",
  "{source} must set hqToken (a long random string); the server will not start without one":
    "{source} doit définir hqToken (une longue chaîne aléatoire) ; le serveur ne démarrera pas sans lui",
  "{source} not configured for {store}": "{source} non configuré pour {store}",
  "{store} is listed twice": "{store} figure deux fois dans la liste",
  "{s} is not a store of this organisation.": "{s} n'est pas un magasin de cette organisation.",
  "{to} is not empty: restore into an empty folder, or pass --force to write over it.":
    "{to} n'est pas vide : restaurez dans un dossier vide, ou passez --force pour l'écraser.",
  "{what} is not what the backup wrote (it was changed in the bucket by someone without the backup passphrase?): restore stopped.":
    "{what} ne correspond pas à ce que la sauvegarde a écrit (a-t-il été modifié dans le bucket par quelqu'un sans la phrase secrète de sauvegarde ?) : restauration arrêtée.",
  "{what} is too long (max {max})": "{what} est trop long (max. {max})",
  "{what} must be a whole number": "{what} doit être un nombre entier",
  "{what} must be a whole number from 0 to {max}": "{what} doit être un nombre entier de 0 à {max}",
  "{what} needs a name (up to {max} characters)": "{what} doit avoir un nom (jusqu'à {max} caractères)",
  "{what}: a count of 0 or more expected": "{what} : un nombre supérieur ou égal à 0 est attendu",
  "{what}: an object expected": "{what} : un objet est attendu",
  "{what}: give a time between {MIN_S} seconds and 2 hours":
    "{what} : indiquez une durée comprise entre {MIN_S} secondes et 2 heures",
  "{what}: whole cents expected": "{what} : cents entiers attendus",
  "{where}: the data master key must be 32 bytes, base64-encoded":
    "{where} : la clé maîtresse des données doit faire 32 octets, encodés en base64",
  "{x} KB is over the 700 KB limit (install ImageMagick, or resize the picture first)":
    "{x} Ko dépasse la limite de 700 Ko (installez ImageMagick, ou redimensionnez d'abord l'image)",
  "{x} can be up to {x2} (this one is {x3}).": "{x} : jusqu'à {x2} (ce fichier fait {x3}).",
  "{x} can be up to {x2}.": "{x} : jusqu'à {x2}.",
  "{x} minutes": "{x} minutes",
  "{x} must be a colour like #1e7a3c": "{x} doit être une couleur sous la forme #1e7a3c",
  "{x} must be an https link": "{x} doit être un lien https",
  "{x} must be from {min} to {max}": "{x} doit être compris entre {min} et {max}",
  "{x} off for this store (HQ → Planning → Settings)":
    "{x} désactivé pour ce magasin (HQ → Planification → Paramètres)",
  "{x} store{x2} still on {name}. Move {x3} to another menu first.":
    "{x} magasin{x2} encore sur {name}. Déplacez d'abord {x3} vers un autre menu.",
};

export default texts;
