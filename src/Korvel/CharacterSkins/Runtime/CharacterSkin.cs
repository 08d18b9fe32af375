namespace CharacterSkins;

/// <summary>The look of a character: everything that it wears, from the skin outwards.</summary>
public sealed class CharacterSkin
{
    [Authored] private List<CharacterSkinPart> _skinElements = [];

    private readonly Subject<CharacterSkin> _onCharacterSkinChanged = new();

    public IReadOnlyList<CharacterSkinPart> SkinElements => _skinElements;

    /// <summary>Tells when parts came or went, or when one may now hide or reveal others. Else the parts tell of themselves.</summary>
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

    public IReadOnlyList<CharacterSkinPart> GetVisibleSkinsBySortOrder() =>
        [.. _skinElements.Where(part => part.GetSkin() != null).OrderBy(part => part.GetSkin()!.BodyElement.SortOrder)];

    public CharacterSkinPart? GetSkinBySortOrder(int index) => GetVisibleSkinsBySortOrder().ElementAtOrDefault(index);

    public bool IsWearing(SkinElementData? element) => _skinElements.Exists(part => part.GetSkin() == element);

    public CharacterSkinPart? GetFirstSkinPart(BodyElement bodyElement) =>
        _skinElements.Find(part => part.GetSkin()?.BodyElement == bodyElement);

    public CharacterSkinPart? GetFirstSkinPart(BodyElementsCategory category) =>
        _skinElements.Find(part => part.GetSkin() is { } skin && category.Contains(skin.BodyElement));

    /// <summary>Puts another element and colour into a part, or adds a part when there is none.</summary>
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

        if (previous != newSkinElement && (previous?.BodyElement != newSkinElement?.BodyElement || Covers(previous) || Covers(newSkinElement)))
            NotifySkinChange();
    }

    public void Replace(CharacterSkinPart? oldSkin, CharacterSkinPart newSkin) => Replace(oldSkin, newSkin.GetSkin(), newSkin.GetColor());

    /// <summary>True while something that is worn covers the part of the body on which the element sits.</summary>
    public bool ShouldBeHidden(SkinElementData element) =>
        _skinElements.Exists(part => part.GetSkin()?.GetOverridedElements().Contains(element.BodyElement) == true);

    public CharacterSkin Clone()
    {
        var clone = new CharacterSkin();
        clone.From(this);
        return clone;
    }

    /// <summary>Wears the same as another character from now on.</summary>
    public void From(CharacterSkin other)
    {
        var parts = other._skinElements.ConvertAll(part => new CharacterSkinPart(part));
        _skinElements.Clear();
        _skinElements.AddRange(parts);
        NotifySkinChange();
    }

    private static bool Covers(SkinElementData? element) => element?.GetOverridedElements().Count > 0;
}
