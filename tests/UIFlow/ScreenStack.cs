/*
 * Checks the rules of the screen stack without any canvas. Each case is a line of steps that Take
 * carries out one by one, after which the open screens, from the bottom up, must match the
 * expected letters.
 */
namespace Tests.UIFlowTests;

public sealed class ScreenStack : ScreenTest
{
    /// <summary>
    /// A small letter is a screen covered by another: B covers A, T doesn't. "A B A -A" puts A in
    /// twice, and closing it removes only the upper one, leaving "aB". In "A B -A" B goes as well,
    /// since it lies above A.
    /// </summary>
    [Theory]
    [InlineData("A B", "aB")]
    [InlineData("A B -B", "A")]
    [InlineData("A B -A", "")]
    [InlineData("A T B", "aTB")]
    [InlineData("A B A", "AbA")]
    [InlineData("A B A -A", "aB")]
    [InlineData("A T A", "AT")]
    [InlineData("A -B", "A")]
    [InlineData("A B back", "A")]
    [InlineData("A S back", "aS")]
    [InlineData("A S B back", "aS")]
    [InlineData("A S B back back", "aS")]
    [InlineData("P X -X", "")]
    [InlineData("P X Y -Y", "PX")]
    [InlineData("P S back", "PS")]
    [InlineData("P X -Y back", "")]
    [InlineData("A =B", "B")]
    [InlineData("A T =B", "aTB")]
    [InlineData("P X =X", "PX")]
    [InlineData("A B T until:A", "A")]
    [InlineData("A B until:B until:T", "aB")]
    [InlineData("A B T only:C", "C")]
    [InlineData("A B T none none", "")]
    public void What_is_open_follows_each_step(string steps, string shown)
    {
        foreach (var step in steps.Split(' '))
            Take(step);

        Assert.Equal(shown, Shown);
        // The flag on each screen must agree with the stack, also for screens that were never
        // opened.
        foreach (var name in "ABCSTPXY")
            Assert.Equal(Stack.Contains(Screen($"{name}")), Screen($"{name}").IsInStack.Value);
    }

    [Fact]
    public void The_impossible_is_refused_and_changes_nothing()
    {
        Assert.False(Stack.CloseAll());
        Assert.False(Stack.CloseLast(isReplace: false, isBack: true));
        Assert.Null(Stack.GetLast());

        Screen("S").Open();
        Assert.False(Stack.Close(1, isReplace: false, isBack: false));
        Assert.False(Stack.Close(Screen("A")));
        // True although S stays open, so the result doesn't tell whether a screen was closed.
        Assert.True(Stack.CloseLast(isReplace: false, isBack: true));
        Assert.Equal("S", Shown);
        // Only S is open, so it must share the layer of A.
        Assert.True(Stack.HasAnyScreenOfTypes([Screen("T").Layer, Screen("A").Layer]));
        Assert.False(Stack.HasAnyScreenOfType(Screen("T").Layer));
    }

    private static void Take(string step)
    {
        // Null for "back" and "none", which end in a small letter; their branches don't use it.
        var screen = step[^1] is >= 'A' and <= 'Z' ? Screen(step[^1..]) : null;
        // Cutting the name off the end leaves the command: "until:A" gives "until:", and a bare
        // letter leaves nothing, which means open.
        switch (step.TrimEnd([.. "ABCSTPXY"]))
        {
            case "":
                screen!.Open();
                break;
            case "-":
                screen!.Close();
                break;
            case "=":
                screen!.OpenWithReplace();
                break;
            case "until:":
                screen!.CloseAllScreenUntilMe();
                break;
            case "only:":
                screen!.CloseAllThenOpen();
                break;
            case "back":
                Stack.CloseLast(isReplace: false, isBack: true);
                break;
            default:
                Stack.CloseAll();
                break;
        }
    }
}
