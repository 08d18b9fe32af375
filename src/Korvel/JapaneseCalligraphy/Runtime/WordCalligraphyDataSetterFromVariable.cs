namespace JapaneseCalligraphy;

/// <summary>Copies the shared calligraphy characters into the container on its object.</summary>
public sealed class WordCalligraphyDataSetterFromVariable : Component
{
    [Authored] private CalligraphyCharactersReactiveVariable _variable = null!;

    protected override void OnCreated()
    {
        var data = this.Get<WordCalligraphyDataContainer>()!;
        _variable.Property.Subscribe(value => data.SetCharacters(value?.Characters, value?.Index ?? 0)).AddTo(this);
    }
}
