namespace UITools;

/// <summary>Base of the components that control the <see cref="Image"/> on their object.</summary>
public abstract class BasicImage : Component
{
    protected Image _image = null!;

    public void SetColor(Color color) => _image.Color = color;

    public void SetSprite(Sprite? sprite) => _image.Sprite = sprite;

    /// <summary>Shows or hides the image alone; the object stays active.</summary>
    public void SetEnable(bool enable) => _image.Enabled = enable;

    public Material? GetMaterial() => _image.Material;

    public void SetMaterial(Material? material) => _image.Material = material;

    protected override void OnCreated() => _image = this.Get<Image>()!;
}
