using Tools2D;

/// <summary>Sets the container on its object to the word for the object's facing direction: a compass point, or left, right, up or down.</summary>
public sealed class DictionaryEntrySetterFromDirection : Component
{
    [Authored] private bool _isCardinal;
    [Authored] private JapaneseWordDictionary _dictionary = null!;

    public string GetEntryKey(Direction2D direction) => direction switch
    {
        Direction2D.Left => _isCardinal ? "K00121" : "K00101",
        Direction2D.Right => _isCardinal ? "K00120" : "K00102",
        Direction2D.Up => _isCardinal ? "K00123" : "K00098",
        _ => _isCardinal ? "K00122" : "K00099",
    };

    protected override void OnStarted() =>
        this.Get<DictionaryEntryDataContainer>()!.SetValue(_dictionary.Get(GetEntryKey(this.Get<DirectionDataContainer>()!.CurrentDirection)));
}
