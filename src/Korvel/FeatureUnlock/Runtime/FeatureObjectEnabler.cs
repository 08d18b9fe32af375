namespace FeatureUnlock;

/// <summary>Shows an object while a feature is unlocked, or while it is locked, in the current slot.</summary>
public sealed class FeatureObjectEnabler : Component
{
    [Authored] private FeatureData _feature = null!;
    [Authored] private FeaturesSavedDataHolder _featureSaved = null!;
    [Authored] private SceneObject _object = null!;
    [Authored] private bool _disableIfUnlocked;

    public bool ShouldBeShown() => _featureSaved.IsFeatureUnlocked(_feature) != _disableIfUnlocked;

    public void ShowObject(bool show) => _object.SetActive(show);

    protected override void OnCreated()
    {
        _featureSaved.Features.Cleared.Subscribe(_ => Refresh()).AddTo(this);
        _featureSaved.Features.Added.Where(added => added.Value == _feature.Key).Subscribe(_ => Refresh()).AddTo(this);
        Refresh();
    }

    private void Refresh() => ShowObject(ShouldBeShown());
}
