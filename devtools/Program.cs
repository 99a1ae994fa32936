using Devtools;

// The game as players have it, with the developers' tools in front of it and above it.
Tools.Register();
return CommandLine.Take(ref args) ? Launch.Run(args) : 2;
