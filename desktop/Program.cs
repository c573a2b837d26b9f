Console.WriteLine("Trailvex");
