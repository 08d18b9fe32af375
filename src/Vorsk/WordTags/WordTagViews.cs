using TextTools;
using Tools;

/// <summary>Holds the tag for the views on its object and its children.</summary>
public sealed class WordTagDataContainer : ReactivePropertyDataContainer<WordTagData?>;

public sealed class WordTagTextView : BasicText
{
    protected override void OnStarted() =>
        this.ListenAbove<WordTagData>().AgainInNewLanguage().Subscribe(tag => SetText(tag?.Text ?? "")).AddTo(this);
}
