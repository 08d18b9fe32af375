/*
 * Tests the animations of interface objects by running the clock for a set time and reading the
 * scale, anchors, alpha or position that results. Animated opens a scene with one object that
 * carries the animator under test, and callbacks are counted or flagged to show when an animation
 * reports its end. Most expected numbers rest on the animators' default durations, so a changed
 * default shows up here as a wrong value at a given moment.
 */
using Tests.EngineTests;
using Tools;
using UITools;

namespace Tests.UIToolsTests;

public sealed class Animators : InterfaceTest
{
    /// <summary>
    /// The type's name becomes the component's key in the JSON, "values" goes inside that
    /// component, and "more" adds further components after it, so it must begin with a comma. On a
    /// screen of 1280 x 720 the anchors give a picture of 768 x 432.
    /// </summary>
    private T Animated<T>(string values = "", string more = "") where T : Component =>
        OpenScreen($$"""
            { "name": "Animated", "rect": { "anchor": [0.2, 0.2, 0.8, 0.8] }, "Image": {}, "CanvasGroup": {}, "{{typeof(T).Name}}": { {{values}} } {{more}} }
            """).Child("Animated")!.Get<T>()!;

    [Fact]
    public void A_fade_waits_out_its_delay_and_then_calls()
    {
        var animator = Animated<FadeAnimator>();
        var group = animator.Get<CanvasGroup>()!;
        var calls = 0;

        // The object turns transparent at once, before the delay has run. Alpha is 0.5 at 0.65 s
        // and 1 at 0.8 s, so the fade itself takes 0.3 s after the delay of 0.5 s.
        animator.Animate(() => calls++, delay: 0.5f);
        Assert.Equal(0, group.Alpha);
        Seconds(0.5);
        Assert.Equal(0, group.Alpha, 0.01);
        Seconds(0.15);
        Assert.Equal(0.5, group.Alpha, 0.01);
        Seconds(0.15);
        Assert.Equal((1f, 1), (group.Alpha, calls));

        // Even a duration of zero is given a frame before the alpha and the callback are checked.
        animator.ReverseAnimate(() => calls++, overrideDuration: 0);
        Frames();
        Assert.Equal((0f, 2), (group.Alpha, calls));
    }

    [Fact]
    public void A_killed_animation_stands_still_and_calls_nobody()
    {
        var animator = Animated<FadeAnimator>();
        animator.Animate(() => Assert.Fail("called"));
        Seconds(0.15);
        animator.Kill();
        Seconds(1);
        Assert.Equal(0.5, animator.Get<CanvasGroup>()!.Alpha, 0.01);
    }

    /// <summary>
    /// The last two numbers are the scale after hiding. An axis that is switched off stays at 1,
    /// but with both switched off the animator behaves as if both were on.
    /// </summary>
    [Theory]
    [InlineData(true, false, 0, 1)]
    [InlineData(false, true, 1, 0)]
    [InlineData(true, true, 0, 0)]
    [InlineData(false, false, 0, 0)]
    public void Scaling_keeps_to_its_axes(bool x, bool y, float endX, float endY)
    {
        var animator = Animated<ScaleAnimator>($""" "x": {(x ? "true" : "false")}, "y": {(y ? "true" : "false")} """);
        animator.ReverseAnimate();
        Frames();
        Assert.True(animator.IsAnimating.Value);

        Seconds(0.3);
        Assert.Equal((new Vector2(endX, endY), false), (animator.Rect.LocalScale, animator.IsAnimating.Value));

        animator.Animate();
        Seconds(0.4);
        Assert.Equal(Vector2.One, animator.Rect.LocalScale);
    }

    [Fact]
    public void Sliding_begins_beside_the_place_and_ends_there()
    {
        var animator = Animated<TranslationAnimator>();
        animator.Animate();
        // The object is 0.6 of its parent wide and starts one whole width to the left: 0.2 - 0.6 =
        // -0.4 and 0.8 - 0.6 = 0.2. Rounding takes out the error of float subtraction.
        Assert.Equal((-0.4f, 0.2f), (MathF.Round(animator.Rect.AnchorMin.X, 3), MathF.Round(animator.Rect.AnchorMax.X, 3)));
        Assert.Equal((0.2f, 0.8f), (animator.Rect.AnchorMin.Y, animator.Rect.AnchorMax.Y));

        Seconds(0.35);
        Assert.Equal((new Vector2(0.2f), new Vector2(0.8f)), (animator.Rect.AnchorMin, animator.Rect.AnchorMax));
    }

