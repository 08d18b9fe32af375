using Tools.Story;

// Makes assets and tables of the script in content/Story/Script. Run it after changing the script, and commit both.
try
{
    var made = StoryFolder.Update(args.FirstOrDefault("content"));
    Console.WriteLine(made.Count == 0 ? "Everything is as the script says." : $"{made.Count} files made.");
    return 0;
}
catch (Exception fault) when (fault is ContentException or IOException)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}
