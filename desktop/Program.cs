// Hands the arguments to Launch and its answer to the system.
return Launch.Run(args);
