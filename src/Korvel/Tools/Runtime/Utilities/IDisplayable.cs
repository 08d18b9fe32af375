namespace Tools;

/// <summary>Something whose content can be shown and hidden.</summary>
public interface IDisplayable
{
    SceneObject Content { get; }

    void Show() => Content.SetActive(true);

    void Hide() => Content.SetActive(false);
}
