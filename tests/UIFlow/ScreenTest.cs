using Tests.EngineTests.Content;
using UIFlow;

namespace Tests.UIFlowTests;

/// <summary>
/// Screens on one stack: A, B, C and the stubborn S on the menu layer, T on the layer of tooltips,
/// and the parent P with its children X and Y, each of the three on a layer of its own.
/// </summary>
public abstract class ScreenTest : ContentTest
{
    protected ScreenTest()
    {
        Write("Stack.json", """{ "type": "UIScreenStack" }""");
        foreach (var layer in (string[])["Menus", "Tooltips", "LayerP", "LayerX", "LayerY"])
            Write(layer + ".json", """{ "type": "UIScreenLayer" }""");
        foreach (var name in (string[])["A", "B", "C"])
            WriteScreen(name, "Menus");
        WriteScreen("S", "Menus", """, "dontCloseOnBack": true""");
        WriteScreen("T", "Tooltips");
        WriteScreen("X", "LayerX");
        WriteScreen("Y", "LayerY");
        WriteScreen("P", "LayerP", """, "children": ["X", "Y"]""", "UIScreenParent");
    }

    protected static UIScreenStack Stack => Assets.Load<UIScreenStack>("Stack");

    /// <summary>The open screens from the bottom to the top; those that are covered in small letters.</summary>
    protected static string Shown => string.Concat(Stack.Stack.Select(static screen =>
        screen.IsVisible.Value ? screen.Name : screen.Name.ToLowerInvariant()));

    protected static UIScreen Screen(string name) => Assets.Load<UIScreen>(name);

    private void WriteScreen(string name, string layer, string more = "", string type = "UIScreen") =>
        Write(name + ".json", $$"""{ "type": "{{type}}", "layer": "{{layer}}", "stack": "Stack" {{more}} }""");
}
