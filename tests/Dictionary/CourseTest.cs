namespace Tests.DictionaryTests;

/// <summary>Goes through the game's own tables, and names everything that is wrong in them at once.</summary>
public abstract class CourseTest : GameTest
{
    private readonly List<string> _faults = [];

    protected static JapaneseWordDictionary Words => Assets.Load<JapaneseWordDictionary>("Text/Words");

    protected static Table TableOf(string name) => Assets.Load<Table>("Tables/" + name);

    protected static string[] Keys(string cell) => cell.Split(',', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>A word's prefecture and group.</summary>
    protected static (int Prefecture, int Group) PlaceOf(DictionaryEntry entry) => (entry.Prefecture, entry.Group);

    protected void Expect(bool isRight, string fault)
    {
        if (!isRight)
            _faults.Add(fault);
    }

    protected void ShowFaults() => Assert.True(_faults.Count == 0, string.Join('\n', _faults));
}
