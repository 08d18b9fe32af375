using Japanese;
using MVVM;
using Tools;
using UIFlow;

// Containers for kanji, and the components that fill them.

/// <summary>Holds the kanji for the views on its object and its children.</summary>
public sealed class KanjiModelReactiveDataContainer : ReactivePropertyDataContainer<KanjiModel?>;

/// <summary>Holds the filter of the kanji list on its object.</summary>
public sealed class KanjiFilterDataContainer : FilterDataContainer<KanjiModelFitler>;

/// <summary>The kanji that the player has picked.</summary>
public sealed class KanjiModelListDataContainer : PickedListDataContainer<KanjiModel>
{
    public ReadOnlyReactiveList<KanjiModel> KanjiList => List;

    protected override bool AreSame(KanjiModel first, KanjiModel second) => first.KanjiEntry.Kanji == second.KanjiEntry.Kanji;
}

public sealed class KanjiModelDataSetterFromVariable : ContainerSetterFromVariable<KanjiModel>;

/// <summary>Fills the list on its object whenever its screen opens.</summary>
public sealed class KanjidexListDataSetter : Component
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;
    [Authored] private bool _onlyIncludeUnlockedKanji;

    protected override void OnStarted()
    {
        var list = this.Get<KanjiListDataContainer>()!;
        this.GetAbove<UIScreenDisplayer>()!.Screen.IsInStack
            .Where(static isOpen => isOpen)
            .Subscribe(_ => list.SetList(_wordSavedData.GetAllKanjis(_onlyIncludeUnlockedKanji)))
            .AddTo(this);
    }
}

/// <summary>Puts the list's selected kanji into the container on its object.</summary>
public sealed class KanjiListSelectedElementDataSetter : Component
{
    protected override void OnCreated()
    {
        var container = this.Get<KanjiModelReactiveDataContainer>()!;
        this.GetAbove<KanjiListDataContainer>()!.SelectedElement.Subscribe(kanji => container.SetValue(kanji)).AddTo(this);
    }
}

/// <summary>Fills the cells of one row of the grid.</summary>
public sealed class KanjiListRowDataSetter : Component
{
    [Authored] private KanjiModelReactiveDataContainer[] _dataList = [];

    public void SetData(int row, KanjiModel[] kanji)
    {
        for (var i = 0; i < _dataList.Length; i++)
            _dataList[i].SetValue(kanji.ElementAtOrDefault(row * _dataList.Length + i));
    }
}

/// <summary>Copies the parent's kanji into the text and character containers on its object, for the stroke views.</summary>
public sealed class KanjiCharacterDataSetter : Component
{
    protected override void OnCreated() => this.ListenAbove<KanjiModel>().WhereNotNull().Subscribe(model =>
    {
        var kanji = new Kanji(model.KanjiEntry.Kanji);
        this.Get<JapaneseCharacterDataContainer>()!.SetValue(kanji);
        this.Get<ReactiveStringDataContainer>()!.SetValue(kanji.Value);
    }).AddTo(this);
}

/// <summary>Puts each known kanji of the parent's word into a child container, and hides the unused containers.</summary>
public sealed class WordKanjiDataSetter : ContainerDisplayer<DictionaryEntry>
{
    [Authored] private WordsSavedDataHolder _wordSavedData = null!;
    [Authored] private KanjidexDictionary _dictionary = null!;
    [Authored] private KanjiModelReactiveDataContainer[] _dataList = [];

    protected override bool Fits(DictionaryEntry entry)
    {
        var known = entry.Word.Word.Distinct().Where(_wordSavedData.IsKanjiUnlocked).Select(_dictionary.Get).OfType<KanjiEntry>().ToArray();
        for (var i = 0; i < _dataList.Length; i++)
        {
            _dataList[i].Object.SetActive(i < known.Length);
            if (i < known.Length)
                _dataList[i].SetValue(new KanjiModel(known[i], _wordSavedData.GetUnlockedReadingsFromKanji(known[i].Kanji), isUnlocked: true));
        }

        return known.Length > 0;
    }
}
