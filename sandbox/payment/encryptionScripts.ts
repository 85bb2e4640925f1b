import type { FastifyInstance } from 'fastify';

// The app knows both by their digests: a changed blank, and it runs neither.
const KEY_SCRIPT = 'var PIE={K:"stand-in"};\n';
const ENCRYPTION_SCRIPT = `${[
  'function ValidatePANChecksum(n){for(var s=0,d=0,i=n.length-1,v;i>=0;i--,d^=1){v=+n.charAt(i);if(d&&(v*=2)>9)v-=9;s+=v}return s%10===0}',
  'function ProtectPANandCVV(p,c,f){function m(t){return t.replace(/\\d/g,function(x){return(+x+7)%10})}return/^\\d{13,19}$/.test(p)&&ValidatePANChecksum(p)?[m(p),m(c),"icv1"]:null}',
].join('\n')}\n`;

/** The scripts by which the app makes a card's number unreadable to all but the card processor. */
export function addEncryptionScripts(app: FastifyInstance) {
  const scripts = { 'keys.js': KEY_SCRIPT, 'encryption.js': ENCRYPTION_SCRIPT };
  for (const [name, script] of Object.entries(scripts)) {
    app.get(`/card-processor/scripts/${name}`, (_, reply) => reply.type('text/javascript').send(script));
  }
}

/** What the scripts have done to a number, undone. */
export const readProtected = (text: string) => text.replace(/\d/g, (digit) => String((Number(digit) + 3) % 10));
