/*
 * Holds the tip that views below it show, and has the tips dictionary rebuilt for a new language.
 * Enabling the container picks a tip and listens for loaded slots; disabling it ends that
 * subscription but keeps the last tip.
 */
using Tools;

/// <summary>Picks a random tip each time it is enabled, and another when a slot is loaded meanwhile.</summary>
public sealed class TipDataContainer : ReactivePropertyDataContainer<Tip?>
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;
    [Authored] private TipsDictionary _tipsData = null!;
    [Authored] private LocationDataReactiveDataHolder _currentLocation = null!;

    private readonly SerialDisposable _disposable = new();

    public Tip SelectTip()
    {
        // Without a location the prefecture is -1. That differs from the -2 for which the
        // dictionary gives only the default tip, so a random one is still looked for.
        var prefecture = _currentLocation.Value?.PrefectureIndex ?? -1;
        return _tipsData.GetRandomTip(prefecture, _wordSavedData.GetMaxPrefecture(), _wordSavedData.GetMaxGroupOfWordUnlockedFromPrefecture(prefecture));
    }

    public void RefreshLoadingTip() => SetValue(SelectTip());

    protected override void OnCreated() => _disposable.AddTo(this);

    protected override void OnEnabled()
    {
        RefreshLoadingTip();
        // Assigning disposes the previous subscription, so repeated enabling never leaves two of
        // them refreshing the tip.
        _disposable.Disposable = _wordSavedData.OnDataLoaded.Subscribe(_ => RefreshLoadingTip());
    }

    protected override void OnDisabled() => _disposable.Disposable = null;
}

/// <summary>Reloads the tips when the language changes.</summary>
public sealed class TipsDataInitializer : Component
{
    [Authored] private TipsDictionary _dictionary = null!;

    protected override void OnCreated() => LanguageOptions.Instance.Language.Property.Subscribe(_ => _dictionary.MarkAsDirty()).AddTo(this);
}
