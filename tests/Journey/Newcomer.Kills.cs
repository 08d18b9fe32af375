using SaveSystem;

namespace Tests.JourneyTests;

/// <summary>How the newcomer plays a game that is killed again and again.</summary>
public abstract partial class Newcomer
{
    private static readonly string[] StoryHolders = ["Saves/Quests", "Saves/Items", "Saves/Gifts", "Saves/Battles", "Saves/Features", "Travel/CurrentScene"];

    /// <summary>A copy of the slot as the kill left it; null while the game is running.</summary>
    private string? _remains;

    private static string Slot => SaveManager.Instance.GetSaveFilesPaths()[0];

    /// <summary>Kills the game as soon as a story step is saved, before any delayed effect, and continues from the saved files.</summary>
    protected void RunWithKills(IEnumerable<string> errands)
    {
        var wasKilled = false;
        foreach (var errand in errands)
        {
            var gifts = ReadGifts();
            for (var kills = 0; !Survives(errand); kills++)
            {
                Assert.True(kills < 200, $"Going round in circles, with {Situation}.");
                var (slot, remains) = (Slot, _remains!);
                (_remains, wasKilled) = (null, true);
                App.Close();
                FileUtils.CopyDirectoryContent(remains, slot, deleteDestinationDirectoryContent: true);
                PlayOnTomorrow();
                // A gift can't be made twice.
                if (errand.StartsWith("gift ", StringComparison.Ordinal) && ReadGifts() != gifts)
                    break;
            }
        }

        Assert.True(wasKilled, "No save was noticed, so the game was never killed.");
    }

    private static string ReadGifts() => Assets.Load<BasicSaveData>("Saves/Gifts").ReadSaveFileContent(Slot);

    private bool Survives(string errand)
    {
        var isSaved = false;
        using var saves = StoryHolders
            .Select(Assets.Load<BasicSaveData>)
            .Select(static holder => holder.IsSaving.Where(isSaving => isSaving && (holder is not SceneTools.SceneTagSaveData || IsCutScene())))
            .Merge()
            .Subscribe(_ => isSaved = true);
        static bool IsCutScene() => Assets.Load<SceneTools.GameSceneList>("Travel/Scenes").GetPath(Assets.Load<SceneTools.SceneTagSaveData>("Travel/CurrentScene").SceneTag) == "Scenes/CutScene";

        using var watch = Observable.EveryUpdate()
            .Where(_ => isSaved && !File.Exists($"{Slot}/{SlotBackup.Folder}/journal"))
            .Take(1)
            .Subscribe(_ => FileUtils.CopyDirectoryContent(Slot, _remains = $"{Files.DataFolder}/Remains", deleteDestinationDirectoryContent: true));
        try
        {
            Run(Enumerable.Repeat(errand, 1));
        }
        catch (KilledException)
        {
            // The errand is taken up again.
        }

        return _remains == null;
    }

    private sealed class KilledException : Exception;
}
