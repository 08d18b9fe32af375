using System.Text;
using SaveSystem;
using Tests.GameFlowTests;

namespace Tests.SaveTests;

/// <summary>A slot that the test writes by hand. Records are JSON with ' for its quotes, by the name of their holder in "Saves".</summary>
public abstract class SlotFilesTest : TitleTest
{
    protected SlotFilesTest()
    {
        App.Version = "1.00.0015";
        Directory.CreateDirectory(Slot);
        BasicSaveData.LoadExceptionObservable.Subscribe(failure => Failures.Add(failure.Holder.Name));
    }

    protected static string Slot => SaveManager.DefaultSaveDirectory + "/old";

    /// <summary>The holders for which a failed load was published.</summary>
    protected List<string> Failures { get; } = [];

    protected static string FileOf(string holder) => ((dynamic)Holder(holder)).GetFullPath(Slot);

    /// <param name="records">Such as "Quests {'C':['a']} | Lessons {'C':[]}".</param>
    protected static void Write(string records)
    {
        foreach (var (holder, json) in Split(records))
            File.WriteAllText(FileOf(holder), Convert.ToBase64String(Encoding.UTF8.GetBytes(json.Replace('\'', '"'))));
    }

    protected static string Read(string holder) => Holder(holder).ReadSaveFileContent(Slot).Replace('"', '\'');

    protected static IEnumerable<(string Holder, string Json)> Split(string records) =>
        from record in records.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
        let parts = record.Split(' ', 2)
        select (parts[0], parts[1]);

    protected static void SetVersion(string version) => File.WriteAllText(Slot + "/version.data", version);

    protected static void Continue()
    {
        StartGame();
        SaveManager.Instance.LoadFromFullDirectory(Slot);
        Seconds(8);
    }

    private static BasicSaveData Holder(string name) => Assets.Load<BasicSaveData>(name == "Scene" ? "Travel/CurrentScene" : "Saves/" + name);
}
