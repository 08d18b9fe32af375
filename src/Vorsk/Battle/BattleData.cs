/// <summary>One battle: a test of words that somebody of the story asks for.</summary>
public sealed class BattleData : DataAsset
{
    [Authored] private string _key = "";
    [Authored] private int _prefecture;

    /// <summary>The word groups of the prefecture that are asked first.</summary>
    [Authored] private int[] _groups = [];

    public string Key => _key;

    public int Prefecture => _prefecture;

    public int[] Groups => _groups;

    /// <summary>99 for a battle about the whole prefecture.</summary>
    public int GroupMax => _groups.Length == 0 ? 99 : _groups.Max();
}
