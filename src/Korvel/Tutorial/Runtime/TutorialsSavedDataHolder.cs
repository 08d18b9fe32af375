/*
 * Remembers finished tutorials as a set of their keys, which is turned into an array for saving
 * and merged back on loading.
 */
using SaveSystem;

namespace Tutorial;

public sealed class SerializableTutorialsSavedData
{
    public string[]? T = [];
}

/// <summary>The tutorials that the player has seen to their end.</summary>
public sealed class TutorialsSavedDataHolder : JsonBasedSaveData<SerializableTutorialsSavedData>
{
    private readonly HashSet<string> _tutorials = [];
    private readonly Subject<TutorialData> _onTutorialFinished = new();

    public Observable<TutorialData> OnTutorialFinished => _onTutorialFinished;

    public bool IsTutorialCompleted(TutorialData tutorial) => _tutorials.Contains(tutorial.Key);

    public void FinishTutorial(TutorialData tutorial)
    {
        // Add returns false for a key already present, so finishing a tutorial twice neither
        // notifies nor saves again.
        if (!_tutorials.Add(tutorial.Key))
            return;

        // Subscribers run before the save, but IsTutorialCompleted already returns true for them.
        _onTutorialFinished.OnNext(tutorial);
        Save();
    }

    protected override void ClearContent() => _tutorials.Clear();

    protected override void Load(SerializableTutorialsSavedData data) => _tutorials.UnionWith(data.T ?? []);

    protected override SerializableTutorialsSavedData ToSerializableData() => new() { T = [.. _tutorials] };
}
