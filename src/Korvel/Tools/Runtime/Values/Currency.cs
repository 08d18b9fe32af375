namespace Tools;

/// <summary>The sign of a currency.</summary>
public sealed class Currency : DataAsset
{
    [Authored] private string _symbol = "";

    public string Symbol => _symbol;
}
