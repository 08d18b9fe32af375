using Tools;

namespace Japanese;

/// <summary>Holds the kana that the views at and below its object show.</summary>
public sealed class KanaDataContainer : ReactivePropertyDataContainer<Kana?>;

/// <summary>Holds the kana or kanji that the views at and below its object show.</summary>
public sealed class JapaneseCharacterDataContainer : ReactivePropertyDataContainer<JapaneseCharacter?>;

/// <summary>A kana that all scenes share.</summary>
public sealed class KanaReactiveVariable : ReactiveVariable<Kana?>;

/// <summary>Keeps the character on its object equal to a shared kana.</summary>
public sealed class KanaDataSetterFromVariable : Component
{
    [Authored] private KanaReactiveVariable _kanaVariable = null!;

    /// <summary>True to have all views refreshed whenever the object appears.</summary>
    [Authored] private bool _forceOnEnable;

    private JapaneseCharacterDataContainer _data = null!;

    protected override void OnCreated()
    {
        _data = this.Get<JapaneseCharacterDataContainer>()!;
        _kanaVariable.Property.Subscribe(kana => _data.SetValue(kana)).AddTo(this);
    }

    protected override void OnEnabled()
    {
        if (_forceOnEnable && _kanaVariable.Value is { } kana)
            _data.SetValue(kana, forceNotify: true);
    }
}

/// <summary>Keeps the kana on its object equal to the character above; none for a kanji.</summary>
public sealed class KanaDataSetterFromCharacter : Component
{
    protected override void OnCreated()
    {
        var data = this.Get<KanaDataContainer>()!;
        this.GetAbove<JapaneseCharacterDataContainer>()!.Property.Subscribe(character => data.SetValue(character as Kana)).AddTo(this);
    }
}
