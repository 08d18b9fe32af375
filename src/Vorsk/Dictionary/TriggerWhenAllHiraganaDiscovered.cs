using Tools;

/// <summary>Fires when the player knows every hiragana, or at the start if that is already so.</summary>
public sealed class TriggerWhenAllHiraganaDiscovered : BaseTrigger
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;

    protected override void OnStarted()
    {
        base.OnStarted();
        _wordSavedData.AreAllHiraganaUnlocked.Where(static areUnlocked => areUnlocked).Subscribe(_ => Trigger()).AddTo(this);
    }
}
