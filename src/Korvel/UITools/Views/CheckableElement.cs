namespace UITools;

/// <summary>Carries a mark that can be set and taken away.</summary>
public sealed class CheckableElement : Component
{
    [Authored] private SceneObject _check = null!;

    /// <summary>Setting it alone changes nothing to see until <see cref="UpdateView"/>.</summary>
    public bool IsChecked { get; set; }

    public void Check(bool isChecked)
    {
        IsChecked = isChecked;
        UpdateView();
    }

    public void UpdateView() => _check.SetActive(IsChecked);
}
