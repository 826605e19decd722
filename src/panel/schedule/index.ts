export { OnlineJoinButton } from './occurrence';
