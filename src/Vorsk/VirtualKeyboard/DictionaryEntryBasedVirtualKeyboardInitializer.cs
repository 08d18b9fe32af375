using Tools;

/// <summary>Prepares the kana keyboard on its object for the reading of each word.</summary>
public sealed class DictionaryEntryBasedVirtualKeyboardInitializer : Component
{
    protected override void OnCreated()
    {
        var keyboard = this.Get<VirtualKanaKeyboardKeysInitialiser>()!;
        this.ListenAbove<DictionaryEntry>().WhereNotNull().Subscribe(entry => keyboard.Init(entry.Readings)).AddTo(this);
    }
}
