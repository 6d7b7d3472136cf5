// Brings the loader of later scripts, which would otherwise come with whatever first asks for this package.
import 'expo';
