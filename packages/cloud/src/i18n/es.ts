// What head office answers, in Spanish.
import type { TextCatalogue } from "#core";

const texts: TextCatalogue = {
  " and {x} more": " y {x} más",
  '"Ask a question" is switched off for your organisation. A franchisor admin can turn it on in Organisation → AI.':
    '"Hacer una pregunta" está desactivado para tu organización. Un administrador del franquiciador puede activarlo en Organización → IA.',
  '"Ask a question" isn\'t set up on this server.':
    '"Hacer una pregunta" no está configurado en este servidor.',
  '"Ask" is switched off for your organisation. A franchisor admin can turn it on in Organisation → AI.':
    '"Preguntar" está desactivado para tu organización. Un administrador del franquiciador puede activarlo en Organización → IA.',
  '"Ask" isn\'t set up on this server.': '"Preguntar" no está configurado en este servidor.',
  '"{display}" is not a phone number.': '"{display}" no es un número de teléfono.',
  '"{id}" is not a phone number ID: copy the Phone number ID from the API Setup page in Meta (not the phone number itself).':
    '"{id}" no es un ID de número de teléfono: copia el Phone number ID de la página API Setup de Meta (no el propio número de teléfono).',
  '"{label}" can\'t be combined with {x}.': '"{label}" no se puede combinar con {x}.',
  '"{label}" filter can\'t be combined with these measures.':
    'El filtro "{label}" no se puede combinar con estas medidas.',
  "\"{name}\" is one of head office's locations. Give the store's own location another code.":
    '"{name}" es una de las ubicaciones de la central. Pon otro código a la ubicación propia de la tienda.',
  '"{t}" is not a template name: Meta template names are lowercase letters, numbers and underscores.':
    '"{t}" no es un nombre de plantilla: los nombres de plantilla de Meta llevan minúsculas, números y guiones bajos.',
  "(no id)": "(sin id)",
  "(no sku)": "(sin SKU)",
  ", or 0 to keep": ", o 0 para mantener",
  "A Google account is named accounts/<number>.":
    "El nombre de una cuenta de Google tiene el formato accounts/<número>.",
  "A Google location is named locations/<number>.":
    "El nombre de una ubicación de Google tiene el formato locations/<número>.",
  "A Mr D group id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "Un ID de grupo de Mr D tiene hasta 64 letras, dígitos, puntos, guiones, signos de dos puntos o guiones bajos.",
  "A bucket name is 3 to 63 lowercase letters, digits, dots and hyphens.":
    "El nombre de un bucket tiene de 3 a 63 minúsculas, dígitos, puntos y guiones.",
  "A charge to a customer account cannot be changed here. Refund it to the account on the till, or credit the account in HQ → Customers → Accounts.":
    "Un cargo a una cuenta de cliente no se puede cambiar aquí. Reembólsalo a la cuenta en la caja, o haz un abono a la cuenta en HQ → Clientes → Cuentas.",
  "A code was just sent: wait half a minute before asking for another.":
    "Se acaba de enviar un código: espera medio minuto antes de pedir otro.",
  "A custom period needs a start and end date.":
    "Un periodo personalizado necesita una fecha de inicio y otra de fin.",
  "A deposit of {x} was already recorded on {x2}": "Ya se registró un depósito de {x} el {x2}",
  "A different Korvu operator must confirm break-glass access.":
    "Otro operador de Korvu debe confirmar el acceso de emergencia.",
  "A fixed uplift is 0 to R1 000 per item, in cents.":
    "Un recargo fijo es de 0 a R1 000 por artículo, en céntimos.",
  "A header row and at least one balance: staff,kind,days,as_of":
    "Una fila de encabezado y al menos un saldo: staff,kind,days,as_of",
  "A mandatory course cannot be switched off": "Un curso obligatorio no se puede desactivar",
  "A pack needs a name and how many units are in it":
    "Un paquete necesita un nombre y el número de unidades que contiene",
  "A percentage from 1 to 100": "Un porcentaje de 1 a 100",
  "A percentage uplift is 0 to 100, with at most one decimal.":
    "Un recargo porcentual es de 0 a 100, con un decimal como máximo.",
  "A photo is a JPEG, PNG or WebP data URL": "La foto debe ser una URL de datos JPEG, PNG o WebP",
  "A pivot needs exactly two breakdowns (rows and columns).":
    "Una tabla dinámica necesita exactamente dos desgloses (filas y columnas).",
  "A published course does not change: make a new version":
    "Un curso publicado no se modifica: crea una versión nueva",
  "A published template does not change: make a new version":
    "Una plantilla publicada no se modifica: crea una versión nueva",
  "A reseller's own organisation cannot move.": "La organización propia de un revendedor no se puede mover.",
  "A standing code is 8 letters or digits": "Un código fijo tiene 8 letras o dígitos",
  "A store needs --lat and --lng": "Una tienda necesita --lat y --lng",
  "A store needs a region (--region-id / --region-name)":
    "Una tienda necesita una región (--region-id / --region-name)",
  "A swap for this shift is already waiting for a manager":
    "Ya hay un intercambio de este turno a la espera de un gerente",
  "A {status} quote can't be marked {status2}": "Un presupuesto {status} no se puede marcar como {status2}",
  "A {status} quote can't become an order": "Un presupuesto {status} no se puede convertir en pedido",
  "AI is not set up on this server": "La IA no está configurada en este servidor",
  "AI is not set up on this server.": "La IA no está configurada en este servidor.",
  "AI is off for this organisation": "La IA está desactivada para esta organización",
  "AI is set in the server environment (ANTHROPIC_API_KEY). Change it there, or remove it to manage AI here.":
    "La IA está configurada en el entorno del servidor (ANTHROPIC_API_KEY). Cámbiala allí, o quítala para gestionar la IA aquí.",
  "AI isn't set up on this server yet, so menus can't be read from a file. Use a spreadsheet import instead.":
    "La IA aún no está configurada en este servidor, así que no se pueden leer menús de un archivo. Importa una hoja de cálculo en su lugar.",
  "API key not found": "Clave de API no encontrada",
  "Accept the terms and privacy notice to create your account":
    "Acepta las condiciones y el aviso de privacidad para crear tu cuenta",
  "Access lasts between 15 minutes and {MAX_SUPPORT_HOURS} hours.":
    "El acceso dura entre 15 minutos y {MAX_SUPPORT_HOURS} horas.",
  "Account not found": "Cuenta no encontrada",
  "Action not found": "Acción no encontrada",
  "Add a delivery address": "Añade una dirección de entrega",
  "Add a store first.": "Añade primero una tienda.",
  "Add at least one email address": "Añade al menos una dirección de email",
  "Add at least one email address.": "Añade al menos una dirección de email.",
  "Add at least one item": "Añade al menos un artículo",
  "Add at least one item to move": "Añade al menos un artículo para mover",
  "Add something to the order": "Añade algo al pedido",
  "Add the customer's email address first": "Añade primero el email del cliente",
  "Add the invoice: a PDF or photos of its pages": "Añade la factura: un PDF o fotos de sus páginas",
  "Add the photos asked for ({x} question{x2})": "Añade las fotos pedidas ({x} pregunta{x2})",
  "Add the supplier's email address": "Añade el email del proveedor",
  "Add, move or remove a punch": "Añadir, mover o quitar un fichaje",
  "Address search failed": "Falló la búsqueda de direcciones",
  "Address search is not set up": "La búsqueda de direcciones no está configurada",
  "Alert not found": "Alerta no encontrada",
  "Already cancelled": "Ya se canceló",
  "Already marked fixed: waiting for verification":
    "Ya está marcada como corregida: pendiente de verificación",
  "Already reversed": "Ya se revirtió",
  "An amount from R1 to R100 000": "Un importe de R1 a R100 000",
  "An event lasts at most three months": "Un evento dura tres meses como máximo",
  'An organisation "{org}" already exists that this setup did not make':
    'Ya existe una organización "{org}" que no se creó con esta configuración',
  "An uplift is a percentage or a fixed amount per item.":
    "Un recargo es un porcentaje o un importe fijo por artículo.",
  "Annual, sick, family responsibility or unpaid leave":
    "Vacaciones, baja por enfermedad, permiso por responsabilidad familiar o permiso no retribuido",
  "Another Korvu store is already linked to that Uber store.":
    "Otra tienda Korvu ya está vinculada a esa tienda de Uber.",
  "Another store of this organisation already has that Mr D store id.":
    "Otra tienda de esta organización ya tiene ese ID de tienda de Mr D.",
  "Another store of this organisation already has that Zuvazizaver store id.":
    "Otra tienda de esta organización ya tiene ese ID de tienda de Zuvazizaver.",
  "Answer every required question first ({x} left)":
    "Responde primero a todas las preguntas obligatorias (faltan {x})",
  "Anthropic answered HTTP {status}": "Anthropic respondió HTTP {status}",
  "Ask to move stock or to make a batch": "Pedir mover stock o preparar un lote",
  "Ask your data couldn't answer that.": "Pregunta a tus datos no pudo responder a eso.",
  "Ask your manager for a set-up link for this screen.":
    "Pide a tu gerente un enlace de configuración para esta pantalla.",
  "Assessment not found": "Evaluación no encontrada",
  "At most 20 areas": "Como máximo 20 zonas",
  "At most 20 audit email addresses": "Como máximo 20 direcciones de email de auditoría",
  "At most 200 tables": "Como máximo 200 mesas",
  "At most 30 sections": "Como máximo 30 secciones",
  "At most 300 plants, walls and other items": "Como máximo 300 plantas, paredes y otros elementos",
  "At most 50 notification rules": "Como máximo 50 reglas de notificación",
  "At most two months at a time": "Como máximo dos meses a la vez",
  "At most {MAX_PAGES} pages per invoice": "Como máximo {MAX_PAGES} páginas por factura",
  "At most {PER_DAY} bookings a day": "Como máximo {PER_DAY} reservas al día",
  "Attach a photo (JPEG, PNG, WebP) or a PDF": "Adjunta una foto (JPEG, PNG, WebP) o un PDF",
  "Attach photos (JPEG, PNG, WebP) or a PDF": "Adjunta fotos (JPEG, PNG, WebP) o un PDF",
  "Bad device key": "Clave de dispositivo incorrecta",
  "Bad signature": "Firma incorrecta",
  BadResponse: "BadResponse",
  "Barcodes must be a list": "Los códigos de barras deben ser una lista",
  "Booking not found": "Reserva no encontrada",
  "Brand managers publish templates for their own brand.":
    "Los gerentes de marca publican plantillas para su propia marca.",
  "Brand not found": "Marca no encontrada",
  "Brand {brand} belongs to another organisation": "La marca {brand} pertenece a otra organización",
  "Break it down by at most {dimensions} things.": "Desglósalo por {dimensions} criterios como máximo.",
  "Break-glass access is for Korvu only. Ask the customer to approve your request.":
    "El acceso de emergencia es solo para Korvu. Pide al cliente que apruebe tu solicitud.",
  "Browser screens is on, off or default":
    "El ajuste de pantallas de navegador es activado, desactivado o predeterminado",
  'Can\'t break figures down by "{x}".': 'No se pueden desglosar las cifras por "{x}".',
  'Can\'t filter on "{k}".': 'No se puede filtrar por "{k}".',
  "Card payment could not start: {description}": "No se pudo iniciar el pago con tarjeta: {description}",
  "Card payments are not set up for this brand":
    "Los pagos con tarjeta no están configurados para esta marca",
  "Card top-ups aren't available here yet": "Las recargas con tarjeta aún no están disponibles aquí",
  "Change not found": "Cambio no encontrado",
  "Change your own password and sign-in from your Korvu organisation (Back to Korvu).":
    "Cambia tu contraseña y tu inicio de sesión desde tu organización de Korvu (Volver a Korvu).",
  "Change your own password in My account.": "Cambia tu propia contraseña en Mi cuenta.",
  "Channel must be web, app or whatsapp.": "El canal debe ser web, app o whatsapp.",
  "Check every 5 to 240 minutes": "Comprobar cada 5 a 240 minutos",
  "Choose Wasabi, Amazon S3 or another S3-compatible store.":
    "Elige Wasabi, Amazon S3 u otro almacenamiento compatible con S3.",
  "Choose a measure.": "Elige una medida.",
  "Choose all brands or a list of brands.": "Elige todas las marcas o una lista de marcas.",
  "Choose an outcome: {x}": "Elige un resultado: {x}",
  "Choose at least one thing to measure.": "Elige al menos una cosa que medir.",
  "Choose at most {metrics} measures.": "Elige como máximo {metrics} medidas.",
  "Choose from your own brands.": "Elige entre tus propias marcas.",
  "Choose one of your brands for each number.": "Elige una de tus marcas para cada número.",
  "Choose sandbox or live.": "Elige sandbox o producción.",
  "Code expired. Ask for a new one": "El código ha caducado. Pide uno nuevo",
  "Columns needed: staff, kind, days (and as_of)": "Columnas necesarias: staff, kind, days (y as_of)",
  "Commission reports are not available on this server":
    "Los informes de comisiones no están disponibles en este servidor",
  "Confirm or dismiss.": "Confirma o descarta.",
  "Connect a Google account first.": "Conecta primero una cuenta de Google.",
  "Connect to Uber Eats first (the sign-in lasts 30 days)":
    "Conecta primero con Uber Eats (el inicio de sesión dura 30 días)",
  "Connect to Uber Eats first (the sign-in lasts 30 days).":
    "Conecta primero con Uber Eats (el inicio de sesión dura 30 días).",
  "Connect {label} integration first. Until then, export the list and send it from your own tool, then mark the campaign as sent.":
    "Conecta primero la integración de {label}. Hasta entonces, exporta la lista, envíala desde tu propia herramienta y marca después la campaña como enviada.",
  "Conversation not found.": "Conversación no encontrada.",
  "Could not keep the answer": "No se pudo guardar la respuesta",
  "Could not look up {host} just now ({x}). Try again in a few minutes.":
    "No se pudo consultar {host} en este momento ({x}). Inténtalo de nuevo en unos minutos.",
  "Could not reach Anthropic: {x}": "No se pudo contactar con Anthropic: {x}",
  "Could not reach Google: {x}": "No se pudo contactar con Google: {x}",
  "Could not reach Postmark: {x}": "No se pudo contactar con Postmark: {x}",
  "Could not read this PDF ({x}). If it is password-protected, remove the password first.":
    "No se pudo leer este PDF ({x}). Si está protegido con contraseña, quítala primero.",
  "Course not found": "Curso no encontrado",
  "Covers: a whole number from 1 to 500": "Comensales: un número entero de 1 a 500",
  "Customer lookup failed": "Falló la búsqueda de clientes",
  "Customer lookup is for tills and order-taking devices":
    "La búsqueda de clientes es para cajas y dispositivos de toma de pedidos",
  "Customer lookup is not set up": "La búsqueda de clientes no está configurada",
  "Customer lookup is off while the store is locked":
    "La búsqueda de clientes está desactivada mientras la tienda esté bloqueada",
  "Dates look like 2026-10-01": "Las fechas tienen el formato 2026-10-01",
  "Day: YYYY-MM-DD": "Día: AAAA-MM-DD",
  "Days before removing deleted media: 0 (never) to 3650.":
    "Días antes de quitar los archivos multimedia eliminados: de 0 (nunca) a 3650.",
  "Days: -366 to 366": "Días: de -366 a 366",
  "Delivery not found": "Entrega no encontrada",
  "Delivery or return not found": "Entrega o devolución no encontrada",
  "Do this course on the till": "Haz este curso en la caja",
  "Do this one on the till": "Esto hazlo en la caja",
  "Drivers do not take cash: delivery orders are paid before they leave the store":
    "Los repartidores no cobran en efectivo: los pedidos a domicilio se pagan antes de salir de la tienda",
  "Drivers do not take cash: there is nothing to hand in":
    "Los repartidores no cobran en efectivo: no hay nada que entregar",
  "Drop the pin on your address": "Coloca el marcador en tu dirección",
  "Due time must look like 10:00": "La hora límite debe tener el formato 10:00",
  "Each barcode needs a stock item": "Cada código de barras necesita un artículo de stock",
  "Each brand answers on one WhatsApp number.": "Cada marca responde en un solo número de WhatsApp.",
  "Each expense account needs a name (up to 40 letters)":
    "Cada cuenta de gastos necesita un nombre (hasta 40 letras)",
  "Each location needs a name (up to 40 letters)": "Cada ubicación necesita un nombre (hasta 40 letras)",
  "Each location needs a short code: lowercase letters, numbers, - or _":
    "Cada ubicación necesita un código corto: minúsculas, números, - o _",
  "Each schedule needs a count type and how often":
    "Cada programación necesita un tipo de recuento y una frecuencia",
  "Each standard needs a role": "Cada estándar necesita un rol",
  "Earlier courses on their path come first": "Primero van los cursos anteriores de su itinerario",
  "Elasticity: from −6 to 0 (how much sales fall, in %, for a 1% price rise)":
    "Elasticidad: de −6 a 0 (cuánto bajan las ventas, en %, si el precio sube un 1%)",
  "Email is not set up on this server": "El email no está configurado en este servidor",
  "Email is not set up on this server yet. Print the quote instead.":
    "El email aún no está configurado en este servidor. Imprime el presupuesto en su lugar.",
  "Email is not set up yet: save a Postmark server token and a From address first.":
    "El email aún no está configurado: guarda primero un token de servidor de Postmark y una dirección de remitente.",
  "Email is set in the server environment (KORVU_SMTP_URL or KORVU_POSTMARK_TOKEN). Change it there, or remove it to manage email here.":
    "El email está configurado en el entorno del servidor (KORVU_SMTP_URL o KORVU_POSTMARK_TOKEN). Cámbialo allí, o quítalo para gestionar el email aquí.",
  "Email is set in the server environment; remove it there.":
    "El email está configurado en el entorno del servidor; quítalo allí.",
  EmptyBody: "EmptyBody",
  "Enter a name, not an IP address or a port.": "Introduce un nombre, no una dirección IP ni un puerto.",
  "Enter a name, not an IP address.": "Introduce un nombre, no una dirección IP.",
  "Enter a valid email": "Introduce un email válido",
  "Enter a valid email address for the first admin.":
    "Introduce una dirección de email válida para el primer administrador.",
  "Enter a valid email address.": "Introduce una dirección de email válida.",
  "Enter a valid mobile number": "Introduce un número de móvil válido",
  "Enter only the address, without a path, e.g. orders.example.com.":
    "Introduce solo la dirección, sin ruta, p. ej. orders.example.com.",
  "Enter the Mr D store id (Stores → the store → Delivery apps), or send group menus (Organisation → Mr D → Settings)":
    "Introduce el ID de tienda de Mr D (Tiendas → la tienda → Apps de reparto), o envía menús de grupo (Organización → Mr D → Ajustes)",
  "Enter the Zuvazizaver store id before switching the store on.":
    "Introduce el ID de tienda de Zuvazizaver antes de activar la tienda.",
  "Enter the Zuvazizaver store id for orders through Zuvazizaver.":
    "Introduzca el ID de tienda de Zuvazizaver para los pedidos a través de Zuvazizaver.",
  "Enter the address, e.g. orders.example.com.": "Introduce la dirección, p. ej. orders.example.com.",
  "Enter the amount": "Introduce el importe",
  "Enter the amount incl VAT": "Introduce el importe con IVA",
  "Enter the amount paid": "Introduce el importe pagado",
  "Enter the brand's website address": "Introduce la dirección web de la marca",
  "Enter the client's name.": "Introduce el nombre del cliente.",
  "Enter the closing balance on the supplier's statement":
    "Introduce el saldo final del extracto del proveedor",
  "Enter the credit note amount incl VAT": "Introduce el importe de la nota de abono con IVA",
  "Enter the credit note number": "Introduce el número de la nota de abono",
  "Enter the customer PIN or take a photo": "Introduce el PIN del cliente o haz una foto",
  "Enter the customer's full phone number": "Introduce el número de teléfono completo del cliente",
  "Enter the deposit received": "Introduce el depósito recibido",
  "Enter the driver's name": "Introduce el nombre del repartidor",
  "Enter the price ex VAT": "Introduce el precio sin IVA",
  "Enter the reseller's name.": "Introduce el nombre del revendedor.",
  "Enter the supplier's name": "Introduce el nombre del proveedor",
  "Enter the voucher number": "Introduce el número del vale",
  "Enter your Mr D partner login before switching Mr D direct on.":
    "Introduzca su acceso de socio de Mr D antes de activar Mr D directo.",
  "Enter your Mr D partner login first": "Introduzca primero su acceso de socio de Mr D",
  "Enter your address first.": "Introduce primero tu dirección.",
  "Enter your mobile number": "Introduce tu número de móvil",
  "Entry not found": "Apunte no encontrado",
  "Event not found": "Evento no encontrado",
  "Every essential item needs an ingredient": "Cada artículo esencial necesita un ingrediente",
  "Every role needs a name": "Cada rol necesita un nombre",
  "Every staff member needs a name": "Cada miembro del personal necesita un nombre",
  "Expected uplift: -90% to +500%": "Aumento esperado: de -90% a +500%",
  "Expiry is 1 to 365 days, or never": "La caducidad es de 1 a 365 días, o nunca",
  "Extend by 1 to 365 days.": "Amplía entre 1 y 365 días.",
  "FCM auth failed ({status})": "Falló la autenticación de FCM ({status})",
  "FCM auth: no access token": "Autenticación de FCM: no hay token de acceso",
  "File not found": "Archivo no encontrado",
  "Files must be under 4 MB": "Los archivos deben ocupar menos de 4 MB",
  "Finish the earlier courses on your path first": "Termina primero los cursos anteriores de tu itinerario",
  "Finish the settings first: {x}.": "Completa primero los ajustes: {x}.",
  "Finish your deliveries first": "Termina primero tus entregas",
  "Fix these first: {x}{x2}": "Corrige primero esto: {x}{x2}",
  "Fix {x} first: {x2}": "Corrige primero {x}: {x2}",
  "Fix {x} {x2} first": "Corrige primero {x} {x2}",
  "Franchisees and head office correct tenders of closed days":
    "Los franquiciados y la central son quienes corrigen las formas de pago de días cerrados",
  "Franchisees and managers above the store approve timesheet changes":
    "Los franquiciados y los gerentes por encima de la tienda aprueban los cambios en las hojas de horas",
  "Franchisees and managers above the store set opening balances":
    "Los franquiciados y los gerentes por encima de la tienda fijan los saldos iniciales",
  "Franchisees and managers above the store set pay rates":
    "Los franquiciados y los gerentes por encima de la tienda fijan las tarifas salariales",
  "Franchisees and managers above the store set payroll codes":
    "Los franquiciados y los gerentes por encima de la tienda fijan los códigos de nómina",
  "Franchisees and managers above the store set roster and pay rules":
    "Los franquiciados y los gerentes por encima de la tienda fijan las reglas de turnos y de salarios",
  "Franchisees and managers above the store set worker types and pay":
    "Los franquiciados y los gerentes por encima de la tienda fijan los tipos de trabajador y los salarios",
  "Fraud alerts are for head office (franchisor admins, brand and regional managers).":
    "Las alertas de fraude son para la central (administradores del franquiciador, gerentes de marca y regionales).",
  "Fraud alerts are not available on this server.":
    "Las alertas de fraude no están disponibles en este servidor.",
  "Fraud protection is set by head office": "La protección contra el fraude la configura la central",
  "Fraud reports are for head office": "Los informes de fraude son para la central",
  "From address is not a valid email address.": "La dirección de remitente no es un email válido.",
  "From and to as dates, from first": "Desde y hasta deben ser fechas, primero la de desde",
  "From and to: at most about three months apart":
    "Desde y hasta: con unos tres meses de diferencia como máximo",
  "From and to: dates like 2026-10-14": "Desde y hasta: fechas con el formato 2026-10-14",
  GET: "GET",
  "GET only": "Solo GET",
  "GET or POST": "GET o POST",
  "GIFs are not supported: upload a JPG, PNG or WebP picture, or an MP4 video for movement.":
    "No se admiten GIF: sube una imagen JPG, PNG o WebP, o un vídeo MP4 si quieres movimiento.",
  "Give a reason — the stores see it on their tills": "Indica un motivo: las tiendas lo ven en sus cajas",
  "Give an account code for {x}": "Indica un código de cuenta para {x}",
  "Give the account a name": "Pon un nombre a la cuenta",
  'Give the key a name, for example "Ordering website".':
    'Pon un nombre a la clave, por ejemplo "Web de pedidos".',
  "Give the menu a name": "Pon un nombre al menú",
  "Give the report a name.": "Pon un nombre al informe.",
  "Give the standing order a name": "Pon un nombre al pedido fijo",
  "Give these accounts a code first (Reports → Accounting → Accounts): {x}":
    "Pon primero un código a estas cuentas (Informes → Contabilidad → Cuentas): {x}",
  "Google access was withdrawn: connect the Google account again in HQ.":
    "Se retiró el acceso a Google: vuelve a conectar la cuenta de Google en HQ.",
  "Google did not complete the sign-in. Try again.":
    "Google no completó el inicio de sesión. Inténtalo de nuevo.",
  "Google is your only way to sign in: set a password first":
    "Google es tu única forma de iniciar sesión: crea primero una contraseña",
  "Google refused the sign-in: {x}": "Google rechazó el inicio de sesión: {x}",
  "Google sent no refresh token: remove Korvu from the Google account's third-party access and connect again.":
    "Google no envió ningún token de actualización: quita Korvu del acceso de terceros de la cuenta de Google y vuelve a conectar.",
  "Google sign-in could not be checked. Try again.":
    "No se pudo comprobar el inicio de sesión con Google. Inténtalo de nuevo.",
  "Google sign-in is set in the server environment (KORVU_GOOGLE_LOGIN_CLIENT_ID, KORVU_GOOGLE_LOGIN_CLIENT_SECRET). Change it there, or remove it to manage it here.":
    "El inicio de sesión con Google está configurado en el entorno del servidor (KORVU_GOOGLE_LOGIN_CLIENT_ID, KORVU_GOOGLE_LOGIN_CLIENT_SECRET). Cámbialo allí, o quítalo para gestionarlo aquí.",
  "Google sign-in is set in the server environment; remove it there.":
    "El inicio de sesión con Google está configurado en el entorno del servidor; quítalo allí.",
  "Google sign-in was cancelled.": "Se canceló el inicio de sesión con Google.",
  "Groups must be a list.": "Los grupos deben ser una lista.",
  "HQ sign-in needed": "Se requiere iniciar sesión en HQ",
  "HQ token required": "Se requiere el token de HQ",
  "HTTP {status}": "HTTP {status}",
  "Head office (franchisor admins) sets the organisation's payroll codes":
    "La central (administradores del franquiciador) fija los códigos de nómina de la organización",
  "Head office (franchisor admins) sets the organisation's rules":
    "La central (administradores del franquiciador) fija las reglas de la organización",
  "Head office and the brand's managers set the brand's rules":
    "La central y los gerentes de la marca fijan las reglas de la marca",
  "Head office or the brand manager sets brand-wide events":
    "La central o el gerente de marca definen los eventos de toda la marca",
  "Head office requires these items on every essential count":
    "La central exige estos artículos en todos los recuentos de esenciales",
  "Head office sets brand-wide events": "La central define los eventos de toda la marca",
  "Head office sets this": "Esto lo configura la central",
  "Head office sets training settings": "Los ajustes de formación los configura la central",
  "Head office voids assessments": "Las evaluaciones las anula la central",
  "Health checks are not available on this server":
    "Las comprobaciones de estado no están disponibles en este servidor",
  "Health checks are not available on this server.":
    "Las comprobaciones de estado no están disponibles en este servidor.",
  "Hourly rate: R0 to R10 000": "Tarifa por hora: de R0 a R10 000",
  "How much should the price change (in cents, incl. VAT)?":
    "¿Cuánto debe cambiar el precio (en céntimos, IVA incl.)?",
  "I couldn't turn that into a report. Try asking about sales, orders, items or staff over a period.":
    "No pude convertir eso en un informe. Prueba a preguntar por las ventas, los pedidos, los artículos o el personal en un periodo.",
  "I couldn't turn that into a report. Try rephrasing.":
    "No pude convertir eso en un informe. Prueba a reformularlo.",
  "INSERT OR REPLACE into {table}: no primary key known":
    "INSERT OR REPLACE en {table}: no se conoce ninguna clave primaria",
  "Images must be under 700 KB (photos are resized to 800 px in the browser before upload)":
    "Las imágenes deben ocupar menos de 700 KB (las fotos se reducen a 800 px en el navegador antes de subirlas)",
  "In use: {x}{x2}. Take it out of those first.": "En uso: {x}{x2}. Quítalo primero de ahí.",
  "Invoice date must look like 2026-10-09": "La fecha de la factura debe tener el formato 2026-10-09",
  "Invoice not found": "Factura no encontrada",
  "Invoice tolerance must be between R0 and R1000":
    "La tolerancia de las facturas debe estar entre R0 y R1000",
  "Its template is gone": "Su plantilla ya no existe",
  "JSON body required": "Se requiere un cuerpo JSON",
  "JSON only": "Solo JSON",
  "KORVU_PII_SECRET must be set in production": "KORVU_PII_SECRET debe estar configurado en producción",
  "KORVU_PUBLIC_URL ({v}) is not a URL": "KORVU_PUBLIC_URL ({v}) no es una URL",
  "KORVU_PUBLIC_URL ({v}) must be the address alone, without a path, e.g. https://hq.example.com":
    "KORVU_PUBLIC_URL ({v}) debe ser solo la dirección, sin ruta, p. ej. https://hq.example.com",
  "KORVU_PUBLIC_URL ({v}) must start with https:// (http only for localhost)":
    "KORVU_PUBLIC_URL ({v}) debe empezar por https:// (http solo para localhost)",
  "KORVU_PUBLIC_URL is not set (sign-up emails links to this server's public address)":
    "KORVU_PUBLIC_URL no está configurado (los emails de registro enlazan a la dirección pública de este servidor)",
  "KORVU_ROLE must be all, web or worker (not {role})": "KORVU_ROLE debe ser all, web o worker (no {role})",
  "Keep at least one active expense account": "Mantén al menos una cuenta de gastos activa",
  "Keep between {TILL_HISTORY_MIN_DAYS} and {TILL_HISTORY_MAX_DAYS} days of history on tills":
    "Conserva entre {TILL_HISTORY_MIN_DAYS} y {TILL_HISTORY_MAX_DAYS} días de historial en las cajas",
  "Keep database backups for 1 to 3650 days.":
    "Conserva las copias de seguridad de la base de datos entre 1 y 3650 días.",
  "Keep only a name: no phone numbers or email addresses":
    "Deja solo un nombre: sin números de teléfono ni direcciones de email",
  "Keep the menu name under 60 characters": "El nombre del menú debe tener menos de 60 caracteres",
  "Kind of leave: annual, sick, family, toil…":
    "Tipo de permiso: vacaciones, enfermedad, familiar, compensación…",
  "Kiosk not found": "Quiosco no encontrado",
  Korvu: "Korvu",
  "Korvu direct has no staff of its own: Korvu operators act for it.":
    "Korvu directo no tiene personal propio: los operadores de Korvu actúan en su nombre.",
  "Korvu help guides are kept up to date by Korvu and cannot be deleted.":
    "Korvu mantiene al día las guías de ayuda de Korvu, y no se pueden eliminar.",
  "Korvu manages this key for WhatsApp ordering: change it in Organisation → WhatsApp.":
    "Korvu gestiona esta clave para los pedidos por WhatsApp: cámbiala en Organización → WhatsApp.",
  "Korvu manages this key for its own ordering apps.":
    "Korvu gestiona esta clave para sus propias apps de pedidos.",
  "Korvu support access is read-only.": "El acceso de soporte de Korvu es de solo lectura.",
  "Korvu support access is read-only. Ask the client to approve changes if you need them.":
    "El acceso de soporte de Korvu es de solo lectura. Si necesitas hacer cambios, pide al cliente que los apruebe.",
  "Korvu support access is read-only: only the client's people can show a set-up link again.":
    "El acceso de soporte de Korvu es de solo lectura: solo el equipo del cliente puede volver a mostrar un enlace de configuración.",
  "Korvu support cannot change the Zuvazizaver connection: it stays with the client.":
    "El soporte de Korvu no puede cambiar la conexión con Zuvazizaver: queda en manos del cliente.",
  "Korvu support cannot change this: it stays with the client.":
    "El soporte de Korvu no puede cambiar esto: queda en manos del cliente.",
  "Korvu support cannot make or end API keys: they stay with the client.":
    "El soporte de Korvu no puede crear ni revocar claves de API: quedan en manos del cliente.",
  "Large party: a whole number of covers from 2 to 500":
    "Grupo grande: un número entero de comensales de 2 a 500",
  "Lead time must be 0 to 60 days": "El plazo de entrega debe ser de 0 a 60 días",
  "Leave more than a month ago: ask your manager": "Permiso de hace más de un mes: habla con tu gerente",
  "Leave not found": "Permiso no encontrado",
  "Limits must be whole numbers, or left empty for no limit.":
    "Los límites deben ser números enteros, o quedar vacíos si no hay límite.",
  "Link the store to a Google location first.": "Vincula primero la tienda a una ubicación de Google.",
  "Link this store to its Uber Eats store first (Organisation → Uber Eats → Uber Eats stores).":
    "Vincula primero esta tienda a su tienda de Uber Eats (Organización → Uber Eats → Tiendas de Uber Eats).",
  "Live monitoring is not available on this server.":
    "La supervisión en vivo no está disponible en este servidor.",
  "Live monitoring is off for this organisation":
    "La supervisión en vivo está desactivada para esta organización",
  "Live monitoring is switched off. A franchisor admin turns it on in HQ → Live → Settings.":
    "La supervisión en vivo está desactivada. Un administrador del franquiciador la activa en HQ → En vivo → Ajustes.",
  "Locations must be a list": "Las ubicaciones deben ser una lista",
  "Loss prevention is for head office": "La prevención de pérdidas es para la central",
  "Loss prevention is not available on this server":
    "La prevención de pérdidas no está disponible en este servidor",
  "Loyalty points are earned and used in each restaurant app":
    "Los puntos de fidelidad se ganan y se usan en la app de cada restaurante",
  "Loyalty points are not used at this restaurant": "En este restaurante no se usan puntos de fidelidad",
  "Make 1 to 1 000 vouchers at a time": "Crea de 1 a 1 000 vales a la vez",
  "Make at least part of a batch": "Prepara al menos parte de un lote",
  "Make the password Mr D signs in with before switching Mr D direct on.":
    "Cree la contraseña con la que Mr D inicia sesión antes de activar Mr D directo.",
  "Make the password Mr D signs in with first": "Cree primero la contraseña con la que Mr D inicia sesión",
  "Match at least one line to a stock item": "Asocia al menos una línea a un artículo de stock",
  "Message drafts are switched off for your organisation. A franchisor admin can turn them on in Organisation → AI.":
    "Los borradores de mensajes están desactivados para tu organización. Un administrador del franquiciador puede activarlos en Organización → IA.",
  "Message stream is the stream ID from Postmark, e.g. outbound.":
    "El stream de mensajes es el ID de stream de Postmark, p. ej. outbound.",
  "Meta refused the message: {x}": "Meta rechazó el mensaje: {x}",
  Mismatch: "No coincide",
  "Monthly statements: a day from 1 to 28, or the last day":
    "Extractos mensuales: un día del 1 al 28, o el último día",
  "Mr D": "Mr D",
  "Mr D direct is switched off for this organisation in Korvu HQ":
    "Mr D directo está desactivado para esta organización en Korvu HQ",
  "Mr D group {id} is listed twice.": "El grupo de Mr D {id} aparece dos veces.",
  "Mr D has not taken a menu from this store yet: Send menu first":
    "Mr D aún no ha recibido ningún menú de esta tienda: envía el menú primero",
  "Mr D orders come through Zuvazizaver, Mr D directly, or not at all.":
    "Los pedidos de Mr D llegan a través de Zuvazizaver, directamente de Mr D o no llegan.",
  "Mr D sign-in failed: HTTP {status}": "Falló el inicio de sesión de Mr D: HTTP {status}",
  "Mr D sign-in gave no access token": "El inicio de sesión de Mr D no devolvió ningún token de acceso",
  "Name the event": "Pon un nombre al evento",
  "Name the template": "Pon un nombre a la plantilla",
  "Name: 1 to 60 characters": "Nombre: de 1 a 60 caracteres",
  "No API key is set.": "No hay ninguna clave de API configurada.",
  "No DNS record for {host} yet. Add the CNAME record; changes can take up to an hour to show.":
    "Aún no hay registro DNS para {host}. Añade el registro CNAME; los cambios pueden tardar hasta una hora en verse.",
  "No HQ user for {email}. Ask your administrator to invite this address.":
    "No hay ningún usuario de HQ para {email}. Pide a tu administrador que invite a esta dirección.",
  "No Korvu account at this address": "No hay ninguna cuenta de Korvu en esta dirección",
  "No Mr D group for this store's brand (Organisation → Mr D → Settings)":
    "No hay grupo de Mr D para la marca de esta tienda (Organización → Mr D → Ajustes)",
  "No Mr D partner login for this organisation (Organisation → Mr D)":
    "No hay acceso de socio de Mr D para esta organización (Organización → Mr D)",
  "No WhatsApp number is connected for this brand":
    "No hay ningún número de WhatsApp conectado para esta marca",
  "No active vouchers to print": "No hay vales activos que imprimir",
  "No dump named {dump} in the bucket (only encrypted dumps this backup made can be restored).":
    "No hay ningún volcado llamado {dump} en el bucket (solo se pueden restaurar los volcados cifrados que creó esta copia de seguridad).",
  "No menu could be read from that file. Try a sharper photo, straight on, in good light.":
    "No se pudo leer ningún menú de ese archivo. Prueba con una foto más nítida, de frente y con buena luz.",
  "No menu is published for this store yet": "Aún no hay ningún menú publicado para esta tienda",
  "No menu yet": "Aún no hay menú",
  'No organisation "{org}". Pass --org-name to create it (no user accounts are created).':
    'No existe la organización "{org}". Usa --org-name para crearla (no se crean cuentas de usuario).',
  "No phone numbers or email addresses in the note":
    "No pongas números de teléfono ni direcciones de email en la nota",
  "No photo for this delivery (photos are kept for 30 days)":
    "No hay foto de esta entrega (las fotos se conservan 30 días)",
  "No prices on the list": "No hay precios en la lista",
  "No shift open": "No hay ningún turno abierto",
  "No signing secret is set": "No hay ningún secreto de firma configurado",
  "No store with Zuvazizaver id {ext}": "No hay ninguna tienda con el ID de Zuvazizaver {ext}",
  "No stores are on this menu yet: put stores on it under Menu → Menus and stores first":
    "Aún no hay tiendas en este menú: asígnale primero tiendas en Menú → Menús y tiendas",
  "No such lesson": "Esa lección no existe",
  "No such link": "Ese enlace no existe",
  "No such order": "Ese pedido no existe",
  "No such ready-made template": "Esa plantilla predefinida no existe",
  "No such starter course": "Ese curso inicial no existe",
  "No such store in this organisation.": "Esa tienda no existe en esta organización.",
  "No till of this store is online: switch one on and connect it to the internet first":
    "Ninguna caja de esta tienda está en línea: enciende primero una y conéctala a internet",
  "No webhook address is set": "No hay ninguna dirección de webhook configurada",
  "Not a PDF file": "No es un archivo PDF",
  "Not a valid device token": "No es un token de dispositivo válido",
  "Not a valid push subscription": "No es una suscripción push válida",
  "Not allowed": "No permitido",
  "Not available in a support session: people, sign-in, organisation and approvals stay with the client.":
    "No disponible en una sesión de soporte: las personas, el inicio de sesión, la organización y las aprobaciones quedan en manos del cliente.",
  "Not available on this server": "No disponible en este servidor",
  "Not available while the store is locked": "No disponible mientras la tienda esté bloqueada",
  "Not enough in your wallet": "No hay saldo suficiente en tu monedero",
  "Not enough points": "No hay puntos suficientes",
  "Not enough trading history to forecast yet (four weeks)":
    "Aún no hay suficiente historial de ventas para hacer previsiones (cuatro semanas)",
  "Not found": "No encontrado",
  "Not found.": "No encontrado.",
  "Not on a trip: location is not shared": "Sin reparto en curso: la ubicación no se comparte",
  "Not on the menu: {bad}": "No está en el menú: {bad}",
  "Not on this store's staff list": "No está en la lista de personal de esta tienda",
  "Not one of your deliveries": "No es una de tus entregas",
  "Not open right now": "No está abierto ahora mismo",
  "Not restarted: {x}": "No se reinició: {x}",
  "Not set up yet: {x}.": "Aún sin configurar: {x}.",
  "Not set up: {x}.": "Sin configurar: {x}.",
  "Not taking orders right now": "No se aceptan pedidos ahora mismo",
  "Not your event": "No es tu evento",
  "Not your store": "No es tu tienda",
  "Note: at most 120 characters": "Nota: como máximo 120 caracteres",
  "Nothing on this order that the voucher can pay":
    "No hay nada en este pedido que se pueda pagar con el vale",
  "Nothing recorded for this person in the period": "No hay nada registrado para esta persona en el periodo",
  "Nothing rostered in the week of {from}": "No hay turnos asignados en la semana del {from}",
  "Nothing rostered this week": "No hay turnos asignados esta semana",
  "Nothing to order from this supplier now": "Ahora no hay nada que pedir a este proveedor",
  "Nothing was counted on the sheet": "No se contó nada en la hoja",
  "Notifications are not set up": "Las notificaciones no están configuradas",
  "Notifications are not set up on this server": "Las notificaciones no están configuradas en este servidor",
  "Number of uses: 1 or more, or empty for no limit": "Número de usos: 1 o más, o vacío si no hay límite",
  "Off-site backup storage is not set up.":
    "El almacenamiento de la copia de seguridad externa no está configurado.",
  "Official assessments are done by head office or regional managers":
    "Las evaluaciones oficiales las hacen la central o los gerentes regionales",
  "Offline alert: 5 to 720 minutes": "Alerta por desconexión: de 5 a 720 minutos",
  "Offline limit: 1 hour to 14 days": "Límite sin conexión: de 1 hora a 14 días",
  "One of the invoices chosen is already paid (or not in the stores you see)":
    "Una de las facturas elegidas ya está pagada (o no es de las tiendas que ves)",
  "Online ordering is not available for this restaurant right now.":
    "Los pedidos online no están disponibles ahora mismo para este restaurante.",
  "Only PDFs and photos (JPEG, PNG or WebP) can be read. Save other files as a PDF first.":
    "Solo se pueden leer PDF y fotos (JPEG, PNG o WebP). Guarda primero los demás archivos como PDF.",
  "Only a draft can be published": "Solo se puede publicar un borrador",
  "Only a fixed action is verified": "Solo se puede verificar una acción corregida",
  "Only a franchisor admin can change AI settings.":
    "Solo un administrador del franquiciador puede cambiar los ajustes de IA.",
  "Only a franchisor admin can change fraud protection":
    "Solo un administrador del franquiciador puede cambiar la protección contra el fraude",
  "Only a franchisor admin can change school holidays":
    "Solo un administrador del franquiciador puede cambiar las vacaciones escolares",
  "Only a franchisor admin can change the Google settings.":
    "Solo un administrador del franquiciador puede cambiar los ajustes de Google.",
  "Only a franchisor admin can change the card payment settings.":
    "Solo un administrador del franquiciador puede cambiar los ajustes de pago con tarjeta.",
  "Only a franchisor admin can change the organisation's health checks":
    "Solo un administrador del franquiciador puede cambiar las comprobaciones de estado de la organización",
  "Only a franchisor admin can change the organisation's planning settings":
    "Solo un administrador del franquiciador puede cambiar los ajustes de planificación de la organización",
  "Only a franchisor admin can change who is notified":
    "Solo un administrador del franquiciador puede cambiar quién recibe las notificaciones",
  "Only a franchisor admin can see or change API keys.":
    "Solo un administrador del franquiciador puede ver o cambiar las claves de API.",
  "Only a franchisor admin can see or change how delivery-app orders come in.":
    "Solo un administrador del franquiciador puede ver o cambiar cómo llegan los pedidos de las apps de reparto.",
  "Only a franchisor admin can see or change the Uber Eats connection.":
    "Solo un administrador del franquiciador puede ver o cambiar la conexión con Uber Eats.",
  "Only a franchisor admin can see or change the WhatsApp settings.":
    "Solo un administrador del franquiciador puede ver o cambiar los ajustes de WhatsApp.",
  "Only a franchisor admin can see or change the Zuvazizaver connection.":
    "Solo un administrador del franquiciador puede ver o cambiar la conexión con Zuvazizaver.",
  "Only a franchisor admin can switch live monitoring on or off":
    "Solo un administrador del franquiciador puede activar o desactivar la supervisión en vivo",
  "Only a franchisor admin can switch these tools on or off for the organisation":
    "Solo un administrador del franquiciador puede activar o desactivar estas herramientas para la organización",
  "Only a head office admin can see this": "Solo un administrador de la central puede ver esto",
  "Only a sent order can be closed": "Solo se puede cerrar un pedido enviado",
  "Only an organisation admin can change the PIN length":
    "Solo un administrador de la organización puede cambiar la longitud del PIN",
  "Only an organisation admin can change the default for every store":
    "Solo un administrador de la organización puede cambiar el valor predeterminado de todas las tiendas",
  "Only head office (an admin or the brand manager) can recompute recipes":
    "Solo la central (un administrador o el gerente de marca) puede recalcular las recetas",
  "Only head office (franchisor admins and the brand manager) manages menus and which stores sell them":
    "Solo la central (los administradores del franquiciador y el gerente de marca) gestiona los menús y qué tiendas los venden",
  "Only head office admins and brand managers change upselling":
    "Solo los administradores de la central y los gerentes de marca cambian la venta sugerida",
  "Only head office admins and brand managers do this":
    "Esto solo lo hacen los administradores de la central y los gerentes de marca",
  "Only head office can change the account defaults":
    "Solo la central puede cambiar los valores predeterminados de las cuentas",
  "Only head office can change the account mapping": "Solo la central puede cambiar la asignación de cuentas",
  "Only head office can change the invoice checks":
    "Solo la central puede cambiar las comprobaciones de facturas",
  "Only head office can publish templates.": "Solo la central puede publicar plantillas.",
  "Only head office can remove templates.": "Solo la central puede quitar plantillas.",
  "Only head office can set the sport data key":
    "Solo la central puede configurar la clave de datos deportivos",
  "Only head office cancels a voucher valid at other stores":
    "Solo la central cancela un vale válido en otras tiendas",
  "Only head office or the brand manager can change a store's health checks":
    "Solo la central o el gerente de marca pueden cambiar las comprobaciones de estado de una tienda",
  "Only head office or the brand manager can change a store's planning settings":
    "Solo la central o el gerente de marca pueden cambiar los ajustes de planificación de una tienda",
  "Only head office or the brand manager can change a store's tools":
    "Solo la central o el gerente de marca pueden cambiar las herramientas de una tienda",
  "Only head office or the franchisee can add credit notes and charges":
    "Solo la central o el franquiciado pueden añadir notas de abono y cargos",
  "Only head office or the franchisee can change a store's account defaults":
    "Solo la central o el franquiciado pueden cambiar los valores predeterminados de las cuentas de una tienda",
  "Only head office or the franchisee can change a store's accounts":
    "Solo la central o el franquiciado pueden cambiar las cuentas de una tienda",
  "Only head office or the franchisee can change customer accounts":
    "Solo la central o el franquiciado pueden cambiar las cuentas de cliente",
  "Only head office or the franchisee can send statements":
    "Solo la central o el franquiciado pueden enviar extractos",
  "Only head office or the franchisee cancels vouchers": "Solo la central o el franquiciado cancelan vales",
  "Only head office or the franchisee makes vouchers": "Solo la central o el franquiciado crean vales",
  "Only head office or the store owner can change the expense accounts":
    "Solo la central o el propietario de la tienda pueden cambiar las cuentas de gastos",
  "Only head office's admins and brand managers, the store's owner and Korvu support can view tills":
    "Solo los administradores y gerentes de marca de la central, el propietario de la tienda y el soporte de Korvu pueden ver las cajas",
  "Only head office's admins, the store's owner and Korvu support can restart devices":
    "Solo los administradores de la central, el propietario de la tienda y el soporte de Korvu pueden reiniciar dispositivos",
  "Only head office's admins, the store's owner and support can open a device's settings":
    "Solo los administradores de la central, el propietario de la tienda y el soporte pueden abrir los ajustes de un dispositivo",
  "Only head office, the franchisee or a regional manager can add credit notes and adjustments":
    "Solo la central, el franquiciado o un gerente regional pueden añadir notas de abono y ajustes",
  "Only the brand team can change menu costs": "Solo el equipo de marca puede cambiar los costes del menú",
  "Only the brand team can edit the brand menu": "Solo el equipo de marca puede editar el menú de la marca",
  "Only the brand team can import into the brand menu":
    "Solo el equipo de marca puede importar al menú de la marca",
  "Only the franchisor's admins can set franchise agreements":
    "Solo los administradores del franquiciador pueden definir los contratos de franquicia",
  "Only the operator who asked for this access can use it.":
    "Solo el operador que pidió este acceso puede usarlo.",
  "Only the organisation's admins change this": "Esto solo lo cambian los administradores de la organización",
  "Only the organisation's admins see this": "Esto solo lo ven los administradores de la organización",
  "Only the owner can delete this report.": "Solo el propietario puede eliminar este informe.",
  "Only the owner can schedule this report.": "Solo el propietario puede programar este informe.",
  "Only the owner can share this report.": "Solo el propietario puede compartir este informe.",
  "Only the owner or head office can change the morning briefing":
    "Solo el propietario o la central pueden cambiar el resumen de la mañana",
  "Only the owner, head office or the store's manager can change bookings":
    "Solo el propietario, la central o el gerente de la tienda pueden cambiar las reservas",
  "Only the person it is assigned to (or the store's managers) marks it fixed":
    "Solo la persona que la tiene asignada (o los gerentes de la tienda) la marca como corregida",
  "Only tills and screens can be restarted from here":
    "Desde aquí solo se pueden reiniciar cajas y pantallas",
  "Operations intelligence is not reachable right now. The tills and the rest of HQ are not affected.":
    "Ahora mismo no se puede acceder a la inteligencia de operaciones. Las cajas y el resto de HQ no se ven afectados.",
  "Operations intelligence is not set up on this server.":
    "La inteligencia de operaciones no está configurada en este servidor.",
  "Order #{number} is already with a driver": "El pedido #{number} ya lo tiene un repartidor",
  "Order #{number} is not paid yet. Delivery orders are paid before dispatch":
    "El pedido #{number} aún no está pagado. Los pedidos a domicilio se pagan antes de salir a reparto",
  "Order #{number} is voided": "El pedido #{number} está anulado",
  "Order #{number} was already marked not delivered": "El pedido #{number} ya se marcó como no entregado",
  "Order not found": "Pedido no encontrado",
  "Order status messages are not available on this server.":
    "Los mensajes de estado del pedido no están disponibles en este servidor.",
  "Order {external} was already received with different contents":
    "El pedido {external} ya se recibió con otro contenido",
  "Organisation not found": "Organización no encontrada",
  "Owners and managers above the store set sales targets":
    "Los propietarios y los gerentes por encima de la tienda fijan los objetivos de ventas",
  "PDF is larger than 20 MB": "El PDF ocupa más de 20 MB",
  "PDFs must be under {x} MB": "Los PDF deben ocupar menos de {x} MB",
  "PIN must be 4-6 digits": "El PIN debe tener 4-6 dígitos",
  "PINs are {PIN_MIN} to {PIN_MAX} digits": "Los PIN tienen de {PIN_MIN} a {PIN_MAX} dígitos",
  "PINs are {len} digits": "Los PIN tienen {len} dígitos",
  POST: "POST",
  "POST an order here": "Envíe un pedido aquí con POST",
  "POST only": "Solo POST",
  "Par levels must be zero or more": "Los stocks objetivo deben ser cero o más",
  "Part of this order was delivered: close it instead":
    "Parte de este pedido ya se entregó: ciérralo en su lugar",
  "Pay at the till today: the till can't be reached right now, so no payment can be taken here.":
    "Hoy paga en caja: ahora mismo no hay conexión con la caja, así que aquí no se puede cobrar.",
  "Pay-out not found": "Salida de caja no encontrada",
  "PayFast takes rand only: it is for organisations in South Africa (Organisation → Country and currency).":
    "PayFast solo acepta rand: es para organizaciones de Sudáfrica (Organización → País y moneda).",
  "Paying at the table is switched off here. Please pay your waiter.":
    "El pago en la mesa está desactivado aquí. Paga a tu camarero, por favor.",
  "Payment could not start. Please try again": "No se pudo iniciar el pago. Inténtalo de nuevo",
  "Payment could not start: {description}": "No se pudo iniciar el pago: {description}",
  "Payment not found": "Pago no encontrado",
  "Payment terms: 0 to 120 days after the statement": "Plazo de pago: de 0 a 120 días tras el extracto",
  "Payments taken by a delivery app or online cannot be changed":
    "Los pagos cobrados por una app de reparto o en línea no se pueden cambiar",
  "Petty cash is for head office and the stores":
    "El fondo para gastos menores es para la central y las tiendas",
  "Phone number ID {id} is already connected to another organisation on this server.":
    "El Phone number ID {id} ya está conectado a otra organización en este servidor.",
  "Phone number ID {id} is listed twice.": "El Phone number ID {id} aparece dos veces.",
  "Photo must be a JPEG/PNG under 400 KB": "La foto debe ser un JPEG/PNG de menos de 400 KB",
  "Photo not found": "Foto no encontrada",
  "Photos must be under {x} MB": "Las fotos deben ocupar menos de {x} MB",
  "Pick a colleague at this store": "Elige a un compañero de esta tienda",
  "Pick a date range.": "Elige un rango de fechas.",
  "Pick a day that has started": "Elige un día que ya haya empezado",
  "Pick a file format": "Elige un formato de archivo",
  "Pick a gift voucher or a promo voucher": "Elige un vale regalo o un vale promocional",
  "Pick a month like 2026-09": "Elige un mes con el formato 2026-09",
  "Pick a payroll layout that takes codes": "Elige un formato de nómina que admita códigos",
  "Pick a province": "Elige una provincia",
  "Pick a restaurant first": "Elige primero un restaurante",
  "Pick a staff member": "Elige a un miembro del personal",
  "Pick a start and end date.": "Elige una fecha de inicio y otra de fin.",
  "Pick a stock item": "Elige un artículo de stock",
  "Pick a stock location for each": "Elige una ubicación de stock para cada uno",
  "Pick a store": "Elige una tienda",
  "Pick a supplier": "Elige un proveedor",
  "Pick a time that has passed": "Elige una hora que ya haya pasado",
  "Pick a tip from the list, or type an amount": "Elige una propina de la lista o escribe un importe",
  "Pick an expense account": "Elige una cuenta de gastos",
  "Pick an opening and a closing count": "Elige un recuento inicial y otro final",
  "Pick at least one brand, or all brands.": "Elige al menos una marca, o todas las marcas.",
  "Pick at least one line": "Elige al menos una línea",
  "Pick at least one permission.": "Elige al menos un permiso.",
  "Pick at least one store": "Elige al menos una tienda",
  "Pick at least one store, or leave the stores open.":
    "Elige al menos una tienda, o deja las tiendas sin restringir.",
  "Pick at most 120 days": "Elige como máximo 120 días",
  "Pick at most 400 days": "Elige como máximo 400 días",
  "Pick at most {max} days": "Elige como máximo {max} días",
  "Pick cash, card, QR or voucher": "Elige efectivo, tarjeta, QR o vale",
  "Pick clock in, clock out, break start or break end":
    "Elige fichar entrada, fichar salida, inicio de descanso o fin de descanso",
  "Pick one of the customer accounts": "Elige una de las cuentas de cliente",
  "Pick one of the stock locations": "Elige una de las ubicaciones de stock",
  "Pick one of the store's stock locations": "Elige una de las ubicaciones de stock de la tienda",
  "Pick one of the till roles for {name}": "Elige uno de los roles de caja para {name}",
  "Pick one of your brands for each Mr D group.": "Elija una de sus marcas para cada grupo de Mr D.",
  "Pick the date (not in the future)": "Elige la fecha (que no sea futura)",
  "Pick the date and time of the event (not in the past)":
    "Elige la fecha y la hora del evento (que no hayan pasado)",
  "Pick the date it was paid": "Elige la fecha en que se pagó",
  "Pick the date it was paid (not in the future)": "Elige la fecha en que se pagó (que no sea futura)",
  "Pick the date like 2026-10-31": "Elige la fecha con el formato 2026-10-31",
  "Pick the day of the week": "Elige el día de la semana",
  "Pick the day the price starts": "Elige el día en que entra en vigor el precio",
  "Pick the day to recompute from": "Elige el día desde el que recalcular",
  "Pick the last day of the promotion (on or after the first)":
    "Elige el último día de la promoción (igual o posterior al primero)",
  "Pick the new time": "Elige la nueva hora",
  "Pick the quiet hours the discount applies to": "Elige las horas valle en las que se aplica el descuento",
  "Pick the shift": "Elige el turno",
  "Pick the statement date": "Elige la fecha del extracto",
  "Pick the stations this screen shows (none = every station)":
    "Elige las estaciones que muestra esta pantalla (ninguna = todas las estaciones)",
  "Pick the store this is for": "Elige para qué tienda es",
  "Pick the store(s) the event is for": "Elige la(s) tienda(s) del evento",
  "Pick the stores": "Elige las tiendas",
  "Pick the stores to put on this menu": "Elige las tiendas que usarán este menú",
  "Pick the supplier first": "Elige primero el proveedor",
  "Pick the time": "Elige la hora",
  "Pick the weekday of the statement": "Elige el día de la semana del extracto",
  "Pick two different locations": "Elige dos ubicaciones distintas",
  "Pick up the order first": "Recoge primero el pedido",
  "Pick what to count": "Elige qué contar",
  "Pick where the stock comes from and where it goes": "Elige de dónde sale el stock y adónde va",
  "Pick who owns the course": "Elige a quién pertenece el curso",
  Pictures: "Imágenes",
  "Please add a phone number.": "Añade un número de teléfono.",
  "Please add a valid email address.": "Añade una dirección de email válida.",
  "Please add a valid mobile number, e.g. 082 123 4567.":
    "Añade un número de móvil válido, p. ej. 082 123 4567.",
  "Please add an email address we can reply to.": "Añade una dirección de email a la que podamos responder.",
  "Please add the name of your business.": "Añade el nombre de tu negocio.",
  "Please add your company name.": "Añade el nombre de tu empresa.",
  "Please add your company's registration number.": "Añade el número de registro de tu empresa.",
  "Please add your name.": "Añade tu nombre.",
  "Please log in": "Inicia sesión",
  "Please sign in": "Inicia sesión",
  "Please tell us about the clients you look after now.":
    "Háblanos de los clientes a los que atiendes ahora.",
  "Please tick that we may contact you about this application.":
    "Marca la casilla para que podamos contactar contigo sobre esta solicitud.",
  "Postgres bridge failed: {x}": "Falló el puente de Postgres: {x}",
  "Postgres connection lost: {why}": "Se perdió la conexión con Postgres: {why}",
  "Postgres did not answer within {waitMs} ms ({x})": "Postgres no respondió en {waitMs} ms ({x})",
  "Postmark answered HTTP {status}": "Postmark respondió HTTP {status}",
  "Price must be zero or more": "El precio debe ser cero o más",
  "Quantities must be zero or more": "Las cantidades deben ser cero o más",
  "Quote not found": "Presupuesto no encontrado",
  "Read-only": "Solo lectura",
  "Read-only access": "Acceso de solo lectura",
  'Reading invoices is off: switch on "Read supplier invoices" in Organisation → AI assistance':
    'La lectura de facturas está desactivada: activa "Leer facturas de proveedores" en Organización → Asistencia de IA',
  "Reading menus with AI is switched off for your organisation. A franchisor admin can switch it on in Organisation → AI assistant.":
    "La lectura de menús con IA está desactivada para tu organización. Un administrador del franquiciador puede activarla en Organización → Asistente de IA.",
  "Redeem at least {min_redeem} points": "Canjea al menos {min_redeem} puntos",
  "Releases are published by Korvu (tools/release-edge with the HQ token)":
    "Las versiones las publica Korvu (tools/release-edge con el token de HQ)",
  "Remote view is off for this organisation (Organisation → Settings)":
    "La vista remota está desactivada para esta organización (Organización → Ajustes)",
  "Remote view is off, view or control": "Las opciones de la vista remota son desactivada, ver o controlar",
  "Reply-to is not a valid email address.": "La dirección de respuesta no es un email válido.",
  "Report definition missing.": "Falta la definición del informe.",
  "Report not found.": "Informe no encontrado.",
  "Request not found": "Solicitud no encontrada",
  "Review themes are switched off for your organisation. A franchisor admin can turn them on in Organisation → AI.":
    "Los temas de las reseñas están desactivados para tu organización. Un administrador del franquiciador puede activarlos en Organización → IA.",
  "Reviews are not available on this server.": "Las reseñas no están disponibles en este servidor.",
  "Role must be till, kds or board": "El rol debe ser till, kds o board",
  "Rosters are not available": "Los turnos no están disponibles",
  SMS: "SMS",
  "SMS is not set up on this server": "Los SMS no están configurados en este servidor",
  "SOP search is not configured": "La búsqueda de SOP no está configurada",
  "Save the OAuth client ID and secret first.": "Guarda primero el ID de cliente y el secreto de OAuth.",
  "Save the secret key first.": "Guarda primero la clave secreta.",
  "Save the video as MP4 (H.264): this is a QuickTime or audio file.":
    "Guarda el vídeo como MP4 (H.264): este es un archivo QuickTime o de audio.",
  "Saved card not found": "Tarjeta guardada no encontrada",
  "Say briefly why you could not deliver": "Explica brevemente por qué no pudiste hacer la entrega",
  "Say from how many guests the service charge is added":
    "Indica a partir de cuántos comensales se añade el cargo por servicio",
  "Say what is still wrong": "Indica qué sigue estando mal",
  "Say what it is for": "Indica para qué es",
  "Say what the credit note or charge is for": "Indica el concepto de la nota de abono o del cargo",
  "Say what was done": "Indica qué se hizo",
  "Say what was done (a short note)": "Indica qué se hizo (una nota breve)",
  "Say what was found and decided (a short note)": "Indica qué se encontró y qué se decidió (una nota breve)",
  "Say why it is cancelled": "Indica por qué se cancela",
  "Say why it is not a problem": "Indica por qué no es un problema",
  "Say why it is reversed": "Indica por qué se revierte",
  "Say why it is voided": "Indica por qué se anula",
  "Say why the tender is being corrected": "Indica por qué se corrige la forma de pago",
  "Say why the time is being changed": "Indica por qué se cambia la hora",
  "Say why the voucher is cancelled": "Indica por qué se cancela el vale",
  "Say why you need access (the client sees this).": "Indica por qué necesitas acceso (el cliente lo verá).",
  "Schedule not found": "Programación no encontrada",
  'School holiday "{x}": from and to as dates, from first':
    'Vacaciones escolares "{x}": desde y hasta deben ser fechas, primero la de desde',
  "Security check failed, please try again": "Falló la comprobación de seguridad, inténtalo de nuevo",
  "Send rosters to staff by email, SMS, both, or not at all":
    "Enviar los turnos al personal por email, SMS, ambos o nada",
  "Send the list of roles": "Envía la lista de roles",
  "Send the order first": "Envía primero el pedido",
  "Send the tools as { name: true | false }": "Envía las herramientas como { name: true | false }",
  "Server settings are for this server's administrators.":
    "Los ajustes del servidor son para los administradores de este servidor.",
  "Service charge: 0.5% to 50%": "Cargo por servicio: 0,5% a 50%",
  "Service charge: from 1 to 99 guests": "Cargo por servicio: de 1 a 99 comensales",
  "Set a supplier for these items first (HQ → Stock → Purchasing)":
    "Asigna primero un proveedor a estos artículos (HQ → Stock → Compras)",
  "Set up WhatsApp first: connect a WhatsApp number for this brand above, then switch on order status messages.":
    "Configura primero WhatsApp: conecta arriba un número de WhatsApp para esta marca y activa después los mensajes de estado del pedido.",
  "Set {x} before switching the backup on.": "Configura {x} antes de activar la copia de seguridad.",
  "Set {x} first.": "Configura primero {x}.",
  "Shift not found": "Turno no encontrado",
  "Sign in again": "Iniciar sesión de nuevo",
  "Sign in with Google is not set up on this server. Sign in with your email and password.":
    "«Iniciar sesión con Google» no está configurado en este servidor. Inicia sesión con tu correo y contraseña.",
  "Slow down": "Ve más despacio",
  "Slow down a little": "Ve un poco más despacio",
  "Someone else approves your own change": "Tu propio cambio debe aprobarlo otra persona",
  "Someone other than the person who fixed it verifies it":
    "Debe verificarla una persona distinta de quien la corrigió",
  "Something went wrong": "Algo ha salido mal",
  "Something went wrong. Please try again.": "Algo ha salido mal. Inténtalo de nuevo.",
  "Speed of service is not available on this server.":
    "La velocidad de servicio no está disponible en este servidor.",
  "Spend at least {x} to use this voucher": "Gasta al menos {x} para usar este vale",
  "Split between 2 and 30 people": "Divide la cuenta entre un mínimo de 2 y un máximo de 30 personas",
  "Sport: a list of {x}": "Deporte: una lista de {x}",
  "Staff get 1 to 30 minutes to answer an order.":
    "El personal tiene de 1 a 30 minutos para responder a un pedido.",
  'Staff member "{staff}" not found': 'Miembro del personal "{staff}" no encontrado',
  "Staff still have the {name} role: give them another role first":
    "Aún hay personal con el rol {name}: asígnale primero otro rol",
  "Staff training is not on at this store": "La formación del personal no está activada en esta tienda",
  "Staff training is not on for your stores": "La formación del personal no está activada para tus tiendas",
  "Statements: weekly, fortnightly or monthly": "Extractos: semanales, quincenales o mensuales",
  "Status: open, confirmed or dismissed": "Estado: abierto, confirmado o descartado",
  "Status: open, reviewing or closed": "Estado: abierto, en revisión o cerrado",
  "Stock figures are not available on this server.":
    "Las cifras de stock no están disponibles en este servidor.",
  "Stock is not available": "El stock no está disponible",
  "Stock is not available on this server": "El stock no está disponible en este servidor",
  "Store managers and above change a store's courses":
    "Los cursos de una tienda los cambian los gerentes de tienda y sus superiores",
  "Store managers and above sign off training":
    "Los gerentes de tienda y sus superiores dan el visto bueno a la formación",
  "Store not found": "Tienda no encontrada",
  "Store not found (or Staff training is not on for it)":
    "Tienda no encontrada (o no tiene activada la Formación del personal)",
  "Store not found (or Store assessments is not on for it)":
    "Tienda no encontrada (o no tiene activadas las Evaluaciones de locales)",
  "Store set-up is not available on this server.":
    "La configuración de tiendas no está disponible en este servidor.",
  "Store {id} belongs to another organisation": "La tienda {id} pertenece a otra organización",
  "Stripe answered {status}: {x}": "Stripe respondió {status}: {x}",
  "Suggest this week or a later one": "Pide la sugerencia para esta semana o una posterior",
  "Suggested orders are": "Los pedidos sugeridos están",
  "Suggested rosters are off for this store (HQ → Planning → Settings)":
    "Los turnos sugeridos están desactivados para esta tienda (HQ → Planificación → Ajustes)",
  "Supplier not found": "Proveedor no encontrado",
  "Support access is read-only here": "Aquí el acceso de soporte es de solo lectura",
  "Support can look but not change alerts": "El soporte puede ver las alertas, pero no cambiarlas",
  "Support can look but not change case files": "El soporte puede ver los expedientes, pero no cambiarlos",
  "Support sessions cannot change the main till":
    "Las sesiones de soporte no pueden cambiar la caja principal",
  "Support sessions cannot remove screens": "Las sesiones de soporte no pueden quitar pantallas",
  "Support sessions cannot unlock, lock or release tablets":
    "Las sesiones de soporte no pueden desbloquear, bloquear ni liberar tabletas",
  "Swap request not found": "Solicitud de intercambio no encontrada",
  "Switch Mr D direct on for the organisation first (Organisation → Mr D).":
    "Active primero Mr D directo para la organización (Organización → Mr D).",
  "Switch Uber Eats direct on for the organisation first (Organisation → Uber Eats).":
    "Activa primero Uber Eats directo para la organización (Organización → Uber Eats).",
  "Take 1 to 3 orders per trip": "Lleva de 1 a 3 pedidos por viaje",
  "Take a photo of the invoice first": "Haz primero una foto de la factura",
  "Take control first": "Toma primero el control",
  "Team: one of {x}, or none": "Equipo: uno de {x}, o ninguno",
  "Template not found": "Plantilla no encontrada",
  "Template not found.": "Plantilla no encontrada.",
  "That Google location is already linked to {x}.": "Esa ubicación de Google ya está vinculada a {x}.",
  "That PDF has {pages} pages: upload at most {maxPdfPages} at a time (just the menu pages)":
    "Ese PDF tiene {pages} páginas: sube como máximo {maxPdfPages} a la vez (solo las páginas del menú)",
  "That address is already used by another organisation.": "Esa dirección ya la usa otra organización.",
  "That address is not an image": "Esa dirección no corresponde a una imagen",
  "That address is reserved. Pick another one.": "Esa dirección está reservada. Elige otra.",
  "That address is taken.": "Esa dirección ya está en uso.",
  "That address is too long.": "Esa dirección es demasiado larga.",
  "That code has expired. Ask your manager for a new one.":
    "Ese código ha caducado. Pide uno nuevo a tu gerente.",
  "That code is for a {role}": "Ese código es para un {role}",
  "That code is in use": "Ese código está en uso",
  "That code is not valid. Check it, or ask your manager for a set-up link.":
    "Ese código no es válido. Revísalo o pide a tu gerente un enlace de configuración.",
  "That code was already used": "Ese código ya se usó",
  "That course does not reach this store": "Ese curso no se aplica a esta tienda",
  "That date range is too long for this breakdown (at most {max} days).":
    "Ese rango de fechas es demasiado largo para este desglose (como máximo {max} días).",
  "That device has not connected to head office": "Ese dispositivo no se ha conectado a la central",
  "That device is not blocked": "Ese dispositivo no está bloqueado",
  "That does not look like a Google Maps API key (they start with AIza and hold no spaces).":
    "Eso no parece una clave de API de Google Maps (empiezan por AIza y no llevan espacios).",
  "That does not look like a Google OAuth client ID (it ends in .apps.googleusercontent.com).":
    "Eso no parece un ID de cliente de Google OAuth (termina en .apps.googleusercontent.com).",
  "That does not look like a Google OAuth client secret (they usually start with GOCSPX-).":
    "Eso no parece un secreto de cliente de Google OAuth (suelen empezar por GOCSPX-).",
  "That does not look like a Meta access token. Copy the permanent token of your System User (Business Settings → System users → Generate token).":
    "Eso no parece un token de acceso de Meta. Copia el token permanente de tu System User (Business Settings → System users → Generate token).",
  "That does not look like a Postmark Server API token (Postmark → your server → API Tokens).":
    "Eso no parece un Server API token de Postmark (Postmark → tu servidor → API Tokens).",
  "That does not look like a TheSportsDB key (letters and numbers only)":
    "Eso no parece una clave de TheSportsDB (solo letras y números)",
  "That does not look like a secret access key (40 characters, shown once when the key is created).":
    "Eso no parece una secret access key (40 caracteres, se muestra una sola vez al crear la clave).",
  "That does not look like an Anthropic API key (they start with sk-ant-)":
    "Eso no parece una clave de API de Anthropic (empiezan por sk-ant-)",
  "That does not look like an OAuth client ID (it ends in .apps.googleusercontent.com).":
    "Eso no parece un ID de cliente de OAuth (termina en .apps.googleusercontent.com).",
  "That does not look like an OAuth client secret.": "Eso no parece un secreto de cliente de OAuth.",
  "That does not look like an access key ID (letters and digits, e.g. AKIA… or a 20-character Wasabi key).":
    "Eso no parece un access key ID (letras y dígitos, p. ej. AKIA… o una clave de Wasabi de 20 caracteres).",
  "That does not look like an app secret. Copy it from your Meta app: App settings → Basic → App secret.":
    "Eso no parece un app secret. Cópialo de tu app de Meta: App settings → Basic → App secret.",
  "That draft belongs to someone else": "Ese borrador es de otra persona",
  "That email address does not look right": "Esa dirección de email no parece correcta",
  "That email address doesn't look right": "Esa dirección de email no parece correcta",
  "That email already has a Korvu HQ login.": "Ese email ya tiene acceso a Korvu HQ.",
  "That email already has a Korvu HQ login. Sign in instead.":
    "Ese email ya tiene acceso a Korvu HQ. Inicia sesión con él.",
  "That file belongs to someone else": "Ese archivo es de otra persona",
  "That file has more menu than can be read in one go. Split the PDF, or upload photos of each page.":
    "El menú de ese archivo es demasiado largo para leerlo de una vez. Divide el PDF o sube fotos de cada página.",
  "That file is too big: up to {x} (this one is {x2}).":
    "Ese archivo es demasiado grande: hasta {x} (este ocupa {x2}).",
  "That file is too big: up to {x}.": "Ese archivo es demasiado grande: hasta {x}.",
  "That invoice is not on this account": "Esa factura no es de esta cuenta",
  "That invoice was received already": "Esa factura ya se recibió",
  "That invoice was received already: change it on the delivery":
    "Esa factura ya se recibió: cámbiala en la entrega",
  "That is a big order: please order at the counter": "Es un pedido grande: pide en el mostrador, por favor",
  "That is not a valid address. Use letters, digits, dashes and dots, e.g. orders.example.com.":
    "Esa dirección no es válida. Usa letras, dígitos, guiones y puntos, p. ej. orders.example.com.",
  "That is not a voucher number: check the digits": "Eso no es un número de vale: revisa los dígitos",
  "That is not an Uber store id.": "Eso no es un ID de tienda de Uber.",
  "That is the publishable key (pk_…). Paste the secret key: Stripe → Developers → API keys → Secret key (sk_live_ or sk_test_).":
    "Esa es la clave publicable (pk_…). Pega la clave secreta: Stripe → Developers → API keys → Secret key (sk_live_ o sk_test_).",
  "That is your own organisation.": "Esa es tu propia organización.",
  "That item is not in this period": "Ese artículo no está en este periodo",
  "That item was not sold in this period": "Ese artículo no se vendió en este periodo",
  "That lesson is not a sign-off": "Esa lección no es de visto bueno",
  "That menu does not exist (it may have been deleted)": "Ese menú no existe (puede que se haya eliminado)",
  "That menu is incomplete: items, categories, ingredients, deals, sizes, toppings and stations are all required":
    "Ese menú está incompleto: se requieren artículos, categorías, ingredientes, ofertas, tamaños, toppings y estaciones",
  "That order is not available for delivery": "Ese pedido no está disponible para entrega",
  "That password is too long.": "Esa contraseña es demasiado larga.",
  "That payment is already {to}": "Ese pago ya está {to}",
  "That payment was refunded; it cannot be corrected": "Ese pago se reembolsó; no se puede corregir",
  "That person cannot see this store": "Esa persona no puede ver esta tienda",
  "That phone number ID is not one of yours.": "Ese Phone number ID no es uno de los tuyos.",
  "That photo belongs to another store": "Esa foto pertenece a otra tienda",
  "That photo is too big: the app shrinks photos, take it again":
    "Esa foto es demasiado grande: la app reduce las fotos, vuelve a hacerla",
  "That punch was not found": "No se encontró ese fichaje",
  "That redemption is for another voucher": "Ese canje es de otro vale",
  "That redemption was cancelled; try again": "Ese canje se canceló; inténtalo de nuevo",
  "That restaurant is not in the Korvu app": "Ese restaurante no está en la app de Korvu",
  "That saved card can't be used at this restaurant. Pay with a new card":
    "Esa tarjeta guardada no se puede usar en este restaurante. Paga con una tarjeta nueva",
  "That shift is not one of your published shifts from today on":
    "Ese turno no es uno de tus turnos publicados de hoy en adelante",
  "That template is not available at this store": "Esa plantilla no está disponible en esta tienda",
  "That time is before the clock-in": "Esa hora es anterior al fichaje de entrada",
  "That tip doesn't look right": "Esa propina no parece correcta",
  "That voucher code is already used; choose another": "Ese código de vale ya está en uso; elige otro",
  "The AI key is set in the server environment (ANTHROPIC_API_KEY); remove it there.":
    "La clave de IA está configurada en el entorno del servidor (ANTHROPIC_API_KEY); quítala allí.",
  "The AI model could not read that file just now. Try again in a minute.":
    "El modelo de IA no pudo leer ese archivo en este momento. Inténtalo de nuevo en un minuto.",
  "The Google Maps key is set in the server environment (KORVU_GOOGLE_MAPS_KEY). Change it there, or remove it to manage it here.":
    "La clave de Google Maps está configurada en el entorno del servidor (KORVU_GOOGLE_MAPS_KEY). Cámbiala allí, o quítala para gestionarla aquí.",
  "The Google Maps key is set in the server environment (KORVU_GOOGLE_MAPS_KEY); remove it there.":
    "La clave de Google Maps está configurada en el entorno del servidor (KORVU_GOOGLE_MAPS_KEY); quítala allí.",
  "The Google sign-in took too long. Start again from HQ.":
    "El inicio de sesión con Google tardó demasiado. Empieza de nuevo desde HQ.",
  "The Mr D menu type is restaurant or group.": "El tipo de menú de Mr D es restaurant o group.",
  "The Mr D partner login is the email address Mr D registered for you.":
    "El acceso de socio de Mr D es la dirección de correo que Mr D registró para usted.",
  "The Mr D store id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "El ID de tienda de Mr D tiene hasta 64 letras, dígitos, puntos, guiones, signos de dos puntos o guiones bajos.",
  "The Mr D uplift is a percentage from 0 to 100, or a whole number of cents per item.":
    "El recargo de Mr D es un porcentaje de 0 a 100, o un número entero de céntimos por artículo.",
  "The OAuth client was removed. Save it again in HQ.":
    "Se quitó el cliente de OAuth. Vuelve a guardarlo en HQ.",
  "The Uber Eats uplift is a percentage from 0 to 100, or a whole number of cents per item.":
    "El recargo de Uber Eats es un porcentaje de 0 a 100, o un número entero de céntimos por artículo.",
  "The Uber sign-in took too long. Start again from HQ.":
    "El inicio de sesión de Uber tardó demasiado. Empieza de nuevo desde HQ.",
  "The VAT must be less than the amount": "El IVA debe ser menor que el importe",
  "The WhatsApp Business Account ID is the long number in Meta (WhatsApp Manager → Account tools, or the API Setup page).":
    "El WhatsApp Business Account ID es el número largo que aparece en Meta (WhatsApp Manager → Account tools, o la página API Setup).",
  "The Zuvazizaver store id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "El ID de tienda de Zuvazizaver tiene hasta 64 letras, dígitos, puntos, guiones, signos de dos puntos o guiones bajos.",
  "The accounting export is for head office and franchisees":
    "La exportación contable es para la central y los franquiciados",
  "The agreement id is not valid": "El id del contrato no es válido",
  "The amount must be a positive whole number of cents":
    "El importe debe ser un número entero positivo de céntimos",
  "The assessor or head office cancels an action": "Las acciones las cancela el evaluador o la central",
  "The assessor or head office changes this action": "Esta acción la cambia el evaluador o la central",
  "The assessor or head office verifies": "La verificación la hace el evaluador o la central",
  'The assistant is switched off for your organisation. A franchisor admin can turn on "Ask your data" or "Answers from your SOPs" in Organisation → AI.':
    'El asistente está desactivado para tu organización. Un administrador del franquiciador puede activar "Pregunta a tus datos" o "Respuestas de tus SOP" en Organización → IA.',
  "The assistant isn't set up on this server.": "El asistente no está configurado en este servidor.",
  "The backup passphrase is set in the server environment (KORVU_BACKUP_PASSPHRASE); change it there.":
    "La frase de contraseña de la copia de seguridad está configurada en el entorno del servidor (KORVU_BACKUP_PASSPHRASE); cámbiala allí.",
  "The backup passphrase is set in the server environment; remove it there.":
    "La frase de contraseña de la copia de seguridad está configurada en el entorno del servidor; quítala allí.",
  "The backup passphrase may not start or end with a space.":
    "La frase de contraseña de la copia de seguridad no puede empezar ni terminar con un espacio.",
  "The backup passphrase needs at least {MIN_PASSPHRASE} characters (a few unrelated words is good).":
    "La frase de contraseña de la copia de seguridad necesita al menos {MIN_PASSPHRASE} caracteres (unas cuantas palabras sin relación van bien).",
  "The backup storage is set in the server environment (KORVU_BACKUP_S3_*). Change it there, or remove it to manage it here.":
    "El almacenamiento de copias de seguridad está configurado en el entorno del servidor (KORVU_BACKUP_S3_*). Cámbialo allí, o quítalo para gestionarlo aquí.",
  "The backup storage is set in the server environment; remove it there.":
    "El almacenamiento de copias de seguridad está configurado en el entorno del servidor; quítalo allí.",
  "The body is not JSON": "El cuerpo no es JSON",
  "The body is not valid JSON": "El cuerpo no es un JSON válido",
  "The brand already has a menu called {clean}": "La marca ya tiene un menú llamado {clean}",
  "The brand sets this store's service style": "El tipo de servicio de esta tienda lo define la marca",
  "The card payment could not start. Please try again, or pay your waiter.":
    "No se pudo iniciar el pago con tarjeta. Inténtalo de nuevo o paga a tu camarero.",
  "The card payment could not start: {description}": "No se pudo iniciar el pago con tarjeta: {description}",
  "The client has not approved this request yet.": "El cliente aún no ha aprobado esta solicitud.",
  "The credit limit is an amount in cents, or none":
    "El límite de crédito es un importe en céntimos, o ninguno",
  "The credit limit is an amount, or blank for none":
    "El límite de crédito es un importe, o queda en blanco si no hay límite",
  "The dashboard is not available on this server.": "El panel no está disponible en este servidor.",
  "The default menu can't be deleted": "El menú predeterminado no se puede eliminar",
  "The deposit is more than the quote": "El depósito supera el presupuesto",
  "The device did not answer: its Korvu screen may be closed, or its app is too old to restart from head office":
    "El dispositivo no respondió: puede que su pantalla de Korvu esté cerrada o que su app sea demasiado antigua para reiniciarla desde la central",
  "The discount is a % from 0 to 99": "El descuento es un % de 0 a 99",
  "The due day is YYYY-MM-DD": "La fecha límite tiene el formato AAAA-MM-DD",
  "The endpoint is a host name like s3.example.com, or a URL.":
    "El endpoint es un nombre de host como s3.example.com, o una URL.",
  "The endpoint is only the host (and port), without a path.":
    "El endpoint es solo el host (y el puerto), sin ruta.",
  "The error corrections report is not available on this server":
    "El informe de correcciones de errores no está disponible en este servidor",
  "The event has passed. Change the date first.": "El evento ya ha pasado. Cambia primero la fecha.",
  "The expiry date must be in the future": "La fecha de caducidad debe ser futura",
  "The file is empty": "El archivo está vacío",
  "The file is too big": "El archivo es demasiado grande",
  "The file is too short to be an encrypted Korvu backup file.":
    "El archivo es demasiado corto para ser una copia de seguridad cifrada de Korvu.",
  "The financial year starts in month 1 to 12": "El ejercicio fiscal empieza en un mes del 1 al 12",
  "The folder may use letters, digits, dots, hyphens, underscores and slashes.":
    "La carpeta puede llevar letras, dígitos, puntos, guiones, guiones bajos y barras.",
  "The forecast only reaches four weeks ahead": "La previsión solo abarca las próximas cuatro semanas",
  "The form can't send right now. Please email {DEMO_INBOX}.":
    "El formulario no se puede enviar ahora mismo. Escribe un email a {DEMO_INBOX}.",
  "The invoice pages are still uploading. Try again in a moment.":
    "Las páginas de la factura aún se están subiendo. Inténtalo de nuevo en un momento.",
  "The logo must be a PNG or WebP image": "El logo debe ser una imagen PNG o WebP",
  "The menu has {x} problem(s): {x2}": "El menú tiene {x} problema(s): {x2}",
  "The merchant ID is the number on your PayFast dashboard (Settings → Developer settings), e.g. 10012345.":
    "El merchant ID es el número que aparece en tu panel de PayFast (Settings → Developer settings), p. ej. 10012345.",
  "The merchant key is the letters and numbers in PayFast under Settings → Developer settings, e.g. a1b2c3d4e5f6g.":
    "La merchant key son las letras y números que aparecen en PayFast, en Settings → Developer settings, p. ej. a1b2c3d4e5f6g.",
  "The name is too long (80 characters at most).":
    "El nombre es demasiado largo (80 caracteres como máximo).",
  "The new price must be above zero": "El nuevo precio debe ser mayor que cero",
  "The order has no cart items": "El pedido no tiene artículos en el carrito",
  "The order is already at the store: take the payment on the till":
    "El pedido ya está en la tienda: cóbralo en la caja",
  "The order is already at the store: void it on the till":
    "El pedido ya está en la tienda: anúlalo en la caja",
  "The order must reach the store before the event": "El pedido debe llegar a la tienda antes del evento",
  "The owner of this report no longer exists.": "El propietario de este informe ya no existe.",
  "The period ends before it starts": "El periodo termina antes de empezar",
  "The person who set up this schedule no longer has access.":
    "La persona que configuró esta programación ya no tiene acceso.",
  "The prep list is": "La lista de preparación está",
  "The price variance is a % from 0 to 50": "La desviación de precio es un % de 0 a 50",
  "The rate limit must be a whole number from 1 to {MAX_RATE_PER_MIN} calls a minute.":
    "El límite de frecuencia debe ser un número entero de 1 a {MAX_RATE_PER_MIN} llamadas por minuto.",
  "The region looks like eu-west-1.": "La región tiene el formato eu-west-1.",
  "The search model is not answering ({x}). It will retry by itself.":
    "El modelo de búsqueda no responde ({x}). Se reintentará automáticamente.",
  "The secret key starts with sk_live_, sk_test_ or rk_ (Stripe → Developers → API keys).":
    "La clave secreta empieza por sk_live_, sk_test_ o rk_ (Stripe → Developers → API keys).",
  "The session is not live": "La sesión no está activa",
  "The sheet is too big": "La hoja es demasiado grande",
  "The shift changed since the request: it is no longer theirs":
    "El turno ha cambiado desde la solicitud: ya no es de esa persona",
  "The shortest shift is longer than the longest": "El turno más corto dura más que el más largo",
  "The signing secret starts with whsec_ (Stripe → Developers → Webhooks → your Korvu endpoint → Signing secret).":
    "El secreto de firma empieza por whsec_ (Stripe → Developers → Webhooks → tu endpoint de Korvu → Signing secret).",
  "The start date is after the end date": "La fecha de inicio es posterior a la de fin",
  "The start date is after the end date.": "La fecha de inicio es posterior a la de fin.",
  "The store did not return an upload ID.": "El almacenamiento no devolvió un ID de subida.",
  "The store has no menu published": "La tienda no tiene ningún menú publicado",
  "The store sent no data.": "El almacenamiento no envió datos.",
  "The template language is the code Meta shows on the template, e.g. en, en_US or af.":
    "El idioma de la plantilla es el código que Meta muestra en ella, p. ej. en, en_US o af.",
  "The time is HH:MM, e.g. 03:00.": "La hora tiene el formato HH:MM, p. ej. 03:00.",
  "The voids report is not available on this server":
    "El informe de anulaciones no está disponible en este servidor",
  "The web till is not available on this server.": "La caja web no está disponible en este servidor.",
  "There are no unpublished changes": "No hay cambios sin publicar",
  "There is no open bill on this table.": "No hay ninguna cuenta abierta en esta mesa.",
  'There is no tool called "{x}".': 'No hay ninguna herramienta llamada "{x}".',
  "This AI feature is switched off. A franchisor admin switches it on in Organisation → AI assistant.":
    "Esta función de IA está desactivada. Un administrador del franquiciador la activa en Organización → Asistente de IA.",
  "This Google sign-in has expired or was already used. Try again.":
    "Este inicio de sesión con Google ha caducado o ya se usó. Inténtalo de nuevo.",
  "This Google sign-in link is not valid. Start again from HQ.":
    "Este enlace de inicio de sesión con Google no es válido. Empieza de nuevo desde HQ.",
  "This Google sign-in was already used. Start again from HQ.":
    "Este inicio de sesión con Google ya se usó. Empieza de nuevo desde HQ.",
  "This Google sign-in was for another address. Try again here.":
    "Este inicio de sesión con Google era para otra dirección. Inténtalo de nuevo aquí.",
  "This Google sign-in was started in another browser. Try again here.":
    "Este inicio de sesión con Google se empezó en otro navegador. Inténtalo de nuevo aquí.",
  "This Korvu server has no Uber Eats app yet (KORVU_UBER_CLIENT_ID and KORVU_UBER_CLIENT_SECRET).":
    "Este servidor de Korvu aún no tiene app de Uber Eats (KORVU_UBER_CLIENT_ID y KORVU_UBER_CLIENT_SECRET).",
  "This Korvu server has no Uber Eats app yet.": "Este servidor de Korvu aún no tiene app de Uber Eats.",
  "This MP4 has no index (moov): export it again from your video editor.":
    "Este MP4 no tiene índice (moov): vuelve a exportarlo desde tu editor de vídeo.",
  "This MP4 has no video track.": "Este MP4 no tiene pista de vídeo.",
  "This MP4 index is too large to read.": "El índice de este MP4 es demasiado grande para leerlo.",
  "This MP4 is HEVC (H.265), which many TVs cannot play: export it as H.264.":
    "Este MP4 es HEVC (H.265), que muchos televisores no pueden reproducir: expórtalo como H.264.",
  "This MP4 uses the {codec} codec: export it as H.264.":
    "Este MP4 usa el códec {codec}: expórtalo como H.264.",
  "This PDF has no selectable text (it looks scanned). Export it from the original document, or run it through OCR first.":
    "Este PDF no tiene texto seleccionable (parece escaneado). Expórtalo desde el documento original o pásalo primero por un OCR.",
  "This Uber sign-in link is not valid. Start again from HQ.":
    "Este enlace de inicio de sesión de Uber no es válido. Empieza de nuevo desde HQ.",
  "This Uber sign-in was already used. Start again from HQ.":
    "Este inicio de sesión de Uber ya se usó. Empieza de nuevo desde HQ.",
  "This WebM has no content.": "Este WebM no tiene contenido.",
  "This WebM has no video track.": "Este WebM no tiene pista de vídeo.",
  "This WebM uses {x}: export it as VP9 WebM or H.264 MP4.":
    "Este WebM usa {x}: expórtalo como WebM VP9 o MP4 H.264.",
  "This access is no longer active.": "Este acceso ya no está activo.",
  "This account is head office's or shared with other stores: only head office adds credit notes and charges to it":
    "Esta cuenta es de la central o se comparte con otras tiendas: solo la central le añade notas de abono y cargos",
  "This account is head office's or shared with other stores: only head office can change it":
    "Esta cuenta es de la central o se comparte con otras tiendas: solo la central puede cambiarla",
  "This action is closed": "Esta acción está cerrada",
  "This assessment was already sent": "Esta evaluación ya se envió",
  "This change was already {state}": "Este cambio ya estaba {state}",
  "This device is already restarting": "Este dispositivo ya se está reiniciando",
  "This device is not a locked tablet": "Este dispositivo no es una tableta bloqueada",
  "This device is offline: it must be on and connected to the internet":
    "Este dispositivo está sin conexión: debe estar encendido y conectado a internet",
  "This device is offline: it restarts Korvu only while it is on and connected to the internet":
    "Este dispositivo está sin conexión: solo reinicia Korvu si está encendido y conectado a internet",
  "This device's clock is too far out": "El reloj de este dispositivo está demasiado desajustado",
  "This file could not be read as a picture or video.":
    "No se pudo leer este archivo como imagen ni como vídeo.",
  "This file could not be read as a video, picture or PDF.":
    "No se pudo leer este archivo como vídeo, imagen ni PDF.",
  "This invite has already been used. Sign in with your email and password.":
    "Esta invitación ya se ha usado. Inicia sesión con tu email y contraseña.",
  "This invite has expired. Ask Korvu for a new one.": "Esta invitación ha caducado. Pide una nueva a Korvu.",
  "This invite link is not valid. Ask Korvu for a new one.":
    "Este enlace de invitación no es válido. Pide uno nuevo a Korvu.",
  "This is a self-hosted Korvu server: Korvu's platform console is not part of it.":
    "Este es un servidor de Korvu autoalojado: no incluye la consola de plataforma de Korvu.",
  "This is not a Korvu backup file (bad key parameters).":
    "Este no es un archivo de copia de seguridad de Korvu (parámetros de clave incorrectos).",
  "This is not an encrypted Korvu backup file.":
    "Este no es un archivo de copia de seguridad cifrada de Korvu.",
  "This is the Zuvazizaver key: make a new one or switch it off in Organisation → Zuvazizaver.":
    "Esta es la clave de Zuvazizaver: crea una nueva o desactívala en Organización → Zuvazizaver.",
  "This is the organisation's last franchisor admin. Make someone else an admin first.":
    "Este es el último administrador del franquiciador de la organización. Haga primero administrador a otra persona.",
  "This item has no recipe cost: add its recipe to simulate its margin":
    "Este artículo no tiene coste de receta: añade su receta para simular su margen",
  "This key is already revoked: create a new one instead.":
    "Esta clave ya está revocada: crea una nueva en su lugar.",
  "This key is not a Zuvazizaver key": "Esta clave no es una clave de Zuvazizaver",
  "This kiosk is not set up (or was removed). Ask head office for a new kiosk link.":
    "Este quiosco no está configurado (o se quitó). Pide a la central un nuevo enlace de quiosco.",
  "This leave is already {state}": "Este permiso ya está {state}",
  "This link can no longer be shown: it was cancelled, expired or used up, or it was made before links were kept. Make a new one.":
    "Este enlace ya no se puede mostrar: se canceló, caducó o se agotó, o se creó antes de que se guardaran los enlaces. Crea uno nuevo.",
  "This link has expired. Start again at the sign-up page.":
    "Este enlace ha caducado. Empieza de nuevo en la página de registro.",
  "This link is not valid any more. Start again at the sign-up page.":
    "Este enlace ya no es válido. Empieza de nuevo en la página de registro.",
  "This manifest has no passphrase check, so it was not written by a Korvu backup with a passphrase: nothing to restore.":
    "Este manifiesto no tiene comprobación de frase de contraseña, así que no lo escribió una copia de seguridad de Korvu con frase de contraseña: no hay nada que restaurar.",
  "This month's AI allowance ({x} tokens) is used up. It resets on the 1st, or an admin can raise it in Organisation settings.":
    "Se ha agotado el cupo de IA de este mes ({x} tokens). Se renueva el día 1, o un administrador puede ampliarlo en los ajustes de la organización.",
  "This month's allowance for this feature ({x} tokens) is used up. It resets on the 1st, or a franchisor admin can raise it in Organisation → AI.":
    "Se ha agotado el cupo de este mes para esta función ({x} tokens). Se renueva el día 1, o un administrador del franquiciador puede ampliarlo en Organización → IA.",
  "This number is not on a staff record any more": "Este número ya no figura en ninguna ficha del personal",
  "This order is already being paid. Please wait a moment":
    "Este pedido ya se está pagando. Espera un momento",
  "This order is already closed": "Este pedido ya está cerrado",
  "This order was already placed": "Este pedido ya se realizó",
  "This order was already sent": "Este pedido ya se envió",
  "This organisation allows viewing only": "Esta organización solo permite ver",
  "This person is not on that course": "Esta persona no está inscrita en ese curso",
  "This picture has too many pixels for a TV: make it 3840 px wide or less.":
    "Esta imagen tiene demasiados píxeles para un televisor: redúcela a 3840 px de ancho o menos.",
  "This quote is {status}; make a new one": "Este presupuesto está {status}; crea uno nuevo",
  "This remote view has ended": "Esta vista remota ha terminado",
  "This request does not need a second operator.": "Esta solicitud no necesita un segundo operador.",
  "This request has already been decided.": "Esta solicitud ya se ha resuelto.",
  "This screen is not registered any more. Set it up again.":
    "Esta pantalla ya no está registrada. Vuelve a configurarla.",
  "This screen was removed from the store": "Esta pantalla se quitó de la tienda",
  "This server cannot send email: sign in at the Korvu address instead.":
    "Este servidor no puede enviar emails: inicia sesión en la dirección de Korvu.",
  "This server has no address for organisations.":
    "Este servidor no tiene dirección para las organizaciones.",
  "This set-up link has been used up. Ask your manager for a new one.":
    "Este enlace de configuración ha agotado sus usos. Pide uno nuevo a tu gerente.",
  "This set-up link has expired. Ask your manager for a new one.":
    "Este enlace de configuración ha caducado. Pide uno nuevo a tu gerente.",
  "This set-up link is not valid. Ask your manager for a new one.":
    "Este enlace de configuración no es válido. Pide uno nuevo a tu gerente.",
  "This set-up link was cancelled. Ask your manager for a new one.":
    "Este enlace de configuración se canceló. Pide uno nuevo a tu gerente.",
  "This sign-in link has expired. Sign in with your email and password.":
    "Este enlace de inicio de sesión ha caducado. Inicia sesión con tu email y contraseña.",
  "This sign-in link is not valid any more. Sign in with your email and password.":
    "Este enlace de inicio de sesión ya no es válido. Inicia sesión con tu email y contraseña.",
  "This sign-in page is for another organisation. Sign in at your own HQ address.":
    "Esta página de inicio de sesión es de otra organización. Inicia sesión en tu propia dirección de HQ.",
  "This store already has {x} {x2}tills. Remove one in HQ first.":
    "Esta tienda ya tiene {x} {x2}cajas. Quita primero una en HQ.",
  "This store does not take Mr D orders directly": "Esta tienda no recibe pedidos de Mr D directamente",
  "This store does not take Uber Eats orders directly":
    "Esta tienda no recibe pedidos de Uber Eats directamente",
  "This store does not take {x} orders through Zuvazizaver":
    "Esta tienda no recibe pedidos de {x} a través de Zuvazizaver",
  "This store has no menu yet": "Esta tienda aún no tiene menú",
  "This store is not switched on for Zuvazizaver in Korvu HQ":
    "Esta tienda no está activada para Zuvazizaver en Korvu HQ",
  "This store is not taking orders right now": "Esta tienda no acepta pedidos ahora mismo",
  "This store needs two stock counts": "Esta tienda necesita dos recuentos de stock",
  "This store's menu has no kitchen stations with times":
    "El menú de esta tienda no tiene estaciones de cocina con tiempos",
  "This store's till lets head office add {x} screens only.":
    "La caja de esta tienda solo permite a la central añadir pantallas {x}.",
  "This store's tills use every order-number slot, so it can't take a browser till. Raise the store's till slots, or add a kitchen screen or menu board instead.":
    "Las cajas de esta tienda ocupan todas las series de números de pedido, así que no admite una caja de navegador. Aumenta las series de caja de la tienda, o añade en su lugar una pantalla de cocina o un tablero de menú.",
  "This swap was already {state}": "Este intercambio ya estaba {state}",
  "This table code is not valid": "Este código de mesa no es válido",
  "This tablet is offline: switch it on and connect it to the internet first":
    "Esta tableta está sin conexión: enciéndela primero y conéctala a internet",
  "This template belongs to head office or another brand.":
    "Esta plantilla pertenece a la central o a otra marca.",
  "This template belongs to head office or another brand. Save it as a new one.":
    "Esta plantilla pertenece a la central o a otra marca. Guárdala como una nueva.",
  "This template is not used for {kind} assessments": "Esta plantilla no se usa para evaluaciones {kind}",
  "This test account can only order from the demo restaurant":
    "Esta cuenta de prueba solo puede pedir en el restaurante de demostración",
  "This till has no standby copy of the store key yet. It gets one from the main till over the store network; once it has one, try again.":
    "Esta caja aún no tiene una copia de reserva de la clave de la tienda. La recibe de la caja principal por la red de la tienda; cuando la tenga, inténtalo de nuevo.",
  "This till is already the main till": "Esta caja ya es la caja principal",
  "This till is offline: switch it on and connect it to the internet first":
    "Esta caja está sin conexión: enciéndela primero y conéctala a internet",
  "This tracking link has expired": "Este enlace de seguimiento ha caducado",
  "This upload has expired: start it again.": "Esta subida ha caducado: empiézala de nuevo.",
  "This voucher belongs to another account": "Este vale pertenece a otra cuenta",
  "This voucher expired on {x}": "Este vale caducó el {x}",
  "This voucher has been used": "Este vale ya se ha usado",
  "This voucher has been used up": "Este vale se ha agotado",
  "This voucher has expired": "Este vale ha caducado",
  "This voucher has no balance left": "A este vale no le queda saldo",
  "This voucher is not valid at this store": "Este vale no es válido en esta tienda",
  "This voucher is not valid here": "Este vale no es válido aquí",
  "This voucher was cancelled{x}": "Este vale se canceló{x}",
  "Those stores have no published menu yet": "Esas tiendas aún no tienen ningún menú publicado",
  "Time-of-day changes are discounts only: from 1% to 50% off. Korvu does not raise prices at busy times.":
    "Los cambios por hora del día son solo descuentos: del 1% al 50%. Korvu no sube los precios en horas punta.",
  "Time: HH:MM": "Hora: HH:MM",
  "Time: HH:MM (store time)": "Hora: HH:MM (hora de la tienda)",
  "Too many attempts. Try again in {x}.": "Demasiados intentos. Inténtalo de nuevo en {x}.",
  "Too many checks just now. Wait a minute.": "Demasiadas comprobaciones seguidas. Espera un minuto.",
  "Too many codes for this number. Try again in 10 minutes":
    "Demasiados códigos para este número. Inténtalo de nuevo en 10 minutos",
  "Too many remote views right now: try again in a few minutes":
    "Hay demasiadas vistas remotas ahora mismo: inténtalo de nuevo en unos minutos",
  "Too many requests from this network. Try again later":
    "Demasiadas solicitudes desde esta red. Inténtalo de nuevo más tarde",
  "Too many requests just now. Please email {DEMO_INBOX} instead.":
    "Hay demasiadas solicitudes en este momento. Escribe un email a {DEMO_INBOX}.",
  "Too many searches, wait a moment": "Demasiadas búsquedas, espera un momento",
  'Too many values in the "{label}" filter.': 'Demasiados valores en el filtro "{label}".',
  "Too many wrong PINs. Wait 5 minutes": "Demasiados PIN incorrectos. Espera 5 minutos",
  "Too many wrong codes. Ask for a new one": "Demasiados códigos incorrectos. Pide uno nuevo",
  "Top up between R20 and R2000": "Recarga entre R20 y R2000",
  "Top-ups are not available on this test account":
    "Las recargas no están disponibles en esta cuenta de prueba",
  "Training media is not set up on this server":
    "Los archivos multimedia de formación no están configurados en este servidor",
  "Training on your phone is off: do it on the till":
    "La formación en el móvil está desactivada: hazla en la caja",
  "Turn on an authenticator app or add a passkey (My account) to change server settings.":
    "Activa una app de autenticación o añade una llave de acceso (Mi cuenta) para cambiar los ajustes del servidor.",
  "Turn on an authenticator app or add a passkey (My account) to use the platform console.":
    "Activa una app de autenticación o añade una llave de acceso (Mi cuenta) para usar la consola de plataforma.",
  "Turn on an authenticator app or add a passkey (My account) to use the reseller console.":
    "Activa una app de autenticación o añade una llave de acceso (Mi cuenta) para usar la consola de revendedor.",
  "Turn on an authenticator app or add a passkey in HQ (My account) first.":
    "Activa primero una app de autenticación o añade una llave de acceso en HQ (Mi cuenta).",
  "Turn on an authenticator app or add a passkey in My account before using HQ.":
    "Activa una app de autenticación o añade una llave de acceso en Mi cuenta antes de usar HQ.",
  "Turn on at least one service": "Activa al menos un servicio",
  'Two accounts are called "{name}"': 'Hay dos cuentas llamadas "{name}"',
  'Two accounts use the code "{id}"': 'Hay dos cuentas con el código "{id}"',
  'Two locations use the code "{id}"': 'Hay dos ubicaciones con el código "{id}"',
  "Two roles are called {name}": "Hay dos roles llamados {name}",
  "Two tables are called {id}": "Hay dos mesas llamadas {id}",
  "Type a bit more of the address": "Escribe un poco más de la dirección",
  "Type a question first.": "Escribe primero una pregunta.",
  "Type or say a question first.": "Escribe o dicta primero una pregunta.",
  "Type the access code the device shows (6 letters and digits), e.g. K7M-4QX":
    "Escribe el código de acceso que muestra el dispositivo (6 letras y dígitos), p. ej. K7M-4QX",
  "Type the address to send the test to.": "Escribe la dirección a la que enviar la prueba.",
  "Type the business name ({name}) to confirm.": "Escribe el nombre del negocio ({name}) para confirmar.",
  "Type the client id ({org}) to confirm.": "Escribe el ID del cliente ({org}) para confirmar.",
  "Type the number to send to, with its country code (27…).":
    "Escribe el número de destino, con su prefijo de país (27…).",
  "Uber Eats": "Uber Eats",
  "Uber Eats orders come through Zuvazizaver or not at all.":
    "Los pedidos de Uber Eats llegan a través de Zuvazizaver o no llegan.",
  "Uber Eats orders come through Zuvazizaver, Uber Eats directly, or not at all.":
    "Los pedidos de Uber Eats llegan a través de Zuvazizaver, directamente de Uber Eats o no llegan.",
  "Uber gave no access token": "Uber no devolvió ningún token de acceso",
  "Uber refused the sign-in: {x}": "Uber rechazó el inicio de sesión: {x}",
  "Uber sent no authorization code.": "Uber no envió ningún código de autorización.",
  "Uber switched the integration off for this store (store.deprovisioned)":
    "Uber desactivó la integración para esta tienda (store.deprovisioned)",
  "Uber token answer is not JSON": "La respuesta de token de Uber no es JSON",
  "Uber token request failed: HTTP {status}{x}": "Falló la solicitud de token a Uber: HTTP {status}{x}",
  Unknown: "Desconocido",
  "Unknown Mr D restaurant or menu": "Restaurante o menú de Mr D desconocido",
  "Unknown account line {k}": "Línea de cuenta desconocida {k}",
  "Unknown action": "Acción desconocida",
  'Unknown breakdown "{d}".': 'Desglose desconocido "{d}".',
  "Unknown colour scheme": "Combinación de colores desconocida",
  "Unknown daypart {key}": "Franja horaria desconocida {key}",
  "Unknown deal {deal}": "Oferta desconocida {deal}",
  "Unknown floor item {x}": "Elemento del plano desconocido {x}",
  'Unknown health check "{bad}"': 'Comprobación de estado desconocida "{bad}"',
  'Unknown health check "{id}"': 'Comprobación de estado desconocida "{id}"',
  "Unknown item {sku}": "Artículo desconocido {sku}",
  "Unknown layout: {x}": "Diseño desconocido: {x}",
  'Unknown measure "{m}".': 'Medida desconocida "{m}".',
  'Unknown measure "{x}".': 'Medida desconocida "{x}".',
  "Unknown model {model}": "Modelo desconocido {model}",
  'Unknown period "{x}".': 'Periodo desconocido "{x}".',
  "Unknown permission {s}.": "Permiso desconocido {s}.",
  'Unknown planning setting "{k}"': 'Ajuste de planificación desconocido "{k}"',
  "Unknown service {k}": "Servicio desconocido {k}",
  "Unknown station {code}": "Estación desconocida {code}",
  "Unknown stock item {code}": "Artículo de stock desconocido {code}",
  "Unknown store": "Tienda desconocida",
  "Unknown store type {type}": "Tipo de tienda desconocido {type}",
  'Unknown tool "{k}"': 'Herramienta desconocida "{k}"',
  "Unknown update {k}": "Actualización desconocida {k}",
  "Unknown voucher": "Vale desconocido",
  "Unknown voucher number": "Número de vale desconocido",
  "Up to 100 lines on a quote": "Hasta 100 líneas por presupuesto",
  "Up to 40 locations per store": "Hasta 40 ubicaciones por tienda",
  "Up to 60 expense accounts": "Hasta 60 cuentas de gastos",
  "Up to {MAX_DAYS} days at a time": "Hasta {MAX_DAYS} días a la vez",
  "Up to {MAX_NUMBERS} numbers.": "Hasta {MAX_NUMBERS} números.",
  "Upload a JPG, PNG or WebP picture, or an MP4 (H.264) or WebM video.":
    "Suba una imagen JPG, PNG o WebP, o un vídeo MP4 (H.264) o WebM.",
  "Upload a PDF or a photo (JPEG, PNG or WebP) of the menu":
    "Sube un PDF o una foto (JPEG, PNG o WebP) del menú",
  "Upload a PNG, JPEG or WebP image": "Sube una imagen PNG, JPEG o WebP",
  "Upload a WebM video (this Matroska file is not WebM).":
    "Sube un vídeo WebM (este archivo Matroska no es WebM).",
  "Upload an MP4 or WebM video, a JPG, PNG or WebP picture, or a PDF.":
    "Sube un vídeo MP4 o WebM, una imagen JPG, PNG o WebP, o un PDF.",
  "Use 3 to 30 letters, digits or dashes for your address.":
    "Usa de 3 a 30 letras, dígitos o guiones para tu dirección.",
  "Use a public address on your own domain.": "Usa una dirección pública de tu propio dominio.",
  "Use an address on your own domain, not a Korvu one.":
    "Usa una dirección de tu propio dominio, no una de Korvu.",
  "Use at least 12 characters for your password.": "Usa al menos 12 caracteres en tu contraseña.",
  "Use only letters, digits and dashes for your address.":
    "Usa solo letras, dígitos y guiones para tu dirección.",
  "Use the form on korvu.example.": "Usa el formulario de korvu.example.",
  "Use the passphrase you set in PayFast (Settings → Developer settings → Salt passphrase): 6 to 100 letters, numbers or symbols, no space at the start or end.":
    "Usa la frase de contraseña que configuraste en PayFast (Settings → Developer settings → Salt passphrase): de 6 a 100 letras, números o símbolos, sin espacios al principio ni al final.",
  "Used on {x}: choose another design there first.": "Se usa en {x}: elige primero otro diseño allí.",
  "Uses is 1 to 1000, or unlimited": "El número de usos es de 1 a 1000, o ilimitado",
  "VAT rate must be like 0.15 (or 0 for zero-rated)":
    "El tipo de IVA debe ser como 0.15 (o 0 para tipo cero)",
  Videos: "Vídeos",
  "Wait a moment before trying again.": "Espera un momento antes de volver a intentarlo.",
  "Wait {x}s before asking for a new code": "Espera {x} s antes de pedir un código nuevo",
  "Wasabi has no region {r}.": "Wasabi no tiene la región {r}.",
  "Wastage must be between 0% and 90%": "La merma debe estar entre el 0% y el 90%",
  "We can't send codes right now. Please try again later":
    "No podemos enviar códigos ahora mismo. Inténtalo de nuevo más tarde",
  "We can't send login codes right now. Please try again later":
    "No podemos enviar códigos de acceso ahora mismo. Inténtalo de nuevo más tarde",
  "We couldn't send the email just now. Please try again in a few minutes.":
    "No pudimos enviar el email en este momento. Inténtalo de nuevo en unos minutos.",
  "Website must be an http(s) address": "La web debe ser una dirección http(s)",
  "Weekday targets: seven amounts, Sunday first":
    "Objetivos por día de la semana: siete importes, empezando por el domingo",
  "What was read back is not what was written.": "Lo que se ha leído no coincide con lo que se escribió.",
  WhatsApp: "WhatsApp",
  "Where must it be delivered?": "¿Dónde hay que entregarlo?",
  "Which item?": "¿Qué artículo?",
  "Which stock item?": "¿Qué artículo de stock?",
  "Which till?": "¿Qué caja?",
  "Who is the quote for?": "¿Para quién es el presupuesto?",
  "Whose case file?": "¿De quién es el expediente?",
  "Wrong PIN": "PIN incorrecto",
  "Wrong backup passphrase, or the file is damaged.":
    "La frase de contraseña de la copia de seguridad es incorrecta, o el archivo está dañado.",
  "Wrong code": "Código incorrecto",
  "Wrong delivery PIN": "PIN de entrega incorrecto",
  "Wrong user or password": "Usuario o contraseña incorrectos",
  "You already have access to this client.": "Ya tienes acceso a este cliente.",
  "You already see your own organisation in HQ.": "Ya ves tu propia organización en HQ.",
  "You are asking very quickly. Wait a minute and try again.":
    "Estás preguntando muy rápido. Espera un minuto e inténtalo de nuevo.",
  "You are not on this course": "No participas en este curso",
  "You are not on this store's staff list": "No estás en la lista de personal de esta tienda",
  "You are running reports very quickly. Wait a minute and try again.":
    "Estás generando informes muy rápido. Espera un minuto e inténtalo de nuevo.",
  "You asked for this leave already: it is waiting for your manager":
    "Ya pediste este permiso: está a la espera de tu gerente",
  "You can change your own brand only": "Solo puedes cambiar tu propia marca",
  "You can view this report but not change it. Save a copy instead.":
    "Puedes ver este informe, pero no cambiarlo. Guarda una copia en su lugar.",
  "You can't change pay at the table": "No puedes cambiar el pago en la mesa",
  "You can't change quotes": "No puedes cambiar presupuestos",
  "You can't change supplier prices": "No puedes cambiar los precios de los proveedores",
  "You can't change supplier terms": "No puedes cambiar las condiciones de los proveedores",
  "You can't change suppliers": "No puedes cambiar proveedores",
  "You can't change these settings": "No puedes cambiar estos ajustes",
  "You can't change this store's kitchen times": "No puedes cambiar los tiempos de cocina de esta tienda",
  "You can't make quotes": "No puedes crear presupuestos",
  "You can't record payments on accounts": "No puedes registrar pagos en las cuentas",
  "You can't record supplier payments": "No puedes registrar pagos a proveedores",
  "You can't reverse this entry": "No puedes revertir este apunte",
  "You can't set up kiosks or table codes": "No puedes configurar quioscos ni códigos de mesa",
  "You cannot delete yourself.": "No puede eliminarse a sí mismo.",
  "You have already used this voucher": "Ya has usado este vale",
  "You may not change the training library": "No puedes cambiar la biblioteca de formación",
  "You may not change this course": "No puedes cambiar este curso",
  "You may not change this template": "No puedes cambiar esta plantilla",
  "You may not do self assessments": "No puedes hacer autoevaluaciones",
  "You may not make assessment templates": "No puedes crear plantillas de evaluación",
  "You may not make training courses": "No puedes crear cursos de formación",
  "You may not publish this course": "No puedes publicar este curso",
  "You may not publish this template": "No puedes publicar esta plantilla",
  "Your AI model does not read photos.": "Tu modelo de IA no lee fotos.",
  "Your AI model reads photos but not PDFs. Take photos or screenshots of the menu pages and upload those.":
    "Tu modelo de IA lee fotos, pero no PDF. Haz fotos o capturas de pantalla de las páginas del menú y súbelas.",
  "Your Google account's email address is not verified. Verify it at Google, or sign in with your email and password.":
    "La dirección de correo de tu cuenta de Google no está verificada. Verifícala en Google o inicia sesión con tu correo y contraseña.",
  "Your address cannot start or end with a dash.": "Tu dirección no puede empezar ni terminar con un guion.",
  "Your board media would pass the {x} allowance. Delete media you no longer use first.":
    "Los archivos multimedia de tus tableros superarían el cupo de {x}. Elimina primero los que ya no uses.",
  "Your browser took too long. Please try again.": "Tu navegador tardó demasiado. Inténtalo de nuevo.",
  "Your card is being charged for this order. Please wait a moment":
    "Se está cobrando este pedido en tu tarjeta. Espera un momento",
  "Your cart changed. Please review it again": "Tu carrito ha cambiado. Vuelve a revisarlo",
  "Your cart is empty": "Tu carrito está vacío",
  "Your order is on its way. Wait a moment before ordering again.":
    "Tu pedido está en camino. Espera un momento antes de volver a pedir.",
  "Your password cannot be your email address.": "Tu contraseña no puede ser tu dirección de email.",
  "Your request for this client is still waiting.": "Tu solicitud para este cliente sigue pendiente.",
  "Your role cannot add events": "Tu rol no permite añadir eventos",
  "Your role cannot change labour standards": "Tu rol no permite cambiar los estándares de mano de obra",
  "Your role cannot change rosters": "Tu rol no permite cambiar los turnos",
  "Your role cannot change suppliers": "Tu rol no permite cambiar proveedores",
  "Your role cannot change timesheets": "Tu rol no permite cambiar las hojas de horas",
  "Your role cannot decide leave": "Tu rol no permite decidir sobre permisos",
  "Your role cannot log leave": "Tu rol no permite registrar permisos",
  "Your training library would pass the {x} allowance. Delete files you no longer use first.":
    "Tu biblioteca de formación superaría el cupo de {x}. Elimina primero los archivos que ya no uses.",
  "Your waiter has been called. They will be with you shortly.":
    "Hemos llamado a tu camarero. Vendrá enseguida.",
  "Your wallet still holds {x}. Spend it or ask us to refund it before deleting your account":
    "Aún tienes {x} en tu monedero. Gástalo o pídenos que te lo reembolsemos antes de eliminar tu cuenta",
  'a "from" value is bigger than its "to" value': 'un valor "desde" es mayor que su valor "hasta"',
  "a percentage from 1 to 100": "un porcentaje de 1 a 100",
  "a point must be worth 1–1000 cents": "un punto debe valer 1–1000 céntimos",
  "a scene uses a picture or video that is not in the media library":
    "una escena usa una imagen o un vídeo que no está en la biblioteca multimedia",
  "a screen is already on {name}": "una pantalla ya está en {name}",
  "a slide schedule must end on or after its start date":
    "la programación de una diapositiva debe terminar en su fecha de inicio o después",
  "a staged rollout starts now: publish it without a date, or schedule it without staging":
    "un despliegue por fases empieza ahora: publícalo sin fecha, o prográmalo sin fases",
  "a voucher amount in rand": "un importe de vale en rand",
  "account disabled": "cuenta desactivada",
  "accounts must be a list": "accounts debe ser una lista",
  "accounts must be an object": "accounts debe ser un objeto",
  "action must be unlock, lock or release": "action debe ser unlock, lock o release",
  "action: seen, resolved or open": "action: seen, resolved u open",
  "address is outside this store's delivery zones":
    "la dirección está fuera de las zonas de entrega de esta tienda",
  "agreement not found": "contrato no encontrado",
  "allow at least one discount reason": "permite al menos un motivo de descuento",
  "already published; files are immutable, use a new version":
    "ya se publicó; los archivos no se pueden modificar, usa una versión nueva",
  "already started: only its end can change": "ya ha empezado: solo se puede cambiar su final",
  "amount in cents": "importe en céntimos",
  "amount must be a positive integer": "el importe debe ser un número entero positivo",
  "an order-ready screen has at most {PICKUP_MAX_STAGES} columns before Ready":
    "una pantalla de pedidos listos tiene como máximo {PICKUP_MAX_STAGES} columnas antes de Listo",
  "another chunk of this upload is still arriving": "aún está llegando otro fragmento de esta subida",
  "api.example sms {status} {x}: {x2}": "api.example sms {status} {x}: {x2}",
  "app release needs an artifact": "una versión de la app necesita un artefacto",
  "approve, decline or cancel": "aprobar, rechazar o cancelar",
  "at most 2000 stores at once": "como máximo 2000 tiendas a la vez",
  "at most two years at a time": "como máximo dos años a la vez",
  "auth: {denied}": "autenticación: {denied}",
  "authenticator code required": "se requiere el código de la app de autenticación",
  "auto_block must be true or false": "auto_block debe ser true o false",
  "bad JSON": "JSON incorrecto",
  "bad action": "acción incorrecta",
  "bad base32": "base32 incorrecto",
  "bad date {date}": "fecha incorrecta {date}",
  "bad json": "json incorrecto",
  "bad position": "posición incorrecta",
  "bad request": "solicitud incorrecta",
  "bad screen id": "id de pantalla incorrecto",
  "bad signature": "firma incorrecta",
  "bad status": "estado incorrecto",
  "bad store": "tienda incorrecta",
  "bad store id": "id de tienda incorrecto",
  "bad template": "plantilla incorrecta",
  "bad updates": "actualizaciones incorrectas",
  "bad voucher payment": "pago con vale incorrecto",
  "bad webhook": "webhook incorrecto",
  "basis must be last_month or last_year": "basis debe ser last_month o last_year",
  "board release needs a brand and a board release":
    "para publicar tableros se necesitan una marca y una versión de tableros",
  "body must be JSON": "el cuerpo debe ser JSON",
  "body must be JSON { data: base64 }": "el cuerpo debe ser JSON { data: base64 }",
  'body must be a release: { version, pub_date, notes?, platforms: { "<target>-<arch>": { url, signature } } }':
    'el cuerpo debe ser una versión: { version, pub_date, notes?, platforms: { "<target>-<arch>": { url, signature } } }',
  "body too large": "cuerpo demasiado grande",
  "bookings are not available on this server": "las reservas no están disponibles en este servidor",
  "brand has no menu": "la marca no tiene menú",
  "brand id {brand} belongs to another organisation": "el id de marca {brand} pertenece a otra organización",
  "brand managers release their own brand menu and boards only":
    "los gerentes de marca solo publican el menú y los tableros de su propia marca",
  "brand name required": "se requiere el nombre de la marca",
  "bundle id must look like com.example.orders": "el bundle id debe tener el formato com.example.orders",
  "campaign not found": "campaña no encontrada",
  "catalog release needs a brand": "una versión del catálogo necesita una marca",
  "catalog version must be > {version}": "la versión del catálogo debe ser > {version}",
  "challenge belongs to another account": "el desafío pertenece a otra cuenta",
  "challenge expired, try again": "el desafío ha caducado, inténtalo de nuevo",
  "channel must be web, app, kiosk or qr": "el canal debe ser web, app, kiosk o qr",
  "choose WhatsApp, SMS or email": "elige WhatsApp, SMS o email",
  "choose a brand": "elige una marca",
  "choose a channel": "elige un canal",
  "choose a different password": "elige otra contraseña",
  "choose a franchisee owner of your organisation": "elige a un propietario franquiciado de tu organización",
  "choose a picture or video from the media library for every media slide":
    "elige una imagen o un vídeo de la biblioteca multimedia para cada diapositiva multimedia",
  "choose one of the brand's wall designs": "elige uno de los diseños de mural de la marca",
  "choose pictures or videos from the library first": "elige primero imágenes o vídeos de la biblioteca",
  "choose the brand the voucher is for": "elige para qué marca es el vale",
  "choose where to publish": "elige dónde publicar",
  "chunks are at most {x}": "los fragmentos son de {x} como máximo",
  "ciphertext does not open with this key": "el texto cifrado no se abre con esta clave",
  "ciphertext too short": "texto cifrado demasiado corto",
  "client not found": "cliente no encontrado",
  "code does not match": "el código no coincide",
  "collection time must be 5–120 minutes": "el tiempo de recogida debe ser de 5–120 minutos",
  "colour must look like #c8102e": "el color debe tener el formato #c8102e",
  "confirm with your authenticator code, a recovery code or a passkey":
    "confirma con el código de tu app de autenticación, un código de recuperación o una llave de acceso",
  "could not make a unique code": "no se pudo crear un código único",
  "counter phone must be off, optional or required":
    "el teléfono en mostrador debe ser off, optional o required",
  "current password is wrong": "la contraseña actual es incorrecta",
  "customer data for {org} was sealed with another data master key ({master_id}); restore the right KORVU_DATA_MASTER_KEY / data-master-key.json":
    "los datos de clientes de {org} se sellaron con otra clave maestra de datos ({master_id}); restaura la clave correcta en KORVU_DATA_MASTER_KEY / data-master-key.json",
  "customer details are already shown for your role": "los datos del cliente ya se muestran para tu rol",
  "customer not found": "cliente no encontrado",
  "database {id} ({x}) is closed": "la base de datos {id} ({x}) está cerrada",
  "database {schema} was closed and is still being used":
    "la base de datos {schema} se cerró y se sigue usando",
  "date and counts required": "se requieren date y counts",
  "dates are YYYY-MM-DD": "las fechas son AAAA-MM-DD",
  "dates are YYYY-MM-DD and times HH:MM": "las fechas son AAAA-MM-DD y las horas HH:MM",
  "dates look like 2026-10-14": "las fechas tienen el formato 2026-10-14",
  'day "{day}": YYYY-MM-DD expected': 'día "{day}": se esperaba AAAA-MM-DD',
  "dayparts must be an object": "dayparts debe ser un objeto",
  "days: a list of day rows expected": "days: se esperaba una lista de filas de días",
  "days: each day once": "days: cada día una sola vez",
  "deactivate or move its {x} store(s) first": "desactiva o mueve primero su(s) {x} tienda(s)",
  "delivery needs customer address, lat and lng": "la entrega necesita la dirección del cliente, lat y lng",
  "deltaSum: sales come from usage()": "deltaSum: las ventas proceden de usage()",
  "discount amount threshold must be R0–R10 000": "el umbral del importe de descuento debe ser de R0–R10 000",
  "discount is more than the order total": "discount supera el total del pedido",
  "discount must be a whole number of cents": "discount debe ser un número entero de céntimos",
  "discount threshold must be 0–100%": "el umbral de descuento debe ser de 0–100%",
  "discounts must be positive and at most the order total":
    "los descuentos deben ser positivos y, como máximo, el total del pedido",
  "display_id must be text of up to 40 characters": "display_id debe ser un texto de hasta 40 caracteres",
  "document not found": "documento no encontrado",
  "document too large": "documento demasiado grande",
  "document too large (500 KB of text max)": "documento demasiado grande (máx. 500 KB de texto)",
  "draft is {status}": "el borrador está {status}",
  "draft not found": "borrador no encontrado",
  "driver_pin: 4 to 6 digits": "driver_pin: de 4 a 6 dígitos",
  "email already in use": "el email ya está en uso",
  "email is not configured on this server": "el email no está configurado en este servidor",
  "email not configured": "email no configurado",
  "embedder returned {x} vectors for {x2} passages": "el embedder devolvió {x} vectores para {x2} pasajes",
  "enter at least 6 digits of the phone number": "introduce al menos 6 dígitos del número de teléfono",
  "event must be view, cta_click or form_start": "event debe ser view, cta_click o form_start",
  "expected offset {received}": "se esperaba el offset {received}",
  "fields are short strings": "los campos son cadenas cortas",
  "file must name a .zip uploaded to /updates/files/": "file debe indicar un .zip subido a /updates/files/",
  "file must name an .apk uploaded to /updates/files/": "file debe indicar un .apk subido a /updates/files/",
  "floor plan must be an object": "el plano del local debe ser un objeto",
  "franchisor admins only": "solo administradores del franquiciador",
  "from must be on or before to": "desde debe ser igual o anterior a hasta",
  "from/to must be YYYY-MM-DD": "desde/hasta deben ser AAAA-MM-DD",
  "from/to must be YYYY-MM-DD, from first": "desde/hasta deben ser AAAA-MM-DD, primero desde",
  "give a reason — the store sees it on its tills": "indica un motivo: la tienda lo ve en sus cajas",
  "give a start date and time with the end": "indica una fecha y hora de inicio junto con las de fin",
  "give the campaign a name": "pon un nombre a la campaña",
  'give the reason (e.g. "customer asked by email on 3 Oct")':
    'indica el motivo (p. ej. "el cliente lo pidió por email el 3 oct")',
  'give the reason (e.g. "sale agreement signed 1 Oct")':
    'indica el motivo (p. ej. "contrato de compraventa firmado el 1 oct")',
  "give the segment a name": "pon un nombre al segmento",
  "graph 503": "graph 503",
  "graph {status}: {msg}": "graph {status}: {msg}",
  "halt or roll back a running release before closing it":
    "detén o revierte una versión en curso antes de cerrarla",
  "holidays: a list": "holidays: una lista",
  "icon {size} must be a PNG image": "el icono {size} debe ser una imagen PNG",
  "id (your order id) is required: up to 64 letters, digits, dots, dashes, colons or underscores":
    "id (el id de tu pedido) es obligatorio: hasta 64 letras, dígitos, puntos, guiones, signos de dos puntos o guiones bajos",
  "id is required": "id es obligatorio",
  "identity does not belong to this store": "la identidad no pertenece a esta tienda",
  "image not found": "imagen no encontrada",
  "invalid API token": "token de API no válido",
  "invalid JSON": "JSON no válido",
  "items: at least one item is required": "items: se requiere al menos un artículo",
  "items: at most 100 items": "items: como máximo 100 artículos",
  "items[{i}] must be an object": "items[{i}] debe ser un objeto",
  "items[{i}].options must be a list": "items[{i}].options debe ser una lista",
  "items[{i}].options[{j}] needs a group, an id and a quantity from 1 to 20":
    "items[{i}].options[{j}] necesita un grupo, un id y una cantidad de 1 a 20",
  "items[{i}].quantity must be a whole number from 1 to 99":
    "items[{i}].quantity debe ser un número entero de 1 a 99",
  "items[{i}].unit_price must be a whole number of cents":
    "items[{i}].unit_price debe ser un número entero de céntimos",
  'items[{i}]: {name} needs a size (group "size")': 'items[{i}]: {name} necesita un tamaño (grupo "size")',
  "items[{i}]: {x}": "items[{i}]: {x}",
  "items[{n}]: modifier {x} is not on this store's Mr D menu":
    "items[{n}]: el modificador {x} no está en el menú de Mr D de esta tienda",
  "items[{n}]: no item code": "items[{n}]: falta el código de artículo",
  "items[{n}]: option {x} is not on this store's Uber Eats menu":
    "items[{n}]: la opción {x} no está en el menú de Uber Eats de esta tienda",
  "keep between 0% and 50% back as the control group": "reserva entre el 0% y el 50% como grupo de control",
  "keep notes under 1000 characters": "las notas deben tener menos de 1000 caracteres",
  "key: the TheSportsDB key, or null to remove it": "key: la clave de TheSportsDB, o null para quitarla",
  "lat and lng required": "se requieren lat y lng",
  "layout belongs to another brand": "el diseño pertenece a otra marca",
  "lines required": "se requieren líneas",
  "location out of range": "ubicación fuera de rango",
  "logo is too large (keep it under about 200 KB)":
    "el logo es demasiado grande (que no pase de unos 200 KB)",
  "logo must be an https URL or an uploaded image": "el logo debe ser una URL https o una imagen subida",
  "malformed webhook": "webhook mal formado",
  "manifest is for {app}": "el manifiesto es para {app}",
  "measure results over 1 to 90 days": "mide los resultados en un periodo de 1 a 90 días",
  "method not allowed": "método no permitido",
  "metric {id}: unsupported aggregate with a filter": "métrica {id}: agregación no admitida con un filtro",
  "minimum order for {name} is {x}": "el pedido mínimo para {name} es de {x}",
  "minimum redemption must be 0–100 000 points": "el canje mínimo debe ser de 0–100 000 puntos",
  "missing or malformed API token": "falta el token de API o está mal formado",
  "mock {s}": "mock {s}",
  "mode must be stop or lock": "mode debe ser stop o lock",
  "month must be YYYY-MM": "el mes debe ser AAAA-MM",
  "more bytes than the size given at the start": "hay más bytes que el tamaño indicado al principio",
  "name required": "se requiere el nombre",
  "native and v must be versions like 1.0.7 or 1.0.7.2":
    "native y v deben ser versiones como 1.0.7 o 1.0.7.2",
  "never opened on this worker": "nunca se abrió en este worker",
  "new password must be at least 12 characters": "la nueva contraseña debe tener al menos 12 caracteres",
  "no Anthropic API key is set (Platform → Settings)":
    "no hay ninguna clave de API de Anthropic configurada (Plataforma → Ajustes)",
  "no Google account is linked": "no hay ninguna cuenta de Google vinculada",
  "no Google account known for {name}": "no se conoce ninguna cuenta de Google para {name}",
  "no WhatsApp number for {brandId}": "no hay número de WhatsApp para {brandId}",
  "no WhatsApp settings for phone number ID {phoneNumberId}":
    "no hay ajustes de WhatsApp para el Phone number ID {phoneNumberId}",
  "no brand on this account": "no hay ninguna marca en esta cuenta",
  "no data master key: set KORVU_DATA_MASTER_KEY or restore {file}":
    "no hay clave maestra de datos: configura KORVU_DATA_MASTER_KEY o restaura {file}",
  "no link for {ref}": "no hay enlace para {ref}",
  "no menu published for this store": "no hay ningún menú publicado para esta tienda",
  "no menu published yet": "aún no hay ningún menú publicado",
  "no one in this segment has said yes to {x} specials":
    "nadie de este segmento ha aceptado recibir promociones por {x}",
  "no passkeys for {rpId} on this account: use your authenticator app or an emailed code":
    "no hay llaves de acceso para {rpId} en esta cuenta: usa tu app de autenticación o un código enviado por email",
  "no passkeys for {rpId} on this account: use your authenticator code":
    "no hay llaves de acceso para {rpId} en esta cuenta: usa el código de tu app de autenticación",
  "no passkeys on this account": "no hay llaves de acceso en esta cuenta",
  "no release": "no hay ninguna versión",
  "no release published for this app": "no hay ninguna versión publicada para esta app",
  "no release {x}": "no existe la versión {x}",
  "no sms provider": "no hay proveedor de sms",
  "no stores in that target": "no hay tiendas en ese destino",
  "no stores match": "ninguna tienda coincide",
  "no stores on this account": "no hay tiendas en esta cuenta",
  "no stores to release to": "no hay tiendas en las que publicar la versión",
  "no such lead": "ese cliente potencial no existe",
  "no targets given": "no se indicaron destinos",
  "no till web update {x} is published": "no hay publicada ninguna actualización web de caja {x}",
  "no user with email {email}": "no hay ningún usuario con el email {email}",
  "not JSON": "no es JSON",
  "not a PNG, JPEG or WebP file": "no es un archivo PNG, JPEG ni WebP",
  "not a Stripe event": "no es un evento de Stripe",
  "not a service account key": "no es una clave de cuenta de servicio",
  "not allowed": "no permitido",
  "not allowed to change this brand": "no tienes permiso para cambiar esta marca",
  "not allowed to change this store": "no tienes permiso para cambiar esta tienda",
  "not allowed to create a {role}": "no tienes permiso para crear un {role}",
  "not allowed to decide this": "no tienes permiso para decidir esto",
  "not allowed to make this user a {role}": "no tienes permiso para convertir a este usuario en {role}",
  "not allowed: releases": "no permitido: versiones",
  "not allowed: till app releases": "no permitido: versiones de la app de caja",
  "not allowed: {action}": "no permitido: {action}",
  "not available in a support session": "no disponible en una sesión de soporte",
  "not found": "no encontrado",
  "not from korvu.example": "no procede de korvu.example",
  "not live": "no está activo",
  "not published yet": "aún no se ha publicado",
  "not your access": "no es tu acceso",
  "not your brand": "no es tu marca",
  "off-site backup is not available on this server":
    "la copia de seguridad externa no está disponible en este servidor",
  "ollama embed {status}": "ollama embed {status}",
  "ollama {status}": "ollama {status}",
  "one Postgres URL per process": "una sola URL de Postgres por proceso",
  "only a franchisor admin can change the organisation":
    "solo un administrador del franquiciador puede cambiar la organización",
  "only a franchisor admin or the store owner can connect tills":
    "solo un administrador del franquiciador o el propietario de la tienda pueden conectar cajas",
  "only franchisor admins can re-index a document":
    "solo los administradores del franquiciador pueden reindexar un documento",
  "only its owner changes this campaign": "solo su propietario cambia esta campaña",
  "only its owner changes this segment": "solo su propietario cambia este segmento",
  "only its owner deletes this segment": "solo su propietario elimina este segmento",
  "only the brand changes its board schedules": "solo la marca cambia la programación de sus tableros",
  "only the brand designs board templates": "solo la marca diseña plantillas de tablero",
  "only the brand designs its menu boards": "solo la marca diseña sus tableros de menú",
  "only the brand manages its board media": "solo la marca gestiona los archivos multimedia de sus tableros",
  "only the brand publishes its menu boards": "solo la marca publica sus tableros de menú",
  "only the brand runs staged rollouts": "solo la marca hace despliegues por fases",
  "only the brand schedules promos": "solo la marca programa promociones",
  "only the brand sets this for all its stores": "solo la marca configura esto para todas sus tiendas",
  "only the brand uploads its board media": "solo la marca sube los archivos multimedia de sus tableros",
  "only the franchisor or the brand manager can change brand settings":
    "solo el franquiciador o el gerente de marca pueden cambiar los ajustes de la marca",
  "only the franchisor's admins delete a customer":
    "solo los administradores del franquiciador eliminan a un cliente",
  "only the franchisor's admins export a customer's data":
    "solo los administradores del franquiciador exportan los datos de un cliente",
  "only the franchisor's admins set customer data retention":
    "solo los administradores del franquiciador fijan el plazo de conservación de los datos de clientes",
  "only the franchisor's admins transfer stores":
    "solo los administradores del franquiciador traspasan tiendas",
  "only the organisation admin manages shared media":
    "solo el administrador de la organización gestiona los archivos multimedia compartidos",
  "only the organisation admin uploads shared media":
    "solo el administrador de la organización sube archivos multimedia compartidos",
  "only the owner level can delete this document":
    "solo el nivel propietario de este documento puede eliminarlo",
  "only your organisation's admins manage Korvu support access":
    "solo los administradores de tu organización gestionan el acceso de soporte de Korvu",
  "only your organisation's admins see this": "esto solo lo ven los administradores de tu organización",
  "order details missing (real adapter must fetch resource_href)":
    "faltan los detalles del pedido (el adaptador real debe obtener resource_href)",
  "order has no items": "el pedido no tiene artículos",
  "order not found": "pedido no encontrado",
  "order submission is not available on this cloud": "el envío de pedidos no está disponible en esta nube",
  "org not found": "organización no encontrada",
  "org required": "se requiere la organización",
  "orgWhatsApp: no Graph port": "orgWhatsApp: no hay puerto de Graph",
  "otp_code: 6 digits": "otp_code: 6 dígitos",
  "owner_password: at least 16 characters": "owner_password: al menos 16 caracteres",
  "part, parts and sha256 are required": "se requieren part, parts y sha256",
  "passkey belongs to another account": "la llave de acceso pertenece a otra cuenta",
  "passkey not accepted": "llave de acceso no aceptada",
  "passkey not accepted: {x}": "llave de acceso no aceptada: {x}",
  "password is wrong": "la contraseña es incorrecta",
  "password must be at least 10 characters": "la contraseña debe tener al menos 10 caracteres",
  "paste reviews or choose a CSV file": "pega las reseñas o elige un archivo CSV",
  "pct must be between -90 and 500": "pct debe estar entre -90 y 500",
  "percent must be 1-100": "el porcentaje debe ser de 1-100",
  "pick a brand": "elige una marca",
  "pick a region": "elige una región",
  "pick at most 400 days": "elige como máximo 400 días",
  "pick at most {MAX_DAYS} days": "elige como máximo {MAX_DAYS} días",
  "pickup_at must be an ISO 8601 date and time, e.g. 2026-10-26T18:30:00+02:00":
    "pickup_at debe ser una fecha y hora ISO 8601, p. ej. 2026-10-26T18:30:00+02:00",
  "platform must be ubereats or mrd": "platform debe ser ubereats o mrd",
  "platforms must be ubereats and/or mrd": "platforms debe ser ubereats y/o mrd",
  "points expiry must be 30–3650 days, or never":
    "la caducidad de los puntos debe ser de 30–3650 días, o nunca",
  "points per rand must be 0–10": "los puntos por rand deben ser 0–10",
  "prepare() takes exactly one statement": "prepare() admite exactamente una sentencia",
  "price override threshold must be 0–100%": "el umbral de cambio manual de precio debe ser de 0–100%",
  "privacy policy": "política de privacidad",
  "products must be an object": "products debe ser un objeto",
  "project_id, client_email or private_key missing": "falta project_id, client_email o private_key",
  "promo must end after it starts": "la promoción debe terminar después de empezar",
  "pub must be an Ed25519 public key (base64url)": "pub debe ser una clave pública Ed25519 (base64url)",
  "publish board releases from Menu boards (staged)":
    "publica las versiones de tableros desde Tableros de menú (por fases)",
  "publish your own store's scenes one store at a time":
    "publica las escenas propias de tu tienda en una sola tienda cada vez",
  "publish_menu is true or false.": "publish_menu es true o false.",
  "q required": "se requiere q",
  "rate limit exceeded": "límite de frecuencia superado",
  "rate_per_min must be a whole number from 1 to {MAX_RATE_PER_MIN}":
    "rate_per_min debe ser un número entero de 1 a {MAX_RATE_PER_MIN}",
  "redemption_id required": "se requiere redemption_id",
  "ref: 1 to 80 letters, digits or . _ : -": "ref: de 1 a 80 letras, dígitos o . _ : -",
  "refusing to write outside {dir}: {rel}": "no se escribirá fuera de {dir}: {rel}",
  "region name required": "se requiere el nombre de la región",
  "region {id} is locked by the brand": "la región {id} está bloqueada por la marca",
  "release is {state}": "la versión está {state}",
  "release not found": "versión no encontrada",
  "release the Android and iPhone web update on its own, not with desktop builds":
    "publica la actualización web para Android y iPhone por separado, no con las builds de escritorio",
  "release {name} is still running": "la versión {name} sigue en curso",
  "replayed request": "solicitud repetida",
  "review_phone: not a phone number": "review_phone: no es un número de teléfono",
  "reward SMS is off, no_app or always": "el SMS de recompensa es off, no_app o always",
  "rollout_pct must be 0 to 100": "rollout_pct debe ser de 0 a 100",
  "s are": "s están",
  "scope {scope} required": "se requiere el ámbito {scope}",
  "scopes required": "se requieren ámbitos",
  "search by meaning is not set up on this server":
    "la búsqueda por significado no está configurada en este servidor",
  "segment not found": "segmento no encontrado",
  "service must be delivery or collection": "service debe ser delivery o collection",
  "services must be an object": "services debe ser un objeto",
  "session required": "se requiere una sesión",
  "set between 6 and 120 months after the last visit, or keep customer details":
    "indica entre 6 y 120 meses tras la última visita, o conserva los datos de los clientes",
  "set the points per R1 paid before switching rewards on at the tills":
    "fija los puntos por cada R1 pagado antes de activar las recompensas en las cajas",
  "sha256 does not match the uploaded file": "sha256 no coincide con el archivo subido",
  "sha256 mismatch; upload again": "sha256 no coincide; vuelve a subir el archivo",
  "sha256 must be 64 hex characters": "sha256 debe tener 64 caracteres hexadecimales",
  "sha256 or size does not match the uploaded file": "sha256 o size no coincide con el archivo subido",
  "sign in required": "se requiere iniciar sesión",
  "sign-in expired, enter your password again":
    "el inicio de sesión ha caducado, vuelve a introducir tu contraseña",
  "signature does not match a key in this build": "la firma no coincide con ninguna clave de esta build",
  "size required": "se requiere el tamaño",
  "sms {status}": "sms {status}",
  "snapshot of {x} failed (exit {c})": "falló la instantánea de {x} (código de salida {c})",
  "someone else must approve your own request": "tu propia solicitud debe aprobarla otra persona",
  "source: lower-case letters, digits and dashes": "source: minúsculas, dígitos y guiones",
  "staff_pin: 4 or 6 digits": "staff_pin: 4 o 6 dígitos",
  "staged rollouts are not available on this server":
    "los despliegues por fases no están disponibles en este servidor",
  "standards: a list of roles": "standards: una lista de roles",
  "stations must be an object": "stations debe ser un objeto",
  "stock usage: period too long": "consumo de stock: periodo demasiado largo",
  "store belongs to another brand": "la tienda pertenece a otra marca",
  "store code {code} is already used": "el código de tienda {code} ya está en uso",
  "store id {sid} already belongs to another organisation":
    "el id de tienda {sid} ya pertenece a otra organización",
  "store id {store} belongs to another organisation": "el id de tienda {store} pertenece a otra organización",
  "store is closed": "la tienda está cerrada",
  "store managers can set open, busy or paused":
    "los gerentes de tienda pueden poner el estado abierto, ocupado o en pausa",
  "store name required": "se requiere el nombre de la tienda",
  "store not found": "tienda no encontrada",
  "store, from and to (ms, at most 92 days)": "store, from y to (ms, como máximo 92 días)",
  "support email is not valid": "el email de soporte no es válido",
  "support sessions cannot change this user's settings":
    "las sesiones de soporte no pueden cambiar los ajustes de este usuario",
  "switch_over: YYYY-MM-DD or null": "switch_over: AAAA-MM-DD o null",
  "that email address does not look right": "esa dirección de email no parece correcta",
  "that email already has an HQ sign-in: choose the existing franchisee instead":
    "ese email ya tiene acceso a HQ: elige al franquiciado existente en su lugar",
  "that franchisee already owns this store": "ese franquiciado ya es el propietario de esta tienda",
  "that window is already over": "esa franja ya ha terminado",
  "the brand does not let stores make their own wall scenes":
    "la marca no permite que las tiendas creen sus propias escenas de mural",
  "the end must be after the start": "el final debe ser posterior al inicio",
  "the hand-over time cannot be in the past": "la hora del traspaso no puede estar en el pasado",
  "the new owner's email address is needed": "se necesita el email del nuevo propietario",
  "the platform console is for Korvu staff": "la consola de plataforma es para el personal de Korvu",
  "the reward voucher must be valid for 7 to 1095 days":
    "el vale de recompensa debe ser válido entre 7 y 1095 días",
  "the reward voucher must be worth R1 to R10 000": "el vale de recompensa debe valer de R1 a R10 000",
  "the reward voucher needs a number of points from 1 to 1 000 000":
    "el vale de recompensa necesita un número de puntos de 1 a 1 000 000",
  "the start date is after the end date": "la fecha de inicio es posterior a la de fin",
  "the till said no": "la caja lo rechazó",
  "the till was offline": "la caja estaba sin conexión",
  "these {x}": "estos {x}",
  "this brand has no store to preview with": "esta marca no tiene ninguna tienda para la vista previa",
  "this build has no OTA public key — run tools/publish-ota keygen, then make a store release":
    "esta build no tiene clave pública OTA: ejecuta tools/publish-ota keygen y crea después una versión para la tienda de apps",
  "this cloud database cannot delete stores": "esta base de datos en la nube no puede eliminar tiendas",
  "this code is wrong or has expired: create a new one in HQ":
    "este código es incorrecto o ha caducado: crea uno nuevo en HQ",
  "this code is wrong or has expired: on the store's till, choose Link this store to head office again":
    "este código es incorrecto o ha caducado: en la caja de la tienda, vuelve a elegir Vincular esta tienda a la central",
  "this passkey is already registered": "esta llave de acceso ya está registrada",
  "this passkey was made for {x}: sign in with your password here, then add a passkey for this address in My account":
    "esta llave de acceso se creó para {x}: inicia sesión aquí con tu contraseña y añade después una llave de acceso para esta dirección en Mi cuenta",
  "this request was not signed by the store": "esta solicitud no la firmó la tienda",
  "this schedule is {state}": "esta programación está {state}",
  "this store already has a transfer waiting": "esta tienda ya tiene un traspaso pendiente",
  "this store is already linked to head office": "esta tienda ya está vinculada a la central",
  "this till's date and time are wrong: correct them and try again":
    "la fecha y la hora de esta caja son incorrectas: corrígelas e inténtalo de nuevo",
  "till_code: 8 letters or digits": "till_code: 8 letras o dígitos",
  "title and body required": "se requieren title y body",
  "title and data (base64 PDF) required": "se requieren title y data (PDF en base64)",
  "too large": "demasiado grande",
  "too many": "demasiados",
  "too many attempts from this network, try again later":
    "demasiados intentos desde esta red, inténtalo de nuevo más tarde",
  "too many attempts, try again in 15 minutes": "demasiados intentos, inténtalo de nuevo en 15 minutos",
  "too many attempts: wait 15 minutes": "demasiados intentos: espera 15 minutos",
  "too many discounts": "demasiados descuentos",
  "too many lines": "demasiadas líneas",
  "too many vouchers": "demasiados vales",
  "too many wrong codes: wait 15 minutes": "demasiados códigos incorrectos: espera 15 minutos",
  "transfer not found": "traspaso no encontrado",
  "turn on two-factor first": "activa primero la verificación en dos pasos",
  "two screens are in the same place": "hay dos pantallas en el mismo sitio",
  "two-factor is already on": "la verificación en dos pasos ya está activada",
  "two-factor is not on": "la verificación en dos pasos no está activada",
  "unexpected icon size {size}": "tamaño de icono inesperado {size}",
  "unknown address {host}": "dirección desconocida {host}",
  "unknown approval": "aprobación desconocida",
  "unknown brand": "marca desconocida",
  "unknown brand {brand}": "marca desconocida {brand}",
  "unknown channel {channel}": "canal desconocido {channel}",
  "unknown channel {x}": "canal desconocido {x}",
  "unknown checkout": "proceso de pago desconocido",
  "unknown ciphertext version": "versión de texto cifrado desconocida",
  "unknown client": "cliente desconocido",
  "unknown consent wording {version}": "texto de consentimiento desconocido {version}",
  "unknown customer": "cliente desconocido",
  "unknown design": "diseño desconocido",
  "unknown download": "descarga desconocida",
  "unknown download {k}": "descarga desconocida {k}",
  "unknown driver": "repartidor desconocido",
  "unknown error": "error desconocido",
  "unknown field: {x}": "campo desconocido: {x}",
  "unknown instance": "instancia desconocida",
  "unknown organisation": "organización desconocida",
  "unknown organisation {orgId}": "organización desconocida {orgId}",
  "unknown passkey": "llave de acceso desconocida",
  "unknown payment": "pago desconocido",
  "unknown region": "región desconocida",
  "unknown region {id}": "región desconocida {id}",
  "unknown release {id}": "versión desconocida {id}",
  "unknown request": "solicitud desconocida",
  "unknown reseller": "revendedor desconocido",
  "unknown run": "ejecución desconocida",
  "unknown schedule": "programación desconocida",
  "unknown scope {s}": "ámbito desconocido {s}",
  "unknown screen": "pantalla desconocida",
  "unknown section {section}": "sección desconocida {section}",
  "unknown session": "sesión desconocida",
  "unknown shift": "turno desconocido",
  "unknown store": "tienda desconocida",
  "unknown store design": "diseño de tienda desconocido",
  "unknown store {id}": "tienda desconocida {id}",
  "unknown store {store}": "tienda desconocida {store}",
  "unknown store {x}": "tienda desconocida {x}",
  "unknown support request": "solicitud de soporte desconocida",
  "unknown template": "plantilla desconocida",
  "unknown time zone {tz}": "zona horaria desconocida {tz}",
  "unknown user": "usuario desconocido",
  "unknown wall": "mural desconocido",
  "unknown {kind} {id}": "{kind} desconocido {id}",
  "unknown {source} store {storeExt}": "tienda de {source} desconocida {storeExt}",
  "up to 5 ordering domains": "hasta 5 dominios de pedidos",
  "upload incomplete: {received} of {size} bytes": "subida incompleta: {received} de {size} bytes",
  "upload {file} to /updates/files/ first": "sube primero {file} a /updates/files/",
  "use My account to change your own sign-in methods":
    "usa Mi cuenta para cambiar tus propios métodos de inicio de sesión",
  "use your authenticator app or passkey": "usa tu app de autenticación o tu llave de acceso",
  "valid email required": "se requiere un email válido",
  "verify token mismatch": "el token de verificación no coincide",
  "version and items are required": "se requieren version e items",
  "version must look like 1.2.3": "la versión debe tener el formato 1.2.3",
  "version {version} is not newer than the published {top}":
    "la versión {version} no es más reciente que la publicada, {top}",
  "versionCode must be a positive integer": "versionCode debe ser un número entero positivo",
  "versionCode {versionCode} is older than the published {versionCode2}":
    "versionCode {versionCode} es anterior al publicado, {versionCode2}",
  "versionName is required": "versionName es obligatorio",
  "voucher not found": "vale no encontrado",
  "vouchers and discounts are more than the order total":
    "los vales y los descuentos superan el total del pedido",
  "vouchers need online ordering": "los vales requieren los pedidos online",
  "week: the Monday (YYYY-MM-DD)": "week: el lunes (AAAA-MM-DD)",
  "worker stopped": "worker detenido",
  "write a note first": "escribe primero una nota",
  "write the offer (what the message says)": "escribe la oferta (lo que dice el mensaje)",
  "wrong authenticator or recovery code": "código de autenticación o de recuperación incorrecto",
  "wrong code: use the one in the newest email": "código incorrecto: usa el del email más reciente",
  "wrong email or password": "email o contraseña incorrectos",
  "year 2000 to 2100": "año de 2000 a 2100",
  "you can't change this store's boards": "no puedes cambiar los tableros de esta tienda",
  "you can't change {name}'s boards": "no puedes cambiar los tableros de {name}",
  "you cannot change your own role or scope": "no puedes cambiar tu propio rol ni tu ámbito",
  "your access does not include customer details": "tu acceso no incluye los datos de los clientes",
  "your access does not include customer marketing": "tu acceso no incluye el marketing para clientes",
  "your access does not include importing reviews": "tu acceso no incluye la importación de reseñas",
  "your role can read the SOP library but not add to it":
    "tu rol permite leer la biblioteca de SOP, pero no añadirle nada",
  "your role cannot search by customer phone": "tu rol no permite buscar por el teléfono del cliente",
  "zone {name}: a peak zone needs a window":
    "zona {name}: una zona de horas punta necesita una franja horaria",
  "zone {name}: fee and minimum order are whole cents":
    "zona {name}: la tarifa y el pedido mínimo van en céntimos enteros",
  "zone {x}: polygon needs 3+ [lng, lat] points": "zona {x}: el polígono necesita 3 o más puntos [lng, lat]",
  "{badMail} is not an email address": "{badMail} no es una dirección de email",
  "{bad} is not an email address": "{bad} no es una dirección de email",
  "{bm} is not over yet": "{bm} aún no ha terminado",
  "{b} is not a brand of this organisation.": "{b} no es una marca de esta organización.",
  "{clash} is already used by another brand": "{clash} ya lo usa otra marca",
  "{code}: give daypart times": "{code}: indica los tiempos por franja horaria",
  "{code}: up to 40 characters, no commas or quotes": "{code}: hasta 40 caracteres, sin comas ni comillas",
  "{c} is charged in whole units: {x} has cents": "{c} se cobra en unidades enteras: {x} tiene céntimos",
  "{device} has no device key yet: it gets one the next time it connects to head office with an up-to-date Korvu Till app. Until then its device menu opens with a manager's PIN.":
    "{device} aún no tiene clave de dispositivo: la recibirá la próxima vez que se conecte a la central con una app Korvu Till actualizada. Hasta entonces, su menú de dispositivo se abre con el PIN de un gerente.",
  "{device} is blocked. Unblock it first.": "{device} está bloqueado. Desbloquéalo primero.",
  "{d} is not a valid domain": "{d} no es un dominio válido",
  "{email} is linked to a different Google account. Sign in with your email and password, or with that Google account.":
    "{email} está vinculado a otra cuenta de Google. Inicia sesión con tu correo y contraseña, o con esa cuenta de Google.",
  "{file} shrank while uploading": "{file} se redujo durante la subida",
  "{host} is waiting for DNS: check it first": "{host} está a la espera del DNS: compruébalo primero",
  "{host} points somewhere else ({found}). Point it at {target} with a CNAME record.":
    "{host} apunta a otro sitio ({found}). Haz que apunte a {target} con un registro CNAME.",
  "{id}: seats must be 1 to 30": "{id}: las plazas deben ser de 1 a 30",
  "{id}: unknown shape": "{id}: forma desconocida",
  "{keyEnv} is not set": "{keyEnv} no está configurado",
  "{k} colour must look like #c8102e": "el color {k} debe tener el formato #c8102e",
  "{k} must be a PNG image": "{k} debe ser una imagen PNG",
  "{k} must be between {x} and 3650 days{x2}": "{k} debe estar entre {x} y 3650 días{x2}",
  "{k} must be on or off": "{k} debe ser on u off",
  "{k}: an account code is up to 30 characters, no commas or quotes":
    "{k}: un código de cuenta tiene hasta 30 caracteres, sin comas ni comillas",
  "{k}: file must name a file in /updates/files/": "{k}: file debe indicar un archivo de /updates/files/",
  "{k}: up to 30 characters, no commas or quotes": "{k}: hasta 30 caracteres, sin comas ni comillas",
  "{k}: upload {file} to /updates/files/ first": "{k}: sube primero {file} a /updates/files/",
  "{label} is switched off for {name}.": "{label} está desactivado para {name}.",
  "{label} is switched off. A franchisor admin switches it on in Organisation → Loss and margin tools.":
    "{label} está desactivado. Un administrador del franquiciador lo activa en Organización → Herramientas de pérdidas y margen.",
  "{label} target must be between R1 and R10 000 000":
    "el objetivo de {label} debe estar entre R1 y R10 000 000",
  '{label}: "{label2}" must be from {min} to {max}': '{label}: "{label2}" debe estar entre {min} y {max}',
  "{label}: an amount from R0 to R1 000 000": "{label}: un importe de R0 a R1 000 000",
  "{label}: on or off": "{label}: activado o desactivado",
  "{label}: pick a province": "{label}: elige una provincia",
  "{label}: red must be {x} amber": "{label}: el rojo debe estar {x} el ámbar",
  "{l}: an hour 0-23 expected": "{l}: se esperaba una hora 0-23",
  "{name} and {name2} have the same PIN": "{name} y {name2} tienen el mismo PIN",
  "{name} belongs to another brand": "{name} pertenece a otra marca",
  "{name} can't be ordered here": "{name} no se puede pedir aquí",
  "{name} has no batch recipe": "{name} no tiene receta de lote",
  "{name} has no earlier board release": "{name} no tiene ninguna versión anterior de tableros",
  "{name} is a {kind}, not a {kind2}": "{name} es un {kind}, no un {kind2}",
  "{name} is already viewing this {x}": "{name} ya está viendo este {x}",
  "{name} is not a store of the brands this key may use.":
    "{name} no es una tienda de las marcas que puede usar esta clave.",
  "{name} is not a {x} store": "{name} no es una tienda {x}",
  "{name} is not archived.": "{name} no está archivado.",
  "{name} is on a trip. Switch them off when they are back":
    "{name} está de reparto. Desactívalo cuando vuelva",
  "{name} is ordered at the counter": "{name} se pide en el mostrador",
  "{name} is sold out": "{name} está agotado",
  "{name} must be a date (YYYY-MM-DD)": "{name} debe ser una fecha (YYYY-MM-DD)",
  "{name} needs a PIN": "{name} necesita un PIN",
  "{name} not found": "{name} no encontrado",
  "{name} requires their approval before Korvu opens their settings. Request support access on the client page.":
    "{name} exige dar su aprobación antes de que Korvu abra sus ajustes. Solicita acceso de soporte en la página del cliente.",
  "{name} requires their approval before {by} opens their HQ. Request support access on the client page.":
    "{name} exige dar su aprobación antes de que {by} abra su HQ. Solicita acceso de soporte en la página del cliente.",
  "{name}: VAT is standard, zero or exempt": "{name}: el IVA es general, cero o exento",
  "{name}: choose email, the Owner app or both": "{name}: elige email, la app Owner o ambos",
  "{name}: choose who gets it": "{name}: elige quién lo recibe",
  "{name}: give a GL account code (up to 30 characters, no commas or quotes)":
    "{name}: indica un código de cuenta contable (hasta 30 caracteres, sin comas ni comillas)",
  "{name}: the email address is not valid": "{name}: la dirección de email no es válida",
  "{name}: the phone number is not valid (e.g. 082 123 4567)":
    "{name}: el número de teléfono no es válido (p. ej. 082 123 4567)",
  "{nm} is already a driver at this store": "{nm} ya es repartidor en esta tienda",
  "{ownerEmail} is already a login in another organisation":
    "{ownerEmail} ya es un acceso de otra organización",
  "{role}: minimum people 0 to 20": "{role}: mínimo de personas de 0 a 20",
  "{role}: most people from the minimum to 50": "{role}: máximo de personas entre el mínimo y 50",
  "{role}: per hour must be 0 or more": "{role}: el valor por hora debe ser 0 o más",
  "{secs} seconds": "{secs} segundos",
  "{service} is not offered on {channel} at this store":
    "{service} no se ofrece por {channel} en esta tienda",
  "{sku} is not on this store's {platform} menu": "{sku} no está en el menú de {platform} de esta tienda",
  "{sku}: give station times": "{sku}: indica los tiempos por estación",
  "{source} hqToken is still the example placeholder; set a long random string":
    "el hqToken de {source} sigue siendo el valor de ejemplo; pon una cadena aleatoria larga",
  "{source} must set hqToken (a long random string); the server will not start without one":
    "{source} debe definir hqToken (una cadena aleatoria larga); el servidor no arrancará sin él",
  "{source} not configured for {store}": "{source} no está configurado para {store}",
  "{store} is listed twice": "{store} aparece dos veces",
  "{s} is not a store of this organisation.": "{s} no es una tienda de esta organización.",
  "{to} is not empty: restore into an empty folder, or pass --force to write over it.":
    "{to} no está vacío: restaura en una carpeta vacía, o usa --force para sobrescribirlo.",
  "{what} is not what the backup wrote (it was changed in the bucket by someone without the backup passphrase?): restore stopped.":
    "{what} no es lo que escribió la copia de seguridad (¿alguien sin la frase de contraseña de la copia lo cambió en el bucket?): restauración detenida.",
  "{what} is too long (max {max})": "{what} es demasiado largo (máx. {max})",
  "{what} must be a whole number": "{what} debe ser un número entero",
  "{what} must be a whole number from 0 to {max}": "{what} debe ser un número entero de 0 a {max}",
  "{what} needs a name (up to {max} characters)": "{what} necesita un nombre (hasta {max} caracteres)",
  "{what}: a count of 0 or more expected": "{what}: se esperaba un recuento de 0 o más",
  "{what}: an object expected": "{what}: se esperaba un objeto",
  "{what}: give a time between {MIN_S} seconds and 2 hours":
    "{what}: indica un tiempo de entre {MIN_S} segundos y 2 horas",
  "{what}: whole cents expected": "{what}: se esperaban céntimos enteros",
  "{where}: the data master key must be 32 bytes, base64-encoded":
    "{where}: la clave maestra de datos debe tener 32 bytes, codificados en base64",
  "{x} KB is over the 700 KB limit (install ImageMagick, or resize the picture first)":
    "{x} KB supera el límite de 700 KB (instala ImageMagick o reduce primero la imagen)",
  "{x} can be up to {x2} (this one is {x3}).": "{x}: el máximo es {x2} (este archivo tiene {x3}).",
  "{x} can be up to {x2}.": "{x}: el máximo es {x2}.",
  "{x} minutes": "{x} minutos",
  "{x} must be a colour like #1e7a3c": "{x} debe ser un color como #1e7a3c",
  "{x} must be an https link": "{x} debe ser un enlace https",
  "{x} must be from {min} to {max}": "{x} debe estar entre {min} y {max}",
  "{x} off for this store (HQ → Planning → Settings)":
    "{x} desactivado para esta tienda (HQ → Planificación → Ajustes)",
  "{x} store{x2} still on {name}. Move {x3} to another menu first.":
    "{x} tienda{x2} aún en {name}. Mueve primero {x3} a otro menú.",
};

export default texts;
