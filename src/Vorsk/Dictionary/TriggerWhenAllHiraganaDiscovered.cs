using Tools;

/// <summary>Fires when the player knows every hiragana, also when that is so already.</summary>
public sealed class TriggerWhenAllHiraganaDiscovered : BaseTrigger
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;

    protected override void OnStarted()
    {
        base.OnStarted();
        _wordSavedData.AreAllHiraganaUnlocked.Where(static areUnlocked => areUnlocked).Subscribe(_ => Trigger()).AddTo(this);
    }
}
