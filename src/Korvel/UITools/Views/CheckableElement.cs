namespace UITools;

/// <summary>An element with a check mark that can be shown and hidden.</summary>
public sealed class CheckableElement : Component
{
    [Authored] private SceneObject _check = null!;

    /// <summary>Setting it has no visible effect until <see cref="UpdateView"/> is called.</summary>
    public bool IsChecked { get; set; }

    public void Check(bool isChecked)
    {
        IsChecked = isChecked;
        UpdateView();
    }

    public void UpdateView() => _check.SetActive(IsChecked);
}