    [Fact]
    public void What_is_shaken_again_comes_to_rest_where_it_was()
    {
        var animator = Animated<ShakingAnimator>();
        var place = animator.Rect.AnchoredPosition;
        // Were a restart to take the shaken position for the place of rest, the error would grow
        // with each of the five rounds.
        for (var i = 0; i < 5; i++)
        {
            animator.Animate();
            Seconds(0.25);
        }

        Seconds(3);
        Assert.Equal(place, animator.Rect.AnchoredPosition);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nothing_shakes_for_players_who_switched_it_off(bool isOff)
    {
        AccessibilityOptions.Instance.ScreenShakeDisabled.Value = isOff;
        var animator = Animated<ShakingAnimator>();
        var called = false;
        var (sideways, upwards) = (0f, 0f);

        // The callback tells the two cases apart. With shaking on, it is still outstanding when
        // the loop ends; with shaking off, it comes once the delay is over, without any movement.
        animator.Animate(() => called = true, delay: 1);
        Seconds(0.9);
        Assert.False(called);
        // A shake passes through its place of rest, so the largest distance over 20 frames is kept
        // instead of a single reading.
        for (var i = 0; i < 20; i++)
        {
            Frames();
            sideways = Math.Max(sideways, Math.Abs(animator.Rect.AnchoredPosition.X));
            upwards = Math.Max(upwards, Math.Abs(animator.Rect.AnchoredPosition.Y));
        }

        Assert.Equal((!isOff, 0f, isOff), (sideways > 20, upwards, called));
    }

    [Fact]
    public void Only_the_slowest_hiding_counts_when_a_screen_closes()
    {
        var fade = Animated<FadeAnimator>(""" "hideDuration": 0.35 """);
        var slide = Animated<TranslationAnimator>();
        // The delay is the longest of the durations, not their sum, and the order doesn't matter
        // to a maximum; without animators there is nothing to wait for.
        Assert.Equal(0.35f, new BasicReversedAnimator[] { slide, fade }.GetCloseDelay());
        Assert.Equal(0, Array.Empty<BasicReversedAnimator>().GetCloseDelay());
    }

    [Fact]
    public void A_pressed_button_shrinks_and_still_answers_at_its_edge()
    {
        var animation = Animated<ButtonPressedAnimation>("", """, "Button": {} """);
        var clicks = 0;
        animation.Get<Button>()!.Clicked.Subscribe(_ => clicks++);

        // The corner lies at (256, 144), so the press lands two units inside it. At a scale of
        // 0.94 the picture loses about 46 of its 768 units of width and draws back from the
        // pointer; the click counts all the same, and the hit padding must be back at its default
        // afterwards.
        PressPointer(1280 * 0.2f + 2, 720 * 0.2f + 2);
        Seconds(0.15);
        Assert.Equal(0.94f, animation.Rect.LocalScale.X, 0.001);
        ReleasePointer();
        Assert.Equal((1, Vector2.One, default(Padding)), (clicks, animation.Rect.LocalScale, animation.Get<Image>()!.HitPadding));
    }

    [Fact]
    public void A_pulse_rests_under_the_pointer()
    {
        var pulse = Animated<ContinuousScaleAnimator>();
        Click(640, 360);
        // Whatever scale the pulse has under the pointer will do, since it is compared with itself
        // half a second later.
        var scale = pulse.Rect.LocalScale;
        Seconds(0.5);
        Assert.Equal(scale, pulse.Rect.LocalScale);

        MovePointer(0, 0);
        Seconds(1.2);
        Assert.Equal(1.08, pulse.Rect.LocalScale.X, 0.01);
    }

    [Fact]
    public void A_pulse_that_was_not_started_stays_still_after_a_hover()
    {
        var pulse = Animated<ContinuousScaleAnimator>(""" "manualTrigger": true """);
        // The second round is the real test: the first ends by starting the pulse and switching
        // the object off, and that start must not live on when the object returns and is hovered
        // again.
        for (var i = 0; i < 2; i++)
        {
            MovePointer(640, 360);
            Frames(2);
            MovePointer(0, 0);
            Seconds(0.5);
            Assert.Equal(Vector2.One, pulse.Rect.LocalScale);

            pulse.StartAnimation();
            pulse.Object.SetActive(false);
            pulse.Rect.LocalScale = Vector2.One;
            pulse.Object.SetActive(true);
        }
    }

    [Fact]
    public void Points_rise_as_fast_as_they_are_told()
    {
        var points = Animated<FlaotingAndVanishingAnimator>(""" "verticalSpeed": 40, "duration": 2 """);
        points.Trigger();
        // 40 units a second for 2 s make 80; the extra 0.1 s must add nothing.
        Seconds(2.1);
        Assert.Equal((80f, 0f), (points.Rect.LocalPosition.Y, points.Get<CanvasGroup>()!.Alpha));
    }
}
