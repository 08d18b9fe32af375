using Tools;

/// <summary>A stamp for the player's book, the prize of a prefecture. It opens one page of the book.</summary>
public sealed class HankoData : DataAsset
{
    [Authored] private string _key = null!;
    [Authored] private Sprite? _image;
    [Authored] private GameText _description = new();
    [Authored] private GameText _prefectureName = new();
    [Authored] private StampBookPage _page = null!;

    public string Key => _key;

    public Sprite? Image => _image;

    public GameText Description => _description;

    public GameText PrefectureName => _prefectureName;

    public StampBookPage Page => _page;
}

/// <summary>What grandmother wrote on one page of the stamp book.</summary>
/// <param name="Look">Describes the page; also shown while it is closed.</param>
/// <param name="Line">Her Japanese line.</param>
/// <param name="Afterword">What Pombel says once it has been read.</param>
public sealed record StampBookPage(GameText Look, GameText Line, GameText Meaning, GameText Afterword);

/// <summary>Every stamp, in the order of the book.</summary>
public sealed class HankoDataList : StaticDataHolder<HankoData[]>;
