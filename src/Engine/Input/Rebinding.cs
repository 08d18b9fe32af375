namespace Engine2D;

/// <summary>
/// Lets the player choose another control for an action. While it listens, no action receives input; otherwise the key being
/// bound to "back" would already go back.
/// </summary>
public sealed class Rebinding : IDisposable
{
    /// <summary>Seconds to wait for a stronger control, because a stick is seldom pushed exactly straight.</summary>
    private const double Settling = 0.05;

    private static readonly List<Rebinding> Running = [];
    private static readonly List<Rebinding> Updating = [];

    private readonly InputAction _action;
    private readonly InputBinding _binding;
    private readonly string _matchPath;
    private readonly Func<InputControl, bool> _accepts;
    private readonly Observer<InputBinding> _observer;
    private readonly List<InputControl> _keys = [];
    private InputAction? _cancel;
    private Action<int>? _askForKey;
    private InputControl? _best;
    private float _bestValue;
    private double _settledAt;

    private Rebinding(
        InputAction action, InputBinding binding, string matchPath, Func<InputControl, bool> accepts, Observer<InputBinding> observer) =>
        (_action, _binding, _matchPath, _accepts, _observer) = (action, binding, matchPath, accepts, observer);

    internal static bool IsListening { get; private set; }

    private bool TakesFourKeys => _action.Kind == ActionKind.Direction && _binding.DefaultPath.Contains(',');

    /// <summary>
    /// On subscription, listens for controls that match the path, and passes each to <paramref name="accepts"/>. The accepted one
    /// overrides the action's first binding in the scheme: the stream emits that binding and completes. If the player cancels, or
    /// the scheme has no binding to change, it completes without a value.
    /// </summary>
    /// <param name="cancel">An action whose controls cancel the rebinding, on any device.</param>
    /// <param name="askForKey">A keyboard direction takes four keys: called with 0 to 3 before up, left, down and right.</param>
    public static Observable<InputBinding> Listen(
        InputAction action, string scheme, string matchPath, Func<InputControl, bool> accepts,
        InputAction? cancel = null, Action<int>? askForKey = null) =>
        Observable.Create<InputBinding>(observer =>
        {
            if (action.Bindings.FirstOrDefault(binding => binding.Scheme == scheme) is not { } binding)
            {
                observer.OnCompleted();
                return Disposable.Empty;
            }

            var rebinding = new Rebinding(action, binding, matchPath, accepts, observer) { _cancel = cancel, _askForKey = askForKey };
            Running.Add(rebinding);
            if (rebinding.TakesFourKeys)
                askForKey?.Invoke(0);
            return rebinding;
        });

    /// <summary>Stops listening and changes nothing.</summary>
    public void Dispose() => Running.Remove(this);

    internal static void UpdateAll()
    {
        IsListening = Running.Count > 0;
        if (!IsListening)
            return;

        Updating.Clear();
        Updating.AddRange(Running);
        foreach (var rebinding in Updating)
            rebinding.Update();
    }

    internal static void Reset()
    {
        while (Running.Count > 0)
            Running[^1].End(Result.Success);
        IsListening = false;
    }

    private static string[] KeysOf(string path) => ControlPath.ControlOf(path).Split(',');

    private void Update()
    {
        if (_cancel?.Controls.Any(static control => control.PressedThisFrame) == true)
        {
            End(Result.Success);
            return;
        }

        foreach (var device in Input.Devices)
            foreach (var control in device.Controls)
                if (control.PressedThisFrame && Fits(control) && ControlPath.Matches(_matchPath, control) && !Consider(control))
                    return;

        if (_best == null || Time.Unscaled < _settledAt)
            return;

        if (!TakesFourKeys)
            _binding.Override = _best.Path;
        else if (!TakeKey(_best))
            return;

        Running.Remove(this);
        _observer.OnNext(_binding);
        _observer.OnCompleted();
    }

    /// <summary>
    /// True once all four keys are chosen. They also replace the other key groups of the action that share a key with the old or
    /// the new group, so that no key stands for two directions.
    /// </summary>
    private bool TakeKey(InputControl key)
    {
        _keys.Add(key);
        _best = null;
        if (_keys.Count < 4)
        {
            _askForKey?.Invoke(_keys.Count);
            return false;
        }

        var path = $"{key.Device.Kind}/{string.Join(',', _keys.Select(static chosen => chosen.Name))}";
        string[] touched = [.. KeysOf(_binding.DefaultPath), .. KeysOf(path)];
        foreach (var binding in _action.Bindings.Where(binding => binding.Scheme == _binding.Scheme))
            binding.Override = KeysOf(binding.DefaultPath).Any(touched.Contains) ? path : null;
        return true;
    }

    /// <summary>A direction needs a whole stick or four different keys, a button anything that can be pressed.</summary>
    private bool Fits(InputControl control) =>
        TakesFourKeys ? control.Key != Key.None && !_keys.Contains(control) : control.Kind == ControlKind.Stick == (_action.Kind == ActionKind.Direction);

    /// <summary>Evaluates a candidate control; false if that ended the rebinding.</summary>
    private bool Consider(InputControl control)
    {
        var value = control.Value.Length();
        if (_best != null && value <= _bestValue)
            return true;

        try
        {
            if (_accepts(control))
                (_best, _bestValue, _settledAt) = (control, value, Time.Unscaled + Settling);
        }
        catch (Exception fault)
        {
            End(Result.Failure(fault));
        }

        return Running.Contains(this);
    }

    private void End(Result result)
    {
        Running.Remove(this);
        _observer.OnCompleted(result);
    }
}
