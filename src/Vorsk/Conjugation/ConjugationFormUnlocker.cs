using Tools;

/// <summary>Unlocks a conjugation form when triggered.</summary>
public sealed class ConjugationFormUnlocker : Component, ITriggerable
{
    [Authored] private ConjugationSaveDataHolder _saveData = null!;
    [Authored] private UnlockableConjugationForm _conjugationFormData = null!;

    public void Trigger(SceneObject? source = null) => _saveData.Unlock(_conjugationFormData, save: true);

    public bool HasNoEffect() => _saveData.IsUnlocked(_conjugationFormData);
}

/// <summary>Holds the unlockable form for the views on its object and its children.</summary>
public sealed class UnlockableConjugationFormDataContainer : ReactivePropertyDataContainer<UnlockableConjugationForm?>;
