using Japanese;

/// <summary>
/// Holds the kana that the current word introduces, in the order of the kana table so that they don't read as its spelling. Null without a
/// word.
/// </summary>
public sealed class LessonNewKanaDataContainer : Component
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;

    private readonly ReactiveValue<List<Kana>?> _newKanaProperty = new();

    public ReadOnlyReactiveValue<List<Kana>?> NewKanaProperty => _newKanaProperty;

    protected override void OnStarted() => this.GetAbove<LessonDataContainer>()!.CurrentTopic
        .Subscribe(topic => _newKanaProperty.Value = GetNewKanaFromCurrentEntry(topic))
        .AddTo(this);

    private List<Kana>? GetNewKanaFromCurrentEntry(ILessonTopic? topic) => topic is DictionaryEntry entry
        ? [.. entry.GetUniqueKanaList().Where(kana => !_wordSavedData.IsKanaUnlocked(kana)).Order(StringComparer.Ordinal).Select(Kana.FromString)]
        : null;
}
