namespace Tools;

/// <summary>Marks a <see cref="DictionaryDataVariable"/> as dirty, so that it is rebuilt.</summary>
public sealed class MarkDictionaryVariableAsDirty : Component, ITriggerable
{
    [Authored] private DictionaryDataVariable _variable = null!;

    public void Trigger(SceneObject? source = null) => _variable.MarkAsDirty();
}
