/// <summary>The pictures of those tips that have one.</summary>
public sealed class TipsImageData : DataAsset
{
    [Authored] private KeyAndSprite[] _images = [];

    /// <summary>The tip's sprite and tint; null and a transparent colour for a tip without one.</summary>
    public (Sprite? Sprite, Color Color) GetImage(string key) =>
        Array.Find(_images, image => image.Key == key) is { } found ? (found.Sprite, found.Color) : (null, new Color(0, 0, 0, 0));

    public sealed class KeyAndSprite
    {
        [Authored] private string _key = "";
        [Authored] private Sprite? _sprite;
        [Authored] private Color _color = Color.White;

        public string Key => _key;

        public Sprite? Sprite => _sprite;

        public Color Color => _color;
    }
}
