/** The hours, on the device's own clock, in which it may update itself unattended. */
const nightWindow = { from: 2, before: 5 };

export function inNightWindow(time = Date.now()): boolean {
  const hour = new Date(time).getHours();
  return hour >= nightWindow.from && hour < nightWindow.before;
}
