// Replaces public/korvu-app.js in the order-ready build, whose one screen is the order-ready board.
window.__korvuApp = "ready";
