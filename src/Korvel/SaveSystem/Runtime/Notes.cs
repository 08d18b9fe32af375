using Tools;

namespace SaveSystem;

// A note in the slot says that something has happened that no other save data tells.

/// <summary>Writes a note when triggered.</summary>
public sealed class NoteWriter : Component, ITriggerable
{
    [Authored] private string _note = "";
    [Authored] private JsonStringDictionarySavedData _savedData = null!;

    public void Trigger(SceneObject? source = null) => _savedData.Set(_note, "", save: true);

    public bool HasNoEffect() => _savedData.Contains(_note);
}

/// <summary>Shows or hides an object once a note has been written.</summary>
public sealed class ObjectSpawnerAccordingToNote : Component
{
    [Authored] private string _note = "";
    [Authored] private JsonStringDictionarySavedData _savedData = null!;
    [Authored] private SceneObject _container = null!;
    [Authored] private bool _showIfNoted;

    protected override void OnCreated()
    {
        _container.SetActive(_savedData.Contains(_note) == _showIfNoted);
        _savedData.OnSet.Where(note => note == _note).Subscribe(_ => _container.SetActive(_showIfNoted)).AddTo(this);
    }
}
