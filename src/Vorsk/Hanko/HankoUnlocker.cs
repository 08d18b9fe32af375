/*
 * Awards one authored stamp when triggered and saves it at once; for a stamp already earned,
 * HasNoEffect is true and Unlock does nothing.
 */
using Tools;

public sealed class HankoUnlocker : Component, ITriggerable
{
    [Authored] private HankoData _hanko = null!;
    [Authored] private HankoSavedDataHolder _savedData = null!;

    public void Trigger(SceneObject? source = null) => _savedData.Unlock(_hanko, save: true);

    public bool HasNoEffect() => _savedData.IsUnlocked(_hanko);
}
