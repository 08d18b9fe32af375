using Tools;

/// <summary>Teaches the player a conjugated form.</summary>
public sealed class ConjugationFormUnlocker : Component, ITriggerable
{
    [Authored] private ConjugationSaveDataHolder _saveData = null!;
    [Authored] private UnlockableConjugationForm _conjugationFormData = null!;

    public void Trigger(SceneObject? source = null) => _saveData.Unlock(_conjugationFormData, save: true);

    public bool HasNoEffect() => _saveData.IsUnlocked(_conjugationFormData);
}

/// <summary>The learnt form that the views at and below its object show.</summary>
public sealed class UnlockableConjugationFormDataContainer : ReactivePropertyDataContainer<UnlockableConjugationForm?>;
