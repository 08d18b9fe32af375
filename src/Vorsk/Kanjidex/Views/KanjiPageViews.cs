using JapaneseCalligraphy;
using MVVM;
using TextTools;
using Tools;
using UIFlow;
using UITools;

// Views of the kanji in the nearest parent container.

public sealed class AnimationTriggerOnKanjiDataChanged : ContainerAnimationTrigger<KanjiModel>;

public sealed class ScrollViewReseterOnKanjiDataSet : ContainerScrollReseter<KanjiModel>;

public sealed class ObjectEnablerAccordingToKanjiData : ContainerDisplayer<KanjiModel>
{
    [Authored] private bool _hideNotUnlocked;

    protected override bool Fits(KanjiModel kanji) => kanji.IsUnlocked || !_hideNotUnlocked;
}

/// <summary>Shows its content for a kanji that the player does not know yet.</summary>
public sealed class ObjectEnablerAccordingToEmptyKanjiData : ContainerDisplayer<KanjiModel>
{
    protected override bool Fits(KanjiModel kanji) => !kanji.IsUnlocked;
}

public sealed class KanjiSchoolGradeColorView : Component
{
    protected override void OnStarted()
    {
        var graphic = this.Get<Graphic>()!;
        this.ListenAbove<KanjiModel>()
            .WhereNotNull()
            .Subscribe(kanji => graphic.Color = SchoolGradeConstants.GetColorFromSchoolGrade(kanji.KanjiEntry.SchoolGrade))
            .AddTo(this);
    }
}

/// <summary>Shows its content for a kanji that has readings of one kind, with a lock while some of them are not known yet.</summary>
public sealed class KanjiReadingDisplayView : ContainerDisplayer<KanjiModel>
{
    [Authored] private KanjiReadingDictionary _readingDictionary = null!;
    [Authored] private SceneObject _lockContent = null!;
    [Authored] private bool _isKun;

    public void ShowLock(bool show) => _lockContent.SetActive(show);

    protected override bool Fits(KanjiModel kanji)
    {
        var count = _readingDictionary.GetValues().Count(reading => reading.Kanji == kanji.KanjiEntry.Kanji && reading.IsKun == _isKun);
        ShowLock(kanji.Readings.Count(reading => reading.IsKun == _isKun) < count);
        return count > 0;
    }
}

/// <summary>Lists the known kanji that look like this one, as links.</summary>
public sealed class SimilarKanjiListView : ContainerDisplayer<KanjiModel>
{
    [Authored] private WordsSavedDataHolder _wordsSaveData = null!;
    [Authored] private Label _text = null!;

    protected override bool Fits(KanjiModel kanji)
    {
        _text.Text = string.Join(", ", kanji.KanjiEntry.SimilarKanjis.Where(_wordsSaveData.IsKanjiUnlocked).Select(static other => $"{other}".Link($"{other}")));
        return _text.Text.Length > 0;
    }
}

public sealed class OpenKanjiCalligraphyButton : OpenCalligraphyButton
{
    protected override CalligraphyCharactersWithIndex? GetCharacters() =>
        this.ListenAbove<KanjiModel>().Value is { } kanji ? CalligraphyCharactersWithIndex.FromKanji(kanji.KanjiEntry.Kanji) : null;
}

/// <summary>Opens the kanji's page as a popup, replacing a word's popup.</summary>
public sealed class OpenKanjiInfoPopupButton : BasicButton
{
    [Authored] private UIScreen _kanjiInfoPopup = null!;
    [Authored] private KanjiModelVariable _variable = null!;

    public override void ClickAction()
    {
        _variable.SetValue(this.ListenAbove<KanjiModel>().Value);
        _kanjiInfoPopup.OpenWithReplace();
    }
}
