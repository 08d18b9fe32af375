using Tools;
using UITools;

namespace Popups.Views;

/// <summary>Shows the parent popup's image, and deactivates its object if there is none.</summary>
public sealed class ImageView : BasicImage
{
    protected override void OnStarted() => this.ListenAbove<PopupModel>().Subscribe(Show).AddTo(this);

    private void Show(PopupModel? model)
    {
        Object.SetActive(model?.Image != null);
        SetSprite(model?.Image);
    }
}

/// <summary>Marks its button if the confirm key takes it first in the parent popup.</summary>
public sealed class FirstChoice : Component
{
    [Authored] private bool _isCancel;

    protected override void OnCreated()
    {
        var button = this.Get<Button>()!;
        this.ListenAbove<PopupModel>()
            .Subscribe(model => button.KeyReach = model?.BeginsWithCancel == _isCancel ? KeyReach.First : KeyReach.Full)
            .AddTo(this);
    }
}

/// <summary>Activates its object only if the parent popup's model asks for that part.</summary>
public abstract class PopupPartView : Component
{
    protected abstract bool IsShown(PopupModel model);

    protected override void OnStarted() => this.ListenAbove<PopupModel>()
        .Subscribe(model => Object.SetActive(model != null && IsShown(model)))
        .AddTo(this);
}

public sealed class ConfirmButtonDisplayView : PopupPartView
{
    protected override bool IsShown(PopupModel model) => model.HasConfirmButton;
}

public sealed class CancelButtonDisplayView : PopupPartView
{
    protected override bool IsShown(PopupModel model) => model.HasCancelButton;
}
