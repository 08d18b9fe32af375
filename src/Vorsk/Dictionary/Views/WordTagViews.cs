using TextTools;
using Tools;

/// <summary>The tag that the views at and below its object show.</summary>
public sealed class WordTagDataContainer : ReactivePropertyDataContainer<WordTagData?>;

public sealed class WordTagTextView : BasicText
{
    protected override void OnStarted() =>
        this.GetAbove<WordTagDataContainer>()!.Property.AgainInNewLanguage().Subscribe(tag => SetText(tag?.Text ?? "")).AddTo(this);
}
