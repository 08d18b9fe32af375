/*
 * Collects log messages as coloured lines in a buffer and copies them to the label at most once
 * per update. Messages and clearing only set a flag, which stays set while the label isn't
 * running, so lines logged meanwhile appear once it is.
 */
using System.Globalization;
using System.Text;
using Tools;

namespace DevConsole;

/// <summary>Shows the log, with errors in red and warnings in yellow.</summary>
public sealed class DevConsoleLogDisplayer : Component
{
    private const double ScrollDelaySec = 0.3;

    private static readonly Color WarningColor = new(255, 235, 4);

    [Authored] private Label _text = null!;
    [Authored] private ScrollView _scrollRect = null!;

    private readonly StringBuilder _sb = new();
    private readonly SerialDisposable _scroll = new();
    private bool _hasChanged;

    public void ClearLogs()
    {
        _sb.Clear();
        _hasChanged = true;
    }

    /// <summary>Copies all lines with their tags.</summary>
    public void CopyLogs() => Utils.CopyText(_sb.ToString());

    protected override void OnCreated()
    {
        _scroll.AddTo(this);
        // The event holds a reference to this component until OnDestroyed removes the handler.
        Log.Written += Add;
    }

    protected override void OnDestroyed() => Log.Written -= Add;

    /// <summary>Refreshes the text only while it is visible.</summary>
    protected override void OnUpdate()
    {
        if (!_hasChanged || !_text.IsRunning)
            return;

        _hasChanged = false;
        _text.Text = _sb.ToString();
        // Replacing the disposable cancels the pending scroll, so a stream of messages scrolls
        // only after 0.3 seconds without a refresh. The unscaled clock keeps the delay independent
        // of the game's time scale.
        _scroll.Disposable = After.Seconds(ScrollDelaySec, Time.UnscaledClock).Subscribe(_ => _scrollRect.VerticalPosition = 0);
    }

    private void Add(LogLevel level, string message)
    {
        var color = level switch
        {
            LogLevel.Error => Color.Red,
            LogLevel.Warning => WarningColor,
            _ => Color.White,
        };
        // Two hex digits per channel keep the tag at a fixed length: the warning colour 255, 235,
        // 4 becomes FFEB04.
        _sb.Append(CultureInfo.InvariantCulture, $"<color=#{color.R:X2}{color.G:X2}{color.B:X2}>{message}</color>\n");
        _hasChanged = true;
    }
}
