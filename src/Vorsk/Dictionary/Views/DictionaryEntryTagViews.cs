using Tools;
using UITools;

/// <summary>A badge that some words carry.</summary>
public abstract class DictionaryEntryTagView : WidgetWithContent
{
    protected abstract bool Fits(DictionaryEntry entry);

    protected override void OnCreated() => this.GetAbove<DictionaryEntryDataContainer>()!.Property
        .Subscribe(entry => Show(entry != null && Fits(entry)))
        .AddTo(this);
}

public sealed class DictionaryEntryGrammarTagView : DictionaryEntryTagView
{
    protected override bool Fits(DictionaryEntry entry) => entry.IsGrammar;
}

public sealed class DictionaryEntryVocabularyTagView : DictionaryEntryTagView
{
    protected override bool Fits(DictionaryEntry entry) => !entry.IsGrammar;
}

/// <summary>Tells for which level of the language test the word is learnt.</summary>
public sealed class DictionaryEntryJlptTagView : DictionaryEntryTagView
{
    private Label _text = null!;

    protected override void OnCreated()
    {
        _text = this.GetBelow<Label>(includeInactive: true)!;
        base.OnCreated();
    }

    protected override bool Fits(DictionaryEntry entry)
    {
        _text.Text = entry.JLPT;
        return entry.JLPT.Length > 0;
    }
}
