// An agent has two names: the "host:port" by which it is found or typed in, and the address of its socket.

export const socketAddressOf = (hostAndPort: string): string => `ws://${hostAndPort}/ui`;

export const hostAndPortOf = (agentUrl: string): string => agentUrl.replace(/^ws:\/\/|\/ui$/g, "");
