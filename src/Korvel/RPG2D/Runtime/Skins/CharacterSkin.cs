using Tools;

namespace RPG2D;

/// <summary>Everything that a character wears. What can be told by a part alone is told by the part; the rest by the skin.</summary>
public sealed class CharacterSkin
{
    private readonly Subject<CharacterSkin> _onCharacterSkinChanged = new();
    private List<CharacterSkinPart> _skinElements = [];

    public IReadOnlyList<CharacterSkinPart> SkinElements => _skinElements;

    public Observable<CharacterSkin> OnCharacterSkinChanged => _onCharacterSkinChanged;

    public void NotifySkinChange() => _onCharacterSkinChanged.OnNext(this);

    public void AddSkin(SkinElementData? element, Color color)
    {
        _skinElements.Add(new CharacterSkinPart(element, color));
        NotifySkinChange();
    }

    public void ClearSkins()
    {
        _skinElements = [];
        NotifySkinChange();
    }

    public CharacterSkinPart? GetSkin(int index) => index < _skinElements.Count ? _skinElements[index] : null;

    /// <summary>What is worn, from the lowest layer to the highest.</summary>
    public IEnumerable<CharacterSkinPart> GetVisibleSkinsBySortOrder() =>
        _skinElements.Where(static part => part.GetSkin() != null).OrderBy(static part => part.GetSkin()!.BodyElement.SortOrder);

    public CharacterSkinPart? GetSkinBySortOrder(int index) => GetVisibleSkinsBySortOrder().ElementAtOrDefault(index);

    public bool IsWearing(SkinElementData element) => _skinElements.Exists(part => part.GetSkin() == element);

    public CharacterSkinPart? GetFirstSkinPart(BodyElement bodyElement) =>
        _skinElements.Find(part => part.GetSkin()?.BodyElement == bodyElement);

    public CharacterSkinPart? GetFirstSkinPart(BodyElementsCategory category) =>
        _skinElements.Find(part => part.GetSkin() is { } element && category.Contains(element.BodyElement));

    public void Replace(CharacterSkinPart? oldSkin, CharacterSkinPart newSkin) => Replace(oldSkin, newSkin.GetSkin(), newSkin.Color);

    /// <summary>Puts something on in place of a part, or as a new part when there is none.</summary>
    public void Replace(CharacterSkinPart? oldSkin, SkinElementData? newSkinElement, Color color)
    {
        var previous = oldSkin?.GetSkin();
        if (oldSkin == null)
            AddSkin(newSkinElement, color);
        else
        {
            oldSkin.SetSkin(newSkinElement);
            oldSkin.SetColor(color);
        }

        if (previous != newSkinElement && (previous?.BodyElement != newSkinElement?.BodyElement || CoversOthers(previous) || CoversOthers(newSkinElement)))
            NotifySkinChange();
    }

    /// <summary>True when something else that is worn covers it.</summary>
    public bool ShouldBeHidden(SkinElementData element) =>
        _skinElements.Exists(part => part.GetSkin() is { } worn && Array.IndexOf(worn.GetOverridedElements(), element.BodyElement) >= 0);

    public CharacterSkin Clone()
    {
        var clone = new CharacterSkin();
        clone.From(this);
        return clone;
    }

    /// <summary>Wears copies of all that the other wears.</summary>
    public void From(CharacterSkin other)
    {
        var copies = other._skinElements.ConvertAll(static part => new CharacterSkinPart(part));
        _skinElements.Clear();
        _skinElements.AddRange(copies);
        NotifySkinChange();
    }

    private static bool CoversOthers(SkinElementData? element) => element?.GetOverridedElements().Length > 0;
}

/// <summary>Holds the look that the layers below its object draw.</summary>
public sealed class CharacterSkinDataContainer : ReactivePropertyDataContainer<CharacterSkin?>;

/// <summary>A model that has a look.</summary>
public interface ICharacter2DSkin
{
    CharacterSkin? Character2DSkin { get; }
}
