/*
 * Checks in which order the steps of a component's life run across a tree of objects. Teller
 * writes each step with the name of its object into the static list Said, and Heard() hands that
 * list over and empties it. Each comparison therefore covers only what was said since the last
 * call of Heard(), and a step that a test doesn't care about must be drained first.
 */
namespace Tests.EngineTests;

public sealed class ComponentLife : GameTest
{
    private static readonly List<string> Said = [];

    private class Teller : Component
    {
        protected void Say(string what) => Said.Add($"{Object.Name} {what}");

        protected override void OnCreated() => Say("created");
        protected override void OnEnabled() => Say("enabled");
        protected override void OnStarted() => Say("started");
        protected override void OnUpdate() => Say("update");
        protected override void OnDisabled() => Say("disabled");
        protected override void OnDestroyed() => Say("destroyed");
    }

    private sealed class Faulty : Component
    {
        protected override void OnUpdate() => throw new InvalidOperationException("broken");
    }

    /// <summary>
    /// xUnit builds a new instance for each test, but Said is static and would carry lines over
    /// from the test before.
    /// </summary>
    public ComponentLife() => Said.Clear();

    /// <summary>
    /// The tree belongs to no scene yet, so its components stay silent until it is added or a part
    /// of it becomes active in a scene.
    /// </summary>
    private static SceneObject Tree()
    {
        var parent = new SceneObject("parent");
        parent.AddComponent<Teller>();
        var child = new SceneObject("child");
        child.AddComponent<Teller>();
        child.SetParent(parent);
        return parent;
    }

    private static string[] Heard()
    {
        // The copy is needed because Clear would empty the list that the caller is about to
        // compare.
        var heard = Said.ToArray();
        Said.Clear();
        return heard;
    }

    [Fact]
    public void All_are_created_before_the_first_is_enabled()
    {
        var parent = Tree();
        Assert.Empty(Heard());

        Scenes.Add(parent);
        Assert.Equal(["parent created", "child created", "parent enabled", "child enabled"], Heard());

        Frames();
        Assert.Equal(["parent started", "child started", "parent update", "child update"], Heard());

        parent.SetActive(false);
        parent.SetActive(true);
        Assert.Equal(["parent disabled", "child disabled", "parent enabled", "child enabled"], Heard());

        // Destroy only marks the tree: it still gets one update in the next frame, and is disabled
        // and destroyed after that.
        parent.Destroy();
        Assert.Empty(Heard());
        Frames();
        Assert.Equal(
            ["parent update", "child update", "parent disabled", "child disabled", "parent destroyed", "child destroyed"],
            Heard());
        Assert.False(parent.Exists());
    }

    [Fact]
    public void Steps_follow_the_order_of_siblings()
    {
        var first = Scenes.Add(Tree());
        var second = Scenes.Add(new SceneObject("second"));
        second.AddComponent<Teller>();
        Frames();
        Heard();

        // Moving the second tree to index 0 pushes the first to index 1, and the next frame
        // already updates in the new order.
        second.SiblingIndex = 0;
        Frames();
        Assert.Equal(["second update", "parent update", "child update"], Heard());
        Assert.Equal(1, first.SiblingIndex);
    }

    [Fact]
    public void A_component_that_is_switched_on_while_its_tree_is_destroyed_is_disabled_again()
    {
        var parent = Scenes.Add(Tree());
        var child = parent.Children[0];
        child.SetActive(false);
        // The disposable is bound to the parent's component and runs when that is destroyed, so
        // the child wakes in the middle of the teardown. Its "enabled" must still be paired with a
        // "disabled" before "destroyed".
        Disposable.Create(() => child.SetActive(true)).AddTo(parent.Components[0]);
        Heard();

        parent.DestroyNow();

        Assert.Equal(["parent disabled", "parent destroyed", "child enabled", "child disabled", "child destroyed"], Heard());
    }

    [Fact]
    public void A_fault_in_one_step_stops_no_other()
    {
        var faults = 0;
        void Count(Exception _) => faults++;
        Log.ExceptionThrown += Count;
        var broken = Scenes.Add(new SceneObject("broken"));
        // The faulty component comes before the Teller on the same object, so the Teller's update
        // shows that the exception didn't end the round.
        broken.AddComponent<Faulty>();
        broken.AddComponent<Teller>();

        Frames();
        // The event is static; a handler left behind would go on counting in later tests.
        Log.ExceptionThrown -= Count;

        Assert.Equal(1, faults);
        Assert.Contains("broken update", Heard());
    }

    [Fact]
    public void An_object_below_an_inactive_parent_waits()
    {
        var parent = Tree();
        parent.SetActive(false);
        Scenes.Add(parent);
        Frames();
        Assert.Empty(Heard());

        var child = parent.Children[0];
        Assert.True(child.ActiveSelf);
        Assert.False(child.ActiveInHierarchy);
        // Without its inactive parent the child is active in the hierarchy, so both steps that
        // were held back follow at once, without a frame.
        child.SetParent(null);
        Assert.Equal(["child created", "child enabled"], Heard());
    }
}
