using Tools;

namespace Japanese;

/// <summary>Holds the kana shown by the views on its object and its children.</summary>
public sealed class KanaDataContainer : ReactivePropertyDataContainer<Kana?>;

/// <summary>Holds the kana or kanji shown by the views on its object and its children.</summary>
public sealed class JapaneseCharacterDataContainer : ReactivePropertyDataContainer<JapaneseCharacter?>;

/// <summary>A kana that all scenes share.</summary>
public sealed class KanaReactiveVariable : ReactiveVariable<Kana?>;

/// <summary>Copies a <see cref="KanaReactiveVariable"/> into the character container on its object.</summary>
public sealed class KanaDataSetterFromVariable : Component
{
    [Authored] private KanaReactiveVariable _kanaVariable = null!;

    /// <summary>Notifies the views on every enable, even if the value is unchanged.</summary>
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

/// <summary>Copies the parent's character into the kana container on its object; null for a kanji.</summary>
public sealed class KanaDataSetterFromCharacter : Component
{
    protected override void OnCreated()
    {
        var data = this.Get<KanaDataContainer>()!;
        this.ListenAbove<JapaneseCharacter>().Subscribe(character => data.SetValue(character as Kana)).AddTo(this);
    }
}
