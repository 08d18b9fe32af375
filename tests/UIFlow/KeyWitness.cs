using SceneTools;
using UITools;
using Zephrin.Views;

namespace Tests.UIFlowTests;

/// <summary>
/// Plays presses, and notes what they reach that the player didn't mean. It judges by the last picture and by what happens, and never asks
/// the game who has the keys.
/// </summary>
public sealed class KeyWitness(int framesPerSecond)
{
    private const double SecondsToRead = 0.5, SecondsToSettle = 0.25;

    private readonly double _frameSec = 1.0 / framesPerSecond;
    private readonly List<string> _presses = [];
    private readonly Dictionary<string, string> _faults = [];
    private readonly HashSet<Selectable> _heard = [];
    private readonly List<Selectable> _widgets = [];

    /// <summary>The layer of the last picture, and when it appeared. Zero once the player has reacted to it.</summary>
    private (Canvas? Canvas, double Since) _layer = (PictureLayers.FindTop(), 0);

    /// <summary>What the last picture showed highlighted, and since when. Zero if the player had chosen it.</summary>
    private (Selectable? Widget, double Since) _highlighted = (Focus.Highlighted, 0);

    /// <summary>The press that is down, and whether this is its first frame.</summary>
    private (Press? Press, bool IsNew) _now;

    /// <summary>The widget that was pressed in this frame.</summary>
    private Selectable? _taken;

    private double _lastMarked = Time.Unscaled;

    /// <summary>What broke, each with the presses that led to it when it was first seen.</summary>
    public IReadOnlyDictionary<string, string> Faults => _faults;

    public void Play(Press press, double pauseSec)
    {
        _presses.Add($"{press.Name} ({Time.Unscaled:0.00})");
        var (layer, before) = (_layer.Canvas, PictureLayers.DescribeBelow(_layer.Canvas));
        foreach (var down in press.Down)
            Input.Feed(down);
        _now = (press, true);
        Advance();
        _now = (press, false);
        Wait(press.HeldSec - _frameSec);
        foreach (var up in press.Up)
            Input.Feed(up);
        Advance();

        if (layer.Exists() && layer == _layer.Canvas && !SceneLoader.Instance.IsBusy)
            foreach (var (thing, state) in PictureLayers.DescribeBelow(layer))
                if (state != null && before.TryGetValue(thing, out var old) && old != state)
                    Note($"{thing} changed below {NameOf(layer)}", $"from \"{old}\" to \"{state}\"");
        _now = default;
        Wait(pauseSec);
    }

    private void Wait(double seconds)
    {
        for (var left = seconds; left > 1e-6; left -= _frameSec)
            Advance();
    }

    private void Advance()
    {
        ListenToNewWidgets();
        _taken = null;
        Engine.Advance(_frameSec);

        var layer = PictureLayers.FindTop();
        var hasChosen = layer == _layer.Canvas && (Navigation.Step != Point.Zero || _now is { IsNew: true, Press.Wish: Wish.Choose });
        if (hasChosen || layer != _layer.Canvas)
            _layer = (layer, hasChosen ? 0 : Time.Unscaled);
        if (hasChosen || Focus.Highlighted != _highlighted.Widget)
            _highlighted = (Focus.Highlighted, hasChosen || Focus.Highlighted == _taken ? 0 : Time.Unscaled);
        LookForMark();
    }

    private void ListenToNewWidgets()
    {
        _widgets.Clear();
        Canvas.CollectWidgets(_widgets);
        foreach (var widget in _widgets)
            if (_heard.Add(widget))
                (widget switch { Button button => button.Clicked, Toggle toggle => toggle.Clicked, _ => Observable.Empty<Unit>() }).Subscribe(_ => Judge(widget));
    }

    /// <summary>Called when a widget is pressed: by the selection, the pointer or a key of its own.</summary>
    private void Judge(Selectable widget)
    {
        _taken = widget;
        if (_now.Press is not { } press)
            return;

        if (PictureLayers.IsBelow(widget.Object, _layer.Canvas))
            Note($"{NameOf(widget)} was pressed below {NameOf(_layer.Canvas)}", $"by \"{press.Name}\"");
        else if (_now.IsNew && press.Wish == Wish.Confirm)
            JudgeHaste(widget);
    }

    /// <summary>
    /// Widgets that keys can't select, such as the page of a talk, have their own pace. But the world waits too when a screen has closed.
    /// </summary>
    private void JudgeHaste(Selectable widget)
    {
        var (since, what) = widget == _highlighted.Widget ? (_highlighted.Since, "the game had highlighted it") : (_layer.Since, $"{NameOf(_layer.Canvas)} had appeared");
        if (Time.Unscaled - since < SecondsToRead - 2 * _frameSec && (widget.KeyReach != KeyReach.None || _layer.Canvas == null))
            Note($"{NameOf(widget)} was pressed just after {what}", $"{Time.Unscaled - since:0.00} s after");
    }

    /// <summary>Players who use keys see what they would take, unless they write.</summary>
    private void LookForMark()
    {
        if (!Focus.IsByKeys || _layer.Canvas is not { } layer || LoadingScreen.Instance.IsVisible() || IsMarked(layer) || IsWriting(layer)
            || PictureLayers.FindStart(layer) is not { } start)
            _lastMarked = Time.Unscaled;
        else if (Time.Unscaled - _lastMarked > SecondsToSettle + 2 * _frameSec)
            Note($"Nothing is highlighted on {NameOf(layer)}", $"though there is {NameOf(start)}");
    }

    private static bool IsMarked(Canvas layer) => Focus.Highlighted is { } marked && !PictureLayers.IsBelow(marked.Object, layer);

    /// <summary>
    /// Letters are awaited: by a selected field, by a game that runs, or by a question. Who answers that with a gamepad needs a highlighted
    /// key.
    /// </summary>
    private static bool IsWriting(Canvas layer)
    {
        if (IsAbove(Focus.Selected?.Get<TextField>()) || IsAbove(Scenes.Find<ZephrinKeyboard>()))
            return true;

        return Input.Scheme.Value != InputScheme.Gamepad && (PictureLayers.IsKeyboard(layer) || Focus.TypingTargets.Exists(IsAbove));

        bool IsAbove(Component? writer) => writer is not (null or Selectable { IsInteractable: false }) && !PictureLayers.IsBelow(writer.Object, layer);
    }

    private void Note(string fault, string detail) => _faults.TryAdd(fault, $"{detail}; last presses: {string.Join(", ", _presses.TakeLast(8))}");

    private static string NameOf(Component? component) => PictureLayers.NameOf(component?.Object);
}
