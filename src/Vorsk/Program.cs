Console.WriteLine("Kotonoha");
