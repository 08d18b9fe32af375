using UITools;

namespace JapaneseCalligraphy;

/// <summary>Shows its content for a word of several characters.</summary>
public sealed class WordCalligraphyNavigationDisplayer : WidgetWithContent
{
    protected override void OnCreated()
    {
        var data = this.GetAbove<WordCalligraphyDataContainer>()!;
        data.Changed.Subscribe(_ => Show(data.JapaneseCharacters.Count > 1)).AddTo(this);
    }
}
