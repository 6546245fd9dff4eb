// What head office answers, in Portuguese.
import type { TextCatalogue } from "#core";

const texts: TextCatalogue = {
  " and {x} more": " e mais {x}",
  '"Ask a question" is switched off for your organisation. A franchisor admin can turn it on in Organisation → AI.':
    '"Fazer uma pergunta" está desligado para a sua organização. Um administrador do franqueador pode ligá-lo em Organização → IA.',
  '"Ask a question" isn\'t set up on this server.':
    '"Fazer uma pergunta" não está configurado neste servidor.',
  '"Ask" is switched off for your organisation. A franchisor admin can turn it on in Organisation → AI.':
    '"Perguntar" está desligado para a sua organização. Um administrador do franqueador pode ligá-lo em Organização → IA.',
  '"Ask" isn\'t set up on this server.': '"Perguntar" não está configurado neste servidor.',
  '"{display}" is not a phone number.': '"{display}" não é um número de telefone.',
  '"{id}" is not a phone number ID: copy the Phone number ID from the API Setup page in Meta (not the phone number itself).':
    '"{id}" não é um ID de número de telefone: copie o Phone number ID da página API Setup na Meta (não o próprio número de telefone).',
  '"{label}" can\'t be combined with {x}.': 'Não é possível combinar "{label}" com {x}.',
  '"{label}" filter can\'t be combined with these measures.':
    'O filtro "{label}" não pode ser combinado com estas medidas.',
  "\"{name}\" is one of head office's locations. Give the store's own location another code.":
    '"{name}" é um dos locais da sede. Dê outro código ao local próprio da loja.',
  '"{t}" is not a template name: Meta template names are lowercase letters, numbers and underscores.':
    '"{t}" não é um nome de modelo: os nomes de modelos da Meta têm letras minúsculas, números e sublinhados.',
  "(no id)": "(sem id)",
  "(no sku)": "(sem SKU)",
  ", or 0 to keep": ", ou 0 para manter",
  "A Google account is named accounts/<number>.": "Uma conta Google chama-se accounts/<número>.",
  "A Google location is named locations/<number>.": "Uma localização Google chama-se locations/<número>.",
  "A Mr D group id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "Um ID de grupo do Mr D tem até 64 letras, dígitos, pontos, hífenes, dois-pontos ou sublinhados.",
  "A bucket name is 3 to 63 lowercase letters, digits, dots and hyphens.":
    "O nome de um bucket tem 3 a 63 letras minúsculas, dígitos, pontos e hífenes.",
  "A charge to a customer account cannot be changed here. Refund it to the account on the till, or credit the account in HQ → Customers → Accounts.":
    "Um débito numa conta de cliente não pode ser alterado aqui. Reembolse-o para a conta no caixa, ou credite a conta em HQ → Clientes → Contas.",
  "A code was just sent: wait half a minute before asking for another.":
    "Acabou de ser enviado um código: aguarde meio minuto antes de pedir outro.",
  "A custom period needs a start and end date.":
    "Um período personalizado precisa de uma data de início e de fim.",
  "A deposit of {x} was already recorded on {x2}": "Já foi registado um sinal de {x} em {x2}",
  "A different Korvu operator must confirm break-glass access.":
    "O acesso de emergência tem de ser confirmado por outro operador Korvu.",
  "A fixed uplift is 0 to R1 000 per item, in cents.":
    "Um acréscimo fixo vai de 0 a R1 000 por item, em cêntimos.",
  "A header row and at least one balance: staff,kind,days,as_of":
    "Uma linha de cabeçalho e pelo menos um saldo: staff,kind,days,as_of",
  "A mandatory course cannot be switched off": "Um curso obrigatório não pode ser desativado",
  "A pack needs a name and how many units are in it":
    "Uma embalagem precisa de um nome e do número de unidades que contém",
  "A percentage from 1 to 100": "Uma percentagem de 1 a 100",
  "A percentage uplift is 0 to 100, with at most one decimal.":
    "Um acréscimo percentual vai de 0 a 100, com uma casa decimal no máximo.",
  "A photo is a JPEG, PNG or WebP data URL": "Uma foto é um URL de dados JPEG, PNG ou WebP",
  "A pivot needs exactly two breakdowns (rows and columns).":
    "Uma tabela dinâmica precisa de exatamente duas divisões (linhas e colunas).",
  "A published course does not change: make a new version":
    "Um curso publicado não se altera: crie uma nova versão",
  "A published template does not change: make a new version":
    "Um modelo publicado não se altera: crie uma nova versão",
  "A reseller's own organisation cannot move.": "A organização do próprio revendedor não pode ser movida.",
  "A standing code is 8 letters or digits": "Um código fixo tem 8 letras ou dígitos",
  "A store needs --lat and --lng": "Uma loja precisa de --lat e --lng",
  "A store needs a region (--region-id / --region-name)":
    "Uma loja precisa de uma região (--region-id / --region-name)",
  "A swap for this shift is already waiting for a manager":
    "Já há uma troca deste turno à espera de um gerente",
  "A {status} quote can't be marked {status2}": "Um orçamento {status} não pode ser marcado como {status2}",
  "A {status} quote can't become an order": "Um orçamento {status} não pode passar a pedido",
  "AI is not set up on this server": "A IA não está configurada neste servidor",
  "AI is not set up on this server.": "A IA não está configurada neste servidor.",
  "AI is off for this organisation": "A IA está desligada para esta organização",
  "AI is set in the server environment (ANTHROPIC_API_KEY). Change it there, or remove it to manage AI here.":
    "A IA está definida no ambiente do servidor (ANTHROPIC_API_KEY). Altere-a lá, ou remova-a para gerir a IA aqui.",
  "AI isn't set up on this server yet, so menus can't be read from a file. Use a spreadsheet import instead.":
    "A IA ainda não está configurada neste servidor, pelo que não é possível ler menus de um ficheiro. Em alternativa, importe uma folha de cálculo.",
  "API key not found": "Chave API não encontrada",
  "Accept the terms and privacy notice to create your account":
    "Aceite os termos e o aviso de privacidade para criar a sua conta",
  "Access lasts between 15 minutes and {MAX_SUPPORT_HOURS} hours.":
    "O acesso dura entre 15 minutos e {MAX_SUPPORT_HOURS} horas.",
  "Account not found": "Conta não encontrada",
  "Action not found": "Ação não encontrada",
  "Add a delivery address": "Adicione um endereço de entrega",
  "Add a store first.": "Adicione primeiro uma loja.",
  "Add at least one email address": "Adicione pelo menos um endereço de email",
  "Add at least one email address.": "Adicione pelo menos um endereço de email.",
  "Add at least one item": "Adicione pelo menos um item",
  "Add at least one item to move": "Adicione pelo menos um item para mover",
  "Add something to the order": "Adicione algo ao pedido",
  "Add the customer's email address first": "Adicione primeiro o endereço de email do cliente",
  "Add the invoice: a PDF or photos of its pages": "Adicione a fatura: um PDF ou fotos das páginas",
  "Add the photos asked for ({x} question{x2})": "Adicione as fotos pedidas ({x} pergunta{x2})",
  "Add the supplier's email address": "Adicione o endereço de email do fornecedor",
  "Add, move or remove a punch": "Adicione, mova ou remova uma picagem",
  "Address search failed": "A pesquisa de endereços falhou",
  "Address search is not set up": "A pesquisa de endereços não está configurada",
  "Alert not found": "Alerta não encontrado",
  "Already cancelled": "Já foi cancelado",
  "Already marked fixed: waiting for verification": "Já marcada como corrigida: a aguardar verificação",
  "Already reversed": "Já foi estornado",
  "An amount from R1 to R100 000": "Um valor de R1 a R100 000",
  "An event lasts at most three months": "Um evento dura no máximo três meses",
  'An organisation "{org}" already exists that this setup did not make':
    'Já existe uma organização "{org}" que não foi criada por esta configuração',
  "An uplift is a percentage or a fixed amount per item.":
    "Um acréscimo é uma percentagem ou um valor fixo por item.",
  "Annual, sick, family responsibility or unpaid leave":
    "Férias anuais, doença, responsabilidade familiar ou licença sem vencimento",
  "Another Korvu store is already linked to that Uber store.":
    "Já há outra loja Korvu associada a essa loja da Uber.",
  "Another store of this organisation already has that Mr D store id.":
    "Outra loja desta organização já tem esse ID de loja do Mr D.",
  "Another store of this organisation already has that Zuvazizaver store id.":
    "Outra loja desta organização já tem esse ID de loja do Zuvazizaver.",
  "Answer every required question first ({x} left)":
    "Responda primeiro a todas as perguntas obrigatórias ({x} em falta)",
  "Anthropic answered HTTP {status}": "A Anthropic respondeu HTTP {status}",
  "Ask to move stock or to make a batch": "Peça para mover stock ou para fazer uma produção",
  "Ask your data couldn't answer that.":
    "A funcionalidade Pergunte aos seus dados não conseguiu responder a isso.",
  "Ask your manager for a set-up link for this screen.":
    "Peça ao seu gerente um link de configuração para este ecrã.",
  "Assessment not found": "Avaliação não encontrada",
  "At most 20 areas": "No máximo 20 áreas",
  "At most 20 audit email addresses": "No máximo 20 endereços de email de auditoria",
  "At most 200 tables": "No máximo 200 mesas",
  "At most 30 sections": "No máximo 30 secções",
  "At most 300 plants, walls and other items": "No máximo 300 plantas, paredes e outros elementos",
  "At most 50 notification rules": "No máximo 50 regras de notificação",
  "At most two months at a time": "No máximo dois meses de cada vez",
  "At most {MAX_PAGES} pages per invoice": "No máximo {MAX_PAGES} páginas por fatura",
  "At most {PER_DAY} bookings a day": "No máximo {PER_DAY} reservas por dia",
  "Attach a photo (JPEG, PNG, WebP) or a PDF": "Anexe uma foto (JPEG, PNG, WebP) ou um PDF",
  "Attach photos (JPEG, PNG, WebP) or a PDF": "Anexe fotos (JPEG, PNG, WebP) ou um PDF",
  "Bad device key": "Chave de dispositivo inválida",
  "Bad signature": "Assinatura inválida",
  BadResponse: "BadResponse",
  "Barcodes must be a list": "Os códigos de barras têm de ser uma lista",
  "Booking not found": "Reserva não encontrada",
  "Brand managers publish templates for their own brand.":
    "Os gestores de marca publicam modelos para a sua própria marca.",
  "Brand not found": "Marca não encontrada",
  "Brand {brand} belongs to another organisation": "A marca {brand} pertence a outra organização",
  "Break it down by at most {dimensions} things.": "Divida por {dimensions} critérios no máximo.",
  "Break-glass access is for Korvu only. Ask the customer to approve your request.":
    "O acesso de emergência é só para a Korvu. Peça ao cliente que aprove o seu pedido.",
  "Browser screens is on, off or default": "Ecrãs no browser é ligado, desligado ou predefinido",
  'Can\'t break figures down by "{x}".': 'Não é possível dividir os valores por "{x}".',
  'Can\'t filter on "{k}".': 'Não é possível filtrar por "{k}".',
  "Card payment could not start: {description}":
    "Não foi possível iniciar o pagamento com cartão: {description}",
  "Card payments are not set up for this brand":
    "Os pagamentos com cartão não estão configurados para esta marca",
  "Card top-ups aren't available here yet": "Os carregamentos com cartão ainda não estão disponíveis aqui",
  "Change not found": "Alteração não encontrada",
  "Change your own password and sign-in from your Korvu organisation (Back to Korvu).":
    "Altere a sua palavra-passe e o seu acesso a partir da sua organização Korvu (Voltar à Korvu).",
  "Change your own password in My account.": "Altere a sua própria palavra-passe em A minha conta.",
  "Channel must be web, app or whatsapp.": "O canal tem de ser web, app ou whatsapp.",
  "Check every 5 to 240 minutes": "Verificar a cada 5 a 240 minutos",
  "Choose Wasabi, Amazon S3 or another S3-compatible store.":
    "Escolha Wasabi, Amazon S3 ou outro armazenamento compatível com S3.",
  "Choose a measure.": "Escolha uma medida.",
  "Choose all brands or a list of brands.": "Escolha todas as marcas ou uma lista de marcas.",
  "Choose an outcome: {x}": "Escolha um resultado: {x}",
  "Choose at least one thing to measure.": "Escolha pelo menos uma coisa para medir.",
  "Choose at most {metrics} measures.": "Escolha no máximo {metrics} medidas.",
  "Choose from your own brands.": "Escolha entre as suas próprias marcas.",
  "Choose one of your brands for each number.": "Escolha uma das suas marcas para cada número.",
  "Choose sandbox or live.": "Escolha sandbox ou produção.",
  "Code expired. Ask for a new one": "O código expirou. Peça um novo",
  "Columns needed: staff, kind, days (and as_of)": "Colunas necessárias: staff, kind, days (e as_of)",
  "Commission reports are not available on this server":
    "Os relatórios de comissões não estão disponíveis neste servidor",
  "Confirm or dismiss.": "Confirme ou descarte.",
  "Connect a Google account first.": "Ligue primeiro uma conta Google.",
  "Connect to Uber Eats first (the sign-in lasts 30 days)":
    "Ligue-se primeiro à Uber Eats (a sessão dura 30 dias)",
  "Connect to Uber Eats first (the sign-in lasts 30 days).":
    "Ligue-se primeiro à Uber Eats (a sessão dura 30 dias).",
  "Connect {label} integration first. Until then, export the list and send it from your own tool, then mark the campaign as sent.":
    "Ligue primeiro a integração {label}. Até lá, exporte a lista e envie-a com a sua própria ferramenta; depois, marque a campanha como enviada.",
  "Conversation not found.": "Conversa não encontrada.",
  "Could not keep the answer": "Não foi possível guardar a resposta",
  "Could not look up {host} just now ({x}). Try again in a few minutes.":
    "Não foi possível consultar {host} agora ({x}). Tente novamente dentro de alguns minutos.",
  "Could not reach Anthropic: {x}": "Não foi possível contactar a Anthropic: {x}",
  "Could not reach Google: {x}": "Não foi possível contactar a Google: {x}",
  "Could not reach Postmark: {x}": "Não foi possível contactar a Postmark: {x}",
  "Could not read this PDF ({x}). If it is password-protected, remove the password first.":
    "Não foi possível ler este PDF ({x}). Se estiver protegido por palavra-passe, remova-a primeiro.",
  "Course not found": "Curso não encontrado",
  "Covers: a whole number from 1 to 500": "Pessoas: um número inteiro de 1 a 500",
  "Customer lookup failed": "A pesquisa de clientes falhou",
  "Customer lookup is for tills and order-taking devices":
    "A pesquisa de clientes é para caixas e dispositivos de registo de pedidos",
  "Customer lookup is not set up": "A pesquisa de clientes não está configurada",
  "Customer lookup is off while the store is locked":
    "A pesquisa de clientes está desligada enquanto a loja estiver bloqueada",
  "Dates look like 2026-10-01": "As datas têm o formato 2026-10-01",
  "Day: YYYY-MM-DD": "Dia: AAAA-MM-DD",
  "Days before removing deleted media: 0 (never) to 3650.":
    "Dias até remover a multimédia eliminada: 0 (nunca) a 3650.",
  "Days: -366 to 366": "Dias: -366 a 366",
  "Delivery not found": "Entrega não encontrada",
  "Delivery or return not found": "Entrega ou devolução não encontrada",
  "Do this course on the till": "Faça este curso na caixa",
  "Do this one on the till": "Faça esta na caixa",
  "Drivers do not take cash: delivery orders are paid before they leave the store":
    "Os estafetas não recebem dinheiro: os pedidos para entrega são pagos antes de saírem da loja",
  "Drivers do not take cash: there is nothing to hand in":
    "Os estafetas não recebem dinheiro: não há nada a entregar",
  "Drop the pin on your address": "Coloque o pino no seu endereço",
  "Due time must look like 10:00": "A hora limite tem de ter o formato 10:00",
  "Each barcode needs a stock item": "Cada código de barras precisa de um item de stock",
  "Each brand answers on one WhatsApp number.": "Cada marca responde num único número de WhatsApp.",
  "Each expense account needs a name (up to 40 letters)":
    "Cada conta de despesas precisa de um nome (até 40 letras)",
  "Each location needs a name (up to 40 letters)": "Cada local precisa de um nome (até 40 letras)",
  "Each location needs a short code: lowercase letters, numbers, - or _":
    "Cada local precisa de um código curto: letras minúsculas, números, - ou _",
  "Each schedule needs a count type and how often":
    "Cada agendamento precisa de um tipo de contagem e de uma frequência",
  "Each standard needs a role": "Cada padrão precisa de uma função",
  "Earlier courses on their path come first": "Os cursos anteriores do percurso dessa pessoa vêm primeiro",
  "Elasticity: from −6 to 0 (how much sales fall, in %, for a 1% price rise)":
    "Elasticidade: de −6 a 0 (quanto as vendas descem, em %, com uma subida de preço de 1%)",
  "Email is not set up on this server": "O email não está configurado neste servidor",
  "Email is not set up on this server yet. Print the quote instead.":
    "O email ainda não está configurado neste servidor. Em alternativa, imprima o orçamento.",
  "Email is not set up yet: save a Postmark server token and a From address first.":
    "O email ainda não está configurado: guarde primeiro um token de servidor da Postmark e um endereço de remetente.",
  "Email is set in the server environment (KORVU_SMTP_URL or KORVU_POSTMARK_TOKEN). Change it there, or remove it to manage email here.":
    "O email está definido no ambiente do servidor (KORVU_SMTP_URL ou KORVU_POSTMARK_TOKEN). Altere-o lá, ou remova-o para gerir o email aqui.",
  "Email is set in the server environment; remove it there.":
    "O email está definido no ambiente do servidor; remova-o lá.",
  EmptyBody: "EmptyBody",
  "Enter a name, not an IP address or a port.": "Introduza um nome, não um endereço IP nem uma porta.",
  "Enter a name, not an IP address.": "Introduza um nome, não um endereço IP.",
  "Enter a valid email": "Introduza um email válido",
  "Enter a valid email address for the first admin.":
    "Introduza um endereço de email válido para o primeiro administrador.",
  "Enter a valid email address.": "Introduza um endereço de email válido.",
  "Enter a valid mobile number": "Introduza um número de telemóvel válido",
  "Enter only the address, without a path, e.g. orders.example.com.":
    "Introduza apenas o endereço, sem caminho, por ex. orders.example.com.",
  "Enter the Mr D store id (Stores → the store → Delivery apps), or send group menus (Organisation → Mr D → Settings)":
    "Introduza o ID de loja do Mr D (Lojas → a loja → Apps de entrega), ou envie menus de grupo (Organização → Mr D → Definições)",
  "Enter the Zuvazizaver store id before switching the store on.":
    "Introduza o ID de loja do Zuvazizaver antes de ativar a loja.",
  "Enter the Zuvazizaver store id for orders through Zuvazizaver.":
    "Introduza o ID de loja do Zuvazizaver para os pedidos através do Zuvazizaver.",
  "Enter the address, e.g. orders.example.com.": "Introduza o endereço, por ex. orders.example.com.",
  "Enter the amount": "Introduza o valor",
  "Enter the amount incl VAT": "Introduza o valor com IVA",
  "Enter the amount paid": "Introduza o valor pago",
  "Enter the brand's website address": "Introduza o endereço do website da marca",
  "Enter the client's name.": "Introduza o nome do cliente.",
  "Enter the closing balance on the supplier's statement": "Introduza o saldo final do extrato do fornecedor",
  "Enter the credit note amount incl VAT": "Introduza o valor da nota de crédito com IVA",
  "Enter the credit note number": "Introduza o número da nota de crédito",
  "Enter the customer PIN or take a photo": "Introduza o PIN do cliente ou tire uma foto",
  "Enter the customer's full phone number": "Introduza o número de telefone completo do cliente",
  "Enter the deposit received": "Introduza o sinal recebido",
  "Enter the driver's name": "Introduza o nome do estafeta",
  "Enter the price ex VAT": "Introduza o preço sem IVA",
  "Enter the reseller's name.": "Introduza o nome do revendedor.",
  "Enter the supplier's name": "Introduza o nome do fornecedor",
  "Enter the voucher number": "Insira o número do vale",
  "Enter your Mr D partner login before switching Mr D direct on.":
    "Introduza o seu acesso de parceiro Mr D antes de ativar o Mr D direto.",
  "Enter your Mr D partner login first": "Introduza primeiro o seu acesso de parceiro Mr D",
  "Enter your address first.": "Introduza primeiro o seu endereço.",
  "Enter your mobile number": "Introduza o seu número de telemóvel",
  "Entry not found": "Registo não encontrado",
  "Event not found": "Evento não encontrado",
  "Every essential item needs an ingredient": "Cada item essencial precisa de um ingrediente",
  "Every role needs a name": "Cada função precisa de um nome",
  "Every staff member needs a name": "Cada membro do pessoal precisa de um nome",
  "Expected uplift: -90% to +500%": "Aumento previsto: -90% a +500%",
  "Expiry is 1 to 365 days, or never": "A validade é de 1 a 365 dias, ou sem limite",
  "Extend by 1 to 365 days.": "Prolongue por 1 a 365 dias.",
  "FCM auth failed ({status})": "A autenticação FCM falhou ({status})",
  "FCM auth: no access token": "Autenticação FCM: sem token de acesso",
  "File not found": "Ficheiro não encontrado",
  "Files must be under 4 MB": "Os ficheiros têm de ter menos de 4 MB",
  "Finish the earlier courses on your path first": "Conclua primeiro os cursos anteriores do seu percurso",
  "Finish the settings first: {x}.": "Conclua primeiro as definições: {x}.",
  "Finish your deliveries first": "Termine primeiro as suas entregas",
  "Fix these first: {x}{x2}": "Corrija primeiro o seguinte: {x}{x2}",
  "Fix {x} first: {x2}": "Corrija primeiro {x}: {x2}",
  "Fix {x} {x2} first": "Corrija primeiro {x} {x2}",
  "Franchisees and head office correct tenders of closed days":
    "São os franqueados e a sede que corrigem as formas de pagamento de dias fechados",
  "Franchisees and managers above the store approve timesheet changes":
    "São os franqueados e os gerentes acima da loja que aprovam as alterações às folhas de horas",
  "Franchisees and managers above the store set opening balances":
    "São os franqueados e os gerentes acima da loja que definem os saldos iniciais",
  "Franchisees and managers above the store set pay rates":
    "São os franqueados e os gerentes acima da loja que definem as tarifas de pagamento",
  "Franchisees and managers above the store set payroll codes":
    "São os franqueados e os gerentes acima da loja que definem os códigos de processamento salarial",
  "Franchisees and managers above the store set roster and pay rules":
    "São os franqueados e os gerentes acima da loja que definem as regras de escalas e de pagamento",
  "Franchisees and managers above the store set worker types and pay":
    "São os franqueados e os gerentes acima da loja que definem os tipos de trabalhador e a remuneração",
  "Fraud alerts are for head office (franchisor admins, brand and regional managers).":
    "Os alertas de fraude são para a sede (administradores do franqueador, gestores de marca e regionais).",
  "Fraud alerts are not available on this server.":
    "Os alertas de fraude não estão disponíveis neste servidor.",
  "Fraud protection is set by head office": "A proteção contra fraude é definida pela sede",
  "Fraud reports are for head office": "Os relatórios de fraude são para a sede",
  "From address is not a valid email address.": "O endereço de remetente não é um endereço de email válido.",
  "From and to as dates, from first": "Início e fim como datas, primeiro o início",
  "From and to: at most about three months apart": "Início e fim: no máximo cerca de três meses de intervalo",
  "From and to: dates like 2026-10-14": "Início e fim: datas como 2026-10-14",
  GET: "GET",
  "GET only": "Apenas GET",
  "GET or POST": "GET ou POST",
  "GIFs are not supported: upload a JPG, PNG or WebP picture, or an MP4 video for movement.":
    "Os GIFs não são suportados: carregue uma imagem JPG, PNG ou WebP, ou um vídeo MP4 para ter movimento.",
  "Give a reason — the stores see it on their tills": "Indique um motivo — as lojas veem-no nos seus caixas",
  "Give an account code for {x}": "Indique um código de conta para {x}",
  "Give the account a name": "Dê um nome à conta",
  'Give the key a name, for example "Ordering website".':
    'Dê um nome à chave, por exemplo "Website de pedidos".',
  "Give the menu a name": "Dê um nome ao menu",
  "Give the report a name.": "Dê um nome ao relatório.",
  "Give the standing order a name": "Dê um nome à encomenda fixa",
  "Give these accounts a code first (Reports → Accounting → Accounts): {x}":
    "Atribua primeiro um código a estas contas (Relatórios → Contabilidade → Contas): {x}",
  "Google access was withdrawn: connect the Google account again in HQ.":
    "O acesso à Google foi retirado: volte a ligar a conta Google no HQ.",
  "Google did not complete the sign-in. Try again.":
    "A Google não concluiu o início de sessão. Tente novamente.",
  "Google is your only way to sign in: set a password first":
    "O Google é a sua única forma de iniciar sessão: defina primeiro uma palavra-passe",
  "Google refused the sign-in: {x}": "A Google recusou o início de sessão: {x}",
  "Google sent no refresh token: remove Korvu from the Google account's third-party access and connect again.":
    "A Google não enviou um token de atualização: remova o Korvu dos acessos de terceiros da conta Google e volte a ligar.",
  "Google sign-in could not be checked. Try again.":
    "Não foi possível verificar a entrada com o Google. Tente novamente.",
  "Google sign-in is set in the server environment (KORVU_GOOGLE_LOGIN_CLIENT_ID, KORVU_GOOGLE_LOGIN_CLIENT_SECRET). Change it there, or remove it to manage it here.":
    "A entrada com o Google está definida no ambiente do servidor (KORVU_GOOGLE_LOGIN_CLIENT_ID, KORVU_GOOGLE_LOGIN_CLIENT_SECRET). Altere-a lá, ou remova-a para a gerir aqui.",
  "Google sign-in is set in the server environment; remove it there.":
    "A entrada com o Google está definida no ambiente do servidor; remova-a lá.",
  "Google sign-in was cancelled.": "A entrada com o Google foi cancelada.",
  "Groups must be a list.": "Os grupos têm de ser uma lista.",
  "HQ sign-in needed": "É necessário iniciar sessão no HQ",
  "HQ token required": "É necessário o token do HQ",
  "HTTP {status}": "HTTP {status}",
  "Head office (franchisor admins) sets the organisation's payroll codes":
    "É a sede (administradores do franqueador) que define os códigos de processamento salarial da organização",
  "Head office (franchisor admins) sets the organisation's rules":
    "É a sede (administradores do franqueador) que define as regras da organização",
  "Head office and the brand's managers set the brand's rules":
    "São a sede e os gestores da marca que definem as regras da marca",
  "Head office or the brand manager sets brand-wide events":
    "Os eventos para toda a marca são definidos pela sede ou pelo gestor de marca",
  "Head office requires these items on every essential count":
    "A sede exige estes itens em todas as contagens de essenciais",
  "Head office sets brand-wide events": "Os eventos para toda a marca são definidos pela sede",
  "Head office sets this": "Isto é definido pela sede",
  "Head office sets training settings": "As definições de formação cabem à sede",
  "Head office voids assessments": "É a sede que anula avaliações",
  "Health checks are not available on this server":
    "As verificações de saúde não estão disponíveis neste servidor",
  "Health checks are not available on this server.":
    "As verificações de saúde não estão disponíveis neste servidor.",
  "Hourly rate: R0 to R10 000": "Tarifa horária: R0 a R10 000",
  "How much should the price change (in cents, incl. VAT)?":
    "Quanto deve variar o preço (em cêntimos, com IVA)?",
  "I couldn't turn that into a report. Try asking about sales, orders, items or staff over a period.":
    "Não consegui transformar isso num relatório. Experimente perguntar sobre vendas, pedidos, itens ou pessoal num período.",
  "I couldn't turn that into a report. Try rephrasing.":
    "Não consegui transformar isso num relatório. Tente reformular.",
  "INSERT OR REPLACE into {table}: no primary key known":
    "INSERT OR REPLACE em {table}: nenhuma chave primária conhecida",
  "Images must be under 700 KB (photos are resized to 800 px in the browser before upload)":
    "As imagens têm de ter menos de 700 KB (as fotos são redimensionadas para 800 px no browser antes de serem carregadas)",
  "In use: {x}{x2}. Take it out of those first.": "Em uso: {x}{x2}. Retire-o primeiro daí.",
  "Invoice date must look like 2026-10-09": "A data da fatura tem de ter o formato 2026-10-09",
  "Invoice not found": "Fatura não encontrada",
  "Invoice tolerance must be between R0 and R1000": "A tolerância das faturas tem de estar entre R0 e R1000",
  "Its template is gone": "O respetivo modelo já não existe",
  "JSON body required": "É necessário um corpo JSON",
  "JSON only": "Apenas JSON",
  "KORVU_PII_SECRET must be set in production": "KORVU_PII_SECRET tem de estar definida em produção",
  "KORVU_PUBLIC_URL ({v}) is not a URL": "KORVU_PUBLIC_URL ({v}) não é um URL",
  "KORVU_PUBLIC_URL ({v}) must be the address alone, without a path, e.g. https://hq.example.com":
    "KORVU_PUBLIC_URL ({v}) tem de ser apenas o endereço, sem caminho, por ex. https://hq.example.com",
  "KORVU_PUBLIC_URL ({v}) must start with https:// (http only for localhost)":
    "KORVU_PUBLIC_URL ({v}) tem de começar por https:// (http só para localhost)",
  "KORVU_PUBLIC_URL is not set (sign-up emails links to this server's public address)":
    "KORVU_PUBLIC_URL não está definida (o registo envia por email links para o endereço público deste servidor)",
  "KORVU_ROLE must be all, web or worker (not {role})":
    "KORVU_ROLE tem de ser all, web ou worker (não {role})",
  "Keep at least one active expense account": "Mantenha pelo menos uma conta de despesas ativa",
  "Keep between {TILL_HISTORY_MIN_DAYS} and {TILL_HISTORY_MAX_DAYS} days of history on tills":
    "Guarde entre {TILL_HISTORY_MIN_DAYS} e {TILL_HISTORY_MAX_DAYS} dias de histórico nos caixas",
  "Keep database backups for 1 to 3650 days.":
    "Guarde as cópias de segurança da base de dados durante 1 a 3650 dias.",
  "Keep only a name: no phone numbers or email addresses":
    "Deixe apenas um nome: sem números de telefone nem endereços de email",
  "Keep the menu name under 60 characters": "O nome do menu tem de ter menos de 60 caracteres",
  "Kind of leave: annual, sick, family, toil…": "Tipo de ausência: férias, doença, família, compensação…",
  "Kiosk not found": "Quiosque não encontrado",
  Korvu: "Korvu",
  "Korvu direct has no staff of its own: Korvu operators act for it.":
    "A Korvu direta não tem pessoal próprio: os operadores Korvu atuam em seu nome.",
  "Korvu help guides are kept up to date by Korvu and cannot be deleted.":
    "Os guias de ajuda da Korvu são mantidos atualizados pela Korvu e não podem ser eliminados.",
  "Korvu manages this key for WhatsApp ordering: change it in Organisation → WhatsApp.":
    "O Korvu gere esta chave para os pedidos por WhatsApp: altere-a em Organização → WhatsApp.",
  "Korvu manages this key for its own ordering apps.":
    "O Korvu gere esta chave para as suas próprias apps de pedidos.",
  "Korvu support access is read-only.": "O acesso de suporte Korvu é só de leitura.",
  "Korvu support access is read-only. Ask the client to approve changes if you need them.":
    "O acesso de suporte Korvu é só de leitura. Se precisar de fazer alterações, peça ao cliente que as aprove.",
  "Korvu support access is read-only: only the client's people can show a set-up link again.":
    "O acesso de suporte Korvu é só de leitura: só o pessoal do cliente pode voltar a mostrar um link de configuração.",
  "Korvu support cannot change the Zuvazizaver connection: it stays with the client.":
    "O suporte da Korvu não pode alterar a ligação à Zuvazizaver: fica a cargo do cliente.",
  "Korvu support cannot change this: it stays with the client.":
    "O suporte da Korvu não pode alterar isto: fica a cargo do cliente.",
  "Korvu support cannot make or end API keys: they stay with the client.":
    "O suporte da Korvu não pode criar nem revogar chaves API: ficam a cargo do cliente.",
  "Large party: a whole number of covers from 2 to 500":
    "Grupo grande: um número inteiro de pessoas de 2 a 500",
  "Lead time must be 0 to 60 days": "O prazo de entrega tem de ser de 0 a 60 dias",
  "Leave more than a month ago: ask your manager": "Ausência de há mais de um mês: fale com o seu gerente",
  "Leave not found": "Ausência não encontrada",
  "Limits must be whole numbers, or left empty for no limit.":
    "Os limites têm de ser números inteiros, ou ficar em branco para não haver limite.",
  "Link the store to a Google location first.": "Associe primeiro a loja a uma localização Google.",
  "Link this store to its Uber Eats store first (Organisation → Uber Eats → Uber Eats stores).":
    "Associe primeiro esta loja à respetiva loja Uber Eats (Organização → Uber Eats → Lojas Uber Eats).",
  "Live monitoring is not available on this server.":
    "A monitorização ao vivo não está disponível neste servidor.",
  "Live monitoring is off for this organisation":
    "A monitorização ao vivo está desligada para esta organização",
  "Live monitoring is switched off. A franchisor admin turns it on in HQ → Live → Settings.":
    "A monitorização ao vivo está desligada. Um administrador do franqueador pode ligá-la em HQ → Ao vivo → Definições.",
  "Locations must be a list": "Os locais têm de ser uma lista",
  "Loss prevention is for head office": "A prevenção de perdas é para a sede",
  "Loss prevention is not available on this server":
    "A prevenção de perdas não está disponível neste servidor",
  "Loyalty points are earned and used in each restaurant app":
    "Os pontos de fidelização ganham-se e usam-se na app de cada restaurante",
  "Loyalty points are not used at this restaurant": "Este restaurante não usa pontos de fidelização",
  "Make 1 to 1 000 vouchers at a time": "Crie de 1 a 1 000 vales de cada vez",
  "Make at least part of a batch": "Faça pelo menos parte de uma produção",
  "Make the password Mr D signs in with before switching Mr D direct on.":
    "Crie a palavra-passe com que o Mr D inicia sessão antes de ativar o Mr D direto.",
  "Make the password Mr D signs in with first": "Crie primeiro a palavra-passe com que o Mr D inicia sessão",
  "Match at least one line to a stock item": "Associe pelo menos uma linha a um item de stock",
  "Message drafts are switched off for your organisation. A franchisor admin can turn them on in Organisation → AI.":
    "Os rascunhos de mensagens estão desligados para a sua organização. Um administrador do franqueador pode ligá-los em Organização → IA.",
  "Message stream is the stream ID from Postmark, e.g. outbound.":
    "O message stream é o ID do stream na Postmark, por ex. outbound.",
  "Meta refused the message: {x}": "A Meta recusou a mensagem: {x}",
  Mismatch: "Não corresponde",
  "Monthly statements: a day from 1 to 28, or the last day":
    "Extratos mensais: um dia de 1 a 28, ou o último dia",
  "Mr D": "Mr D",
  "Mr D direct is switched off for this organisation in Korvu HQ":
    "O Mr D direto está desligado para esta organização no Korvu HQ",
  "Mr D group {id} is listed twice.": "O grupo {id} do Mr D aparece duas vezes na lista.",
  "Mr D has not taken a menu from this store yet: Send menu first":
    "O Mr D ainda não recebeu um menu desta loja: use primeiro Enviar menu",
  "Mr D orders come through Zuvazizaver, Mr D directly, or not at all.":
    "Os pedidos do Mr D chegam pelo Zuvazizaver, diretamente pelo Mr D, ou não chegam.",
  "Mr D sign-in failed: HTTP {status}": "O início de sessão no Mr D falhou: HTTP {status}",
  "Mr D sign-in gave no access token": "O início de sessão no Mr D não devolveu um token de acesso",
  "Name the event": "Dê um nome ao evento",
  "Name the template": "Dê um nome ao modelo",
  "Name: 1 to 60 characters": "Nome: 1 a 60 caracteres",
  "No API key is set.": "Não está definida nenhuma chave API.",
  "No DNS record for {host} yet. Add the CNAME record; changes can take up to an hour to show.":
    "Ainda não há registo DNS para {host}. Adicione o registo CNAME; as alterações podem demorar até uma hora a aparecer.",
  "No HQ user for {email}. Ask your administrator to invite this address.":
    "Não há utilizador do HQ para {email}. Peça ao seu administrador que convide este endereço.",
  "No Korvu account at this address": "Não há nenhuma conta Korvu neste endereço",
  "No Mr D group for this store's brand (Organisation → Mr D → Settings)":
    "Não há grupo do Mr D para a marca desta loja (Organização → Mr D → Definições)",
  "No Mr D partner login for this organisation (Organisation → Mr D)":
    "Não há acesso de parceiro Mr D para esta organização (Organização → Mr D)",
  "No WhatsApp number is connected for this brand": "Não há nenhum número de WhatsApp ligado para esta marca",
  "No active vouchers to print": "Não há vales ativos para imprimir",
  "No dump named {dump} in the bucket (only encrypted dumps this backup made can be restored).":
    "Não há nenhum dump chamado {dump} no bucket (só podem ser restaurados os dumps encriptados feitos por esta cópia de segurança).",
  "No menu could be read from that file. Try a sharper photo, straight on, in good light.":
    "Não foi possível ler um menu nesse ficheiro. Tente uma foto mais nítida, tirada de frente e com boa luz.",
  "No menu is published for this store yet": "Ainda não há menu publicado para esta loja",
  "No menu yet": "Ainda não há menu",
  'No organisation "{org}". Pass --org-name to create it (no user accounts are created).':
    'Não existe a organização "{org}". Use --org-name para a criar (não são criadas contas de utilizador).',
  "No phone numbers or email addresses in the note":
    "A nota não pode ter números de telefone nem endereços de email",
  "No photo for this delivery (photos are kept for 30 days)":
    "Não há foto desta entrega (as fotos são guardadas durante 30 dias)",
  "No prices on the list": "Não há preços na lista",
  "No shift open": "Nenhum turno aberto",
  "No signing secret is set": "Não está definido nenhum segredo de assinatura",
  "No store with Zuvazizaver id {ext}": "Nenhuma loja tem o ID {ext} do Zuvazizaver",
  "No stores are on this menu yet: put stores on it under Menu → Menus and stores first":
    "Ainda não há lojas neste menu: adicione-as primeiro em Menu → Menus e lojas",
  "No such lesson": "Essa lição não existe",
  "No such link": "Esse link não existe",
  "No such order": "Esse pedido não existe",
  "No such ready-made template": "Esse modelo predefinido não existe",
  "No such starter course": "Esse curso inicial não existe",
  "No such store in this organisation.": "Essa loja não existe nesta organização.",
  "No till of this store is online: switch one on and connect it to the internet first":
    "Nenhum caixa desta loja está online: ligue um e conecte-o primeiro à internet",
  "No webhook address is set": "Não está definido nenhum endereço de webhook",
  "Not a PDF file": "Não é um ficheiro PDF",
  "Not a valid device token": "Não é um token de dispositivo válido",
  "Not a valid push subscription": "Não é uma subscrição push válida",
  "Not allowed": "Não permitido",
  "Not available in a support session: people, sign-in, organisation and approvals stay with the client.":
    "Indisponível numa sessão de suporte: pessoas, acessos, organização e aprovações ficam a cargo do cliente.",
  "Not available on this server": "Indisponível neste servidor",
  "Not available while the store is locked": "Indisponível enquanto a loja estiver bloqueada",
  "Not enough in your wallet": "Saldo insuficiente na sua carteira",
  "Not enough points": "Pontos insuficientes",
  "Not enough trading history to forecast yet (four weeks)":
    "Ainda não há histórico de vendas suficiente para fazer previsões (quatro semanas)",
  "Not found": "Não encontrado",
  "Not found.": "Não encontrado.",
  "Not on a trip: location is not shared": "Não está em viagem: a localização não é partilhada",
  "Not on the menu: {bad}": "Não está no menu: {bad}",
  "Not on this store's staff list": "Não consta da lista da equipa desta loja",
  "Not one of your deliveries": "Não é uma das suas entregas",
  "Not open right now": "Não está aberto neste momento",
  "Not restarted: {x}": "Não reiniciado: {x}",
  "Not set up yet: {x}.": "Ainda por configurar: {x}.",
  "Not set up: {x}.": "Por configurar: {x}.",
  "Not taking orders right now": "Não aceitamos pedidos neste momento",
  "Not your event": "Este evento não é seu",
  "Not your store": "Esta loja não é sua",
  "Note: at most 120 characters": "Nota: no máximo 120 caracteres",
  "Nothing on this order that the voucher can pay": "Não há nada neste pedido que o vale possa pagar",
  "Nothing recorded for this person in the period": "Não há registos desta pessoa no período",
  "Nothing rostered in the week of {from}": "Não há turnos na escala da semana de {from}",
  "Nothing rostered this week": "Não há turnos na escala desta semana",
  "Nothing to order from this supplier now": "De momento não há nada a encomendar a este fornecedor",
  "Nothing was counted on the sheet": "Não foi contado nada na folha",
  "Notifications are not set up": "As notificações não estão configuradas",
  "Notifications are not set up on this server": "As notificações não estão configuradas neste servidor",
  "Number of uses: 1 or more, or empty for no limit":
    "Número de utilizações: 1 ou mais, ou em branco para não haver limite",
  "Off-site backup storage is not set up.":
    "O armazenamento externo de cópias de segurança não está configurado.",
  "Official assessments are done by head office or regional managers":
    "As avaliações oficiais são feitas pela sede ou pelos gestores regionais",
  "Offline alert: 5 to 720 minutes": "Alerta de offline: 5 a 720 minutos",
  "Offline limit: 1 hour to 14 days": "Limite offline: 1 hora a 14 dias",
  "One of the invoices chosen is already paid (or not in the stores you see)":
    "Uma das faturas escolhidas já está paga (ou não pertence às lojas que pode ver)",
  "Online ordering is not available for this restaurant right now.":
    "Os pedidos online não estão disponíveis para este restaurante neste momento.",
  "Only PDFs and photos (JPEG, PNG or WebP) can be read. Save other files as a PDF first.":
    "Só é possível ler PDFs e fotos (JPEG, PNG ou WebP). Guarde primeiro os outros ficheiros como PDF.",
  "Only a draft can be published": "Só um rascunho pode ser publicado",
  "Only a fixed action is verified": "Só uma ação corrigida pode ser verificada",
  "Only a franchisor admin can change AI settings.":
    "Só um administrador do franqueador pode alterar as definições de IA.",
  "Only a franchisor admin can change fraud protection":
    "Só um administrador do franqueador pode alterar a proteção contra fraude",
  "Only a franchisor admin can change school holidays":
    "Só um administrador do franqueador pode alterar as férias escolares",
  "Only a franchisor admin can change the Google settings.":
    "Só um administrador do franqueador pode alterar as definições do Google.",
  "Only a franchisor admin can change the card payment settings.":
    "Só um administrador do franqueador pode alterar as definições de pagamento com cartão.",
  "Only a franchisor admin can change the organisation's health checks":
    "Só um administrador do franqueador pode alterar as verificações de saúde da organização",
  "Only a franchisor admin can change the organisation's planning settings":
    "Só um administrador do franqueador pode alterar as definições de planeamento da organização",
  "Only a franchisor admin can change who is notified":
    "Só um administrador do franqueador pode alterar quem é notificado",
  "Only a franchisor admin can see or change API keys.":
    "Só um administrador do franqueador pode ver ou alterar chaves API.",
  "Only a franchisor admin can see or change how delivery-app orders come in.":
    "Só um administrador do franqueador pode ver ou alterar a forma como chegam os pedidos das apps de entrega.",
  "Only a franchisor admin can see or change the Uber Eats connection.":
    "Só um administrador do franqueador pode ver ou alterar a ligação à Uber Eats.",
  "Only a franchisor admin can see or change the WhatsApp settings.":
    "Só um administrador do franqueador pode ver ou alterar as definições do WhatsApp.",
  "Only a franchisor admin can see or change the Zuvazizaver connection.":
    "Só um administrador do franqueador pode ver ou alterar a ligação à Zuvazizaver.",
  "Only a franchisor admin can switch live monitoring on or off":
    "Só um administrador do franqueador pode ligar ou desligar a monitorização ao vivo",
  "Only a franchisor admin can switch these tools on or off for the organisation":
    "Só um administrador do franqueador pode ligar ou desligar estas ferramentas para a organização",
  "Only a head office admin can see this": "Só um administrador da sede pode ver isto",
  "Only a sent order can be closed": "Só uma encomenda enviada pode ser fechada",
  "Only an organisation admin can change the PIN length":
    "Só um administrador da organização pode alterar o comprimento do PIN",
  "Only an organisation admin can change the default for every store":
    "Só um administrador da organização pode alterar a predefinição de todas as lojas",
  "Only head office (an admin or the brand manager) can recompute recipes":
    "Só a sede (um administrador ou o gestor de marca) pode recalcular receitas",
  "Only head office (franchisor admins and the brand manager) manages menus and which stores sell them":
    "Só a sede (administradores do franqueador e o gestor de marca) gere os menus e as lojas que os vendem",
  "Only head office admins and brand managers change upselling":
    "Só os administradores da sede e os gestores de marca alteram as sugestões de venda",
  "Only head office admins and brand managers do this":
    "Só os administradores da sede e os gestores de marca fazem isto",
  "Only head office can change the account defaults": "Só a sede pode alterar as predefinições das contas",
  "Only head office can change the account mapping": "Só a sede pode alterar o mapeamento de contas",
  "Only head office can change the invoice checks": "Só a sede pode alterar as verificações de faturas",
  "Only head office can publish templates.": "Só a sede pode publicar modelos.",
  "Only head office can remove templates.": "Só a sede pode remover modelos.",
  "Only head office can set the sport data key": "Só a sede pode definir a chave dos dados desportivos",
  "Only head office cancels a voucher valid at other stores":
    "Só a sede cancela um vale válido noutras lojas",
  "Only head office or the brand manager can change a store's health checks":
    "Só a sede ou o gestor de marca pode alterar as verificações de saúde de uma loja",
  "Only head office or the brand manager can change a store's planning settings":
    "Só a sede ou o gestor de marca pode alterar as definições de planeamento de uma loja",
  "Only head office or the brand manager can change a store's tools":
    "Só a sede ou o gestor de marca pode alterar as ferramentas de uma loja",
  "Only head office or the franchisee can add credit notes and charges":
    "Só a sede ou o franqueado pode adicionar notas de crédito e débitos",
  "Only head office or the franchisee can change a store's account defaults":
    "Só a sede ou o franqueado pode alterar as predefinições das contas de uma loja",
  "Only head office or the franchisee can change a store's accounts":
    "Só a sede ou o franqueado pode alterar as contas de uma loja",
  "Only head office or the franchisee can change customer accounts":
    "Só a sede ou o franqueado pode alterar contas de cliente",
  "Only head office or the franchisee can send statements": "Só a sede ou o franqueado pode enviar extratos",
  "Only head office or the franchisee cancels vouchers": "Só a sede ou o franqueado cancela vales",
  "Only head office or the franchisee makes vouchers": "Só a sede ou o franqueado cria vales",
  "Only head office or the store owner can change the expense accounts":
    "Só a sede ou o proprietário da loja pode alterar as contas de despesas",
  "Only head office's admins and brand managers, the store's owner and Korvu support can view tills":
    "Só os administradores e gestores de marca da sede, o proprietário da loja e o suporte Korvu podem visualizar os caixas",
  "Only head office's admins, the store's owner and Korvu support can restart devices":
    "Só os administradores da sede, o proprietário da loja e o suporte Korvu podem reiniciar dispositivos",
  "Only head office's admins, the store's owner and support can open a device's settings":
    "Só os administradores da sede, o proprietário da loja e o suporte podem abrir as definições de um dispositivo",
  "Only head office, the franchisee or a regional manager can add credit notes and adjustments":
    "Só a sede, o franqueado ou um gestor regional pode adicionar notas de crédito e acertos",
  "Only the brand team can change menu costs": "Só a equipa da marca pode alterar os custos do menu",
  "Only the brand team can edit the brand menu": "Só a equipa da marca pode editar o menu da marca",
  "Only the brand team can import into the brand menu":
    "Só a equipa da marca pode importar para o menu da marca",
  "Only the franchisor's admins can set franchise agreements":
    "Só os administradores do franqueador podem definir contratos de franquia",
  "Only the operator who asked for this access can use it.":
    "Só o operador que pediu este acesso o pode usar.",
  "Only the organisation's admins change this": "Só os administradores da organização alteram isto",
  "Only the organisation's admins see this": "Só os administradores da organização veem isto",
  "Only the owner can delete this report.": "Só o proprietário pode eliminar este relatório.",
  "Only the owner can schedule this report.": "Só o proprietário pode agendar este relatório.",
  "Only the owner can share this report.": "Só o proprietário pode partilhar este relatório.",
  "Only the owner or head office can change the morning briefing":
    "Só o proprietário ou a sede pode alterar o resumo da manhã",
  "Only the owner, head office or the store's manager can change bookings":
    "Só o proprietário, a sede ou o gerente da loja pode alterar reservas",
  "Only the person it is assigned to (or the store's managers) marks it fixed":
    "Só a pessoa a quem foi atribuída (ou os gerentes da loja) a marca como corrigida",
  "Only tills and screens can be restarted from here": "Daqui só é possível reiniciar caixas e ecrãs",
  "Operations intelligence is not reachable right now. The tills and the rest of HQ are not affected.":
    "A inteligência operacional não está acessível neste momento. Os caixas e o resto do HQ não são afetados.",
  "Operations intelligence is not set up on this server.":
    "A inteligência operacional não está configurada neste servidor.",
  "Order #{number} is already with a driver": "O pedido #{number} já está com um estafeta",
  "Order #{number} is not paid yet. Delivery orders are paid before dispatch":
    "O pedido #{number} ainda não está pago. Os pedidos para entrega são pagos antes de saírem",
  "Order #{number} is voided": "O pedido #{number} está anulado",
  "Order #{number} was already marked not delivered": "O pedido #{number} já foi marcado como não entregue",
  "Order not found": "Pedido não encontrado",
  "Order status messages are not available on this server.":
    "As mensagens de estado do pedido não estão disponíveis neste servidor.",
  "Order {external} was already received with different contents":
    "O pedido {external} já foi recebido com um conteúdo diferente",
  "Organisation not found": "Organização não encontrada",
  "Owners and managers above the store set sales targets":
    "São os proprietários e os gerentes acima da loja que definem os objetivos de vendas",
  "PDF is larger than 20 MB": "O PDF tem mais de 20 MB",
  "PDFs must be under {x} MB": "Os PDFs têm de ter menos de {x} MB",
  "PIN must be 4-6 digits": "O PIN tem de ter 4-6 dígitos",
  "PINs are {PIN_MIN} to {PIN_MAX} digits": "Os PINs têm {PIN_MIN} a {PIN_MAX} dígitos",
  "PINs are {len} digits": "Os PINs têm {len} dígitos",
  POST: "POST",
  "POST an order here": "Envie um pedido para aqui por POST",
  "POST only": "Apenas POST",
  "Par levels must be zero or more": "Os stocks alvo têm de ser zero ou mais",
  "Part of this order was delivered: close it instead":
    "Parte desta encomenda já foi entregue: em vez disso, feche-a",
  "Pay at the till today: the till can't be reached right now, so no payment can be taken here.":
    "Hoje pague no caixa: não é possível contactar o caixa neste momento, pelo que não se aceitam pagamentos aqui.",
  "Pay-out not found": "Saída de caixa não encontrada",
  "PayFast takes rand only: it is for organisations in South Africa (Organisation → Country and currency).":
    "O PayFast só aceita rands: destina-se a organizações na África do Sul (Organização → País e moeda).",
  "Paying at the table is switched off here. Please pay your waiter.":
    "O pagamento à mesa está desligado aqui. Pague ao seu empregado de mesa.",
  "Payment could not start. Please try again": "Não foi possível iniciar o pagamento. Tente novamente",
  "Payment could not start: {description}": "Não foi possível iniciar o pagamento: {description}",
  "Payment not found": "Pagamento não encontrado",
  "Payment terms: 0 to 120 days after the statement": "Prazo de pagamento: 0 a 120 dias após o extrato",
  "Payments taken by a delivery app or online cannot be changed":
    "Os pagamentos recebidos por uma app de entrega ou online não podem ser alterados",
  "Petty cash is for head office and the stores": "O fundo de maneio é para a sede e para as lojas",
  "Phone number ID {id} is already connected to another organisation on this server.":
    "O Phone number ID {id} já está ligado a outra organização neste servidor.",
  "Phone number ID {id} is listed twice.": "O Phone number ID {id} aparece duas vezes na lista.",
  "Photo must be a JPEG/PNG under 400 KB": "A foto tem de ser um JPEG/PNG com menos de 400 KB",
  "Photo not found": "Foto não encontrada",
  "Photos must be under {x} MB": "As fotos têm de ter menos de {x} MB",
  "Pick a colleague at this store": "Escolha um colega desta loja",
  "Pick a date range.": "Escolha um intervalo de datas.",
  "Pick a day that has started": "Escolha um dia que já tenha começado",
  "Pick a file format": "Escolha um formato de ficheiro",
  "Pick a gift voucher or a promo voucher": "Escolha um vale-presente ou um vale promocional",
  "Pick a month like 2026-09": "Escolha um mês, como 2026-09",
  "Pick a payroll layout that takes codes": "Escolha um formato de processamento salarial que aceite códigos",
  "Pick a province": "Escolha uma província",
  "Pick a restaurant first": "Escolha primeiro um restaurante",
  "Pick a staff member": "Escolha um membro do pessoal",
  "Pick a start and end date.": "Escolha uma data de início e de fim.",
  "Pick a stock item": "Escolha um item de stock",
  "Pick a stock location for each": "Escolha um local de stock para cada um",
  "Pick a store": "Escolha uma loja",
  "Pick a supplier": "Escolha um fornecedor",
  "Pick a time that has passed": "Escolha uma hora que já tenha passado",
  "Pick a tip from the list, or type an amount": "Escolha uma gorjeta da lista, ou escreva um valor",
  "Pick an expense account": "Escolha uma conta de despesas",
  "Pick an opening and a closing count": "Escolha uma contagem inicial e uma final",
  "Pick at least one brand, or all brands.": "Escolha pelo menos uma marca, ou todas as marcas.",
  "Pick at least one line": "Escolha pelo menos uma linha",
  "Pick at least one permission.": "Escolha pelo menos uma permissão.",
  "Pick at least one store": "Escolha pelo menos uma loja",
  "Pick at least one store, or leave the stores open.":
    "Escolha pelo menos uma loja, ou deixe as lojas sem restrição.",
  "Pick at most 120 days": "Escolha no máximo 120 dias",
  "Pick at most 400 days": "Escolha no máximo 400 dias",
  "Pick at most {max} days": "Escolha no máximo {max} dias",
  "Pick cash, card, QR or voucher": "Escolha dinheiro, cartão, QR ou vale",
  "Pick clock in, clock out, break start or break end":
    "Escolha entrada, saída, início de pausa ou fim de pausa",
  "Pick one of the customer accounts": "Escolha uma das contas de cliente",
  "Pick one of the stock locations": "Escolha um dos locais de stock",
  "Pick one of the store's stock locations": "Escolha um dos locais de stock da loja",
  "Pick one of the till roles for {name}": "Escolha uma das funções de caixa para {name}",
  "Pick one of your brands for each Mr D group.": "Escolha uma das suas marcas para cada grupo do Mr D.",
  "Pick the date (not in the future)": "Escolha a data (não pode ser futura)",
  "Pick the date and time of the event (not in the past)":
    "Escolha a data e a hora do evento (não podem ser passadas)",
  "Pick the date it was paid": "Escolha a data do pagamento",
  "Pick the date it was paid (not in the future)": "Escolha a data do pagamento (não pode ser futura)",
  "Pick the date like 2026-10-31": "Escolha a data no formato 2026-10-31",
  "Pick the day of the week": "Escolha o dia da semana",
  "Pick the day the price starts": "Escolha o dia em que o preço entra em vigor",
  "Pick the day to recompute from": "Escolha o dia a partir do qual recalcular",
  "Pick the last day of the promotion (on or after the first)":
    "Escolha o último dia da promoção (igual ou posterior ao primeiro)",
  "Pick the new time": "Escolha a nova hora",
  "Pick the quiet hours the discount applies to":
    "Escolha as horas de menor movimento a que o desconto se aplica",
  "Pick the shift": "Escolha o turno",
  "Pick the statement date": "Escolha a data do extrato",
  "Pick the stations this screen shows (none = every station)":
    "Escolha as estações que este ecrã mostra (nenhuma = todas as estações)",
  "Pick the store this is for": "Escolha a loja a que isto se destina",
  "Pick the store(s) the event is for": "Escolha a(s) loja(s) a que o evento se destina",
  "Pick the stores": "Escolha as lojas",
  "Pick the stores to put on this menu": "Escolha as lojas a colocar neste menu",
  "Pick the supplier first": "Escolha primeiro o fornecedor",
  "Pick the time": "Escolha a hora",
  "Pick the weekday of the statement": "Escolha o dia da semana do extrato",
  "Pick two different locations": "Escolha dois locais diferentes",
  "Pick up the order first": "Recolha primeiro o pedido",
  "Pick what to count": "Escolha o que contar",
  "Pick where the stock comes from and where it goes": "Escolha de onde vem o stock e para onde vai",
  "Pick who owns the course": "Escolha a quem pertence o curso",
  Pictures: "Imagens",
  "Please add a phone number.": "Adicione um número de telefone.",
  "Please add a valid email address.": "Adicione um endereço de email válido.",
  "Please add a valid mobile number, e.g. 082 123 4567.":
    "Adicione um número de telemóvel válido, por ex. 082 123 4567.",
  "Please add an email address we can reply to.":
    "Adicione um endereço de email para o qual possamos responder.",
  "Please add the name of your business.": "Adicione o nome do seu negócio.",
  "Please add your company name.": "Adicione o nome da sua empresa.",
  "Please add your company's registration number.": "Adicione o número de registo da sua empresa.",
  "Please add your name.": "Adicione o seu nome.",
  "Please log in": "Inicie sessão",
  "Please sign in": "Inicie sessão",
  "Please tell us about the clients you look after now.": "Fale-nos dos clientes que acompanha atualmente.",
  "Please tick that we may contact you about this application.":
    "Assinale que podemos entrar em contacto consigo sobre esta candidatura.",
  "Postgres bridge failed: {x}": "A ponte para o Postgres falhou: {x}",
  "Postgres connection lost: {why}": "Perdeu-se a ligação ao Postgres: {why}",
  "Postgres did not answer within {waitMs} ms ({x})": "O Postgres não respondeu em {waitMs} ms ({x})",
  "Postmark answered HTTP {status}": "A Postmark respondeu HTTP {status}",
  "Price must be zero or more": "O preço tem de ser zero ou mais",
  "Quantities must be zero or more": "As quantidades têm de ser zero ou mais",
  "Quote not found": "Orçamento não encontrado",
  "Read-only": "Só de leitura",
  "Read-only access": "Acesso só de leitura",
  'Reading invoices is off: switch on "Read supplier invoices" in Organisation → AI assistance':
    'A leitura de faturas está desligada: ligue "Ler faturas de fornecedores" em Organização → Assistência de IA',
  "Reading menus with AI is switched off for your organisation. A franchisor admin can switch it on in Organisation → AI assistant.":
    "A leitura de menus com IA está desligada para a sua organização. Um administrador do franqueador pode ligá-la em Organização → Assistente de IA.",
  "Redeem at least {min_redeem} points": "Resgate pelo menos {min_redeem} pontos",
  "Releases are published by Korvu (tools/release-edge with the HQ token)":
    "As versões são publicadas pela Korvu (tools/release-edge com o token do HQ)",
  "Remote view is off for this organisation (Organisation → Settings)":
    "A visualização remota está desligada para esta organização (Organização → Definições)",
  "Remote view is off, view or control": "A visualização remota é desligada, ver ou controlar",
  "Reply-to is not a valid email address.": "O endereço de resposta não é um endereço de email válido.",
  "Report definition missing.": "Falta a definição do relatório.",
  "Report not found.": "Relatório não encontrado.",
  "Request not found": "Solicitação não encontrada",
  "Review themes are switched off for your organisation. A franchisor admin can turn them on in Organisation → AI.":
    "Os temas das críticas estão desligados para a sua organização. Um administrador do franqueador pode ligá-los em Organização → IA.",
  "Reviews are not available on this server.": "As críticas não estão disponíveis neste servidor.",
  "Role must be till, kds or board": "A função tem de ser till, kds ou board",
  "Rosters are not available": "As escalas não estão disponíveis",
  SMS: "SMS",
  "SMS is not set up on this server": "O SMS não está configurado neste servidor",
  "SOP search is not configured": "A pesquisa de SOPs não está configurada",
  "Save the OAuth client ID and secret first.": "Guarde primeiro o ID e o segredo do cliente OAuth.",
  "Save the secret key first.": "Guarde primeiro a chave secreta.",
  "Save the video as MP4 (H.264): this is a QuickTime or audio file.":
    "Guarde o vídeo como MP4 (H.264): este é um ficheiro QuickTime ou de áudio.",
  "Saved card not found": "Cartão guardado não encontrado",
  "Say briefly why you could not deliver": "Diga em poucas palavras porque não conseguiu entregar",
  "Say from how many guests the service charge is added":
    "Diga a partir de quantas pessoas se aplica a taxa de serviço",
  "Say what is still wrong": "Diga o que ainda está mal",
  "Say what it is for": "Diga a que se destina",
  "Say what the credit note or charge is for": "Diga a que se refere a nota de crédito ou o débito",
  "Say what was done": "Diga o que foi feito",
  "Say what was done (a short note)": "Diga o que foi feito (uma nota breve)",
  "Say what was found and decided (a short note)": "Diga o que foi apurado e decidido (uma nota breve)",
  "Say why it is cancelled": "Diga o motivo do cancelamento",
  "Say why it is not a problem": "Diga porque não é um problema",
  "Say why it is reversed": "Diga o motivo do estorno",
  "Say why it is voided": "Diga o motivo da anulação",
  "Say why the tender is being corrected": "Diga porque a forma de pagamento está a ser corrigida",
  "Say why the time is being changed": "Diga porque a hora está a ser alterada",
  "Say why the voucher is cancelled": "Diga porque o vale está a ser cancelado",
  "Say why you need access (the client sees this).": "Diga porque precisa de acesso (o cliente vê isto).",
  "Schedule not found": "Agendamento não encontrado",
  'School holiday "{x}": from and to as dates, from first':
    'Férias escolares "{x}": início e fim como datas, primeiro o início',
  "Security check failed, please try again": "A verificação de segurança falhou, tente novamente",
  "Send rosters to staff by email, SMS, both, or not at all":
    "Enviar escalas ao pessoal por email, SMS, ambos, ou não enviar",
  "Send the list of roles": "Envie a lista de funções",
  "Send the order first": "Envie primeiro a encomenda",
  "Send the tools as { name: true | false }": "Envie as ferramentas como { name: true | false }",
  "Server settings are for this server's administrators.":
    "As definições do servidor são para os administradores deste servidor.",
  "Service charge: 0.5% to 50%": "Taxa de serviço: 0,5% a 50%",
  "Service charge: from 1 to 99 guests": "Taxa de serviço: de 1 a 99 pessoas",
  "Set a supplier for these items first (HQ → Stock → Purchasing)":
    "Defina primeiro um fornecedor para estes itens (HQ → Stock → Compras)",
  "Set up WhatsApp first: connect a WhatsApp number for this brand above, then switch on order status messages.":
    "Configure primeiro o WhatsApp: ligue acima um número de WhatsApp para esta marca e depois ative as mensagens de estado do pedido.",
  "Set {x} before switching the backup on.": "Defina {x} antes de ativar a cópia de segurança.",
  "Set {x} first.": "Defina primeiro {x}.",
  "Shift not found": "Turno não encontrado",
  "Sign in again": "Inicie sessão novamente",
  "Sign in with Google is not set up on this server. Sign in with your email and password.":
    "«Entrar com o Google» não está configurado neste servidor. Entre com o seu e-mail e palavra-passe.",
  "Slow down": "Mais devagar",
  "Slow down a little": "Um pouco mais devagar",
  "Someone else approves your own change": "A sua própria alteração tem de ser aprovada por outra pessoa",
  "Someone other than the person who fixed it verifies it":
    "A verificação cabe a alguém que não seja quem fez a correção",
  "Something went wrong": "Algo correu mal",
  "Something went wrong. Please try again.": "Algo correu mal. Tente novamente.",
  "Speed of service is not available on this server.":
    "A rapidez do serviço não está disponível neste servidor.",
  "Spend at least {x} to use this voucher": "Gaste pelo menos {x} para usar este vale",
  "Split between 2 and 30 people": "Divida por 2 a 30 pessoas",
  "Sport: a list of {x}": "Desporto: uma lista de {x}",
  "Staff get 1 to 30 minutes to answer an order.": "O pessoal tem 1 a 30 minutos para responder a um pedido.",
  'Staff member "{staff}" not found': 'Membro do pessoal "{staff}" não encontrado',
  "Staff still have the {name} role: give them another role first":
    "Ainda há pessoal com a função {name}: atribua-lhe primeiro outra função",
  "Staff training is not on at this store": "A formação do pessoal não está ativa nesta loja",
  "Staff training is not on for your stores": "A formação do pessoal não está ativa nas suas lojas",
  "Statements: weekly, fortnightly or monthly": "Extratos: semanais, quinzenais ou mensais",
  "Status: open, confirmed or dismissed": "Estado: aberto, confirmado ou descartado",
  "Status: open, reviewing or closed": "Estado: aberto, em análise ou fechado",
  "Stock figures are not available on this server.":
    "Os valores de stock não estão disponíveis neste servidor.",
  "Stock is not available": "O stock não está disponível",
  "Stock is not available on this server": "O stock não está disponível neste servidor",
  "Store managers and above change a store's courses":
    "Gerentes de loja e acima alteram os cursos de uma loja",
  "Store managers and above sign off training": "Gerentes de loja e acima validam a formação",
  "Store not found": "Loja não encontrada",
  "Store not found (or Staff training is not on for it)":
    "Loja não encontrada (ou não tem a Formação do pessoal ativa)",
  "Store not found (or Store assessments is not on for it)":
    "Loja não encontrada (ou não tem as Avaliações de loja ativas)",
  "Store set-up is not available on this server.":
    "A configuração de lojas não está disponível neste servidor.",
  "Store {id} belongs to another organisation": "A loja {id} pertence a outra organização",
  "Stripe answered {status}: {x}": "O Stripe respondeu {status}: {x}",
  "Suggest this week or a later one": "Sugira esta semana ou uma posterior",
  "Suggested orders are": "As encomendas sugeridas estão",
  "Suggested rosters are off for this store (HQ → Planning → Settings)":
    "As escalas sugeridas estão desligadas para esta loja (HQ → Planeamento → Definições)",
  "Supplier not found": "Fornecedor não encontrado",
  "Support access is read-only here": "Aqui o acesso de suporte é só de leitura",
  "Support can look but not change alerts": "O suporte pode ver os alertas, mas não alterá-los",
  "Support can look but not change case files": "O suporte pode ver os processos, mas não alterá-los",
  "Support sessions cannot change the main till": "As sessões de suporte não podem mudar o caixa principal",
  "Support sessions cannot remove screens": "As sessões de suporte não podem remover ecrãs",
  "Support sessions cannot unlock, lock or release tablets":
    "As sessões de suporte não podem desbloquear, bloquear nem libertar tablets",
  "Swap request not found": "Pedido de troca não encontrado",
  "Switch Mr D direct on for the organisation first (Organisation → Mr D).":
    "Ative primeiro o Mr D direto para a organização (Organização → Mr D).",
  "Switch Uber Eats direct on for the organisation first (Organisation → Uber Eats).":
    "Ative primeiro a Uber Eats direta para a organização (Organização → Uber Eats).",
  "Take 1 to 3 orders per trip": "Leve 1 a 3 pedidos por viagem",
  "Take a photo of the invoice first": "Tire primeiro uma foto da fatura",
  "Take control first": "Assuma primeiro o controlo",
  "Team: one of {x}, or none": "Equipa: uma de {x}, ou nenhuma",
  "Template not found": "Modelo não encontrado",
  "Template not found.": "Modelo não encontrado.",
  "That Google location is already linked to {x}.": "Essa localização Google já está associada a {x}.",
  "That PDF has {pages} pages: upload at most {maxPdfPages} at a time (just the menu pages)":
    "Esse PDF tem {pages} páginas: carregue no máximo {maxPdfPages} de cada vez (só as páginas do menu)",
  "That address is already used by another organisation.": "Esse endereço já é usado por outra organização.",
  "That address is not an image": "Esse endereço não é uma imagem",
  "That address is reserved. Pick another one.": "Esse endereço está reservado. Escolha outro.",
  "That address is taken.": "Esse endereço já está ocupado.",
  "That address is too long.": "Esse endereço é demasiado longo.",
  "That code has expired. Ask your manager for a new one.":
    "Esse código expirou. Peça um novo ao seu gerente.",
  "That code is for a {role}": "Esse código é para um {role}",
  "That code is in use": "Esse código está em uso",
  "That code is not valid. Check it, or ask your manager for a set-up link.":
    "Esse código não é válido. Verifique-o, ou peça um link de configuração ao seu gerente.",
  "That code was already used": "Esse código já foi usado",
  "That course does not reach this store": "Esse curso não abrange esta loja",
  "That date range is too long for this breakdown (at most {max} days).":
    "Esse intervalo de datas é demasiado longo para esta divisão (no máximo {max} dias).",
  "That device has not connected to head office": "Esse dispositivo ainda não se ligou à sede",
  "That device is not blocked": "Esse dispositivo não está bloqueado",
  "That does not look like a Google Maps API key (they start with AIza and hold no spaces).":
    "Isso não parece uma chave API do Google Maps (começam por AIza e não têm espaços).",
  "That does not look like a Google OAuth client ID (it ends in .apps.googleusercontent.com).":
    "Isso não parece um ID de cliente Google OAuth (termina em .apps.googleusercontent.com).",
  "That does not look like a Google OAuth client secret (they usually start with GOCSPX-).":
    "Isso não parece um segredo de cliente Google OAuth (costumam começar por GOCSPX-).",
  "That does not look like a Meta access token. Copy the permanent token of your System User (Business Settings → System users → Generate token).":
    "Isso não parece um token de acesso da Meta. Copie o token permanente do seu System User (Business Settings → System users → Generate token).",
  "That does not look like a Postmark Server API token (Postmark → your server → API Tokens).":
    "Isso não parece um Server API token da Postmark (Postmark → o seu servidor → API Tokens).",
  "That does not look like a TheSportsDB key (letters and numbers only)":
    "Isso não parece uma chave do TheSportsDB (só letras e números)",
  "That does not look like a secret access key (40 characters, shown once when the key is created).":
    "Isso não parece uma secret access key (40 caracteres, mostrada uma única vez quando a chave é criada).",
  "That does not look like an Anthropic API key (they start with sk-ant-)":
    "Isso não parece uma chave API da Anthropic (começam por sk-ant-)",
  "That does not look like an OAuth client ID (it ends in .apps.googleusercontent.com).":
    "Isso não parece um ID de cliente OAuth (termina em .apps.googleusercontent.com).",
  "That does not look like an OAuth client secret.": "Isso não parece um segredo de cliente OAuth.",
  "That does not look like an access key ID (letters and digits, e.g. AKIA… or a 20-character Wasabi key).":
    "Isso não parece um access key ID (letras e dígitos, por ex. AKIA… ou uma chave da Wasabi com 20 caracteres).",
  "That does not look like an app secret. Copy it from your Meta app: App settings → Basic → App secret.":
    "Isso não parece um app secret. Copie-o da sua app na Meta: App settings → Basic → App secret.",
  "That draft belongs to someone else": "Esse rascunho pertence a outra pessoa",
  "That email address does not look right": "Esse endereço de email não parece correto",
  "That email address doesn't look right": "Esse endereço de email não parece correto",
  "That email already has a Korvu HQ login.": "Esse email já tem um acesso ao Korvu HQ.",
  "That email already has a Korvu HQ login. Sign in instead.":
    "Esse email já tem um acesso ao Korvu HQ. Em vez disso, inicie sessão.",
  "That file belongs to someone else": "Esse ficheiro pertence a outra pessoa",
  "That file has more menu than can be read in one go. Split the PDF, or upload photos of each page.":
    "O menu desse ficheiro é demasiado extenso para ser lido de uma só vez. Divida o PDF, ou carregue fotos de cada página.",
  "That file is too big: up to {x} (this one is {x2}).":
    "Esse ficheiro é demasiado grande: até {x} (este tem {x2}).",
  "That file is too big: up to {x}.": "Esse ficheiro é demasiado grande: até {x}.",
  "That invoice is not on this account": "Essa fatura não está nesta conta",
  "That invoice was received already": "Essa fatura já foi recebida",
  "That invoice was received already: change it on the delivery":
    "Essa fatura já foi recebida: altere-a na entrega",
  "That is a big order: please order at the counter": "É um pedido grande: faça-o ao balcão",
  "That is not a valid address. Use letters, digits, dashes and dots, e.g. orders.example.com.":
    "Esse endereço não é válido. Use letras, dígitos, hífenes e pontos, por ex. orders.example.com.",
  "That is not a voucher number: check the digits": "Isso não é um número de vale: verifique os dígitos",
  "That is not an Uber store id.": "Isso não é um ID de loja da Uber.",
  "That is the publishable key (pk_…). Paste the secret key: Stripe → Developers → API keys → Secret key (sk_live_ or sk_test_).":
    "Essa é a chave publicável (pk_…). Cole a chave secreta: Stripe → Developers → API keys → Secret key (sk_live_ ou sk_test_).",
  "That is your own organisation.": "Essa é a sua própria organização.",
  "That item is not in this period": "Esse item não consta deste período",
  "That item was not sold in this period": "Esse item não foi vendido neste período",
  "That lesson is not a sign-off": "Essa lição não é de validação",
  "That menu does not exist (it may have been deleted)": "Esse menu não existe (pode ter sido eliminado)",
  "That menu is incomplete: items, categories, ingredients, deals, sizes, toppings and stations are all required":
    "Esse menu está incompleto: itens, categorias, ingredientes, promoções, tamanhos, coberturas e estações são todos obrigatórios",
  "That order is not available for delivery": "Esse pedido não está disponível para entrega",
  "That password is too long.": "Essa palavra-passe é demasiado longa.",
  "That payment is already {to}": "Esse pagamento já é {to}",
  "That payment was refunded; it cannot be corrected":
    "Esse pagamento foi reembolsado; não pode ser corrigido",
  "That person cannot see this store": "Essa pessoa não pode ver esta loja",
  "That phone number ID is not one of yours.": "Esse Phone number ID não é um dos seus.",
  "That photo belongs to another store": "Essa foto pertence a outra loja",
  "That photo is too big: the app shrinks photos, take it again":
    "Essa foto é demasiado grande: a app reduz as fotos, tire-a novamente",
  "That punch was not found": "Essa picagem não foi encontrada",
  "That redemption is for another voucher": "Esse resgate é de outro vale",
  "That redemption was cancelled; try again": "Esse resgate foi cancelado; tente novamente",
  "That restaurant is not in the Korvu app": "Esse restaurante não está na app Korvu",
  "That saved card can't be used at this restaurant. Pay with a new card":
    "Esse cartão guardado não pode ser usado neste restaurante. Pague com um cartão novo",
  "That shift is not one of your published shifts from today on":
    "Esse turno não é um dos seus turnos publicados de hoje em diante",
  "That template is not available at this store": "Esse modelo não está disponível nesta loja",
  "That time is before the clock-in": "Essa hora é anterior ao registo de entrada",
  "That tip doesn't look right": "Essa gorjeta não parece correta",
  "That voucher code is already used; choose another": "Esse código de vale já está em uso; escolha outro",
  "The AI key is set in the server environment (ANTHROPIC_API_KEY); remove it there.":
    "A chave de IA está definida no ambiente do servidor (ANTHROPIC_API_KEY); remova-a lá.",
  "The AI model could not read that file just now. Try again in a minute.":
    "O modelo de IA não conseguiu ler esse ficheiro agora. Tente novamente dentro de um minuto.",
  "The Google Maps key is set in the server environment (KORVU_GOOGLE_MAPS_KEY). Change it there, or remove it to manage it here.":
    "A chave do Google Maps está definida no ambiente do servidor (KORVU_GOOGLE_MAPS_KEY). Altere-a lá, ou remova-a para a gerir aqui.",
  "The Google Maps key is set in the server environment (KORVU_GOOGLE_MAPS_KEY); remove it there.":
    "A chave do Google Maps está definida no ambiente do servidor (KORVU_GOOGLE_MAPS_KEY); remova-a lá.",
  "The Google sign-in took too long. Start again from HQ.":
    "A entrada com o Google demorou demasiado. Recomece a partir do HQ.",
  "The Mr D menu type is restaurant or group.": "O tipo de menu do Mr D é restaurant ou group.",
  "The Mr D partner login is the email address Mr D registered for you.":
    "O acesso de parceiro Mr D é o endereço de email que o Mr D registou para si.",
  "The Mr D store id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "O ID de loja do Mr D tem até 64 letras, dígitos, pontos, hífenes, dois-pontos ou sublinhados.",
  "The Mr D uplift is a percentage from 0 to 100, or a whole number of cents per item.":
    "O acréscimo do Mr D é uma percentagem de 0 a 100, ou um número inteiro de cêntimos por item.",
  "The OAuth client was removed. Save it again in HQ.":
    "O cliente OAuth foi removido. Volte a guardá-lo no HQ.",
  "The Uber Eats uplift is a percentage from 0 to 100, or a whole number of cents per item.":
    "O acréscimo da Uber Eats é uma percentagem de 0 a 100, ou um número inteiro de cêntimos por item.",
  "The Uber sign-in took too long. Start again from HQ.":
    "O início de sessão na Uber demorou demasiado. Recomece a partir do HQ.",
  "The VAT must be less than the amount": "O IVA tem de ser inferior ao valor",
  "The WhatsApp Business Account ID is the long number in Meta (WhatsApp Manager → Account tools, or the API Setup page).":
    "O WhatsApp Business Account ID é o número longo na Meta (WhatsApp Manager → Account tools, ou a página API Setup).",
  "The Zuvazizaver store id is up to 64 letters, digits, dots, dashes, colons or underscores.":
    "O ID de loja do Zuvazizaver tem até 64 letras, dígitos, pontos, hífenes, dois-pontos ou sublinhados.",
  "The accounting export is for head office and franchisees":
    "A exportação contabilística é para a sede e para os franqueados",
  "The agreement id is not valid": "O ID do contrato não é válido",
  "The amount must be a positive whole number of cents":
    "O valor tem de ser um número inteiro positivo de cêntimos",
  "The assessor or head office cancels an action": "É o avaliador ou a sede que cancela uma ação",
  "The assessor or head office changes this action": "É o avaliador ou a sede que altera esta ação",
  "The assessor or head office verifies": "É o avaliador ou a sede que verifica",
  'The assistant is switched off for your organisation. A franchisor admin can turn on "Ask your data" or "Answers from your SOPs" in Organisation → AI.':
    'O assistente está desligado para a sua organização. Um administrador do franqueador pode ligar "Pergunte aos seus dados" ou "Respostas dos seus SOPs" em Organização → IA.',
  "The assistant isn't set up on this server.": "O assistente não está configurado neste servidor.",
  "The backup passphrase is set in the server environment (KORVU_BACKUP_PASSPHRASE); change it there.":
    "A frase-passe das cópias de segurança está definida no ambiente do servidor (KORVU_BACKUP_PASSPHRASE); altere-a lá.",
  "The backup passphrase is set in the server environment; remove it there.":
    "A frase-passe das cópias de segurança está definida no ambiente do servidor; remova-a lá.",
  "The backup passphrase may not start or end with a space.":
    "A frase-passe das cópias de segurança não pode começar nem terminar com um espaço.",
  "The backup passphrase needs at least {MIN_PASSPHRASE} characters (a few unrelated words is good).":
    "A frase-passe das cópias de segurança precisa de pelo menos {MIN_PASSPHRASE} caracteres (algumas palavras sem relação entre si são uma boa opção).",
  "The backup storage is set in the server environment (KORVU_BACKUP_S3_*). Change it there, or remove it to manage it here.":
    "O armazenamento das cópias de segurança está definido no ambiente do servidor (KORVU_BACKUP_S3_*). Altere-o lá, ou remova-o para o gerir aqui.",
  "The backup storage is set in the server environment; remove it there.":
    "O armazenamento das cópias de segurança está definido no ambiente do servidor; remova-o lá.",
  "The body is not JSON": "O corpo não é JSON",
  "The body is not valid JSON": "O corpo não é JSON válido",
  "The brand already has a menu called {clean}": "A marca já tem um menu chamado {clean}",
  "The brand sets this store's service style": "É a marca que define o tipo de serviço desta loja",
  "The card payment could not start. Please try again, or pay your waiter.":
    "Não foi possível iniciar o pagamento com cartão. Tente novamente, ou pague ao seu empregado de mesa.",
  "The card payment could not start: {description}":
    "Não foi possível iniciar o pagamento com cartão: {description}",
  "The client has not approved this request yet.": "O cliente ainda não aprovou este pedido.",
  "The credit limit is an amount in cents, or none": "O limite de crédito é um valor em cêntimos, ou nenhum",
  "The credit limit is an amount, or blank for none":
    "O limite de crédito é um valor, ou fica em branco se não houver",
  "The dashboard is not available on this server.": "O painel não está disponível neste servidor.",
  "The default menu can't be deleted": "O menu predefinido não pode ser eliminado",
  "The deposit is more than the quote": "O sinal é superior ao orçamento",
  "The device did not answer: its Korvu screen may be closed, or its app is too old to restart from head office":
    "O dispositivo não respondeu: o ecrã do Korvu pode estar fechado, ou a app é demasiado antiga para ser reiniciada a partir da sede",
  "The discount is a % from 0 to 99": "O desconto é uma % de 0 a 99",
  "The due day is YYYY-MM-DD": "A data limite é AAAA-MM-DD",
  "The endpoint is a host name like s3.example.com, or a URL.":
    "O endpoint é um nome de anfitrião como s3.example.com, ou um URL.",
  "The endpoint is only the host (and port), without a path.":
    "O endpoint é apenas o anfitrião (e a porta), sem caminho.",
  "The error corrections report is not available on this server":
    "O relatório de correções de erros não está disponível neste servidor",
  "The event has passed. Change the date first.": "O evento já passou. Altere primeiro a data.",
  "The expiry date must be in the future": "A data de validade tem de ser futura",
  "The file is empty": "O ficheiro está vazio",
  "The file is too big": "O ficheiro é demasiado grande",
  "The file is too short to be an encrypted Korvu backup file.":
    "O ficheiro é demasiado curto para ser uma cópia de segurança encriptada do Korvu.",
  "The financial year starts in month 1 to 12": "O ano fiscal começa num mês de 1 a 12",
  "The folder may use letters, digits, dots, hyphens, underscores and slashes.":
    "A pasta pode ter letras, dígitos, pontos, hífenes, sublinhados e barras.",
  "The forecast only reaches four weeks ahead": "A previsão só abrange as próximas quatro semanas",
  "The form can't send right now. Please email {DEMO_INBOX}.":
    "Não é possível enviar o formulário neste momento. Envie um email para {DEMO_INBOX}.",
  "The invoice pages are still uploading. Try again in a moment.":
    "As páginas da fatura ainda estão a ser carregadas. Tente novamente dentro de momentos.",
  "The logo must be a PNG or WebP image": "O logótipo tem de ser uma imagem PNG ou WebP",
  "The menu has {x} problem(s): {x2}": "O menu tem {x} problema(s): {x2}",
  "The merchant ID is the number on your PayFast dashboard (Settings → Developer settings), e.g. 10012345.":
    "O merchant ID é o número que aparece no seu painel do PayFast (Settings → Developer settings), por ex. 10012345.",
  "The merchant key is the letters and numbers in PayFast under Settings → Developer settings, e.g. a1b2c3d4e5f6g.":
    "A merchant key é o conjunto de letras e números no PayFast em Settings → Developer settings, por ex. a1b2c3d4e5f6g.",
  "The name is too long (80 characters at most).": "O nome é demasiado longo (no máximo 80 caracteres).",
  "The new price must be above zero": "O novo preço tem de ser superior a zero",
  "The order has no cart items": "O pedido não tem itens no carrinho",
  "The order is already at the store: take the payment on the till":
    "O pedido já está na loja: receba o pagamento no caixa",
  "The order is already at the store: void it on the till": "O pedido já está na loja: anule-o no caixa",
  "The order must reach the store before the event": "O pedido tem de chegar à loja antes do evento",
  "The owner of this report no longer exists.": "O proprietário deste relatório já não existe.",
  "The period ends before it starts": "O período termina antes de começar",
  "The person who set up this schedule no longer has access.":
    "A pessoa que criou este agendamento já não tem acesso.",
  "The prep list is": "A lista de preparação está",
  "The price variance is a % from 0 to 50": "A variação de preço é uma % de 0 a 50",
  "The rate limit must be a whole number from 1 to {MAX_RATE_PER_MIN} calls a minute.":
    "O limite de chamadas tem de ser um número inteiro de 1 a {MAX_RATE_PER_MIN} por minuto.",
  "The region looks like eu-west-1.": "A região tem o formato eu-west-1.",
  "The search model is not answering ({x}). It will retry by itself.":
    "O modelo de pesquisa não está a responder ({x}). Haverá nova tentativa automática.",
  "The secret key starts with sk_live_, sk_test_ or rk_ (Stripe → Developers → API keys).":
    "A chave secreta começa por sk_live_, sk_test_ ou rk_ (Stripe → Developers → API keys).",
  "The session is not live": "A sessão não está ativa",
  "The sheet is too big": "A folha é demasiado grande",
  "The shift changed since the request: it is no longer theirs":
    "O turno mudou desde o pedido: já não é dessa pessoa",
  "The shortest shift is longer than the longest": "O turno mais curto é maior do que o mais longo",
  "The signing secret starts with whsec_ (Stripe → Developers → Webhooks → your Korvu endpoint → Signing secret).":
    "O segredo de assinatura começa por whsec_ (Stripe → Developers → Webhooks → o seu endpoint Korvu → Signing secret).",
  "The start date is after the end date": "A data de início é posterior à data de fim",
  "The start date is after the end date.": "A data de início é posterior à data de fim.",
  "The store did not return an upload ID.": "O armazenamento não devolveu um ID de carregamento.",
  "The store has no menu published": "A loja não tem menu publicado",
  "The store sent no data.": "O armazenamento não enviou dados.",
  "The template language is the code Meta shows on the template, e.g. en, en_US or af.":
    "O idioma do modelo é o código que a Meta mostra no modelo, por ex. en, en_US ou af.",
  "The time is HH:MM, e.g. 03:00.": "A hora é HH:MM, por ex. 03:00.",
  "The voids report is not available on this server":
    "O relatório de anulações não está disponível neste servidor",
  "The web till is not available on this server.": "O caixa web não está disponível neste servidor.",
  "There are no unpublished changes": "Não há alterações por publicar",
  "There is no open bill on this table.": "Não há nenhuma conta aberta nesta mesa.",
  'There is no tool called "{x}".': 'Não há nenhuma ferramenta chamada "{x}".',
  "This AI feature is switched off. A franchisor admin switches it on in Organisation → AI assistant.":
    "Esta funcionalidade de IA está desligada. Um administrador do franqueador pode ligá-la em Organização → Assistente de IA.",
  "This Google sign-in has expired or was already used. Try again.":
    "Esta entrada com o Google expirou ou já foi usada. Tente novamente.",
  "This Google sign-in link is not valid. Start again from HQ.":
    "Este link de entrada com o Google não é válido. Recomece a partir do HQ.",
  "This Google sign-in was already used. Start again from HQ.":
    "Esta entrada com o Google já foi usada. Recomece a partir do HQ.",
  "This Google sign-in was for another address. Try again here.":
    "Esta entrada com o Google era para outro endereço. Tente novamente aqui.",
  "This Google sign-in was started in another browser. Try again here.":
    "Esta entrada com o Google foi iniciada noutro browser. Tente novamente aqui.",
  "This Korvu server has no Uber Eats app yet (KORVU_UBER_CLIENT_ID and KORVU_UBER_CLIENT_SECRET).":
    "Este servidor Korvu ainda não tem uma app Uber Eats (KORVU_UBER_CLIENT_ID e KORVU_UBER_CLIENT_SECRET).",
  "This Korvu server has no Uber Eats app yet.": "Este servidor Korvu ainda não tem uma app Uber Eats.",
  "This MP4 has no index (moov): export it again from your video editor.":
    "Este MP4 não tem índice (moov): volte a exportá-lo do seu editor de vídeo.",
  "This MP4 has no video track.": "Este MP4 não tem faixa de vídeo.",
  "This MP4 index is too large to read.": "O índice deste MP4 é demasiado grande para ser lido.",
  "This MP4 is HEVC (H.265), which many TVs cannot play: export it as H.264.":
    "Este MP4 é HEVC (H.265), que muitas TVs não conseguem reproduzir: exporte-o como H.264.",
  "This MP4 uses the {codec} codec: export it as H.264.":
    "Este MP4 usa o codec {codec}: exporte-o como H.264.",
  "This PDF has no selectable text (it looks scanned). Export it from the original document, or run it through OCR first.":
    "Este PDF não tem texto selecionável (parece digitalizado). Exporte-o do documento original, ou passe-o primeiro por OCR.",
  "This Uber sign-in link is not valid. Start again from HQ.":
    "Este link de início de sessão na Uber não é válido. Recomece a partir do HQ.",
  "This Uber sign-in was already used. Start again from HQ.":
    "Este início de sessão na Uber já foi usado. Recomece a partir do HQ.",
  "This WebM has no content.": "Este WebM não tem conteúdo.",
  "This WebM has no video track.": "Este WebM não tem faixa de vídeo.",
  "This WebM uses {x}: export it as VP9 WebM or H.264 MP4.":
    "Este WebM usa {x}: exporte-o como WebM VP9 ou MP4 H.264.",
  "This access is no longer active.": "Este acesso já não está ativo.",
  "This account is head office's or shared with other stores: only head office adds credit notes and charges to it":
    "Esta conta é da sede ou partilhada com outras lojas: só a sede lhe adiciona notas de crédito e débitos",
  "This account is head office's or shared with other stores: only head office can change it":
    "Esta conta é da sede ou partilhada com outras lojas: só a sede a pode alterar",
  "This action is closed": "Esta ação está fechada",
  "This assessment was already sent": "Esta avaliação já foi enviada",
  "This change was already {state}": "Esta alteração já está no estado {state}",
  "This device is already restarting": "Este dispositivo já está a reiniciar",
  "This device is not a locked tablet": "Este dispositivo não é um tablet bloqueado",
  "This device is offline: it must be on and connected to the internet":
    "Este dispositivo está offline: tem de estar ligado e conectado à internet",
  "This device is offline: it restarts Korvu only while it is on and connected to the internet":
    "Este dispositivo está offline: só reinicia o Korvu quando está ligado e conectado à internet",
  "This device's clock is too far out": "O relógio deste dispositivo está demasiado desacertado",
  "This file could not be read as a picture or video.":
    "Não foi possível ler este ficheiro como imagem ou vídeo.",
  "This file could not be read as a video, picture or PDF.":
    "Não foi possível ler este ficheiro como vídeo, imagem ou PDF.",
  "This invite has already been used. Sign in with your email and password.":
    "Este convite já foi usado. Entre com o seu e-mail e palavra-passe.",
  "This invite has expired. Ask Korvu for a new one.": "Este convite expirou. Peça um novo à Korvu.",
  "This invite link is not valid. Ask Korvu for a new one.":
    "Este link de convite não é válido. Peça um novo à Korvu.",
  "This is a self-hosted Korvu server: Korvu's platform console is not part of it.":
    "Este é um servidor Korvu com alojamento próprio: a consola da plataforma da Korvu não faz parte dele.",
  "This is not a Korvu backup file (bad key parameters).":
    "Este não é um ficheiro de cópia de segurança do Korvu (parâmetros de chave inválidos).",
  "This is not an encrypted Korvu backup file.":
    "Este não é um ficheiro encriptado de cópia de segurança do Korvu.",
  "This is the Zuvazizaver key: make a new one or switch it off in Organisation → Zuvazizaver.":
    "Esta é a chave do Zuvazizaver: crie uma nova ou desative-a em Organização → Zuvazizaver.",
  "This is the organisation's last franchisor admin. Make someone else an admin first.":
    "Este é o último administrador do franqueador da organização. Torne primeiro outra pessoa administradora.",
  "This item has no recipe cost: add its recipe to simulate its margin":
    "Este item não tem custo de receita: adicione a receita para simular a margem",
  "This key is already revoked: create a new one instead.":
    "Esta chave já foi revogada: em vez disso, crie uma nova.",
  "This key is not a Zuvazizaver key": "Esta chave não é uma chave do Zuvazizaver",
  "This kiosk is not set up (or was removed). Ask head office for a new kiosk link.":
    "Este quiosque não está configurado (ou foi removido). Peça à sede um novo link de quiosque.",
  "This leave is already {state}": "Esta ausência já está no estado {state}",
  "This link can no longer be shown: it was cancelled, expired or used up, or it was made before links were kept. Make a new one.":
    "Este link já não pode ser mostrado: foi cancelado, expirou ou esgotou-se, ou foi criado antes de os links serem guardados. Crie um novo.",
  "This link has expired. Start again at the sign-up page.":
    "Este link expirou. Recomece na página de registo.",
  "This link is not valid any more. Start again at the sign-up page.":
    "Este link já não é válido. Recomece na página de registo.",
  "This manifest has no passphrase check, so it was not written by a Korvu backup with a passphrase: nothing to restore.":
    "Este manifesto não tem verificação de frase-passe, pelo que não foi escrito por uma cópia de segurança do Korvu com frase-passe: não há nada a restaurar.",
  "This month's AI allowance ({x} tokens) is used up. It resets on the 1st, or an admin can raise it in Organisation settings.":
    "A quota de IA deste mês ({x} tokens) esgotou-se. É reposta no dia 1, ou um administrador pode aumentá-la nas definições da Organização.",
  "This month's allowance for this feature ({x} tokens) is used up. It resets on the 1st, or a franchisor admin can raise it in Organisation → AI.":
    "A quota deste mês para esta funcionalidade ({x} tokens) esgotou-se. É reposta no dia 1, ou um administrador do franqueador pode aumentá-la em Organização → IA.",
  "This number is not on a staff record any more": "Este número já não consta de nenhuma ficha de pessoal",
  "This order is already being paid. Please wait a moment":
    "Este pedido já está a ser pago. Aguarde um momento",
  "This order is already closed": "Esta encomenda já está fechada",
  "This order was already placed": "Este pedido já foi feito",
  "This order was already sent": "Esta encomenda já foi enviada",
  "This organisation allows viewing only": "Esta organização só permite a visualização",
  "This person is not on that course": "Esta pessoa não está inscrita nesse curso",
  "This picture has too many pixels for a TV: make it 3840 px wide or less.":
    "Esta imagem tem demasiados píxeis para uma TV: reduza-a para 3840 px de largura ou menos.",
  "This quote is {status}; make a new one": "Este orçamento está {status}; crie um novo",
  "This remote view has ended": "Esta visualização remota terminou",
  "This request does not need a second operator.": "Este pedido não precisa de um segundo operador.",
  "This request has already been decided.": "Este pedido já foi decidido.",
  "This screen is not registered any more. Set it up again.":
    "Este ecrã já não está registado. Volte a configurá-lo.",
  "This screen was removed from the store": "Este ecrã foi removido da loja",
  "This server cannot send email: sign in at the Korvu address instead.":
    "Este servidor não consegue enviar emails: em vez disso, inicie sessão no endereço do Korvu.",
  "This server has no address for organisations.": "Este servidor não tem endereço para organizações.",
  "This set-up link has been used up. Ask your manager for a new one.":
    "Este link de configuração esgotou as utilizações. Peça um novo ao seu gerente.",
  "This set-up link has expired. Ask your manager for a new one.":
    "Este link de configuração expirou. Peça um novo ao seu gerente.",
  "This set-up link is not valid. Ask your manager for a new one.":
    "Este link de configuração não é válido. Peça um novo ao seu gerente.",
  "This set-up link was cancelled. Ask your manager for a new one.":
    "Este link de configuração foi cancelado. Peça um novo ao seu gerente.",
  "This sign-in link has expired. Sign in with your email and password.":
    "Este link de início de sessão expirou. Entre com o seu e-mail e palavra-passe.",
  "This sign-in link is not valid any more. Sign in with your email and password.":
    "Este link de início de sessão já não é válido. Entre com o seu e-mail e palavra-passe.",
  "This sign-in page is for another organisation. Sign in at your own HQ address.":
    "Esta página de início de sessão é de outra organização. Inicie sessão no endereço do seu próprio HQ.",
  "This store already has {x} {x2}tills. Remove one in HQ first.":
    "Esta loja já tem {x} {x2}caixas. Remova primeiro um no HQ.",
  "This store does not take Mr D orders directly": "Esta loja não recebe pedidos do Mr D diretamente",
  "This store does not take Uber Eats orders directly":
    "Esta loja não recebe pedidos da Uber Eats diretamente",
  "This store does not take {x} orders through Zuvazizaver":
    "Esta loja não recebe pedidos {x} através do Zuvazizaver",
  "This store has no menu yet": "Esta loja ainda não tem menu",
  "This store is not switched on for Zuvazizaver in Korvu HQ":
    "Esta loja não está ativada para o Zuvazizaver no Korvu HQ",
  "This store is not taking orders right now": "Esta loja não está a aceitar pedidos neste momento",
  "This store needs two stock counts": "Esta loja precisa de duas contagens de stock",
  "This store's menu has no kitchen stations with times":
    "O menu desta loja não tem estações de cozinha com tempos",
  "This store's till lets head office add {x} screens only.":
    "O caixa desta loja só permite que a sede adicione ecrãs {x}.",
  "This store's tills use every order-number slot, so it can't take a browser till. Raise the store's till slots, or add a kitchen screen or menu board instead.":
    "Os caixas desta loja usam todas as séries de números de pedido, pelo que não é possível adicionar um caixa no browser. Aumente as séries de caixa da loja, ou adicione antes um ecrã de cozinha ou um ecrã de menu.",
  "This swap was already {state}": "Esta troca já está no estado {state}",
  "This table code is not valid": "Este código de mesa não é válido",
  "This tablet is offline: switch it on and connect it to the internet first":
    "Este tablet está offline: ligue-o e conecte-o primeiro à internet",
  "This template belongs to head office or another brand.": "Este modelo pertence à sede ou a outra marca.",
  "This template belongs to head office or another brand. Save it as a new one.":
    "Este modelo pertence à sede ou a outra marca. Guarde-o como um novo.",
  "This template is not used for {kind} assessments": "Este modelo não é usado para avaliações {kind}",
  "This test account can only order from the demo restaurant":
    "Esta conta de teste só pode fazer pedidos no restaurante de demonstração",
  "This till has no standby copy of the store key yet. It gets one from the main till over the store network; once it has one, try again.":
    "Este caixa ainda não tem uma cópia de reserva da chave da loja. Recebe-a do caixa principal pela rede da loja; quando a tiver, tente novamente.",
  "This till is already the main till": "Este caixa já é o caixa principal",
  "This till is offline: switch it on and connect it to the internet first":
    "Este caixa está offline: ligue-o e conecte-o primeiro à internet",
  "This tracking link has expired": "Este link de seguimento expirou",
  "This upload has expired: start it again.": "Este carregamento expirou: inicie-o novamente.",
  "This voucher belongs to another account": "Este vale pertence a outra conta",
  "This voucher expired on {x}": "Este vale expirou em {x}",
  "This voucher has been used": "Este vale já foi usado",
  "This voucher has been used up": "Este vale já foi usado na totalidade",
  "This voucher has expired": "Este vale expirou",
  "This voucher has no balance left": "Este vale já não tem saldo",
  "This voucher is not valid at this store": "Este vale não é válido nesta loja",
  "This voucher is not valid here": "Este vale não é válido aqui",
  "This voucher was cancelled{x}": "Este vale foi cancelado{x}",
  "Those stores have no published menu yet": "Essas lojas ainda não têm menu publicado",
  "Time-of-day changes are discounts only: from 1% to 50% off. Korvu does not raise prices at busy times.":
    "As alterações por hora do dia são só descontos: de 1% a 50%. O Korvu não sobe os preços nas horas de maior movimento.",
  "Time: HH:MM": "Hora: HH:MM",
  "Time: HH:MM (store time)": "Hora: HH:MM (hora da loja)",
  "Too many attempts. Try again in {x}.": "Demasiadas tentativas. Tente novamente dentro de {x}.",
  "Too many checks just now. Wait a minute.": "Demasiadas verificações neste momento. Aguarde um minuto.",
  "Too many codes for this number. Try again in 10 minutes":
    "Demasiados códigos para este número. Tente novamente dentro de 10 minutos",
  "Too many remote views right now: try again in a few minutes":
    "Demasiadas visualizações remotas neste momento: tente novamente dentro de alguns minutos",
  "Too many requests from this network. Try again later":
    "Demasiados pedidos a partir desta rede. Tente novamente mais tarde",
  "Too many requests just now. Please email {DEMO_INBOX} instead.":
    "Demasiados pedidos neste momento. Em alternativa, envie um email para {DEMO_INBOX}.",
  "Too many searches, wait a moment": "Demasiadas pesquisas, aguarde um momento",
  'Too many values in the "{label}" filter.': 'Demasiados valores no filtro "{label}".',
  "Too many wrong PINs. Wait 5 minutes": "Demasiados PINs errados. Aguarde 5 minutos",
  "Too many wrong codes. Ask for a new one": "Demasiados códigos errados. Peça um novo",
  "Top up between R20 and R2000": "Carregue entre R20 e R2000",
  "Top-ups are not available on this test account":
    "Os carregamentos não estão disponíveis nesta conta de teste",
  "Training media is not set up on this server":
    "A multimédia de formação não está configurada neste servidor",
  "Training on your phone is off: do it on the till":
    "A formação no seu telemóvel está desligada: faça-a na caixa",
  "Turn on an authenticator app or add a passkey (My account) to change server settings.":
    "Ative uma app autenticadora ou adicione uma passkey (A minha conta) para alterar as definições do servidor.",
  "Turn on an authenticator app or add a passkey (My account) to use the platform console.":
    "Ative uma app autenticadora ou adicione uma passkey (A minha conta) para usar a consola da plataforma.",
  "Turn on an authenticator app or add a passkey (My account) to use the reseller console.":
    "Ative uma app autenticadora ou adicione uma passkey (A minha conta) para usar a consola de revendedor.",
  "Turn on an authenticator app or add a passkey in HQ (My account) first.":
    "Ative primeiro uma app autenticadora ou adicione uma passkey no HQ (A minha conta).",
  "Turn on an authenticator app or add a passkey in My account before using HQ.":
    "Ative uma app autenticadora ou adicione uma passkey em A minha conta antes de usar o HQ.",
  "Turn on at least one service": "Ative pelo menos um serviço",
  'Two accounts are called "{name}"': 'Há duas contas chamadas "{name}"',
  'Two accounts use the code "{id}"': 'Há duas contas com o código "{id}"',
  'Two locations use the code "{id}"': 'Há dois locais com o código "{id}"',
  "Two roles are called {name}": "Há duas funções chamadas {name}",
  "Two tables are called {id}": "Há duas mesas chamadas {id}",
  "Type a bit more of the address": "Escreva um pouco mais do endereço",
  "Type a question first.": "Escreva primeiro uma pergunta.",
  "Type or say a question first.": "Escreva ou diga primeiro uma pergunta.",
  "Type the access code the device shows (6 letters and digits), e.g. K7M-4QX":
    "Escreva o código de acesso que o dispositivo mostra (6 letras e dígitos), por ex. K7M-4QX",
  "Type the address to send the test to.": "Escreva o endereço para onde enviar o teste.",
  "Type the business name ({name}) to confirm.": "Escreva o nome do negócio ({name}) para confirmar.",
  "Type the client id ({org}) to confirm.": "Escreva o ID do cliente ({org}) para confirmar.",
  "Type the number to send to, with its country code (27…).":
    "Escreva o número de destino, com o indicativo do país (27…).",
  "Uber Eats": "Uber Eats",
  "Uber Eats orders come through Zuvazizaver or not at all.":
    "Os pedidos do Uber Eats chegam pelo Zuvazizaver ou não chegam.",
  "Uber Eats orders come through Zuvazizaver, Uber Eats directly, or not at all.":
    "Os pedidos do Uber Eats chegam pelo Zuvazizaver, diretamente pela Uber Eats, ou não chegam.",
  "Uber gave no access token": "A Uber não devolveu um token de acesso",
  "Uber refused the sign-in: {x}": "A Uber recusou o início de sessão: {x}",
  "Uber sent no authorization code.": "A Uber não enviou um código de autorização.",
  "Uber switched the integration off for this store (store.deprovisioned)":
    "A Uber desligou a integração para esta loja (store.deprovisioned)",
  "Uber token answer is not JSON": "A resposta de token da Uber não é JSON",
  "Uber token request failed: HTTP {status}{x}": "O pedido de token à Uber falhou: HTTP {status}{x}",
  Unknown: "Desconhecido",
  "Unknown Mr D restaurant or menu": "Restaurante ou menu do Mr D desconhecido",
  "Unknown account line {k}": "Linha de conta desconhecida {k}",
  "Unknown action": "Ação desconhecida",
  'Unknown breakdown "{d}".': 'Divisão desconhecida "{d}".',
  "Unknown colour scheme": "Esquema de cores desconhecido",
  "Unknown daypart {key}": "Período do dia desconhecido {key}",
  "Unknown deal {deal}": "Promoção desconhecida {deal}",
  "Unknown floor item {x}": "Elemento da planta desconhecido {x}",
  'Unknown health check "{bad}"': 'Verificação de saúde desconhecida "{bad}"',
  'Unknown health check "{id}"': 'Verificação de saúde desconhecida "{id}"',
  "Unknown item {sku}": "Item desconhecido {sku}",
  "Unknown layout: {x}": "Esquema desconhecido: {x}",
  'Unknown measure "{m}".': 'Medida desconhecida "{m}".',
  'Unknown measure "{x}".': 'Medida desconhecida "{x}".',
  "Unknown model {model}": "Modelo desconhecido {model}",
  'Unknown period "{x}".': 'Período desconhecido "{x}".',
  "Unknown permission {s}.": "Permissão desconhecida {s}.",
  'Unknown planning setting "{k}"': 'Definição de planeamento desconhecida "{k}"',
  "Unknown service {k}": "Serviço desconhecido {k}",
  "Unknown station {code}": "Estação desconhecida {code}",
  "Unknown stock item {code}": "Item de stock desconhecido {code}",
  "Unknown store": "Loja desconhecida",
  "Unknown store type {type}": "Tipo de loja desconhecido {type}",
  'Unknown tool "{k}"': 'Ferramenta desconhecida "{k}"',
  "Unknown update {k}": "Atualização desconhecida {k}",
  "Unknown voucher": "Vale desconhecido",
  "Unknown voucher number": "Número de vale desconhecido",
  "Up to 100 lines on a quote": "Até 100 linhas por orçamento",
  "Up to 40 locations per store": "Até 40 locais por loja",
  "Up to 60 expense accounts": "Até 60 contas de despesas",
  "Up to {MAX_DAYS} days at a time": "Até {MAX_DAYS} dias de cada vez",
  "Up to {MAX_NUMBERS} numbers.": "Até {MAX_NUMBERS} números.",
  "Upload a JPG, PNG or WebP picture, or an MP4 (H.264) or WebM video.":
    "Carregue uma imagem JPG, PNG ou WebP, ou um vídeo MP4 (H.264) ou WebM.",
  "Upload a PDF or a photo (JPEG, PNG or WebP) of the menu":
    "Carregue um PDF ou uma foto (JPEG, PNG ou WebP) do menu",
  "Upload a PNG, JPEG or WebP image": "Carregue uma imagem PNG, JPEG ou WebP",
  "Upload a WebM video (this Matroska file is not WebM).":
    "Carregue um vídeo WebM (este ficheiro Matroska não é WebM).",
  "Upload an MP4 or WebM video, a JPG, PNG or WebP picture, or a PDF.":
    "Carregue um vídeo MP4 ou WebM, uma imagem JPG, PNG ou WebP, ou um PDF.",
  "Use 3 to 30 letters, digits or dashes for your address.":
    "Use 3 a 30 letras, dígitos ou hífenes no seu endereço.",
  "Use a public address on your own domain.": "Use um endereço público no seu próprio domínio.",
  "Use an address on your own domain, not a Korvu one.":
    "Use um endereço no seu próprio domínio, não um da Korvu.",
  "Use at least 12 characters for your password.": "Use pelo menos 12 caracteres na sua palavra-passe.",
  "Use only letters, digits and dashes for your address.":
    "Use apenas letras, dígitos e hífenes no seu endereço.",
  "Use the form on korvu.example.": "Use o formulário em korvu.example.",
  "Use the passphrase you set in PayFast (Settings → Developer settings → Salt passphrase): 6 to 100 letters, numbers or symbols, no space at the start or end.":
    "Use a frase-passe que definiu no PayFast (Settings → Developer settings → Salt passphrase): 6 a 100 letras, números ou símbolos, sem espaço no início nem no fim.",
  "Used on {x}: choose another design there first.": "Em uso em {x}: escolha lá primeiro outro design.",
  "Uses is 1 to 1000, or unlimited": "As utilizações vão de 1 a 1000, ou são ilimitadas",
  "VAT rate must be like 0.15 (or 0 for zero-rated)":
    "A taxa de IVA tem de ter o formato 0.15 (ou 0 para taxa zero)",
  Videos: "Vídeos",
  "Wait a moment before trying again.": "Aguarde um momento antes de tentar novamente.",
  "Wait {x}s before asking for a new code": "Aguarde {x}s antes de pedir um novo código",
  "Wasabi has no region {r}.": "A Wasabi não tem a região {r}.",
  "Wastage must be between 0% and 90%": "O desperdício tem de estar entre 0% e 90%",
  "We can't send codes right now. Please try again later":
    "Não podemos enviar códigos neste momento. Tente novamente mais tarde",
  "We can't send login codes right now. Please try again later":
    "Não podemos enviar códigos de acesso neste momento. Tente novamente mais tarde",
  "We couldn't send the email just now. Please try again in a few minutes.":
    "Não conseguimos enviar o email agora. Tente novamente dentro de alguns minutos.",
  "Website must be an http(s) address": "O website tem de ser um endereço http(s)",
  "Weekday targets: seven amounts, Sunday first":
    "Objetivos por dia da semana: sete valores, a começar no domingo",
  "What was read back is not what was written.": "O que foi lido não corresponde ao que foi escrito.",
  WhatsApp: "WhatsApp",
  "Where must it be delivered?": "Onde tem de ser entregue?",
  "Which item?": "Que item?",
  "Which stock item?": "Que item de stock?",
  "Which till?": "Que caixa?",
  "Who is the quote for?": "Para quem é o orçamento?",
  "Whose case file?": "De quem é o processo?",
  "Wrong PIN": "PIN errado",
  "Wrong backup passphrase, or the file is damaged.":
    "A frase-passe das cópias de segurança está errada, ou o ficheiro está danificado.",
  "Wrong code": "Código errado",
  "Wrong delivery PIN": "PIN de entrega errado",
  "Wrong user or password": "Utilizador ou palavra-passe errados",
  "You already have access to this client.": "Já tem acesso a este cliente.",
  "You already see your own organisation in HQ.": "Já vê a sua própria organização no HQ.",
  "You are asking very quickly. Wait a minute and try again.":
    "Está a perguntar muito depressa. Aguarde um minuto e tente novamente.",
  "You are not on this course": "Não tem inscrição neste curso",
  "You are not on this store's staff list": "O seu nome não consta da lista da equipa desta loja",
  "You are running reports very quickly. Wait a minute and try again.":
    "Está a gerar relatórios muito depressa. Aguarde um minuto e tente novamente.",
  "You asked for this leave already: it is waiting for your manager":
    "Já pediu esta ausência: está à espera do seu gerente",
  "You can change your own brand only": "Só pode alterar a sua própria marca",
  "You can view this report but not change it. Save a copy instead.":
    "Pode ver este relatório, mas não alterá-lo. Em alternativa, guarde uma cópia.",
  "You can't change pay at the table": "Não pode alterar o pagamento à mesa",
  "You can't change quotes": "Não pode alterar orçamentos",
  "You can't change supplier prices": "Não pode alterar os preços dos fornecedores",
  "You can't change supplier terms": "Não pode alterar as condições dos fornecedores",
  "You can't change suppliers": "Não pode alterar fornecedores",
  "You can't change these settings": "Não pode alterar estas definições",
  "You can't change this store's kitchen times": "Não pode alterar os tempos de cozinha desta loja",
  "You can't make quotes": "Não pode criar orçamentos",
  "You can't record payments on accounts": "Não pode registar pagamentos em contas",
  "You can't record supplier payments": "Não pode registar pagamentos a fornecedores",
  "You can't reverse this entry": "Não pode estornar este lançamento",
  "You can't set up kiosks or table codes": "Não pode configurar quiosques nem códigos de mesa",
  "You cannot delete yourself.": "Não se pode eliminar a si próprio.",
  "You have already used this voucher": "Já usou este vale",
  "You may not change the training library": "Não tem permissão para alterar a biblioteca de formação",
  "You may not change this course": "Não tem permissão para alterar este curso",
  "You may not change this template": "Não tem permissão para alterar este modelo",
  "You may not do self assessments": "Não tem permissão para fazer autoavaliações",
  "You may not make assessment templates": "Não tem permissão para criar modelos de avaliação",
  "You may not make training courses": "Não tem permissão para criar cursos de formação",
  "You may not publish this course": "Não tem permissão para publicar este curso",
  "You may not publish this template": "Não tem permissão para publicar este modelo",
  "Your AI model does not read photos.": "O seu modelo de IA não lê fotos.",
  "Your AI model reads photos but not PDFs. Take photos or screenshots of the menu pages and upload those.":
    "O seu modelo de IA lê fotos, mas não PDFs. Tire fotos ou capturas de ecrã das páginas do menu e carregue-as.",
  "Your Google account's email address is not verified. Verify it at Google, or sign in with your email and password.":
    "O endereço de email da sua conta Google não está verificado. Verifique-o na Google, ou entre com o seu email e palavra-passe.",
  "Your address cannot start or end with a dash.":
    "O seu endereço não pode começar nem terminar com um hífen.",
  "Your board media would pass the {x} allowance. Delete media you no longer use first.":
    "A multimédia dos seus ecrãs ultrapassaria a quota de {x}. Elimine primeiro a multimédia que já não usa.",
  "Your browser took too long. Please try again.": "O seu browser demorou demasiado. Tente novamente.",
  "Your card is being charged for this order. Please wait a moment":
    "Este pedido está a ser cobrado no seu cartão. Aguarde um momento",
  "Your cart changed. Please review it again": "O seu carrinho mudou. Reveja-o",
  "Your cart is empty": "O seu carrinho está vazio",
  "Your order is on its way. Wait a moment before ordering again.":
    "O seu pedido está a caminho. Aguarde um momento antes de voltar a pedir.",
  "Your password cannot be your email address.": "A sua palavra-passe não pode ser o seu endereço de email.",
  "Your request for this client is still waiting.": "O seu pedido para este cliente ainda está pendente.",
  "Your role cannot add events": "A sua função não permite adicionar eventos",
  "Your role cannot change labour standards": "A sua função não permite alterar os padrões de mão de obra",
  "Your role cannot change rosters": "A sua função não permite alterar escalas",
  "Your role cannot change suppliers": "A sua função não permite alterar fornecedores",
  "Your role cannot change timesheets": "A sua função não permite alterar folhas de horas",
  "Your role cannot decide leave": "A sua função não permite decidir sobre ausências",
  "Your role cannot log leave": "A sua função não permite registar ausências",
  "Your training library would pass the {x} allowance. Delete files you no longer use first.":
    "A sua biblioteca de formação ultrapassaria a quota de {x}. Elimine primeiro os ficheiros que já não usa.",
  "Your waiter has been called. They will be with you shortly.":
    "O seu empregado de mesa foi chamado. Estará consigo em breve.",
  "Your wallet still holds {x}. Spend it or ask us to refund it before deleting your account":
    "A sua carteira ainda tem {x}. Gaste o saldo ou peça-nos o reembolso antes de eliminar a sua conta",
  'a "from" value is bigger than its "to" value': 'um valor "from" é maior do que o respetivo valor "to"',
  "a percentage from 1 to 100": "uma percentagem de 1 a 100",
  "a point must be worth 1–1000 cents": "um ponto tem de valer 1–1000 cêntimos",
  "a scene uses a picture or video that is not in the media library":
    "uma cena usa uma imagem ou um vídeo que não está na biblioteca multimédia",
  "a screen is already on {name}": "já há um ecrã em {name}",
  "a slide schedule must end on or after its start date":
    "o agendamento de um diapositivo tem de terminar na data de início ou depois",
  "a staged rollout starts now: publish it without a date, or schedule it without staging":
    "um lançamento faseado começa já: publique-o sem data, ou agende-o sem fases",
  "a voucher amount in rand": "um valor de vale em rands",
  "account disabled": "conta desativada",
  "accounts must be a list": "accounts tem de ser uma lista",
  "accounts must be an object": "accounts tem de ser um objeto",
  "action must be unlock, lock or release": "action tem de ser unlock, lock ou release",
  "action: seen, resolved or open": "action: seen, resolved ou open",
  "address is outside this store's delivery zones": "o endereço fica fora das zonas de entrega desta loja",
  "agreement not found": "contrato não encontrado",
  "allow at least one discount reason": "permita pelo menos um motivo de desconto",
  "already published; files are immutable, use a new version":
    "já publicado; os ficheiros são imutáveis, use uma nova versão",
  "already started: only its end can change": "já começou: só o fim pode ser alterado",
  "amount in cents": "valor em cêntimos",
  "amount must be a positive integer": "o valor tem de ser um número inteiro positivo",
  "an order-ready screen has at most {PICKUP_MAX_STAGES} columns before Ready":
    "um ecrã de pedidos prontos tem no máximo {PICKUP_MAX_STAGES} colunas antes de Pronto",
  "another chunk of this upload is still arriving": "ainda está a chegar outra parte deste carregamento",
  "api.example sms {status} {x}: {x2}": "api.example sms {status} {x}: {x2}",
  "app release needs an artifact": "a publicação de uma app precisa de um artefacto",
  "approve, decline or cancel": "aprovar, recusar ou cancelar",
  "at most 2000 stores at once": "no máximo 2000 lojas de uma vez",
  "at most two years at a time": "no máximo dois anos de cada vez",
  "auth: {denied}": "autenticação: {denied}",
  "authenticator code required": "é necessário o código da app autenticadora",
  "auto_block must be true or false": "auto_block tem de ser true ou false",
  "bad JSON": "JSON inválido",
  "bad action": "ação inválida",
  "bad base32": "base32 inválido",
  "bad date {date}": "data inválida {date}",
  "bad json": "json inválido",
  "bad position": "posição inválida",
  "bad request": "pedido inválido",
  "bad screen id": "ID de ecrã inválido",
  "bad signature": "assinatura inválida",
  "bad status": "estado inválido",
  "bad store": "loja inválida",
  "bad store id": "ID de loja inválido",
  "bad template": "modelo inválido",
  "bad updates": "atualizações inválidas",
  "bad voucher payment": "pagamento com vale inválido",
  "bad webhook": "webhook inválido",
  "basis must be last_month or last_year": "basis tem de ser last_month ou last_year",
  "board release needs a brand and a board release":
    "a publicação de ecrãs precisa de uma marca e de uma versão dos ecrãs",
  "body must be JSON": "o corpo tem de ser JSON",
  "body must be JSON { data: base64 }": "o corpo tem de ser JSON { data: base64 }",
  'body must be a release: { version, pub_date, notes?, platforms: { "<target>-<arch>": { url, signature } } }':
    'o corpo tem de ser uma release: { version, pub_date, notes?, platforms: { "<target>-<arch>": { url, signature } } }',
  "body too large": "corpo demasiado grande",
  "bookings are not available on this server": "as reservas não estão disponíveis neste servidor",
  "brand has no menu": "a marca não tem menu",
  "brand id {brand} belongs to another organisation": "o ID de marca {brand} pertence a outra organização",
  "brand managers release their own brand menu and boards only":
    "os gestores de marca só publicam o menu e os ecrãs da sua própria marca",
  "brand name required": "o nome da marca é obrigatório",
  "bundle id must look like com.example.orders": "o ID do pacote tem de ter o formato com.example.orders",
  "campaign not found": "campanha não encontrada",
  "catalog release needs a brand": "a publicação de um catálogo precisa de uma marca",
  "catalog version must be > {version}": "a versão do catálogo tem de ser > {version}",
  "challenge belongs to another account": "o desafio pertence a outra conta",
  "challenge expired, try again": "o desafio expirou, tente novamente",
  "channel must be web, app, kiosk or qr": "o canal tem de ser web, app, kiosk ou qr",
  "choose WhatsApp, SMS or email": "escolha WhatsApp, SMS ou email",
  "choose a brand": "escolha uma marca",
  "choose a channel": "escolha um canal",
  "choose a different password": "escolha uma palavra-passe diferente",
  "choose a franchisee owner of your organisation": "escolha um proprietário franqueado da sua organização",
  "choose a picture or video from the media library for every media slide":
    "escolha uma imagem ou um vídeo da biblioteca multimédia para cada diapositivo multimédia",
  "choose one of the brand's wall designs": "escolha um dos designs de videowall da marca",
  "choose pictures or videos from the library first": "escolha primeiro imagens ou vídeos da biblioteca",
  "choose the brand the voucher is for": "escolha a marca a que o vale se destina",
  "choose where to publish": "escolha onde publicar",
  "chunks are at most {x}": "cada parte tem no máximo {x}",
  "ciphertext does not open with this key": "o texto cifrado não abre com esta chave",
  "ciphertext too short": "texto cifrado demasiado curto",
  "client not found": "cliente não encontrado",
  "code does not match": "o código não corresponde",
  "collection time must be 5–120 minutes": "o tempo de levantamento tem de ser de 5–120 minutos",
  "colour must look like #c8102e": "a cor tem de ter o formato #c8102e",
  "confirm with your authenticator code, a recovery code or a passkey":
    "confirme com o código da sua app autenticadora, um código de recuperação ou uma passkey",
  "could not make a unique code": "não foi possível criar um código único",
  "counter phone must be off, optional or required":
    "o telefone ao balcão tem de ser off, optional ou required",
  "current password is wrong": "a palavra-passe atual está errada",
  "customer data for {org} was sealed with another data master key ({master_id}); restore the right KORVU_DATA_MASTER_KEY / data-master-key.json":
    "os dados de clientes de {org} foram selados com outra chave mestra de dados ({master_id}); restaure a KORVU_DATA_MASTER_KEY / data-master-key.json correta",
  "customer details are already shown for your role":
    "os dados dos clientes já são mostrados para a sua função",
  "customer not found": "cliente não encontrado",
  "database {id} ({x}) is closed": "a base de dados {id} ({x}) está fechada",
  "database {schema} was closed and is still being used":
    "a base de dados {schema} foi fechada e continua a ser usada",
  "date and counts required": "a data e as contagens são obrigatórias",
  "dates are YYYY-MM-DD": "as datas são AAAA-MM-DD",
  "dates are YYYY-MM-DD and times HH:MM": "as datas são AAAA-MM-DD e as horas HH:MM",
  "dates look like 2026-10-14": "as datas têm o formato 2026-10-14",
  'day "{day}": YYYY-MM-DD expected': 'dia "{day}": esperava-se AAAA-MM-DD',
  "dayparts must be an object": "dayparts tem de ser um objeto",
  "days: a list of day rows expected": "days: esperava-se uma lista de linhas de dias",
  "days: each day once": "days: cada dia uma só vez",
  "deactivate or move its {x} store(s) first": "desative ou mova primeiro as suas {x} loja(s)",
  "delivery needs customer address, lat and lng": "a entrega precisa do endereço do cliente, de lat e de lng",
  "deltaSum: sales come from usage()": "deltaSum: as vendas vêm de usage()",
  "discount amount threshold must be R0–R10 000": "o limiar do valor de desconto tem de ser R0–R10 000",
  "discount is more than the order total": "discount é superior ao total do pedido",
  "discount must be a whole number of cents": "discount tem de ser um número inteiro de cêntimos",
  "discount threshold must be 0–100%": "o limiar de desconto tem de ser 0–100%",
  "discounts must be positive and at most the order total":
    "os descontos têm de ser positivos e não exceder o total do pedido",
  "display_id must be text of up to 40 characters": "display_id tem de ser um texto com até 40 caracteres",
  "document not found": "documento não encontrado",
  "document too large": "documento demasiado grande",
  "document too large (500 KB of text max)": "documento demasiado grande (máx. 500 KB de texto)",
  "draft is {status}": "o rascunho está {status}",
  "draft not found": "rascunho não encontrado",
  "driver_pin: 4 to 6 digits": "driver_pin: 4 a 6 dígitos",
  "email already in use": "o email já está em uso",
  "email is not configured on this server": "o email não está configurado neste servidor",
  "email not configured": "email não configurado",
  "embedder returned {x} vectors for {x2} passages": "o embedder devolveu {x} vetores para {x2} passagens",
  "enter at least 6 digits of the phone number": "introduza pelo menos 6 dígitos do número de telefone",
  "event must be view, cta_click or form_start": "event tem de ser view, cta_click ou form_start",
  "expected offset {received}": "esperava-se o offset {received}",
  "fields are short strings": "os campos são textos curtos",
  "file must name a .zip uploaded to /updates/files/":
    "file tem de indicar um .zip carregado para /updates/files/",
  "file must name an .apk uploaded to /updates/files/":
    "file tem de indicar um .apk carregado para /updates/files/",
  "floor plan must be an object": "a planta da sala tem de ser um objeto",
  "franchisor admins only": "só para administradores do franqueador",
  "from must be on or before to": "from tem de ser igual ou anterior a to",
  "from/to must be YYYY-MM-DD": "from/to têm de ser AAAA-MM-DD",
  "from/to must be YYYY-MM-DD, from first": "from/to têm de ser AAAA-MM-DD, primeiro from",
  "give a reason — the store sees it on its tills": "indique um motivo — a loja vê-o nos seus caixas",
  "give a start date and time with the end": "indique uma data e hora de início juntamente com o fim",
  "give the campaign a name": "dê um nome à campanha",
  'give the reason (e.g. "customer asked by email on 3 Oct")':
    'indique o motivo (por ex. "o cliente pediu por email a 3 out")',
  'give the reason (e.g. "sale agreement signed 1 Oct")':
    'indique o motivo (por ex. "contrato de venda assinado a 1 out")',
  "give the segment a name": "dê um nome ao segmento",
  "graph 503": "graph 503",
  "graph {status}: {msg}": "graph {status}: {msg}",
  "halt or roll back a running release before closing it":
    "interrompa ou reverta uma publicação em curso antes de a fechar",
  "holidays: a list": "holidays: uma lista",
  "icon {size} must be a PNG image": "o ícone {size} tem de ser uma imagem PNG",
  "id (your order id) is required: up to 64 letters, digits, dots, dashes, colons or underscores":
    "id (o ID do seu pedido) é obrigatório: até 64 letras, dígitos, pontos, hífenes, dois-pontos ou sublinhados",
  "id is required": "id é obrigatório",
  "identity does not belong to this store": "a identidade não pertence a esta loja",
  "image not found": "imagem não encontrada",
  "invalid API token": "token de API inválido",
  "invalid JSON": "JSON inválido",
  "items: at least one item is required": "items: é necessário pelo menos um item",
  "items: at most 100 items": "items: no máximo 100 itens",
  "items[{i}] must be an object": "items[{i}] tem de ser um objeto",
  "items[{i}].options must be a list": "items[{i}].options tem de ser uma lista",
  "items[{i}].options[{j}] needs a group, an id and a quantity from 1 to 20":
    "items[{i}].options[{j}] precisa de um grupo, de um id e de uma quantidade de 1 a 20",
  "items[{i}].quantity must be a whole number from 1 to 99":
    "items[{i}].quantity tem de ser um número inteiro de 1 a 99",
  "items[{i}].unit_price must be a whole number of cents":
    "items[{i}].unit_price tem de ser um número inteiro de cêntimos",
  'items[{i}]: {name} needs a size (group "size")': 'items[{i}]: {name} precisa de um tamanho (grupo "size")',
  "items[{i}]: {x}": "items[{i}]: {x}",
  "items[{n}]: modifier {x} is not on this store's Mr D menu":
    "items[{n}]: o modificador {x} não está no menu Mr D desta loja",
  "items[{n}]: no item code": "items[{n}]: sem código de item",
  "items[{n}]: option {x} is not on this store's Uber Eats menu":
    "items[{n}]: a opção {x} não está no menu Uber Eats desta loja",
  "keep between 0% and 50% back as the control group": "reserve entre 0% e 50% como grupo de controlo",
  "keep notes under 1000 characters": "as notas têm de ter menos de 1000 caracteres",
  "key: the TheSportsDB key, or null to remove it": "key: a chave do TheSportsDB, ou null para a remover",
  "lat and lng required": "lat e lng são obrigatórios",
  "layout belongs to another brand": "o esquema pertence a outra marca",
  "lines required": "as linhas são obrigatórias",
  "location out of range": "localização fora dos limites",
  "logo is too large (keep it under about 200 KB)":
    "o logótipo é demasiado grande (mantenha-o abaixo de cerca de 200 KB)",
  "logo must be an https URL or an uploaded image":
    "o logótipo tem de ser um URL https ou uma imagem carregada",
  "malformed webhook": "webhook malformado",
  "manifest is for {app}": "o manifesto é para {app}",
  "measure results over 1 to 90 days": "meça os resultados ao longo de 1 a 90 dias",
  "method not allowed": "método não permitido",
  "metric {id}: unsupported aggregate with a filter": "métrica {id}: agregação não suportada com um filtro",
  "minimum order for {name} is {x}": "o pedido mínimo para {name} é de {x}",
  "minimum redemption must be 0–100 000 points": "o resgate mínimo tem de ser de 0–100 000 pontos",
  "missing or malformed API token": "token de API em falta ou malformado",
  "mock {s}": "mock {s}",
  "mode must be stop or lock": "mode tem de ser stop ou lock",
  "month must be YYYY-MM": "o mês tem de ser AAAA-MM",
  "more bytes than the size given at the start": "mais bytes do que o tamanho indicado no início",
  "name required": "o nome é obrigatório",
  "native and v must be versions like 1.0.7 or 1.0.7.2":
    "native e v têm de ser versões como 1.0.7 ou 1.0.7.2",
  "never opened on this worker": "nunca foi aberta neste worker",
  "new password must be at least 12 characters": "a nova palavra-passe tem de ter pelo menos 12 caracteres",
  "no Anthropic API key is set (Platform → Settings)":
    "não está definida nenhuma chave API da Anthropic (Plataforma → Definições)",
  "no Google account is linked": "não há nenhuma conta Google associada",
  "no Google account known for {name}": "não se conhece nenhuma conta Google para {name}",
  "no WhatsApp number for {brandId}": "não há número de WhatsApp para {brandId}",
  "no WhatsApp settings for phone number ID {phoneNumberId}":
    "não há definições de WhatsApp para o Phone number ID {phoneNumberId}",
  "no brand on this account": "não há nenhuma marca nesta conta",
  "no data master key: set KORVU_DATA_MASTER_KEY or restore {file}":
    "não há chave mestra de dados: defina KORVU_DATA_MASTER_KEY ou restaure {file}",
  "no link for {ref}": "não há link para {ref}",
  "no menu published for this store": "não há menu publicado para esta loja",
  "no menu published yet": "ainda não há menu publicado",
  "no one in this segment has said yes to {x} specials":
    "ninguém neste segmento aceitou receber promoções por {x}",
  "no passkeys for {rpId} on this account: use your authenticator app or an emailed code":
    "não há passkeys para {rpId} nesta conta: use a sua app autenticadora ou um código enviado por email",
  "no passkeys for {rpId} on this account: use your authenticator code":
    "não há passkeys para {rpId} nesta conta: use o código da sua app autenticadora",
  "no passkeys on this account": "não há passkeys nesta conta",
  "no release": "nenhuma publicação",
  "no release published for this app": "não há nenhuma versão publicada para esta app",
  "no release {x}": "não existe a publicação {x}",
  "no sms provider": "nenhum fornecedor de sms",
  "no stores in that target": "não há lojas nesse destino",
  "no stores match": "nenhuma loja corresponde",
  "no stores on this account": "não há lojas nesta conta",
  "no stores to release to": "não há lojas para onde publicar",
  "no such lead": "esse lead não existe",
  "no targets given": "não foram indicados destinos",
  "no till web update {x} is published": "não está publicada nenhuma atualização web {x} do caixa",
  "no user with email {email}": "não há nenhum utilizador com o email {email}",
  "not JSON": "não é JSON",
  "not a PNG, JPEG or WebP file": "não é um ficheiro PNG, JPEG ou WebP",
  "not a Stripe event": "não é um evento do Stripe",
  "not a service account key": "não é uma chave de conta de serviço",
  "not allowed": "não permitido",
  "not allowed to change this brand": "sem permissão para alterar esta marca",
  "not allowed to change this store": "sem permissão para alterar esta loja",
  "not allowed to create a {role}": "sem permissão para criar um {role}",
  "not allowed to decide this": "sem permissão para decidir isto",
  "not allowed to make this user a {role}": "sem permissão para tornar este utilizador um {role}",
  "not allowed: releases": "não permitido: publicações",
  "not allowed: till app releases": "não permitido: publicações da app do caixa",
  "not allowed: {action}": "não permitido: {action}",
  "not available in a support session": "indisponível numa sessão de suporte",
  "not found": "não encontrado",
  "not from korvu.example": "não vem de korvu.example",
  "not live": "não está ativo",
  "not published yet": "ainda não publicado",
  "not your access": "este acesso não é seu",
  "not your brand": "esta marca não é sua",
  "off-site backup is not available on this server":
    "a cópia de segurança externa não está disponível neste servidor",
  "ollama embed {status}": "ollama embed {status}",
  "ollama {status}": "ollama {status}",
  "one Postgres URL per process": "um único URL do Postgres por processo",
  "only a franchisor admin can change the organisation":
    "só um administrador do franqueador pode alterar a organização",
  "only a franchisor admin or the store owner can connect tills":
    "só um administrador do franqueador ou o proprietário da loja pode ligar caixas",
  "only franchisor admins can re-index a document":
    "só os administradores do franqueador podem reindexar um documento",
  "only its owner changes this campaign": "só o respetivo proprietário altera esta campanha",
  "only its owner changes this segment": "só o respetivo proprietário altera este segmento",
  "only its owner deletes this segment": "só o respetivo proprietário elimina este segmento",
  "only the brand changes its board schedules": "só a marca altera os agendamentos dos seus ecrãs",
  "only the brand designs board templates": "só a marca cria modelos de ecrã",
  "only the brand designs its menu boards": "só a marca desenha os seus ecrãs de menu",
  "only the brand manages its board media": "só a marca gere a multimédia dos seus ecrãs",
  "only the brand publishes its menu boards": "só a marca publica os seus ecrãs de menu",
  "only the brand runs staged rollouts": "só a marca faz lançamentos faseados",
  "only the brand schedules promos": "só a marca agenda promoções",
  "only the brand sets this for all its stores": "só a marca define isto para todas as suas lojas",
  "only the brand uploads its board media": "só a marca carrega a multimédia dos seus ecrãs",
  "only the franchisor or the brand manager can change brand settings":
    "só o franqueador ou o gestor de marca pode alterar as definições da marca",
  "only the franchisor's admins delete a customer":
    "só os administradores do franqueador eliminam um cliente",
  "only the franchisor's admins export a customer's data":
    "só os administradores do franqueador exportam os dados de um cliente",
  "only the franchisor's admins set customer data retention":
    "só os administradores do franqueador definem a conservação dos dados de clientes",
  "only the franchisor's admins transfer stores": "só os administradores do franqueador transferem lojas",
  "only the organisation admin manages shared media":
    "só o administrador da organização gere a multimédia partilhada",
  "only the organisation admin uploads shared media":
    "só o administrador da organização carrega multimédia partilhada",
  "only the owner level can delete this document": "só o nível a que este documento pertence o pode eliminar",
  "only your organisation's admins manage Korvu support access":
    "só os administradores da sua organização gerem o acesso de suporte Korvu",
  "only your organisation's admins see this": "só os administradores da sua organização veem isto",
  "order details missing (real adapter must fetch resource_href)":
    "faltam os detalhes do pedido (o adaptador real tem de obter resource_href)",
  "order has no items": "o pedido não tem itens",
  "order not found": "pedido não encontrado",
  "order submission is not available on this cloud": "o envio de pedidos não está disponível nesta nuvem",
  "org not found": "organização não encontrada",
  "org required": "a organização é obrigatória",
  "orgWhatsApp: no Graph port": "orgWhatsApp: sem porta Graph",
  "otp_code: 6 digits": "otp_code: 6 dígitos",
  "owner_password: at least 16 characters": "owner_password: pelo menos 16 caracteres",
  "part, parts and sha256 are required": "part, parts e sha256 são obrigatórios",
  "passkey belongs to another account": "a passkey pertence a outra conta",
  "passkey not accepted": "passkey não aceite",
  "passkey not accepted: {x}": "passkey não aceite: {x}",
  "password is wrong": "a palavra-passe está errada",
  "password must be at least 10 characters": "a palavra-passe tem de ter pelo menos 10 caracteres",
  "paste reviews or choose a CSV file": "cole as críticas ou escolha um ficheiro CSV",
  "pct must be between -90 and 500": "pct tem de estar entre -90 e 500",
  "percent must be 1-100": "a percentagem tem de ser 1-100",
  "pick a brand": "escolha uma marca",
  "pick a region": "escolha uma região",
  "pick at most 400 days": "escolha no máximo 400 dias",
  "pick at most {MAX_DAYS} days": "escolha no máximo {MAX_DAYS} dias",
  "pickup_at must be an ISO 8601 date and time, e.g. 2026-10-26T18:30:00+02:00":
    "pickup_at tem de ser uma data e hora ISO 8601, por ex. 2026-10-26T18:30:00+02:00",
  "platform must be ubereats or mrd": "platform tem de ser ubereats ou mrd",
  "platforms must be ubereats and/or mrd": "platforms tem de ser ubereats e/ou mrd",
  "points expiry must be 30–3650 days, or never":
    "a validade dos pontos tem de ser de 30–3650 dias, ou sem limite",
  "points per rand must be 0–10": "os pontos por rand têm de ser 0–10",
  "prepare() takes exactly one statement": "prepare() aceita exatamente uma instrução",
  "price override threshold must be 0–100%": "o limiar de alteração manual de preço tem de ser 0–100%",
  "privacy policy": "política de privacidade",
  "products must be an object": "products tem de ser um objeto",
  "project_id, client_email or private_key missing": "falta project_id, client_email ou private_key",
  "promo must end after it starts": "a promoção tem de terminar depois de começar",
  "pub must be an Ed25519 public key (base64url)": "pub tem de ser uma chave pública Ed25519 (base64url)",
  "publish board releases from Menu boards (staged)":
    "faça as publicações de ecrãs a partir de Ecrãs de menu (faseadas)",
  "publish your own store's scenes one store at a time":
    "publique as cenas da sua própria loja uma loja de cada vez",
  "publish_menu is true or false.": "publish_menu é true ou false.",
  "q required": "q é obrigatório",
  "rate limit exceeded": "limite de chamadas excedido",
  "rate_per_min must be a whole number from 1 to {MAX_RATE_PER_MIN}":
    "rate_per_min tem de ser um número inteiro de 1 a {MAX_RATE_PER_MIN}",
  "redemption_id required": "redemption_id é obrigatório",
  "ref: 1 to 80 letters, digits or . _ : -": "ref: 1 a 80 letras, dígitos ou . _ : -",
  "refusing to write outside {dir}: {rel}": "escrita recusada fora de {dir}: {rel}",
  "region name required": "o nome da região é obrigatório",
  "region {id} is locked by the brand": "a região {id} está bloqueada pela marca",
  "release is {state}": "a publicação está no estado {state}",
  "release not found": "publicação não encontrada",
  "release the Android and iPhone web update on its own, not with desktop builds":
    "publique a atualização web para Android e iPhone em separado, não com as builds para computador",
  "release {name} is still running": "a publicação {name} ainda está em curso",
  "replayed request": "pedido repetido",
  "review_phone: not a phone number": "review_phone: não é um número de telefone",
  "reward SMS is off, no_app or always": "o SMS de recompensa é off, no_app ou always",
  "rollout_pct must be 0 to 100": "rollout_pct tem de estar entre 0 e 100",
  "s are": "s estão",
  "scope {scope} required": "é necessário o âmbito {scope}",
  "scopes required": "os âmbitos são obrigatórios",
  "search by meaning is not set up on this server":
    "a pesquisa por significado não está configurada neste servidor",
  "segment not found": "segmento não encontrado",
  "service must be delivery or collection": "service tem de ser delivery ou collection",
  "services must be an object": "services tem de ser um objeto",
  "session required": "é necessária uma sessão",
  "set between 6 and 120 months after the last visit, or keep customer details":
    "defina entre 6 e 120 meses após a última visita, ou mantenha os dados dos clientes",
  "set the points per R1 paid before switching rewards on at the tills":
    "defina os pontos por cada R1 pago antes de ativar as recompensas nos caixas",
  "sha256 does not match the uploaded file": "o sha256 não corresponde ao ficheiro carregado",
  "sha256 mismatch; upload again": "o sha256 não corresponde; carregue novamente",
  "sha256 must be 64 hex characters": "sha256 tem de ter 64 caracteres hexadecimais",
  "sha256 or size does not match the uploaded file":
    "o sha256 ou o tamanho não corresponde ao ficheiro carregado",
  "sign in required": "é necessário iniciar sessão",
  "sign-in expired, enter your password again":
    "o início de sessão expirou, introduza novamente a sua palavra-passe",
  "signature does not match a key in this build": "a assinatura não corresponde a nenhuma chave desta build",
  "size required": "o tamanho é obrigatório",
  "sms {status}": "sms {status}",
  "snapshot of {x} failed (exit {c})": "o snapshot de {x} falhou (código de saída {c})",
  "someone else must approve your own request": "o seu próprio pedido tem de ser aprovado por outra pessoa",
  "source: lower-case letters, digits and dashes": "source: letras minúsculas, dígitos e hífenes",
  "staff_pin: 4 or 6 digits": "staff_pin: 4 ou 6 dígitos",
  "staged rollouts are not available on this server":
    "os lançamentos faseados não estão disponíveis neste servidor",
  "standards: a list of roles": "standards: uma lista de funções",
  "stations must be an object": "stations tem de ser um objeto",
  "stock usage: period too long": "consumo de stock: período demasiado longo",
  "store belongs to another brand": "a loja pertence a outra marca",
  "store code {code} is already used": "o código de loja {code} já está em uso",
  "store id {sid} already belongs to another organisation":
    "o ID de loja {sid} já pertence a outra organização",
  "store id {store} belongs to another organisation": "o ID de loja {store} pertence a outra organização",
  "store is closed": "a loja está fechada",
  "store managers can set open, busy or paused":
    "os gerentes de loja podem definir aberta, ocupada ou em pausa",
  "store name required": "o nome da loja é obrigatório",
  "store not found": "loja não encontrada",
  "store, from and to (ms, at most 92 days)": "store, from e to (ms, no máximo 92 dias)",
  "support email is not valid": "o email de suporte não é válido",
  "support sessions cannot change this user's settings":
    "as sessões de suporte não podem alterar as definições deste utilizador",
  "switch_over: YYYY-MM-DD or null": "switch_over: AAAA-MM-DD ou null",
  "that email address does not look right": "esse endereço de email não parece correto",
  "that email already has an HQ sign-in: choose the existing franchisee instead":
    "esse email já tem um acesso ao HQ: escolha antes o franqueado existente",
  "that franchisee already owns this store": "esse franqueado já é proprietário desta loja",
  "that window is already over": "esse intervalo já terminou",
  "the brand does not let stores make their own wall scenes":
    "a marca não permite que as lojas criem as suas próprias cenas de videowall",
  "the end must be after the start": "o fim tem de ser posterior ao início",
  "the hand-over time cannot be in the past": "a hora da transferência não pode estar no passado",
  "the new owner's email address is needed": "é necessário o endereço de email do novo proprietário",
  "the platform console is for Korvu staff": "a consola da plataforma é para o pessoal da Korvu",
  "the reward voucher must be valid for 7 to 1095 days":
    "o vale de recompensa tem de ser válido por 7 a 1095 dias",
  "the reward voucher must be worth R1 to R10 000": "o vale de recompensa tem de valer de R1 a R10 000",
  "the reward voucher needs a number of points from 1 to 1 000 000":
    "o vale de recompensa precisa de um número de pontos de 1 a 1 000 000",
  "the start date is after the end date": "a data de início é posterior à data de fim",
  "the till said no": "a caixa recusou",
  "the till was offline": "o caixa estava offline",
  "these {x}": "estes {x}",
  "this brand has no store to preview with": "esta marca não tem nenhuma loja para a pré-visualização",
  "this build has no OTA public key — run tools/publish-ota keygen, then make a store release":
    "esta build não tem chave pública OTA — execute tools/publish-ota keygen e depois faça uma publicação na loja",
  "this cloud database cannot delete stores": "esta base de dados na nuvem não pode eliminar lojas",
  "this code is wrong or has expired: create a new one in HQ":
    "este código está errado ou expirou: crie um novo no HQ",
  "this code is wrong or has expired: on the store's till, choose Link this store to head office again":
    "este código está errado ou expirou: no caixa da loja, escolha novamente Ligar esta loja à sede",
  "this passkey is already registered": "esta passkey já está registada",
  "this passkey was made for {x}: sign in with your password here, then add a passkey for this address in My account":
    "esta passkey foi criada para {x}: inicie sessão aqui com a sua palavra-passe e depois adicione uma passkey para este endereço em A minha conta",
  "this request was not signed by the store": "este pedido não foi assinado pela loja",
  "this schedule is {state}": "este agendamento está {state}",
  "this store already has a transfer waiting": "esta loja já tem uma transferência pendente",
  "this store is already linked to head office": "esta loja já está ligada à sede",
  "this till's date and time are wrong: correct them and try again":
    "a data e a hora deste caixa estão erradas: corrija-as e tente novamente",
  "till_code: 8 letters or digits": "till_code: 8 letras ou dígitos",
  "title and body required": "o título e o corpo são obrigatórios",
  "title and data (base64 PDF) required": "title e data (PDF em base64) são obrigatórios",
  "too large": "demasiado grande",
  "too many": "demasiados",
  "too many attempts from this network, try again later":
    "demasiadas tentativas a partir desta rede, tente novamente mais tarde",
  "too many attempts, try again in 15 minutes": "demasiadas tentativas, tente novamente dentro de 15 minutos",
  "too many attempts: wait 15 minutes": "demasiadas tentativas: aguarde 15 minutos",
  "too many discounts": "demasiados descontos",
  "too many lines": "demasiadas linhas",
  "too many vouchers": "demasiados vales",
  "too many wrong codes: wait 15 minutes": "demasiados códigos errados: aguarde 15 minutos",
  "transfer not found": "transferência não encontrada",
  "turn on two-factor first": "ative primeiro a autenticação de dois fatores",
  "two screens are in the same place": "há dois ecrãs na mesma posição",
  "two-factor is already on": "a autenticação de dois fatores já está ativa",
  "two-factor is not on": "a autenticação de dois fatores não está ativa",
  "unexpected icon size {size}": "tamanho de ícone inesperado {size}",
  "unknown address {host}": "endereço desconhecido {host}",
  "unknown approval": "aprovação desconhecida",
  "unknown brand": "marca desconhecida",
  "unknown brand {brand}": "marca desconhecida {brand}",
  "unknown channel {channel}": "canal desconhecido {channel}",
  "unknown channel {x}": "canal desconhecido {x}",
  "unknown checkout": "checkout desconhecido",
  "unknown ciphertext version": "versão de texto cifrado desconhecida",
  "unknown client": "cliente desconhecido",
  "unknown consent wording {version}": "texto de consentimento desconhecido {version}",
  "unknown customer": "cliente desconhecido",
  "unknown design": "design desconhecido",
  "unknown download": "transferência desconhecida",
  "unknown download {k}": "transferência desconhecida {k}",
  "unknown driver": "estafeta desconhecido",
  "unknown error": "erro desconhecido",
  "unknown field: {x}": "campo desconhecido: {x}",
  "unknown instance": "instância desconhecida",
  "unknown organisation": "organização desconhecida",
  "unknown organisation {orgId}": "organização desconhecida {orgId}",
  "unknown passkey": "passkey desconhecida",
  "unknown payment": "pagamento desconhecido",
  "unknown region": "região desconhecida",
  "unknown region {id}": "região desconhecida {id}",
  "unknown release {id}": "publicação desconhecida {id}",
  "unknown request": "pedido desconhecido",
  "unknown reseller": "revendedor desconhecido",
  "unknown run": "execução desconhecida",
  "unknown schedule": "agendamento desconhecido",
  "unknown scope {s}": "âmbito desconhecido {s}",
  "unknown screen": "ecrã desconhecido",
  "unknown section {section}": "secção desconhecida {section}",
  "unknown session": "sessão desconhecida",
  "unknown shift": "turno desconhecido",
  "unknown store": "loja desconhecida",
  "unknown store design": "design de loja desconhecido",
  "unknown store {id}": "loja desconhecida {id}",
  "unknown store {store}": "loja desconhecida {store}",
  "unknown store {x}": "loja desconhecida {x}",
  "unknown support request": "pedido de suporte desconhecido",
  "unknown template": "modelo desconhecido",
  "unknown time zone {tz}": "fuso horário desconhecido {tz}",
  "unknown user": "utilizador desconhecido",
  "unknown wall": "videowall desconhecido",
  "unknown {kind} {id}": "{kind} desconhecido {id}",
  "unknown {source} store {storeExt}": "loja {source} desconhecida {storeExt}",
  "up to 5 ordering domains": "até 5 domínios de pedidos",
  "upload incomplete: {received} of {size} bytes": "carregamento incompleto: {received} de {size} bytes",
  "upload {file} to /updates/files/ first": "carregue primeiro {file} para /updates/files/",
  "use My account to change your own sign-in methods":
    "use A minha conta para alterar os seus próprios métodos de início de sessão",
  "use your authenticator app or passkey": "use a sua app autenticadora ou passkey",
  "valid email required": "é necessário um email válido",
  "verify token mismatch": "o token de verificação não corresponde",
  "version and items are required": "version e items são obrigatórios",
  "version must look like 1.2.3": "a versão tem de ter o formato 1.2.3",
  "version {version} is not newer than the published {top}":
    "a versão {version} não é mais recente do que a publicada, {top}",
  "versionCode must be a positive integer": "versionCode tem de ser um número inteiro positivo",
  "versionCode {versionCode} is older than the published {versionCode2}":
    "o versionCode {versionCode} é anterior ao publicado, {versionCode2}",
  "versionName is required": "versionName é obrigatório",
  "voucher not found": "vale não encontrado",
  "vouchers and discounts are more than the order total": "os vales e os descontos excedem o total do pedido",
  "vouchers need online ordering": "os vales precisam dos pedidos online",
  "week: the Monday (YYYY-MM-DD)": "week: a segunda-feira (AAAA-MM-DD)",
  "worker stopped": "o worker parou",
  "write a note first": "escreva primeiro uma nota",
  "write the offer (what the message says)": "escreva a oferta (o que a mensagem diz)",
  "wrong authenticator or recovery code": "código da app autenticadora ou de recuperação errado",
  "wrong code: use the one in the newest email": "código errado: use o do email mais recente",
  "wrong email or password": "email ou palavra-passe errados",
  "year 2000 to 2100": "ano de 2000 a 2100",
  "you can't change this store's boards": "não pode alterar os ecrãs desta loja",
  "you can't change {name}'s boards": "não pode alterar os ecrãs de {name}",
  "you cannot change your own role or scope": "não pode alterar a sua própria função nem o seu âmbito",
  "your access does not include customer details": "o seu acesso não inclui os dados dos clientes",
  "your access does not include customer marketing": "o seu acesso não inclui o marketing a clientes",
  "your access does not include importing reviews": "o seu acesso não inclui a importação de críticas",
  "your role can read the SOP library but not add to it":
    "a sua função permite ler a biblioteca de SOPs, mas não adicionar-lhe conteúdo",
  "your role cannot search by customer phone": "a sua função não permite pesquisar pelo telefone do cliente",
  "zone {name}: a peak zone needs a window":
    "zona {name}: uma zona de hora de ponta precisa de um intervalo horário",
  "zone {name}: fee and minimum order are whole cents":
    "zona {name}: a taxa e o pedido mínimo são em cêntimos inteiros",
  "zone {x}: polygon needs 3+ [lng, lat] points": "zona {x}: o polígono precisa de 3+ pontos [lng, lat]",
  "{badMail} is not an email address": "{badMail} não é um endereço de email",
  "{bad} is not an email address": "{bad} não é um endereço de email",
  "{bm} is not over yet": "{bm} ainda não terminou",
  "{b} is not a brand of this organisation.": "{b} não é uma marca desta organização.",
  "{clash} is already used by another brand": "{clash} já está em uso por outra marca",
  "{code}: give daypart times": "{code}: indique as horas do período do dia",
  "{code}: up to 40 characters, no commas or quotes": "{code}: até 40 caracteres, sem vírgulas nem aspas",
  "{c} is charged in whole units: {x} has cents": "{c} cobra-se em unidades inteiras: {x} tem cêntimos",
  "{device} has no device key yet: it gets one the next time it connects to head office with an up-to-date Korvu Till app. Until then its device menu opens with a manager's PIN.":
    "{device} ainda não tem chave de dispositivo: recebe uma da próxima vez que se ligar à sede com uma app Korvu Till atualizada. Até lá, o menu do dispositivo abre com o PIN de um gerente.",
  "{device} is blocked. Unblock it first.": "{device} está bloqueado. Desbloqueie-o primeiro.",
  "{d} is not a valid domain": "{d} não é um domínio válido",
  "{email} is linked to a different Google account. Sign in with your email and password, or with that Google account.":
    "{email} está associado a outra conta Google. Entre com o seu email e palavra-passe, ou com essa conta Google.",
  "{file} shrank while uploading": "{file} diminuiu de tamanho durante o carregamento",
  "{host} is waiting for DNS: check it first": "{host} está à espera do DNS: verifique-o primeiro",
  "{host} points somewhere else ({found}). Point it at {target} with a CNAME record.":
    "{host} aponta para outro destino ({found}). Aponte-o para {target} com um registo CNAME.",
  "{id}: seats must be 1 to 30": "{id}: os lugares têm de ser de 1 a 30",
  "{id}: unknown shape": "{id}: forma desconhecida",
  "{keyEnv} is not set": "{keyEnv} não está definida",
  "{k} colour must look like #c8102e": "a cor {k} tem de ter o formato #c8102e",
  "{k} must be a PNG image": "{k} tem de ser uma imagem PNG",
  "{k} must be between {x} and 3650 days{x2}": "{k} tem de estar entre {x} e 3650 dias{x2}",
  "{k} must be on or off": "{k} tem de ser on ou off",
  "{k}: an account code is up to 30 characters, no commas or quotes":
    "{k}: um código de conta tem até 30 caracteres, sem vírgulas nem aspas",
  "{k}: file must name a file in /updates/files/": "{k}: file tem de indicar um ficheiro em /updates/files/",
  "{k}: up to 30 characters, no commas or quotes": "{k}: até 30 caracteres, sem vírgulas nem aspas",
  "{k}: upload {file} to /updates/files/ first": "{k}: carregue primeiro {file} para /updates/files/",
  "{label} is switched off for {name}.": "{label} está desligado para {name}.",
  "{label} is switched off. A franchisor admin switches it on in Organisation → Loss and margin tools.":
    "{label} está desligado. Um administrador do franqueador pode ligá-lo em Organização → Ferramentas de perdas e margem.",
  "{label} target must be between R1 and R10 000 000":
    "o objetivo {label} tem de estar entre R1 e R10 000 000",
  '{label}: "{label2}" must be from {min} to {max}': '{label}: "{label2}" tem de estar entre {min} e {max}',
  "{label}: an amount from R0 to R1 000 000": "{label}: um valor de R0 a R1 000 000",
  "{label}: on or off": "{label}: ligado ou desligado",
  "{label}: pick a province": "{label}: escolha uma província",
  "{label}: red must be {x} amber": "{label}: o vermelho tem de ser {x} o amarelo",
  "{l}: an hour 0-23 expected": "{l}: esperava-se uma hora 0-23",
  "{name} and {name2} have the same PIN": "{name} e {name2} têm o mesmo PIN",
  "{name} belongs to another brand": "{name} pertence a outra marca",
  "{name} can't be ordered here": "Não é possível pedir {name} aqui",
  "{name} has no batch recipe": "{name} não tem receita de produção",
  "{name} has no earlier board release": "{name} não tem nenhuma publicação de ecrãs anterior",
  "{name} is a {kind}, not a {kind2}": "{name} é um {kind}, não um {kind2}",
  "{name} is already viewing this {x}": "{name} já está a visualizar este {x}",
  "{name} is not a store of the brands this key may use.":
    "{name} não é uma loja das marcas que esta chave pode usar.",
  "{name} is not a {x} store": "{name} não é uma loja {x}",
  "{name} is not archived.": "{name} não está no arquivo.",
  "{name} is on a trip. Switch them off when they are back":
    "{name} está em viagem. Desative esse estafeta quando regressar",
  "{name} is ordered at the counter": "{name} pede-se ao balcão",
  "{name} is sold out": "{name} esgotou",
  "{name} must be a date (YYYY-MM-DD)": "{name} tem de ser uma data (YYYY-MM-DD)",
  "{name} needs a PIN": "{name} precisa de um PIN",
  "{name} not found": "{name} não encontrado",
  "{name} requires their approval before Korvu opens their settings. Request support access on the client page.":
    "{name} exige a sua aprovação antes de a Korvu abrir as suas definições. Peça acesso de suporte na página do cliente.",
  "{name} requires their approval before {by} opens their HQ. Request support access on the client page.":
    "{name} exige a sua aprovação antes de {by} abrir o seu HQ. Peça acesso de suporte na página do cliente.",
  "{name}: VAT is standard, zero or exempt": "{name}: o IVA é normal, zero ou isento",
  "{name}: choose email, the Owner app or both": "{name}: escolha email, a app do Proprietário ou ambos",
  "{name}: choose who gets it": "{name}: escolha quem recebe",
  "{name}: give a GL account code (up to 30 characters, no commas or quotes)":
    "{name}: indique um código de conta do razão (até 30 caracteres, sem vírgulas nem aspas)",
  "{name}: the email address is not valid": "{name}: o endereço de email não é válido",
  "{name}: the phone number is not valid (e.g. 082 123 4567)":
    "{name}: o número de telefone não é válido (por ex. 082 123 4567)",
  "{nm} is already a driver at this store": "{nm} já é estafeta nesta loja",
  "{ownerEmail} is already a login in another organisation": "{ownerEmail} já é um acesso noutra organização",
  "{role}: minimum people 0 to 20": "{role}: mínimo de pessoas de 0 a 20",
  "{role}: most people from the minimum to 50": "{role}: máximo de pessoas entre o mínimo e 50",
  "{role}: per hour must be 0 or more": "{role}: o valor por hora tem de ser 0 ou mais",
  "{secs} seconds": "{secs} segundos",
  "{service} is not offered on {channel} at this store":
    "{service} não está disponível em {channel} nesta loja",
  "{sku} is not on this store's {platform} menu": "{sku} não está no menu {platform} desta loja",
  "{sku}: give station times": "{sku}: indique os tempos das estações",
  "{source} hqToken is still the example placeholder; set a long random string":
    "{source}: hqToken ainda tem o valor de exemplo; defina uma cadeia longa e aleatória",
  "{source} must set hqToken (a long random string); the server will not start without one":
    "{source} tem de definir hqToken (uma cadeia longa e aleatória); sem ele, o servidor não arranca",
  "{source} not configured for {store}": "{source} não configurado para {store}",
  "{store} is listed twice": "{store} aparece duas vezes na lista",
  "{s} is not a store of this organisation.": "{s} não é uma loja desta organização.",
  "{to} is not empty: restore into an empty folder, or pass --force to write over it.":
    "{to} não está vazia: restaure para uma pasta vazia, ou use --force para substituir o conteúdo.",
  "{what} is not what the backup wrote (it was changed in the bucket by someone without the backup passphrase?): restore stopped.":
    "{what} não é o que a cópia de segurança escreveu (terá sido alterado no bucket por alguém sem a frase-passe das cópias de segurança?): restauro interrompido.",
  "{what} is too long (max {max})": "{what} é demasiado longo (máx. {max})",
  "{what} must be a whole number": "{what} tem de ser um número inteiro",
  "{what} must be a whole number from 0 to {max}": "{what} tem de ser um número inteiro de 0 a {max}",
  "{what} needs a name (up to {max} characters)": "{what} precisa de um nome (até {max} caracteres)",
  "{what}: a count of 0 or more expected": "{what}: esperava-se uma contagem de 0 ou mais",
  "{what}: an object expected": "{what}: esperava-se um objeto",
  "{what}: give a time between {MIN_S} seconds and 2 hours":
    "{what}: indique um tempo entre {MIN_S} segundos e 2 horas",
  "{what}: whole cents expected": "{what}: esperavam-se cêntimos inteiros",
  "{where}: the data master key must be 32 bytes, base64-encoded":
    "{where}: a chave mestra de dados tem de ter 32 bytes, codificados em base64",
  "{x} KB is over the 700 KB limit (install ImageMagick, or resize the picture first)":
    "{x} KB excede o limite de 700 KB (instale o ImageMagick, ou redimensione primeiro a imagem)",
  "{x} can be up to {x2} (this one is {x3}).": "{x} podem ter até {x2} (este ficheiro tem {x3}).",
  "{x} can be up to {x2}.": "{x} podem ter até {x2}.",
  "{x} minutes": "{x} minutos",
  "{x} must be a colour like #1e7a3c": "{x} tem de ser uma cor como #1e7a3c",
  "{x} must be an https link": "{x} tem de ser um link https",
  "{x} must be from {min} to {max}": "{x} tem de estar entre {min} e {max}",
  "{x} off for this store (HQ → Planning → Settings)":
    "{x} desligado para esta loja (HQ → Planeamento → Definições)",
  "{x} store{x2} still on {name}. Move {x3} to another menu first.":
    "{x} loja{x2} ainda em {name}. Mova primeiro {x3} para outro menu.",
};

export default texts;
