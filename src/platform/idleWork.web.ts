import { InteractionManager } from 'react-native';

// Lists draw their next rows when nothing moves. Without a deadline they wait for every transition, and stay blank for seconds.
InteractionManager.setDeadline(8);
