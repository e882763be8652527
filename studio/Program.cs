Console.WriteLine("usage: dotnet run -c Release --project studio -- [what …]");
