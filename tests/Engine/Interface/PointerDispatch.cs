/*
 * Checks which objects hear of pointer events, and in what order. The small components below write
 * the name of their object and the event into the shared list Heard. A test places them on
 * pictures, runs Frames, moves and presses the pointer, and HeardNow compares the whole list and
 * empties it for the next step. The last two tests ask the canvas directly what lies under a
 * point.
 */
namespace Tests.EngineTests;

public sealed class PointerDispatch : InterfaceTest
{
    private static readonly List<string> Heard = [];

    private class Ear : Component
    {
        /// <summary>
        /// Runs after "up" is noted, so a test can change the scene between the release and a
        /// possible click.
        /// </summary>
        public Action? Up;

        protected void Say(string what) => Heard.Add($"{Object.Name} {what}");
    }

    private sealed class Clickable : Ear, IPointerDown, IPointerUp, IPointerClick
    {
        public void OnPointerDown(PointerEvent pointer) => Say("down");

        public void OnPointerUp(PointerEvent pointer)
        {
            Say("up");
            Up?.Invoke();
        }

        public void OnPointerClick(PointerEvent pointer) => Say("click");
    }

    /// <summary>
    /// Handles drags but neither presses nor clicks, so those go to other objects.
    /// </summary>
    private sealed class Card : Ear, IBeginDrag, IDrag, IEndDrag
    {
        public void OnBeginDrag(PointerEvent pointer) => Say("begin drag");
        public void OnDrag(PointerEvent pointer) => Say("drag");
        public void OnEndDrag(PointerEvent pointer) => Say("end drag");
    }

    private sealed class Slot : Ear, IDrop
    {
        public void OnDrop(PointerEvent pointer)
        {
            Say($"drop of {pointer.Dragged?.Name}");
            // Hides the dragged object in the middle of the release, to show that it still hears
            // the end of its drag.
            pointer.Dragged?.SetActive(false);
        }
    }

    /// <summary>
    /// Handles IDrag without IBeginDrag, which makes it follow the pointer from the first move on.
    /// </summary>
    private sealed class Stick : Ear, IPointerDown, IDrag, IPointerUp
    {
        public void OnPointerDown(PointerEvent pointer) => Say("down");
        public void OnDrag(PointerEvent pointer) => Say($"drag to {pointer.Position.X}");
        public void OnPointerUp(PointerEvent pointer) => Say("up");
    }

    private sealed class Hover : Ear, IPointerEnter, IPointerExit
    {
        public void OnPointerEnter(PointerEvent pointer) => Say("enter");
        public void OnPointerExit(PointerEvent pointer) => Say("exit");
    }

    /// <summary>
    /// The test class is constructed anew for each test, so this empties the list before each one.
    /// </summary>
    public PointerDispatch() => Heard.Clear();

    /// <summary>
    /// Expects the complete list, so an event too many fails as well as a missing one.
    /// </summary>
    private static void HeardNow(params string[] expected)
    {
        Assert.Equal(expected, Heard);
        Heard.Clear();
    }

    [Fact]
    public void The_nearest_object_that_handles_an_event_gets_it()
    {
        var button = Picture("button", 100, 100, 200, 60);
        button.AddComponent<Clickable>();
        // The label lies under the click but handles nothing, so the event goes up to its parent.
        Picture("label", 10, 10, 100, 40, button);
        Frames();

        Click(120, 120);
        HeardNow("button down", "button up", "button click");

        PressPointer(120, 120);
        // Let go elsewhere, the button still hears "up" but no click.
        MovePointer(600, 600);
        ReleasePointer();
        HeardNow("button down", "button up");
    }

    [Fact]
    public void The_target_of_a_release_is_found_before_up_changes_anything()
    {
        var key = Picture("key", 0, 0, 100, 100);
        key.AddComponent<Clickable>();
        var cross = Picture("cross", 0, 0, 100, 100);
        cross.SetActive(false);
        // If the target were sought after "up", the cross would be gone, the key would lie under
        // the pointer again and a click would follow.
        key.Get<Clickable>()!.Up = () => cross.SetActive(false);
        Frames();

        PressPointer(50, 50);
        // The cross is a later sibling, so it covers the key at the release.
        cross.SetActive(true);
        Frames();
        ReleasePointer();

        HeardNow("key down", "key up");
    }

