namespace Engine2D;

public static class StableHash
{
    /// <summary>A number for the text that is the same in every run and on every device, unlike its hash code.</summary>
    public static int GetStableHash(this string text)
    {
        var hash = 2166136261;
        foreach (var character in text)
        {
            hash = (hash ^ (byte)character) * 16777619;
            hash = (hash ^ (byte)(character >> 8)) * 16777619;
        }

        return (int)hash;
    }
}
