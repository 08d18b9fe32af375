/*
 * Saves and restores the player's skin as pairs of element key and colour. One CharacterSkin
 * instance lives for the whole run and is edited in place, so others can hold on to it.
 * ChangeSkin, SetRandomSkin and the SetSkin that takes a CharacterSkin end in Changed, which marks
 * the skin dirty and saves if asked; otherwise SaveSkinIfNeeded can write it later.
 */
using SaveSystem;

namespace CharacterSkins;

public sealed class SerializableSkinSavedData
{
    [Authored] public SerializableSkinElementSavedData[]? Skins = [];
}

public sealed class SerializableSkinElementSavedData
{
    [Authored] public string? Key;
    [Authored] public Color Color;

    public SerializableSkinElementSavedData() { }

    public SerializableSkinElementSavedData(string? key, Color color) => (Key, Color) = (key, color);
}

public static class CharacterSkinExtensions
{
    /// <summary>
    /// Parts without an element are left out: three parts, one of them with a null element, give
    /// two entries.
    /// </summary>
    public static SerializableSkinSavedData ToSerializableData(this CharacterSkin skin) =>
        new()
        {
            Skins = [.. from part in skin.SkinElements where part.GetSkin() != null select new SerializableSkinElementSavedData(part.GetSkin()!.Key, part.Color)],
        };
}

/// <summary>What the player's character wears.</summary>
public sealed class SkinSavedDataHolder : JsonBasedSaveData<SerializableSkinSavedData>
{
    [Authored] private AvailableSkinsRuntimeData _availableSkins = null!;
    [Authored] private SkinBadgesSavedDataHolder _badges = null!;
    [Authored] private SkinRandomizer _randomizer = null!;

    private readonly CharacterSkin _characterSkin = new();
    private readonly Subject<Unit> _dirtyObservable = new();
    private readonly Subject<CharacterSkin> _onSkinSavedObservable = new();
    private bool _isDirty;

    /// <summary>The same instance for the whole run; loading a slot replaces its parts.</summary>
    public CharacterSkin Skin => _characterSkin;

    /// <summary>What the player wore before they tried random skins; null once they have kept a skin, or dress themselves again.</summary>
    public CharacterSkin? SkinBeforeRandom { get; set; }

    protected override bool UseEngineJsonSerialization => true;

    public Observable<Unit> OnSkinChanged() => _dirtyObservable;

    public Observable<CharacterSkin> OnSkinSavedObservable() => _onSkinSavedObservable;

    public void KeepSkin() => SkinBeforeRandom = null;

    public void MarkAsDirty()
    {
        SkinBeforeRandom = null;
        // Set before the event, so a subscriber that calls SaveSkinIfNeeded does save the change.
        _isDirty = true;
        _dirtyObservable.OnNext(default);
    }

    public void SaveSkin()
    {
        Save();
        _isDirty = false;
        _onSkinSavedObservable.OnNext(_characterSkin);
    }

    public void SaveSkinIfNeeded()
    {
        if (_isDirty)
            SaveSkin();
    }

    public void SetSkin(CharacterSkin skin, bool save)
    {
        // Copies the parts, so later edits don't touch the caller's skin.
        _characterSkin.From(skin);
        Changed(save);
    }

    public void SetSkin(SerializableSkinSavedData playerSkin, bool save, bool markDirty)
    {
        FillSkinFromSerializableData(_characterSkin, playerSkin);
        // Marking comes before saving, because SaveSkin clears the flag; the other way round, a
        // saved skin would still count as unsaved.
        if (markDirty)
            MarkAsDirty();
        if (save)
            SaveSkin();
    }

    public void ResetToDefaultSkin(bool save) => SetSkin(GetDefaultValue(), save, markDirty: true);

    /// <summary>Equips an element, keeping the colour of the element it replaces.</summary>
    public void ChangeSkin(BodyElementsCategory category, SkinElementData element, bool save)
    {
        // Null when nothing of this category is worn; Replace then adds a new part, in white.
        var part = _characterSkin.GetFirstSkinPart(category);
        _characterSkin.Replace(part, element, part?.Color ?? Color.White);
        _badges.MarkAsSeen(element);
        Changed(save);
    }

    /// <summary>Gives every part a random colour and a random element among those that the player has.</summary>
    public void SetRandomSkin(bool save)
    {
        // Cloned before the loop changes anything. An existing value is kept, so after three
        // random tries in a row it still holds the skin from before the first.
        var before = SkinBeforeRandom ?? _characterSkin.Clone();
        // The loop changes the parts but not the list; adding or removing parts here would break
        // the enumeration.
        foreach (var part in _characterSkin.SkinElements)
        {
            if (part.GetSkin() is not { } worn)
                continue;

            var element = SkinRandomizer.GetRandomSkin(_availableSkins.GetSkinsFromSameCategory(worn, fromAvailableOnly: true)) ?? worn;
            part.SetSkin(element);
            // A category can span several body elements, so the colour is picked for the new
            // element's, not the worn one's.
            part.SetColor(_randomizer.GetRandomColor(element.BodyElement));
            _badges.MarkAsSeen(element);
        }

        // The parts have only announced their own changes, so the skin as a whole is announced
        // once, after the loop.
        _characterSkin.NotifySkinChange();
        Changed(save);
        // Must come after Changed, since MarkAsDirty sets this to null. Subscribers of
        // OnSkinChanged therefore still see null.
        SkinBeforeRandom = before;
    }

    public bool IsWearing(SkinElementData element) => _characterSkin.IsWearing(element);

    public CharacterSkin GetDefaultSkin() => ToSkin(GetDefaultValue());

    /// <summary>Reads the skin of any slot; the default skin if its file is missing or unreadable.</summary>
    public CharacterSkin ReadSkin(string saveDirectory) => ToSkin(FindData(saveDirectory));

    public void FillSkinFromSerializableData(CharacterSkin characterSkin, SerializableSkinSavedData? saveData)
    {
        // Null data, a null array and an array without any non-null entry all lead to the default
        // skin.
        var worn = saveData?.Skins?.OfType<SerializableSkinElementSavedData>().ToArray() is { Length: > 0 } saved ? saved : GetDefaultValue().Skins ?? [];
        // ClearSkins and each AddSkin notify, so observers see the skin half filled: three saved
        // parts give four notifications.
        characterSkin.ClearSkins();
        // A null or unknown key still adds a part, with a null element, so the colour and the
        // place in the list are kept.
        foreach (var element in worn)
            characterSkin.AddSkin(element.Key == null ? null : _availableSkins.GetSkin(element.Key), element.Color);
    }

    /// <summary>Does nothing, because every load replaces the skin.</summary>
    protected override void ClearContent() { }

    protected override void Load(SerializableSkinSavedData data)
    {
        FillSkinFromSerializableData(_characterSkin, data);
        // The skin now matches the loaded data, so SaveSkinIfNeeded writes nothing until the next
        // edit.
        _isDirty = false;
        KeepSkin();
    }

    protected override SerializableSkinSavedData ToSerializableData() => _characterSkin.ToSerializableData();

    private void Changed(bool save)
    {
        MarkAsDirty();
        if (save)
            SaveSkin();
    }

    private CharacterSkin ToSkin(SerializableSkinSavedData? data)
    {
        var skin = new CharacterSkin();
        FillSkinFromSerializableData(skin, data);
        return skin;
    }
}
