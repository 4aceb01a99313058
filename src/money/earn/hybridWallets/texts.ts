/*
 * Holds the texts of the wallet list, the menu and the key screen, and provides the hook that
 * looks them up. Several keys are put together at run time: the ending of STATE comes from the
 * list screen, those of TITLE, BODY and SHOW from the wallet's kind, and that of ERROR from
 * useWalletKey. Renaming such an ending breaks a text without the full key turning up in a search.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Under KEY there are endings for ready and ejected only, because the key screen treats any other
 * state as ready. The date in BODY.ejected is filled from the end of the display period.
 * SHOWN_BODY relies on the key living in component state alone, and COPIED describes a copy made
 * with the isSecret option.
 */
export const { useTranslation } = defineTexts({
  'ACCOUNT_REWARDS.HYBRID_EARN.TITLE': 'Vault wallets',
  'ACCOUNT_REWARDS.HYBRID_EARN.BODY':
    'What you put into vaults is held in a wallet of your own, which we run for you.',
  'ACCOUNT_REWARDS.HYBRID_EARN.NONE_TITLE': 'No wallet yet',
  'ACCOUNT_REWARDS.HYBRID_EARN.NONE_BODY': 'You get one with your first vault.',
  'ACCOUNT_REWARDS.HYBRID_EARN.STATE.ready': 'In use',
  'ACCOUNT_REWARDS.HYBRID_EARN.STATE.ejected': 'You have its key',
  'ACCOUNT_REWARDS.HYBRID_EARN.STATE.other': 'Changing hands',
  'ACCOUNT_REWARDS.HYBRID_EARN.WEB': 'Manage them on the web',
  'ACCOUNT_REWARDS.HYBRID_EARN.WALLET_MENU_COPY_ADDRESS': 'Copy address',
  'ACCOUNT_REWARDS.HYBRID_EARN.WALLET_MENU_VIEW_IN_EXPLORER': 'View in explorer',
  'ACCOUNT_REWARDS.HYBRID_EARN.WALLET_MENU_VIEW_PRIVATE_KEY': 'View private key',
  'ACCOUNT_REWARDS.HYBRID_EARN.WALLET_MENU_UNLINK_AND_EXPORT': 'Unlink and export',

  'ACCOUNT_REWARDS.HYBRID_EARN.KEY.TITLE.ready': 'Take this wallet’s key',
  'ACCOUNT_REWARDS.HYBRID_EARN.KEY.TITLE.ejected': 'View the private key',
  'ACCOUNT_REWARDS.HYBRID_EARN.KEY.BODY.ready':
    'The wallet becomes yours alone: vaults stop using it, and we can no longer help you with it. Empty your vaults first.',
  'ACCOUNT_REWARDS.HYBRID_EARN.KEY.BODY.ejected':
    'We can show it until {{date}}. After that, only your own copy is left.',
  'ACCOUNT_REWARDS.HYBRID_EARN.KEY.WARNING':
    'Whoever has the key has all that the wallet holds. We never ask for it.',
  'ACCOUNT_REWARDS.HYBRID_EARN.KEY.UNDERSTOOD': 'Nobody can see my screen now',
  'ACCOUNT_REWARDS.HYBRID_EARN.KEY.SHOW.ready': 'Unlink and show the key',
  'ACCOUNT_REWARDS.HYBRID_EARN.KEY.SHOW.ejected': 'Show the key',
  'ACCOUNT_REWARDS.HYBRID_EARN.KEY.SHOWN_TITLE': 'Your private key',
  'ACCOUNT_REWARDS.HYBRID_EARN.KEY.SHOWN_BODY':
    'Write it down, or keep it in a password manager. It is gone from this phone once you leave.',
  'ACCOUNT_REWARDS.HYBRID_EARN.KEY.COPY': 'Copy',
  'ACCOUNT_REWARDS.HYBRID_EARN.KEY.COPIED':
    'Copied. Paste it within a minute. Other apps can read it until then.',
  'ACCOUNT_REWARDS.HYBRID_EARN.KEY.DONE': 'I have kept it',
  'ACCOUNT_REWARDS.HYBRID_EARN.KEY.ERROR.VAULT_NOT_EMPTY':
    'Your vaults still hold money. Withdraw it first, and then take the key.',
  'ACCOUNT_REWARDS.HYBRID_EARN.KEY.ERROR.EXPORT_EXPIRED':
    'The key can’t be shown any more. Only your own copy is left.',
  'ACCOUNT_REWARDS.HYBRID_EARN.KEY.ERROR.UNKNOWN': 'That didn’t work. Try again in a moment.',
});
