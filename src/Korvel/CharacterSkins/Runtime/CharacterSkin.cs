namespace CharacterSkins;

/// <summary>The appearance of a character: the list of parts it wears.</summary>
public sealed class CharacterSkin
{
    [Authored] private List<CharacterSkinPart> _skinElements = [];

    private readonly Subject<CharacterSkin> _onCharacterSkinChanged = new();

    public IReadOnlyList<CharacterSkinPart> SkinElements => _skinElements;

    /// <summary>
    /// Emits when parts are added or removed, or when a change may hide or reveal other parts. Other changes are only announced
    /// by the part itself.
    /// </summary>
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

    /// <summary>Sets the element and colour of a part, or adds a new part if <paramref name="oldSkin"/> is null.</summary>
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

    /// <summary>True if a worn element overrides the body element that <paramref name="element"/> belongs to.</summary>
    public bool ShouldBeHidden(SkinElementData element) =>
        _skinElements.Exists(part => part.GetSkin()?.GetOverridedElements().Contains(element.BodyElement) == true);

    public CharacterSkin Clone()
    {
        var clone = new CharacterSkin();
        clone.From(this);
        return clone;
    }

    /// <summary>Replaces the parts with copies of another skin's parts.</summary>
    public void From(CharacterSkin other)
    {
        var parts = other._skinElements.ConvertAll(part => new CharacterSkinPart(part));
        _skinElements.Clear();
        _skinElements.AddRange(parts);
        NotifySkinChange();
    }

    private static bool Covers(SkinElementData? element) => element?.GetOverridedElements().Count > 0;
}
