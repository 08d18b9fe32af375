using TextTools;

/// <summary>Lets the typer on its object type a text when the scene opens, and again whenever it is asked.</summary>
public sealed class TypedSample : Component
{
    [Authored] private string _text = "";

    public void Type() => this.Get<TextTyper>()!.Type(_text);

    protected override void OnStarted() => Type();
}
