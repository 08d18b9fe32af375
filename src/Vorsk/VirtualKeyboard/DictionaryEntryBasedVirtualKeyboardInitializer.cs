/// <summary>Prepares the kana keyboard on its object for the reading of each word.</summary>
public sealed class DictionaryEntryBasedVirtualKeyboardInitializer : Component
{
    protected override void OnCreated()
    {
        var keyboard = this.Get<VirtualKanaKeyboardKeysInitialiser>()!;
        this.GetAbove<DictionaryEntryDataContainer>()!.Property.WhereNotNull().Subscribe(entry => keyboard.Init(entry.Readings)).AddTo(this);
    }
}
