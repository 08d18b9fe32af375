/*
 * Sorts the slot paths anew on each call, so a number shown by the list still selects the same
 * slot in a later call, as long as no slot is added or removed in between. One argument either
 * logs that list or names the slot to load. The load goes through SaveManager, and only after the
 * folder is known to exist.
 */
using System.Globalization;
using DevConsole;

namespace SaveSystem;

/// <summary>Lists the save slots, and loads one by its index in that list or by its path.</summary>
public sealed class LoadSaveFolderCommand : ConsoleCommand
{
    private const string ListArgument = "-list";

    /// <summary>The holders whose files the list shows for each slot.</summary>
    [Authored] private BasicSaveData[] _previewSaveElements = [];

    public override string Help => $"""
        Load a specific save folder.
        Ex: {CommandWord} folderPath
        Ex: {CommandWord} folderIndex
        To check the list of the folders available in the main save directory: {CommandWord} {ListArgument}
        """;

    public override int Process(string[] args)
    {
        if (args.Length == 0)
            return ErrorCodes.MissingArgument;

        string[] slots = [.. SaveManager.Instance.GetSaveFilesPaths().Order(StringComparer.Ordinal)];
        if (args[0] == ListArgument)
        {
            WriteSlots(slots);
            return ErrorCodes.OK;
        }

        // An integer is taken as an index first, so a folder called "3" needs a longer path. An
        // index outside the list, such as 5 or -1 among 3 slots, gives null, which the check below
        // turns into WrongArgument.
        var slot = int.TryParse(args[0], CultureInfo.InvariantCulture, out var position) ? slots.ElementAtOrDefault(position) : args[0];
        if (!Directory.Exists(slot))
            return ErrorCodes.WrongArgument;

        SaveManager.Instance.LoadFromFullDirectory(Files.Normalise(slot));
        return ErrorCodes.OK;
    }

    private void WriteSlots(string[] slots)
    {
        var root = SaveManager.Instance.CurrentSaveDirectory is { Length: > 0 } current ? current : SaveManager.DefaultSaveDirectory;
        List<string> lines = [$"Save folders in {root}"];
        foreach (var (position, slot) in slots.Index())
            lines.AddRange([$"{position}: {slot.Replace(root, "")}", .. _previewSaveElements.Select(holder => holder.ReadSaveFileContent(slot)), ""]);
        Log.Info(string.Join('\n', lines));
    }
}