    [Fact]
    public void A_drag_ends_the_click_and_drops_where_it_is_let_go()
    {
        var card = Picture("card", 0, 0, 100, 100);
        card.AddComponent<Card>();
        Picture("button", 0, 0, 100, 100, card).AddComponent<Clickable>();
        Picture("slot", 300, 0, 100, 100).AddComponent<Slot>();
        Frames();

        PressPointer(50, 50);
        // Three pixels are too few to begin a drag.
        MovePointer(53, 50);
        HeardNow("button down");

        MovePointer(350, 50);
        // The pressed button gets its "up" without a click as soon as the card around it is
        // dragged.
        HeardNow("button up", "card begin drag", "card drag");

        ReleasePointer();
        // The drop comes before the end of the drag, which the card hears although the slot has
        // hidden it.
        HeardNow("slot drop of card", "card end drag");
        Assert.False(card.ActiveSelf);
    }

    [Fact]
    public void What_only_follows_the_pointer_hears_the_first_move_and_those_outside()
    {
        Picture("stick", 0, 0, 100, 100).AddComponent<Stick>();
        Frames();

        PressPointer(50, 50);
        // A single pixel is enough here, and the stick goes on hearing moves far outside its
        // picture.
        MovePointer(51, 50);
        MovePointer(500, 50);
        ReleasePointer();

        HeardNow("stick down", "stick drag to 51", "stick drag to 500", "stick up");
    }

    [Fact]
    public void The_pointer_is_over_an_object_while_it_is_over_its_children()
    {
        var panel = Picture("panel", 0, 0, 200, 200);
        panel.AddComponent<Hover>();
        // The icon reaches from 150 to 350, partly over the panel and partly beyond it.
        Picture("icon", 150, 0, 200, 200, panel).AddComponent<Hover>();
        Frames();

        MovePointer(50, 50);
        HeardNow("panel enter");
        MovePointer(160, 50);
        // No "panel exit": the pointer is on a child. On leaving both, the inner object hears it
        // first.
        HeardNow("icon enter");
        MovePointer(600, 600);
        HeardNow("icon exit", "panel exit");
    }

    [Fact]
    public void Higher_canvases_later_siblings_and_children_come_first()
    {
        Picture("back", 0, 0, 100, 100);
        var front = Picture("front", 0, 0, 100, 100);
        Picture("child", 0, 0, 100, 100, front);
        var above = new SceneObject("Above", isInterface: true);
        above.AddComponent<Canvas>().SortingOrder = 1;
        Scenes.Add(above);
        // Puts this canvas first among the roots, so that only its sorting order can bring the
        // popup to the front.
        above.SiblingIndex = 0;
        Picture("popup", 0, 0, 50, 50, above);
        Frames();

        var hits = new List<InterfaceHit>();
        Canvas.FindHits(new Vector2(20, 20), hits);

        Assert.Equal(["popup", "child", "front", "back"], hits.Select(hit => hit.Object.Name));
    }

    [Fact]
    public void Groups_masks_and_padding_let_the_pointer_through()
    {
        // Lies behind everything, so "floor" means that the pointer was let through.
        Picture("floor", 0, 0, 1280, 720);
        var ghost = Picture("ghost", 0, 0, 100, 100);
        ghost.AddComponent<CanvasGroup>().BlocksPointer = false;
        var window = Box("window", 200, 0, 100, 100);
        // Takes 50 off the right, so content is hit from 200 to 250 only.
        window.AddComponent<Mask>().Padding = new Padding(Right: 50);
        Picture("content", 0, 0, 500, 100, window);
        // Positive padding shrinks the place that is hit to 420 to 480; the negative one below
        // widens 600 to 610 to 580 to 630.
        Picture("small", 400, 0, 100, 100).Get<Image>()!.HitPadding = Padding.All(20);
        Picture("wide", 600, 0, 10, 10).Get<Image>()!.HitPadding = Padding.All(-20);
        Frames();

        Assert.Equal("floor", At(50, 50));
        Assert.Equal("content", At(220, 50));
        Assert.Equal("floor", At(270, 50));
        Assert.Equal("floor", At(410, 50));
        Assert.Equal("small", At(430, 50));
        Assert.Equal("wide", At(585, 5));

        static string? At(float x, float y) => Canvas.FindTopmost(new Vector2(x, y))?.Name;
    }
}
