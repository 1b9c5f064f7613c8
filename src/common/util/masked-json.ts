/** Names of fields whose values never reach a log, wherever they stand. */
const SECRET = new RegExp(
  '^(' + [
    '.*password.*', '.*pwd', 'otp.*', '.*otp(code)?', '.*token', 'authorization', 'secretanswer', '.*secretans.*',
    '.*account(no|num|number)', 'acc(ount)?no', '.*aadh?aa?r.*', '.*panno', 'pan(card)?(no|num|number)?',
    'voterid.*', 'passportno',
  ].join('|') + ')$', 'i');
const LONGEST = 300;

/** JSON text for a log line: secrets are left out, long texts (documents) are cut. */
export function maskedJson(value: unknown): string {
  const seen = JSON.stringify(value, (key, part: unknown) => {
    if (SECRET.test(key) && typeof part !== 'object') {
      return undefined;
    }
    return typeof part === 'string' && part.length > LONGEST ? `${part.slice(0, LONGEST)}... (${part.length})` : part;
  });
  return seen ?? String(value);
}
