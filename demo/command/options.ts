/*
 * Turns the command line into the settings for a start. A typed option wins over npm's
 * environment, and that over the default; whatever fails is thrown again with the usage line below
 * it.
 */
import { parseArgs } from "node:util";
import { failureText, isLanguageCode, type LanguageCode, supportedLanguages } from "#core";

const usage = `Usage: npm start -- [--fresh] [--language=${supportedLanguages.map(({ code }) => code).join("|")}]`;

/** Without the "--", npm takes the options for its own and hands them on in the environment. */
export function readOptions(
  args: string[],
  env: NodeJS.ProcessEnv,
): { fresh: boolean; language: LanguageCode } {
  try {
    const { values } = parseArgs({
      args,
      options: { fresh: { type: "boolean" }, language: { type: "string" } },
    });
    // The environment holds only texts, hence the comparison with "true".
    const { fresh = env.npm_config_fresh === "true", language = env.npm_config_language ?? "en" } = values;
    if (!isLanguageCode(language)) throw new Error(`The till does not speak "${language}"`);
    return { fresh, language };
  } catch (cause) {
    throw new Error(`${failureText(cause)}\n${usage}`, { cause });
  }
}
