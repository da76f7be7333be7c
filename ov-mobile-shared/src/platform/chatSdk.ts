// All of the SDK that is used, in one module: it loads later as one piece, with nothing left for the start.
export { ConnectionHandler, default as SendbirdChat } from '@sendbird/chat';
export { GroupChannelHandler, GroupChannelModule } from '@sendbird/chat/groupChannel';
export { OpenChannelHandler, OpenChannelModule } from '@sendbird/chat/openChannel';
