using Tools;

/// <summary>Extends the known kana when a lesson has taught new ones or the marks ゛ and ゜.</summary>
public sealed class DakutenRefresherAfterLesson : Component
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;
    [Authored] private LessonsSavedDataHolder _lessons = null!;
    [Authored] private LessonData? _dakutenLesson;

    public void Refresh() => _wordSavedData.RefreshDakutenInKanaListIfNeeded();

    protected override void OnStarted() => _lessons.LessonCompletedObservable
        .Where(lesson => lesson is WordLessonData || lesson == _dakutenLesson)
        .OncePerFrame()
        .Subscribe(_ => Refresh())
        .AddTo(this);
}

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

/// <summary>Picks one of the known kanji, for texts that only decorate.</summary>
public sealed class RandomKanjiSelector : Component, IStringSelector
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;

    public string SelectString() => _wordSavedData.KanjiUnlockedReactiveCollection.PickOneRandomElement().ToString();
}
