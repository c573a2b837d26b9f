Console.Error.WriteLine("The game service does not answer yet.");
return 1;
