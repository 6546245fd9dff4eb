// Which app this build is. The order-ready build replaces this file with its own (under android/).
window.__korvuApp = "till";
