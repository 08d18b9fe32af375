/*
 * Gives the save tests a record type, a holder that stores it as JSON, and a base class that
 * writes the assets and slot files they run on. Notes and ManagerOf write assets under Saves;
 * ManagerOf returns the text of an object whose save manager refers to those assets by path.
 * WriteInSlot writes straight into the slot folder, past the holders, so a test can plant a file
 * of its own.
 */
using System.Text;
using SaveSystem;
using Tests.EngineTests.Content;

namespace Tests.SaveSystemTests;

public sealed class NotesRecord
{
    [Authored] public string? N = "";
    public double X = double.NegativeInfinity;
    [Authored] public List<string>? W = [];
    public Dictionary<string, int>? C;
}

/// <summary>A small holder with a bit of everything.</summary>
public sealed class NotesSavedData : JsonBasedSaveData<NotesRecord>
{
    public NotesRecord Notes { get; private set; } = new();

    protected override void ClearContent() => Notes = new NotesRecord();

    protected override void Load(NotesRecord data)
    {
        SaveTest.Journal.Add($"load {Name}");
        // Alters the current record before the check below, so a load that throws has already
        // changed Notes.
        Notes.W!.Add("half of it");
        if (data.N == "unusable")
            throw new InvalidDataException("No notes.");
        Notes = data;
    }

    /// <summary>
    /// N decides whether saving works: "too long" throws an IOException with HResult 28, and
    /// otherwise the live record is returned, not a copy.
    /// </summary>
    protected override NotesRecord ToSerializableData() => Notes.N == "too long" ? throw new IOException("Disk full.", 28) : Notes;
}

/// <summary>A game with save holders and a slot folder.</summary>
public abstract class SaveTest : ContentTest
{
    /// <summary>What happened to a slot, in order.</summary>
    public static List<string> Journal { get; } = [];

    protected SaveTest()
    {
        // The list is static and outlives a test, so it is emptied for the next one.
        Journal.Clear();
        App.Version = "1.00.0015";
    }

    protected static string Slot => $"{SaveFolders.GetDefaultSaveFolder()}/slot";

    protected NotesSavedData Notes(string name = "Notes", string fields = """ "isCrypted": false """)
    {
        // The fields follow a comma, so they can't be empty, and a caller that passes its own
        // loses "isCrypted": false unless it repeats it.
        Write($"Saves/{name}.json", $$"""{ "type": "NotesSavedData", "saveFileName": "{{name}}", "defaultValue": { "N": "new", "W": ["a"] }, {{fields}} }""");
        return Assets.Load<NotesSavedData>($"Saves/{name}");
    }

    /// <summary>An object with a save manager for these holders.</summary>
    protected string ManagerOf(string holders, string moreFields = "", string moreComponents = "")
    {
        Write("Saves/All.json", $$"""{ "type": "SaveDataList", "value": [{{holders}}] }""");
        Write("Saves/Versions.json", """{ "type": "NotedVersioning" }""");
        Write("Saves/Repairs.json", """{ "type": "NotedIntegrityChecker" }""");
        // Both extra texts are pasted right behind a finished value, so a text that isn't empty
        // has to begin with a comma.
        return $$"""
            { "name": "Managers", "SaveManager": {
                "saveList": "Saves/All", "versioning": "Saves/Versions", "integrityChecker": "Saves/Repairs" {{moreFields}} } {{moreComponents}} }
            """;
    }

    protected static string FileInSlot(string name) => $"{Slot}/{name}";

    protected static void WriteInSlot(string name, string text)
    {
        Directory.CreateDirectory(Slot);
        File.WriteAllText(FileInSlot(name), text);
    }

    protected static string Base64(string text) => Convert.ToBase64String(Encoding.UTF8.GetBytes(text));
}
