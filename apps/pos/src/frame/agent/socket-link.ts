// The link to a native store agent.
import { type AgentLink, type AgentMessage, decodeJson, isRecord } from "#core";

export function openSocketLink(url: string): AgentLink {
  const socket = new WebSocket(url);
  const link: AgentLink = { send: (message) => socket.send(JSON.stringify(message)), close };

  // Reports at once: with an agent that has gone, the socket's own close event can take a minute.
  function close(): void {
    if (!socket.onclose) return;
    socket.onclose = null;
    socket.close();
    link.onclose?.();
  }

  socket.onopen = () => link.onopen?.();
  socket.onclose = close;
  socket.onerror = close;
  socket.onmessage = ({ data }) => {
    const message = decodeJson(data);
    try {
      if (isAgentMessage(message)) link.onmessage?.(message);
    } catch (error) {
      console.error("A message of the agent was dropped", error);
    }
  };
  return link;
}

/** The agent is trusted with the fields of each kind. */
function isAgentMessage(value: unknown): value is AgentMessage {
  return isRecord(value) && typeof value.t === "string";
}
